import { fillInBlocks } from './blocks';
import { openDialog } from './dialog';
import { element, folded, glyph } from './element';
import type { Option } from './options';
import { uiTexts } from './texts';

/** Lets the user choose from a long list with a search field. Gives the option's place, or undefined. */
export async function pickFromList(
  title: string,
  options: readonly Option[],
  current: number,
): Promise<number | undefined> {
  const search = element('input', 'input', {
    type: 'search',
    placeholder: title || uiTexts.search,
    autocomplete: 'off',
  });
  search.ariaLabel = uiTexts.search;
  const close = element('button', 'button', { type: 'button', value: '' }, glyph('close'));
  close.ariaLabel = uiTexts.close;
  const found = element('div', 'list', { tabindex: -1 });
  const dialog = element('dialog', 'picker', {}, element('header', '', {}, search, close), found);
  dialog.ariaLabel = title || uiTexts.search;
  // On a touch screen the keyboard would cover the list.
  (matchMedia('(hover: hover)').matches ? search : found).autofocus = true;

  const words = options.map((option) => folded(option.text));
  const choice = (place: number) => {
    const line = element('button', 'item', { type: 'button', value: place }, options[place]?.text);
    if (place === current) line.ariaCurrent = 'true';
    return line;
  };
  const show = () => {
    const wanted = folded(search.value.trim());
    const places = [...options.keys()].filter((place) => words[place]?.includes(wanted));
    const lineAt = fillInBlocks(
      found,
      places.map((place) => ({ heading: false, make: () => choice(place) })),
    );
    if (places.length === 0) found.append(element('p', 'empty', {}, uiTexts.nothingFound));
    found.scrollTop = 0;
    return lineAt;
  };

  const lineAt = show();
  search.addEventListener('input', show);
  search.addEventListener('keydown', (event) => {
    if (event.key !== 'Enter') return;
    event.preventDefault();
    found.querySelector<HTMLElement>('.item')?.click();
  });
  dialog.addEventListener('click', (event) => {
    if (event.target === dialog) dialog.close('');
  });
  const answer = openDialog(dialog);
  if (current >= 0) lineAt(current)?.scrollIntoView({ block: 'center' });
  const chosen = await answer;
  return chosen === '' ? undefined : Number(chosen);
}
