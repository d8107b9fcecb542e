import type { Context } from '../context';
import { each } from '../tables/bonuses';
import {
  atLeast,
  favouredClassBonuses,
  favouredClassChoices,
  gained,
  growsWithClass,
  half,
  level,
  times,
} from '../tables/growth';
import { variables } from '../tables/variables';

const monk = growsWithClass('monk');

/** Monks learn these strikes faster than others, who count a quarter of their other levels. */
const strikesPerDay = monk((reached, c) => reached + Math.floor((c.level - reached) / 4));

const monksRobe = 2020;
const kiNecklace = 7119;
const extraKi = 1397;
const moreStunningFists = 5321;
const pinned = 1281;
const helpless = 1294;
const noShield = 12;

const lightlyLoaded = ({ record }: Context) => record.charge_transportee <= 1 && record.typ_armure_portee === 0;

variables(
  each([3624, 6566, 6567, 6587, 6596, 6601], monk(level)), // Wholeness of Body, Ki Sacrifice, True Sacrifice ...
  each([5439, 5492], monk(stepsOnAir)), // Spider Step, Cloud Step
  each([5430, 5506, 5597], strikesPerDay), // Perfect Strike, Elemental Fist, Touch of Serenity
  {
    3618: monk(times(10, half)), // Slow Fall
    6560: monk(atLeast(1, gained(3, 2))), // Drunken Ki
    // Stunning Fist
    1491: (c, id) => {
      const options =
        favouredClassChoices(c.master, 'monk', 'halfOrc') + favouredClassChoices(c.master, 'monk', 'halfling');
      return strikesPerDay(c, id) + (c.owns(moreStunningFists) ? half(options) : 0) + (c.has(monksRobe) ? 1 : 0);
    },
    // AC Bonus
    3613: monk((reached, c) => {
      const isFree = c.record.objets_equipes_bouclier === noShield && !c.has(pinned) && !c.has(helpless);
      return isFree && lightlyLoaded(c) ? c.modifier('sagesse') + Math.floor(reached / 4) : 0;
    }),
    3614: monk((reached, c) => (lightlyLoaded(c) ? 10 * Math.floor(reached / 3) : 0)), // Fast Movement
    // Ki Pool
    3617: monk((reached, c) => {
      const counted = reached + (c.has(kiNecklace) ? 4 : 0);
      const [first, second] = favouredClassBonuses(c, 'nbKi').map((bonus) => Math.floor(bonus / 4));
      return c.modifier('sagesse') + (counted < 4 ? 0 : half(counted)) + 2 * c.timesOwned(extraKi) + first + second;
    }),
  },
);

/** In feet */
function stepsOnAir(reached: number): number {
  return Math.min(50, 5 * half(reached));
}
