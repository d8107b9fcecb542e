/** Adding and buying: the player finds a thing by its category and kind, or by its name. */

import { firstCustomId } from '../../../app/custom-items';
import { t } from '../../../app/screen-texts';
import { itemKinds } from '../../../model/ids/item-kinds';
import type { Objet } from '../../../model/objet';
import { inOrder, type Rows } from '../../../platform/store';
import {
  alertBox,
  Figure,
  Fold,
  type Handlers,
  Picture,
  pickFromList,
  type Screen,
  Select,
} from '../../../platform/ui';
import { wealthOf } from '../../../rules/items/coins';
import { computedItem } from '../../../rules/items/computed-items';
import { deleteCustomItem } from '../../../rules/items/custom-item-removal';
import { isForSale, isOffered, isSized, type Kind, narrowings } from '../../../rules/items/for-sale';
import { addThings, buyThings } from '../../../rules/items/handling';
import type { ListField } from '../../../rules/items/places';
import { shownWeight } from '../../../rules/items/weight';
import { labelOf, type Named } from '../../../rules/texts/names';
import { Armes_temp1, Armures_temp1, Boucliers_temp1, Objets } from '../../../store/items';
import { TypesDObjets } from '../../../store/pick-lists';
import { languageSuffix } from '../../../text/language';
import { cutTo } from '../../../text/numbers';
import { convTai } from '../../../text/units';
import { agreesToDelete } from '../../agreement';
import { studied } from '../character';
import { hasRoom, keep, placeOf, showPlace, stepQuantity } from './shown';

/**
 * Lets the player narrow a choice from category to kind to thing, or jump to one by name, and then
 * put it in a place or buy it. Each choice cascades downwards: showCategory sets up the kind
 * picker, showKind filters forSale and selects a thing, offerOne resets the quantity, and
 * showOffer refreshes price, weight and details. The form itself holds the choice, since chosen
 * and priceOf read it anew at each call, so a field must be filled before the function that reads
 * it runs. Adding and buying both end in showAdded, which redraws the place and the offer and then
 * rewrites the sheet.
 */
export const addingRoutes: Handlers = {
  changeTypeObj: (screen, category: number) => showCategory(screen, category),
  changeTypeArme: showKind,
  changeTypeArmure: showKind,
  changeWIEmp: showKind,
  searchObj: onSearchObj,
  changeObj: showOffer,
  // The step may also change the quantity itself, so price and weight are shown again: with step
  // 10 an untouched 1 becomes 10, while a 7 stays 7.
  pressIncQte(screen, step: number) {
    stepQuantity(screen, 'inv_addObjQte', step);
    showOffer(screen);
  },
  RAZQte: offerOne,
  addObjToStore: onAddObjToStore,
  buyObj: onBuyObj,
  delObj: onDelObj,
};

/** The things of the category and kind chosen on the form. */
export const forSale = Objets.view({ where: () => false });

// Kinds

interface KindPicker {
  itemId: string;
  label: string;
  /**
   * Left out where the picker keeps the options it already has; showCategory then changes its
   * label and value only.
   */
  kinds?: Rows<Named>;
}

/**
 * Armour and shield share one picker, whose options and label are exchanged with the category. A
 * category without an entry has no picker and is narrowed by category alone.
 */
const kindPickers: Readonly<Record<number, KindPicker>> = {
  [itemKinds.weapon]: { itemId: 'inv_armetyp', label: 'Weapon Type', kinds: Armes_temp1 },
  [itemKinds.armour]: { itemId: 'inv_armuretyp', label: 'Armor Type', kinds: Armures_temp1 },
  [itemKinds.shield]: { itemId: 'inv_armuretyp', label: 'Shield Type', kinds: Boucliers_temp1 },
  [itemKinds.wondrous]: { itemId: 'inv_emptyp', label: 'Slot' },
};

/** Some categories hold only what players make: the form starts on the first that has something. */
export function showFirstCategory(screen: Screen): void {
  const categories = screen.get('inv_addObjTyp', Select).options;
  // The order of the options decides which category counts as first, and one without a thing for
  // sale is passed over.
  const first = categories.find(({ value }) => Objets.records.some((item) => item.type1 === value && isForSale(item)));
  screen.fill({ inv_addObjTyp: first?.value });
  showCategory(screen, screen.number('inv_addObjTyp'));
}

/** Offers the things of a category: of the kind wanted, else of the kind chosen last, else of the usual one. */
function showCategory(screen: Screen, category: number, wanted?: Kind): void {
  // Pickers are hidden by comparing item ids, not categories: armour and shield have the same id,
  // so comparing categories would let the shield entry hide the picker that armour has just shown.
  const picker = kindPickers[category];
  for (const { itemId } of Object.values(kindPickers)) screen.get(itemId).hidden = itemId !== picker?.itemId;
  if (picker) {
    const { langue } = studied();
    const select = screen.get(picker.itemId, Select);
    const { kinds } = picker;
    // Read before the options are replaced, because the picker may not hold the old value
    // afterwards.
    const before = select.value as Kind;
    if (kinds) {
      const rows = inOrder(kinds.records, [`nomCS_${languageSuffix(langue)}`]);
      select.setOptions(rows.map((kind) => ({ text: labelOf(kind, langue), value: kind.id })));
    }
    select.label = t(picker.label);
    // The wanted kind comes from the search. Without one, the old value stays if it survived the
    // new options, otherwise the first kind of the category's narrowing is taken.
    const kind = wanted ?? (select.value === before ? before : narrowings[category].first);
    screen.fill({ [picker.itemId]: kind });
  }
  showKind(screen);
}

/** Of one kind, the plain thing of the character's size costs least. Cursed and famous ones cost nothing and have no size. */
function plainest(items: readonly Objet[]): Objet | undefined {
  // The misfit is 0 for the right size, 1 for a wrong one and 2 for a thing without size, and
  // price only decides between equals. Of a fitting thing at 15, a fitting one at 5 and a
  // wrong-sized one at 2, the one at 5 wins. Equal prices keep the order of the list, and an empty
  // list gives undefined.
  const size = studied().typ_taille;
  const misfit = (item: Objet) => (isSized(item) ? Number(item.taille !== size) : 2);
  const price = ({ id }: Objet) => computedItem(id)?.prix ?? 0;
  return items.toSorted((a, b) => misfit(a) - misfit(b) || price(a) - price(b))[0];
}

function showKind(screen: Screen): void {
  const { langue } = studied();
  const category = screen.number('inv_addObjTyp');
  const picker = kindPickers[category];
  // Stays undefined for a category without a picker.
  const kind = picker && (screen.get(picker.itemId, Select).value as Kind);
  forSale.show({ where: (item) => isOffered(item, category, kind), orderBy: [`nomCS_${languageSuffix(langue)}`] });
  // Needs the view as just filtered. Without a picker the first thing by name is taken, as there
  // is no kind to find the plainest of.
  screen.fill({ inv_addObjNom: (picker ? plainest(forSale.records) : forSale.records[0])?.id });
  offerOne(screen);
}

async function onSearchObj(screen: Screen): Promise<void> {
  const { langue } = studied();
  const items = inOrder(Objets.where(isForSale), [`nomCS_${languageSuffix(langue)}`]);
  const kinds = new Map(TypesDObjets.records.map((category) => [category.id, labelOf(category, langue)]));
  const options = items.map((item) => ({ text: labelOf(item, langue), kind: kinds.get(item.type1), value: item.id }));
  // The options are built from items in the same order, so the returned place is also an index
  // into items.
  const place = await pickFromList(t('Search'), options, items.indexOf(chosen(screen) as Objet));
  // Compared with undefined because 0 is a valid place, the first in the list.
  if (place === undefined) return;
  const item = items[place];
  const narrowing = narrowings[item.type1];
  screen.fill({ inv_addObjTyp: item.type1 });
  // This selects a thing of its own through showKind, so the found one has to be set afterwards or
  // it would be replaced.
  showCategory(screen, item.type1, narrowing && item[narrowing.field]);
  screen.set('inv_addObjNom', item.id);
}

// Offer

const chosen = (screen: Screen) => computedItem(screen.number('inv_addObjNom'));

/**
 * Quantity times rate times unit price: 3 things at rate 0.5 and price 15 make 22.5. Without a
 * chosen thing it is 0. Display and purchase both use it, so what is charged is worked out the
 * same way as what is shown.
 */
function priceOf(screen: Screen): number {
  const price = chosen(screen)?.prix ?? 0;
  return cutTo(2, screen.number('inv_addObjQte') * screen.number('inv_addObjCoefAchat') * price);
}

/** Another thing is not bought by the dozen because the last one was. */
function offerOne(screen: Screen): void {
  screen.fill({ inv_addObjQte: 1 });
  showOffer(screen);
}

/** Shows what the chosen thing costs and weighs. */
export function showOffer(screen: Screen): void {
  const character = studied();
  const wealth = wealthOf(character);
  const item = chosen(screen);
  const price = priceOf(screen);
  const weight = (item?.poids ?? 0) * screen.number('inv_addObjQte');
  // Custom things have ids from firstCustomId upwards, that id included; the delete button is
  // hidden for lower ones.
  screen.get('inv_delBut').hidden = !item || item.id < firstCustomId;
  screen.get('inv_objIcon', Picture).src = item?.icone ?? '';
  screen.get('inv_taiObj').hidden = !item || !isSized(item);
  screen.get('inv_taiObj', Figure).marked = item?.taille !== character.typ_taille;
  // A price equal to the wealth is not marked, only a higher one.
  screen.get('inv_addObjPrix', Figure).marked = price > wealth;
  screen.fill({
    inv_addObjPrix: price,
    inv_addObjPoids: shownWeight(weight, character.langue, 2),
    inv_addObjRichesse: wealth,
    inv_taiObj: item ? t(convTai(item.taille)) : '',
  });
  // Has to come last, since detailsOf reads back whether the size is hidden or marked and the
  // value just filled in.
  screen.get('inv_addDetails', Fold).text = detailsOf(screen);
}

/** What is folded away and would surprise afterwards: how many go where, at what rate, and a size that does not fit. */
function detailsOf(screen: Screen): string {
  const rate = screen.number('inv_addObjCoefAchat');
  const size = screen.get('inv_taiObj', Figure);
  // Parts that do not apply are false and get filtered out: 2 things at rate 0.5 in a fitting size
  // give the quantity, the place and "50 %". Rounding removes floating-point remainders, as 1.1 *
  // 100 is slightly more than 110.
  return [
    `${t('Quantity')} ${screen.number('inv_addObjQte')}`,
    screen.get('inv_addObjEmp', Select).text,
    rate !== 1 && `${Math.round(rate * 100)} %`,
    !size.hidden && size.marked && `${size.label} ${size.value}`,
  ]
    .filter(Boolean)
    .join(' · ');
}

function onAddObjToStore(screen: Screen): void {
  const item = chosen(screen);
  if (!item) return;
  const place = screen.text('inv_addObjEmp') as ListField;
  // Nothing is paid here. hasRoom has already told the player when it fails, so no further message
  // is needed.
  if (!hasRoom(place, item.id, screen.number('inv_addObjQte'))) return;
  addThings(studied(), place, item.id, screen.number('inv_addObjQte'));
  showAdded(screen, place, item);
}

async function onBuyObj(screen: Screen): Promise<void> {
  const item = chosen(screen);
  const place = screen.text('inv_addObjEmp') as ListField;
  // Checked before buyThings, so that nothing is bought when the place cannot take it.
  if (item && !hasRoom(place, item.id, screen.number('inv_addObjQte'))) return;
  if (!item || !buyThings(studied(), place, item.id, screen.number('inv_addObjQte'), priceOf(screen))) {
    await alertBox('Message', t('Too expensive'));
    return;
  }
  showAdded(screen, place, item);
}

/**
 * showPlace selects the thing just added, showOffer then compares the price with the wealth left
 * after a purchase, and keep writes the sheet from the changed character.
 */
function showAdded(screen: Screen, place: ListField, item: Objet): void {
  screen.get('inv_addDetails', Fold).close();
  showPlace(screen, place, item.id);
  showOffer(screen);
  keep(studied());
}

async function onDelObj(screen: Screen): Promise<void> {
  const item = chosen(screen);
  if (!item) return;
  if (!(await agreesToDelete(item[`nom_${languageSuffix(studied().langue)}`]))) return;
  deleteCustomItem(item.id);
  // Filters the view again, so that the deleted thing leaves the list and another one is selected.
  showKind(screen);
  // Also redraws the shown place, which may have held the deleted thing; with no place selected it
  // turns to sac_a_dos.
  showPlace(screen, placeOf(screen) ?? 'sac_a_dos');
}
