import { archetypeIds } from '../../model/ids/archetypes';
import { powerIds } from '../../model/ids/powers';
import { isUnburdened, movesAsMonk } from '../bonuses/worn';
import { half } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { each } from '../tables/bonuses';
import {
  atLeast,
  favouredClassBonuses,
  favouredClassChoices,
  gained,
  growsWithClass,
  level,
  times,
} from '../tables/growth';
import { variables } from '../tables/variables';

const monk = growsWithClass('monk');

/** Monks learn these strikes faster than others, who count a quarter of their other levels. */
const strikesPerDay = monk((level, c) => level + Math.floor((c.level - level) / 4));

const EXTRA_KI = 1397;
const MORE_STUNNING_FISTS = 5321;

variables(
  each([3624, 6566, 6567, 6587, 6596, 6601], monk(level)), // Wholeness of Body, Ki Sacrifice, True Sacrifice ...
  each([5439, 5492], monk(stepsOnAir)), // Spider Step, Cloud Step
  each([5428, 5430, 5506, 5597], strikesPerDay), // Punishing Kick, Perfect Strike, Elemental Fist, Touch of Serenity
  {
    3618: monk(times(10, half)), // Slow Fall
    3628: (c) => Math.max(1, findNivArch(c.record, archetypeIds.martialArtist) - 14), // Quivering Palm
    8210: monk(gained(13, 3)), // Defensive Roll
    8208: monk(gained(7, 3)), // Physical Resistance
    6560: monk(atLeast(1, gained(3, 2))), // Drunken Ki
    // Stunning Fist
    1491: (c, id) => {
      const options =
        favouredClassChoices(c.master, 'monk', 'halfOrc') + favouredClassChoices(c.master, 'monk', 'halfling');
      return (
        strikesPerDay(c, id) + (c.owns(MORE_STUNNING_FISTS) ? half(options) : 0) + (c.has(powerIds.monksRobe) ? 1 : 0)
      );
    },
    // AC Bonus
    3613: monk((level, c) => (movesAsMonk(c) ? c.modifier('sagesse') + Math.floor(level / 4) : 0)),
    3614: monk((level, c) => (isUnburdened(c) ? 10 * Math.floor(level / 3) : 0)), // Fast Movement
    // Ki Pool
    3617: monk((level, c) => {
      const counted = level + (c.has(powerIds.necklaceOfKiSerenity) ? 4 : 0);
      const [first, second] = favouredClassBonuses(c, 'nbKi').map((bonus) => Math.floor(bonus / 4));
      const mystic = findNivArch(c.record, archetypeIds.kiMystic) > 0 ? 2 : 0;
      return (
        c.permanentModifier('sagesse') +
        (counted < 4 ? 0 : half(counted) + mystic) +
        2 * c.timesOwned(EXTRA_KI) +
        first +
        second
      );
    }),
  },
);

/** In feet */
function stepsOnAir(level: number): number {
  return Math.min(50, 5 * half(level));
}
