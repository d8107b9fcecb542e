/** The natural weapons of creatures: items of their size in up to six slots, '' in a free one. */

import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import { maxDes } from '../../text/dice';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { evolutionList } from '../evolution-list';
import { findAttNat } from '../items/natural-weapons';
import { hasGrown, ofKind } from './base-creature';
import { detAttNatEidolon } from './evolved-attacks';
import { attNatEnChair, eqAttNat, getAttDragon, getMembreAttNat, larger, naturalSlots } from './natural-attack-kinds';
import { naturalWeapon } from './natural-damage';

type Weapon = number | '';

type Slot = (typeof naturalSlots)[number];

// Born with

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

/** The weapon in a slot once the first attack with a limb is made fewer times; 0 where nothing is left of it. */
export function redNbAtt(creature: Monstre, limb: string, fewer: number, slot: Slot): Weapon {
  const bornIn = (place: Slot) => creature[`att_nat${place}_base`];
  const first = naturalSlots.find((place) => getMembreAttNat(kindOf(bornIn(place))) === limb);
  const weapon = naturalWeapon(Number(bornIn(slot)))?.weapon;
  if (slot !== first || !weapon) return bornIn(slot);
  return findAttNat(weapon.nat_nom, weapon.nat_nb - fewer, weapon.nat_deg, creature.typ_taille);
}

const SKELETONS = [powerIds.skeleton, powerIds.skeletalChampion];
const isBones = (c: Context) => SKELETONS.some((template) => c.owns(template));
const FANGED = [powerIds.halfDragon, powerIds.halfFiend];
const QUICK_STRIKES = 5121;

/** For each size an item, from the one after this. */
const BITES = 3357;
const CLAWS = 3366;

function addedWeapons(c: Context, { nbmains, typ_taille: size }: Monstre): number[] {
  if (c.owns(powerIds.zombie)) return [findAttNat('coup', c.owns(QUICK_STRIKES) ? 2 : 1, '1d6', size)];
  if (c.owns(powerIds.vampire)) return [findAttNat('coup', 1, '1d4', size)];
  if (nbmains > 0 && isBones(c)) return [findAttNat('griffe', nbmains, '1d4', size)];
  return FANGED.some((template) => c.owns(template)) ? [BITES + size, CLAWS + size] : [];
}

/** What a familiar has evolved, in its own size. */
function evolvedWeapons(c: Context, { typ_taille: size }: Monstre): number[] {
  if (c.slot.kind !== 'familiar') return [];
  return detAttNatEidolon(c, evolutionList(c)).map((item) => {
    const weapon = naturalWeapon(item)?.weapon;
    return weapon ? findAttNat(weapon.nat_nom, weapon.nat_nb, weapon.nat_deg, size) : 0;
  });
}

function weaponNow(c: Context, slot: Slot, creature: Monstre): Weapon {
  if (c.owns(powerIds.ghost)) return '';
  const born = naturalSlots.map((other) => creature[`att_nat${other}_base`]);
  const added = [...addedWeapons(c, creature), ...evolvedWeapons(c, creature)].filter((weapon) => weapon !== 0);
  const weapon = addAttNat(born, added)[slot - 1];
  return isBones(c) && attNatEnChair(kindOf(weapon)) ? '' : weapon;
}

for (const slot of naturalSlots) {
  Monstre.rules<Context<Monstre>>({
    [`att_nat${slot}_base`]: (c: Context, given: Weapon, creature: Monstre) => bornWeapon(c, given, slot, creature),
    [`att_nat${slot}`]: (c: Context, _: Weapon, creature: Monstre) => weaponNow(c, slot, creature),
  });
}

/** The slam with which a creature strikes, 0 for none. */
export function slamOf(creature: Monstre): number {
  const weapons = naturalSlots.map((slot) => creature[`att_nat${slot}`]);
  return Number(weapons.find((weapon) => kindOf(weapon) === 'coup')) || 0;
}
