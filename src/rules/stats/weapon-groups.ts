/** Weapon Training with each of the groups. */

import { powerIds } from '../../model/ids/powers';
import { isPouIn } from '../../text/id-lists';
import type { Language } from '../../text/language';
import { intPar } from '../../text/parameters';
import { range } from '../../text/sequences';
import { premLetMaj } from '../../text/vocabulary';
import { powersIn } from '../powers-in';
import { labelOf } from '../texts/names';
import { sortOptionsIfAny } from '../texts/options';

const LAST_GROUP = 3404;
const THROWN_WEAPONS = 3450;
/**
 * Thrown weapons have an id outside the consecutive run, so they are appended separately.
 */
const groups = [...range(powerIds.firstWeaponTraining, LAST_GROUP), THROWN_WEAPONS];

/** The weapon groups that are not trained yet, as options. */
export function entAuxArmes(powers: string, language: Language): string {
  // Groups already among the character's powers are dropped first, so none is offered twice. The
  // option's value is the power's id, and its text is the label in the requested language.
  const untrained = powersIn(groups.filter((id) => !isPouIn(powers, id)));
  return sortOptionsIfAny(
    untrained.map((group) => ({ text: premLetMaj(intPar(labelOf(group, language))), value: group.id })),
  );
}
