import type { Objet } from '../../model/objet';
import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import { chgtTaiArme2 } from '../forms/damage-dice';

/** Natural weapons are items, one for each kind, number of attacks, damage and size. */
const weaponItems = 13;
const unarmedStrike = 1;
const medium = 5;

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
  const weapon = item.arme > unarmedStrike ? Armes.getById(item.arme) : undefined;
  const place = name.indexOf('(');
  if (item.taille === medium || item.type1 !== weaponItems || !weapon?.nat || place < 0) return name;
  const dice = chgtTaiArme2(weapon.nat_deg, item.taille - medium, item.taille, weapon.typeB);
  const letter = weapon.typeB === 0 ? '' : String.fromCharCode('A'.charCodeAt(0) + weapon.typeB);
  return `${name.slice(0, place + 1)}${dice}${letter})`;
}
