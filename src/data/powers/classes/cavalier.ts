import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, choices, daily, defence, effects, features, meleeMode, namesake } from '../features';

/** What cavaliers gain by level and from their orders. */
export const cavalierPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 42, nom_EN: 'Challenge', nom_FR: 'Défi', ...attack, ...daily, ...meleeMode },
    { id: 44, nom_EN: 'Mount', nom_FR: 'Monture' },
    { id: 46, nom_EN: 'Tactician', nom_FR: 'Tacticien', ...daily },
    { id: 4957, nom_EN: 'Tactician, Greater', nom_FR: 'Tacticien supérieur', ...daily },
    { id: 4958, nom_EN: 'Master Tactician', nom_FR: 'Maître tacticien', ...daily },
    { id: 4959, nom_EN: 'Order of the Shield', nom_FR: 'Ordre du bouclier' },
    { id: 4960, nom_EN: 'Resolute', nom_FR: 'Résolu' },
    {
      id: 4961,
      nom_EN: 'Stem the Tide',
      nom_FR: 'Endiguer la marée',
      ...attack,
      ...gives({
        txtComb: [
          'Stem the Tide - your attacks of opportunity stop foes that move past you, if you have Stand Still',
          "Endiguer la marée - vos attaques d'opportunité arrêtent les ennemis qui passent près de vous, si vous avez Halte",
        ],
      }),
    },
    {
      id: 4962,
      nom_EN: 'Protect the Meek',
      nom_FR: 'Protéger les faibles',
      ...attack,
      ...gives({
        txtComb: [
          'Protect the Meek - you can move and attack a foe that threatens others as an immediate action, and are staggered for 1 round',
          'Protéger les faibles - vous pouvez vous déplacer et attaquer un ennemi qui menace les autres par une action immédiate, puis chancelez pendant 1 round',
        ],
      }),
    },
    { id: 4963, nom_EN: 'Order of the Sword', nom_FR: "Ordre de l'épée" },
    { id: 4964, nom_EN: 'By My Honor', nom_FR: 'Sur mon honneur', ...defence },
    { id: 4965, nom_EN: 'Mounted Mastery', nom_FR: 'Maîtrise de la monture' },
    { id: 4966, nom_EN: "Knight's Challenge", nom_FR: 'Défi du chevalier', ...attack, ...daily, ...meleeMode },
    { id: 4967, nom_EN: 'Order of the Star', nom_FR: "Ordre de l'étoile", ...defence },
    { id: 4968, nom_EN: 'Calling', nom_FR: 'Vocation', ...daily },
    { id: 4969, nom_EN: 'For the Faith', nom_FR: 'Pour la foi', ...daily },
    {
      id: 4970,
      ...namesake('Retribution', 'Représailles', 'cavalier', 'chevalier'),
      ...attack,
      ...gives({
        txtComb: [
          'Retribution - you get an attack of opportunity against who strikes an adjacent ally of your faith',
          "Représailles - vous avez droit à une attaque d'opportunité contre qui frappe un allié adjacent de votre foi",
        ],
      }),
    },
    { id: 4972, nom_EN: 'Order of the Paw', nom_FR: 'Ordre de la patte', ...defence },
    { id: 4973, nom_EN: 'Danger Ward', nom_FR: 'Protection contre le danger', ...defence, ...daily },
    { id: 4974, nom_EN: 'Canine Ferocity', nom_FR: 'Férocité canine' },
    { id: 4975, nom_EN: 'Giant Slayer', nom_FR: 'Tueur de géants' },
    { id: 4976, nom_EN: 'Order of the Paw [Mount]', nom_FR: 'Ordre de la patte [Monture]', ...defence },
    { id: 4977, nom_EN: 'Canine Ferocity [Mount]', nom_FR: 'Férocité canine [Monture]' },
    { id: 4978, nom_EN: 'Order of the Cockatrice', nom_FR: 'Ordre du cockatrice' },
    {
      id: 4979,
      nom_EN: 'Braggart',
      nom_FR: 'Vantard',
      ...attack,
      ...gives({
        txtComb: [
          'Braggart - you gain Dazzling Display without a weapon, and +2 to hit those whom you have demoralized',
          'Vantard - vous obtenez Démonstration sans arme, et +2 pour toucher ceux que vous avez démoralisés',
        ],
      }),
    },
    {
      id: 4980,
      nom_EN: 'Steal Glory',
      nom_FR: 'Voler la gloire',
      ...attack,
      ...gives({
        txtComb: [
          'Steal Glory - you get an attack of opportunity when another creature scores a critical hit on a foe that you threaten',
          "Voler la gloire - vous avez droit à une attaque d'opportunité quand un autre inflige un critique à un ennemi que vous menacez",
        ],
      }),
    },
    { id: 4981, nom_EN: 'Moment of Triumph', nom_FR: 'Moment de triomphe', ...daily },
    { id: 4983, nom_EN: 'Order of the Dragon', nom_FR: 'Ordre du dragon' },
    { id: 4984, nom_EN: 'Aid Allies', nom_FR: 'Aide aux alliés' },
    {
      id: 4986,
      nom_EN: 'Act as One',
      nom_FR: 'Agir comme un seul',
      ...attack,
      ...gives({
        txtComb: [
          'Act as One - after a charge or an attack, your allies within 30 feet can move and strike the same foe at +2',
          'Agir comme un seul - après une charge ou une attaque, vos alliés à 9 m ou moins peuvent se déplacer et frapper le même ennemi à +2',
        ],
      }),
    },
    { id: 4987, nom_EN: 'Order of the Lion', nom_FR: 'Ordre du lion' },
    { id: 4988, nom_EN: "Lion's Call", nom_FR: 'Appel du lion' },
    { id: 4989, nom_EN: 'For the King', nom_FR: 'Pour le roi' },
    {
      id: 4990,
      nom_EN: 'Shield of the Liege',
      nom_FR: 'Bouclier du suzerain',
      ...defence,
      ...gives({
        txtCA: [
          'Shield of the Liege - adjacent allies gain +2 to AC, and you can take a blow in their place',
          'Bouclier du suzerain - les alliés adjacents gagnent +2 à la CA, et vous pouvez recevoir un coup à leur place',
        ],
      }),
    },
    {
      id: 4994,
      nom_EN: 'Strategy',
      nom_FR: 'Stratégie',
      ...defence,
      activation_utile: true,
      variable_a_entrer: 'strat',
    },
    { id: 4995, nom_EN: "Cavalier's Charge", nom_FR: 'Charge du chevalier', ...defence },
    { id: 4996, nom_EN: 'Expert Trainer', nom_FR: 'Dresseur expert' },
    { id: 4997, nom_EN: 'Banner', nom_FR: 'Bannière' },
    { id: 5000, nom_EN: 'Mighty Charge', nom_FR: 'Charge puissante', ...attack },
    {
      id: 5003,
      nom_EN: 'Demanding Challenge',
      nom_FR: 'Défi exigeant',
      ...attack,
      ...gives({
        txtComb: [
          'Demanding Challenge - while it is within your reach, the target of your challenge takes -2 to its AC against the attacks of others',
          "Défi exigeant - tant qu'elle est à votre portée, la cible de votre défi subit -2 à la CA contre les attaques des autres",
        ],
      }),
    },
    { id: 5005, nom_EN: 'Banner, Greater', nom_FR: 'Bannière supérieure' },
    { id: 5007, nom_EN: 'Supreme Charge', nom_FR: 'Charge suprême', ...attack },
  ]),
  ...choices('Ext', [{ id: 45, nom_EN: 'Order', nom_FR: 'Ordre' }]),
  ...choices('Nat', [{ id: 4999, ...namesake('Teamwork Feat', "Don d'équipe", 'cavalier', 'chevalier') }]),
  ...effects('Ext', [
    { id: 4982, nom_EN: 'Moment of Triumph', nom_FR: 'Moment de triomphe' },
    { id: 4991, nom_EN: "Lion's Call", nom_FR: 'Appel du lion', variable_a_entrer: 'var' },
    { id: 4998, nom_EN: 'Banner', nom_FR: 'Bannière', variable_a_entrer: 'var' },
    { id: 5006, nom_EN: 'Banner, Greater', nom_FR: 'Bannière supérieure', variable_a_entrer: 'var' },
  ]),
];
