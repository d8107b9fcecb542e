import '../rules';
import { addMissingAllies } from '../app/characters';
import { addCustomItems } from '../app/custom-items';
import { addFirstSamples } from '../app/sample-characters';
import { showLanguage, t, translateControls } from '../app/screen-texts';
import { currentVersion, isUpdate, updateAppLaunch } from '../app/upgrade';
import type { Database } from '../platform/database/database';
import { onNewVersion, reload } from '../platform/offline';
import { keepStorage } from '../platform/phone';
import { confirmBox, masked, onBack, routes } from '../platform/ui';
import { addContentPacks } from '../store/content-packs';
import { Persos, sync } from '../store/persisted';
import { createSettings, loadSettings, saveSettings, settings } from '../store/settings';
import type { Language } from '../text/language';
import { persoscontainer } from '../view/home';
import { agrees } from './agreement';
import { creationBack, creationRoutes } from './creation';
import { levelingBack, levelingRoutes } from './leveling';
import { outerBack, outerRoutes } from './outer-routes';
import { openStorage, saveEachChange, tellClosed, tellNothingKept } from './storage';
import { viewerBack, viewerRoutes } from './viewer-routes';

const backHandlers = { ...outerBack, ...viewerBack, ...creationBack, ...levelingBack };

/** Starts the app. The stored characters are read while the first screen shows, or a new player chooses a language. */
export async function launch(database: Promise<Database>): Promise<void> {
  translateControls();
  routes(outerRoutes);
  routes(viewerRoutes);
  routes(creationRoutes);
  routes(levelingRoutes);
  onBack((shown) => backHandlers[shown.name]?.(shown));

  addContentPacks();
  const hasSettings = loadSettings();
  const opening = openStorage(database);
  if (!hasSettings) createSettings({ langue: await chooseLanguage(), version: currentVersion });
  showLanguage();
  const loading = 'Loading characters...';
  persoscontainer.create(loading).show();
  await masked(() => opening, t(loading));
  const failure = await opening;
  if (failure && failure.kind !== 'unavailable') return tellClosed(failure);

  const { version } = settings();
  addCustomItems();
  addMissingAllies();
  updateAppLaunch(version);
  const isFirstStart = !hasSettings && Persos.size === 0;
  if (isFirstStart) addFirstSamples();
  persoscontainer.create().show();
  saveEachChange();
  await noteUpgrade(version);

  onNewVersion(offerReload);
  if (failure) await tellNothingKept();
  else keepStorage();
}

async function chooseLanguage(): Promise<Language> {
  const choosesEnglish = await confirmBox(
    'Language/Langue',
    'Which language do you want to use?/Quelle langue voulez-vous utiliser ?',
    [
      { id: 'no', text: 'Français' },
      { id: 'yes', text: 'English' },
    ],
  );
  if (choosesEnglish === undefined) return chooseLanguage();
  return choosesEnglish ? 'english' : 'francais';
}

/** The new version is saved last: an upgrade that was interrupted begins again. */
async function noteUpgrade(version: string): Promise<void> {
  const isUpToDate = await sync();
  if (isUpToDate && isUpdate(version, currentVersion)) settings().version = currentVersion;
  saveSettings();
}

async function offerReload(): Promise<void> {
  const question = 'This application has just successfully been updated to the latest version. Reload now?';
  if (await agrees(t(question), t('Application Update'))) reload();
}
