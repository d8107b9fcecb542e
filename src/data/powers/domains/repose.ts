import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, effects, features, manyADay, namesake } from '../features';

/** What the Repose domain and its subdomains give. */
export const reposePowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3756, nom_EN: 'Gentle Rest', nom_FR: 'Engourdissement', ...attack, ...manyADay, domaine: 28 },
  ]),
  ...features('Sur', [
    { id: 3757, nom_EN: 'Ward Against Death', nom_FR: 'Protection contre la mort', ...aura, ...daily, domaine: 28 },
    {
      id: 6314,
      nom_EN: 'Touch the Spirit World',
      nom_FR: 'Contact avec le monde des esprits',
      ...manyADay,
      domaine: 235,
    },
    {
      id: 6315,
      ...namesake('Speak with Dead', 'Communication avec les morts', 'Ancestors', 'Ancêtres'),
      ...daily,
      domaine: 235,
    },
  ]),
  ...effects('Sur', [
    { id: 3758, nom_EN: 'Ward Against Death', nom_FR: 'Protection contre la mort', variable_a_entrer: 'tar_cas' },
  ]),
];
