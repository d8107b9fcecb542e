import type { Arme } from '../../model/arme';
import type { Objet } from '../../model/objet';
import { Armes } from '../../store/weapons';
import type { Context } from '../context';

/** The kind of weapon that an item is in these hands: powers make another one of some. */
export const weaponIds = {
  unarmedStrike: 1,
  club: 13,
  quarterstaff: 17,
  spear: 18,
  sling: 24,
  shortSword: 28,
  lightHammer: 34,
  lightShield: 36,
  scimitar: 39,
  heavyShield: 40,
  longsword: 42,
  glaive: 53,
  lance: 61,
  compositeShortbow: 66,
  compositeLongbow: 68,
  whip: 79,
  spikedChain: 82,
  slingStaff: 95,
  shuriken: 100,
  sawtoothSabre: 104,
  flameBlade: 223,
  splashWeapon: 267,
  mightyPebble: 270,
  improvisedWeapon: 297,
  duelingSword: 298,
} as const;

const BUCKLER = 18;
const BUCKLER_BASH = 7382;

const SPIKES_OF_GORUM = 7393;
const spiked: Readonly<Record<number, number>> = { [weaponIds.lightShield]: 37, [weaponIds.heavyShield]: 41 };

const EMPTY_HAND = 6568;
/** By the hands that it takes. */
const likeImprovised = [weaponIds.lightHammer, weaponIds.club, weaponIds.quarterstaff];

/** To a monk of the empty hand, every weapon but the shuriken is an improvised one. */
export function isImprovised(c: Context, weapon: Arme): boolean {
  return c.owns(EMPTY_HAND) && !weapon.nat && !weapon.sort && weapon.id !== weaponIds.shuriken;
}

export function weaponUsed(c: Context, item: Objet): Arme | undefined {
  let id = item.arme;
  if (item.bouclier === BUCKLER && c.owns(BUCKLER_BASH)) id = weaponIds.lightShield;
  if (c.has(SPIKES_OF_GORUM)) id = spiked[id] ?? id;
  const weapon = Armes.getById(id);
  return weapon && isImprovised(c, weapon) ? Armes.getById(likeImprovised[weapon.nb_mains]) : weapon;
}
