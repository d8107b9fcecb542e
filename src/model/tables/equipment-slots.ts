/** The 29 equipment slots in the order of the record fields `objets_equipes_tete` and so on. */
export const equipmentSlots = [
  'tete',
  'front',
  'yeux',
  'cou',
  'cou_anneau',
  'torse',
  'corps',
  'armure',
  'taille',
  'selle',
  'epaules',
  'poignets',
  'mains',
  'doigt1',
  'doigt2',
  'pieds',
  'sabots',
  'bouclier',
  'arme1',
  'arme2',
  'arme3',
  'arme4',
  'arme5',
  'arme6',
  'autre1',
  'autre2',
  'autre3',
  'autre4',
  'autre5',
] as const;

export type EquipmentSlot = (typeof equipmentSlots)[number];

/** All slots but the ring worn at the neck, which came later and stands last in stored sets. */
export const commonSlots = equipmentSlots.filter((slot) => slot !== 'cou_anneau');

/** The order of the item ids in a stored equipment set. */
export const equipmentSetSlots: readonly EquipmentSlot[] = [...commonSlots, 'cou_anneau'];

/** The order in which equipped items give their powers. */
export const powerGivingSlots: readonly EquipmentSlot[] = [
  'tete',
  'front',
  'yeux',
  'cou',
  'cou_anneau',
  'torse',
  'corps',
  'armure',
  'taille',
  'epaules',
  'poignets',
  'mains',
  'doigt1',
  'doigt2',
  'pieds',
  'bouclier',
  'arme1',
  'arme2',
  'autre1',
  'autre2',
  'autre3',
  'autre4',
  'autre5',
  'arme3',
  'arme4',
  'arme5',
  'arme6',
  'selle',
  'sabots',
];

/** The slots whose item a power can suppress; the power's variable counts them from 0. */
export const suppressibleSlots: readonly EquipmentSlot[] = [
  'tete',
  'front',
  'yeux',
  'cou',
  'epaules',
  'torse',
  'corps',
  'taille',
  'poignets',
  'mains',
  'pieds',
  'doigt1',
  'doigt2',
  'armure',
  'bouclier',
];

/** The item that stands for an empty slot. */
export const emptySlotItem = 12;

export const emptyEquipmentSet = equipmentSetSlots.map(() => emptySlotItem).join('/');
