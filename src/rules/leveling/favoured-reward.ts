/**
 * What a level in a favoured class brings: a hit point, a skill point, or the option of a race. Half-elves and half-orcs
 * choose from the options of three races.
 */

import { classIds } from '../../model/ids/classes';
import { raceIds } from '../../model/ids/races';
import { isPouIn } from '../../text/id-lists';
import { findNivCla, findNLSCla } from '../levels/class-levels';
import { createOptCode, isAddSortCode, predOptCode, racesOfParts } from '../levels/favoured-class';
import { maxNivSorts } from '../spells/spells-per-day';
import { isPossibleOpt, predOptText } from './favoured-class-texts';
import { lacksThings } from './favoured-things';
import type { NewLevel } from './new-level';

export const rewards = ['pv', 'pc', 'option', 'option2', 'option3'] as const;
export type Reward = (typeof rewards)[number];

/** Which option a reward is, from 1; 0 for a point. */
const optionNumber = (reward: Reward) => Math.max(0, rewards.indexOf(reward) - 1);

/** The race whose option a reward is. */
export function raceOfReward({ race }: NewLevel, reward: Reward): number {
  return racesOfParts[race]?.[optionNumber(reward) - 1] ?? race;
}

export function hasSeveralOptions({ race }: NewLevel): boolean {
  return racesOfParts[race] !== undefined;
}

export function optionText({ record, race, language }: NewLevel): string {
  return predOptText(record.classe, race, language);
}

/** The option to know one more spell is for one below the highest level. A book has all cantrips from the start. */
function lacksSpells({ character, classe }: NewLevel, raceId: number): boolean {
  if (!classe?.grimoire || !isAddSortCode(classe.id, raceId)) return false;
  return maxNivSorts(findNLSCla(character, classe.id) + 1, classe.type_nb_sorts_jour) <= 1;
}

/** Whether the character can take a reward: not every race has an option for each class. */
export function isOffered(level: NewLevel, reward: Reward): boolean {
  const number = optionNumber(reward);
  if (number === 0) return true;
  const { character, race, record } = level;
  const isLater = race === raceIds.gnome && record.classe === classIds.monk && findNivCla(character, classIds.monk) < 5;
  const optionRace = raceOfReward(level, reward);
  if (isLater || lacksThings(level, optionRace) || lacksSpells(level, optionRace)) return false;
  return isPouIn(isPossibleOpt(optionText(level), race), number);
}

const FINDING_HALEEN = 6777;

/** Whether a trait adds a point of either kind to the reward. */
export function hasFurtherPoint({ character, record }: NewLevel): boolean {
  const firstClass = character ? character.classe1 : record.classe;
  return firstClass === record.classe && isPouIn(character?.pouvoirs_du_perso_base ?? record.traits, FINDING_HALEEN);
}

type Slot = 1 | 2;

/** Which of the two favoured classes the level is taken in. */
function favouredSlot({ favouredClasses, record }: NewLevel): Slot {
  return favouredClasses[0] === record.classe ? 1 : 2;
}

function codeBefore({ character, race, favouredClasses }: NewLevel, slot: Slot): string {
  return character?.[`bonspe_pred${slot}`] || createOptCode(favouredClasses[slot - 1], race);
}

export interface Taken {
  reward: Reward;
  /** What an option was taken for. */
  things?: readonly number[];
  furtherPoint?: 'pv' | 'pc';
}

/** Writes the reward. One that is not offered, as a choice remembered from another class, is a hit point. */
export function takeReward(level: NewLevel, { reward, things = [], furtherPoint }: Taken): void {
  const { record, race } = level;
  const slot = favouredSlot(level);
  const taken = isOffered(level, reward) ? reward : 'pv';
  const points = [taken, furtherPoint];
  record[`bonpv_pred${slot}`] = points.filter((point) => point === 'pv').length;
  record[`bonpc_pred${slot}`] = points.filter((point) => point === 'pc').length;
  const option = optionNumber(taken);
  record[`bonspe_pred${slot}`] =
    option === 0 ? '' : predOptCode(codeBefore(level, slot), record.classe, race, option, things[0], things[1]);
}

/** Whether the reward of this level was the option to know one more spell. */
export function addsSpell(level: NewLevel): boolean {
  const { record, race } = level;
  const slot = favouredSlot(level);
  const code = record[`bonspe_pred${slot}`];
  if (code === '' || !level.favouredClasses.includes(record.classe)) return false;
  const before = codeBefore(level, slot).split('/');
  const part = code.split('/').findIndex((counter, place) => counter !== before[place]);
  return part >= 0 && isAddSortCode(record.classe, racesOfParts[race]?.[part] ?? race);
}
