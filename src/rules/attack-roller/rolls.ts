import { getRandomInt, multDes } from '../../text/dice';
import type { Language } from '../../text/language';
import { getValDolCode } from '../../text/numbered-codes';
import type { RollEntry } from '../../text/roll-code';
import { deStr } from '../texts/rolled-damage';

/** Dice of one attack: what was rolled as text, and totals untyped, of fire, acid, cold, electricity and sonic. */
export interface RolledDamage {
  text: string;
  totals: readonly number[];
}

export const noDamage: readonly number[] = [0, 0, 0, 0, 0, 0];

export const sumOf = (totals: readonly number[]) => totals.reduce((sum, total) => sum + total, 0);

export function added(totals: readonly number[], others: readonly number[]): number[] {
  return totals.map((total, place) => total + others[place]);
}

export function roll(dice: string, language: Language): RolledDamage {
  const rolled = deStr(dice, true, language);
  const [text, code] = [1, 2].map((field) => String(getValDolCode(rolled, field, false)));
  return { text, totals: code.split('_').map(Number) };
}

export const d20 = () => getRandomInt(1, 20);

/** Every term of energy dice carries the number of its energy: "1d6+1" of fire is "1d6(2)+1(2)". */
function typed(dice: string, place: number): string {
  return dice && `+${dice.replaceAll(/(?=\+)|$/g, `(${place + 2})`)}`;
}

/** The dice of a hit. */
export function diceOfHit({ damage, vicious, energies }: RollEntry): string {
  return damage + (vicious ? '+2d6' : '') + energies.map(([hit], place) => typed(hit, place)).join('');
}

/** The dice of a critical hit: its damage several times, energy once with what it adds. */
export function diceOfCritical({ damage, multiplier, energies }: RollEntry): string {
  const energy = energies.flatMap(([hit, critical], place) => [typed(hit, place), typed(critical, place)]);
  return multDes(damage, multiplier) + energy.join('');
}
