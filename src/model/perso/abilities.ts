import { alwaysComputed, computed, int, named, text } from '../../platform/fields';

/** A current score is "-" where the creature lacks the ability. */
const currentScore = computed(int<number | '-'>(10));

/** Ability scores, hit points, healing and initiative. */
export const abilityFields = {
  force: int(10),
  ...named('force_temp force_perm', currentScore),
  dexterite: int(10),
  ...named('dexterite_temp dexterite_perm', currentScore),
  constitution: int(10),
  ...named('constitution_temp constitution_perm', currentScore),
  valeur_pv_mort: computed(int(-10)),
  intelligence: int(10),
  intelligence_comp_dernier_niv: int(),
  ...named('intelligence_temp intelligence_perm', currentScore),
  sagesse: int(10),
  ...named('sagesse_temp sagesse_perm', currentScore),
  charisme: int(10),
  ...named('charisme_temp charisme_perm', currentScore),
  pv_classes: int(),
  pv_mod: int(),
  pv_max: computed(int()),
  DV: computed(text()),
  pv_total: alwaysComputed(int()),
  pv_temp: computed(int()),
  pv_temp_deg: int(),
  deg_let: int(),
  deg_non_let: int(),
  guerison_acceleree: computed(int()),
  regeneration: computed(text()),
  init: computed(int()),
  init_calc: int(),
  init_comb: int(10),
  rd_comb: int(1),
};
