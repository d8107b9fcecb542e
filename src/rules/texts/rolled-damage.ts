import { getTextLangue } from '../../app/language';
import { rollDamage } from '../../text/dice';
import type { Language } from '../../text/language';
import { enlevePlM } from '../../text/signs';

/** The kinds of energy damage, after untyped damage. */
const energies = ['fire', 'acid', 'cold', 'electricity', 'sonic'];

/**
 * A roll of damage with its totals by kind, "+[5]+3+[4]/8_4_0_0_0_0". For display the roll stands with its sum and with
 * what of it is energy: "[5]+3+[4]: <b>12</b> (fire 4)$8_4_0_0_0_0". What rolls dice deals at least a point, however
 * weak the attacker; energy comes on top of that.
 */
export function deStr(dice: string, display: boolean, language: Language): string {
  const { text, totals } = rollDamage(dice);
  if (/^\d+d/.test(dice)) totals[0] = Math.max(1, totals[0]);
  const code = totals.join('_');
  if (!display) return `${text}/${code}`;
  const sum = totals.reduce((sum, total) => sum + total, 0);
  const parts = energies
    .map((energy, place) => ({ energy, total: totals[place + 1] }))
    .filter(({ total }) => total !== 0)
    .map(({ energy, total }) => `${getTextLangue(energy, language)} ${total}`);
  const byEnergy = parts.length > 0 ? ` (${parts.join(', ')})` : '';
  return `${enlevePlM(text.slice(1))}: <b>${sum}</b>${byEnergy}$${code}`;
}
