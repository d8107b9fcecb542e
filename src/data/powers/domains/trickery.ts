import type { PouvoirRow } from '../../../model/pouvoir';
import { daily, defence, features, manyADay } from '../features';

/** What the Trickery domain and its subdomains give. */
export const trickeryPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3712, nom_EN: 'Copycat', nom_FR: 'Double illusoire', ...defence, ...manyADay, domaine: 10 },
    { id: 3713, nom_EN: "Master's Illusion", nom_FR: 'Illusion du maître', ...daily, domaine: 10 },
    { id: 6324, nom_EN: 'Sudden Shift', nom_FR: 'Déplacement soudain', ...manyADay, domaine: 251 },
  ]),
  ...features('Sur', [
    { id: 6325, nom_EN: 'Thief of the Gods', nom_FR: 'Voleur des dieux', ...daily, domaine: 255 },
    { id: 8187, nom_EN: 'Deep Cover', nom_FR: 'Couverture parfaite', domaine: 252 },
    { id: 8188, nom_EN: 'More for Me', nom_FR: 'Tout pour moi', domaine: 253 },
    { id: 8189, nom_EN: "Fool's Privilege", nom_FR: 'Privilège du fou', domaine: 254 },
  ]),
];
