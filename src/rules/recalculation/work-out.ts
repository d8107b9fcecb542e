/** From what is asked of one character or creature to the sections of its page. */

import { setSlotField, slotField } from '../../model/allies-per';
import type { AllySlot } from '../../model/tables/creature-slots';
import { calculating } from '../../platform/calculation';
import type { Context } from '../context';
import { type SheetSection, sheetSections } from '../sheet/sections';
import { setComputed } from '../slots/computed';
import { recalcPJ } from './run';

const slotOf = (c: Context) => (c.isCharacter ? undefined : (c.slot as AllySlot));

/** The requests that wait for it. */
export function pendingOf(c: Context): string {
  const slot = slotOf(c);
  return slot && c.allies ? slotField(c.allies, slot.prefix, 'recalc_perso') : c.master.recalc_perso;
}

/** Sets a field that the character has under its own name, and an ally under the prefix of its slot. */
export function keep(c: Context, field: SheetSection['field'] | 'recalc_perso', value: string): void {
  const slot = slotOf(c);
  if (!slot) c.master[field] = value;
  else if (c.allies) setSlotField(c.allies, slot.prefix, field, value);
}

/** Computes it and builds its sections anew. */
export function buildPage(c: Context, categories: string): string {
  c.record.langue = c.language;
  const done = recalcPJ(c, categories);
  const sections = done.onlyPowersInPlay ? sheetSections.filter((section) => section.inPlay) : sheetSections;
  calculating(c, () => {
    for (const { field, build } of sections) keep(c, field, build(c));
  });
  return done.categories;
}

/** Answers its requests. Gives the categories that they turned out to concern. */
export function workOut(c: Context, categories: string): string {
  const done = buildPage(c, categories);
  keep(c, 'recalc_perso', '');
  if (done === 'tout') setComputed(c.master, slotOf(c));
  return done;
}
