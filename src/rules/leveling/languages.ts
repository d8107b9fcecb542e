/** Languages come with ranks in Linguistics, with Intelligence and with some powers. */

import type { Langue } from '../../model/pick-list-entries';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { folded } from '../../platform/search';
import { Langues } from '../../store/origins';
import { chgtCharHtmlRev } from '../../text/entities';
import { compteIdListe, isPouIn, isPouInOu } from '../../text/id-lists';
import { contextOf } from '../character-context';
import { isFaithKnown } from '../texts/known-names';
import { shownName } from '../texts/names';
import type { NewLevel } from './new-level';
import { spokenLanguages } from './spoken-languages';

const TWO_A_RANK = '116,7254,'; // Gift of Tongues, Gifted Linguist
const BONUS_LANGUAGE = 4202;
const FURTHER_LANGUAGE = 8086; // Untold: 8086
const GUILEFUL_POLYGLOT = 6680;

/** Two languages once the character has both the talent and a rank in Linguistics. */
function ofTalent({ character, record }: NewLevel): number {
  const ranksBefore = character?.linguistique_DM ?? 0;
  const hasRanks = ranksBefore + record.linguistique_DM > 0;
  const isNew = isPouIn(record.pouvoirs_de_classe_fin, GUILEFUL_POLYGLOT);
  const hadBoth = !isNew && ranksBefore > 0;
  return hasRanks && !hadBoth && (isNew || isPouIn(character?.pouvoirs_du_perso, GUILEFUL_POLYGLOT)) ? 2 : 0;
}

/** How many languages the level brings. */
export function languagesToLearn(level: NewLevel): number {
  const { character, record } = level;
  const { linguistique_DM, nblangue_sup, pouvoirs_de_classe_fin } = record;
  const aRank = isPouInOu((character ?? record).traits_raciaux, TWO_A_RANK) ? 2 : 1;
  const ofFeatures = [BONUS_LANGUAGE, FURTHER_LANGUAGE].filter((power) => isPouIn(pouvoirs_de_classe_fin, power));
  return linguistique_DM * aRank + nblangue_sup + ofFeatures.length + ofTalent(level);
}

const typedNames = ({ record }: NewLevel) => record.langues_sup2.split(', ').filter(Boolean);

export function languagesLeft(level: NewLevel): number {
  return languagesToLearn(level) - compteIdListe(level.record.langues2) - typedNames(level).length;
}

/** The languages of this level by their names, '' for none. */
export function languagesChosen({ record, language }: NewLevel): string {
  const { langues2, langues_sup2 } = record;
  return langues2 + langues_sup2 && spokenLanguages({ langues: langues2, langues_sup: langues_sup2 }, language);
}

/** Those that the character speaks without this level. */
export function languagesBefore({ character, record, language }: NewLevel): string {
  if (!character) return spokenLanguages(record, language);
  calculating(contextOf(character), () => recompute(character, 'langues_parlees_stxt'));
  return chgtCharHtmlRev(character.langues_parlees_stxt);
}

function isKnown(level: NewLevel, name: string): boolean {
  const names = `${languagesBefore(level)}, ${languagesChosen(level)}`.split(',').map((known) => folded(known.trim()));
  return names.includes(folded(name));
}

/** Learns a language of the catalogue, or one by its name. A text says why it cannot be learnt, in English. */
export function learnLanguage(level: NewLevel, given: Langue | string): string | undefined {
  const { record, language } = level;
  const learnt = typeof given === 'string' ? (Langues.getById(isFaithKnown(given, 'langue')) ?? given) : given;
  const name = typeof learnt === 'string' ? learnt : chgtCharHtmlRev(shownName(learnt, language));
  if (languagesLeft(level) <= 0) return 'No more language to learn';
  if (typeof learnt === 'string' && name.includes(',')) return 'The name of a language cannot contain any comma';
  if (isKnown(level, name)) return 'Your character already knows this language';
  if (typeof learnt === 'string') record.langues_sup2 = [...typedNames(level), learnt].join(', ');
  else record.langues2 += `${learnt.id},`;
  return undefined;
}
