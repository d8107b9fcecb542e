import { asking, gives } from '../effects';
import { type SpellRow, spells } from './spell-rows';

/**
 * Effects of spells that are cast on one of several things: an armor or a shield, an energy, a second claw. The spells
 * themselves stand with their school.
 */

function entered(variable_a_entrer: string, rows: readonly SpellRow[]): SpellRow[] {
  return rows.map((row) => ({ activation_utile: true, variable_a_entrer, ...row }));
}

export const spellVariants = [
  ...spells('Abj', [
    ...entered('nls', [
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
    ]),
    ...entered('emp', [
      {
        id: 3210,
        nom_EN: 'Dispel Magic [Magic Item 1]',
        nom_FR: 'Dissipation de la magie [Objet magique 1]',
        ...asking('tout'),
      },
      {
        id: 3211,
        nom_EN: 'Dispel Magic [Magic Item 2]',
        nom_FR: 'Dissipation de la magie [Objet magique 2]',
        ...asking('tout'),
      },
    ]),
  ]),
  ...spells('Tra', [
    ...entered('nls', [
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
    ]),
    ...entered('armNat', [
      { id: 3161, nom_EN: 'Magic Fang [2]', nom_FR: 'Morsure magique [2]', ...asking('base') },
      { id: 3162, nom_EN: 'Magic Fang [3]', nom_FR: 'Morsure magique [3]', ...asking('base') },
    ]),
    ...entered('armNat2', [
      { id: 3164, nom_EN: 'Magic Fang, Greater [2]', nom_FR: 'Morsure magique suprême [2]', ...asking('base') },
      { id: 3165, nom_EN: 'Magic Fang, Greater [3]', nom_FR: 'Morsure magique suprême [3]', ...asking('base') },
    ]),
    ...entered('var', [
      {
        id: 3200,
        nom_EN: 'Transmute Metal to Wood [Armor]',
        nom_FR: 'Transmutation du métal en bois [Armure]',
        effet_nefaste: true,
        ...asking('CA_arm'),
      },
      {
        id: 3201,
        nom_EN: 'Transmute Metal to Wood [Shield]',
        nom_FR: 'Transmutation du métal en bois [Bouclier]',
        effet_nefaste: true,
        ...asking('CA_bou'),
      },
    ]),
  ]),
];
