/*
 * Holds three fey as complete creature rows, written out in full because they share too little for
 * common constants. Natural attacks, weapons, feats and powers are given by id, some as arrays of
 * numbers and some as strings in which each id is followed by a comma. Keys that a row doesn't
 * need are left out: the mite sets no `nbDVbase`, and the satyr no `typ_taille`.
 */
import type { CreatureRow } from '../../model/creature-row';

/**
 * Each weapon id stands twice, in `weapons` and, with a count before it, in `possessions_base`:
 * the mite's [335, 353] matches '1_335,6_353,', one dagger and six darts. Change both together.
 * The satyr alone has natural attacks as well as weapons, and with them a `code_attaques` that
 * names both kinds. Where `nbDVbase` is set, no skill has more ranks than it: 8 for the satyr, 4
 * for the pixie.
 */
export const fey: readonly CreatureRow[] = [
  {
    id: 22,
    nom_EN: 'Mite',
    nom_FR: 'Mite',
    is: { type_base: 'fee', alignement: 'LE', langues: '36,', typ_taille: 4, FP_base: 0.25, conv_allies_nat: 1 },
    abilities: [8, 13, 11, 8, 13, 8],
    body: { VD_base: 20, VD_esc_base: 20, taille_ft: 3, poids_lbs: 40 },
    weapons: [335, 353], // dagger, dart
    fights: { att_spe_base: '2434,', pou_mag_base: '1///v_1112,///1j_2432,' },
    has: {
      dons_base: '1501,',
      particularites_base: '2433,',
      sensibilite_a_la_lumiere_base: true,
      possessions_base: '1_335,6_353,',
    },
    senses: { vis_noi: 120, odorat: 1 },
    skills: {
      discretion: 1,
      discretion_rac: 4,
      dressage: 1,
      equitation: 1,
      escamotage: 1,
      escamotage_rac: 4,
      perception: 1,
    },
    defences: { RD_ferfroid: 2 },
  },
  {
    id: 1051,
    nom_EN: 'Satyr',
    nom_FR: 'Satyre',
    is: { type_base: 'fee', alignement: 'CN', langues: '10,32,', FP_base: 4, conv_allies_nat: 4 },
    abilities: [14, 15, 15, 12, 14, 19],
    body: { nbDVbase: 8, CA_nat: 5, VD_base: 40 },
    attacks: [3607], // horns 1d6
    weapons: [21, 81], // dagger, short bow
    fights: {
      code_attaques: 'arm1_nat1/arm2',
      att_spe_base: '2499,',
      pou_mag_base: '8///v_1126,1096,1100,1130,2488,///1j_2489,2492,',
    },
    has: { dons_base: '1372,1373,204,1316,', possessions_base: '1_21,1_81,' },
    skills: {
      bluff: 8,
      connaissances_nature: 6,
      deguisement: 2,
      diplomatie: 8,
      discretion: 8,
      discretion_rac: 4,
      intimidation: 5,
      perception: 6,
      perception_rac: 4,
      representation_rac: 4,
      representation_vent: 8,
      survie: 5,
    },
    defences: { RD_ferfroid: 5 },
  },
  {
    id: 1052,
    nom_EN: 'Pixie',
    nom_FR: 'Pixie',
    is: { type_base: 'fee', alignement: 'NG', langues: '10,32,', typ_taille: 4, FP_base: 4, conv_allies_nat: 9 },
    abilities: [7, 21, 12, 16, 15, 16],
    body: { nbDVbase: 4, CA_nat: 1, VD_base: 20, VD_vol_base: 60, vol_man_base: 4, ailes: true },
    weapons: [358, 397], // short sword, longbow
    fights: {
      att_spe_base: '2529,2530,',
      pou_mag_base: '8///c_2354,2352,2353,2355,///1j_1096,2525,2526,2527,2524,2528,1043,2531,',
    },
    has: { dons_base: '1372,1316,', possessions_base: '1_358,1_397,' },
    skills: {
      acrobaties: 4,
      bluff: 4,
      connaissances_nature: 4,
      discretion: 4,
      evasion: 4,
      perception: 4,
      psychologie: 4,
      utilisation_dobjets_magiques: 4,
      vol: 4,
    },
    defences: { RD_ferfroid: 10, RM: 15 },
  },
];
