/*
 * Builds the screen for the ten ally slots: a spinner that picks the slot, a strip of four page
 * buttons and the four pages themselves. All the pages exist from the start and only the identity
 * page is visible, which agrees with the strip's starting value of 1. That page is built here,
 * while the other three come from the options module. What varies with the character arrives in
 * one Shown value, but the list of allies reads the Allies store directly. Page ids link buttons
 * to pages through allyPages, so an id changed in one place must change in the others.
 */
import { inLetters, t } from '../../app/screen-texts';
import type { Allie } from '../../model/allie';
import type { MonstreB } from '../../model/monstre-b';
import type { Pouvoir } from '../../model/pouvoir';
import type { Rows } from '../../platform/store';
import {
  button,
  type Control,
  type EventName,
  fieldset,
  figure,
  list,
  row,
  screen,
  segmented,
  select,
  spinner,
  stack,
  toggle,
} from '../../platform/ui';
import { labelOf } from '../../rules/texts/names';
import { Allies } from '../../store/allies';
import type { Language } from '../../text/language';
import { abilitiesPage, personalPage, templatesPage } from './options';
import './slots.css';

/** The pages of an ally, by the values of their buttons. */
export const allyPages = {
  1: 'allies_idForm',
  2: 'allies_persoForm',
  3: 'allies_archForm',
  4: 'allies_addPouForm',
} as const;

/**
 * The values are the keys of allyPages and must stay in step with them. The texts are still
 * untranslated keys; defineallies passes them through t() while copying the other properties.
 */
const pageButtons = [
  { value: 1, itemId: 'allies_segId', text: 'Identification' },
  { value: 2, itemId: 'allies_segPerso', text: 'Personalization' },
  { value: 3, itemId: 'allies_segArch', text: 'Templates' },
  { value: 4, itemId: 'allies_segAddAb', text: 'Additional abilities' },
];

const romanNumerals = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX'];

/** Summoning spells: 1 to 9 call monsters, 10 to 18 nature's allies. */
const summonLists = () => [
  { text: t('No'), value: 0 },
  ...['Monster', 'Nature Ally'].flatMap((kind, first) =>
    romanNumerals.map((numeral, place) => ({ text: `${t(kind)} ${numeral}`, value: first * 9 + place + 1 })),
  ),
];

/**
 * Longer than one character, so it can never equal one of the letter values that share its select.
 */
export const ANY_LETTER = 'any';
const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((letter) => ({ text: letter, value: letter }));

/**
 * Everything the screen needs to know about the character and the language. The values are read
 * while the controls are built.
 */
export interface Shown {
  language: Language;
  /** The creatures that the pickers narrow down. */
  offered: Rows<MonstreB>;
  /** Those that only this character can call. */
  called: readonly MonstreB[];
  /**
   * When false, the toggle on the personalization page is built but hidden.
   */
  hasFiendishServant: boolean;
  /** Behind the name of an ability that the ally has been given. */
  noteOf: (power: Pouvoir) => string;
}

/** The ten allies from the bestiary that go with a character. */
export const defineallies = screen('defineallies', (shown: Shown) => [
  slotBar(),
  segmented({
    itemId: 'allies_option',
    strip: true,
    value: 1,
    press: 'pressOpt',
    buttons: pageButtons.map((page) => ({ ...page, text: t(page.text) })),
  }),
  identityPage(shown),
  personalPage(shown.hasFiendishServant),
  templatesPage(),
  abilitiesPage(shown.language, shown.noteOf),
]);

/**
 * The limits 1 and 10 are fixed here and not taken from the Allies store, so a change in the
 * number of slots has to be made here too.
 */
function slotBar(): Control {
  return row({ itemId: 'allies_slot' }, [
    spinner({ itemId: 'allies_num', label: inLetters(t('Ally #')), min: 1, max: 10, cycle: true, change: 'spinAlly' }),
    figure({ itemId: 'allies_nom', name: t('Name') }),
  ]);
}

function commands(): Control {
  return row({ itemId: 'allies_commands' }, [
    toggle({ itemId: 'allies_aff', label: t('Show'), change: 'checkAff' }),
    button({ icon: 'reset', text: t('Standard ally'), tap: 'normalAlly' }),
    button({ icon: 'trash', text: t('Delete'), tap: 'delAlly' }),
  ]);
}

/**
 * Returns markup, not plain text. A monId of 0 marks an empty slot, which still gets its line and
 * number but is styled apart by the empty-slot class.
 */
const allyRow = (language: Language) => (ally: Allie) =>
  `<span class="ally ${ally.monId === 0 ? 'empty-slot' : ''}"><img src="${ally.icon}" alt=""><span>${ally.id}. ${labelOf(ally, language)}</span></span>`;

function identityPage({ called, language, offered }: Shown): Control {
  // Turns a set of rows into select options with the creature's id as value. It serves both
  // pickers: offered is passed as it stands, and the plain array called is wrapped in the same
  // shape.
  const creatures = (rows: Rows<MonstreB>) => ({
    rows,
    text: (creature: MonstreB) => labelOf(creature, language),
    value: 'id' as const,
  });
  // The select raises no event of its own, so choosing a creature changes nothing until the button
  // beside it raises tap. The line gets the item id with _row added, so that it can be addressed
  // as a whole.
  const picker = (itemId: string, label: string, rows: Rows<MonstreB>, tap: EventName) =>
    row({ itemId: `${itemId}_row` }, [
      select<MonstreB>({ itemId, label: t(label), options: creatures(rows) }),
      button({ icon: 'check2', name: t('Add'), tap }),
    ]);
  // The only one of the four pages without hidden. The stack for special creatures is hidden when
  // called is empty, since its picker would have nothing to offer.
  return stack({ itemId: allyPages[1], fill: true }, [
    commands(),
    fieldset({ itemId: 'allies_pickers' }, [
      button({ icon: 'search', text: t('Search for a creature'), look: 'action', tap: 'searchAlly' }),
      select({ itemId: 'allies_sumChoix', label: t('Summon list'), options: summonLists(), change: 'changeConvSpell' }),
      select({
        itemId: 'allies_firstLetter',
        label: t('1st Letter'),
        options: [{ text: t('Any'), value: ANY_LETTER }, ...letters],
        change: 'changeLet',
      }),
      picker('allies_lisMonster', 'List', offered, 'valMonster'),
      stack({ itemId: 'allies_monsterSpe', hidden: called.length === 0 }, [
        picker('allies_lisMonsterSpe', 'Special Creatures', { version: 0, records: called }, 'valMonster2'),
      ]),
    ]),
    list<Allie>({
      itemId: 'allies_listAllies',
      rows: Allies,
      row: allyRow(language),
      select: 'selectAllie',
      disclose: 'allieDis',
      // Uses the same test for an empty slot as allyRow, so an empty slot offers no control for
      // moving up.
      discloses: ({ monId }) => monId !== 0,
      discloseIcon: 'up',
      discloseName: t('Move up'),
    }),
    button({ icon: 'delete_black2', text: t('Delete all allies'), tap: 'delAllAlly' }),
  ]);
}
