import { findStudiedAlliesPer } from '../app/studied';
import type { Perso } from '../model/perso';
import { Context } from './context';

/** The contexts of characters: kept, so that what was worked out for one stays with it. */
const contexts = new WeakMap<Perso, Context<Perso>>();

export function contextOf(perso: Perso): Context<Perso> {
  const allies = findStudiedAlliesPer(perso);
  const known = contexts.get(perso);
  if (known && known.allies === allies) return known;
  const context = new Context(perso, perso, allies);
  contexts.set(perso, context);
  return context;
}
