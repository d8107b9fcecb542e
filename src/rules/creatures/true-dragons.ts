/** What age makes of a true dragon: its record holds the statistics of the first age category of its colour. */

import { type TrueDragon, trueDragons } from '../../data/dragons';
import { languageIds } from '../../model/ids/languages';
import { sizes } from '../../model/ids/sizes';
import { noPreparedSpells } from '../../model/perso/spells';
import { multDes } from '../../text/dice';
import { listOf } from '../../text/id-lists';

type Base = number | string;
/**
 * What base holds depends on the statistic: for several it is the value at the first age, for
 * flight, reach and powers it is the size, and for the breath code and languages it is two values
 * joined by an underscore.
 */
type Rule = (dragon: TrueDragon, age: number, base: Base, race: string) => Base;

const silver = "Dragon d'argent";
const gold = "Dragon d'or";
const brass = "Dragon d'airain";

/** A dragon of no known colour. */
const plainDragon: TrueDragon = {
  size: 4,
  breath: 'cone',
  energy: 'cold',
  castsFrom: Number.POSITIVE_INFINITY,
  frightensFrom: Number.POSITIVE_INFINITY,
  powers: '',
  feats: '',
  languages: '',
  abilities: '',
  spells: [],
};

const COMMON_LANGUAGE = 10;
const CRUSH = 4563;
const TAIL_SWEEP = 4564;
const DRAGON_SENSES = 4572;

/** The ids of a list that hold at an age. */
function held(list: string, age: number): string[] {
  // An entry reads id:from-to, so 12:3-5 holds at ages 3 to 5 and 12:3 from 3 on. Without ages it
  // starts at 0, since an empty string converts to 0. Splitting an empty list still yields one
  // empty piece, which must be dropped.
  return list
    .split(' ')
    .filter(Boolean)
    .map((entry) => entry.split(':'))
    .filter(([, ages = '']) => {
      const [from, to = Number.POSITIVE_INFINITY] = ages.split('-').map(Number);
      return from <= age && age <= to;
    })
    .map(([id]) => id);
}

/** A score or rating that grows from the second age category on. */
function growing(growth: (age: number) => number): Rule {
  return (_, age, base) => Number(base) + (age < 2 ? 0 : growth(age));
}

/**
 * The logarithm spaces the steps unevenly: 1 at age 2, then 2 at 3, 3 at 5, 4 at 8 and 5 at 12.
 * Age 3 barely reaches its step, with 2.003 before rounding down, so a small change to either
 * constant can shift it.
 */
const sizeGrowth = (age: number) => (age < 2 ? 0 : Math.floor(2.1875 * Math.log(age) - 0.4));
const mind = growing((age) => 2 * Math.floor(age / 2));

const rules: Readonly<Record<string, Rule>> = {
  FP: growing((age) => age + Math.floor(2.1875 * Math.log(age) - 1.4)),
  tai: (dragon, age) => dragon.size + sizeGrowth(age),
  DV: growing((age) => 2 * (age - 1)),
  nat: growing((age) => 3 * (age - 1)),
  force: growing((age) => (age === 2 ? 4 : 2 * age + 2)),
  dexterite: growing((age) => -2 * Math.floor((age + 1) / 3)),
  constitution: growing((age) => 2 * Math.floor((age + 2) / 2) - (age === 2 ? 2 : 0)),
  intelligence: mind,
  sagesse: mind,
  charisme: mind,
  RD: (_, age) => (age < 5 ? 0 : 5 * Math.floor((age - 3) / 2)),
  RM: (_, age, base) => (age < 5 ? 0 : Number(base) + 11),
  // Gold's extra point tells only at odd sizes: size 7 gives 250 instead of 200, while size 6
  // gives 200 either way.
  VD_vol: (_, __, size, race) => 50 * Math.floor((Number(size) + (race === gold ? 3 : 2)) / 2),
  vol_man: (_, __, size, race) => Math.min(3, Math.floor((11 - Number(size)) / 2)) + (race === silver ? 1 : 0),
  allonge: (_, __, size) => (Number(size) <= sizes.tiny ? 0 : Math.max(5, 5 * (Number(size) - sizes.medium))),
  NLS: (dragon, age, base) => (age < dragon.castsFrom ? base : 1 + 2 * (age - dragon.castsFrom)),
  pres: (dragon, age, base) => (age < dragon.frightensFrom ? base : 30 * age),
  souf: (_, age, dice) => multDes(String(dice), age),
  souf_code: (dragon, _, diceAndSize) => {
    // With a cone of cold, 2d6_6 becomes Ref/0_40/cone_2d6/cold_1d4; a line would be 80 long. The
    // dice go in as given, without growth by age.
    const [dice, size] = String(diceAndSize).split('_');
    const cone = Number(size) <= sizes.tiny ? 15 : 10 * (Number(size) - 2);
    const length = dragon.breath === 'line' ? 2 * cone : cone;
    return `Ref/0_${length}/${dragon.breath}_${dice}/${dragon.energy}_1d4`;
  },
  pou: (dragon, age, size) => {
    const ofSize = [
      DRAGON_SENSES,
      ...(Number(size) >= sizes.huge ? [CRUSH] : []),
      ...(Number(size) >= sizes.gargantuan ? [TAIL_SWEEP] : []),
    ];
    return listOf([...ofSize, ...held(dragon.powers, age)]);
  },
  dons: (dragon, age, feats) => feats || listOf(held(dragon.feats, age)),
  langues: (dragon, age, mindAndLanguages, race) => {
    const [intelligence, languages] = String(mindAndLanguages).split('_');
    if (languages) return languages;
    // The intelligence passed in must be that of the first age category, because the growth by age
    // is added here. The dragon's languages are held by this score, not by age.
    const reached = Number(intelligence) + 2 * Math.floor(age / 2);
    const common = reached >= 12 || race === brass ? [COMMON_LANGUAGE] : [];
    return listOf([languageIds.draconic, ...common, ...held(dragon.languages, reached)]);
  },
  sorts: (dragon, age, known) => {
    if (known !== noPreparedSpells || age < dragon.castsFrom) return known;
    // Levels 0 to 9 are all written, even when empty, so each keeps its place in the code.
    const levels = Array.from({ length: 10 }, (_, level) => listOf(held(dragon.spells[level] ?? '', age)));
    return `${levels.map((spells, level) => `_${level}_${spells}`).join('')}_10_`;
  },
  pou_mag: (dragon, age, hitDice) => {
    const spells = listOf(held(dragon.abilities, age));
    return spells && `${hitDice}///v_${spells}`;
  },
};

/** The value of a statistic for a dragon's race and age category; others stay as they are. */
export function chgtVarDragon(race: string, age: number, base: Base, statistic: string): Base {
  // A rule's 0 or empty string stands as the result, since only a missing value falls back to
  // base.
  return rules[statistic]?.(trueDragons[race] ?? plainDragon, age, base, race) ?? base;
}
