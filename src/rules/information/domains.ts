/** Powers of domains and revelations, with the level in their own domain or mystery. */

import { bilingual } from '../../text/language';
import { half, halfAtLeast1, saveDC } from '../levels/by-level';
import { ownDomainLevel } from '../levels/level-in';
import { calcNivRev } from '../levels/option-levels';
import { each } from '../tables/bonuses';
import { atLeast, gained, inSteps, level, modifier, plus, times } from '../tables/growth';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { bonus, bracketsBy, count, counted, dc, type Figure, feet, figure, type Part, penalty, uses } from './parts';

const domain = bracketsBy(ownDomainLevel);

const resisted = dc(saveDC('sagesse'));
const rounds = count(level, 'rd');
const charismaBonus = atLeast(0, modifier('charisme'));
const charismaRounds = count(charismaBonus, 'rd');
const withWisdom: Figure = (level, c) => level + c.modifier('sagesse');
const elemental = figure('1d6+', half);

const radius =
  (given: (level: number) => number): Part =>
  (t) =>
    `${t.length(given(t.level))}${t.said('-ft radius')}`;

/** Some powers have always had a blank in "3 /d". */
const usesApart: Part = (t) => `${t.value} ${t.perDay}`;

information(
  // Domains
  each([8109, 8117], domain(resisted, uses())), // Untold: 8117
  // Aura of Repetition, Aura of Chaos, Aura of Forgetfulness, Whispering Evil, Read Minds, Charming Smile ...
  each([6262, 6265, 6275, 6282, 6296, 3703, 3713, 3723, 3729], domain(resisted, uses('rd'))),
  each([6269, 6270, 6297], domain(resisted, usesApart)), // Adoration, Anything to Please, Command
  each([5145, 3728], domain(bonus(level), uses())), // Focused Trance, Touch of Glory
  each([3693, 3734], domain(bonus(halfAtLeast1), uses())), // Touch of Good, Battle Rage
  // Fury of the Abyss, Ferocious Strike, Silver-Tongued Haggler, Destructive Smite, Vision of Madness, Strength Surge
  each([6264, 6318, 6322, 3710, 3722, 3725], domain(bonus(halfAtLeast1), uses())),
  each([6253, 6329], domain(bonus(withWisdom), uses())), // Wind Blast, Surge
  each([6271, 6314, 5108, 3712, 4638], domain(rounds, uses())), // Binding Ties, Touch the Spirit World, Spirit Walk ...
  // Elysium's Call, Night Hunter, Death's Kiss, Hell's Corruption, Wounding Blade, Touch of Evil, Bleeding Touch ...
  each([6263, 6274, 6278, 6281, 6326, 3744, 3746, 3748, 3751], domain(count(halfAtLeast1, 'rd'), uses())),
  each([3694, 3700], domain(count(half, 'rd'), uses())), // Holy Lance, Chaos Blade
  each([5179, 6331], domain(count(level, 'hr'), uses())), // Delay Affliction, Untouched by the Seasons
  // Hasten the End, Fossil Form, Powerful Bond, Teaching Moment, Chastisement, Enduring Ritual, Sheltering Walls ...
  each([3704, 8157, 8165, 8171, 8173, 8174, 8180, 8181, 8188, 8189, 8190], domain(uses())),
  // Ward Against Death, Aura of Decay, Aura of Efficiency, Entrancing Aura, Spirit Touch, Aura of Sanctification
  each([3757, 6313, 8155, 8160, 8162, 8172], domain(uses('rd'))),
  each([8163, 8179], domain(resisted, uses('rd'))), // Hateful Aura, Haze of Daydreams
  // Faith-Stealing Strike, Tyrannical Strike, Venomous Saliva, Deep Cover, Part the Veil
  each([8156, 8178, 8185, 8187, 8196], domain(resisted, uses())),
  each([8167, 8177], domain(resisted, count(half, 'rd'), uses())), // Spark Malfeasance, Master's Yoke
  each([8161, 8169, 8193], domain(count(halfAtLeast1, 'rd'), uses())), // Synergistic Touch, Pain Is Power, Go with the Flow
  each([3689, 3691, 5106, 8175], domain(elemental, uses())), // Lightning Arc, Artificer's Touch, Death's Touch, Prohibition
  {
    3705: domain(resisted, uses('bolts')), // Lightning Lord
    3706: domain(figure('1d6+', level), uses()), // Calming Touch
    3711: domain(bonus(half), uses('rd')), // Destructive Aura
    3721: domain(elemental, uses('rd')), // Bramble Armor
    3726: domain(bonus(level), uses('rd')), // Might of the Gods
    3732: domain(figure('1d4+', half), uses()), // Rebuke Death
    3755: domain(bonus(gained(8, 4)), figure('res. ', inSteps({ 0: 5, 14: 10 })), uses('rd')), // Aura of Protection
    3760: domain(elemental, rounds, uses()), // Blast Rune
    6258: domain(feet(plus(10, times(5, gained(5, 5))), '+'), uses()), // Predator's Grace
    6272: domain(
      radius((level) => 5 * half(level)),
      count(level, 'hr'),
    ), // Guarded Hearth
    6277: domain((t) => `${t.said('bleed')} ${half(t.level)}`, usesApart), // Killing Blow
    6280: domain(
      radius((level) => 5 * level),
      uses('rd'),
    ), // Deadly Weather
    6284: domain(resisted, (t) => `${t.length(10 * t.level)} ${t.said('-ft long')}`, uses('min')), // Wall of Ashes
    6294: domain(rounds, count(half, 'hp'), uses()), // Gift of Life
    6303: domain(penalty(halfAtLeast1), uses()), // Fearful Touch
    6309: domain(counted(gained(0, 3), 'creature')), // Inspiring Command
    6316: domain(resisted, count(half, 'rd'), uses()), // Warding Rune
    6319: domain(count(withWisdom, 'hp'), uses()), // Bestow Resolve
    6321: domain(resisted, (t) => `${t.said('HD')} max. ${t.level}`, count(halfAtLeast1, 'rd'), usesApart), // Blinding Flash
    6323: domain(thickness, uses()), // Door Sight
    7413: domain(elemental, resisted, uses()), // Venomous Stare
    8159: domain(penalty(half), uses('rd')), // Aura of Bedlam
    8164: domain(bonus(atLeast(0, modifier('sagesse'))), uses()), // Painful Smite
    8166: domain(bonus(gained(0, 5)), count(halfAtLeast1, 'min'), uses()), // Consume the Enemy
    8168: domain(() => '2d6', uses()), // Feed on Fear
    8170: domain(() => '1d4', resisted, uses()), // Call Fire
    8182: domain(penalty(gained(0, 5)), uses()), // Taboo
    8183: domain(figure('', plus(1, half), 'd6'), resisted, uses()), // Dragonbreath
    8191: domain(bonus(halfAtLeast1), count(halfAtLeast1, 'rd'), uses()), // Divine Challenge
    8192: domain(count(times(50, level), 'gp'), uses()), // Sift
    8194: domain(bonus(halfAtLeast1), count(atLeast(1, modifier('sagesse')), 'rd'), uses()), // Current Flow
    8112: domain(resisted), // Reveal Form
    10940: domain(
      figure('', half, 'd8'),
      (t) => `${t.level}d10 ${t.said('against lycanthropes')}`,
      count(level, 'rd'),
      uses(),
    ), // Moonfire
  },
);

/** Inches, or centimetres in French */
function thickness(t: PowerTextContext): string {
  return `${t.thickness(6 + t.level)} ${t.said('in')}`;
}

/** Armour from the sky, bones, ice or air; at level 13 it does more than armour does. */
const armour =
  (further: string): Part =>
  (t) =>
    `+${4 + 2 * Math.max(0, gained(7, 4)(t.level))}${t.level >= 13 ? t.said(further) : ''}`;

const dice = (sides: number, given: Figure = level) => figure('', given, `d${sides}`);

information(
  // Revelations
  each([5067, 5103, 5148], domain(armour(' and DR'), uses('hr'))), // Coat of Many Stars, Armor of Bones, Ice Armor
  // Surprising Charge, Combat Healer, Battlefield Clarity, Touch of Flame, Erosion Touch, Undead Servitude
  each([5043, 5046, 5047, 5076, 5096, 5104], domain(uses())),
  each([5069, 5082, 5167], domain(dice(4), uses())), // Spray of Shooting Stars, Fire Breath, Lightning Breath
  {
    5044: domain(bonus(inSteps({ 0: 1, 10: 2 })), charismaRounds, uses()), // Battlecry
    5062: (t) => (calcNivRev(t.c, t.id) >= 10 ? `(${t.said('fly')} ${uses('min')(t)})` : ''), // Lure of the Heavens
    5070: domain(figure('', level, ' d6'), uses()), // Interstellar Void
    5071: domain(feet(times(10, level)), uses()), // Moonlight Bridge
    5112: domain(uses('rd')), // Voice of the Grave
    5075: domain(dice(4, halfAtLeast1), uses()), // Heat Aura
    5083: domain(count(level, '10-ft cubes'), dice(6), charismaRounds), // Firestorm
    5095: domain(
      dice(6, (level) => Math.min(10, half(level))),
      count(charismaBonus, 'hr'),
      uses(),
    ), // Life Leach
    5123: domain(dice(6, halfAtLeast1), uses()), // Shard Explosion
    5128: domain(count(level, 'dam.'), count(level, 'min')), // Steelbreaker Skin
    5131: domain(sightThrough, uses('rd')), // Crystal Sight
    5140: domain(dice(4), charismaRounds, uses()), // Brain Drain
    5149: domain(count(level, '10-ft cubes'), dice(4), charismaRounds), // Blizzard
    5161: domain(armour(' and distance'), uses('hr')), // Air Barrier
    5163: domain(dice(6), thunder, uses()), // Thunderburst
    5165: domain((t) => (t.level >= 9 ? t.said('greater') : ''), uses('min')), // Invisibility
    5173: domain(figure('1d6+', level), uses('rd')), // Energy Body
    5176: domain(counted(level, 'bond'), feet(plus(100, times(10, level)))), // Life Link
    5181: domain(rounds, (t) => `${t.level} ${t.said('hp')} max`), // Spirit Boost
  },
);

/** Through a foot of rock a level */
function sightThrough(t: PowerTextContext): string {
  return bilingual([`${t.level} ft`, `${30 * t.level} cm`], t.language);
}

function thunder(t: PowerTextContext): string {
  return `${t.length(20 + 5 * Math.max(0, gained(11, 4)(t.level)))} ${t.said('-ft radius')}`;
}
