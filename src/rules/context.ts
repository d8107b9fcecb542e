import type { AlliesPer } from '../model/allies-per';
import { asCharacter, asCreature, type Being, isCreature } from '../model/being';
import type { Monstre } from '../model/monstre';
import type { WithFields } from '../model/numbered-fields';
import type { Perso } from '../model/perso';
import type { PouvoirBaz } from '../model/pouvoir-baz';
import type { Ability } from '../model/tables/abilities';
import { type CreatureSlot, creatureSlots } from '../model/tables/creature-slots';
import { Pouvoirs } from '../store/powers';
import { getPouCode, getVarPou } from '../text/active-powers';
import { getValBazChp } from '../text/bazar';
import { findCodeObjPouQuot, getVarUtQuotObj } from '../text/daily-uses';
import { compteNbItePou } from '../text/id-lists';
import { idSet } from './id-sets';
import { Wording } from './wording';

/** The fields that a slot keeps on the character, or on the allies record under the slot's prefix. */
export type SlotField =
  | 'pouvoirs_actives'
  | 'pouvoirs_actives_latents'
  | 'pouvoirs_actives_liId'
  | 'sort_metamorphose'
  | 'creature_metamorphosee'
  | 'utilQuotPou'
  | 'utilQuotPouMag'
  | 'deg_let'
  | 'deg_non_let'
  | 'pv_total'
  | 'pv_temp'
  | 'pv_temp_deg'
  | 'pvAut'
  | 'lieuDeProfa';

/**
 * The creature being computed: which record, in which slot of which character. Every rule gets it as its
 * argument and reads nothing else about who is computed. A plain `Context` may be of either kind; what is for one
 * kind only takes a `Context<Perso>` or a `Context<Monstre>`.
 */
export class Context<Who extends Being = Being> extends Wording {
  /** What the powers in effect give this creature, in the order of its list of powers in effect. */
  active: readonly PouvoirBaz[] = [];
  /** The bonus records of this creature's powers: one a power, never shared with another creature. */
  readonly bonusRecords = new Map<number, PouvoirBaz>();
  /** The powers of which a rule wanted to know whether or how they are in effect: these may reach anything. */
  readonly askedAbout = new Set<number>();

  constructor(
    /** The character, or the slot's creature. */
    readonly record: Who,
    readonly master: Perso,
    readonly allies: AlliesPer | undefined,
    readonly slot: CreatureSlot = creatureSlots[0],
  ) {
    super(master);
  }

  /** The record with the fields that only characters have; undefined for a creature. */
  get character(): Perso | undefined {
    return asCharacter(this.record);
  }

  /** The record with the fields that only creatures have; undefined for a character. */
  get creature(): Monstre | undefined {
    return asCreature(this.record);
  }

  get isCharacter(): boolean {
    return !isCreature(this.record);
  }

  /** Whether the creature has the power, by choice, class, race or any other way. */
  owns(id: number): boolean {
    return idSet(this.record.pouvoirs_du_perso).has(id);
  }

  /** Whether it has the power as its own or from an item: the powers of items are in effect, but never owned. */
  holds(id: number): boolean {
    return this.owns(id) || (this.has(id) && Pouvoirs.getById(id)?.type === 'objet');
  }

  /** Whether the player chose the power. Creatures choose nothing. */
  chose(id: number): boolean {
    return idSet(this.character?.pouvoirs_du_perso_base ?? '').has(id);
  }

  /** Whether the power is in effect now. */
  has(id: number): boolean {
    this.askedAbout.add(id);
    return idSet(this.record.pouvoirs_actifs).has(id);
  }

  /** Whether the power was switched on in play. */
  switchedOn(id: number): boolean {
    this.askedAbout.add(id);
    return idSet(String(this.slotValue('pouvoirs_actives_liId'))).has(id);
  }

  /** How often the creature has a power that adds up. */
  timesOwned(id: number): number {
    return compteNbItePou(this.record.pouvoirs_du_perso, id);
  }

  hasFeat(id: number): boolean {
    return idSet(this.record.dons).has(id);
  }

  slotValue(field: SlotField): string | number {
    const owner: WithFields<`${string}${SlotField}`, string | number> | undefined = this.isCharacter
      ? this.master
      : this.allies;
    return owner?.[`${this.slot.prefix}${field}`] ?? '';
  }

  /** What the player entered when the power was switched on; '' when it is not on. */
  variable(id: number): string {
    this.askedAbout.add(id);
    const code = getPouCode(id, String(this.slotValue('pouvoirs_actives')));
    return code === '' ? '' : String(getVarPou(code, 'var'));
  }

  /** The uses of a power that were spent since the last rest. */
  usesSpent(id: number): number {
    return Number(getVarUtQuotObj(findCodeObjPouQuot(String(this.slotValue('utilQuotPou')), id), 'nbut')) || 0;
  }

  /** None where the player plays without them. */
  get heroPoints(): number {
    return this.character?.PH_opt ? this.character.PH : 0;
  }

  /** A choice of the player kept under a key, as a number; a missing one reads as its default. */
  option(key: string): number {
    return Number(getValBazChp(this.record.option_baz, key)) || 0;
  }

  optionText(key: string): string {
    return String(getValBazChp(this.record.option_baz, key, 'str'));
  }

  /** Character level, or all hit dice of a creature. */
  get level(): number {
    const record: Being = this.record;
    return isCreature(record) ? record.nbDVtot : record.niveau;
  }

  /** Ability modifier of the current score; a creature without the ability has 0. */
  modifier(ability: Ability): number {
    return modCar(this.record[`${ability}_temp`]);
  }

  /** The modifier of the score without temporary changes. */
  permanentModifier(ability: Ability): number {
    return modCar(this.record[`${ability}_perm`]);
  }

  /** The shape taken: the power that gave it and the creature's id, undefined in the creature's own shape. */
  get shape(): { power: number; creature: number } | undefined {
    const power = Number(this.slotValue('sort_metamorphose'));
    const creature = Number(this.slotValue('creature_metamorphosee'));
    return power !== 0 && creature !== 0 ? { power, creature } : undefined;
  }
}

/** The modifier of an ability score; a creature without the ability ("-") has 0. */
export function modCar(score: number | string): number {
  return score === '' ? 0 : Math.floor((Number(score) - 10) / 2) || 0;
}
