/** All that the list of characters can be shown without: the rules, the catalogues and what the screens do. */

import '../rules';
import { addMissingAllies } from '../app/characters';
import { addCustomItems } from '../app/custom-items';
import { addFirstSamples } from '../app/sample-characters';
import { t } from '../app/screen-texts';
import { currentVersion, isUpdate, updateAppLaunch } from '../app/upgrade';
import type { DatabaseError } from '../platform/database/database';
import { onNewVersion, reload } from '../platform/offline';
import { keepStorage } from '../platform/phone';
import { afterEachEvent, routes } from '../platform/ui';
import { addContentPacks } from '../store/content-packs';
import { Persos, sync } from '../store/persisted';
import { saveSettings, settings } from '../store/settings';
import { agrees } from './agreement';
import { creationBack, creationRoutes } from './creation';
import { takeOver } from './home';
import { askWhenFree } from './interruption';
import { askBeforeClosing } from './leaving';
import { levelingBack, levelingRoutes } from './leveling';
import { noteSheetAtRest } from './note-sheet';
import { outerBack, outerRoutes } from './outer-routes';
import { closesApp, saveEachChange, tellClosed, tellNothingKept } from './storage';
import { endStoredSheets } from './stored-sheet';
import { viewerBack, viewerRoutes } from './viewer-routes';
import { warmUp } from './warm-up';

export const backHandlers = { ...outerBack, ...viewerBack, ...creationBack, ...levelingBack };

/** Routes all events and adds what the app ships. The stores hold the player's records by then. */
export function load(isNewPlayer: boolean): void {
  routes(outerRoutes);
  routes(viewerRoutes);
  routes(creationRoutes);
  routes(levelingRoutes);
  addContentPacks();
  addCustomItems();
  addMissingAllies();
  updateAppLaunch(settings().version);
  if (isNewPlayer && Persos.size === 0) addFirstSamples();
  saveEachChange();
  askBeforeClosing();
  afterEachEvent(noteSheetAtRest);
  const opened = endStoredSheets();
  if (opened) takeOver(opened);
}

/** What is left of a start once the app can be used. */
export async function settleIn(failure: DatabaseError | undefined): Promise<void> {
  if (failure && closesApp(failure)) return tellClosed(failure);
  void warmUp();
  await noteUpgrade();
  onNewVersion(() => askWhenFree(offerReload));
  if (failure) await tellNothingKept();
  else keepStorage();
}

/** The new version is saved last: an upgrade that was interrupted begins again. */
async function noteUpgrade(): Promise<void> {
  const isUpToDate = await sync();
  if (isUpToDate && isUpdate(settings().version, currentVersion)) settings().version = currentVersion;
  saveSettings();
}

async function offerReload(): Promise<void> {
  const question = 'This application has just successfully been updated to the latest version. Reload now?';
  if (!(await agrees(t(question), t('Application Update')))) return;
  await sync();
  reload();
}
