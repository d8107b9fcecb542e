import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { noRows } from '../../platform/store';
import { type Box, type Control, description, type List, label, list, row, stack, toolbar } from '../../platform/ui';
import { shownName } from '../../rules/texts/names';
import { type Language, languageSuffix } from '../../text/language';
import '../parts/power-row.css';
import './trait-lists.css';

type TraitList = Omit<Parameters<typeof list<Pouvoir>>[0], 'rows'> & { title: string };

/** Two lists that traits move between, side by side. They are filled by the step that opens the screen. */
export function traitLists(available: TraitList, chosen: TraitList): Box {
  const columns = [available, chosen].map(({ title, ...options }) =>
    stack([
      label({ text: title, look: 'heading' }),
      list<Pouvoir>({ rows: noRows, empty: t('No Data found.'), ...options }),
    ]),
  );
  return row({ itemId: 'trait-lists' }, columns);
}

/** What the selected trait does: always in view, above the buttons of the step. */
export const traitDescription = (itemId: string): Control =>
  toolbar({ dock: 'bottom' }, [description({ itemId, page: 'power-description trait-description' })]);

/** What the trait does, and which ones it takes the place of. */
export function aboutTrait(trait: Pouvoir | undefined, language: Language, replaced: readonly Pouvoir[] = []): string {
  const lost = replaced.map((other) => shownName(other, language)).join(', ');
  return trait
    ? `<b>${shownName(trait, language)}</b>${lost && ` <span class="lost">⇄ ${lost}</span>`}<br>${trait[`resume_${languageSuffix(language)}`]}`
    : '';
}

/** Makes some rows of a list stand out. */
export function markTraits(
  traits: List<Pouvoir>,
  marked: readonly Pouvoir[],
  mark: 'leaving' | 'coming' | 'taken',
): void {
  for (const line of traits.element.querySelectorAll<HTMLElement>('[data-id]')) {
    line.classList.toggle(
      mark,
      marked.some(({ id }) => String(id) === line.dataset.id),
    );
  }
}
