/*
 * Builds the rows for spells that need one entry per target, such as one per energy type, per
 * armor or shield, or per extra natural weapon. Rows that share a summary and a value to enter are
 * grouped; a local helper copies the shared part onto each row of the group, and the school's call
 * to the spell builder then adds type and school. The groups of three schools are joined into one
 * flat list. Bonuses that depend on the caster level are worded in the summaries here, not
 * computed, so a changed number must be changed in both languages.
 */
import type { Bilingual } from '../../../text/language';
import { gives } from '../effects';
import { type SpellRow, spells } from './spell-rows';

/**
 * Effects of spells that are cast on one of several things: an armor or a shield, an energy, a second claw. The spells
 * themselves stand with their school.
 */

function entered(variable_a_entrer: string, [resume_EN, resume_FR]: Bilingual, rows: readonly SpellRow[]): SpellRow[] {
  // Each row becomes a new object, with the shared fields first and its own fields last. A row
  // could therefore replace the summary or the entered variable for itself, though none below
  // does. The summary pair is unpacked by position, English before French, so swapping the two
  // strings would show each text in the wrong language. For id 2643 the result carries
  // variable_a_entrer 'nls' and the text about 12 points per level, beside its own names and what
  // gives returned. The result still lacks a type and school, so it must pass through spells
  // before it joins the exported list.
  return rows.map((row) => ({ activation_utile: true, variable_a_entrer, resume_EN, resume_FR, ...row }));
}

/**
 * The rows carry no levels, so the builder adds no class keys to them. The summaries state their
 * own caps: 12 points per level reaches 120 at caster level 10, and so does 6 per level with its
 * cap of 60; +1 per 4 levels reaches +5 at level 20, while level 11 gives +2. Two groups may share
 * a variable, as 'nls' does, and still stay apart because their summaries differ. The second and
 * third natural weapons use 'armNat' for Magic Fang but 'armNat2' for the greater spell. Rows
 * 3210, 3211 and 7393 carry an excused reason instead of a call to gives.
 */
export const spellVariants = [
  ...spells('Abj', [
    ...entered(
      'nls',
      [
        'Absorbs 12 points of the energy per caster level (at most 120).',
        "Absorbe 12 points de l'énergie par niveau de lanceur (max. 120).",
      ],
      [
        {
          id: 2643,
          nom_EN: 'Protection from Energy (fire)',
          nom_FR: 'Protection contre les énergies destructives (feu)',
          ...gives({}, 'txtRes'),
        },
        {
          id: 2644,
          nom_EN: 'Protection from Energy (cold)',
          nom_FR: 'Protection contre les énergies destructives (froid)',
          ...gives({}, 'txtRes'),
        },
        {
          id: 2645,
          nom_EN: 'Protection from Energy (acid)',
          nom_FR: 'Protection contre les énergies destructives (acide)',
          ...gives({}, 'txtRes'),
        },
        {
          id: 2646,
          nom_EN: 'Protection from Energy (sonic)',
          nom_FR: 'Protection contre les énergies destructives (son)',
          ...gives({}, 'txtRes'),
        },
        {
          id: 2647,
          nom_EN: 'Protection from Energy (electricity)',
          nom_FR: 'Protection contre les énergies destructives (électricité)',
          ...gives({}, 'txtRes'),
        },
      ],
    ),
    ...entered(
      'nls',
      [
        'Resistance 10 to the energy, 20 from caster level 7, 30 from 11.',
        "Résistance de 10 à l'énergie, 20 à partir du NLS 7, 30 à partir du NLS 11.",
      ],
      [
        {
          id: 2870,
          nom_EN: 'Resist Energy [Fire]',
          nom_FR: 'Résistance aux énergies destructives [Feu]',
          ...gives({}, 'res_feu'),
        },
        {
          id: 2871,
          nom_EN: 'Resist Energy [Cold]',
          nom_FR: 'Résistance aux énergies destructives [Froid]',
          ...gives({}, 'res_froid'),
        },
        {
          id: 2872,
          nom_EN: 'Resist Energy [Electricity]',
          nom_FR: 'Résistance aux énergies destructives [Électricité]',
          ...gives({}, 'res_elec'),
        },
        {
          id: 2873,
          nom_EN: 'Resist Energy [Acid]',
          nom_FR: 'Résistance aux énergies destructives [Acide]',
          ...gives({}, 'res_acide'),
        },
        {
          id: 2874,
          nom_EN: 'Resist Energy [Sonic]',
          nom_FR: 'Résistance aux énergies destructives [Son]',
          ...gives({}, 'res_son'),
        },
      ],
    ),
    ...entered(
      'emp',
      [
        'The magic of the item in the chosen slot is suppressed for 1d4 rounds.',
        "La magie de l'objet porté à l'emplacement choisi est réprimée pour 1d4 rounds.",
      ],
      [
        {
          id: 3210,
          excused: { idleSwitch: 'It ends the power of the magic item in the slot that was entered.' },
          nom_EN: 'Dispel Magic [Magic Item 1]',
          nom_FR: 'Dissipation de la magie [Objet magique 1]',
        },
        {
          id: 3211,
          excused: { idleSwitch: 'It ends the power of the magic item in the slot that was entered.' },
          nom_EN: 'Dispel Magic [Magic Item 2]',
          nom_FR: 'Dissipation de la magie [Objet magique 2]',
        },
      ],
    ),
  ]),
  ...spells(
    'Evo',
    entered(
      'nls',
      [
        'Absorbs 6 points of the energy per caster level (at most 60), to release in melee.',
        "Absorbe 6 points de l'énergie par niveau de lanceur (max. 60), à libérer au corps à corps.",
      ],
      [
        {
          id: 5793,
          nom_EN: 'Draconic Reservoir (fire)',
          nom_FR: 'Réservoir draconique (feu)',
          ...gives({}, 'txtRes'),
        },
        {
          id: 5794,
          nom_EN: 'Draconic Reservoir (cold)',
          nom_FR: 'Réservoir draconique (froid)',
          ...gives({}, 'txtRes'),
        },
        {
          id: 5795,
          nom_EN: 'Draconic Reservoir (acid)',
          nom_FR: 'Réservoir draconique (acide)',
          ...gives({}, 'txtRes'),
        },
        {
          id: 5796,
          nom_EN: 'Draconic Reservoir (electricity)',
          nom_FR: 'Réservoir draconique (électricité)',
          ...gives({}, 'txtRes'),
        },
      ],
    ),
  ),
  ...spells('Tra', [
    ...entered(
      'nls',
      [
        'Your shield grows spikes: +1 from caster level 5, +2 from 10, anarchic from 15.',
        'Votre bouclier se hérisse de pointes : +1 au NLS 5, +2 au NLS 10, anarchiques au NLS 15.',
      ],
      [
        {
          id: 7393,
          excused: { idleSwitch: 'It puts spikes on a shield that is struck with.' },
          nom_EN: "Gorum's Armor [Shield]",
          nom_FR: 'Armure de Gorum [Bouclier]',
        },
      ],
    ),
    ...entered(
      'nls',
      [
        'An enhancement bonus of +1 per 4 caster levels (at most +5).',
        "Un bonus d'altération de +1 tous les 4 niveaux de lanceur (max. +5).",
      ],
      [
        {
          id: 2640,
          nom_EN: 'Magic Vestment [Armor]',
          nom_FR: 'Panoplie magique [Armure]',
          ...gives({}, 'CA_arm_alt'),
        },
        {
          id: 2641,
          nom_EN: 'Magic Vestment [Shield]',
          nom_FR: 'Panoplie magique [Bouclier]',
          ...gives({}, 'CA_bou_alt'),
        },
      ],
    ),
    ...entered(
      'armNat',
      ['One more natural weapon gains +1.', 'Une autre arme naturelle gagne +1.'],
      [
        { id: 3161, nom_EN: 'Magic Fang [2]', nom_FR: 'Morsure magique [2]' },
        { id: 3162, nom_EN: 'Magic Fang [3]', nom_FR: 'Morsure magique [3]' },
      ],
    ),
    ...entered(
      'armNat2',
      [
        'One more natural weapon gains +1 per 4 levels (at most +5).',
        'Une autre arme naturelle gagne +1 tous les 4 niveaux (max. +5).',
      ],
      [
        { id: 3164, nom_EN: 'Magic Fang, Greater [2]', nom_FR: 'Morsure magique suprême [2]' },
        { id: 3165, nom_EN: 'Magic Fang, Greater [3]', nom_FR: 'Morsure magique suprême [3]' },
      ],
    ),
    ...entered(
      'var',
      [
        'Turned to wood, it protects less. Enter the points of AC that it loses: 2, and more once it is hit hard.',
        "Changé en bois, l'objet protège moins. Indiquez les points de CA qu'il perd : 2, puis davantage sous les coups.",
      ],
      [
        {
          id: 3200,
          nom_EN: 'Transmute Metal to Wood [Armor]',
          nom_FR: 'Transmutation du métal en bois [Armure]',
          effet_nefaste: true,
        },
        {
          id: 3201,
          nom_EN: 'Transmute Metal to Wood [Shield]',
          nom_FR: 'Transmutation du métal en bois [Bouclier]',
          effet_nefaste: true,
        },
      ],
    ),
  ]),
];
