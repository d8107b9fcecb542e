/*
 * Answers the taps on a card while spells are prepared. The handlers find their card by its
 * screen; those that add or take back spells let the preparation change first, then save with keep
 * and redraw with showPrepared. Searching and sorting redraw whichever view is open.
 */
import { t } from '../../app/screen-texts';
import { noPreparedSpells } from '../../model/perso/spells';
import type { Pouvoir } from '../../model/pouvoir';
import type { Handlers, List, Screen } from '../../platform/ui';
import { restSpells } from '../../rules/play/spell-uses';
import type { Prepared } from '../../rules/spells/preparation';
import { setPreparedList } from '../../rules/spells/spell-lists';
import { nextGrouping } from '../../rules/spells/spell-order';
import { markPane } from '../../view/parts/panes';
import { aboutSpell } from '../../view/parts/power-row';
import { agrees } from '../agreement';
import { studied } from '../viewer/character';
import { type Card, cardOf, openCards } from './card';
import { combineWith } from './extracts';
import { showPrepared, spellIn, tellOfOffered } from './lists';
import { showBook } from './spellbook';

export const preparingRoutes: Handlers = {
  // A card has two sets of panes, first the one for preparing, then the one of the book.
  showPane: (screen, place: number) => markPane(screen.all('panes')[cardOf(screen).hasBookOpen ? 1 : 0], place),
  pressNiv: (screen) => showPrepared(cardOf(screen)),
  // Each view has its own search field, so the redraw follows the open view, while pressNiv serves
  // preparing alone.
  searchSpell: (screen) => show(cardOf(screen)),
  selectSpell: onSelectSpell,
  addSpellList: onAddSpellList,
  removeSpellList: onRemoveSpellList,
  triSort: onTriSort,
  rest: onRest,
  razSpell: onRazSpell,
};

const show = (card: Card) => (card.hasBookOpen ? showBook(card) : showPrepared(card));

function onSelectSpell(screen: Screen, row: Pouvoir | Prepared, list: List): void {
  cardOf(screen).description.tell(aboutSpell(spellIn(row), studied().langue), list, row);
}

function onAddSpellList(screen: Screen, _: number, spell: Pouvoir): void {
  const card = cardOf(screen);
  // While extracts are being combined this takes every tap, even a refused one, so that no spell
  // is prepared by itself.
  if (combineWith(card, spell)) return;
  // A returned text is a refusal. It is shown in place of the spell's description, and the handler
  // stops before anything is saved.
  const refusal = card.preparation.prepare(spell, card.level, card.way);
  tellOfOffered(card, spell, refusal ? t(refusal) : aboutSpell(spell, studied().langue));
  if (refusal) return;
  card.keep();
  showPrepared(card);
}

function onRemoveSpellList(screen: Screen, _: number, row: Prepared): void {
  const card = cardOf(screen);
  card.preparation.unprepare(row, card.level);
  card.keep();
  showPrepared(card);
}

/** By school, by letter, by descriptor, and again by school. */
function onTriSort(): void {
  nextGrouping(studied());
  // The grouping is kept for the character, not for a card, so all open cards are redrawn.
  for (const card of openCards()) show(card);
}

/** All spells that were cast can be cast again, those of the other classes too. */
function onRest(screen: Screen): void {
  const card = cardOf(screen);
  restSpells(card.preparation.c);
  card.description.tell(t('All spells can be cast again.'));
  showPrepared(card);
}

async function onRazSpell(screen: Screen): Promise<void> {
  if (!(await agrees(t('Do you want to take back all prepared spells of this class?')))) return;
  const card = cardOf(screen);
  // Empties the slot of this class only, and before keep and showPrepared, so that the badges
  // count the freed slots.
  setPreparedList(card.preparation.c, card.preparation.slot, noPreparedSpells);
  card.keep();
  showPrepared(card);
}
