/** What an item costs in gold pieces when no price was entered. */

import { itemKinds } from '../../model/ids/item-kinds';
import { sizes } from '../../model/ids/sizes';
import { weaponHeads, weaponIds } from '../../model/ids/weapons';
import type { Objet } from '../../model/objet';
import { Armures } from '../../store/armours';
import { Munitions } from '../../store/materials';
import { Armes } from '../../store/weapons';
import { abilitiesOf, abilityOf, type KeptAbility, weaponAbilityOf } from './abilities';
import { compositeBows } from './custom-kinds';
import { isOf } from './materials';

/**
 * Each step above medium doubles the price, so three steps give 8. Tiny and below cost half, and
 * sizes between tiny and medium pay the plain price.
 */
function priceOfSize(size: number): number {
  if (size > sizes.medium) return 2 ** (size - sizes.medium);
  return size <= sizes.tiny ? 0.5 : 1;
}

/**
 * A base price of 0 counts as not entered and leads to the computed one. Only prices above 10 lose
 * their fraction, so that cheap things keep theirs: 10.5 becomes 10, but 0.5 stays.
 */
export function priceOf(item: Objet): number {
  const price = item.prix_base || computedPrice(item);
  return price > 10 ? Math.floor(price) : price;
}

/**
 * Natural weapons and the types not listed here are worth 0 unless a price was entered.
 */
function computedPrice(item: Objet): number {
  switch (item.type1) {
    case itemKinds.armour:
    case itemKinds.shield:
      return armourPrice(item);
    case itemKinds.weapon:
    case itemKinds.ammunition:
      return item.arme_nat ? 0 : weaponPrice(item);
    default:
      return 0;
  }
}

// Armours and shields

function armourPrice(item: Objet): number {
  const isShield = item.type1 === itemKinds.shield;
  const kind = Armures.getById(isShield ? item.bouclier : item.armure);
  if (!kind) return 0;
  // Takes the weight class of the kind, not the item's own typ_armure, which mithral lowers: the
  // surcharge goes by the heavier class.
  const plain = kind.prix * priceOfSize(item.taille) + armourMaterial(item, isShield ? 0 : kind.type);
  // Barding and dragonhide multiply the armour with its material or masterwork share. Magic is
  // added afterwards and is not doubled.
  const fitted =
    (item.nom_EN.includes(' (barding)') ? barding(item, plain) : plain) * (isOf(item, 'peaudedragon') ? 2 : 1);
  const abilities = abilitiesOf(item.pou_armure_txt).map(worthOfArmourAbility);
  // Abilities that count as bonus join the enhancement before squaring: an enhancement of 1 with
  // an ability worth 1 costs 1000 * 2² = 4000, not twice 1000.
  const bonus = abilities.reduce((sum, worth) => sum + worth.bonus, item.armure_bou_alt);
  return fitted + 1000 * bonus ** 2 + abilities.reduce((sum, { gold }) => sum + gold, 0);
}

/** The weight class is 0 for a shield. */
function armourMaterial(item: Objet, weightClass: number): number {
  // The first material that matches decides. Adamantium and mithral return before the masterwork
  // surcharge, which is therefore not added on top of theirs.
  if (isOf(item, 'adamantium')) return weightClass === 0 ? 3000 : 5000 * weightClass;
  // Weight classes 1, 2 and 3 cost 1000, 4000 and 9000.
  if (isOf(item, 'mithral')) return weightClass === 0 ? 1000 : 1000 * weightClass ** 2;
  if (isOf(item, 'ebenite')) return 10 * item.poids;
  return item.maitre ? MASTERWORK_ARMOUR : 0;
}

const MASTERWORK_ARMOUR = 150;

/**
 * The masterwork share is taken out before doubling and put back once: an armour of 100 with 150
 * for masterwork comes to 2 * 100 + 150 = 350.
 */
function barding(item: Objet, price: number): number {
  return item.maitre ? 2 * (price - MASTERWORK_ARMOUR) + MASTERWORK_ARMOUR : 2 * price;
}

/**
 * An ability is paid for in one of two ways: through the squared bonus, or as a flat sum.
 */
interface Worth {
  /** Counts as this much enhancement bonus. */
  bonus: number;
  /**
   * Gold pieces added as they are, outside the square.
   */
  gold: number;
}

const fixedGold: Readonly<Record<string, number>> = {
  pou_armure_graisseuse_superieure: 15_000,
  pou_armure_ombre_superieure: 15_000,
  pou_armure_graisseuse_supreme: 33_750,
  pou_armure_ombre_supreme: 33_750,
};

const fortifications: Readonly<Record<string, number>> = {
  pou_armure_defense_legere: 1,
  pou_armure_defense_intermediaire: 3,
  pou_armure_defense_lourde: 5,
};

function worthOfArmourAbility({ key, value }: KeptAbility): Worth {
  if (key in fixedGold) return { bonus: 0, gold: fixedGold[key] };
  if (key in fortifications) return { bonus: fortifications[key], gold: 0 };
  // Values 1, 2 and 3 cost 18,000, 42,000 and 66,000.
  if (key.startsWith('pou_armure_resistance_au_')) return { bonus: 0, gold: 24_000 * Number(value) - 6_000 };
  // Spell resistance 13, 15, 17 and 19 are kept as 1 to 4, and worth one more each.
  if (key === 'pou_armure_resistance_a_la_magie') return { bonus: Number(value) + 1, gold: 0 };
  // Keys without a special case above take their bonus and gold from the ability's own record; an
  // unknown key adds nothing.
  const ability = abilityOf(key);
  return { bonus: ability?.bonus ?? 0, gold: ability?.mod_prix ?? 0 };
}

// Weapons and ammunition

const BATCH = 50;
/**
 * The number of hands of a light weapon. Ammunition has no weapon record and falls back to it.
 */
const LIGHT = 0;

/**
 * Ammunition and shuriken are priced as a batch of 50 and then divided, because masterwork and
 * magic are paid once per batch: 300 for masterwork comes to 6 for each piece.
 */
function weaponPrice(item: Objet): number {
  const isAmmunition = item.type1 === itemKinds.ammunition;
  const weapon = isAmmunition ? undefined : Armes.getById(item.arme);
  const unit = isAmmunition ? Munitions.getById(item.munition)?.prix : weapon?.prix;
  // Only an unknown kind stops here. A kind whose price is 0 goes on, since quality and magic may
  // still cost something.
  if (unit === undefined) return 0;
  const pieces = isAmmunition || item.arme === weaponIds.shuriken ? BATCH : 1;
  // A composite bow costs 100 more for each point of its strength rating, so a rating of 3 adds
  // 300.
  const rating = compositeBows.includes(weapon?.id ?? 0) ? 100 * item.arc_for : 0;
  const base = unit * pieces + rating;
  const isDouble = weapon?.arm_double ?? false;
  const first = firstHead(item, base, weapon?.nb_mains ?? LIGHT, isDouble) / pieces;
  return isDouble ? first + secondHead(item, base) : first;
}

/**
 * Size multiplies the metal, quality and silver, but not the magic, which is added last.
 */
function firstHead(item: Objet, base: number, hands: number, isDouble: boolean): number {
  const isCold = isOf(item, 'ferfroid');
  // On a double weapon this pays for one head of cold iron only, hence half the base on top
  // instead of all of it. The second head adds its own half.
  const metal = isCold ? base * (isDouble ? 1.5 : 2) : base;
  const made = metal + quality(item) + (isOf(item, 'argentalchimique') ? silver(item, hands, isDouble) : 0);
  return made * priceOfSize(item.taille) + magic(item, 1, item.arme_alt, isCold);
}

const MASTERWORK_WEAPON = 300;

function quality(item: Objet): number {
  if (isOf(item, 'adamantium')) return 3000;
  // Mithral goes by weight, 1000 a pound and at least 300, so the item's weight must be known
  // before its price.
  if (isOf(item, 'mithral')) return Math.max(1000 * item.poids, 300);
  return (item.maitre ? MASTERWORK_WEAPON : 0) + (isOf(item, 'ebenite') ? 20 * item.poids : 0);
}

/**
 * Ammunition is checked inside the light case because it arrives with 0 hands. Its 100 is for the
 * batch, 2 for each piece.
 */
function silver(item: Objet, hands: number, isDouble: boolean): number {
  if (hands === LIGHT) return item.type1 === itemKinds.ammunition ? 100 : 20;
  return hands === 1 || isDouble ? 90 : 180;
}

/**
 * The base price is already in the first head, so only what this head adds is counted here.
 */
function secondHead(item: Objet, base: number): number {
  const isCold = isOf(item, 'ferfroid2');
  const made = isOf(item, 'adamantium2') ? 3000 : item.maitre ? MASTERWORK_WEAPON : 0;
  const metals = (isOf(item, 'argentalchimique2') ? 90 : 0) + (isCold ? base / 2 : 0);
  return made + metals + magic(item, 2, item.arme_alt2, isCold);
}

/** Magic in cold iron costs 2000 more. */
function magic(item: Objet, head: 1 | 2, enhancement: number, isCold: boolean): number {
  // The sum starts from this head's enhancement and takes in only abilities on the same head, so
  // each head of a double weapon is squared separately.
  const bonus = abilitiesOf(item.pou_arme_txt)
    .filter((ability) => isOnHead(ability, head))
    .reduce((sum, { key }) => sum + (weaponAbilityOf(key)?.bonus ?? 0), enhancement);
  // An enhancement of 1 with abilities worth 2 costs 2000 * 3² = 18,000. The cold iron surcharge
  // asks for an enhancement, not just an ability.
  return 2000 * bonus ** 2 + (isCold && enhancement > 0 ? 2000 : 0);
}

function isOnHead({ key, value }: KeptAbility, head: 1 | 2): boolean {
  // These keys name their head in their ending, such as "_tete1". For other abilities the value
  // tells the head, or that it is on both.
  if (key.startsWith('pou_arme_tueuse')) return key.endsWith(`_tete${head}`);
  return Number(value) === head || Number(value) === weaponHeads.both;
}
