/** What the powers in effect add to every attack and to all damage. */

import { powerIds } from '../../model/ids/powers';
import type { PouvoirBaz } from '../../model/pouvoir-baz';
import { modCATai } from '../../text/units';
import type { Context } from '../context';
import { highest, total } from './stacking';

const attackTypes = ['alt', 'cha', 'circ', 'comp', 'int', 'mal', 'sac', 'mor'] as const;
const damageTypes = ['alt', 'cha', 'comp', 'mal', 'sac', 'mor'] as const;

const counts = (c: Context, type: string) => type !== 'mor' || !c.has(powerIds.calmEmotions);

/** Powers that count in melee alone. */
const ofMelee: readonly number[] = [
  824, // Stunning Assault
  1377, // Combat Expertise
  3521, // Dazing Assault
  3725, // Strength Surge
  6267, // Fury of the Abyss [Effect]
  7959, // Dance of a Hundred Cuts
  7960, // Dance of a Thousand Cuts
];

/** The powers in effect that count for an attack of this kind. */
export function activeFor({ active }: Context, isRanged: boolean): readonly PouvoirBaz[] {
  return isRanged ? active.filter(({ id }) => !ofMelee.includes(id)) : active;
}

/** With the modifier for the creature's size, and the penalty for armour and shield that it is not trained with. */
export function getBonTou(c: Context, isRanged = false): number {
  const active = activeFor(c, isRanged);
  const { typ_taille_temp, pen_non_formation_arm_bou } = c.record;
  const typed = attackTypes.filter((type) => counts(c, type)).map((type) => highest(active, `attaque_${type}`));
  const others = total(active, 'attaque_aut') + modCATai(typ_taille_temp) - pen_non_formation_arm_bou;
  return typed.reduce((sum, bonus) => sum + bonus, others);
}

export function getBonDeg(c: Context): number {
  const typed = damageTypes.filter((type) => counts(c, type)).map((type) => highest(c.active, `degats_${type}`));
  return typed.reduce((sum, bonus) => sum + bonus, total(c.active, 'degats_aut'));
}
