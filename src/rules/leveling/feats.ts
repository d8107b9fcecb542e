/** The feats of a level: one at each odd level, and a further one for the first level of some races. */

import type { Pouvoir } from '../../model/pouvoir';
import { compteIdListe, isPouIn } from '../../text/id-lists';
import { idSet } from '../id-sets';
import { Applicant, meets } from '../prerequisites';
import type { NewLevel } from './new-level';

const BONUS_FEAT = 73;

export function featsToPick({ number, record }: NewLevel): number {
  if (number % 2 === 0) return 0;
  return record.creation && isPouIn(record.traits_raciaux, BONUS_FEAT) ? 2 : 1;
}

export function featsLeft(level: NewLevel): number {
  return featsToPick(level) - compteIdListe(level.record.dons);
}

/** Which powers the character can take: new ones, and those that add up. `checked` asks for the requirements, too. */
export function canTake(level: NewLevel, checked: boolean): (power: Pouvoir) => boolean {
  const { character, record } = level;
  const had = idSet(level.powers);
  const who = new Applicant(character, record, record.dons);
  return (power) => (power.se_cumule || !had.has(power.id)) && (!checked || meets(who, power.conditions, power));
}

/** The feats that the character has without those of this level. */
export function featsBefore({ character, record }: NewLevel): string {
  return (character?.dons ?? '') + record.pouvoirs_de_classe_fin + record.dons_sup;
}
