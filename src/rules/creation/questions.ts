import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Pouvoir } from '../../model/pouvoir';
import type { Store } from '../../platform/store';
import { Sorts } from '../../store/power-lists';
import { entriesOf, transListe } from '../../text/id-lists';
import type { Language } from '../../text/language';
import { intPar } from '../../text/parameters';
import { premLetMaj } from '../../text/vocabulary';
import { spellLists } from '../spells/class-spells';
import { byText, type Choice, choicesOf } from '../texts/choices';
import type { Named } from '../texts/names';

/** What a trait of a new character leaves open, and the field of the form that it is answered in. */
export interface Question<F extends keyof NouveauPerso> {
  trait: number;
  itemId: string;
  label: string;
  /** The answers, which may depend on the character. */
  among: (character: NouveauPerso) => readonly Named[];
  /** Answers are shown by what their names hold in brackets. */
  inBrackets?: true;
  /** Where the wizard's record keeps the answer. */
  field: F;
}

/** Records by what their names hold in brackets: "Craft (alchemy)" as "Alchemy". */
export function choicesInBrackets(records: readonly Named[], language: Language): Choice[] {
  const choices = choicesOf(records, language);
  return byText(choices.map(({ text, value }) => ({ text: premLetMaj(intPar(text)), value })));
}

export function answersTo<F extends keyof NouveauPerso>(
  { among, inBrackets }: Question<F>,
  character: NouveauPerso,
  language: Language,
): Choice[] {
  return (inBrackets ? choicesInBrackets : choicesOf)(among(character), language);
}

/** The records of an id list, in which "54-62," stands for all of these. */
export const those = <T extends Named>(ids: string, store: Store<T>): T[] =>
  entriesOf(transListe(ids))
    .map((id) => store.getById(Number(id) as T['id']))
    .filter((record) => record !== undefined);

/** The lists whose low spells traits give. */
const commonLists = spellLists('Ens Pre Bar Sor Dru Inq Con');

/** The spells up to a level on some of the lists. */
export function spellsUpTo(level: number, lists = commonLists): Pouvoir[] {
  return Sorts.records.filter((spell) => lists.some((list) => (spell[list] ?? Number.POSITIVE_INFINITY) <= level));
}
