import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, aura, daily, defence, effects, features, manyADay, namesake } from '../features';

/** What the Protection domain and its subdomains give. */
export const protectionPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    {
      id: 3754,
      nom_EN: 'Resistant Touch',
      nom_FR: 'Toucher de résistance',
      ...defence,
      ...manyADay,
      activation_utile: true,
      variable_a_entrer: 'tar_casVar',
      domaine: 27,
    },
    { id: 8181, nom_EN: 'Sheltering Walls', nom_FR: 'Murs protecteurs', ...defence, domaine: 234 },
  ]),
  ...features('Sur', [
    {
      id: 3755,
      nom_EN: 'Aura of Protection',
      nom_FR: 'Aura de protection',
      ...aura,
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'nls',
      domaine: 27,
    },
    { id: 4638, nom_EN: 'Deflection Aura', nom_FR: 'Aura de parade', ...defence, ...daily, domaine: 122 },
    { id: 4639, nom_EN: 'Purifying Touch', nom_FR: 'Contact purificateur', ...daily },
    { id: 8182, nom_EN: 'Taboo', nom_FR: 'Tabou', ...attack, domaine: 236 },
  ]),
  ...features('Ext', [
    { id: 3753, ...namesake('Resistance', 'Résistance', 'Protection', 'Protection'), ...defence, domaine: 27 },
  ]),
  ...effects('Sur', [{ id: 4640, nom_EN: 'Deflection Aura', nom_FR: 'Aura de parade', variable_a_entrer: 'tar_cas' }]),
];
