import type { Monstre } from '../../model/monstre';
import type { EquipmentSlot } from '../../model/tables/equipment-slots';
import { getValBazChp } from '../../text/bazar';

/** What the bestiary states of a creature. A character's record has none of it. */
export function bestiaryValues(record: object | undefined): Partial<Monstre> {
  return record ?? {};
}

/** What a creature wears by itself in an equipment slot. */
export function bestiaryItem(record: object | undefined, slot: EquipmentSlot): number {
  return getValBazChp(bestiaryValues(record).obj_eq_base ?? '', `objets_equipes_${slot}_base`, 'obj');
}
