/** The built app, and what a player does in it. */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findBrowser, installBrowser, installPackages } from '../install.js';

/** How long a player looks at the list before opening a character, and at a tab before the next. */
export const LOOKING = { list: 3000, tab: 500 };
/** Who is opened, and the text that shows the sheet to be there. The first heads the list, the second ends it. */
export const alone = { name: 'Corvin', is: 'sorcerer 4', text: '[data-item=viewResume] .hit-points' };
export const accompanied = { name: 'Maelis', is: 'druid 9 with a wolf', text: '.of-ally .hit-points' };

installPackages();
installBrowser();
const { build, preview } = await import('vite');
const { chromium } = await import('playwright-core');
const { importTypeScript } = await import('../run-typescript.js');
const { druidCode } = await importTypeScript('../tests/bench/druid.ts');
const codes = [readFileSync('tests/app/lyra.code', 'utf8'), druidCode(accompanied.name)];
export const folder = mkdtempSync(join(tmpdir(), 'bench-'));
export const dist = join(folder, 'dist');
const servers = [];
/** The app of this checkout, and whatever other build it is compared with. */
export const own = { name: 'own', address: await builtAndServed({ outDir: dist }) };

export async function builtAndServed(options) {
  await build({ logLevel: 'error', build: options });
  return served(options);
}

export async function served(options) {
  const server = await preview({ build: options, preview: { host: 'localhost', port: 0 } });
  servers.push(server);
  return server.resolvedUrls.local[0];
}

/** Opens a browser that keeps the data of a build under a name, and works in it. */
export async function inBrowser(build, profile, work) {
  const browser = await chromium.launchPersistentContext(join(folder, `${build.name} ${profile}`), {
    executablePath: findBrowser(),
    viewport: { width: 390, height: 844 },
  });
  try {
    return await work(browser.pages()[0]);
  } finally {
    await browser.close();
  }
}

/** Milliseconds since the page was asked for until the list can be used. A new player takes no time to choose. */
export async function startOf(page, { address }) {
  await page.addInitScript(() => {
    const look = () => {
      document.querySelector('dialog button[value=yes]')?.click();
      const isThere = document.querySelector('.item') ?? document.body?.textContent.includes('No characters found.');
      if (isThere && !document.querySelector('.mask')) globalThis.usableAfter = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  });
  await page.goto(address);
  await page.waitForFunction(() => globalThis.usableAfter);
  return page.evaluate(() => globalThis.usableAfter);
}

/** Adds two characters to the two samples, and copies one until there are that many. */
export async function storeCharacters(page, count, build) {
  await startOf(page, build);
  for (const code of codes) {
    await page.click('[data-icon=download]');
    await page.fill('dialog input', code);
    await page.click('dialog button[value=ok]');
  }
  await page.click('.item:has-text("Lyra") .row-text');
  for (let stored = 2 + codes.length; stored < count; stored++) {
    await page.click('[data-icon=docs1]');
    await page.click('dialog button[value=yes]');
  }
  await page.waitForFunction((rows) => document.querySelectorAll('.item').length >= rows, Math.min(count, 40));
  // The app lets the browser close it without a question once everything is saved.
  await page.waitForFunction(() => dispatchEvent(new Event('beforeunload', { cancelable: true })));
  await page.evaluate(() => navigator.serviceWorker.ready);
}

/** From a tap until what it brings has been painted. */
export function tapOf(page, tapped, brought) {
  return page.evaluate(
    async ([tapped, brought]) => {
      const start = performance.now();
      document.querySelector(tapped).click();
      while (!document.querySelector(brought)) await new Promise(requestAnimationFrame);
      await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
      return performance.now() - start;
    },
    [tapped, brought],
  );
}

export const arrowOf = ({ name }) => `.disclose[aria-label^="Open, ${name}"]`;
export const openingOf = (page, who) => tapOf(page, arrowOf(who), who.text);

export async function cleanUp() {
  for (const server of servers) await server.close();
  rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
}
