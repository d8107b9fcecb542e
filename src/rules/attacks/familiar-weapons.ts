/** Exotic weapons that are martial ones for who knows them from home: by words of their French names, or by id. */

import type { Arme } from '../../model/arme';
import { weaponGrades } from '../../model/ids/grades';
import { weaponIds } from '../../model/ids/weapons';

const familiar: readonly { traits: readonly number[]; words?: readonly string[]; weapons?: readonly number[] }[] = [
  { traits: [87, 4422], words: ['orque'] },
  { traits: [101], words: ['elfe', 'elfique'] },
  { traits: [115], words: ['gnome'] },
  { traits: [127], words: ['halfelin'] },
  { traits: [146], words: ['nain'] },
  { traits: [6726], words: ['gobelin'] },
  { traits: [89], weapons: [weaponIds.spikedChain, 84] }, // Dire flail
  { traits: [94], weapons: [weaponIds.whip, 98] }, // Net
];

/** 1 simple, 2 martial, 3 exotic, for a creature with the racial traits that it owns. */
export function difficultyOf(weapon: Arme, owns: (trait: number) => boolean): number {
  const name = weapon.nom_FR.toLowerCase();
  const isFamiliar = familiar.some(
    ({ traits, words = [], weapons = [] }) =>
      traits.some(owns) && (weapons.includes(weapon.id) || words.some((word) => name.includes(word))),
  );
  return isFamiliar ? Math.min(weapon.typ_entr, weaponGrades.martial) : weapon.typ_entr;
}
