/** How the numbers of powers grow: with a level that counts for the power, or with an ability. */

import type { Being } from '../../model/being';
import { classIds } from '../../model/ids/classes';
import { raceIds } from '../../model/ids/races';
import type { Ability } from '../../model/tables/abilities';
import type { Context } from '../context';
import type { Steps } from '../levels/by-level';
import { reached } from '../levels/by-level';
import { findNivClaAvecArch } from '../levels/class-levels';
import { optionBonus, predOptDecode } from '../levels/favoured-class';
import { levelIn } from '../levels/level-in';

export type Growth<V> = (level: number, c: Context, id: number) => V;

/** Rules of powers that grow with the same level: `const fighter = growsWith(...)`, then `6494: fighter(gained(11, 4))`. */
export function growsWith(levelOf: (c: Context, id: number) => number) {
  return <V>(growth: Growth<V>) =>
    (c: Context, id: number): V =>
      growth(levelOf(c, id), c, id);
}

export function growsWithClass(classe: keyof typeof classIds) {
  return growsWith((c) => levelIn(classe, c.record));
}

export const level = (level: number): number => level;

/** What changes at some levels: `inSteps({ 0: 1, 10: 2 })`. */
export function inSteps<V>(steps: Steps<V>) {
  return (level: number): V => reached(level, steps);
}

/** What comes at a first level and again every few levels: `gained(5, 4)` is one more at levels 5, 9, 13 ... */
export function gained(first: number, every: number) {
  return (level: number): number => 1 + Math.floor((level - first) / every);
}

export function atLeast(minimum: number, growth: Growth<number>): Growth<number> {
  return (...args) => Math.max(minimum, growth(...args));
}

export function plus(amount: number, growth: Growth<number>): Growth<number> {
  return (...args) => amount + growth(...args);
}

export function times(factor: number, growth: Growth<number>): Growth<number> {
  return (...args) => factor * growth(...args);
}

/** The number in a text: `text('+', half)`, `text('', level, ' rd')`. */
export function text(before: string, growth: Growth<number>, after = ''): Growth<string> {
  return (...args) => `${before}${growth(...args)}${after}`;
}

/** The modifier of an ability, whatever the level. */
export function modifier(ability: Ability): Growth<number> {
  return (_, c) => c.modifier(ability);
}

/** The levels in classes that share a feature, without those of which an archetype replaces it. */
export function levelForFeature(c: Context, feature: number, ...classes: (keyof typeof classIds)[]): number {
  return classes.reduce((sum, classe) => sum + findNivClaAvecArch(c.record, classIds[classe], feature), 0);
}

/** How often a character chose what a favoured class offers to a race. */
export function favouredClassChoices(who: Being, classe: keyof typeof classIds, race: keyof typeof raceIds): number {
  return optionBonus(who, classIds[classe], raceIds[race]);
}

/** What the two favoured classes of a character add under a key. */
export function favouredClassBonuses(c: Context, key: string | number): [number, number] {
  const { character } = c;
  if (!character) return [0, 0];
  const bonus = (n: 1 | 2) =>
    predOptDecode(character[`bonspe_pred${n}`], character[`classe_pred${n}`], character.race, key);
  return [bonus(1), bonus(2)];
}

export function favouredClassBonus(c: Context, key: string | number): number {
  const [first, second] = favouredClassBonuses(c, key);
  return first + second;
}
