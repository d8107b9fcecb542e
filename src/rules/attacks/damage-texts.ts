/**
 * What stands for the damage of attacks that do more than hurt, or something else. A text is made of words of the app,
 * figures and the damage as it was worked out.
 */

import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import type { Ability } from '../../model/tables/abilities';
import { deMax } from '../../text/dice';
import { plural } from '../../text/language';
import { getValSlCode } from '../../text/numbered-codes';
import { enlevePlM } from '../../text/signs';
import { baseCreature } from '../creature-records';
import { calcFP } from '../creatures/challenge-rating';
import { half, halfAtLeast1, saveDC } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { calcNivLignage } from '../levels/feature-levels';
import { bloodlineLevel, domainLevel, ownDomainLevel } from '../levels/level-in';
import { calcVarPou } from '../tables/variables';
import { modes } from './combat-modes';
import { isHurledObject } from './damage-dice';
import { laid } from './laid-powers';
import { smitesEvilOrGood } from './smiting';
import type { Strike } from './strike';
import { isUnderJudgment } from './weapon-abilities';

const CHARM_DOMAIN = 5;
const MAGIC_DOMAIN = 22;
const NIGHTMARE_DOMAIN = 226;
const REVELATION = 277;
const ELECTRICITY = 2461;
const GRAVE_TOUCH_UNDEAD_BLOODLINE = 3355;
const CORRUPTING_TOUCH_GHOST = 4792;
const TWILIGHT_KNIFE = 5724;
const POOL_STRIKE = 7687;

type Figure = (s: Strike, damage: string) => string | number;
type Piece = string | Figure;

interface DamageText {
  pieces: readonly Piece[];
  /** Touches and rays with an effect of their own have no critical hits. */
  hasCritical: boolean;
  /** Whether figures at the beginning are hit points, and no ability's or level's. */
  isOfHitPoints: boolean;
}

const deals = (...pieces: Piece[]): DamageText => ({ pieces, hasCritical: true, isOfHitPoints: true });
const does = (...pieces: Piece[]): DamageText => ({ ...deals(...pieces), hasCritical: false });
const drains = (...pieces: Piece[]): DamageText => ({ ...deals(...pieces), isOfHitPoints: false });

// Figures

const dealt: Figure = (_, damage) => damage;
const modifier =
  (ability: Ability): Figure =>
  (s) =>
    s.c.modifier(ability);
const worth =
  (power: number): Figure =>
  (s) =>
    calcVarPou(s.c, power);
const wizard: Figure = (s) => s.levelIn('wizard');
const halfWizard: Figure = (s) => halfAtLeast1(s.levelIn('wizard'));
const domain =
  (id: number): Figure =>
  (s) =>
    domainLevel(s.c, id);
const halfDomain =
  (id: number): Figure =>
  (s) =>
    halfAtLeast1(domainLevel(s.c, id));
const halfLineage =
  (id: number): Figure =>
  (s) =>
    half(calcNivLignage(s.c, id));
const halfBloodline =
  (power: number): Figure =>
  (s) =>
    halfAtLeast1(bloodlineLevel(s.c, power));

// Ranged attacks

const CAMEL = 409;

const spit: Figure = (s) => {
  if (s.isOfRace('Dromadaire') || baseCreature(s.c)?.id === CAMEL)
    return s.phrase('Fortitude save or be sickened for 1d4 rounds');
  return s.isOfRace('Naga gardien') ? s.phrase('poison') : '';
};

const rangedWeapons: Readonly<Record<number, DamageText>> = {
  200: deals(spit), // 1 spit
  202: deals('10d6 ', 'acid'), // 1 acid spit (10d6)
  205: deals(dealt, ' ', 'acid'), // 1 acid spit (1d6)
  264: deals(spit), // 1 venom spit
};

const rangedItems: Readonly<Record<number, DamageText>> = {
  2680: deals('5d6 ', 'electricity'), // Javelin of Lightning
  2878: does('greater dispel magic'), // Rod of Negation
  3884: deals(dealt, ' ', 'acid'), // Acidic Ray
  3887: deals(dealt, ' / ', 'damage evil creatures and heals good ones'), // Heavenly Fire
  3890: deals(dealt, ' ', 'acid'), // Elemental Ray
  3891: deals(dealt, ' ', 'electricity'), // Elemental Ray (electricity)
  3892: deals(dealt, ' ', 'cold'), // Elemental Ray (cold)
  3893: deals(dealt, ' ', 'fire'), // Elemental Ray (fire)
  3898: does('blinded for 1 round', ', ', 'creatures with more than', ' ', wizard, ' ', 'HD are dazzled'), // Blinding Ray
  3899: deals(dealt, ', ', 'ignores SR'), // Acid Dart
  3901: deals(dealt, ' ', 'bludgeoning'), // Telekinetic Fist
  3906: deals(dealt, ' ', 'of nonlethal damage and the target takes -2 on attack rolls for 1 rd'), // Storm Burst
  3907: deals(dealt, ' ', 'cold'), // Icicle
  3908: deals(dealt, ' ', 'fire'), // Fire Bolt
  2055: deals(dealt, ' ', 'acid'), // Acid
  2056: deals(dealt, ' ', 'fire'), // Alchemist's Fire
  2059: deals(dealt, ' ', 'against undead and evil outsiders'), // Holy Water
  2062: does('entangled for 2d4 rounds, Ref DC 15 or glued to the floor'), // Tanglefoot Bag
  2063: does('all within 10 feet: Fort DC 15 or deaf for 1 hour'), // Thunderstone
  4183: deals(dealt, ' ', 'fire'), // Bombs
  4184: deals(dealt, ' ', 'acid'), // Acid Bomb
  4185: deals(dealt, ' ', 'sonic'), // Concussive Bomb
  4186: deals(dealt, ' force'), // Force Bomb
  4187: deals(dealt, ' ', 'electricity'), // Shock Bomb
  4188: deals(dealt, ' ', 'cold'), // Frost Bomb
  4194: drains('1 ', 'negative level lasting', ' ', modifier('charisme'), ' rd'), // Soul Siphon
  4227: deals('2d6 ', 'and', ' 1d6 ', 'for every level of the sacrificed spell'), // Arcane Blast
  4231: deals('6d6 ', 'fire'), // Firebrand
};

// Melee attacks

const stunningShock: Figure = (s) =>
  ` - ${s.phrase('Fort DC ', calcVarPou(s.c, ELECTRICITY), ' not to be stunned for 1d4 rd')}`;

const meleeWeapons: Readonly<Record<number, DamageText>> = {
  143: does((s) => (s.isOfRace('Mohrg') ? '' : s.phrase('grab'))), // Tongue
  144: does(), // Tentacles that only hold
  145: does(dealt, ' ', 'electricity', stunningShock), // 1 tail slap (1d8 elec)
  240: drains('1d6 ', 'Strength damage'), // 1 strand
  243: deals(dealt, ' ', 'electricity'), // 1 shock (2d8)
  304: deals('rust'), // 1 antennae
  504: does('sticky tongue'), // Tongue of a boggard
  513: does('attach'), // Touch of a stirge
  517: does('steal voice'), // Touch of an attic whisperer
};

const racesOfAntipaladin: readonly number[] = [raceIds.elf, raceIds.gnome, raceIds.halfling];

const corruption: Figure = (s) => {
  const chosen = racesOfAntipaladin.map((race) => optionBonus(s.c.record, classIds.antipaladin, race));
  const more = half(chosen.reduce((sum, times) => sum + times, 0));
  const dice = enlevePlM(`${half(s.levelIn('antipaladin'))}d6+${more}`);
  return s.c.owns(powerIds.unholyChampion) ? deMax(dice) : dice;
};

const alchemistDC: Figure = (s) => saveDC('intelligence')(s.levelIn('alchemist'), s.c);
/** How many dice of a knife of force hurt who cannot defend well. */
const sneakDice: Figure = (s) => Math.floor(s.activeValue(TWILIGHT_KNIFE) / 4);

const acidRounds = (s: Strike) => Math.floor((getValSlCode(s.c.variable(powerIds.elementalTouch), 1) || 0) / 3);
const ongoingAcid: Figure = (s) => `${acidRounds(s)} round${plural(acidRounds(s))}. `;

const EROSION_TOUCH = 5096;

const halfRevelation =
  (revelation: number): Figure =>
  (s) =>
    half(ownDomainLevel(s.c, revelation));
const touchOfMystery = (revelation: number, energy: string) => does('1d6+', halfRevelation(revelation), ' ', energy);

const meleeItems: Readonly<Record<number, DamageText>> = {
  3493: does('attach'), // 1 bite, attach
  3918: does(), // Shadow Touch
  3868: deals(dealt, ' ', 'fire'), // Flame Blade
  3894: does('burst out laughing for 1 round'), // Laughing Touch
  3895: does('shaken during', ' ', halfBloodline(powerIds.corruptingTouch), ' rd'), // Corrupting Touch
  3896: does('shaken during', ' ', halfBloodline(GRAVE_TOUCH_UNDEAD_BLOODLINE), ' rd'), // Grave Touch of the bloodline
  3897: does('dazed for 1 round', ', ', 'creatures with more than', ' ', wizard, ' ', 'HD are unaffected'), // Dazing Touch
  3900: does('shaken during', ' ', halfWizard, ' rd'), // Grave Touch of the school
  3904: does(
    'for the next round, anytime the target rolls a d20, he must roll twice and take the less favorable result',
  ), // Touch of Chaos
  // Dazing Touch (Charm)
  3905: does(
    'dazed for 1 round',
    ', ',
    'creatures with more than',
    ' ',
    domain(CHARM_DOMAIN),
    ' ',
    'HD are unaffected',
  ),
  3909: does('bonus and penalty to attack rolls, saving throws and skill checks'), // Vision of Madness
  3910: does('targeted dispel magic CL', ' ', domain(MAGIC_DOMAIN)), // Dispelling Touch
  3911: does('sickened and count as good for the purposes of spells with the evil descriptor'), // Touch of Evil
  3912: does('1d6 bleeding'), // Bleeding Touch
  3913: does('treats all other creatures as if they had concealment'), // Touch of Darkness
  3914: does('staggered for 1 rd'), // Gentle Rest
  3941: does('1d8+', (s) => half(s.c.level), ' ', 'negative energy and paralysis'), // Paralyzing Touch
  4088: deals(dealt, ' ', 'negative energy'), // Touch of the Void
  4139: does((s) => calcFP(s.c), 'd6, ', 'Fort', ' ', 'DC', ' ', worth(CORRUPTING_TOUCH_GHOST)), // Corrupting Touch of a ghost
  4140: { ...drains('1d4 ', 'points from any one ability score'), hasCritical: false }, // Draining Touch
  4164: does('0'), // Harmless Touch
  4189: drains('1d3 Constitution damage per round for 6 rounds', ', ', 'DC', ' ', alchemistDC), // Poison Touch
  4191: touchOfMystery(5076, 'fire'), // Touch of Flame
  4192: does((s) => Math.min(10, halfAtLeast1(ownDomainLevel(s.c, EROSION_TOUCH))), 'd6'), // Erosion Touch
  4193: touchOfMystery(5106, 'negative energy'), // Death's Touch
  4195: touchOfMystery(5122, 'acid'), // Touch of Acid
  4199: touchOfMystery(5150, 'cold'), // Wintry Touch
  4200: touchOfMystery(5162, 'electricity'), // Touch of Electricity
  4226: deals(corruption), // Touch of Corruption
  4232: deals(
    ...['1d6 ', 'acid', ' and 1 point of ongoing acid damage per round for ', ongoingAcid],
    'The target must make a Fortitude save or be sickened for the duration of the ongoing acid damage',
  ), // Elemental Touch
  4233: deals('1d6 ', 'cold', ' and fatigued on a failed Fortitude save'), // Elemental Touch (cold)
  4234: deals('1d6 ', 'electricity', ' and staggered for one round on a failed Fortitude save'), // Elemental Touch (electricity)
  4235: deals('1d6 ', 'fire', ' and catch fire'), // Elemental Touch (fire)
  4236: does(
    ...[dealt, ' ', 'and', ' ', sneakDice, 'd6 '],
    'if the target is denied a Dexterity bonus to AC or the knife flanks the target',
  ), // Twilight Knife
  4240: deals(dealt, ' ', 'negative energy'), // Spirit Totem
  4271: does('undead traits, see description'), // Death's Kiss
  4272: does('-2 penalty on all saving throws and must roll all opposed skill checks twice'), // Hell's Corruption
  4273: does(
    ...['-', halfDomain(NIGHTMARE_DOMAIN)],
    ' on Will saves made against fear effects, loses any immunity to fear effects, -2 on attack rolls made against you',
  ), // Fearful Touch
  4277: does('1d6+', halfLineage(domainIds.aquaticBloodline), ' ', 'non-lethal and sickened for 1 rd'), // Dehydrating Touch
  4278: does('1d4+', halfLineage(domainIds.shadowBloodline), ' and dazzled for 1 minute'), // Shadowstrike
  4280: does('summoned or called creature becomes shaken and staggered for', ' ', halfWizard, ' rd'), // Unstable Bonds
  4281: does('disruptive field during', ' ', halfWizard, ' rd'), // Disruption
  4282: does('the creature provokes an AO from you or an ally of your choice'), // Terror
  4703: does(
    ...['1d6+', (s: Strike) => Math.max(0, s.c.modifier('charisme'))],
    ' and Will save to avoid being staggered for 1d4 rounds',
  ), // Wrack
  4704: deals(worth(POOL_STRIKE)), // Pool Strike
  4707: does('Will save or become shaken (frightened for an evil outsider) for 1d4 rounds'), // Righteous Touch
  4708: does(
    ...['1d4+', halfInquisition, ' ', 'fire', ' / 1d6+', halfInquisition, ' ', 'fire', ' '],
    'if the target is currently the subject of a polymorph effect that changes its appearance',
  ), // Burn Shroud
};

function halfInquisition(s: Strike): number {
  return halfAtLeast1(domainLevel(s.c, REVELATION));
}

/** Rods and a javelin that do nothing, or nothing special, without magic. */
const magical: Readonly<Record<number, { dispelled?: DamageText; text: DamageText }>> = {
  2680: { text: rangedItems[2680] }, // Javelin of Lightning
  2878: { text: rangedItems[2878], dispelled: does('-') }, // Rod of Negation (ray)
  2880: {
    text: deals('touch attack against an object, Will DC 23 for the item not to be drained of its magic'),
    dispelled: deals('-'),
  }, // Rod of Cancellation
  2885: { text: deals('ability damage of 1d4 Str and 1d4 Con'), dispelled: does('-') }, // Rod of Withering
};

function textFor(s: Strike): DamageText {
  const magic = magical[s.item.id];
  if (magic) return s.isDispelled ? (magic.dispelled ?? deals(dealt)) : magic.text;
  const [items, weapons] = s.isRanged ? [rangedItems, rangedWeapons] : [meleeItems, meleeWeapons];
  return items[s.item.id] ?? weapons[s.weapon.id] ?? deals(dealt);
}

// What powers add

/** What follows the damage of any attack. */
function additions(s: Strike): string {
  const staggers = !s.isRanged && s.bears(laid.resoundingBlow) && (smitesEvilOrGood(s) || isUnderJudgment(s));
  return [
    s.isRanged &&
      isHurledObject(s) &&
      s.c.owns(powerIds.lesserHurling) &&
      `, Ref ${calcVarPou(s.c, powerIds.lesserHurling)}`,
    s.isRanged && s.uses(modes.meteorShot) && s.phrase(' ', 'and bull rush or trip'),
    s.isOfStone && s.phrase(' / ', 'ignore the hardness of any object with a hardness less than 8'),
    staggers && s.phrase(' and staggered for 1 round on a failed Fortitude save'),
  ]
    .filter(Boolean)
    .join('');
}

export interface ShownDamage extends Omit<DamageText, 'pieces'> {
  text: string;
}

/** The damage as the line shows it. */
export function shownDamage(s: Strike, damage: string): ShownDamage {
  const { pieces, ...kind } = textFor(s);
  const text = s.phrase(...pieces.map((piece) => (typeof piece === 'function' ? piece(s, damage) : piece)));
  return { ...kind, text: text + additions(s) };
}
