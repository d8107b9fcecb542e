/*
 * Walks the screens on which a new character is made, as a player would, and judges the outcome by
 * what the pages show and by the names that `characters` reads afterwards. `step` and `field` find
 * a screen and an item on it, `go` moves along a row of screens, and `goBackFrom` takes the way
 * back on which a question must be answered. Each test opens its own app, so no draft passes from
 * one to another. Within a test the order of screens matters, since a choice on one decides which
 * screen comes next.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { characters } from './player';
import { openApp, openEmptyApp } from './setup';
import { goBack, idle } from './waiting';

/**
 * A locator looks the element up anew at each use, so a test can hold one for a screen that is not
 * there yet.
 */
const step = (page: Page, name: string): Locator => page.locator(`[data-screen=${name}]`);
const field = (screen: Locator, itemId: string): Locator => screen.locator(`[data-item=${itemId}]`);
/**
 * Picks by the label the player reads, so the words must be those of the language the app is in.
 */
const choose = (screen: Locator, itemId: string, label: string) =>
  field(screen, itemId).locator('select').selectOption({ label });

/** Goes from one screen to another one, by a button of the bar below. */
async function go(page: Page, button: 'Next' | 'Previous', ...screens: string[]): Promise<void> {
  // `place` counts from 0 in the shortened list, so `screens[place]` is the screen before `name`.
  // With 'crea1', 'crea15', 'crea2', the first round has place 0 and name 'crea15', and presses
  // the button on 'crea1'.
  for (const [place, name] of screens.slice(1).entries()) {
    // The button is sought within the screen being left, so that the press cannot land on the bar
    // of another one.
    await step(page, screens[place]).getByRole('button', { name: button }).click();
    await step(page, name).waitFor();
  }
  await idle(page);
}

/** "Previous", where that loses something. */
async function goBackFrom(page: Page, name: string, before: string): Promise<void> {
  await step(page, name).getByRole('button', { name: 'Previous' }).click();
  // If no question is asked, this press waits until it times out, so the step also proves that the
  // app asks.
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await step(page, before).waitFor();
}

/** Takes the first things that a list offers, until none is left to take. */
async function takeAll(screen: Locator, counter: string): Promise<void> {
  const left = field(screen, counter).locator('.badge');
  // The badge counts what may still be taken and is empty when that is nothing. Each round presses
  // the "Add" one place further down than the last, so an entry that stays in the list is not
  // pressed twice. A list that ends too early fails at the click.
  for (let place = 0; (await left.textContent()) !== ''; place++) {
    await screen
      .getByRole('button', { name: /^Add, / })
      .nth(place)
      .click();
  }
}

async function takeFeats(page: Page): Promise<void> {
  const feats = step(page, 'leveling6');
  // Ticked before anything is taken, so that the places `takeAll` counts belong to the list as
  // this box leaves it.
  await feats.getByLabel('Check Requirements').check();
  await takeAll(feats, 'Lev6_nbDons');
}

async function startCharacter(): Promise<Page> {
  const { page } = await openEmptyApp();
  await page.getByRole('button', { name: 'New character' }).click();
  await step(page, 'crea1').waitFor();
  return page;
}

// No name, race or class is picked here. 'Jaime' and 'Barbarian 1' at the end are therefore what
// the app itself proposed.
it('makes a character of what is offered first', async () => {
  const page = await startCharacter();
  await go(page, 'Next', 'crea1', 'crea15', 'crea2', 'crea3', 'crea4', 'crea5', 'leveling4', 'leveling5');
  // The badge on this screen has to be emptied before the way leads on to 'leveling6'.
  await takeAll(step(page, 'leveling5'), 'Lev5_nbPC');
  await go(page, 'Next', 'leveling5', 'leveling6');
  await takeFeats(page);
  await go(page, 'Next', 'leveling6', 'persoscontainer');
  await expect.poll(() => characters(page)).toEqual(['Jaime']);
  await page.getByText('Barbarian 1').waitFor();
});

it('asks for every choice, and keeps nothing of what the player chose before going back', async () => {
  const page = await startCharacter();
  const [race, options, scores] = ['crea1', 'crea15', 'crea2'].map((name) => step(page, name));
  const [identity, traits, traitOptions, classes] = ['crea3', 'crea4', 'crea45', 'crea5'].map((name) =>
    step(page, name),
  );

  await go(page, 'Next', 'crea1', 'crea15');
  // A choice that belongs to the first race. It is made so that there is something to lose on
  // going back.
  await choose(options, 'crea15_adaptabilite', 'Bluff');
  await go(page, 'Next', 'crea15', 'crea2');
  // "Previous" on 'crea2' leads to 'crea1' and passes over 'crea15'.
  await goBackFrom(page, 'crea2', 'crea1');
  await choose(race, 'slc_race', 'Elf');
  await field(race, 'traits_raciaux').locator('[data-id="108"]').getByRole('button', { name: 'Add' }).click();
  // With the Elf, 'crea2' follows at once: 'crea15', which came between them for the first race,
  // is left out.
  await go(page, 'Next', 'crea1', 'crea2');
  // The field of the first race must be gone as well, or its choice would still count for the Elf.
  await expect.poll(() => field(scores, 'crea2_plus2').first().isVisible()).toBe(false);

  await scores.getByLabel('Purchase', { exact: true }).check();
  await scores.getByRole('button', { name: 'OK' }).click();
  const intelligence = field(scores, 'crea2_spiInt');
  // Four presses, for the scores 10, 11, 12 and 13, take the value to the 14 that is read back
  // further down.
  for (let score = 10; score < 14; score++) await intelligence.getByRole('button', { name: 'More' }).click();
  const pointsLeft = field(scores, 'crea2_txtDic').locator('input');
  await expect.poll(() => pointsLeft.inputValue()).toBe('15');

  await go(page, 'Next', 'crea2', 'crea3');
  const spoken = field(identity, 'crea3_languesP').locator('textarea');
  // Picking a language does not add it yet; the button does. `Add` is matched exactly, so longer
  // names that contain the word are not hit.
  const learn = async (language: string) => {
    await choose(identity, 'crea3_spiLan', language);
    await identity.getByRole('button', { name: 'Add', exact: true }).click();
  };
  // Learned only to be lost: going back from 'crea3' must drop Draconic, yet keep the scores
  // bought on 'crea2', with 15 points left and a 14.
  await learn('Draconic');
  await goBackFrom(page, 'crea3', 'crea2');
  await expect.poll(() => pointsLeft.inputValue()).toBe('15');
  await expect.poll(() => intelligence.locator('input').inputValue()).toBe('14');
  await go(page, 'Next', 'crea2', 'crea3');
  await expect.poll(() => spoken.inputValue()).toBe('Common, Elven');

  // Pressed directly and not through `go`, which would wait for 'crea4' while the app still holds
  // the player here with a message.
  await identity.getByRole('button', { name: 'Next' }).click();
  await page.getByText('You still have language(s) to pick').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  for (const language of ['Aklo', 'Sylvan', 'Celestial']) await learn(language);
  // A name with tags in it must come back letter for letter, in this field and later in the list
  // of characters.
  await field(identity, 'crea3_nom').locator('input').fill('Ann <b>Reed</b>');
  await go(page, 'Next', 'crea3', 'crea4');
  // `go` answers no question, so this passes only if going back from 'crea4' loses nothing and
  // asks nothing.
  await go(page, 'Previous', 'crea4', 'crea3');
  // The languages were added as Aklo, Sylvan, Celestial. They are shown in alphabetical order,
  // mixed with the two that the race brings.
  await expect.poll(() => spoken.inputValue()).toBe('Aklo, Celestial, Common, Elven, Sylvan');
  await expect.poll(() => field(identity, 'crea3_nom').locator('input').inputValue()).toBe('Ann <b>Reed</b>');

  await go(page, 'Next', 'crea3', 'crea4');
  await choose(traits, 'crea4_typTrait', 'Magic');
  // This trait needs a choice of its own, so 'crea45' comes next. In the first test, without it,
  // 'crea5' followed 'crea4' directly.
  await field(traits, 'crea4_traits_dispo').locator('[data-id="4270"]').getByRole('button', { name: 'Add' }).click();
  await go(page, 'Next', 'crea4', 'crea45');
  await choose(traitOptions, 'crea45_magicalKnack', 'Sorcerer');
  await go(page, 'Next', 'crea45', 'crea5');

  await choose(classes, 'crea5_classe', 'Paladin');
  await classes.getByLabel('Creation Beyond 1st Level').check();
  await choose(classes, 'crea5_levelPlus', '3');
  await go(page, 'Next', 'crea5', 'leveling4');
  await go(page, 'Previous', 'leveling4', 'crea5');
  // Read after going forward and back, so it shows the gold for level 3 as the app kept it.
  await expect.poll(() => field(classes, 'crea5_spiGold').locator('input').inputValue()).toBe('3000');
  await go(page, 'Next', 'crea5', 'leveling4', 'leveling5');
  await takeAll(step(page, 'leveling5'), 'Lev5_nbPC');
  await go(page, 'Next', 'leveling5', 'leveling6');
  await takeFeats(page);
  // A question comes between this screen and the next, so the press is made by hand. "No" ends the
  // levelling, and the character stands in the list as 'Paladin 1' although level 3 was chosen.
  await step(page, 'leveling6').getByRole('button', { name: 'Next' }).click();
  await page.getByText('Do you want to continue leveling up?').waitFor();
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await expect.poll(() => characters(page)).toEqual(['Ann <b>Reed</b>']);
  await page.getByText('Paladin 1').waitFor();
});

it('offers a spell whose French name begins with an accent under its plain letter', async () => {
  const { page } = await openApp();
  await page.getByRole('button', { name: 'Français' }).click();
  await page.getByRole('button', { name: 'Nouveau personnage' }).click();
  // Does not wait for the screen that follows. The next press does so itself, because it looks for
  // its button on a named screen.
  const next = (name: string) => step(page, name).getByRole('button', { name: 'Suivant' }).click();
  for (const name of ['crea1', 'crea15', 'crea2', 'crea3']) await next(name);
  const [traits, options] = [step(page, 'crea4'), step(page, 'crea45')];
  await choose(traits, 'crea4_typTrait', 'Magie');
  await field(traits, 'crea4_traits_dispo')
    .locator('[data-id="4271"]')
    .getByRole('button', { name: 'Ajouter' })
    .click();
  await next('crea4');
  // É is to be found under E, and the ligature Œ under O.
  for (const [letter, spell] of [
    ['E', 'Éclair'],
    ['O', 'Œil du mage'],
  ]) {
    await choose(options, 'crea45_let2', letter);
    const offered = field(options, 'crea45_magicalLineagesort').locator('option');
    // Polled, because the list of spells is filled anew after the letter was chosen.
    await expect.poll(() => offered.allTextContents()).toContain(spell);
  }
});

it('asks before a character that was begun is thrown away, and not before anything was chosen', async () => {
  const page = await startCharacter();
  const home = page.locator('[data-screen=persoscontainer]');
  const begin = () => home.getByRole('button', { name: 'New character' }).click();
  const [race, scores] = ['crea1', 'crea2'].map((name) => step(page, name));
  // Nothing has been chosen yet, so "Cancel" must lead home without a question. The same is tried
  // with the back button; if a question came up, `begin` would not reach its button on the home
  // screen.
  await race.getByRole('button', { name: 'Cancel' }).click();
  await begin();
  await goBack(page);
  await begin();
  await choose(race, 'slc_race', 'Elf');
  // Each way of leaving stands beside the screen that must still be there after the answer "No".
  const leaving: [() => Promise<void>, Locator][] = [
    [() => goBack(page), race],
    [() => race.getByRole('button', { name: 'Cancel' }).click(), race],
    [() => scores.getByRole('button', { name: 'Cancel' }).click(), scores],
  ];
  for (const [leave, stays] of leaving) {
    // The last way starts from the second screen, so the draft, which survived two refusals, is
    // first taken there.
    if (stays === scores) await go(page, 'Next', 'crea1', 'crea2');
    await leave();
    await page.getByRole('button', { name: 'No', exact: true }).click();
    await stays.getByRole('button', { name: 'Next' }).waitFor();
  }
  await scores.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  // After "Yes" the empty list shows that nothing of the draft was stored.
  await home.getByText('No characters found.').waitFor();
});
