/** What a character can put into an attack, by name. */

import type { Arme } from '../../model/arme';
import { powerIds } from '../../model/ids/powers';
import type { Munition } from '../../model/munition';
import type { Objet } from '../../model/objet';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Objets, Objets_armesChoix, Objets_armesNatChoix, Objets_mun } from '../../store/items';
import { Munitions } from '../../store/materials';
import { Pouvoirs_armAct } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { Armes } from '../../store/weapons';
import type { AttackType } from '../../text/attack-code';
import { isPouIn } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import type { Context } from '../context';
import { computedItem } from '../items/computed-items';
import type { Named } from '../texts/names';
import { typesOfAttack } from './attack-types';
import type { DefinedAttack } from './defined-attack';
import { laid, suitsWeapon } from './laid-powers';
import { weaponUsed } from './weapon-used';

const byName = <T extends Named>(c: Context, records: readonly T[]): T[] =>
  inOrder(records, [`nomCS_${languageSuffix(c.language)}` as const]);

// Weapons

/** Powers that give something to attack with: bombs, and the strike of an arcane pool. */
const itemsOfPowers: Readonly<Record<number, number>> = {
  38: 4183, // Bomb
  4918: 4184, // Acid Bomb
  4919: 4185, // Concussive Bomb
  4924: 4186, // Force Bomb
  4925: 4187, // Shock Bomb
  4926: 4188, // Frost Bomb
  7687: 4704, // Pool Strike
};

function suitsType(item: Objet, type: AttackType): boolean {
  const { weapons, isRanged, isDouble } = typesOfAttack[type];
  const kind = Armes.getById(item.arme);
  if (weapons === 0) return false;
  if (isRanged) return kind?.distance_uniquement || (computedItem(item.id)?.portee ?? 0) > 0;
  return !kind?.distance_uniquement && (!isDouble || kind?.arm_double === true);
}

/** What is carried and what powers give; for a type of attack, what can be used in it. */
export function offeredWeapons(c: Context, type?: AttackType): Objet[] {
  const given = Object.entries(itemsOfPowers)
    .filter(([power]) => c.owns(Number(power)))
    .map(([, item]) => Objets.getById(item))
    .filter((item) => item !== undefined);
  const weapons = [...Objets_armesChoix.records, ...given];
  return byName(c, type ? weapons.filter((item) => suitsType(item, type)) : weapons);
}

/** The carried ammunition that a weapon shoots. Nothing is shot in melee, or from a weapon that is thrown itself. */
export function offeredAmmunition(c: Context, type: AttackType, weapon: number): Objet[] {
  const kind = Armes.getById(Objets.getById(weapon)?.arme ?? 0);
  if (!typesOfAttack[type].isRanged || !kind || kind.tir) return [];
  const shot = Objets_mun.where(({ munition }) => shoots(kind, Munitions.getById(munition)));
  return byName(c, shot);
}

function shoots(weapon: Arme, ammunition: Munition | undefined): boolean {
  if (!ammunition) return false;
  if (weapon.gpe_arcs) return ammunition.gpe_arcs;
  return weapon.gpe_arbaletes ? ammunition.gpe_arbaletes : isPouIn(ammunition.armes, weapon.id);
}

/** Natural weapons are made for each size. */
export function offeredNaturalWeapons(c: Context): Objet[] {
  return byName(
    c,
    Objets_armesNatChoix.where(({ taille }) => taille === c.record.typ_taille),
  );
}

// Powers

const FIENDISH_BOON_OF_WEAPON = 5378;

/** Powers that only those can lay on a weapon who have this one. */
const neededFor: Readonly<Record<number, number>> = {
  [powerIds.holyWeapon]: powerIds.divineBondWithWeapon,
  [powerIds.unholyWeapon]: FIENDISH_BOON_OF_WEAPON,
  [laid.woodenFist]: laid.woodenFist,
  [laid.madnessBomb]: laid.madnessBomb,
};

/** The powers that can be laid on one of the weapons of an attack. */
export function offeredPowers(c: Context, { type, weapons }: DefinedAttack): Pouvoir[] {
  const reach = typesOfAttack[type].isRanged ? 'activation_sur_armeDist' : 'activation_sur_armeCC';
  const held = weapons.map(({ item }) => Objets.getById(item)).filter((item) => item !== undefined);
  const powers = Pouvoirs_armAct.where(({ id, [reach]: reaches }) => {
    const isAble = !(id in neededFor) || c.owns(neededFor[id]);
    return reaches && isAble && held.some((item) => suitsWeapon(id, item.id, weaponUsed(c, item)?.id ?? 0));
  });
  return byName(c, powers);
}

/** The ways to attack that anyone has, and those that the character has learned. */
export function offeredModes(c: Context, type: AttackType): Pouvoir[] {
  const reach = typesOfAttack[type].isRanged ? 'odc_dist' : 'odc_CC';
  const modes = Pouvoirs.where((power) => {
    const isKnown = power.odc_libre || c.owns(power.id) || c.chose(power.id);
    return power.option_de_combat && power.odc_tableau_des_armes && power[reach] && isKnown;
  });
  return byName(c, modes);
}
