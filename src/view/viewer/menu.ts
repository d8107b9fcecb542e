/*
 * Turns the entries that genMenuOpt gives for the character into a list. The entries are worked
 * out once, when the screen is built, and choosing one sends selectMore.
 */
import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import { Store } from '../../platform/store';
import { list, screen } from '../../platform/ui';
import { genMenuOpt, type MenuEntry } from '../../rules/play/menu';
import './menu.css';

/** "Level Up" has the number that stands at the tab. */
const entryRow = ({ icone, name, badge }: MenuEntry) => {
  // A badge that is missing, empty or 0 leaves no mark; a badge of 2 puts a 2 behind the name.
  const mark = badge ? ` <span class="badge">${badge}</span>` : '';
  return `<span class="menu-entry"><img src="${icone}" alt=""><span>${name}${mark}</span></span>`;
};

/** The character's further screens. */
export const menulist = screen('menulist', (character: Perso) => [
  list({
    itemId: 'ListeDesMenus',
    fill: true,
    rows: new Store(genMenuOpt(character)),
    row: entryRow,
    select: 'selectMore',
    empty: t('No menu found.'),
  }),
]);
