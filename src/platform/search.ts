/** How every list is searched. */

const ligatures: Readonly<Record<string, string>> = { œ: 'oe', æ: 'ae', ß: 'ss' };

/** A text as it is compared: without capitals, accents, ligatures and apostrophes, so that "oeil d’epee" is "Œil d'Épée". */
export const folded = (text: string): string =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\p{M}'’‘ʼ`´]/gu, '')
    .replace(/[œæß]/g, (letter) => ligatures[letter]);

/** Tells whether a name holds each typed word, in any order: "light crossbow" finds "Crossbow, Light". */
export function searchFor(typed: string): (name: string) => boolean {
  const words = folded(typed).match(/[^\s,()[\]-]+/g);
  if (!words) return () => true;
  return (name) => {
    const plain = folded(name);
    return words.every((word) => plain.includes(word));
  };
}
