/** What else an attack does, by the powers of its wielder: " and grab and poison". */

import { itemIds } from '../../model/ids/items';
import { weaponIds } from '../../model/ids/weapons';
import { deM } from '../../text/dice';
import { isKind } from '../creatures/companion-kinds';
import { creatureRiders } from './creature-riders';
import { laid } from './laid-powers';
import type { Strike } from './strike';

/**
 * A condition, followed by the pieces of text that are handed to phrase when it holds. The pieces
 * bring their own leading space and "and", because riders are joined without a separator and
 * follow directly on the damage.
 */
type Rider = readonly [holds: (s: Strike) => boolean, ...text: string[]];

/**
 * Builds a condition for one kind of natural weapon whose wielder owns the power. Without races it
 * holds for every race; with them, the wielder must be of one of those named.
 */
const natural =
  (kind: string, power: number, ...races: string[]) =>
  (s: Strike): boolean =>
    s.isKind(kind) && s.c.owns(power) && (races.length === 0 || s.isOfRace(...races));
const anyNatural =
  (power: number, ...races: string[]) =>
  (s: Strike): boolean =>
    s.isNatural && s.c.owns(power) && (races.length === 0 || s.isOfRace(...races));

const STUN = 2502;
const ANKYLOSAURUS = 399;
const ATTACH = 3600;
const GIANT_LEECH = 436;
const ALLERGIC_REACTION = 2438;
const INFERNAL_WOUND = 2553;
const STUN_ASTRAL_DEVA = 2661;
const SLAYING_ARROW = 4501;
const SINISTER_BITE = 4522;
const ENTANGLE_BALOR = 4533;
const STUN_HORNED_DEVIL = 4555;
/**
 * Kept by name because it is used twice: it grants the stun, and it keeps the infernal wound of
 * the same tail from being told as well.
 */
const stunsWithTail = (s: Strike) =>
  s.isKind('coup de queue') && s.c.owns(STUN) && isKind(s.c, 'Ankylosaure', ANKYLOSAURUS);

/**
 * All entries that hold are told, in this order, so a bite can both petrify and rot. The list for
 * manufactured weapons stops at its first match instead.
 */
const ofNaturalWeapons: readonly Rider[] = [
  [natural('morsure', 4527), ' and petrification'],
  [natural('morsure', 2598), ' and rot'],
  [
    (s) =>
      s.isKind('morsure') &&
      (s.c.owns(ATTACH) || s.isOfRace('Sangsue g&eacute;ante') || isKind(s.c, 'Belette', GIANT_LEECH)),
    ' and attach',
  ],
  [natural('tentacule', 2840), ' and rot'],
  [natural('tentacule', 4495), ' and slime'],
  [stunsWithTail, ' and stun'],
  [(s) => !stunsWithTail(s) && natural('coup de queue', 4554, 'Cornugon')(s), ' and infernal wound'],
  [natural('coup', 4819), ' cursed wound'],
  [natural('coup', 4882), ' and adhesive'],
  [natural('griffe', 4839), ' and weakness'],
  [natural('griffe', 5446), ' and rending claws'],
  [anyNatural(SINISTER_BITE, 'Chien hurleur'), ' and sinister bite'],
  [anyNatural(ALLERGIC_REACTION), ' and allergic reaction'],
];

const WARHAMMER_OF_DEVA = 3800;

/** The first that holds. */
const ofManufacturedWeapons: readonly Rider[] = [
  [(s) => s.c.owns(ENTANGLE_BALOR) && s.isWeapon(weaponIds.whip), ' and entangle'],
  [(s) => s.c.owns(STUN_HORNED_DEVIL) && s.isOfRace('Cornugon') && s.isWeapon(weaponIds.spikedChain), ' and stun'],
  [(s) => s.c.owns(STUN_ASTRAL_DEVA) && s.isOfRace('D&eacute;va astral') && s.isItem(WARHAMMER_OF_DEVA), ' and stun'],
  [(s) => s.c.owns(INFERNAL_WOUND) && s.isWeapon(weaponIds.glaive), ' and infernal wound'],
  [(s) => s.c.owns(SLAYING_ARROW) && s.isBow, ' and slaying arrow'],
  [(s) => s.isItem(itemIds.clenchedFist), ' and Fortitude save or be stunned for 1 rd'],
  [(s) => s.isItem(itemIds.magicStone), ' / double damage against undead'],
];

const SHIELD_SLAM = 1460;

/**
 * The madness bomb and the shield slam stand outside the list, so they are told in addition to its
 * first match.
 */
function manufacturedRiders(s: Strike): string {
  const madness = s.bears(laid.madnessBomb) ? s.phrase(' and ', '1d4 ', 'Wisdom') : '';
  const slam = s.isShield && s.c.owns(SHIELD_SLAM) ? s.phrase(' and bull rush') : '';
  // The condition is dropped and the text kept. When nothing matches, the empty default leaves no
  // pieces to phrase.
  const [, ...text] = ofManufacturedWeapons.find(([holds]) => holds(s)) ?? [];
  return madness + slam + s.phrase(...(text as string[]));
}

const THORN_BODY = 5651;
const SLOW = 2665;
const BLOODY_CLAWS = 5708;

/** Whether thorns on the body hurt whoever it strikes. */
export function hasThorns(s: Strike): boolean {
  // The dice roller adds its 1d6 on this same test, so a change here alters both the text and the
  // roll.
  return s.c.has(THORN_BODY) && !s.isRanged && (s.isNatural || s.weapon.id === weaponIds.unarmedStrike);
}

/**
 * These riders can apply to natural and manufactured weapons alike, as with the Gelugon's tail and
 * spear, so they are worked out apart from the two lists.
 */
function lastRiders(s: Strike, damage: string): string {
  const isSlow = s.c.owns(SLOW) && s.isOfRace('Gelugon') && (s.isKind('coup de queue') || s.isWeapon(weaponIds.spear));
  const isSharp = s.damageTypes.includes('T') || s.damageTypes.includes('P');
  // Half the active value, rounded down, but no more than deM makes of the damage and at least 1.
  // A value of 7 gives 3, or 2 if deM yields 2; a value of 1 gives 0, which is raised to 1.
  const bleeding = Math.max(1, Math.min(deM(damage), Math.floor(s.activeValue(BLOODY_CLAWS) / 2)));
  return (
    (hasThorns(s) ? s.phrase(' and 1d6 piercing') : '') +
    (isSlow ? s.phrase(' and slow') : '') +
    (s.isNatural && isSharp && s.c.has(BLOODY_CLAWS) ? s.phrase(' and bleed', ' ', bleeding) : '')
  );
}

/**
 * The damage text serves solely to cap the bleeding in lastRiders.
 */
export function riders(s: Strike, damage: string): string {
  const ofWeapon = s.isNatural
    ? ofNaturalWeapons.map(([holds, ...text]) => (holds(s) ? s.phrase(...text) : '')).join('')
    : manufacturedRiders(s);
  return creatureRiders(s) + ofWeapon + lastRiders(s, damage);
}
