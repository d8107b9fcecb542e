/** Small servants for masters with the feat. A fiend needs a master who is nearly as evil. */

import type { CreatureRow } from '../../model/creature-row';

/**
 * Common to all four. The homunculus and the pseudodragon spread it directly and add their own
 * type, while the imp and the quasit go through `fiend`.
 */
const is = { familier: true, familier_sup: 7, typ_taille: 3 };
/**
 * Alignment, languages and race names stay in the rows, since the imp is 'LE' and the quasit 'CE'.
 */
const fiend = { ...is, type_base: 'exterieur', type_de_corps: 'bipede_mains' };
/**
 * These are starting values that rows may replace after the spread: the homunculus sets `CA_nat`
 * to 0, and the pseudodragon changes its speeds to 15 and 60. Hit dice are missing on purpose of
 * the spread: each row or `bodyOfFiend` must add `nbDVbase`.
 */
const body = {
  CA_nat: 2,
  VD_base: 20,
  VD_vol_base: 50,
  vol_man_base: 4,
  ailes: true,
  espace_base: 2.5,
  allonge_base: 0,
};
/**
 * `vol_man_base` has to follow the spread for 5 to replace the 4. The imp then lowers `CA_nat` to
 * 1, ending with 1, 20, 50 and 5 for armour, speed, flight and manoeuvre; the quasit takes this
 * object unchanged and keeps armour 2.
 */
const bodyOfFiend = { ...body, nbDVbase: 3, JS_change_hum_ext: true, JS_change_fav_Vig: 1, vol_man_base: 5 };

/**
 * Each `poison_code_base` begins with the id of the attack that carries the poison, and that id is
 * also in the row's `attacks`: 3577 for the imp's sting, 3378 for the quasit's claws. Replacing an
 * attack means changing both. In `abilities` the third score is constitution, which is 0 for the
 * homunculus.
 */
export const improvedFamiliars: readonly CreatureRow[] = [
  {
    id: 1699,
    nom_EN: 'Homunculus',
    nom_FR: 'Homoncule',
    is: {
      ...is,
      type_base: 'creature artificielle',
      type_de_corps: 'bipede_mains',
      langues: '10,',
      ne_sait_pas_parler: true,
    },
    abilities: [8, 15, 0, 10, 12, 7],
    body: { ...body, nbDVbase: 2, CA_nat: 0 },
    attacks: [3405], // bite 1d4
    fights: { poison_base: true, poison_code_base: '3405_62_C_2' },
    has: { dons_base: '1481,', particularites_base: '10929,' },
    skills: { discretion: 2, perception: 2 },
  },
  {
    id: 1700,
    nom_EN: 'Devil, Imp',
    nom_FR: 'Diablotin',
    is: {
      ...fiend,
      alignement: 'LE',
      langues: '10,26,',
      FP_base: 2,
      race_EN_base: 'Imp',
      race_FR_base: 'Diablotin',
      nomV_EN: 'Imp',
    },
    subtypes: 'diable extraplanaire loi mal',
    abilities: [10, 17, 10, 13, 12, 14],
    body: { ...bodyOfFiend, CA_nat: 1 },
    attacks: [3577], // sting 1d4
    fights: {
      poison_base: true,
      poison_code_base: '3577_57_C_2',
      pou_mag_base: '6///c_2353,1039,///v_2529,///1j_3075,2488,///1s_3103,',
    },
    has: {
      dons_base: '1372,1316,',
      changement_de_forme_base: true,
      changement_de_forme_code_base: 'boar, giant spider, rat, or raven_2542',
      comp_de_classe_sup_base: '1,9,13,19,',
      guerison_acceleree_base: 2,
    },
    senses: { vis_ten: 1 },
    skills: { acrobaties: 3, art_de_la_magie: 3, bluff: 3, connaissances_mysteres: 3, perception: 3, vol: 3 },
    defences: { res_acide: 10, res_feu: 99, res_froid: 10, imm_poison: true, RD_arg: 5, RD_bien: 5 },
  },
  {
    id: 1701,
    nom_EN: 'Pseudodragon',
    nom_FR: 'Pseudodragon',
    is: {
      ...is,
      type_base: 'dragon',
      type_de_corps: 'quadrupede_griffes',
      alignement: 'NG',
      langues: '13,',
      race_FR_base: 'Pseudo-dragon',
    },
    abilities: [7, 15, 13, 10, 12, 10],
    body: { ...body, nbDVbase: 2, VD_base: 15, VD_vol_base: 60 },
    attacks: [3568, 3396], // sting 1d3, bite 1d2
    fights: { bonus_croc_en_jambe: 4, poison_base: true, poison_code_base: '3568_65_C_2' },
    has: { dons_base: '1316,' },
    senses: { per_av: 60, telepathie: 60 },
    skills: { diplomatie: 2, discretion: 2, discretion_rac: 4, perception: 2, psychologie: 2, survie: 2, vol: 2 },
    defences: { RM: 12 },
  },
  {
    id: 1702,
    nom_EN: 'Demon, Quasit',
    nom_FR: 'Quasit (démon)',
    is: {
      ...fiend,
      alignement: 'CE',
      langues: '2,10,',
      FP_base: 2,
      race_EN_base: 'Quasit',
      race_FR_base: 'Quasit',
      nomV_EN: 'Quasit',
      nomV_FR: 'Quasit',
    },
    subtypes: 'chaos demon extraplanaire mal',
    abilities: [8, 14, 11, 11, 12, 11],
    body: bodyOfFiend,
    attacks: [3378, 3405], // 2 claws 1d3, bite 1d4
    fights: {
      poison_base: true,
      poison_code_base: '3378_66_C_2',
      pou_mag_base: '6///v_2353,1039,2529,///1j_1159,///1s_3103,',
    },
    has: {
      dons_base: '1489,1316,',
      changement_de_forme_base: true,
      changement_de_forme_code_base: '2 of the following forms: bat, Small centipede, toad, or wolf_2943',
      comp_de_classe_sup_base: '9,12,',
      guerison_acceleree_base: 2,
    },
    skills: { bluff: 3, connaissances_plans: 3, discretion: 3, intimidation: 3, perception: 3, vol: 3 },
    defences: { res_acide: 10, res_elec: 99, res_feu: 10, res_froid: 10, imm_poison: true, RD_bien: 5, RD_ferfroid: 5 },
  },
];
