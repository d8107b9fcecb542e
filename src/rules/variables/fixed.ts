/** Powers that everyone can use equally often. How long a period is, the power itself says. */

import { range } from '../../text/sequences';
import { each } from '../tables/bonuses';
import { variables } from '../tables/variables';

variables(
  // Once: class features
  each(
    [
      1,
      48,
      1230,
      3297,
      3358,
      3377,
      3378,
      3599,
      4005,
      4014,
      4031,
      4049,
      4050,
      4062,
      4064,
      4204,
      4227,
      4638,
      4935,
      4936,
      4955,
      4966,
      4981,
      5064,
      5083,
      5097,
      5102,
      5128,
      5138,
      5142,
      5149,
      5217,
      5302,
      5917,
      5923,
      5928,
      5933,
      6227,
      6272,
      6339,
      6341,
      6353,
      6359,
      6365,
      6390,
      6391,
      6589,
      6597,
      6603,
      6655,
      6658,
      6660,
      6678,
      6685,
      6686,
      6689,
      6692,
      6693,
      6694,
      7584,
      7645,
      7671,
      7675,
      7677,
      7678,
      7679,
      7680,
      7684,
      8112,
      8131, // Untold: 8131
    ],
    1,
  ),
  each(range(6039, 6043), 1), // Energy Absorption
  // Once: feats and traits
  each(
    [
      // Untold: 7782-7783 7847 7881
      1482,
      1511,
      1514,
      5398,
      5416,
      5449,
      5549,
      5550,
      7534,
      7540,
      7544,
      7555,
      7581,
      7782,
      7783,
      7847,
      7860,
      7868,
      7881,
      7894,
      7897,
      86,
      118,
      137,
      2505,
      6830,
      6831,
      6832,
      6869,
      6870,
      6871,
      7286,
      7338, // Untold: 6831 6870 7286 7338
    ],
    1,
  ),
  each(range(4347, 4365), 1), // Untold: 4347-4365
  each(range(5585, 5588), 1), // Shield Specialization
  each(range(7827, 7839), 1), // Untold: 7827-7839
  // Once: creatures
  each(range(2400, 2405), 1), // Breath Weapon
  each(
    [
      2481, 2483, 2485, 2486, 2503, 2579, 2605, 4429, 4568, 4570, 4590, 4601, 4603, 4607, 4608, 4611, 4614, 4616, 4617,
      4818, 7221, 7264, 7496, 7507,
    ],
    1,
  ),
  // Once: items
  each(
    [
      1624, 1637, 1691, 1704, 1705, 1726, 1734, 1827, 1830, 1831, 1832, 1990, 1991, 2039, 2040, 2052, 4397, 4398, 4445,
      6907, 6919, 6942, 6950, 7041, 7043, 7100, 7162, 7168, 7172,
    ],
    1,
  ),
  each(range(1779, 1788), 1), // Pearls of Power
  each(range(4389, 4395), 1), // Rods of Thunder and Lightning, Rod of Splendor
  // Once: others
  each(range(983, 1035), 1),
  each([4384, 4469, 4643, 4653, 4856, 8091, 8120], 1), // Untold: 4384 4469 4643 4653 4856 8091 8120

  each([1519, 1825, 1843, 1969, 4808], 2), // Blinding Shield, figurine, Gloves of Arrow Snaring, Pipes of Haunting, Change Size
  each(range(1707, 1724), 3), // Metamagic Rods
  each(range(6961, 7011), 3),
  each(range(2158, 2167), 3), // Orbs of Dragonkind
  each([1701, 1826, 2690, 4556, 4567, 4588, 4618, 4835, 4858, 4904, 4905, 4973, 7115, 7181], 3), // Untold: 4858 7181
  each([1829, 2116, 4578, 4968], 4), // Figurine, Mirror of Opposition, a dragon's ability, Calling
  {
    2104: 6, // Robe of Stars
    1828: 7, // Figurine of Wondrous Power
    2240: 8, // Web
    2034: 9, // Broom of Flying
    2046: 15, // Cloak of Displacement, Major
    1520: 26, // Undead Controlling Armor
    2106: 36, // Cube of Force
    1733: 500, // Rod of Rulership
  },
  // Untold: 4652
  each([1640, 1700, 1963, 2015, 2056, 2101, 4652, 9041], 10), // Boots of Speed, Bag of Tricks and others
  each([1833, 2508], 24), // Figurine, Spikes
  each([2053, 2092], 100), // Cube of Frost Resistance, Ring Gates

  // Not uses, but a caster level and the reach of auras
  each([2260, 2262], 14), // Truespeech, Teleport
  each([3724, 3731, 3758, 3764, 4498, 4634], 30),
);
