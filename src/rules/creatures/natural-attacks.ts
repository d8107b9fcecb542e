import { Monstre } from '../../model/monstre';
import { maxDes } from '../../text/dice';
import type { Context } from '../context';
import { findAttNat } from '../items/natural-weapons';
import { baseCreature, hasGrown, ofKind } from './base-creature';
import { detAttNatEidolon } from './evolved-attacks';
import { eqAttNat, getAttDragon } from './natural-attack-kinds';
import { naturalWeapon } from './natural-damage';

/** The natural weapons of creatures: items of their size in up to six slots, '' in a free one. */
type Weapon = number | '';

const slots = [1, 2, 3, 4, 5, 6] as const;
type Slot = (typeof slots)[number];

// Born with

/** The items of a natural weapon follow each other by size; a few exist in one size only. */
function larger(item: number, steps: number): number {
  const grown = item + steps;
  return naturalWeapon(grown)?.weapon === naturalWeapon(item)?.weapon ? grown : item;
}

function bornWeapon(c: Context, given: Weapon, slot: Slot, creature: Monstre): Weapon {
  const field = `att_nat${slot}_base` as const;
  if (creature.dragon_veritable) return getAttDragon(slot, creature.typ_taille);
  if (c.slot.kind === 'eidolon') return detAttNatEidolon(c, c.allies?.eidolon_evolutions ?? '')[slot - 1] ?? '';
  const weapon = ofKind(c, given, field);
  const base = baseCreature(c);
  const grows = base !== undefined && hasGrown(c) && weapon !== '' && weapon === base[field];
  return grows ? larger(weapon, base.compAniEvo_taille) : weapon;
}

// Added by templates

const kindOf = (weapon: Weapon) => naturalWeapon(Number(weapon))?.weapon.nat_nom ?? '';
const isAlike = (weapon: Weapon, other: Weapon) => weapon !== '' && eqAttNat(kindOf(weapon), kindOf(other));

/** Of two attacks of one kind the larger number and the larger damage. */
export function bestAttNat(own: number, added: number): number {
  const [first, second] = [naturalWeapon(own), naturalWeapon(added)];
  if (!first || !second) return own;
  const { nat_nom, nat_nb, nat_deg } = first.weapon;
  const count = Math.max(nat_nb, second.weapon.nat_nb);
  return findAttNat(nat_nom, count, maxDes(nat_deg, second.weapon.nat_deg), first.item.taille) || own;
}

/** What a creature has already gets better; everything else takes the free slots. */
export function addAttNat(born: readonly Weapon[], added: readonly number[]): Weapon[] {
  const others = added.filter((weapon) => !born.some((own) => isAlike(own, weapon)));
  return born.map((own) => {
    if (own === '') return others.shift() ?? '';
    const alike = added.findLast((weapon) => isAlike(own, weapon));
    return alike ? bestAttNat(own, alike) : own;
  });
}

const HALF_DRAGON = 2394;
const SKELETONS = [2406, 7235];
const ZOMBIE = 2407;
const GHOST = 4785;
const FAST_ZOMBIE = 5121;
const VAMPIRE = 7261;

/** For each size an item, from the one after this. */
const bites = 3357;
const claws = 3366;

function addedWeapons(c: Context, { nbmains, typ_taille: size }: Monstre): number[] {
  if (c.owns(ZOMBIE)) return [findAttNat('coup', c.owns(FAST_ZOMBIE) ? 2 : 1, '1d6', size)];
  if (c.owns(VAMPIRE)) return [findAttNat('coup', 1, '1d4', size)];
  if (nbmains > 0 && SKELETONS.some((template) => c.owns(template)))
    return [findAttNat('griffe', nbmains, '1d4', size)];
  return c.owns(HALF_DRAGON) ? [bites + size, claws + size] : [];
}

function weaponNow(c: Context, slot: Slot, creature: Monstre): Weapon {
  if (c.owns(GHOST)) return '';
  const born = slots.map((other) => creature[`att_nat${other}_base`]);
  const added = addedWeapons(c, creature).filter((weapon) => weapon !== 0);
  return addAttNat(born, added)[slot - 1];
}

for (const slot of slots) {
  Monstre.rules<Context>({
    [`att_nat${slot}_base`]: (c: Context, given: Weapon, creature: Monstre) => bornWeapon(c, given, slot, creature),
    [`att_nat${slot}`]: (c: Context, _: Weapon, creature: Monstre) => weaponNow(c, slot, creature),
  });
}

/** The slam with which a creature strikes, 0 for none. */
export function slamOf(creature: Monstre): number {
  const weapons = slots.map((slot) => creature[`att_nat${slot}`]);
  return Number(weapons.find((weapon) => kindOf(weapon) === 'coup')) || 0;
}
