/*
 * Mails the character sheet as an HTML page, after asking whether allies should be added when
 * there are any to show. Building the pages and sending them share one try, so a failure in either
 * ends in an error box.
 */
import { inLetters, t } from '../../app/screen-texts';
import { sendMail } from '../../platform/phone';
import { alertBox } from '../../platform/ui';
import { mailToShape } from '../../rules/sheet/mail';
import { afficheView } from '../../rules/sheet/page';
import { safeText } from '../../text/entities';
import { answerTo } from '../agreement';
import { studied } from './character';
import { alliesToShow } from './pages';

/** Sends the sheet as a page, with those of the allies if the player wants them. */
export async function onSendEmail(): Promise<void> {
  const character = studied();
  const allies = alliesToShow(character);
  // Three outcomes: true adds the allies, false sends the sheet alone, also without a question
  // when there are no allies, and undefined stops before anything is sent.
  const withAllies =
    allies.length > 0 && (await answerTo(t('Do you want your allies statistics to be mailed also?'), t('Confirm')));
  if (withAllies === undefined) return;
  const pages = withAllies ? allies.map(({ prefix }) => afficheView(character, prefix)) : [];
  const subject = `Tavrel Character Sheet - ${inLetters(character.nom)}`;
  try {
    const body = mailToShape(afficheView(character, ''), pages, character.nom);
    const outcome = await sendMail({ subject, body, html: true });
    if (outcome === 'draft') {
      await alertBox(t('Send'), t('The message with the sheet was downloaded. Open it to send it.'));
    }
  } catch (failure) {
    await alertBox(t('Error'), `error : ${safeText(String(failure))}`);
  }
}
