import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, features, manyADay } from '../features';

/** What the Rune domain and its subdomains give. */
export const runePowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3760, nom_EN: 'Blast Rune', nom_FR: 'Rune explosive', ...attack, ...manyADay, domaine: 29 },
    { id: 3761, nom_EN: 'Spell Rune', nom_FR: 'Rune magique', domaine: 29 },
  ]),
  ...features('Sur', [
    { id: 6316, nom_EN: 'Warding Rune', nom_FR: 'Rune de protection', ...defence, ...daily, domaine: 244 },
    { id: 8186, nom_EN: 'Rune Shift', nom_FR: 'Déplacement de rune', domaine: 243 },
  ]),
];
