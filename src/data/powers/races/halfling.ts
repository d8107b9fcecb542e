/*
 * Builds the halfling racial traits under race number 5: standard rows, then alternates that name
 * by id the standard rows they cost, then one generated row for each entry of the shared `trades`
 * list. The generated rows exist because Practicality includes a bonus on a single skill the
 * player picks, which a fixed row cannot express. Their ids follow the order of `trades`, a list
 * the human traits number from as well.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always, gives } from '../effects';
import { alternateTraits, forOneSkill, standardTraits, type Trait, trades } from './trait-rows';

/**
 * Passed to `forOneSkill` for every generated row, to say which trait and race the row belongs to.
 * The two names are the same as those of alternate 135 and should be changed together with them.
 */
const practicality: Trait = { race: 5, nom_EN: 'Practicality', nom_FR: 'Sens pratique' };

/**
 * Row 135 holds the fixed part of Practicality, +2 on Sense Motive and against illusions; the +2
 * on a trade comes from the generated rows. There `id` is written after the spread, so 930 plus
 * the position wins over any id in the choice: the fourth trade gets 933. Sure-Footed (126) is the
 * price of four alternates, Practicality among them. Craven gives up Fearless (123) along with
 * 124, so its -2 against fear is not cancelled by the +2 that 123 would have given. A lone
 * `exp_armes` entry still ends with a comma.
 */
export const halflingTraits: readonly PouvoirRow[] = [
  ...standardTraits(5, [
    {
      id: 123,
      nom_EN: 'Fearless',
      nom_FR: 'Sans peur',
      resume_EN: '+2 on saves against fear.',
      resume_FR: '+2 aux jets de sauvegarde contre la terreur.',
      ...always({ txtJS: ['Fear effects - +2 (racial)', 'Effets de terreur - +2 (racial)'] }),
    },
    {
      id: 124,
      nom_EN: 'Halfling Luck',
      nom_FR: 'Chance des halfelins',
      resume_EN: '+1 on all saves.',
      resume_FR: '+1 à tous les jets de sauvegarde.',
      ...always({ JS_aut: 1 }),
    },
    {
      id: 125,
      nom_EN: 'Keen Senses',
      nom_FR: 'Sens aiguisés',
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
      ...always({ perception_rac: 2 }),
    },
    {
      id: 126,
      nom_EN: 'Sure-Footed',
      nom_FR: 'Pied sûr',
      resume_EN: '+2 on Acrobatics and Climb checks.',
      resume_FR: "+2 aux tests d'Acrobaties et d'Escalade.",
      ...always({ acrobaties_rac: 2, escalade_rac: 2 }),
    },
    {
      id: 127,
      nom_EN: 'Weapon Familiarity (Halflings)',
      nom_FR: 'Armes familières (halfelins)',
      resume_EN: 'Proficient with slings; halfling weapons are martial weapons for you.',
      resume_FR: 'Formé au maniement de la fronde ; les armes halfelines sont pour vous des armes de guerre.',
      ...always({ exp_armes: '24,' }),
    },
  ]),
  ...alternateTraits(5, [
    {
      id: 128,
      nom_EN: 'Outrider',
      nom_FR: 'Cavalier émérite',
      trait_remplace1: 126,
      resume_EN: '+2 on Handle Animal and Ride checks.',
      resume_FR: "+2 aux tests de Dressage et d'Équitation.",
      ...always({ dressage_rac: 2, equitation_rac: 2 }),
    },
    {
      id: 129,
      nom_EN: 'Swift as Shadows',
      nom_FR: 'Discret comme une ombre',
      trait_remplace1: 126,
      resume_EN: 'Moving costs you 5 less on Stealth checks, sniping 10 less.',
      resume_FR: 'Se déplacer vous coûte 5 de moins aux tests de Discrétion, tirer embusqué 10 de moins.',
      ...always({
        txtComp: [
          'Stealth - penalty for moving reduced by 5, for sniping by 10',
          'Discrétion - malus de déplacement réduit de 5, de tir embusqué réduit de 10',
        ],
      }),
    },
    {
      id: 131,
      nom_EN: 'Warslinger',
      nom_FR: 'Frondeur',
      trait_remplace1: 126,
      ...gives({
        txtComb: [
          'Warslinger - reloading a sling is a free action',
          'Frondeur - recharger une fronde est une action libre',
        ],
      }),
      resume_EN: 'You reload a sling as a free action.',
      resume_FR: 'Vous rechargez une fronde par une action libre.',
    },
    {
      id: 134,
      nom_EN: 'Craven',
      nom_FR: 'Poltron',
      trait_remplace1: 123,
      trait_remplace2: 124,
      ...gives({
        txtJS: ['Fear effects - -2, and no morale bonuses', 'Effets de terreur - -2, sans bonus de moral'],
        initiative_aut: 1,
        txtComb: ['Flanking - +1 (racial) on attack rolls', "Prise en tenaille - +1 (racial) à l'attaque"],
      }),
      resume_EN:
        '+1 on initiative checks and when flanking; -2 on saves against fear, but fear makes you faster and harder to hit.',
      resume_FR:
        "+1 à l'initiative et en prise en tenaille ; -2 aux JS contre la terreur, mais la peur vous rend plus rapide et plus dur à toucher.",
    },
    {
      id: 135,
      nom_EN: 'Practicality',
      nom_FR: 'Sens pratique',
      trait_remplace1: 123,
      trait_remplace2: 126,
      ...gives({ psychologie_rac: 2, txtJS: ['Illusions - +2 (racial)', 'Illusions - +2 (racial)'] }),
      resume_EN:
        '+2 on Sense Motive checks, on saves against illusions and on checks with one Craft or Profession skill.',
      resume_FR:
        "+2 aux tests de Psychologie, aux jets de sauvegarde contre les illusions et aux tests d'une compétence d'Artisanat ou de Profession.",
    },
  ]),
  ...trades.map((choice, place) =>
    forOneSkill(practicality, { ...choice, id: 930 + place }, always({ [`${choice.skill}_rac`]: 2 })),
  ),
];
