/*
 * Builds the rules of one slot as a table from field names to functions, each working its field
 * out from a context. Nothing is calculated until a rule is called; the slot number stays bound in
 * the functions.
 */
import { spellLevels } from '../../text/spell-levels';
import type { Context } from '../context';
import { calcNLSNbCla, calcNLSPuiCla, type casterSlots } from './caster-levels';
import { genSortsTxt } from './class-spells-text';
import { calcDDCla } from './save-dcs';
import { calcNbSortsCla } from './spells-per-day';
import { genNbSortsTxt } from './spells-per-day-text';

/** What the class in a slot casts: characters and creatures are worked out alike. */
export function classSlotRules(slot: (typeof casterSlots)[number]) {
  // Pairs of field name and function, spread into the table below: slot 2 at level 3 gives
  // classe2_nbsorts3.
  const spellsPerDay = spellLevels.map(
    (level) => [`classe${slot}_nbsorts${level}`, (c: Context) => calcNbSortsCla(c, slot, level)] as const,
  );
  return {
    [`classe${slot}_nls_nb`]: (c: Context) => calcNLSNbCla(c, slot),
    [`classe${slot}_nls_pui`]: (c: Context) => calcNLSPuiCla(c, slot),
    [`classe${slot}_DD`]: (c: Context) => calcDDCla(c, slot),
    [`classe${slot}_nbsorts_txt`]: (c: Context) => genNbSortsTxt(c, slot),
    [`sorts_cla${slot}_txt`]: (c: Context) => genSortsTxt(c, slot),
    ...Object.fromEntries(spellsPerDay),
  };
}
