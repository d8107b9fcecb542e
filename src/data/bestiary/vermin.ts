/*
 * Gives the statistics of giant vermin, both for the bestiary index and as the base from which
 * variants.ts makes celestial and fiendish forms.
 */
import type { CreatureRow } from '../../model/creature-row';

/**
 * variants.ts finds these rows by `id` and throws while loading if one it lists is gone: 23 is the
 * base of 175 and 186. Its copies are shallow and share `body` and `attacks` with the row here.
 * Poison and grab codes open with the attack that delivers them, so the ant's '3561_75_C_0' goes
 * with its sting and '3362' with its bite.
 */
export const vermin: readonly CreatureRow[] = [
  {
    id: 23,
    nom_EN: 'Spider, Giant (web-spinning)',
    nom_FR: 'Araignée géante (tisserande)',
    is: {
      type_base: 'vermine',
      type_de_corps: 'vermineux',
      nomV_EN: 'Giant Spider (web-spinning)',
      conv_allies_nat: 2,
    },
    abilities: [11, 17, 12, 0, 10, 2],
    body: { nbDVbase: 3, CA_nat: 1, VD_esc_base: 30 },
    attacks: [3362], // bite 1d6
    fights: { bonus_croc_en_jambe: 12, poison_base: true, poison_code_base: '3362_39_C_2', toile_base: true },
    has: {
      txtComp_FRi: 'Perception - +4 sur une toile ; Discretion - +4 sur une toile',
      txtComp_ENi: 'Perception - +4 in webs ; Stealth - +4 in webs',
    },
    senses: { per_vib: 60 },
    skills: { discretion_rac: 4, escalade_rac: 8, perception_rac: 4 },
  },
  {
    id: 64,
    nom_EN: 'Ant, Giant, Soldier',
    nom_FR: 'Fourmi géante, soldat',
    is: {
      type_base: 'vermine',
      type_de_corps: 'vermineux',
      FP_base: 2,
      conv_allies_nat: 3,
      nomV_EN: 'Giant Ant, Soldier',
    },
    abilities: [14, 10, 17, 0, 13, 11],
    body: { nbDVbase: 2, CA_nat: 5, VD_base: 50, VD_esc_base: 20 },
    attacks: [3362, 3561], // bite 1d6, sting 1d4
    fights: {
      bonus_BMO_lutte: 4,
      bonus_croc_en_jambe: 8,
      etreinte_base: true,
      etreinte_code_base: '3362',
      poison_base: true,
      poison_code_base: '3561_75_C_0',
    },
    has: { dons_bonus: '1486,' },
    senses: { odorat: 1 },
    skills: { perception_rac: 4, survie_rac: 4 },
  },
];
