/** Shamans among the druids take on a trait of their totem. */

import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';

/** Bites are items that follow each other by size. */
const BITE = 3393;
const naturalWeapons = 2;

/** The item of the bite that a totem gives. */
export const totemBite = (c: Context): number => BITE + c.record.typ_taille;

/** Serpents give a poisonous bite to those who choose natural weapons. */
export function isVenomousSerpent(c: Context): boolean {
  const { serpentTotemTransformation } = powerIds;
  return c.has(serpentTotemTransformation) && Number(c.variable(serpentTotemTransformation)) === naturalWeapons;
}
