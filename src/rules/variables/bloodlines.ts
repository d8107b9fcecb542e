/** Powers of bloodlines grow with the level in their own bloodline. */

import { powerIds } from '../../model/ids/powers';
import { range } from '../../text/sequences';
import { reached } from '../levels/by-level';
import { bloodlineLevel } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { atLeast, gained, growsWith, inSteps, level, times } from '../tables/growth';
import { variables } from '../tables/variables';

const bloodline = growsWith(bloodlineLevel);

variables(
  each([3345, 6352, 6366, 6372, 6377, 6396], bloodline(level)), // Fleeting Glance, Aurora Borealis, Solipsism, Earth Glide ...
  each([8560, 8566], 1), // Efreeti Form, Whirlwind Form
  // Breath Weapon
  each(
    range(3308, 3313),
    bloodline((level, c) => {
      return reached(level, { 0: 0, 9: 1, 17: 2, 20: 3 }) + (c.owns(powerIds.breathWeaponOfDragonDisciple) ? 1 : 0);
    }),
  ),
  // Elemental Blast, Hellfire, Grasp of the Dead, Snow Shroud, Shadow Well ...
  each([3331, 3332, 3333, 3334, 3351, 3357, 6344, 6358, 6364, 6371, 6389, 8583], bloodline(blasts)),
  {
    3296: bloodline((level, c) => (c.owns(powerIds.ascension) ? '&infin;' : level)), // Wings of Heaven
    3362: bloodline(atLeast(1, gained(3, 4))), // Metamagic Adept
    3375: bloodline(gained(3, 4)), // Fated
    3376: bloodline(inSteps({ 0: 1, 17: 2 })), // It Was Meant to Be
    4483: bloodline(times(2, atLeast(0, gained(9, 4)))), // Strength of the Beast
    6370: bloodline((level) => (level >= 15 ? level : 0)), // Rockseer
    8572: bloodline(gained(3, 5)), // Fascinating Music
    8592: bloodline(gained(3, 4)), // Mind Reader
    8132: bloodline(inSteps({ 0: 1, 17: 2 })), // Untold: 8132
    8133: bloodline(inSteps({ 0: 1, 20: 2 })), // Untold: 8133
  },
);

function blasts(level: number): number {
  return reached(level, { 0: 1, 17: 2, 20: 3 });
}
