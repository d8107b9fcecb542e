/** What the inventory shows of the place and of the thing that are selected. */

import { inLetters } from '../../../app/screen-texts';
import type { Objet } from '../../../model/objet';
import type { Perso } from '../../../model/perso';
import type { Entrepot } from '../../../model/pick-list-entries';
import { calculating } from '../../../platform/calculation';
import { inOrder, Store } from '../../../platform/store';
import { Button, List, quietly, type Screen, Spinner } from '../../../platform/ui';
import { contextOf } from '../../../rules/character-context';
import { computedItem } from '../../../rules/items/computed-items';
import { hasRoomFor, heldIn, mostAtOnce, shareOf } from '../../../rules/items/handling';
import { countAndWeight } from '../../../rules/items/inventory-texts';
import { storeOf } from '../../../rules/items/place-list';
import { type ListField, listAt, slotPrefixOf } from '../../../rules/items/places';
import { shownWeight } from '../../../rules/items/weight';
import { calcPoidsTotEnt, saleRatio, unitPrice } from '../../../rules/items/worth';
import { htmlViewObj } from '../../../rules/sheet/belongings';
import { labelOf } from '../../../rules/texts/names';
import { Entrepots } from '../../../store/pick-lists';
import { chgtCharHtmlRev } from '../../../text/entities';
import { readEntries } from '../../../text/item-entries';
import { languageSuffix } from '../../../text/language';
import { cutTo } from '../../../text/numbers';
import { persoviewer } from '../../../view/viewer';
import { refuse } from '../../refusal';
import { studied } from '../character';

/** The things of the place. */
export const things = new Store<Objet>();

/**
 * Undefined as long as no place is selected, so callers have to check or give a fallback.
 */
export const placeOf = (screen: Screen) =>
  screen.get('inv_listStores', List<Entrepot>).selected?.codeEnt as ListField | undefined;
export const thingOf = (screen: Screen) => screen.get('inv_listItems', List<Objet>).selected;

/** Whether so many more fit into a place. If not, the player is told. */
export function hasRoom(place: ListField, item: number, count: number): boolean {
  // refuse runs only when there is no room, and callers stop on the result without a message of
  // their own.
  return hasRoomFor(studied(), place, item, count) || refuse('There is no room for so many in one place.');
}

/** Writes anew the section of the sheet that lists the things. */
export function keep(character: Perso): void {
  // Has to be called after the character has changed, since the section is built from the state at
  // that moment.
  const c = contextOf(character);
  character.html_obj = calculating(c, () => htmlViewObj(c));
}

// Order

/** The picture of the sort button tells how things are grouped: by their first letter, or by category. */
const letters = 'categories';
/**
 * Looked up at each call. Its icon is the only record of the order in use: 'categories' goes with
 * order by letter, 'A' with order by category.
 */
const sortButton = () => persoviewer.live.get('triInv', Button);

/**
 * Tests the same icon as sorted, so that things under one heading also stand together in the list.
 * By letter, "rope" comes under "R".
 */
export function headingOf(item: Objet): string {
  const isByLetter = sortButton().icon === letters;
  return isByLetter
    ? item[`nomCS_${languageSuffix(studied().langue)}`].charAt(0).toUpperCase()
    : chgtCharHtmlRev(item.type1txt);
}

function sorted(items: readonly Objet[]): Objet[] {
  const name = `nomCS_${languageSuffix(studied().langue)}` as const;
  // By category, the name still orders the things within each one.
  return inOrder(items, sortButton().icon === letters ? [name] : ['type1txt', name]);
}

export function onTriInv(): void {
  // The icon changes first because sorted reads it; the other way round the list would keep its
  // old order.
  sortButton().icon = sortButton().icon === letters ? 'A' : letters;
  things.replace(sorted(things.records));
}

// Place

/** Shows a place, and selects one of its things: the wanted one, else the first. */
export function showPlace(screen: Screen, place: ListField, wanted?: number): void {
  const entries = readEntries(listAt(studied(), place));
  const items = entries.flatMap(({ id, count }) => {
    const item = computedItem(id);
    // An entry whose item cannot be found is left out of the list. For the others, the text with
    // count and weight is written onto the object that computedItem returned.
    return item ? [Object.assign(item, { nbEnt: countAndWeight(item, count, studied().langue) })] : [];
  });
  things.replace(sorted(items));
  // If the wanted thing is no longer there, the first one takes its place; an empty place leaves
  // thing undefined.
  const thing = things.records.find(({ id }) => id === wanted) ?? things.records[0];
  const list = screen.get('inv_listItems', List<Objet>);
  quietly(screen, () => {
    screen.get('inv_listStores', List<Entrepot>).selected = Entrepots.find('codeEnt', place);
    list.selected = thing;
  });
  if (thing) list.reveal(thing);
  // Spoken only when the wanted thing was really found, not for the first one standing in.
  if (thing && thing.id === wanted) list.say(thing);
  // showThing finds the place and the thing through the two lists, so both selections must be made
  // before.
  showThing(screen);
  showStore(screen, place);
  allowLosing(screen, false);
}

/** Only what the player has tapped can be thrown or sold, not what was selected in its place. */
export function allowLosing(screen: Screen, isTapped: boolean): void {
  for (const itemId of ['inv_butThrow', 'inv_butSell']) screen.get(itemId).disabled = !isTapped;
}

function showStore(screen: Screen, place: ListField): void {
  const character = studied();
  const store = storeOf(place);
  const record = Entrepots.find('codeEnt', place);
  // A place that is not a store has no fields of its own: its weight counts only when its slot
  // prefix is empty. A store that is carried in nothing has -1 in its _emp field, which is shown
  // as 0.
  screen.fill({
    inv_entNom: record ? inLetters(labelOf(record, character.langue)) : '',
    inv_entPoids: shownWeight(calcPoidsTotEnt(character, place), character.langue),
    inv_entPoidsCompte: store ? character[`${store.field}_porte`] : slotPrefixOf(place) === '',
    inv_entCarriedIn: store ? Math.max(0, character[`${store.field}_emp`]) : 0,
  });
  for (const itemId of ['inv_entNom', 'inv_butChgtEntName', 'inv_entPoidsCompte', 'inv_entCarriedIn']) {
    screen.get(itemId).disabled = !store;
  }
  // With nothing in the list there is nothing to throw or sell.
  for (const itemId of ['inv_butTAll', 'inv_butSAll']) screen.get(itemId).disabled = !listAt(character, place);
  showShare(screen);
}

export function showShare(screen: Screen): void {
  const place = placeOf(screen);
  if (!place) return;
  const [ratio, people] = [screen.number('inv_entCoefVente'), screen.number('inv_entSharesNum')];
  screen.fill({ inv_entPrixPartEnt: shareOf(studied(), place, ratio, people) });
}

/** From now on a quantity changes by this much. One that was not touched yet begins there. */
export function stepQuantity(screen: Screen, itemId: string, step: number): void {
  const quantity = screen.get(itemId, Spinner);
  quantity.step = step;
  // Untouched means a value of 1, so a 1 set by the player counts as well. Step 10 turns 1 into 10
  // but leaves 7 alone until the next press.
  if (quantity.value === 1) quantity.value = step;
}

// Thing

const ofUnits = 'inv_actionNbItemCharges';
const ofCharges = ['inv_actionChargesMax', 'inv_actionNbCharges'];
const ofHitPoints = ['inv_actionPrMax', 'inv_actionPs', 'inv_actionNbPr'];

/** Shows the selected thing: how many there are, and what the first of them is like. */
export function showThing(screen: Screen): void {
  // With nothing selected or held both are undefined, and the fallbacks below show an empty name,
  // a count of 0 and no charges or hit points.
  const { held, item } = heldThing(screen) ?? {};
  const hasCharges = (item?.charges_max ?? 0) > 0;
  const hasHitPoints = (item?.pr ?? 0) > 0;
  // Units are told apart only when they can differ, in charges or in hit points.
  screen.get(ofUnits).hidden = !hasCharges && !hasHitPoints;
  for (const itemId of ofCharges) screen.get(itemId).hidden = !hasCharges;
  for (const itemId of ofHitPoints) screen.get(itemId).hidden = !hasHitPoints;
  // At least 1, so the first unit stays a valid choice even when nothing is held.
  screen.get(ofUnits, Spinner).max = held?.count ?? 1;
  screen.get('inv_actionNbCharges', Spinner).max = item?.charges_max;
  screen.get('inv_actionNbPr', Spinner).max = item?.pr;
  screen.fill({
    inv_actionName: item ? labelOf(item, studied().langue) : '',
    inv_actionQteMax: held?.count ?? 0,
    inv_actionQte: 1,
    inv_actionChargesMax: item?.charges_max,
    inv_actionPrMax: item?.pr,
    inv_actionPs: Math.max(0, item?.ps ?? 0),
    [ofUnits]: 1,
  });
  // Comes last, because it reads the unit number that has just been set back to 1.
  showUnit(screen);
}

function heldThing(screen: Screen) {
  const [place, item] = [placeOf(screen), thingOf(screen)];
  const held = place && item && heldIn(studied(), place, item.id);
  return held && { held, item };
}

/** Shows one of the units of the selected thing. */
export function showUnit(screen: Screen): void {
  const held = heldThing(screen)?.held;
  // Units are numbered from 1 on the form but from 0 in the lists: unit 3 reads charges[2].
  const unit = screen.number(ofUnits) - 1;
  // How many can be handled at once is given by mostAtOnce for the held things, which need not be
  // their count.
  screen.get('inv_actionQte', Spinner).max = held ? mostAtOnce(held) : 1;
  screen.fill({ inv_actionNbCharges: held?.charges[unit], inv_actionNbPr: held?.hitPoints[unit] });
  // The price depends on the charges, so it follows once those of the chosen unit are filled in.
  showPrice(screen);
}

export function showPrice(screen: Screen): void {
  const item = thingOf(screen);
  // Uses the charges on the form, not those held, so changing that number changes the price. A
  // unit price of 100 at ratio 0.5 for 3 units gives 150; without a thing it is 0.
  const price = item ? unitPrice(item, screen.number('inv_actionNbCharges')) : 0;
  const ratio = item ? saleRatio(item, screen.number('inv_actionCoefVente')) : 0;
  const gold = price * ratio * screen.number('inv_actionQte');
  screen.fill({ inv_actionPrix: cutTo(2, gold) });
}
