import { t } from '../app/screen-texts';
import { type Screen, shownScreen } from '../platform/ui';
import { agrees } from './agreement';

/** The screen that the wizard in use began with. Another one in its place comes after a choice. */
let first: Screen | undefined;

export function beginWizard(): void {
  first = shownScreen();
}

/** Asks before what was chosen in a wizard is lost. */
export async function agreesToLeave(): Promise<boolean> {
  const hasChosen = first === undefined || shownScreen() !== first || first.isTouched;
  return !hasChosen || agrees(t('Do you really want to leave? What you have chosen here will be lost.'));
}
