/** The natural attacks that evolutions give, from a list such as "18_1_0,21_2_0,": evolution, rank and option. */

import { evolutionIds } from '../../model/ids/evolutions';
import { Evolutions } from '../../store/eidolons';
import { entriesOf } from '../../text/id-lists';
import { getValTiretCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { calcNivEidolon } from '../levels/option-levels';

interface AttackKind {
  evolutions: readonly number[];
  attacksPerRank?: number;
  itemOf: (attacks: number) => number | undefined;
}

const oneItem = (item: number) => () => item;
/** Items for one attack, and for several in a row. */
const byCount = (single: number, several: number) => (attacks: number) =>
  attacks === 1 ? single : attacks > 1 ? several + attacks : undefined;
const listed = (items: Readonly<Record<number, number>>) => (attacks: number) => items[attacks];

const claws = [18, 19];

/** By the words that options keep. */
export const attackKinds: Readonly<Record<string, AttackKind>> = {
  coup: { evolutions: [9], itemOf: (attacks) => (attacks === 2 ? 3525 : byCount(3434, 4198)(attacks)) },
  queue: { evolutions: [12], itemOf: byCount(3661, 4204) },
  dard: { evolutions: [14], itemOf: byCount(3561, 4210) },
  ailes: { evolutions: [16], attacksPerRank: 2, itemOf: oneItem(3862) },
  griffes: { evolutions: claws, attacksPerRank: 2, itemOf: listed({ 2: 3371, 4: 3790, 6: 4218 }) },
  morsure: { evolutions: [evolutionIds.bite], itemOf: oneItem(3362) },
  pinces: { evolutions: [24], attacksPerRank: 2, itemOf: listed({ 2: 3625, 4: 4219, 6: 4220 }) },
  tentacule: {
    evolutions: [27],
    itemOf: (attacks) => listed({ 1: 3498, 4: 3861 })(attacks) ?? (attacks > 4 ? 4218 : 4219) + attacks,
  },
  corne: { evolutions: [32], itemOf: oneItem(3607) },
  pattesArriere: { evolutions: [37], itemOf: oneItem(3371) },
};

export const attacksPerRank = (kind: string) => attackKinds[kind]?.attacksPerRank ?? 1;

/** The item of a kind of natural attack, 0 for none. */
export function getAttNatEidolon(kind: string, attacks: number): number {
  return attackKinds[kind]?.itemOf(attacks) ?? 0;
}

/** The rank of an evolution in a list, 0 without it. */
export function rankOf(list: string, evolution: number): number {
  const entry = entriesOf(list).find((text) => text.startsWith(`${evolution}_`));
  return entry ? getValTiretCode(entry, 2) : 0;
}

const BIPED = 1;
const limbs = [9, ...claws, 24];

/** How many attacks an eidolon has; with `reduced` a biped with too many of them loses two. */
export function calcAttEidolon(list: string, reduced = false, form = 2, maximum = 7): number {
  const attacksOf = (evolutions: readonly number[]) =>
    entriesOf(list)
      .map((entry) => [getValTiretCode(entry, 1), getValTiretCode(entry, 2)])
      .filter(([id]) => evolutions.length === 0 || evolutions.includes(id))
      .reduce((sum, [id, rank]) => {
        const counted = id === evolutionIds.bite ? Math.min(rank, 1) : rank;
        return sum + counted * (Evolutions.getById(id)?.attaque_sup ?? 0);
      }, 0);
  const all = attacksOf([]);
  return reduced && form === BIPED && all > maximum && attacksOf(limbs) > 2 ? all - 2 : all;
}

/** How many attacks an eidolon of this level may have. */
export function mostAttacks(level: number): number {
  return level > 0 ? Math.floor((16 + level) / 5) : 0;
}

/** How many attacks of one kind the list gives. */
export function calcAttDefEidolon(c: Context, list: string, kind: string): number {
  const found = attackKinds[kind];
  if (!found) return 0;
  let rank = found.evolutions.reduce((sum, evolution) => sum + rankOf(list, evolution), 0);
  if (kind === 'morsure') rank = Math.min(rank, 1);
  if (kind === 'griffes') {
    const form = getValTiretCode(c.allies?.eidolon_profil_modele ?? '', 1);
    const maximum = mostAttacks(calcNivEidolon(c.master));
    if (calcAttEidolon(list) > calcAttEidolon(list, true, form, maximum)) rank -= 1;
  }
  return rank * attacksPerRank(kind);
}
