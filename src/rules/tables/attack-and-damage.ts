/** What the powers in effect add to every attack and to all damage. */

import { powerIds } from '../../model/ids/powers';
import { modCATai } from '../../text/units';
import type { Context } from '../context';
import { highest, total } from './stacking';

const attackTypes = ['alt', 'cha', 'circ', 'comp', 'int', 'mal', 'sac', 'mor'] as const;
const damageTypes = ['alt', 'cha', 'comp', 'mal', 'sac', 'mor'] as const;

const counts = (c: Context, type: string) => type !== 'mor' || !c.has(powerIds.calmEmotions);

/** With the modifier for the creature's size. */
export function getBonTou(c: Context, size = c.record.typ_taille_temp): number {
  const typed = attackTypes.filter((type) => counts(c, type)).map((type) => highest(c.active, `attaque_${type}`));
  return typed.reduce((sum, bonus) => sum + bonus, total(c.active, 'attaque_aut') + modCATai(size));
}

export function getBonDeg(c: Context): number {
  const typed = damageTypes.filter((type) => counts(c, type)).map((type) => highest(c.active, `degats_${type}`));
  return typed.reduce((sum, bonus) => sum + bonus, total(c.active, 'degats_aut'));
}
