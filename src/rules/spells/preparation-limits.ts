/*
 * Decides whether one more spell may go into a slot of a level, and names the first rule that
 * stands against it. The checks run from the plain count of free slots through the slots reserved
 * for domains and schools to double cost and the knowledge pool. They read the state of the day
 * through an object that Preparation fills by passing itself, and change nothing. The counts are
 * those before the new spell is added, so each check has to allow for it.
 */
import type { Classe } from '../../model/classe';
import { classIds } from '../../model/ids/classes';
import type { Pouvoir } from '../../model/pouvoir';
import { COMBINED } from '../../text/prepared-spells';
import type { Context } from '../context';
import type { Way } from './available-spells';
import { levelForClass } from './class-spells';
import { isOfOwnSchool, ownSchool, slotsFor } from './schools';
import { hasDomainSlot } from './spells-per-day';

/** What the limits ask of the slots of a class. */
interface DaySlots {
  readonly c: Context;
  readonly classe: Classe;
  /**
   * Here used counts different spells, not preparations.
   */
  readonly pool: { used: number; size: number };
  readonly fromPool: ReadonlySet<Pouvoir>;
  /**
   * This can be infinite for unlimited slots. bySchool takes it and prepared out of the object, so
   * neither may rely on being called as a method; Preparation has them as arrow functions.
   */
  free(level: number): number;
  prepared(level: number): readonly { spell: Pouvoir }[];
  levelInDomain(spell: Pouvoir, highest: number): number | undefined;
}

/** Why a spell cannot be prepared in a slot of a level. */
export type Refusal =
  | 'No slot of this level is left.'
  | 'The last slot of this level is for a domain spell.'
  | 'Only one slot of this level takes domain spells.'
  | 'The last slot of this level is for a spell of your school.'
  | 'A spell of an opposition school takes two slots.'
  | 'The knowledge pool is used up.';

/** One slot of each level is for a domain spell, and only that one takes spells that are not on the class's own list. */
function byDomains(slots: DaySlots, spell: Pouvoir, level: number): Refusal | undefined {
  const { c, classe } = slots;
  if (!hasDomainSlot(c, classe.id)) return undefined;
  const ofDomain = (other: Pouvoir) => slots.levelInDomain(other, level) !== undefined;
  // A spell that the class lacks counts as infinitely high, so the comparison fails for it.
  const isOnOwnList = (other: Pouvoir) => (levelForClass(other, classe.id) ?? Number.POSITIVE_INFINITY) <= level;
  const needsSlot = (other: Pouvoir) => ofDomain(other) && !isOnOwnList(other);
  const others = slots.prepared(level).map((row) => row.spell);
  if (needsSlot(spell) && others.some(needsSlot)) return 'Only one slot of this level takes domain spells.';
  // The new spell counts as well, so a domain spell can take the last slot itself.
  const isFilled = ofDomain(spell) || others.some(ofDomain);
  return slots.free(level) === 1 && !isFilled ? 'The last slot of this level is for a domain spell.' : undefined;
}

/** Specialists have one slot of each level for a spell of their school. */
function bySchool({ c, classe, free, prepared }: DaySlots, spell: Pouvoir, level: number): Refusal | undefined {
  if (classe.id !== classIds.wizard || !ownSchool(c.record)) return undefined;
  // If a slot is left after this spell, the school can still have it. With 2 free, a spell that
  // takes 1 passes here, but one of an opposition school takes both and goes on to the test below.
  if (free(level) > slotsFor(c.record, classe.id, spell)) return undefined;
  const isFilled = [spell, ...prepared(level).map((row) => row.spell)].some((other) => isOfOwnSchool(c.record, other));
  return isFilled ? undefined : 'The last slot of this level is for a spell of your school.';
}

export function refusalOf(slots: DaySlots, spell: Pouvoir, level: number, way: Way): Refusal | undefined {
  const { c, classe } = slots;
  const free = slots.free(level);
  if (free <= 0) return 'No slot of this level is left.';
  // Combined extracts need no more than a free slot; the rules below are skipped for them.
  if (way.feats?.[0] === COMBINED) return undefined;
  // Cantrips have no reserved slot.
  const reserved = level > 0 ? (byDomains(slots, spell, level) ?? bySchool(slots, spell, level)) : undefined;
  if (reserved) return reserved;
  if (slotsFor(c.record, classe.id, spell) > free) return 'A spell of an opposition school takes two slots.';
  const { used, size } = slots.pool;
  // A full pool still allows a spell that is already prepared from it, as another preparation does
  // not raise the count.
  return way.isFromPool && used >= size && !slots.fromPool.has(spell) ? 'The knowledge pool is used up.' : undefined;
}
