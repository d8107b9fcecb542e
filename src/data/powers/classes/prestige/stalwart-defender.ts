import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting } from '../../effects';
import { attack, choices, daily, defence, features, meleeMode, namesake, powers } from '../../features';

export const stalwartDefenderPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [{ id: 5907, nom_EN: 'Defensive Power', nom_FR: 'Pouvoir défensif', particularite: true }]),
  ...features('Ext', [
    { id: 5905, ...namesake('AC Bonus', 'Bonus à la CA', 'stalwart defender', 'défenseur inébranlable'), ...defence },
    { id: 5906, nom_EN: 'Defensive Stance', nom_FR: 'Posture défensive', ...defence, ...daily, activation_utile: true },
    {
      id: 5921,
      ...namesake('Damage Reduction', 'Réduction des dégâts', 'stalwart defender', 'défenseur inébranlable'),
      ...defence,
    },
    {
      id: 5922,
      nom_EN: 'Mobile Defense',
      nom_FR: 'Défense mobile',
      ...defence,
      ...gives({
        txtCA: [
          'Mobile Defense - you can take a 5-foot step each round without ending your defensive stance',
          'Défense mobile - vous pouvez vous déplacer de 1,5 m par round sans quitter votre posture défensive',
        ],
      }),
    },
    { id: 5923, nom_EN: 'Last Word', nom_FR: 'Dernier mot', ...attack, ...daily, ...meleeMode },
  ]),
  ...powers({ type: 'pouvoir defensif', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('5907,') }, [
    {
      id: 5908,
      nom_EN: 'Bulwark',
      nom_FR: 'Rempart',
      resume_EN: 'Allies near you share your defensive stance.',
      resume_FR: 'Vos alliés proches profitent de votre posture défensive.',
    },
    {
      id: 5910,
      nom_EN: 'Fearless Defense',
      nom_FR: 'Défense intrépide',
      resume_EN: 'Fear cannot shake you in your stance.',
      resume_FR: 'La peur ne vous atteint pas dans votre posture.',
    },
    {
      id: 5911,
      nom_EN: 'Halting Blow',
      nom_FR: 'Stoppé net',
      resume_EN: 'Your attack of opportunity stops a moving foe.',
      resume_FR: "Votre attaque d'opportunité arrête un ennemi en mouvement.",
    },
    {
      id: 5912,
      nom_EN: 'Immobile',
      resume_EN: 'You are hard to push away in your stance.',
      resume_FR: 'Il est difficile de vous déplacer dans votre posture.',
    },
    {
      id: 5913,
      nom_EN: 'Increased Damage Reduction',
      nom_FR: 'Réduction de dégâts accrue',
      resume_EN: 'Your damage reduction rises by 1 in your stance.',
      resume_FR: 'Votre réduction des dégâts augmente de 1 dans votre posture.',
    },
    {
      id: 5914,
      nom_EN: 'Intercept',
      nom_FR: 'Interception',
      resume_EN: 'You take a blow meant for an adjacent ally.',
      resume_FR: 'Vous encaissez un coup destiné à un allié adjacent.',
    },
    {
      id: 5915,
      nom_EN: 'Internal Fortitude',
      nom_FR: 'Vigueur interne',
      resume_EN: 'You cannot be sickened or nauseated in your stance.',
      resume_FR: 'Rien ne vous rend fiévreux ni nauséeux dans votre posture.',
    },
    {
      id: 5917,
      nom_EN: 'Renewed Defense',
      nom_FR: 'Défense renouvelée',
      ...daily,
      resume_EN: 'Once per day, you heal yourself in your stance.',
      resume_FR: 'Une fois par jour, vous vous soignez dans votre posture.',
    },
    {
      id: 5919,
      nom_EN: 'Smash',
      nom_FR: 'Coup écrasant',
      resume_EN: 'You gain a slam attack in your stance.',
      resume_FR: 'Vous gagnez une attaque de coup dans votre posture.',
    },
  ]),
];
