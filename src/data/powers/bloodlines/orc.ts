import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, features, manyADay } from '../features';

export const orcPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 4481, nom_EN: 'Touch of Rage', nom_FR: 'Toucher de rage', ...attack, ...manyADay, lignage: '278,' },
    { id: 4484, nom_EN: 'Power of Giants', nom_FR: 'Puissance des géants', ...daily, lignage: '278,' },
  ]),
  ...features('Ext', [
    { id: 4482, nom_EN: 'Fearless', nom_FR: 'Sans peur', ...defence, lignage: '278,' },
    { id: 4483, nom_EN: 'Strength of the Beast', nom_FR: 'Force de la bête', lignage: '278,' },
  ]),
  ...features('Sur', [
    { id: 4485, nom_EN: 'Warlord Reborn', nom_FR: 'Seigneur de guerre ressuscité', ...daily, lignage: '278,' },
  ]),
  ...features('Nat', [
    { id: 4480, nom_EN: 'Bloodline Arcana [Orc]', nom_FR: 'Arcanes de lignage [Orque]', ...attack, lignage: '278,' },
  ]),
];
