import { drawing } from './collection.js';
import { dot, pen, solid } from './strokes.js';

// The signs of an attack line are some 12 pixels high: they are drawn in solid shapes, with no line under 3 units.
const { line } = pen(3.4);

const sword =
  solid([23, 1], [22, 7], [11, 18], [6, 13], [17, 2]) + line([3.5, 11.5], [12.5, 20.5]) + line([8, 16], [2.5, 21.5]);

/** A raised hand, with its thumb to the left (-1) or to the right (1). */
const hand = (x: number, thumb: -1 | 1) =>
  pen(7).line([x, 5.5], [x, 16]) +
  pen(5).line([x, 16], [x, 21.5]) +
  pen(3).line([x + thumb * 2, 16.5], [x + thumb * 5.6, 11.5]);

const paw =
  dot(3.2, 10.5, 3) +
  dot(8.4, 4.4, 3.1) +
  dot(15.6, 4.4, 3.1) +
  dot(20.8, 10.5, 3) +
  pen(7).outline([12, 13.5], [16, 19], [8, 19]);

/** Letter of the icon font to its drawing: the signs inside attack lines and dice results. */
export const fontSigns: Record<string, string> = {
  l: sword, // an attack
  9: hand(7.4, -1) + hand(16.6, 1), // a weapon in two hands
  m: paw, // a changed form
  e: drawing('drop'), // damage
  F: drawing('bullseye'), // a critical hit
  K: drawing('shattered-sword'), // a fumble
  p: line([12, 4], [12, 20]) + line([4, 12], [20, 12]), // extra damage
  i: drawing('barbed-sun'), // damage to the attacker
  6: drawing('shield'), // armour class
};
