/** How companions grow with the levels of their masters. */

import { findStudiedAlliesPer } from '../../app/studied';
import { classIds } from '../../model/ids/classes';
import { raceIds } from '../../model/ids/races';
import type { Perso } from '../../model/perso';
import { compteNbItePou } from '../../text/id-lists';
import { optionBonus } from '../levels/favoured-class';
import { calcNivEidolon } from '../levels/option-levels';
import { mostAttacks } from './eidolon-attacks';

export type GrowingKind = 'compAni' | 'destrier' | 'eidolon';

/** Hit dice, natural armour, Strength and Dexterity, tricks, ability increases, evolution points, natural attacks. */
export type GrowingValue = 'DV' | 'nat' | 'bon' | 'tours' | 'car' | 'evolutions' | 'att_max';

/**
 * The levels of animal companions and mounts are stored on the master; an eidolon's is worked out
 * from the master at each call.
 */
const levelOf: Readonly<Record<GrowingKind, (master: Perso) => number>> = {
  compAni: (master) => master.compagnon_animal_niv,
  destrier: (master) => master.destrier_niv,
  eidolon: calcNivEidolon,
};

/**
 * Rounded down after the multiplication. At level 4 a companion has 3 * 6 / 4 = 4.5, so 4 hit
 * dice, and an eidolon 3 * 5 / 4 = 3.75, so 3.
 */
const hitDice = (kind: GrowingKind, level: number) => Math.floor((3 * (level + (kind === 'eidolon' ? 1 : 2))) / 4);

/** An eidolon's bonus to Strength and Dexterity, and its evolution pool, at the summoner's levels 1 to 20. */
const eidolonStrength = [0, 1, 1, 1, 2, 2, 3, 3, 3, 4, 4, 5, 5, 5, 6, 6, 7, 7, 7, 8];
const evolutionPool = [3, 4, 5, 7, 8, 9, 10, 11, 13, 14, 15, 16, 17, 19, 20, 21, 22, 23, 25, 26];
/**
 * Levels above the column's length keep its last value: level 22 reads the entry for 20. The level
 * must be at least 1, as 0 would read index -1 and give undefined.
 */
const atLevel = (column: readonly number[], level: number) => column[Math.min(level, column.length) - 1];

const strength = (kind: GrowingKind, level: number) =>
  kind === 'eidolon' ? atLevel(eidolonStrength, level) : Math.floor(level / 3);

/** The natural armour that a companion has gained by that level. */
export const grownArmour = (kind: GrowingKind, level: number): number => 2 * strength(kind, level);

const EXTRA_TRICK = 4748;
const EXTRA_EVOLUTION = 7844;

/**
 * For example, at level 5 with 2 points spent on aspects, an option bonus of 6 and one extra
 * evolution: 8 - 2 + 1 + 1 = 8.
 */
function evolutionPoints(master: Perso, level: number): number {
  return (
    atLevel(evolutionPool, level) -
    (findStudiedAlliesPer(master)?.eidolon_ptsAspect ?? 0) +
    Math.floor(optionBonus(master, classIds.summoner, raceIds.halfElf) / 4) +
    compteNbItePou(master.pouvoirs_du_perso, EXTRA_EVOLUTION)
  );
}

export function calcVarCompAni(master: Perso, kind: GrowingKind, value: GrowingValue): number {
  const level = levelOf[kind](master);
  // Also keeps level 0 away from the eidolon's tables, which begin at level 1.
  if (level <= 0) return 0;
  switch (value) {
    case 'DV':
      return hitDice(kind, level);
    case 'bon':
      return strength(kind, level);
    case 'nat':
      return grownArmour(kind, level);
    case 'tours':
      return 1 + Math.floor(level / 3) + compteNbItePou(master.pouvoirs_du_perso, EXTRA_TRICK);
    case 'car':
      // Counted by hit dice, not by levels: a companion of level 9 has 8 hit dice and so 2
      // increases.
      return Math.floor(hitDice(kind, level) / 4);
    case 'evolutions':
      return evolutionPoints(master, level);
    case 'att_max':
      return mostAttacks(level);
  }
}
