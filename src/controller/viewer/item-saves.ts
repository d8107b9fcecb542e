/*
 * Shows item saves of the studied character as HTML and writes that HTML anew when the equipped
 * box or the place changes. The screen is created with a first version already in it. After that,
 * the route reads both controls and passes them to the same builder, so no choice is remembered
 * outside the screen.
 */
import type { Perso } from '../../model/perso';
import { type Handlers, HtmlPanel, type Screen } from '../../platform/ui';
import { listPlaces } from '../../rules/items/place-list';
import type { ListField } from '../../rules/items/places';
import { recalculate } from '../../rules/recalculation/recalculate';
import { htmlViewJSIt } from '../../rules/sheet/item-saves';
import { itemsaveform } from '../../view/viewer/item-saves';
import { studied } from './character';

export const itemSaveRoutes: Handlers = { checkEqIt: showSaves, changeEnt: showSaves };

/**
 * The recalculation and the listing of places both run before the HTML is built; showSaves does
 * not repeat them.
 */
export function openItemSaves(character: Perso): Screen {
  recalculate(character, { onlyPages: true });
  listPlaces(character);
  return itemsaveform.create(character.langue, htmlViewJSIt(character, false, 'sac_a_dos'));
}

/** Also while it cannot be changed, the place says whose items are shown. */
function showSaves(screen: Screen): void {
  const isEquipped = screen.checked('itsave_eqIt');
  const place = screen.text('itsave_storeChoix') as ListField;
  screen.get('itsave_storeChoix').disabled = isEquipped;
  screen.get('itsaveHtml', HtmlPanel).html = htmlViewJSIt(studied(), isEquipped, place);
}
