import type { Context } from '../context';

/** Whether the creature is an animal companion made from this creature. */
export function isCompanion(c: Context, creature: number): boolean {
  return c.slot.kind === 'companion' && c.allies?.compagnon_animal === creature;
}

/** Whether the creature is of a race, or an animal companion of that kind. */
export function isKind(c: Context, race: string, companion: number): boolean {
  return c.creature?.race_FR === race || isCompanion(c, companion);
}
