/*
 * Builds the inventory of a character and switches between its sections. Three sections share the
 * list of things and differ in the form beside it; equipment and creation are screens of their
 * own, placed in boxes. Choosing a store or a thing in the lists also moves the option to the
 * section that deals with it.
 */
import type { Perso } from '../../model/perso';
import { Box, type Routes, type Screen } from '../../platform/ui';
import { listPlaces } from '../../rules/items/place-list';
import { persoviewer } from '../../view/viewer';
import { inventorygest, sections } from '../../view/viewer/inventory';
import { equipperso } from '../../view/viewer/inventory/equipment';
import { addingRoutes, forSale, showFirstCategory } from './inventory/adding';
import { creationRoutes, openCreation } from './inventory/creation';
import { equipmentRoutes, openEquipment, showOutfit } from './inventory/equipment';
import { allowLosing, headingOf, placeOf, showPlace, showThing, things } from './inventory/shown';
import { storeRoutes } from './inventory/stores';
import { thingRoutes } from './inventory/things';

export const inventoryRoutes: Routes = {
  inventorygest: {
    pressOpt: onPressOpt,
    selectStore: onSelectStore,
    selectItem: onSelectItem,
    ...addingRoutes,
    ...thingRoutes,
    ...storeRoutes,
  },
  equipperso: equipmentRoutes,
  invcreaobj: creationRoutes,
};

export function openInventory(character: Perso): Screen {
  // The places are listed before the screen is created and the first one shown.
  listPlaces(character);
  const screen = inventorygest.create({ language: character.langue, forSale, things, headingOf });
  showPlace(screen, 'sac_a_dos');
  showFirstCategory(screen);
  return screen;
}

/** The forms that stand beside the lists. */
const forms: Readonly<Record<number, string>> = {
  [sections.add]: 'inv_addobjform',
  [sections.items]: 'inv_actionobjform',
  [sections.stores]: 'inv_actionentform',
};

/** The other sections are screens of their own, built when they are first wanted. */
const screens: readonly (readonly [section: number, box: string, open: () => Screen])[] = [
  [sections.equipped, 'inv_empObjBloc', openEquipment],
  [sections.creation, 'inv_creaObjBloc', openCreation],
];

function onPressOpt(screen: Screen, section: number): void {
  // Undefined for equipment and creation. The loop below then hides all three forms, and the list
  // and the sorting button go with them.
  const form = forms[section];
  for (const itemId of Object.values(forms)) screen.get(itemId).hidden = itemId !== form;
  screen.get('inv_things').hidden = !form;
  // This button belongs to the viewer around the inventory, so the viewer must be live here.
  persoviewer.live.get('triInv').hidden = !form;
  for (const [ownSection, itemId, open] of screens) {
    const box = screen.get(itemId, Box);
    box.hidden = ownSection !== section;
    // An empty box means a first visit. Later visits find the screen in its box and only show it
    // again, so it is not built twice.
    if (!box.hidden && box.children.length === 0) box.add(open());
  }
  // Comes after the loop, so that on a first visit the section is in place before its outfit is
  // shown. It runs on later visits too, as the screen is kept and would otherwise show the outfit
  // of last time.
  if (section === sections.equipped) showOutfit(equipperso.live);
}

function onSelectStore(screen: Screen): void {
  // Where no place is chosen, sac_a_dos is shown, the same one the inventory opens with.
  showPlace(screen, placeOf(screen) ?? 'sac_a_dos');
  screen.set('inv_option', sections.stores);
}

function onSelectItem(screen: Screen): void {
  showThing(screen);
  // Losing is allowed once a thing has been chosen and shown.
  allowLosing(screen, true);
  screen.set('inv_option', sections.items);
}
