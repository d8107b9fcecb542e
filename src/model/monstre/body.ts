import { computed, flag, int, named, real, text } from '../../platform/fields';

/** What the creature senses and needs. */
export const senseFields = {
  txt_sens: computed(text()),
  ...named('vis_noc vis_noi per_av vis_av per_vib', computed(int())),
  odorat: computed(real()),
  ...named('telepathie vis_ten', computed(int())),
  ...named('vis_360 pas_besoin_manger pas_besoin_respirer pas_besoin_dormir', computed(flag())),
};

/** Space and reach in feet. */
export const reachFields = {
  espace_base: computed(real(5)),
  espace: computed(real(5), { field: 'espace_base' }),
  allonge_base: computed(int(5)),
  allonge: computed(int(5), { field: 'allonge_base' }),
  ajout_allonge: computed(text()),
};

/** The load carried, and armour worn. */
export const loadFields = {
  /** How many times the usual load it carries. */
  coef_ch_transportee: computed(real(1)),
  charge_transportee: computed(int()),
  /** In pounds, with fractions. */
  poids_porte: computed(real()),
  typ_armure_portee: computed(int()),
  ...named('armure_cassee_forc bouclier_casse_forc', flag()),
  ...named('armure_cassee bouclier_casse', computed(flag())),
  typ_sac_a_dos: text('normal'),
};

/** Height in feet and weight in pounds. */
export const measureFields = {
  taille_ft: computed(int(6)),
  poids_lbs: computed(int(200)),
};
