/*
 * Produces the human racial traits under race number 6. There are just two standard traits, and
 * every alternate costs one of them. Heart of the Fields applies to one chosen trade, so a row is
 * generated for each entry of `trades`, plus one hand-written row for a further profession. Unlike
 * the halfling's per-skill rows, these hold no bonus amount, because it depends on the holder's
 * level and cannot be a constant.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always, gives } from '../effects';
import { alternateTraits, forOneSkill, standardTraits, type Trait, trades } from './trait-rows';

/**
 * Ties the per-trade rows to alternate 137, whose two names it repeats, so rename both places
 * together. Row 137 itself carries only the daily protection from fatigue, not the skill bonus.
 */
const heartOfTheFields: Trait = { race: 6, nom_EN: 'Heart of the Fields', nom_FR: 'Au cœur des champs' };

/** Half the holder's level, which the rules work out. The daily use is counted with the trait itself. */
const halfLevel = { toujours_actif: true };

/**
 * Skills (72) is the price of five alternates, and Bonus Feat (73) of Adoptive Parentage alone.
 * Heart of the Wilderness passes `survie_rac` and `constit_mort` as bare names after the effect
 * map, since half a level is no fixed number; its flat +5 to stabilize is text. Generated ids
 * start at 983, so the second trade gets 984. The halfling rows count from 930 over the same list,
 * which leaves room for 53 trades before the two ranges meet. Inserting a trade anywhere but at
 * the end renumbers rows of both races. The soothsayer has its own id, 2505, outside that run.
 */
export const humanTraits: readonly PouvoirRow[] = [
  ...standardTraits(6, [
    {
      id: 72,
      nom_EN: 'Skills',
      nom_FR: 'Compétences',
      toujours_actif: false,
      resume_EN: 'One more skill point per level.',
      resume_FR: 'Un point de compétence de plus par niveau.',
    },
    {
      id: 73,
      nom_EN: 'Bonus Feat',
      nom_FR: 'Don supplémentaire',
      toujours_actif: false,
      resume_EN: 'One more feat at level 1.',
      resume_FR: 'Un don de plus au niveau 1.',
    },
  ]),
  ...alternateTraits(6, [
    {
      id: 136,
      nom_EN: 'Heart of the Wilderness',
      nom_FR: 'Au cœur de la nature',
      trait_remplace1: 72,
      resume_EN:
        'Half your level on Survival checks and to the hit points below 0 at which you die; +5 on checks to stabilize.',
      resume_FR:
        "La moitié de votre niveau s'ajoute aux tests de Survie et au nombre de points de vie sous 0 qui vous tue ; +5 aux tests de stabilisation.",
      ...always(
        { txtCA: ['Stabilization - +5 (racial)', 'Stabilisation - +5 (racial)'] },
        'survie_rac',
        'constit_mort',
      ),
    },
    {
      id: 137,
      nom_EN: 'Heart of the Fields',
      nom_FR: 'Au cœur des champs',
      trait_remplace1: 72,
      utilisations_quotidiennes: true,
      resume_EN:
        'Half your level on checks with one Craft or Profession skill; once per day, you ignore an effect that would tire you.',
      resume_FR:
        "La moitié de votre niveau s'ajoute aux tests d'une compétence d'Artisanat ou de Profession ; une fois par jour, vous ignorez un effet qui vous fatiguerait.",
      ...always({
        txtJS: [
          'Heart of the Fields - 1/d: ignore an effect that would make you fatigued or exhausted',
          'Au cœur des champs - 1/j : ignorez un effet qui vous rendrait fatigué ou épuisé',
        ],
      }),
    },
    {
      id: 138,
      nom_EN: 'Heart of the Slums',
      nom_FR: 'Au cœur des taudis',
      trait_remplace1: 72,
      ...gives({
        discretion_rac: 2,
        escamotage: 2,
        txtComp: ['Survival - +4 (racial) in cities and underground', 'Survie - +4 (racial) en ville et sous terre'],
        txtJS: [
          'Diseases - roll twice, take the better result',
          'Maladies - lancez deux fois le dé, gardez le meilleur résultat',
        ],
      }),
      resume_EN:
        '+2 on Sleight of Hand and Stealth checks, +4 on Survival checks in cities and underground; you roll twice against disease.',
      resume_FR:
        "+2 aux tests d'Escamotage et de Discrétion, +4 aux tests de Survie en ville et sous terre ; deux jets contre les maladies.",
    },
    {
      id: 139,
      nom_EN: 'Heart of the Streets',
      nom_FR: 'Au cœur des rues',
      trait_remplace1: 72,
      ...gives({
        JS_Ref_aut: 1,
        txtCA: ['Beside two or more allies - +1 (dodge)', 'À côté de deux alliés ou plus - +1 (esquive)'],
      }),
      resume_EN: '+1 on Reflex saves and, next to two or more allies, to AC.',
      resume_FR: '+1 aux jets de Réflexes et, à côté de deux alliés ou plus, à la CA.',
    },
    {
      id: 4427,
      nom_EN: 'Adoptive Parentage',
      nom_FR: 'Parents adoptifs',
      trait_remplace1: 73,
      resume_EN: 'You know the languages and weapons of the humanoids who raised you, or gain a feat that suits them.',
      resume_FR:
        'Vous connaissez les langues et les armes des humanoïdes qui vous ont élevé, ou obtenez un don qui leur correspond.',
    },
    {
      id: 4433,
      nom_EN: 'Silver Tongued',
      nom_FR: "Voix d'argent",
      trait_remplace1: 72,
      ...gives({
        bluff_rac: 2,
        diplomatie_rac: 2,
        txtComp: [
          'Diplomacy - you can shift an attitude by three steps',
          'Diplomatie - vous pouvez modifier une attitude de trois crans',
        ],
      }),
      resume_EN: '+2 on Bluff and Diplomacy checks; you can change an attitude by three steps instead of two.',
      resume_FR:
        '+2 aux tests de Bluff et de Diplomatie ; vous pouvez modifier une attitude de trois crans au lieu de deux.',
    },
  ]),
  ...trades.map((choice, place) => forOneSkill(heartOfTheFields, { ...choice, id: 983 + place }, halfLevel)),
  forOneSkill(
    heartOfTheFields,
    { id: 2505, nom_EN: 'Profession (soothsayer)', nom_FR: 'Profession (devin)' },
    halfLevel,
  ),
];
