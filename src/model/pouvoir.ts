import { any, derived, flag, int, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { chgtCharHtmlNorm } from '../text/entities';
import { getPouDeClaLi } from '../text/vocabulary';
import { racialTraitName, traitName, traitNameWithKind } from './pouvoir-names';
import { descriptorIcons, spellIcon } from './pouvoir-pictures';

// biome-ignore lint/suspicious/noExplicitAny: the names read fields that are declared around them
type Self = any;

/** One power of the rules: a feat, trait, class feature, spell, condition, item property ... */
export const Pouvoir = recordType('Pouvoir', {
  id: int(),
  nom_FR: text(),
  nom_EN: text(),
  nomCS_FR: derived(text(), (p: Self) => chgtCharHtmlNorm(p.nom_FR)),
  nomCS_EN: derived(text(), (p: Self) => chgtCharHtmlNorm(p.nom_EN)),
  nomV_FR: text(),
  nomV_EN: text(),
  nomVCS_FR: derived(text(), (p: Self) => chgtCharHtmlNorm(p.nomV_FR)),
  nomVCS_EN: derived(text(), (p: Self) => chgtCharHtmlNorm(p.nomV_EN)),
  nomTrait2_FR: derived(text(), (p: Self) => traitNameWithKind(p, 'francais')),
  nomTrait2_EN: derived(text(), (p: Self) => traitNameWithKind(p, 'english')),
  nomTraitRac_FR: derived(text(), (p: Self) => racialTraitName(p, 'francais')),
  nomTraitRac_EN: derived(text(), (p: Self) => racialTraitName(p, 'english')),
  nomTrait1_FR: derived(text(), (p: Self) => traitName(p, 'francais')),
  nomTrait1_EN: derived(text(), (p: Self) => traitName(p, 'english')),
  /** Fixed bonuses, as pairs for the fields of the bonus record. */
  opt_bazar: text(),
  conditions: text(),
  typ_ExtSurMag: text<'Ext' | 'Sur' | 'Mag' | 'Nat'>('Nat'),
  type: text('pouvoir de classe'),
  type_de_trait: text('general'),
  trait_race: any<number | string>(0),
  ...named('trait_choix archetype_perso', flag()),
  ...named('race_du_trait_racial race_du_trait_racial2', int()),
  trait_de_base: flag(),
  ...named('trait_remplace1 trait_remplace2', any<number | undefined>(undefined)),
  livre: text('Core'),
  ...named('toujours_actif activation_utile sort_variable_num', flag()),
  numId: int(),
  effet_nefaste: flag(),
  electif: derived(flag(), isElective),
  electif_sup: flag(true),
  affliction: int(),
  ...named('activation_sur_arme activation_sur_armeCC activation_sur_armeDist activation_sur_arme_val', flag()),
  ...named('attaque_spe particularite part_am_att aura rend_intangible capacite_def faiblesse', flag()),
  option_de_combat: flag(),
  /** Powers that this one supersedes. */
  evolution_de: text(),
  ...named('pouvoirs_ajoutes_actifs pouvoirs_ajoutes_glob', text()),
  ...named('odc_tableau_des_armes odc_CC odc_dist odc_sort', flag()),
  odc_libre: flag(true),
  ...named('se_cumule pouvoir_de_classe_achoix', flag()),
  variable_a_entrer: text('no'),
  ...named('variable_calculee1_formule variable_calculee2_formule', text()),
  ...named('niv_min_typ style_de_combat style_de_combat2', int()),
  ...named('don_animaux don_equipe don_de_combat don_de_critique don_sup_mag', flag()),
  don_sup_moine: int(99),
  domaine: int(),
  lignage: text(),
  ...named('rep_bardique talent_de_maitre_roublard base_de_deroulement', flag()),
  a_derouler_sur: text(),
  deroule_sur_pouId: int(),
  /** Fields of the bonus record that follow the power's variable or the creature. */
  a_recalculer: text(),
  /** What switching the power on or off asks to recompute. */
  affecte: text(),
  ...named('utilisable_3plus utilisations_quotidiennes', flag()),
  typ_util_quot: text('j'),
  don_metamagie: flag(),
  niv_metamagie: int(),
  ...named('sort_focus sort_materiel', flag()),
  ...named('resume_FR resume_EN cond_FR cond_EN', text()),
  sort_JS: flag(),
  nb_ite_don: text(),
  ...named('don_metamagie_app1 don_metamagie_app2', int()),
  ...named('sort_info_parant sort_contact', flag()),
  sort_contact_bonus: int(),
  ...named('sort_distance sort_contact_distance', flag()),
  sort_contact_distance_bonus: int(),
  ...named('reg_feu reg_froid reg_elec reg_acide reg_son reg_air reg_eau reg_terre reg_bois reg_metal', flag()),
  ...named('reg_ombre reg_plante reg_bien reg_mal reg_loi reg_chaos reg_teleportation reg_charme', flag()),
  ...named('reg_coercition reg_meta', flag()),
  sort_icon: derived(text(), (p: Self) => spellIcon(p)),
  sort_icon2: derived(text(), (p: Self) => descriptorIcons(p)),
  ecole: text('Evo'),
  /** The spell's level in each class list; nothing when it is not on the list. */
  ...named('Ens Mag Pre Bar Sor Dru Pal Rod Alc Inq Con Ant Ade Sha Ass Cha', any<number | undefined>(undefined)),
});
export type Pouvoir = InstanceType<typeof Pouvoir>;

/** What the checks of the catalogue find wrong with a power; tests/catalogue/ tells how. */
export type Flaw = 'unobtainable' | 'noUses' | 'idleSwitch' | 'idleFeat' | 'oddFigure';

/** A power as it is written in src/data/powers: French letters plain, only what differs from the defaults. */
export type PouvoirRow = Partial<Omit<Pouvoir, 'numId'>> & {
  id: number;
  nom_EN: string;
  nom_FR: string;
  /** Why it is right although a check would find fault with it. The record does not keep this. */
  excused?: Partial<Record<Flaw, string>>;
};

function isElective(p: Self): boolean {
  if (!p.electif_sup) return false;
  const flags = [
    p.attaque_spe,
    p.base_de_deroulement,
    p.particularite,
    p.capacite_def,
    p.faiblesse,
    p.aura,
    p.rep_bardique,
  ];
  return flags.includes(true) || (p.type !== 'pouvoir de classe' && getPouDeClaLi().includes(p.type));
}
