import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, features, manyADay } from '../features';

/** What the Luck domain and its subdomains give. */
export const luckPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 3696,
      nom_EN: 'Bit of Luck',
      nom_FR: 'Coup de chance',
      ...manyADay,
      domaine: 3,
      resume_EN: 'For 1 round, the creature that you touch rolls each d20 twice and keeps the better result.',
      resume_FR: 'Pendant 1 round, la créature touchée lance chaque d20 deux fois et garde le meilleur résultat.',
    }),
  ]),
  ...features('Ext', [
    told('txtComb', {
      id: 3697,
      nom_EN: 'Good Fortune',
      nom_FR: 'Chance',
      ...daily,
      domaine: 3,
      resume_EN: 'As an immediate action, you reroll a d20 and keep the new result.',
      resume_FR: 'Par une action immédiate, vous relancez un d20 et gardez le nouveau résultat.',
    }),
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6300,
      nom_EN: 'Tugging Strands',
      nom_FR: 'Fils du destin',
      ...attack,
      ...daily,
      domaine: 223,
      resume_EN: 'You make a creature that you see reroll a d20.',
      resume_FR: 'Vous faites relancer un d20 à une créature que vous voyez.',
    }),
    told('txtSorts', {
      id: 6301,
      nom_EN: 'Malign Eye',
      nom_FR: 'Mauvais œil',
      ...attack,
      ...manyADay,
      domaine: 222,
      resume_EN: 'A creature within 30 feet takes -2 on saves against your spells for 1 minute, or until it hits you.',
      resume_FR:
        "Une créature à 9 m ou moins subit -2 aux sauvegardes contre vos sorts pendant 1 minute, ou jusqu'à ce qu'elle vous touche.",
    }),
    told('txtComb', {
      id: 8179,
      nom_EN: 'Haze of Daydreams',
      nom_FR: 'Brume de rêveries',
      ...attack,
      domaine: 224,
      ...daily,
      resume_EN: 'Creatures within 15 feet are fascinated by daydreams (Will negates).',
      resume_FR: 'Les créatures à 4,5 m ou moins sont fascinées par des rêveries (Volonté annule).',
    }),
  ]),
];
