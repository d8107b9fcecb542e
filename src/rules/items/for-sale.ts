/** What a player can add or buy, and how a choice among so many things is narrowed down. */

import { itemKinds } from '../../model/ids/item-kinds';
import { weaponIds } from '../../model/ids/weapons';
import type { Objet } from '../../model/objet';
import { Objets } from '../../store/items';
import { customKinds } from './custom-kinds';

export const isForSale = (item: Objet): boolean => item.achetable && !item.arme_nat && item.type1 > 0;

/** Whether a category has something to offer, or will have once the player has made it. */
export const isStocked = (category: number): boolean =>
  customKinds.some((kind) => kind.category === category) ||
  Objets.records.some((item) => item.type1 === category && isForSale(item));

/** What tells the things of a category apart: the kind of weapon, of armour or of shield, or where a thing is worn. */
type KindField = 'arme' | 'armure' | 'bouclier' | 'emplacement';
export type Kind = string | number | undefined;

interface Narrowing {
  field: KindField;
  /** Offered before the player chooses. */
  first: string | number;
}

const CHAIN_SHIRT = 6;
const LIGHT_STEEL_SHIELD = 20;

export const narrowings: Readonly<Record<number, Narrowing>> = {
  [itemKinds.weapon]: { field: 'arme', first: weaponIds.longsword },
  [itemKinds.armour]: { field: 'armure', first: CHAIN_SHIRT },
  [itemKinds.shield]: { field: 'bouclier', first: LIGHT_STEEL_SHIELD },
  [itemKinds.wondrous]: { field: 'emplacement', first: 'tete' },
};

export function isOffered(item: Objet, category: number, kind: Kind): boolean {
  if (!isForSale(item)) return false;
  const narrowing = narrowings[category];
  if (!narrowing) return item.type1 === category;
  // A shield that strikes is a kind of weapon, too.
  const isInCategory = category !== itemKinds.wondrous || item.type1 === category;
  return isInCategory && item[narrowing.field] === kind;
}

/** Made for creatures of one size. */
export function isSized({ type1 }: Objet): boolean {
  const sized: readonly number[] = [itemKinds.armour, itemKinds.shield, itemKinds.weapon, itemKinds.ammunition];
  return sized.includes(type1);
}
