/** What specific magic weapons do beside striking, and where in the line it stands. */

import { laid } from './laid-powers';
import type { Strike } from './strike';

type Place =
  | 'damage'
  | 'alignment'
  /** Before the critical range. */
  | 'rider'
  | 'critical'
  | 'ammunition'
  /** After everything else that the attack does. */
  | 'detail';

type Texts = Partial<Record<Place, readonly string[]>>;

const texts: Readonly<Record<number, Texts>> = {
  2603: {
    ammunition: [
      ' ; ',
      'all enemies within 20 feet of the path of the bolt to succeed on a DC 14 Will save or become shaken',
    ],
  }, // Screaming Bolt
  2604: { rider: [' / +1d6 ', 'and Cleave outdoors in temperate climate'] }, // Sylvan Scimitar
  2608: { detail: [' ; ', '1/d - use a poison effect (DC 14) upon a creature struck (free action)'] }, // Dagger of Venom
  2613: { detail: [' ; ', '+4 on attack and damage rolls when making a sneak attack'] }, // Sword of Subtlety
  2614: { critical: [' ', 'and Fort DC20 to avoid death (1 charge)'] }, // Nine Lives Stealer
  2615: {
    detail: [
      ' ; ',
      'enhancement bonus - +1 on the Material plane, +2 on Elemental plane, +3 on the Astral and Ethereal planes and +4 on other planes (same bonus against creatures of the corresponding plane)',
    ],
  }, // Sword of the Planes
  2617: {
    detail: [
      ' ; ',
      'enhancement bonus - +4 against evil creatures, double damage and x3 critical hit against Negative Energy Plane creatures or undead creatures',
    ],
  }, // Sun Blade
  2618: { critical: [' ', 'and 1 negative level (-> +1d6 temporary hp for the wielder)'] }, // Sword of Life Stealing
  2679: { rider: [' ', '+ 2 negative levels (-> + 1 negative level for the wielder during 1h)'] }, // Life-Drinker
  2681: { damage: ['+1d8 ', ' / +1d8 against giants'] }, // Dwarven Thrower
  2682: { critical: [' - constructs are automatically destroyed, x4 against outsiders'] }, // Mace of Smiting
  2684: {
    detail: [' ; ', '3/d - the wielder can make a touch attack with the weapon that deals 1d6 points of Constitution'],
  }, // Rapier of Puncturing
  2685: {
    rider: [' / +2d6 ', 'against shapechangers'],
    detail: [
      ' ; ',
      'a shapechanger or a creature in an alternate form is struck by the weapon, it must make a DC 15 Will save or return to its natural form',
    ],
  }, // Shifter's Sorrow
  2690: { rider: [' and ', 'contagion (', 'DC', '14)'] }, // Claws of demon armour
  2692: { rider: [' and ', 'contagion (', 'DC', '14)'] }, // 1 claw (1d10)
  2879: { rider: [' against creatures with the fire subtype'] }, // Rod of Flame Extinguishing
  2884: {
    rider: [' and poison if changed in snake head'],
    detail: [' ; ', 'poison DC16/1d3 Con/6 rd, add 3 rd and +2 to the DC for each additional hit'],
  }, // Rod of the Viper
  2885: { detail: [' ; ', 'Fort DC 17'] }, // Rod of Withering
  4165: { detail: [' ; ', 'disintegrate, once every 2 days, CL 17, Fort DC 19 to reduce to 5d6'] }, // Absorbing Shield
  4166: { detail: [' ; 3', '/d'] }, // Spined Shield
  4167: { detail: [' ; ', '3/d with a free action'] }, // Lion's Shield
  4574: {
    alignment: [
      ' ',
      'and all creatures within 90 feet to be stunned for 1 round (DC 15 Fort negates, you are not immune)',
    ],
  }, // Hammer of Thunderbolts
};

const FLAME_TONGUE = 2609;

export function itemText(s: Strike, place: Place): string {
  const item = place === 'ammunition' ? s.entry.ammunition : s.item.id;
  return s.isDispelled ? '' : s.phrase(...(texts[item]?.[place] ?? []));
}

/** Dice right behind the damage: "+1d8", or "+2d6" for each arrow of an oathbow against its sworn enemy. */
export function addedDamage(s: Strike, arrows = 1): string {
  if (!s.isRanged) return '';
  return itemText(s, 'damage') + (s.bears(laid.swornEnemy) ? `+${2 * arrows}d6` : '');
}

/** The ray of a flame tongue, a ranged touch attack with this bonus. */
export function flameTongueText(s: Strike, bonus: number): string {
  if (s.isDispelled || !s.isItem(FLAME_TONGUE)) return '';
  const ray = '1/d - can blast forth a fiery ray at any target within 30 feet as a ranged touch attack (+';
  return s.phrase(' ; ', ray, bonus, ', 4d6 ', 'fire', ')');
}
