/**
 * The order in which the fields of a character or creature are worked out: each field stands behind those that it
 * reads. A step with `when` runs only when one of these categories is asked for, all others at every run. Fields under
 * `again` hold what was entered and go through their rule once more.
 */

import { specialAbilities } from '../../model/monstre/special-abilities';
import { Perso } from '../../model/perso';
import { equipmentSlots } from '../../model/tables/equipment-slots';
import { classSkillNames, skills } from '../../model/tables/skills-list';
import { possessedBodyPlace, storagePlaces } from '../../model/tables/storage-places';
import { numbered } from '../../text/sequences';
import { spellLevels } from '../../text/spell-levels';
import { words } from '../../text/words';

export interface Step {
  readonly when?: readonly string[];
  readonly only?: 'character' | 'creature';
  readonly fields?: readonly string[];
  readonly again?: readonly string[];
  /** What is no field of the record. */
  readonly work?: Work;
}

export type Work =
  /** Items that the app does not know (any more) stay in their slots, but count as not worn. */
  | 'missingItems'
  /** The ids of the powers switched on, and evolutions. */
  | 'powersOfSlot'
  /** The bonus records of the powers in effect; what powers grant; all other bonuses. */
  | 'putInEffect'
  | 'grantedPowers'
  | 'bonuses'
  | 'combatInitiative'
  | 'hitPoints';

type Place = Pick<Step, 'when' | 'only'>;
const when = (...categories: string[]): Place => ({ when: categories });
const character: Place = { only: 'character' };
const creature: Place = { only: 'creature' };

function set(fields: string, place: Place = {}): Step {
  return { ...place, fields: words(fields) };
}

function again(fields: string, place: Place = {}): Step {
  return { ...place, again: words(fields) };
}

function work(what: Work, place: Place = {}): Step {
  return { ...place, work: what };
}

/** Numbered fields, written as a step takes them. */
const series = (pattern: string, count: number) => numbered(pattern, count).join(' ');

function withNames(pattern: string, names: readonly string[]): string {
  return names.map((name) => pattern.replaceAll('#', name)).join(' ');
}

const levelNames = spellLevels.map(String);

/** The spells of a class slot. A character has a spellbook; a creature's list of spells is worked out. */
function spellsOfSlot(slot: number, place: Place): Step {
  const own = place.only === 'creature' ? `sorts_cla${slot}` : withNames(`grimoire${slot}_#`, levelNames);
  return set(
    `classe${slot}_nls_nb classe${slot}_nls_pui ${own} classe${slot}_DD ${withNames(`classe${slot}_nbsorts#`, levelNames)}
    classe${slot}_nbsorts_txt sorts_cla${slot}_txt`,
    { ...when('sorts_tot', `sorts${slot}`), ...place },
  );
}

/** Special attacks and qualities of creatures; some have a second field with their numbers. */
const creatureAbilities = ['absorption_energie', ...Object.keys(specialAbilities)];
const hitDice = 'nbDV nbDVtot DV';
const abilities = words('force dexterite constitution intelligence sagesse charisme');
const situationalTexts = 'txtRes txtCA txtMan txtComb txtComp txtSorts txtJS';
const places = storagePlaces.map((place) => place.field);

/**
 * Powers in effect, bonuses and statistics depend on one another. These steps run from what was entered, and again
 * until nothing changes any more.
 */
export const foundation: readonly Step[] = [
  set('niveau', character),
  set(withNames('objets_equipes_#', equipmentSlots), when('obj')),
  work('missingItems', when('obj')),

  // What a creature is by nature
  again(
    `type_base type_de_corps ailes herbivore monture alignement ne_sait_pas_parler langues typ_taille espace_base
    allonge_base nbDVbase coef_ch_transportee taille_ft poids_lbs CA_nat force dexterite constitution intelligence
    sagesse charisme VD_base VD_vol_base vol_man_base VD_esc_base VD_nag_base VD_cre_base ${series('att_nat#_base', 6)} bonus_BMO_lutte bonus_croc_en_jambe dons_base
    dons_bonus particularites_base att_spe_base txtCA_FRi txtCA_ENi txtComp_FRi txtComp_ENi comp_de_classe_sup_base
    ${withNames('#_base #_code_base', creatureAbilities)}`,
    creature,
  ),
  set(`possessions niveaux_de_classe sous_types comp ${withNames('#_DM', skills)}`, creature),

  // The powers that it has, and those in effect
  work('powersOfSlot'),
  set('pouvoirs_du_perso'),
  set('entrepot_sup compagnon_animal_niv familier_niv destrier_niv', character),
  set('pouvoirs_des_possessions intangible resistance_a_la_canalisation'),
  set('vul_feu vul_froid vul_acide vul_elec vul_son niveaux_negatifs_sup'),
  set('pou_mag pou_mag_int pouvoirs_actifs'),
  work('putInEffect'),
  work('grantedPowers'),
  set('dons'),

  // What it is
  set('type_base type_de_corps', character),
  set('type nbmains alignement_temp'),
  set(`${hitDice} ${series('att_nat#', 6)} niv_eq_sorts_cla1 niv_eq_sorts_cla2`, creature),
  set(
    withNames(
      '# #_code',
      creatureAbilities.filter((ability) => ability !== 'guerison_acceleree'),
    ),
    creature,
  ),

  // Bonuses, and the statistics that bonuses read
  work('bonuses'),
  set(`${withNames('#_temp', abilities)} ${withNames('#_perm', abilities)}`),
  set('valeur_pv_mort'),
  set('DV typ_taille', character),
  set('typ_taille_temp BBA_base BBA'),
  set('typ_armure_portee armure_cassee bouclier_casse expertise_armures expertise_boucliers'),
  set(`${withNames('#_pds', places)} ${possessedBodyPlace.field}_pds poids_porte richesse`, when('poids')),
  set('charge_transportee pen_arm pen_bou pen_non_formation_arm_bou pen_armure'),
  set(`${series('classe#_nls_nb', 5)} ${series('classe#_nls_pui', 5)} nls_profane_max nls_divin_max`, when('nls')),
  set('FP', creature),
];

/** What the sheet shows, from what is settled now. */
export const sheet: readonly Step[] = [
  set('campagneCS origine date', character),
  set('ecoles_opp_txt'),
  set('vis_noc vis_noi per_av vis_av per_vib odorat telepathie vis_ten vis_360', when('sens')),
  set('ajout_langues ajout_sens ajout_VD'),
  set('txt_sens', when('sens')),
  set('langues_parlees_stxt langues_parlees', character),
  set('pas_besoin_manger pas_besoin_dormir pas_besoin_respirer'),
  set('aura capacites_def faiblesses pouvoirs_de_classe traits traits_raciaux'),
  set('attaques_spe particularites etats_prej'),
  set('tours avatar', creature),
  set('objets_equipes_txt'),
  set('init'),
  work('combatInitiative', character),
  set('txt_classes txt_classes2 txt_classes2_fs archetypes_txt sort_menu', character),
  set('niveau_txt', creature),
  set('expertise_armures_txt'),
  set('BMO BMO_txt DMD DMD_txt CA JS_Ref JS_Vol JS_Vig type_txt'),
  set('pv_max DV'),
  work('hitPoints'),

  set(
    `red_epique red_adamantium red_argent red_bien red_chaos red_contondant red_ferfroid red_loi red_magie red_mal
    red_perforant red_tranchant red_total red_txt solidite res_acide res_elec res_feu res_froid res_son res_nrjneg
    res_nrjpos RM guerison_acceleree regeneration`,
    when('res'),
  ),
  set(
    Perso.fields
      .map((field) => field.name)
      .filter((name) => name.startsWith('imm_'))
      .join(' '),
    when('res'),
  ),
  set('res_txt immunites', when('res')),

  set(series('att#', 10), creature),
  set('VD VD_vol vol_man VD_nage VD_creusement VD_escalade espace allonge ajout_allonge expertise echec_sorts'),

  set(`${series('att#_txt', 10)} ${series('att#_auto_txt', 5)}`),
  set(`${series('att#meta', 3)} ${series('att#poss', 3)}`, character),
  set(`${series('att#sort_txt', 3)} ${series('att#meta_txt', 3)} ${series('att#poss_txt', 3)}`),
  set([1, 2, 3].map((way) => series(`att#_txt_auto${way}`, 5)).join(' '), creature),
  set([1, 2, 3].map((way) => series(`att#meta_txt_auto${way}`, 3)).join(' '), character),

  set('comp_mod', when('comp')),
  set(`comp_cla_plus_final ${withNames('#_cla', classSkillNames)}`, { ...when('comp'), ...character }),
  set('comp_de_classe_sup', { ...when('comp'), ...creature }),
  set('comp_txt', when('comp')),

  set('pou_mag_txt', when('pou_mag', 'sorts_tot')),
  set('pou_mag_int_txt', when('pou_mag_int', 'pou_mag', 'sorts_tot')),
  set('pou_bat_txt', when('pou_bat', 'sorts_tot')),
  set('pou_bag_txt', when('pou_bag', 'sorts_tot')),
  ...[1, 2, 3, 4, 5].map((slot) => spellsOfSlot(slot, character)),
  ...[1, 2, 3, 4, 5, 6, 7].map((slot) => spellsOfSlot(slot, creature)),

  set(situationalTexts),
];

/** What stands for the steps of the sheet when the powers that came or went only add texts. */
export const powersInPlay: readonly Step[] = [set('aura etats_prej'), set(situationalTexts)];
