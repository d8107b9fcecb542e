import type { Context } from '../context';
import { idSet } from '../id-sets';
import { findNivArch, findNivCla, findNivClaAvecArch } from './class-levels';
import { calcNivRev } from './option-levels';

/** The ways of channelling energy; two of them channel negative energy. */
const channelPowers = [31, 32, 5183, 3654, 5376, 5172];
const negative = [32, 5376];

/** Phylacteries add dice to their kind of energy. */
const negativePhylactery = 2012;
const positivePhylactery = 2013;

/** The level that counts for one way of channelling energy. */
export function calcNivCana(c: Context, channelPower: number, powers = c.record.pouvoirs_du_perso): number {
  const { record } = c;
  const owns = (id: number) => idSet(powers).has(id);
  const cavalier = owns(4968) ? Math.floor(findNivCla(record, 13) / 2) : 0;
  const holyVindicator = findNivCla(record, 40);
  switch (channelPower) {
    case 31:
    case 32:
      return findNivClaAvecArch(record, 9, 29) + cavalier + holyVindicator;
    case 5183:
      return findNivArch(record, 17) - 3 + cavalier + holyVindicator;
    case 3654:
      return findNivClaAvecArch(record, 8, 3654) + cavalier + holyVindicator;
    case 5376:
      return findNivClaAvecArch(record, 18, 5376) + holyVindicator;
    case 5172:
      return calcNivRev(c, 5172) + holyVindicator;
    case 1353:
    case 1483: {
      const channelling = findNivClaAvecArch(record, 9, 29) + findNivClaAvecArch(record, 8, 31);
      const hospitaler = Math.max(0, findNivArch(record, 17) - 3);
      const necromancer = owns(3586) ? findNivCla(record, 6) : 0;
      const oracle = owns(5104) ? calcNivRev(c, 5104) : 0;
      const commanding = channelPower === 1353 && owns(4654) ? 4 : 0;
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
    if (level > best[0]) best = [level, negative.includes(power) ? 'neg' : 'pos'];
  }
  return best;
}

export function calcNbDesCana(c: Context, power: number, level: number): number {
  const dice = channelPowers.includes(power) ? Math.floor((level + 1) / 2) : 0;
  const phylactery = negative.includes(power) ? negativePhylactery : positivePhylactery;
  return Math.max(0, dice + (c.has(phylactery) ? 2 : 0));
}

/** The most dice over all ways of channelling energy. */
export function calcNbDesCanaMax(c: Context): number {
  return Math.max(0, ...channelPowers.map((power) => calcNbDesCana(c, power, calcNivCana(c, power))));
}
