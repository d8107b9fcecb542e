/** The kind of weapon that an item is in these hands: powers make another one of some. */

import type { Arme } from '../../model/arme';
import { armourIds } from '../../model/ids/armours';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import type { Objet } from '../../model/objet';
import { weaponOf } from '../../store/items';
import { Armes } from '../../store/weapons';
import type { Context } from '../context';

export const isFist = (item: number) => weaponOf(item)?.id === weaponIds.unarmedStrike;

const spiked: Readonly<Record<number, number>> = { [weaponIds.lightShield]: 37, [weaponIds.heavyShield]: 41 };

const EMPTY_HAND = 6568;
/** By the hands that it takes. */
const likeImprovised = [weaponIds.lightHammer, weaponIds.club, weaponIds.quarterstaff];

/** To a monk of the empty hand, every weapon but the shuriken is an improvised one. */
export function isImprovised(c: Context, weapon: Arme): boolean {
  return c.owns(EMPTY_HAND) && !weapon.nat && !weapon.sort && weapon.id !== weaponIds.shuriken;
}

export function weaponUsed(c: Context, item: Objet): Arme | undefined {
  let id = item.arme;
  if (item.bouclier === armourIds.buckler && c.owns(powerIds.bucklerBash)) id = weaponIds.lightShield;
  if (c.has(powerIds.gorumsArmorOnShield)) id = spiked[id] ?? id;
  const weapon = Armes.getById(id);
  return weapon && isImprovised(c, weapon) ? Armes.getById(likeImprovised[weapon.nb_mains]) : weapon;
}
