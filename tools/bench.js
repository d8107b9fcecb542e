/**
 * npm run bench: how fast the built app is in the real browser, as medians of several runs.
 * npm run bench -- FOLDER: the same beside the build in that folder.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import {
  accompanied,
  alone,
  arrowOf,
  builtAndServed,
  cleanUp,
  dist,
  folder,
  inBrowser,
  LOOKING,
  openingOf,
  own,
  served,
  startOf,
  storeCharacters,
  tapOf,
} from './bench/app.js';
import { mediansOf } from './bench/medians.js';
import { phoneVisits } from './bench/phone.js';
import { timesSlower } from './bench/slow-browser.js';

const STORED = 100;
const FEW = 6;
const READ = 300;
const SLOWER = 4;
/**
 * Maps each tab to the icon by which its button is found. The order is that of the visit and of
 * the printed lines.
 */
const tabs = { Attacks: 'epee', Inventory: 'bag', Allies: 'dragon', More: 'more', Summary: 'mec' };
const pages = { recalculation: 'tests/bench/recalculation.html', platform: 'tests/journeys/pages/platform.html' };

/** The rows of a long list are written when it is scrolled to them. */
function scrollToRow(page, who) {
  // Runs in the page again and again until the arrow exists. Until then each turn scrolls to the
  // last block, which makes the list write further rows.
  return page.waitForFunction((arrow) => {
    (document.querySelector(arrow) ?? document.querySelector('.block:last-child')).scrollIntoView({ block: 'nearest' });
    return document.querySelector(arrow) !== null;
  }, arrowOf(who));
}

/**
 * The pause comes before tapOf is called, so it is not part of the time. The tab counts as open
 * when its button is pressed.
 */
async function tabOf(page, name) {
  const button = `.tab-bar [data-icon=${tabs[name]}]`;
  await page.waitForTimeout(LOOKING.tab);
  return tapOf(page, button, `${button}[aria-pressed=true]`);
}

/**
 * Slows the page through the browser's DevTools protocol; a rate of 1 is full speed and 4 is four
 * times slower.
 */
async function slowPageDown(page, rate) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/** A start, then the first opening of a character, of each tab and of the list of all items. */
async function visitOf(build, page, rate, who) {
  await slowPageDown(page, rate);
  const times = { start: await startOf(page, build) };
  await scrollToRow(page, who);
  await page.waitForTimeout(LOOKING.list);
  times.opening = await openingOf(page, who);
  for (const name of Object.keys(tabs)) times[name] = await tabOf(page, name);
  // The loop ends on Summary, but the search button is on the inventory screen. This second
  // opening is not recorded.
  await tabOf(page, 'Inventory');
  await page.waitForTimeout(LOOKING.tab);
  times.picking = await tapOf(page, '[data-screen=inventorygest] [data-icon=search]', 'dialog .item');
  return times;
}

/**
 * Gives one set of medians for each build, in the order of builds, with the keys of visitOf's
 * times.
 */
const visits = (builds, profile, rate, who) =>
  mediansOf(builds, (build) => inBrowser(build, profile, (page) => visitOf(build, page, rate, who)));

/** Full recalculations with the page, and the offers of a picker, without the screens around them. */
async function rulesAlone(page, testAddress) {
  await page.goto(new URL(pages.recalculation, testAddress).href);
  // The page does its measuring by itself and sets this global when it is done.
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
    // The clock starts after saving, so only the reading counts.
    const start = performance.now();
    await database.read(table);
    return performance.now() - start;
  }, READ);
}

/**
 * Compresses each file by itself, as files are sent one by one, and leaves out those whose names
 * begin with worker or sqlite3. The sum is in units of 1,000 bytes.
 */
function sentCode(compress) {
  const assets = join(dist, 'assets');
  const files = readdirSync(assets).filter((file) => /\.(js|css)$/.test(file) && !/^(worker|sqlite3)/.test(file));
  return files.reduce((sum, file) => sum + compress(readFileSync(join(assets, file))).length, 0) / 1000;
}

/** The figure of this build, its aim, and how that of the other build compares. */
function print(what, unit, aim, value, other) {
  // The aim is held against the unrounded value: 99.6 is printed as 100 and still meets an aim
  // under 100, while exactly 100 misses it. A ratio below 1 means that this build has the smaller
  // figure.
  const verdict = aim ? `   aim: under ${aim} ${unit}${value < aim ? '' : ', MISSED'}` : '';
  const ratio = other ? `   the other build: ${Math.round(other)} ${unit}, ratio ${(value / other).toFixed(2)}` : '';
  console.log(`${what.padEnd(44)}${String(Math.round(value)).padStart(6)} ${unit}${verdict}${ratio}`);
}

/**
 * Spreads the builds over value and other, so this build must come first in the list. With a
 * single build other is undefined and no ratio is printed.
 */
const printTime = (what, aim, ofBuilds, name) => print(what, 'ms', aim, ...ofBuilds.map((times) => times[name]));

async function atFullSpeed(builds) {
  // Each run has a profile name of its own, so that it starts without what an earlier run stored.
  const first = (build, run) => inBrowser(build, `new ${run}`, async (page) => ({ start: await startOf(page, build) }));
  printTime('first start', 1000, await mediansOf(builds, first), 'start');
  // Fills the profile that the visits below open, and that withSlowPage opens again at its end;
  // the steps must keep this order.
  for (const build of builds) await inBrowser(build, 'full', (page) => storeCharacters(page, STORED, build));
  const fast = await visits(builds, 'full', 1, alone);
  printTime(`start with ${STORED} characters`, 1500, fast, 'start');
  printTime(`opening ${alone.name}, ${alone.is}`, 100, fast, 'opening');
  printTime('opening the list of all items', 100, fast, 'picking');
}

/** What is measured without the screens, on pages that are built apart: they would change how the app's code is split. */
async function withoutScreens() {
  const testAddress = await builtAndServed({ outDir: join(folder, 'pages'), rolldownOptions: { input: pages } });
  const reading = (build, run) =>
    inBrowser(build, `read ${run}`, async (page) => ({ reading: await readingOf(page, testAddress) }));
  printTime(`reading ${READ} characters with pictures`, 1000, await mediansOf([own], reading), 'reading');
  const { one, all, allies, offers } = await inBrowser(own, 'rules', (page) => rulesAlone(page, testAddress));
  print('recalculation and page, level 20', 'ms', 50, one);
  print(`the same with ${allies} allies`, 'ms', 300, all);
  print('prerequisites of all powers', 'ms', 50, offers);
  print('code sent, compressed with gzip', 'kB', 1000, sentCode(gzipSync));
  print('the same with Brotli', 'kB', 1000, sentCode(brotliCompressSync));
}

async function withSlowPage(builds) {
  console.log(`With the page's own thread ${SLOWER} times slower:`);
  for (const build of builds) await inBrowser(build, 'few', (page) => storeCharacters(page, FEW, build));
  for (const who of [alone, accompanied]) {
    const slow = await visits(builds, 'few', SLOWER, who);
    // The start is measured for both characters but printed once.
    if (who === alone) printTime(`later start with ${FEW} characters`, 1000, slow, 'start');
    printTime(`opening ${who.name}, ${who.is}`, 200, slow, 'opening');
    for (const name of Object.keys(tabs)) printTime(`  the tab ${name}`, 200, slow, name);
  }
  // Relies on the profile full, which atFullSpeed has filled with 100 characters.
  const last = await visits(builds, 'full', SLOWER, accompanied);
  printTime(`later start with ${STORED} characters`, 1000, last, 'start');
  printTime(`opening ${accompanied.name} as the last of ${STORED}`, 200, last, 'opening');
}

async function onPhone(builds) {
  // These times have no aim, so print gives them no verdict.
  const times = await phoneVisits(builds, FEW);
  console.log(`With the whole browser ${timesSlower} times slower, as on a phone, and started anew each time:`);
  printTime(`later start with ${FEW} characters`, undefined, times, 'start');
  printTime(`${alone.name}'s sheet after a tap at once`, undefined, times, 'sheet');
  printTime('  until it answers', undefined, times, 'answer');
  printTime(`  after a tap ${LOOKING.list / 1000} s later`, undefined, times, 'later');
}

const [otherBuild] = process.argv.slice(2);
try {
  const builds = [own];
  // The other build comes second, which is where printTime expects it.
  if (otherBuild) builds.push({ name: 'other', address: await served({ outDir: resolve(otherBuild) }) });
  await atFullSpeed(builds);
  await withoutScreens();
  await withSlowPage(builds);
  await onPhone(builds);
} finally {
  // Runs also when a measurement throws, so that cleaning up is not skipped.
  await cleanUp();
}
