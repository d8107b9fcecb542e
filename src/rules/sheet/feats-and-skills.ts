import { factDons } from '../../text/feat-names';
import type { Context } from '../context';
import { powerNames, textLine } from './power-lines';

export function htmlView3b(c: Context): string {
  const feats = powerNames(c, c.record.dons);
  return textLine(c, 'Feats', feats && factDons(feats)) + textLine(c, 'Skills', c.record.comp_txt);
}
