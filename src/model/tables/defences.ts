/*
 * Declares two groups of computed fields for record declarations to spread: immunities as flags,
 * and damage reduction as integers with one text. `named` gives every name in its string the same
 * kind of field, so a field of another kind needs its own entry. Objects keep insertion order, so
 * moving a name here moves the field wherever the group is spread.
 */
import { computed, flag, int, named, text } from '../../platform/fields';

/** What characters and creatures are protected from, as far as both records have it in the same order. */
export const immunities = {
  ...named('imm_paralysie imm_fantasmes imm_metamorphose imm_etourdissement imm_coups_critiques', computed(flag())),
  ...named('imm_degats_de_precision imm_maladies imm_magie imm_compulsions imm_maledictions', computed(flag())),
  ...named('imm_prise_en_tenaille imm_terreur imm_necromancie imm_fatigue imm_absorption_denergie', computed(flag())),
  ...named('imm_epuisement imm_degatsNL imm_diminution_permanente imm_degats_perforants', computed(flag())),
  ...named('imm_degats_tranchants imm_degats_contondants imm_aveuglement', computed(flag())),
  ...named('imm_affaiblissements_temporaires imm_saignement imm_blessures_permanentes', computed(flag())),
  ...named('imm_eaux_du_Styx imm_attaques_sournoises imm_regards imm_effets_visuels imm_illusions', computed(flag())),
  ...named('imm_attaques_necessitant_la_vue imm_enchantements imm_sorts_denergie imm_confusion', computed(flag())),
  ...named('imm_effets_debilitants imm_vieillissement', computed(flag())),
};

/**
 * Amounts are integers, one field for each kind, while `red_txt` holds text and so stands apart
 * from the `named` lists.
 */
export const damageReduction = {
  solidite: computed(int()),
  ...named('red_epique red_adamantium red_argent red_bien red_chaos red_contondant red_ferfroid', computed(int())),
  ...named('red_loi red_magie red_mal red_perforant red_tranchant red_total', computed(int())),
  red_txt: computed(text()),
};
