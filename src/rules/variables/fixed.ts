/** Powers that everyone can use equally often. How long a period is, the power itself says. */

import { range } from '../../text/sequences';
import { each } from '../tables/bonuses';
import { variables } from '../tables/variables';

variables(
  // Once: class features
  each(
    [
      1, // Arcane Bond (bonded object)
      48, // Eidolon
      1230, // Renewed Vigor
      3297, // Conviction
      3358, // Incorporeal Form
      3377, // Within Reach
      3378, // Destiny Realized
      3599, // Scry on Familiar
      4005, // Resiliency
      4014, // Defensive Roll
      4031, // Hail of Arrows
      4049, // Swift Death
      4050, // Angel of Death
      4062, // Call Down the Legends
      4064, // Lay of the Exalted Dead
      4204, // True Lore
      4227, // Spell Synthesis
      4638, // Deflection Aura
      4935, // Dilution
      4936, // Elixir of Life
      4955, // Philosopher's Stone
      4966, // Knight's Challenge
      4981, // Moment of Triumph
      5064, // Guiding Star
      5083, // Firestorm
      5097, // Final Revelation [Nature]
      5102, // Transcendental Bond [Touch Spell]
      5128, // Steelbreaker Skin
      5138, // Arcane Archivist
      5142, // Think on It
      5149, // Blizzard
      5217, // Natural Disaster
      5302, // Spell Scent
      5917, // Renewed Defense
      5923, // Last Word
      5928, // Animal Speech
      5933, // Plant Speech
      6227, // Run Like the Wind
      6272, // Guarded Hearth
      6339, // Raise the Deep
      6341, // Aquatic Telepathy [Call]
      6353, // Breaching the Gulf
      6359, // Enveloping Darkness
      6365, // Eye of Somnus
      6390, // Ride the Lightning
      6391, // Storm Lord
      6589, // Aspect of the Tiger
      6597, // Touch of Peace
      6603, // Mystic Persistence
      6655, // Spiritual Bond
      6658, // Assault Leader
      6660, // Camouflage
      6678, // Positioning Attack
      6685, // Another Day
      6686, // Redirect Attack
      6689, // Knock-Out Blow
      6692, // Master of Disguise
      6693, // Thoughtful Reexamining
      6694, // Hunter's Surprise
      7584, // Blessing of the Harrow
      7645, // Mantis Form
      7671, // Concentrate
      7675, // Critical Strike
      7677, // Quickened Magic
      7678, // Empowered Magic
      7679, // Maximized Magic
      7680, // Silent Magic
      7684, // Still Magic
      8112, // Reveal Form
      8131, // Untold: 8131
    ],
    1,
  ),
  // Once: feats and traits
  each(
    [
      1482, // Improved Lightning Reflexes
      1511, // Improved Great Fortitude
      1514, // Improved Iron Will
      5398, // Well-Prepared
      5416, // Fight On
      5449, // Lucky Halfling
      5549, // Heroic Recovery
      5550, // Heroic Defiance
      7534, // Eye of the Arclord
      7544, // Harrowed
      7555, // Survivor
      7581, // Noble Scion [Magic]
      7782, // Untold: 7782
      7783, // Untold: 7783
      7847, // Untold: 7847
      7853, // Sorcerous Bloodstrike
      7860, // Judgment Surge
      7868, // Die for Your Master
      7881, // Untold: 7881
      7894, // Prophetic Visionary
      7897, // Create Sanguine Elixir
      86, // Orc Ferocity
      118, // Eternal Hope
      137, // Heart of the Fields
      2505, // Heart of the Fields [Profession (soothsayer)]
      6830, // Childhood Crush [Ameiko]
      6831, // Untold: 6831
      6832, // Childhood Crush [Shalelu]
      6869, // Chance Encounter
      6870, // Untold: 6870
      6871, // Exposed to Awfulness
      7286, // Untold: 7286
      7338, // Untold: 7338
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
      2481, // Magma Form
      2483, // Dehydrate
      2485, // Change Size
      2486, // Boiling Rain
      2503, // Flash of Insight
      2579, // Profane Gift
      2605, // Stunning Screech
      4429, // Terrifying Croak
      4568, // Ice Shape
      4570, // Ice Tomb [white dragon]
      4590, // Corrupt Water
      4601, // Summon Djinni
      4603, // Sandstorm [brass dragon]
      4607, // Tidal Wave
      4608, // Vortex
      4611, // Deadly Joke
      4614, // Mass Laughter
      4616, // Divine Aid
      4617, // Luck
      4818, // Haste
      7221, // Blood Frenzy
      7264, // Children of the Night
      7496, // Roar
      7507, // Shrieking Frenzy
    ],
    1,
  ),
  // Once: items
  each(
    [
      1624, // Luck Blade
      1637, // Banded Mail of Luck
      1691, // Ring of Djinni Calling
      1704, // Rod of Alertness
      1705, // Rod of the Viper
      1726, // Rod of Security
      1734, // Rod of Flailing
      1827, // Figurine of Wondrous Power, Golden Lions
      1830, // Figurine of Wondrous Power, Obsidian Steed
      1831, // Figurine of Wondrous Power, Onyx Dog
      1832, // Figurine of Wondrous Power, Serpentine Owl
      1990, // Strand of Prayer Beads
      1991, // Strand of Prayer Beads, Greater
      2039, // Horn of Blasting
      2040, // Horn of Blasting, Greater
      2052, // Iron Bands of Binding
      4397, // Lyre of Building [Protection]
      4398, // Lyre of Building [Construction]
      4445, // Besmara's Tricorne
      6907, // Mistmail
      6919, // Battlement Shield
      6942, // Beaststrike Club
      6950, // Spirit Blade
      7041, // All Tools Vest
      7043, // Scabbard of Vigor
      7100, // Horn of the Huntmaster
      7162, // Horn of Antagonism
      7168, // Annihilation Spectacles
      7172, // Cauldron of Resurrection
      9055, // Efreeti Bottle
    ],
    1,
  ),
  each(range(1779, 1788), 1), // Pearls of Power
  each(range(4389, 4395), 1), // Rods of Thunder and Lightning, Rod of Splendor
  // Once: others
  each(range(983, 1035), 1),
  each(
    [
      4384, // Untold: 4384
      4469, // Untold: 4469
      4643, // Untold: 4643
      4653, // Untold: 4653
      4856, // Untold: 4856
      8091, // Untold: 8091
      8120, // Untold: 8120
    ],
    1,
  ),

  each(
    [
      1519, // Blinding Shield
      1825, // Figurine of Wondrous Power, Bronze Griffon
      1843, // Gloves of Arrow Snaring
      1969, // Pipes of Haunting
      4808, // Change Size [genie]
    ],
    2,
  ),
  each(range(1707, 1724), 3), // Metamagic Rods
  each(range(6961, 7011), 3),
  each(range(2158, 2167), 3), // Orbs of Dragonkind
  each(
    [
      1701, // Rod of Enemy Detection
      1826, // Figurine of Wondrous Power, Ebony Fly
      2690, // Unholy Nimbus
      4556, // Devil Shaping
      4567, // Freezing Fog
      4588, // Charm Reptiles
      4618, // Detect Gems
      4835, // Evil Eye
      4858, // Untold: 4858
      4904, // Mind Thrust
      4905, // Psychic Crush
      4973, // Danger Ward
      7115, // Book of the Loremaster
      7181, // Untold: 7181
    ],
    3,
  ),
  each(
    [
      1829, // Figurine of Wondrous Power, Marble Elephant
      2116, // Mirror of Opposition
      4578, // Awaken Treants
      4968, // Calling
    ],
    4,
  ),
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
  each(
    [
      1640, // Mithral Full Plate of Speed
      1700, // Rod of Flame Extinguishing
      1963, // Slippers of Spider Climbing
      2015, // Boots of Speed
      2056, // Robe of Scintillating Colors
      2101, // Cloak of Etherealness
      4652, // Untold: 4652
      9041, // Bag of Tricks
    ],
    10,
  ),
  each([1833, 2508], 24), // Figurine, Spikes
  each([2053, 2092], 100), // Cube of Frost Resistance, Ring Gates

  // Not uses, but a caster level and the reach of auras
  each([2260, 2262], 14), // Truespeech, Teleport
  each(
    [
      3724, // Aura of Madness [Effect]
      3731, // Divine Presence [Effect]
      3758, // Ward Against Death [Effect]
      3764, // Nimbus of Light [Effect]
      4498, // Unnatural Aura
      4634, // Aura of Healing [Effect]
    ],
    30,
  ),
);
