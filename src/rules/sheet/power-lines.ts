import { getTextLangue } from '../../app/language';
import type { Context } from '../context';
import { idToNamePlus } from '../texts/names';
import { labelled, line } from './markup';

/** The names of a list of powers, '' for none. */
export function powerNames(c: Context, powers: string): string {
  const names = idToNamePlus(c.record, powers, c.master.langue, () => '');
  return names === '-' ? '' : names;
}

/** A line of its own for a text, nothing where there is none. */
export function textLine(c: Context, label: string, text: string): string {
  return text && line(labelled(getTextLangue(label, c.master.langue), text));
}

export function powerLine(c: Context, label: string, powers: string): string {
  return textLine(c, label, powerNames(c, powers));
}
