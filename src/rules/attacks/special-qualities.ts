import { chgtCharHtmlNorm } from '../../text/entities';
import { enhancementOf } from './enhancement';
import type { Strike } from './strike';
import { weaponIds } from './weapon-used';

/** What a weapon is good for, by the words of the weapon catalogue. */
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

const TRIPPING_STAFF = 7845;

/** " ; special: disarm, trip" */
export function specialQualities(s: Strike): string {
  const { c, weapon, item } = s;
  const tripping = weapon.id === weaponIds.quarterstaff && c.owns(TRIPPING_STAFF) ? 'croc-en-jambe,' : '';
  const own = chgtCharHtmlNorm(weapon.special + tripping).split(',');
  const isSturdy = item.maitre || enhancementOf(s) > 0;
  const names = qualities
    .filter(([quality, ...words]) => words.some((word) => own.includes(word)) && !(quality === 'fragile' && isSturdy))
    .map(([quality]) => s.tell(quality));
  return names.length > 0 ? ` ; <i>${s.tell('special:</i> ')}${names.join(', ')}` : '';
}
