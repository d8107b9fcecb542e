import { computed, flag, int, named, real, text, withPrefix, withSuffix } from '../../platform/fields';
import { emptySlotItem, equipmentSlots } from '../tables/equipment-slots';

/** Armour and shield worn, their penalties, and the load carried. */
export const loadFields = {
  typ_armure_portee: computed(int()),
  ...named('armure_cassee_forc bouclier_casse_forc', flag()),
  ...named('armure_cassee bouclier_casse', computed(flag())),
  ...named('charge_transportee pen_armure echec_sorts pen_arm pen_bou pen_non_formation_arm_bou', computed(int())),
  /** In pounds, with fractions. */
  poids_porte: computed(int()),
};

export const equipmentFields = equipmentSlots.map((slot) => `objets_equipes_${slot}` as const);

/** A store can be carried, or placed in the backpack or on another place of the character. */
function store(name: string) {
  return {
    '': text(),
    _porte: flag(),
    _nom: text(name),
    _emp: int(-1),
    _pds: computed(real()),
  };
}

/** What the player put in each slot (`_base`), what is in effect there, and the storage places. */
export const possessionFields = {
  objets_equipes_txt: computed(text()),
  ...withSuffix(equipmentFields, '_base', int(emptySlotItem)),
  ...withSuffix(equipmentFields, '', computed(int(emptySlotItem))),
  typ_sac_a_dos: text('normal'),
  richesse: computed(real()),
  sac_a_dos: text(),
  sac_a_dos_pds: computed(real()),
  dos: text(),
  dos_pds: computed(real()),
  ceinture: text(),
  ceinture_pds: computed(real()),
  bottes: text(),
  bottes_pds: computed(real()),
  monture: text(),
  monture_pds: computed(real()),
  entrepot_sup: computed(text()),
  entrepot_sup_pds: computed(real()),
  ...withPrefix('entrepot1', store('Store #1')),
  ...withPrefix('entrepot2', store('Store #2')),
  ...withPrefix('entrepot3', store('Store #3')),
  ...withPrefix('entrepot4', store('Store #4')),
  ...withPrefix('entrepot5', store('Store #5')),
};
