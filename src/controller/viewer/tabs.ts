import type { Perso } from '../../model/perso';
import { type Control, TabPanel } from '../../platform/ui';
import { recalculate } from '../../rules/recalculation/recalculate';
import { settings } from '../../store/settings';
import { persoviewer, tabs } from '../../view/viewer';
import { menulist } from '../../view/viewer/menu';
import { resumePlace } from '../../view/viewer/scroll-places';
import { persoviewbase } from '../../view/viewer/summary';
import { openAllies } from '../allies/slots';
import { openAttacks } from '../attacks/screen';
import { studied } from './character';
import { openInventory } from './inventory';
import { showPages } from './pages';
import { recalcView, showBars } from './summary';

/** What each tab holds while it is shown. */
const contents: Readonly<Record<number, (character: Perso) => Control>> = {
  [tabs.summary]: persoviewbase.create,
  [tabs.attacks]: openAttacks,
  [tabs.inventory]: openInventory,
  [tabs.allies]: openAllies,
  [tabs.more]: menulist.create,
};

/** Whoever comes back to them reads on. */
const longPages = ['viewResume', 'ListeDesMenus'];

const ofSummary = ['viewCombBut', 'viewAlliesBut', 'butViewInfo', 'viewListBut'];

/** Builds the content of the tab shown, and takes away that of the others. */
export function fillTab(): void {
  const viewer = persoviewer.live;
  const character = studied();
  const { value: shown, tabs: all } = viewer.get('viewPerso', TabPanel);
  for (const tab of all) tab.clear();
  all[shown].add(contents[shown](character));
  const isSummary = shown === tabs.summary;
  for (const itemId of ofSummary) viewer.get(itemId).hidden = !isSummary;
  viewer.get('triInv').hidden = shown !== tabs.inventory;
  viewer.get('ttb_viewerCombat').hidden = !isSummary || !character.mode_combat_on;
  if (isSummary) {
    showBars();
    showPages(character);
  }
}

/** Scrolls the long pages of the tab to where they were left. They must be on the screen for that. */
export function resumePlaces(): void {
  const viewer = persoviewer.live;
  for (const itemId of longPages) if (viewer.has(itemId)) resumePlace(viewer.get(itemId));
}

export function openTab(shown: number): void {
  const panel = persoviewer.live.get('viewPerso', TabPanel);
  settings().dernierTab = panel.value;
  panel.value = shown;
  if (shown === tabs.attacks) recalculate(studied());
  fillTab();
  resumePlaces();
  if (shown === tabs.summary) recalcView(studied());
}
