/** Nothing that the player has entered is thrown away without a question. */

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

type Contents = (form: Screen) => string;

/** What each form with a button to validate held when that was kept last. */
const kept = new WeakMap<Screen, { text: string; contents: Contents }>();

/** All that its fields hold, and what its sections count. */
function contentsOf({ element }: Screen): string {
  const parts = element.querySelectorAll<HTMLInputElement>('input:not([type=search]), select, textarea, .segments');
  return Array.from(parts, (part) => `${part.value ?? part.textContent} ${part.checked}`).join('\n');
}

/** @param contents what waits to be validated, where the form keeps some of its fields at once */
export function noteKept(form: Screen, contents: Contents = contentsOf): void {
  kept.set(form, { text: contents(form), contents });
}

/** Asks before what was entered in a form and not validated is lost. */
export async function agreesToDrop(form: Screen): Promise<boolean> {
  const before = kept.get(form);
  const isKept = !before || before.text === before.contents(form);
  return isKept || agrees(t('Leave without validating? What you have entered here will be lost.'));
}
