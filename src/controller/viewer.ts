import { showLanguage, t } from '../app/screen-texts';
import type { Perso } from '../model/perso';
import { alertBox, List, type Screen, TabPanel, type Transition } from '../platform/ui';
import { recalculate } from '../rules/recalculation/recalculate';
import { titleOf } from '../rules/sheet/title';
import type { ListedCharacter } from '../store/character-list';
import { settings } from '../store/settings';
import { persoscontainer } from '../view/home';
import { persoviewer, tabs } from '../view/viewer';
import { forgetPlaces } from '../view/viewer/scroll-places';
import { studied } from './viewer/character';
import { showPages } from './viewer/pages';
import { closesBars } from './viewer/summary';
import { fillTab, openTab, resumePlaces } from './viewer/tabs';

/** Shows the viewer of the character in use. From there the phone's back button leads to the summary, then home. */
export function showViewer(tab: number, transition: Transition = 'right'): void {
  settings().dernierTab = tabs.summary;
  const character = studied();
  const viewer = persoviewer.create(character, titleOf(character), tab);
  fillTab();
  viewer.show(transition);
  resumePlaces();
}

/** Shows a character, which is then the one in use. One without a sheet to show leaves the screen as it is. */
export function openViewer(character: Perso, transition: Transition = 'left'): void {
  settings().persoUtilise = character.id;
  const isWorkedOut = tryToRecalculate(character);
  forgetPlaces();
  persoscontainer.destroy();
  showLanguage();
  showViewer(tabs.summary, transition);
  if (!isWorkedOut) tellFailure();
}

/** Goes on with the sheet that was shown as it was stored, before the rules had come. */
export function takeOverViewer(character: Perso): void {
  settings().dernierTab = tabs.summary;
  const isWorkedOut = tryToRecalculate(character);
  persoscontainer.destroy();
  showPages(character);
  if (!isWorkedOut) tellFailure();
}

function tellFailure(): void {
  void alertBox(t('Error'), t('Your character calculation failed.'));
}

/** False when it failed and the sheet of an earlier time is there to be shown. */
function tryToRecalculate(character: Perso): boolean {
  try {
    recalculate(character, { onlyPages: true });
    return true;
  } catch (failure) {
    if (character.html1 === '') throw failure;
    console.error(failure);
    return false;
  }
}

export function onBackToHomeCommand(): void {
  const character = studied();
  settings().persoUtilise = '';
  persoviewer.destroy();
  showLanguage();
  showListed(character);
}

/** Shows the list of characters where this one stands in it. */
export function showListed(character: Perso): void {
  const home = persoscontainer.create();
  home.show('right');
  home.get('persosCont_list', List<ListedCharacter>).reveal(character);
}

/** The phone's back button: to the tab that was left last, then home. A key closes the commands first. */
export function backFromViewer(viewer: Screen, isEscape = false): void {
  if (isEscape && closesBars()) return;
  const { dernierTab } = settings();
  if (viewer.get('viewPerso', TabPanel).value === dernierTab) {
    onBackToHomeCommand();
    return;
  }
  openTab(dernierTab);
  settings().dernierTab = dernierTab;
}
