/** The item in effect in each equipment slot: the one chosen, unless a power puts another one there. */

import { slotField } from '../../model/allies-per';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import { Perso } from '../../model/perso';
import { commonSlots, type EquipmentSlot, emptySlotItem, equipmentSlots } from '../../model/tables/equipment-slots';
import { Objets } from '../../store/items';
import { safeText } from '../../text/entities';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { possessedBody } from '../forms/shape-spells';
import type { Steps } from '../levels/by-level';
import { reached } from '../levels/by-level';
import { things } from '../texts/markup';
import { shownName } from '../texts/names';
import { bestiaryItem, getObjEqStr } from './equipment-sets';

// Instant Armor

type BySize = readonly [small: number, medium: number, others: number];

/** For each kind of armour, the items from a caster level on. */
const instantArmours: readonly Steps<BySize>[] = [
  { 0: [1950, 1625, 1725], 6: [1900, 1675, 1725], 9: [1875, 1700, 1725], 12: [1850, 1725, 1725] },
  { 0: [1954, 1629, 1704], 9: [1904, 1679, 1704], 12: [1879, 1704, 1704] },
  { 0: [1955, 1630, 1680], 12: [1905, 1680, 1680] },
  { 0: [1957, 1632, 1632] },
];

/** "12/1": the caster level, then the kind of armour. */
function instantArmour(c: Context, entered: string, chosen: number): number {
  // With "12/1", level 12 and kind 1 lead to the second table's step 12, so a creature of size 5
  // gets item 1704. A part that can't be read counts as 0, which gives the first kind at its
  // lowest step.
  const level = getValSlCode(entered, 1) || 0;
  const kind = instantArmours[getValSlCode(entered, 2) || 0];
  // An unknown kind or a negative level puts the chosen item in all three places, so the armour
  // stays as it was whatever the size.
  const [small, medium, others] = kind && level >= 0 ? reached(level, kind) : [chosen, chosen, chosen];
  return { 4: small, 5: medium }[c.record.typ_taille] ?? others;
}

// Slots

const HOLY_SHIELD = 7920;

/** In another body, the creature wears what that body wears. */
function itemInEffect(c: Context, slot: EquipmentSlot, chosen: number): number {
  const body = c.has(powerIds.magicJar) ? possessedBody(c) : undefined;
  // The possessed body's gear is settled first, so Instant Armor then replaces that body's armour
  // and not the character's own. Without such a body, the chosen item stands.
  const item = body ? bestiaryItem(body, slot) : chosen;
  return slot === 'armure' && c.has(powerIds.instantArmor)
    ? instantArmour(c, c.variable(powerIds.instantArmor), item)
    : item;
}

/**
 * Reads the stored `_base` field and leaves it untouched, so the player's choice comes back once
 * the power ends.
 */
export function getEquipPerso(c: Context<Perso>, slot: EquipmentSlot): number {
  const item = itemInEffect(c, slot, c.record[`objets_equipes_${slot}_base`]);
  // Checked last, so the slot is emptied even when the shield comes from a possessed body.
  const isGivenAway = slot === 'bouclier' && c.has(HOLY_SHIELD) && c.variable(HOLY_SHIELD).endsWith('1');
  return isGivenAway ? emptySlotItem : item;
}

/** An ally wears its own gear, or what the player has given it. */
export function getEquipBaseMonstre(c: Context, slot: EquipmentSlot): number {
  const { allies, slot: place } = c;
  const isPersonal =
    allies && place.kind !== 'character' && slotField(allies, place.prefix, 'personalisation_possetequip');
  // The ally's own set counts only when the flag is on; otherwise its gear is read from the
  // creature's record.
  const chosen = isPersonal
    ? Number(getObjEqStr(slotField(allies, place.prefix, 'objets_equipes'), slot))
    : bestiaryItem(c.record, slot);
  // A place missing from the set reads as "", which becomes 0; that and an unreadable number both
  // turn into the empty-slot item.
  return itemInEffect(c, slot, chosen || emptySlotItem);
}

// Text

/** "breastplate (broken), hand of glory (ring of swimming)" */
export function genObjEqTxt(c: Context): string {
  const { record } = c;
  const nameOf = (id: number) => {
    const item = Objets.getById(id);
    return item ? safeText(shownName(item, c.language)) : '';
  };
  const broken = ` (${c.said('broken')})`;
  const names = commonSlots
    .map((slot) => {
      const id = record[`objets_equipes_${slot}`];
      // Empty slots give "", which the filter below drops so that no blank name reaches the list.
      if (!id || id === emptySlotItem) return '';
      const isBroken = (slot === 'armure' && record.armure_cassee) || (slot === 'bouclier' && record.bouclier_casse);
      const ring = c.isCharacter && id === itemIds.handOfGlory ? ` (${nameOf(record.objets_equipes_cou_anneau)})` : '';
      return nameOf(id) + ring + (isBroken ? broken : '');
    })
    .filter(Boolean);
  return things(names);
}

// Runs on import and ties each slot's computed field to its function. The text rule below reads
// these computed fields, so it names the items in effect, not the stored choices.
for (const slot of equipmentSlots) {
  Perso.rules<Context<Perso>>({ [`objets_equipes_${slot}`]: (c: Context<Perso>) => getEquipPerso(c, slot) });
  Monstre.rules<Context<Monstre>>({ [`objets_equipes_${slot}`]: (c: Context) => getEquipBaseMonstre(c, slot) });
}
forEveryone({ objets_equipes_txt: genObjEqTxt });
