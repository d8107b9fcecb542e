/*
 * Describes four plant creatures as rows of statistics for the bestiary index to gather. Most of a
 * row is fixed data with numbered references to attacks, weapons and feats. Three of the four also
 * spread a remark on Stealth into `has`, built by a shared helper from a bonus and a place named
 * in English and French.
 */
import type { CreatureRow } from '../../model/creature-row';
import { stealthy } from './remarks';

/**
 * The remark and the skill numbers are kept apart: the vegepygmy has 4 in `discretion_rac`, while
 * `stealthy(8, ...)` only yields the text 'Stealth - +8 in vegetation'. Changing one leaves the
 * other as it was. The spread sets `txtComp_FRi` and `txtComp_ENi`, so a second remark in the same
 * `has` would replace the first. The shambling mound's grab code 3526 repeats its slam, and the
 * vegepygmy's longspear 350 is both a weapon and a possession; keep such pairs equal.
 */
export const plants: readonly CreatureRow[] = [
  {
    id: 1058,
    nom_EN: 'Vegepygmy',
    nom_FR: 'Végépygmée',
    is: { type_base: 'plante', langues: '36,37,', ne_sait_pas_parler: true, typ_taille: 4, FP_base: 0.5 },
    abilities: [11, 14, 12, 8, 11, 11],
    body: { CA_nat: 3 },
    attacks: [3379], // 2 claws 1d4
    weapons: [350], // longspear
    has: { dons_base: '204,', possessions_base: '1_350,', ...stealthy(8, 'in vegetation', 'dans la végétation') },
    senses: { vis_noi: 60 },
    skills: { discretion_rac: 4, perception: 1 },
    defences: { res_elec: 99, RD_tranchant: 5, RD_contondant: 5 },
  },
  {
    id: 1059,
    nom_EN: 'Violet Fungus',
    nom_FR: 'Fongoïde violet',
    is: { type_base: 'plante', type_de_corps: 'sans', FP_base: 3 },
    abilities: [12, 8, 16, 0, 11, 9],
    body: { nbDVbase: 4, CA_nat: 6, VD_base: 10, allonge_base: 10 },
    attacks: [3861], // 4 tentacles 1d4
    fights: { att_spe_base: '2840,' },
  },
  {
    id: 1060,
    nom_EN: 'Shambling Mound',
    nom_FR: 'Tertre errant',
    is: {
      type_base: 'plante',
      type_de_corps: 'sans',
      langues: '10,32,',
      ne_sait_pas_parler: true,
      typ_taille: 6,
      FP_base: 6,
    },
    abilities: [21, 10, 17, 7, 10, 9],
    body: { nbDVbase: 9, CA_nat: 10, VD_base: 20, VD_nag_base: 20, espace_base: 10, allonge_base: 10 },
    attacks: [3526], // 2 slams 2d6
    fights: {
      bonus_BMO_lutte: 4,
      etreinte_base: true,
      etreinte_code_base: '3526',
      constriction_base: true,
      constriction_code_base: '2d6/1.5',
    },
    has: {
      dons_base: '1318,1513,1481,1317,2413,',
      particularites_base: '9528,',
      ...stealthy(8, 'in swamps or forests', 'dans les marais et les forêts'),
    },
    senses: { vis_noi: 60 },
    skills: { discretion: 5, discretion_rac: 4, perception: 4, perception_rac: 4 },
    defences: { res_elec: 99, res_feu: 10 },
  },
  {
    id: 1061,
    nom_EN: 'Treant',
    nom_FR: 'Sylvanien',
    is: { type_base: 'plante', alignement: 'NG', langues: '10,32,35,', typ_taille: 7, FP_base: 8 },
    abilities: [29, 8, 21, 12, 16, 13],
    body: { nbDVbase: 12, CA_nat: 14, espace_base: 15, allonge_base: 15 },
    attacks: [3554, 4731], // 2 slams 2d6, rock 2d6
    fights: {
      code_attaques: 'nat1/nat2',
      pietinement_base: true,
      pietinement_code_base: '2d6',
      lancer_de_rochers_base: 180,
    },
    has: {
      dons_base: '1509,2444,1322,1513,1317,2413,',
      particularites_base: '9529,9530,9531,',
      ...stealthy(16, 'in forests', 'en forêt'),
    },
    skills: { connaissances_nature: 8, diplomatie: 8, intimidation: 8, perception: 4, psychologie: 4 },
    defences: { vul_feu: true, RD_tranchant: 10 },
  },
];
