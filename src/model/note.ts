import { alwaysComputed, text } from '../platform/fields';
import { recordType } from '../platform/record';

/** A note or a legend of a character. */
export const Note = recordType('Note', {
  titre: text(),
  texte: text(),
  /** The beginning of the text, for the list. */
  intro: alwaysComputed(text()),
  type: text<'note' | 'legende'>('note'),
  persoId: text(),
});
export type Note = InstanceType<typeof Note>;

const lineBreak = '</br>';
const introLength = 30;

Note.alwaysRules({
  intro: ({ texte }) => {
    const firstLineEnd = texte.indexOf(lineBreak);
    const isCutShort = firstLineEnd >= 0 && firstLineEnd < introLength;
    return isCutShort ? `<i>${texte.slice(0, firstLineEnd)}` : `<i>${texte.slice(0, introLength)}...</i>`;
  },
});
