import { computed, flag, int, named, text } from '../../platform/fields';

/** Resistances, immunities, vulnerabilities, hardness and damage reduction. */
export const defenceFields = {
  ...named('res_acide res_elec res_feu res_froid res_nrjneg res_nrjpos res_son RM', computed(int())),
  res_txt: computed(text()),
  ...named('vul_feu vul_froid vul_elec vul_son vul_acide', computed(flag())),
  immunites: computed(text()),
  ...named('imm_eblouissement imm_lycanthropie imm_fievreux imm_nausee imm_poison imm_petrification', computed(flag())),
  ...named('imm_degats_des_armes imm_effets_mentaux imm_effets_de_mort imm_charmes imm_sommeil', computed(flag())),
  ...named('imm_paralysie imm_fantasmes imm_metamorphose imm_etourdissement imm_coups_critiques', computed(flag())),
  ...named('imm_degats_de_precision imm_maladies imm_magie imm_compulsions imm_maledictions', computed(flag())),
  ...named('imm_prise_en_tenaille imm_terreur imm_necromancie imm_fatigue imm_absorption_denergie', computed(flag())),
  ...named('imm_epuisement imm_degatsNL imm_diminution_permanente imm_degats_perforants', computed(flag())),
  ...named('imm_degats_tranchants imm_degats_contondants imm_aveuglement', computed(flag())),
  ...named('imm_affaiblissements_temporaires imm_saignement imm_blessures_permanentes', computed(flag())),
  ...named('imm_eaux_du_Styx imm_attaques_sournoises imm_regards imm_effets_visuels imm_illusions', computed(flag())),
  ...named('imm_attaques_necessitant_la_vue imm_enchantements imm_sorts_denergie imm_confusion', computed(flag())),
  ...named('imm_effets_debilitants imm_vieillissement', computed(flag())),
  /** Whether "or" or "and" joins what overcomes the damage reduction. */
  RD_ou_et: text<'ou' | 'et'>('ou'),
  solidite: computed(int()),
  ...named('red_epique red_adamantium red_argent red_bien red_chaos red_contondant red_ferfroid', computed(int())),
  ...named('red_loi red_magie red_mal red_perforant red_tranchant red_total', computed(int())),
  red_txt: computed(text()),
};
