/** What the evolutions in a list such as "10_1_0,18_2_0," cost, need and allow. */

import type { Evolution } from '../../model/eidolon';
import { evolutionIds } from '../../model/ids/evolutions';
import { EidolonProfils, Evolutions } from '../../store/eidolons';
import { entriesOf, listOf } from '../../text/id-lists';
import { isInt } from '../../text/numbers';
import { evolutionsIn } from '../forms/eidolon';
import { rankOf } from './eidolon-attacks';

// Points

/** "2_1": 2 points for the first rank, 1 for each further one. */
export function calcCoutRang(cost: string, rank: number, freeRanks = 0): number {
  const costs = cost.split('_').map(Number);
  let points = 0;
  for (let next = freeRanks + 1; next <= rank; next++) points += costs[next - 1] ?? costs[costs.length - 1];
  return points;
}

const ofLargeBodies = ['1', '3']; // Strength and Constitution

/** What a summoner's own body has. */
const ownLimbs = '10_1_0,11_1_0,';

/** What a base form has free of charge; form 0 is the summoner's own body. */
export function freeEvolutions(form: number): string {
  return form === 0 ? ownLimbs : (EidolonProfils.getById(form)?.evolutions ?? '');
}

/** The points that a list costs, without what its base form has for free. */
export function calcPtsEidolon(list: string, form: number): number {
  const free = freeEvolutions(form);
  const isLarge = rankOf(list, evolutionIds.large) > 0;
  return evolutionsIn(list).reduce((points, { id, count, option }) => {
    const evolution = Evolutions.getById(id);
    if (!evolution) return points;
    const growsDearer = id === evolutionIds.abilityIncrease && isLarge;
    const cost = growsDearer ? (ofLargeBodies.includes(option) ? '4' : '2') : evolution.cout;
    return points + calcCoutRang(cost, count, rankOf(free, id));
  }, 0);
}

// Conditions

const ranked = /^(\d+)_(\d+)([=+-])$/;

/** "21," asks for an evolution, "17_1=," for an exact rank, "17_2+," for so much or more, "17_2-," for no more. */
function holds(term: string, list: string): boolean {
  const [, id, rank, comparison] = ranked.exec(term) ?? [];
  if (!id) return evolutionsIn(list).some((evolution) => evolution.id === Number(term));
  const [own, asked] = [rankOf(list, Number(id)), Number(rank)];
  if (comparison === '=') return own === asked;
  return comparison === '+' ? own >= asked : own <= asked;
}

/** Whether one of the alternatives holds altogether: "18,|19,". */
export function checkCondEvo(condition: string, list: string): boolean {
  return condition.split('|').some((terms) => entriesOf(terms).every((term) => holds(term, list)));
}

// Ranks

const unlimited = 30;

function limitOf(text: string, evolution: Evolution | undefined, level: number, list: string): number {
  if (text === 'inf') {
    const [linked, times] = (evolution?.lie_en_nombre ?? '').split('_').map(Number);
    return linked ? rankOf(list, linked) * times : unlimited;
  }
  if (isInt(text)) return Number(text);
  if (text.includes('+')) {
    return text.split('+').reduce((sum, part) => sum + limitOf(part, evolution, level, list), 0);
  }
  const [times, levels] = text.split('/').map(Number);
  return Math.floor((times * level) / levels) || 0;
}

/** The highest rank of an evolution: "3", "1+1/6" for one more with every six levels, "inf" for as many as limbs allow. */
export function getMaxRgEvo(ranks: string, ranksOfOption: string, id: number, level: number, list: string): number {
  return limitOf(ranksOfOption === '1' ? ranks : ranksOfOption, Evolutions.getById(id), level, list);
}

/** How many limbs of an evolution are taken by the attacks made with them. */
export function calcAttDecoulantEidolon(id: number, list: string): number {
  const evolution = Evolutions.getById(id);
  if (!evolution) return 0;
  const taken = entriesOf(evolution.attaques_decoulant).reduce((sum, attack) => {
    const [, perLimb = 1] = (Evolutions.getById(Number(attack))?.lie_en_nombre || '0_1').split('_').map(Number);
    return sum + (rankOf(list, Number(attack)) * evolution.membres) / perLimb;
  }, 0);
  return Math.round(taken);
}

/** Claws on arms and on legs are one kind of attack. */
const otherClaws: Readonly<Record<number, number>> = { 18: 19, 19: 18 };

/**
 * After a new rank: the list without the evolutions that were bound to a kind of attack which is gone, and whether a kind
 * came or went.
 */
export function effAttaqueCor(
  id: number,
  list: string,
  oldRank: number,
  newRank: number,
): readonly [list: string, isChanged: boolean] {
  const others = rankOf(list, otherClaws[id] ?? 0);
  if (oldRank + others === 0) return [list, true];
  if (newRank + others > 0) return [list, false];
  const kind = Evolutions.getById(id)?.nom_attaque;
  return [listOf(entriesOf(list).filter((entry) => entry.split('_')[2] !== kind)), true];
}
