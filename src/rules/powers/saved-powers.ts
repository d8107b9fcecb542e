/** Sets of powers that a player saved, to be switched on together. */

import type { Perso } from '../../model/perso';
import { Pouvoirs } from '../../store/powers';
import { getVarPou } from '../../text/active-powers';
import { entriesOf, listOf } from '../../text/id-lists';
import { changeRecalcPerso } from '../slots/requests';
import { endPower } from './ending';
import { changesShape, effaceMetaPowa } from './power-lists';

export const idOf = (entry: string) => Number(getVarPou(entry, 'id'));
const powerOf = (entry: string) => Pouvoirs.getById(idOf(entry));
const initiativeOf = (entry: string) => Number(getVarPou(entry, 'init'));

/**
 * The powers with one change of shape at most, which then stands first: of two, the one that takes effect later in
 * the round that began at this count.
 */
export function filterPouLatMeta(list: string, count: number): string {
  const kept = entriesOf(list)
    .filter(changesShape)
    .reduce((kept: string[], entry) => {
      const [initiative, last] = [initiativeOf(entry), initiativeOf(kept[0] ?? '')];
      const isLater = kept.length === 0 || initiative < last || (last < count && initiative >= count);
      return isLater ? [entry] : kept;
    }, []);
  return listOf(kept) + effaceMetaPowa(list);
}

/** What a player does not choose to end. */
const staying = ['etat', 'affliction'];

/**
 * Replaces the powers switched on by a saved set. Conditions and afflictions stay as they are, and what is on already goes
 * on with the rounds that it has left.
 */
export function chgtPouActives(perso: Perso, current: string, saved: string): void {
  const before = entriesOf(current);
  const stays = (entry: string) => staying.includes(powerOf(entry)?.type ?? '');
  const isRunning = (entry: string) => (other: string) =>
    idOf(other) === idOf(entry) && getVarPou(other, 'var') === getVarPou(entry, 'var');
  const chosen = entriesOf(filterPouLatMeta(saved, perso.init_comb))
    .filter((entry) => !stays(entry))
    .map((entry) => before.find(isRunning(entry)) ?? entry);
  const after = [...chosen, ...before.filter(stays)];
  const ended = before.filter((entry) => !after.includes(entry));
  const started = after.filter((entry) => !before.includes(entry));
  for (const entry of ended) endPower(perso, '', entry);
  const shape = after.find(changesShape);
  perso.sort_metamorphose = shape ? idOf(shape) : 0;
  perso.creature_metamorphosee = shape ? Number(getVarPou(shape, 'var')) || 0 : 0;
  perso.pouvoirs_actives = listOf(after);
  for (const entry of started) changeRecalcPerso(perso, '', '', idOf(entry));
}
