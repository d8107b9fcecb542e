import { archetypeIds } from '../../model/ids/archetypes';
import { powerIds } from '../../model/ids/powers';
import type { Context } from '../context';
import { half } from '../levels/by-level';
import { channelsByTouch } from '../levels/channelling';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { atLeast, favouredClassChoices, gained, growsWithClass, level } from '../tables/growth';
import { variables } from '../tables/variables';

const paladin = growsWithClass('paladin');
const antipaladin = growsWithClass('antipaladin');

/** Auras reach farther with what the class offers to half-elves. */
const auraOf = (feet: number, classe: 'paladin' | 'antipaladin') => (c: Context) =>
  feet + 5 * Math.floor(favouredClassChoices(c.master, classe, 'halfElf') / 5);

const ULTIMATE_RESOLVE = 7892;

function smite(c: Context): number {
  const level = levelIn('paladin', c.record) + (c.has(powerIds.silverSmiteBracelet) ? 4 : 0);
  const isSlower = [archetypeIds.hospitaler, archetypeIds.sacredServant].some(
    (archetype) => findNivArch(c.record, archetype) > 0,
  );
  const isCelestial = c.owns(powerIds.celestialCreature) || c.owns(powerIds.halfCelestial);
  return gained(1, isSlower ? 6 : 3)(level) + (isCelestial ? 1 : 0);
}

const EXTRA_LAY_ON_HANDS = 1395;

/** Uses of a touch that heals or harms. Extra Channel counts for it only where energy is channelled with them. */
function touches(level: number, c: Context): number {
  const forChannelling = channelsByTouch(c) ? 4 * c.timesOwned(powerIds.extraChannel) : 0;
  const extra = 2 * c.timesOwned(EXTRA_LAY_ON_HANDS) + forChannelling;
  return c.permanentModifier('charisme') + half(level) + extra;
}

const BOND_WITH_LAY_ON_HANDS = 6622;

variables(
  each([3656, 3657, 6609, 6619], paladin(gained(5, 4))), // Divine Bond
  each([3635, 3680, 3682, 3683, 6604, 7738, 7752], auraOf(10, 'paladin')), // Auras of Courage, Justice, Faith ...
  {
    3678: (c) => auraOf(10, 'paladin')(c) + (c.owns(ULTIMATE_RESOLVE) ? 10 : 0), // Aura of Resolve
    7743: auraOf(20, 'paladin'), // Anchoring Aura
    7747: paladin(gained(1, 3)), // Loyal Oath
    6615: paladin(atLeast(0, gained(14, 3))), // Shining Light
    27: (c) => Math.max(smite(c), c.has(powerIds.bestowGraceOfTheChampion) ? 1 : 0), // Smite Evil
    7719: smite, // Smite Chaos
    // Lay on Hands
    3634: paladin((level, c) => {
      const faith = c.owns(powerIds.powerOfFaith) ? Math.floor(level / 4) : 0;
      const bond = c.has(BOND_WITH_LAY_ON_HANDS) ? Number(c.variable(BOND_WITH_LAY_ON_HANDS)) || 0 : 0;
      const bracelet = c.has(powerIds.braceletOfMercy) ? 1 : 0;
      const own = touches(level, c) + faith + bond + bracelet;
      if (!c.has(powerIds.bestowGraceOfTheChampion)) return own;
      return level < 2 ? 1 : Math.max(1, own);
    }),
  },
);

/** The templates of fiends bring a smite of their own, which counts beside those of the class. */
const smiteGood = antipaladin(
  (level, c) =>
    gained(1, 3)(level) + (level === 0 || c.owns(powerIds.fiendishCreature) || c.owns(powerIds.halfFiend) ? 1 : 0),
);

variables(
  {
    2339: smiteGood, // Smite Good
    5340: antipaladin(level), // Unholy Champion
    5339: antipaladin(touches), // Touch of Corruption
  },
  each([5378, 5379], antipaladin(gained(5, 4))), // Fiendish Boon
  each([5341, 5384, 5386, 5388, 5390], auraOf(10, 'antipaladin')), // Auras of Cowardice, Despair, Vengeance ...
);
