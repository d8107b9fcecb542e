/** npm run bench: how fast the built app is in the real browser, as medians of several runs. */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { findBrowser, installBrowser, installPackages } from './install.js';

const RUNS = 5;
const STORED = 100;
const READ = 300;
const pages = { recalculation: 'tests/bench/recalculation.html', platform: 'tests/journeys/pages/platform.html' };
const code = readFileSync('tests/app/lyra.code', 'utf8');

installPackages();
installBrowser();
const { build, preview } = await import('vite');
const { chromium } = await import('playwright-core');
const folder = mkdtempSync(join(tmpdir(), 'bench-'));
const dist = join(folder, 'dist');
const servers = [];
const address = await served({ outDir: dist });
// Built apart, because they would change how the app's code is split.
const testAddress = await served({ outDir: join(folder, 'pages'), rolldownOptions: { input: pages } });

async function served(options) {
  await build({ logLevel: 'error', build: options });
  const server = await preview({ build: options, preview: { host: 'localhost', port: 0 } });
  servers.push(server);
  return server.resolvedUrls.local[0];
}

/** Opens the app with the data of a profile and works in it. */
async function inBrowser(profile, work) {
  const browser = await chromium.launchPersistentContext(join(folder, profile), {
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
async function startOf(page) {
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

async function storeCharacters(page) {
  await startOf(page);
  await page.click('[data-icon=lab]');
  await page.fill('dialog input', code);
  await page.click('dialog button[value=ok]');
  await page.click('.row-text');
  for (let stored = 1; stored < STORED; stored++) {
    await page.click('[data-icon=docs1]');
    await page.click('dialog button[value=yes]');
  }
  await page.waitForFunction((count) => document.querySelectorAll('.item').length >= count, Math.min(STORED, 40));
  // The app lets the browser close it without a question once everything is saved.
  await page.waitForFunction(() => dispatchEvent(new Event('beforeunload', { cancelable: true })));
}

/** From the tap on a character until its screen has been painted. */
function openingOf(page) {
  return page.evaluate(async () => {
    const start = performance.now();
    document.querySelector('.disclose').click();
    while (!document.querySelector('[data-screen=persoviewer]')) await new Promise(requestAnimationFrame);
    await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
    return performance.now() - start;
  });
}

/** From the tap on the search button until the list of all items stands there. */
async function pickingOf(page) {
  await openingOf(page);
  await page.click('.tab-bar [data-icon=bag]');
  await page.waitForSelector('[data-screen=inventorygest] [data-icon=search]');
  return page.evaluate(async () => {
    const start = performance.now();
    document.querySelector('[data-screen=inventorygest] [data-icon=search]').click();
    while (!document.querySelector('dialog .item')) await new Promise(requestAnimationFrame);
    await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
    return performance.now() - start;
  });
}

/** Full recalculations with the page, and the offers of a picker, without the screens around them. */
async function rulesAlone(page) {
  await page.goto(new URL(pages.recalculation, testAddress).href);
  await page.waitForFunction(() => globalThis.measured);
  return page.evaluate(() => globalThis.measured);
}

/** Reading a table of characters with pictures from the database. */
async function readingOf(page) {
  await page.goto(new URL(pages.platform, testAddress).href);
  return page.evaluate(async (count) => {
    const { table, rows } = platform.manyCharacters(count);
    const database = await platform.openDatabase('bench');
    await database.save([{ table, put: rows }]);
    const start = performance.now();
    await database.read(table);
    return performance.now() - start;
  }, READ);
}

async function medianOf(measure) {
  const times = [];
  for (let run = 0; run < RUNS; run++) times.push(await measure(run));
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)];
}

function sentCode() {
  const assets = join(dist, 'assets');
  const files = readdirSync(assets).filter((file) => /\.(js|css)$/.test(file) && !/^(worker|sqlite3)/.test(file));
  return files.reduce((sum, file) => sum + gzipSync(readFileSync(join(assets, file))).length, 0) / 1000;
}

const print = (what, value, unit, aim) =>
  console.log(`${what.padEnd(44)}${String(Math.round(value)).padStart(6)} ${unit}   aim: under ${aim} ${unit}`);

try {
  print('first start', await medianOf((run) => inBrowser(`new${run}`, startOf)), 'ms', 1000);
  await inBrowser('full', storeCharacters);
  print(`start with ${STORED} characters`, await medianOf(() => inBrowser('full', startOf)), 'ms', 1500);
  const opening = await medianOf(() => inBrowser('full', (page) => startOf(page).then(() => openingOf(page))));
  print('opening a character', opening, 'ms', 100);
  const picking = await medianOf(() => inBrowser('full', (page) => startOf(page).then(() => pickingOf(page))));
  print('opening the list of all items', picking, 'ms', 100);
  const reading = await medianOf((run) => inBrowser(`read${run}`, readingOf));
  print(`reading ${READ} characters with pictures`, reading, 'ms', 1000);
  const { one, all, allies, offers } = await inBrowser('rules', rulesAlone);
  print('recalculation and page, level 20', one, 'ms', 50);
  print(`the same with ${allies} allies`, all, 'ms', 300);
  print('prerequisites of all powers', offers, 'ms', 50);
  print('code sent, compressed', sentCode(), 'kB', 1000);
} finally {
  for (const server of servers) await server.close();
  rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
}
