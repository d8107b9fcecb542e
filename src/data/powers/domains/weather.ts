import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, defence, features, manyADay } from '../features';

/** What the Weather domain and its subdomains give. */
export const weatherPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3704, nom_EN: 'Storm Burst', nom_FR: 'Coup de tonnerre', ...attack, domaine: 6, ...manyADay },
    told('txtComb', {
      id: 3705,
      nom_EN: 'Lightning Lord',
      nom_FR: 'Seigneur des tempêtes',
      ...attack,
      ...daily,
      domaine: 6,
      resume_EN: 'You call down bolts as by call lightning, as many at once as you wish, one for each target.',
      resume_FR:
        'Vous faites tomber des éclairs comme avec appel de la foudre, autant à la fois que voulu, un par cible.',
    }),
  ]),
  ...features('Sur', [
    told('txtJS', {
      id: 6331,
      nom_EN: 'Untouched by the Seasons',
      nom_FR: 'Insensible aux saisons',
      ...defence,
      ...manyADay,
      domaine: 266,
      resume_EN: 'The creature that you touch endures heat and cold, as by endure elements.',
      resume_FR: 'La créature touchée supporte le chaud et le froid, comme avec endurance aux énergies destructives.',
    }),
    told('txtComb', {
      id: 6332,
      nom_EN: 'Gale Aura',
      nom_FR: 'Aura de bourrasques',
      ...aura,
      ...daily,
      domaine: 267,
      resume_EN: 'Within 30 feet, foes can take no 5-foot step, and approach you as over difficult terrain.',
      resume_FR:
        'À 9 m ou moins, les ennemis ne peuvent faire de pas de placement et vous approchent comme en terrain difficile.',
    }),
  ]),
];
