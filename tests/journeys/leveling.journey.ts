/*
 * Takes imported characters through their next level in a browser, one screen after the other, and
 * checks the result on the sheet. Each test opens its own empty app, and levelUp imports a
 * character and leaves it at the first step. From there the tests alternate between tapping Next
 * and waiting for the heading of the step that should follow, so a step that is missing or out of
 * order ends in a timeout. Which steps come depends on the class, the level and the fields given
 * to the import.
 */
import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { importCharacter } from './player';
import { openEmptyApp } from './setup';
import { isInSight } from './sight';
import { goBack } from './waiting';

const sheetOf = (page: Page) => page.locator('[data-screen=persoviewer]');
const next = (page: Page) => page.getByRole('button', { name: 'Next', exact: true }).click();
/**
 * The exact name matters: "Class" would otherwise also be met by "Class Options" and "Favored
 * Class Option".
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).waitFor();
/**
 * What is still to be spent, as text. The badge is empty once nothing is left, and the loops below
 * end on that rather than on "0".
 */
const left = (page: Page, itemId: string) => page.locator(`[data-item=${itemId}] .badge`).textContent();

/** Opens a character and starts its next level. */
async function levelUp(page: Page, fields: Record<string, string | number>): Promise<void> {
  // The given fields are spread after these and win over them: the paladin below replaces the
  // intelligence of 12 with 14. The px of each test must suffice for a further level.
  const common = { nom: 'Lyra', race: 6, intelligence: 12, intelligence_comp_dernier_niv: 12, pv_choix: 2 };
  await importCharacter(page, { ...common, ...fields });
  await page.locator('.disclose').first().click();
  await page.getByRole('button', { name: 'More' }).last().click();
  await page.getByText('Level Up').click();
}

it('a level with the defaults takes a tap a step, and stands in the sheet', async () => {
  const { page } = await openEmptyApp();
  await levelUp(page, { classe1: 1, classe1_niv: 3, classe_pred1: 1, px: 9000, perception_DM: 3, survie_DM: 3 });
  await heading(page, 'Abilities');
  await next(page);
  await heading(page, 'Class');
  // The class of the character has to be chosen beforehand, with its present level in brackets, so
  // that Next alone is enough here.
  await expect.poll(() => page.getByLabel('Barbarian (3)').isChecked()).toBe(true);
  await next(page);
  // A rage power.
  await heading(page, 'Class Options');
  await next(page);
  await heading(page, 'Favored Class Option');
  await next(page);
  await heading(page, 'Skills');
  await expect.poll(() => left(page, 'Lev5_nbPC')).toBe('5');
  await page.getByRole('button', { name: '+1', exact: true }).press('Enter');
  // It dims itself. A further Enter must not lead back a step.
  await expect.poll(() => page.locator(':focus').textContent()).toMatch(/^SP/);
  await page.getByRole('button', { name: 'Skills', exact: true }).click();
  // Add is looked for within the row of the skill, since every row offered has a button of that
  // name.
  for (const skill of ['Climb', 'Ride', 'Swim']) {
    await page
      .locator('[data-item=Lev5_compLis1] .item', { hasText: skill })
      .getByRole('button', { name: 'Add' })
      .click();
  }
  await next(page);
  // No Feats step comes at this level: after Skills the sheet itself must appear.
  await sheetOf(page).waitFor();
  await page.getByRole('button', { name: 'Summary' }).click();
  await page.getByText('Barbarian 4').first().waitFor();
});

it('a caster chooses spells, an option, languages and a feat, and can go back', async () => {
  const { page } = await openEmptyApp();
  const spells = { lignage: 66, grimoire1: '1136,1098,' };
  await levelUp(page, { classe1: 4, classe1_niv: 4, classe_pred1: 4, charisme: 16, px: 15000, ...spells });
  await next(page);
  await heading(page, 'Favored Class Option');
  await page.getByLabel('Miscellaneous', { exact: true }).check();
  await next(page);

  await heading(page, 'Spells - Sorcerer');
  // Next is tapped with spells still to learn on purpose. The step must refuse, and after OK it
  // must still be there to learn them.
  await next(page);
  await page.getByText('Your character still has spells to learn').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  // Takes whichever spell heads the list at that moment. The locator is evaluated anew at each
  // call, so it also follows the change of spell level between the calls.
  const learn = () =>
    page.locator('[data-item=lev45_sorts_dispo]').getByRole('button', { name: 'Add' }).first().click();
  await learn();
  await page.locator('[data-item=lev45_nivBut1]').click();
  await learn();
  await learn();
  // The counter vanishes when all spells are learned. Going on earlier would meet the refusal from
  // above again.
  await expect.poll(() => page.locator('[data-item=lev45_left]').isHidden()).toBe(true);
  await next(page);

  await heading(page, 'Skills');
  await page.getByRole('button', { name: 'Skills', exact: true }).click();
  const skills = page.locator('[data-item=Lev5_compLis1]');
  const linguistics = skills.locator('.item', { hasText: 'Linguistics' }).getByRole('button', { name: 'Add' });
  // The name of this button goes on after the skill, hence the pattern. It opens the details,
  // where the points invested can be read, while Add in the same row spends a point.
  await skills.getByRole('button', { name: /^Linguistics/ }).click();
  await linguistics.click();
  await page.getByText('Skill Points Invested : 1').waitFor();
  // A look into a family and back must leave the list usable, as the loop after it goes on adding
  // from the same list.
  await skills.getByRole('button', { name: 'Open, Craft' }).click();
  await page.getByRole('button', { name: 'Add, Craft (alchemy)' }).waitFor();
  await page.locator('[data-item=Lev5_famille]').click();
  // All remaining points go into Linguistics, because its ranks are what brings up the step for
  // languages. The badge is read again before each tap, so the number of points need not be known.
  while ((await left(page, 'Lev5_nbPC')) !== '') await linguistics.click();
  await next(page);

  await heading(page, 'Languages Learned');
  // Going back and forth again must keep the spent points: Next is tapped at once, without
  // spending any anew.
  await goBack(page);
  await heading(page, 'Skills');
  await next(page);
  while ((await left(page, 'lev55_nbLangues')) !== '') {
    // The number still left makes each name different: with two left, "Cant 2" is followed by
    // "Cant 1".
    await page.getByLabel('Other').fill(`Cant ${await left(page, 'lev55_nbLangues')}`);
    await page.getByRole('button', { name: 'Add' }).click();
  }
  await next(page);

  await heading(page, 'Feats');
  // The second round shows that a family can be opened again after it was left.
  for (let times = 0; times < 2; times++) {
    await page.getByRole('button', { name: 'Open, Alignment Channel' }).click();
    await page.getByRole('button', { name: 'Add, Alignment Channel [Good]' }).waitFor();
    await page.locator('[data-item=Lev6_famille]').click();
  }
  await page.getByLabel('Check Requirements').check();
  await page
    .locator('[data-item=Lev6_donLis1] .item', { hasText: 'Alertness' })
    .getByRole('button', { name: 'Add' })
    .click();
  await page.getByRole('button', { name: 'Alertness Chosen', exact: true }).waitFor();
  await next(page);
  await sheetOf(page).waitFor();
  await page.getByRole('button', { name: 'Summary' }).click();
  await page.getByText('Alertness').first().waitFor();
});

it('several levels follow each other, and a cancelled one leaves those before', async () => {
  const { page } = await openEmptyApp();
  const skills = { perception_DM: 1, survie_DM: 1, natation_DM: 1, escalade_DM: 1 };
  // These px reach for two levels, not one. That is why the question whether to continue comes
  // after the first of them.
  await levelUp(page, {
    classe1: 8,
    classe1_niv: 1,
    px: 5000,
    ...skills,
    intelligence: 14,
    intelligence_comp_dernier_niv: 14,
  });
  // Without a classe_pred1 no favored class option comes in between, so the next screen is already
  // that of the skills.
  await next(page);
  await page.getByRole('button', { name: '+1', exact: true }).click();
  await next(page);
  await page.getByText('Do you want to continue leveling up?').waitFor();
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByLabel('Paladin (2)').waitFor();
  // The second level is dropped here, after the first was completed. The sheet must therefore show
  // Paladin 2, neither 1 nor 3.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await sheetOf(page).waitFor();
  await expect.poll(() => page.locator('[data-screen=persoviewer] .tab-bar .badge').last().textContent()).toBe('1');
  await page.getByRole('button', { name: 'Summary' }).click();
  await page.getByText('Paladin 2').first().waitFor();
});

it('a further talent shows what is chosen with it, and is not passed over', async () => {
  const { page } = await openEmptyApp();
  await levelUp(page, { classe1: 11, classe1_niv: 6, classe_pred1: 11, bonspe_pred1: '5', px: 35_000 });
  await next(page);
  await page.getByLabel('Miscellaneous', { exact: true }).check();
  const talent = page.getByRole('button', { name: 'Combat Trick' });
  const feat = page.locator('[data-item=Lev4_donLis2]').getByRole('button', { name: 'Agile Maneuvers' });
  await talent.click();
  // Being in the page is not enough: the feats open along with the talent, and the player must see
  // them without scrolling.
  await expect.poll(() => isInSight(feat)).toBe(true);
  // The talent is chosen but its feat is not, so this Next has to be refused.
  await next(page);
  await page.locator('dialog').getByText('Select your extra ability').waitFor();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // It leads back to the talents, and there to the feats again.
  await talent.click();
  await feat.waitFor({ state: 'detached' });
  // A tap on the chosen talent takes it back together with its feats, as the wait before this
  // shows. This further tap brings them up again, now to choose one.
  await talent.click();
  await feat.click();
  await next(page);
  await heading(page, 'Skills');
});

it('a magus who blends one spell after all starts at the highest level again', async () => {
  const { page } = await openEmptyApp();
  await levelUp(page, { classe1: 19, classe1_niv: 5, px: 23_000 });
  await next(page);
  await page.getByLabel('Magus Arcana').selectOption('Spell Blending');
  const level = page.locator('[data-item=lev3_addSortMaLev1] select');
  // Two blended spells have to stay below the highest level, so the choice starts at 1. A single
  // one may be of the highest, and the level must return to 2 instead of staying at 1.
  await page.getByRole('group', { name: 'Spells' }).getByLabel('2 spells').check();
  await expect.poll(() => level.inputValue()).toBe('1');
  await page.getByLabel('1 spell').check();
  await expect.poll(() => level.inputValue()).toBe('2');
});
