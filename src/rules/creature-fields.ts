import type { Perso } from '../model/perso';
import type { BonusField } from '../model/pouvoir-baz';

/** How much a creature regenerates, by what stops it. */
export type Regeneration = Extract<BonusField, `regeneration_${string}`>;

/** What only creatures have. Besides, a creature answers to the names of a character's fields. */
export interface CreatureFields extends Record<Regeneration, number> {
  id: number;
  nom_EN: string;
  nom_FR: string;
  /** Challenge rating: what tells a creature from a character. */
  FP: number | '';
  /** The same as the bestiary gives it. */
  FP_base: number;
  /** Natural armour and deflection. */
  CA_nat: number;
  CA_parade: number;
  race_FR: string;
  race_FR_base: string;
  type_base: string;
  /** Subtypes by key: "__geant:true__". */
  sous_types_base: string;
  /** The kinds of shaman that can take this form: "felin,". */
  type_chamane: string;
  /** Hit dice by race, with classes, and at first. */
  nbDV: number;
  nbDVtot: number;
  nbDVbase: number;
  /** Classes and levels: "43_5/0_0/0_0/0_0/0_0"; the second one counts while the first is empty. */
  niveaux_de_classe: string;
  niveaux_de_classe_base: string;
  /** Casts spells as a member of this class of this level: "4_7". */
  niv_eq_sorts_cla1: string;
  niv_eq_sorts_cla2: string;
  /** Senses by key: "__vis_noi_base:60__". */
  sens_base: string;
  /** The companion or mount level at which it grows. */
  compagnon_animal_niv_evo: number;
  /** How well it flies, and its feats, as the bestiary gives them. */
  vol_man_base: number;
  dons_base: string;
  dragon_veritable: boolean;
  dragon_vet_cat_age: number;
}

/** The creature's own fields; undefined for a character. */
export function creatureFields(record: Perso | undefined): CreatureFields | undefined {
  const creature = record as unknown as CreatureFields | undefined;
  return creature === undefined || creature.FP === undefined || creature.FP === '' ? undefined : creature;
}

export function isCreature(record: Perso | undefined): boolean {
  return creatureFields(record) !== undefined;
}
