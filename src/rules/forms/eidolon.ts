/** What an eidolon's evolutions and condition decide. */

import { powerIds } from '../../model/ids/powers';
import { entriesOf } from '../../text/id-lists';
import type { Context } from '../context';
import { evolutionList } from '../evolution-list';
import { idSet } from '../id-sets';
import { calcNivEidolon } from '../levels/option-levels';

export interface Evolution {
  id: number;
  count: number;
  /** What was chosen with it: an ability, an energy, an alignment, a kind of attack. */
  option: string;
}

/** The evolutions in their code: "29_1_3," is evolution 29 taken once with option 3. */
export function evolutionsIn(list: string): Evolution[] {
  return entriesOf(list).map((entry) => {
    const [id, count, option = ''] = entry.split('_');
    return { id: Number(id), count: Number(count) || 0, option };
  });
}

/** One evolution of a creature, a character or a familiar, with each option that it was taken for. */
export function evolutions(c: Context, id: number): Evolution[] {
  return evolutionsIn(evolutionList(c)).filter((evolution) => evolution.id === id);
}

/** The level that an eidolon's evolutions grow with: its summoner's. */
export function eidolonLevel(c: Context): number {
  return calcNivEidolon(c.master);
}

const helpless: readonly number[] = [
  powerIds.grappled,
  powerIds.stunned,
  powerIds.helpless,
  powerIds.paralyzed,
  powerIds.unconscious,
];

/** A rule for what the eidolon's nearness gives while it can act. */
export function besideEidolon(bonus: (entered: number) => number) {
  return (c: Context, given: number | '') => {
    const conditions = idSet(c.allies?.eidolon_pouvoirs_actives_liId ?? '');
    return helpless.some((id) => conditions.has(id)) ? 0 : bonus(Number(given) || 0);
  };
}

/** How often an evolution was taken. */
export const timesEvolved = (c: Context, id: number): number => evolutions(c, id)[0]?.count ?? 0;
