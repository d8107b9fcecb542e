/** What true dragons do, by age category. */

import { reached, saveDC } from '../levels/by-level';
import { each } from '../tables/bonuses';
import { level, times } from '../tables/growth';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { ageCategory, isMetallic } from '../variables/dragons';
import { bracketsBy, count, dc, feet, figure, uses, value } from './parts';

const age = bracketsBy(ageCategory);

const reach = feet(times(10, level));
const rounds = count(level, 'rd');

/** Auras deal more when the dragon gets old, those of metallic dragons later. */
function auraDice({ c, level }: PowerTextContext): string {
  return `${reached(level, isMetallic(c) ? { 0: 1, 12: 2 } : { 0: 1, 10: 2 })}d6`;
}

information(
  each([4565, 4573, 4583, 4605], age(auraDice, feet(value))), // Cold Aura, Fire Aura, Electricity Aura
  each([4597, 4602, 4606, 4615], age(figure('1d6+', level, ' rd'))), // Paralyzing, sleep, repulsion and slow breath
  {
    4576: age(reach), // Manipulate Flames
    // Corrupt Water
    4590: age(
      (t) => t.said('range: ') + feet(times(30, level))(t),
      dc((_, c) => saveDC('charisme')(c.level, c)),
      uses(),
    ),
    4592: age((t) => `${t.length(5 * t.level)} ${t.said('ft radius')}`), // Acid Pool
    4603: age((t) => `${t.level} min${t.perDay}`), // Sandstorm
    4608: age(rounds, uses()), // Vortex
    4610: age((t) => `${t.level >= 12 ? '1d4' : 1} rd`, feet(value)), // Slow Aura
    4614: age(
      reach,
      rounds,
      dc((_, c) => 16 + c.modifier('charisme')),
      uses(),
    ), // Mass Laughter
    4617: age(reach, (t) => `1d3+${3 * t.level} ${t.said('hr')}`, uses()), // Luck
  },
);
