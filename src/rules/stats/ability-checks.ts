import type { Ability } from '../../model/tables/abilities';
import type { Context } from '../context';
import { highest, total } from '../tables/stacking';

/** Who is not trained with the armour and shield worn moves clumsily. */
const hindered: readonly Ability[] = ['force', 'dexterite'];

/** The modifier of a check with nothing but an ability. */
export function abilityCheck(c: Context, ability: Ability): number {
  const ofPowers =
    highest(c.active, 'test_de_carac_cha') + total(c.active, 'test_de_carac') + total(c.active, `test_de_${ability}`);
  return c.modifier(ability) + ofPowers - (hindered.includes(ability) ? c.record.pen_non_formation_arm_bou : 0);
}
