/** How often a creature can use its powers before it rests, and how often it has. */

import type { Pouvoir } from '../../model/pouvoir';
import { findCodeObjPouQuot, spentBySource } from '../../text/daily-uses';
import { entriesOf } from '../../text/id-lists';
import { readSpellLike } from '../../text/spell-like-codes';
import type { Context } from '../context';
import { bonusRecord } from '../tables/bonus-records';
import { calcVarPou } from '../tables/variables';

/** What a power of the creature casts is counted with the spell-like abilities. */
function isSpellLike(c: Context, power: Pouvoir, uses: number): boolean {
  const code = power.type === 'objet' ? '' : (bonusRecord(c, power.id)?.pou_mag ?? '');
  return readSpellLike(code).sections.some(({ frequency }) => frequency === `${uses}${power.typ_util_quot}`);
}

/** 0 for a power without limit. */
export function usesAllowed(c: Context, power: Pouvoir): number {
  const uses = power.utilisations_quotidiennes ? Number(calcVarPou(c, power.id)) || 0 : 0;
  return uses > 0 && !isSpellLike(c, power, uses) ? uses : 0;
}

/** The power that the uses were spent of: until a rest it can be one that has evolved since. */
export function spentAs(list: string, power: Pouvoir): number {
  const ids = [power.id, ...entriesOf(power.evolution_de).map(Number)];
  return ids.find((id) => findCodeObjPouQuot(list, id) !== '') ?? power.id;
}

/** What one source of the power has spent; the first is 0. */
export function usesSpent(c: Context, power: Pouvoir, source: number): number {
  const list = String(c.slotValue('utilQuotPou'));
  return spentBySource(list, spentAs(list, power), source);
}
