/*
 * Drives the app in a browser, from the import of a character to what its sheet shows after
 * changes. Most journeys start from the same dwarf barbarian in an app that was empty before, so
 * they share no state and can run in any order. A step that changes something is followed by a
 * wait for a text, a field or a screen, because the page redraws in its own time. Expected numbers
 * follow from the imported record, so a change to that record shifts them in several journeys at
 * once.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { choose, codeOf, command, importCharacter, importCode, leave, sheet, shown } from './player';
import { type OpenedApp, openEmptyApp } from './setup';
import { goBack, idle, restart } from './waiting';

const dwarf = { race: 7, langues: '10,16,', pouvoirs_du_perso_base: '140,141,142,143,144,145,146,2824,4383,' };
const barbarian = { classe1: 1, classe1_niv: 3, pv_classes: 25, escalade_DM: 3, px: 5000 };
/**
 * Later spreads win, here and in opened(), so a journey can replace any of these values through
 * its own argument.
 */
const brom = { ...dwarf, ...barbarian, nom: 'Brom', force: 14 };

/**
 * Imports the character, opens it from the list and returns only when the sheet shows its class
 * and level. Without that last wait, a journey could read a sheet that is not drawn yet.
 */
async function opened(more: Record<string, string | number> = {}): Promise<OpenedApp> {
  const app = await openEmptyApp();
  await importCharacter(app.page, { ...brom, ...more });
  await app.page.locator('.disclose').click();
  await sheet(app.page).getByText('Barbarian 3').waitFor();
  return app;
}

const summary = (page: Page) => page.locator('.tab-bar .button').first().click();

/** What the sheet says after a label, up to the next one. */
async function figure(page: Page, label: string): Promise<string> {
  // The label matches as a part of the text and in any case, so the first cell that contains it
  // counts.
  const cell = sheet(page).locator('.statistics > span, .skills > span').filter({ hasText: label }).first();
  // Takes the label away and keeps the first whole number with its sign, as "+6" for Climb. A cell
  // without a number gives an empty string instead of an error, so a poll can try again.
  return (await cell.textContent())?.replace(label, '').match(/[+-]?\d+/)?.[0] ?? '';
}

it('shows a changed ability score wherever it counts, also after the next start', async () => {
  const shaken = '1295_-1_-1_-1,';
  const { page } = await opened({ pouvoirs_actives: shaken });
  const figures = () => Promise.all(['Str', 'CMB', 'Climb'].map((label) => figure(page, label)));
  // Climb is 3 ranks, 3 for a class skill and 2 for Strength 14, less 2 for being shaken: +6. CMB
  // is 3 + 2 - 2 = +3.
  await expect.poll(figures).toEqual(['14', '+3', '+6']);
  await choose(page, 'Character Management');
  // Four clicks in one go must each count: 14 becomes 18. The Strength modifier rises from 2 to 4,
  // which lifts CMB to +5 and Climb to +8.
  await page.locator('[data-item=gestPer_force]').getByRole('button', { name: 'More' }).click({ clickCount: 4 });
  await leave(page);
  await summary(page);
  await expect.poll(figures).toEqual(['18', '+5', '+8']);

  await restart(page);
  await page.locator('.disclose').click();
  await choose(page, 'Skills');
  // The row gives the total and then its parts: 3 + 4 - 2 + 3 + 0 = 8. It proves that both the new
  // Strength and the active condition were stored.
  await shown(page).getByRole('row', { name: 'Climb +8 3 4 -2 3 0' }).waitFor();
});

it('keeps who a character is and what it speaks once that is validated, and finds the names that the rules know', async () => {
  const { page } = await opened();
  await choose(page, 'Character Management');
  await page.getByRole('button', { name: 'Identification' }).click();
  // The tags must come back as plain characters in the heading below. Were they taken as markup,
  // the heading would read differently and the wait would fail.
  await page.getByLabel('Name').fill('Brom <b>the Bold</b>');
  await page.getByLabel('God/Faith').fill('torag');
  await page.getByRole('button', { name: 'Validate Changes' }).click();
  await page.getByRole('button', { name: 'OK' }).click();

  // Names match by part unless exact is set, and "Languages" is also part of "Spoken Languages".
  await page.getByRole('button', { name: 'Languages', exact: true }).click();
  await page.getByRole('button', { name: 'Spoken Languages' }).click();
  await page.locator('[data-item=gestPer_languesConn] .item', { hasText: 'Common' }).locator('.disclose').click();
  await page.getByLabel('Other Languages').fill('giant, Old Brommish');
  await page.getByRole('button', { name: 'Validate Changes' }).click();
  // "giant" is a language the rules know, so it leaves the free text and joins the list of known
  // ones. Only the unknown name stays in the field.
  await expect.poll(() => page.getByLabel('Other Languages').inputValue()).toBe('Old Brommish');
  await page.locator('[data-item=gestPer_languesConn] .item', { hasText: 'Giant' }).locator('.disclose').click();
  await page.locator('[data-item=pane] button').first().click();
  // This choice is never validated. Going back therefore asks first, and after Yes the sheet lists
  // only what was validated: Common is gone, Giant is there, and nothing from this list was added.
  await page.locator('[data-item=gestPer_languesDisp] .disclose').first().click();
  await goBack(page);
  await page.getByText('What you have entered here will be lost.').waitFor();
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await summary(page);
  await shown(page).getByRole('heading', { name: 'Brom <b>the Bold</b>' }).waitFor();
  await sheet(page).getByText('God Torag').waitFor();
  await sheet(page).getByText('Languages Dwarven, Giant, Old Brommish').waitFor();
});

it('a restart finds the temporary hit points and the page of an ally', async () => {
  const { page } = await openEmptyApp();
  const falseLife = '2865_10_-1_-1,';
  const eagle = { allie1: 5, allie1_aff: 'true' };
  // The ally's values are a second record inside the same code, so this journey imports a code
  // instead of calling opened().
  await importCode(page, codeOf({ ...brom, pouvoirs_actives: falseLife }, eagle));
  await page.locator('.disclose').click();
  await sheet(page).getByText('temporary 10').waitFor();
  await restart(page);
  await page.locator('.disclose').click();
  await command(page, 'Hit Points');
  // Damage uses up the temporary hit points first: 10 - 6 leaves 4. This happens after the
  // restart, so it works on the stored effect.
  await page.locator('[data-item=pougest_Deg] input').fill('6');
  await page.locator('[data-item=pougest_valdeg]').click();
  await leave(page);
  await sheet(page).getByText('temporary 4').waitFor();
  await command(page, 'Allies');
  await page.locator('[data-item=viewMonstre]').getByText('hp 5/5').waitFor();
});

it('counts experience, and offers a level once there is enough', async () => {
  const { page } = await opened();
  await command(page, 'XP');
  // Returns the total as the field shows it right after the click. The amount is typed as text, so
  // separators and units have to be coped with.
  const add = async (amount: string, button: 'Add' | 'Remove') => {
    await page.getByLabel('XP to add/subtract').fill(amount);
    await page.getByRole('button', { name: button }).click();
    return page.getByLabel('Current XP').inputValue();
  };
  // The comma and the unit are ignored: 5000 + 3000 = 8000.
  expect(await add('3,000 XP', 'Add')).toBe('8000');
  // 8000 - 9000 would be negative, but Remove stops at 5000. A negative amount given to Add goes
  // below that and stops only at 0.
  expect(await add('9000', 'Remove')).toBe('5000');
  expect(await add('-9000', 'Add')).toBe('0');
  await page.getByRole('button', { name: 'Cancel' }).click();
  // After Cancel two steps lead to 15000. The choice of Fast then lowers the total to 10000
  // without another step.
  await page.getByRole('button', { name: 'Next Level' }).click({ clickCount: 2 });
  await expect.poll(() => page.getByLabel('Current XP').inputValue()).toBe('15000');
  await page.getByLabel('Fast').check();
  await expect.poll(() => page.getByLabel('Current XP').inputValue()).toBe('10000');
  await goBack(page);
  await page.locator('.tab-bar').getByRole('button', { name: 'More 2' }).click();
  await page.getByRole('button', { name: 'Level Up' }).click();
  await page.locator('[data-screen=leveling1]').waitFor();
});

it('switches what a character plays with, and its language', async () => {
  const { page } = await opened({ sac_a_dos: '1_9000_-1/_-1/,' });
  // The load in the backpack costs 6: without it Climb would be 3 + 3 + 2 = 8. Once encumbrance is
  // switched off, the last line of this journey expects that +8.
  await expect.poll(() => figure(page, 'Climb')).toBe('+2');
  await choose(page, 'Options');
  await page.getByLabel('Hero Points').check();
  await page.getByLabel('Non-Encumbrance').check();
  await page.getByLabel('Language').selectOption('Français');
  // From here on labels are French. Waiting for one of them makes sure that the page was redrawn
  // before the next step looks for French names.
  await page.getByLabel('Sans encombrement').waitFor();
  await goBack(page);

  await choose(page, 'Gestion du personnage');
  await page.getByRole('button', { name: 'Identification' }).click();
  // French input has a decimal comma. The sheet shows the weight without its fraction, 72 for
  // 72,5, and the height with both decimals.
  await page.getByLabel('Poids (kg)').fill('72,5');
  await page.getByLabel('Taille (m)').fill('1,80');
  await page.getByRole('button', { name: 'Valider les changements' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await leave(page);
  await summary(page);
  await sheet(page).getByText('Taille 1,80 m, Poids 72 kg').waitFor();
  await sheet(page).getByText("Points d'héroïsme 1").waitFor();
  await expect.poll(() => figure(page, 'Escalade')).toBe('+8');
});

it('shows and hides the conditional modifiers, and leaves in place what is being read', async () => {
  const { page } = await opened();
  const modifiers = sheet(page).locator('#para');
  await page.getByRole('button', { name: 'Commands' }).click();
  // Scrolled to its end, the sheet has lines above the visible part, so a change in height there
  // would push away what is being read.
  await sheet(page).evaluate((element) => {
    element.scrollTop = element.scrollHeight;
  });
  /** The line at the top, or where a line of this text is. */
  const placeOf = (text?: string) =>
    sheet(page).evaluate((element, text) => {
      const { top } = element.getBoundingClientRect();
      // The parts of a qualities block are measured one by one in place of the block, and hit
      // points are left out.
      const lines = [...element.querySelectorAll('.chapter > :not(.hit-points, .qualities), .qualities > *')].map(
        (line) => ({
          text: line.textContent,
          place: line.getBoundingClientRect().top - top,
        }),
      );
      const found = lines.find((line) => (text ? line.text === text : line.text && line.place >= 0));
      // A line that is not found gives NaN, and since no comparison with NaN holds, the check
      // below fails.
      return found ?? { text: '', place: Number.NaN };
    }, text);
  await idle(page);
  const read = await placeOf();
  // The first pass shows the modifiers and the second hides them again. Both times the same line
  // must stand within two pixels of where it stood before.
  for (const isShown of [true, false]) {
    await command(page, 'Modifiers');
    await idle(page);
    await expect.poll(async () => (await modifiers.count()) > 0).toBe(isShown);
    expect(Math.abs((await placeOf(read.text)).place - read.place)).toBeLessThan(2);
  }
});

it('keeps its layout while it slides away', async () => {
  const { page } = await opened();
  await page.getByRole('button', { name: 'Commands' }).click();
  // Turns animation on for this page, as the slide is what is tested. At a playback rate of 0 it
  // then stands still at its start, and the screen on its way out can be measured at leisure.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  const animations = await page.context().newCDPSession(page);
  await animations.send('Animation.enable');
  await animations.send('Animation.setPlaybackRate', { playbackRate: 0 });
  // A handle stays with this very element. The locator would be looked up again and find the new
  // screen once that is shown.
  const viewer = await shown(page).elementHandle();
  const layout = () =>
    viewer?.evaluate((screen) =>
      Array.from(screen.querySelectorAll('*'), (part) => part.getBoundingClientRect().toJSON()),
    );
  const before = await layout();
  await command(page, 'Hit Points');
  await shown(page).getByRole('heading', { name: 'Hit Points' }).waitFor();
  // Any part of the old screen that moved or changed its size when the new one came in shows up as
  // a different rectangle.
  expect(await layout()).toEqual(before);
});

it('keeps notes as they were typed, and asks before one is lost', async () => {
  const { page } = await opened();
  await choose(page, 'Notes');
  await shown(page).getByRole('button', { name: 'Add' }).click();
  await page.getByLabel('Title').fill('Inn');
  // Tags and the line break must survive both the display and the way back into the form.
  await page.getByLabel('Text').fill('Ask <i>Lyra</i>\nabout the key');
  await page.getByRole('button', { name: 'Validate' }).click();
  await shown(page).getByText('Ask <i>Lyra</i>').waitFor();
  await shown(page).getByRole('button', { name: 'Edit' }).click();
  await expect.poll(() => page.getByLabel('Text').inputValue()).toBe('Ask <i>Lyra</i>\nabout the key');
  await page.getByLabel('Title').fill('Old inn');
  await goBack(page);
  await page.getByText('What you have entered here will be lost.').waitFor();
  // "No" keeps the form open with the new title in it, so Validate can still save "Old inn". The
  // name has to be exact, as "no" is part of other names such as "Notes".
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await page.getByRole('button', { name: 'Validate' }).click();
  await restart(page);
  await page.locator('.disclose').click();
  await choose(page, 'Notes');
  await shown(page).getByText('Old inn').waitFor();
  await shown(page).getByText('Ask <i>Lyra</i>').waitFor();
  await goBack(page);
  // Legends are a list of their own: the note just saved must not turn up there.
  await choose(page, 'Legends');
  await page.getByText('No notes found.').waitFor();
});

it('leads from every entry and command to a screen and back', async () => {
  const { page } = await opened({ px: 9000 });
  await page.locator('.tab-bar .button').last().click();
  const entries = page.locator('[data-screen=menulist] .item');
  // allInnerTexts() does not wait and would return an empty list from a screen that is not filled
  // yet, and then the loop would test nothing.
  await entries.getByText('Skills').waitFor();
  for (const entry of await entries.allInnerTexts()) {
    if (entry === 'Export Character Code') continue;
    await choose(page, entry);
    await page.locator('[data-screen=menulist]').waitFor({ state: 'hidden' });
    await leave(page);
    await page.locator('.tab-bar').waitFor();
  }
  await summary(page);
  // Commands that the loop leaves out because it expects the tab bar to disappear. Names are read
  // from the page, so a new command is tested without a change here; one that keeps the tab bar
  // has to be added, or the wait for it to hide times out.
  const stays = [
    ...['Modifiers', 'Allies', 'Combat', 'Gear presets', 'Effect presets', 'Rest', 'Time', 'Dice'],
    ...['Text size', 'Send', 'Recalculate', 'Recalculate all'],
  ];
  for (const name of await page.locator('[data-item=rtb_viewer] .button').allTextContents()) {
    if (stays.includes(name)) continue;
    await command(page, name);
    await page.locator('.tab-bar').waitFor({ state: 'hidden' });
    await leave(page);
    await page.locator('.tab-bar').waitFor();
  }
});
