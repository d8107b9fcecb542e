/**
 * The ready pages of the bestiary's creatures. The generator makes one when it is first needed, for a scratch
 * character, and it is never stored. It serves for each ally that agrees with that one in all that the rules read.
 */

import { giveScratchAllies } from '../../app/studied';
import { AlliesPer, slotField } from '../../model/allies-per';
import type { Monstre } from '../../model/monstre';
import { Perso } from '../../model/perso';
import { allySlots } from '../../model/tables/creature-slots';
import { calculating, storing } from '../../platform/calculation';
import { type FieldInfo, recompute } from '../../platform/record';
import type { Language } from '../../text/language';
import type { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { sheetSections } from '../sheet/sections';
import { isAllyNormal } from '../slots/allies';
import { readyField } from '../slots/ready-sections';
import { contextOfSlot } from '../slots/slots';
import { placeBatch } from './stat-blocks';
import { buildPage, keep } from './work-out';

type Fields = Record<string, unknown>;

/** A record that notes the values which are read from it, unless they were written before. */
function watched<R extends object>(record: R, fields: readonly FieldInfo[]) {
  const names = new Set(fields.map(({ name }) => name));
  const read = new Map<string, unknown>();
  const written = new Set<string>();
  const proxy = new Proxy(record, {
    get(_, field: string) {
      const value = Reflect.get(record, field);
      if (names.has(field) && !written.has(field)) read.set(field, value);
      return value;
    },
    set(_, field: string, value, receiver) {
      written.add(field);
      return Reflect.set(record, field, value, receiver);
    },
  });
  /** What was read since the last time. */
  const take = () => {
    const values = [...read];
    read.clear();
    written.clear();
    return values;
  };
  return { record: proxy, take };
}

function newScratch(langue: Language) {
  const master = watched(new Perso({ langue }), Perso.fields);
  const allies = watched(new AlliesPer(), AlliesPer.fields);
  giveScratchAllies(master.record, allies.record);
  return { master, allies };
}

const scratches: Partial<Record<Language, ReturnType<typeof newScratch>>> = {};
const [scratchSlot] = allySlots;

type Values = readonly (readonly [field: string, value: unknown])[];

interface ReadyPage {
  /** The fields of the creature that the page stands in: its sections and its picture. */
  readonly fields: Fields;
  /** How long its head is. */
  readonly length: string;
  /** What it takes for granted. */
  readonly ofMaster: Values;
  readonly ofAllies: Values;
}

function generate(creature: number, language: Language): ReadyPage {
  scratches[language] ??= newScratch(language);
  const { master, allies } = scratches[language];
  const { prefix } = scratchSlot;
  placeBatch(master.record, allies.record, [creature]);
  const c = contextOfSlot(master.record, scratchSlot);
  master.take();
  allies.take();
  if (c) buildPage(c, 'tout');
  const [ofMaster, ofAllies] = [master.take(), allies.take()];
  const sections = sheetSections.map(({ field }) => [
    readyField(field, language),
    slotField(allies.record, prefix, field),
  ]);
  const fields = { ...Object.fromEntries(sections), avatar: c?.record.avatar };
  return { fields, length: slotField(allies.record, prefix, 'nombreLi_tcla'), ofMaster, ofAllies };
}

const pages = new WeakMap<Monstre, Partial<Record<Language, ReadyPage>>>();

function readyPageOf(creature: Monstre, language: Language): ReadyPage {
  const known = pages.get(creature) ?? {};
  pages.set(creature, known);
  known[language] ??= generate(creature.id, language);
  return known[language];
}

function holdsFor(c: Context, { ofMaster, ofAllies }: ReadyPage): boolean {
  const master: Fields = c.master;
  const allies: Fields = c.allies ?? {};
  return (
    ofMaster.every(([field, value]) => master[field] === value) &&
    ofAllies.every(([field, value]) => allies[field.replace(scratchSlot.name, c.slot.name)] === value)
  );
}

/** Gives an ally the ready page of its creature in the place of sections of its own. False where none will do. */
export function takeReadyPage(c: Context<Monstre>): boolean {
  const { allies, slot } = c;
  const creature = creatureRecord(c.record.id);
  if (slot.kind !== 'ally' || !allies || !creature || creature.carac_depend_du_perso) return false;
  if (!isAllyNormal(c.master, slot.prefix)) return false;
  const page = readyPageOf(creature, c.language);
  if (!holdsFor(c, page)) return false;
  storing(() => Object.assign(c.record, page.fields));
  for (const { field } of sheetSections) keep(c, field, '');
  allies[`${slot.prefix}nombreLi_tcla`] = page.length;
  calculating(c, () => recompute(allies, `${slot.prefix}pv_total`, `${slot.prefix}pv_temp`));
  return true;
}
