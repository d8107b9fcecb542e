/** What a character can attack with. */

import { armourIds } from '../../model/ids/armours';
import { itemKinds } from '../../model/ids/item-kinds';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import { storagePlaces } from '../../model/tables/storage-places';
import { Objets, Objets_armesChoix, Objets_mun } from '../../store/items';
import { Armes } from '../../store/weapons';
import { isPouIn } from '../../text/id-lists';
import { readEntries } from '../../text/item-entries';
import { isA } from './categories';

/**
 * From the character's size to the item that stands for its unarmed strike.
 */
const unarmedStrikes: Readonly<Record<number, number>> = { 5: 17, 4: 331 };

/** Offers the weapons and the ammunition that the character has with it, unarmed strikes and whatever is at hand. */
export function peupleArmesStore(perso: Perso): void {
  // Covers all storage places, with the mount and the stores, but not the lists of allies. An
  // entry counts once whatever its number of units, and items that are not found drop out.
  const items = storagePlaces
    .flatMap(({ field }) => readEntries(perso[field]))
    .map(({ id }) => Objets.getById(id))
    .filter((item) => item !== undefined);
  const atHand = [unarmedStrikes[perso.typ_taille], itemIds.improvisedWeapon].map((id) => Objets.getById(id));
  const bashesWithBuckler = isPouIn(perso.pouvoirs_du_perso, powerIds.bucklerBash);
  const weapons = items.filter((item) => {
    // Lets a buckler in before the weapon test, which looks at the weapon kind and not at the
    // shield.
    if (bashesWithBuckler && item.bouclier === armourIds.buckler) return true;
    const kind = Armes.getById(item.arme);
    // Natural weapons and spells are left out even when they lie among the belongings.
    return isA(item, 'weapon') && !kind?.nat && !kind?.sort;
  });
  // Replaces the former choices, so this has to run again when belongings, size or powers change.
  // What is at hand comes first, without entries that were not found.
  Objets_armesChoix.replace([...atHand.filter((item) => item !== undefined), ...weapons]);
  Objets_mun.replace(items.filter((item) => item.type1 === itemKinds.ammunition));
}
