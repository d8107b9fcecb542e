import { frenchAppMessages } from '../data/french/app-messages';
import { frenchAToD } from '../data/french/keys-a-to-d';
import { frenchEToP } from '../data/french/keys-e-to-p';
import { frenchQToYAndOthers } from '../data/french/keys-q-to-y-and-others';
import { chgtCharHtmlNorm, chgtCharHtmlRev, letterEntities } from '../text/entities';

/** English texts are their own keys; the first entry of a key that stands twice counts. */
let french: Map<string, string> | undefined;

function frenchTexts(): Map<string, string> {
  if (!french) {
    french = new Map();
    for (const [key, value] of [...frenchAToD, ...frenchEToP, ...frenchQToYAndOthers, ...frenchAppMessages]) {
      if (!french.has(key)) french.set(key, letterEntities(value));
    }
  }
  return french;
}

export function traduct(text: string, language: string): string {
  return language === 'francais' ? (frenchTexts().get(text) ?? text) : text;
}

/** A text of the app in the language wanted, as HTML. */
export function getTextLangue(text: string, language: string): string {
  return traduct(text, language);
}

/** The same without accents, for sorting and comparing. */
export function getTextLangue2(text: string, language: string): string {
  return chgtCharHtmlNorm(getTextLangue(text, language));
}

const messages = new Map(frenchAppMessages);

/**
 * A text in the language wanted, in letters: for labels, options, titles and buttons. The app's own words come first:
 * "More" raises a number here, and is the name of a menu elsewhere.
 */
export function labelText(text: string, language: string): string {
  const message = language === 'francais' ? messages.get(text) : undefined;
  return message ?? chgtCharHtmlRev(getTextLangue(text, language));
}
