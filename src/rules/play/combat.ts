/** A fight, round by round: for the character and for all its creatures. */

import type { Perso } from '../../model/perso';
import { creatureSlots } from '../../model/tables/creature-slots';
import { getVarPou } from '../../text/active-powers';
import { de } from '../../text/dice';
import { entriesOf, listOf } from '../../text/id-lists';
import { isInt } from '../../text/numbers';
import { NO_END } from '../../text/rounds';
import { endPowers, enleveUnRoundPouAvecInit, tpsQuiPasse } from '../powers/ending';
import { filterPouLatMeta } from '../powers/saved-powers';
import { startPower } from '../powers/starting';
import { ownerOf } from '../slots/slots';

export function startCombat(perso: Perso): void {
  perso.mode_combat_on = true;
  perso.init_comb = de('1d20') + perso.init_calc;
  perso.rd_comb = 1;
}

export function endCombat(perso: Perso): void {
  perso.mode_combat_on = false;
  dropWaiting(perso);
}

/** What waited for its initiative count never starts. */
export function dropWaiting(perso: Perso): void {
  for (const { prefix } of creatureSlots) setWaiting(perso, prefix, '');
}

const soon = 10;

/** Ends the powers that would not last much longer than the fight. */
export function endShortPowers(perso: Perso): void {
  const isShort = (entry: string) => {
    const rounds = Number(getVarPou(entry, 'nbr'));
    return rounds !== NO_END && rounds <= soon;
  };
  for (const { prefix } of creatureSlots) endPowers(perso, prefix, isShort);
}

/** The next turn of the character, at the same count. */
export function nextRound(perso: Perso): void {
  pass(perso, perso.init_comb, () => true);
}

/**
 * Some rounds pass, in a fight or between two. Tells whether the sheet has to be worked out again: what a player types
 * counts only as a whole number above 0.
 */
export function passTime(perso: Perso, typed: string | number): boolean {
  const rounds = Number(typed);
  if (!perso.mode_combat_on || !isInt(typed) || rounds <= 0) return tpsQuiPasse(perso, typed);
  // By the next turn all has started that waited for its count.
  nextRound(perso);
  tpsQuiPasse(perso, rounds - 1);
  perso.rd_comb += rounds - 1;
  return true;
}

/** The character acts at another count from now on. False when it is the same one: nothing happens then. */
export function delay(perso: Perso, count: number): boolean {
  const from = perso.init_comb;
  if (count === from) return false;
  pass(perso, count, (starts) => (count < from ? starts >= count : starts >= count || starts < from));
  return true;
}

/** Powers lose a round, and those that waited for a count up to now start. */
function pass(perso: Perso, count: number, hasCome: (count: number) => boolean): void {
  const from = perso.init_comb;
  for (const { prefix } of creatureSlots) {
    const owner = ownerOf(perso, prefix);
    if (!owner) continue;
    const active = `${prefix}pouvoirs_actives`;
    const waiting = entriesOf(String(owner[`${prefix}pouvoirs_actives_latents`]));
    const starting = waiting.filter((entry) => hasCome(Number(getVarPou(entry, 'init'))));
    owner[active] = enleveUnRoundPouAvecInit(perso, from, count, String(owner[active]), prefix);
    for (const entry of entriesOf(filterPouLatMeta(listOf(starting), from))) startPower(perso, prefix, entry);
    setWaiting(perso, prefix, listOf(waiting.filter((entry) => !starting.includes(entry))));
  }
  if (count >= from) perso.rd_comb += 1;
  perso.init_comb = count;
}

function setWaiting(perso: Perso, prefix: string, list: string): void {
  const owner = ownerOf(perso, prefix);
  if (owner) owner[`${prefix}pouvoirs_actives_latents`] = list;
}
