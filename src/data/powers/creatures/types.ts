/*
 * Builds the rows of traits that follow from a creature's type and subtypes: immunities,
 * resistances, senses and lines of text. Four small objects hold flags that several types share; a
 * row spreads the sets it needs into gives and adds its own keys. The rows then go to features
 * with a kind, 'Ext', 'Sur' or 'Mag', and the common monster column. Text values are pairs,
 * English first and French second. Some rows, such as Elf Subtype, carry a name and no effect. The
 * shared objects must stand above typeTraits, because its initialiser reads them while the module
 * loads and a const read too early throws.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, aura, defence, features, namesake } from '../features';

/**
 * Passed as the last argument of all three features calls in typeTraits, so the type is written
 * once and no row repeats it. A row added to the list outside those calls would have to bring its
 * own type. The const assertion keeps the exact text as the property's type, where a plain object
 * would widen it to string, and makes the property read-only for the compiler; it changes nothing
 * at run time.
 */
const monster = { type: 'pouvoir de monstre' } as const;

/**
 * Spread into Construct, Undead and Elemental Traits, which take all three flags, so a flag added
 * here reaches those three rows at once. Types that need a part of the set write it out instead:
 * Outsider Traits set the flags for eating and sleeping but not the one for breathing, and Ooze
 * Traits set the one for sleeping alone. Spreading the whole set there would give them more than
 * they have now.
 */
const lifeless = { pas_besoin_manger: true, pas_besoin_respirer: true, pas_besoin_dormir: true } as const;
/**
 * The widest of the shared sets: Construct, Undead, Plant, Ooze and Elemental Traits all spread
 * it. Dragon Traits name sleep and paralysis on their own because they have neither of the other
 * two flags, and the demon and devil rows name poison alone. Before adding a flag here, check that
 * it holds for all five types; one that suits a single type belongs in that type's own gives call.
 */
const bodyless = { imm_poison: true, imm_sommeil: true, imm_paralysie: true, imm_etourdissement: true } as const;
/**
 * Shared by Ooze Traits, Elemental Traits and Swarm Subtype. Incorporeal Subtype looks like a
 * fourth user but lists just the flags for critical hits and precision damage; spreading this set
 * there would also add imm_prise_en_tenaille, which that row does not have. Construct and Undead
 * Traits do not take this set either, although they spread the other three.
 */
const unhurt = { imm_coups_critiques: true, imm_degats_de_precision: true, imm_prise_en_tenaille: true } as const;
/**
 * Despite the name, constructs take this set as well as the undead, so an immunity meant for the
 * undead alone goes into their row. The four sets have no key in common and hold nothing but true,
 * so the order in which a row spreads them makes no difference. Undead Traits, for example, get 3
 * + 4 + 9 = 16 flags from three sets, and Construct Traits add two more for 18. Rows that need a
 * few of these name them singly: Elemental Traits take imm_saignement, and Demon Lord Traits take
 * imm_effets_de_mort and imm_absorption_denergie.
 */
const dead = {
  imm_effets_mentaux: true,
  imm_saignement: true,
  imm_maladies: true,
  imm_effets_de_mort: true,
  imm_diminution_permanente: true,
  imm_absorption_denergie: true,
  imm_fatigue: true,
  imm_epuisement: true,
  imm_degatsNL: true,
} as const;

/** What comes with a creature's type and subtypes. */
export const typeTraits: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      {
        id: 2245,
        nom_EN: 'Construct Traits',
        nom_FR: 'Traits des créatures artificielles',
        ...gives({
          ...lifeless,
          ...bodyless,
          ...dead,
          imm_necromancie: true,
          imm_affaiblissements_temporaires: true,
          vis_noi: 60,
          vis_noc: 1,
        }),
      },
      {
        id: 2251,
        nom_EN: 'Dragon Traits',
        nom_FR: 'Traits des dragons',
        ...gives({ imm_sommeil: true, imm_paralysie: true, vis_noi: 60, vis_noc: 1 }),
      },
      {
        id: 2252,
        nom_EN: 'Outsider Traits',
        nom_FR: 'Traits des extérieurs',
        ...gives({ pas_besoin_manger: true, pas_besoin_dormir: true, vis_noi: 60 }),
      },
      {
        id: 2253,
        nom_EN: 'Undead Traits',
        nom_FR: 'Traits des morts-vivants',
        ...gives({
          ...lifeless,
          ...bodyless,
          ...dead,
          vis_noi: 60,
          txtCA: ['Positive energy - harms you', 'Énergie positive - vous blesse'],
        }),
      },
      {
        id: 2254,
        nom_EN: 'Plant Traits',
        nom_FR: 'Traits des plantes',
        ...gives({ ...bodyless, imm_effets_mentaux: true, imm_metamorphose: true, vis_noc: 1 }),
      },
      {
        id: 2255,
        nom_EN: 'Ooze Traits',
        nom_FR: 'Traits des vases',
        ...gives({
          ...bodyless,
          ...unhurt,
          imm_metamorphose: true,
          imm_regards: true,
          imm_effets_visuels: true,
          imm_illusions: true,
          pas_besoin_dormir: true,
        }),
      },
      {
        id: 2256,
        nom_EN: 'Angel Traits',
        nom_FR: 'Traits des anges',
        ...gives({
          imm_petrification: true,
          res_acide: 99,
          res_froid: 99,
          res_elec: 10,
          res_feu: 10,
          vis_noi: 60,
          vis_noc: 1,
          txtJS: ['Poison - +4 (racial)', 'Poison - +4 (racial)'],
        }),
      },
      {
        id: 2259,
        nom_EN: 'Archon Traits',
        nom_FR: 'Traits des archons',
        ...gives({
          imm_petrification: true,
          res_elec: 99,
          vis_noi: 60,
          vis_noc: 1,
          txtJS: ['Poison - +4 (racial)', 'Poison - +4 (racial)'],
        }),
      },
      {
        id: 2263,
        nom_EN: 'Azata Traits',
        nom_FR: 'Traits des azatas',
        ...gives({ imm_petrification: true, res_elec: 99, res_froid: 10, res_feu: 10, vis_noi: 60, vis_noc: 1 }),
      },
      {
        id: 2264,
        nom_EN: 'Good Subtype',
        nom_FR: 'Sous-type bon',
        ...gives({
          txtComb: ['Natural and held weapons - count as good', 'Armes naturelles et tenues - comptent comme bonnes'],
        }),
      },
      {
        id: 2265,
        nom_EN: 'Chaotic Subtype',
        nom_FR: 'Sous-type chaotique',
        ...gives({
          txtComb: [
            'Natural and held weapons - count as chaotic',
            'Armes naturelles et tenues - comptent comme chaotiques',
          ],
        }),
      },
      {
        id: 2266,
        nom_EN: 'Evil Subtype',
        nom_FR: 'Sous-type mauvais',
        ...gives({
          txtComb: [
            'Natural and held weapons - count as evil',
            'Armes naturelles et tenues - comptent comme mauvaises',
          ],
        }),
      },
      {
        id: 2267,
        nom_EN: 'Lawful Subtype',
        nom_FR: 'Sous-type loyal',
        ...gives({
          txtComb: [
            'Natural and held weapons - count as lawful',
            'Armes naturelles et tenues - comptent comme loyales',
          ],
        }),
      },
      {
        id: 2268,
        nom_EN: 'Demon Traits',
        nom_FR: 'Traits des démons',
        ...gives({
          imm_poison: true,
          res_elec: 99,
          res_acide: 10,
          res_froid: 10,
          res_feu: 10,
          telepathie: 100,
          txtComb: [
            'Natural and held weapons - count as chaotic and evil',
            'Armes naturelles et tenues - comptent comme chaotiques et mauvaises',
          ],
        }),
      },
      {
        id: 2269,
        nom_EN: 'Devil Traits',
        nom_FR: 'Traits des diables',
        ...gives({
          imm_poison: true,
          res_feu: 99,
          res_acide: 10,
          res_froid: 10,
          telepathie: 100,
          txtComb: [
            'Natural and held weapons - count as evil and lawful',
            'Armes naturelles et tenues - comptent comme mauvaises et loyales',
          ],
        }),
      },
      {
        id: 2271,
        nom_EN: 'Elemental Traits',
        nom_FR: 'Traits des élémentaires',
        ...gives({ ...lifeless, ...bodyless, ...unhurt, imm_saignement: true }),
      },
      { id: 2272, nom_EN: 'Native Outsider Traits', nom_FR: 'Traits des extérieurs natifs', ...gives({ vis_noi: 60 }) },
      { id: 2273, nom_EN: 'Elf Subtype', nom_FR: 'Sous-type elfe' },
      { id: 2274, nom_EN: 'Fire Subtype', nom_FR: 'Sous-type feu', ...gives({ res_feu: 99, vul_froid: true }) },
      { id: 2275, nom_EN: 'Cold Subtype', nom_FR: 'Sous-type froid', ...gives({ res_froid: 99, vul_feu: true }) },
      { id: 2276, nom_EN: 'Giant Subtype', nom_FR: 'Sous-type géant', ...gives({ vis_noc: 1 }) },
      { id: 2277, nom_EN: 'Gnome Subtype', nom_FR: 'Sous-type gnome' },
      {
        id: 2278,
        nom_EN: 'Incorporeal Subtype',
        nom_FR: 'Sous-type intangible',
        ...defence,
        ...gives({
          rend_intangible: true,
          imm_coups_critiques: true,
          imm_degats_de_precision: true,
          txtCA: [
            'Incorporeal - harmed by magic alone, and only half by most of it',
            'Intangible - seule la magie vous blesse, et le plus souvent à moitié',
          ],
        }),
      },
      { id: 2279, nom_EN: 'Dwarf Subtype', nom_FR: 'Sous-type nain' },
      {
        id: 2280,
        nom_EN: 'Swarm Subtype',
        nom_FR: 'Sous-type nuée',
        ...gives({
          ...unhurt,
          txtComb: [
            'Swarm - area effects deal 50% more damage',
            'Nuée - les effets de zone infligent 50% de dégâts de plus',
          ],
        }),
      },
      { id: 2281, nom_EN: 'Orc Subtype', nom_FR: 'Sous-type orque' },
      { id: 2554, nom_EN: 'Kyton Traits', nom_FR: 'Traits des kytons', ...gives({ res_froid: 99, vis_noi: 60 }) },
      {
        id: 7487,
        nom_EN: 'Demon Lord Traits',
        nom_FR: 'Traits des seigneurs démons',
        ...gives({
          imm_poison: true,
          imm_charmes: true,
          imm_compulsions: true,
          imm_effets_de_mort: true,
          imm_absorption_denergie: true,
          imm_petrification: true,
          res_elec: 99,
          res_acide: 30,
          res_froid: 30,
          res_feu: 30,
          telepathie: 300,
        }),
      },
      {
        id: 7489,
        nom_EN: 'Nascent Demon Lord Traits',
        nom_FR: 'Traits des seigneurs démons naissants',
        ...gives({
          imm_poison: true,
          imm_charmes: true,
          imm_compulsions: true,
          imm_effets_de_mort: true,
          imm_petrification: true,
          res_elec: 99,
          res_acide: 20,
          res_froid: 20,
          res_feu: 20,
          telepathie: 100,
        }),
      },
    ],
    monster,
  ),
  ...features(
    'Sur',
    [
      { id: 2257, nom_EN: 'Protective Aura', nom_FR: 'Aura protectrice', ...aura },
      { id: 2258, ...namesake('Truespeech', 'Langue véritable', 'angel, azata', 'ange, azata') },
      { id: 2260, ...namesake('Truespeech', 'Langue véritable', 'archon', 'archon') },
      { id: 2261, ...namesake('Aura of Menace', 'Aura de menace', 'archon', 'archon'), ...aura },
      {
        id: 2270,
        nom_EN: 'See in Darkness',
        nom_FR: 'Vision dans les ténèbres',
        ...gives({
          txtComb: [
            'Darkness - you see perfectly in any darkness',
            'Ténèbres - vous voyez parfaitement dans toute obscurité',
          ],
        }),
      },
      { id: 2555, nom_EN: 'Unnerving Gaze', nom_FR: 'Regard déstabilisant', ...attack },
    ],
    monster,
  ),
  ...features('Mag', [{ id: 2262, nom_EN: 'Teleport', nom_FR: 'Téléportation' }], monster),
];
