import { computed, int, named, text, withSuffix } from '../../platform/fields';
import { equipmentFields } from '../perso/equipment';
import { emptySlotItem } from '../tables/equipment-slots';

/** Qualities and attacks of its kind, what it carries, and what it wears. */
export const qualityAndEquipmentFields = {
  ...named('particularites_base att_spe_base', computed(text())),
  /** Numbers and items: "1_335,6_353,". */
  possessions_base: text(),
  ...withSuffix(equipmentFields, '', computed(int(emptySlotItem))),
};

/** What armour and shield cost, and what it can use. */
export const proficiencyFields = {
  ...named('pen_arm pen_bou pen_non_formation_arm_bou pen_armure echec_sorts', computed(int())),
  ...named('expertise_armures expertise_boucliers', computed(int())),
  ...named('expertise_armures_txt expertise', computed(text())),
  ...named('pouvoirs_des_possessions possessions objets_equipes_txt', computed(text())),
};
