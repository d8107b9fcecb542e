/** How every list is searched. */

const ligatures: Readonly<Record<string, string>> = { œ: 'oe', æ: 'ae', ß: 'ss' };

/** A text as it is compared: without capitals, accents, ligatures and apostrophes, so that "oeil d’epee" is "Œil d'Épée". */
export const folded = (text: string): string =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\p{M}'’‘ʼ`´]/gu, '')
    .replace(/[œæß]/g, (letter) => ligatures[letter]);

/** The names are American: "mage armour" finds Mage Armor. */
const plainly = (text: string): string =>
  folded(text)
    .replace(/(?<=arm|col|fav|hon|splend|vap|vig)ou/g, 'o')
    .replace(/man(?:oe|e)uv(?:re?|er?)?/g, 'maneuv')
    .replaceAll('dgem', 'dgm')
    .replaceAll('defenc', 'defens')
    .replaceAll('grey', 'gray')
    .replace(/(?<=\p{L}{2}[^s][iy])z/gu, 's');

const pluralEnding = /(?<=\p{L}{3})(?:es|s|x)$/u;

/** Catalogues name one arrow, and players ask for arrows. */
const stemsOf = (typed: string): string[] =>
  (plainly(typed).match(/[^\s,()[\]-]+/g) ?? []).map((word) => word.replace(pluralEnding, ''));

/** Tells whether a name holds each typed word, in any order: "light crossbow" finds "Crossbow, Light". */
export function searchFor(typed: string): (name: string) => boolean {
  const stems = stemsOf(typed);
  if (stems.length === 0) return () => true;
  return (name) => {
    const spellings = `${folded(name)} ${plainly(name)}`;
    return stems.every((stem) => spellings.includes(stem));
  };
}

export interface Findable {
  text: string;
  /** What it is, where the name does not say so: "Leather" is found as "leather armor" too. */
  kind?: string;
}

/** The places of what is found. Names that begin with a typed word come first, what is found only by its kind last. */
export function placesFound(typed: string, entries: readonly Findable[]): number[] {
  const stems = stemsOf(typed);
  if (stems.length === 0) return [...entries.keys()];
  const isWanted = searchFor(typed);
  const [beginning, holding, ofTheKind]: number[][] = [[], [], []];
  for (const [place, { text, kind = '' }] of entries.entries()) {
    if (!isWanted(`${text} ${kind}`)) continue;
    const plain = plainly(text);
    if (stems.some((stem) => plain.startsWith(stem))) beginning.push(place);
    else (isWanted(text) ? holding : ofTheKind).push(place);
  }
  return [...beginning, ...holding, ...ofTheKind];
}
