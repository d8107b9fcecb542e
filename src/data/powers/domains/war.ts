import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, features, manyADay } from '../features';

/** What the War domain and its subdomains give. */
export const warPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3734, nom_EN: 'Battle Rage', nom_FR: 'Fureur guerrière', ...manyADay, domaine: 19 }]),
  ...features('Ext', [
    {
      id: 3735,
      nom_EN: 'Weapon Master',
      nom_FR: "Maître d'armes",
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'donComb',
      domaine: 19,
    },
  ]),
  ...features('Sur', [
    { id: 6326, nom_EN: 'Wounding Blade', nom_FR: 'Lame sanglante', ...daily, domaine: 258 },
    { id: 6327, nom_EN: 'Seize the Initiative', nom_FR: "Prise d'initiative", ...manyADay, domaine: 260 },
    { id: 8191, nom_EN: 'Divine Challenge', nom_FR: 'Défi divin', ...attack, domaine: 259 },
  ]),
];
