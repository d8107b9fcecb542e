/** Actions on the selected thing. */

import { t } from '../../../app/screen-texts';
import type { Perso } from '../../../model/perso';
import { alertBox, Fold, type Handlers, List, type Screen, Spinner } from '../../../platform/ui';
import { changeUnit, type Lot, moveThings, sellThings, throwThings } from '../../../rules/items/handling';
import type { ListField } from '../../../rules/items/places';
import { studied } from '../character';
import { showOffer } from './adding';
import { allowLosing, hasRoom, keep, placeOf, showPlace, showPrice, showUnit, stepQuantity, thingOf } from './shown';

export const thingRoutes: Handlers = {
  spinItem: showPrice,
  spinObj: showUnit,
  // Hands on the charges alone; the route below hands on the hit points alone, so one call changes
  // one of the two.
  spinCh: (screen, charges: number) => onChangeUnit(screen, { charges }),
  spinPr: (screen, hitPoints: number) => onChangeUnit(screen, { hitPoints }),
  pressIncQte2(screen, step: number) {
    stepQuantity(screen, 'inv_actionQte', step);
    showPrice(screen);
  },
  RAZQte2: (screen) => setQuantity(screen, 1),
  allQte: (screen) => setQuantity(screen, screen.number('inv_actionQteMax')),
  throwObj: (screen) => act(screen, throwThings),
  // The price used is the one on the screen at the moment of the sale, not a fresh calculation.
  sellObj: (screen) => act(screen, (character, lot) => sellThings(character, lot, screen.number('inv_actionPrix'))),
  moveObj: onMoveObj,
};

function onMoveObj(screen: Screen): void {
  const to = screen.text('inv_actionEmp') as ListField;
  const lot = lotOf(screen);
  // A move to the place where the thing already is skips the room check. For another place the
  // whole count must fit, otherwise nothing happens.
  if (lot && (lot.place === to || hasRoom(to, lot.item, lot.count)))
    act(screen, (character) => moveThings(character, lot, to));
}

function setQuantity(screen: Screen, quantity: number): void {
  screen.set('inv_actionQte', quantity);
  showPrice(screen);
}

/**
 * Reads place, id, count and unit from the controls at the moment of the call. The result is
 * undefined without a place or a selected thing, and the callers then do nothing.
 */
function lotOf(screen: Screen): Lot | undefined {
  const [place, item] = [placeOf(screen), thingOf(screen)];
  if (!place || !item) return undefined;
  return {
    place,
    item: item.id,
    count: screen.number('inv_actionQte'),
    unit: screen.get('inv_actionNbItemCharges', Spinner).value,
  };
}

function onChangeUnit(screen: Screen, values: { charges?: number; hitPoints?: number }): void {
  const lot = lotOf(screen);
  if (!lot) return;
  changeUnit(studied(), lot, values);
  showUnit(screen);
  keep(studied());
}

/**
 * Throwing, selling and moving share this course. The lot is read once, before the action: its
 * place and id are needed afterwards to show the place again and to find out whether the same
 * thing is still selected.
 */
function act(screen: Screen, action: (character: Perso, lot: Lot) => boolean): void {
  const lot = lotOf(screen);
  if (!lot) return;
  const isLost = action(studied(), lot);
  screen.get('inv_actionDetails', Fold).close();
  showPlace(screen, lot.place, lot.item);
  const isLeft = thingOf(screen)?.id === lot.item;
  allowLosing(screen, isLeft);
  if (!isLeft) screen.get('inv_listItems', List).focus();
  showOffer(screen);
  // Not awaited, so the character is kept without waiting for the player to close the alert.
  if (isLost) void alertBox(t('Alert'), t("This item has been unequipped as you don't have it anymore."));
  keep(studied());
}
