import type { CreatureRow } from '../../model/creature-row';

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
];
