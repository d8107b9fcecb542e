import type { PouvoirRow } from '../../../model/pouvoir';
import { choices, daily, defence, effects, features, namesake } from '../features';
import { asking } from '../more-effects';

/** What oracles gain by level: curses, and the revelations of their mysteries. */
export const oraclePowers: readonly PouvoirRow[] = [
  ...choices('Ext', [
    { id: 54, nom_EN: "Oracle's Curse", nom_FR: "Malédiction de l'oracle", particularite: true },
    { id: 55, nom_EN: 'Mystery', nom_FR: 'Mystère' },
    { id: 56, nom_EN: 'Revelation', nom_FR: 'Révélation', particularite: true },
  ]),
  ...features('Ext', [
    { id: 5053, nom_EN: 'Final Revelation [Battle]', nom_FR: 'Révélation finale [Bataille]', domaine: 106 },
    { id: 5072, nom_EN: 'Final Revelation [Heavens]', nom_FR: 'Révélation finale [Cieux]', ...defence, domaine: 107 },
    { id: 5182, nom_EN: 'Final Revelation [Life]', nom_FR: 'Révélation finale [Vie]', domaine: 115 },
  ]),
  ...features('Sur', [
    { id: 5086, ...namesake('Heat Aura', 'Aura de chaleur', 'oracle', 'oracle'), domaine: 108 },
    { id: 5097, nom_EN: 'Final Revelation [Nature]', nom_FR: 'Révélation finale [Nature]', ...daily, domaine: 109 },
    {
      id: 5102,
      nom_EN: 'Transcendental Bond [Touch Spell]',
      nom_FR: 'Lien transcendantal [Sort de contact]',
      ...daily,
      domaine: 109,
      niv_min_typ: 10,
    },
    { id: 5113, nom_EN: 'Final Revelation [Bones]', nom_FR: 'Révélation finale [Os]', domaine: 110 },
  ]),
  ...choices('Nat', [
    { id: 6025, nom_EN: 'Automatic Cure/Inflict Spells', nom_FR: 'Sorts de soins ou de blessure automatiques' },
  ]),
  ...features('Nat', [
    { id: 6026, nom_EN: 'Cure Spells', nom_FR: 'Sorts de soins' },
    { id: 6027, nom_EN: 'Inflict Spells', nom_FR: 'Sorts de blessure' },
  ]),
  ...effects(
    'Sur',
    [
      { id: 5073, nom_EN: 'Guiding Star', nom_FR: 'Étoile du guide', domaine: 107 },
      { id: 5114, nom_EN: 'Armor of Bones', nom_FR: "Armure d'os", domaine: 110 },
      { id: 5159, nom_EN: 'Fluid Travel', nom_FR: 'Voyage fluide', domaine: 113 },
      { id: 5184, nom_EN: 'Energy Body', nom_FR: "Corps d'énergie", domaine: 115, ...asking('tout') },
    ],
    { type: 'revelation' },
  ),
  ...effects('Ext', [{ id: 5147, nom_EN: 'Focused Trance', nom_FR: 'Transe concentrée' }], {
    type: 'revelation',
    domaine: 112,
  }),
];
