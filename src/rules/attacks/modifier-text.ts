/** What powers in effect add to attacks and damage: "Attack +3 (luck +1, morale +2), Damage +2 (morale +2)". */

import { powerIds } from '../../model/ids/powers';
import type { BonusField } from '../../model/pouvoir-baz';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { highest, total } from '../tables/stacking';
import { typeIn } from '../texts/bonus-types';

/**
 * Each key is the ending of a bonus field, so alt is read from attaque_alt and degats_alt, and the
 * order of the keys is the order in the text.
 */
const typeNames = {
  alt: 'enhancement',
  cha: 'luck',
  circ: 'circumstance',
  comp: 'competence',
  int: 'insight',
  mal: 'profane',
  mor: 'morale',
  sac: 'sacred',
} as const;
type BonusType = keyof typeof typeNames;

function breakdown(c: Context, label: string, field: 'attaque' | 'degats'): string {
  const types = (Object.keys(typeNames) as BonusType[]).filter(
    (type) => type !== 'mor' || !c.has(powerIds.calmEmotions),
  );
  // Untyped bonuses add up instead of competing, and penalties among them can make this negative.
  const untyped = total(c.active, `${field}_aut`);
  const bonuses = [
    ...types.map((type) => [typeNames[type], highest(c.active, `${field}_${type}` as BonusField)] as const),
    ['other', untyped] as const,
  ];
  const sum = bonuses.reduce((sum, [, bonus]) => sum + bonus, 0);
  // A sum of zero is still told when a penalty cancels a bonus: luck 2 with untyped -2 gives "+0
  // (luck +2)".
  if (sum === 0 && untyped >= 0) return '';
  // A penalty lowers the sum but is not listed: luck 2 with untyped -1 reads "+1 (luck +2)".
  const parts = bonuses
    .filter(([, bonus]) => bonus > 0)
    .map(([type, bonus]) => `${typeIn(type, c.language)} +${bonus}`);
  return enlevePlM(`${c.said(label)} +${sum}${parts.length > 0 ? ` (${parts.join(', ')})` : ''}`);
}

export function genModAttDeg(c: Context): string {
  return [breakdown(c, 'Attack', 'attaque'), breakdown(c, 'Damage', 'degats')].filter(Boolean).join(', ');
}
