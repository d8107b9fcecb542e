/** Powers that show how much of them there is in a day. */

import { powerIds } from '../../model/ids/powers';
import { each } from '../tables/bonuses';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { calcVarPou } from '../tables/variables';
import { bonus, brackets, feet, uses, value } from './parts';

function feetADay(t: PowerTextContext): string {
  return `${t.feet(5 * Number(t.value))}${t.perDay}`;
}

information(
  // Uses a day: class features, revelations, domains, feats
  each(
    [
      3223, 3280, 3294, 3323, 3324, 3325, 3326, 3344, 3349, 3355, 3362, 3376, 3570, 3575, 3581, 3584, 3587, 3590, 3592,
      // Untold: 3741
      3593, 3599, 3692, 3696, 3697, 3699, 3702, 3707, 3714, 3718, 3720, 3739, 3740, 3741, 3742, 3743, 3745, 3754, 3756,
      3765, 3768, 4014, 4029, 4030, 4049, 4050, 4056, 4210, 4214, 4216, 4222, 4223, 4578, 4639, 4747, 4946, 4973, 5022,
      5089, 5111, 5122, 5129, 5150, 5162, 5175, 5430, 6116, 6123, 6285, 6288, 6293, 6298, 6299, 6300, 6301, 6304, 6307,
      6308, 6310, 6312, 6315, 6320, 6324, 6325, 6327, 6336, 6356, 6358, 6371, 6375, 6381, 6445, 6470, 6472, 6494, 6513,
      // Untold: 8115-8116 8130
      6520, 6521, 6533, 6641, 6642, 6647, 6656, 6659, 6661, 6667, 6668, 6697, 7412, 7585, 7646, 8111, 8115, 8116, 8130,
      8145, 8210, 8176,
    ],
    brackets(uses()),
  ),
  // Rounds: Rage, Abyssal Claws, Draconic Claws, Fleeting Glance, Invisibility Field ...
  each(
    [
      3, 3287, 3303, 3345, 3582, 3709, 3716, 3735, 3737, 3738, 3752, 3763, 4584, 5023, 5081, 5125, 5228, 5238, 5906,
      6252, 6255, 6287, 6289, 6290, 6328, 6332, 6377, 6516, 6522, 6527, 6534, 6538,
    ],
    brackets(uses('rd')),
  ),
  // Minutes: Power of Giants, Wings of Fire, Wings of Air, Gaseous Form, Tongues, Hag's Eye, Twin Eidolon ...
  each([4484, 5074, 5160, 5164, 5197, 5213, 5240, 6254, 6366, 6372, 6396], brackets(uses('min'))),
  each([5157, 5195, 5973], brackets(uses('hr'))), // Fluid Travel, Disguise, Easy March
  each([3585, 4215, 6536], brackets(feetADay)), // Dimensional Steps, Shadow Jump, Shadow Step
  {
    2469: brackets((t) => (t.value ? `${t.value} rd${t.perDay}` : '')), // Rage
    3576: brackets(uses('rd'), feet(30)), // Aura of Despair
    3578: brackets(uses(), (t) => `1d4+${calcVarPou(t.c, powerIds.intenseSpells)}`), // Force Missile
    5066: brackets((t) => (Number(t.value) > 0 ? uses()(t) : '')), // Mantle of Moonlight
    6500: brackets(bonus(value), uses()), // Ready Pike
  },
);
