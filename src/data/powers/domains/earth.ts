import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, effects, features, manyADay, namesake } from '../features';

/** What the Earth domain and its subdomains give. */
export const earthPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3765, ...namesake('Acid Dart', 'Fléchette acide', 'Earth', 'Terre'), ...attack, ...manyADay, domaine: 31 },
  ]),
  ...features('Ext', [
    { id: 3766, nom_EN: 'Acid Resistance', nom_FR: "Résistance à l'acide", ...defence, domaine: 31 },
  ]),
  ...features('Sur', [
    { id: 6254, nom_EN: 'Tunnel Runner', nom_FR: 'Coureur des tunnels', ...daily, domaine: 163 },
    { id: 6255, nom_EN: 'Metal Fist', nom_FR: 'Poing de métal', ...attack, ...manyADay, domaine: 164 },
    { id: 8165, nom_EN: 'Fossil Form', nom_FR: 'Forme fossile', ...defence, domaine: 192 },
  ]),
  ...effects('Sur', [{ id: 6256, nom_EN: 'Tunnel Runner', nom_FR: 'Coureur des tunnels' }]),
];
