import { deM } from '../../text/dice';
import { isKind } from '../creatures/companion-kinds';
import { creatureRiders } from './creature-riders';
import { laid } from './laid-powers';
import type { Strike } from './strike';
import { weaponIds } from './weapon-used';

/** What else an attack does, by the powers of its wielder: " and grab and poison". */
type Rider = readonly [holds: (s: Strike) => boolean, ...text: string[]];

const natural =
  (kind: string, power: number, ...races: string[]) =>
  (s: Strike): boolean =>
    s.isKind(kind) && s.c.owns(power) && (races.length === 0 || s.isOfRace(...races));
const anyNatural =
  (power: number, ...races: string[]) =>
  (s: Strike): boolean =>
    s.isNatural && s.c.owns(power) && (races.length === 0 || s.isOfRace(...races));

const STUN = 2502;
const stunsWithTail = (s: Strike) => s.isKind('coup de queue') && s.c.owns(STUN) && isKind(s.c, 'Ankylosaure', 399);

const ofNaturalWeapons: readonly Rider[] = [
  [natural('morsure', 4527), ' and petrification'],
  [natural('morsure', 2598), ' and rot'],
  [(s) => s.isKind('morsure') && (s.isOfRace('Sangsue g&eacute;ante') || isKind(s.c, 'Belette', 436)), ' and attach'],
  [natural('tentacule', 2840), ' and rot'],
  [natural('tentacule', 4495), ' and slime'],
  [stunsWithTail, ' and stun'],
  [(s) => !stunsWithTail(s) && natural('coup de queue', 4554, 'Cornugon')(s), ' and infernal wound'],
  [natural('coup', 4819), ' cursed wound'],
  [natural('coup', 4882), ' and adhesive'],
  [natural('griffe', 4839), ' and weakness'],
  [natural('griffe', 5446), ' and rending claws'],
  [anyNatural(4522, 'Chien hurleur'), ' and sinister bite'],
  [anyNatural(2438), ' and allergic reaction'],
  [anyNatural(5651), ' and 1d6 piercing'],
];

const CLENCHED_FIST = 3873;
const MAGIC_STONE = 3874;
const WARHAMMER_OF_DEVA = 3800;

/** The first that holds. */
const ofManufacturedWeapons: readonly Rider[] = [
  [(s) => s.c.owns(4533) && s.isWeapon(weaponIds.whip), ' and entangle'],
  [(s) => s.c.owns(4555) && s.isOfRace('Cornugon') && s.isWeapon(weaponIds.spikedChain), ' and stun'],
  [(s) => s.c.owns(2661) && s.isOfRace('D&eacute;va astral') && s.isItem(WARHAMMER_OF_DEVA), ' and stun'],
  [(s) => s.c.owns(2553) && s.isWeapon(weaponIds.glaive), ' and infernal wound'],
  [(s) => s.c.owns(4501) && s.isBow, ' and slaying arrow'],
  [(s) => s.isItem(CLENCHED_FIST), ' and Fortitude save or be stunned for 1 rd'],
  [(s) => s.isItem(MAGIC_STONE), ' / double damage against undead'],
];

const SHIELD_SLAM = 1460;

function manufacturedRiders(s: Strike): string {
  const madness = s.bears(laid.madnessBomb) ? s.tell(' and ', '1d4 ', 'Wisdom') : '';
  const slam = s.isShield && s.c.owns(SHIELD_SLAM) ? s.tell(' and bull rush') : '';
  const [, ...text] = ofManufacturedWeapons.find(([holds]) => holds(s)) ?? [];
  return madness + slam + s.tell(...(text as string[]));
}

const SLOW = 2665;
const BLOODY_CLAWS = 5708;

function lastRiders(s: Strike, damage: string): string {
  const isSlow = s.c.owns(SLOW) && s.isOfRace('Gelugon') && (s.isKind('coup de queue') || s.isWeapon(weaponIds.spear));
  const isSharp = s.damageTypes.includes('T') || s.damageTypes.includes('P');
  const bleeding = Math.min(deM(damage), Math.floor(s.activeValue(BLOODY_CLAWS) / 2));
  return (
    (isSlow ? s.tell(' and slow') : '') +
    (s.isNatural && isSharp && s.c.has(BLOODY_CLAWS) ? s.tell(' and bleed', ' ', bleeding) : '')
  );
}

export function riders(s: Strike, damage: string): string {
  const ofWeapon = s.isNatural
    ? ofNaturalWeapons.map(([holds, ...text]) => (holds(s) ? s.tell(...text) : '')).join('')
    : manufacturedRiders(s);
  return creatureRiders(s) + ofWeapon + lastRiders(s, damage);
}
