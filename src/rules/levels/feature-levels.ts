/** Effective levels of features that several classes, archetypes, feats and options feed. */

import { archetypeIds } from '../../model/ids/archetypes';
import { classIds } from '../../model/ids/classes';
import { domainIds, FIRST_BLOODLINE, LAST_BLOODLINE } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { Domaines } from '../../store/domains';
import { entriesOf } from '../../text/id-lists';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { findNivArch, findNivCla, findNivClaAvecArch } from './class-levels';
import { optionBonus } from './favoured-class';

const JUDGMENT = 51;
const SLAYER = 5028;
const GREATER_ELDRITCH_HERITAGE = 7843;
const SHAPING_FOCUS = 7850;
const JUDGMENT_SURGE = 7861;
const LEND_JUDGMENT = 8051;
const GREATER_LEND_JUDGMENT = 8052;

const LAST_DRACONIC_BLOODLINE = 84;
/** The robe has a power for each bloodline, in their order. */
const FIRST_ROBE_OF_ARCANE_HERITAGE = 7120;

/**
 * Both ends belong to the range. The robe check below subtracts the first bloodline from the id,
 * which makes sense only inside it.
 */
const isBloodline = (id: number) => id >= FIRST_BLOODLINE && id <= LAST_BLOODLINE;
const isDraconic = (id: number) => id >= domainIds.firstDraconicBloodline && id <= LAST_DRACONIC_BLOODLINE;

/** What counts for the bloodline of Eldritch Heritage: all levels but two, and in the end all. */
export function heritageLevel(level: number, owns: (power: number) => boolean): number {
  // The floor keeps the first two levels at 0: level 1 gives 0, level 5 gives 3.
  return owns(GREATER_ELDRITCH_HERITAGE) ? level : Math.max(0, level - 2);
}

/** The best level over the bloodlines given (one id or a list). */
export function calcNivLignage(c: Context, bloodlines: number | string, withBorrowed = true): number {
  const borrowed = withBorrowed && c.has(powerIds.sanguineElixir) ? c.variable(powerIds.sanguineElixir) : '';
  const heritage = c.option('etrangeHeritage_1');
  // One id becomes a list of one. Empty pieces are dropped first, since Number('') would turn them
  // into id 0.
  const levels = String(bloodlines)
    .split(',')
    .filter(Boolean)
    .map(Number)
    .map((id) => {
      let level = 0;
      // The sources exclude each other: a sorcerer's own bloodline wins, then the borrowed one,
      // then the heritage, and their levels are not summed.
      if (id === Number(c.record.lignage)) level = findNivCla(c.record, classIds.sorcerer);
      else if (borrowed !== '' && id === Number(getValSlCode(borrowed, 3))) {
        const given = Number(getValSlCode(borrowed, 2));
        // A first code of 0 caps the borrowed level at the character's: 12 given at level 8 counts
        // as 8. With another first code it stays 12.
        level = Math.max(0, Number(getValSlCode(borrowed, 1)) === 0 ? Math.min(given, c.level) : given);
      } else if (id === heritage) level = heritageLevel(c.level, (power) => c.owns(power));
      // Power ids run parallel to the draconic bloodline ids, so one offset serves both. These
      // levels count even if no source above matched.
      if (isDraconic(id) && c.owns(powerIds.firstBloodOfDragons + id - domainIds.firstDraconicBloodline))
        level += findNivCla(c.record, classIds.dragonDisciple);
      // Must come last: the robe only raises a level above 0, and dragon disciple levels may have
      // supplied it.
      if (level > 0 && isBloodline(id) && c.has(FIRST_ROBE_OF_ARCANE_HERITAGE + id - FIRST_BLOODLINE)) level += 4; // Run: 7120-7158
      return level;
    });
  // The leading 0 answers for an empty list, where Math.max alone would give -Infinity.
  return Math.max(0, ...levels);
}

/**
 * These strings are compared with the stored choice for SLAYER and passed to optionBonus, so their
 * spelling must match the saved data.
 */
export type Judgment =
  | 'chatiment'
  | 'destruction'
  | 'guerison'
  | 'justice'
  | 'penetrant'
  | 'protection'
  | 'purete'
  | 'resilience'
  | 'resistance';

export function calcNivJugement(c: Context, judgment: Judgment): number {
  let level = findNivClaAvecArch(c.record, classIds.inquisitor, JUDGMENT);
  // A lent level replaces the inquisitor's, even when lower, and what is not a number counts as 0.
  // The bonuses below still add to it.
  if (c.has(LEND_JUDGMENT)) level = Number(c.variable(LEND_JUDGMENT)) || 0;
  else if (c.has(GREATER_LEND_JUDGMENT)) level = Number(c.variable(GREATER_LEND_JUDGMENT)) || 0;
  if (c.has(SLAYER) && c.variable(SLAYER) === judgment) level += 5;
  if (c.has(JUDGMENT_SURGE)) level += 3;
  return level + Math.floor(optionBonus(c.record, classIds.inquisitor, raceIds.dwarf, judgment) / 2);
}

/** Fire and earth domains with their sub-domains, for the two powers that raise them by one. */
const elementalDomains = [
  { power: 122, domains: [40, 73, 13, 200, 201, 202, 108] },
  { power: 149, domains: [45, 72, 31, 163, 164, 192, 111] },
];

export function calcNivDomaine(c: Context, domainId: number, withBonus = false): number {
  return domainLevel(c, domainId, withBonus, true, true);
}

/**
 * The two flags end the recursion: a base domain asks its sub-domains, a sub-domain its equals,
 * and an equal follows no further equals. Without them, two domains naming each other would call
 * back and forth forever.
 */
function domainLevel(c: Context, id: number, withBonus: boolean, follow: boolean, readEqual: boolean): number {
  const domain = id === 0 ? undefined : Domaines.getById(id);
  if (!domain) return 0;
  const { record } = c;
  let level = 0;
  // Classes sharing a domain add up: cleric 5 and druid 3 give 8.
  if (record.domaine_pre1 === id || record.domaine_pre2 === id) level += findNivCla(record, classIds.cleric);
  if (record.domaine_dru === id) level += findNivCla(record, classIds.druid);
  if (record.domaine_inq === id) level += findNivCla(record, classIds.inquisitor);
  if (record.mystere_ora === id) level += findNivCla(record, classIds.oracle);
  if (c.character?.domaine_pal === id) level += findNivArch(record, archetypeIds.sacredServant) - 3;
  if (c.option('domaine_cheInf') === id) level += findNivCla(record, classIds.hellknight);
  // The power raises a level that exists but grants none by itself.
  if (withBonus && level > 0) {
    for (const { power, domains } of elementalDomains) if (domains.includes(id) && c.owns(power)) level += 1;
  }
  if (domain.domaine_de_base) {
    for (const sub of entriesOf(domain.sous_domaines)) {
      // The best level counts, not the sum. Each call has already added its own bonus, so it is
      // not added twice.
      if (Domaines.has(Number(sub))) level = Math.max(level, domainLevel(c, Number(sub), withBonus, readEqual, true));
    }
  } else if (follow && readEqual) {
    for (const equal of entriesOf(domain.domaine_egal)) {
      if (Domaines.has(Number(equal))) level = Math.max(level, domainLevel(c, Number(equal), withBonus, false, false));
    }
  }
  return level;
}

/** Druids whose wild shape comes two levels later. */
const laterWildShape = [15, 16, 27, 28, 29, 30, 31, 32, 35, 36, 37, 38, 39];

export function calcNivFormeAni(c: Context): number {
  if (!c.owns(powerIds.wildShape)) return 0;
  let level = findNivClaAvecArch(c.record, classIds.druid, powerIds.wildShape);
  // The cap comes before the deductions: druid 5 at character level 7 gets 7, then 5 with a later
  // wild shape. Deducting first would leave 7.
  if (c.owns(SHAPING_FOCUS)) level = Math.min(level + 4, c.level);
  if (laterWildShape.some((archetype) => findNivArch(c.record, archetype) > 0)) level -= 2;
  if (findNivArch(c.record, archetypeIds.urbanDruid) > 0) level -= 4;
  return level;
}
