/*
 * Writes the lines of a great many attacks, in English and in French, and searches them for traces
 * of a missing value. Weapons of the store come first, then one sword with each mode and power,
 * then what each power gives. The expected list is empty, so a failure prints the broken lines
 * themselves.
 */
import { describe, expect, it } from 'vitest';
import { attCodeToTxt } from '../../../src/rules/attacks/attack-line';
import { genAutoAtt } from '../../../src/rules/attacks/automatic-attacks';
import { genAutoSortAtt } from '../../../src/rules/attacks/spell-attacks';
import type { Context } from '../../../src/rules/context';
import { Objets } from '../../../src/store/items';
import { Pouvoirs } from '../../../src/store/powers';
import { Armes } from '../../../src/store/weapons';
import { type AttackCode, combatModes, readAttack, weaponPowers } from '../../../src/text/attack-code';
import { creature } from '../creature';
import { textOf } from '../sheet/text';
import { attackCode } from './attack';

/** Nothing that the app offers breaks a line. */
const broken = /NaN|undefined|null|\(\)|,\s*\)|\[object/;

const items = Objets.records.filter((item) => item.arme > 1 || item.id === 17);
/**
 * Up to number 2600, items with the same `arme` share one key, and the last of them stays. Above
 * that the key holds the item's own number, so none is merged.
 */
const kinds = new Map(items.map((item) => [`${item.arme}/${item.id > 2600 ? item.id : 0}`, item.id]));

function brokenLines(c: Context, attacks: readonly (AttackCode | undefined)[]): string[] {
  return attacks.map((attack) => textOf(attCodeToTxt(c, attack))).filter((line) => broken.test(line));
}

describe.each(['english', 'francais'] as const)('in %s', (langue) => {
  const record = { langue, force_temp: 14, BBA: 5 };

  it('every weapon has a line', () => {
    const c = creature({ record, owns: [2389] });
    const attacks = [...kinds.values()].map((item) => {
      const isRanged = Armes.getById(Objets.getById(item)?.arme ?? 0)?.distance_uniquement;
      return readAttack(attackCode({ weapons: [item], type: isRanged ? 4 : 1 }));
    });
    // Without this, an empty list of weapons would pass the next check.
    expect(attacks.length).toBeGreaterThan(300);
    expect(brokenLines(c, attacks)).toEqual([]);
  });

  it('with every way to attack and every power laid on it', () => {
    const levels = { 5: 10, 8: 5, 9: 5 };
    const c = creature({ record, levels, owns: [2389, ...combatModes] });
    // Powers that need a particular value. The others get a 1 for each digit of their width, '111'
    // for a width of 3.
    const values: Readonly<Record<number, string>> = { 3235: '1211111111111', 5023: '104' };
    const sword = 58;
    const attacks = [
      ...combatModes.map((mode) => attackCode({ weapons: [sword], modes: [mode] })),
      ...weaponPowers.map(({ power, width = 1 }) =>
        attackCode({ weapons: [{ item: sword, powers: [[power, values[power] ?? '1'.repeat(width)]] }] }),
      ),
    ];
    expect(brokenLines(c, attacks.map(readAttack))).toEqual([]);
  });

  it('and what powers give is there', () => {
    const lines = Pouvoirs.records.flatMap(({ id }) => {
      // One power at a time, together with 3, as some give an attack only beside it.
      const c = creature({ record, owns: [id], has: [3, id], entered: { [id]: '2' } });
      return brokenLines(c, [genAutoAtt(c, 1), genAutoSortAtt(c, 1)]);
    });
    expect(lines).toEqual([]);
  });
});
