import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { daily, features, manyADay } from '../features';

/** What the Travel domain and its subdomains give. */
export const travelPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 3769,
      nom_EN: 'Dimensional Hop',
      nom_FR: 'Saut dimensionnel',
      ...daily,
      domaine: 32,
      resume_EN:
        'As a move action, you teleport to a place that you see, with willing creatures at the same cost each.',
      resume_FR:
        'Par une action de mouvement, vous vous téléportez à vue, avec des créatures consentantes au même coût chacune.',
    }),
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 3768,
      nom_EN: 'Agile Feet',
      nom_FR: 'Pied agile',
      ...manyADay,
      domaine: 32,
      resume_EN: 'As a free action, you ignore difficult terrain for 1 round.',
      resume_FR: 'Par une action libre, vous ignorez le terrain difficile pendant 1 round.',
    }),
    told('txtComp', {
      id: 6322,
      nom_EN: 'Silver-Tongued Haggler',
      nom_FR: 'Marchandeur beau parleur',
      ...manyADay,
      domaine: 250,
      resume_EN: 'As a free action, you add the bonus to a Bluff, Diplomacy or Sense Motive check.',
      resume_FR: 'Par une action libre, vous ajoutez le bonus à un test de Bluff, de Diplomatie ou de Psychologie.',
    }),
    told('txtComp', {
      id: 6323,
      nom_EN: 'Door Sight',
      nom_FR: 'Regard à travers les portes',
      ...manyADay,
      domaine: 249,
      resume_EN: 'After 1 minute with your hand on a door or wall, you see through it.',
      resume_FR: 'Après 1 minute la main posée sur une porte ou un mur, vous voyez au travers.',
    }),
  ]),
  ...features('Ext', [{ id: 3767, nom_EN: 'Speedy', nom_FR: 'Rapidité', domaine: 32 }]),
];
