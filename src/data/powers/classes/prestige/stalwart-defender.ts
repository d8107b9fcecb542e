/*
 * Describes a defensive stance and the powers built around it. The list opens with the choice
 * 5907, continues with the class features, among them the stance itself (5906), and ends with the
 * defensive powers, which share one set of fields and refer back to 5907. The stance holds its
 * bonuses as numbers, while the powers that depend on it state that dependence in their texts.
 * Some of them also carry a minimum level or require another power.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting, told } from '../../effects';
import { attack, choices, daily, defence, features, meleeMode, namesake, powers } from '../../features';

/**
 * The stance (5906) states its bonuses twice, as numbers for gives and as text, so both must
 * change together: with Con 14 it gives 18, which lifts the modifier from +2 to +4. The defensive
 * powers get their type, nature and '5907,' from the first argument of powers, so a new one needs
 * only its own fields. Fearless Defense, Immobile and Unexpected Strike have niv_min_typ 4,
 * Increased Damage Reduction and Mighty Resilience 6. Halting Blow needs Bulwark: 'pou:5908,//'
 * holds the id, while cond_EN and cond_FR repeat its name for the reader, so renaming Bulwark
 * touches them too.
 */
export const stalwartDefenderPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [{ id: 5907, nom_EN: 'Defensive Power', nom_FR: 'Pouvoir défensif', particularite: true }]),
  ...features('Ext', [
    { id: 5905, ...namesake('AC Bonus', 'Bonus à la CA', 'stalwart defender', 'défenseur inébranlable'), ...defence },
    {
      id: 5906,
      nom_EN: 'Defensive Stance',
      nom_FR: 'Posture défensive',
      ...defence,
      ...daily,
      activation_utile: true,
      ...gives({ force_mor: 4, constitution_mor: 4, JS_Vol_mor: 2, CA_esq: 2 }),
      resume_EN: 'While you stand your ground: Str +4, Con +4, Will +2 (morale) and +2 dodge bonus to AC.',
      resume_FR:
        "Tant que vous tenez votre position : For +4, Con +4, Volonté +2 (moral) et bonus d'esquive de +2 à la CA.",
    },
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
    told('txtComb', {
      id: 5923,
      nom_EN: 'Last Word',
      nom_FR: 'Dernier mot',
      ...attack,
      ...daily,
      ...meleeMode,
      resume_EN: 'In your stance, you answer a blow that fells you with one attack, whose damage dice you roll twice.',
      resume_FR:
        'Dans votre posture, vous répondez à un coup qui vous abat par une attaque, dont vous doublez les dés de dégâts.',
    }),
  ]),
  ...powers({ type: 'pouvoir defensif', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('5907,') }, [
    {
      id: 5908,
      nom_EN: 'Bulwark',
      nom_FR: 'Rempart',
      resume_EN: 'Your armor check penalty makes it harder to bluff you or to tumble past you in your stance.',
      resume_FR: "Dans votre posture, votre malus d'armure complique les bluffs et les acrobaties tentés contre vous.",
    },
    {
      id: 5910,
      nom_EN: 'Fearless Defense',
      nom_FR: 'Défense intrépide',
      resume_EN: 'Fear cannot shake you in your stance.',
      resume_FR: 'La peur ne vous atteint pas dans votre posture.',
      niv_min_typ: 4,
    },
    {
      id: 5911,
      nom_EN: 'Halting Blow',
      nom_FR: 'Stoppé net',
      cond_FR: 'Rempart',
      cond_EN: 'Bulwark',
      conditions: 'pou:5908,//',
      resume_EN: 'Your attack of opportunity stops a moving foe.',
      resume_FR: "Votre attaque d'opportunité arrête un ennemi en mouvement.",
    },
    {
      id: 5912,
      nom_EN: 'Immobile',
      nom_FR: 'Immobile',
      niv_min_typ: 4,
      resume_EN: 'You are hard to push away in your stance.',
      resume_FR: 'Il est difficile de vous déplacer dans votre posture.',
    },
    {
      id: 5913,
      nom_EN: 'Increased Damage Reduction',
      nom_FR: 'Réduction de dégâts accrue',
      resume_EN: 'Your damage reduction rises by 1 in your stance.',
      resume_FR: 'Votre réduction des dégâts augmente de 1 dans votre posture.',
      niv_min_typ: 6,
      se_cumule: true,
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
    told('txtJS', {
      id: 8509,
      nom_EN: 'Clear Mind',
      nom_FR: 'Esprit vide',
      resume_EN: 'Once per stance, you reroll a Will save.',
      resume_FR: 'Une fois par posture, vous relancez un jet de Volonté.',
    }),
    told('txtCA', {
      id: 8510,
      nom_EN: 'Mighty Resilience',
      nom_FR: 'Puissante résilience',
      niv_min_typ: 6,
      resume_EN: 'Once per stance, you ignore the extra damage of a critical hit or sneak attack.',
      resume_FR:
        "Une fois par posture, vous ignorez les dégâts supplémentaires d'un critique ou d'une attaque sournoise.",
    }),
    told('txtComb', {
      id: 8511,
      nom_EN: 'Roused Defense',
      nom_FR: 'Défense ravivée',
      resume_EN: 'You can take your stance while fatigued, but are exhausted after it.',
      resume_FR: 'Vous pouvez prendre votre posture en étant fatigué, mais êtes épuisé ensuite.',
    }),
    told('txtComb', {
      id: 8512,
      nom_EN: 'Unexpected Strike',
      nom_FR: 'Coup inattendu',
      niv_min_typ: 4,
      resume_EN: 'Once per stance, you make an attack of opportunity against a foe that enters a square you threaten.',
      resume_FR:
        "Une fois par posture, vous portez une attaque d'opportunité à un ennemi qui entre dans une case que vous menacez.",
    }),
  ]),
];
