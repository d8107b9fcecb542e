import { type classIds, levelIn } from '../bonuses/levels';
import type { Ability, Context } from '../context';
import { isCreature } from '../creature-fields';
import { predOptDecode } from '../favoured-class';

/** How the numbers of powers grow: with a level that counts for the power, or with an ability. */
export type Growth<V> = (level: number, c: Context) => V;

/** Rules of powers that grow with the same level: `const fighter = growsWith(...)`, then `6494: fighter(gained(11, 4))`. */
export function growsWith(levelOf: (c: Context, id: number) => number) {
  return <V>(growth: Growth<V>) =>
    (c: Context, id: number): V =>
      growth(levelOf(c, id), c);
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
  return (reached, c) => Math.max(minimum, growth(reached, c));
}

export function times(factor: number, growth: Growth<number>): Growth<number> {
  return (reached, c) => factor * growth(reached, c);
}

/** The DC of a saving throw against a power: half the level and an ability count. */
export function saveDC(ability: Ability): Growth<number> {
  return (reached, c) => 10 + half(reached) + c.modifier(ability);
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
