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
      4, // Bardic Knowledge
      14, // Wild Empathy
      34, // Track
      36, // Trapfinding
      52, // Stern Gaze
      53, // Monster Lore
      1213, // Trap Sense
      1248, // Naked Courage
      1249, // Natural Toughness
      1251, // Destructive
      1392, // Arcane Strike
      3375, // Fated
      3381, // Bravery
      3571, // Forewarned
      3574, // Enchanting Smile
      3577, // Intense Spells
      3580, // Extended Illusions
      3583, // Summoner's Charm
      4044, // Save Bonus Against Poison
      4054, // Master Scribe
      4085, // Precise Strike
      4086, // Improved Reaction
      4092, // Elaborate Defense
      4201, // Lore
      4483, // Strength of the Beast
      4622, // Aquatic Adaptation
      4627, // Arctic Native
      4778, // One with the Wild
      4783, // Spider Empathy
      4975, // Giant Slayer
      4984, // Aid Allies
      4996, // Expert Trainer
      5107, // Near Death
      5299, // Spell Sage
      5338, // Unholy Resilience
      5403, // Mounted Shield [Effect]
      5448, // Fast Healer
      5999, // Brutality
      6000, // Art of Deception
      6005, // Superficial Knowledge
      6018, // Indomitable Caster
      6115, // Magic Lore
      6122, // Streetwise
      6143, // Eye for Detail
      6153, // Master of Deception
      6159, // Magical Talent
      6171, // Jungle Guardian
      6178, // Desert Native
      6210, // Marshwight
      6214, // Mountaineer
      6226, // Plains Traveler
      6400, // Crossbow Expert
      6410, // Expert Archer
      6477, // Polearm Training
      6699, // Daring
      6705, // Rake's Smile
      6706, // Master Poisoner
      6708, // Skilled Liar
      7367, // Defensive Parry
      7384, // Strong Swing
      7622, // Crusader
    ],
    brackets(bonus(value)),
  ),
  // Caster levels
  each(
    [
      2257, // Protective Aura
      2258, // Truespeech [angel, azata]
      2260, // Truespeech [archon]
      2262, // Teleport
      2457, // Drench
      4788, // Malevolence
      5340, // Unholy Champion
      6566, // Ki Sacrifice
      6567, // True Sacrifice
      6596, // Touch of Surrender
      6601, // Mystic Visions
      8114, // Untold: 8114
    ],
    brackets(casterLevel(value)),
  ),
  // Saving throws against feats, class features and monster abilities
  each(
    [
      824, // Stunning Assault
      1357, // Deafening Critical
      1358, // Blinding Critical
      1362, // Staggering Critical
      1363, // Stunning Critical
      1493, // Gorgon's Fist
      2203, // Distraction
      2232, // Fear
      2261, // Aura of Menace [archon]
      2438, // Allergic Reaction
      2499, // Pipes
      2546, // Whirlwind Blast
      2550, // Protective Slime
      2558, // Dancing Chains
      2578, // Energy Drain [succubus]
      2596, // Dismantle Armor
      2598, // Rot
      2606, // Dance of Ruin
      2614, // Nausea
      2656, // Trumpet
      2661, // Stun [astral deva]
      2665, // Slow
      2682, // Gaze
      2840, // Rot [violet fungus]
      3264, // Untold: 3264
      3521, // Dazing Assault
      3994, // Master Strike
      4032, // Arrow of Death
      4043, // Death Attack
      4046, // True Death
      4065, // Blood of Dragons
      4382, // Paralyzing Touch
      4495, // Slime
      4502, // Spit Acid
      4507, // Gibbering
      4515, // Hallucination Cloud
      4516, // Spores
      4520, // Bay
      4522, // Sinister Bite
      4523, // Paralytic Tentacles
      4527, // Petrification
      4529, // Engulf
      4530, // Paralysis
      4532, // Death Throes
      4537, // Crushing Coils
      4550, // Devour Soul
      4554, // Infernal Wound [horned devil]
      4555, // Stun [horned devil]
      4587, // Storm Breath
      4773, // Strands
      4787, // Frightful Moan
      4797, // Untold: 4797
      4801, // Untold: 4801
      4803, // Untold: 4803
      4811, // Water's Fury
      4813, // Stone Curse
      4821, // Splintering
      4829, // Icy Destruction
      4831, // Slow [stone golem]
      4839, // Weakness
      4841, // Captivating Song
      4860, // Intimidating Charge
      4862, // Shock
      4864, // Entangle [assassin vine]
      4879, // Moan
      4880, // Untold: 4880
      4882, // Adhesive
      4899, // Detect Thoughts [dark naga]
      5007, // Supreme Charge
      5029, // True Judgment
      5424, // Cockatrice Strike
      5434, // Crippling Critical
      5838, // Stunning Glance
      6002, // Glib Lie
      6237, // Miasma
      6239, // Plaguebearer
      6334, // Rust
      7215, // Acid [Black Pudding]
      7220, // Heat [remorhaz]
      7227, // Maddening Cacophony
      7268, // Kiss
      7269, // Shriek
      7270, // Acid [Gray Ooze]
      7273, // Frightful Gaze
      7492, // Untold: 7492
      7494, // Untold: 7494
      7495, // Untold: 7495
      7497, // Untold: 7497
      7498, // Untold: 7498
      7500, // Untold: 7500
      7514, // Untold: 7514
      7520, // Untold: 7520
      7781, // Untold: 7781
      8105, // Sunlit Strike
      9534, // Death Throes [boilborn]
      9535, // Black Bile
      9538, // Death Throes [pickled punk]
      9539, // Irritant
      9542, // Steal Breath
      9543, // Steal Voice
      9545, // Starvation
    ],
    brackets(dc(value)),
  ),
  // Trample, Gnaw, Mandibles
  each(
    [
      2221, // Trample
      2509, // Gnaw
      3269, // Mandibles
    ],
    brackets((t) => String(t.value || '')),
  ),
  // Auras
  each(
    [
      3635, // Aura of Courage
      3678, // Aura of Resolve
      3680, // Aura of Justice
      3682, // Aura of Faith
      3683, // Aura of Righteousness
      3724, // Aura of Madness [Effect]
      3731, // Divine Presence [Effect]
      3758, // Ward Against Death [Effect]
      3764, // Nimbus of Light [Effect]
      4498, // Unnatural Aura
      4634, // Aura of Healing [Effect]
      5341, // Aura of Cowardice
      5384, // Aura of Despair [antipaladin]
      5386, // Aura of Vengeance
      5388, // Aura of Sin
      5390, // Aura of Depravity
      5439, // Spider Step
      5492, // Cloud Step
      6604, // Aura of Life
      7738, // Aura of Purity
      7752, // Aura of Life (Oath)
    ],
    brackets(feet(value)),
  ),
  {
    1214: brackets(labelled('level', value)), // Improved Uncanny Dodge
    1342: brackets(figure('1d10+', value)), // Two-Weapon Rend
    2296: brackets(labelled('squeeze: size', value)), // Snatch
    2435: brackets((t) => `${t.value} ${t.said('ft radius')}`), // Ink Cloud
    2468: brackets((t) => `${t.value} ${t.said('and')} ${t.said('trip')}`), // Death Roll
    3568: brackets((t) => (t.value === IMMUNE ? t.said('immunity') : String(t.value))), // Resistance
    3624: brackets(count(value, 'hp')), // Wholeness of Body
    3708: brackets((t) => `+${t.value} ${t.said('touch')}`), // Lore Keeper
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
  each(
    [
      4494, // Mucus Cloud
      4892, // Despair
      4897, // Charming Gaze
      5289, // Frightful Presence [evolution]
      5836, // Blinding Beauty
    ],
    brackets(feet(30), dc(value)),
  ),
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
