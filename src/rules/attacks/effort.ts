/** How heavy a weapon is for its wielder. */

import type { Arme } from '../../model/arme';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { emptySlotItem } from '../../model/tables/equipment-slots';
import type { Strike } from './strike';

const PHALANX_FIGHTING = 6499;

/** Whether no shield is worn. */
export function hasFreeHand({ c }: Strike): boolean {
  return c.record.objets_equipes_bouclier === emptySlotItem;
}

/** How much smaller weapons the wielder uses than others of its size. */
export const undersized = ({ c }: Strike) => (c.owns(powerIds.undersizedWeapons) ? 1 : 0);

/** What a weapon takes in the size of its wielder. A sun blade is as handy as a short sword. */
export function ownEffort(item: number, weapon: Arme | undefined): number {
  return item === itemIds.sunBlade ? 0 : (weapon?.nb_mains ?? 1);
}

/** A weapon of another size takes more or fewer hands: 0 light, 1 one-handed, 2 two-handed. */
export function effortOf(s: Strike): number {
  const { c, item, weapon } = s;
  const own = ownEffort(item.id, weapon);
  const larger = s.itemSize - s.fittingSize;
  const isInPhalanx =
    c.owns(PHALANX_FIGHTING) && (weapon.gpe_lances || weapon.gpe_armesdhast) && larger === 0 && !hasFreeHand(s);
  return (isInPhalanx ? Math.min(own, 1) : own) + larger + undersized(s);
}
