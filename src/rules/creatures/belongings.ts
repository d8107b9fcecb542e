/** What creatures carry: their own things, or what the player has given an ally. */

import { slotField } from '../../model/allies-per';
import { Monstre } from '../../model/monstre';
import type { Context } from '../context';
import { meldsGear } from '../forms/shape';
import { possessedBody } from '../forms/shape-spells';
import { gearWeight } from '../forms/size';
import { genLiObjPos } from '../items/item-powers';
import { transPosBase } from '../items/units';
import { calcPoidsEnt } from '../items/worth';

/**
 * While another body is possessed, its things are the ones that count, and neither the ally's own
 * list nor possessions_base is looked at.
 */
function possessions(c: Context, creature: Monstre): string {
  const body = possessedBody(c);
  if (body) return body.possessions;
  const { allies, slot } = c;
  // Being an ally is not enough: the flag in its slot must be set too. A character's slot, or a
  // context without allies, falls back to possessions_base.
  const hasOwnThings =
    allies && slot.kind !== 'character' && slotField(allies, slot.prefix, 'personalisation_possetequip');
  return hasOwnThings ? slotField(allies, slot.prefix, 'possessions') : transPosBase(creature.possessions_base);
}

// Powers and weight both start from the possessions field, not from possessions_base. Gear that
// melds into a form weighs 0.
Monstre.rules<Context<Monstre>>({
  possessions: (c, _, creature) => possessions(c, creature),
  pouvoirs_des_possessions: (_, __, creature) => genLiObjPos(creature.possessions),
  poids_porte: (c, _, creature) => (meldsGear(c) ? 0 : gearWeight(c, calcPoidsEnt(creature.possessions))),
});
