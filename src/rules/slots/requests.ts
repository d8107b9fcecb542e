/** Requests: what a change makes necessary is noted, and worked out before the sheet is shown next. */

import { findStudiedAlliesPer } from '../../app/studied';
import { setSlotField, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, listOf } from '../../text/id-lists';
import { ruledFields } from '../tables/bonuses';
import { categoriesOfOthers } from './categories';
import { isComputed, setComputed } from './computed';
import { slotNamed } from './slots';

const requests = new WeakMap<Pouvoir, string>();

/** What a power touches when it comes or goes: the fields that its record names, and those that follow from it. */
export function requestFor(id: number): string {
  const power = Pouvoirs.getById(id);
  if (!power) return '';
  let request = requests.get(power);
  if (request === undefined) {
    const named = entriesOf(power.affecte);
    const given = [...power.opt_bazar.matchAll(/__(\w+?):/g)].map(([, field]) => field);
    const unnamed = [...given, ...ruledFields(power.numId)].filter((field) => !named.includes(field));
    const others = categoriesOfOthers([...named, ...unnamed]);
    // What has no field of its own is there for the rules of others: they ask whether it is in effect.
    if (named.length + unnamed.length === 0) others.push('tout');
    request = power.affecte + listOf([...new Set([...unnamed, ...others])]);
    requests.set(power, request);
  }
  return request;
}

/**
 * Asks for a recalculation of the character (prefix '') or of an ally slot: categories, each with its comma, and the
 * powers that came or went. What was not computed since the app started is computed in full.
 */
export function changeRecalcPerso(
  perso: Perso,
  prefix: string,
  categories: string,
  powers: string | number = '',
): void {
  const slot = slotNamed(prefix);
  const allies = findStudiedAlliesPer(perso);
  const pending = slot ? (allies ? slotField(allies, slot.prefix, 'recalc_perso') : '') : perso.recalc_perso;
  let list = 'tout,';
  if (isComputed(perso, slot)) {
    const touched = String(powers || '')
      .split(',')
      .map((id) => requestFor(Number(id)));
    list = pending + categories + touched.join('');
  } else setComputed(perso, slot);
  if (!slot) perso.recalc_perso = list;
  else if (allies) setSlotField(allies, slot.prefix, 'recalc_perso', list);
}
