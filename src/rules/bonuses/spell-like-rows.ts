/**
 * Spell-like abilities stand in a code: a caster level, then what can be cast how often. "7///c_2533,///v_1176,///1j_1195,"
 * is constant, at will, and once a day, at caster level 7.
 */

import { Pouvoirs } from '../../store/powers';
import { listOf } from '../../text/id-lists';
import type { Context } from '../context';
import { type BonusRows, bonus } from '../tables/bonuses';

export type SpellLikeField = 'pou_mag' | 'pou_mag_int';

/** What stands behind the caster level; '' is no ability, undefined what the catalogue gives. */
type Sections = string | undefined;
type Row = string | ((c: Context, casterLevel: number, power: number) => Sections);

/** Rows for abilities that have their caster level from the same source. */
export function spellLike(
  field: SpellLikeField,
  casterLevel: (c: Context, power: number) => number,
  rows: Readonly<Record<number, Row>>,
): void {
  const codes: BonusRows<SpellLikeField> = {};
  for (const [id, row] of Object.entries(rows)) {
    codes[Number(id)] = (c, given, power) => {
      const level = casterLevel(c, power);
      const sections = typeof row === 'string' ? row : row(c, level, power);
      return sections === undefined ? given : sections && `${level}///${sections}`;
    };
  }
  bonus(field, codes);
}

export function atWill(...spells: (number | string)[]): string {
  return `v_${listOf(spells)}`;
}

/** Without a single use there is no ability. */
export function perDay(times: number, ...spells: (number | string)[]): string {
  return times > 0 ? `${times}j_${listOf(spells)}` : '';
}

/** A spell that the player chose, for the sections; no ability without one. */
export function withSpell(spell: number | string, sections: (spell: number | string) => Sections): Sections {
  return Pouvoirs.has(Number(spell)) ? sections(spell) : undefined;
}

/** What has been gained by a level, in the order of gaining: `upToLevel(level, { 1: '1176,', 3: '1195,' })`. */
export function upToLevel(level: number, gained: Readonly<Record<number, string>>): string {
  const reached = Object.entries(gained).filter(([from]) => level >= Number(from));
  return reached.map(([, spells]) => spells).join('');
}
