import type { Perso } from '../../model/perso';
import { type Control, type Screen, TabPanel } from '../../platform/ui';
import { settings } from '../../store/settings';
import { followsLine } from '../../view/follows';
import { menulist } from '../../view/menulist';
import { persoviewbase } from '../../view/persoviewbase';
import { persoviewer, tabs } from '../../view/persoviewer';
import { studied } from './character';
import { showPages } from './pages';
import { recalcView, showBars } from './summary';

/** What each tab holds while it is shown. */
const contents: Readonly<Record<number, (character: Perso) => Control>> = {
  [tabs.summary]: persoviewbase.create,
  [tabs.attacks]: followsLine,
  [tabs.inventory]: followsLine,
  [tabs.allies]: followsLine,
  [tabs.more]: menulist.create,
};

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
  viewer.get('ttb_viewerCombat').hidden = !isSummary || !character.mode_combat_on;
  if (!isSummary) return;
  showBars();
  showPages(character);
}

export function onChangeTab(_: Screen, shown: number, left: number): void {
  settings().dernierTab = left;
  fillTab();
  if (shown === tabs.summary) recalcView(studied());
}
