import { computed, int, named, text } from '../../platform/fields';

/** What the character can do, as the sheet lists it, and the powers switched on or given by possessions. */
export const powerFields = {
  ...named('attaques_spe faiblesses aura particularites capacites_def', computed(text())),
  ...named('traits_raciaux traits dons', computed(text())),
  /** The powers that the player chose. */
  pouvoirs_du_perso_base: text(),
  pouvoirs_actives: text(),
  pouvoirs_des_possessions: computed(text()),
  pouvoirs_actives_latents: text(),
  pouvoirs_actives_liId: computed(text()),
  ...named('pouvoirs_actives_bene_liId pouvoirs_actives_nef_liId pouvoirs_actives_maledictions_liId', text()),
  ...named('pouvoirs_actives_maladies_liId pouvoirs_actives_poisons_liId', text()),
  ...named('niveaux_negatifs_sup resistance_a_la_canalisation', computed(int())),
  /** Every power in effect now, wherever it comes from. */
  pouvoirs_actifs: computed(text()),
};
