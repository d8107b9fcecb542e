/** Hit points and hardness; -1 for an item that has none. */

import { sizes } from '../../model/ids/sizes';
import type { Objet } from '../../model/objet';
import { Armures } from '../../store/armours';
import { Armes } from '../../store/weapons';
import { isA } from './categories';
import { isOf } from './materials';

const NONE = -1;

/**
 * Values for an unenhanced item of medium size; enhancement, size and material are applied later.
 */
interface Solid {
  hitPoints: number;
  hardness: number;
}

/** By shield, as the armour catalogue numbers them. */
const shields: Readonly<Record<number, Solid>> = {
  18: { hitPoints: 5, hardness: 10 }, // Buckler
  19: { hitPoints: 7, hardness: 5 }, // Shield, light wooden
  20: { hitPoints: 10, hardness: 5 }, // Shield, light steel
  21: { hitPoints: 7, hardness: 5 }, // Shield, light wooden (quickdraw)
  22: { hitPoints: 10, hardness: 5 }, // Shield, light steel (quickdraw)
  23: { hitPoints: 15, hardness: 10 }, // Shield, heavy wooden
  24: { hitPoints: 20, hardness: 10 }, // Shield, heavy steel
  25: { hitPoints: 20, hardness: 5 }, // Shield, tower
};

/**
 * One row of the weapon tables, before material, enhancement and size count.
 */
interface Build {
  /** For light, one-handed and two-handed weapons. */
  hitPoints: readonly number[];
  hardness: number;
}

/** What a weapon is made of: blade, wooden haft, metal haft, projectile weapon. */
const builds: Readonly<Record<number, Build>> = {
  1: { hitPoints: [2, 5, 10], hardness: 10 },
  2: { hitPoints: [2, 5, 10], hardness: 5 },
  3: { hitPoints: [10, 20, 20], hardness: 10 },
  4: { hitPoints: [5, 5, 5], hardness: 5 },
};
/**
 * Build 4 has no silver row, so such a weapon keeps its ordinary values.
 */
const silverBuilds: typeof builds = {
  1: { hitPoints: [1, 2, 3], hardness: 8 },
  2: { hitPoints: [1, 2, 3], hardness: 4 },
  3: { hitPoints: [3, 6, 6], hardness: 8 },
};

/**
 * These kinds are looked up as they stand: neither size, enhancement nor material changes them.
 */
const others: readonly (readonly [kind: 'potion' | 'ring' | 'rod' | 'scroll' | 'staff' | 'wand', Solid])[] = [
  ['potion', { hitPoints: 1, hardness: 1 }],
  ['ring', { hitPoints: 2, hardness: 10 }],
  ['rod', { hitPoints: 10, hardness: 10 }],
  ['scroll', { hitPoints: 1, hardness: 0 }],
  ['staff', { hitPoints: 10, hardness: 5 }],
  ['wand', { hitPoints: 5, hardness: 5 }],
];

/**
 * Undefined when the weapon is unknown or its typ_pr has no row. The field nb_mains serves
 * directly as the index into hitPoints: 0 light, 1 one-handed, 2 two-handed.
 */
function buildOf(item: Objet): { hitPoints: number; hardness: number } | undefined {
  const weapon = Armes.getById(item.arme);
  const type = weapon?.typ_pr ?? 0;
  const build = (isOf(item, 'argentalchimique') ? silverBuilds[type] : undefined) ?? builds[type];
  return build && { hitPoints: build.hitPoints[weapon?.nb_mains ?? 0], hardness: build.hardness };
}

/**
 * A stored value wins over the computed one. A computed 0 counts as having none and becomes -1.
 */
export function hitPointsOf(item: Objet): number {
  return item.pr_base || computedHitPoints(item) || NONE;
}

function computedHitPoints(item: Objet): number {
  // Material comes first, then enhancement, then size, which doubles or halves the sum for each
  // step from medium. A one-handed adamantium blade with +1 has floor(20 / 3) = 6, then 16 at
  // medium, 32 one size up and 8 one size down.
  const sized = (base: number, enhancement: number) => {
    const hard = isOf(item, 'adamantium') ? Math.floor((4 * base) / 3) : base;
    return Math.floor((hard + 10 * enhancement) * 2 ** (item.taille - sizes.medium));
  };
  if (isA(item, 'armour')) return sized(5 * (Armures.getById(item.armure)?.bonus ?? 0), item.armure_bou_alt);
  // Tested before the weapon case, because a shield that can bash may have weapon as its second
  // category and must still be measured as a shield.
  if (isA(item, 'shield')) return sized(shields[item.bouclier]?.hitPoints ?? 0, item.armure_bou_alt);
  if (isA(item, 'weapon')) {
    const build = buildOf(item);
    // -1 is truthy, so it passes unchanged through the fallback in hitPointsOf.
    return build ? sized(build.hitPoints, item.arme_alt) : NONE;
  }
  return others.find(([kind]) => isA(item, kind))?.[1].hitPoints ?? 0;
}

export function hardnessOf(item: Objet): number {
  return item.ps_base || computedHardness(item) || NONE;
}

function computedHardness(item: Objet): number {
  if (isA(item, 'armour')) {
    // Armour has fixed values for each metal instead of going through ofMetal: mithral with +2
    // gives 6 + 4 = 10.
    const metal = isOf(item, 'mithral') ? 6 : isOf(item, 'adamantium') ? 8 : 4;
    return metal + 2 * item.armure_bou_alt;
  }
  if (isA(item, 'shield')) return ofMetal(item, shields[item.bouclier]?.hardness ?? 0) + 2 * item.armure_bou_alt;
  if (isA(item, 'weapon')) {
    const build = buildOf(item);
    return build ? ofMetal(item, build.hardness) + 2 * item.arme_alt : NONE;
  }
  return others.find(([kind]) => isA(item, kind))?.[1].hardness ?? 0;
}

/**
 * Multiplies only the base hardness; callers add the enhancement afterwards. From 5, adamantium
 * gives 10 and mithral floor(7.5) = 7.
 */
function ofMetal(item: Objet, hardness: number): number {
  const harder = isOf(item, 'adamantium') ? 2 * hardness : hardness;
  return isOf(item, 'mithral') ? Math.floor(1.5 * harder) : harder;
}
