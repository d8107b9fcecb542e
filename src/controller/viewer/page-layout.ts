/** Lays out the pages of the Summary. It needs no rules, so that a stored sheet is shown before they have come. */

import { inLetters } from '../../app/screen-texts';
import type { ShownAlly } from '../../app/stored-sheets';
import type { Perso } from '../../model/perso';
import { type AllySlot, creatureSlots, type SlotPrefix } from '../../model/tables/creature-slots';
import { Box, Carousel, type Control, type Handlers, HtmlPanel, quietly, type Screen } from '../../platform/ui';
import { scaledPage } from '../../rules/sheet/layout';
import type { Display } from '../../rules/sheet/sizes';
import { typeset } from '../../rules/sheet/typesetting';
import { settings } from '../../store/settings';
import { isWide } from '../../view/parts/wide';
import { keepPlace } from '../../view/viewer/keep-place';
import { pageNames, sheetPage } from '../../view/viewer/pages';
import { persoviewbase } from '../../view/viewer/summary';

const smallScreen = 600;

/** The screen as it is held now. */
export function displayNow(alliesShare = 0): Display {
  return {
    width: innerWidth,
    isSmall: Math.min(innerWidth, innerHeight) <= smallScreen,
    textStep: settings().coefEcran,
    alliesShare: isWide() ? alliesShare : 0,
  };
}

function shareWidth(summary: Screen, alliesShare: number): void {
  const sheet = summary.get('viewResume');
  const turned = summary.get('turnedPages');
  sheet.share = 100 - alliesShare;
  sheet.hidden = alliesShare === 100;
  turned.share = alliesShare || 100;
  turned.hidden = isWide() && alliesShare === 0;
}

/** The page that the player turned to last. */
const turnedTo = new WeakMap<Screen, string | undefined>();

const idsOf = (pages: readonly Control[]) => pages.map(({ itemId }) => itemId);

/**
 * The pages of allies are turned beside the sheet. A narrow screen has room for one page: there the sheet is the first
 * of those that are turned. A page that the player has turned to stays in front.
 */
function layOutPages(summary: Screen, ofAllies: Control[]): void {
  const sheet = summary.get('viewResume');
  const carousel = summary.get('viewMonstre', Carousel);
  const pages = isWide() ? ofAllies : [sheet, ...ofAllies];
  if (idsOf(pages).join() === idsOf(carousel.children).join()) return;
  const place = Math.max(0, idsOf(pages).indexOf(turnedTo.get(summary) ?? ''));
  const { scrollTop } = sheet.element;
  summary.get('pageStrip', Box).replace(...(ofAllies.length > 0 ? [pageNames(pages, place)] : []));
  if (isWide()) summary.get('turnedPages').element.before(sheet.element);
  carousel.replace(...pages);
  carousel.locked = pages.length === 1;
  quietly(carousel, () => {
    carousel.value = place;
  });
  sheet.element.scrollTop = scrollTop;
}

const allyPage = ({ number, name }: ShownAlly) => sheetPage(pageId(number), inLetters(name), 'of-ally');

const pageId = (number: AllySlot['number']) => `viewMonstre${number}`;

/** A page that stays the same is not laid out again. */
const written = new WeakMap<HtmlPanel, string>();

/** Writes the sheet and the pages of the allies, in the sizes that suit the screen. */
export function writePages(
  character: Perso,
  allies: readonly ShownAlly[],
  pageOf: (prefix: '' | SlotPrefix) => string,
): void {
  const summary = persoviewbase.live;
  const display = displayNow(allies.length > 0 ? settings().viewFlex : 0);
  const write = (itemId: string, prefix: '' | SlotPrefix) => {
    const panel = summary.get(itemId, HtmlPanel);
    const page = scaledPage(character, prefix, typeset(pageOf(prefix)), display);
    if (page === written.get(panel)) return;
    written.set(panel, page);
    keepPlace(panel, () => {
      panel.html = page;
    });
  };
  shareWidth(summary, display.alliesShare);
  layOutPages(summary, allies.map(allyPage));
  write('viewResume', '');
  for (const { number } of allies) write(pageId(number), creatureSlots[number].prefix);
}

export const pageRoutes: Handlers = {
  turnPage: (summary, place: number) => {
    summary.get('viewMonstre', Carousel).value = place;
  },
  pageTurned: (summary, place: number) => {
    turnedTo.set(summary, summary.get('viewMonstre', Carousel).active?.itemId);
    if (summary.has('pageNames')) summary.fill({ pageNames: place });
  },
};
