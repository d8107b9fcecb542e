import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, features, manyADay } from '../features';

export const stormbornPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 6387, nom_EN: 'Thunderstaff', nom_FR: 'Bâton du tonnerre', ...manyADay, lignage: '99,' },
    { id: 6389, nom_EN: 'Thunderbolt', nom_FR: 'Coup de tonnerre', ...attack, ...daily, lignage: '99,' },
    { id: 6390, nom_EN: 'Ride the Lightning', nom_FR: 'Chevaucher la foudre', ...daily, lignage: '99,' },
  ]),
  ...features('Ext', [{ id: 6388, nom_EN: 'Stormchild', nom_FR: 'Fils des tempêtes', lignage: '99,' }]),
  ...features('Sur', [{ id: 6391, nom_EN: 'Storm Lord', nom_FR: 'Seigneur des tempêtes', ...daily, lignage: '99,' }]),
  ...features('Nat', [
    {
      id: 6386,
      nom_EN: 'Bloodline Arcana [Stormborn]',
      nom_FR: 'Arcanes de lignage [Fils des tempêtes]',
      ...attack,
      lignage: '99,',
    },
  ]),
];
