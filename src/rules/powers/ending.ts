/** Powers that were switched on end: by themselves, by a rest or when the player ends them. */

import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import { creatureSlots } from '../../model/tables/creature-slots';
import { getVarPou } from '../../text/active-powers';
import { entriesOf, listOf } from '../../text/id-lists';
import { isInt } from '../../text/numbers';
import { afterRounds } from '../../text/rounds';
import { changeRecalcPerso } from '../slots/requests';
import { contextNamed, ownerOf } from '../slots/slots';
import { bonusRecord } from '../tables/bonus-records';
import { endLifeLink, ofEidolon } from './life-link';
import { changesShape } from './power-lists';

/**
 * What goes with a power that ends, in the slot with this prefix: the shape that it gave, and the damage that its
 * temporary hit points had taken. What the power reached is worked out again.
 */
export function endPower(perso: Perso, prefix: string, entry: string): void {
  const power = Number(getVarPou(entry, 'id'));
  const owner = ownerOf(perso, prefix);
  const c = contextNamed(perso, prefix);
  if (!owner) return;
  if (changesShape(entry)) {
    owner[`${prefix}sort_metamorphose`] = 0;
    owner[`${prefix}creature_metamorphosee`] = 0;
  }
  const hitPoints = Number((c && bonusRecord(c, power)?.PV_temp) || 0);
  const damage = `${prefix}pv_temp_deg`;
  if (hitPoints > 0) owner[damage] = Math.max(0, Number(owner[damage]) - hitPoints);
  if (power === powerIds.lifeLink && prefix === ofEidolon) endLifeLink(perso, Number(getVarPou(entry, 'var')));
  changeRecalcPerso(perso, prefix, 'pouAct,', power);
}

/** Ends those powers of a slot for which the test holds. */
export function endPowers(perso: Perso, prefix: string, ends: (entry: string) => boolean): void {
  const owner = ownerOf(perso, prefix);
  if (!owner) return;
  const field = `${prefix}pouvoirs_actives`;
  const entries = entriesOf(String(owner[field]));
  const ended = new Set(entries.filter(ends));
  for (const entry of ended) endPower(perso, prefix, entry);
  owner[field] = listOf(entries.filter((entry) => !ended.has(entry)));
}

/** The entries after some rounds, with what has ended cleaned up. */
function passRounds(
  perso: Perso,
  prefix: string,
  entries: readonly string[],
  roundsOf: (entry: string) => number,
): string {
  const left = entries.map((entry) => {
    const rounds = roundsOf(entry);
    const after = rounds === 0 ? entry : afterRounds(entry, rounds);
    if (after === undefined) endPower(perso, prefix, entry);
    return after;
  });
  return listOf(left.filter((entry) => entry !== undefined));
}

/**
 * Time passes out of combat, for the character and all allies. Tells whether the sheet has to be worked out again:
 * what a player types counts only as a whole number above 0.
 */
export function tpsQuiPasse(perso: Perso, rounds: string | number): boolean {
  if (!isInt(rounds) || Number(rounds) <= 0) return false;
  for (const { prefix } of creatureSlots) {
    const owner = ownerOf(perso, prefix);
    if (!owner) continue;
    const field = `${prefix}pouvoirs_actives`;
    owner[field] = passRounds(perso, prefix, entriesOf(String(owner[field])), () => Number(rounds));
  }
  return true;
}

/**
 * The entries after the initiative count has gone from one value to another; past the end of a round when it rises.
 * Each power loses its round at the count at which it was switched on.
 */
export function enleveUnRoundPouAvecInit(perso: Perso, from: number, to: number, list: string, prefix: string): string {
  const isPassed = (count: number) => (to < from ? to <= count && count < from : count < from || count >= to);
  const roundsOf = (entry: string) => (isPassed(Number(getVarPou(entry, 'init'))) ? 1 : 0);
  return passRounds(perso, prefix, entriesOf(list), roundsOf);
}
