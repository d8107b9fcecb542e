import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { weaponIds } from '../../model/ids/weapons';
import { deNb, multDes } from '../../text/dice';
import { enlevePlM } from '../../text/signs';
import { half } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { bloodlineLevel, domainLevel, ownDomainLevel } from '../levels/level-in';
import { dancesWithScimitar } from './attack-bonus';
import { modes } from './combat-modes';
import { damageDice, isHurledObject } from './damage-dice';
import { gripOf, strengthFactor, strengthGrip } from './grip';
import { modifiersOf } from './modifiers';
import type { Strike } from './strike';

const ACIDIC_RAY = 3280;
const HEAVENLY_FIRE = 3294;
const BLOODLINE_ARCANA_ELEMENTAL_AIR = 3319;
const BLOODLINE_ARCANA_ELEMENTAL_WATER = 3320;
const BLOODLINE_ARCANA_ELEMENTAL_FIRE = 3321;
const BLOODLINE_ARCANA_ELEMENTAL_EARTH = 3322;

/** What one hit deals: "1d8+4". */
export interface Damage {
  dice: string;
  bonus: number;
}

export const expression = ({ dice, bonus }: Damage): string => enlevePlM(`${dice}+${bonus}`);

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
const byWizard: Value<number> = (s) => Math.max(1, half(s.levelIn('wizard')));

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
  const isHeavy = (s.isKind('rocher') && c.owns(powerIds.rockThrowing)) || (isHurledObject(s) && gripOf(s).hands === 2);
  const isOffHand = s.attack.twoWeapons && strengthGrip(s).rank > 1;
  return timesStrength(strength, isHeavy ? 1.5 : isOffHand ? 0.5 : 1);
}

const HARMLESS = '0';

function rangedDamage(s: Strike): Damage {
  if (s.isManufactured && s.weapon.deg === HARMLESS) return { dice: HARMLESS, bonus: 0 };
  const pebble = s.weapon.id === weaponIds.mightyPebble;
  const dice = pebble ? `${Math.max(1, half(ownDomainLevel(s.c, powerIds.mightyPebble)))}d6` : ownDice[s.item.id];
  const bonus = bonusOfRay[s.item.id]?.(s) ?? modifiersOf(s).damage + rangedStrength(s);
  return { dice: dice ?? damageDice(s), bonus };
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

function meleeDice(s: Strike): string {
  if (s.isItem(itemIds.spiritTotem)) return s.c.owns(powerIds.greaterSpiritTotem) ? '1d6' : '1d4';
  return s.isItem(itemIds.artificersTouch) ? '1d6' : damageDice(s);
}

const SPIRITED_CHARGE = 1348;

/** A charge on horseback multiplies the damage, most of all with a lance. */
function chargeMultiplier(s: Strike): number {
  if (!s.uses(modes.mountedCharge)) return 1;
  const reasons = [s.weapon.id === weaponIds.lance, s.c.owns(SPIRITED_CHARGE), s.c.owns(powerIds.supremeCharge)];
  return 1 + reasons.filter(Boolean).length;
}

function meleeDamage(s: Strike): Damage {
  const dice = meleeDice(s);
  const isOfForce = s.isItem(itemIds.spiritualWeapon, itemIds.magesSword, itemIds.clenchedFist, itemIds.spiritualAlly);
  const bonus = s.isSwarm ? 0 : meleeBonus(s) + (isOfForce && s.c.owns(powerIds.orcBloodlineArcana) ? deNb(dice) : 0);
  const times = chargeMultiplier(s);
  return { dice: multDes(dice, times), bonus: bonus * times };
}

export function damageOf(s: Strike): Damage {
  return s.isRanged ? rangedDamage(s) : meleeDamage(s);
}
