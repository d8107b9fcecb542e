import { t } from '../app/screen-texts';
import { alertBox } from '../platform/ui';

/** Tells what keeps the player from a choice, or from the next step. */
export function refuse(english: string, title = t('Alert')): false {
  void alertBox(title, t(english));
  return false;
}
