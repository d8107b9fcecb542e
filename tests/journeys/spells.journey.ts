/*
 * Plays three spellcasters through the app: a druid who prepares spells, a sorcerer who learns
 * them and a wizard with a book. Every journey imports one character into an empty app, changes
 * its spells on the management screens, then goes back and reads the outcome on the sheet or in
 * the daily uses. The journeys share no state. Within one the order counts, since a spell can be
 * used up only after it was prepared or learnt.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { choose, importCharacter } from './player';
import { type OpenedApp, openEmptyApp } from './setup';
import { goBack } from './waiting';

const human = { race: 6, langues: '10,', pv_classes: 25, px: 10_000 };

/**
 * The journey's own fields are spread last and win over the common ones. Once the tab bar is
 * there, the helpers that tap its buttons can be called.
 */
async function opened(fields: Record<string, string | number>): Promise<OpenedApp> {
  const app = await openEmptyApp();
  await importCharacter(app.page, { ...human, ...fields });
  await app.page.locator('.disclose').click();
  await app.page.locator('.tab-bar').waitFor();
  return app;
}

const tab = (page: Page, place: 'first' | 'last') => page.locator('.tab-bar .button')[place]().click();
/**
 * The text is matched in part and without regard to case, so a name that also occurs in another
 * row would make a click ambiguous and fail.
 */
const rowOf = (list: Locator, name: string) => list.locator('.item', { hasText: name });

/**
 * Starts from the sheet, where the commands are, so callers first go to the first tab.
 */
async function openUses(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Commands' }).click();
  await page.getByRole('button', { name: 'Daily uses' }).click();
}

/** What the sheet says about the spells of a level. */
const spellsOn = (page: Page, level: string) =>
  page
    .locator('[data-item=html_sorts], [data-item=viewResume]')
    .locator('div', { hasText: `${level} ` })
    .last();

it('lets a druid prepare its spells and cast them', async () => {
  const { page } = await opened({ nom: 'Maelle', classe1: 3, classe1_niv: 3, sagesse: 14 });
  await choose(page, 'Spells');
  await page.getByRole('button', { name: 'Level 1, 3 to choose' }).click();
  const available = page.locator('[data-item=sortsGest1_sorts_dispo1]');
  await page.getByPlaceholder('Search').first().fill('flame');
  // The same spell is added twice. Of 3 to choose, 2 and then 1 are left, and waiting for each
  // number keeps the second tap from overtaking the first.
  for (const free of [2, 1]) {
    await rowOf(available, 'Produce Flame').getByRole('button', { name: 'Add' }).click();
    await page.getByRole('button', { name: `Level 1, ${free}` }).waitFor();
  }
  const description = page.locator('[data-item=sortsGest1_desc]');
  // The description must follow what was tapped last: empty for a heading, filled for the
  // available spells, and empty again for another level.
  for (const [tapped, told] of [
    [/^Spell List/, /^$/],
    [/^Available Spells/, /^Produce Flame/],
    [/^Level 2/, /^$/],
  ]) {
    await page.getByRole('button', { name: tapped }).click();
    await expect.poll(() => description.textContent(), { message: tapped.source }).toMatch(told);
  }
  await goBack(page);
  await tab(page, 'first');
  await spellsOn(page, '1st').getByText('produce flame').waitFor();
  await expect.poll(() => spellsOn(page, '1st').textContent()).toContain('(x2)');

  await openUses(page);
  await page.getByRole('button', { name: 'Spells', exact: true }).click();
  await page.getByLabel('Level').selectOption('1');
  // A double click counts as two taps and uses up both prepared castings, after which the sheet
  // strikes the spell through.
  await page.getByRole('button', { name: 'Less' }).click({ clickCount: 2 });
  await goBack(page);
  await spellsOn(page, '1st').locator('s').waitFor();
});

it('lets a sorcerer learn a spell, and cast it as often as its level allows', async () => {
  const { page } = await opened({ nom: 'Nyssa', classe1: 4, classe1_niv: 1, charisme: 16 });
  await choose(page, 'Character Management');
  await page.getByRole('button', { name: 'Spells', exact: true }).click();
  await page.getByLabel('Level').selectOption('1');
  await rowOf(page.locator('[data-item=gestPer_liSort1]'), 'Magic Missile')
    .getByRole('button', { name: 'Add' })
    .click();
  await page.getByRole('button', { name: 'Known Spells 1' }).waitFor();
  // Counting does not wait. It can be relied on here because the known spell was awaited just
  // before.
  expect(await page.getByRole('button', { name: 'Add, Magic Missile' }).count()).toBe(0);
  await page.getByLabel('Level').selectOption('3'); // Higher than it can cast
  await page.getByRole('button', { name: 'Add, Fireball' }).click();
  // The number is that of the selected level: Magic Missile, of level 1, is not in it, so Fireball
  // alone makes it 1.
  await page.getByRole('button', { name: 'Known Spells 1' }).click();
  await page.getByRole('button', { name: 'Remove, Fireball' }).click();
  // Without the exact match this would also accept "Known Spells 1" and pass before the removal
  // was done.
  await page.getByRole('button', { name: 'Known Spells', exact: true }).waitFor();
  await goBack(page);
  await tab(page, 'first');
  await spellsOn(page, '1st').getByText('[4]').waitFor();
  await openUses(page);
  await page.getByRole('button', { name: 'Less' }).click();
  await goBack(page);
  await spellsOn(page, '1st').getByText('[3]').waitFor();
});

it("keeps a wizard's book and what is prepared by school, and their uses by name", async () => {
  const [sleep, shield, magicMissile, burningHands] = ['Sleep', 'Shield', 'Magic Missile', 'Burning Hands'];
  const grimoire1 = '1130,1043,1138,1136,'; // The four, in that order
  const { page } = await opened({ nom: 'Ezra', classe1: 6, classe1_niv: 2, intelligence: 20, grimoire1 });
  // Takes headings and spells together in the order of the page, so one comparison checks both the
  // grouping and the sorting.
  const listed = async (itemId: string) =>
    (await page.locator(`[data-item=${itemId}] :is(.group, .item)`).allInnerTexts()).map((text) => text.trim());
  const bySchool = ['Abjuration', shield, 'Enchantment', sleep, 'Evocation', burningHands, magicMissile];
  await choose(page, 'Spells');
  // Added in an order that is neither by school nor by name, so the lists below can only come out
  // right by being sorted.
  for (const name of [magicMissile, sleep, burningHands, shield]) {
    await page.getByRole('button', { name: `Add, ${name}` }).click();
  }
  await page.getByRole('button', { name: 'Spell List 4' }).click();
  await expect.poll(() => listed('sortsGest1_sorts_connus1')).toEqual(bySchool);
  await page.getByRole('button', { name: 'Spellbook', exact: true }).click();
  await page.getByRole('button', { name: 'Spellbook 4' }).click();
  await expect.poll(() => listed('sortsGest1_sorts_connus2')).toEqual(bySchool);
  await goBack(page);
  await tab(page, 'first');
  await openUses(page);
  await expect
    .poll(() => page.locator('[data-item=spellName]').allInnerTexts())
    .toEqual([burningHands, magicMissile, shield, sleep]);
});
