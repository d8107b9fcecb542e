/*
 * Gathers the powers of items worn on the head, eyes and neck into one list, made of three groups
 * that differ in how their rows are finished. Most rows pass through magic; a single giant form
 * goes through powers with its type and flags spelled out; the rows that need a value from the
 * player, named in variable_a_entrer, go through onDemand. One item can span groups: the Moon
 * Circlet has its darkvision of 60 under id 9003 in the first and its moon phase under 7164 in the
 * last, so a change to that item may touch both rows.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { namesake, powers } from '../features';
import { charismaSkills, grades, limited, magic, onDemand } from './item-rows';

/** The beads of a necklace, strongest first. */
function necklace(id: number, type: string, beads: string): PouvoirRow {
  // The beads go unchanged into both languages, so they must hold only dice and counts, never
  // words. necklace(1793, 'I', '5d6, 2 x 3d6') gives 'Necklace of Fireballs - 5d6, 2 x 3d6 fire
  // damage, Reflex DC 14, thrown up to 70 ft', that is one bead of 5d6 and two of 3d6. The type
  // appears in the names alone. The save and the range are fixed here for all the necklaces, and
  // the range is written twice, as 70 ft and 21 m, at 3 m for 10 ft, so both figures have to
  // change together.
  return {
    id,
    nom_EN: `Necklace of Fireballs ${type}`,
    nom_FR: `Collier de boules de feu ${type}`,
    ...gives({
      txtComb: [
        `Necklace of Fireballs - ${beads} fire damage, Reflex DC 14, thrown up to 70 ft`,
        `Collier de boules de feu - ${beads} points de dégâts de feu, Réflexes DD 14, lancées à 21 m au plus`,
      ],
    }),
  };
}

/** What items for the head, the forehead, the eyes and the neck do. */
export const headAndNeckPowers: readonly PouvoirRow[] = [
  ...magic([
    { id: 1765, nom_EN: 'Hand of the Mage', nom_FR: 'Main du mage', ...gives({ pou_mag: '2///v_1107,' }) },
    {
      id: 1789,
      nom_EN: 'Phylactery of Faithfulness',
      nom_FR: 'Phylactère du croyant',
      ...gives({
        txtComp: [
          'Phylactery of Faithfulness - you know what would change your alignment or displease your deity',
          'Phylactère du croyant - vous savez ce qui changerait votre alignement ou déplairait à votre divinité',
        ],
      }),
    },
    {
      id: 1792,
      nom_EN: 'Brooch of Shielding',
      nom_FR: 'Broche de défense',
      ...gives({
        txtRes: [
          'Brooch of Shielding - absorbs 101 damage from magic missiles',
          'Broche de défense - absorbe 101 points de dégâts de projectiles magiques',
        ],
      }),
    },
    necklace(1793, 'I', '5d6, 2 x 3d6'),
    necklace(1794, 'II', '6d6, 2 x 4d6, 2 x 2d6'),
    necklace(1795, 'III', '7d6, 2 x 5d6, 4 x 3d6'),
    necklace(1796, 'IV', '8d6, 2 x 6d6, 2 x 4d6, 4 x 2d6'),
    necklace(1797, 'V', '9d6, 2 x 7d6, 2 x 5d6, 2 x 3d6'),
    necklace(1798, 'VI', '10d6, 2 x 8d6, 2 x 6d6, 4 x 4d6'),
    necklace(1799, 'VII', '10d6, 2 x 9d6, 2 x 7d6, 2 x 5d6, 2 x 3d6'),
    {
      id: 1801,
      nom_EN: 'Hat of Disguise',
      nom_FR: 'Couvre-chef de déguisement',
      ...gives({
        pou_mag: '1///v_1143,',
        txtComp: [
          'Disguise - +10 while the hat disguises you',
          'Déguisement - +10 tant que le couvre-chef vous déguise',
        ],
      }),
    },
    ...grades(
      [
        [1803, 1],
        [1804, 2],
        [1805, 3],
        [1806, 4],
        [1807, 5],
      ],
      (CA_nat_alt) => ({
        nom_EN: `Amulet of Natural Armor +${CA_nat_alt}`,
        nom_FR: `Amulette d'armure naturelle +${CA_nat_alt}`,
        ...gives({ CA_nat_alt }),
      }),
    ),
    { id: 1814, nom_EN: 'Eyes of the Eagle', nom_FR: 'Yeux de lynx', ...gives({ perception_apt: 5 }) },
    {
      id: 1815,
      nom_EN: 'Goggles of Minute Seeing',
      nom_FR: 'Lunettes grossissantes',
      ...gives({ sabotage_apt: 5 }),
    },
    {
      id: 1816,
      nom_EN: 'Golembane Scarab',
      nom_FR: 'Scarabée tueur de golems',
      ...gives({
        txtComb: [
          'Golembane Scarab - you sense golems within 60 ft and ignore their damage reduction',
          'Scarabée tueur de golems - vous percevez les golems à 18 m et ignorez leur RD',
        ],
      }),
    },
    { id: 1955, nom_EN: 'Circlet of Persuasion', nom_FR: 'Serre-tête de persuasion', ...gives(charismaSkills(3)) },
    {
      id: 1959,
      nom_EN: 'Helm of Comprehend Languages and Read Magic',
      nom_FR: 'Heaume de compréhension',
      ...gives({ pou_mag: '4///c_1120,1041,' }),
    },
    {
      id: 1968,
      nom_EN: 'Amulet of Mighty Fists',
      nom_FR: 'Amulette de poings invincibles',
      ...gives({
        txtComb: [
          'Unarmed strike - +1 (enhancement) to attack and damage, natural weapons too',
          "Combat à mains nues - +1 (altération) à l'attaque et aux dégâts, armes naturelles aussi",
        ],
      }),
    },
    {
      id: 1971,
      nom_EN: 'Crown of Blasting, Minor',
      nomV_EN: 'Minor Crown of Blasting',
      nom_FR: 'Serre-tête de lumière destructrice',
      ...gives({ pou_mag: '6///1j_2669,' }),
    },
    {
      id: 1972,
      nom_EN: 'Crown of Blasting, Major',
      nomV_EN: 'Major Crown of Blasting',
      nom_FR: 'Couronne de lumière supérieure',
      ...gives({ pou_mag: '17///1j_2669m1091,' }),
    },
    { id: 1979, nom_EN: 'Periapt of Health', nom_FR: 'Charme de bonne santé', ...gives({ imm_maladies: true }) },
    {
      id: 1981,
      nom_EN: 'Medallion of Thoughts',
      nom_FR: 'Médaillon des pensées',
      ...gives({ pou_mag: '5///v_2525,' }),
    },
    { id: 1982, nom_EN: 'Hand of Glory', nom_FR: 'Main de gloire', ...gives({ pou_mag: '5///1j_2637,2551,' }) },
    {
      id: 1988,
      nom_EN: 'Necklace of Adaptation',
      nom_FR: "Collier d'adaptation",
      ...gives({
        txtJS: [
          'Necklace of Adaptation - harmful gases and vapors do not affect you; you breathe anywhere',
          "Collier d'adaptation - gaz et vapeurs nocifs ne vous affectent pas ; vous respirez partout",
        ],
      }),
    },
    {
      id: 2012,
      nom_EN: 'Phylactery of Negative Channeling',
      nom_FR: "Phylactère de canalisation d'énergie négative",
    },
    {
      id: 2013,
      nom_EN: 'Phylactery of Positive Channeling',
      nom_FR: "Phylactère de canalisation d'énergie positive",
    },
    { id: 2016, nom_EN: 'Goggles of Night', nom_FR: 'Lunettes de nyctalope', ...gives({ vis_noi: 60 }) },
    told('txtRes', {
      id: 2023,
      nom_EN: 'Periapt of Wound Closure',
      nom_FR: 'Charme de coagulation',
      resume_EN: 'You are stable when dying, and heal twice as fast.',
      resume_FR: 'Vous êtes stable quand vous êtes mourant, et guérissez deux fois plus vite.',
      ...gives({ imm_saignement: true }),
    }),
    told('txtComb', {
      id: 2044,
      nom_EN: 'Mask of the Skull',
      nom_FR: 'Masque de la Camarde',
      resume_EN: 'It flies up to 50 ft and makes a touch attack with your base attack.',
      resume_FR: "Il vole jusqu'à 15 m et porte une attaque de contact avec votre BBA.",
      ...gives({ pou_mag: '13///1j_4399d20,' }),
    }),
    {
      id: 2047,
      nom_EN: 'Helm of Underwater Action',
      nom_FR: "Casque de l'homme-poisson",
      ...gives({
        VD_nag_change: 30,
        txtComb: [
          'Underwater - you breathe, swim at 30 ft and see five times as far as others',
          "Sous l'eau - vous respirez, nagez à 9 m et voyez cinq fois plus loin que les autres",
        ],
      }),
    },
    {
      id: 2049,
      nom_EN: 'Eyes of Doom',
      nom_FR: "Yeux d'anathème",
      ...gives({ pou_mag: '11///c_3071,///v_2432,///1s_2489d16,' }),
    },
    {
      id: 2054,
      nom_EN: 'Helm of Telepathy',
      nom_FR: 'Casque de télépathie',
      ...gives({ pou_mag: '5///v_2525,///1j_2488d14,' }),
    },
    {
      id: 2055,
      nom_EN: 'Periapt of Proof against Poison',
      nom_FR: 'Charme antipoison',
      ...gives({ imm_poison: true }),
    },
    {
      id: 2090,
      nom_EN: 'Amulet of Proof against Detection and Location',
      nom_FR: "Amulette d'antidétection",
      ...gives({ pou_mag: '8///c_2984,' }),
    },
    told('txtJS', {
      id: 2091,
      nom_EN: 'Scarab of Protection',
      nom_FR: 'Scarabée de protection',
      resume_EN: 'A charge absorbs an energy drain, a death effect or negative energy.',
      resume_FR: "Une charge absorbe une absorption d'énergie, un effet de mort ou de l'énergie négative.",
      ...gives({ RM: 20 }),
    }),
    { id: 2103, nom_EN: 'Eyes of Charming', nom_FR: 'Yeux de charme', ...gives({ pou_mag: '7///v_1126d16,' }) },
    {
      id: 2107,
      nom_EN: 'Helm of Teleportation',
      nom_FR: 'Casque de téléportation',
      ...gives({ pou_mag: '9///3j_2538,' }),
    },
    told('txtSorts', {
      id: 2117,
      nom_EN: 'Amulet of the Planes',
      nom_FR: 'Amulette des plans',
      resume_EN: 'Make a DC 15 Intelligence check, or you arrive anywhere on the plane (60%) or on any plane (40%).',
      resume_FR:
        "Réussissez un test d'Intelligence DD 15, sinon vous arrivez n'importe où dans le plan (60%) ou dans un plan au hasard (40%).",
      ...gives({ pou_mag: '15///v_2595,' }),
    }),
    {
      id: 2119,
      nom_EN: 'Helm of Brilliance',
      nom_FR: 'Casque de mille feux',
      ...gives({
        res_feu: 30,
        txtComb: [
          'Helm of Brilliance - your weapon can burn like a flaming one; its gems hold prismatic sprays, walls of fire, fireballs and daylight',
          'Casque de mille feux - votre arme peut brûler comme une arme de feu ; ses gemmes renferment rayons prismatiques, murs de feu, boules de feu et lumières du jour',
        ],
      }),
    },
    {
      id: 4445,
      nom_EN: "Besmara's Tricorne",
      nom_FR: 'Tricorne de Besmara',
      ...limited({ profession_marin_apt: 2, natation_apt: 2 }),
    },
    {
      id: 4478,
      nom_EN: 'Medusa Mask',
      nom_FR: 'Masque de méduse',
      ...gives({
        pou_mag: '11///1j_2979d15,',
        txtJS: [
          'Visual effects - +4, gaze attacks and illusions too',
          'Effets visuels - +4, y compris les regards et les illusions',
        ],
      }),
    },
    { id: 7099, nom_EN: 'Helm of Fearsome Mien', nom_FR: 'Casque de présence intimidante' },
    {
      id: 7104,
      nom_EN: 'Torc of Lionheart Fury',
      nom_FR: 'Torque de la furie du lion',
      ...gives({ txtJS: ['Fear - +2 (morale)', 'Terreur - +2 (moral)'] }),
    },
    { id: 7119, nom_EN: 'Necklace of Ki Serenity', nom_FR: 'Collier de sérénité' },
    told('txtComb', {
      id: 7167,
      nom_EN: 'Sniper Goggles',
      nom_FR: 'Lunettes de sniper',
      resume_EN: 'Your ranged sneak attacks work at any distance; the extra damage counts within 30 ft.',
      resume_FR:
        'Vos attaques sournoises à distance portent à toute distance ; les dégâts en plus comptent à 9 m ou moins.',
    }),
    told('txtSorts', {
      id: 7168,
      nom_EN: 'Annihilation Spectacles',
      nom_FR: "Lunettes d'annihilation",
      resume_EN: '1/day, a transmuter turns a prepared spell of level 6 or higher into disintegrate.',
      resume_FR: '1/j, un transmutateur change un sort préparé de niveau 6 ou plus en désintégration.',
      ...limited({}),
    }),
    { id: 7170, nom_EN: 'Mask of Giants, Lesser', nom_FR: 'Masque mineur des géants' },
    { id: 7171, nom_EN: 'Mask of Giants, Greater', nom_FR: 'Masque des géants supérieur' },
    told('txtComp', {
      id: 7477,
      nom_EN: 'Goz Mask',
      nom_FR: 'Masque de Goz',
      resume_EN: 'You see through fog and smoke, and count as one size larger against wind.',
      resume_FR: 'Vous voyez à travers la brume et la fumée, et comptez pour une taille de plus contre le vent.',
      ...gives({ pou_mag: '8///6j_2896,' }),
    }),
    {
      id: 9003,
      ...namesake('Moon Circlet', 'Diadème de la lune', 'darkvision', 'vision dans le noir'),
      ...gives({ vis_noi: 60 }),
    },
  ]),
  ...powers({ type: "pouvoir d'objet", typ_ExtSurMag: 'Mag', toujours_actif: true }, [
    {
      id: 7179,
      nom_EN: 'Mask of Giants [Giant Form]',
      nom_FR: 'Masque des géants [Forme de géant]',
      ...gives({ force_tai: 4, dexterite_tai: -2, CA_nat: 1 }),
    },
  ]),
  ...onDemand([
    {
      id: 7105,
      excused: { idleSwitch: 'It adds to the spells per day of a wizard.' },
      nom_EN: 'Amulet of Spell Cunning',
      nom_FR: "Amulette d'astuce magique",
      resume_EN: 'A wizard bonded to the amulet prepares three more spell levels: choose how.',
      resume_FR: "Un magicien lié à l'amulette prépare trois niveaux de sorts de plus : choisissez lesquels.",
      activation_utile: true,
      variable_a_entrer: 'amMag',
    },
    {
      id: 7164,
      nom_EN: 'Moon Circlet',
      nom_FR: 'Diadème de la lune',
      resume_EN:
        'Your arcane caster level follows the phase of the moon; taking the circlet off gives 2 negative levels.',
      resume_FR: 'Votre NLS profane suit la phase de la lune ; retirer le diadème donne 2 niveaux négatifs.',
      activation_utile: true,
      variable_a_entrer: 'diaLune',
    },
  ]),
];
