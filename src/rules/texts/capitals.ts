import { getLa } from '../../app/studied';
import { Dieux } from '../../store/origins';
import { transNumToRom } from '../../text/vocabulary';

/** Names in lower case keep the capitals of numerals, sizes and gods. */
const numerals = Array.from({ length: 20 }, (_, place) => transNumToRom(place + 1));
const sizes = 'Min TP P M G TG Gig C Tiny Dim S L H Huge Gar'.split(' ');

export function majGest(text: string): string {
  if (text === '') return '';
  const name = getLa() === 'francais' ? 'nom_FR' : 'nom_EN';
  const words = [...numerals, 'I', ...sizes, ...Dieux.records.map((god) => god[name])];
  const restored = words.reduce(
    (result, word) =>
      [' ', '</i>'].reduce((line, end) => line.replace(` ${word.toLowerCase()}${end}`, () => ` ${word}${end}`), result),
    `${text} `,
  );
  return restored.slice(0, -1);
}
