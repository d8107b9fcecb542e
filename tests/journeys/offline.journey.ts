/*
 * Serves the app from a host whose files can be changed, and checks what its service worker keeps,
 * replaces and offers. A newer build arrives in two parts: tellOfNewerBuild changes the worker
 * script, and a separate edit puts the page in place. Between the two the build is incomplete,
 * which the first test uses to see it turned down. The second test brings both parts at once and
 * watches when the app asks to reload.
 */
import { expect, it } from 'vitest';
import { digest } from '../../tools/service-worker-plugin';
import { openHost } from './host';
import { openOnOwnPhone } from './setup';

type Host = Awaited<ReturnType<typeof openHost>>;

/**
 * Gives the same result for the same page, so the digest announced beforehand fits the page that
 * is put in place later. The dot in the pattern stands for the slash of the closing tag.
 */
const newer = (page: string) => page.replace(/<title>.*<.title>/, '<title>Newer</title>');

/** The host tells of a newer build, whose page it does not have yet. */
async function tellOfNewerBuild({ read, edit }: Host): Promise<void> {
  const newDigest = digest(newer(await read('index.html')));
  // The changed version makes the script differ, which is what lets the browser see an update. The
  // digest belongs to a page that the host does not serve until index.html is edited too.
  await edit('service-worker.js', (script) =>
    script.replace(/"version":"\w+"/, '"version":"newer"').replace(/"index.html":"\w+"/, `"index.html":"${newDigest}"`),
  );
}

it('starts without a network once it was opened, and takes a newer build when that is whole and asked for', async () => {
  const host = await openHost();
  const { address, edit } = host;
  const { page, context } = await openOnOwnPhone({ path: address, serviceWorkers: 'allow' });
  const openTestPage = async () => {
    await page.goto(`${address}platform.html`);
    await page.evaluate(() => platform.installForOffline());
  };

  await openTestPage();
  // Ready resolves once a worker is active. Cutting the network before that would test nothing but
  // a failed load.
  await page.evaluate(async () => {
    await navigator.serviceWorker.ready;
  });
  await context.setOffline(true);
  // The query is not part of the kept address, and the start page must be found all the same.
  await page.goto(`${address}?from=home`);
  expect(await page.title()).toBe('Tavrel');
  expect(await page.evaluate(async () => (await fetch('resources/app/manifest.webmanifest')).status)).toBe(200);

  await context.setOffline(false);
  await openTestPage();
  await tellOfNewerBuild(host);
  // Asks through the worker for the start page, so it tells which build is kept, whatever the open
  // page shows.
  const titleKept = () => page.evaluate(async () => /<title>(.*)<.title>/.exec(await (await fetch('./')).text())?.[1]);
  const stateWithOldPage = await page.evaluate(async () => {
    const { installing } = await (await navigator.serviceWorker.ready).update();
    // The first change after installing decides: "installed" would mean that the build was
    // accepted, "redundant" that its installation failed.
    await new Promise((tell) => installing?.addEventListener('statechange', tell, { once: true }));
    return installing?.state;
  });
  expect([stateWithOldPage, await titleKept()]).toEqual(['redundant', 'Tavrel']);

  await edit('index.html', newer);
  await page.evaluate(async () => {
    // The listener is set before the update starts, or the news could come before anyone listens.
    const ready = new Promise<void>((tell) => platform.onNewVersion(tell));
    await (await navigator.serviceWorker.ready).update();
    await ready;
  });
  // The newer build is whole now but only waits. The old page is served until the reload is asked
  // for.
  expect(await titleKept()).toBe('Tavrel');
  await Promise.all([page.waitForEvent('load'), page.evaluate(() => platform.reload())]);
  expect(await titleKept()).toBe('Newer');
  // A single cache remains, so that of the old build was removed with the change.
  expect(await page.evaluate(async () => (await caches.keys()).length)).toBe(1);
});

it('offers a newer build only when nothing is lost by it', async () => {
  const host = await openHost();
  const { address, edit } = host;
  const { page } = await openOnOwnPhone({ path: address, serviceWorkers: 'allow' });
  await page.getByRole('button', { name: 'English' }).click();
  await page.evaluate(async () => {
    await navigator.serviceWorker.ready;
  });
  // After the reload the page runs under the active worker, so a newer one has to wait instead of
  // taking over at once.
  await page.reload();
  await page.getByRole('button', { name: 'New character' }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  await tellOfNewerBuild(host);
  await edit('index.html', newer);
  await page.evaluate(async () => {
    await (await navigator.serviceWorker.ready).update();
  });
  // The update resolves before the installation is over, hence the polling.
  await expect
    .poll(() => page.evaluate(async () => (await navigator.serviceWorker.ready).waiting?.state))
    .toBe('installed');
  await page.getByRole('button', { name: 'Next' }).click();
  // Only once the next step stands does a count of no dialogs mean something.
  await page.getByRole('heading', { name: 'Abilities' }).waitFor();
  expect(await page.getByRole('dialog').count()).toBe(0);
  // Leaving the unfinished character is the moment when nothing can be lost any more, and the
  // question must come now.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByText('Reload now?').waitFor();
  await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'Yes' }).click()]);
  expect(await page.title()).toBe('Newer');
});
