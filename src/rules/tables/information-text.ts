import type { Language } from '../../text/language';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { informationRow } from './information';
import { PowerTextContext } from './power-text-context';

/** What stands after the name of a power, with the blank before it: " (DC 15, 3/d)"; '' for most powers. */
export function entreParInfo(c: Context, power: number | string, language: Language = c.language): string {
  const id = Number(power);
  const text = informationRow(id)?.(new PowerTextContext(c, id, language)) ?? '';
  return text && ` ${enlevePlM(text)}`;
}
