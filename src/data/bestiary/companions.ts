import type { CreatureRow } from '../../model/creature-row';
import { animal, stronger, toLarge, toMedium } from './companion-kinds';

/** Animals that a character can have as its companion. */
export const companions: readonly CreatureRow[] = [
  {
    id: 377,
    nom_EN: 'Dolphin',
    nom_FR: 'Dauphin',
    is: { ...animal, type_de_corps: 'poisson' },
    abilities: [12, 15, 13, 2, 12, 6],
    body: { CA_nat: 1, VD_base: 0, VD_nag_base: 80 },
    attacks: [3416], // slam 1d4
    has: { particularites_base: '2409,' },
    grows: { ...stronger, compAniEvo_dext: 2 },
  },
  {
    id: 386,
    nom_EN: 'Wolf',
    nom_FR: 'Loup',
    is: { ...animal, type_de_corps: 'quadrupede_griffes' },
    abilities: [13, 15, 15, 2, 12, 6],
    body: { CA_nat: 2, VD_base: 50 },
    attacks: [3362], // bite 1d6
    fights: { bonus_croc_en_jambe: 4, croc_en_jambe_base: true, croc_en_jambe_code_base: '3362' },
    grows: { ...toLarge, compAniEvo_CAnat: 2 },
    senses: { odorat: 1 },
  },
  {
    id: 401,
    nom_EN: 'Dinosaur, Elasmosaurus',
    nom_FR: 'Élasmosaure',
    is: { ...animal, type_de_corps: 'saurien', nomV_EN: 'Elasmosaurus' },
    abilities: [10, 18, 12, 2, 13, 9],
    body: { CA_nat: 2, VD_base: 20, VD_nag_base: 50 },
    attacks: [3407], // bite 1d8
    fights: { bonus_croc_en_jambe: 4 },
    grows: {
      compAniEvo_force: 8,
      compAniEvo_dext: -2,
      compAniEvo_constit: 4,
      compAniEvo_CAnat: 3,
      compAniEvo_taille: 1,
    },
    senses: { odorat: 1 },
  },
  {
    id: 406,
    nom_EN: 'Roc',
    nom_FR: 'Roc',
    is: { ...animal, type_de_corps: 'avien' },
    abilities: [12, 19, 9, 2, 13, 11],
    body: { CA_nat: 5, VD_base: 20, VD_vol_base: 80, vol_man_base: 3, ailes: true },
    attacks: [3443, 3362], // 2 talons 1d4, bite 1d6
    grows: { ...toLarge, compAniEvo_CAnat: 3 },
  },
  {
    id: 415,
    nom_EN: 'Tiger',
    nom_FR: 'Tigre',
    is: { ...animal, type_de_corps: 'quadrupede_griffes' },
    abilities: [13, 17, 13, 2, 15, 10],
    body: { CA_nat: 1, VD_base: 40 },
    attacks: [3362, 3371], // bite 1d6, 2 claws 1d4
    fights: { bonus_croc_en_jambe: 4, pattes_arrieres_base: true, pattes_arrieres_code_base: '3371' },
    grows: { ...toLarge, compAniEvo_CAnat: 2 },
    senses: { odorat: 1 },
  },
  {
    id: 417,
    nom_EN: 'Leopard',
    nom_FR: 'Léopard',
    is: { ...animal, type_de_corps: 'quadrupede_griffes', typ_taille: 4 },
    abilities: [12, 21, 13, 2, 12, 6],
    body: { CA_nat: 1, VD_base: 50 },
    attacks: [3361, 3651], // bite 1d4, 2 claws 1d2
    fights: { bonus_croc_en_jambe: 4, croc_en_jambe_base: true, croc_en_jambe_code_base: '3361' },
    grows: toMedium,
    senses: { odorat: 1 },
  },
];
