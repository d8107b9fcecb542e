import type { PouvoirRow } from '../../../model/pouvoir';
import { daily, defence, features, manyADay, namesake } from '../features';

/** What the Nobility domain and its subdomains give. */
export const nobilityPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3748, nom_EN: 'Inspiring Word', nom_FR: 'Parole inspirante', ...manyADay, domaine: 25 }]),
  ...features('Ext', [{ id: 3749, nom_EN: 'Leadership', nom_FR: 'Prestige', domaine: 25 }]),
  ...features('Sur', [
    { id: 6309, ...namesake('Inspiring Command', 'Ordre exaltant', 'Leadership', 'Commandement'), domaine: 230 },
    { id: 6310, nom_EN: 'Sacrificial Bond', nom_FR: 'Lien sacrificiel', ...defence, ...daily, domaine: 231 },
  ]),
];
