import { drawing } from './collection.js';
import { controls } from './controls.js';

/** Letter of the icon font to its drawing: the signs inside attack lines and dice results. */
export const fontSigns: Record<string, string> = {
  l: controls.epee as string, // an attack
  9: drawing('two-handed-sword'), // a weapon in two hands
  m: drawing('wolf-howl'), // a changed form
  e: drawing('drop'), // damage
  F: drawing('bullseye'), // a critical hit
  K: drawing('shattered-sword'), // a fumble
  p: controls.plus as string, // extra damage
  i: drawing('barbed-sun'), // damage to the attacker
  6: drawing('shield'), // armour class
};
