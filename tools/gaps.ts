/** What the rules and catalogues lack. */

import { firstIdBehindRuns, spellItems } from '../src/data/items/magic/spell-items';
import { AlliesPer } from '../src/model/allies-per';
import { Objet } from '../src/model/objet';
import { Perso } from '../src/model/perso';
import { namedIds } from './named-ids';
import { catalogues, type Kind, type Mention } from './named-ids/mention';
import { neverInEffect } from './never-in-effect';

/**
 * Shortens ids to ranges: 7, 3, 4, 5, 3 becomes "3-5 7". A number starts a run when the one before
 * it is absent, and ends it when the one after it is. Both lists ascend, so the start and the end
 * at the same index belong together.
 */
function runs(numbers: readonly number[]): string {
  const sorted = [...new Set(numbers)].sort((a, b) => a - b);
  const starts = sorted.filter((number) => !sorted.includes(number - 1));
  const ends = sorted.filter((number) => !sorted.includes(number + 1));
  return starts.map((start, run) => (start === ends[run] ? start : `${start}-${ends[run]}`)).join(' ');
}

/** One line for the ids that have the same heading. */
function lines(mentions: readonly Mention[], headingOf: (mention: Mention) => string): string[] {
  // Headings keep the order in which they first occur. An id mentioned twice under one heading
  // counts once.
  return [...new Set(mentions.map(headingOf))].map((heading) => {
    const ids = mentions.filter((mention) => headingOf(mention) === heading).map(({ id }) => id);
    return `${heading} (${new Set(ids).size}): ${runs(ids)}`;
  });
}

function fieldsWithoutRule(): string[] {
  return [Perso, AlliesPer, Objet].flatMap((type) => {
    const names = type.fields.filter(({ name, kind }) => ['computed', 'always'].includes(kind) && !type.hasRule(name));
    if (names.length === 0) return [];
    // Numbered fields share one entry, so x1, x2 and x3 print as x#, while the count in the
    // heading is still 3.
    const families = new Set(names.map(({ name }) => name.replaceAll(/\d+/g, '#')));
    return [`Fields of ${type.typeName} without a rule (${names.length}): ${[...families].join(' ')}`];
  });
}

/**
 * Gives no line at all when there are no such ids, as any entry in the gaps counts as one.
 */
function unreadRows(): string[] {
  const ids = neverInEffect();
  return ids.length === 0
    ? []
    : [`Powers with bonuses or situational texts, never in effect (${ids.length}): ${runs(ids)}`];
}

/** `gaps` are to be mended, and fail a test. `untold` are the ids that are known to have no record. */
export function findGaps(): { gaps: string[]; untold: string[] } {
  const { missing, untold, faults } = namedIds();
  const withoutRecord = lines(missing, ({ kind, place }) => `No ${kind} for what ${place} names`);
  return {
    gaps: [...fieldsWithoutRule(), ...unreadRows(), ...withoutRecord, ...faults],
    untold: lines(untold, ({ kind }) => `Marked as untold, ${kind}s`),
  };
}

/** Behind the highest ones: a hole may be an id that stored characters still hold. */
export function nextIds(): string {
  const next = (kind: Kind) => Math.max(...catalogues[kind].records.map(({ id }) => id)) + 1;
  const ofSpells = new Set(spellItems.map(({ id }) => id));
  const written = catalogues.item.records.filter(({ id }) => !ofSpells.has(id));
  // Items that stand for spells are left out, so their ids do not raise the result, and
  // firstIdBehindRuns is its lower bound. Were that 500, a highest other id of 620 would give 621,
  // and one of 480 would give 500.
  const item = Math.max(firstIdBehindRuns, ...written.map(({ id }) => id + 1));
  const others = `creature ${next('creature')}, domain or bloodline ${next('domain')}`;
  return `The next free ids: power ${next('power')}, item ${item}, ${others}`;
}
