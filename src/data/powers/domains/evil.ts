import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, defence, features, manyADay, onAttacks } from '../features';

/** What the Evil domain and its subdomains give. */
export const evilPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3744, nom_EN: 'Touch of Evil', nom_FR: 'Toucher maléfique', ...attack, ...manyADay, domaine: 23 },
  ]),
  ...features('Sur', [
    {
      id: 3745,
      nom_EN: 'Scythe of Evil',
      nom_FR: 'Faux maléfique',
      ...daily,
      ...onAttacks,
      domaine: 23,
      resume_EN: 'A weapon that you touch becomes unholy.',
      resume_FR: 'Une arme que vous touchez devient impie.',
    },
    told('txtComb', {
      id: 6282,
      nom_EN: 'Whispering Evil',
      nom_FR: 'Murmures maléfiques',
      ...attack,
      ...daily,
      domaine: 195,
      resume_EN: 'Foes within 30 feet are fascinated (Will negates).',
      resume_FR: 'Les ennemis à 9 m ou moins sont fascinés (Volonté annule).',
    }),
    told('txtSorts', {
      id: 8166,
      nom_EN: 'Consume the Enemy',
      nom_FR: "Dévorer l'ennemi",
      ...attack,
      domaine: 193,
      ...manyADay,
      resume_EN: 'Eating of a fallen foe adds the bonus to your DCs against creatures of its type.',
      resume_FR: "Dévorer la chair d'un ennemi vaincu ajoute le bonus à vos DD contre les créatures de son type.",
    }),
    told('txtComb', {
      id: 8167,
      nom_EN: 'Spark Malfeasance',
      nom_FR: 'Étincelle de méfait',
      ...attack,
      domaine: 194,
      ...daily,
      resume_EN: 'A ranged touch within 30 feet sickens its target (Will negates).',
      resume_FR: 'Un contact à distance à 9 m ou moins rend sa cible fiévreuse (Volonté annule).',
    }),
    told('txtComb', {
      id: 8168,
      nom_EN: 'Feed on Fear',
      nom_FR: 'Se repaître de la peur',
      ...defence,
      domaine: 198,
      ...daily,
      resume_EN: 'Your hit on a frightened foe deals extra damage, which you gain as temporary hit points.',
      resume_FR:
        'Votre coup sur un ennemi apeuré inflige des dégâts en plus, que vous gagnez en points de vie temporaires.',
    }),
    told('txtComb', {
      id: 8169,
      nom_EN: 'Pain Is Power',
      nom_FR: 'La douleur est le pouvoir',
      ...attack,
      domaine: 199,
      ...daily,
      resume_EN: 'When you are hurt, a DC 25 concentration check gives you a blessing of fervor.',
      resume_FR: 'Quand vous êtes blessé, un test de concentration DD 25 vous accorde une bénédiction de ferveur.',
    }),
  ]),
];
