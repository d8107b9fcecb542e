import type { PouvoirRow } from '../../../model/pouvoir';
import { asking } from '../effects';
import { attack, aura, daily, effects, features, manyADay } from '../features';

/** What the Madness domain and its subdomains give. */
export const madnessPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    {
      id: 3722,
      nom_EN: 'Vision of Madness',
      nom_FR: 'Vision de folie',
      ...attack,
      ...manyADay,
      activation_utile: true,
      variable_a_entrer: 'visMad',
      domaine: 15,
    },
  ]),
  ...features('Sur', [
    { id: 3723, nom_EN: 'Aura of Madness', nom_FR: 'Aura de folie', ...aura, ...daily, domaine: 15 },
    { id: 6303, nom_EN: 'Fearful Touch', nom_FR: 'Contact effrayant', ...attack, ...manyADay, domaine: 226 },
    { id: 6304, nom_EN: 'Insane Focus', nom_FR: 'Concentration démente', ...manyADay, domaine: 225 },
  ]),
  ...effects('Sur', [
    { id: 3724, nom_EN: 'Aura of Madness', nom_FR: 'Aura de folie' },
    { id: 6305, nom_EN: 'Fearful Touch', nom_FR: 'Contact effrayant', variable_a_entrer: 'var', ...asking('tout') },
  ]),
];
