import { bloodlineLevel, steps } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { atLeast, gained, growsWith, level, times } from '../tables/growth';
import { range, variables } from '../tables/variables';

/** Powers of bloodlines grow with the level in their own bloodline. */
const bloodline = growsWith(bloodlineLevel);

const ascension = 3298;
const breathOfDragonDisciples = 4080;

variables(
  each([3346, 6352, 6366, 6372, 6377, 6396], bloodline(level)), // Fey Magic, Aurora Borealis, Solipsism, Earth Glide ...
  // Breath Weapon
  each(
    range(3308, 3313),
    bloodline((reached, c) => {
      return steps(reached, { 9: 1, 17: 2, 20: 3 }) + (c.owns(breathOfDragonDisciples) ? 1 : 0);
    }),
  ),
  // Elemental Blast, Hellfire, Grasp of the Dead, It Was Meant to Be, Snow Shroud, Shadow Well ...
  each([3331, 3332, 3333, 3334, 3351, 3357, 3376, 6344, 6358, 6364, 6371, 6389], bloodline(blasts)),
  {
    3296: bloodline((reached, c) => (c.owns(ascension) ? '&infin;' : reached)), // Wings of Heaven
    3362: bloodline(atLeast(1, gained(3, 4))), // Metamagic Adept
    3375: bloodline(gained(3, 4)), // Fated
    4483: bloodline(times(2, atLeast(0, gained(9, 4)))), // Strength of the Beast
    6370: bloodline((reached) => (reached >= 15 ? reached : 0)), // Rockseer
    8132: bloodline((reached) => steps(reached, { 0: 1, 17: 2 })),
    8133: bloodline((reached) => steps(reached, { 0: 1, 20: 2 })),
  },
);

function blasts(reached: number): number {
  return steps(reached, { 0: 1, 17: 2, 20: 3 });
}
