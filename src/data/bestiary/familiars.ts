/*
 * Lists nine small animals as creature rows, each built from a few shared constants and its own
 * figures. The constants hold what goes with a size: one pair for size 3, used by seven rows, and
 * one for size 2, used by the bat and the toad. A row spreads them first and then adds its own
 * keys, so whatever it writes after the spread wins. Nothing is computed later: the rows are
 * complete once the module has loaded.
 */
import type { CreatureRow } from '../../model/creature-row';

/**
 * Body shape is left out because it differs from row to row; each row that has one adds
 * `type_de_corps` itself. The same goes for `FP_base`, which the hawk and the owl don't set.
 */
const tiny = { type_base: 'animal', familier: true, typ_taille: 3 };
/**
 * The size must come after the spread, or the 3 from `tiny` would replace the 2.
 */
const diminutive = { ...tiny, typ_taille: 2 };

/**
 * Goes with `tiny`: a row that takes one should take the other, as nothing ties size and space
 * together. Speeds stay in the rows, and the cat, which sets none, uses this object as it is.
 */
const tinyBody = { espace_base: 2.5, allonge_base: 0 };
/**
 * The counterpart for `diminutive`. Only the space differs, 1 instead of 2.5; the reach is 0 in
 * both.
 */
const diminutiveBody = { espace_base: 1, allonge_base: 0 };

/** Small animals that a character can have as its familiar. */
export const familiars: readonly CreatureRow[] = [
  {
    id: 420,
    nom_EN: 'Hawk',
    nom_FR: 'Faucon',
    is: { ...tiny, type_de_corps: 'avien' },
    abilities: [6, 17, 11, 2, 14, 7],
    body: { ...tinyBody, VD_base: 10, VD_vol_base: 60, vol_man_base: 3, ailes: true },
    attacks: [3459], // 2 talons 1d4
    has: { dons_base: '1316,' },
    skills: { perception: 1, perception_rac: 8 },
  },
  {
    id: 422,
    nom_EN: 'Owl',
    nom_FR: 'Chouette',
    is: { ...tiny, type_de_corps: 'avien' },
    abilities: [6, 17, 11, 2, 15, 6],
    body: { ...tinyBody, VD_base: 10, VD_vol_base: 60, vol_man_base: 3, ailes: true },
    attacks: [3459], // 2 talons 1d4
    has: { dons_base: '1316,' },
    skills: { discretion_rac: 4, perception: 1, perception_rac: 4 },
  },
  {
    id: 437,
    nom_EN: 'Weasel',
    nom_FR: 'Belette',
    is: { ...tiny, type_de_corps: 'quadrupede_griffes', FP_base: 0.5 },
    abilities: [3, 15, 10, 2, 12, 5],
    body: { ...tinyBody, CA_nat: 1, VD_base: 20, VD_esc_base: 20 },
    attacks: [3360], // bite 1d3
    fights: { bonus_croc_en_jambe: 4, att_spe_base: '3600,' },
    has: { dons_base: '1316,' },
    senses: { odorat: 1 },
    skills: { acrobaties_rac: 8, discretion_rac: 4, evasion: 1 },
  },
  {
    id: 438,
    nom_EN: 'Cat',
    nom_FR: 'Chat',
    is: { ...tiny, type_de_corps: 'quadrupede_griffes', type_chamane: 'felin,', FP_base: 0.25 },
    abilities: [3, 15, 8, 2, 12, 7],
    body: tinyBody,
    attacks: [3369, 3360], // 2 claws 1d2, bite 1d3
    fights: { bonus_croc_en_jambe: 4 },
    has: { dons_base: '1316,' },
    senses: { odorat: 1 },
    skills: { discretion_rac: 4, escalade_rac: 4, perception: 1 },
  },
  {
    id: 439,
    nom_EN: 'Bat',
    nom_FR: 'Chauve-souris',
    is: { ...diminutive, type_de_corps: 'vermineux', FP_base: 0.125 },
    abilities: [1, 15, 6, 2, 14, 5],
    body: { ...diminutiveBody, VD_base: 5, VD_vol_base: 40, vol_man_base: 4 },
    attacks: [3404], // bite 1d3
    has: { dons_base: '1316,' },
    senses: { per_av: 20 },
    skills: { perception_rac: 4, vol: 1 },
  },
  {
    id: 440,
    nom_EN: 'Raven',
    nom_FR: 'Corbeau',
    is: { ...tiny, type_de_corps: 'avien', FP_base: 0.167 },
    abilities: [2, 15, 8, 2, 15, 7],
    body: { ...tinyBody, VD_base: 10, VD_vol_base: 40, vol_man_base: 3 },
    attacks: [3360], // bite 1d3
    has: { dons_base: '1316,204,', dons_bonus: '204,' },
    skills: { perception: 1 },
  },
  {
    id: 441,
    nom_EN: 'Toad',
    nom_FR: 'Crapaud',
    is: { ...diminutive, type_de_corps: 'quadrupede_plat', FP_base: 0.125 },
    abilities: [1, 12, 6, 1, 15, 4],
    body: { ...diminutiveBody, VD_base: 5 },
    fights: { bonus_croc_en_jambe: 4 },
    has: { dons_base: '204,' },
    senses: { odorat: 1 },
    skills: { discretion: 1, discretion_rac: 4 },
  },
  {
    id: 442,
    nom_EN: 'Lizard',
    nom_FR: 'Lézard',
    is: { ...tiny, type_de_corps: 'saurien', type_chamane: 'reptile,', FP_base: 0.167 },
    abilities: [3, 15, 8, 1, 12, 2],
    body: { ...tinyBody, VD_base: 20, VD_esc_base: 20 },
    attacks: [3405], // bite 1d4
    fights: { bonus_croc_en_jambe: 4 },
    has: { dons_base: '1316,' },
    skills: { acrobaties_rac: 8, discretion: 1 },
  },
  {
    id: 443,
    nom_EN: 'Monkey',
    nom_FR: 'Singe',
    is: { ...tiny, FP_base: 0.25 },
    abilities: [3, 15, 10, 2, 12, 5],
    body: { ...tinyBody, VD_esc_base: 30 },
    attacks: [3360], // bite 1d3
    has: { dons_base: '1316,' },
    skills: { acrobaties_rac: 8, perception: 1 },
  },
];
