import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, features, manyADay } from '../features';

/** What the Strength domain and its subdomains give. */
export const strengthPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    {
      id: 3725,
      nom_EN: 'Strength Surge',
      nom_FR: 'Sursaut de force',
      ...manyADay,
      activation_utile: true,
      variable_a_entrer: 'var',
      domaine: 16,
    },
  ]),
  ...features('Sur', [
    {
      id: 3726,
      nom_EN: 'Might of the Gods',
      nom_FR: 'Puissance des dieux',
      ...daily,
      activation_utile: true,
      domaine: 16,
    },
    { id: 6318, nom_EN: 'Ferocious Strike', nom_FR: 'Frappe féroce', ...attack, ...manyADay, domaine: 245 },
    { id: 6319, nom_EN: 'Bestow Resolve', nom_FR: 'Don de résolution', ...daily, domaine: 246 },
  ]),
];
