import { Monstre } from './monstre';
import type { Perso } from './perso';

/** A character or a creature. They share about half of their fields, and only those can be read without asking which. */
export type Being = Perso | Monstre;

export function isCreature(being: Being | undefined): being is Monstre {
  return being instanceof Monstre;
}

export function asCharacter(being: Being | undefined): Perso | undefined {
  return isCreature(being) ? undefined : being;
}

export function asCreature(being: Being | undefined): Monstre | undefined {
  return isCreature(being) ? being : undefined;
}
