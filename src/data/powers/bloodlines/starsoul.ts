import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

export const starsoulPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 6350, nom_EN: 'Minute Meteors', nom_FR: 'Météores miniatures', ...manyADay, lignage: '86,' },
    { id: 6352, nom_EN: 'Aurora Borealis', nom_FR: 'Aurore boréale', ...attack, ...daily, lignage: '86,' },
    { id: 6353, nom_EN: 'Breaching the Gulf', nom_FR: 'Franchissement du gouffre', ...daily, lignage: '86,' },
  ]),
  ...features('Ext', [
    { id: 6351, nom_EN: 'Voidwalker', nom_FR: 'Marcheur du vide', ...defence, lignage: '86,' },
    { id: 6354, nom_EN: 'Starborn', nom_FR: 'Né des étoiles', ...defence, lignage: '86,' },
  ]),
  ...features('Nat', [
    {
      id: 6349,
      nom_EN: 'Bloodline Arcana [Starsoul]',
      nom_FR: 'Arcanes de lignage [Âme stellaire]',
      ...gives({
        txtSorts: [
          "Bloodline Arcana [Starsoul] - those who fail a save against your evocations are dazzled for as many rounds as the spell's level",
          'Arcanes de lignage [Âme stellaire] - ceux qui ratent un jet contre vos évocations sont éblouis pendant autant de rounds que le niveau du sort',
        ],
      }),
      lignage: '86,',
    },
  ]),
];
