import type { Perso } from '../../model/perso';
import { storagePlaces } from '../../model/tables/storage-places';
import { Objets, Objets_armesChoix, Objets_mun } from '../../store/items';
import { Armes } from '../../store/weapons';
import { isPouIn } from '../../text/id-lists';
import { readEntries } from '../../text/item-entries';
import { categories, isA } from './categories';

/** What a character can attack with. */
const unarmedStrikes: Readonly<Record<number, number>> = { 5: 17, 4: 331 };
const IMPROVISED_WEAPON = 4241;
const BUCKLER = 18;
const BUCKLER_BASH = 7382;

/** Offers the weapons and the ammunition that the character has with it, unarmed strikes and whatever is at hand. */
export function peupleArmesStore(perso: Perso): void {
  const items = storagePlaces
    .flatMap(({ field }) => readEntries(perso[field]))
    .map(({ id }) => Objets.getById(id))
    .filter((item) => item !== undefined);
  const always = [unarmedStrikes[perso.typ_taille], IMPROVISED_WEAPON].map((id) => Objets.getById(id));
  const bashesWithBuckler = isPouIn(perso.pouvoirs_du_perso, BUCKLER_BASH);
  const weapons = items.filter((item) => {
    if (bashesWithBuckler && item.bouclier === BUCKLER) return true;
    const kind = Armes.getById(item.arme);
    return isA(item, 'weapon') && !kind?.nat && !kind?.sort;
  });
  Objets_armesChoix.replace([...always.filter((item) => item !== undefined), ...weapons]);
  Objets_mun.replace(items.filter((item) => item.type1 === categories.ammunition));
}
