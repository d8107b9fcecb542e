import type { Objet } from '../../model/objet';
import { categories } from './categories';

/** What a player can add or buy, and how a choice among so many things is narrowed down. */

export const isForSale = (item: Objet): boolean => item.achetable && !item.arme_nat && item.type1 > 0;

/** What tells the things of a category apart: the kind of weapon, of armour or of shield, or where a thing is worn. */
type KindField = 'arme' | 'armure' | 'bouclier' | 'emplacement';
export type Kind = string | number | undefined;

interface Narrowing {
  field: KindField;
  /** Offered before the player chooses. */
  first: string | number;
}

const LONGSWORD = 42;
const CHAIN_SHIRT = 6;
const LIGHT_STEEL_SHIELD = 20;

export const narrowings: Readonly<Record<number, Narrowing>> = {
  [categories.weapon]: { field: 'arme', first: LONGSWORD },
  [categories.armour]: { field: 'armure', first: CHAIN_SHIRT },
  [categories.shield]: { field: 'bouclier', first: LIGHT_STEEL_SHIELD },
  [categories.wondrous]: { field: 'emplacement', first: 'tete' },
};

export function isOffered(item: Objet, category: number, kind: Kind): boolean {
  if (!isForSale(item)) return false;
  const narrowing = narrowings[category];
  if (!narrowing) return item.type1 === category;
  // A shield that strikes is a kind of weapon, too.
  const isInCategory = category !== categories.wondrous || item.type1 === category;
  return isInCategory && item[narrowing.field] === kind;
}

/** Made for creatures of one size. */
export function isSized({ type1 }: Objet): boolean {
  const sized: readonly number[] = [categories.armour, categories.shield, categories.weapon, categories.ammunition];
  return sized.includes(type1);
}
