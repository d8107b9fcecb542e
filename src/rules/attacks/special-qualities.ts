/** What a weapon is good for, by the words of the weapon catalogue. */

import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { chgtCharHtmlNorm } from '../../text/entities';
import { enhancementOf } from './enhancement';
import type { Strike } from './strike';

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

/** " ; special: disarm, trip" */
export function specialQualities(s: Strike): string {
  const { c, weapon, item } = s;
  const tripping = weapon.id === weaponIds.quarterstaff && c.owns(powerIds.trippingStaff) ? 'croc-en-jambe,' : '';
  const own = chgtCharHtmlNorm(weapon.special + tripping).split(',');
  const isSturdy = item.maitre || enhancementOf(s) > 0;
  const names = qualities
    .filter(([quality, ...words]) => words.some((word) => own.includes(word)) && !(quality === 'fragile' && isSturdy))
    .map(([quality]) => s.phrase(quality));
  return names.length > 0 ? ` ; <i>${s.phrase('special:</i> ')}${names.join(', ')}` : '';
}
