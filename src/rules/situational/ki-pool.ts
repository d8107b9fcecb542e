/** What a monk can do with ki, and what is possible while some is left. */

import { archetypeIds } from '../../model/ids/archetypes';
import { powerIds } from '../../model/ids/powers';
import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { ownNumber } from '../tables/entries';
import { inOne, when } from './rows';
import { about, situational } from './table';

/**
 * The numbers of the powers that the table of uses tests. Those of Gliding Steps and Ki Stand
 * return further down as the keys of their own rules, and the two places have to agree.
 */
const HIGH_JUMP = 3622;
const WHOLENESS_OF_BODY = 3624;
const ABUNDANT_STEP = 3626;
const EMPTY_BODY = 3631;
const KI_ARROWS = 6556;
const TRICK_SHOT_MONK = 6558;
const ANCIENT_HEALING_HAND = 6565;
/**
 * Tested twice in the table: alone for raise dead, and together with monk level 15 for
 * resurrection. A monk of that level therefore sees both.
 */
const KI_SACRIFICE = 6566;
const KI_POOL_MONK_OF_THE_EMPTY_HAND = 6570;
const KI_WEAPONS = 6571;
const IRON_LIMB_DEFENSE = 6574;
const ADAMANTINE_MONK = 6575;
const SLOW_TIME = 6581;
const TOUCH_OF_SURRENDER = 6596;
const MYSTIC_INSIGHT = 6600;
const MYSTIC_VISIONS = 6601;
const MYSTIC_PERSISTENCE = 6603;
const GLIDING_STEPS = 7840;
const KI_STAND = 7886;

/**
 * This helper and the two after it take their number first and return a test of the context, so a
 * row of the table can name its condition without calling anything when the file loads.
 */
const owns = (power: number) => (c: Context) => c.owns(power);
/**
 * A level above 0 in the archetype counts as belonging to it.
 */
const isOf = (archetype: number) => (c: Context) => findNivArch(c.record, archetype) > 0;
/**
 * Counts monk levels only, so levels in other classes do not bring a use any earlier.
 */
const reaches = (level: number) => (c: Context) => levelIn('monk', c.record) >= level;

/**
 * The last element is the place in the French list, counted from 1. A row without it takes its own
 * position in the table. The given and the default places together run through 1 to 23 without a
 * repeat, so a new row in the middle shifts the defaults after it and means checking the given
 * numbers as well.
 */
type Use = readonly [isKnown: (c: Context) => boolean, english: string, french: string, placeInFrench?: number];

/** By the points that they cost. */
const uses: readonly Use[] = [
  [
    reaches(4),
    'additional attack (1), increased speed (1), dodge bonus (1)',
    "une attaque supplémentaire (1), augmentation de la VD (1), bonus d'esquive (1)",
  ],
  [
    isOf(archetypeIds.zenArcher),
    'increased bow range by 50 ft (1)',
    'augmentation de la portée de votre arc de 15 m (1)',
  ],
  [
    isOf(archetypeIds.kiMystic),
    '+4 (insight) on ability or skill check (1)',
    '+4 (intuition) sur un test de caractéristique ou compétence (1)',
  ],
  [owns(KI_ARROWS), 'ki arrows (1)', 'flèches ki (1)', 5],
  [
    owns(KI_POOL_MONK_OF_THE_EMPTY_HAND),
    'increased shuriken or improvised weapon range by 20 ft (1)',
    "augmentation de la portée d'un shuriken ou d'une arme improvisée de 6 m (1)",
    4,
  ],
  [owns(HIGH_JUMP), 'high jump (1)', 'sauts puissants (1)', 7],
  [owns(IRON_LIMB_DEFENSE), 'iron limb defense (1)', 'défense des membres de fer (1)', 8],
  [owns(ADAMANTINE_MONK), 'adamantine monk (1)', "moine d'adamantium (1)", 9],
  [owns(GLIDING_STEPS), 'gliding steps (1)', 'glissade (1)', 6],
  [owns(KI_STAND), 'ki stand (1)', 'se relever avec le ki (1)'],
  [owns(KI_WEAPONS), 'ki weapons (1+)', 'armes ki (1+)'],
  [owns(ANCIENT_HEALING_HAND), 'ancient healing hand (2)', 'antique main qui guérit (2)'],
  [owns(WHOLENESS_OF_BODY), 'wholeness of body (2)', 'plénitude physique (2)'],
  [owns(MYSTIC_INSIGHT), 'mystic insight (2)', 'intuition du mystique (2)', 15],
  [owns(MYSTIC_VISIONS), 'mystic visions (2)', 'visions du mystique (2)', 16],
  [owns(MYSTIC_PERSISTENCE), 'mystic persistence (2+)', 'persévérance du mystique (2+)', 17],
  [owns(ABUNDANT_STEP), 'abundant step (2)', 'pas chassé (2)', 14],
  [owns(TRICK_SHOT_MONK), 'trick shot (1-3)', 'astuce de tir (1-3)'],
  [owns(EMPTY_BODY), 'empty body (3)', "désertion de l'âme (3)"],
  [owns(SLOW_TIME), 'slow time (6)', 'ralentissement du temps (6)'],
  [owns(TOUCH_OF_SURRENDER), 'touch of surrender (6)', 'toucher de la reddition (6)'],
  [owns(KI_SACRIFICE), 'raise dead (6+)', 'rappel à la vie (6+)'],
  [(c) => c.owns(KI_SACRIFICE) && reaches(15)(c), 'resurrection (8+)', 'résurrection (8+)'],
];

function usesOfKi(c: Context): Bilingual {
  // Keeps the order of the table, which is the order of the English list.
  const known = uses.filter(([isKnown]) => isKnown(c));
  // Looks the row up in the whole table, not in the filtered list, so its place does not depend on
  // what else the monk knows. This works because filter hands on the same row objects. Gliding
  // steps is the ninth row but has place 6, so in French it comes before high jump, which has 7.
  const place = (use: Use) => use[3] ?? uses.indexOf(use) + 1;
  // toSorted returns a new array. Sorting in place would also change the order of known, and with
  // it the English list.
  const inFrench = known.toSorted((a, b) => place(a) - place(b));
  return [known.map(([, english]) => english).join(', '), inFrench.map(([, , french]) => french).join(', ')];
}

/**
 * At least one point has to be left: with a pool of 5 and 4 spent this holds, with 5 spent it does
 * not.
 */
const hasKi = (c: Context) => ownNumber(c, powerIds.kiPool) > c.usesSpent(powerIds.kiPool);

// The text disappears once the pool is used up, because its benefits last only while some ki
// remains.
situational('txtCA', {
  // Deny Death
  7805: when(
    hasKi,
    about(
      'Stabilization',
      'when you fail your check, you do not lose 1 hit point. When you succeed, you can spend 1 ki point to heal 1d6 hit points. On a natural 20 that ki point heals 2d6 hit points.',
      'si vous ratez un test de Constitution pour vous stabiliser, vous ne perdez pas 1 point de vie. Si vous le réussissez, vous pouvez dépenser 1 point de ki pour regagner 1d6 points de vie. Sur un 20 naturel, ce point de ki vous rend 2d6 points de vie.',
    ),
  ),
});

situational('txtComb', {
  // Unlike the two rules below, this list does not ask for hasKi. A monk with an empty pool still
  // sees what the points could buy, but not the effects that need ki left.
  3617: (c) => inOne(['Ki pool use - ', 'Utilisation de la réserve de ki - '], usesOfKi(c)), // Ki Pool
  // Gliding Steps
  7840: when(hasKi, [
    'Gliding Steps - leaving the first square of your move provokes no attack of opportunity; with 1 ki point, the whole move provokes none.',
    "Glissade - quitter la première case de votre déplacement ne provoque pas d'attaque d'opportunité ; avec 1 point de ki, tout le déplacement n'en provoque aucune.",
  ]),
  // Ki Stand
  7886: when(hasKi, [
    'Ki Stand - you can stand up as a swift action that provokes AO (no AO spending 1 ki point).',
    "Se relever avec le ki - vous pouvez vous relever par une action rapide qui provoque des AO (pas d'AO en utilisant un point de ki).",
  ]),
});
