import { alwaysComputed, computed, derived, flag, int, named, real, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { chgtCharHtmlRev } from '../text/entities';
import type { Language } from '../text/language';
import { convTypeText } from '../text/vocabulary';

let language: () => Language = () => 'english';

/** Says where items find the language in use, for the headings of their categories. */
export function headItemsIn(inUse: () => Language): void {
  language = inUse;
}

/** An item: from the catalogue, made by the player, or a coin. Fields that end in `_base` hold what was entered. */
export const Objet = recordType('Objet', {
  id: int(),
  nom_EN: text(),
  nom_FR: text(),
  /** Whether the statistics were computed since the app started. */
  calcFait: flag(),
  ...named('nomCS_FR nomCS_EN', alwaysComputed(text())),
  ...named('nomV_FR nomV_EN', alwaysComputed(text())),
  nom_EN_html: derived(text(), (item: { nom_EN: string }) => chgtCharHtmlRev(item.nom_EN)),
  nom_FR_html: derived(text(), (item: { nom_FR: string }) => chgtCharHtmlRev(item.nom_FR)),
  /** The names of the spell of a potion, scroll or wand. */
  ...named('nomSL_EN nomSL_FR', alwaysComputed(text())),
  ...named('sort_lie meta_lie1 meta_lie2', int()),
  /** The power that it grants while it is worn, and the one while it is carried. */
  pou_lie: flag(),
  id_pou_lie: int(),
  pou_lie_possession: flag(),
  id_pou_lie_possession: int(),
  /** Where a wondrous item is worn. */
  emplacement: text('aucun'),
  recalc_perso: flag(),
  /** "perso" for an item that the player made. */
  livre: text(),
  icone_base: text(),
  icone: computed(text('resources/icons/objets/objets_1.png')),
  /** Its category, 1 to 28, and a second one. */
  type1: int(),
  type1txt: derived(text(), (item: { type1: number }) => convTypeText(item.type1, language())),
  type2: int(),
  arme_alt_base: int(),
  arme_alt: computed(int(), { field: 'arme_alt_base' }),
  NLS_base: int(),
  NLS: computed(int(), { field: 'NLS_base' }),
  JS: derived(int(), (item: { NLS: number }) => 2 + Math.floor(item.NLS / 2)),
  prix: computed(real(), { field: 'prix_base' }),
  prix_non_variable: real(),
  achetable: flag(true),
  ...named('prix_base poids_base', real()),
  ...named('pr_base ps_base', int()),
  poids: computed(real(), { field: 'poids_base' }),
  ...named('pr ps', computed(int(-1))),
  /** Count and weight, as the inventory shows them. */
  nbEnt: text(),
  arme: int(1),
  munition: int(),
  arme_nat: alwaysComputed(flag()),
  /** The size that it is made for, 1 to 9. */
  taille: int(5),
  portee: computed(int()),
  tir: computed(flag()),
  /** The Strength bonus that a composite bow allows. */
  arc_for: int(),
  pen_armure: computed(int()),
  maitre_base: flag(),
  maitre: computed(flag(), { field: 'maitre_base' }),
  bouclier_att_maitre_base: flag(),
  bouclier_att_maitre: computed(flag(), { field: 'bouclier_att_maitre_base' }),
  ...named('bouclier armure', int()),
  pointes: flag(),
  ...named('typ_armure bonus_armure bonus_bouclier bon_dex_max echec_sorts', computed(int())),
  /** Enhancement of a double weapon's second head, and of an armour or shield. */
  ...named('arme_alt2 armure_bou_alt', int()),
  charges_max: int(-1),
  /** Materials and special abilities by key. */
  ...named('materiau pou_arme_txt_base', text()),
  pou_arme_txt: computed(text(), { field: 'pou_arme_txt_base' }),
  pou_armure_txt: text(),
});
export type Objet = InstanceType<typeof Objet>;

Objet.alwaysRules({
  nomV_FR: (item, given) => given || item.nom_FR,
  nomV_EN: (item, given) => given || item.nom_EN,
});

/** An item as a data file writes it: only what differs from the defaults, French letters plain. */
export type ObjetRow = Partial<Objet> & { id: number; nom_EN: string; nom_FR: string };
