/*
 * Plays through what a character does with allies: an animal companion, summoned creatures and an
 * eidolon. Each test starts from an empty app and imports a small character, opens it, works on
 * the ally's own tab, and then reads the result beside the main sheet. Buttons are often named
 * with their counters, as in 'Skills (1/5)', so finding the button already checks the count. Ally
 * slots are numbered: the creatures called use the low ones, the companion 12 and the eidolon 14.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { codeOf, command, importCharacter, importCode, item, leave } from './player';
import { type OpenedApp, openEmptyApp } from './setup';
import { goBack, idle, restart } from './waiting';

const druid = { nom: 'Lyra', race: 6, classe1: 3, classe1_niv: 5, pv_classes: 30, pouvoirs_du_perso_base: '3241,' };
const summoner = {
  nom: 'Ash',
  race: 6,
  classe1: 14,
  classe1_niv: 9,
  pv_classes: 40,
  pouvoirs_du_perso_base: '48,5234,',
};
const fighter = { nom: 'Brom', race: 7, classe1: 5, classe1_niv: 3, pv_classes: 25 };

/**
 * The app starts empty, so the imported character has the only entry and '.disclose' finds just
 * one element to tap.
 */
async function opened(who: Record<string, string | number>): Promise<OpenedApp> {
  const app = await openEmptyApp();
  await importCharacter(app.page, who);
  await app.page.locator('.disclose').click();
  return app;
}

/**
 * The exact option matters for plain strings only; Playwright ignores it for a pattern such as
 * /^Feats/, which therefore matches whatever count follows.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first().click();
const tab = (page: Page, place: number) => page.locator('.tab-bar .button').nth(place).click();
const more = (page: Page, itemId: string) => item(page, itemId).first().getByRole('button', { name: 'More' }).click();
const add = (page: Page, list: string, name: string) =>
  item(page, list).locator('.item', { hasText: name }).first().locator('.disclose').click();

/**
 * Takes the first result, so the typed text must be narrow enough to bring the wanted entry to the
 * top.
 */
async function search(page: Page, opener: string, typed: string): Promise<void> {
  await button(page, opener);
  await page.locator('dialog').getByRole('searchbox').fill(typed);
  await page.locator('dialog .item').first().click();
}

/** The page of a slot beside the sheet. */
async function beside(page: Page, slot: number): Promise<string> {
  await tab(page, 0);
  await idle(page);
  const ally = item(page, `viewMonstre${slot}`);
  await ally.waitFor();
  // innerText reads once and does not retry, so the page has to settle before it; otherwise the
  // old state of the ally could be returned.
  await idle(page);
  return ally.innerText();
}

it('gives a druid the companion that she lacks, and what she teaches it', async () => {
  const { page } = await opened(druid);
  // The tag in the name must survive as plain text. If it were taken for markup, innerText would
  // lose it and the checks below would fail.
  await page.getByLabel('Name').fill('Fang <b>');
  await search(page, 'Search', 'wolf');
  await more(page, 'compAni_force');
  await button(page, /^Feats/);
  await page.getByRole('searchbox').fill('toughn');
  await add(page, 'compAni_donsli1', 'Toughness');
  await button(page, /^Tricks/);
  await add(page, 'compAni_toursli1', 'Attack');
  await button(page, /^Skills/);
  await more(page, 'compAni_compSpi');
  await button(page, 'Skills (1/5)');
  await button(page, 'Validate');
  const told = ['Fang <b> - Animal Companion', 'Wolf', 'Feats Toughness', 'Tricks Attack', 'Acrobatics'];
  // innerText puts line breaks and tabs between the parts of the layout. Joining them with single
  // spaces lets 'Feats Toughness' match across such a break.
  const pageOfWolf = (await beside(page, 12)).replaceAll(/\s+/g, ' ');
  for (const text of told) expect(pageOfWolf).toContain(text);

  // After a restart the companion can only come from what was stored, so this part checks that the
  // edits above were saved.
  await restart(page);
  await page.locator('.disclose').click();
  expect(await beside(page, 12)).toContain('Fang <b>');
  await tab(page, 4);
  await button(page, 'Animal Companion');
  await expect.poll(() => page.getByLabel('Name').inputValue()).toBe('Fang <b>');
  for (const section of ['Abilities (1/1)', 'Feats (1/3)', 'Tricks (0/2)', 'Skills (1/5)']) await button(page, section);
  await goBack(page);

  expect(await beside(page, 12)).toContain('Encumbrance');
  await tab(page, 4);
  await button(page, 'Options');
  await page.getByLabel('Non-Encumbrance').check();
  await goBack(page);
  expect(await beside(page, 12)).not.toContain('Encumbrance');
});

it('follows a dead companion with another of its kind', async () => {
  const { page } = await opened(druid);
  await search(page, 'Search', 'wolf');
  await button(page, 'Validate');
  expect(await beside(page, 12)).toContain('32/32');
  await command(page, 'Hit Points');
  await page.getByLabel('Target').selectOption('Animal Companion');
  await item(page, 'pougest_Deg').locator('input').fill('60');
  await item(page, 'pougest_valdeg').click();
  await leave(page);
  expect(await beside(page, 12)).toContain('-28/32');
  // The damage of 60 takes the wolf from 32 to -28. The refusal has to come first: it must leave
  // the dead wolf as it is, while the consent replaces it with one at full hit points and ends the
  // case.
  for (const [answer, hitPoints] of [
    ['No', '-28/32'],
    ['Yes', '32/32'],
  ]) {
    await tab(page, 4);
    await button(page, 'Animal Companion');
    await button(page, 'Validate');
    await button(page, answer);
    expect(await beside(page, 12)).toContain(hitPoints);
  }
});

it('calls creatures with a search and a tap, and asks before one is replaced', async () => {
  const { page } = await opened(fighter);
  await tab(page, 3);
  const allies = () => item(page, 'allies_listAllies').locator('.ally').allInnerTexts();
  await search(page, 'Search for a creature', 'eagle');
  await search(page, 'Search for a creature', 'lion');
  await page.getByText('2. Lion').waitFor();
  await page.getByLabel('Summon list').selectOption('Nature Ally II');
  await page.getByLabel('List', { exact: true }).selectOption('Squid');
  // The lion's slot is still the chosen one, so adding a squid would replace it and the app asks
  // first. After 'No' the list must be unchanged; after 'Yes' the squid stands in slot 2.
  await button(page, 'Add');
  await button(page, 'No');
  await expect.poll(async () => (await allies()).slice(0, 3)).toEqual(['1. Eagle', '2. Lion', '3. Empty']);
  await button(page, 'Add');
  await button(page, 'Yes');
  await page.getByText('2. Squid').waitFor();

  await button(page, 'Templates');
  await page.getByLabel('giant').check();
  await button(page, 'Personalization');
  await page.getByLabel('HP definition').check();
  await page.getByLabel(/^HD: /).fill('50');
  await button(page, 'Identification');
  // This control in the list moves the squid up, from slot 2 to slot 1, and the eagle down. That
  // is why the sheet is read at slot 1 next.
  await item(page, 'allies_listAllies').locator('.item', { hasText: 'Squid' }).locator('.disclose').click();
  await page.getByText('1. Squid').waitFor();
  const squid = await beside(page, 1);
  expect(squid).toMatch(/Large animal/);
  expect(squid).toContain('50/50');

  await tab(page, 3);
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await button(page, 'Yes');
  // Deleting empties the slot and moves nobody up: the eagle stays in slot 2.
  await expect.poll(async () => (await allies()).slice(0, 2)).toEqual(['1. Empty', '2. Eagle']);
});

it('names what an ally carries before it goes', async () => {
  const { page } = await openEmptyApp();
  // The second number of the possession is its amount, which the questions below must show as 500
  // gp.
  const [wolverine, goldPieces] = [83, '1_500_-1/_-1/,'];
  await importCode(page, codeOf(fighter, { allie1: wolverine, allie1_possessions: goldPieces, allie2: wolverine }));
  await page.locator('.disclose').click();
  await tab(page, 3);
  // Answers 'No' after reading, so that the ally and its gold are still there for the next
  // question.
  const question = async (name: string) => {
    await button(page, name);
    const text = await page.locator('dialog').innerText();
    await button(page, 'No');
    return text;
  };
  for (const name of ['Delete', 'Standard ally', 'Delete all allies']) expect(await question(name)).toContain('500 gp');
  // The second wolverine carries nothing, so its question must not speak of a loss.
  await page.getByText('2. Wolverine').click();
  expect(await question('Delete')).not.toContain('lost');
});

it('lets an eidolon grow, within its points', async () => {
  const { page } = await opened(summoner);
  await tab(page, 4);
  await button(page, 'Eidolon');
  await button(page, 'Evolutions (0/13)');
  await page.getByRole('checkbox', { name: 'Bite', exact: true }).check();
  await page.getByRole('checkbox', { name: 'Large', exact: true }).check();
  await page.getByRole('checkbox', { name: 'Tail', exact: true }).check();
  await page.getByRole('checkbox', { name: 'Tail Slap', exact: true }).check();
  // Tail Slap depends on Tail, so taking Tail away must also clear it. Bite and Large remain, and
  // together they use the 5 points that the button shows next.
  await page.getByRole('checkbox', { name: 'Tail', exact: true }).uncheck();
  await expect.poll(() => page.getByRole('checkbox', { name: 'Tail Slap', exact: true }).isChecked()).toBe(false);
  await button(page, 'Evolutions (5/13)');
  await page.getByLabel('Evolutions of the summoner').check();
  // While the summoner's own evolutions are shown, the feats of the eidolon cannot be opened.
  await expect.poll(() => page.getByRole('button', { name: /^Feats/ }).isDisabled()).toBe(true);
  await page.getByLabel('Evolutions of the summoner').uncheck();
  await button(page, 'Character');
  const eidolon = await beside(page, 14);
  expect(eidolon).toMatch(/Large outsider/);
  expect(eidolon).toMatch(/claws.* and bite/);
});
