/** Where a body can wear things. */

import { type EquipmentSlot, equipmentSlots } from '../../model/tables/equipment-slots';

/** What the kinds of body lack; one that is not listed lacks nothing. */
const handless = ['corps', 'mains', 'pieds'] as const;
const rings = ['doigt1', 'doigt2'] as const;
const clawed: readonly EquipmentSlot[] = ['tete', 'taille', ...handless, ...rings, 'sabots', 'bouclier'];
const legless: readonly EquipmentSlot[] = [
  ...(['tete', 'epaules', 'cou', 'torse', 'armure', 'poignets'] as const),
  ...handless,
  ...rings,
  ...(['sabots', 'bouclier'] as const),
];

const missing: Readonly<Record<string, readonly EquipmentSlot[]>> = {
  bipede_mains: ['selle', 'sabots'],
  bipede_griffes: ['tete', ...handless, 'selle', 'sabots'],
  avien: ['tete', 'epaules', ...handless, 'selle', 'sabots', 'bouclier'],
  poisson: ['front', ...legless],
  quadrupede_griffes: clawed,
  quadrupede_hexapode: clawed,
  quadrupede_sabots: ['taille', ...handless, ...rings, 'bouclier'],
  quadrupede_plat: [...clawed, 'torse', 'selle'],
  saurien: [...clawed, 'epaules', 'poignets'],
  serpentin: [...legless, 'selle'],
  vermineux: ['front', ...legless, 'selle'],
  sans: equipmentSlots.filter((slot) => !slot.startsWith('autre')),
  serpentin_taurique: ['pieds', 'selle', 'sabots'],
  quadrupede_taurique: ['pieds', 'taille'],
};

/** The slots of a body, with one for a weapon in each hand. A ring at the neck needs something that holds it. */
export function slotsOf(body: string, hands: number): EquipmentSlot[] {
  const isMissing = (slot: EquipmentSlot) => slot === 'cou_anneau' || missing[body]?.includes(slot);
  return equipmentSlots.filter((slot) => (slot.startsWith('arme') ? Number(slot.slice(4)) <= hands : !isMissing(slot)));
}
