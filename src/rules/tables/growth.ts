import type { Perso } from '../../model/perso';
import type { Ability, Context } from '../context';
import { isCreature } from '../creature-fields';
import { findNivClaAvecArch } from '../levels/class-levels';
import { optionBonus, predOptDecode } from '../levels/favoured-class';
import { classIds, levelIn } from '../levels/level-in';

/** How the numbers of powers grow: with a level that counts for the power, or with an ability. */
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

export const level = (reached: number): number => reached;
export const half = (reached: number): number => Math.floor(reached / 2);

/** What comes at a first level and again every few levels: `gained(5, 4)` is one more at levels 5, 9, 13 ... */
export function gained(first: number, every: number) {
  return (reached: number): number => 1 + Math.floor((reached - first) / every);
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

/** The DC of a saving throw against a power: half the level and an ability count. */
export function saveDC(ability: Ability) {
  return (reached: number, c: Context): number => 10 + half(reached) + c.modifier(ability);
}

/** The levels in classes that share a feature, without those of which an archetype replaces it. */
export function levelForFeature(c: Context, feature: number, ...classes: (keyof typeof classIds)[]): number {
  return classes.reduce((sum, classe) => sum + findNivClaAvecArch(c.record, classIds[classe], feature), 0);
}

const raceIds = { halfElf: 1, halfOrc: 2, elf: 3, gnome: 4, halfling: 5, human: 6, dwarf: 7 } as const;

/** How often a character chose what a favoured class offers to a race. */
export function favouredClassChoices(who: Perso, classe: keyof typeof classIds, race: keyof typeof raceIds): number {
  return optionBonus(who, classIds[classe], raceIds[race]);
}

/** What the two favoured classes of a character add under a key. */
export function favouredClassBonuses(c: Context, key: string | number): [number, number] {
  const { record } = c;
  const bonus = (n: 1 | 2) =>
    isCreature(record) ? 0 : predOptDecode(record[`bonspe_pred${n}`], record[`classe_pred${n}`], record.race, key);
  return [bonus(1), bonus(2)];
}

export function favouredClassBonus(c: Context, key: string | number): number {
  const [first, second] = favouredClassBonuses(c, key);
  return first + second;
}
