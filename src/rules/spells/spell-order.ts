/** How long lists of spells are ordered: by school, by letter or by descriptor, as the character keeps it. */

import { labelText } from '../../app/language';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { searchFor } from '../../platform/search';
import { inOrder } from '../../platform/store';
import { type Language, languageSuffix } from '../../text/language';
import { spellGroupings } from './spell-groups';

export type Grouping = (typeof spellGroupings)[number];

export const [bySchool] = spellGroupings;

export function groupingOf({ liste_sort_choix }: Perso): Grouping {
  return spellGroupings.find(({ choice }) => choice === liste_sort_choix) ?? bySchool;
}

export function nextGrouping(perso: Perso): void {
  perso.liste_sort_choix = (groupingOf(perso).choice % spellGroupings.length) + 1;
}

/** By their headings, and by name below each; what has no descriptor comes last. */
export function inGroups(spells: readonly Pouvoir[], { headingOf }: Grouping, language: Language): Pouvoir[] {
  const last = labelText('Without', language);
  const rows = spells.map((spell) => {
    const heading = headingOf(spell, language);
    return { spell, heading, isLast: Number(heading === last), name: spell[`nomCS_${languageSuffix(language)}`] };
  });
  return inOrder(rows, ['isLast', 'heading', 'name']).map(({ spell }) => spell);
}

export function alphabetical(spells: readonly Pouvoir[], language: Language): Pouvoir[] {
  return inOrder(spells, [`nomCS_${languageSuffix(language)}`]);
}

/** The spells whose names hold the typed words. */
export function matching(spells: readonly Pouvoir[], typed: string, language: Language): Pouvoir[] {
  const name = `nomCS_${languageSuffix(language)}` as const;
  const isWanted = searchFor(typed);
  return spells.filter((spell) => isWanted(spell[name]));
}
