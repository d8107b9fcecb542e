/** Who holds an Orb of Dragonkind has the defences of the dragon in it. */

import type { Context } from '../context';

interface DragonDefences {
  Ref: number;
  Vig: number;
  Vol: number;
  armourClass: number;
  touch: number;
}

function defences(Ref: number, Vig: number, Vol: number, armourClass: number, touch: number): DragonDefences {
  return { Ref, Vig, Vol, armourClass, touch };
}

const orbs: Readonly<Record<number, DragonDefences>> = {
  2158: defences(14, 19, 16, 37, 8), // White
  2159: defences(13, 21, 19, 37, 5), // Blue
  2160: defences(13, 20, 18, 38, 8), // Brass
  2161: defences(15, 21, 23, 38, 5), // Silver
  2162: defences(14, 23, 24, 39, 5), // Gold
  2163: defences(13, 21, 21, 37, 5), // Bronze
  2164: defences(13, 20, 19, 39, 8), // Copper
  2165: defences(13, 20, 18, 38, 8), // Black
  2166: defences(13, 22, 21, 38, 5), // Red
  2167: defences(12, 20, 20, 36, 5), // Green
};

/** The defences that the orbs held give, in the order of the table. */
export function dragonDefences(c: Context): DragonDefences[] {
  return Object.entries(orbs)
    .filter(([power]) => c.has(Number(power)))
    .map(([, dragon]) => dragon);
}
