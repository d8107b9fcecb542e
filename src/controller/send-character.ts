/*
 * Mails the code of a character and tells the player when a step is left to do by hand. If
 * building the code or sending it fails, the player gets an alert and the caller no rejection.
 */
import { getCodePerso } from '../app/character-code';
import { inLetters, t } from '../app/screen-texts';
import type { Perso } from '../model/perso';
import { type MailOutcome, sendMail } from '../platform/phone';
import { alertBox } from '../platform/ui';
import { safeText } from '../text/entities';

const afterDraft: Partial<Record<MailOutcome, string>> = {
  draft: 'The message with the code was downloaded. Open it to send it.',
  'draft and copy': 'The code is on the clipboard, and in a message that was downloaded. Open it to send it.',
};

export async function sendCharacterCode(character: Perso): Promise<void> {
  const subject = `Tavrel Character Code - ${inLetters(character.nom)}`;
  try {
    const outcome = await sendMail({ subject, body: getCodePerso(character) });
    // Outcomes without an entry in afterDraft end silently.
    const hint = afterDraft[outcome];
    if (hint) await alertBox(t('Character code'), t(hint));
  } catch (failure) {
    await alertBox(t('Error'), `error : ${safeText(String(failure))}`);
  }
}
