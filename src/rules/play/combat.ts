/** A fight, round by round: for the character and for all its creatures. */

import type { Perso } from '../../model/perso';
import { creatureSlots } from '../../model/tables/creature-slots';
import { getVarPou } from '../../text/active-powers';
import { de } from '../../text/dice';
import { entriesOf, listOf } from '../../text/id-lists';
import { NO_END } from '../../text/rounds';
import { endPowers, enleveUnRoundPouAvecInit } from '../powers/ending';
import { filterPouLatMeta } from '../powers/saved-powers';
import { startPower } from '../powers/starting';
import { ownerOf } from '../slots/slots';

export function startCombat(perso: Perso): void {
  perso.mode_combat_on = true;
  perso.init_comb = de('1d20') + perso.init_calc;
  perso.rd_comb = 1;
}

/** What waited for its initiative count never starts. */
export function endCombat(perso: Perso): void {
  perso.mode_combat_on = false;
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
  perso.init_comb = count;
  perso.rd_comb += 1;
}

function setWaiting(perso: Perso, prefix: string, list: string): void {
  const owner = ownerOf(perso, prefix);
  if (owner) owner[`${prefix}pouvoirs_actives_latents`] = list;
}
