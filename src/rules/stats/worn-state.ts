/** What the armour and shield worn are like, and how they hinder. */

import { isCreature } from '../../model/being';
import { shieldGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import type { Objet } from '../../model/objet';
import { possessedBodyPlace, storagePlaces } from '../../model/tables/storage-places';
import { Armures } from '../../store/armours';
import { findCodeObj2, readEntry } from '../../text/item-entries';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { trainingClass } from '../items/protection';
import { equippedItem, type GearSlot, plateTraining, wornItem } from '../items/worn-gear';
import { levelIn } from '../levels/level-in';
import { armourTraining } from '../levels/training-steps';
import { total } from '../tables/stacking';
import { getPenArmure } from './armour';
import { isGaseous } from './gaseous';

// Kind

export function getArmurePortee(c: Context): number {
  return wornItem(c, 'armure')?.typ_armure ?? 0;
}

/** The training that it asks for. */
export function getArmurePorteeBase(c: Context): number {
  const armour = wornItem(c, 'armure');
  // Without armour the class is 0, which withoutTraining then compares with the training the
  // creature has.
  return armour ? trainingClass(armour) : 0;
}

// Damage

const places = [...storagePlaces, possessedBodyPlace];

/** The storage lists of what the creature has with it. */
function possessions({ record }: Context): string[] {
  // A creature has a single list, a character one per storage place, with the possessed body's
  // place included.
  return isCreature(record) ? [record.possessions] : places.map((place) => record[place.field]);
}

/** Whether the creature has units of the item, and none with that many hit points. */
function hasOnlyWorse(c: Context, item: Objet, least: number): boolean {
  const units = possessions(c)
    .map((list) => findCodeObj2(list, item.id))
    .filter(Boolean)
    .flatMap((entry) => readEntry(entry).hitPoints);
  // The length check matters because every() is true for an empty list: an item found in no list
  // would otherwise count as broken.
  return units.length > 0 && units.every((hitPoints) => hitPoints < least);
}

/** Broken when no unit keeps half of its hit points. */
function isBroken(c: Context, slot: GearSlot): boolean {
  const item = equippedItem(c, slot);
  // Half is rounded up: for an item with 15 hit points the limit is 8, so 7 is broken and 8 is
  // not. One sound unit among several is enough.
  return item !== undefined && hasOnlyWorse(c, item, Math.ceil(item.pr / 2));
}

export function isDestroyed(c: Context, slot: GearSlot): boolean {
  const item = equippedItem(c, slot);
  // With a limit of 1, all units must be at 0 hit points or below.
  return item !== undefined && hasOnlyWorse(c, item, 1);
}

export function getArmureCassee(c: Context): boolean {
  // The flag that forces the broken state has no effect while no armour is equipped.
  return equippedItem(c, 'armure') !== undefined && (c.record.armure_cassee_forc || isBroken(c, 'armure'));
}

export function getBouclierCasse(c: Context): boolean {
  return equippedItem(c, 'bouclier') !== undefined && (c.record.bouclier_casse_forc || isBroken(c, 'bouclier'));
}

// Penalties

const ARMOR_EXPERT = 4243;
const SERPENT_RUNNER = 6850;
const SARGAVAN_ARMOUR_TRAIT = 7349;

export function getPenArm(c: Context): number {
  const armour = wornItem(c, 'armure');
  // Counts by the highest step owned, not by how many are owned; with none, -1 + 1 gives 0.
  const trained = armourTraining.findLastIndex((power) => c.owns(power)) + 1;
  const expert = c.owns(ARMOR_EXPERT) || c.owns(SARGAVAN_ARMOUR_TRAIT) ? 1 : 0;
  // Helps only in the armour that was chosen for this power.
  const runner = c.owns(SERPENT_RUNNER) && c.option('serpentRunner') === armour?.armure ? 1 : 0;
  // Reductions stop at 0, and Iron Body comes afterwards, so training cannot lessen its 6: a
  // penalty of 5 with two steps and the expert's 1 leaves 2, or 8 with Iron Body.
  const penalty = Math.max(0, (armour?.pen_armure ?? 0) - trained - expert - runner - plateTraining(c));
  return penalty + (c.has(powerIds.ironBody) ? 6 : 0);
}

export function getPenBouclier(c: Context): number {
  // The reduction grows from 1 to 2 at fighter level 11.
  const deft = c.owns(powerIds.deftShield) ? (levelIn('fighter', c.record) >= 11 ? 2 : 1) : 0;
  return Math.max(0, (wornItem(c, 'bouclier')?.pen_armure ?? 0) - deft);
}

/** Who is not trained with an armour or shield takes its penalty on attacks, too. */
function withoutTraining(c: Context): number {
  const { expertise_armures, expertise_boucliers, pen_arm, pen_bou } = c.record;
  const shield = wornItem(c, 'bouclier');
  const shieldKind = shield
    ? Armures.getById(shield.bouclier)?.pavois
      ? shieldGrades.towerShield
      : shieldGrades.shield
    : 0;
  // Armour and shield are judged separately, so either penalty or both can count. They are read
  // from the record, already lowered by the rules above.
  return (getArmurePorteeBase(c) > expertise_armures ? pen_arm : 0) + (shieldKind > expertise_boucliers ? pen_bou : 0);
}

/** Arcane spell failure, in percent. */
function spellFailure(c: Context): number {
  const gear = (['armure', 'bouclier'] as const).reduce((sum, slot) => sum + (wornItem(c, slot)?.echec_sorts ?? 0), 0);
  // The limits apply to the finished sum, so a reduction from powers can cancel the gear's failure
  // but not go below 0: 30 from gear and -40 from powers give 0.
  return Math.min(100, Math.max(0, gear + total(c.active, 'echec_sorts')));
}

forEveryone({
  typ_armure_portee: getArmurePortee,
  armure_cassee: getArmureCassee,
  bouclier_casse: getBouclierCasse,
  pen_arm: getPenArm,
  pen_bou: getPenBouclier,
  // A gaseous creature loses only this overall penalty; pen_arm and pen_bou keep their own values.
  pen_armure: (c) => (isGaseous(c) ? 0 : getPenArmure(c.record)),
  pen_non_formation_arm_bou: withoutTraining,
  echec_sorts: spellFailure,
});
