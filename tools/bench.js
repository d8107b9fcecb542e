/**
 * npm run bench: how fast the built app is in the real browser, as medians of several runs.
 * npm run bench -- FOLDER: how fast it is on a phone, beside the build in that folder.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import {
  accompanied,
  alone,
  app,
  arrowOf,
  builtAndServed,
  cleanUp,
  dist,
  folder,
  inBrowser,
  LOOKING,
  openingOf,
  served,
  startOf,
  storeCharacters,
  tapOf,
} from './bench/app.js';
import { medianOf, mediansOf } from './bench/medians.js';
import { phoneVisits } from './bench/phone.js';
import { timesSlower } from './bench/slow-browser.js';

const STORED = 100;
const FEW = 6;
const READ = 300;
const SLOWER = 4;
const tabs = { Attacks: 'epee', Inventory: 'bag', Allies: 'dragon', More: 'more', Summary: 'mec' };
const pages = { recalculation: 'tests/bench/recalculation.html', platform: 'tests/journeys/pages/platform.html' };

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

async function slowPageDown(page, rate) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/** A start, then the first opening of a character, of each tab and of the list of all items. */
async function visitOf(page, rate, who) {
  await slowPageDown(page, rate);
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

/** Full recalculations with the page, and the offers of a picker, without the screens around them. */
async function rulesAlone(page, testAddress) {
  await page.goto(new URL(pages.recalculation, testAddress).href);
  await page.waitForFunction(() => globalThis.measured);
  return page.evaluate(() => globalThis.measured);
}

/** Reading a table of characters with pictures from the database. */
async function readingOf(page, testAddress) {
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

function sentCode(compress) {
  const assets = join(dist, 'assets');
  const files = readdirSync(assets).filter((file) => /\.(js|css)$/.test(file) && !/^(worker|sqlite3)/.test(file));
  return files.reduce((sum, file) => sum + compress(readFileSync(join(assets, file))).length, 0) / 1000;
}

function print(what, value, unit, aim, other) {
  const verdict = aim ? `   aim: under ${aim} ${unit}${value < aim ? '' : ', MISSED'}` : '';
  const ratio = other ? `   the other build: ${Math.round(other)} ${unit}, ratio ${(value / other).toFixed(2)}` : '';
  console.log(`${what.padEnd(44)}${String(Math.round(value)).padStart(6)} ${unit}${verdict}${ratio}`);
}

async function everything() {
  // Built apart, because they would change how the app's code is split.
  const testAddress = await builtAndServed({ outDir: join(folder, 'pages'), rolldownOptions: { input: pages } });
  print('first start', await medianOf((run) => inBrowser(`new${run}`, startOf)), 'ms', 1000);
  await inBrowser('full', (page) => storeCharacters(page, STORED));
  const fast = await mediansOf(() => inBrowser('full', (page) => visitOf(page, 1, alone)));
  print(`start with ${STORED} characters`, fast.start, 'ms', 1500);
  print(`opening ${alone.name}, ${alone.is}`, fast.opening, 'ms', 100);
  print('opening the list of all items', fast.picking, 'ms', 100);
  const reading = await medianOf((run) => inBrowser(`read${run}`, (page) => readingOf(page, testAddress)));
  print(`reading ${READ} characters with pictures`, reading, 'ms', 1000);
  const { one, all, allies, offers } = await inBrowser('rules', (page) => rulesAlone(page, testAddress));
  print('recalculation and page, level 20', one, 'ms', 50);
  print(`the same with ${allies} allies`, all, 'ms', 300);
  print('prerequisites of all powers', offers, 'ms', 50);
  print('code sent, compressed with gzip', sentCode(gzipSync), 'kB', 1000);
  print('the same with Brotli', sentCode(brotliCompressSync), 'kB', 1000);

  console.log(`With the page's own thread ${SLOWER} times slower:`);
  await inBrowser('few', (page) => storeCharacters(page, FEW));
  for (const who of [alone, accompanied]) {
    const slow = await mediansOf(() => inBrowser('few', (page) => visitOf(page, SLOWER, who)));
    if (who === alone) print(`later start with ${FEW} characters`, slow.start, 'ms', 1000);
    print(`opening ${who.name}, ${who.is}`, slow.opening, 'ms', 200);
    for (const name of Object.keys(tabs)) print(`  the tab ${name}`, slow[name], 'ms', 200);
  }
  const last = await mediansOf(() => inBrowser('full', (page) => visitOf(page, SLOWER, accompanied)));
  print(`later start with ${STORED} characters`, last.start, 'ms', 1000);
  print(`opening ${accompanied.name} as the last of ${STORED}`, last.opening, 'ms', 200);
}

async function onPhone(otherBuild) {
  const builds = [{ profile: 'phone', address: app }];
  if (otherBuild) builds.push({ profile: 'other phone', address: await served({ outDir: resolve(otherBuild) }) });
  const [own, other] = await phoneVisits(builds, FEW);
  console.log(`With the whole browser ${timesSlower} times slower, as on a phone, and started anew each time:`);
  print(`later start with ${FEW} characters`, own.start, 'ms', undefined, other?.start);
  print(`${alone.name}'s sheet after a tap at once`, own.sheet, 'ms', undefined, other?.sheet);
  print('  until it answers', own.answer, 'ms', undefined, other?.answer);
  print(`  after a tap ${LOOKING.list / 1000} s later`, own.later, 'ms', undefined, other?.later);
}

const [otherBuild] = process.argv.slice(2);
try {
  if (!otherBuild) await everything();
  await onPhone(otherBuild);
} finally {
  await cleanUp();
}
