/** What follows when a player changes an attack: the rest of it is made to fit. */

import { weaponIds } from '../../model/ids/weapons';
import type { Objet } from '../../model/objet';
import { Objets, weaponOf } from '../../store/items';
import { type AttackType, attackTypes, highestEntry } from '../../text/attack-code';
import { range } from '../../text/sequences';
import type { Context } from '../context';
import { weaponsInHand } from '../items/weapons-in-hand';
import { getNLSCaracSort } from '../spells/one-spell';
import { offeredAmmunition, offeredNaturalWeapons, offeredPowers, offeredWeapons } from './attack-choices';
import { typesOfAttack } from './attack-types';
import { genAutoAtt } from './automatic-attacks';
import type { DefinedAttack, DefinedWeapon, LaidPower } from './defined-attack';
import { ownEffort } from './effort';
import { greaterMagic, laid } from './laid-powers';
import { genAutoSortAtt } from './spell-attacks';
import { effectInReach, weaponEffectPowers } from './weapon-effects';
import { isFist } from './weapon-used';

const isOffered = (c: Context, type: AttackType, item: number) =>
  offeredWeapons(c, type).some((offered) => offered.id === item);

// Weapons

const isImprovised = (item: number) => weaponOf(item)?.id === weaponIds.improvisedWeapon;
const isMade = (item: number) => !weaponOf(item)?.nat && !isImprovised(item);

/**
 * What is in hand is taken before what is carried, then bare hands, and last what lies about. Another weapon goes
 * before the same again.
 */
function nextWeapon(c: Context, offered: readonly Objet[], used: readonly number[]): number {
  const inHand = weaponsInHand(c.record).filter((item) => offered.includes(item));
  const made = offered.filter(({ id }) => isMade(id));
  const fists = offered.filter(({ id }) => isFist(id));
  const ready = [...inHand, ...made, ...fists, ...offered];
  return (ready.find(({ id }) => !used.includes(id)) ?? ready[0])?.id ?? 0;
}

function weaponWith(c: Context, type: AttackType, item: number, before?: DefinedWeapon): DefinedWeapon {
  const ammunition = offeredAmmunition(c, type, item)[0]?.id ?? 0;
  return { trained: false, powers: [], ...before, item, ammunition };
}

/**
 * Both ends of a double weapon are the same item. Powers that cannot be laid on the weapons any more give way to a
 * simple enchantment.
 */
function fitted(c: Context, attack: DefinedAttack): DefinedAttack {
  const { isDouble, isRanged = false } = typesOfAttack[attack.type];
  const [first, second] = attack.weapons;
  const weapons =
    isDouble && second ? [first, { ...second, item: first.item, trained: first.trained }] : attack.weapons;
  const offered = offeredPowers(c, { ...attack, weapons }).map(({ id }) => id);
  const fittedPower = ([power, entry]: LaidPower): LaidPower => {
    if (!offered.includes(power)) return [laid.magicWeapon, 1];
    return [power, weaponEffectPowers.includes(power) ? effectInReach(c, power, String(entry), isRanged) : entry];
  };
  return { ...attack, weapons: weapons.map((weapon) => ({ ...weapon, powers: weapon.powers.map(fittedPower) })) };
}

/** The hands that a weapon is taken in where its player may choose: one made for a larger wielder takes more. */
export function handsFor(c: Context, type: AttackType, item: number): 1 | 2 {
  const larger = isMade(item) ? (Objets.getById(item)?.taille ?? 0) - c.record.typ_taille : 0;
  return typesOfAttack[type].asksHands && ownEffort(item, weaponOf(item)) + larger > 1 ? 2 : 1;
}

/** What effects and features give to attack with, line by line. */
export function givenWeapons(c: Context): number[][] {
  const given = [...range(1, 3).map((n) => genAutoSortAtt(c, n)), ...range(1, 5).map((n) => genAutoAtt(c, n))];
  return given.map((attack) => attack?.weapons.map(({ item }) => item) ?? []);
}

/** The natural weapons that the sheet attacks with by itself, line by line; last come fists, which everyone has. */
export function ownNaturalWeapons(c: Context): number[][] {
  const offered = offeredNaturalWeapons(c).map(({ id }) => id);
  const own = givenWeapons(c).map((items) => items.filter((item) => offered.includes(item) && !isFist(item)));
  return [...own.filter((items) => items.length > 0), [offered.find(isFist) ?? offered[0]]];
}

/** Whether the second hand has the same: a fist, or another one of a weapon in hand. */
const isInEachHand = (c: Context, item: number) =>
  isFist(item) || weaponsInHand(c.record).filter(({ id }) => id === item).length > 1;

/**
 * Another type of attack keeps the weapons that it can use, and nothing else. What was picked up to be thrown is put
 * down again.
 */
export function withType(c: Context, attack: DefinedAttack, type: AttackType): DefinedAttack {
  const count = typesOfAttack[type].weapons;
  const throwsNoMore = typesOfAttack[attack.type].isRanged && !typesOfAttack[type].isRanged;
  const isKept = ({ item }: DefinedWeapon) => isOffered(c, type, item) && !(throwsNoMore && isImprovised(item));
  const kept = attack.weapons.slice(0, count).filter(isKept);
  const weapons: DefinedWeapon[] = [];
  while (weapons.length < count) {
    const before = attack.weapons[weapons.length];
    const used = [...kept, ...weapons].map(({ item }) => item).filter((item) => !isInEachHand(c, item));
    const item = before && isKept(before) ? before.item : nextWeapon(c, offeredWeapons(c, type), used);
    weapons.push(weaponWith(c, type, item, before));
  }
  const natural = type === attackTypes.natural ? ownNaturalWeapons(c)[0] : [];
  const hands = handsFor(c, type, weapons[0]?.item ?? 0);
  return fitted(c, { type, hands, weapons, natural, modes: [] });
}

/** An attack with a weapon alone. */
function attackWith(c: Context, item: number, before?: DefinedWeapon): DefinedAttack {
  const type = weaponOf(item)?.distance_uniquement ? attackTypes.ranged : attackTypes.oneWeapon;
  const attack = { type, hands: 1, weapons: [weaponWith(c, type, item, before)], natural: [], modes: [] };
  return withType(c, attack, type);
}

/** What is proposed first: a weapon that no other attack uses yet, else the same again; then shields, then fists. */
export function newAttack(c: Context, used: readonly number[]): DefinedAttack {
  const offered = offeredWeapons(c);
  const made = offered.filter(({ id }) => isMade(id));
  const plain = made.filter(({ bouclier }) => bouclier === 0);
  const fists = offered.filter(({ id }) => isFist(id));
  const proposed = [plain, made, fists].find((weapons) => weapons.length > 0) ?? offered;
  return attackWith(c, nextWeapon(c, proposed, used));
}

/** A weapon that the attack cannot be made with makes it another one. */
export function withWeapon(c: Context, attack: DefinedAttack, place: number, item: number): DefinedAttack {
  if (!isOffered(c, attack.type, item)) return attackWith(c, item, attack.weapons[place]);
  const weapons = attack.weapons.with(place, weaponWith(c, attack.type, item, attack.weapons[place]));
  const hands = place === 0 ? handsFor(c, attack.type, item) : attack.hands;
  return fitted(c, { ...attack, weapons, hands });
}

/** Who is trained with one end of a weapon is trained with the other. */
export function withTraining(attack: DefinedAttack, place: number, trained: boolean): DefinedAttack {
  const { isDouble } = typesOfAttack[attack.type];
  const weapons = attack.weapons.map((weapon, at) => (isDouble || at === place ? { ...weapon, trained } : weapon));
  return { ...attack, weapons };
}

/** The number that a spell laid on a weapon begins with, by caster level. */
const startOfSpell: Readonly<Record<number, (level: number) => number>> = {
  [laid.greaterMagicWeapon]: greaterMagic,
  [laid.wrath]: (level) => level,
};

/** An effect that was just chosen begins with the character's own number, not with that of the effect before. */
export function withEffect(c: Context, attack: DefinedAttack, place: number, at: number): DefinedAttack {
  const weapon = attack.weapons[place];
  const [power] = weapon.powers[at];
  const start = startOfSpell[power]?.(getNLSCaracSort(c, power)?.casterLevel ?? c.level);
  if (start === undefined) return attack;
  const number = Math.min(start, highestEntry(power) ?? start);
  const powers = weapon.powers.with(at, [power, number]);
  return { ...attack, weapons: attack.weapons.with(place, { ...weapon, powers }) };
}

// Lists

/** Choices become fewer, or more by what is not chosen yet. */
export function resized(chosen: readonly number[], count: number, offered: readonly number[]): number[] {
  const further = offered.filter((id) => !chosen.includes(id));
  return [...chosen, ...further].slice(0, count);
}

/** Whether there is something to attack with at every place. */
export function isComplete({ weapons, natural }: DefinedAttack): boolean {
  return weapons.every(({ item }) => item !== 0) && natural.every((item) => item !== 0);
}
