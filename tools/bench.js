/** npm run bench: how fast the built app is in the real browser, as medians of several runs. */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import { findBrowser, installBrowser, installPackages } from './install.js';

const RUNS = 5;
const STORED = 100;
const FEW = 6;
const READ = 300;
const SLOWER = 4;
/** How long a player looks at the list before opening a character, and at a tab before the next. */
const LOOKING = { list: 3000, tab: 500 };
const tabs = { Attacks: 'epee', Inventory: 'bag', Allies: 'dragon', More: 'more', Summary: 'mec' };
const pages = { recalculation: 'tests/bench/recalculation.html', platform: 'tests/journeys/pages/platform.html' };
/** Who is opened, and the text that shows the sheet to be there. The first heads the list, the second ends it. */
const alone = { name: 'Corvin', is: 'sorcerer 4', text: '[data-item=viewResume] .hit-points' };
const accompanied = { name: 'Maelis', is: 'druid 9 with a wolf', text: '.of-ally .hit-points' };

installPackages();
installBrowser();
const { build, preview } = await import('vite');
const { chromium } = await import('playwright-core');
const { importTypeScript } = await import('./run-typescript.js');
const { druidCode } = await importTypeScript('../tests/bench/druid.ts');
const codes = [readFileSync('tests/app/lyra.code', 'utf8'), druidCode(accompanied.name)];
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

/** Adds two characters to the two samples, and copies one until there are that many. */
async function storeCharacters(page, count) {
  await startOf(page);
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
function tapOf(page, tapped, brought) {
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

const arrowOf = ({ name }) => `.disclose[aria-label^="Open, ${name}"]`;
const openingOf = (page, who) => tapOf(page, arrowOf(who), who.text);

/** The rows of a long list are written when it is scrolled to them. */
function scrollToRow(page, who) {
  return page.waitForFunction((arrow) => {
    (document.querySelector(arrow) ?? document.querySelector('.block:last-child')).scrollIntoView({ block: 'nearest' });
    return document.querySelector(arrow) !== null;
  }, arrowOf(who));
}

async function tabOf(page, name) {
  const button = `.tab-bar [data-icon=${tabs[name]}]`;
  await page.waitForTimeout(LOOKING.tab);
  return tapOf(page, button, `${button}[aria-pressed=true]`);
}

async function slowDown(page, rate) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/** A start, then the first opening of a character, of each tab and of the list of all items. */
async function visitOf(page, rate, who) {
  await slowDown(page, rate);
  const times = { start: await startOf(page) };
  await scrollToRow(page, who);
  await page.waitForTimeout(LOOKING.list);
  times.opening = await openingOf(page, who);
  for (const name of Object.keys(tabs)) times[name] = await tabOf(page, name);
  await tabOf(page, 'Inventory');
  await page.waitForTimeout(LOOKING.tab);
  times.picking = await tapOf(page, '[data-screen=inventorygest] [data-icon=search]', 'dialog .item');
  return times;
}

/** A tap as soon as the list is there waits for the rules and the catalogues. */
async function hurriedVisitOf(page) {
  await slowDown(page, SLOWER);
  return { start: await startOf(page), opening: await openingOf(page, alone) };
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

/** The median of each of the times that a run gives. */
async function mediansOf(measure) {
  const runs = [];
  for (let run = 0; run < RUNS; run++) runs.push(await measure(run));
  const median = (name) => runs.map((times) => times[name]).sort((a, b) => a - b)[Math.floor(RUNS / 2)];
  return Object.fromEntries(Object.keys(runs[0]).map((name) => [name, median(name)]));
}

const medianOf = async (measure) => (await mediansOf(async (run) => ({ time: await measure(run) }))).time;

function sentCode(compress) {
  const assets = join(dist, 'assets');
  const files = readdirSync(assets).filter((file) => /\.(js|css)$/.test(file) && !/^(worker|sqlite3)/.test(file));
  return files.reduce((sum, file) => sum + compress(readFileSync(join(assets, file))).length, 0) / 1000;
}

function print(what, value, unit, aim) {
  const verdict = aim ? `   aim: under ${aim} ${unit}${value < aim ? '' : ', MISSED'}` : '';
  console.log(`${what.padEnd(44)}${String(Math.round(value)).padStart(6)} ${unit}${verdict}`);
}

try {
  print('first start', await medianOf((run) => inBrowser(`new${run}`, startOf)), 'ms', 1000);
  await inBrowser('full', (page) => storeCharacters(page, STORED));
  const fast = await mediansOf(() => inBrowser('full', (page) => visitOf(page, 1, alone)));
  print(`start with ${STORED} characters`, fast.start, 'ms', 1500);
  print(`opening ${alone.name}, ${alone.is}`, fast.opening, 'ms', 100);
  print('opening the list of all items', fast.picking, 'ms', 100);
  const reading = await medianOf((run) => inBrowser(`read${run}`, readingOf));
  print(`reading ${READ} characters with pictures`, reading, 'ms', 1000);
  const { one, all, allies, offers } = await inBrowser('rules', rulesAlone);
  print('recalculation and page, level 20', one, 'ms', 50);
  print(`the same with ${allies} allies`, all, 'ms', 300);
  print('prerequisites of all powers', offers, 'ms', 50);
  print('code sent, compressed with gzip', sentCode(gzipSync), 'kB', 1000);
  print('the same with Brotli', sentCode(brotliCompressSync), 'kB', 1000);

  console.log(`With the processor ${SLOWER} times slower:`);
  await inBrowser('few', (page) => storeCharacters(page, FEW));
  for (const who of [alone, accompanied]) {
    const slow = await mediansOf(() => inBrowser('few', (page) => visitOf(page, SLOWER, who)));
    if (who === alone) print(`later start with ${FEW} characters`, slow.start, 'ms', 1000);
    print(`opening ${who.name}, ${who.is}`, slow.opening, 'ms', 200);
    for (const name of Object.keys(tabs)) print(`  the tab ${name}`, slow[name], 'ms', 200);
  }
  const last = await mediansOf(() => inBrowser('full', (page) => visitOf(page, SLOWER, accompanied)));
  print(`opening ${accompanied.name} as the last of ${STORED}`, last.opening, 'ms', 200);
  const hurried = await mediansOf(() => inBrowser('full', hurriedVisitOf));
  print(`later start with ${STORED} characters`, hurried.start, 'ms', 1000);
  print(`opening ${alone.name} the moment he is listed`, hurried.opening, 'ms');
} finally {
  for (const server of servers) await server.close();
  rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
}
