import { computed, flag, int, named, real, text } from '../../platform/fields';

/** Saving throws. An outsider or humanoid can have its own good (2) and poor (1) saves. */
export const saveFields = {
  JS_change_hum_ext: flag(),
  ...named('JS_change_fav_Ref JS_change_fav_Vig JS_change_fav_Vol', int(2)),
  ...named('JS_Ref JS_Vig JS_Vol', computed(int())),
};

export const manoeuvreFields = {
  init: computed(int()),
  DMD: computed(int(10)),
  DMD_txt: computed(text()),
  BMO: computed(int()),
  BMO_txt: computed(text()),
};

/** Hit dice by race and in all, base attack, hit points and healing. */
export const hitDiceFields = {
  nbDVbase: computed(int(1)),
  BBA_base: computed(int()),
  BBA: computed(int(), { field: 'BBA_base' }),
  /** Hit points from its favoured class. */
  pv_pred: int(),
  pv_max: computed(int()),
  guerison_acceleree: computed(int(), { field: 'guerison_acceleree_base' }),
  regeneration: computed(text()),
  DV: computed(text('1d8')),
  nbDVtot: computed(int(1)),
  nbDV: computed(int(1), { field: 'nbDVbase' }),
};

/** Challenge rating, armour class and the alignment in play. */
export const ratingFields = {
  FP_base: real(1),
  FP: computed(real(1), { field: 'FP_base' }),
  CA: computed(text('10')),
  alignement_temp: computed(text('N'), { field: 'alignement' }),
};

/** What adds to its armour class: natural armour, deflection and a profane bonus of its own. */
export const protectionFields = {
  CA_nat: computed(int()),
  ...named('CA_parade CA_malfaisance', int()),
};

/** A score of 0 stands for an ability that the creature lacks; in play it is "-". */
const currentScore = computed(int<number | '-'>(10));

export const abilityFields = {
  ...named('force dexterite constitution intelligence sagesse charisme', computed(int(10))),
  ...named('force_temp dexterite_temp constitution_temp', currentScore),
  valeur_pv_mort: computed(int(-10)),
  ...named('intelligence_temp sagesse_temp charisme_temp', currentScore),
  ...named('force_perm dexterite_perm constitution_perm intelligence_perm sagesse_perm charisme_perm', currentScore),
};
