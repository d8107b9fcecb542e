/**
 * A class slot has two levels: one counts its spells per day, with the levels of prestige classes that advance it; the
 * caster level, which spells grow with, has further bonuses. Creatures have two more slots, for spells that they cast
 * as if they were of a class.
 */

import { type Being, isCreature } from '../../model/being';
import { casterLevelKinds, classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { casterLevelAt, spellsLevelAt, type WithFields } from '../../model/numbered-fields';
import { Classes } from '../../store/classes';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { classLevels, getClaMonstre } from '../levels/class-levels';
import { compteUn } from '../levels/progressions';
import { total } from '../tables/stacking';
import { castsSpells } from './class-spells';

export const casterSlots = [1, 2, 3, 4, 5, 6, 7] as const;

/** The classes whose spells the prestige class in a slot advances: its first and its second choice. */
export function advancedClasses(record: Being, slot: number): readonly [first: number, second: number] {
  if (!isCreature(record)) {
    const fields: WithFields<`PrC_sort_${string}`, number> = record;
    return [fields[`PrC_sort_${slot}1`] ?? -1, fields[`PrC_sort_${slot}2`] ?? -1];
  }
  const pairs = record.PrC_sorts.split('/');
  const [first = -1, second = -1] = (pairs[slot - 2] ?? '').split('_').filter(Boolean).map(Number);
  return [first, second];
}

/** The levels that prestige classes add to the spells of a class. */
function prestigeLevels(record: Being, classId: number): number {
  const levels = classLevels(record);
  return [2, 3, 4, 5].reduce((sum, slot) => {
    const [id, level] = levels[slot - 1];
    const prestige = Classes.getById(id);
    if (!prestige || prestige.liste_de_sorts) return sum;
    const [first, second] = advancedClasses(record, slot);
    return (
      sum + compteUn(prestige.sorts_PrC1, level, first, classId) + compteUn(prestige.sorts_PrC2, level, second, classId)
    );
  }, 0);
}

const CANDLE_OF_INVOCATION = 1985;

/** The level that counts the spells of a class slot. */
export function calcNLSNbCla(c: Context, slot: number): number {
  const levels = classLevels(c.record);
  const [classId, level] = levels[slot - 1];
  const ofClass = (id: number) => id === classId;
  // These levels count in the slot of the class itself.
  if (slot > 5 && levels.slice(0, 5).some(([id]) => ofClass(id))) return 0;
  const bonus = total(c.active, 'NLS');
  if (!castsSpells(c.record, classId)) return bonus;
  const equivalences = slot > 5 ? [] : levels.slice(5).filter(([id]) => ofClass(id));
  const candle = classId === classIds.cleric && c.has(CANDLE_OF_INVOCATION) ? 2 : 0;
  const own = equivalences.reduce((sum, [, added]) => sum + added, level);
  return own + prestigeLevels(c.record, classId) + bonus + candle;
}

/** The caster level of a class slot; `withoutBonuses` leaves out those of the powers in effect. */
export function calcNLSPuiCla(c: Context, slot: number, withoutBonuses = false): number {
  const classId = getClaMonstre(c.record, slot);
  const classe = Classes.getById(classId);
  const isPaladin = classId === classIds.paladin;
  if (!classe || !castsSpells(c.record, classId) || (isPaladin && c.owns(powerIds.powerOfFaith))) return 0;
  let level = spellsLevelAt(c.record, slot) + (withoutBonuses ? 0 : total(c.active, 'NLS_pui'));
  if (classe.type_nls === casterLevelKinds.late) level -= 3;
  if (c.owns(powerIds.magicalKnack) && c.character?.magical_knack_cla === classId)
    level = Math.max(level, Math.min(level + 2, c.level));
  if (isPaladin && c.has(powerIds.divineBondWithHolySymbol))
    level += getValSlCode(c.variable(powerIds.divineBondWithHolySymbol), 1) || 0;
  if (classe.typeLS === 'profane' && c.has(powerIds.moonCirclet))
    level += Number(c.variable(powerIds.moonCirclet)) || 0;
  return Math.max(0, level);
}

/** The highest caster level of one kind of spells; `withoutBonuses` as above. */
export function calcNLSmax(c: Context, kind: 'profane' | 'divin', withoutBonuses = false): number {
  const levels = casterSlots
    .filter((slot) => Classes.getById(getClaMonstre(c.record, slot))?.typeLS === kind)
    .map((slot) => (withoutBonuses ? calcNLSPuiCla(c, slot, true) : casterLevelAt(c.record, slot)));
  return Math.max(0, ...levels);
}

/** The caster level in a class, 0 without it. */
export function casterLevelIn(record: Being, classId: number): number {
  const place = classLevels(record).findIndex(([id]) => id === classId);
  return place < 0 ? 0 : casterLevelAt(record, place + 1);
}
