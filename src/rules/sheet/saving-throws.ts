import { getTextLangue } from '../../app/language';
import type { Context } from '../context';
import { signed, statistics } from '../texts/markup';

export function htmlViewJS({ record, master }: Context): string {
  const said = (text: string) => getTextLangue(text, master.langue);
  return statistics(
    [said('Fort'), signed(record.JS_Vig)],
    [said('Ref'), signed(record.JS_Ref)],
    [said('Will'), signed(record.JS_Vol)],
  );
}
