import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives } from '../effects';
import { daily, defence, features, manyADay } from '../features';

export const verdantPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 6393, nom_EN: 'Tanglevine', nom_FR: 'Liane enchevêtrante', ...manyADay, lignage: '102,' },
    { id: 6395, nom_EN: 'Massmorph', nom_FR: 'Morphose de masse', ...daily, lignage: '102,' },
  ]),
  ...features('Ext', [
    { id: 6394, nom_EN: 'Photosynthesis', nom_FR: 'Photosynthèse', ...defence, lignage: '102,' },
    {
      id: 6396,
      nom_EN: 'Rooting',
      nom_FR: 'Enracinement',
      ...daily,
      activation_utile: true,
      lignage: '102,',
      ...asking('tout'),
    },
  ]),
  ...features('Sur', [
    { id: 6397, nom_EN: 'Shepherd of the Trees', nom_FR: 'Berger des arbres', ...defence, lignage: '102,' },
  ]),
  ...features('Nat', [
    {
      id: 6392,
      nom_EN: 'Bloodline Arcana [Verdant]',
      nom_FR: 'Arcanes de lignage [Verdoyant]',
      ...gives({
        txtCA: [
          'Bloodline Arcana [Verdant] - a personal spell gives you its level as natural armor for 1d4 rounds',
          'Arcanes de lignage [Verdoyant] - un sort personnel vous donne son niveau en armure naturelle pendant 1d4 rounds',
        ],
      }),
      lignage: '102,',
    },
  ]),
];
