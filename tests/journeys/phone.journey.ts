/*
 * Calls the mail and picture services of the platform directly, on a page that offers them as a
 * global. The callbacks given to evaluate run in the browser, so what they need is handed over as
 * an argument and their results come back as plain values.
 */
import { readFile } from 'node:fs/promises';
import { expect, it } from 'vitest';
import { openApp, openOnOwnPhone } from './setup';

const path = 'tests/journeys/pages/platform.html';

it('offers a mail as a draft to download where there is no share sheet, and copies its text', async () => {
  const { page, context } = await openOnOwnPhone({ path });
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const code = 'c0de'.repeat(20_000);
  // Waiting for the download begins together with the sending, as it could otherwise be over
  // before anyone waits.
  const [download, outcome] = await Promise.all([
    page.waitForEvent('download'),
    page.evaluate((body) => platform.sendMail({ subject: 'Code: Lyra/2', body }), code),
  ]);
  expect(outcome).toBe('draft and copy');
  // Characters that do not suit a file name give way: ": " and "/" each end up as one space.
  expect(download.suggestedFilename()).toBe('Code Lyra 2.eml');
  const draft = await readFile(await download.path(), 'utf8');
  // The first empty line ends the headers of the mail, and what follows is the body in Base64.
  expect(Buffer.from(draft.split('\r\n\r\n')[1], 'base64').toString()).toBe(code);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(code);
});

it('hands a mail to the share sheet, and makes a draft of it when the sheet fails', async () => {
  const { page } = await openApp({ path });
  const send = (failure?: string) =>
    page.evaluate(async (failure) => {
      const shared: ShareData[] = [];
      // Own properties hide the browser's share functions, so no real share sheet opens and the
      // test decides how it ends.
      Object.assign(navigator, {
        canShare: () => true,
        share: async (data: ShareData) => {
          if (failure) throw new DOMException('', failure);
          shared.push(data);
        },
      });
      const outcome = await platform.sendMail({ subject: 'Sheet', body: '<b>Lyra</b>', html: true });
      return [outcome, shared[0]?.title, await shared[0]?.files?.[0].text()];
    }, failure);
  expect(await send()).toEqual(['shared', 'Sheet', '<b>Lyra</b>']);
  // A player who closes the sheet wants no mail, so no draft follows. Any other failure, as in the
  // next line, must still lead to one.
  expect((await send('AbortError'))[0]).toBe('cancelled');
  expect((await send('NotAllowedError'))[0]).toBe('draft');
});

it('returns a chosen picture as a small PNG', async () => {
  const { page } = await openApp({ path });
  const choose = async (buffer: Buffer, name: string) => {
    const chooser = page.waitForEvent('filechooser');
    // Not awaited here: it can finish only after the file is set below.
    const chosen = page.evaluate(async () => {
      const picture = new Image();
      picture.src = (await platform.choosePicture(211)) ?? '';
      await picture.decode();
      // The first 22 characters are exactly "data:image/png;base64,".
      return [picture.src.slice(0, 22), picture.naturalWidth, picture.naturalHeight];
    });
    await (await chooser).setFiles({ name, mimeType: 'image/jpeg', buffer });
    return chosen;
  };
  const screenshot = await page.screenshot({ type: 'jpeg' });
  // The height is brought down to the 211 asked for, and the width of 98 follows from the
  // proportions of the screenshot.
  expect(await choose(screenshot, 'photo.jpg')).toEqual(['data:image/png;base64,', 98, 211]);
  // Name and type claim a JPEG, but the content cannot be decoded, so the choice has to fail.
  await expect(choose(Buffer.from('no picture'), 'broken.jpg')).rejects.toThrow();
});
