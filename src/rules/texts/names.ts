/** Catalogue records by their names in one language. */

import type { Being } from '../../model/being';
import { inOrder, type Store } from '../../platform/store';
import { Pouvoirs } from '../../store/powers';
import { chgtCharHtmlRev } from '../../text/entities';
import { compteNbItePou, entriesOf } from '../../text/id-lists';
import { type Language, languageSuffix } from '../../text/language';
import { isInt } from '../../text/numbers';

export interface Named {
  id: number;
  nom_FR: string;
  nom_EN: string;
  nomCS_FR: string;
  nomCS_EN: string;
  /** The name that the sheet shows, where it differs. */
  nomV_FR?: string;
  nomV_EN?: string;
}

export function shownName(entry: Named, language: Language): string {
  return entry[`nomV_${languageSuffix(language)}`] || entry[`nom_${languageSuffix(language)}`];
}

/** The name in letters, for labels, options, titles and buttons. `nomCS_*`, without accents, is for sorting. */
export function labelOf(entry: Named, language: Language): string {
  return chgtCharHtmlRev(entry[`nom_${languageSuffix(language)}`]);
}

/** The names of an id list, or "-". */
export function idToName<T extends Named>(ids: string, store: Store<T>, language: Language): string {
  const entries = entriesOf(ids).map((id) => (isInt(id) ? store.getById(Number(id) as T['id']) : undefined));
  return (
    entries
      .filter((entry) => entry !== undefined)
      .map((entry) => shownName(entry, language))
      .join(', ') || '-'
  );
}

/** The names of an id list in the order of the alphabet. */
export function orgStrOnAdd<T extends Named>(store: Store<T>, ids: string, language: Language): string {
  const entries = entriesOf(ids)
    .map((id) => store.getById(Number(id) as T['id']))
    .filter((entry) => entry !== undefined);
  return inOrder<Named>(entries, [`nomCS_${languageSuffix(language)}` as const])
    .map((entry) => entry[`nom_${languageSuffix(language)}`])
    .join(', ');
}

/** Powers that are owned once for each thing chosen with them: their names tell the choices, not a count. */
const namedByChoice = new Set([
  ...[5511, 5552, 5592, 7794, 7704, 7700, 5438, 5442, 5443, 5491, 5577, 5589, 1394, 7842, 7848, 7859, 7865],
]);

/** The names of a record's powers with their details, and how often it has those that add up: "Toughness (x2)". */
export function idToNamePlus(
  record: Being,
  powers: string,
  language: Language,
  detailsOf: (power: number) => string,
): string {
  const names = entriesOf(powers).flatMap((id) => {
    const power = Pouvoirs.getById(Number(id));
    if (!power) return [];
    const times = power.se_cumule && !namedByChoice.has(power.id) ? compteNbItePou(record.pouvoirs_du_perso, id) : 1;
    return shownName(power, language) + detailsOf(power.id) + (times > 1 ? ` (x${times})` : '');
  });
  return names.join(', ') || '-';
}
