import { t } from '../app/screen-texts';
import { alertBox } from '../platform/ui';
import { largestNumber } from '../text/numbers';

/** Tells what keeps the player from a choice, or from the next step. */
export function refuse(english: string, title = t('Alert')): false {
  void alertBox(title, t(english));
  return false;
}

/** Whether typed numbers are such as a record can hold. If not, the player is told. */
export function areWithinBounds(...numbers: number[]): boolean {
  return numbers.every((number) => Math.abs(number) <= largestNumber) || refuse('This number is too large.');
}
