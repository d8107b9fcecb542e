/** The weapons of an attack as one text: what strikes alike is told once. */

import { getTextLangue } from '../../app/language';
import { reorgMod } from '../../text/counters';
import type { Language } from '../../text/language';
import type { StrikeText } from './strike-text';

const told = ({ name, bonuses, effects }: StrikeText) => name + bonuses + effects;

/** "2 bite, +5 (1d6+3)" */
function counted(strikes: readonly StrikeText[]): string[] {
  const counts = new Map<string, number>();
  for (const text of strikes.map(told)) counts.set(text, (counts.get(text) ?? 0) + 1);
  return [...counts].map(([text, count]) => (count > 1 ? `${count} ${text}` : text));
}

/** In a flurry, all strikes with weapons of one name are one list of bonuses. */
function flurried(strikes: readonly StrikeText[]): string[] {
  const names = [...new Set(strikes.map(({ name }) => name))];
  return names.map((name) => {
    const alike = strikes.filter((strike) => strike.name === name);
    const bonuses = alike.map((strike) => strike.bonuses);
    const isRolled = bonuses.every((bonus) => /^[+-]/.test(bonus));
    return told({ ...alike[0], bonuses: isRolled ? reorgMod(bonuses.join('/')) : bonuses[0] });
  });
}

export function regroupAtt(strikes: readonly StrikeText[], language: Language, isFlurry: boolean): string {
  return (isFlurry ? flurried(strikes) : counted(strikes)).join(` ${getTextLangue('and', language)} `);
}
