/** Weapons that show their full power only in the right hands. */

import { raceIds } from '../../model/ids/races';
import type { Objet } from '../../model/objet';
import { changeValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { levelIn } from '../levels/level-in';

/**
 * What a weapon becomes while its wielder meets `by`: the bonus replaces its base enhancement, and
 * the abilities are written over its base ability text.
 */
interface Awakened {
  by: (c: Context) => boolean;
  bonus: number;
  abilities: Readonly<Record<string, number>>;
}

const GIANT_HUMANOIDS = 29;

/** Belts of Giant Strength, of Physical Might with Strength, and of Physical Perfection. */
const giantBelts = [1834, 1835, 1836, 1993, 1994, 1996, 1997, 1999, 2000, 2025, 2026, 2027];

function isDwarf(c: Context): boolean {
  // A character is judged by race alone; a being without one falls back on the subtype in its
  // record.
  if (c.character) return c.character.race === raceIds.dwarf;
  return isOfSubtype(c.record, 'nain');
}

const awakened: Readonly<Record<number, Awakened>> = {
  // Holy Avenger
  2612: { by: (c) => levelIn('paladin', c.record) > 0, bonus: 5, abilities: { pou_arme_sainte: 1 } },
  // Dwarven Thrower
  2681: { by: isDwarf, bonus: 3, abilities: { pou_arme_lancer: 1 } },
  // Hammer of Thunderbolts
  4574: {
    by: (c) => giantBelts.some((belt) => c.has(belt)),
    bonus: 5,
    abilities: {
      pou_arme_lancer: 1,
      pou_arme_boomerang: 1,
      pou_arme_foudre: 1,
      pou_arme_tueuse_tete1: GIANT_HUMANOIDS,
    },
  },
};

export const canAwaken = (item: Objet): boolean => item.id in awakened;

export function isAwakened(c: Context, item: Objet): boolean {
  // An item without an entry yields undefined here, which counts as not awakened.
  return awakened[item.id]?.by(c) ?? false;
}

export function enhancementBonus(c: Context, item: Objet): number {
  // The entry is sure to exist once isAwakened holds, so the lookup needs no check of its own.
  return isAwakened(c, item) ? awakened[item.id].bonus : item.arme_alt_base;
}

export function weaponAbilities(c: Context, item: Objet): string {
  if (!isAwakened(c, item)) return item.pou_arme_txt_base;
  // Each ability is written into the text that the one before left, starting from the base text;
  // item 4574 takes four passes.
  return Object.entries(awakened[item.id].abilities).reduce(
    (text, [key, value]) => changeValBazChp(text, key, value, 'pou_arm'),
    item.pou_arme_txt_base,
  );
}
