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

/** The dice of a hit and those of a critical one, in the first attack with the weapon or a later one. */
export function diceOf({ first, vicious, energies, multiplier, ...usual }: RollEntry, turn: number) {
  const { damage, critical, arrows } = turn === 1 && first ? first : { ...usual, arrows: 1 };
  const more = vicious ? '+2d6' : '';
  const ofHit = energies.map(([hit], place) => typed(multDes(hit, arrows), place)).join('');
  const ofCritical = energies.map(([, added], place) => typed(added, place)).join('');
  return {
    hit: damage + more + ofHit,
    critical: (critical || multDes(damage, multiplier)) + more + ofHit + ofCritical,
  };
}
