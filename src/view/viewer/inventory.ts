/*
 * Builds the inventory screen: a strip of section buttons above the list of places, the list of
 * things and three forms. The strip starts on `sections.add`, which fits the add form being the
 * one form that isn't hidden at first. Stacks for equipped items and item creation start empty and
 * hidden, to be filled later. Selecting a place or a thing raises `selectStore` or `selectItem`.
 */
import { t } from '../../app/screen-texts';
import type { Objet } from '../../model/objet';
import type { Entrepot } from '../../model/pick-list-entries';
import type { Rows } from '../../platform/store';
import { type Control, list, screen, segmented, stack } from '../../platform/ui';
import { Entrepots } from '../../store/pick-lists';
import { safeText } from '../../text/entities';
import { type Language, languageSuffix } from '../../text/language';
import { addForm, itemForm, storeForm } from './inventory/forms';
import './inventory.css';

/** What a player does with things: the sections of the screen. */
export const sections = { add: 1, items: 2, stores: 3, equipped: 4, creation: 5 } as const;

/**
 * The texts stay in English here and are translated when the screen is built, not when the module
 * loads.
 */
const sectionButtons = [
  { value: sections.add, itemId: 'inv_addItem', text: 'Add Item' },
  { value: sections.items, itemId: 'inv_actionItem', text: 'Action on Items' },
  { value: sections.stores, itemId: 'inv_actionStore', text: 'Action on Stores' },
  { value: sections.equipped, itemId: 'inv_actionEquip', text: 'Equipped Items' },
  { value: sections.creation, itemId: 'inv_actionCreate', text: 'Item Creation' },
];

export interface Shown {
  language: Language;
  /** The items that the add form narrows down. */
  forSale: Rows<Objet>;
  /** The items of the place that is selected, in the order of their headings. */
  things: Rows<Objet>;
  /**
   * Has to agree with the order of `things`, since the list takes its group headings from it.
   */
  headingOf: (item: Objet) => string;
}

/** The things of a character, and of its allies that have things of their own. */
export const inventorygest = screen('inventorygest', (shown: Shown) => [
  segmented({
    itemId: 'inv_option',
    strip: true,
    value: sections.add,
    press: 'pressOpt',
    buttons: sectionButtons.map((section) => ({ ...section, text: t(section.text) })),
  }),
  stack({ itemId: 'inv_things', fill: true }, [
    lists(shown),
    addForm(shown.language, shown.forSale),
    itemForm(shown.language),
    storeForm(shown.language),
  ]),
  stack({ itemId: 'inv_empObjBloc', fill: true, hidden: true }, []),
  stack({ itemId: 'inv_creaObjBloc', fill: true, hidden: true }, []),
]);

function lists({ language, things, headingOf }: Shown): Control {
  // `as const` keeps the precise field name in the type, so that `place[name]` and `item[name]`
  // are checked as real fields of both records.
  const name = `nom_${languageSuffix(language)}` as const;
  return stack({ itemId: 'inv_listsform', fill: true }, [
    list<Entrepot>({
      itemId: 'inv_listStores',
      strip: true,
      rows: Entrepots,
      // Rows are given as markup, so a name goes through `safeText` before it is shown.
      row: (place) => safeText(place[name]),
      select: 'selectStore',
    }),
    list<Objet>({
      itemId: 'inv_listItems',
      fill: true,
      rows: things,
      group: headingOf,
      // The name is escaped here because `thingRow` puts it into its markup as it gets it; another
      // caller would have to do the same.
      row: (item) => thingRow(item, safeText(item[name])),
      indexBar: true,
      select: 'selectItem',
      empty: t('No Data found.'),
    }),
  ]);
}

function thingRow({ icone, nbEnt }: Objet, name: string): string {
  // `nbEnt` must hold count and weight parted by a hyphen with a space on both sides: `3 - 12`
  // gives the count 3 and the weight 12. `String` lets the split work even if the field isn't
  // text.
  const [count, weight] = String(nbEnt).split(' - ');
  return `<span class="thing"><img src="${safeText(icone)}" alt="" loading="lazy"><span>${name} <b>${count}</b></span> <small>${weight}</small></span>`;
}
