/*
 * Checks the code that carries a character between devices: sent as a mail file and read back,
 * refused when damaged, and harmless when names hold markup. Every test uses an empty app, so the
 * list of characters shows exactly what the import has added.
 */
import { readFile } from 'node:fs/promises';
import { expect, it } from 'vitest';
import { characters, codeOf, command, importCharacter, importCode, manage } from './player';
import { openEmptyApp } from './setup';

it('takes a character from one device to another', async () => {
  const sender = await openEmptyApp();
  await importCharacter(sender.page, { nom: 'Élodie', campagne: 'Été', force: 14 });
  // Not awaited yet: the listener must exist before the tap, or the download could go by
  // unnoticed.
  const download = sender.page.waitForEvent('download');
  await manage(sender.page, 'Élodie', 'Send the character', 'Yes');
  expect((await download).suggestedFilename()).toBe('Tavrel Character Code - Élodie.eml');
  await sender.page.getByText('Open it to send it.').waitFor();
  // A blank line ends the mail headers; the rest is the code in base64.
  const [, body] = (await readFile(await (await download).path(), 'utf8')).split('\r\n\r\n');
  const code = Buffer.from(body, 'base64').toString();

  const receiver = await openEmptyApp();
  // Wraps the code in lines of 76 with spaces around it, as mail may do, and the import must cope.
  await importCode(receiver.page, ` ${code.match(/.{1,76}/g)?.join('\n')}\n`);
  await receiver.page.getByRole('button', { name: 'Élodie Barbarian 1', exact: true }).waitFor();
  await expect.poll(() => receiver.page.locator('.group').textContent()).toBe('Été');
});

it('refuses a code that is cut short or none at all, and changes nothing', async () => {
  const { page } = await openEmptyApp();
  // The second code is a valid one without its last 16 characters.
  for (const code of ['Lyra', codeOf({ nom: 'Lyra', force: 14 }).slice(0, -16)]) {
    await importCode(page, code);
    await page.getByText('The character could not be uploaded. Please check your code.').waitFor();
    await page.getByRole('button', { name: 'OK' }).click();
  }
  await expect.poll(() => characters(page)).toEqual([]);
});

it('shows markup in a name as text', async () => {
  const { page } = await openEmptyApp();
  const nom = '<img src=x onerror=alert(1)>';
  await importCode(page, codeOf({ nom, campagne: nom }, { familier: 422, familier_nom: nom }));
  await expect.poll(() => characters(page)).toEqual([nom]);
  await expect.poll(() => page.locator('.group').textContent()).toBe(nom);
  await page.locator('.disclose').click();
  await page.getByRole('heading', { name: nom, level: 1 }).waitFor();
  await command(page, 'Effects');
  const targets = page.getByLabel('Target').locator('option');
  // Parsed markup would leave no text here, so equality proves that the name was escaped.
  await expect.poll(() => targets.allTextContents()).toEqual([nom, `Familiar - ${nom}`]);
});
