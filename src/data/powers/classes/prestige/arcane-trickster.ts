import type { PouvoirRow } from '../../../../model/pouvoir';
import { attack, daily, features } from '../../features';

export const arcaneTricksterPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 4221, nom_EN: 'Ranged Legerdemain', nom_FR: 'Escamotage à distance' },
    { id: 4224, nom_EN: 'Invisible Thief', nom_FR: 'Voleur invisible', ...daily },
  ]),
  ...features('Ext', [
    { id: 4222, nom_EN: 'Impromptu Sneak Attack', nom_FR: 'Attaque sournoise impromptue', ...attack, ...daily },
    { id: 4223, nom_EN: 'Tricky Spells', nom_FR: 'Sorts astucieux', ...daily },
    { id: 4225, nom_EN: 'Surprise Spells', nom_FR: 'Sorts surprises' },
  ]),
];
