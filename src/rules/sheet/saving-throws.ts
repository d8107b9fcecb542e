/*
 * Shows the three saving throws from the record side by side, each with its sign.
 */
import { signed } from '../../text/signs';
import type { Context } from '../context';
import { statistics } from '../texts/markup';

export function htmlViewJS({ record, said }: Context): string {
  return statistics(
    [said('Fort'), signed(record.JS_Vig)],
    [said('Ref'), signed(record.JS_Ref)],
    [said('Will'), signed(record.JS_Vol)],
  );
}
