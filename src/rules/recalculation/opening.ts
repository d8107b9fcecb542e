import { findStudiedAlliesPer } from '../../app/studied';
import { setSlotField, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { allySlots } from '../../model/tables/creature-slots';

const everything = 'tout,';

/** A character that is opened is worked out in full where anything was left to be worked out, and so is each ally. */
export function completeRequests(perso: Perso): void {
  if (perso.recalc_perso !== '') perso.recalc_perso = everything;
  const allies = findStudiedAlliesPer(perso);
  if (!allies) return;
  for (const { prefix } of allySlots) {
    if (slotField(allies, prefix, 'recalc_perso') !== '') setSlotField(allies, prefix, 'recalc_perso', everything);
  }
}
