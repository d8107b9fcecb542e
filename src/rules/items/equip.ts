import { setSlotField, slotField } from '../../model/allies-per';
import { itemIds } from '../../model/ids/items';
import type { Perso } from '../../model/perso';
import { noPreparedSpells } from '../../model/perso/spells';
import { allySlots } from '../../model/tables/creature-slots';
import { type EquipmentSlot, emptySlotItem, equipmentSlots } from '../../model/tables/equipment-slots';
import { calculating, storing } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { Objets } from '../../store/items';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { getSortsClaNumLibre } from '../levels/level-in';
import { changeRecalcPerso } from '../slots/requests';
import { contextOfSlot } from '../slots/slots';
import { effObjEqStr, getObjEqStr, setObjEqStr } from './equipment-sets';
import { getPouLieArmuBouc } from './item-powers';

/**
 * Puts an item into an equipment slot of the character (creature 0) or of an ally, and asks to recompute what the old
 * and the new item change. Nothing is saved yet.
 */
export function equip(perso: Perso, creature: number, slot: EquipmentSlot, item: number): void {
  const ally = allySlots.find(({ number }) => number === creature);
  const c = ally ? contextOfSlot(perso, ally) : contextOf(perso);
  if (!c) return;
  const old = chosenItem(c, slot);
  setChosen(c, slot, item);
  followChange(c, slot, old, item);
}

/** Takes an item off wherever it is worn, with all that follows. */
export function takeOff(c: Context, item: number): void {
  const worn = equipmentSlots.filter((slot) => chosenItem(c, slot) === item);
  effObjEqStr(c.master, c.slot.number, item);
  for (const slot of worn) followChange(c, slot, item, emptySlotItem);
}

function followChange(c: Context, slot: EquipmentSlot, old: number, item: number): void {
  const protects = slot === 'bouclier' || slot === 'armure';
  if (protects) {
    request(c, 'obj,comp,', abilityPowers(c, slot, old));
    request(c, '', abilityPowers(c, slot, item));
  }
  if (c.isCharacter && slot === 'bouclier' && old === SHIELD_OF_THE_SUN) forgetSpellsOfShield(c.master);
  request(c, 'obj,', Objets.getById(old)?.id_pou_lie ?? 0);
  request(c, protects ? 'echec_sorts,' : '', Objets.getById(item)?.id_pou_lie ?? 0);
  calculating(c, () => recompute(c.record, `objets_equipes_${slot}`));
  const hasRing = chosenItem(c, 'cou_anneau') !== emptySlotItem;
  // Only a Hand of Glory carries a ring at the neck.
  if (slot === 'cou' && item !== itemIds.handOfGlory && hasRing)
    equip(c.master, c.slot.number, 'cou_anneau', emptySlotItem);
}

function request(c: Context, categories: string, powers: string | number): void {
  changeRecalcPerso(c.master, c.slot.prefix, categories, powers);
}

function abilityPowers(c: Context, slot: 'bouclier' | 'armure', item: number): string {
  return getPouLieArmuBouc(c, Objets.getById(item)?.pou_armure_txt ?? '', slot);
}

/** What the character, or the player for an ally, has put into a slot. */
export function chosenItem(c: Context, slot: EquipmentSlot): number {
  if (c.slot.prefix === '') return c.master[`objets_equipes_${slot}_base`] || emptySlotItem;
  const set = c.allies ? slotField(c.allies, c.slot.prefix, 'objets_equipes') : '';
  return Number(getObjEqStr(set, slot)) || emptySlotItem;
}

function setChosen(c: Context, slot: EquipmentSlot, item: number): void {
  const { prefix } = c.slot;
  if (prefix === '') c.master[`objets_equipes_${slot}_base`] = item;
  else if (c.allies) {
    const set = slotField(c.allies, prefix, 'objets_equipes');
    setSlotField(c.allies, prefix, 'objets_equipes', setObjEqStr(set, slot, item));
  }
}

const SHIELD_OF_THE_SUN = 4578;
const levelsOfShield = [0, 1, 2, 3, 4] as const;

/** The shield lends its bearer the spells of a paladin, in a class slot without spells of its own. */
function forgetSpellsOfShield(perso: Perso): void {
  const slot = getSortsClaNumLibre(perso);
  if (slot === 0) return;
  storing(() => {
    recompute(
      perso,
      ...([`classe${slot}_nls_nb`, `classe${slot}_nls_pui`, `classe${slot}_DD`] as const),
      ...([`classe${slot}_nbsorts_txt`, `sorts_cla${slot}_txt`] as const),
      ...levelsOfShield.flatMap((level) => [`grimoire${slot}_${level}`, `classe${slot}_nbsorts${level}`] as const),
    );
  });
  perso[`sorts_cla${slot}`] = noPreparedSpells;
}
