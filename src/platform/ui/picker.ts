/*
 * Shows options in a dialog, filters them as the user types and resolves to the chosen one's place
 * in the full array. Each input rebuilds the found places and their rows; arrow keys walk those
 * rows by index, while a row's button value carries the place that becomes the answer.
 */
import { type Findable, placesFound } from '../search';
import { fillInBlocks } from './blocks';
import { openDialog } from './dialog';
import { element, glyph } from './element';
import type { Option } from './options';
import { RowKeys } from './row-keys';
import { uiTexts } from './texts';

interface Typing {
  /** What is looked for at first. */
  typed?: string;
  /** Opened to type in. A select that is tapped shows its list first. */
  isSearch?: boolean;
}

/** Lets the user choose from a long list with a search field. Gives the option's place, or undefined. */
export async function pickFromList(
  title: string,
  options: readonly (Option & Findable)[],
  current: number,
  { typed = '', isSearch = true }: Typing = {},
): Promise<number | undefined> {
  const search = element('input', 'input', {
    type: 'search',
    placeholder: title || uiTexts.search,
    autocomplete: 'off',
  });
  search.ariaLabel = uiTexts.search;
  search.value = typed;
  const close = element('button', 'button', { type: 'button', value: '' }, glyph('close'));
  close.ariaLabel = uiTexts.close;
  const found = element('div', 'list', { tabindex: -1 });
  const dialog = element('dialog', 'picker', {}, element('header', '', {}, search, close), found);
  dialog.ariaLabel = title || uiTexts.search;
  // On a touch screen the keyboard covers the list.
  (isSearch || matchMedia('(hover: hover)').matches ? search : found).autofocus = true;

  /** The places of the options that are found. */
  let places: number[] = [];
  // Replaced on each search. The row keys call it through a closure, so they reach the current
  // rows and not those of an earlier search.
  let lineAt: (index: number) => HTMLElement | undefined = () => undefined;
  const keys = new RowKeys(found, {
    count: () => places.length,
    rowAt: (index) => lineAt(index),
    nameAt: (index) => options[places[index]].text,
  });
  // With places [4, 9] found, the second row has value 9, its place among all options, and
  // data-index 1, its position on the list.
  const choice = (place: number, index: number) => {
    const attributes = { type: 'button', value: place, tabindex: -1, 'data-index': index };
    const line = element('button', 'item', attributes, options[place].text);
    if (place === current) line.ariaCurrent = 'true';
    return line;
  };
  const show = () => {
    places = placesFound(search.value, options);
    lineAt = fillInBlocks(
      found,
      places.map((place, index) => ({ heading: false, make: () => choice(place, index) })),
    );
    if (places.length === 0) found.append(element('p', 'empty', {}, uiTexts.nothingFound));
    found.scrollTop = 0;
    keys.enterAt(0);
  };

  show();
  search.addEventListener('input', show);
  search.addEventListener('keydown', (event) => {
    if (event.key !== 'Enter' && event.key !== 'ArrowDown') return;
    event.preventDefault();
    // Enter takes the first row found and does nothing when there is none.
    if (event.key === 'Enter') lineAt(0)?.click();
    else lineAt(search.value ? 0 : Math.max(0, current))?.focus();
  });
  dialog.addEventListener('click', (event) => {
    // The dialog itself is the target only where no child was hit, as on the backdrop.
    if (event.target === dialog) dialog.close('');
  });
  const answer = openDialog(dialog);
  // Without a search text, the code takes a row's index to be the option's place. A current of -1
  // enters at the first row.
  if (!typed) keys.enterAt(Math.max(0, current));
  if (!typed) lineAt(current)?.scrollIntoView({ block: 'center' });
  const chosen = await answer;
  // The empty answer is tested first, because Number('') is 0 and would choose the first option.
  return chosen === '' ? undefined : Number(chosen);
}
