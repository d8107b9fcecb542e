import { alwaysComputed, int, named, text } from '../../platform/fields';

/** The class lines, and what the wizards record about favoured classes, traits and class features. */
export const classChoiceFields = {
  txt_classes: alwaysComputed(text()),
  txt_classes2: alwaysComputed(text()),
  txt_classes2_fs: alwaysComputed(int()),
  ...named('classe_pred1 classe_pred2', int()),
  ...named('bonpv_pred1 bonpc_pred1', int()),
  bonspe_pred1: text(),
  ...named('bonpv_pred2 bonpc_pred2', int()),
  bonspe_pred2: text(),
  guerrierDeLaFosse: text('00000000000000000000'),
  talRoubMagie: text('/'),
  prodigeSkills: text(),
  ...named('parents_adopt gifted_adept_sort magical_knack_cla magical_lineage_sort magical_talent_sort', int()),
  ...named('sagesse_inc_comp arme_HdP don_equipe_flottant_chasseur don_equipe_flottant_inquisiteur', int()),
  /** All other choices, by key. */
  option_baz: text(),
};
