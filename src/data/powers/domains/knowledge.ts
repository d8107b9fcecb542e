import type { PouvoirRow } from '../../../model/pouvoir';
import { daily, features, manyADay } from '../features';

/** What the Knowledge domain and its subdomains give. */
export const knowledgePowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3708, nom_EN: 'Lore Keeper', nom_FR: 'Gardien du savoir', domaine: 8 },
    { id: 3709, nom_EN: 'Remote Viewing', nom_FR: 'Vision à distance', ...daily, domaine: 8 },
  ]),
  ...features('Sur', [
    { id: 6295, nom_EN: 'Recall', nom_FR: 'Réminiscence', ...manyADay, domaine: 212 },
    { id: 6296, nom_EN: 'Read Minds', nom_FR: 'Lecture des pensées', ...daily, domaine: 213 },
    { id: 8173, nom_EN: 'Teaching Moment', nom_FR: "Moment d'enseignement", domaine: 211 },
  ]),
];
