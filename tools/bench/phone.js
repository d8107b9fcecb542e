/** How a start feels on a phone, where not only the page is slow. */
import { alone, arrowOf, inBrowser, LOOKING, openingOf, startOf, storeCharacters } from './app.js';
import { mediansOf } from './medians.js';
import { slowDown } from './slow-browser.js';

/**
 * Follows a player who taps a character after looking at the list for so many milliseconds, then a switch of the sheet.
 * It runs in the page, and reports on the console: whoever asks a page how far it is takes time from it.
 */
async function reportVisit([arrow, text, looking]) {
  const drawn = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
  const found = async (selector) => {
    while (!document.querySelector(selector)) await new Promise(requestAnimationFrame);
    await drawn();
    return document.querySelector(selector);
  };
  const unmasked = 'body:not(:has(.mask))';
  await new Promise((ready) => addEventListener('DOMContentLoaded', ready));
  const row = await found(`${unmasked} ${arrow}`);
  const start = performance.now();
  await new Promise((looked) => setTimeout(looked, looking));
  const tapped = performance.now();
  row.click();
  await found(text);
  const sheet = performance.now() - tapped;
  (await found(`${unmasked} [data-item=viewListBut]`)).click();
  await found(`${unmasked} [data-item=rtb_viewer]:not([hidden])`);
  console.debug(`visit ${JSON.stringify({ start, sheet, answer: performance.now() - tapped })}`);
}

/** What a player waits for in a browser that was started anew, on a phone. */
function phoneVisitOf(build, looking) {
  return inBrowser(build, 'phone', async (page) => {
    await page.addInitScript(reportVisit, [arrowOf(alone), alone.text, looking]);
    const report = page.waitForEvent('console', (message) => message.text().startsWith('visit '));
    const release = await slowDown(page.context());
    try {
      await page.goto(build.address, { waitUntil: 'commit' });
      return JSON.parse((await report).text().slice('visit '.length));
    } finally {
      await release();
    }
  });
}

/** Opens the character once, and starts often enough for the browser to have kept the compiled code. */
async function prepare(build, stored) {
  await inBrowser(build, 'phone', (page) => storeCharacters(page, stored, build));
  for (let start = 0; start < 2; start++) {
    await inBrowser(build, 'phone', async (page) => {
      await startOf(page, build);
      await openingOf(page, alone);
      await page.waitForTimeout(LOOKING.list);
    });
  }
}

/** Until the list is there, from a tap at once to the sheet, until that answers, and from a later tap to the sheet. */
export async function phoneVisits(builds, stored) {
  for (const build of builds) await prepare(build, stored);
  return mediansOf(builds, async (build) => {
    const atOnce = await phoneVisitOf(build, 0);
    const { sheet: later } = await phoneVisitOf(build, LOOKING.list);
    return { ...atOnce, later };
  });
}
