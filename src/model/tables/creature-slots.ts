/**
 * The creatures of one character: the character itself and its fourteen allies. `prefix` begins the names of a
 * slot's fields on the allies record; `workingRecord` is the creature record that a companion is computed in.
 */

export const creatureSlots = [
  { number: 0, name: '', prefix: '', kind: 'character' },
  { number: 1, name: 'allie1', prefix: 'allie1_', kind: 'ally' },
  { number: 2, name: 'allie2', prefix: 'allie2_', kind: 'ally' },
  { number: 3, name: 'allie3', prefix: 'allie3_', kind: 'ally' },
  { number: 4, name: 'allie4', prefix: 'allie4_', kind: 'ally' },
  { number: 5, name: 'allie5', prefix: 'allie5_', kind: 'ally' },
  { number: 6, name: 'allie6', prefix: 'allie6_', kind: 'ally' },
  { number: 7, name: 'allie7', prefix: 'allie7_', kind: 'ally' },
  { number: 8, name: 'allie8', prefix: 'allie8_', kind: 'ally' },
  { number: 9, name: 'allie9', prefix: 'allie9_', kind: 'ally' },
  { number: 10, name: 'allie10', prefix: 'allie10_', kind: 'ally' },
  { number: 11, name: 'familier', prefix: 'familier_', kind: 'familiar', workingRecord: 1 },
  { number: 12, name: 'compagnon_animal', prefix: 'compagnon_animal_', kind: 'companion', workingRecord: 2 },
  { number: 13, name: 'destrier', prefix: 'destrier_', kind: 'mount', workingRecord: 3 },
  { number: 14, name: 'eidolon', prefix: 'eidolon_', kind: 'eidolon', workingRecord: 4 },
] as const;

export type CreatureSlot = (typeof creatureSlots)[number];

/** The slots kept on the allies record. */
export const allySlots = creatureSlots.filter((slot) => slot.kind !== 'character');

export type AllySlot = (typeof allySlots)[number];
export type SlotName = AllySlot['name'];
export type SlotPrefix = AllySlot['prefix'];
