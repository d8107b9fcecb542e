import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { informationRow } from './information';
import { Telling } from './telling';

/** What stands after the name of a power, with the blank before it: " (DC 15, 3/d)"; '' for most powers. */
export function entreParInfo(c: Context, power: number | string, language: string = c.master.langue): string {
  const id = Number(power);
  const text = informationRow(id)?.(new Telling(c, id, language)) ?? '';
  return text && ` ${enlevePlM(text)}`;
}
