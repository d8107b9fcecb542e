import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { effects, features, manyADay, namesake } from '../features';

/** What the Animal domain and its subdomains give. */
export const animalPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComp', {
      id: 3716,
      ...namesake('Speak with Animals', 'Communication avec les animaux', 'Animal', 'Faune'),
      ...manyADay,
      domaine: 12,
      resume_EN: 'You talk with animals, as by the spell.',
      resume_FR: 'Vous parlez aux animaux, comme avec le sort.',
    }),
  ]),
  ...features('Ext', [
    { id: 3717, nom_EN: 'Animal Companion', nom_FR: 'Compagnon animal', domaine: 12 },
    told('txtComb', {
      id: 6257,
      nom_EN: 'Eyes of the Hawk',
      nom_FR: 'Œil du faucon',
      domaine: 165,
      resume_EN: 'You gain +2 (racial) on initiative in a surprise round in which you can act.',
      resume_FR: "Vous gagnez +2 (racial) à l'initiative lors d'un round de surprise où vous pouvez agir.",
    }),
    { id: 6259, nom_EN: 'Feathered Flight', nom_FR: 'Vol emplumé' },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6258,
      nom_EN: "Predator's Grace",
      nom_FR: 'Grâce du prédateur',
      ...manyADay,
      domaine: 166,
      resume_EN: 'As a swift action, you run faster and have low-light vision for 1 round.',
      resume_FR: 'Par une action rapide, vous gagnez en vitesse et avez la vision nocturne pendant 1 round.',
    }),
  ]),
  ...effects('Sur', [
    {
      id: 6260,
      nom_EN: "Predator's Grace",
      nom_FR: 'Grâce du prédateur',
      ...gives({ vis_noc: 1 }),
      resume_EN: 'You run faster and have low-light vision.',
      resume_FR: 'Vous gagnez en vitesse et avez la vision nocturne.',
    },
  ]),
];
