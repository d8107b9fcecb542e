import type { Perso } from '../../model/perso';
import { Classes } from '../../store/classes';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { creatureFields } from '../creature-fields';
import { classLevels } from '../levels/class-levels';
import { classIds } from '../levels/level-in';
import { compteUn } from '../levels/progressions';
import { total } from '../tables/stacking';
import { castsSpells } from './class-spells';

/**
 * A class slot has two levels: one counts its spells per day, with the levels of prestige classes that advance it; the
 * caster level, which spells grow with, has further bonuses. Creatures have two more slots, for spells that they cast
 * as if they were of a class.
 */
export const casterSlots = [1, 2, 3, 4, 5, 6, 7] as const;

type Fields = Record<string, number>;
const fieldsOf = (record: Perso) => record as unknown as Fields;

/** The classes whose spells the prestige class in a slot advances: its first and its second choice. */
export function advancedClasses(record: Perso, slot: number): readonly [first: number, second: number] {
  if (!creatureFields(record)) {
    const fields = fieldsOf(record);
    return [fields[`PrC_sort_${slot}1`], fields[`PrC_sort_${slot}2`]];
  }
  const pairs = (record as unknown as { PrC_sorts?: string }).PrC_sorts?.split('/') ?? [];
  const [first = -1, second = -1] = (pairs[slot - 2] ?? '').split('_').filter(Boolean).map(Number);
  return [first, second];
}

/** The levels that prestige classes add to the spells of a class. */
function prestigeLevels(record: Perso, classId: number): number {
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

const MAGICAL_KNACK = 4270;
const POWER_OF_FAITH = 6614;
const HOLY_SYMBOL = 6623;
const MOON_CIRCLET = 7164;

/** The caster level of a class slot; `withoutBonuses` leaves out those of the powers in effect. */
export function calcNLSPuiCla(c: Context, slot: number, withoutBonuses = false): number {
  const [classId] = classLevels(c.record)[slot - 1];
  const classe = Classes.getById(classId);
  const isPaladin = classId === classIds.paladin;
  if (!classe || !castsSpells(c.record, classId) || (isPaladin && c.owns(POWER_OF_FAITH))) return 0;
  let level = fieldsOf(c.record)[`classe${slot}_nls_nb`] + (withoutBonuses ? 0 : total(c.active, 'NLS_pui'));
  if (classe.type_nls === 2) level -= 3;
  if (c.owns(MAGICAL_KNACK) && c.record.magical_knack_cla === classId) level = Math.min(level + 2, c.level);
  if (isPaladin && c.has(HOLY_SYMBOL)) level += getValSlCode(c.variable(HOLY_SYMBOL), 1) || 0;
  if (classe.typeLS === 'profane' && c.has(MOON_CIRCLET)) level += Number(c.variable(MOON_CIRCLET)) || 0;
  return Math.max(0, level);
}

/** The highest caster level of one kind of spells; `withoutBonuses` as above. */
export function calcNLSmax(c: Context, kind: 'profane' | 'divin', withoutBonuses = false): number {
  const levels = casterSlots
    .filter((slot) => Classes.getById(classLevels(c.record)[slot - 1][0])?.typeLS === kind)
    .map((slot) => (withoutBonuses ? calcNLSPuiCla(c, slot, true) : fieldsOf(c.record)[`classe${slot}_nls_pui`]));
  return Math.max(0, ...levels);
}

/** The caster level in a class, 0 without it. */
export function casterLevelIn(record: Perso, classId: number): number {
  const place = classLevels(record).findIndex(([id]) => id === classId);
  return place < 0 ? 0 : fieldsOf(record)[`classe${place + 1}_nls_pui`];
}
