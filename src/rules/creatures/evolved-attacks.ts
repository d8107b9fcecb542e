/** The natural attacks that evolutions give: each kind comes with a power, and its rank says how many there are. */

import { sizes } from '../../model/ids/sizes';
import type { AttackCode } from '../../text/attack-code';
import { natural } from '../../text/given-attack';
import { Context } from '../context';
import { calcAttDefEidolon, getAttNatEidolon } from './eidolon-attacks';
import { getAttNatBra, getAttNatPri, larger } from './natural-attack-kinds';

const kindsOfPowers: readonly (readonly [power: number, kind: string])[] = [
  [5256, 'griffes'],
  [5252, 'coup'],
  [5258, 'pinces'],
  [5257, 'morsure'],
  [5260, 'corne'],
  [5253, 'queue'],
  [5254, 'dard'],
  [5259, 'tentacule'],
  [5255, 'ailes'],
];

const mostAttacks = 6;

/** Items of natural weapons, in the order in which a creature attacks with them. */
export function detAttNatEidolon(c: Context, evolutions: string): number[] {
  return kindsOfPowers
    .filter(([power]) => c.owns(power))
    .map(([, kind]) => getAttNatEidolon(kind, calcAttDefEidolon(c, evolutions, kind)))
    .slice(0, mostAttacks)
    .filter((item) => item !== 0);
}

/** The attack of a character who has evolutions; no base form limits them. */
export function genAttCodeFromEvo(c: Context): AttackCode | undefined {
  const evolutions = c.character?.evolutions;
  if (!evolutions) return undefined;
  const grown = detAttNatEidolon(new Context(c.record, c.master, undefined), evolutions);
  const items = grown.map((item) => larger(item, c.record.typ_taille - sizes.medium));
  if (items.length === 0) return undefined;
  return natural(
    ...items.map((item) => ({
      item,
      rank: getAttNatPri(undefined, item, items.length),
      hands: getAttNatBra(undefined, item, items.length),
    })),
  );
}
