import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, aura, daily, features, manyADay, namesake, onAttacks } from '../features';

/** What the Good domain and its subdomains give. */
export const goodPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 3693,
      nom_EN: 'Touch of Good',
      nom_FR: 'Toucher du bien',
      ...attack,
      ...manyADay,
      domaine: 2,
      resume_EN: 'The creature that you touch adds the bonus (sacred) to attack rolls, saves and checks for 1 round.',
      resume_FR:
        'La créature touchée ajoute le bonus (sacré) aux attaques, aux sauvegardes et aux tests pendant 1 round.',
    }),
  ]),
  ...features('Sur', [
    {
      id: 3694,
      nom_EN: 'Holy Lance',
      nom_FR: 'Lance du Bien',
      ...daily,
      ...onAttacks,
      domaine: 2,
      resume_EN: 'A weapon that you touch becomes holy.',
      resume_FR: 'Une arme que vous touchez devient sainte.',
    },
    told('txtCA', {
      id: 6289,
      ...namesake('Protective Aura', 'Aura protectrice', 'Agathion', 'Agathion'),
      ...aura,
      ...daily,
      domaine: 205,
      activation_utile: true,
      ...gives({ CA_par: 2, JS_res: 2 }),
      resume_EN:
        'You and allies within 30 feet gain +2 to AC (deflection) and saves (resistance), and protection from evil.',
      resume_FR:
        'Vous et les alliés à 9 m ou moins gagnez +2 à la CA (parade) et aux sauvegardes (résistance), et une protection contre le Mal.',
    }),
    told('txtComp', {
      id: 8171,
      nom_EN: 'Powerful Bond',
      nom_FR: "Lien puissant d'amitié",
      domaine: 207,
      ...manyADay,
      resume_EN: 'You speak by thought with an ally within 60 feet for 1 minute.',
      resume_FR: 'Vous parlez par la pensée à un allié à 18 m ou moins pendant 1 minute.',
    }),
    told('txtJS', {
      id: 8172,
      nom_EN: 'Aura of Sanctification',
      nom_FR: 'Aura de sanctification',
      ...aura,
      domaine: 208,
      ...daily,
      resume_EN:
        'As an immediate action, you shield those within 30 feet from effects that work against good creatures.',
      resume_FR:
        'Par une action immédiate, vous protégez ceux qui sont à 9 m ou moins des effets dirigés contre les créatures bonnes.',
    }),
  ]),
];
