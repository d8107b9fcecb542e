/** Actions on the selected place. */

import { t } from '../../../app/screen-texts';
import type { Perso } from '../../../model/perso';
import { alertBox, Fold, type Handlers, type Screen } from '../../../platform/ui';
import { changeThings } from '../../../rules/items/carried';
import { sellAll, throwAll } from '../../../rules/items/handling';
import { listPlaces, storeOf } from '../../../rules/items/place-list';
import type { ListField } from '../../../rules/items/places';
import { agrees } from '../../agreement';
import { studied } from '../character';
import { showOffer } from './adding';
import { keep, placeOf, showPlace, showShare } from './shown';

/**
 * Changes or empties the place selected in the inventory. Name, weight and location go through
 * changeStore, which works only for places that are stores, while throwing and selling share
 * empty, which asks first and then redraws.
 */
export const storeRoutes: Handlers = {
  changeEntName: onChangeEntName,
  changePoidsCompte: (screen, isCounted: boolean) => changeStore(screen, { _porte: isCounted }),
  // Choosing 0 is stored as -1, and showStore turns it back into 0.
  changeCarriedIn: (screen, place: number) => changeStore(screen, { _emp: place || -1 }),
  spinEnt: showShare,
  throwEnt: onThrowEnt,
  sellEnt: onSellEnt,
};

function onChangeEntName(screen: Screen): void {
  const name = screen.text('inv_entNom').trim();
  // A name of nothing but spaces is ignored, and the store keeps its old one.
  if (name !== '') changeStore(screen, { _nom: name });
}

/** Changes what the player says about a store: its name, whether its weight counts, and where it is. */
function changeStore(screen: Screen, values: { _nom?: string; _porte?: boolean; _emp?: number }): void {
  const place = placeOf(screen);
  const store = place && storeOf(place);
  if (!store) return;
  const character = studied();
  // The values are written inside the callback, under the store's field plus the suffix, such as
  // _nom. The list of places and the sheet are made anew only afterwards, so both use the new
  // values.
  changeThings(character, [place], [], () => {
    for (const [name, value] of Object.entries(values)) Object.assign(character, { [store.field + name]: value });
  });
  listPlaces(character);
  keep(character);
}

async function onThrowEnt(screen: Screen): Promise<void> {
  await empty(screen, t('Do you really want to get rid of all these items?'), throwAll);
}

async function onSellEnt(screen: Screen): Promise<void> {
  // Read once before asking, so the amount in the question is also the one paid out.
  const share = screen.number('inv_entPrixPartEnt');
  const question = `${t('Do you really want to sell all these items? Your share is ')}${share} ${t('gp')}.`;
  await empty(screen, question, (character, place) => sellAll(character, place, share));
}

async function empty(
  screen: Screen,
  question: string,
  action: (character: Perso, place: ListField) => boolean,
): Promise<void> {
  // Taken before the question, so the answer applies to the place it was asked about.
  const place = placeOf(screen);
  if (!place) return;
  if (!(await agrees(question))) return;
  const isLost = action(studied(), place);
  screen.get('inv_storeDetails', Fold).close();
  showPlace(screen, place);
  showOffer(screen);
  // Not awaited, so the sheet is rewritten without waiting for the player to close the message.
  if (isLost) void alertBox(t('Alert'), t("Items have been unequipped as you don't have its anymore."));
  keep(studied());
}
