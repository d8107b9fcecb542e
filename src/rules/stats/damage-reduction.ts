/** Damage reduction and hardness: each kind with what overcomes it and the bonus that gives it, in the sheet's order. */

import { powerIds } from '../../model/ids/powers';
import type { PouvoirBaz } from '../../model/pouvoir-baz';
import { getValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { naturalHardness, naturalReduction } from '../creatures/natural-defences';
import { forEveryone } from '../everyone';
import { equippedItem } from '../items/worn-gear';
import { highest } from '../tables/stacking';

const kinds = {
  red_epique: ['epic', 'RD_epique'],
  red_adamantium: ['adamantine', 'RD_ada'],
  red_argent: ['silver', 'RD_arg'],
  red_bien: ['Good', 'RD_bien'],
  red_chaos: ['Chaos', 'RD_chaos'],
  red_contondant: ['bludgeoning', 'RD_contondant'],
  red_ferfroid: ['cold iron', 'RD_ferfroid'],
  red_loi: ['Law', 'RD_loi'],
  red_magie: ['magic', 'RD_magie'],
  red_mal: ['Evil', 'RD_mal'],
  red_perforant: ['piercing', 'RD_perforant'],
  red_tranchant: ['slashing', 'RD_tranchant'],
  red_total: ['-', 'RD_tout'],
} as const;

type Kind = keyof typeof kinds;
const kindNames = Object.keys(kinds) as Kind[];

const UNBREAKABLE_CONSTRUCT = 7955;

function isHardened(c: Context): boolean {
  return c.record.type === 'creature artificielle' && c.has(UNBREAKABLE_CONSTRUCT);
}

/** Whether a weapon needs this quality and the next one, or just one of them. */
function needsBoth(c: Context, kind: Kind): boolean {
  if ((kind === 'red_argent' && c.owns(powerIds.vampire)) || (kind === 'red_contondant' && c.owns(powerIds.lich)))
    return true;
  return getValBazChp(c.creature?.resImm_base ?? '', 'RD_ou_et') === 'et';
}

/** What gives the reduction: a power, or 0 for the creature's nature. */
function giverOf(c: Context, kind: Kind): number {
  const [, field] = kinds[kind];
  const gives = (power: PouvoirBaz) => Object.hasOwn(power, field) && Number(power[field]) === c.record[kind];
  return c.active.find(gives)?.numId ?? 0;
}

interface Reduction {
  amount: number;
  overcomes: string;
  joiner: string;
}

/** "5/magic, 10/silver and Good": what comes from one source stands together, as one weapon can overcome it. */
export function genRDtxt(c: Context): string {
  const reductions = new Map<string, Reduction>();
  for (const kind of kindNames) {
    if (c.record[kind] <= 0) continue;
    const amount = c.record[kind] + (kind === 'red_adamantium' && isHardened(c) ? 5 : 0);
    const source = `${amount}/${giverOf(c, kind)}`;
    const known = reductions.get(source);
    const quality = c.said(kinds[kind][0]);
    reductions.set(source, {
      amount,
      overcomes: known ? `${known.overcomes} ${known.joiner} ${quality}` : quality,
      joiner: c.said(needsBoth(c, kind) ? 'and' : 'or'),
    });
  }
  return [...reductions.values()]
    .sort((a, b) => a.amount - b.amount)
    .map(({ amount, overcomes }) => `${amount}/${overcomes}`)
    .join(', ');
}

/** Heavy adamantine armour takes more off every blow than a light one. */
function adamantineArmour(c: Context): number {
  const armour = equippedItem(c, 'armure');
  return armour && getValBazChp(armour.materiau, 'mat_adamantium', 'mat') ? armour.typ_armure : 0;
}

function hardness(c: Context): number {
  const best = Math.max(highest(c.active, 'solidite'), naturalHardness(c));
  return best > 0 && isHardened(c) ? best + 5 : best;
}

for (const kind of kindNames) {
  const [, field] = kinds[kind];
  forEveryone({
    [kind]: (c: Context) =>
      Math.max(highest(c.active, field), naturalReduction(c, field), kind === 'red_total' ? adamantineArmour(c) : 0),
  });
}

forEveryone({
  red_txt: genRDtxt,
  solidite: hardness,
});
