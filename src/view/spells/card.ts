/*
 * Builds the screens on which a class prepares its spells and fills its book, one screen for each
 * of five class slots. `card` runs once per slot and fixes the item ids; the function given to
 * `screen` then builds the controls from the language, words and row texts that the caller passes.
 * Each screen holds two pairs of lists, one for preparing and one for the book, of which the
 * second starts hidden. The lists start without rows, and the controls only raise events, so
 * filling them and switching between the pairs happens elsewhere.
 */
import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { noRows } from '../../platform/store';
import {
  button,
  type Control,
  columns,
  description,
  type EventName,
  fieldset,
  figure,
  list,
  row,
  screen,
  searchField,
  segmented,
  select,
  spacer,
  stack,
  toolbar,
} from '../../platform/ui';
import type { Prepared } from '../../rules/spells/preparation';
import { bySchool } from '../../rules/spells/spell-order';
import type { Language } from '../../text/language';
import { spellLevels } from '../../text/spell-levels';
import { panes } from '../parts/panes';
import { powerRow } from '../parts/power-row';
import { levelButton } from '../parts/spell-levels';
import './card.css';

/** The words for spells, and those for the extracts of an alchemist. */
export const spellWords = {
  spells: 'Spells',
  available: 'Available Spells',
  prepared: 'Spell List',
  book: 'Spellbook',
};
/**
 * Has the keys of `spellWords`, so that a card can take either set without knowing which. The
 * words are keys for `t` and are translated in the card.
 */
export const extractWords: typeof spellWords = {
  spells: 'Extracts',
  available: 'Available Extracts',
  prepared: 'Formulae List',
  book: 'Formulae Book',
};

/**
 * What a card needs each time it is built. `title` is shown as it is, so it comes translated,
 * while `words` are translated here. `headingOf` groups only the spells on offer; prepared spells
 * and the book are grouped by school.
 */
interface SpellCard {
  language: Language;
  title: string;
  words: typeof spellWords;
  headingOf: (spell: Pouvoir) => string;
  /** What stands behind a spell's name: its domain, its feats, how often it is prepared. */
  noteOf: (spell: Pouvoir) => string;
  noteOfPrepared: (prepared: Prepared) => string;
}

/** The spells that one class prepares, and its book. The number is that of the class slot. */
function card(slot: number) {
  // Keeps the five cards apart: 'search1' becomes `sortsGest2_search1` on the card of slot 2.
  const id = (name: string) => `sortsGest${slot}_${name}`;
  // The strip and its buttons have separate names. On slot 3 the second strip is
  // `sortsGest3_nivButAll2`, and its button for level 4 would be `sortsGest3_nivBut2_4`.
  const levelStrip = (itemId: string, prefix: string, press: EventName, hidden = false) =>
    segmented({
      itemId: id(itemId),
      name: t('Level'),
      hidden,
      press,
      buttons: spellLevels.map((level) => levelButton(id(`${prefix}_${level}`), level)),
    });

  // A function, like `modes` and `extracts`, so that each building of the screen gets controls of
  // its own.
  const metamagic = () => {
    // The second feat starts hidden, matching the '#2' button, which starts unpressed. The level
    // select is hidden at first for both; it offers the spell levels without the first one, as
    // '+1' for level 1, since an increase of nothing is no choice.
    const feat = (place: 1 | 2): Control =>
      row({ itemId: id(`metaFeat${place}`), hidden: place === 2 }, [
        select({ itemId: id(`meta${place}`), name: `${t('Feat')} #${place}`, options: [], change: 'changeMeta' }),
        select({
          itemId: id(`meta${place}_Aug`),
          name: t('Level'),
          hidden: true,
          options: spellLevels.slice(1).map((level) => ({ text: `+${level}`, value: level })),
          value: 1,
          change: 'changeMeta',
        }),
      ]);
    // The whole row starts hidden, in step with the unpressed 'Metamagic' button at the bottom.
    // The figure starts at '+0', as no feat is chosen yet.
    return row({ itemId: id('metatb'), hidden: true }, [
      columns([feat(1), feat(2)]),
      button({ itemId: id('meta2But'), text: '#2', name: `${t('Feat')} #2`, pressed: false, tap: 'meta2Show' }),
      figure({ itemId: id('metaLevMod'), name: t('Level'), value: '+0' }),
    ]);
  };

  const modes = () =>
    row({ itemId: id('modes') }, [
      button({
        itemId: id('sortsCombBut'),
        text: t('Combined Spells'),
        pressed: false,
        hidden: true,
        tap: 'sortCombTap',
      }),
      button({ itemId: id('resConBut'), text: t('Knowledge pool'), pressed: false, hidden: true, tap: 'resConTap' }),
    ]);

  // Hidden at first, like the 'Combine' button. It has a place for the first extract only, and a
  // button that raises the event to drop the combination.
  const extracts = () =>
    fieldset(
      {
        itemId: id('panCombExtr'),
        hidden: true,
        instructions: t('Choose both extracts to combine them or click on the button to cancel this combination.'),
      },
      [
        row([
          figure({ itemId: id('ext1CombExtract'), label: t('Extract #1') }),
          button({ icon: 'delete1', name: t('Delete'), tap: 'delExtractComb' }),
        ]),
      ],
    );

  return screen(`sortsgest${slot}`, ({ language, title, words, headingOf, noteOf, noteOfPrepared }: SpellCard) => {
    const picture = powerRow(language);
    const schoolOf = (spell: Pouvoir) => bySchool.headingOf(spell, language);
    // Common to all four lists. They select with the same event, so its name does not tell from
    // which list a spell comes.
    const spells = { rows: noRows, select: 'selectSpell' as const, empty: t('No Data found.') };
    // The same spells can be offered for preparing or for the book; the id and the event for
    // adding are what differs.
    const offered = (itemId: string, disclose: EventName) =>
      list<Pouvoir>({
        ...spells,
        itemId: id(itemId),
        row: (spell) => picture(spell, noteOf(spell)),
        group: headingOf,
        indexBar: true,
        disclose,
        discloseIcon: 'add',
        discloseName: t('Add'),
      });
    const search = (itemId: string) =>
      searchField({ itemId: id(itemId), placeholder: t('Search'), change: 'searchSpell' });
    // Spread into both lists of what is taken. The list of the book replaces `disclose` with its
    // own event, which works only because that line stands after the spread.
    const taken = { disclose: 'removeSpellList' as const, discloseIcon: 'minus', discloseName: t('Remove') };
    // The second level strip and `pan2` start hidden, and their counterparts visible. They have to
    // be switched together, or the levels shown would not belong to the lists below them.
    return [
      toolbar({ itemId: id('ttb'), title }, [
        button({ icon: 'back', look: 'back', name: t('Character'), tap: 'cancelView' }),
        spacer(),
        button({ itemId: id('next'), icon: 'arrow_right', name: t('Next'), hidden: true, tap: 'nextCard' }),
        button({ itemId: id('raz'), icon: 'reset', name: t('Reset'), tap: 'razSpell' }),
      ]),
      levelStrip('nivButAll1', 'nivBut', 'pressNiv'),
      levelStrip('nivButAll2', 'nivBut2', 'pressNiv2', true),
      metamagic(),
      modes(),
      extracts(),
      stack({ itemId: id('pan1'), fill: true }, [
        panes([
          {
            title: t(words.available),
            share: 1.4,
            content: [search('search1'), offered('sorts_dispo1', 'addSpellList')],
          },
          {
            title: t(words.prepared),
            content: [
              list<Prepared>({
                ...spells,
                ...taken,
                itemId: id('sorts_connus1'),
                // A row here is a `Prepared`, not a spell, so the spell is taken out for the
                // picture and the note is made from the whole entry.
                row: (prepared) => picture(prepared.spell, noteOfPrepared(prepared)),
                group: ({ spell }) => schoolOf(spell),
              }),
            ],
          },
        ]),
      ]),
      stack({ itemId: id('pan2'), fill: true, hidden: true }, [
        panes([
          { title: t(words.spells), share: 1.4, content: [search('search2'), offered('sorts_dispo2', 'addGrimoire')] },
          {
            title: t(words.book),
            content: [
              list<Pouvoir>({
                ...spells,
                ...taken,
                disclose: 'removeGrimoire',
                itemId: id('sorts_connus2'),
                // No note is passed, so a spell in the book shows nothing of domains, feats or how
                // often it is prepared.
                row: (spell) => picture(spell),
                group: schoolOf,
              }),
            ],
          },
        ]),
      ]),
      toolbar({ dock: 'bottom' }, [description({ itemId: id('desc'), page: 'power-description' })]),
      toolbar({ itemId: 'spellTools', dock: 'bottom' }, [
        button({ itemId: id('grim'), icon: 'bookmarks', text: t(words.book), pressed: false, tap: 'changeGrim' }),
        button({ itemId: id('tri'), icon: 'A', text: t('Sort'), tap: 'triSort' }),
        button({
          itemId: id('combExt'),
          icon: 'lab',
          text: t('Combine'),
          pressed: false,
          hidden: true,
          tap: 'combExtracts',
        }),
        button({ itemId: id('metaBut'), icon: 'chapeau', text: t('Metamagic'), pressed: false, tap: 'metaShow' }),
        button({ itemId: id('rest'), icon: 'fire', text: t('Rest'), tap: 'rest' }),
      ]),
    ];
  });
}

/** One card for each class slot. */
export const sortsgest = [1, 2, 3, 4, 5].map(card);
