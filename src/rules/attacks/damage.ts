import { deNb, multDes } from '../../text/dice';
import { enlevePlM } from '../../text/signs';
import { getValFavClass } from '../levels/favoured-class';
import { bloodlineLevel, domainLevel } from '../levels/level-in';
import { dancesWithScimitar } from './attack-bonus';
import { modes } from './combat-modes';
import { damageDice, isHurledObject } from './damage-dice';
import { gripOf, strengthFactor, strengthGrip } from './grip';
import { modifiersOf } from './modifiers';
import type { Strike } from './strike';
import { weaponIds } from './weapon-used';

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

const half = (level: number) => Math.floor(level / 2);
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
  3884: byBloodline(3280), // Acidic Ray
  3887: byBloodline(3294), // Heavenly Fire
  3890: byBloodline(3322), // Elemental Ray: earth, air, water, fire
  3891: byBloodline(3319),
  3892: byBloodline(3320),
  3893: byBloodline(3321),
  3899: byWizard, // Acid Dart
  3901: byWizard, // Telekinetic Fist
  3902: byDomain(64), // Lightning Arc
  3906: byDomain(6), // Storm Burst
  3907: byDomain(11), // Icicle
  3908: byDomain(13), // Fire Bolt
  3915: byDomain(31), // Acid Dart of the Earth domain
};

const diceOfRay: Readonly<Record<number, string>> = {
  3899: '1d6',
  3901: '1d4',
  3906: '1d6',
  3907: '1d6',
  3908: '1d6',
  4185: '1d4', // Concussive Bomb
  4186: '1d4', // Force Bomb
};

export const bombs = [4183, 4184, 4185, 4186, 4187, 4188];
const MAGIC_STONE = 3874;
const stoneMystery = 111;
const alchemist = 12;
const halfOrc = 2;
const ROCK_THROWING = 2209;

function rangedStrength(s: Strike): number {
  const { c, weapon, item } = s;
  const strength = c.modifier('force');
  if (s.isItem(...bombs)) {
    return Math.max(1, c.modifier('intelligence')) + half(getValFavClass(c.record, alchemist, halfOrc));
  }
  if ([weaponIds.compositeShortbow, weaponIds.compositeLongbow].some((id) => id === weapon.id)) {
    return Math.min(strength, item.arc_for);
  }
  const isSlung = [weaponIds.sling, weaponIds.slingStaff].some((id) => id === weapon.id);
  if (!isSlung && (!s.isThrown || s.isItem(MAGIC_STONE))) return 0;
  const isHeavy = (s.isKind('rocher') && c.owns(ROCK_THROWING)) || (isHurledObject(s) && gripOf(s).hands === 2);
  return timesStrength(strength, isHeavy ? 1.5 : 1);
}

function rangedDamage(s: Strike): Damage {
  const pebble = s.weapon.id === weaponIds.mightyPebble;
  const dice = pebble ? `${Math.max(1, half(domainLevel(s.c, stoneMystery)))}d6` : diceOfRay[s.item.id];
  const bonus = bonusOfRay[s.item.id]?.(s) ?? modifiersOf(s).damage + rangedStrength(s);
  return { dice: dice ?? damageDice(s), bonus };
}

// Melee

const SPIRIT_TOTEM = 4240;
const GREATER_SPIRIT_TOTEM = 6070;
const LIONS_SHIELD_BITE = 4167;
const MAGES_SWORD = 3872;
const FLAME_BLADE = 3868;
const CLENCHED_FIST = 3873;
const SPIRITUAL_WEAPON = 3867;
const SPIRITUAL_ALLY = 4228;
const ARTIFICERS_TOUCH = 3903;
const artifice = 1;

/** They deal their dice, whoever uses them: a disintegration, two rods, a knife of force. */
const withoutBonus = [4165, 2879, 2885, 4236];
const SHOCK = 243;

function meleeStrength(s: Strike): number {
  const { c } = s;
  if (s.isItem(LIONS_SHIELD_BITE, MAGES_SWORD)) return 0;
  if (s.isItem(CLENCHED_FIST)) return 11;
  if (s.isItem(SPIRIT_TOTEM)) return c.modifier('charisme');
  return dancesWithScimitar(s) ? Math.max(c.modifier('force'), c.modifier('dexterite')) : c.modifier('force');
}

function meleeBonus(s: Strike): number {
  if (s.isItem(...withoutBonus) || s.weapon.id === SHOCK) return 0;
  if (s.isItem(SPIRITUAL_WEAPON, SPIRITUAL_ALLY)) return Math.floor(s.c.record.nls_divin_max / 3);
  if (s.isItem(FLAME_BLADE)) return Math.min(10, half(s.c.record.nls_divin_max));
  if (s.isItem(ARTIFICERS_TOUCH)) return half(domainLevel(s.c, artifice));
  const strength = timesStrength(meleeStrength(s), strengthFactor(strengthGrip(s)));
  return s.isItem(MAGES_SWORD) ? strength : strength + modifiersOf(s).damage;
}

function meleeDice(s: Strike): string {
  if (s.isItem(SPIRIT_TOTEM)) return s.c.owns(GREATER_SPIRIT_TOTEM) ? '1d6' : '1d4';
  return s.isItem(ARTIFICERS_TOUCH) ? '1d6' : damageDice(s);
}

const ORC_ARCANA = 4480;
const SPIRITED_CHARGE = 1348;
const SUPREME_CHARGE = 5007;

/** A charge on horseback multiplies the damage, most of all with a lance. */
function chargeMultiplier(s: Strike): number {
  if (!s.uses(modes.mountedCharge)) return 1;
  const reasons = [s.weapon.id === weaponIds.lance, s.c.owns(SPIRITED_CHARGE), s.c.owns(SUPREME_CHARGE)];
  return 1 + reasons.filter(Boolean).length;
}

function meleeDamage(s: Strike): Damage {
  const dice = meleeDice(s);
  const isOfForce = s.isItem(SPIRITUAL_WEAPON, MAGES_SWORD, CLENCHED_FIST, SPIRITUAL_ALLY);
  const bonus = s.isSwarm ? 0 : meleeBonus(s) + (isOfForce && s.c.owns(ORC_ARCANA) ? deNb(dice) : 0);
  const times = chargeMultiplier(s);
  return { dice: multDes(dice, times), bonus: bonus * times };
}

export function damageOf(s: Strike): Damage {
  return s.isRanged ? rangedDamage(s) : meleeDamage(s);
}
