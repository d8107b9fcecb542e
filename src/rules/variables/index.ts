import { isPouIn } from '../../text/id-lists';
import type { Context } from '../context';
import './abilities';
import './bloodlines';
import './casting-classes';
import './choices';
import './creature-abilities';
import './domains';
import './dragons';
import './fighting-classes';
import './fixed';
import './monk';
import './natural-attacks';
import './paladin';
import './performances';
import './prestige-classes';
import './rage';
import './statistics';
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
