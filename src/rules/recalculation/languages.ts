/*
 * Moves recognised names out of the free-text languages into the id list, then recomputes the
 * spoken-language fields from the updated record.
 */
import type { Perso } from '../../model/perso';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { listOf } from '../../text/id-lists';
import { contextOf } from '../character-context';
import { readLanguages } from '../stats/spoken-languages';

/** Languages typed by name that the catalogue knows become its own. */
export function checkLanguesSup(perso: Perso): void {
  // Appending is not repeated by a later call, because the recognised names leave `langues_sup`
  // here.
  const { known, others } = readLanguages(perso.langues_sup);
  perso.langues += listOf(known.map(({ id }) => id));
  perso.langues_sup = others;
  calculating(contextOf(perso), () => recompute(perso, 'langues_parlees_stxt', 'langues_parlees'));
}
