/*
 * Opens a card for each class that prepares spells, puts the cards into a carousel and leads back
 * to the sheet on closing. openSpells builds them through cardOfClass, which creates a screen,
 * registers it with openCard and only then fills it. From then on handlers find their card by the
 * screen they are called with, so all cards can share one table of routes.
 */
import { t } from '../../app/screen-texts';
import { classIds } from '../../model/ids/classes';
import type { Perso } from '../../model/perso';
import { alertBox, Carousel, type Handlers, type Routes, type Screen } from '../../platform/ui';
import { contextOf } from '../../rules/character-context';
import { recalculate } from '../../rules/recalculation/recalculate';
import { type Preparation, preparations } from '../../rules/spells/preparation';
import { groupingOf } from '../../rules/spells/spell-order';
import { labelOf } from '../../rules/texts/names';
import { extractWords, sortsgest, spellWords } from '../../view/spells/card';
import { gestglobsorts } from '../../view/spells/screen';
import { persoviewer, tabs } from '../../view/viewer';
import { showViewer } from '../viewer';
import { studied } from '../viewer/character';
import { type Card, cardOf, closeCards, openCard } from './card';
import { extractRoutes } from './extracts';
import { knownSpellRoutes } from './known';
import { noteOf, noteOfPrepared, showPrepared } from './lists';
import { preparingRoutes } from './preparing';
import { bookRoutes } from './spellbook';
import { offerFeats, showWays, wayRoutes } from './ways';

/**
 * If two of these tables used the same name, the later one would win, so handler names must differ
 * between them.
 */
const cardRoutes: Handlers = {
  ...preparingRoutes,
  ...bookRoutes,
  ...wayRoutes,
  ...extractRoutes,
  cancelView: onCancelView2,
  nextCard: onNextCard,
};

export const spellRoutes: Routes = {
  ...Object.fromEntries(sortsgest.map(({ screenName }) => [screenName, cardRoutes])),
  gestpersosorts: knownSpellRoutes,
};

/** Opens the spells of all classes that prepare them. */
export async function openSpells(character: Perso): Promise<void> {
  recalculate(character);
  const classes = preparations(contextOf(character));
  if (classes.length === 0) {
    await alertBox(t('Alert'), t('Your character has neither spell list nor spellbook'));
    return;
  }
  persoviewer.destroy();
  const cards = new Map(classes.map((preparation) => [preparation.slot, cardOfClass(preparation)]));
  gestglobsorts.create(cards).show('left');
  // The button to the next card appears only if there are at least two.
  if (cards.size > 1) for (const card of cards.values()) cardOf(card).button('next').hidden = false;
}

/** A swipe does the same, but for the last card. */
function onNextCard(): void {
  const cards = gestglobsorts.live.get('sortGest_cards', Carousel);
  // Wraps from the last card to the first: with three cards, 2 becomes (2 + 1) % 3 = 0.
  cards.value = (cards.value + 1) % cards.children.length;
}

function cardOfClass(preparation: Preparation): Screen {
  const { langue } = studied();
  const { classe, slot, levels, highest } = preparation;
  const words = classe.id === classIds.alchemist ? extractWords : spellWords;
  let card: Card;
  // Slots count from 1, the array from 0. The two note callbacks read card, which is assigned only
  // after create has returned, so they must not be called before that.
  const screen = sortsgest[slot - 1].create({
    language: langue,
    title: `${t(words.spells)} - ${labelOf(classe, langue)}`,
    words,
    headingOf: (spell) => groupingOf(studied()).headingOf(spell, langue),
    noteOf: (spell) => noteOf(card, spell),
    noteOfPrepared: (row) => noteOfPrepared(card, row),
  });
  card = openCard(screen, preparation);
  // Both rows of level buttons, for preparing and for the book, keep just the levels that the
  // class has.
  for (let level = 0; level <= 9; level++) {
    for (const row of ['nivBut', 'nivBut2']) card.button(`${row}_${level}`).hidden = !levels.includes(level);
  }
  // Has to come before showPrepared, which reads the level back from this field through
  // card.level.
  screen.fill({ [card.id('nivButAll1')]: highest });
  card.button('grim').hidden = !classe.grimoire;
  offerFeats(card);
  showWays(card);
  showPrepared(card);
  return screen;
}

/**
 * Without closeCards the register would still hold cards whose screens are gone, and the next
 * change of sorting would try to redraw them.
 */
export function onCancelView2(): void {
  gestglobsorts.destroy();
  closeCards();
  showViewer(tabs.more);
}
