import { t } from '../app/screen-texts';
import { currentVersion, isUpdate } from '../app/upgrade';
import { type Database, DatabaseError, type DatabaseErrorKind } from '../platform/database/database';
import { openMemoryDatabase } from '../platform/database/memory';
import { reload } from '../platform/offline';
import { afterEachEvent, alertBox, confirmBox, finishTyping, hideSign, showSign } from '../platform/ui';
import { findDeletion, isSaved, loadStores, rebuildTables, saveWhenLeft, sync, useDatabase } from '../store/persisted';
import { saveSettings, settings } from '../store/settings';
import { safeText } from '../text/entities';

type Message = readonly [title: string, text: string];

const notOpened: Message = ['Your characters could not be opened', 'Nothing was changed: they are where they were.'];

const openingFailed: Partial<Record<DatabaseErrorKind, Message>> = {
  'second-tab': [
    'Tavrel is open in another tab',
    'Your characters can be used in one tab at a time. Close the other one, then try again.',
  ],
  full: ['No room left', 'This device has no room left to open your characters. Make room, then try again.'],
};

const savingFailed: Message = [
  'Not saved',
  'Your last changes are kept as long as the app stays open, and saved with the next change.',
];
const noRoom = 'This device has no room left.';
const sendCode = 'To keep a character, send yourself its code.';

const nothingKept: Message = [
  'Nothing is kept',
  'This browser keeps nothing for the app, as in a private window: what you do here is gone when you close it.',
];

/**
 * Fills the stores with what this browser keeps, or gives the reason why not. Where it keeps nothing at all, the stores
 * last for this run.
 */
export async function openStorage(database: Promise<Database>): Promise<DatabaseError | undefined> {
  try {
    useDatabase(await database, tellUnsaved);
    // Tables of a later version keep the columns that this one does not know.
    if (!isUpdate(currentVersion, settings().version)) await rebuildTables();
    await loadStores();
    return undefined;
  } catch (error) {
    if (!(error instanceof DatabaseError)) return new DatabaseError('failed', messageOf(error));
    if (error.kind === 'unavailable') useDatabase(openMemoryDatabase(), tellUnsaved);
    return error;
  }
}

/** Only a browser that keeps nothing at all lets the app go on without its stored characters. */
export function closesApp(failure: DatabaseError | undefined): boolean {
  return failure !== undefined && failure.kind !== 'unavailable';
}

/** Chromium deletes the files of a private window when nothing looked at them for ten minutes. */
const TIME_BETWEEN_LOOKS = 4 * 60_000;

/** The one place that saves: handlers only change records and settings. */
export function saveEachChange(): void {
  const saveWhatIsDeleted = () => findDeletion().then(save);
  afterEachEvent(save);
  setInterval(saveWhatIsDeleted, TIME_BETWEEN_LOOKS);
  document.addEventListener('visibilitychange', () => {
    finishTyping();
    save();
    void saveWhatIsDeleted();
  });
  // What a field changes is in the records once the listener has ended.
  addEventListener('pagehide', finishTyping);
  saveWhenLeft();
  addEventListener('beforeunload', (event) => {
    finishTyping();
    if (!isSaved()) event.preventDefault();
  });
}

function save(): void {
  saveSettings();
  void sync().then((isWritten) => isWritten && hideSign());
}

/** No start without the stored characters: they could be taken for lost, or written over. */
export async function tellClosed(error: DatabaseError): Promise<void> {
  const [title, text] = openingFailed[error.kind] ?? notOpened;
  await confirmBox(t(title), t(text) + detailsOf(error), [{ id: 'yes', text: t('Try again') }]);
  reload();
}

let isTelling = false;

async function tellUnsaved(error: unknown): Promise<void> {
  if (isTelling) return;
  isTelling = true;
  const [title, text] = savingFailed;
  const isFull = error instanceof DatabaseError && error.kind === 'full';
  const texts = isFull ? [noRoom, text, sendCode] : [text, sendCode];
  const wantsToTry = await confirmBox(t(title), texts.map((one) => t(one)).join(' ') + detailsOf(error), [
    { id: 'no', text: t('Later') },
    { id: 'yes', text: t('Try again') },
  ]);
  isTelling = false;
  if (!wantsToTry)
    showSign(
      () => t(title),
      () => tellUnsaved(error),
    );
  else if (await sync()) hideSign();
  else await tellUnsaved(error);
}

/** What a player cannot make sense of but may want to report. */
function detailsOf(error: unknown): string {
  const isExplained = error instanceof DatabaseError && error.kind !== 'failed';
  return isExplained ? '' : `<p><small>${safeText(messageOf(error))}</small></p>`;
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

export async function tellNothingKept(): Promise<void> {
  const [title, text] = nothingKept;
  await alertBox(t(title), `${t(text)} ${t(sendCode)}`);
}
