/** Armour and shield, as far as they count. */

import { armourIds } from '../../model/ids/armours';
import { classIds } from '../../model/ids/classes';
import { armourGrades } from '../../model/ids/grades';
import { loads } from '../../model/ids/loads';
import { powerIds } from '../../model/ids/powers';
import { emptySlotItem } from '../../model/tables/equipment-slots';
import { getValBazChp } from '../../text/bazar';
import type { Context } from '../context';
import { meldsGear } from '../forms/shape';
import { findNivCla } from '../levels/class-levels';
import { computedItem } from './computed-items';

export type GearSlot = 'armure' | 'bouclier';

export function hasAbility(item: { pou_armure_txt: string }, ability: string): boolean {
  return getValBazChp(item.pou_armure_txt, ability, 'pou_armu') === 'true';
}

export function equippedItem(c: Context, slot: GearSlot) {
  const id = c.record[`objets_equipes_${slot}`];
  return id === emptySlotItem ? undefined : computedItem(id);
}

/** The armour or shield worn. A beastly form takes it in, but for one that was made for wild shape. */
export function wornItem(c: Context, slot: GearSlot) {
  const item = equippedItem(c, slot);
  if (!item || !meldsGear(c)) return item;
  return c.shape?.power === powerIds.wildShape && hasAbility(item, 'pou_armure_forme_animale') ? item : undefined;
}

/** Whether neither armour nor shield nor load hinders a monk. */
export function movesFreely({ record }: Context): boolean {
  const { typ_armure_portee, charge_transportee, objets_equipes_bouclier } = record;
  const isLight = typ_armure_portee === armourGrades.none && charge_transportee <= loads.light;
  return isLight && objets_equipes_bouclier === emptySlotItem;
}

const HELLKNIGHT_ARMOR = 7602;

/** Whether the armour worn is the plate that its wearer was trained in. */
export function wearsOwnPlate(c: Context): boolean {
  return c.owns(HELLKNIGHT_ARMOR) && wornItem(c, 'armure')?.armure === armourIds.hellknightPlate;
}

/** By how much that plate hinders less. */
export function plateTraining(c: Context): number {
  return wearsOwnPlate(c) ? Math.floor((findNivCla(c.record, classIds.hellknight) + 1) / 3) : 0;
}
