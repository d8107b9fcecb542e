/** The sheet of a character as it was stored, for the time until the rules have come. */

import { showLanguage } from '../app/screen-texts';
import { currentSheet, type SheetHead } from '../app/stored-sheets';
import type { Perso } from '../model/perso';
import type { SlotPrefix } from '../model/tables/creature-slots';
import { type EarlyHandlers, painted, type Screen, shownScreen, TabPanel } from '../platform/ui';
import { joinSections, storedSection } from '../rules/sheet/layout';
import type { ListedCharacter } from '../store/character-list';
import { Persos } from '../store/persisted';
import { settings } from '../store/settings';
import { persoscontainer } from '../view/home';
import { persoviewer, tabs } from '../view/viewer';
import { forgetPlaces, resumePlace } from '../view/viewer/scroll-places';
import { persoviewbase } from '../view/viewer/summary';
import { pageRoutes, writePages } from './viewer/page-layout';

let haveRulesCome = false;
let opening: Promise<unknown> = Promise.resolve();
/** Writes the pages of the sheet shown, in the sizes that suit the screen as it is held. */
let writeShown = () => {};

/** Until a sheet that the player has asked for is on the screen. */
export const untilPainted = (): Promise<unknown> => opening;

/** From now on no stored sheet is shown. Gives the character whose sheet is. */
export function endStoredSheets(): Perso | undefined {
  haveRulesCome = true;
  return shownScreen()?.name === persoviewer.screenName ? Persos.getById(settings().persoUtilise) : undefined;
}

/** What can be done without the rules, once the stores are loaded. */
export function earlyHandlers(loaded: Promise<unknown>): EarlyHandlers {
  return {
    persoscontainer: {
      editPersoCommand: (_home: Screen, _row: number, { id }: ListedCharacter) => {
        const shown = loaded.then(() => openStored(id)).catch(() => false);
        // The first frame holds it, and the second begins once the first is drawn.
        opening = shown.then(painted).then(painted);
        return shown;
      },
    },
    persoviewer: { backToHomeCommand: backToList, handleOrientationChange: () => writeShown() },
    persoviewbase: pageRoutes,
  };
}

/** False where the stored sheet may not be what the rules would make of it now. */
async function openStored(id: string): Promise<boolean> {
  const character = Persos.getById(id);
  const sheet = character && (await currentSheet(character));
  if (!sheet || haveRulesCome) return false;
  settings().persoUtilise = id;
  showLanguage();
  show(character, sheet);
  return true;
}

function show(character: Perso, { title, allies }: SheetHead): void {
  const viewer = persoviewer.create(character, title, tabs.summary);
  viewer.get('viewPerso', TabPanel).tabs[tabs.summary].add(persoviewbase.create(character));
  const pageOf = (prefix: '' | SlotPrefix) =>
    joinSections((field) => storedSection(character, prefix, field), character.affiche_infos);
  writeShown = () => writePages(character, allies, pageOf);
  writeShown();
  forgetPlaces();
  viewer.show('left');
  resumePlace(viewer.get('viewResume'));
}

export function backToList(): void {
  settings().persoUtilise = '';
  persoviewer.destroy();
  showLanguage();
  persoscontainer.live.show('right');
}
