import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import './fixed';
import { type Variable, variableRow } from './table';

/** Abundant Revelations: one use more of the revelations chosen with it. */
const abundantRevelations = 7700;

/** The number or short text that belongs to a power of this creature, 0 when it has none. */
export function calcVarPou(c: Context, power: number | string): Variable {
  const id = Number(power);
  const row = variableRow(id) ?? 0;
  const value = typeof row === 'function' ? row(c, id) : row;
  const isAbundant = c.owns(abundantRevelations) && isPouIn(c.optionText('revelationsAbondantes'), id);
  return typeof value === 'number' && isAbundant ? value + 1 : value;
}
