import { t } from '../../app/screen-texts';
import type { Objet } from '../../model/objet';
import type { Entrepot, TypeDObjet } from '../../model/pick-list-entries';
import type { Rows } from '../../platform/store';
import {
  type Box,
  button,
  type Control,
  type EventName,
  fieldset,
  list,
  picture,
  row,
  screen,
  segmented,
  select,
  spinner,
  stack,
  textField,
} from '../../platform/ui';
import { labelOf } from '../../rules/texts/names';
import { Entrepots, Entrepots2, TypesDObjets } from '../../store/pick-lists';
import { safeText } from '../../text/entities';
import { type Language, languageSuffix } from '../../text/language';
import './inventory.css';

/** What a player does with things: the sections of the screen. */
export const sections = { add: 1, items: 2, stores: 3, equipped: 4, creation: 5 } as const;

const sectionButtons = [
  { value: sections.add, itemId: 'inv_addItem', text: 'Add Item' },
  { value: sections.items, itemId: 'inv_actionItem', text: 'Action on Items' },
  { value: sections.stores, itemId: 'inv_actionStore', text: 'Action on Stores' },
  { value: sections.equipped, itemId: 'inv_actionEquip', text: 'Equipped Items' },
  { value: sections.creation, itemId: 'inv_actionCreate', text: 'Item Creation' },
];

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
  ['Saddle', 'selle'],
  ['Wrists', 'poignets'],
  ['Hands', 'mains'],
  ['Feet', 'pieds'],
  ['Hooves', 'sabots'],
  ['Other', 'autre'],
  ['None', 'aucun'],
] as const;

export interface Shown {
  language: Language;
  /** The items that the add form narrows down. */
  forSale: Rows<Objet>;
  /** The items of the place that is selected, in the order of their headings. */
  things: Rows<Objet>;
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
    addForm(shown),
    itemForm(shown.language),
    storeForm(shown.language),
  ]),
  stack({ itemId: 'inv_empObjBloc', fill: true, hidden: true }, []),
  stack({ itemId: 'inv_creaObjBloc', fill: true, hidden: true }, []),
]);

const places = (language: Language) => ({
  rows: Entrepots,
  text: (place: Entrepot) => labelOf(place, language),
  value: 'codeEnt' as const,
});

/** What cannot be changed here. */
const figure = (itemId: string, label: string, value: string | number = '', hidden = false): Control =>
  textField({ itemId, label: t(label), readOnly: true, value, hidden });

/** What comes of it, and the buttons that do it: always in view. */
const outcome = (figures: Control[], buttons: Control[]): Box =>
  stack({ itemId: 'inv_outcome' }, [row({ itemId: 'inv_figures' }, figures), row({ itemId: 'inv_buttons' }, buttons)]);

/** A number of things, with buttons for large ones. */
function quantity(itemId: string, steps: string, events: Record<'change' | 'press' | 'reset', EventName>): Control {
  return row({ itemId: 'inv_quantity' }, [
    spinner({ itemId, label: t('Quantity'), min: 1, change: events.change }),
    segmented({
      itemId: steps,
      name: t('Quantity'),
      value: 1,
      press: events.press,
      buttons: [1, 10, 100, 1000].map((step) => ({ text: String(step), value: step })),
    }),
    button({ text: '->1', tap: events.reset }),
  ]);
}

// Forms

function addForm({ language, forSale }: Shown): Control {
  return fieldset({ itemId: 'inv_addobjform', title: t('Add Item to Inventory') }, [
    select<TypeDObjet>({
      itemId: 'inv_addObjTyp',
      label: t('Type'),
      change: 'changeTypeObj',
      options: {
        rows: TypesDObjets.view({ orderBy: [`nomCS_${languageSuffix(language)}`] }),
        text: (category) => labelOf(category, language),
        value: 'id',
      },
    }),
    select({ itemId: 'inv_armetyp', label: t('Weapon Type'), hidden: true, change: 'changeTypeArme' }),
    select({ itemId: 'inv_armuretyp', label: t('Armor Type'), hidden: true, change: 'changeTypeArmure' }),
    select({
      itemId: 'inv_emptyp',
      label: t('Slot'),
      hidden: true,
      change: 'changeWIEmp',
      options: wornAt.map(([text, value]) => ({ text: t(text), value })),
    }),
    row({ itemId: 'inv_thing' }, [
      picture({ itemId: 'inv_objIcon', width: 40 }),
      select<Objet>({
        itemId: 'inv_addObjNom',
        label: t('Name'),
        change: 'changeObj',
        options: { rows: forSale, text: (item) => labelOf(item, language), value: 'id' },
      }),
      button({ icon: 'search', name: t('Search'), tap: 'searchObj' }),
      button({ itemId: 'inv_delBut', icon: 'delete', name: t('Remove'), hidden: true, tap: 'delObj' }),
    ]),
    quantity('inv_addObjQte', 'inv_addObjSegBut', { change: 'changeObj', press: 'pressIncQte', reset: 'RAZQte' }),
    spinner({
      itemId: 'inv_addObjCoefAchat',
      label: t('Buy Coefficient'),
      ...{ min: 0.5, max: 1.5, step: 0.1, value: 1, cycle: true },
      change: 'changeObj',
    }),
    select({ itemId: 'inv_addObjEmp', label: t('Store'), options: places(language) }),
    outcome(
      [
        figure('inv_addObjPrix', 'Price (gp)', 0),
        figure('inv_addObjRichesse', 'Wealth (gp)'),
        figure('inv_addObjPoids', 'Weight (lbs)', 0),
        figure('inv_taiObj', 'Size', 'M'),
      ],
      [
        button({ itemId: 'inv_addObjToStore', text: t('Add'), tap: 'addObjToStore' }),
        button({ itemId: 'inv_buyObj', text: t('Buy'), look: 'action', tap: 'buyObj' }),
      ],
    ),
  ]);
}

function itemForm(language: Language): Control {
  const ofUnit = (itemId: string, label: string, change: EventName, min: number) =>
    spinner({ itemId, label: t(label), hidden: true, min, cycle: itemId === 'inv_actionNbItemCharges', change });
  return fieldset({ itemId: 'inv_actionobjform', title: t('Action on Item in the Inventory'), hidden: true }, [
    row({ itemId: 'inv_thing' }, [
      figure('inv_actionName', 'Name'),
      figure('inv_actionQteMax', 'Possessed'),
      button({ itemId: 'inv_actionButAll', text: t('All'), tap: 'allQte' }),
    ]),
    quantity('inv_actionQte', 'inv_actionSegBut', { change: 'spinItem', press: 'pressIncQte2', reset: 'RAZQte2' }),
    ofUnit('inv_actionNbItemCharges', 'Item #', 'spinObj', 1),
    ofUnit('inv_actionNbCharges', 'Remaining charges', 'spinCh', 0),
    ofUnit('inv_actionNbPr', 'Remaining rp', 'spinPr', 0),
    spinner({
      itemId: 'inv_actionCoefVente',
      label: t('Sell Coefficient'),
      ...{ min: 0.2, max: 1, step: 0.1, value: 0.5, cycle: true },
      change: 'spinItem',
    }),
    row({ itemId: 'inv_move' }, [
      select({ itemId: 'inv_actionEmp', label: t('Move to'), options: places(language) }),
      button({ text: 'OK', tap: 'moveObj' }),
    ]),
    outcome(
      [
        figure('inv_actionPrix', 'Price (gp)'),
        figure('inv_actionChargesMax', 'Charges (max)', '', true),
        figure('inv_actionPrMax', 'rp (max)', '', true),
        figure('inv_actionPs', 'hardness', '', true),
      ],
      [
        button({ itemId: 'inv_butThrow', text: t('Throw'), tap: 'throwObj' }),
        button({ itemId: 'inv_butSell', text: t('Sell'), look: 'action', tap: 'sellObj' }),
      ],
    ),
  ]);
}

function storeForm(language: Language): Control {
  return fieldset({ itemId: 'inv_actionentform', title: t('Action on Store'), hidden: true }, [
    row([
      textField({ itemId: 'inv_entNom', label: t('Name') }),
      button({ itemId: 'inv_butChgtEntName', text: t('Change'), tap: 'changeEntName' }),
    ]),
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
    spinner({
      itemId: 'inv_entCoefVente',
      label: t('Sell Coefficient'),
      ...{ min: 0.2, max: 1, step: 0.1, value: 0.5, cycle: true },
      change: 'spinEnt',
    }),
    spinner({ itemId: 'inv_entSharesNum', label: t('Share #'), min: 1, change: 'spinEnt' }),
    outcome(
      [figure('inv_entPoids', 'Weight (lbs)'), figure('inv_entPrixPartEnt', 'Share (gp)')],
      [
        button({ itemId: 'inv_butTAll', text: t('Throw All'), tap: 'throwEnt' }),
        button({ itemId: 'inv_butSAll', text: t('Sell All'), look: 'action', tap: 'sellEnt' }),
      ],
    ),
  ]);
}

// Lists

function lists({ language, things, headingOf }: Shown): Control {
  const name = `nom_${languageSuffix(language)}` as const;
  return row({ itemId: 'inv_listsform', fill: true }, [
    list<Entrepot>({
      itemId: 'inv_listStores',
      fill: true,
      share: 2,
      rows: Entrepots,
      row: (place) => safeText(place[name]),
      select: 'selectStore',
    }),
    list<Objet>({
      itemId: 'inv_listItems',
      fill: true,
      share: 3,
      rows: things,
      group: headingOf,
      row: (item) =>
        `<span class="thing"><img src="${item.icone}" alt=""><span>${safeText(item[name])} <small>${item.nbEnt}</small></span></span>`,
      indexBar: true,
      select: 'selectItem',
      empty: t('No Data found.'),
    }),
  ]);
}
