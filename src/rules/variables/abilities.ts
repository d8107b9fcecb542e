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
  // Summon Monster; bloodlines: Acidic Ray, Abyssal Claws, Heavenly Fire ...; mysteries: Touch of Flame, Death's Touch ...
  each(
    [
      47,
      3280,
      3294,
      3303,
      3323,
      3324,
      3325,
      3326,
      3344,
      3355,
      3374,
      4481,
      5076,
      5106,
      5122,
      5150,
      5162,
      6336,
      6342,
      6350,
      6356,
      6369,
      6375,
      6387,
      6393,
      8130,
      8571,
      8581,
      8591, // Untold: 8130
    ],
    threeAnd('charisme'),
  ),
  // Abyssal Claws, Corrupting Touch
  each([3287, 3349], (c, id) => threeAnd('charisme')(c, id) + fiendishSorcery(c, classIds.sorcerer) / 2),
  { 6381: (c, id) => (c.owns(powerIds.scaledSoul) ? '&infin;' : threeAnd('charisme')(c, id)) }, // Serpent's Fang
  // Arcane schools: Protective Ward, Diviner's Fortune, Dazing Touch, Force Missile ...
  each(
    [
      3569, 3572, 3575, 3578, 3581, 3584, 3587, 3590, 3592, 4021, 4655, 6506, 6509, 6512, 6515, 6517, 6519, 6521, 6523,
      6528, 6532, 6533, 6535, 6537, 6539, 6541, 6543, 6544, 6546, 7388,
    ],
    threeAnd('intelligence'),
  ),
  // Domains: Lightning Arc, Artificer's Touch, Touch of Good, Bit of Luck ...
  each(
    [
      3689, 3691, 3693, 3696, 3699, 3702, 3704, 3706, 3710, 3712, 3714, 3716, 3718, 3720, 3722, 3725, 3728, 3732, 3734,
      3739, 3742, 3744, 3746, 3748, 3751, 3754, 3756, 3760, 3765, 3768, 6253, 6255, 6258, 6263, 6264, 6269, 6271, 6274,
      6278, 6281, 6285, 6288, 6293, 6295, 6297, 6298, 6301, 6303, 6304, 6307, 6308, 6312, 6314, 6318, 6321, 6322, 6323,
      // Untold: 8115-8116
      6324, 6327, 6329, 6331, 7413, 8109, 8111, 8115, 8116, 8156, 8161, 8164, 8165, 8166, 8170, 8171, 8174, 8175, 8176,
      8180, 8181, 8182, 8185, 8187, 8188, 8191, 8193, 8194,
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
