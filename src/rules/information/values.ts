/** Powers that show their own number or text and hardly anything else about the creature. */

import { IMMUNE } from '../../model/ids/resistances';
import { range } from '../../text/sequences';
import { each } from '../tables/bonuses';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { bonus, brackets, casterLevel, count, dc, feet, figure, labelled, type Part, value, word } from './parts';

information(
  // Bonuses
  each(
    [
      4, 14, 34, 36, 52, 53, 1213, 1248, 1249, 1251, 1392, 3375, 3381, 3571, 3574, 3577, 3580, 3583, 4044, 4054, 4085,
      4086, 4092, 4201, 4483, 4622, 4627, 4778, 4783, 4975, 4984, 4996, 5107, 5299, 5338, 5403, 5448, 5999, 6000, 6005,
      6018, 6115, 6122, 6143, 6153, 6159, 6171, 6178, 6210, 6214, 6226, 6400, 6410, 6477, 6699, 6705, 6706, 6708, 7367,
      7384, 7622,
    ],
    brackets(bonus(value)),
  ),
  // Protective Aura, Truespeech, Teleport, Drench, Malevolence, Unholy Champion, Ki Sacrifice, True Sacrifice ...
  // Untold: 8114
  each([2257, 2258, 2260, 2262, 2457, 4788, 5340, 6566, 6567, 6596, 6601, 8114], brackets(casterLevel(value))),
  // Saving throws against feats, class features and monster abilities
  each(
    [
      824, 1357, 1358, 1362, 1363, 1493, 2203, 2232, 2261, 2438, 2499, 2546, 2550, 2558, 2578, 2596, 2598, 2606, 2614,
      // Untold: 3264
      2656, 2661, 2665, 2682, 2840, 3264, 3521, 3994, 4032, 4043, 4046, 4065, 4382, 4495, 4502, 4507, 4515, 4516, 4520,
      // Untold: 4797 4801 4803
      4522, 4523, 4527, 4529, 4530, 4532, 4537, 4550, 4554, 4555, 4587, 4773, 4787, 4797, 4801, 4803, 4811, 4813, 4821,
      // Untold: 4880
      4829, 4831, 4839, 4841, 4860, 4862, 4864, 4879, 4880, 4882, 4899, 5007, 5029, 5424, 5434, 5838, 6002, 6237, 6239,
      // Untold: 7492 7494-7495 7497-7498 7500 7514 7520 7781
      6334, 7215, 7220, 7227, 7268, 7269, 7270, 7273, 7492, 7494, 7495, 7497, 7498, 7500, 7514, 7520, 7781, 8105, 9534,
      9535, 9538, 9539, 9542, 9543, 9545,
    ],
    brackets(dc(value)),
  ),
  // Trample, Gnaw, Mandibles, Lore Keeper
  each(
    [2221, 2509, 3269, 3708],
    brackets((t) => String(t.value || '')),
  ),
  // Auras
  each(
    [
      3635, 3678, 3680, 3682, 3683, 3724, 3731, 3758, 3764, 4498, 4634, 5341, 5384, 5386, 5388, 5390, 5439, 5492, 6604,
      7738, 7752,
    ],
    brackets(feet(value)),
  ),
  {
    1214: brackets(labelled('level', value)), // Improved Uncanny Dodge
    1342: brackets(figure('1d10+', value)), // Two-Weapon Rend
    2296: brackets(labelled('squeeze: size', value)), // Snatch
    2435: brackets((t) => `${t.value} ${t.said('ft radius')}`), // Ink Cloud
    2468: brackets((t) => `${t.value} and ${t.said('trip')}`), // Death Roll
    3568: brackets((t) => (t.value === IMMUNE ? t.said('immunity') : String(t.value))), // Resistance
    3624: brackets(count(value, 'hp')), // Wholeness of Body
    3761: brackets(labelled('level', value)), // Spell Rune
    3769: brackets(count(value, 'squares')), // Dimensional Hop
    4053: brackets(count(value, 'gp')), // Deep Pockets
    4226: brackets(labelled('level', value)), // Combined Spells
    4593: brackets(figure('', value, 'd6')), // Acidic Bite
    4619: brackets(count(value, 'Str')), // Weakening Breath
    4828: brackets(() => '1d6'), // Cold
    4960: brackets((t) => `${t.value} ${Number(t.value) > 1 ? 'points' : 'point'}`), // Resolute
    6560: brackets(figure('max. ', value)), // Drunken Ki
    6715: brackets(count(value, 'rd')), // Brutal Beating
  },
  each([4460, 5501], brackets(feet(value, '+'))), // Fleet, Combat Patrol
  each([3614, 6713], brackets(feet(value, '+ '))), // Fast Movement, Deadly Range
  each(range(6245, 6249), brackets(count(value, 'temporary hp'))), // Totemic Summons
  each([4997, 5005], brackets(bannerBonuses)), // Banner
  each([1317, 1512], brackets(trade(2))), // Power Attack, Deadly Aim
  each([1377, 7800], brackets(trade(1))), // Combat Expertise, Defending Eidolon
);

/** The second bonus is one lower. */
function bannerBonuses(t: PowerTextContext): string {
  return `+${t.value}/+${Number(t.value) - 1}`;
}

/** A penalty for a bonus. */
function trade(factor: number): Part {
  return (t) => `-${t.value}/+${factor * Number(t.value)}`;
}

information(
  each([4494, 4892, 4897, 5289, 5836], brackets(feet(30), dc(value))), // Mucus Cloud, Despair, Charming Gaze ...
  // Untold: 7510
  each([4640, 7510], brackets(feet(20))), // Deflection Aura
  {
    2555: brackets((t) => t.said('range: ') + feet(30)(t), dc(value)), // Unnerving Gaze
    4836: brackets(feet(60), dc(value)), // Horrific Appearance
    4881: brackets(word('turn to stone permanently'), feet(30), dc(value)), // Petrifying Gaze
    5086: brackets(feet(10)), // Heat Aura
    6335: brackets(feet(90)), // Scent Metals
    6740: brackets(feet(20), (t) => `4d6 ${t.said('fire')}`, dc(value)), // Shroud of Flame
    7396: brackets(feet(25)), // Covetous Aura
    7491: brackets(feet(120), dc(value)), // Untold: 7491
  },
);
