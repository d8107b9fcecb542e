/*
 * Holds the game statistics of four monstrous humanoids as plain rows, which the bestiary index
 * gathers with those of the other families. A row carries its names and id at the top and groups
 * the rest by theme, from body and attacks to skills and defences. Attacks, weapons, feats and
 * special traits are references by number to records kept elsewhere. The one computed part is the
 * gargoyle's remark on Stealth, which a shared helper writes in both languages.
 */
import type { CreatureRow } from '../../model/creature-row';
import { stealthy } from './remarks';

/**
 * Some numbers stand in several fields of a row and must change together. The minotaur's greataxe
 * 4963 is in `weapons` and in `possessions_base`, and its gore 4920 is in `attacks` and opens the
 * code of its powerful charge. The saurian's 4976 and 4977 are possessions and also the armour and
 * shield named in `obj_eq_base`. One entry of `attacks` can stand for several blows, as 4918 does
 * for four claws. The gargoyle's +4 among stones is text only; `discretion_rac` holds a separate
 * 2.
 */
export const monstrousHumanoids: readonly CreatureRow[] = [
  {
    id: 1072,
    nom_EN: 'Charda',
    nom_FR: 'Charda',
    is: { type_base: 'humanoide monstrueux', alignement: 'CN', langues: '3,36,', typ_taille: 4, FP_base: 7 },
    subtypes: 'aquatique',
    abilities: [16, 15, 19, 11, 12, 8],
    body: { nbDVbase: 9, CA_nat: 7, VD_base: 20, VD_nag_base: 60 },
    attacks: [3406, 4918], // bite 1d6, 4 claws 1d4
    fights: { att_spe_base: '9535,' },
    has: {
      dons_base: '1377,1320,1382,1481,1317,2411,',
      particularites_base: '8034,8036,',
      amphibie_base: true,
      ferocite_base: true,
    },
    senses: { vis_noi: 120 },
    skills: { connaissances_religion: 4, intimidation: 4, natation: 4, perception: 9 },
    defences: { res_froid: 99, imm_poison: true },
  },
  {
    id: 1073,
    nom_EN: 'Gargoyle',
    nom_FR: 'Gargouille',
    is: { type_base: 'humanoide monstrueux', alignement: 'CE', langues: '10,34,', FP_base: 4 },
    subtypes: 'terre',
    abilities: [15, 14, 16, 6, 11, 7],
    body: { nbDVbase: 5, CA_nat: 4, VD_base: 40, VD_vol_base: 60, vol_man_base: 3, ailes: true },
    attacks: [3380, 3398, 4919], // 2 claws 1d6, bite 1d4, gore 1d4
    has: {
      dons_base: '2334,1489,249,',
      immobilite_base: true,
      ...stealthy(4, 'in stony environs', 'parmi les pierres'),
    },
    skills: { discretion: 4, discretion_rac: 2, perception: 2, vol: 4 },
    defences: { RD_magie: 10 },
  },
  {
    id: 1074,
    nom_EN: 'Minotaur',
    nom_FR: 'Minotaure',
    is: { type_base: 'humanoide monstrueux', alignement: 'CE', langues: '19,', typ_taille: 6, FP_base: 4 },
    abilities: [19, 10, 15, 7, 10, 8],
    body: { nbDVbase: 6, CA_nat: 5, espace_base: 10, allonge_base: 10 },
    attacks: [4920], // gore 1d6
    weapons: [4963], // greataxe
    fights: { code_attaques: 'arm1_nat1/nat1', charge_puissante_base: true, charge_puissante_code_base: '4920_2_1.5' },
    has: { dons_base: '1510,1320,1317,', particularites_base: '4885,', possessions_base: '1_4963,' },
    skills: { intimidation: 3, perception: 3, perception_rac: 4, survie_rac: 4 },
  },
  {
    id: 1075,
    nom_EN: 'Saurian',
    nom_FR: 'Saurien',
    is: { type_base: 'humanoide monstrueux', langues: '10,25,32,', typ_taille: 7, FP_base: 16 },
    abilities: [28, 18, 23, 16, 25, 21],
    body: { nbDVbase: 21, CA_nat: 11, VD_base: 40, espace_base: 15, allonge_base: 15 },
    attacks: [3364, 3373], // bite 2d6, 2 claws 1d8
    weapons: [4975], // +1 returning shortspear
    fights: {
      code_attaques: 'arm1_nat1/nat1_nat2/arm1d',
      att_spe_base: '7496,',
      pou_mag_base: '16///c_1077,2670,2335,///3j_2941,///1j_2497,2654,3050,3184,',
    },
    has: {
      dons_base: '1344,1371,1372,1370,1510,2441,768,1489,1459,1387,863,',
      particularites_base: '9536,',
      possessions_base: '1_4975,1_4976,1_4977,',
      obj_eq_base: '__objets_equipes_armure_base:4976__objets_equipes_bouclier_base:4977__',
    },
    senses: { odorat: 1 },
    skills: {
      artisanat_armes: 21,
      connaissances_geographie: 21,
      connaissances_nature: 21,
      intimidation: 21,
      perception: 21,
    },
    defences: { res_feu: 20 },
  },
];
