import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives } from '../effects';
import { choices, daily, defence, effects, features, namesake } from '../features';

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
    {
      id: 8197,
      nom_EN: 'Final Revelation [Flame]',
      nom_FR: 'Révélation finale [Flammes]',
      ...gives({
        txtSorts: [
          'Final Revelation [Flame] - fire spells can take Enlarge, Extend, Silent or Still Spell at no cost',
          'Révélation finale [Flammes] - vos sorts de feu peuvent être étendus en portée ou en durée, silencieux ou statiques sans coût',
        ],
      }),
      domaine: 108,
    },
    {
      id: 8198,
      nom_EN: 'Final Revelation [Stone]',
      nom_FR: 'Révélation finale [Pierre]',
      ...gives({
        txtSorts: [
          'Final Revelation [Stone] - acid and earth spells can take Enlarge, Extend, Silent or Still Spell at no cost',
          "Révélation finale [Pierre] - vos sorts d'acide et de terre peuvent être étendus en portée ou en durée, silencieux ou statiques sans coût",
        ],
      }),
      domaine: 111,
    },
    {
      id: 8199,
      nom_EN: 'Final Revelation [Lore]',
      nom_FR: 'Révélation finale [Savoir]',
      ...gives({
        txtComp: [
          'Final Revelation [Lore] - you can take 20 on every Knowledge check, and use wish once per day',
          'Révélation finale [Savoir] - vous pouvez faire 20 à tout test de Connaissances, et lancer souhait une fois par jour',
        ],
      }),
      domaine: 112,
    },
    {
      id: 8200,
      nom_EN: 'Final Revelation [Waves]',
      nom_FR: 'Révélation finale [Vagues]',
      ...gives({
        txtSorts: [
          'Final Revelation [Waves] - cold and water spells can take Enlarge, Extend, Silent or Still Spell at no cost',
          "Révélation finale [Vagues] - vos sorts de froid et d'eau peuvent être étendus en portée ou en durée, silencieux ou statiques sans coût",
        ],
      }),
      domaine: 113,
    },
    {
      id: 8201,
      nom_EN: 'Final Revelation [Wind]',
      nom_FR: 'Révélation finale [Vent]',
      ...gives({
        txtSorts: [
          'Final Revelation [Wind] - air and electricity spells can take Enlarge, Extend, Silent or Still Spell at no cost',
          "Révélation finale [Vent] - vos sorts d'air et d'électricité peuvent être étendus en portée ou en durée, silencieux ou statiques sans coût",
        ],
      }),
      domaine: 114,
    },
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
