import type { PouvoirRow } from '../../../model/pouvoir';
import { daily, defence, features, manyADay } from '../features';

/** What the Community domain and its subdomains give. */
export const communityPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 3706, nom_EN: 'Calming Touch', nom_FR: 'Toucher apaisant', ...manyADay, domaine: 7 }]),
  ...features('Sur', [
    { id: 3707, nom_EN: 'Unity', nom_FR: 'Unité', ...defence, ...daily, domaine: 7 },
    { id: 6271, nom_EN: 'Binding Ties', nom_FR: 'Liens familiaux', ...manyADay, domaine: 181 },
    { id: 6272, nom_EN: 'Guarded Hearth', nom_FR: 'Foyer protégé', ...daily, domaine: 182 },
    { id: 8161, nom_EN: 'Synergistic Touch', nom_FR: 'Contact synergique', ...manyADay, domaine: 180 },
  ]),
];
