import type { PouvoirRow } from '../../model/pouvoir';
import { gives } from './effects';

/** Ways to fight that are open to everyone and switched on in play. The rules work out what they give. */
export const combatOptions: readonly PouvoirRow[] = [
  {
    id: 1351,
    nom_EN: 'Fight Defensively',
    nom_FR: 'Combat défensif',
    type: 'option de combat',
    activation_utile: true,
    ...gives({}, 'CA_esq', 'CA_bou', 'attaque_aut'),
  },
  {
    id: 1352,
    nom_EN: 'Total Defense',
    nom_FR: 'Défense totale',
    type: 'option de combat',
    activation_utile: true,
    ...gives({}, 'CA_esq', 'CA_bou'),
  },
];
