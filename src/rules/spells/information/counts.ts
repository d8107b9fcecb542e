/** Spells that touch more creatures or make more things with the caster level. */

import { powerIds } from '../../../model/ids/powers';
import { bilingual, plural } from '../../../text/language';
import type { Steps } from '../../levels/by-level';
import { half, reached } from '../../levels/by-level';
import { ownDomainLevel } from '../../levels/level-in';
import { each } from '../../tables/bonuses';
import { type SpellNote, spellNotes } from './table';

const STARSOUL_BLOODLINE = 86;
const VOICE_OF_THE_GRAVE = 5112;
const MAKERS_CALL = 5232;
const TRANSPOSITION = 5233;
const SPATIAL_TEAR = 6378;
const RING_OF_FORCEFANGS = 6956;

/**
 * Keeping the arithmetic apart from the words lets some, youAnd and number share the same rounding
 * rules and differ only in how they print the result.
 */
type Count = (level: number) => number;
const all: Count = (level) => level;
/**
 * Rounds down with no minimum: oneIn(3) gives 2 at level 8 and 0 at level 2. A spell that must
 * grant at least one needs its own function, as Ball Lightning has.
 */
const oneIn =
  (levels: number): Count =>
  (level) =>
    Math.floor(level / levels);

/**
 * The word is passed in the singular and as it stands, since counted gets it together with the
 * number.
 */
const some =
  (count: Count, word: string): SpellNote =>
  ({ level, counted }) =>
    counted(count(level), word);

/**
 * The caster is not part of the count: oneIn(3) at level 9 reads as you and three creatures.
 */
const youAnd =
  (count: Count): SpellNote =>
  ({ level, said, counted }) =>
    said('you and ') + counted(count(level), 'creature');

/**
 * Unlike some, this puts the word through said and never adapts it to the number, so callers pass
 * a plural such as 'targets'.
 */
const number =
  (count: Count, word: string): SpellNote =>
  ({ level, said }) =>
    `${count(level)} ${said(word)}`;

/**
 * Four spells share this note, so the spell must be tested along with the power; otherwise Air
 * Supremacy would turn Analyze Dweomer and the others into self only as well.
 */
const creaturesOrItems: SpellNote = ({ level, counted, likeWith, said, spell }) => {
  // Air Supremacy
  if (spell === FEATHER_FALL && likeWith(powerIds.airSupremacy)) return said('self only');
  return `${counted(level, 'creature')}/${counted(level, 'item')}`;
};
/**
 * The same number stands in the list that registers creaturesOrItems below. The two must agree, or
 * the self only case is never reached.
 */
const FEATHER_FALL = 1176;

/** Constant abilities that change senses or speech need no number of targets. */
const targetsUnlessConstant: SpellNote = ({ isConstant, level, said }) =>
  isConstant ? '' : `${level} ${said('targets')}`;

spellNotes(
  each(
    [
      // Untold: 5033
      2921,
      2961,
      3058,
      3069,
      3142,
      3157,
      3159,
      4560,
      5033,
      5608,
      5612,
      5630,
      5638,
      5706,
      5762,
      5775,
      5791,
      5800,
      5813,
      5820,
      7902,
      7915,
      8045,
      8048, // Untold: 8048
    ],
    some(all, 'creature'),
  ),
  each([2932, 5818], some(oneIn(2), 'creature')), // Seeming ...
  each([2878, 5657], some(oneIn(3), 'creature')), // Rage ...
  each([3014, 5635], some(oneIn(4), 'creature')), // Protection from Spells ...
  each(
    [2478, 2479],
    ({ level, said, weight }) =>
      `${half(level)} ${said('creature')}s ${said('or')} ${weight(25 * level)} ${said('lb')}`,
  ),
  // Untold: 8047
  each([3059, 5704, 5766, 8047], youAnd(oneIn(2))), // Astral Projection ...
  each([2925, 3062, 3119, 3194, 5669, 5715], youAnd(oneIn(3))), // Telepathic Bond, Shapechange, Word of Recall ...
  each([2667, 2689], number(all, 'targets')), // Command, Greater, Slow
  each([2372, 2390, 2628, 2629, 2630, 2631, 2632, 2633], targetsUnlessConstant), // Holy Aura, Unholy Aura ...
  each([2648, 2649], some(oneIn(4), 'spell')), // Spell Immunity
  each([3112, 3166], number(all, 'Small objects')), // Animate Objects, Warp Wood
  each([1176, 2958, 3143, 5748], creaturesOrItems), // Feather Fall, Analyze Dweomer, Sculpt Sound ...
  {
    // The sum is printed, not worked out: level 12 shows 1+12, which keeps the first target apart
    // from the secondary ones.
    1079: ({ amount, level, said }) => `${amount} ${said('dam.')}, ${said('targets')} : 1+${level}`, // Chain Lightning
    1138: ({ level, amount, isSpellLike, has, said }) => {
      // One missile at level 1 and another at each odd level after it: 2 at level 3, 5 at level 9,
      // where the cap holds.
      const missiles = Math.min(5, Math.floor((level + 1) / 2));
      // Ring of Force Fangs
      const ofRing = isSpellLike && has(RING_OF_FORCEFANGS) ? `, ${said('see ring of forcefangs')}` : '';
      return `${missiles} projectile${plural(missiles)}, ${amount}/projectile${ofRing}`;
    }, // Magic Missile
    2521: ({ level, said }) => `${Math.min(10, level)} ${said('bolts')}`, // Call Lightning
    // Here bilingual picks a factor, not a word, because the two languages show different units of
    // distance: level 9 gives 900 in English and 1350 in French. Both share the 3 targets.
    2538: ({ level, said, language }) =>
      `${100 * level * bilingual([1, 1.5], language)} ${said('mi')}, ${Math.floor(level / 3)} ${said('targets')}`, // Teleport
    2659: some((level) => 1 + Math.floor(level / 4), 'creature'), // Remove Fear
    2863: ({ level, counted }) => `${counted(Math.floor(level / 3), 'creature')}, ${level} rd`, // Scare
    2888: ({ language }) => bilingual(['3 undead', '3 morts-vivants'], language), // Halt Undead
    // The two eidolon texts replace the count of passengers, and the one that also allows an
    // exchange is tested first, so a caster with both powers sees the wider text. Spatial Tear
    // only adds to the usual count.
    2914: ({ level, said, counted, likeWith }) => {
      if (likeWith(TRANSPOSITION)) return said('to call the eidolon to your side or exchange place with it');
      if (likeWith(MAKERS_CALL)) return said('to call the eidolon to your side');
      const tentacles = likeWith(SPATIAL_TEAR) ? `, ${said('+ black tentacles')}` : '';
      return said('you and ') + counted(Math.floor(level / 3), 'creature') + tentacles;
    }, // Dimension Door
    2924: ({ level }) => `${half(level)} questions`, // Contact Other Plane
    // Uses grow every two levels and depth every three: level 15 gives 7 uses and feet(35).
    3003: ({ level, said, feet }) => `${half(level)} ${said('uses')}, ${feet(10 + 5 * Math.floor(level / 3))}`, // Phase Door
    3083: ({ level, said, counted }) => `${counted(Math.floor(level / 3), 'creature')}, ${level} ${said('hr')}`, // Status
    3087: ({ c, level, likeWith, said }) => {
      if (!likeWith(VOICE_OF_THE_GRAVE)) return `${half(level)} questions`;
      // The revelation has its own level, which may differ from the caster level used for the
      // questions. Each full five of it adds 2 to the penalty on the save: 11 gives 11 rounds and
      // -4, while 4 gives rounds alone.
      const rounds = ownDomainLevel(c, VOICE_OF_THE_GRAVE);
      return `${rounds} rd${rounds >= 5 ? `, -${2 * Math.floor(rounds / 5)} ${said('on save')}` : ''}`;
    }, // Speak with Dead
    3088: ({ level, said }) => `${3 * level} ${said('humans')}/${level} ${said('horses')}`, // Create Food and Water
    3093: (t) => (t.isSpellLike && t.race === 'Horreur chasseresse' ? '' : t.counted(t.level, 'creature')), // Water Walk
    3100: ({ level, said }) => {
      // The tuple must be read in the order that swarms declares. The highest step reached
      // applies, so level 15 uses the row of 14: 6 centipedes, 3 scorpions and 4 spiders.
      const [centipedes, scorpions, spiders] = reached(level, swarms);
      // Only the scorpions need a plural worked out, because they alone can be a single one, in
      // the row of level 0.
      const s = plural(scorpions);
      return `${centipedes} ${said('centipedes')}/${scorpions} scorpion${s}/${spiders} ${said('spiders')}`;
    }, // Giant Vermin
    3103: ({ level, isSpellLike, race, likeWith, said }) => {
      // As a spell-like ability of these two races the number of questions is fixed at 6 and the
      // caster level is ignored.
      const questions = isSpellLike && ['Diablotin', 'Quasit'].includes(race) ? 6 : level;
      return `${questions} questions${likeWith(powerIds.automaticWriting) ? `, ${said('no material cost')}` : ''}`;
    }, // Commune
    3105: number(oneIn(3), 'swarms'), // Insect Plague
    3115: ({ level, amount, counted, said }) => `${counted(level, 'creature')}, ${amount} ${said('temporary hp')}`, // Heroes' Feast
    // Call Lightning Storm
    3183: ({ level, said, bloodline }) =>
      `${Math.min(15, level)} ${said('bolts')}${bloodline(STARSOUL_BLOODLINE) >= 1 ? `, ${said('fire damage, damage increased outdoors at night')}` : ''}`,
    3195: some(oneIn(3), 'plant'), // Animate Plants
    3198: ({ level, amount, said }) =>
      `${Math.min(6, Math.floor(level / 3))} ${said('beams')}, ${amount} ${said('dam.')}`, // Sunbeam
    // The bonus has no cap, while the effects come one for four levels: level 10 gives +12 and 2
    // effects.
    5628: ({ level, counted }) => `+${level + 2}, ${counted(Math.floor(level / 4), 'effect')}`, // Banish Seeming
    5629: some(all, 'snake'), // Snake Staff
    5634: number((level) => Math.max(2, Math.floor((level + 1) / 4)), 'balls'), // Ball Lightning
    // The bonus is held between 1 and 3: levels 1 to 5 give +1, level 6 gives +2, and from 9 on it
    // stays +3, while the creatures go on growing.
    5645: ({ level, counted }) => `${counted(level, 'creature')}, +${Math.min(3, Math.max(1, Math.floor(level / 3)))}`, // Shared Wrath
    // The plural starts at level 6 because that is where the division first gives 2.
    5654: ({ level }) => `${Math.floor(level / 3)} source${level >= 6 ? 's' : ''}`,
    5660: ({ feet, said }) => feet(30) + said('-radius'), // Denounce
    5677: some((level) => Math.min(15, level), 'creature'), // Arrow Eruption
    // Contagious Flame
    5694: ({ level, amount, said }) =>
      `${3 + Math.max(0, Math.floor((level - 11) / 4))} ${said('rays')}, ${amount} ${said('dam.')}`,
    5697: ({ level, counted }) => `${counted(Math.floor(level / 3), 'creature')}, +${Math.min(15, level)}`, // True Form
    5703: ({ level, said }) => `${level} ${said('creature')}s, ${Math.min(10, level)} rd`, // Pain Strike, Mass
    5727: youAnd(all), // Hidden Speech
    5744: some((level) => Math.min(5, 1 + Math.floor(level / 5)), 'roll'), // Ill Omen
    // Cast Out
    5755: ({ level, amount, said, counted }) =>
      `${amount}, ${said('dispel')} +${level}, ${counted(Math.floor(level / 4), 'spell')}`,
    5756: some((level) => Math.min(5, 1 + Math.floor(level / 5)), 'language'), // Share Language
    5784: some((level) => Math.floor((level + 5) / 5), 'evolution'), // Devolution
    // Vomit Swarm
    5834: ({ level, said }) =>
      said('spiders') +
      (level >= 7 ? ` ${said('or')} ${said('wasps')}` : '') +
      (level >= 13 ? ` ${said('or')} ${said('army ants')}` : ''),
    7400: number(oneIn(2), 'drafts'), // Waters of Lamashtu
    7904: number((level) => Math.min(6, Math.floor(level / 3)), 'giant eagles'), // Eagle Aerie
    // Sonic Thrust
    7979: ({ level, said, weight, baseAttack, modifier }) => {
      // The capped number drives both the count and the load, so that they stay in step: level 18
      // hurls 15 things and weight(375).
      const hurled = Math.min(15, level);
      const load = `${weight(25 * hurled)} ${said('lbs')}`;
      return `${hurled} ${said('object')}s/${said('creature')}s, ${load}, +${baseAttack + modifier}`;
    },
    7982: some(oneIn(3), 'weapon'), // Untold: 7982
    // Untold: 8128
    8128: ({ level, amount, said, counted }) => `${counted(level, 'creature')}, ${amount} ${said('NL dam.')}`,
  },
);

/** Centipedes, scorpions and spiders from some levels on. */
const swarms: Steps<readonly [centipedes: number, scorpions: number, spiders: number]> = {
  0: [3, 1, 2],
  10: [4, 2, 3],
  14: [6, 3, 4],
  18: [8, 4, 5],
  20: [12, 6, 8],
};
