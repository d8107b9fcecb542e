import { t } from '../app/screen-texts';
import { alertBox } from '../platform/ui';
import { isFaithKnown } from '../rules/texts/known-names';
import { safeText } from '../text/entities';

/** Tells a player whether the rules know the god or philosophy of that name. */
export async function checkFaith(name: string): Promise<void> {
  const answer = isFaithKnown(name, 'dieu') > 0 ? 'is' : 'is not';
  await alertBox(t('Alert'), `${safeText(name)} ${t(`${answer} a god/philosophy of PFRPG's world`)}`);
}
