/** What creatures fight with that hold weapons. */

import { slotField } from '../../model/allies-per';
import { weaponIds } from '../../model/ids/weapons';
import type { Monstre } from '../../model/monstre';
import { Objets, weaponOf } from '../../store/items';
import { readEntries } from '../../text/item-entries';
import type { Context } from '../context';
import { weaponSlots } from '../items/weapons-in-hand';

/** An item, or nothing. */
export type Slot = number | '';

/** The manufactured weapons that a creature is described with, by slot. */
export function weaponsBornWith(creature: Partial<Monstre>): Slot[] {
  return weaponSlots.map((slot) => creature[`arme${slot}`] || '');
}

function isWeapon(item: number): boolean {
  const kind = weaponOf(item);
  if (!kind || kind.nat || kind.sort || kind.id === weaponIds.splashWeapon) return false;
  return !Objets.getById(item)?.bouclier;
}

/** What an ally has equipped, or carries while it has no weapon equipped; undefined for one as the bestiary has it. */
function ownWeapons({ allies, record, slot }: Context<Monstre>): number[] | undefined {
  const hasOwnThings =
    allies && slot.kind !== 'character' && slotField(allies, slot.prefix, 'personalisation_possetequip');
  if (!hasOwnThings) return undefined;
  const equipped = weaponSlots.map((place) => record[`objets_equipes_arme${place}`]).filter(isWeapon);
  const carried = readEntries(record.possessions).map(({ id }) => id);
  return equipped.length > 0 ? equipped : carried.filter(isWeapon);
}

/** The weapons of an ally. Those that it was described with keep their slots, others take the free ones. */
export function weaponsOfAlly(c: Context<Monstre>): Slot[] {
  const born = weaponsBornWith(c.record);
  const own = ownWeapons(c);
  if (!own) return born;
  const others = [...new Set(own)].filter((item) => !born.includes(item));
  return born.map((item) => (item !== '' && own.includes(item) ? item : (others.shift() ?? '')));
}
