import { levelIn } from './levels';
import { bonus } from './table';

/** Caster level and concentration. */
bonus('NLS_pui', {
  6020: (c) => (c.owns(6019) ? levelIn('barbarian', c.record) : 0), // Ragecaster
});

bonus('concentration', {
  6018: (c) => Math.max(0, c.modifier('constitution')), // Indomitable Caster
});
