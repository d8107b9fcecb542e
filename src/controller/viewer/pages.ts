import { inLetters } from '../../app/screen-texts';
import { findStudiedAlliesPer } from '../../app/studied';
import { type AlliesPer, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import type { AllySlot } from '../../model/tables/creature-slots';
import { Box, Carousel, type Control, type Handlers, HtmlPanel, quietly, type Screen } from '../../platform/ui';
import { afficheView, scaledPage } from '../../rules/sheet/page';
import type { Display } from '../../rules/sheet/sizes';
import { typeset } from '../../rules/sheet/typesetting';
import { slotsInUse } from '../../rules/slots/slots';
import { creatureName } from '../../rules/texts/targets';
import { settings } from '../../store/settings';
import { isWide } from '../../view/parts/wide';
import { keepPlace } from '../../view/viewer/keep-place';
import { pageNames, sheetPage } from '../../view/viewer/pages';
import { persoviewbase } from '../../view/viewer/summary';

/** Companions come before the ten other allies. */
const firstCompanion = 11;
const byPlace = (a: AllySlot, b: AllySlot) => placeOf(a) - placeOf(b);
const placeOf = ({ number }: AllySlot) => (number < firstCompanion ? number + firstCompanion : number - firstCompanion);

/** The slots whose pages belong to the sheet. */
export function alliesToShow(character: Perso): AllySlot[] {
  const allies = findStudiedAlliesPer(character);
  if (!allies) return [];
  return slotsInUse(character)
    .map((c) => c.slot as AllySlot)
    .filter((slot) => allies[slot.name] !== 0 && slotField(allies, slot.prefix, 'aff'))
    .sort(byPlace);
}

/** Those that the player wants to see beside it now. */
export function alliesShown(character: Perso): AllySlot[] {
  return character.affiche_allies ? alliesToShow(character) : [];
}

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

function allyPage(character: Perso, slot: AllySlot): Control {
  const name = creatureName(slot, findStudiedAlliesPer(character) as AlliesPer, character.langue);
  return sheetPage(pageId(slot), inLetters(name), 'of-ally');
}

const pageId = (slot: AllySlot) => `viewMonstre${slot.number}`;

/** A page that stays the same is not laid out again. */
const written = new WeakMap<HtmlPanel, string>();

/** Writes the sheet and the pages of the allies as they were worked out last, in the sizes that suit the screen. */
export function showPages(character: Perso): void {
  const summary = persoviewbase.live;
  const slots = alliesShown(character);
  const display = displayNow(slots.length > 0 ? settings().viewFlex : 0);
  const write = (itemId: string, prefix: string) => {
    const panel = summary.get(itemId, HtmlPanel);
    const page = scaledPage(character, prefix, typeset(afficheView(character, prefix)), display);
    if (page === written.get(panel)) return;
    written.set(panel, page);
    keepPlace(panel, () => {
      panel.html = page;
    });
  };
  const ofAllies = slots.map((slot) => allyPage(character, slot));
  shareWidth(summary, display.alliesShare);
  layOutPages(summary, ofAllies);
  write('viewResume', '');
  for (const slot of slots) write(pageId(slot), slot.prefix);
}

/** Turns to the page of the first ally, where it does not stand beside the sheet. */
export function showFirstAlly(): void {
  if (!isWide()) persoviewbase.live.get('viewMonstre', Carousel).value = 1;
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
