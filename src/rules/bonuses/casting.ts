import { levelIn } from '../levels/level-in';
import { bonus } from '../tables/bonuses';

/** Caster level and concentration. */
bonus('NLS_pui', {
  6020: (c) => (c.owns(6019) ? levelIn('barbarian', c.record) : 0), // Ragecaster
});

bonus('concentration', {
  6018: (c) => Math.max(0, c.modifier('constitution')), // Indomitable Caster
});
