/*
 * Turns a character's class, archetype and revelation levels into the level and the number of dice
 * with which it channels energy. One function gives the level for a single way of channelling, and
 * the dice are worked out from that level. The two that look for a best value run over the shared
 * list of ways, so a new way needs both an entry there and a case in the switch.
 */
import { archetypeIds } from '../../model/ids/archetypes';
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { idSet } from '../id-sets';
import { half } from './by-level';
import { findNivArch, findNivCla, findNivClaAvecArch } from './class-levels';
import { calcNivRev } from './option-levels';

/** The ways of channelling energy; two of them channel negative energy. */
export const channelPowers: readonly number[] = [
  powerIds.channelPositiveEnergy,
  powerIds.channelNegativeEnergy,
  powerIds.channelPositiveEnergyOfHospitaler,
  powerIds.channelPositiveEnergyOfPaladin,
  powerIds.channelNegativeEnergyOfAntipaladin,
  powerIds.channelOfOracle,
];
/**
 * Decides both the energy reported and the phylactery that counts; a way not listed here, the
 * oracle's included, is treated as positive.
 */
const negative: readonly number[] = [powerIds.channelNegativeEnergy, powerIds.channelNegativeEnergyOfAntipaladin];

const ofTouches: readonly number[] = [
  powerIds.channelPositiveEnergyOfPaladin,
  powerIds.channelNegativeEnergyOfAntipaladin,
];

/** Phylacteries add dice to their kind of energy. */
const NEGATIVE_PHYLACTERY = 2012;
const POSITIVE_PHYLACTERY = 2013;
const POWER_OVER_UNDEAD = 3586;
const UNDEAD_SERVITUDE = 5104;

/** Who channels energy only by touches that heal or harm spends these on it. */
export function channelsByTouch(c: Context): boolean {
  const ways = channelPowers.filter((power) => c.owns(power));
  // The length test is needed because `every` is true of an empty list: without it, someone who
  // channels nothing would count as channelling by touch.
  return ways.length > 0 && ways.every((power) => ofTouches.includes(power));
}

/** The level that counts for one way of channelling energy. */
export function calcNivCana(c: Context, channelPower: number, powers = c.record.pouvoirs_du_perso): number {
  // `powers` feeds only the `owns` checks below; class levels and `calcNivRev` still come from the
  // record and the context.
  const { record } = c;
  const owns = (id: number) => idSet(powers).has(id);
  const cavalier = owns(powerIds.calling) ? half(findNivCla(record, classIds.cavalier)) : 0;
  const holyVindicator = findNivCla(record, classIds.holyVindicator);
  switch (channelPower) {
    case powerIds.channelPositiveEnergy:
    case powerIds.channelNegativeEnergy:
      return findNivClaAvecArch(record, classIds.cleric, powerIds.channelEnergy) + cavalier + holyVindicator;
    case powerIds.channelPositiveEnergyOfHospitaler:
      // Not held at 0: without the archetype this part is -3, which the callers below absorb with
      // their own floor of 0.
      return findNivArch(record, archetypeIds.hospitaler) - 3 + cavalier + holyVindicator;
    case powerIds.channelPositiveEnergyOfPaladin:
      return (
        findNivClaAvecArch(record, classIds.paladin, powerIds.channelPositiveEnergyOfPaladin) +
        cavalier +
        holyVindicator
      );
    case powerIds.channelNegativeEnergyOfAntipaladin:
      return (
        findNivClaAvecArch(record, classIds.antipaladin, powerIds.channelNegativeEnergyOfAntipaladin) + holyVindicator
      );
    case powerIds.channelOfOracle:
      return calcNivRev(c, powerIds.channelOfOracle) + holyVindicator;
    case powerIds.commandUndead:
    case powerIds.turnUndead: {
      // Here the sources add up instead of standing alone: cleric 5 and wizard 3 with
      // POWER_OVER_UNDEAD give 8, or 12 for `commandUndead` with `undeadMaster`.
      const channelling =
        findNivClaAvecArch(record, classIds.cleric, powerIds.channelEnergy) +
        findNivClaAvecArch(record, classIds.paladin, powerIds.channelPositiveEnergyOfPaladin) +
        findNivClaAvecArch(record, classIds.antipaladin, powerIds.channelNegativeEnergyOfAntipaladin);
      // Floored before the sum, or everyone without the archetype would lose 3 levels.
      const hospitaler = Math.max(0, findNivArch(record, archetypeIds.hospitaler) - 3);
      const necromancer = owns(POWER_OVER_UNDEAD) ? findNivCla(record, classIds.wizard) : 0;
      // Takes the first one owned, so that oracle levels count once even with both.
      const revelation = [powerIds.channelOfOracle, UNDEAD_SERVITUDE].find(owns);
      const oracle = revelation === undefined ? 0 : calcNivRev(c, revelation);
      const commanding = channelPower === powerIds.commandUndead && owns(powerIds.undeadMaster) ? 4 : 0;
      return channelling + hospitaler + necromancer + oracle + commanding + holyVindicator;
    }
    default:
      return holyVindicator;
  }
}

/** The best level of channelling energy, and the energy of that way. */
export function calcNivCanaMax(c: Context): readonly [level: number, energy: 'pos' | 'neg'] {
  let best: readonly [number, 'pos' | 'neg'] = [0, 'pos'];
  for (const power of channelPowers) {
    const level = calcNivCana(c, power);
    // Both energies of a cleric have the same level: the one that is channelled counts.
    if (level > best[0] || (level === best[0] && c.owns(power)))
      best = [level, negative.includes(power) ? 'neg' : 'pos'];
  }
  return best;
}

export function calcNbDesCana(c: Context, power: number, level: number): number {
  // One die at level 1 and another at each odd level: level 5 gives 3, level 6 still 3.
  const dice = channelPowers.includes(power) ? Math.floor((level + 1) / 2) : 0;
  const phylactery = negative.includes(power) ? NEGATIVE_PHYLACTERY : POSITIVE_PHYLACTERY;
  return Math.max(0, dice + (c.has(phylactery) ? 2 : 0));
}

/** The most dice over all ways of channelling energy. */
export function calcNbDesCanaMax(c: Context): number {
  // Compares dice, not levels, since a phylactery helps one energy only: 3 + 2 dice at level 5
  // beat 4 at level 7.
  return Math.max(0, ...channelPowers.map((power) => calcNbDesCana(c, power, calcNivCana(c, power))));
}
