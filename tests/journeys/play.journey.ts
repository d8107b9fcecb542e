/*
 * Plays with an imported character as at the table: effects, fights, damage, rest and daily uses,
 * each checked on the sheet afterwards. Most tests begin with opened, which imports the barbarian
 * Brom and waits for his sheet. From there a command opens a screen, the test changes something,
 * and leave returns to the sheet where the outcome is read. The expected numbers follow from
 * Brom's fields, so a change to these shifts the hit points in several tests.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { ajoutSort } from '../../src/text/prepared-spells';
import { command, importCharacter, leave, sheet, shown } from './player';
import { type OpenedApp, openEmptyApp } from './setup';
import { goBack, idle, restart } from './waiting';

/**
 * His 31 hit points come from 25 by class and, with a constitution of 14, 2 more for each of 3
 * levels: 25 + 6.
 */
const brom = {
  ...{ nom: 'Brom', race: 7, pouvoirs_du_perso_base: '3,140,141,142,143,144,145,146,2824,4383,' },
  ...{ classe1: 1, classe1_niv: 3, pv_classes: 25, force: 14, constitution: 14 },
};

const BARKSKIN = 1036;

/**
 * Further fields are spread last, so they can add to Brom or replace parts of him. They must leave
 * him a Barbarian 3, as open waits for that text.
 */
async function opened(more: Record<string, string | number> = {}): Promise<OpenedApp> {
  const app = await openEmptyApp();
  await importCharacter(app.page, { ...brom, ...more });
  await open(app.page);
  return app;
}

/**
 * Expects the list of characters on the screen, with one character in it. That also holds after a
 * restart, which is why it stands apart from opened.
 */
async function open(page: Page): Promise<void> {
  await page.locator('.disclose').click();
  await sheet(page).getByText('Barbarian 3').waitFor();
}

/**
 * Expects the screen of the effects to be open, with a type chosen that includes the power. The
 * exact name leaves out longer ones that the search finds too, and the first match is taken if
 * several share it.
 */
async function activate(page: Page, name: string): Promise<void> {
  await page.locator('[data-item=pougest_nomAct] .opener').click();
  await page.getByRole('searchbox').fill(name);
  await page.locator('dialog').getByRole('button', { name, exact: true }).first().click();
  await page.getByRole('button', { name: 'Activation', exact: true }).click();
}

it('takes the shape of a dragon that the player chooses', async () => {
  const { page } = await opened();
  await command(page, 'Effects');
  await page.locator('[data-item=pougest_nomAct] .opener').click();
  await page.getByRole('searchbox').fill('form of the dragon');
  await page.getByRole('button', { name: 'Form of the Dragon I', exact: true }).click();
  // A creature has to be chosen between the power and its activation, so activate, which does both
  // in one go, does not fit here.
  await page.getByLabel('Creature', { exact: true }).selectOption('Red Dragon, Medium');
  await page.getByRole('button', { name: 'Activation', exact: true }).click();
  await leave(page);
  await sheet(page).getByText('30-ft cone, 6d8 fire').waitFor();
});

it('rages and calms down, also after the next start', async () => {
  const { page } = await opened();
  await sheet(page).getByText('hp 31/31').waitFor();
  await command(page, 'Effects');
  await page.getByLabel('Type', { exact: true }).selectOption('Class Features');
  await activate(page, 'Rage');
  await leave(page);
  // Rage raises the constitution by 4, which is 2 hit points for each of 3 levels: 31 + 6 = 37.
  await sheet(page).getByText('hp 37/37').waitFor();
  await restart(page);
  await open(page);
  await sheet(page).getByText('Activated Effects Rage').waitFor();
  await command(page, 'Effects');
  // The active effect is ended by its own button in the list, and the 6 hit points go with it.
  await page.locator('[data-item=pougest_activ] .disclose').click();
  await leave(page);
  await sheet(page).getByText('hp 31/31').waitFor();
  await expect.poll(() => sheet(page).getByText('Activated Effects').count()).toBe(0);
});

it('opens daily uses where something is prepared, and again where the player looked', async () => {
  // Each call takes the list returned by the one before, so the spell ends up prepared at level 2
  // and at level 1.
  const prepared = [2, 1].reduce((list, level) => ajoutSort(list, BARKSKIN, 0, 0, level), '');
  const { page } = await opened({ classe2: 3, classe2_niv: 5, sagesse: 16, sorts_cla2: prepared });
  const level = page.locator('[data-item=utilpougest_nivSort] select');
  // Reads the label that the player sees, as the value of the option need not be the same.
  const chosen = () => level.evaluate((select: HTMLSelectElement) => select.selectedOptions[0]?.text);
  await command(page, 'Daily uses');
  await shown(page).getByRole('button', { name: 'Spells', exact: true }).click();
  await expect.poll(chosen).toBe('2');
  // Level 2 was opened by itself, so choosing 1 makes sure that the second visit shows the
  // player's choice and not the default again.
  await level.selectOption({ label: '1' });
  await leave(page);
  await command(page, 'Daily uses');
  // The spell has to be on the screen before the level is read, because that is done once and
  // without polling.
  await shown(page).getByText('Barkskin').waitFor();
  expect(await chosen()).toBe('1');
});

it('follows a fight until an effect ends', async () => {
  const { page } = await opened();
  const bar = page.locator('[data-item=ttb_viewerCombat]');
  await command(page, 'Combat');
  await page.getByRole('button', { name: 'No Delay' }).click();
  await bar.getByRole('button', { name: 'More' }).click();
  await bar.getByRole('button', { name: 'Validate' }).click();

  await command(page, 'Effects');
  await page.locator('[data-item=pougest_nomAct] .opener').click();
  await page.getByRole('searchbox').fill('shield');
  await page.getByRole('button', { name: 'Shield', exact: true }).click();
  await page.getByRole('button', { name: 'to define' }).click();
  // Two rounds from round 1: the shield still stands in round 2 and must be gone with the next
  // step, in round 3.
  await page.getByRole('spinbutton', { name: 'Rounds' }).fill('2');
  await page.getByRole('button', { name: 'Activation', exact: true }).click();
  await page.getByLabel('Show Effects Duration').check();
  await page.getByRole('button', { name: 'Shield – 2 rd', exact: true }).waitFor();
  await goBack(page);

  await sheet(page).getByText('Activated Effects Shield').waitFor();
  await bar.getByRole('button', { name: 'Next' }).click();
  await bar.getByText('Rd 2').waitFor();
  await sheet(page).getByText('Activated Effects Shield').waitFor();
  await bar.getByRole('button', { name: 'Next' }).click();
  await sheet(page).getByText('Activated Effects').waitFor({ state: 'detached' });
  await command(page, 'Combat');
  // Cancel must leave the fight as it is, which the count going on to round 4 proves.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await bar.getByRole('button', { name: 'Next' }).click();
  await bar.getByText('Rd 4').waitFor();
  await command(page, 'Combat');
  // This answer ends the fight and hides its bar. The exact name keeps it apart from "No Delay".
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await bar.waitFor({ state: 'hidden' });
});

it('offers what each power needs, and keeps the rounds of one that is corrected', async () => {
  // Replaces name, class and powers of Brom. He is no Barbarian 3 then, so opened would wait in
  // vain and the import is done here.
  const bard = { nom: 'Lyra', classe1: 2, classe1_niv: 8, charisme: 16, pouvoirs_du_perso_base: '5,10,3225,' };
  const { page } = await openEmptyApp();
  await importCharacter(page, { ...brom, ...bard });
  await page.locator('.disclose').click();
  await command(page, 'Combat');
  await page.getByRole('button', { name: 'No Delay' }).click();
  const bar = page.locator('[data-item=ttb_viewerCombat]');
  await bar.getByRole('button', { name: 'More' }).click();
  // The initiative differs between runs, so it is read now and compared at the end, when the
  // effects must not have changed it.
  const count = /Init -?\d+/.exec(await bar.innerText())?.[0] ?? '';

  await command(page, 'Effects');
  const variable = page.getByRole('spinbutton', { name: 'Variable', exact: true });
  await activate(page, 'False Life');
  // This 14 stays in the field on purpose. The next power must put its own value there, 3 for this
  // bard, instead of taking over what was typed.
  await variable.fill('14');
  await page.getByLabel('Type', { exact: true }).selectOption('Class Features');
  await page.getByRole('button', { name: 'to define' }).click();
  await page.getByRole('spinbutton', { name: 'Rounds' }).fill('600');
  await activate(page, 'Inspire Competence');
  await expect.poll(() => variable.inputValue()).toBe('3');

  await page.getByLabel('Show Effects Duration').check();
  const inspired = page.getByRole('button', { name: 'Inspire Competence – 600 rd', exact: true });
  // A tap on the active effect takes it up for correction. Only the variable is changed, so the
  // 600 rounds must still stand in its name afterwards.
  await inspired.click();
  await variable.fill('5');
  await page.getByRole('button', { name: 'Activation', exact: true }).click();
  await inspired.waitFor();
  await leave(page);
  await bar.getByText(count).waitFor();
});

it('takes damage, heals over night and has its uses back', async () => {
  const { page } = await opened();
  await command(page, 'Hit Points');
  await page.locator('[data-item=pougest_Deg] input').fill('12');
  await page.locator('[data-item=pougest_valdeg]').click();
  // 31 - 12 = 19, while the maximum stays.
  await expect.poll(() => page.getByLabel('Total').inputValue()).toBe('19/31');
  await leave(page);
  await sheet(page).getByText('hp 19/31').waitFor();

  await command(page, 'Daily uses');
  const rage = () => page.getByRole('spinbutton', { name: 'Rage' });
  // Read from the screen rather than fixed, so the test only relies on at least 3 rounds being
  // there.
  const rounds = Number(await rage().inputValue());
  await rage().fill(String(rounds - 3));
  await shown(page).getByRole('button', { name: 'Rest' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  // Without this wait the value could be read before a rest that was wrongly carried out shows its
  // effect.
  await idle(page);
  expect(await rage().inputValue()).toBe(String(rounds - 3));
  await leave(page);
  await command(page, 'Rest');
  await page.getByRole('button', { name: 'Yes' }).click();
  // A night gives back one hit point for each level: 19 + 3 = 22.
  await sheet(page).getByText('hp 22/31').waitFor();
  await command(page, 'Daily uses');
  await expect.poll(() => rage().inputValue()).toBe(String(rounds));
});

it('narrows the powers to the shortcuts that the player chose', async () => {
  const { page } = await opened();
  await page.locator('.tab-bar .button').last().click();
  await page.getByRole('button', { name: 'Shortcut' }).click();
  await page.getByLabel('Type', { exact: true }).selectOption('Conditions');
  // Marks Prone as a shortcut, the only one in this test.
  await page.locator('[data-item=rac_listPou] .item', { hasText: 'Prone' }).locator('.disclose').click();
  await goBack(page);
  await page.locator('.tab-bar .button').first().click();
  await command(page, 'Effects');
  await page.getByLabel('Type', { exact: true }).selectOption('Conditions');
  await page.getByLabel('Shortcuts').check();
  // No power is picked by name. With the list narrowed to the shortcuts, Prone is the one left and
  // gets activated.
  await page.getByRole('button', { name: 'Activation', exact: true }).click();
  await leave(page);
  await sheet(page).getByText('Conditions Prone').waitFor();
});
