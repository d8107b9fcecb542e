import { computed, flag, int, named, text } from '../../platform/fields';
import { damageReduction, immunities } from '../tables/defences';

/** Resistances, immunities, vulnerabilities, hardness and damage reduction. */
export const defenceFields = {
  ...named('res_acide res_elec res_feu res_froid res_nrjneg res_nrjpos res_son RM', computed(int())),
  ...named('res_txt immunites', computed(text())),
  ...named('vul_feu vul_froid vul_elec vul_son vul_acide', computed(flag())),
  ...named('imm_eblouissement imm_poison imm_lycanthropie imm_petrification imm_degats_des_armes', computed(flag())),
  ...named('imm_effets_mentaux imm_effets_de_mort imm_fievreux imm_nausee imm_charmes imm_sommeil', computed(flag())),
  ...immunities,
  ...damageReduction,
};
