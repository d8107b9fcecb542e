/*
 * Sorts typed language names into catalogue entries and leftovers, and stores a choice of both on
 * a character. Reading changes nothing; storing also recomputes the derived fields.
 */
import type { Perso } from '../../model/perso';
import type { Langue } from '../../model/pick-list-entries';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { Langues } from '../../store/origins';
import { listOf } from '../../text/id-lists';
import { contextOf } from '../character-context';
import { isFaithKnown } from '../texts/known-names';

/** Sorts the names that a player typed into languages of the catalogue and others. */
export function readLanguages(typed: string): { known: Langue[]; others: string } {
  const names = typed
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);
  // Unknown names stay as undefined, so that places in both lists match when the leftovers are
  // picked out below.
  const found = names.map((name) => Langues.getById(isFaithKnown(name, 'langue')));
  return {
    known: found.filter((language) => language !== undefined),
    others: names.filter((_, place) => !found[place]).join(', '),
  };
}

export function speak(perso: Perso, languages: readonly Langue[], others: string): void {
  perso.langues = listOf(languages.map(({ id }) => id));
  perso.langues_sup = others;
  // Comes after both assignments, so that the new choice is what gets recomputed.
  calculating(contextOf(perso), () => recompute(perso, 'langues_parlees_stxt', 'langues_parlees'));
}
