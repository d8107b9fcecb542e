/*
 * Plays through the attacks tab, from the weapon in hand to the stored list of options. Each test
 * imports the same paladin, with gear that it may replace, and opens that tab. The helpers work on
 * one option at a time, and the summary line shows at once what the current choices add up to.
 * Changes reach the character's sheet through 'Validate Changes', so tests validate before they
 * look at the sheet or move to another option.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { importCharacter, item, sheet } from './player';
import { type OpenedApp, openEmptyApp } from './setup';
import { goBack, restart } from './waiting';

const human = { race: 1, pouvoirs_du_perso_base: '3656,1317,1501,7621,' };
const paladin = { classe1: 8, classe1_niv: 6, pv_classes: 40, px: 23_000 };
const [LONGSWORD, LONGBOW, ARROW] = [58, 83, 1966];
const things = [LONGSWORD, LONGBOW, ARROW].map((item) => `${item}_1_-1/_-1/,`).join('');

/**
 * The sword is both in the bag and in hand; the bow is only carried, so an attack with it has to
 * be chosen by search.
 */
const armed = { sac_a_dos: things, objets_equipes_arme1_base: LONGSWORD };

/**
 * The gear is spread last and replaces the default as a whole: an empty object leaves the hands
 * and the bag empty.
 */
async function opened(gear: Record<string, string | number> = armed): Promise<OpenedApp> {
  const app = await openEmptyApp();
  await importCharacter(app.page, { nom: 'Nora', ...human, ...paladin, force: 16, dexterite: 14, ...gear });
  await app.page.locator('.disclose').click();
  // Waits until the sheet has been worked out before the tab is changed.
  await sheet(app.page).getByText('Paladin 6').waitFor();
  await tab(app.page, 'Attacks');
  return app;
}

const tab = (page: Page, name: string) => page.locator('.tab-bar').getByRole('button', { name }).click();
const section = (page: Page, name: string) => item(page, 'att_optionSegBut').getByRole('button', { name }).click();
const validate = (page: Page) => page.getByRole('button', { name: 'Validate Changes' }).click();
const answer = (page: Page, name: string) => page.locator('dialog').getByRole('button', { name, exact: true }).click();
const choose = (page: Page, itemId: string, text: string) => item(page, itemId).locator('select').selectOption(text);
const more = (page: Page, itemId: string) => item(page, itemId).getByRole('button', { name: 'More' }).click();
const options = (page: Page) => item(page, 'att_listAttOpt').locator('.row-text').allInnerTexts();

/** Letters of the icon font are no text. */
const line = async (page: Page) =>
  (await item(page, 'att_resumeAtt').innerText()).replaceAll('\u00a0', ' ').replace(/ .$/, '');

async function search(page: Page, button: string, name: string): Promise<void> {
  await item(page, button).click();
  await page.getByRole('searchbox').fill(name);
  await page.locator('dialog .item').first().click();
}

it('gets from the weapon in hand to the dice in a few taps', async () => {
  const { page } = await opened();
  // Level 6 gives a paladin +6 and Strength 16 another +3, which makes +9; the second attack is 5
  // lower, at +4. The same +3 is added to the damage.
  await expect.poll(() => line(page)).toBe('Melee longsword, +9/+4 (1d8+3, 19-20/x2)');
  await validate(page);
  await tab(page, 'Summary');
  await sheet(page).getByText('longsword, +9/+4').waitFor();
  await page.getByRole('button', { name: 'Commands' }).click();
  await page.getByRole('button', { name: 'Dice' }).click();
  await page.getByRole('button', { name: 'Attack', exact: true }).click();
  await page.locator('dialog').getByText('longsword #2').waitFor();
});

it('begins with fists for empty hands, also after something was picked up to be thrown', async () => {
  const { page } = await opened({});
  await expect.poll(() => line(page)).toMatch(/^Melee unarmed strike/);
  await section(page, 'Basics');
  await choose(page, 'att_optionType', 'Distance - 1 weapon');
  await expect.poll(() => line(page)).toMatch(/^Distance improvised weapon/);
  // Back in melee, the improvised weapon of the ranged attack must not stay in the hand.
  await choose(page, 'att_optionType', 'Melee - 1 weapon');
  await expect.poll(() => line(page)).toMatch(/^Melee unarmed strike/);
});

it('asks before an attack that is not validated is lost, whichever way leads from it', async () => {
  const { page } = await opened();
  await more(page, 'att_spinOption');
  await section(page, 'Combat Options');
  // This raises the number from 0 to 1 and is the unsaved change that every way out must ask
  // about.
  await more(page, 'att_optNb');
  // Functions, so that each way is tried only when the loop reaches it, after the answer to the
  // one before.
  const ways = [
    () => tab(page, 'Inventory'),
    () => page.getByRole('button', { name: 'Home' }).click(),
    () => page.keyboard.press('Escape'),
    () => goBack(page),
    () => more(page, 'att_spinOption'),
  ];
  for (const leave of ways) {
    await leave();
    await answer(page, 'No');
    // The value 1 shows that 'No' kept the change as well as the place.
    await expect.poll(() => item(page, 'att_optNb').locator('input').inputValue()).toBe('1');
  }
  // The last way asked for the next option, so the number must still be 2 after the refusal.
  await expect.poll(() => item(page, 'att_spinOption').locator('input').inputValue()).toBe('2');
  await tab(page, 'Inventory');
  await answer(page, 'Yes');
  await item(page, 'inv_option').waitFor();
});

it('puts attacks together by name, and sorts them', async () => {
  const { page } = await opened();
  await validate(page);
  await more(page, 'att_spinOption');
  await section(page, 'Basics');
  // The search needs 'longb', since 'long' would fit the longsword too.
  await search(page, 'searchArme1', 'longb');
  await section(page, 'Combat Options');
  await search(page, 'searchMode', 'point');
  await expect
    .poll(() => line(page))
    .toMatch(/^Distance longbow, \+9\/\+4 \(1d8\+1, 20\/x3, 100 ft .*\) \[Point-Blank Shot/);
  await validate(page);

  await section(page, 'Organization');
  await item(page, 'att_optionNom').locator('input').fill('Bow <b>');
  await page.getByRole('button', { name: 'Change', exact: true }).click();
  await choose(page, 'att_optionUtilisee', 'Bow <b>');
  await item(page, 'att_listAttOpt').getByRole('button', { name: 'Move up' }).first().click();
  await expect.poll(async () => (await options(page))[0]).toMatch(/^Bow <b>\s+Distance longbow/);
  // The option in use is followed by its name, not by its place, so sorting must not change it.
  await expect.poll(() => item(page, 'att_optionUtilisee').locator('select').inputValue()).toBe('Bow <b>');

  await item(page, 'att_listAttOpt')
    .getByRole('button', { name: /^Option #2/ })
    .click();
  await page.getByRole('button', { name: 'Delete' }).click();
  await answer(page, 'Yes');
  // A deleted option leaves its default name with no attack behind it, hence the exact comparison.
  await expect.poll(async () => (await options(page))[1]).toBe('Option #2');

  await restart(page);
  await page.locator('.disclose').click();
  await sheet(page).getByText('longbow, +9/+4').waitFor();
  // The comma and plus sign limit the search to the attack line, because the sword itself is still
  // carried.
  await expect.poll(() => sheet(page).getByText('longsword, +').count()).toBe(0);
});

it('lays effects on a weapon, and fights with claws', async () => {
  const { page } = await opened();
  await section(page, 'Basics');
  await more(page, 'att_nbEffetsArme1');
  await more(page, 'att_nbEffetsArme1');
  await expect.poll(() => item(page, 'att_arme1effet2').locator('select').inputValue()).toBe('Magic Weapon');
  // Leaves one effect of the two, so that the choices below concern the first alone.
  await item(page, 'att_nbEffetsArme1').getByRole('button', { name: 'Less' }).click();
  await choose(page, 'att_arme1effet1', "Hell's Knight");
  await choose(page, 'att_arme1chevalier', 'Unholy');
  await expect.poll(() => line(page)).toContain("hell's knight [unholy]");
  await choose(page, 'att_arme1effet1', 'Holy Weapon');
  await more(page, 'att_arme1spihw');
  await item(page, 'att_arme1hw').getByLabel('Keen').check();
  // The bonus of +1 and Keen count 1 each, which makes 2.
  await expect.poll(() => item(page, 'att_arme1calcBonHw').locator('input').inputValue()).toBe('2');
  // The bonus of 1 turns +9/+4 into +10/+5 and the damage of +3 into +4. Keen doubles the range of
  // 19-20 to 17-20.
  await expect
    .poll(() => line(page))
    .toMatch(/^Melee longsword, \+10\/\+5 \(1d8\+4, 17-20\/x2 .*holy weapon \[bonus \+1, keen\]/);
  await validate(page);
  // Going to the next option and back loads the first one again from what was validated. Nothing
  // differs from it then, so the button to validate must be disabled.
  await more(page, 'att_spinOption');
  await item(page, 'att_spinOption').getByRole('button', { name: 'Less' }).click();
  await expect.poll(() => item(page, 'att_arme1hw').getByLabel('Keen').isChecked()).toBe(true);
  await expect.poll(() => page.getByRole('button', { name: 'Validate Changes' }).isDisabled()).toBe(true);

  await choose(page, 'att_optionType', 'Melee - Double Weapon');
  await page.getByText('Your character has no weapon for this type of attack.').waitFor();
  await choose(page, 'att_optionType', 'Natural Attacks Only');
  await section(page, 'Natural Attacks');
  await search(page, 'searchNat', '2 claws (1d6');
  await expect.poll(() => line(page)).toContain('2 claws');
});
