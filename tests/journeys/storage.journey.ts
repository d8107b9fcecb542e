/*
 * Tries the database in real browsers, through a bare page that offers it as a global. The helpers
 * run their code inside the page and keep the opened database there, so it lasts until that page
 * is reloaded or closed. Around them the journeys reload, open a second tab, kill the browser,
 * shrink its storage or drop HTTPS, then read back what is left. A page that takes over the
 * records first waits until the one before has released them.
 */
import { setTimeout as pause } from 'node:timers/promises';
import type { BrowserContext, Page } from 'playwright-core';
import { expect, inject, it } from 'vitest';
import type { Table } from '../../src/platform/database/database';
import { openInOwnBrowser } from './setup';
import { databaseReleased } from './waiting';

const path = 'tests/journeys/pages/platform.html';

const notes: Table = {
  name: 'Notes',
  columns: [
    { name: 'id', type: 'TEXT' },
    { name: 'text', type: 'TEXT' },
    { name: 'run', type: 'INTEGER' },
  ],
};
/**
 * Has the same columns under another name, so that one save can span two tables.
 */
const allies: Table = { ...notes, name: 'Allies' };

function saveNote(page: Page, text: string): Promise<string> {
  return page.evaluate(
    async ([notes, text]) => {
      // Opens the database on the first call in a page and reuses it afterwards; after a reload
      // the global is gone and it is opened anew.
      globalThis.database ??= await platform.openDatabase('test');
      await database.save([{ table: notes, put: [{ id: 'one', text }] }]);
      return 'saved';
    },
    [notes, text] as const,
  );
}

function readNote(page: Page): Promise<unknown> {
  return page.evaluate(async (notes) => {
    globalThis.database ??= await platform.openDatabase('test');
    // Gives undefined when the table has no row.
    return (await database.read(notes))[0]?.text;
  }, notes);
}

/** The kind of the error with which the database does not open. */
function failureToOpen(page: Page): Promise<string> {
  return page.evaluate(() =>
    platform.openDatabase('test').then(
      () => 'opened',
      (error) => error.kind,
    ),
  );
}

async function kill(context: BrowserContext): Promise<void> {
  // Listening starts before the killing, or the event could pass unnoticed.
  const gone = context.waitForEvent('close');
  const browser = await context.browser()?.newBrowserCDPSession();
  const processes = await browser?.send('SystemInfo.getProcessInfo');
  for (const { id } of processes?.processInfo ?? []) {
    try {
      // This signal cannot be caught, so no process gets to finish or flush its work.
      process.kill(id, 'SIGKILL');
    } catch {
      // It ended with the one before.
    }
  }
  await gone;
}

it('keeps what was saved when the page is reloaded and when the browser is closed', async () => {
  const first = await openInOwnBrowser({ path });
  // These letters take two and three bytes in UTF-8, so a wrong encoding would show.
  await saveNote(first.page, 'é €');
  for (let i = 0; i < 3; i++) {
    await first.page.reload();
    await databaseReleased(first.page);
    expect(await readNote(first.page)).toBe('é €');
  }
  await first.context.close();
  const second = await openInOwnBrowser({ path, profile: first.profile });
  expect(await readNote(second.page)).toBe('é €');
});

it('tells a second tab that the first one holds the records, and opens there once the first one is closed', async () => {
  const { page, context } = await openInOwnBrowser({ path });
  await saveNote(page, 'mine');
  const secondTab = await context.newPage();
  await secondTab.goto(page.url());
  expect(await failureToOpen(secondTab)).toBe('second-tab');
  expect(await readNote(page)).toBe('mine');
  await saveNote(page, 'still mine');
  await page.close();
  // Closing a tab does not free the records at once; opening too early could still meet the first
  // tab's hold.
  await databaseReleased(secondTab);
  expect(await readNote(secondTab)).toBe('still mine');
});

it('holds all of a save or nothing of it when the browser is killed in the middle of it', async () => {
  let profile: string | undefined;
  let finished = 0;
  // The kill comes so many milliseconds into a save. What is expected holds for any moment.
  for (const [round, delay] of [10, 45, 90, 0].entries()) {
    const opened = await openInOwnBrowser({ path, profile });
    profile = opened.profile;
    const runs = await opened.page.evaluate(
      async ([notes, allies]) => {
        const database = await platform.openDatabase('test');
        // Read before the new saves begin, so these rows are what the last kill left behind.
        const rows = [...(await database.read(notes)), ...(await database.read(allies))];
        const saveWithoutEnd = async () => {
          // Counts on from the stored run: with nothing stored it starts at 1, after run 7 at 8.
          for (let run = Number(rows[0]?.run ?? 0) + 1; ; run++) {
            // Every run overwrites the same 100 ids. With a run of one digit that is 50,000
            // letters a row and 10 million over both tables, enough for a kill to land in the
            // middle.
            const put = Array.from({ length: 100 }, (_, i) => ({ id: `${i}`, run, text: `${run}`.repeat(50_000) }));
            await database.save([
              { table: notes, put },
              { table: allies, put },
            ]);
            // Set only after the save has resolved, so the title names the last run known to be
            // complete.
            document.title = `${run}`;
          }
        };
        // Not awaited, as it never ends: the evaluation returns while the saves go on.
        saveWithoutEnd();
        // A save that was kept whole leaves one run number across both tables; a torn one would
        // leave two.
        return [...new Set(rows.map((row) => Number(row.run)))];
      },
      [notes, allies],
    );
    // The first round starts with an empty profile and has nothing to compare.
    if (round > 0) {
      expect(runs).toHaveLength(1);
      // The stored run may be higher than the title told, since a save can finish just before the
      // kill without being noted.
      expect(runs[0]).toBeGreaterThanOrEqual(finished);
    }
    // With 4 finished, the stored run is at least 4 and the next at least 5. Waiting for 6 makes
    // sure that this round has completed a save of its own.
    await opened.page.waitForFunction((before) => Number(document.title) > before, finished + 1);
    await pause(delay);
    finished = Number(await opened.page.title());
    await kill(opened.context);
  }
});

it('reports a full disk, keeps the last good state and takes the same save once there is room', async () => {
  const { page, context } = await openInOwnBrowser({ path });
  await page.evaluate(async () => {
    globalThis.database = await platform.openDatabase('test');
  });
  const save = (letters: number) =>
    page.evaluate(
      async ([notes, letters]) => {
        const put = [{ id: 'one', text: 'x'.repeat(letters) }];
        // A failure is turned into its kind, so that the read after it still takes place and shows
        // which text survived.
        const outcome = await database.save([{ table: notes, put }]).then(
          () => 'saved',
          (error) => error.kind,
        );
        return [outcome, String((await database.read(notes))[0]?.text).length];
      },
      [notes, letters] as const,
    );
  const quota = await context.newCDPSession(page);
  const { origin } = new URL(page.url());

  expect(await save(10)).toEqual(['saved', 10]);
  await quota.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 1_000_000 });
  expect(await save(20_000_000)).toEqual(['full', 10]);
  // Without a size the override is lifted, and the same page can save again without being
  // reopened.
  await quota.send('Storage.overrideQuotaForOrigin', { origin });
  expect(await save(20_000_000)).toEqual(['saved', 20_000_000]);
});

it('says so when the browser keeps nothing for the page, as without HTTPS', async () => {
  const { page } = await openInOwnBrowser({ path, args: ['--host-resolver-rules=MAP records.test 127.0.0.1'] });
  // Browsers treat localhost like HTTPS. Under another name that leads to the same machine, plain
  // HTTP loses the storage that the database needs.
  await page.goto(inject('address').replace('localhost', 'records.test') + path);
  expect(await failureToOpen(page)).toBe('unavailable');
});

it('reads 300 characters with their pictures as they were saved', async () => {
  const { page } = await openInOwnBrowser({ path });
  const outcome = await page.evaluate(async () => {
    const { table, rows } = platform.manyCharacters(300);
    const database = await platform.openDatabase('test');
    await database.save([{ table, put: rows }]);
    const read = new Map((await database.read(table)).map((row) => [row.id, row]));
    // Compares column by column inside the page and hands back only ids, so a failure does not
    // print whole pictures.
    const changed = rows.filter((row) => table.columns.some(({ name }) => read.get(row.id)?.[name] !== row[name]));
    return { count: read.size, changed: changed.map((row) => row.id) };
  });
  expect(outcome).toEqual({ count: 300, changed: [] });
});

declare global {
  // Declared with var because let and const do not become properties of globalThis.
  var database: Awaited<ReturnType<typeof platform.openDatabase>>;
}
