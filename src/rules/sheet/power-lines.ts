import { Pouvoirs } from '../../store/powers';
import type { Context } from '../context';
import { entreParInfo } from '../tables/information-text';
import { labelled, line } from '../texts/markup';
import { idToName, idToNamePlus } from '../texts/names';

const orNothing = (names: string) => (names === '-' ? '' : names);

/** The names of a list of powers, '' for none. */
export function plainNames(c: Context, powers: string): string {
  return orNothing(idToName(powers, Pouvoirs, c.language));
}

/** The same with what stands behind each name. */
export function powerNames(c: Context, powers: string): string {
  const names = idToNamePlus(c.record, powers, c.language, (power) => entreParInfo(c, power));
  return orNothing(names);
}

/** A line of its own for a text, nothing where there is none. */
export function textLine(c: Context, label: string, text: string): string {
  return text && line(labelled(c.said(label), text));
}

export function powerLine(c: Context, label: string, powers: string): string {
  return textLine(c, label, powerNames(c, powers));
}
