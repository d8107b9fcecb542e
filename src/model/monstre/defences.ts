import { computed, flag, int, named, text } from '../../platform/fields';
import { damageReduction, immunities } from '../tables/defences';

/** Resistances, immunities, vulnerabilities, hardness and damage reduction. */
export const defenceFields = {
  ...named('res_acide res_elec res_feu res_froid res_nrjneg res_nrjpos res_son RM', computed(int())),
  res_txt: computed(text()),
  ...named('vul_feu vul_froid vul_elec vul_son vul_acide', computed(flag())),
  immunites: computed(text()),
  ...named('imm_eblouissement imm_lycanthropie imm_fievreux imm_nausee imm_poison imm_petrification', computed(flag())),
  ...named('imm_degats_des_armes imm_effets_mentaux imm_effets_de_mort imm_charmes imm_sommeil', computed(flag())),
  ...immunities,
  /** Whether "or" or "and" joins what overcomes the damage reduction. */
  RD_ou_et: text<'ou' | 'et'>('ou'),
  ...damageReduction,
};
