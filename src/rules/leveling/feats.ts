/** The feats of a level: one at each odd level, and a further one for the first level of some races. */

import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { compteIdListe, compteNbItePou, isPouIn } from '../../text/id-lists';
import { idSet } from '../id-sets';
import { powersIn } from '../powers-in';
import { meets } from '../prerequisites';
import type { NewLevel } from './new-level';

const BONUS_FEAT = 73;

const timesGained = ({ record }: NewLevel, talent: number) => compteNbItePou(record.talents, talent);

/** Those of the level, and those that come with the talents of Extra Rogue Talent. */
export function featsToPick(level: NewLevel): number {
  const { number, record } = level;
  const ofTalents = timesGained(level, powerIds.combatTrick) + timesGained(level, powerIds.feat);
  if (number % 2 === 0) return ofTalents;
  return (record.creation && isPouIn(record.traits_raciaux, BONUS_FEAT) ? 2 : 1) + ofTalents;
}

export function featsLeft(level: NewLevel): number {
  return featsToPick(level) - compteIdListe(level.record.dons);
}

/** Which powers the character can take: new ones, and those that add up. `checked` asks for the requirements, too. */
export function canTake(level: NewLevel, checked: boolean): (power: Pouvoir) => boolean {
  const had = idSet(level.powers);
  const who = level.applicant(level.record.dons);
  return (power) => (power.se_cumule || !had.has(power.id)) && (!checked || meets(who, power.conditions, power));
}

/** The same for the feats of the level. The last ones are combat feats where Combat Trick has brought them. */
export function canPick(level: NewLevel, checked: boolean): (power: Pouvoir) => boolean {
  const isOpen = canTake(level, checked);
  const combatFeats = powersIn(level.record.dons).filter((feat) => feat.don_de_combat).length;
  const owed = timesGained(level, powerIds.combatTrick) - combatFeats;
  const isForCombat = owed > 0 && featsLeft(level) <= owed;
  return (power) => isOpen(power) && (power.don_de_combat || !isForCombat);
}

/** The feats that the character has without those of this level. */
export function featsBefore({ character, record }: NewLevel): string {
  return (character?.dons ?? '') + record.pouvoirs_de_classe_fin + record.dons_sup;
}
