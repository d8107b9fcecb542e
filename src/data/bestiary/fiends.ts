import type { CreatureRow } from '../../model/creature-row';

/** Called by the spells that summon monsters. */
export const fiends: readonly CreatureRow[] = [
  {
    id: 196,
    nom_EN: 'Devil, Lemure',
    nom_FR: 'Lémure (diable)',
    is: {
      type_base: 'exterieur',
      alignement: 'LE',
      conv_monstres: 2,
      race_EN_base: 'Lemure',
      race_FR_base: 'Lémure',
      nomV_EN: 'Lemure',
      nomV_FR: 'Lémure',
    },
    subtypes: 'diable extraplanaire loi mal',
    abilities: [11, 10, 12, 0, 11, 5],
    body: { nbDVbase: 2, JS_change_hum_ext: true, JS_change_fav_Vol: 1, CA_nat: 4, VD_base: 20 },
    attacks: [3371], // 2 claws 1d4
    senses: { vis_ten: 1 },
    defences: {
      res_acide: 10,
      res_feu: 99,
      res_froid: 10,
      imm_effets_mentaux: true,
      imm_poison: true,
      RD_arg: 5,
      RD_bien: 5,
    },
  },
  {
    id: 227,
    nom_EN: 'Demon, Dretch',
    nom_FR: 'Dretch',
    is: {
      type_base: 'exterieur',
      alignement: 'CE',
      langues: '2,',
      typ_taille: 4,
      FP_base: 2,
      conv_monstres: 3,
      race_EN_base: 'Dretch',
      race_FR_base: 'Dretch',
      nomV_EN: 'Dretch',
    },
    subtypes: 'chaos demon extraplanaire mal',
    abilities: [12, 10, 14, 5, 11, 11],
    body: { nbDVbase: 2, JS_change_hum_ext: true, JS_change_fav_Ref: 1, CA_nat: 3, VD_base: 20 },
    attacks: [3379, 3361], // 2 claws 1d4, bite 1d4
    fights: {
      pou_mag_base: '2///1j_1159,2477,', // cause fear, stinking cloud
      convocation_base: true,
      convocation_code_base: '2///1j_1_1:227:35',
    },
    has: { dons_base: '1486,' },
    senses: { telepathie: 100 },
    skills: { discretion: 2, evasion: 2, perception: 2 },
    defences: { res_acide: 10, res_elec: 99, res_feu: 10, res_froid: 10, imm_poison: true, RD_bien: 5, RD_ferfroid: 5 },
  },
];
