/** Choosing evolutions: what can be taken, and what has to go when something else changes. */

import type { Evolution } from '../../model/eidolon';
import { evolutionIds } from '../../model/ids/evolutions';
import { sizes } from '../../model/ids/sizes';
import type { Perso } from '../../model/perso';
import { inOrder } from '../../platform/store';
import { Evolutions } from '../../store/eidolons';
import { Competences_temp2 } from '../../store/skills';
import { isPouIn, listOf } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { evolutionsIn } from '../forms/eidolon';
import { calcNivEidolon } from '../levels/option-levels';
import { choicesOf } from '../texts/choices';
import { readOptions } from '../texts/options';
import { calcAttEidolon, mostAttacks, rankOf } from './eidolon-attacks';
import { getOptEidolon } from './evolution-options';
import {
  calcAttDecoulantEidolon,
  calcCoutRang,
  calcPtsEidolon,
  checkCondEvo,
  effAttaqueCor,
  freeEvolutions,
  getMaxRgEvo,
} from './evolutions';

export interface Body {
  master: Perso;
  /** The base form; 0 for the summoner's own body, which can evolve too. */
  form: number;
  size: number;
  points: number;
}

interface Choice {
  text: string;
  value: string | number;
}

/** An evolution as it is offered. One that is chosen for something is offered once more for the next thing. */
export interface Offer {
  evolution: Evolution;
  place: number;
  /** 0 while it is not taken. */
  rank: number;
  option: string;
  choices: readonly Choice[];
  least: number;
  most: number;
  /** Whether it has ranks to choose from. */
  isCounted: boolean;
  isAllowed: boolean;
}

const SWALLOW_WHOLE = 42;

const levelOfHuge = 13;

const [strength, constitution, intelligence] = ['1', '3', '4'];

const taken = (list: string, id: number) => evolutionsIn(list).filter((evolution) => evolution.id === id);

function withEntry(list: string, id: number, place: number, rank: number, option: string | number): string {
  const all = evolutionsIn(list);
  const old = all.filter((evolution) => evolution.id === id)[place];
  const entry = rank > 0 ? [{ id, count: rank, option: String(option) }] : [];
  const changed = old ? all.toSpliced(all.indexOf(old), 1, ...entry) : [...all, ...entry];
  return listOf(changed.map((evolution) => `${evolution.id}_${evolution.count}_${evolution.option || 0}`));
}

export const pointsLeft = ({ form, points }: Body, list: string): number => points - calcPtsEidolon(list, form);

export function attacksOf({ form, master }: Body, list: string): { held: number; most: number } {
  const most = mostAttacks(calcNivEidolon(master));
  return { held: calcAttEidolon(list, true, form, most), most };
}

/** What evolutions add to the Intelligence of an eidolon, and with it to its skills. */
export function intelligenceGained(list: string): number {
  return taken(list, evolutionIds.abilityIncrease).reduce(
    (sum, { count, option }) => sum + (option === intelligence ? 2 * count : 0),
    0,
  );
}

// What can be chosen with an evolution

function allChoices({ master }: Body, list: string, { store }: Evolution): readonly Choice[] {
  if (store === 'comp') return choicesOf(Competences_temp2.records, master.langue);
  const options = getOptEidolon(store, list, master, master.langue);
  return readOptions(options).map(({ text, value }) => ({ text, value: String(value) }));
}

/** Each thing can be chosen once. */
function choicesAt(body: Body, list: string, evolution: Evolution, place: number): readonly Choice[] {
  if (evolution.store === '') return [];
  const others = taken(list, evolution.id).filter((_, at) => at !== place);
  return allChoices(body, list, evolution).filter(
    ({ value }) => !others.some(({ option }) => option === String(value)),
  );
}

// What fits

const unusual: Readonly<Record<number, (body: Body, list: string) => boolean>> = {
  [evolutionIds.large]: ({ size }) => size !== sizes.small,
  [evolutionIds.mount]: ({ master, size }, list) => size + rankOf(list, evolutionIds.large) > master.typ_taille,
  [SWALLOW_WHOLE]: (_, list) => taken(list, evolutionIds.grab).some(({ option }) => option === 'morsure'),
};

/** Whether the rest of the body has what the evolution needs. */
function fits(body: Body, list: string, { id, necessite, type }: Evolution): boolean {
  return (
    checkCondEvo(necessite, list) && (type === '' || isPouIn(type, body.form)) && (unusual[id]?.(body, list) ?? true)
  );
}

/** Limbs that no attack is made with, by the evolution that gives them. */
function freeLimbs(list: string, limbs: number): number {
  return rankOf(list, limbs) * (Evolutions.getById(limbs)?.membres ?? 0) - calcAttDecoulantEidolon(limbs, list);
}

const limbsOf = ({ lie_en_nombre }: Evolution) => Number(lie_en_nombre.split('_')[0]);

/** Whether there are points, attacks and limbs for one rank more. */
function canGrow(body: Body, list: string, evolution: Evolution, place: number, option: string | number): boolean {
  const { attaque_sup, cout, id, niv_min } = evolution;
  const rank = taken(list, id)[place]?.count ?? 0;
  const attacks = attacksOf(body, list);
  const added = id === evolutionIds.bite && rank > 0 ? 0 : attaque_sup;
  const limbs = limbsOf(evolution);
  // What growing Large makes dearer can be given up for it.
  const isPaid =
    id === evolutionIds.large && rank === 0
      ? calcCoutRang(cout, 1) <= pointsLeft(body, list)
      : pointsLeft(body, withEntry(list, id, place, rank + 1, option)) >= 0;
  return (
    isPaid &&
    calcNivEidolon(body.master) >= niv_min &&
    (added === 0 || (added <= attacks.most - attacks.held && (limbs === 0 || added <= freeLimbs(list, limbs))))
  );
}

/** The highest rank for one thing. Some evolutions also have a limit for all things together. */
function mostRanks({ master }: Body, list: string, evolution: Evolution, place: number): number {
  const { id, rangs_possibles, rangs_possibles_uni, store } = evolution;
  const level = calcNivEidolon(master);
  if (id === evolutionIds.large && level < levelOfHuge) return 1;
  if (store === '') return getMaxRgEvo(rangs_possibles, rangs_possibles_uni, id, level, list);
  const ofOthers = taken(list, id).reduce((sum, { count }, at) => sum + (at === place ? 0 : count), 0);
  const ofOne = rangs_possibles_uni === '1' ? 1 : getMaxRgEvo('', rangs_possibles_uni, id, level, list);
  return Math.min(ofOne, limitOfAll(evolution) - ofOthers);
}

const limitOfAll = ({ rangs_possibles }: Evolution) =>
  rangs_possibles === 'inf' ? Number.POSITIVE_INFINITY : Number(rangs_possibles);

// Offers

function offerAt(body: Body, list: string, evolution: Evolution, place: number): Offer {
  const held = taken(list, evolution.id)[place];
  const choices = choicesAt(body, list, evolution, place);
  const options = held ? [held.option] : evolution.store === '' ? [0] : choices.map(({ value }) => value);
  // Only abilities differ in what they cost.
  const priced = evolution.id === evolutionIds.abilityIncrease ? options : options.slice(0, 1);
  const rank = held?.count ?? 0;
  const grows = priced.some((option) => canGrow(body, list, evolution, place, option));
  const limit = mostRanks(body, list, evolution, place);
  return {
    evolution,
    place,
    rank,
    choices,
    option: held?.option ?? '',
    least: place === 0 ? rankOf(freeEvolutions(body.form), evolution.id) : 0,
    most: grows ? Math.max(rank, limit) : rank,
    isCounted: Math.max(rank, limit) > 1,
    isAllowed: fits(body, list, evolution) && (rank > 0 || grows),
  };
}

/** An evolution can be taken for several things, as long as ranks and things are left. */
function offersOf(body: Body, list: string, evolution: Evolution): Offer[] {
  const held = taken(list, evolution.id);
  const ranks = held.reduce((sum, { count }) => sum + count, 0);
  const next = held.length === 0 || (evolution.store !== '' && ranks < limitOfAll(evolution)) ? 1 : 0;
  return Array.from({ length: held.length + next }, (_, place) => offerAt(body, list, evolution, place)).filter(
    ({ choices, place, rank }) => rank > 0 || place === 0 || choices.length > 0,
  );
}

/** All evolutions by what they cost: those for 1 point first. */
export function offers(body: Body, list: string): Offer[][] {
  const all = inOrder(Evolutions.records, [`nomCS_${languageSuffix(body.master.langue)}`]);
  return ['1', '2', '3', '4'].map((cost) =>
    all
      .filter(
        ({ cout, id }) => cout.split('_')[0] === cost && !(id === evolutionIds.abilityIncrease && body.form === 0),
      )
      .flatMap((evolution) => offersOf(body, list, evolution)),
  );
}

// Changes

/** The list with another rank. What was bound to a kind of attack goes with its last one. */
function ranked(list: string, id: number, place: number, rank: number, option: string | number): string {
  const before = taken(list, id)[place]?.count ?? 0;
  const changed = withEntry(list, id, place, rank, option);
  const isAttack = (Evolutions.getById(id)?.attaque_sup ?? 0) > 0;
  return isAttack ? effAttaqueCor(id, changed, before, rank)[0] : changed;
}

/** The rank that an evolution in the list can keep. What a base form has free of charge stays. */
function keptRank(body: Body, list: string, { id, count, option }: { id: number; count: number; option: string }) {
  const evolution = Evolutions.getById(id);
  if (!evolution) return count;
  const free = Math.min(count, rankOf(freeEvolutions(body.form), id));
  const isGone =
    evolution.store === 'att' && !allChoices(body, list, evolution).some(({ value }) => String(value) === option);
  if (isGone || !fits(body, list, evolution)) return free;
  const limbs = limbsOf(evolution);
  const missing = limbs === 0 ? 0 : -freeLimbs(list, limbs);
  if (missing <= 0) return count;
  return Math.max(free, evolution.attaque_sup === 0 ? 0 : count - Math.floor(missing / evolution.attaque_sup));
}

/** The list without what its other evolutions no longer carry. */
export function settled(body: Body, list: string): string {
  for (const entry of evolutionsIn(list).reverse()) {
    const rank = keptRank(body, list, entry);
    if (rank >= entry.count) continue;
    const place = taken(list, entry.id).findIndex(({ option }) => option === entry.option);
    return settled(body, ranked(list, entry.id, place, rank, entry.option));
  }
  return list;
}

/** Strength and Constitution cost a Large eidolon more: where points are missing, it gives up some of them. */
function withoutDearIncreases(body: Body, list: string): string {
  const ranksFor = (ability: string) =>
    taken(list, evolutionIds.abilityIncrease).find(({ option }) => option === ability)?.count ?? 0;
  const [larger, other] =
    ranksFor(strength) >= ranksFor(constitution) ? [strength, constitution] : [constitution, strength];
  const given = Math.max(0, Math.ceil(-pointsLeft(body, list) / 4));
  const ofOther = Math.min(ranksFor(other), Math.floor(given / 2));
  const lower = (from: string, ability: string, ranks: number) => {
    const place = taken(from, evolutionIds.abilityIncrease).findIndex(({ option }) => option === ability);
    return place < 0 ? from : withEntry(from, evolutionIds.abilityIncrease, place, ranksFor(ability) - ranks, ability);
  };
  return lower(lower(list, larger, given - ofOther), other, ofOther);
}

/** The list after an offer was taken, given up or changed to another rank: as far as single steps would lead. */
export function withRank(body: Body, list: string, { evolution, place, ...offer }: Offer, rank: number): string {
  const { id } = evolution;
  const affordable = offer.choices.find(({ value }) => canGrow(body, list, evolution, place, value));
  const option = offer.option || (affordable?.value ?? 0);
  let reached = Math.min(rank, offer.rank + 1);
  while (reached < rank && canGrow(body, withEntry(list, id, place, reached, option), evolution, place, option))
    reached++;
  const changed = ranked(list, id, place, reached, option);
  return settled(body, id === evolutionIds.large && offer.rank === 0 ? withoutDearIncreases(body, changed) : changed);
}

/** The list with another choice for an offer that is taken; undefined when there are no points for it. */
export function withOption(body: Body, list: string, offer: Offer, option: string | number): string | undefined {
  const changed = withEntry(list, offer.evolution.id, offer.place, offer.rank, option);
  const isDearer = calcPtsEidolon(changed, body.form) > calcPtsEidolon(list, body.form);
  return isDearer && pointsLeft(body, changed) < 0 ? undefined : settled(body, changed);
}

/** The list with as many ranks less, from the first evolution on, as there are points missing. */
export function withinPoints(body: Body, list: string): string {
  if (pointsLeft(body, list) >= 0) return list;
  const first = offers(body, list)
    .flat()
    .find(({ least, rank }) => rank > least);
  return first ? withinPoints(body, withRank(body, list, first, first.rank - 1)) : list;
}
