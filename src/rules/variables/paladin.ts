import type { Context } from '../context';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { atLeast, favouredClassChoices, gained, growsWithClass, half } from '../tables/growth';
import { variables } from '../tables/variables';

const paladin = growsWithClass('paladin');
const antipaladin = growsWithClass('antipaladin');

/** Archetypes that smite less often */
const hospitaler = 17;
const sacredServant = 66;

/** Auras reach farther with what the class offers to half-elves. */
const auraOf = (feet: number, classe: 'paladin' | 'antipaladin') => (c: Context) =>
  feet + 5 * Math.floor(favouredClassChoices(c.master, classe, 'halfElf') / 5);

const ultimateResolve = 7892;
const silverSmiteBracelet = 7159;
const graceOfTheChampion = 7900;
const halfCelestial = 2343;
const celestialCreature = 2338;

function smite(c: Context): number {
  const reached = levelIn('paladin', c.record) + (c.has(silverSmiteBracelet) ? 4 : 0);
  const isSlower = [hospitaler, sacredServant].some((archetype) => findNivArch(c.record, archetype) > 0);
  const isCelestial = c.owns(celestialCreature) || c.owns(halfCelestial);
  return gained(1, isSlower ? 6 : 3)(reached) + (isCelestial ? 1 : 0);
}

const extraLayOnHands = 1395;
const extraChannel = 1331;
const channelEnergy = [31, 32];

/** Uses of a touch that heals or harms. Extra Channel counts for it only without energy to channel. */
function touches(reached: number, c: Context): number {
  const takesExtraChannel = c.owns(extraChannel) && !channelEnergy.some((power) => c.owns(power));
  const extra = 2 * c.timesOwned(extraLayOnHands) + (takesExtraChannel ? 4 : 0);
  return c.permanentModifier('charisme') + half(reached) + extra;
}

const powerOfFaith = 6614;
const bondWithLayOnHands = 6622;

variables(
  each([3656, 3657, 6619], paladin(gained(5, 4))), // Divine Bond
  each([3635, 3680, 3682, 3683, 6604, 7738, 7752], auraOf(10, 'paladin')), // Auras of Courage, Justice, Faith ...
  {
    3678: (c) => auraOf(10, 'paladin')(c) + (c.owns(ultimateResolve) ? 10 : 0), // Aura of Resolve
    7743: auraOf(20, 'paladin'), // Anchoring Aura
    7747: paladin(gained(1, 3)), // Loyal Oath
    6615: paladin(atLeast(0, gained(14, 3))), // Shining Light
    27: (c) => Math.max(smite(c), c.has(graceOfTheChampion) ? 1 : 0), // Smite Evil
    7719: smite, // Smite Chaos
    // Lay on Hands
    3634: paladin((reached, c) => {
      if (c.has(graceOfTheChampion)) return 1;
      const faith = c.owns(powerOfFaith) ? Math.floor(reached / 4) : 0;
      const bond = c.has(bondWithLayOnHands) ? Number(c.variable(bondWithLayOnHands)) || 0 : 0;
      return touches(reached, c) + faith + bond;
    }),
  },
);

const halfFiend = 2344;
const fiendishCreature = 2340;
const smiteGood = 2339;

/** The template of fiends brings its own smite; having both makes one more of each. */
const fiendishSmite = (other: number) =>
  antipaladin((reached, c) => gained(1, 3)(reached) + (c.owns(other) || c.owns(halfFiend) ? 1 : 0));

variables(
  {
    61: fiendishSmite(smiteGood), // Smite Good
    2339: fiendishSmite(fiendishCreature), // Smite Good
    5339: antipaladin(touches), // Touch of Corruption
  },
  each([5378, 5379], antipaladin(gained(5, 4))), // Fiendish Boon
  each([5341, 5384, 5386, 5388, 5390], auraOf(10, 'antipaladin')), // Auras of Cowardice, Despair, Vengeance ...
);
