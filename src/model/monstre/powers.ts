import { alwaysComputed, computed, int, named, text } from '../../platform/fields';
import type { Language } from '../../text/language';

/** Its powers by kind, as the sheet lists them. */
export const powerListFields = {
  ...named('pouvoirs_de_classe attaques_spe particularites capacites_def tours', computed(text())),
  ...named('faiblesses aura traits_raciaux traits dons', computed(text())),
};

/** Powers in effect, spell-like abilities, the size that they leave it, and the line with its classes. */
export const activePowerFields = {
  etats_prej: computed(text()),
  pouActNom: text('Pouvoirs_vide'),
  pou_mag_base: text(),
  pou_mag: computed(text(), { field: 'pou_mag_base' }),
  ...named('pou_bat_txt pou_bag_txt pou_mag_txt pouvoirs_actifs', computed(text())),
  niveaux_negatifs_sup: computed(int()),
  typ_taille_temp: computed(int(5), { field: 'typ_taille' }),
  niveau_txt: computed(text()),
  langue: alwaysComputed(text<Language>('english')),
};

/** Templates, what its classes chose, and every power that it has. */
export const classOptionFields = {
  /** By key: "__arch_celeste:true__". */
  arch_base: text(),
  /** For class slots 2 to 5, the two classes whose spells a prestige class improves. */
  PrC_sorts: text('-1_-1/-1_-1/-1_-1/-1_-1'),
  ...named('domaine_pre1 domaine_pre2 domaine_dru domaine_inq mystere_ora lignage ecole', int()),
  ...named('ecole_opp1 ecole_opp2', int()),
  ecoles_opp_txt: alwaysComputed(text()),
  ...named('ordre_cav ordre_sam protecteur', int()),
  pouvoirs_du_perso: computed(text()),
};
