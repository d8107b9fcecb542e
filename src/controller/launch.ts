/** The start. It imports only what the list of characters needs, and loads the whole app once that list is shown. */

import { showLanguage, t, translateControls } from '../app/screen-texts';
import { currentVersion } from '../app/upgrade';
import type { Database } from '../platform/database/database';
import { fetchAhead, type PlainScript, runScript } from '../platform/plain-script';
import { noRows } from '../platform/store';
import { type BackHandler, confirmBox, holdEvents, masked, onBack, painted, type Screen } from '../platform/ui';
import { storedCharacterList } from '../store/character-list';
import { createSettings, loadSettings } from '../store/settings';
import type { Language } from '../text/language';
import { persoscontainer } from '../view/home';
import { agrees } from './agreement';
import { closesApp, openStorage } from './storage';
import { backToList, earlyHandlers, untilPainted } from './stored-sheet';

/**
 * Stands here untranslated: whileLoading gives it to the list as it is, and to the mask through t.
 */
const loadingText = 'Loading characters...';
/**
 * The listener set in launch looks in this object at each press, so the handlers that launch
 * merges in later count from then on.
 */
const backHandlers: Record<string, BackHandler> = { persoscontainer: wantsToQuit, persoviewer: backToList };

export async function launch(database: Promise<Database>): Promise<void> {
  translateControls();
  onBack((shown, isEscape) => backHandlers[shown.name]?.(shown, isEscape));
  // Settled before chooseSettings creates any settings; app.load is told the same answer much
  // later.
  const isNewPlayer = !loadSettings();
  const isListed = !isNewPlayer && (await listStoredCharacters(database));

  // Not awaited, so the import and the opening of the storage go on while the language question
  // stands. For a returning player this is false, which Promise.all and Promise.race take as
  // already settled.
  const choosing = isNewPlayer && chooseSettings();
  const importing = painted().then(() => importWholeApp(isListed));
  const opening = openStorage(database);
  // The app loads its data only when its code, the storage and the settings are all there. A
  // failure that closes the app skips the load but is still handed on to settleIn.
  const loading = Promise.all([importing, opening, choosing]).then(([app, failure]) => {
    if (!closesApp(failure)) app.load(isNewPlayer);
    return failure;
  });
  // A rejection becomes false here, so that whoever waits on isUsable need not catch; the error
  // itself comes out where loading is awaited.
  const isUsable = loading.then(
    (failure) => !closesApp(failure),
    () => false,
  );
  holdEvents(isUsable, earlyHandlers(opening));
  if (!isListed) {
    // Waits for the language, so that the loading text appears in it, but a rejected loading ends
    // the wait at once.
    await Promise.race([choosing, loading]);
    await whileLoading(isUsable);
    if (await isUsable) persoscontainer.create().show();
  }

  const failure = await loading;
  const app = await importing;
  Object.assign(backHandlers, app.backHandlers);
  await app.settleIn(failure);
}

type WholeApp = typeof import('./whole-app');

/** While developing it is a module; the build makes a plain script of it, which blocks the page while it runs. */
async function importWholeApp(canBeTapped: boolean): Promise<WholeApp> {
  const found: WholeApp | PlainScript = await import('./whole-app');
  if ('load' in found) return found;
  // Running the script blocks the page, so with a list that can be tapped it is fetched beforehand
  // and run only after the next wait for painting.
  if (canBeTapped) await fetchAhead(found).then(untilPainted);
  return runScript(found);
}

/** False when they cannot be read. The whole app tries again, and tells why. */
async function listStoredCharacters(database: Promise<Database>): Promise<boolean> {
  // A failure turns into undefined, which keeps it apart from a list without characters: that one
  // is shown and counts as listed.
  const reading = database.then(storedCharacterList).catch(() => undefined);
  await whileLoading(reading);
  const stored = await reading;
  if (stored) persoscontainer.create(stored).show();
  return stored !== undefined;
}

async function whileLoading(loading: Promise<unknown>): Promise<void> {
  showLanguage();
  persoscontainer.create(noRows, loadingText).show();
  await masked(() => loading, t(loadingText));
}

async function chooseSettings(): Promise<void> {
  createSettings({ langue: await chooseLanguage(), version: currentVersion });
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
  // Undefined is neither answer, so the question is put again; false is a real answer and means
  // French.
  if (choosesEnglish === undefined) return chooseLanguage();
  return choosesEnglish ? 'english' : 'francais';
}

/** The list of characters is the first screen: a key leads nowhere from there. */
async function wantsToQuit(_: Screen, isEscape = false): Promise<boolean> {
  return !isEscape && agrees(t('Do you want to quit the app?'), t('Exit'));
}
