import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { weaponIds } from '../../model/ids/weapons';
import { addDes, deNb } from '../../text/dice';
import { enlevePlM } from '../../text/signs';
import { half } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { bloodlineLevel, domainLevel, ownDomainLevel } from '../levels/level-in';
import { dancesWithScimitar } from './attack-bonus';
import { modes } from './combat-modes';
import { diceMultiplier, diceOfBlow, isHurledObject, timesDice } from './damage-dice';
import { gripOf, strengthFactor, strengthGrip } from './grip';
import { modifiersOf } from './modifiers';
import type { Strike } from './strike';

const ACIDIC_RAY = 3280;
const HEAVENLY_FIRE = 3294;
const BLOODLINE_ARCANA_ELEMENTAL_AIR = 3319;
const BLOODLINE_ARCANA_ELEMENTAL_WATER = 3320;
const BLOODLINE_ARCANA_ELEMENTAL_FIRE = 3321;
const BLOODLINE_ARCANA_ELEMENTAL_EARTH = 3322;

/** "1d8+4" */
export interface Damage {
  dice: string;
  bonus: number;
}

/** One blow with a weapon, and how often feats let its dice be rolled. */
interface Blow extends Damage {
  rolls: number;
}

/** What a hit deals, and what a critical one does. */
export interface Dealt {
  hit: Damage;
  critical: Damage;
}

export interface WeaponDamage {
  usual: Dealt;
  /** Where the first attack of a round deals something else. */
  first?: Dealt;
}

/** A hit that rolls no dice still deals a point, however weak the attacker. */
export function expression({ dice, bonus }: Damage): string {
  const isFixed = !dice.includes('d') && Number(dice) > 0;
  return isFixed ? String(Math.max(1, Number(dice) + bonus)) : enlevePlM(`${dice}+${bonus}`);
}

/** A Strength penalty counts once, however the weapon is held. */
const timesStrength = (strength: number, factor: number) => (strength > 0 ? Math.floor(strength * factor) : strength);

type Value<V> = (s: Strike) => V;

// Ranged

const byBloodline =
  (power: number): Value<number> =>
  (s) =>
    half(bloodlineLevel(s.c, power));
const byDomain =
  (domain: number): Value<number> =>
  (s) =>
    half(domainLevel(s.c, domain));
const byWizard: Value<number> = (s) => half(s.levelIn('wizard'));

/** Rays that deal damage by a level alone. */
const bonusOfRay: Readonly<Record<number, Value<number>>> = {
  3884: byBloodline(ACIDIC_RAY), // Acidic Ray
  3887: byBloodline(HEAVENLY_FIRE), // Heavenly Fire
  3890: byBloodline(BLOODLINE_ARCANA_ELEMENTAL_EARTH), // Elemental Ray: earth, air, water, fire
  3891: byBloodline(BLOODLINE_ARCANA_ELEMENTAL_AIR), // Elemental Ray (electricity)
  3892: byBloodline(BLOODLINE_ARCANA_ELEMENTAL_WATER), // Elemental Ray (cold)
  3893: byBloodline(BLOODLINE_ARCANA_ELEMENTAL_FIRE), // Elemental Ray (fire)
  3899: byWizard, // Acid Dart
  3901: byWizard, // Telekinetic Fist
  3902: byDomain(domainIds.airDomain), // Lightning Arc
  3906: byDomain(domainIds.weatherDomain), // Storm Burst
  3907: byDomain(domainIds.waterDomain), // Icicle
  3908: byDomain(domainIds.fireDomain), // Fire Bolt
  3915: byDomain(domainIds.earthDomain), // Acid Dart of the Earth domain
};

const ownDice: Readonly<Record<number, string>> = {
  2059: '2d4', // Holy Water
  3887: '1d4', // Heavenly Fire
  3899: '1d6', // Acid Dart (Conjuration)
  3901: '1d4', // Telekinetic Fist
  3906: '1d6', // Storm Burst
  3907: '1d6', // Icicle
  3908: '1d6', // Fire Bolt
  4185: '1d4', // Concussive Bomb
  4186: '1d4', // Force Bomb
};

const bombs = [4183, 4184, 4185, 4186, 4187, 4188];

function rangedStrength(s: Strike): number {
  const { c, weapon, item } = s;
  const strength = c.modifier('force');
  if (s.isItem(...bombs)) {
    return Math.max(1, c.modifier('intelligence')) + half(optionBonus(c.record, classIds.alchemist, raceIds.halfOrc));
  }
  if (s.isWeapon(weaponIds.splashWeapon))
    return c.owns(powerIds.throwAnythingOfAlchemists) ? Math.max(0, c.modifier('intelligence')) : 0;
  if ([weaponIds.compositeShortbow, weaponIds.compositeLongbow].some((id) => id === weapon.id)) {
    return Math.min(strength, item.arc_for);
  }
  const isSlung = [weaponIds.sling, weaponIds.slingStaff].some((id) => id === weapon.id);
  if (!isSlung && (!s.isThrown || s.isItem(itemIds.magicStone))) return 0;
  const isHeavy = s.isRockOfThrower || (isHurledObject(s) && gripOf(s).hands === 2);
  const isOffHand = s.attack.twoWeapons && strengthGrip(s).rank > 1;
  return timesStrength(strength, isHeavy ? 1.5 : isOffHand ? 0.5 : 1);
}

const weaponDice = (s: Strike) => ({ dice: diceOfBlow(s), rolls: diceMultiplier(s) });

const HARMLESS = '0';

function rangedBlow(s: Strike): Blow {
  if (s.isManufactured && s.weapon.deg === HARMLESS) return { dice: HARMLESS, bonus: 0, rolls: 1 };
  const pebble = s.weapon.id === weaponIds.mightyPebble;
  const dice = pebble ? `${Math.max(1, half(ownDomainLevel(s.c, powerIds.mightyPebble)))}d6` : ownDice[s.item.id];
  const bonus = bonusOfRay[s.item.id]?.(s) ?? modifiersOf(s).damage + rangedStrength(s);
  return { ...(dice ? { dice, rolls: 1 } : weaponDice(s)), bonus };
}

// Melee

/** They deal their dice, whoever uses them: a disintegration, two rods, a knife of force. */
const withoutBonus = [4165, 2879, 2885, 4236];
const SHOCK = 243;

function meleeStrength(s: Strike): number {
  const { c } = s;
  if (s.isItem(itemIds.lionsShieldBite, itemIds.magesSword)) return 0;
  if (s.isItem(itemIds.clenchedFist)) return 11;
  if (s.isItem(itemIds.spiritTotem)) return c.modifier('charisme');
  return dancesWithScimitar(s) ? Math.max(c.modifier('force'), c.modifier('dexterite')) : c.modifier('force');
}

function meleeBonus(s: Strike): number {
  if (s.isItem(...withoutBonus) || s.weapon.id === SHOCK) return 0;
  if (s.isItem(itemIds.spiritualWeapon, itemIds.spiritualAlly)) return Math.floor(s.c.record.nls_divin_max / 3);
  if (s.isItem(itemIds.flameBlade)) return Math.min(10, half(s.c.record.nls_divin_max));
  if (s.isItem(itemIds.artificersTouch)) return half(domainLevel(s.c, domainIds.artificeDomain));
  const strength = timesStrength(meleeStrength(s), strengthFactor(strengthGrip(s)));
  return strength + modifiersOf(s).damage;
}

function meleeDice(s: Strike): Pick<Blow, 'dice' | 'rolls'> {
  if (s.isItem(itemIds.spiritTotem)) return { dice: s.c.owns(powerIds.greaterSpiritTotem) ? '1d6' : '1d4', rolls: 1 };
  return s.isItem(itemIds.artificersTouch) ? { dice: '1d6', rolls: 1 } : weaponDice(s);
}

const SPIRITED_CHARGE = 1348;

/** A charge on horseback multiplies the damage, most of all with a lance. */
function chargeMultiplier(s: Strike): number {
  if (s.isRanged || !s.uses(modes.mountedCharge)) return 1;
  const reasons = [s.weapon.id === weaponIds.lance, s.c.owns(SPIRITED_CHARGE), s.c.owns(powerIds.supremeCharge)];
  return 1 + reasons.filter(Boolean).length;
}

function meleeBlow(s: Strike): Blow {
  const { dice, rolls } = meleeDice(s);
  const isOfForce = s.isItem(itemIds.spiritualWeapon, itemIds.magesSword, itemIds.clenchedFist, itemIds.spiritualAlly);
  const bonus = s.isSwarm ? 0 : meleeBonus(s) + (isOfForce && s.c.owns(powerIds.orcBloodlineArcana) ? deNb(dice) : 0);
  return { dice, rolls, bonus };
}

const BACKSWING = 6432;

/** What a two-handed fighter adds from the second attack on: the Strength bonus counts double. */
function backswing(s: Strike): number {
  const grip = strengthGrip(s);
  if (!s.c.owns(BACKSWING) || s.isRanged || s.isNatural || s.weapon.nb_mains < 2 || grip.hands < 2) return 0;
  const strength = (hands: number) => timesStrength(meleeStrength(s), strengthFactor({ ...grip, hands }));
  return strength(grip.hands + 1) - strength(grip.hands);
}

// Together

function dealtBy(s: Strike, blow: Blow, multiplier: number): Dealt {
  const charge = chargeMultiplier(s);
  // Of several multipliers, each further one adds 1 less than its value; dice that a feat adds count once.
  const all = multiplier + charge - 1;
  const times = (dice: number, bonuses: number): Damage => ({
    dice: timesDice(blow.dice, dice),
    bonus: blow.bonus * bonuses,
  });
  return { hit: times(charge * blow.rolls, charge), critical: times(all + blow.rolls - 1, all) };
}

/** Two arrows at once; a critical hit is one of the first. */
function ofTwoArrows({ hit, critical }: Dealt): Dealt {
  const both = (first: Damage): Damage => ({ dice: addDes(first.dice, hit.dice), bonus: first.bonus + hit.bonus });
  return { hit: both(hit), critical: both(critical) };
}

/** How many arrows the first attack of a round shoots. */
export const firstArrows = (s: Strike) => (s.isBow && s.uses(modes.manyshot) ? 2 : 1);

export function damageOf(s: Strike, multiplier: number): WeaponDamage {
  const blow = s.isRanged ? rangedBlow(s) : meleeBlow(s);
  const first = dealtBy(s, blow, multiplier);
  if (firstArrows(s) > 1) return { usual: first, first: ofTwoArrows(first) };
  const more = s.isSingle ? 0 : backswing(s);
  return more > 0 ? { usual: dealtBy(s, { ...blow, bonus: blow.bonus + more }, multiplier), first } : { usual: first };
}
