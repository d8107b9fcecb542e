/** What the lists of a card show. */

import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { List, Segmented } from '../../platform/ui';
import { hasCombinedSpells } from '../../rules/spells/available-spells';
import type { Prepared } from '../../rules/spells/preparation';
import { bySchool, groupingOf, inGroups, matching } from '../../rules/spells/spell-order';
import { Pouvoirs } from '../../store/powers';
import { languageSuffix } from '../../text/language';
import { COMBINED } from '../../text/prepared-spells';
import { studied } from '../viewer/character';
import type { Card } from './card';

const ofDomain = ({ preparation, level }: Card, spell: Pouvoir) =>
  preparation.levelInDomain(spell, level) ? '<b> (d)</b>' : '';
const note = (text: string) => (text ? ` <span class="note">${text}</span>` : '');

/** Behind the name of a spell that can be prepared: whether it fits a domain's slot, and how often it is prepared. */
export function noteOf(card: Card, spell: Pouvoir): string {
  const { preparation, level, hasBookOpen } = card;
  if (hasBookOpen) return '';
  const times = preparation.prepared(level).filter((row) => row.spell === spell).length;
  return ofDomain(card, spell) + note(times > 0 ? `&times;${times}` : '');
}

/** Behind the name of a prepared one: its metamagic feats, the other extract, or that it is a domain's. */
export function noteOfPrepared(card: Card, { spell, first, second }: Prepared): string {
  const name = (id: number) => {
    const power = Pouvoirs.getById(id);
    return power ? power[`nom_${languageSuffix(studied().langue)}`] : '';
  };
  if (first === COMBINED) return ` + ${name(second)}`;
  if (first === 0) return ofDomain(card, spell);
  return note(
    [first, second]
      .filter(Boolean)
      .map((feat) => `[${name(feat)}]`)
      .join(''),
  );
}

function fill<T extends { id: number | string }>(card: Card, itemId: string, records: readonly T[]): void {
  card.screen.get(card.id(itemId), List<T>).rows = { version: 0, records };
}

export function fillOffered(card: Card, place: 1 | 2, spells: readonly Pouvoir[]): void {
  const character = studied();
  const found = matching(spells, card.screen.text(card.id(`search${place}`)), character.langue);
  const offered = inGroups(found, groupingOf(character), character.langue);
  fill(card, `sorts_dispo${place}`, offered);
}

export const spellIn = (row: Pouvoir | Prepared): Pouvoir => ('spell' in row ? row.spell : row);

/** What is prepared, or written in the book, always stands by school. */
export function fillTaken(card: Card, place: 1 | 2, taken: readonly (Pouvoir | Prepared)[]): void {
  const spells = inGroups([...new Set(taken.map(spellIn))], bySchool, studied().langue);
  const rows = spells.flatMap((spell) => taken.filter((row) => spellIn(row) === spell));
  fill(card, `sorts_connus${place}`, rows);
  card.screen.all('pane', Segmented)[place - 1].buttons[1].badge = taken.length;
}

/** The level shown, with the slots that are left of each. */
export function showPrepared(card: Card): void {
  const { preparation, level, screen } = card;
  for (const castable of preparation.levels) {
    const free = preparation.free(castable);
    card.button(`nivBut_${castable}`).badge = Number.isFinite(free) ? Math.max(0, free) : '∞';
  }
  card.button('tri').icon = groupingOf(studied()).icon;
  card.button('sortsCombBut').hidden = !hasCombinedSpells(preparation.c, level);
  showPool(card);
  fillOffered(card, 1, preparation.available(level, card.way));
  fillTaken(card, 1, preparation.prepared(level));
  screen.get(card.id('modes')).hidden = ['sortsCombBut', 'resConBut'].every((name) => card.button(name).hidden);
}

function showPool(card: Card): void {
  const { preparation } = card;
  const button = card.button('resConBut');
  button.hidden = !preparation.hasPool;
  const { used, size } = preparation.pool;
  if (preparation.hasPool) button.text = `${t('Knowledge pool')} (${used}/${size})`;
}

/** Says something about a spell that can be prepared, or why it was refused. */
export function tellOfOffered(card: Card, spell: Pouvoir, html: string): void {
  card.description.tell(html, card.screen.get(card.id('sorts_dispo1'), List), spell);
}
