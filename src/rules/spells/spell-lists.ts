/** What a class slot has prepared or knows, and how much of it is left since the last rest. */

import { type AlliesPer, type SlotValues, setSlotField, slotField } from '../../model/allies-per';
import type { Being } from '../../model/being';
import { spellbookAt, spellsPerDayAt } from '../../model/numbered-fields';
import type { AllySlot } from '../../model/tables/creature-slots';
import { inOrder } from '../../platform/store';
import { Classes } from '../../store/classes';
import { Pouvoirs } from '../../store/powers';
import { entriesOf } from '../../text/id-lists';
import { type Language, languageSuffix } from '../../text/language';
import { type PreparedSpells, readPrepared, writePrepared } from '../../text/prepared-spells';
import { spellLevels } from '../../text/spell-levels';
import { readSpontaneous, writeSpontaneous } from '../../text/spontaneous-spells';
import type { Context } from '../context';
import { castingClass } from './class-spells';
import { UNLIMITED } from './spells-per-day';

const fieldsOf = (being: Being): Record<string, unknown> => being;

/** The field of an ally slot for one of its seven class slots. */
const listOfSlot = (classSlot: number) => `sorts_cla${classSlot}` as 'sorts_cla1';

interface Ally {
  readonly allies: AlliesPer;
  readonly slot: AllySlot;
}

/** Allies keep their spells in their slots. */
function allyOf(c: Context): Ally | undefined {
  return c.isCharacter || !c.allies ? undefined : { allies: c.allies, slot: c.slot as AllySlot };
}

const ofAlly = <K extends keyof SlotValues>({ allies, slot }: Ally, field: K) => slotField(allies, slot.prefix, field);

export function isSpontaneous(c: Context, classSlot: number): boolean {
  return Classes.getById(castingClass(c, classSlot))?.LS_spontane === true;
}

/** The prepared list as it is stored. */
export function preparedList(c: Context, classSlot: number): string {
  const ally = allyOf(c);
  const ofSlot = ally && ofAlly(ally, listOfSlot(classSlot));
  return ofSlot || String(fieldsOf(c.record)[`sorts_cla${classSlot}`] ?? '');
}

export function setPreparedList(c: Context, classSlot: number, list: string): void {
  const ally = allyOf(c);
  if (ally) setSlotField(ally.allies, ally.slot.prefix, listOfSlot(classSlot), list);
  else fieldsOf(c.record)[`sorts_cla${classSlot}`] = list;
}

/** Each spell that the character knows, once. */
function known(c: Context, classSlot: number): PreparedSpells {
  return spellLevels.map((level) =>
    entriesOf(spellbookAt(c.record, classSlot, level)).map((id) => ({
      spell: Number(id),
      prepared: 1,
      left: 1,
      first: 0,
      second: 0,
    })),
  );
}

/** The spells of a class slot by level: prepared ones, or those that a spontaneous caster knows. */
export function spellsOfSlot(c: Context, classSlot: number): PreparedSpells {
  return c.isCharacter && isSpontaneous(c, classSlot) ? known(c, classSlot) : readPrepared(preparedList(c, classSlot));
}

/** Each level by the names of its spells. */
export function byName(spells: PreparedSpells, language: Language): PreparedSpells {
  const name = `nomCS_${languageSuffix(language)}` as const;
  return spells.map((entries) => {
    const rows = entries.map((entry) => ({ entry, name: Pouvoirs.getById(entry.spell)?.[name] ?? '' }));
    return inOrder(rows, ['name']).map(({ entry }) => entry);
  });
}

/** A list of spells, whole or with its first sections only, in full and by name. */
export function transListSorts(list: string, language: Language): string {
  return writePrepared(byName(readPrepared(list), language));
}

// Spontaneous casters share the spells of a level

const spentField = (classSlot: number, level: number) => `classe${classSlot}_nbsorts${level}_utilises`;

export function spontaneousSpent(c: Context, classSlot: number, level: number): number {
  const ally = allyOf(c);
  if (ally) return readSpontaneous(ofAlly(ally, 'sorts_spon'), classSlot, level);
  return Number(fieldsOf(c.record)[spentField(classSlot, level)]) || 0;
}

export function setSpontaneousSpent(c: Context, classSlot: number, level: number, count: number): void {
  const ally = allyOf(c);
  if (!ally) {
    fieldsOf(c.record)[spentField(classSlot, level)] = count;
    return;
  }
  const code = writeSpontaneous(ofAlly(ally, 'sorts_spon'), classSlot, level, count);
  setSlotField(ally.allies, ally.slot.prefix, 'sorts_spon', code);
}

/** The spells per day of a level: a number, "-" for none or a sign for no limit. */
export function spellsPerDay(c: Context, classSlot: number, level: number): string {
  return spellsPerDayAt(c.record, classSlot, level);
}

/** What a spontaneous caster can still cast of a level today. */
export function spontaneousLeft(c: Context, classSlot: number, level: number): string | number {
  const perDay = spellsPerDay(c, classSlot, level);
  if (perDay === '-') return perDay;
  return level === 0 || perDay === UNLIMITED ? UNLIMITED : Number(perDay) - spontaneousSpent(c, classSlot, level);
}
