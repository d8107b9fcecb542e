import { findStudiedAlliesPer } from '../../app/studied';
import { slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import type { AllySlot } from '../../model/tables/creature-slots';
import { Carousel, HtmlPanel, htmlPanel } from '../../platform/ui';
import { afficheView, scaledPage } from '../../rules/sheet/page';
import type { Display } from '../../rules/sheet/sizes';
import { slotsInUse } from '../../rules/slots/slots';
import { settings } from '../../store/settings';
import { isWide } from '../../view/parts/wide';
import { keepPlace } from '../../view/viewer/keep-place';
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

/** Writes the sheet and the pages of the allies as they were worked out last, in the sizes that suit the screen. */
export function showPages(character: Perso): void {
  const summary = persoviewbase.live;
  const allies = alliesShown(character);
  const alliesShare = allies.length > 0 ? settings().viewFlex : 0;
  const display = displayNow(alliesShare);
  const write = (panel: HtmlPanel, prefix: string) =>
    keepPlace(panel, () => {
      panel.html = scaledPage(character, prefix, afficheView(character, prefix), display);
    });

  const sheet = summary.get('viewResume', HtmlPanel);
  const beside = summary.get('viewMonstre', Carousel);
  sheet.share = 100 - alliesShare;
  sheet.hidden = alliesShare === 100;
  beside.share = alliesShare;
  beside.hidden = alliesShare === 0;
  beside.locked = allies.length === 1;

  const names = allies.map((slot) => `viewMonstre${slot.number}`);
  if (names.join() !== beside.children.map((page) => page.itemId).join()) {
    beside.replace(...names.map((itemId) => htmlPanel({ itemId, page: 'sheet', fill: true })));
    beside.value = 0;
  }
  write(sheet, '');
  allies.forEach((slot, place) => {
    write(beside.children[place] as HtmlPanel, slot.prefix);
  });
}
