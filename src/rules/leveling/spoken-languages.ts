import type { Langue } from '../../model/pick-list-entries';
import { folded } from '../../platform/search';
import { Langues } from '../../store/origins';
import { Races } from '../../store/races';
import { chgtCharHtmlRev } from '../../text/entities';
import { effaceDoublons, entriesOf, isPouIn, sortString } from '../../text/id-lists';
import type { Language } from '../../text/language';
import { creatureRecord } from '../creature-records';
import { isFaithKnown } from '../texts/known-names';
import { idToName, orgStrOnAdd } from '../texts/names';

/** Languages of the catalogue as an id list, and others by name, joined by ", ". */
export interface Spoken {
  readonly langues: string;
  readonly langues_sup: string;
}

const FERAL = 4424;

/** What a race teaches its children, and adoptive parents theirs. The feral know no language. */
export function languagesOfRace(race: number, racialTraits: string, parents = 0): string {
  if (isPouIn(racialTraits, FERAL)) return '';
  return effaceDoublons((Races.getById(race)?.langues ?? '') + (creatureRecord(parents)?.langues ?? ''));
}

/** What there is to learn for someone who knows some languages of the catalogue. */
export const languagesBeside = (known: string): Langue[] =>
  Langues.where(({ id, nom_lic }) => !nom_lic && !isPouIn(known, id));

/** The languages of the race alone, in the order of the alphabet. */
export function firstLanguages(langues: string, language: Language): string {
  return chgtCharHtmlRev(orgStrOnAdd(Langues, langues, language));
}

export function spokenLanguages({ langues, langues_sup }: Spoken, language: Language): string {
  const known = entriesOf(langues).length > 0 ? idToName(langues, Langues, language) : '';
  return chgtCharHtmlRev(sortString([known, langues_sup].filter(Boolean).join(', '))) || '-';
}

/** Adds the language typed, or the one picked where none is typed. A text says why it cannot be learnt. */
export function learnLanguage({ langues, langues_sup }: Spoken, typed: string, picked: number): Spoken | string {
  const alreadyKnown = 'Your character already knows this language';
  const learnt = typed === '' ? picked : isFaithKnown(typed, 'langue');
  if (learnt) return isPouIn(langues, learnt) ? alreadyKnown : { langues: `${langues}${learnt},`, langues_sup };
  if (typed.includes(',')) return 'The name of a language cannot contain any comma';
  if (langues_sup.split(', ').some((name) => folded(name) === folded(typed))) return alreadyKnown;
  return { langues, langues_sup: langues_sup === '' ? typed : `${langues_sup}, ${typed}` };
}
