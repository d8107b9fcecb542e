import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives } from '../effects';
import { attack, choices, daily, defence, features, manyADay, namesake } from '../features';

/** What sorcerers gain by the bloodlines of the core rules. */
export const bloodlinePowers: readonly PouvoirRow[] = [
  // Aberrant
  ...features(
    'Ext',
    [
      {
        id: 3279,
        ...namesake('Bloodline Arcana', 'Arcanes de lignage', 'aberrant', 'aberrant'),
        ...gives({ txtSorts: ['Polymorph spells - last 50% longer', 'Sorts de métamorphose - durent 50% de plus'] }),
      },
      { id: 3281, nom_EN: 'Long Limbs', nom_FR: 'Membres allongés' },
      { id: 3282, nom_EN: 'Unusual Anatomy', nom_FR: 'Anatomie inhabituelle', ...defence },
      {
        id: 3284,
        nom_EN: 'Aberrant Form',
        nom_FR: 'Forme aberrante',
        ...gives({ imm_coups_critiques: true, imm_attaques_sournoises: true, vis_av: 60, RD_tout: 5 }),
      },
    ],
    { lignage: '65,' },
  ),
  ...features('Sur', [{ id: 3283, nom_EN: 'Alien Resistance', nom_FR: 'Résistance étrangère', ...defence }], {
    lignage: '65,',
  }),
  ...features('Mag', [{ id: 3280, nom_EN: 'Acidic Ray', nom_FR: 'Rayon acide', ...attack, ...manyADay }], {
    lignage: '65,',
  }),
  // Abyssal
  ...features(
    'Ext',
    [
      {
        id: 3285,
        nom_EN: 'Bloodline Arcana [Abyssal]',
        nom_FR: 'Arcanes de lignage [Abyssal]',
        ...gives({
          txtSorts: [
            'Summoned creatures - DR equal to half your bloodline level against good',
            'Créatures convoquées - RD égale à la moitié de votre niveau de lignage contre le bien',
          ],
        }),
      },
      { id: 3288, nom_EN: 'Demon Resistances', nom_FR: 'Résistances démoniaques', ...defence },
      { id: 3289, nom_EN: 'Strength of the Abyss', nom_FR: 'Force des Abysses' },
    ],
    { lignage: '66,' },
  ),
  ...features(
    'Sur',
    [
      { id: 3287, nom_EN: 'Abyssal Claws', nom_FR: 'Griffes abyssales', ...attack, ...manyADay },
      {
        id: 3290,
        nom_EN: 'Added Summonings',
        nom_FR: 'Convocations supplémentaires',
        ...gives({
          txtSorts: [
            'Summon monster - one more fiendish creature or demon',
            'Convocation de monstres - une créature fiélonne ou un démon de plus',
          ],
        }),
      },
      {
        id: 3291,
        nom_EN: 'Demonic Might',
        nom_FR: 'Puissance démoniaque',
        ...gives({ imm_poison: true, res_elec: 99, res_acide: 10, res_feu: 10, res_froid: 10, telepathie: 60 }),
      },
    ],
    { lignage: '66,' },
  ),
  // Celestial
  ...features(
    'Ext',
    [
      {
        id: 3292,
        nom_EN: 'Bloodline Arcana [Celestial]',
        nom_FR: 'Arcanes de lignage [Céleste]',
        ...gives({
          txtSorts: [
            'Summoned creatures - DR equal to half your bloodline level against evil',
            'Créatures convoquées - RD égale à la moitié de votre niveau de lignage contre le mal',
          ],
        }),
      },
      { id: 3295, nom_EN: 'Celestial Resistances', nom_FR: 'Résistances célestes', ...defence },
    ],
    { lignage: '69,' },
  ),
  ...features(
    'Sur',
    [
      {
        id: 3296,
        nom_EN: 'Wings of Heaven',
        nom_FR: 'Ailes célestes',
        ...daily,
        activation_utile: true,
        ...gives({ VD_vol_bon: 60, vol_man: 4 }),
      },
      {
        id: 3297,
        nom_EN: 'Conviction',
        ...daily,
        ...gives({
          txtComb: [
            'Conviction - 1/day, you reroll an ability check, attack roll, skill check or save',
            'Conviction - 1/j, vous relancez un test de caractéristique, de compétence, une attaque ou une sauvegarde',
          ],
        }),
      },
      {
        id: 3298,
        nom_EN: 'Ascension',
        ...gives({
          imm_petrification: true,
          res_acide: 99,
          res_froid: 99,
          res_elec: 10,
          res_feu: 10,
          txtJS: ['Poison - +4 (racial)', 'Poison - +4 (racial)'],
        }),
      },
    ],
    { lignage: '69,' },
  ),
  ...features('Mag', [{ id: 3294, nom_EN: 'Heavenly Fire', nom_FR: 'Feu céleste', ...attack, ...manyADay }], {
    lignage: '69,',
  }),
  // Destined
  ...features(
    'Ext',
    [
      {
        id: 3373,
        ...namesake('Bloodline Arcana', 'Arcanes de lignage', 'destined', 'destinée'),
        ...gives({
          txtSorts: [
            'Personal spells - luck bonus on saves equal to the spell level for 1 rd',
            'Sorts personnels - bonus de chance aux sauvegardes égal au niveau du sort pendant 1 rd',
          ],
        }),
      },
    ],
    { lignage: '70,' },
  ),
  ...features(
    'Sur',
    [
      { id: 3375, nom_EN: 'Fated', nom_FR: 'Destiné', ...defence },
      {
        id: 3376,
        nom_EN: 'It Was Meant to Be',
        nom_FR: "C'était écrit",
        ...daily,
        ...gives({
          txtComb: [
            'It Was Meant to Be - you reroll an attack roll, a critical confirmation or a check against spell resistance',
            "C'était écrit - vous relancez une attaque, une confirmation de critique ou un test contre la résistance à la magie",
          ],
        }),
      },
      {
        id: 3377,
        nom_EN: 'Within Reach',
        nom_FR: 'À portée de main',
        ...defence,
        ...daily,
        ...gives({
          txtCA: [
            'Within Reach - 1/day, Will DC 20 when an attack or spell would kill you: you stay at -1 hit points',
            'À portée de main - 1/j, Volonté DD 20 quand une attaque ou un sort vous tuerait : vous restez à -1 point de vie',
          ],
        }),
      },
      {
        id: 3378,
        nom_EN: 'Destiny Realized',
        nom_FR: 'Destinée accomplie',
        ...daily,
        ...gives({
          txtCA: [
            'Critical hits - confirmed against you only by a natural 20',
            'Coups critiques - confirmés contre vous seulement par un 20 naturel',
          ],
          txtSorts: [
            'Destiny Realized - 1/day, you overcome spell resistance without a roll',
            'Destinée accomplie - 1/j, vous passez une résistance à la magie sans test',
          ],
        }),
      },
    ],
    { lignage: '70,' },
  ),
  ...features('Mag', [{ id: 3374, nom_EN: 'Touch of Destiny', nom_FR: 'Toucher du destin', ...attack, ...manyADay }], {
    lignage: '70,',
  }),
  // Fey
  ...features('Ext', [{ id: 3343, nom_EN: 'Bloodline Arcana [Fey]', nom_FR: 'Arcanes de lignage [Féerique]' }], {
    lignage: '87,',
  }),
  ...features(
    'Sur',
    [
      {
        id: 3346,
        nom_EN: 'Fey Magic',
        nom_FR: 'Magie féerique',
        ...gives({
          txtSorts: [
            'Spell resistance - you may reroll a failed check to overcome it',
            'Résistance à la magie - vous pouvez relancer un test raté pour la passer',
          ],
        }),
      },
      {
        id: 3347,
        nom_EN: 'Soul of the Fey',
        nom_FR: 'Âme féerique',
        ...gives({
          imm_poison: true,
          RD_ferfroid: 10,
          txtCA: [
            'Animals - do not attack you unless magic forces them to',
            'Animaux - ne vous attaquent que si la magie les y force',
          ],
        }),
      },
    ],
    { lignage: '87,' },
  ),
  ...features(
    'Mag',
    [
      { id: 3344, nom_EN: 'Laughing Touch', nom_FR: 'Contact hilarant', ...attack, ...manyADay },
      {
        id: 3345,
        nom_EN: 'Fleeting Glance',
        nom_FR: 'Apparition fugace',
        ...daily,
        activation_utile: true,
        pouvoirs_ajoutes_actifs: '1284,',
        resume_EN: 'You become invisible, as by greater invisibility.',
        resume_FR: "Vous devenez invisible, comme par l'invisibilité suprême.",
      },
    ],
    { lignage: '87,' },
  ),
  // Infernal
  ...features(
    'Ext',
    [
      { id: 3348, nom_EN: 'Bloodline Arcana [Infernal]', nom_FR: 'Arcanes de lignage [Infernal]' },
      { id: 3350, nom_EN: 'Infernal Resistances', nom_FR: 'Résistances infernales', ...defence },
    ],
    { lignage: '88,' },
  ),
  ...features(
    'Sur',
    [
      { id: 3352, nom_EN: 'On Dark Wings', nom_FR: 'Ailes obscures', ...gives({ VD_vol_bon: 60, vol_man: 3 }) },
      {
        id: 3353,
        nom_EN: 'Power of the Pit',
        nom_FR: 'Puissance des Enfers',
        ...gives({
          imm_poison: true,
          res_feu: 99,
          res_acide: 10,
          res_froid: 10,
          txtComb: [
            'Darkness - you see perfectly in any darkness',
            'Ténèbres - vous voyez parfaitement dans toute obscurité',
          ],
        }),
      },
    ],
    { lignage: '88,' },
  ),
  ...features(
    'Mag',
    [
      { id: 3349, nom_EN: 'Corrupting Touch', nom_FR: 'Contact corrupteur', ...attack, ...manyADay },
      { id: 3351, nom_EN: 'Hellfire', nom_FR: 'Feu infernal', ...attack, ...daily },
    ],
    { lignage: '88,' },
  ),
  // Undead
  ...features(
    'Ext',
    [
      {
        id: 3354,
        ...namesake('Bloodline Arcana', 'Arcanes de lignage', 'undead', 'mort-vivant'),
        ...gives({
          txtSorts: [
            'Mind-affecting spells - affect undead that were humanoids as if alive',
            'Sorts mentaux - affectent les morts-vivants qui furent humanoïdes comme des vivants',
          ],
        }),
      },
      {
        id: 3359,
        nom_EN: 'One of Us',
        nom_FR: "L'un des nôtres",
        ...gives({
          imm_paralysie: true,
          imm_sommeil: true,
          res_froid: 99,
          imm_degatsNL: true,
          RD_tout: 5,
          txtJS: ['Spells of undead - +4 (morale)', 'Sorts de morts-vivants - +4 (moral)'],
        }),
      },
    ],
    { lignage: '92,' },
  ),
  ...features('Sur', [{ id: 3356, nom_EN: "Death's Gift", nom_FR: 'Don de la mort', ...defence }], { lignage: '92,' }),
  ...features(
    'Mag',
    [
      {
        id: 3355,
        ...namesake('Grave Touch', 'Toucher du tombeau', 'undead bloodline', 'lignage mort-vivant'),
        ...attack,
        ...manyADay,
      },
      { id: 3357, nom_EN: 'Grasp of the Dead', nom_FR: 'Étreinte des morts', ...attack, ...daily },
      {
        id: 3358,
        nom_EN: 'Incorporeal Form',
        nom_FR: 'Forme intangible',
        ...daily,
        activation_utile: true,
        ...asking('tout', gives({ rend_intangible: true })),
      },
    ],
    { lignage: '92,' },
  ),
  // Arcane
  ...features('Ext', [
    { id: 3360, nom_EN: 'Bloodline Arcana [Arcane]', nom_FR: 'Arcanes de lignage [Profane]', lignage: '95,' },
    { id: 3361, nom_EN: 'Arcane Bond (Familiar)', nom_FR: 'Pacte magique (familier)' },
    { id: 3362, nom_EN: 'Metamagic Adept', nom_FR: 'Adepte de la métamagie', ...daily, lignage: '95,' },
    {
      id: 3364,
      nom_EN: 'Arcane Apotheosis',
      nom_FR: 'Apothéose arcanique',
      lignage: '95,',
      ...gives({
        txtSorts: [
          'Metamagic - no longer casting time; spell slots can power magic items',
          "Métamagie - temps d'incantation normal ; des emplacements de sorts peuvent alimenter les objets magiques",
        ],
      }),
    },
    { id: 3365, nom_EN: 'School Power [Abjuration]', nom_FR: 'École privilégiée [Abjuration]' },
    { id: 3366, nom_EN: 'School Power [Conjuration]', nom_FR: 'École privilégiée [Invocation]' },
    { id: 3367, nom_EN: 'School Power [Divination]', nom_FR: 'École privilégiée [Divination]' },
    { id: 3368, nom_EN: 'School Power [Enchantment]', nom_FR: 'École privilégiée [Enchantement]' },
    { id: 3369, nom_EN: 'School Power [Evocation]', nom_FR: 'École privilégiée [Évocation]' },
    { id: 3370, nom_EN: 'School Power [Illusion]', nom_FR: 'École privilégiée [Illusion]' },
    { id: 3371, nom_EN: 'School Power [Necromancy]', nom_FR: 'École privilégiée [Nécromancie]' },
    { id: 3372, nom_EN: 'School Power [Transmutation]', nom_FR: 'École privilégiée [Transmutation]' },
  ]),
  ...choices('Ext', [{ id: 3363, nom_EN: 'School Power', nom_FR: 'École privilégiée' }]),
  ...choices('Nat', [{ id: 3380, nom_EN: 'Bloodline Feat', nom_FR: 'Don de lignage' }]),
  // What the arcana give summoned creatures
  ...features('Ext', [
    {
      id: 3286,
      nom_EN: 'Bloodline Arcana [Abyssal, Summoned Creature]',
      nom_FR: 'Arcanes de lignage [Abyssal, créature convoquée]',
      ...defence,
    },
    {
      id: 3293,
      nom_EN: 'Bloodline Arcana [Celestial, Summoned Creature]',
      nom_FR: 'Arcanes de lignage [Céleste, créature convoquée]',
      ...defence,
    },
  ]),
];
