import type { EquipmentSlot } from '../../model/tables/equipment-slots';
import { getValBazChp } from '../../text/bazar';

/** What the bestiary states of a creature's statistics. A character's record has none of it. */
export interface BestiaryValues {
  id: number;
  /** Speeds in feet. */
  VD_base: number;
  VD_vol_base: number;
  VD_esc_base: number;
  VD_nag_base: number;
  VD_cre_base: number;
  /** False for one that flies without wings. */
  ailes: boolean;
  /** Jet: the distance in feet. */
  propulsion: number;
  /** Hit dice by race. */
  nbDV: number;
  /** Saves of its hit dice that are chosen instead of those of its type. */
  JS_change_hum_ext: boolean;
  JS_change_fav_Ref: number;
  JS_change_fav_Vig: number;
  JS_change_fav_Vol: number;
  /** Armour class: natural, deflection, profane. */
  CA_nat: number;
  CA_parade: number;
  CA_malfaisance: number;
  /** Its own bonuses to grapple and against being tripped. */
  bonus_BMO_lutte: number;
  bonus_croc_en_jambe: number;
  /** How many times the usual load it carries. */
  coef_ch_transportee: number;
  /** What it wears: "__objets_equipes_armure_base:1705__". */
  obj_eq_base: string;
  /** What it has with it, as item entries. */
  possessions: string;
  /** Its subtypes: "__elementaire:true__". */
  sous_types: string;
  /** Its own resistances, and whether "and" or "or" joins what overcomes its damage reduction. */
  resImm_base: string;
}

export function bestiaryValues(record: object | undefined): Partial<BestiaryValues> {
  return record ?? {};
}

/** What a creature wears by itself in an equipment slot. */
export function bestiaryItem(record: object | undefined, slot: EquipmentSlot): number {
  return getValBazChp(bestiaryValues(record).obj_eq_base ?? '', `objets_equipes_${slot}_base`, 'obj');
}
