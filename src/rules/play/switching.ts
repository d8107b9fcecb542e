/** Switching powers on and off, on the character (prefix '') or on the creature of a slot. */

import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { getPouCode, getVarPou } from '../../text/active-powers';
import { entriesOf, listOf } from '../../text/id-lists';
import { NO_END } from '../../text/rounds';
import { contextOf } from '../character-context';
import { endPowers } from '../powers/ending';
import { startPower } from '../powers/starting';
import { powersIn } from '../powers-in';
import { recalculate } from '../recalculation/recalculate';
import { ownerOf } from '../slots/slots';
import type { Entered } from './entered';
import { askedBy } from './entries';

export interface Timing {
  /** The initiative count at which the power starts. */
  initiative: number;
  rounds: number;
}

/** Out of combat, a power lasts until it is switched off. */
const untimed: Timing = { initiative: -1, rounds: NO_END };

const listOfSlot = (perso: Perso, prefix: string, list: 'actives' | 'actives_latents') =>
  String(ownerOf(perso, prefix)?.[`${prefix}pouvoirs_${list}`] ?? '');

/** A change of shape without a creature would give half of its effect, and end the shape that there is. */
export function lacksForm(perso: Perso, power: Pouvoir, entered: Entered): boolean {
  return askedBy(contextOf(perso), power).fields.includes('pougest_monMeta') && !entered.pougest_monMeta;
}

function entryOf(perso: Perso, power: Pouvoir, entered: Entered, { initiative, rounds }: Timing): string {
  return `${power.id}_${askedBy(contextOf(perso), power).write(entered)}_${initiative}_${rounds}`;
}

const timingOf = (entry: string): Timing => ({
  initiative: Number(getVarPou(entry, 'init')),
  rounds: Number(getVarPou(entry, 'nbr')),
});

/** What a power gives back at its end follows from what it did, and it may have been switched on only just now. */
function prepareEnd(perso: Perso, prefix: string, power: number): void {
  if (isOn(perso, prefix, power)) recalculate(perso);
}

/** Changes what was entered for a power that is on. It goes on for as long as before. */
export function changeEntry(perso: Perso, prefix: string, power: Pouvoir, entered: Entered): void {
  prepareEnd(perso, prefix, power.id);
  const running = getPouCode(power.id, listOfSlot(perso, prefix, 'actives'));
  startPower(perso, prefix, entryOf(perso, power, entered, timingOf(running)));
}

/** In combat, a power whose count has not come yet waits for it, once. */
export function switchOn(perso: Perso, prefix: string, power: Pouvoir, entered: Entered, timing = untimed): void {
  prepareEnd(perso, prefix, power.id);
  const owner = ownerOf(perso, prefix);
  const entry = entryOf(perso, power, entered, perso.mode_combat_on ? timing : untimed);
  if (!perso.mode_combat_on || perso.init_comb <= timing.initiative) startPower(perso, prefix, entry);
  else if (owner) {
    dismiss(perso, prefix, power.id);
    owner[`${prefix}pouvoirs_actives_latents`] += `${entry},`;
  }
}

export function switchOff(perso: Perso, prefix: string, power: number): void {
  prepareEnd(perso, prefix, power);
  endPowers(perso, prefix, (entry) => getVarPou(entry, 'id') === power);
}

/** Takes back a power that waits for its count. */
export function dismiss(perso: Perso, prefix: string, power: number): void {
  const owner = ownerOf(perso, prefix);
  const waiting = entriesOf(listOfSlot(perso, prefix, 'actives_latents'));
  const others = waiting.filter((entry) => getVarPou(entry, 'id') !== power);
  if (owner) owner[`${prefix}pouvoirs_actives_latents`] = listOf(others);
}

function isOn(perso: Perso, prefix: string, power: number): boolean {
  return getPouCode(power, listOfSlot(perso, prefix, 'actives')) !== '';
}

/** What was entered when the power was switched on; undefined when it is off. */
export function enteredFor(perso: Perso, prefix: string, power: Pouvoir): Entered | undefined {
  const entry = getPouCode(power.id, listOfSlot(perso, prefix, 'actives'));
  return entry === '' ? undefined : askedBy(contextOf(perso), power).read(String(getVarPou(entry, 'var')));
}

/** The powers that are on, or wait for their count. */
export function powersOn(perso: Perso, prefix: string, list: 'actives' | 'actives_latents' = 'actives'): Pouvoir[] {
  const ids = entriesOf(listOfSlot(perso, prefix, list)).map((entry) => Number(getVarPou(entry, 'id')));
  return powersIn(new Set(ids));
}

/** How long a power lasts in combat, as the form offers it. */
export const durations = { longEnough: 1, roundsPerLevel: 2, minutesPerLevel: 3, toDefine: 4 } as const;
const roundsPerMinute = 10;

export function roundsFor(duration: number | undefined, casterLevel: number, defined: number): number {
  switch (duration) {
    case durations.roundsPerLevel:
      return casterLevel;
    case durations.minutesPerLevel:
      return roundsPerMinute * casterLevel;
    case durations.toDefine:
      return defined;
    default:
      return NO_END;
  }
}
