/*
 * Lists the assassin's powers in English and French, the Sur group first and the Ext group after
 * it. Rows get their rules text in two ways: told receives a whole row with its two summaries,
 * while gives receives finished lines for a chosen text field. Rows such as 4043 carry a name and
 * shared tags without any text of their own.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, daily, defence, features, namesake } from '../../features';

/**
 * A line passed to gives repeats the name of its power before the dash, so renaming 4047 means
 * changing nom_EN, nom_FR and both txtComb lines. The pair is ordered English first, then French.
 * Distances differ by language at 0.3 m to the foot: the 10 feet in row 4048 become 3 m.
 */
export const assassinPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 4046, nom_EN: 'True Death', nom_FR: 'Vraie mort' },
    {
      id: 4048,
      ...namesake('Hide in Plain Sight', 'Dissimulation', 'assassin', 'assassin'),
      ...gives({
        txtComp: [
          'Hide in Plain Sight - within 10 feet of dim light, you can hide even while watched',
          "Dissimulation - à 3 m ou moins d'une lumière faible, vous pouvez vous cacher même si l'on vous observe",
        ],
      }),
    },
    told('txtComb', {
      id: 4050,
      nom_EN: 'Angel of Death',
      nom_FR: 'Ange de la mort',
      ...daily,
      resume_EN: 'The victim of your death attack crumbles to dust, beyond raise dead and resurrection.',
      resume_FR:
        "La victime de votre attaque mortelle tombe en poussière, hors d'atteinte de rappel à la vie et de résurrection.",
    }),
  ]),
  ...features('Ext', [
    { id: 4043, nom_EN: 'Death Attack', nom_FR: 'Attaque mortelle', ...attack },
    { id: 4044, nom_EN: 'Save Bonus Against Poison', nom_FR: 'Bonus aux sauvegardes contre le poison', ...defence },
    { id: 4045, nom_EN: 'Hidden Weapons', nom_FR: 'Armes dissimulées' },
    {
      id: 4047,
      nom_EN: 'Quiet Death',
      nom_FR: 'Mort silencieuse',
      ...attack,
      ...gives({
        txtComb: [
          'Quiet Death - when a death attack kills in a surprise round, a Stealth check keeps others from noticing it',
          "Mort silencieuse - quand une attaque mortelle tue pendant un round de surprise, un test de Discrétion évite d'être remarqué",
        ],
      }),
    },
    told('txtComb', {
      id: 4049,
      nom_EN: 'Swift Death',
      nom_FR: 'Mort rapide',
      ...daily,
      resume_EN: 'You make a death attack without studying the victim first.',
      resume_FR: 'Vous portez une attaque mortelle sans étudier la victime.',
    }),
  ]),
];
