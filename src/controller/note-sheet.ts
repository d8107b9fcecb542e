import { noteSheet } from '../app/stored-sheets';
import { findStudiedAlliesPer, findStudiedPerso } from '../app/studied';
import { creatureSlots } from '../model/tables/creature-slots';
import { companionMissing } from '../rules/creatures/companions-due';
import { isUpToDate } from '../rules/recalculation/recalculate';
import { storedSection } from '../rules/sheet/layout';
import { titleOf } from '../rules/sheet/title';
import { alliesShown } from './viewer/pages';

/** Lets the next start show the sheet of a character at once, if all of it is stored and up to date. */
export function noteCurrentSheet(character = findStudiedPerso()): void {
  const allies = findStudiedAlliesPer(character);
  if (!character || !allies || !isUpToDate(character) || companionMissing(character, allies)) return;
  const shown = alliesShown(character);
  // The ready pages of creatures are not stored.
  if (shown.some(({ number }) => storedSection(character, creatureSlots[number].prefix, 'html1') === '')) return;
  void noteSheet(character, { title: titleOf(character), allies: shown });
}

/** Milliseconds after which a player who taps on is not kept waiting. */
const AT_REST = 300;
let noting: ReturnType<typeof setTimeout> | undefined;

export function noteSheetAtRest(): void {
  clearTimeout(noting);
  noting = setTimeout(noteCurrentSheet, AT_REST);
}
