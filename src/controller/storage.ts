import { t } from '../app/screen-texts';
import { currentVersion, isUpdate } from '../app/upgrade';
import { type Database, DatabaseError, type DatabaseErrorKind } from '../platform/database/database';
import { openMemoryDatabase } from '../platform/database/memory';
import { reload } from '../platform/offline';
import { alertBox, confirmBox } from '../platform/ui';
import { isSaved, loadStores, rebuildTables, sync, useDatabase } from '../store/persisted';
import { settings } from '../store/settings';
import { safeText } from '../text/entities';

type Message = readonly [title: string, text: string];

const openingFailed: Record<Exclude<DatabaseErrorKind, 'unavailable'>, Message> = {
  'second-tab': [
    'Tavrel is open in another tab',
    'Your characters can be used in one tab at a time. Close the other one, then try again.',
  ],
  full: ['No room left', 'This device has no room left to open your characters. Make room, then try again.'],
  failed: ['Your characters could not be opened', 'Nothing was changed: they are where they were.'],
};

const savingFailed: Message = [
  'Not saved',
  'Your last changes are kept as long as the app stays open, and saved with the next change.',
];
const noRoom = 'This device has no room left.';

const nothingKept: Message = [
  'Nothing is kept',
  'This browser keeps nothing for the app, as in a private window: what you do here is gone when you close it. To keep a character, send yourself its code.',
];

/** Fills the stores with what this browser keeps. False when it keeps nothing; the stores then last for this run. */
export async function openStorage(database: Promise<Database>): Promise<boolean> {
  try {
    useDatabase(await database, tellUnsaved);
    // Tables of a later version keep the columns that this one does not know.
    if (!isUpdate(currentVersion, settings().version)) await rebuildTables();
    await loadStores();
    addEventListener('beforeunload', (event) => {
      if (!isSaved()) event.preventDefault();
    });
    return true;
  } catch (error) {
    const kind = error instanceof DatabaseError ? error.kind : 'failed';
    if (kind !== 'unavailable') return tellClosed(kind, error);
    useDatabase(openMemoryDatabase(), tellUnsaved);
    return false;
  }
}

/** No start without the stored characters: they could be taken for lost, or written over. */
async function tellClosed(kind: keyof typeof openingFailed, error: unknown): Promise<never> {
  const [title, text] = openingFailed[kind];
  await confirmBox(t(title), t(text) + detailsOf(error), [{ id: 'yes', text: t('Try again') }]);
  reload();
  return new Promise(() => {});
}

let isTelling = false;

async function tellUnsaved(error: unknown): Promise<void> {
  if (isTelling) return;
  isTelling = true;
  const [title, text] = savingFailed;
  const isFull = error instanceof DatabaseError && error.kind === 'full';
  const wantsToTry = await confirmBox(t(title), `${isFull ? `${t(noRoom)} ` : ''}${t(text)}${detailsOf(error)}`, [
    { id: 'no', text: t('Later') },
    { id: 'yes', text: t('Try again') },
  ]);
  isTelling = false;
  if (wantsToTry) await sync();
}

/** What a player cannot make sense of but may want to report. */
function detailsOf(error: unknown): string {
  const isExplained = error instanceof DatabaseError && error.kind !== 'failed';
  return isExplained ? '' : `<p><small>${safeText(error instanceof Error ? error.message : String(error))}</small></p>`;
}

export async function tellNothingKept(): Promise<void> {
  const [title, text] = nothingKept;
  await alertBox(t(title), t(text));
}
