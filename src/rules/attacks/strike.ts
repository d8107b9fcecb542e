import type { Arme } from '../../model/arme';
import type { classIds } from '../../model/ids/classes';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import type { Objet } from '../../model/objet';
import type { AttackCode, AttackWeapon, WeaponPowers } from '../../text/attack-code';
import type { Context } from '../context';
import { eidolonSize } from '../creatures/base-creature';
import { singular } from '../creatures/natural-attack-kinds';
import { formInEffect } from '../forms/shape';
import { possessedBody } from '../forms/shape-spells';
import { ownSize } from '../forms/size';
import { itemFor } from '../items/computed-items';
import { levelIn } from '../levels/level-in';
import { calcVarPou } from '../tables/variables';
import { isSingle, modes, modesInEffect, withoutFullAttack } from './combat-modes';
import { laid, powersAtWork, spellsOnHeld, weaponOfButton } from './laid-powers';
import { isImprovised, weaponUsed } from './weapon-used';

/** Natural attacks of one weapon that a spell enhances together. */
export interface NaturalGroup {
  count: number;
  enhancement: number;
  /** Of one weapon, the best group comes first. */
  isFirst: boolean;
}

const LONGSWORD_ITEM = 58;

/** Feats that let weapons both pierce and slash. */
const thrustingFeats = [
  [powerIds.dervishDance, [weaponIds.scimitar, weaponIds.flameBlade]],
  [powerIds.aldoriDuelingMastery, [weaponIds.duelingSword]],
] as const;

/**
 * One weapon of an attack in the hands of its wielder: everything that the rules about damage, bonuses and effects ask
 * for. What a rule works out from it stands in a file of its own.
 */
export class Strike {
  readonly item: Objet;
  /** The kind of weapon, as its dice and groups go. */
  readonly weapon: Arme;
  readonly ammunition: Objet | undefined;
  /** Fists are weapons, however untrained. */
  readonly isNatural: boolean;
  readonly isRanged: boolean;
  readonly isThrown: boolean;
  /** Whether it is one attack alone, with nothing that belongs to a full attack. */
  readonly isSingle: boolean;
  /** Where magic does not work. */
  readonly isDispelled: boolean;
  private readonly powers: WeaponPowers;
  private readonly modes: ReadonlySet<number>;

  private constructor(
    readonly c: Context,
    readonly attack: AttackCode,
    /** 1 for the first weapon of the attack. */
    readonly place: number,
    readonly entry: AttackWeapon,
    item: Objet,
    weapon: Arme,
    private readonly group: NaturalGroup | undefined,
  ) {
    this.isDispelled = c.has(powerIds.antimagicField);
    const inEffect = modesInEffect(c, attack.modes, this.isDispelled);
    this.isSingle = isSingle(c, inEffect, weapon);
    this.modes = this.isSingle ? withoutFullAttack(inEffect) : inEffect;
    const laidOn = weapon.nat || weapon.sort ? entry.powers : new Map([...spellsOnHeld(c), ...entry.powers]);
    this.powers = powersAtWork(laidOn, { item: item.id, weapon: weapon.id, isDispelled: this.isDispelled });
    const [button] = [...this.powers.keys()].filter((power) => power in weaponOfButton);
    const isRod = item.id === itemIds.rodOfLordlyMight && button !== undefined;
    this.item = (isRod && itemFor(c, weaponOfButton[button])) || item;
    this.weapon = (isRod && weaponUsed(c, this.item)) || weapon;
    this.ammunition = entry.ammunition ? itemFor(c, entry.ammunition) : undefined;
    this.isNatural = weapon.nat && weapon.id !== weaponIds.unarmedStrike;
    const isHurled = this.uses(modes.handOfTheApprentice) || this.uses(modes.handOfTheAcolyte);
    // Spirits strike for themselves, also beside a bow, as do fists and teeth.
    const isOfMelee = item.id === itemIds.spiritTotem || (weapon.nat && !weapon.distance_uniquement);
    this.isRanged = (attack.ranged && !isOfMelee) || isHurled;
    this.isThrown = this.item.tir || isHurled;
  }

  /** Undefined for an item that is no weapon. */
  static of(c: Context, attack: AttackCode, place: number, group?: NaturalGroup): Strike | undefined {
    const entry = attack.weapons[place - 1];
    const item = itemFor(c, entry.item) ?? itemFor(c, LONGSWORD_ITEM);
    const weapon = item && weaponUsed(c, item);
    return weapon && new Strike(c, attack, place, entry, item, weapon, group);
  }

  // What is asked of it

  uses(...anyOf: number[]): boolean {
    return anyOf.some((mode) => this.modes.has(mode));
  }

  /** Whether a power is laid on the weapon. */
  bears(power: number): boolean {
    return this.powers.has(power);
  }

  /** What was entered for a power laid on the weapon, '' without it. */
  entered(power: number): string {
    return this.powers.get(power) ?? '';
  }

  isItem(...ids: number[]): boolean {
    return ids.includes(this.item.id);
  }

  isWeapon(...ids: number[]): boolean {
    return ids.includes(this.countsAs);
  }

  /** The number that the player entered for a power in effect, 0 without it. */
  activeValue(power: number): number {
    return this.c.has(power) ? Number(this.c.variable(power)) || 0 : 0;
  }

  /** What a power of the wielder is worth: the number that stands behind its name. */
  worth(power: number): number {
    return Number(calcVarPou(this.c, power)) || 0;
  }

  /** Whether it is a natural attack of one of these kinds, by their French names. */
  isKind(...kinds: string[]): boolean {
    return this.isNatural && kinds.some((kind) => singular(kind) === singular(this.weapon.nat_nom));
  }

  /** Whether its wielder is of one of these races, by their French names. */
  isOfRace(...races: string[]): boolean {
    return races.includes(this.c.creature?.race_FR ?? '');
  }

  /** Texts of the app in the language of the sheet, one after the other; anything else stands as it is. */
  phrase(...parts: readonly (string | number)[]): string {
    return parts.map((part) => this.c.said(String(part))).join('');
  }

  // Its nature

  /** The kind of weapon that rules of feats and effects take it for. */
  get countsAs(): number {
    return isImprovised(this.c, this.weapon) ? weaponIds.improvisedWeapon : this.weapon.id;
  }

  get isShield(): boolean {
    return this.item.bouclier !== 0;
  }

  get isManufactured(): boolean {
    return !this.isNatural && (!this.weapon.sort || this.isItem(itemIds.metalFist));
  }

  /** Fists that a spell made hard, laid on this attack or in effect on the wielder. */
  get isOfStone(): boolean {
    return this.weapon.id === weaponIds.unarmedStrike && (this.bears(laid.stoneFist) || this.c.has(laid.stoneFist));
  }

  /** A rock in the hands of someone who learnt to throw them. */
  get isRockOfThrower(): boolean {
    return this.isKind('rocher') && (this.c.owns(powerIds.rockThrowing) || this.c.owns(powerIds.rockThrowingOfOracle));
  }

  get isBow(): boolean {
    return this.weapon.gpe_arcs;
  }

  get isCrossbow(): boolean {
    return this.weapon.gpe_arbaletes;
  }

  /** Numbers stand for swarms instead of attacks. */
  get isSwarm(): boolean {
    return this.isKind('nu&eacute;e');
  }

  /** Made with the second end of a double weapon. */
  get isSecondHead(): boolean {
    return this.weapon.arm_double && this.attack.twoWeapons && this.entry.rank === 2;
  }

  /** How many attacks a natural weapon makes. */
  get naturalCount(): number {
    if (!this.isNatural) return 0;
    return this.isSingle ? 1 : (this.group?.count ?? this.weapon.nat_nb);
  }

  /** Whether the attack has begun with another weapon, or with better claws of the same kind. */
  get isLater(): boolean {
    return this.place > 1 || this.group?.isFirst === false;
  }

  get naturalEnhancement(): number {
    return this.group?.enhancement ?? 0;
  }

  get damageTypes(): string {
    if (thrustingFeats.some(([feat, weapons]) => this.c.owns(feat) && this.isWeapon(...weapons))) return 'P,T,';
    return this.isSecondHead ? this.weapon.typ_deg2 : this.weapon.typ_deg;
  }

  // Sizes

  get itemSize(): number {
    const isOfBody = this.weapon.id === weaponIds.unarmedStrike || this.isItem(itemIds.serpentsFang, itemIds.metalFist);
    if (isOfBody) return this.fittingSize;
    return this.item.taille - (this.bears(laid.shrunk) && !this.isNatural ? 4 : 0);
  }

  /**
   * The size of weapon that fits the wielder, however large it is just now. What a Small eidolon holds is Small; its
   * natural weapons are a Medium one's and shrink with it.
   */
  get fittingSize(): number {
    const isHeldByEidolon = this.c.slot.kind === 'eidolon' && !this.isNatural;
    const typ_taille = isHeldByEidolon ? eidolonSize(this.c) : this.c.record.typ_taille;
    return this.c.has(powerIds.magicJar) ? (possessedBody(this.c)?.typ_taille_temp ?? typ_taille) : typ_taille;
  }

  /** What its wielder has grown by for good, not in a borrowed body. A flask bursts alike, whoever throws it. */
  private get lastingGrowth(): number {
    const isBorrowed = this.c.has(powerIds.magicJar) || (this.c.isCharacter && this.c.has(powerIds.twinEidolon));
    if (isBorrowed || this.weapon.id === weaponIds.splashWeapon) return 0;
    return ownSize(this.c.record) - this.fittingSize;
  }

  /** How much larger it has become with its wielder. What is shot or thrown loses what magic made of it. */
  get growth(): number {
    if (!this.isNatural && this.isRanged && this.isThrown) return this.lastingGrowth;
    // In another shape or body, its own natural weapons have their size already, and those brought along grow.
    const isReshaped = formInEffect(this.c) !== undefined;
    const isElsewhere = isReshaped || this.c.has(powerIds.magicJar);
    const growth = this.c.record.typ_taille_temp - (this.isNatural && isElsewhere ? this.itemSize : this.fittingSize);
    // A bow that has shrunk shoots weaker all the same.
    return this.isRanged && !isReshaped ? Math.min(this.lastingGrowth, growth) : growth;
  }

  // Levels

  get unarmedLevel(): number {
    return levelIn('monk', this.c.record) + (this.c.has(powerIds.monksRobe) ? 5 : 0);
  }

  levelIn(classe: keyof typeof classIds): number {
    return levelIn(classe, this.c.record);
  }

  /** Monks strike their flurry as if all their levels were a fighter's; no natural attack or spirit is part of it. */
  get baseAttack(): number {
    const isOfFlurry = this.uses(modes.flurryOfBlows) && !this.isNatural && !this.isItem(itemIds.spiritTotem);
    const monk = isOfFlurry ? this.levelIn('monk') : 0;
    return this.c.record.BBA + monk - Math.floor((3 * monk) / 4);
  }
}
