/**
 * Texts are kept in entity form: accented letters, typographic quotes, the minus sign and the apostrophe are
 * written as named entities. Stored texts write "Û" without the semicolon.
 */

const LETTERS: Record<string, string> = {
  é: '&eacute;',
  è: '&egrave;',
  â: '&acirc;',
  Â: '&Acirc;',
  à: '&agrave;',
  À: '&Agrave;',
  ç: '&ccedil;',
  Ç: '&Ccedil;',
  É: '&Eacute;',
  ê: '&ecirc;',
  Ê: '&Ecirc;',
  È: '&Egrave;',
  ë: '&euml;',
  Ë: '&Euml;',
  î: '&icirc;',
  Î: '&Icirc;',
  ô: '&ocirc;',
  Ô: '&Ocirc;',
  ö: '&ouml;',
  Ö: '&Ouml;',
  œ: '&oelig;',
  Œ: '&OElig;',
  û: '&ucirc;',
  Û: '&Ucirc',
  ù: '&ugrave;',
  ï: '&iuml;',
};

const MINUS = '\u2212';
const LEFT_QUOTE = '\u2018';
const RIGHT_QUOTE = '\u2019';

const CHARACTERS: Record<string, string> = {
  ...LETTERS,
  [MINUS]: '&minus;',
  [LEFT_QUOTE]: '&lsquo;',
  [RIGHT_QUOTE]: '&rsquo;',
  "'": '&apos;',
};

const SIGNS_BACK: Record<string, string> = { '&minus;': MINUS, '&rsquo;': "'", '&apos;': "'", '&#145;': "'" };

const LIGATURES: Record<string, string> = { œ: 'oe', Œ: 'Oe' };

/** The text in entity form. */
export const chgtCharHtml = replacer(CHARACTERS);

/** The text as the user types it, for a form. */
export const chgtCharHtmlRev = replacer({ ...entitiesOf((letter) => letter), ...SIGNS_BACK });

/** The text in plain letters, for sorting and comparing. */
export const chgtCharHtmlNorm = replacer({ ...entitiesOf(plainLetter), ...SIGNS_BACK });

/** Accented letters as entities, every other sign as it is. */
export const letterEntities = replacer(LETTERS);

/** Letters without their accents: labels are sorted and words compared by them. */
export const withoutAccents = (text: string): string => chgtCharHtmlNorm(letterEntities(text));

/** Typed text for use inside HTML: markup shows as text, entities stay. */
export const safeText = replacer({ '<': '&lt;', '>': '&gt;', '"': '&quot;' });

type Written<T> = T extends null | undefined ? T : string;

function replacer(table: Readonly<Record<string, string>>) {
  const searched = new RegExp(Object.keys(table).join('|'), 'g');
  const replacement = (found: string) => table[found];
  // Most texts have nothing to replace, and a search tells that sooner.
  const replaced = (text: string) => (text.search(searched) < 0 ? text : text.replace(searched, replacement));
  return <T extends string | number | null | undefined>(value: T): Written<T> =>
    (value === undefined || value === null ? value : replaced(String(value))) as Written<T>;
}

function entitiesOf(replacement: (letter: string) => string): Record<string, string> {
  return Object.fromEntries(Object.entries(LETTERS).map(([letter, entity]) => [entity, replacement(letter)]));
}

function plainLetter(letter: string): string {
  return LIGATURES[letter] ?? letter.normalize('NFD')[0];
}
