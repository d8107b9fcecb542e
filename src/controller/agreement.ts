import { t } from '../app/screen-texts';
import { confirmBox } from '../platform/ui';
import { safeText } from '../text/entities';

const yesOrNo = () => [
  { id: 'no', text: t('No') },
  { id: 'yes', text: t('Yes') },
];

/** Asks a question, in HTML, at which "No" does something too. Undefined when nothing is to be done. */
export function answerTo(question: string, title = 'Confirmation'): Promise<boolean | undefined> {
  return confirmBox(title, question, [{ id: '', text: t('Cancel') }, ...yesOrNo()]);
}

/** Asks a question, in HTML, to which only "Yes" agrees. */
export async function agrees(question: string, title = 'Confirmation'): Promise<boolean> {
  return (await confirmBox(title, question, yesOrNo())) === true;
}

/** Asks before something that the player named goes. */
export function agreesToDelete(name: string): Promise<boolean> {
  return agrees(t('Do you really want to delete the ') + safeText(name) + t('?'));
}
