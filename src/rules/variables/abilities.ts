import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Ability } from '../../model/tables/abilities';
import type { Context } from '../context';
import { fiendishSorcery } from '../spells/class-spells';
import { each } from '../tables/bonuses';
import { favouredClassBonus } from '../tables/growth';
import { variables } from '../tables/variables';

/** Three uses a day and the ability modifier, with what a favoured class adds to this power. */
const threeAnd = (ability: Ability) => (c: Context, id: number) =>
  3 + c.permanentModifier(ability) + favouredClassBonus(c, id);

variables(
  // Summon Monster, bloodlines and mysteries
  each(
    [
      47, // Summon Monster
      3280, // Acidic Ray
      3294, // Heavenly Fire
      3303, // Draconic Claws
      3323, // Elemental Ray [Air]
      3324, // Elemental Ray [Water]
      3325, // Elemental Ray [Fire]
      3326, // Elemental Ray [Earth]
      3344, // Laughing Touch
      3355, // Grave Touch [undead bloodline]
      3374, // Touch of Destiny
      4481, // Touch of Rage
      5076, // Touch of Flame
      5106, // Death's Touch
      5122, // Touch of Acid
      5150, // Wintry Touch
      5162, // Touch of Electricity
      6336, // Dehydrating Touch
      6342, // Cold Steel
      6350, // Minute Meteors
      6356, // Shadowstrike
      6369, // Tremor
      6375, // Protoplasm
      6387, // Thunderstaff
      6393, // Tanglevine
      8130, // Untold: 8130
      8571, // Beguiling Voice
      8581, // Horrific Visage
      8591, // Silver Tongue
    ],
    threeAnd('charisme'),
  ),
  // Abyssal Claws, Corrupting Touch
  each([3287, 3349], (c, id) => threeAnd('charisme')(c, id) + fiendishSorcery(c, classIds.sorcerer) / 2),
  { 6381: (c, id) => (c.owns(powerIds.scaledSoul) ? '&infin;' : threeAnd('charisme')(c, id)) }, // Serpent's Fang
  // Arcane schools
  each(
    [
      3569, // Protective Ward
      3572, // Diviner's Fortune
      3575, // Dazing Touch
      3578, // Force Missile
      3581, // Blinding Ray
      3584, // Acid Dart
      3587, // Grave Touch
      3590, // Telekinetic Fist
      3592, // Hand of the Apprentice
      4021, // Skill Mastery
      4655, // Bolster
      6506, // Lightning Flash
      6509, // Cold Blast
      6512, // Fire Jet
      6515, // Acid Cloud
      6517, // Unstable Bonds
      6519, // Disruption
      6521, // Prescience
      6523, // Send Senses
      6528, // Beguiling Touch
      6532, // Wind Servant
      6533, // Versatile Evocation
      6535, // Binding Darkness
      6537, // Terror
      6539, // Create Gear
      6541, // Shift
      6543, // Share Essence
      6544, // Augment
      6546, // Battleshaping
      7388, // Assume Control
    ],
    threeAnd('intelligence'),
  ),
  // Domains
  each(
    [
      3689, // Lightning Arc
      3691, // Artificer's Touch
      3693, // Touch of Good
      3696, // Bit of Luck
      3699, // Touch of Chaos
      3702, // Dazing Touch [Charm]
      3704, // Storm Burst
      3706, // Calming Touch
      3710, // Destructive Smite
      3712, // Copycat
      3714, // Icicle
      3718, // Fire Bolt
      3720, // Wooden Fist
      3722, // Vision of Madness
      3725, // Strength Surge
      3728, // Touch of Glory
      3732, // Rebuke Death
      3734, // Battle Rage
      3739, // Touch of Law
      3742, // Hand of the Acolyte
      3744, // Touch of Evil
      3746, // Bleeding Touch
      3748, // Inspiring Word
      3751, // Touch of Darkness
      3754, // Resistant Touch
      3756, // Gentle Rest
      3760, // Blast Rune
      3765, // Acid Dart [Earth]
      3768, // Agile Feet
      6253, // Wind Blast
      6255, // Metal Fist
      6258, // Predator's Grace
      6263, // Elysium's Call
      6264, // Fury of the Abyss [Demon]
      6269, // Adoration
      6271, // Binding Ties
      6274, // Night Hunter
      6278, // Death's Kiss
      6281, // Hell's Corruption
      6285, // Cloud of Smoke
      6288, // Honor Bound
      6293, // Restorative Touch
      6295, // Recall
      6297, // Command
      6298, // Liberty's Blessing
      6301, // Malign Eye
      6303, // Fearful Touch
      6304, // Insane Focus
      6307, // Arcane Beacon
      6308, // Divine Vessel [Divine]
      6312, // Enlarge
      6314, // Touch the Spirit World
      6318, // Ferocious Strike
      6321, // Blinding Flash
      6322, // Silver-Tongued Haggler
      6323, // Door Sight
      6324, // Sudden Shift
      6327, // Seize the Initiative
      6329, // Surge
      6331, // Untouched by the Seasons
      7413, // Venomous Stare
      8109, // Righteous Touch
      8111, // Burn Shroud
      8115, // Untold: 8115
      8116, // Untold: 8116
      8156, // Faith-Stealing Strike
      8161, // Synergistic Touch
      8164, // Painful Smite
      8165, // Fossil Form
      8166, // Consume the Enemy
      8170, // Call Fire
      8171, // Powerful Bond
      8174, // Chastisement
      8175, // Prohibition
      8176, // Touch of Loyalty
      8180, // Enduring Ritual
      8181, // Sheltering Walls
      8182, // Taboo
      8185, // Venomous Saliva
      8187, // Deep Cover
      8188, // More for Me
      8191, // Divine Challenge
      8193, // Go with the Flow
      8194, // Current Flow
    ],
    threeAnd('sagesse'),
  ),
);

const atLeast = (minimum: number, ability: Ability) => (c: Context) => Math.max(minimum, c.modifier(ability));
const atLeastPermanent = (minimum: number, ability: Ability) => (c: Context) =>
  Math.max(minimum, c.permanentModifier(ability));

const channelling =
  (uses: number, ability: Ability = 'charisme') =>
  (c: Context, id: number) =>
    uses + c.permanentModifier(ability) + favouredClassBonus(c, id) + 2 * c.timesOwned(powerIds.extraChannel);

variables(
  each([31, 32, 5183], channelling(3)), // Channel Energy
  {
    5172: channelling(1), // Channel
    3586: channelling(3, 'intelligence'), // Power over Undead
    5104: channelling(3), // Undead Servitude
  },
  each([4944, 4946], atLeastPermanent(0, 'intelligence')), // Enhance Potion, Extend Potion
  each([7642, 7646], atLeastPermanent(1, 'constitution')), // Red Shroud, Fading
  each([3238, 5071, 5089, 5145, 6338], atLeastPermanent(0, 'charisme')), // Enhance Healing, Moonlight Bridge, Undo Artifice, Focused Trance, Aquatic Telepathy
  each([53, 5299], atLeast(0, 'sagesse')), // Cunning Initiative
  { 1330: atLeast(0, 'charisme') }, // Selective Channeling
  each([6072, 6094], (c) => `${atLeast(0, 'force')(c)} ${c.said('dam.')}`), // Overbearing Advance, Knockdown
  {
    1241: atLeast(0, 'force'), // Knockback
    1326: atLeast(0, 'dexterite'), // Combat Reflexes
    1342: (c) => Math.floor(1.5 * c.modifier('force')), // Two-Weapon Rend
    4032: (c) => 20 + c.modifier('charisme'), // Arrow of Death
    4747: atLeastPermanent(0, 'sagesse'), // Teamwork Feat
    4864: (c) => 12 + c.modifier('sagesse'), // Entangle
    4927: (c) => `${atLeast(0, 'intelligence')(c)} ${c.said('squares')}`, // Precise Bombs
    4942: (c) => c.counted(atLeastPermanent(1, 'intelligence')(c), 'strike'), // Sticky Poison
    5068: (c) => `-${atLeast(0, 'charisme')(c)}`, // Awesome Display
    5214: (c) => c.counted(atLeast(0, 'intelligence')(c), 'order'), // Waxen Image
    5215: (c) => `${atLeast(0, 'intelligence')(c)} rd`, // Retribution
    5338: atLeast(0, 'charisme'), // Unholy Resilience
    5448: (c) => Math.max(1, Math.floor(c.modifier('constitution') / 2)), // Fast Healer
    6018: atLeast(0, 'constitution'), // Indomitable Caster
    6085: (c) => `${atLeast(1, 'charisme')(c)} rd`, // Inspire Ferocity
    6164: (c) => `${atLeast(0, 'charisme')(c)} ${c.said('hp')}`, // Inspiring Blow
    7589: (c) => 1 + atLeastPermanent(0, 'charisme')(c), // Spirit Deck
  },
);
