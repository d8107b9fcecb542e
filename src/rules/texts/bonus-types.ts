import { letterEntities, withoutAccents } from '../../text/entities';
import { bilingual, type Language } from '../../text/language';

/** Types of bonuses as texts name them: in English, in French, and with other words. */
const types: readonly (readonly [english: string, french: string, ...others: string[]])[] = [
  ['alchemical', 'alchimique'],
  ['circumstance', 'circonstance', 'circonstances'],
  ['competence', 'compétence', 'aptitude'],
  ['deflection', 'parade'],
  ['dodge', 'esquive'],
  ['enhancement', 'altération'],
  ['insight', 'intuition'],
  ['luck', 'chance'],
  ['morale', 'moral'],
  ['profane', 'malfaisance'],
  ['resistance', 'résistance'],
  ['sacred', 'sacré'],
  ['shield', 'bouclier'],
  ['other', 'autres', 'autre', 'others'],
];

const typeOfWord = new Map(types.flatMap((words) => words.map((word) => [withoutAccents(word), words[0]])));

/** The English name of a type, by which bonuses in either language are compared. */
export function typeNamed(word: string): string {
  return typeOfWord.get(withoutAccents(word)) ?? withoutAccents(word);
}

export function typeIn(type: string, language: Language): string {
  const french = types.find(([english]) => english === type)?.[1] ?? type;
  return bilingual([type, letterEntities(french)], language);
}

const inParentheses = /\((\w+)\)/g;

/** An English text with its types in French: "+2 (morale)" as "+2 (moral)". */
export function withFrenchTypes(text: string): string {
  return text.replace(inParentheses, (_, type) => `(${typeIn(type, 'francais')})`);
}
