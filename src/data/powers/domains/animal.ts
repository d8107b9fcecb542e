import type { PouvoirRow } from '../../../model/pouvoir';
import { effects, features, manyADay, namesake } from '../features';

/** What the Animal domain and its subdomains give. */
export const animalPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    {
      id: 3716,
      ...namesake('Speak with Animals', 'Communication avec les animaux', 'Animal', 'Faune'),
      ...manyADay,
      domaine: 12,
    },
  ]),
  ...features('Ext', [
    { id: 3717, nom_EN: 'Animal Companion', nom_FR: 'Compagnon animal', domaine: 12 },
    { id: 6257, nom_EN: 'Eyes of the Hawk', nom_FR: 'Œil du faucon', domaine: 165 },
    { id: 6259, nom_EN: 'Feathered Flight', nom_FR: 'Vol emplumé' },
  ]),
  ...features('Sur', [
    { id: 6258, nom_EN: "Predator's Grace", nom_FR: 'Grâce du prédateur', ...manyADay, domaine: 166 },
  ]),
  ...effects('Sur', [{ id: 6260, nom_EN: "Predator's Grace", nom_FR: 'Grâce du prédateur' }]),
];
