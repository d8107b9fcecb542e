/*
 * Works the controls of the demo page in a browser and checks them by what is seen and which
 * events are raised. Each test starts in a new tab at the home screen. The page records its events
 * in window.demo.raised, and raised() empties that list, so an expectation covers just what came
 * since the last call. Errors of the page gather in complaints and fail the test at its end,
 * unless the test provoked them and takes them out itself.
 */
import type { Page } from 'playwright-core';
import { afterEach, beforeEach, describe, expect, inject, it } from 'vitest';
import { newPhone } from '../journeys/browser';
import { newTab } from '../journeys/tab';
import { patience } from '../patience';
import type {} from './demo';

/**
 * Set anew for each test; openDemo also points page to another tab when a test needs a phone of
 * its own.
 */
let page: Page;
let complaints: string[];

/**
 * Listens before it goes to the address, so that errors during loading are caught, too. It returns
 * once the home screen is there.
 */
async function openDemo(tab: Page): Promise<void> {
  page = tab;
  page.on('pageerror', (error) => complaints.push(error.message));
  page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()));
  await page.goto(`${inject('address')}tests/ui/demo.html`);
  await page.waitForSelector('[data-screen=home]');
}

beforeEach(async () => {
  // Must come before the page is opened, or complaints from loading would be wiped out.
  complaints = [];
  await openDemo(await newTab());
});

afterEach(() => {
  expect(complaints).toEqual([]);
});

const item = (id: string) => page.locator(`[data-item="${id}"]`);

/** What was raised since the last time. */
const raised = () => page.evaluate(() => window.demo.raised.splice(0));

/** A closed dialog has no role any more, but stays in the page until its answer is acted on. */
const dialogGone = () => page.locator('dialog').waitFor({ state: 'detached' });

/** Scroll events come with the next frame. */
const nextFrame = () => page.evaluate(() => new Promise(requestAnimationFrame));

/** Does something, and waits until the app has heard the window's event that follows from it. */
async function causing(event: 'resize' | 'popstate', act: () => Promise<unknown>): Promise<void> {
  // Playwright waits for a promise that the function itself returns, which here would block before
  // anything was done. Inside an object the promise comes back still open.
  const listener = await page.evaluateHandle(
    (event) => ({ heard: new Promise<void>((hear) => addEventListener(event, () => hear(), { once: true })) }),
    event,
  );
  // The listener already stands at this point; added afterwards, it could miss the event and wait
  // in vain.
  await act();
  await listener.evaluate(({ heard }) => heard);
}

/**
 * The size must differ from the present one, since without a resize event the wait does not end.
 */
const resize = (width: number, height: number) => causing('resize', () => page.setViewportSize({ width, height }));
const back = () => causing('popstate', () => page.evaluate(() => history.back()));

const openForm = async () => {
  await page.click('[title=Options]');
  await item('force').waitFor();
};

/** The form on a phone of its own, whose timers run only in `page.clock.runFor`. */
const openFormAndStopClock = async () => {
  // From here on page means the tab of this phone, no longer the one opened before the test.
  await openDemo(await (await newPhone()).newPage());
  await openForm();
  // Loading and opening the form still ran in real time. The clock starts at 0 and runs on until
  // it is paused, and it can only be paused at a time that still lies ahead.
  await page.clock.install({ time: 0 });
  await page.clock.pauseAt(patience.test);
};

const openPowers = async () => {
  await page.evaluate(() => window.demo.powersScreen.create().show());
  await item('powers').waitFor();
};

describe('values set by code', () => {
  beforeEach(openForm);

  it('raise once where the value really changes, never for spinners, sliders and texts', async () => {
    await page.evaluate(() => {
      const s = window.demo.form.live;
      // The second round sets what is already there and must raise nothing. Spinner, slider and
      // text values raise nothing in the first round either.
      for (const _ of [1, 2]) {
        s.set('language', 'francais');
        s.set('hero', true);
        s.set('expert', false);
        s.set('method', 'pool');
        s.set('quantity', 100);
        s.set('force', 12);
        s.set('percent', 30);
        s.set('points', 3);
        s.set('name', 'Longbow');
      }
    });
    expect(await raised()).toEqual([
      ['changed', 'francais', 'english'],
      ['changed', true],
      ['off', false],
      ['changed', 'pool'],
      ['changed', 100],
    ]);
  });

  it('raise nothing while held, and what was held is dropped', async () => {
    await page.evaluate(() => {
      const { ui, form } = window.demo;
      const s = form.live;
      ui.quietly(s, () => {
        // The inner hold ends while the outer one goes on, so the next change of hero must still
        // be silent.
        ui.quietly(s.get('hero'), () => s.set('hero', true));
        s.set('hero', false);
      });
      s.fill({ language: 'francais', method: 'direct' });
      // Under the hold hero went to true and back to false, so this is a real change. That it is
      // the only event shows that nothing held back is raised later.
      s.set('hero', true);
    });
    expect(await raised()).toEqual([['changed', true]]);
  });

  it('reach a radio group through any of its radios, and only that of their own screen', async () => {
    const values = await page.evaluate(() => {
      const { form, ui } = window.demo;
      // This screen has a group of the same name, which must keep its own value when the form's
      // group changes.
      const other = ui.screen('other', () => [
        ui.radio({ itemId: 'method', group: 'method', value: 'direct', checked: true }),
      ]);
      const o = other.create();
      o.show();
      // Sets the group to direct by way of the radio pool; the next line then checks pool itself,
      // so the group ends at pool.
      form.live.set('pool', 'direct');
      form.live.get('pool', ui.Radio).checked = true;
      return [form.live.text('method'), o.text('method')];
    });
    expect(values).toEqual(['pool', 'direct']);
  });
});

describe('selects', () => {
  beforeEach(openForm);

  it('say so when they offer nothing', async () => {
    await page.evaluate(() => window.demo.form.live.get('few', window.demo.ui.Select).setOptions([]));
    expect(await page.locator('[data-item=few]').innerText()).toContain('Nothing found');
  });

  it('keep a value that is still offered, else take the first, silently', async () => {
    const values = await page.evaluate(() => {
      const { form, few, ui } = window.demo;
      const select = form.live.get('few', ui.Select);
      select.value = 5;
      const seen = [select.value];
      // The ids 4 to 8 still include 5, so the value stays.
      few.show({ where: (power) => power.id > 3 && power.id < 9 });
      seen.push(select.value);
      // Now only 7 and 8 are offered; 5 is gone and 7, the first, takes its place.
      few.show({ where: (power) => power.id > 6 && power.id < 9 });
      seen.push(select.value);
      select.setOptions([]);
      seen.push(select.value);
      // Options may also come as text with unquoted keys; the value is read as the number 1, not
      // as text.
      select.setOptions('[{text: "A", value: 1}]');
      seen.push(select.value);
      // 99 is not offered, so the select ends up without a value.
      select.value = 99;
      return [...seen, select.value];
    });
    expect(values).toEqual([5, 5, 7, undefined, 1, undefined]);
    // Only the two assignments to value raise, with the new value before the old: from 1 to 5, and
    // from 1 to undefined. The changes made by new options are silent.
    expect(await raised()).toEqual([
      ['changed', 5, 1],
      ['changed', undefined, 1],
    ]);
  });

  it('open a list with a search field when there is much to choose from', async () => {
    await item('power').locator('.opener').click();
    const dialog = page.getByRole('dialog');
    // The search ignores accents and capitals, so "epee" finds "Épée".
    await dialog.getByRole('searchbox').fill('epee 1100');
    await dialog.getByRole('button', { name: 'Épée 1100' }).click();
    await dialogGone();
    expect(await raised()).toEqual([['changed', 1100, 1]]);

    await item('power').locator('.opener').click();
    // Opened again, the list must show the row chosen before; closing it with Escape raises
    // nothing.
    await expect.poll(() => dialog.locator('[aria-current]').isVisible()).toBe(true);
    await page.keyboard.press('Escape');
    await dialogGone();
    expect(await raised()).toEqual([]);
  });
});

describe('spinners', () => {
  beforeEach(openFormAndStopClock);

  it('raise at each step, also while held and for what is typed', async () => {
    const strength = item('force');
    await strength.getByRole('button', { name: 'More' }).click();
    await strength.getByRole('spinbutton').fill('25');
    await page.keyboard.press('Tab');
    await strength.getByRole('button', { name: 'More' }).click();
    // A word is no number: it raises nothing, and the field returns to 18.
    await strength.getByRole('spinbutton').fill('twelve');
    await page.keyboard.press('Tab');
    expect(await raised()).toEqual([
      ['spinUp', 17, 'up'],
      ['spinUp', 18, 'up'],
    ]);
    await expect.poll(() => strength.getByRole('spinbutton').inputValue()).toBe('18');

    await strength.getByRole('button', { name: 'Less' }).hover();
    await page.mouse.down();
    // The page's timers move only here, so these 800 ms are what makes the held button repeat.
    await page.clock.runFor(800);
    await page.mouse.up();
    await page.clock.runFor(800);
    const steps = await raised();
    expect(steps.length).toBeGreaterThan(2);
    // How many steps there are is left open, but each must be one lower than the last, starting at
    // 17, just below the 18 reached above.
    expect(steps.map(([, value]) => value)).toEqual(steps.map((_, place) => 17 - place));
  });

  it('stop when the finger lifts, also where the button was moved from under it', async () => {
    const less = item('force').getByRole('button', { name: 'Less' });
    await less.dispatchEvent('pointerdown');
    await page.clock.runFor(500);
    // The release arrives at the body and not at the button, so a spinner that listened only on
    // its button would go on counting.
    await page.locator('body').dispatchEvent('pointerup');
    await page.clock.runFor(800);
    // The value goes from 16 to 15 once: neither the 500 ms held nor the 800 ms after the release
    // may add a step.
    expect(await raised()).toEqual([['spinDown', 15, 'down']]);
  });

  it('cycle, and follow a maximum that is lowered', async () => {
    // The first click reaches the maximum of 100, and the second wraps round to the minimum of 20.
    await item('percent').getByRole('button', { name: 'More' }).click({ clickCount: 2 });
    const lowered = await page.evaluate(() => {
      const { form, ui } = window.demo;
      // The value has to come down with the maximum, but without an event, as the list below
      // shows.
      form.live.get('force', ui.Spinner).max = 9;
      return form.live.number('force');
    });
    expect(lowered).toBe(9);
    expect(await raised()).toEqual([
      ['spun', 100, 'up'],
      ['spun', 20, 'up'],
    ]);
  });
});

it('check boxes, radios and toggles stay beside their words, with large text, too', async () => {
  await openForm();
  // The window of a phone that shows its text a quarter larger.
  await resize(312, 675);
  const places = await page.evaluate(() =>
    Array.from(document.querySelectorAll('.yes-no > input'), (mark) => {
      const words = mark.parentElement?.querySelector('.words') as HTMLElement;
      // The text is made long enough to wrap, as only then could a mark slip above or below its
      // words.
      words.textContent = 'Words that need more than one line here';
      const [{ top, bottom }, its] = [words, mark].map((part) => part.getBoundingClientRect());
      // They count as beside each other when their heights overlap, that is, when each begins
      // above the end of the other.
      return `${mark.className} ${its.top < bottom && top < its.bottom ? 'beside' : 'apart'}`;
    }),
  );
  // The set holds one entry for each kind and outcome, so a single mark that stands apart adds an
  // entry and fails the test.
  expect(new Set(places)).toEqual(new Set(['toggle beside', 'check beside', 'radio beside']));
});

describe('lists', () => {
  it('raise at each tap on a row; the button of a row selects nothing', async () => {
    await page.click('[data-id=b] .row-text');
    await page.click('[data-id=b] .row-text');
    await page.click('[data-id=c] .disclose');
    const events = (await raised()) as [string, unknown, unknown?][];
    expect(events.map(([event]) => event)).toEqual(['selectPerson', 'selectPerson', 'openPerson']);
    // The event carries the place of the row, counted from 0, and then its record. The selection
    // stays with b.
    expect(events[2]).toMatchObject(['openPerson', 2, { id: 'c' }]);
    expect(await page.locator('.item[aria-current=true]').getAttribute('data-id')).toBe('b');
  });

  it('follow their store after an event, and forget a selected record that is gone', async () => {
    await page.click('[data-id=b] .row-text');
    await page.click('[title=Delete]');
    await page.getByRole('button', { name: 'Yes' }).click();
    await page.locator('[data-id=b]').waitFor({ state: 'detached' });
    expect(await page.locator('[data-id]').count()).toBe(2);
    // The selection must not pass to the row that moved up into the place of the deleted one.
    expect(
      await page.evaluate(() => window.demo.home.live.get('people', window.demo.ui.List).selected),
    ).toBeUndefined();
  });

  it('write the rows of long lists when they come near, and stay where they were scrolled to', async () => {
    await openPowers();
    const written = await page.locator('[data-item=powers] [data-id]').count();
    // The ids go beyond 2000, yet only the rows near the visible part may be in the page.
    expect(written).toBeLessThan(500);
    await page.locator('.letters >> text=L').click();
    await page.locator('[data-id="2001"]').waitFor();
    // A precision of -2 allows a difference of less than 50 pixels.
    expect(await page.locator('[data-id="2001"]').boundingBox()).toMatchObject({ y: expect.closeTo(100, -2) });

    const tops = await page.evaluate(async () => {
      const body = document.querySelector('[data-screen=powers] .body') as HTMLElement;
      const before = body.scrollTop;
      // Makes the list write itself anew; a frame later it must stand about where it stood.
      window.demo.powers.changed();
      window.demo.powersScreen.live.get('powers', window.demo.ui.List).follow();
      await new Promise(requestAnimationFrame);
      return [before, body.scrollTop];
    });
    // Shows that the jump really went far down; otherwise two positions at the top would also
    // count as unmoved.
    expect(tops[0]).toBeGreaterThan(50_000);
    expect(tops[1]).toBeCloseTo(tops[0] ?? 0, -2);
    await page.locator('[data-id="2003"]').click();
    expect(await raised()).toMatchObject([['selectPower', { id: 2003 }]]);
  });
});

describe('screens', () => {
  it('end a handler whose screen is gone, and show any other failure', async () => {
    const after = await page.evaluate(async () => {
      const { ui, form, home } = window.demo;
      // Kept in a variable, because after destroy() the screen has to be reached both ways:
      // through form.live and through the old reference.
      const { live } = form.isLive ? form : { live: form.create() };
      const toggle = live.get('hero', ui.Checkbox);
      form.destroy();
      toggle.value = true;
      ui.run(() => form.live.text('hero'));
      ui.run(async () => live.text('hero'));
      // Gives the rejected promise of the async handler time to be dealt with before the dialogs
      // are counted.
      await new Promise((resolve) => setTimeout(resolve));
      return [window.demo.raised.length, document.querySelectorAll('dialog').length, home.isLive];
    });
    expect(after).toEqual([0, 0, true]);

    await page.evaluate(() => window.demo.ui.run(() => window.demo.home.live.get('missing')));
    await expect.poll(() => page.getByRole('dialog').innerText()).toContain('missing');
    // The failure is reported by the page as well; taking it out here keeps the check after the
    // test from failing.
    expect(complaints.splice(0)).toHaveLength(1);
  });

  it('stay to be seen until the next one is shown', async () => {
    await openForm();
    const seen = await page.evaluate(async () => {
      const { form, home } = window.demo;
      const isSeen = () => document.elementFromPoint(195, 25)?.closest('.screen') !== null;
      const layers = () => document.querySelectorAll('.stage > .screen').length;
      // The destroyed form stays in the stage, still showing its words, so no empty frame is seen.
      // Showing the next screen must then cover the spot at once and leave one layer.
      form.destroy();
      await new Promise(requestAnimationFrame);
      const between = document.querySelector('.stage > .screen:last-child')?.textContent?.includes('Strength');
      home.live.show('right');
      return [between, isSeen(), layers()];
    });
    expect(seen).toEqual([true, true, 1]);
  });

  it('hear once that the device was turned, while they are shown', async () => {
    await openFormAndStopClock();
    // Three sizes 20 ms apart stand for one turn of the device, during which the window changes
    // more than once.
    for (const width of [500, 700, 844]) {
      await resize(width, 390);
      await page.clock.runFor(20);
    }
    // Lets the sizes settle; only one event may come of all three.
    await page.clock.runFor(1000);
    expect(await raised()).toEqual([['turned']]);
    // With home in front, the form is no longer shown and must not hear that the device is turned
    // back.
    await page.evaluate(() => window.demo.home.live.show());
    await resize(390, 844);
    await page.clock.runFor(1000);
    expect(await raised()).toEqual([]);
  });

  it('keep their scroll position while another one is shown', async () => {
    await openPowers();
    const top = await page.evaluate(async () => {
      const body = document.querySelector('[data-screen=powers] .body') as HTMLElement;
      body.scrollTop = 5000;
      window.demo.home.live.show();
      // The browser has to draw the screen hidden first; shown again within the same frame, it
      // might keep its position without the app doing anything.
      for (const _ of ['laid out', 'painted']) await new Promise(requestAnimationFrame);
      window.demo.powersScreen.live.show();
      return body.scrollTop;
    });
    expect(top).toBe(5000);
  });

  it('hold carousels that raise once for each card, whoever turns it', async () => {
    await openForm();
    await item('next').click();
    // This turn is made by code and the next by scrolling, as a finger would; both raise the new
    // place, then the old.
    await page.evaluate(() => window.demo.viewer.live.get('allies', window.demo.ui.Carousel).value++);
    await nextFrame();
    await item('allies').evaluate((carousel) => carousel.scrollTo({ left: 0 }));
    await nextFrame();
    expect(await raised()).toEqual([
      ['swiped', 1, 0],
      ['swiped', 0, 1],
    ]);
  });

  it('keep their own events inside another screen', async () => {
    await openForm();
    await item('next').click();
    await page.getByRole('button', { name: 'Attacks' }).click();
    await page.locator('[data-id="2"] .row-text').click();
    await page.getByRole('button', { name: 'Inventory' }).click();
    // The powers screen is shown inside the viewer and has to go when its tab is left, so that it
    // is not live at the end.
    await page.locator('[data-screen=powers]').waitFor({ state: 'detached' });
    expect(await raised()).toMatchObject([
      ['changeTab', 1, 0],
      ['selectPower', { id: 2 }],
      ['changeTab', 2, 1],
    ]);
    expect(await page.evaluate(() => window.demo.powersScreen.isLive)).toBe(false);
  });
});

describe('long work', () => {
  it('runs in the order asked for; what it asks for itself comes next, and can be awaited', async () => {
    const order = await page.evaluate(async () => {
      const { masked } = window.demo.ui;
      const done: string[] = [];
      const first = masked(async () => {
        done.push('first');
        // Not awaited, and asked for later than the second work, yet it must run before it: work
        // asked for from inside goes ahead of what is waiting.
        void masked(() => done.push('inner'));
        // Were this put behind the running work, that work would wait for something that could not
        // start before its own end.
        await masked(() => done.push('awaited'));
        done.push('first ends');
      });
      const second = masked(() => done.push('second'));
      // Comes first in the result, because masked does not begin its work within the call.
      done.push('asked');
      return Promise.all([first, second]).then(() => done);
    });
    expect(order).toEqual(['asked', 'first', 'inner', 'awaited', 'first ends', 'second']);
  });

  it('blocks at once, shows itself only when it lasts, and frees the app when it fails', async () => {
    const seen = await page.evaluate(async () => {
      const work = window.demo.ui.masked(() => {
        throw new Error('No luck');
      });
      // Read straight after the call: the stage is blocked before the work has had a chance to
      // run.
      const blocked = document.querySelector<HTMLElement>('.stage')?.inert;
      const mask = document.querySelector('.mask') as Element;
      const opacities = [0, 200, 600].map((time) => {
        // Sets the time of the animations instead of waiting: the mask is still clear at 200 ms
        // and fully seen at 600 ms.
        for (const appearing of mask.getAnimations()) appearing.currentTime = time;
        return Number(getComputedStyle(mask).opacity);
      });
      // Properties are worked out in order, so isConnected is read after the work has ended. A
      // failure gives false and does not reject.
      return { blocked, opacities, succeeded: await work, stays: mask.isConnected };
    });
    expect(seen).toEqual({ blocked: true, opacities: [0, 0, 1], succeeded: false, stays: false });
    await expect.poll(() => page.getByRole('dialog').innerText()).toContain('No luck');
    await page.getByRole('button', { name: 'OK' }).click();
    // Works only if the stage takes input again.
    await page.click('[data-id=a] .row-text');
    expect(complaints.splice(0)).toHaveLength(1);
  });
});

describe('back button', () => {
  it('closes a message box without an answer, then calls the handler with the screen shown', async () => {
    await page.click('[data-id=b] .row-text');
    await page.click('[title=Delete]');
    await page.getByRole('dialog').waitFor();
    // The box is closed and its handler hears undefined, which is neither yes nor no.
    await back();
    await dialogGone();
    expect(await raised()).toMatchObject([
      ['selectPerson', { id: 'b' }],
      ['answer', undefined],
    ]);

    await openForm();
    await back();
    await item('force').waitFor({ state: 'detached' });
    // Home stays however often back is pressed. Each press needs an entry in the history to go
    // back from; without one, no popstate would come and back() would wait in vain.
    for (let more = 0; more < 12; more++) await back();
    expect(await raised()).toEqual([['back', 'form'], ...Array(12).fill(['back', 'home'])]);
    expect(await page.evaluate(() => window.demo.home.isLive)).toBe(true);
  });

  it('leaves the page where the handler allows it', async () => {
    await page.evaluate(() => {
      window.demo.mayLeave = true;
      history.back();
    });
    // A new tab begins at about:blank, so that is what lies before the demo in the history.
    await page.waitForURL('about:blank');
  });
});

it('asks for a text, which counts only with OK', async () => {
  await openForm();
  // The same text is typed both times, so the button alone decides whether it counts.
  for (const [close, expected] of [
    ['OK', 'Lyra'],
    ['Cancel', undefined],
  ] as const) {
    // Without exact, Playwright would also match buttons whose name merely contains the word.
    await page.getByRole('button', { name: 'Add', exact: true }).click();
    await page.getByRole('dialog').getByRole('textbox').fill('Lyra');
    await page.getByRole('button', { name: close }).click();
    await dialogGone();
    expect(await raised()).toEqual([['typed', expected]]);
  }
});
