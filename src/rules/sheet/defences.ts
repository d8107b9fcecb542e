/*
 * Gathers the defensive traits of a creature into one line, parted by semicolons, or gives an
 * empty text when it has none.
 */
import { sortString } from '../../text/id-lists';
import type { Context } from '../context';
import { labelled, line } from '../texts/markup';
import { powerNames } from './power-lines';

/** What harms the creature less or not at all. */
export function htmlViewRes(c: Context): string {
  const { record } = c;
  const parts: readonly (readonly [label: string, value: string | number])[] = [
    ['Defensive Abilities', powerNames(c, record.capacites_def)],
    ['DR', record.red_txt],
    ['Immunities', record.immunites && sortString(record.immunites)],
    ['Resistances', record.res_txt],
    ['SR', record.RM],
  ];
  // The filter goes by truthiness, so a numeric SR of 0 disappears just as an empty text does.
  const shown = parts.filter(([, value]) => value).map(([label, value]) => labelled(c.said(label), value));
  return shown.length > 0 ? line(shown.join(' ; ')) : '';
}
