/**
 * Special attacks of creatures that have numbers of their own: a flag says that the creature has the attack, a code
 * beside it holds the numbers.
 */

import type { Context } from '../context';
import { formInEffect } from '../forms/shape';

export type CodedAbility =
  | 'attirer'
  | 'combustion'
  | 'constriction'
  | 'eventration'
  | 'pattes_arrieres'
  | 'pietinement'
  | 'presence_terrifiante'
  | 'souffle'
  | 'terreur_aura'
  | 'tourbillon';

/** Codes that count for the creature's own body only. */
export type OwnCode =
  | 'absorption_energie'
  | 'aff_temp'
  | 'changement_de_forme'
  | 'charge_puissante'
  | 'dim_perm'
  | 'engloutissement'
  | 'paralysie'
  | 'puanteur'
  | 'repousser'
  | 'saignement'
  | 'terreur_coneOuRayon';

export function ownCode(c: Context, ability: OwnCode): string {
  return String(c.creature?.[`${ability}_code`] ?? '');
}

/** The code of an attack that the creature has by itself or in the form taken, '' without it. */
export function abilityCode(c: Context, ability: CodedAbility): string {
  const body = c.creature?.[ability] ? c.creature : formInEffect(c);
  return body?.[`${ability}_code`] ?? '';
}
