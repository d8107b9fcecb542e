import type { Context } from '../context';

/** The spells of wands and staves. */
export function htmlViewSortsObj({ record }: Context): string {
  return record.pou_bag_txt + record.pou_bat_txt;
}
