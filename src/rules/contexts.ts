import { findStudiedAlliesPer } from '../app/studied';
import type { Perso } from '../model/perso';
import { Context } from './context';

/** The contexts of a character and its creatures: kept, so that what was worked out for one stays with it. */
const contexts = new WeakMap<Perso, Context>();

export function contextOf(perso: Perso): Context {
  let context = contexts.get(perso);
  if (!context) {
    context = new Context(perso, perso, findStudiedAlliesPer(perso));
    contexts.set(perso, context);
  }
  return context;
}
