import { alwaysComputed, computed, flag, int, named, real, text } from '../../platform/fields';

/** Type line, body, size, reach and senses. */
export const bodyFields = {
  sort_menu: computed(flag()),
  archetypes_txt: computed(text()),
  type_txt: computed(text()),
  type_de_corps: alwaysComputed(text('bipede_mains')),
  nbmains: alwaysComputed(int(2)),
  typ_taille: alwaysComputed(int(5)),
  typ_taille_temp: computed(int(5), { field: 'typ_taille' }),
  espace: computed(real(5)),
  allonge: computed(int(5)),
  ajout_allonge: computed(text()),
  ...named('vis_noc vis_noi per_av vis_av per_vib', computed(int())),
  odorat: computed(real()),
  ...named('telepathie vis_ten', computed(int())),
  ...named('vis_360 pas_besoin_manger pas_besoin_respirer pas_besoin_dormir', computed(flag())),
  txt_sens: computed(text()),
};
