/** Brings the sheet up to date: the character, then each ally. */

import type { Perso } from '../../model/perso';
import { allySlots } from '../../model/tables/creature-slots';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { AlliesPers, atomicFor, Persos } from '../../store/persisted';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { genTypRecalc } from '../slots/categories';
import { contextOfSlot, slotsInUse } from '../slots/slots';
import { enteredSince, forget, isWorkedOut, noteEntered } from './changes';
import { takeReadyPage } from './ready-pages';
import { pendingOf, workOut } from './work-out';

export interface Extent {
  /** Everything, whatever has changed. */
  everything?: boolean;
  /** Only pages are needed: an ally as the bestiary has it gets its ready page, and is not computed. */
  onlyPages?: boolean;
}

/** The categories that were worked out, by the prefix of the slot. Whose page stayed as it was is not among them. */
export type Done = Record<string, string>;

/** The character's rules ask what is switched on for its allies before these are worked out. */
function listPowersOfAllies(c: Context): void {
  const { allies } = c;
  const lists = allySlots.map(({ prefix }) => `${prefix}pouvoirs_actives_liId` as const);
  if (allies) calculating(c, () => recompute(allies, ...lists, 'eidolon_evolutions'));
}

const everyAlly = (perso: Perso) => allySlots.flatMap((slot) => contextOfSlot(perso, slot) ?? []);

/** Tells what is to be worked out of the character and of each ally. */
function askedSince(character: Context<Perso>): (c: Context) => string {
  const changedFor = character.master.premierCalculFait ? enteredSince(character) : () => 'tout,';
  return (c) => (isWorkedOut(c) ? genTypRecalc(changedFor(c) + pendingOf(c)) : 'tout');
}

/** Whether the pages are as a recalculation would leave them. An ally that was not computed has a ready page. */
export function isUpToDate(perso: Perso): boolean {
  const character = contextOf(perso);
  const askedOf = askedSince(character);
  return askedOf(character) === '' && slotsInUse(perso).every((ally) => !isWorkedOut(ally) || askedOf(ally) === '');
}

function recalculateAll(perso: Perso, { everything, onlyPages }: Extent): Done {
  const character = contextOf(perso);
  const askedOf = everything ? () => 'tout' : askedSince(character);
  const done: Done = {};
  const update = (c: Context) => {
    const categories = askedOf(c);
    if (categories !== '') done[c.slot.prefix] = workOut(c, categories);
  };
  listPowersOfAllies(character);
  update(character);
  const inUse = slotsInUse(perso);
  for (const ally of everyAlly(perso)) {
    if (!inUse.includes(ally)) forget(ally);
    else if (!(onlyPages && !isWorkedOut(ally) && takeReadyPage(ally))) update(ally);
  }
  noteEntered(character);
  return done;
}

/** All that a recalculation writes into. */
function recordsOf(perso: Perso): object[] {
  const { allies } = contextOf(perso);
  return allies ? [perso, allies] : [perso];
}

/** When the work fails, the records are as before, and nothing of them counts as worked out. */
function undoneOnFailure<R>(perso: Perso, work: () => R): R {
  try {
    return atomicFor(recordsOf(perso), work);
  } catch (failure) {
    for (const c of [contextOf(perso), ...everyAlly(perso)]) forget(c);
    throw failure;
  }
}

/**
 * Works out what was asked for and what has changed since the last time; after a start that is everything. When a
 * step fails, all records are as before and the requests stand.
 */
export function recalculate(perso: Perso, extent: Extent = {}): Done {
  try {
    return undoneOnFailure(perso, () => recalculateAll(perso, extent));
  } finally {
    perso.allie_etudie = 0;
  }
}

/**
 * Works out the pages of a stored character before it is opened, so that its opening finds nothing left to do. Where
 * they come out otherwise than they are stored, or not at all, it stays as it was: only its player changes it.
 */
export function recalculateAhead(perso: Perso): void {
  const { allies } = contextOf(perso);
  try {
    undoneOnFailure(perso, () => {
      recalculateAll(perso, { onlyPages: true });
      if (Persos.differs(perso) || (allies && AlliesPers.differs(allies))) throw new Error('Not as stored');
    });
  } catch {
    // Its opening works it out again, and tells of a failure.
  }
}

/** A saved version, without the allies: they are those of the character as it is now. */
export function recalculateVersion(version: Perso): void {
  atomicFor(recordsOf(version), () => workOut(contextOf(version), 'tout'));
}
