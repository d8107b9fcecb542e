/*
 * Builds short phrases in the language of `c.master.langue`. `said` translates a text, and the DC,
 * caster level and count phrases put its result beside a figure; ordinals and lengths go straight
 * to the text helpers.
 */
import { getTextLangue } from '../../app/language';
import { convLongueur } from '../../text/units';
import { genClasLang } from '../../text/vocabulary';
import type { Context } from '../context';

/** Words in the character's language. */
export function said(c: Context, text: string): string {
  return getTextLangue(text, c.master.langue);
}

/** "DC 15" */
export function dcText(c: Context, dc: number): string {
  return `${said(c, 'DC')} ${dc}`;
}

/** "CL 5th" */
export function casterLevel(level: number, c: Context): string {
  return `${said(c, 'CL')} ${ordinal(c, level)}`;
}

/** "1 target", "2 targets" */
export function counted(c: Context, count: number, word: string): string {
  // The s follows the translated word and needs a count above 1, so 0 gives "0 target".
  return `${count} ${said(c, word)}${count > 1 ? 's' : ''}`;
}

export function ordinal(c: Context, n: number): string {
  return genClasLang(n, c.master.langue);
}

export function length(c: Context, feet: number): number {
  return convLongueur(feet, c.master.langue);
}
