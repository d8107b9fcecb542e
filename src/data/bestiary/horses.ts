/*
 * Builds seven horses and ponies from shared parts: kind, body, abilities and training. The
 * trained and untrained forms of an animal use the same scores and attacks, and differ mainly in
 * what they spread at the end, `common` or `docile`.
 */
import type { CreatureRow } from '../../model/creature-row';

/**
 * Ponies use this directly and so set no size; `horse` adds size 6.
 */
const ridden = { type_base: 'animal', type_de_corps: 'quadrupede_sabots', monture: true };
const horse = { ...ridden, typ_taille: 6 };
const trained = { generique: false };

const horseBody = { nbDVbase: 2, VD_base: 50, espace_base: 10, taille_ft: 5, poids_lbs: 1500 };
/**
 * Sets no `espace_base`, unlike the horses, but carries a load factor of its own.
 */
const ponyBody = { nbDVbase: 2, VD_base: 40, taille_ft: 4, poids_lbs: 600, coef_ch_transportee: 1.333 };

/**
 * Shared by the trained and the untrained row, so a change here reaches both.
 */
const light = [16, 14, 17, 2, 13, 7] as const;
const heavy = [20, 18, 21, 2, 17, 11] as const;
const heavyPony = [17, 17, 18, 2, 15, 8] as const;

/**
 * Spread last in a row, so it would replace any `fights`, `has`, `senses` or `skills` written
 * above it. `docile` spreads `common.has` again to keep the feats.
 */
const common = {
  fights: { bonus_croc_en_jambe: 4 },
  has: { dons_base: '1370,1366,' },
  senses: { odorat: 1 },
  skills: { perception: 2 },
};
/** Not trained for battle. */
const docile = { ...common, has: { ...common.has, particularites_base: '2425,' } };

/**
 * Heavy animals add `CA_nat: 2` to the shared body. The light trained pony has no untrained twin
 * here.
 */
export const horses: readonly CreatureRow[] = [
  {
    id: 32,
    nom_EN: 'Horse, Light',
    nom_FR: 'Cheval',
    is: { ...horse, nomV_EN: 'Light Horse', conv_allies_nat: 2 },
    abilities: light,
    body: horseBody,
    attacks: [3489], // 2 hooves 1d4
    ...docile,
  },
  {
    id: 33,
    nom_EN: 'Horse, Heavy',
    nom_FR: 'Cheval lourd',
    is: { ...horse, nomV_EN: 'Heavy Horse', FP_base: 2 },
    abilities: heavy,
    body: { ...horseBody, CA_nat: 2 },
    attacks: [3471, 3480], // bite 1d4, 2 hooves 1d6
    ...docile,
  },
  {
    id: 34,
    nom_EN: 'Horse, Light (trained)',
    nom_FR: 'Cheval (entrainé)',
    is: { ...horse, ...trained, nomV_EN: 'Light Horse  (trained)' },
    abilities: light,
    body: horseBody,
    attacks: [3489], // 2 hooves 1d4
    ...common,
  },
  {
    id: 35,
    nom_EN: 'Horse, Heavy (trained)',
    nom_FR: 'Cheval lourd (entrainé)',
    is: { ...horse, ...trained, nomV_EN: 'Heavy Horse (trained)', FP_base: 2 },
    abilities: heavy,
    body: { ...horseBody, CA_nat: 2 },
    attacks: [3471, 3480], // bite 1d4, 2 hooves 1d6
    ...common,
  },
  {
    id: 36,
    nom_EN: 'Pony, Heavy',
    nom_FR: 'Poney lourd',
    is: { ...ridden, nomV_EN: 'Heavy Pony' },
    abilities: heavyPony,
    body: { ...ponyBody, CA_nat: 2 },
    attacks: [3488], // 2 hooves 1d3
    ...docile,
  },
  {
    id: 37,
    nom_EN: 'Pony (trained)',
    nom_FR: 'Poney (entrainé)',
    is: { ...ridden, ...trained, FP_base: 0.5 },
    abilities: [13, 13, 14, 2, 11, 4],
    body: ponyBody,
    attacks: [3488], // 2 hooves 1d3
    ...common,
  },
  {
    id: 38,
    nom_EN: 'Pony, Heavy (trained)',
    nom_FR: 'Poney lourd (entrainé)',
    is: { ...ridden, ...trained, nomV_EN: 'Heavy Pony (trained)' },
    abilities: heavyPony,
    body: { ...ponyBody, CA_nat: 2 },
    attacks: [3488], // 2 hooves 1d3
    ...common,
  },
];
