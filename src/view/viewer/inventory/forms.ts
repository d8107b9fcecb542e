/**
 * The three forms beside the list of things. Each has what is needed every time, a fold with the rest, and at its foot
 * what comes of it with the buttons that do it.
 */

import { inLetters, t } from '../../../app/screen-texts';
import type { Objet } from '../../../model/objet';
import type { Entrepot, TypeDObjet } from '../../../model/pick-list-entries';
import type { Rows } from '../../../platform/store';
import {
  button,
  type Control,
  type EventName,
  fieldset,
  figure,
  fold,
  picture,
  row,
  segmented,
  select,
  spinner,
  stack,
  textField,
} from '../../../platform/ui';
import { isStocked } from '../../../rules/items/for-sale';
import { labelOf } from '../../../rules/texts/names';
import { Entrepots, Entrepots2, TypesDObjets } from '../../../store/pick-lists';
import { type Language, languageSuffix } from '../../../text/language';
import './forms.css';

/** Where wondrous items are worn. */
const wornAt = [
  ['Head', 'tete'],
  ['Headband', 'front'],
  ['Eyes', 'yeux'],
  ['Neck', 'cou'],
  ['Shoulders', 'epaules'],
  ['Chest', 'torse'],
  ['Body', 'corps'],
  ['Belt', 'taille'],
  ['Wrists', 'poignets'],
  ['Hands', 'mains'],
  ['Feet', 'pieds'],
  ['Hooves', 'sabots'],
  ['None', 'aucun'],
] as const;

/**
 * Shared by the store picker of the add form and the "Move to" picker of the item form. Both
 * therefore yield a `codeEnt`, whereas "Carried in" in the store form yields an `id` from
 * `Entrepots2`; the two kinds of value must not be mixed up.
 */
const places = (language: Language) => ({
  rows: Entrepots,
  // The label passes through `inLetters` here, which the "Carried in" picker doesn't do with its
  // own labels.
  text: (place: Entrepot) => inLetters(labelOf(place, language)),
  value: 'codeEnt' as const,
});

/**
 * A figure without a value: it is filled later through its item id. The label is translated here,
 * so callers pass English.
 */
const shown = (itemId: string, label: string) => figure({ itemId, label: t(label) });

/**
 * The foot of a form: figures stacked in one block, then the buttons in the order given. The id
 * `inv_outcome` comes back in all three forms, so look it up within a form and not on the whole
 * screen.
 */
const outcome = (figures: Control[], buttons: Control[]) =>
  row({ itemId: 'inv_outcome' }, [stack(figures), ...buttons]);

/** For large numbers of things: by how much the quantity changes, and the way back to one. */
const steps = (itemId: string, press: EventName, reset: EventName) =>
  row({ itemId: 'inv_steps' }, [
    segmented({
      itemId,
      name: t('Step of the quantity'),
      value: 1,
      press,
      buttons: [1, 10, 100, 1000].map((step) => ({ text: String(step), value: step })),
    }),
    button({ text: '->1', name: t('Quantity back to 1'), tap: reset }),
  ]);

/**
 * Starts at half the price and moves in tenths between 0.2 and 1. The item form and the store form
 * pass their own id and event, so that the same range holds for a single item and for a whole
 * store.
 */
const sellCoefficient = (itemId: string, change: EventName) =>
  spinner({ itemId, label: t('Sell Coefficient'), min: 0.2, max: 1, step: 0.1, value: 0.5, cycle: true, change });

/**
 * Builds the one form that is visible from the start. Its flow runs from type to kind to item,
 * then to quantity and price. `forSale` comes from the caller, so narrowing those rows changes
 * what the item picker offers without rebuilding the form.
 */
export function addForm(language: Language, forSale: Rows<Objet>): Control {
  // Made ahead of the layout because it is used twice: placed in the first row and handed to the
  // item picker as part of `within`. Only types that pass `isStocked` are offered, sorted by their
  // name in the chosen language.
  const category = select<TypeDObjet>({
    itemId: 'inv_addObjTyp',
    label: t('Type'),
    change: 'changeTypeObj',
    options: {
      rows: TypesDObjets.view({ where: ({ id }) => isStocked(id), orderBy: [`nomCS_${languageSuffix(language)}`] }),
      // This `category` is the record of one option and hides the outer constant, which is the
      // picker itself.
      text: (category) => labelOf(category, language),
      value: 'id',
    },
  });
  // All three start hidden, and revealing the one that suits the type is left to whoever handles
  // `changeTypeObj`. The slot picker has its fixed options from `wornAt`; the weapon and armor
  // pickers are still without any.
  const kinds = [
    select({ itemId: 'inv_armetyp', label: t('Weapon Type'), hidden: true, change: 'changeTypeArme' }),
    select({ itemId: 'inv_armuretyp', label: t('Armor Type'), hidden: true, change: 'changeTypeArmure' }),
    select({
      itemId: 'inv_emptyp',
      label: t('Slot'),
      hidden: true,
      change: 'changeWIEmp',
      options: wornAt.map(([text, value]) => ({ text: t(text), value })),
    }),
  ];
  // Picking another item raises `RAZQte`, the same event as the "->1" button, so its handler
  // serves both. Quantity, buy coefficient and store share `changeObj` instead. The quantity
  // starts from a minimum of 1 and has a `limit` of 9,999,999, which leaves room for the steps of
  // up to 1000.
  return fieldset({ itemId: 'inv_addobjform', title: t('Add Item to Inventory') }, [
    row({ itemId: 'inv_kind' }, [category, ...kinds]),
    row({ itemId: 'inv_thing' }, [
      picture({ itemId: 'inv_objIcon', width: 32 }),
      select<Objet>({
        itemId: 'inv_addObjNom',
        label: t('Name'),
        wide: true,
        within: [category, ...kinds],
        placeholder: t('None yet: make one under Item Creation'),
        change: 'RAZQte',
        options: { rows: forSale, text: (item) => labelOf(item, language), value: 'id' },
      }),
      button({ itemId: 'inv_delBut', icon: 'delete', name: t('Remove'), hidden: true, tap: 'delObj' }),
      button({ icon: 'search', name: t('Search'), tap: 'searchObj' }),
    ]),
    fold({ itemId: 'inv_addDetails' }, [
      spinner({ itemId: 'inv_addObjQte', label: t('Quantity'), min: 1, limit: 9_999_999, change: 'changeObj' }),
      steps('inv_addObjSegBut', 'pressIncQte', 'RAZQte'),
      spinner({
        itemId: 'inv_addObjCoefAchat',
        label: t('Buy Coefficient'),
        ...{ min: 0.5, max: 1.5, step: 0.1, value: 1, cycle: true },
        change: 'changeObj',
      }),
      select({ itemId: 'inv_addObjEmp', label: t('Store'), options: places(language), change: 'changeObj' }),
      row({ itemId: 'inv_figures' }, [shown('inv_addObjPoids', 'Weight (lbs)'), shown('inv_taiObj', 'Size')]),
    ]),
    outcome(
      [shown('inv_addObjPrix', 'Price (gp)'), shown('inv_addObjRichesse', 'Wealth (gp)')],
      [
        button({ itemId: 'inv_addObjToStore', text: t('Add'), tap: 'addObjToStore' }),
        button({ itemId: 'inv_buyObj', text: t('Buy'), look: 'action', tap: 'buyObj' }),
      ],
    ),
  ]);
}

/**
 * Starts hidden and acts on an item that is already owned. The name, the amount possessed and the
 * maximum figures are display only; charges, quantity and the rest are set with spinners.
 */
export function itemForm(language: Language): Control {
  // The step buttons raise `pressIncQte2` and `RAZQte2`, so the quantity here changes apart from
  // the one in the add form. Quantity and sell coefficient both raise `spinItem`, so a handler has
  // to read both values rather than infer from the event which one changed. Moving is a separate
  // step: picking a store raises nothing, only the OK button sends `moveObj`.
  return fieldset({ itemId: 'inv_actionobjform', title: t('Action on Item in the Inventory'), hidden: true }, [
    shown('inv_actionName', 'Name'),
    spinner({ itemId: 'inv_actionNbCharges', label: t('Remaining charges'), min: 0, change: 'spinCh' }),
    row({ itemId: 'inv_quantity' }, [
      spinner({ itemId: 'inv_actionQte', label: t('Quantity'), min: 1, change: 'spinItem' }),
      button({ itemId: 'inv_actionButAll', text: t('All'), tap: 'allQte' }),
    ]),
    fold({ itemId: 'inv_actionDetails', text: t('Move, and more') }, [
      steps('inv_actionSegBut', 'pressIncQte2', 'RAZQte2'),
      row([
        select({ itemId: 'inv_actionEmp', label: t('Move to'), options: places(language) }),
        button({ text: 'OK', name: `OK, ${t('Move to')}`, tap: 'moveObj' }),
      ]),
      sellCoefficient('inv_actionCoefVente', 'spinItem'),
      spinner({ itemId: 'inv_actionNbItemCharges', label: t('Item #'), min: 1, cycle: true, change: 'spinObj' }),
      spinner({ itemId: 'inv_actionNbPr', label: t('Remaining rp'), min: 0, change: 'spinPr' }),
      row({ itemId: 'inv_figures' }, [
        shown('inv_actionChargesMax', 'Charges (max)'),
        shown('inv_actionPrMax', 'rp (max)'),
        shown('inv_actionPs', 'hardness'),
      ]),
    ]),
    outcome(
      [shown('inv_actionQteMax', 'Possessed'), shown('inv_actionPrix', 'Price (gp)')],
      [
        button({ itemId: 'inv_butThrow', text: t('Throw'), tap: 'throwObj' }),
        button({ itemId: 'inv_butSell', text: t('Sell'), look: 'action', tap: 'sellObj' }),
      ],
    ),
  ]);
}

/**
 * Starts hidden and acts on a whole store, so its buttons raise `throwEnt` and `sellEnt` rather
 * than the events for a single item.
 */
export function storeForm(language: Language): Control {
  // A new name takes effect through the Change button, while "Counted" and "Carried in" raise
  // their events as soon as they change. The values of "Counted" are real booleans, not the words
  // shown. Sell coefficient and number of shares both raise `spinEnt`; the shares can't go below
  // 1, so dividing by them never meets a zero.
  return fieldset({ itemId: 'inv_actionentform', title: t('Action on Store'), hidden: true }, [
    row({ itemId: 'inv_storeName' }, [
      textField({ itemId: 'inv_entNom', label: t('Name') }),
      button({ itemId: 'inv_butChgtEntName', text: t('Change'), tap: 'changeEntName' }),
    ]),
    fold({ itemId: 'inv_storeDetails', text: t('Carrying and sharing') }, [
      select({
        itemId: 'inv_entPoidsCompte',
        label: t('Counted'),
        change: 'changePoidsCompte',
        options: [
          { text: t('Yes'), value: true },
          { text: t('No'), value: false },
        ],
      }),
      select<Entrepot>({
        itemId: 'inv_entCarriedIn',
        label: t('Carried in'),
        change: 'changeCarriedIn',
        options: { rows: Entrepots2, text: (place) => labelOf(place, language), value: 'id' },
      }),
      sellCoefficient('inv_entCoefVente', 'spinEnt'),
      spinner({ itemId: 'inv_entSharesNum', label: t('Share #'), min: 1, change: 'spinEnt' }),
    ]),
    outcome(
      [shown('inv_entPoids', 'Weight (lbs)'), shown('inv_entPrixPartEnt', 'Share (gp)')],
      [
        button({ itemId: 'inv_butTAll', text: t('Throw All'), tap: 'throwEnt' }),
        button({ itemId: 'inv_butSAll', text: t('Sell All'), look: 'action', tap: 'sellEnt' }),
      ],
    ),
  ]);
}
