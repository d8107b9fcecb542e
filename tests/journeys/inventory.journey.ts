/*
 * Plays through the inventory of one imported character: buying, wearing, moving, selling,
 * throwing away and making things. `opened` imports a character with given belongings and goes to
 * the inventory tab; the tests then work through small helpers that find items by their id and
 * read prices and rows as text. Since prices and weights change after an action, most are polled,
 * and the expected numbers follow from the count of things. The belongings are written in the text
 * form that `some` builds.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { importCharacter, item, sheet } from './player';
import { type OpenedApp, openEmptyApp } from './setup';
import { isInSight } from './sight';
import { goBack, idle, restart } from './waiting';

const dwarf = { race: 7, pouvoirs_du_perso_base: '140,141,142,143,144,145,146,2824,4383,' };
const halfling = { race: 5, pouvoirs_du_perso_base: '' };
const barbarian = { classe1: 1, classe1_niv: 3, pv_classes: 25, px: 5000 };
/**
 * One entry of the bag as the character stores it: `some(LONGSWORD, 3)` gives '58_3_-1/_-1/,'.
 * Each entry ends in a comma, so several can simply be joined.
 */
const some = (item: number, count = 1) => `${item}_${count}_-1/_-1/,`;
const [GOLD, LONGSWORD, FIREWOOD, WAND] = [1, 58, 11, 3970];

/**
 * Leaves the app on the inventory tab of a Barbarian of level 3, with 350 gold pieces unless a
 * test says otherwise.
 */
async function opened(things = some(GOLD, 350), origin = dwarf): Promise<OpenedApp> {
  const app = await openEmptyApp();
  await importCharacter(app.page, { nom: 'Brom', ...origin, ...barbarian, force: 14, sac_a_dos: things });
  await app.page.locator('.disclose').click();
  // The sheet has to be there before the tab is changed.
  await sheet(app.page).getByText('Barbarian 3').waitFor();
  await tab(app.page, 'Inventory');
  return app;
}

const tab = (page: Page, name: string) => page.locator('.tab-bar').getByRole('button', { name }).click();
const section = (page: Page, name: string) => item(page, 'inv_option').getByRole('button', { name }).click();
const value = (page: Page, itemId: string) => item(page, itemId).getByRole('status').innerText();
/**
 * Name, count and weight stand apart in a row. Runs of white space become one blank, so a row
 * reads like 'Gold Piece (x150) 3 lbs'.
 */
const things = async (page: Page) =>
  (await item(page, 'inv_listItems').locator('.row-text').allInnerTexts()).map((row) => row.replace(/\s+/g, ' '));
const thing = (page: Page, name: string) => item(page, 'inv_listItems').getByRole('button', { name }).click();
/** Where the keyboard goes on. */
const focusedWords = (page: Page) => page.evaluate(() => document.activeElement?.textContent);
/**
 * Looks within the dialog and for the exact name, so 'OK' does not also hit a button such as 'OK,
 * Move to'.
 */
const answer = (page: Page, name: string) => page.locator('dialog').getByRole('button', { name, exact: true }).click();

/**
 * Moves to the summary and stays there, so a test that wants the inventory afterwards has to go
 * back to it. Of the cell that begins with AC the digits alone are kept, as in '16'.
 */
async function armourClass(page: Page): Promise<string> {
  await tab(page, 'Summary');
  await idle(page);
  const cell = sheet(page).locator('.statistics > span').filter({ hasText: /^AC/ }).first();
  return ((await cell.textContent()) ?? '').replace(/\D/g, '');
}

/**
 * `typed` may differ from the name that is picked: 'plate full' has to find 'Full Plate', so the
 * order of the words must not matter.
 */
async function find(page: Page, name: string, typed = name): Promise<void> {
  await item(page, 'inv_addobjform').getByRole('button', { name: 'Search' }).click();
  await page.getByRole('searchbox').fill(typed);
  await page.locator('dialog').getByRole('button', { name, exact: true }).click();
}

it('buys an armour, puts it on, and changes between two sets of gear', async () => {
  const { page } = await opened();
  await find(page, 'Full Plate', 'plate full');
  await expect.poll(() => value(page, 'inv_addObjPrix')).toBe('1500');
  await page.getByRole('button', { name: 'Buy' }).click();
  // 1500 gold against 350: the purchase has to be refused, and the money must still be there for
  // the next one.
  await page.getByText('Too expensive').waitFor();
  await answer(page, 'OK');
  await find(page, 'Breastplate');
  await page.getByRole('button', { name: 'Buy' }).click();
  await expect
    .poll(async () => [await value(page, 'inv_addObjRichesse'), await things(page)])
    .toEqual(['150', ['Breastplate 30 lbs', 'Gold Piece (x150) 3 lbs']]);

  await section(page, 'Equipped Items');
  await page.getByLabel('Armor', { exact: true }).selectOption('Breastplate');
  await page.getByRole('button', { name: 'Preset 2' }).click();
  await answer(page, 'OK');
  // 10 without armour, as the preset 'None' shows below, and 6 more with the breastplate on.
  expect(await armourClass(page)).toBe('16');

  await page.getByRole('button', { name: 'Commands' }).click();
  const presets = item(page, 'rtb_2');
  await page.getByRole('button', { name: 'Gear presets' }).click();
  await presets.getByRole('button', { name: 'None' }).click();
  expect(await armourClass(page)).toBe('10');
  // The commands are opened again for each change of preset, since the look at the summary comes
  // between.
  await page.getByRole('button', { name: 'Commands' }).click();
  await page.getByRole('button', { name: 'Gear presets' }).click();
  await presets.getByRole('button', { name: 'Preset 2' }).click();
  expect(await armourClass(page)).toBe('16');
});

it('offers first the plain thing of a kind, in the size of the character', async () => {
  const { page } = await opened(some(GOLD), halfling);
  const choices = (itemId: string) => item(page, itemId).locator('select');
  // Name and price are read together, so the poll waits until both belong to the same offer.
  const offer = () => Promise.all([item(page, 'inv_addObjNom').innerText(), value(page, 'inv_addObjPrix')]);
  await choices('inv_addObjTyp').selectOption('Armors');
  await choices('inv_armuretyp').selectOption('Full Plate');
  // For a halfling the size S is added to the name. The price is the same 1500 that the dwarf was
  // asked for.
  await expect.poll(offer).toEqual(['Full Plate, S', '1500']);
  await choices('inv_addObjTyp').selectOption('Weapons');
  await item(page, 'inv_armetyp').locator('.opener').click();
  await page.locator('dialog').getByRole('button', { name: 'Club', exact: true }).click();
  await expect.poll(offer).toEqual(['Club, S', '0']);
});

it('sorts out the loot: moves, sells and throws things away', async () => {
  const { page } = await opened(some(LONGSWORD, 3) + some(FIREWOOD, 4));
  await thing(page, 'Longsword');
  // One press makes it two swords. They bring 7.5 each, so the price shown is 15.
  await page.getByRole('button', { name: 'More, Quantity' }).click();
  await expect.poll(() => value(page, 'inv_actionPrix')).toBe('15');
  await page.getByRole('button', { name: 'Sell', exact: true }).click();
  await thing(page, 'Firewood');
  // Takes all four pieces of firewood at once. On the mount they weigh 80, which is 20 each.
  await page.getByRole('button', { name: 'All', exact: true }).click();
  await page.getByRole('button', { name: 'Move, and more' }).click();
  await page.getByLabel('Move to', { exact: true }).selectOption('Mount');
  await page.getByRole('button', { name: 'OK, Move to' }).click();
  // Of three swords one is left, the 15 gold pieces from the sale have appeared, and the firewood
  // is no longer in this store.
  await expect.poll(() => things(page)).toEqual(['Gold Piece (x15) 0.3 lbs', 'Longsword 4 lbs']);

  await item(page, 'inv_listStores').getByRole('button', { name: 'Mount' }).click();
  await expect.poll(() => value(page, 'inv_entPoids')).toBe('80');
  await page.getByRole('button', { name: 'Throw All' }).click();
  await answer(page, 'Yes');
  await page.getByText('No Data found.').waitFor();
  // The rows that could hold the focus are gone, so it must go to a place that still exists and
  // not be lost.
  await expect.poll(() => focusedWords(page)).toBe('Carrying and sharing');

  await item(page, 'inv_listStores').getByRole('button', { name: 'Store #1' }).click();
  // A name with a tag in it has to appear as typed, also on the button of the store.
  await item(page, 'inv_entNom').locator('input').fill('Cave <b>');
  await page.getByRole('button', { name: 'Change' }).click();
  await expect.poll(() => isInSight(item(page, 'inv_listStores').getByRole('button', { name: 'Cave <b>' }))).toBe(true);
  await tab(page, 'Summary');
  await sheet(page).getByText('Longsword, 15 gp').waitFor();
});

it('makes an item, which is there after a restart, and deletes it', async () => {
  const { page } = await opened();
  await section(page, 'Item Creation');
  // More than one field answers to this label, and a locator refuses to act on several, so the
  // last one is named.
  await page.getByLabel('Type').last().selectOption('Wand');
  const metamagic = await item(page, 'inv_creaObjMeta1').locator('option').allTextContents();
  // This spell is offered once with its element in brackets and must not appear without one.
  expect(metamagic).toContain('Elemental Spell [Fire]');
  expect(metamagic).not.toContain('Elemental Spell');
  await page.getByLabel('Type').last().selectOption('Weapon');
  // Tried without a name first: the item must be refused, and the form must stay open to be filled
  // in.
  await page.getByRole('button', { name: 'Validate' }).click();
  await page.getByText("hasn't been created").waitFor();
  await answer(page, 'OK');
  await page.getByLabel('Name (English)').fill('Bite <i>');
  // The ability needs an enhancement of at least 1, so ticking it raises that field to 1. With the
  // 1 of the ability itself, the item counts as 2.
  await item(page, 'inv_creaObjProp1').getByLabel('Keen (1)').check();
  await expect
    .poll(async () => [
      await item(page, 'inv_creaObjAlt1').getByRole('spinbutton').inputValue(),
      await value(page, 'inv_creaObjAltEq'),
    ])
    .toEqual(['1', '2']);
  await page.getByRole('button', { name: 'Validate' }).click();
  await page.getByText('has been created').waitFor();
  await answer(page, 'OK');

  await restart(page);
  await page.locator('.disclose').click();
  await tab(page, 'Inventory');
  // Found by the search after a restart, so the item was stored in the app's catalogue and not
  // just held in memory.
  await find(page, 'Bite <i>');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  // The row after the gold pieces. The item was added and not bought, so all 350 are still there.
  await expect.poll(async () => (await things(page))[1]).toMatch(/^Bite <i> /);
  await item(page, 'inv_delBut').click();
  await page.getByText('Do you really want to delete the Bite <i>?').waitFor();
  await answer(page, 'Yes');
  // Deleting the item from the catalogue must also take it out of the bag.
  await expect.poll(() => things(page)).toEqual(['Gold Piece (x350) 7 lbs']);
});

it('throws and sells only what was tapped, not what is selected after it', async () => {
  const { page } = await opened(some(LONGSWORD, 2) + some(FIREWOOD));
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Action on Items').click();
  // Nothing has been tapped yet, so neither button may act on whatever row happens to come first.
  expect(await Promise.all([button('Throw'), button('Sell')].map((each) => each.isDisabled()))).toEqual([true, true]);
  await thing(page, 'Longsword');
  await button('Throw').click();
  await expect
    .poll(() => things(page))
    .toEqual([expect.stringMatching(/^Firewood/), expect.stringMatching(/^Longsword/)]);
  // The second one of those that were tapped.
  await button('Throw').click();
  // After the second sword the selection is used up. The button has to be disabled then, or a
  // third press in the same place would throw away the firewood.
  await expect.poll(() => things(page)).toEqual([expect.stringMatching(/^Firewood/)]);
  expect(await button('Throw').isDisabled()).toBe(true);
  // The focus goes to the row that is left, although that row is not selected.
  await expect.poll(() => focusedWords(page)).toMatch(/^Firewood/);
});

it('leaves most of a small phone to the things, and what is used at the table in sight', async () => {
  // The wand is written out by hand because it has 50 charges, for which `some` has no parameter.
  const { page } = await opened(`${some(GOLD, 1255) + some(LONGSWORD)}${WAND}_1_50/_-1/,`);
  await page.setViewportSize({ width: 360, height: 640 });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  async function shows(...names: string[]): Promise<void> {
    for (const name of names) await expect.poll(() => isInSight(button(name)), { message: name }).toBe(true);
    // 0.4 × 640 makes 256 pixels that the list must keep, whichever panel is open beside it.
    expect((await item(page, 'inv_listItems').boundingBox())?.height).toBeGreaterThanOrEqual(0.4 * 640);
  }

  await find(page, 'Crossbow, Light', 'light crossbow');
  await shows('Search', 'Quantity 1 · Backpack', 'Buy');
  await button('Quantity 1 · Backpack').click();
  await button('More, Quantity').click();
  await page.getByLabel('Store', { exact: true }).selectOption('Mount');
  await button('Close').click();
  // With the panel closed, the button itself has to tell the quantity and the store that were set
  // in it.
  await shows('Quantity 2 · Mount', 'Buy');
  // Two crossbows at 35 each.
  expect(await value(page, 'inv_addObjPrix')).toBe('70');

  await thing(page, 'Wand');
  await shows('Action on Items', 'Less, Remaining charges', 'Sell');
  await button('Less, Remaining charges').click();
  // 49 of the 50 charges are left at 7.5 each, which makes 367.5.
  await expect.poll(() => value(page, 'inv_actionPrix')).toBe('367.5');
  await button('Move, and more').click();
  await shows('Close', 'Less, Remaining charges', 'OK, Move to', 'Less, Remaining rp', 'Sell');
  await item(page, 'inv_actionNbCharges').getByRole('spinbutton').fill('20');
  // The back button closes the panel, and the number just typed has to count: 20 charges at 7.5
  // are 150.
  await goBack(page);
  await expect.poll(() => value(page, 'inv_actionPrix')).toBe('150');
  await thing(page, 'Gold Piece');
  await shows('More, Quantity', 'Throw');
  // The most that can be acted on is the whole pile of 1255, while the price shown is that of a
  // single coin.
  expect(await value(page, 'inv_actionQteMax')).toBe('1255');
  expect(await value(page, 'inv_actionPrix')).toBe('1');
  // Choosing a store replaces the actions on a thing by those on the store.
  await button('Store #5').click();
  await shows('Action on Stores', 'Store #5', 'Change', 'Sell All');
});

it('forgets the special abilities when the kind of a new item changes, not when its base does', async () => {
  const { page } = await opened();
  await section(page, 'Item Creation');
  const form = page.locator('[data-screen=invcreaobj]');
  // Several abilities begin with this word, so the first of them stands for the group.
  const fortification = form.getByRole('checkbox', { name: /^Fortification/ }).first();
  await form.getByLabel('Type').selectOption('Armor');
  await fortification.check();
  // Another base of the same kind, so the tick must stay.
  await form.getByLabel('Armor', { exact: true }).selectOption('Breastplate');
  expect(await fortification.isChecked()).toBe(true);
  // Another kind: an ability chosen for an armour must not slip over to the shield.
  await form.getByLabel('Type').selectOption('Shield');
  expect(await fortification.isChecked()).toBe(false);
});

it('has things in every category and for every slot, or says where they come from', async () => {
  const { page } = await opened();
  const choices = (itemId: string) => item(page, itemId).locator('select');
  const offered = (itemId: string) => choices(itemId).locator('option').allInnerTexts();
  const unstocked: string[] = [];
  async function tryAll(itemId: string): Promise<void> {
    // The labels are read once before the loop; choosing one must not change which others there
    // are.
    for (const label of await offered(itemId)) {
      await choices(itemId).selectOption({ label });
      // The offer follows the choice with a delay. Read too early, it would still be that of the
      // label before.
      await idle(page);
      if ((await item(page, 'inv_addObjNom').innerText()).includes('make one under Item Creation'))
        unstocked.push(label);
    }
  }
  await tryAll('inv_addObjTyp');
  // The slots belong to this category, so it has to be chosen before they can be tried.
  await choices('inv_addObjTyp').selectOption('Wondrous Items');
  await tryAll('inv_emptyp');
  // Both passes write into one list, so this also says that every slot of the wondrous items has
  // something to offer.
  expect(unstocked).toEqual(['Art Objects', 'Gems']);
});
