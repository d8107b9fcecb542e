import { frenchAppMessages } from '../data/french/app-messages';
import { frenchTexts } from '../data/french/texts';
import { chgtCharHtmlNorm, chgtCharHtmlRev, letterEntities } from '../text/entities';
import type { Language } from '../text/language';

/** English texts are their own keys; a key that stands in both lists has the French of the first. */
let french: Map<string, string> | undefined;

function dictionary(): Map<string, string> {
  if (!french) {
    french = new Map();
    for (const [key, value] of [...frenchTexts, ...frenchAppMessages]) {
      if (!french.has(key)) french.set(key, letterEntities(value));
    }
  }
  return french;
}

export function traduct(text: string, language: Language): string {
  return language === 'francais' ? (dictionary().get(text) ?? text) : text;
}

/** A text of the app in the language wanted, as HTML. */
export function getTextLangue(text: string, language: Language): string {
  return traduct(text, language);
}

/** The same without accents, for sorting and comparing. */
export function getTextLangue2(text: string, language: Language): string {
  return chgtCharHtmlNorm(getTextLangue(text, language));
}

/** Texts joined by ", ", each translated and after a ", " of its own, so that they go on from another list. */
export function getTextLangueListe(texts: string, language: Language): string {
  return texts === ''
    ? ''
    : texts
        .split(', ')
        .map((text) => `, ${getTextLangue(text, language)}`)
        .join('');
}

const messages = new Map(frenchAppMessages);

/**
 * A text in the language wanted, in letters: for labels, options, titles and buttons. The app's own words come first:
 * "More" raises a number here, and is the name of a menu elsewhere.
 */
export function labelText(text: string, language: Language): string {
  const message = language === 'francais' ? messages.get(text) : undefined;
  return message ?? chgtCharHtmlRev(getTextLangue(text, language));
}
