/** Powers of domains and revelations of mysteries grow with the level in their own domain or mystery. */

import { classIds } from '../../model/ids/classes';
import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import { half } from '../levels/by-level';
import { findNLSCla } from '../levels/class-levels';
import { ownDomainLevel } from '../levels/level-in';
import { maxNivSorts } from '../spells/spells-per-day';
import { each } from '../tables/bonuses';
import { atLeast, type Growth, gained, growsWith, inSteps, level, plus, times } from '../tables/growth';
import { variables } from '../tables/variables';

const domain = growsWith(ownDomainLevel);

/** Rings and clothes that allow a chosen revelation once more. */
const revelationItems: Readonly<Record<number, readonly number[]>> = {
  5044: [6908, 6957], // Battlecry
  5047: [6958], // Battlefield Clarity
  5050: [6959], // Iron Skin
};

/** One use, and one more each time that the level is reached. */
const uses = (first: number, every: number) =>
  domain((level, c, id) => {
    const isHelped = isPouIn(c.optionText('revelations'), id) && revelationItems[id]?.some((item) => c.has(item));
    return 1 + gained(first, every)(level) + (isHelped ? 1 : 0);
  });

const from =
  (first: number): Growth<number> =>
  (level) =>
    level >= first ? level : 0;

variables(
  // Rounds, minutes or bonuses by level: domains, then mysteries
  each(
    [
      3703, 3705, 3709, 3711, 3713, 3721, 3723, 3726, 3729, 3735, 3737, 3738, 3755, 3757, 3763, 6252, 6254, 6262, 6265,
      // Untold: 8114
      6275, 6280, 6282, 6284, 6287, 6289, 6290, 6296, 6313, 6315, 6328, 6332, 8114, 8155, 8159, 8160, 8162, 8163, 8172,
      8179,
    ],
    domain(level),
  ),
  each([5067, 5074, 5081, 5112, 5092, 5103, 5125, 5131, 5148, 5157, 5160, 5161, 5164, 5165, 5173], domain(level)),
  each([5156, 5168], domain(from(7))), // Water Sight, Wind Sight

  each([5043, 5047, 5179], uses(7, 8)), // Surprising Charge, Battlefield Clarity, Delay Affliction
  each([5044, 5069, 5075, 5082, 5105, 5123, 5129, 5140, 5167], uses(5, 5)), // Battlecry, Spray of Shooting Stars, Fire Breath ...
  {
    5050: uses(15, 15), // Iron Skin
    5090: uses(4, 4), // Natural Divination
    5096: uses(3, 3), // Erosion Touch
  },

  each([4639, 6300, 6310, 6316], domain(atLeast(1, gained(8, 6)))), // Purifying Touch, Tugging Strands, Sacrificial Bond, Warding Rune
  each([5046, 5095, 5111, 5163, 5175], domain(gained(7, 4))), // Combat Healer, Life Leach, Soul Siphon, Thunderburst
  // Dancing Weapons, Holy Lance, Chaos Blade, Unity, Staff of Order, Dispelling Touch, Scythe of Evil ...
  each(
    [
      // Untold: 8117
      3692, 3694, 3700, 3707, 3740, 3743, 3745, 6270, 6277, 6294, 6319, 6326, 8117, 8157, 8167, 8168, 8169, 8173, 8177,
      8178, 10940,
    ],
    domain(gained(8, 4)),
  ),
  each([6299, 6320, 6325], domain(atLeast(0, gained(8, 2)))), // Powerful Persuader, Day's Resurgence, Thief of the Gods
  each([3752, 7412, 8196], domain(half)), // Eyes of Darkness, The Stars Are Right, Part the Veil
  each([5065, 8183, 8190, 8192], 1), // Dweller in Darkness, Dragonbreath, It Came from Beyond, Sift
  // Interstellar Void, Raise the Dead
  each([5070, 5109], domain(inSteps({ 0: 1, 10: 2 }))),
  {
    3697: domain(gained(6, 6)), // Good Fortune
    3716: domain(plus(3, level)), // Speak with Animals [Animal]
    8189: domain(gained(1, 4)), // Fool's Privilege
    3761: spellRune, // Spell Rune
    3769: domain(times(2, level)), // Dimensional Hop
    5062: domain(from(10)), // Lure of the Heavens
    5066: domain(gained(5, 5)), // Mantle of Moonlight
    5107: domain(inSteps({ 0: 2, 11: 4 })), // Near Death
    5108: domain(inSteps({ 0: 1, 15: 2 })), // Spirit Walk
  },
);

const RUNE_DOMAIN = 29;

/** The rune holds a spell one level below the highest that the caster of the domain knows. */
function spellRune({ record }: Context): number {
  const casters = [
    { domains: [record.domaine_pre1, record.domaine_pre2], classe: classIds.cleric, progression: 'mag' },
    { domains: [record.domaine_dru], classe: classIds.druid, progression: 'mag' },
    { domains: [record.domaine_inq], classe: classIds.inquisitor, progression: 'bar' },
  ];
  const highest = casters
    .filter(({ domains }) => domains.includes(RUNE_DOMAIN))
    .map(({ classe, progression }) => maxNivSorts(findNLSCla(record, classe), progression));
  return Math.max(1, ...highest.map((spellLevel) => spellLevel - 1));
}
