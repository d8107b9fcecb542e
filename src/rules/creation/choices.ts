import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Pouvoir } from '../../model/pouvoir';
import type { Store } from '../../platform/store';
import { Sorts } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { spellLists } from '../spells/class-spells';
import { ending, type Named } from '../texts/names';
import { storeToOptions } from '../texts/options';

/** A choice that comes with a trait of a new character, and the field of the form that it is made in. */
export interface Choice<F extends keyof NouveauPerso = keyof NouveauPerso> {
  trait: number;
  itemId: string;
  label: string;
  /** What is offered, as an option list; '' for nothing. */
  offers: (language: string, character: NouveauPerso) => string;
  /** Where the wizard's record keeps it. */
  field: F;
}

/** Records of a store as options, by their names or by a part of these. */
export function offer<T extends Named>(
  records: readonly T[],
  store: Store<T>,
  language: string,
  partOf?: (name: string) => string,
): string {
  return storeToOptions({ version: 0, records }, store, `nomCS_${ending(language)}` as const, partOf);
}

export const offerPowers = (records: readonly Pouvoir[], language: string, partOf?: (name: string) => string): string =>
  offer(records, Pouvoirs, language, partOf);

/** The lists whose low spells traits give. */
const commonLists = spellLists('Ens Pre Bar Sor Dru Inq Con');

/** Offers the spells up to a level on some of the lists. */
export const spellsUpTo =
  (level: number, lists = commonLists) =>
  (language: string): string =>
    offerPowers(
      Sorts.records.filter((spell) => lists.some((list) => (spell[list] ?? Number.POSITIVE_INFINITY) <= level)),
      language,
    );
