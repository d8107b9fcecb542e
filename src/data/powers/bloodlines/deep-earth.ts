import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { daily, defence, features, manyADay } from '../features';

export const deepEarthPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 6369, nom_EN: 'Tremor', nom_FR: 'Secousse', ...manyADay, lignage: '96,' }]),
  ...features('Ext', [
    { id: 6370, nom_EN: 'Rockseer', nom_FR: 'Devin de la pierre', lignage: '96,' },
    { id: 6373, nom_EN: 'Strength of Stone', nom_FR: 'Force de la pierre', ...defence, lignage: '96,' },
  ]),
  ...features('Sur', [
    { id: 6371, nom_EN: 'Crystal Shard', nom_FR: 'Éclat de cristal', ...daily, lignage: '96,' },
    { id: 6372, nom_EN: 'Earth Glide', nom_FR: 'Nage dans la terre', ...daily, lignage: '96,' },
  ]),
  ...features('Nat', [
    {
      id: 6368,
      nom_EN: 'Bloodline Arcana [Deep Earth]',
      nom_FR: 'Arcanes de lignage [Profondeurs]',
      ...gives({
        txtSorts: [
          'Bloodline Arcana [Deep Earth] - +1 to the DC of your spells while you and your target are underground',
          'Arcanes de lignage [Profondeurs] - +1 au DD de vos sorts quand votre cible et vous êtes sous terre',
        ],
      }),
      lignage: '96,',
    },
  ]),
];
