import { uiTexts } from '../platform/ui';
import { safeText } from '../text/entities';
import { bilingual } from '../text/language';
import { labelText } from './language';
import { getLa } from './studied';

/** French sets a blank before these marks, and none of them begins a line. */
const blankBeforeMark = / (?=[:;?!])/g;

/** A text of the app in the language in use, in letters: for titles, labels, buttons and messages. */
export function t(english: string): string {
  return labelText(english, getLa()).replace(blankBeforeMark, '\u00a0');
}

/** What a player wrote, in letters: for titles and other places that take no HTML. */
export function inLetters(text: string): string {
  if (!text.includes('&')) return text;
  const shown = document.createElement('p');
  shown.innerHTML = safeText(text);
  return shown.textContent;
}

/** From now on the controls ask for their own words in the language in use. */
export function translateControls(): void {
  for (const [name, english] of Object.entries(uiTexts)) {
    Object.defineProperty(uiTexts, name, { get: () => t(english) });
  }
}

/** Tells the browser and its screen reader which language the page is in. */
export function showLanguage(): void {
  const language = bilingual(['en', 'fr'], getLa());
  // Setting it has the browser style the whole page anew, also when it stays the same.
  if (document.documentElement.lang !== language) document.documentElement.lang = language;
}
