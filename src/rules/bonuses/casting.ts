/** Caster level and concentration. */

import { powerIds } from '../../model/ids/powers';
import { levelIn } from '../levels/level-in';
import { bonus } from '../tables/bonuses';

bonus('NLS_pui', {
  // Having 6020 is not enough: without ragecaster, barbarian levels add 0.
  6020: (c) => (c.owns(powerIds.ragecaster) ? levelIn('barbarian', c.record) : 0), // Ragecaster
});

bonus('concentration', {
  // A modifier of -2 gives 0, not a penalty.
  6018: (c) => Math.max(0, c.modifier('constitution')), // Indomitable Caster
});
