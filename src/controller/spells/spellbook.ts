/** The book of a class: what it holds, and what its class could write into it. */

import type { Pouvoir } from '../../model/pouvoir';
import type { Handlers, Screen } from '../../platform/ui';
import { powersIn } from '../../rules/powers-in';
import { knownSpells } from '../../rules/spells/available-spells';
import { grimoireTousSorts } from '../../rules/spells/class-spells';
import { forgetSpell, learnSpell } from '../../rules/spells/learning';
import { groupingOf } from '../../rules/spells/spell-order';
import { studied } from '../viewer/character';
import { type Card, cardOf } from './card';
import { fillOffered, fillTaken, showPrepared } from './lists';
import { showWays } from './ways';

export const bookRoutes: Handlers = {
  changeGrim: onChangeGrim,
  pressNiv2: (screen) => showBook(cardOf(screen)),
  addGrimoire: (screen, _, spell: Pouvoir) => write(cardOf(screen), spell, learnSpell),
  removeGrimoire: (screen, _, spell: Pouvoir) => write(cardOf(screen), spell, forgetSpell),
};

/**
 * Needs the grim button to be pressed already, since card.level reads the level of the book only
 * then.
 */
export function showBook(card: Card): void {
  const { preparation, level } = card;
  const { c, slot, classe } = preparation;
  card.button('tri').icon = groupingOf(studied()).icon;
  fillOffered(card, 2, powersIn(grimoireTousSorts(classe.id, level)));
  fillTaken(card, 2, powersIn(knownSpells(c, slot, level)));
}

/**
 * The spell is learnt or forgotten at the level that the book shows, then saved, and both lists
 * are read anew.
 */
function write(card: Card, spell: Pouvoir, change: typeof learnSpell): void {
  const { c, slot } = card.preparation;
  change(c, slot, card.level, spell.id);
  card.keep();
  showBook(card);
}

/** Controls that belong to one of the two views. */
const ofPreparing = ['pan1', 'nivButAll1', 'raz', 'rest'];
/**
 * No name may stand in both arrays: onChangeGrim reveals one set and then conceals the other, so a
 * shared control would end up hidden.
 */
const ofBook = ['pan2', 'nivButAll2'];

function onChangeGrim(screen: Screen): void {
  const card = cardOf(screen);
  // Read before the button changes, since card.level looks at the other field afterwards. If
  // preparing stands at level 3, the book opens at 3 too, whatever it showed before.
  const { level } = card;
  const opens = !card.hasBookOpen;
  card.button('grim').pressed = opens;
  screen.reveal(...(opens ? ofBook : ofPreparing).map((name) => card.id(name)));
  screen.conceal(...(opens ? ofPreparing : ofBook).map((name) => card.id(name)));
  // Has to precede the redraw, which takes its level from this field.
  screen.fill({ [card.id(opens ? 'nivButAll2' : 'nivButAll1')]: level });
  showWays(card);
  if (opens) showBook(card);
  else showPrepared(card);
}
