/** Nothing that the player has entered is thrown away without a question. */

import { t } from '../app/screen-texts';
import { NouveauPerso } from '../model/nouveau-perso';
import { type Screen, shownScreen } from '../platform/ui';
import { NouveauPersoStore } from '../store/new-character';
import { agrees } from './agreement';

/** Undefined for what cannot be validated as it is. */
type Contents = (form: Screen) => string | undefined;

/** Whether a screen holds something that would be lost. */
const wouldLose = new WeakMap<Element, () => boolean>();

/** What a player enters and chooses in. */
const fields = 'input, select, textarea, .opener, [data-item$=_choisis], [data-item^=Lev4_donLis] [aria-current]';
/** What only narrows a list, what another choice has put away, and what the app sets anew at each choice. */
const unchosen = [
  ...['[type=search]', '[data-item$=_condCheck] *', '[data-item=crea4_typTrait] *'],
  ...['[data-item=lev2_classesArch][hidden] *', '[data-item=crea2_pan3][hidden] *'],
  ...['[data-item=lev2_pvfin] *', '[data-item=crea5_spiGold] *', '[data-item$=_spiLan] *'],
].join();

function contentsOf({ element }: Screen): string {
  const parts = element.querySelectorAll<HTMLInputElement>(`:is(${fields}):not(${unchosen})`);
  return Array.from(parts, ({ value, textContent, checked }) => `${value || textContent} ${checked}`).join('\n');
}

/** @param contents what waits to be validated, where that is not just what the form's fields hold */
export function noteKept(form: Screen, contents: Contents = contentsOf): void {
  const kept = contents(form);
  wouldLose.set(form.element, () => {
    const now = contents(form);
    return now !== undefined && now !== kept;
  });
}

/** In the screen, or in one that it holds. */
const isEntered = ({ element }: Screen) =>
  [element, ...element.querySelectorAll('[data-screen]')].some((form) => wouldLose.get(form)?.());

/** Asks before what was entered in a form and not validated is lost. */
export async function agreesToDrop(screen: Screen): Promise<boolean> {
  return !isEntered(screen) || agrees(t('Leave without validating? What you have entered here will be lost.'));
}

/** Makes a handler that asks first, for what takes the player away from a form. */
export const leaving =
  <A extends unknown[]>(leave: (screen: Screen, ...args: A) => unknown) =>
  async (screen: Screen, ...args: A): Promise<void> => {
    if (await agreesToDrop(screen)) await leave(screen, ...args);
  };

// Wizards

/** The steps in which the player has chosen something. */
const decided = new Set<object>();

export const beginWizard = (): void => decided.clear();

/** All that the wizard collects. How its lists of spells are sorted is no choice that could be lost. */
const collected = NouveauPerso.fields
  .map(({ name }) => name as keyof NouveauPerso)
  .filter((name) => name !== 'liste_sort_choix');

/** Some steps write each choice into the record at once, others only when they are left. */
function contentsOfStep(screen: Screen): string | undefined {
  const [record] = NouveauPersoStore.records;
  return record && [contentsOf(screen), ...collected.map((name) => record[name])].join('\n');
}

/** Notes what a step begins with. */
export const noteStep = (screen: Screen): void => noteKept(screen, contentsOfStep);

/** Before a step writes what was chosen into the record. */
export function noteChoice(screen: Screen, step: object): void {
  if (isEntered(screen)) decided.add(step);
}

function isAtStake(): boolean {
  const screen = shownScreen();
  return (NouveauPersoStore.size > 0 && decided.size > 0) || (screen !== undefined && isEntered(screen));
}

/** The browser asks before the page is closed or loaded anew. */
export function askBeforeClosing(): void {
  addEventListener('beforeunload', (event) => {
    if (isAtStake()) event.preventDefault();
  });
}

/** Asks before what was chosen in a wizard is lost. */
export async function agreesToLeave(): Promise<boolean> {
  return !isAtStake() || agrees(t('Do you really want to leave? What you have chosen here will be lost.'));
}

/** Asks before what was chosen on the screen, and in the steps that will be taken again, is lost. */
export async function agreesToGoBack(screen: Screen, later: readonly object[]): Promise<boolean> {
  const isLost = isEntered(screen) || later.some((step) => decided.has(step));
  if (isLost && !(await agrees(t('Do you want to go back? What you have chosen since then will be lost.'))))
    return false;
  for (const step of later) decided.delete(step);
  return true;
}
