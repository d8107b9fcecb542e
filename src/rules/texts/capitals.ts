/*
 * Restores capitals in a lower-cased text by looking for each known word after a blank and before
 * a blank or a closing italic tag.
 */
import { Dieux } from '../../store/origins';
import { type Language, languageSuffix } from '../../text/language';
import { range } from '../../text/sequences';
import { transNumToRom } from '../../text/vocabulary';

/** Names in lower case keep the capitals of numerals, sizes and gods. */
const numerals = range(1, 20).map((number) => transNumToRom(number));
const sizes = 'Min TP P M G TG Gig C Tiny Dim S L H Huge Gar'.split(' ');

export function majGest(text: string, language: Language): string {
  if (text === '') return '';
  const name = `nom_${languageSuffix(language)}` as const;
  const capitalised = [...numerals, 'I', ...sizes, ...Dieux.records.map((god) => god[name])];
  // The added blank lets the last word match and is cut off again at the end. Each replacement
  // changes only the first match.
  const restored = capitalised.reduce(
    (result, word) =>
      [' ', '</i>'].reduce((line, end) => line.replace(` ${word.toLowerCase()}${end}`, () => ` ${word}${end}`), result),
    `${text} `,
  );
  return restored.slice(0, -1);
}
