/** Natural weapons are items, one for each kind, number of attacks, damage and size. */

import { itemKinds } from '../../model/ids/item-kinds';
import { sizes } from '../../model/ids/sizes';
import { weaponIds } from '../../model/ids/weapons';
import type { Objet } from '../../model/objet';
import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import { chgtTaiArme2 } from '../forms/damage-dice';

/** The item of a natural weapon, by its damage at Medium size; 0 when there is none. */
export function findAttNat(kind: string, count: number, dice: string, size: number): number {
  if (count <= 0) return 0;
  const weapon = Armes.records.find(
    ({ nat_nom, nat_nb, nat_deg }) => nat_nom === kind && nat_nb === count && nat_deg === dice,
  );
  const item = weapon && Objets.records.find(({ arme, taille }) => arme === weapon.id && taille === size);
  return item?.id ?? 0;
}

/** The name with the damage of the item's size, and the letter of its dice where they change in their own way. */
export function chgtArmNatName(item: Objet, name: string): string {
  const weapon = item.arme > weaponIds.unarmedStrike ? Armes.getById(item.arme) : undefined;
  const place = name.indexOf('(');
  if (item.taille === sizes.medium || item.type1 !== itemKinds.weapon || !weapon?.nat || place < 0) return name;
  const dice = chgtTaiArme2(weapon.nat_deg, item.taille - sizes.medium, item.taille, weapon.typeB);
  const letter = weapon.typeB === 0 ? '' : String.fromCharCode('A'.charCodeAt(0) + weapon.typeB);
  return `${name.slice(0, place + 1)}${dice}${letter})`;
}
