import type { PouvoirRow } from '../../../model/pouvoir';
import { onAttacks } from '../features';
import { magic, onWeapon } from './item-rows';

/** What the special abilities of weapons do for their wielder. */
export const weaponAbilities: readonly PouvoirRow[] = [
  ...magic([{ id: 6209, nom_EN: 'Furious', nom_FR: 'Furieuse' }]),
  ...onWeapon('CC', [
    {
      id: 6930,
      nom_EN: 'Grayflame',
      nom_FR: 'Flamme grise',
      resume_EN: 'A use of channel energy sets the weapon alight: +1 enhancement and +1d6 damage.',
      resume_FR: "Une canalisation d'énergie embrase l'arme : +1 d'altération et +1d6 aux dégâts.",
      ...onAttacks,
    },
  ]),
];
