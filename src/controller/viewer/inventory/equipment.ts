/** What the character or one of its allies has on. */

import { t } from '../../../app/screen-texts';
import { findStudiedAlliesPer } from '../../../app/studied';
import { itemIds } from '../../../model/ids/items';
import { type EquipmentSlot, emptyEquipmentSet, emptySlotItem } from '../../../model/tables/equipment-slots';
import { alertBox, type Button, type Handlers, masked, type Screen, Select } from '../../../platform/ui';
import { equip } from '../../../rules/items/equip';
import { setObjEqStr } from '../../../rules/items/equipment-sets';
import { outfitOf } from '../../../rules/play/outfit';
import { labelOf } from '../../../rules/texts/names';
import { genOptAllies } from '../../../view/parts/targets';
import { breakable, equipperso, slotPickers } from '../../../view/viewer/inventory/equipment';
import { change, studied } from '../character';
import { keep } from './shown';

/**
 * Shows what the selected creature wears, one picker for each slot, and passes changes on to the
 * character. showOutfit fills the pickers from the creature's outfit, and onChangeEquip puts a
 * newly picked item on and rewrites the sheet. Presets are read from the visible pickers and
 * stored on the character.
 */
export const equipmentRoutes: Handlers = {
  changeNameEquip: (screen) => masked(() => showOutfit(screen)),
  ...Object.fromEntries(
    slotPickers.map(({ slot, event }) => [event, (screen: Screen, item: number) => onChangeEquip(screen, slot, item)]),
  ),
  // Each box passes on only its own field, so the other flag stays as it is.
  checkArmuBroken: (_, armure_cassee_forc: boolean) => onCheckBroken({ armure_cassee_forc }),
  checkBoucBroken: (_, bouclier_casse_forc: boolean) => onCheckBroken({ bouclier_casse_forc }),
  saveMemEq: onSaveMemEq,
};

export function openEquipment(): Screen {
  const character = studied();
  // The creatures the player can choose from; the slots are filled separately by showOutfit.
  const creatures = genOptAllies(character, findStudiedAlliesPer(character), character.langue, true);
  return equipperso.create(creatures, character.avatar_hauteur);
}

/** Offers for each slot what fits there of all that the creature has. */
export function showOutfit(screen: Screen): void {
  const character = studied();
  const creature = screen.number('inv_nomEquip');
  // May be undefined, in which case the pickers are left without options, disabled and hidden.
  const outfit = outfitOf(character, creature);
  for (const { slot, itemId } of slotPickers) {
    const picker = screen.get(itemId, Select);
    const items = outfit?.offered(slot) ?? [];
    picker.setOptions(items.map((item) => ({ text: labelOf(item, character.langue), value: item.id })));
    // Also true for an empty list, so a slot that offers nothing or just the empty item cannot be
    // opened.
    picker.disabled = items.every(({ id }) => id === emptySlotItem);
    picker.hidden = !outfit?.slots.includes(slot);
    screen.fill({ [itemId]: outfit?.worn(slot) });
    const broken = breakable[slot];
    if (broken) {
      screen.get(broken.group).hidden = picker.hidden;
      // The flags belong to the character, who is creature 0, so an ally never gets the box.
      screen.get(broken.itemId).hidden = creature !== 0 || picker.disabled;
    }
  }
  // Comes after the loop, because it reads the neck picker and overrides what the loop did to the
  // ring beside it.
  showRingAtNeck(screen);
  screen.fill({
    inv_ObjEqArmuBroken: character.armure_cassee_forc,
    inv_ObjEqBoucBroken: character.bouclier_casse_forc,
  });
}

/** Only the Hand of Glory carries one. */
function showRingAtNeck(screen: Screen): void {
  const isShown = !screen.get('inv_ObjEqCou').hidden && screen.number('inv_ObjEqCou') === itemIds.handOfGlory;
  screen.get('inv_ObjEqCou_Anneau').hidden = !isShown;
  if (!isShown) screen.fill({ inv_ObjEqCou_Anneau: emptySlotItem });
}

function onChangeEquip(screen: Screen, slot: EquipmentSlot, item: number): void {
  equip(studied(), screen.number('inv_nomEquip'), slot, item);
  // Only the neck decides whether the ring picker is there.
  if (slot === 'cou') showRingAtNeck(screen);
  keep(studied());
}

function onCheckBroken(values: { armure_cassee_forc?: boolean; bouclier_casse_forc?: boolean }): void {
  change(values, 'base,obj,comp,');
}

/** The character keeps what is shown, whoever wears it. */
async function onSaveMemEq(screen: Screen, { icon }: Button): Promise<void> {
  // The icon's name without its first character is the preset number, so an icon ending in 2 after
  // one character leads to equip_mem2.
  const preset = icon.slice(1) as '1' | '2' | '3';
  const shown = slotPickers.filter(({ itemId }) => !screen.get(itemId).hidden);
  // Starts from the empty set, so the old preset is replaced as a whole and slots that are hidden
  // stay empty. A picker without a value counts as the empty item.
  studied()[`equip_mem${preset}`] = shown.reduce(
    (set, { slot, itemId }) => setObjEqStr(set, slot, screen.number(itemId) || emptySlotItem),
    emptyEquipmentSet,
  );
  // The number is appended outside t, so that one translated text serves all three presets.
  await alertBox(t('Alert'), t('This configuration has been set up as equipment preset #') + preset);
}
