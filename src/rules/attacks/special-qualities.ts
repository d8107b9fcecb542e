/** What a weapon is good for, by the words of the weapon catalogue. */

import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { chgtCharHtmlNorm } from '../../text/entities';
import type { Context } from '../context';
import { enhancementOf } from './enhancement';
import { laid } from './laid-powers';
import type { Strike } from './strike';

/**
 * Turns the comma-separated French words of a weapon's catalogue entry into the list of special
 * qualities on the sheet. Each row holds the name to print, then the words that call for it; a
 * word must match a whole piece between commas, and the rows set the printing order.
 */
const qualities: readonly (readonly [quality: string, ...words: string[]])[] = [
  ['nonlethal', 'non-letaux'],
  ['blocking', 'blocage'],
  ['brace', 'reception'],
  ['deadly', 'mortel', 'meurtriere'],
  ['disarm', 'desarmement'],
  ['distracting', 'de diversion'],
  ['double', 'double'],
  ['fragile', 'fragile'],
  ['grapple', 'lutte', 'etreinte'],
  ['performance', 'de spectacle'],
  ['reach', 'allonge'],
  ['sunder', 'destruction'],
  ['trip', 'croc-en-jambe'],
];

/** Whether someone's bare hands hurt as a weapon does: by training, or by a power, in effect or laid on them. */
export function areFistsDeadly(c: Context, weapon: number, bears: (power: number) => boolean): boolean {
  if (weapon !== weaponIds.unarmedStrike) return false;
  // Stone fists count both in effect on the wielder and laid on the attack, wooden ones only when
  // laid on.
  const inEffect = [laid.stoneFist, powerIds.iceBody, powerIds.ironBody].some((power) => c.has(power));
  return inEffect || [laid.woodenFist, laid.stoneFist].some(bears) || c.hasFeat(powerIds.improvedUnarmedStrike);
}

/** " ; special: disarm, trip" */
export function specialQualities(s: Strike): string {
  const { c, weapon, item } = s;
  // The added word ends in a comma like the catalogue's own; after "double," it gives
  // "double,croc-en-jambe,", hence "double, trip". Text without a final comma would fuse with it
  // and match neither.
  const tripping = weapon.id === weaponIds.quarterstaff && c.owns(powerIds.trippingStaff) ? 'croc-en-jambe,' : '';
  const own = chgtCharHtmlNorm(weapon.special + tripping).split(',');
  const isDeadly = areFistsDeadly(c, weapon.id, (power) => s.bears(power));
  // Masterwork or any enhancement bonus takes "fragile" off the list.
  const isSturdy = item.maitre || enhancementOf(s) > 0;
  const names = qualities
    .filter(([, ...words]) => words.some((word) => own.includes(word)))
    .filter(([quality]) => !(quality === 'fragile' && isSturdy) && !(quality === 'nonlethal' && isDeadly))
    .map(([quality]) => s.phrase(quality));
  return names.length > 0 ? ` ; <i>${s.phrase('special:</i> ')}${names.join(', ')}` : '';
}
