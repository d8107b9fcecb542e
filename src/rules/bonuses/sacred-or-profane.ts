/** An inquisitor's judgments and what a vindicator has: sacred or profane, as the creature is. */

import type { Context } from '../context';
import { half } from '../levels/by-level';
import { calcNbDesCanaMax, calcNivCanaMax } from '../levels/channelling';
import { calcNivJugement, type Judgment } from '../levels/feature-levels';
import { levelIn } from '../levels/level-in';
import { isIncap } from '../stats/conditions';
import { bonus } from '../tables/bonuses';
import { amount } from '../tables/entries';
import { type NumberRule, toAll } from './shared-rows';

const kinds = {
  sac: { option: 1, isEvil: false, energy: 'pos' },
  mal: { option: 2, isEvil: true, energy: 'neg' },
} as const;

type Kind = keyof typeof kinds;

/** Without a choice, judgments are profane for the evil and sacred for all others. */
function judgesBy(c: Context, kind: Kind): boolean {
  const { option, isEvil } = kinds[kind];
  const chosen = c.option('inq_bon');
  return chosen === 0 ? c.record.alignement.endsWith('E') === isEvil : chosen === option;
}

/** One, and one more every few levels, while the creature can act. */
const judgment =
  (name: Judgment, levels: number, kind?: Kind): NumberRule =>
  (c) => {
    if (isIncap(c.record) || (kind && !judgesBy(c, kind))) return 0;
    return 1 + Math.floor(calcNivJugement(c, name) / levels);
  };

/** Half the holy vindicator's level to what was chosen. */
const stigmata =
  (choice: number, kind?: Kind): NumberRule =>
  (c, given) => {
    const bleeds = amount(given) === choice && (!kind || calcNivCanaMax(c)[1] === kinds[kind].energy);
    return bleeds ? half(levelIn('holyVindicator', c.record)) : 0;
  };

for (const kind of ['sac', 'mal'] as const) {
  bonus(`attaque_${kind}`, {
    5011: judgment('justice', 5, kind), // Judgment [Justice]
    6038: stigmata(0, kind), // Stigmata
  });
  bonus(`degats_${kind}`, {
    5009: judgment('destruction', 3, kind), // Judgment [Destruction]
    6038: stigmata(1, kind), // Stigmata
  });
  bonus(`CA_${kind}`, {
    5013: judgment('protection', 5, kind), // Judgment [Protection]
    6037: (c) => (calcNivCanaMax(c)[1] === kinds[kind].energy ? calcNbDesCanaMax(c) : 0), // Vindicator's Shield
    6038: stigmata(2, kind), // Stigmata
  });
  bonus(`JS_${kind}`, {
    5014: judgment('purete', 5, kind), // Judgment [Purity]
    6038: stigmata(4, kind), // Stigmata
  });
}

bonus('NLS_RM', { 6038: stigmata(3) }); // Stigmata
bonus('guerison_acceleree', { 5010: judgment('guerison', 3) }); // Judgment [Healing]
toAll(['concentration', 'NLS_RM'], { 5012: judgment('penetrant', 3) }); // Judgment [Piercing]
