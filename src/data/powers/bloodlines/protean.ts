import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { daily, defence, features, manyADay } from '../features';

export const proteanPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 6375, nom_EN: 'Protoplasm', nom_FR: 'Protoplasme', ...manyADay, lignage: '97,' },
    { id: 6378, nom_EN: 'Spatial Tear', nom_FR: 'Déchirure spatiale', ...daily, lignage: '97,' },
  ]),
  ...features('Ext', [
    { id: 6376, nom_EN: 'Protean Resistances', nom_FR: 'Résistance des protéens', ...defence, lignage: '97,' },
  ]),
  ...features('Sur', [
    { id: 6377, nom_EN: 'Reality Wrinkle', nom_FR: 'Pli de la réalité', ...daily, lignage: '97,' },
    { id: 6379, nom_EN: 'Avatar of Chaos', nom_FR: 'Avatar du chaos', ...defence, lignage: '97,' },
  ]),
  ...features('Nat', [
    {
      id: 6374,
      nom_EN: 'Bloodline Arcana [Protean]',
      nom_FR: 'Arcanes de lignage [Protéen]',
      ...gives({
        txtSorts: [
          'Bloodline Arcana [Protean] - +4 to the DC to dispel your transmutations and creations',
          'Arcanes de lignage [Protéen] - +4 au DD pour dissiper vos transmutations et vos créations',
        ],
      }),
      lignage: '97,',
    },
  ]),
];
