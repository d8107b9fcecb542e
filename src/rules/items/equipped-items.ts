import { getTextLangue } from '../../app/language';
import { slotField } from '../../model/allies-per';
import { Monstre } from '../../model/monstre';
import { Perso } from '../../model/perso';
import { commonSlots, type EquipmentSlot, emptySlotItem, equipmentSlots } from '../../model/tables/equipment-slots';
import { Objets } from '../../store/items';
import { safeText } from '../../text/entities';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { possessedBody } from '../forms/shape-spells';
import { shownName } from '../texts/names';
import { bestiaryItem, getObjEqStr } from './equipment-sets';

/** The item in effect in each equipment slot: the one chosen, unless a power puts another one there. */

// Instant Armor

type BySize = readonly [small: number, medium: number, others: number];

/** For each kind of armour, the items from a caster level on. */
const instantArmours: readonly (readonly (readonly [level: number, items: BySize])[])[] = [
  [
    [0, [1950, 1625, 1725]],
    [6, [1900, 1675, 1725]],
    [9, [1875, 1700, 1725]],
    [12, [1850, 1725, 1725]],
  ],
  [
    [0, [1954, 1629, 1704]],
    [9, [1904, 1679, 1704]],
    [12, [1879, 1704, 1704]],
  ],
  [
    [0, [1955, 1630, 1680]],
    [12, [1905, 1680, 1680]],
  ],
  [[0, [1957, 1632, 1632]]],
];

/** "12/1": the caster level, then the kind of armour. */
function instantArmour(c: Context, entered: string, chosen: number): number {
  const level = getValSlCode(entered, 1) || 0;
  const kind = instantArmours[getValSlCode(entered, 2) || 0];
  const [small, medium, others] = kind?.findLast(([from]) => level >= from)?.[1] ?? [chosen, chosen, chosen];
  return { 4: small, 5: medium }[c.record.typ_taille] ?? others;
}

// Slots

const MAGIC_JAR = 2566;
const INSTANT_ARMOR = 5620;
const HOLY_SHIELD = 7920;

/** In another body, the creature wears what that body wears. */
function itemInEffect(c: Context, slot: EquipmentSlot, chosen: number): number {
  const body = c.has(MAGIC_JAR) ? possessedBody(c) : undefined;
  const item = body ? bestiaryItem(body, slot) : chosen;
  return slot === 'armure' && c.has(INSTANT_ARMOR) ? instantArmour(c, c.variable(INSTANT_ARMOR), item) : item;
}

export function getEquipPerso(c: Context, slot: EquipmentSlot): number {
  const item = itemInEffect(c, slot, c.record[`objets_equipes_${slot}_base`]);
  const isGivenAway = slot === 'bouclier' && c.has(HOLY_SHIELD) && c.variable(HOLY_SHIELD).endsWith('1');
  return isGivenAway ? emptySlotItem : item;
}

/** An ally wears its own gear, or what the player has given it. */
export function getEquipBaseMonstre(c: Context, slot: EquipmentSlot): number {
  const { allies, slot: place } = c;
  const isPersonal =
    allies && place.kind !== 'character' && slotField(allies, place.prefix, 'personalisation_possetequip');
  const chosen = isPersonal
    ? Number(getObjEqStr(slotField(allies, place.prefix, 'objets_equipes'), slot))
    : bestiaryItem(c.record, slot);
  return itemInEffect(c, slot, chosen || emptySlotItem);
}

// Text

const HAND_OF_GLORY = 3112;

/** "breastplate (broken), hand of glory (ring of swimming)" */
export function genObjEqTxt(c: Context): string {
  const { record } = c;
  const { langue } = c.master;
  const nameOf = (id: number) => {
    const item = Objets.getById(id);
    return item ? safeText(shownName(item, langue)) : '';
  };
  const broken = ` (${getTextLangue('broken', langue)})`;
  return commonSlots
    .map((slot) => {
      const id = record[`objets_equipes_${slot}`];
      if (!id || id === emptySlotItem) return '';
      const isBroken = (slot === 'armure' && record.armure_cassee) || (slot === 'bouclier' && record.bouclier_casse);
      const ring = c.isCharacter && id === HAND_OF_GLORY ? ` (${nameOf(record.objets_equipes_cou_anneau)})` : '';
      return nameOf(id) + ring + (isBroken ? broken : '');
    })
    .filter(Boolean)
    .join(', ');
}

for (const slot of equipmentSlots) {
  Perso.rules<Context>({ [`objets_equipes_${slot}`]: (c: Context) => getEquipPerso(c, slot) });
  Monstre.rules<Context>({ [`objets_equipes_${slot}`]: (c: Context) => getEquipBaseMonstre(c, slot) });
}
forEveryone({ objets_equipes_txt: genObjEqTxt });
