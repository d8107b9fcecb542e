/*
 * Lists the statistics of four oozes as constant rows that the bestiary index offers along with
 * the other families. Nothing is computed here: a row is read as it stands, and its attacks and
 * special abilities point by number to records elsewhere. The rows share the type 'vase', a body
 * type of 'sans' and the same bonus against being tripped.
 */
import type { CreatureRow } from '../../model/creature-row';

/**
 * The fourth of the `abilities` is Intelligence, written as 0 for these mindless creatures so that
 * the scores after it keep their places. Codes for grabs and diseases name the attack that
 * delivers them: the giant amoeba's 3415 is its slam, and the boilborn's '3414_12_C_0' opens with
 * its own. A new attack number must be carried into them too. The boilborn's reach of 0 is a
 * stated value, not the same as leaving the field out.
 */
export const oozes: readonly CreatureRow[] = [
  {
    id: 1062,
    nom_EN: 'Boilborn',
    nom_FR: 'Né-du-furoncle',
    is: { type_base: 'vase', type_de_corps: 'sans', typ_taille: 3 },
    abilities: [12, 1, 17, 0, 2, 1],
    body: { nbDVbase: 2, VD_base: 10, VD_esc_base: 10, VD_nag_base: 10, espace_base: 2.5, allonge_base: 0 },
    attacks: [3414], // slam 1d2
    fights: { bonus_croc_en_jambe: 99, att_spe_base: '9534,', maladie_base: true, maladie_code_base: '3414_12_C_0' },
    senses: { vis_av: 30 },
    defences: { res_acide: 10 },
  },
  {
    id: 1063,
    nom_EN: 'Amoeba, Giant',
    nom_FR: 'Amibe géante',
    is: { type_base: 'vase', type_de_corps: 'sans', typ_taille: 4, nomV_EN: 'Giant Amoeba' },
    subtypes: 'aquatique',
    abilities: [12, 1, 16, 0, 1, 1],
    body: { nbDVbase: 2, VD_base: 10, VD_esc_base: 10, VD_nag_base: 20 },
    attacks: [3415], // slam 1d3
    fights: {
      bonus_BMO_lutte: 4,
      bonus_croc_en_jambe: 99,
      att_spe_base: '9533,',
      etreinte_base: true,
      etreinte_code_base: '3415',
      constriction_base: true,
      constriction_code_base: '1d3/1',
    },
    has: { amphibie_base: true },
    senses: { vis_av: 30 },
  },
  {
    id: 1064,
    nom_EN: 'Gray Ooze',
    nom_FR: 'Vase grise',
    is: { type_base: 'vase', type_de_corps: 'sans', FP_base: 4 },
    abilities: [16, 1, 26, 0, 1, 1],
    body: { nbDVbase: 4, VD_base: 10 },
    attacks: [3425], // slam 1d6
    fights: {
      bonus_BMO_lutte: 4,
      bonus_croc_en_jambe: 99,
      att_spe_base: '7270,',
      etreinte_base: true,
      etreinte_code_base: '3425',
      constriction_base: true,
      constriction_code_base: '1d6/0.5_ and 1d6 acid',
    },
    has: { particularites_base: '9532,' },
    senses: { vis_av: 60 },
    defences: { res_froid: 99, res_feu: 99 },
  },
  {
    id: 1065,
    nom_EN: 'Gelatinous Cube',
    nom_FR: 'Cube gélatineux',
    is: { type_base: 'vase', type_de_corps: 'sans', typ_taille: 6, FP_base: 3 },
    abilities: [10, 1, 26, 0, 1, 1],
    body: { nbDVbase: 4, VD_base: 15, espace_base: 10 },
    attacks: [3417], // slam 1d6
    fights: { bonus_croc_en_jambe: 99, att_spe_base: '4529,4530,' },
    has: { particularites_base: '9532,' },
    senses: { vis_av: 60 },
    defences: { res_elec: 99 },
  },
];
