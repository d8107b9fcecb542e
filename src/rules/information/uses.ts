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
      3223, // Lore Master
      3280, // Acidic Ray
      3294, // Heavenly Fire
      3323, // Elemental Ray [Air]
      3324, // Elemental Ray [Water]
      3325, // Elemental Ray [Fire]
      3326, // Elemental Ray [Earth]
      3344, // Laughing Touch
      3349, // Corrupting Touch
      3355, // Grave Touch [undead bloodline]
      3362, // Metamagic Adept
      3376, // It Was Meant to Be
      3570, // Energy Absorption
      3575, // Dazing Touch
      3581, // Blinding Ray
      3584, // Acid Dart
      3587, // Grave Touch
      3590, // Telekinetic Fist
      3592, // Hand of the Apprentice
      3593, // Metamagic Mastery
      3599, // Scry on Familiar
      3692, // Dancing Weapons
      3696, // Bit of Luck
      3697, // Good Fortune
      3699, // Touch of Chaos
      3702, // Dazing Touch [Charm]
      3707, // Unity
      3714, // Icicle
      3718, // Fire Bolt
      3720, // Wooden Fist
      3739, // Touch of Law
      3740, // Staff of Order
      3741, // Untold: 3741
      3742, // Hand of the Acolyte
      3743, // Dispelling Touch
      3745, // Scythe of Evil
      3754, // Resistant Touch
      3756, // Gentle Rest
      3765, // Acid Dart [Earth]
      3768, // Agile Feet
      4014, // Defensive Roll
      4029, // Seeker Arrow
      4030, // Phase Arrow
      4049, // Swift Death
      4050, // Angel of Death
      4056, // Live to Tell the Tale
      4210, // Shadow Illusion
      4214, // Shadow Call
      4216, // Shadow Power
      4222, // Impromptu Sneak Attack
      4223, // Tricky Spells
      4578, // Awaken Treants
      4639, // Purifying Touch
      4747, // Teamwork Feat [hunter, change]
      4946, // Extend Potion
      4973, // Danger Ward
      5022, // Teamwork Feat [inquisitor, change]
      5089, // Undo Artifice
      5111, // Soul Siphon
      5122, // Touch of Acid
      5129, // Mighty Pebble
      5150, // Wintry Touch
      5162, // Touch of Electricity
      5175, // Combat Healer [oracle]
      5430, // Perfect Strike
      6116, // Probable Path
      6123, // Quick Change [bard]
      6285, // Cloud of Smoke
      6288, // Honor Bound
      6293, // Restorative Touch
      6298, // Liberty's Blessing
      6299, // Powerful Persuader
      6300, // Tugging Strands
      6301, // Malign Eye
      6304, // Insane Focus
      6307, // Arcane Beacon
      6308, // Divine Vessel [Divine]
      6310, // Sacrificial Bond
      6312, // Enlarge
      6315, // Speak with Dead [Ancestors]
      6320, // Day's Resurgence
      6324, // Sudden Shift
      6325, // Thief of the Gods
      6327, // Seize the Initiative
      6336, // Dehydrating Touch
      6356, // Shadowstrike
      6358, // Shadow Well
      6371, // Crystal Shard
      6375, // Protoplasm
      6381, // Serpent's Fang
      6445, // Fleet Footed
      6470, // Reliable Strike
      6472, // Deadly Critical
      6494, // Relentless Steed
      6513, // Dancing Flame
      6520, // Counterspell Mastery
      6521, // Prescience
      6533, // Versatile Evocation
      6641, // Ranger's Luck
      6642, // Inspired Moment
      6647, // Spirit Bond
      6656, // Peerless Maneuver
      6659, // Honeyed Words
      6661, // Charmer
      6667, // Hard to Fool
      6668, // Fast Fingers
      6697, // Second Chance
      7412, // The Stars Are Right
      7585, // Harrow Casting
      7646, // Fading
      8111, // Burn Shroud
      8115, // Untold: 8115
      8116, // Untold: 8116
      8130, // Untold: 8130
      8145, // Grit [gunslinger]
      8210, // Defensive Roll [martial artist]
      8176, // Touch of Loyalty
    ],
    brackets(uses()),
  ),
  // Rounds
  each(
    [
      3, // Rage
      3287, // Abyssal Claws
      3303, // Draconic Claws
      3345, // Fleeting Glance
      3582, // Invisibility Field
      3709, // Remote Viewing
      3716, // Speak with Animals [Animal]
      3735, // Weapon Master
      3737, // Liberation
      3738, // Freedom's Call
      3752, // Eyes of Darkness
      3763, // Nimbus of Light
      4584, // Mirage
      5023, // Bane
      5081, // Gaze of Flames
      5228, // Bond Senses
      5238, // Merge Forms
      5906, // Defensive Stance
      6252, // Thundercloud [Cloud]
      6255, // Metal Fist
      6287, // Aura of Heroism
      6289, // Protective Aura [Agathion]
      6290, // Aura of Menace [Archon]
      6328, // Body of Ice
      6332, // Gale Aura
      6377, // Reality Wrinkle
      6516, // Earth Glide [wizard]
      6522, // Foretell
      6527, // Irresistible Demand
      6534, // Elemental Manipulation
      6538, // Bedeviling Aura
    ],
    brackets(uses('rd')),
  ),
  // Minutes
  each(
    [
      4484, // Power of Giants
      5074, // Wings of Fire
      5125, // Earth Glide
      5160, // Wings of Air
      5164, // Gaseous Form
      5197, // Tongues
      5213, // Hag's Eye
      5240, // Twin Eidolon
      6254, // Tunnel Runner
      6366, // Solipsism
      6372, // Earth Glide
      6396, // Rooting
    ],
    brackets(uses('min')),
  ),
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
