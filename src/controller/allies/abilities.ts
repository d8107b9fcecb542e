/** Powers that a player adds to those of an ally. */

import { slotField } from '../../model/allies-per';
import type { Pouvoir } from '../../model/pouvoir';
import { inOrder } from '../../platform/store';
import { Button, type Handlers, List, quietly, type Screen, Segmented } from '../../platform/ui';
import { powersIn } from '../../rules/powers-in';
import { matching } from '../../rules/spells/spell-order';
import { labelOf } from '../../rules/texts/names';
import { Pouvoirs_donsClaMon1, Pouvoirs_donsClaMon2 } from '../../store/power-lists';
import { compteNbItePou, enleveNum } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { markPane, openInPlace } from '../../view/parts/panes';
import { studied } from '../viewer/character';
import { changeAlly, keepAlly, shownAlly } from './shown-ally';

/**
 * Handlers that alter the ally's list go through give, and those that alter what is offered go
 * through showOffered, so the lists on the screen are drawn again from the same sources after each
 * change.
 */
export const allyAbilityRoutes: Handlers = {
  showPane: (screen, place: number) => markPane(screen.get('panes'), place),
  closeFamily,
  searchPou: showOffered,
  changeAllTypPou: onChangeAllTypPou,
  selectPou: onSelectAllPou,
  addAllyPou: onAddAllyPou,
  delAllyPou: onDelAllyPou,
  // Emptying the list names no single power and asks for 'tout,' where adding or removing one
  // power asks for 'base,'.
  delAllyAllPou: (screen) => give(screen, '', 'tout,'),
};

/**
 * Reads the list from the ally's record at each call, not from the screen. That is why give can
 * draw the list again right after changing it.
 */
const givenTo = (screen: Screen) => {
  const { allies, slot } = shownAlly(screen);
  return slotField(allies, slot.prefix, 'pouvoirs_sup');
};

/**
 * Sorts by the name in the character's language. With 'type' in `first`, powers of one type stand
 * together and the name only orders them within it.
 */
function fill(screen: Screen, itemId: string, powers: readonly Pouvoir[], first: 'type'[] = []): void {
  const records = inOrder(powers, [...first, `nomCS_${languageSuffix(studied().langue)}`]);
  screen.get(itemId, List<Pouvoir>).rows = { version: 0, records };
}

/**
 * Serves both the search field and the choice of a kind. An open family belongs to the powers
 * offered before, so it closes each time.
 */
export function showOffered(screen: Screen): void {
  const kind = screen.text('allies_typPou');
  const powers = Pouvoirs_donsClaMon1.where(({ type }) => type === kind);
  fill(screen, 'allies_pouLisMain', matching(powers, screen.text('allies_pouSearch'), studied().langue));
  closeFamily(screen);
}

function onChangeAllTypPou(screen: Screen): void {
  showOffered(screen);
  const offered = screen.get('allies_pouLisMain', List<Pouvoir>);
  // A family that happens to come first stays closed: it would take the place of the list.
  quietly(offered, () => {
    offered.selectedIndex = 0;
  });
}

export function showGiven(screen: Screen): void {
  const powers = powersIn(givenTo(screen));
  fill(screen, 'allies_pouLisTot', powers, ['type']);
  screen.get('allies_noPou').hidden = powers.length === 0;
  screen.get('pane', Segmented).buttons[1].badge = powers.length;
}

/** How often the ally was given the ability, where that is more than once. */
export function timesGiven(screen: Screen, { id }: Pouvoir): string {
  // The list may hold an id several times: '12,40,12,' gives " (x2)" for 12 and nothing for 40.
  const times = compteNbItePou(givenTo(screen), id);
  return times > 1 ? ` (x${times})` : '';
}

// Families

function closeFamily(screen: Screen): void {
  openInPlace(screen.get('allies_pouLisBisPan'), false);
}

/** The members of a family take its place. */
function onSelectAllPou(screen: Screen, power: Pouvoir): void {
  // Only a power that opens a family has members to show; for others the list stays as it is.
  if (!power.base_de_deroulement) return;
  const members = Pouvoirs_donsClaMon2.where(({ deroule_sur_pouId }) => deroule_sur_pouId === power.id);
  fill(screen, 'allies_pouLisBis', members);
  screen.get('allies_tit2', Button).text = labelOf(power, studied().langue);
  openInPlace(screen.get('allies_pouLisBisPan'), true);
}

// Giving and taking away

function give(screen: Screen, pouvoirs_sup: string, categories: string, power?: Pouvoir): void {
  // The record has to change first, since showGiven reads it again through givenTo for the rows
  // and the badge.
  changeAlly(screen, { pouvoirs_sup });
  showGiven(screen);
  keepAlly(screen, categories, power?.id);
}

function onAddAllyPou(screen: Screen, _: number, power: Pouvoir): void {
  // A family is not given itself. Adding it opens its members, and one of those is then added
  // through this same handler.
  if (power.base_de_deroulement) {
    onSelectAllPou(screen, power);
    return;
  }
  // Each id ends in a comma, so appending is enough: '12,' and 40 make '12,40,'. An id that is
  // already there is added again.
  give(screen, `${givenTo(screen)}${power.id},`, 'base,', power);
  screen.get('allies_pouLisTot', List<Pouvoir>).say(power);
}

function onDelAllyPou(screen: Screen, _: number, power: Pouvoir): void {
  give(screen, enleveNum(power.id, givenTo(screen)), 'base,', power);
}
