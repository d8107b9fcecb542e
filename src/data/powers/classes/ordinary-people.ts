import type { PouvoirRow } from '../../../model/pouvoir';
import { choices, namesake } from '../features';

/** What experts and commoners choose. */
export const ordinaryPeoplePowers: readonly PouvoirRow[] = choices('Nat', [
  { id: 4373, nom_EN: 'Class Skills [Expert]', nom_FR: 'Compétences de classe [Expert]' },
  {
    id: 4374,
    ...namesake('Simple Weapon Proficiency', "Maniement d'une arme courante", 'commoner', 'homme du peuple'),
  },
]);
