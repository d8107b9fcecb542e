/** Casting a spell while its effect is switched on. The caster is the character, whoever the target is. */

import type { Perso } from '../../model/perso';
import { type ClassSlot, classSlots } from '../../model/tables/class-slots';
import { isPouIn } from '../../text/id-lists';
import { lancerSort, readPrepared } from '../../text/prepared-spells';
import { spellLevels } from '../../text/spell-levels';
import { isSortIn, nivSortConnu } from '../../text/spell-lists';
import { contextOf } from '../character-context';
import { changeRecalcPerso } from '../slots/requests';
import { isSpontaneous, setSpontaneousSpent, spellsPerDay, spontaneousSpent } from '../spells/spell-lists';

/** The first class that knows the spell, or has it prepared. */
function casterOf(perso: Perso, spell: number): ClassSlot | undefined {
  return classSlots.find((slot) =>
    isSpontaneous(contextOf(perso), slot)
      ? spellLevels.some((level) => isPouIn(perso[`grimoire${slot}_${level}`], spell))
      : isSortIn(perso[`sorts_cla${slot}`], spell),
  );
}

export function isReady(perso: Perso, spell: number): boolean {
  return casterOf(perso, spell) !== undefined;
}

/** Spends a spell slot or a prepared spell, as long as there is one. */
export function castReady(perso: Perso, spell: number): void {
  const slot = casterOf(perso, spell);
  if (!slot) return;
  if (isSpontaneous(contextOf(perso), slot)) spendSlot(perso, slot, nivSortConnu(spell, perso, slot));
  else perso[`sorts_cla${slot}`] = withoutOne(perso[`sorts_cla${slot}`], spell);
  changeRecalcPerso(perso, '', 'sorts,');
}

function spendSlot(perso: Perso, slot: ClassSlot, level: number): void {
  const c = contextOf(perso);
  const perDay = Number(spellsPerDay(c, slot, level));
  const spent = spontaneousSpent(c, slot, level) + 1;
  if (perDay >= spent) setSpontaneousSpent(c, slot, level, spent);
}

function withoutOne(prepared: string, spell: number): string {
  for (const [level, entries] of readPrepared(prepared).entries()) {
    const entry = entries.find((one) => one.spell === spell && one.left > 0);
    if (entry) return lancerSort(prepared, spell, entry.first, entry.second, level);
  }
  return prepared;
}
