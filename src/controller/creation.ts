import { t } from '../app/words';
import { alertBox } from '../platform/ui';

/** Starts the steps that lead to a new character. */
export async function startCreation(): Promise<void> {
  await alertBox(t('New character'), t('The steps to a new character follow.'));
}
