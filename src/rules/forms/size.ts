/** Space and reach follow the size, and so do Strength, Dexterity and Constitution. Sizes run from 1 to 9. */

import { type Being, isCreature } from '../../model/being';
import { sizes } from '../../model/ids/sizes';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';

/** What a body grows by for good. */
const templates = { 2341: 1, 2342: -1 }; // Giant Creature, Young Creature
const evolutions = { 5249: -1, 5292: 1, 5293: 2 }; // Small, Large [Size Large], Large [Size Huge]

const longBodies = ['poisson', 'saurien', 'avien', 'vermineux'];

function isLong(body: string): boolean {
  return longBodies.includes(body) || body.startsWith('quadrupede');
}

/** Reach by size, for bodies that reach as far as their space, less, more, or twice as far. */
const reaches = {
  usual: { 4: 5, 5: 5, 6: 10, 7: 15, 8: 20, 9: 30 },
  short: { 4: 5, 5: 5, 6: 5, 7: 10, 8: 15, 9: 20 },
  far: { 4: 10, 5: 10, 6: 10, 7: 20, 8: 25, 9: 40 },
  veryFar: { 4: 10, 5: 10, 6: 15, 7: 30, 8: 40, 9: 60 },
};

/** The reach after a change of size, in feet. A swarm has none. */
export function getAllongeTai(
  body: string,
  baseSize: number,
  size: number,
  reach: number,
  space: number,
  isSwarm = false,
): number {
  if (isSwarm) return 0;
  if (size === baseSize) return reach;
  const growsLong = size >= sizes.large && baseSize < sizes.large && isLong(body);
  let kind: keyof typeof reaches = 'usual';
  if (reach > space) kind = space >= 10 && reach >= 2 * space ? 'veryFar' : 'far';
  else if (reach < space || growsLong) kind = 'short';
  return (reaches[kind] as Record<number, number>)[size] ?? 0;
}

type Physical = 'For' | 'Dex' | 'Con';

/** What brings the scores of a size to those of a Medium creature, before a form gives its own. */
const scoresToMedium: Readonly<Record<Physical, Readonly<Record<number, number>>>> = {
  For: { 1: 6, 2: 6, 3: 4, 6: -4, 7: -8, 8: -12, 9: -16 },
  Dex: { 1: -6, 2: -4, 3: -2, 6: 2, 7: 4, 8: 4, 9: 4 },
  Con: { 6: -2, 7: -4, 8: -6, 9: -8 },
};

export function calcModTaiMeta(c: Context, ability: Physical): number {
  return scoresToMedium[ability][ownSize(c.record)] ?? 0;
}

/** The size with templates and evolutions, without magic. */
export function ownSize(record: Being): number {
  const growing = { ...evolutions, ...(isCreature(record) && templates) };
  return Object.entries(growing)
    .filter(([power]) => isPouIn(record.pouvoirs_du_perso, power))
    .reduce((size, [, steps]) => size + steps, record.typ_taille);
}

/** What gear weighs now: it shrinks with whoever grows smaller, to an eighth for each size. */
export function gearWeight(c: Context, pounds: number): number {
  return pounds / 8 ** Math.max(0, ownSize(c.record) - c.record.typ_taille_temp);
}
