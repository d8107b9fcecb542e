import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, effects, features, manyADay } from '../features';

export const borealPowers: readonly PouvoirRow[] = [
  ...features('Nat', [
    { id: 6347, nom_EN: 'Bloodline Arcana [Boreal]', nom_FR: 'Arcanes de lignage [Boréal]', ...attack, lignage: '68,' },
  ]),
  ...features('Mag', [{ id: 6342, nom_EN: 'Cold Steel', nom_FR: 'Acier glacé', ...manyADay, lignage: '68,' }]),
  ...features('Ext', [
    { id: 6343, nom_EN: 'Icewalker', nom_FR: 'Marcheur des glaces', ...defence, lignage: '68,' },
    { id: 6346, nom_EN: 'Child of Ancient Winters', nom_FR: 'Enfant des hivers anciens', ...defence, lignage: '68,' },
  ]),
  ...features('Sur', [
    { id: 6344, nom_EN: 'Snow Shroud', nom_FR: 'Linceul de neige', ...daily, lignage: '68,' },
    { id: 6345, nom_EN: 'Blizzard', ...daily, lignage: '68,' },
  ]),
  ...effects('Sur', [{ id: 6348, nom_EN: 'Snow Shroud', nom_FR: 'Linceul de neige' }], { type: 'activeDon' }),
];
