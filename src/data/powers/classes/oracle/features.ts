import type { PouvoirRow } from '../../../../model/pouvoir';
import { choices, features } from '../../features';

/** What oracles gain by level, whatever their mystery. */
export const oracleFeatures: readonly PouvoirRow[] = [
  ...choices('Ext', [
    { id: 54, nom_EN: "Oracle's Curse", nom_FR: "Malédiction de l'oracle", particularite: true },
    { id: 55, nom_EN: 'Mystery', nom_FR: 'Mystère' },
    { id: 56, nom_EN: 'Revelation', nom_FR: 'Révélation', particularite: true },
  ]),
  ...choices('Nat', [
    { id: 6025, nom_EN: 'Automatic Cure/Inflict Spells', nom_FR: 'Sorts de soins ou de blessure automatiques' },
  ]),
  ...features('Nat', [
    {
      id: 6026,
      nom_EN: 'Cure Spells',
      nom_FR: 'Sorts de soins',
      resume_EN: 'You know each cure spell as soon as you can cast it.',
      resume_FR: 'Vous connaissez chaque sort de soins dès que vous pouvez le lancer.',
    },
    {
      id: 6027,
      nom_EN: 'Inflict Spells',
      nom_FR: 'Sorts de blessure',
      resume_EN: 'You know each inflict spell as soon as you can cast it.',
      resume_FR: 'Vous connaissez chaque sort de blessure dès que vous pouvez le lancer.',
    },
  ]),
];
