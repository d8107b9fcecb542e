/** All that the list of characters can be shown without: the rules, the catalogues and what the screens do. */

import '../rules';
import { addMissingAllies } from '../app/characters';
import { addCustomItems } from '../app/custom-items';
import { addFirstSamples } from '../app/sample-characters';
import { t } from '../app/screen-texts';
import { currentVersion, isUpdate, updateAppLaunch } from '../app/upgrade';
import type { Database, DatabaseError } from '../platform/database/database';
import { onNewVersion, reload } from '../platform/offline';
import { keepStorage } from '../platform/phone';
import { routes } from '../platform/ui';
import { addContentPacks } from '../store/content-packs';
import { Persos, sync } from '../store/persisted';
import { saveSettings, settings } from '../store/settings';
import { agrees } from './agreement';
import { creationBack, creationRoutes } from './creation';
import { levelingBack, levelingRoutes } from './leveling';
import { outerBack, outerRoutes } from './outer-routes';
import { closesApp, openStorage, saveEachChange, tellClosed, tellNothingKept } from './storage';
import { viewerBack, viewerRoutes } from './viewer-routes';
import { warmUp } from './warm-up';

export const backHandlers = { ...outerBack, ...viewerBack, ...creationBack, ...levelingBack };

/** Routes all events and makes the records of the stored characters. Gives what went wrong with the storage. */
export async function load(database: Promise<Database>, isNewPlayer: boolean): Promise<DatabaseError | undefined> {
  routes(outerRoutes);
  routes(viewerRoutes);
  routes(creationRoutes);
  routes(levelingRoutes);
  addContentPacks();

  const failure = await openStorage(database);
  if (closesApp(failure)) return failure;
  addCustomItems();
  addMissingAllies();
  updateAppLaunch(settings().version);
  if (isNewPlayer && Persos.size === 0) addFirstSamples();
  saveEachChange();
  return failure;
}

/** What is left of a start once the app can be used. */
export async function settleIn(failure: DatabaseError | undefined): Promise<void> {
  if (failure && closesApp(failure)) return tellClosed(failure);
  void warmUp();
  await noteUpgrade();
  onNewVersion(offerReload);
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
  if (await agrees(t(question), t('Application Update'))) reload();
}
