/** How far some attacks reach for a creature with a reach: a body without reach has a short one with its tongue. */

import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, listOf } from '../../text/id-lists';
import type { Context } from '../context';
import { evolutionList } from '../evolution-list';
import { calcNivLignage } from '../levels/feature-levels';
import { idToNameEvo } from './evolution-names';
import { frenchRace } from './race';

/**
 * Distances in feet. Multiplying a reach of 0 would leave 0, so such bodies get a fixed 10 or 5
 * instead. The shortened reach stops at 0.
 */
const reachBy = {
  thrice: (reach: number) => (reach > 0 ? 3 * reach : 10),
  twice: (reach: number) => (reach > 0 ? 2 * reach : 5),
  less: (reach: number) => Math.max(0, reach - 5),
};

type Entry = readonly [feet: number, attack: string];

/**
 * Keys must match the French race name exactly, HTML entities included, because `frenchRace`
 * supplies the lookup key. Attack texts stay in English here and are translated when the entries
 * are collected.
 */
const races: Readonly<Record<string, (reach: number) => readonly Entry[]>> = {
  'Pieuvre g&eacute;ante': (reach) => [[reachBy.twice(reach), 'with tentacles']],
  'Frogh&eacute;moth': (reach) => [[reachBy.twice(reach), 'with tongue']],
  'Calmar g&eacute;ant': (reach) => [[reachBy.twice(reach), 'with arms/tentacles']],
  Kraken: (reach) => [
    [reachBy.twice(reach), 'with arm'],
    [reachBy.thrice(reach), 'with tentacle'],
  ],
  Kyton: (reach) => [[reachBy.twice(reach), 'with chains']],
  Salamandre: withTail,
  'Pseudo-dragon': withTail,
  Tarasque: withTail,
  Manteleur: (reach) => [[reachBy.less(reach), 'with bite']],
};

/**
 * Has to remain a function declaration: the table above refers to it before this point, which
 * works only because declarations are hoisted.
 */
function withTail(reach: number): readonly Entry[] {
  return [[reachBy.twice(reach), 'with tail']];
}

const LONG_LIMBS = 3281;
const STICKY_TONGUE = 2460;
const EVOLVED_REACH = 5246;

/** Reaches beside the usual one: " (25 ft with bite)", '' when there is none. */
export function genAjAllonge(c: Context): string {
  const { allonge: reach } = c.record;
  const entries: Entry[] = [];
  if (c.owns(LONG_LIMBS)) {
    const level = calcNivLignage(c, Pouvoirs.getById(LONG_LIMBS)?.lignage ?? '');
    // The bonus is 5 feet at least and grows by 5 every six levels: level 10 gives 5, level 11
    // gives 10 and level 17 gives 15.
    entries.push([reach + 5 * Math.max(1, Math.floor((level + 1) / 6)), c.said('with melee touch attack')]);
  }
  if (c.owns(STICKY_TONGUE)) entries.push([reachBy.thrice(reach), c.said('with tongue')]);
  // A race without special attacks has no entry in the table, and the empty list then skips the
  // loop.
  for (const [feet, attack] of races[frenchRace(c)]?.(reach) ?? []) entries.push([feet, c.said(attack)]);
  if (c.owns(EVOLVED_REACH)) {
    // The trailing underscore in the prefix matters: it keeps to evolution 1 at rank 1, so that an
    // entry starting with "1_10_" does not match.
    const evolutions = entriesOf(evolutionList(c)).filter((entry) => entry.startsWith('1_1_'));
    // Asks for the chosen options only, so the text lists attacks without the evolution's own
    // name.
    const attacks = idToNameEvo(listOf(evolutions), c.language, true);
    if (attacks) entries.push([reach + 5, `${c.said('with')} ${attacks}`]);
  }
  if (c.owns(powerIds.lesserSpiritTotem)) {
    const feet = c.owns(powerIds.greaterSpiritTotem) ? 15 : 5;
    // A spirit reach equal to the usual one would tell the reader nothing new, so it is left out.
    if (reach !== feet) entries.push([feet, c.said('with spirits')]);
  }
  if (c.creature?.dragon_veritable) {
    // The bite gains 10 feet from colossal size upwards and 5 below it.
    entries.push([reach + (c.record.typ_taille_temp >= sizes.colossal ? 10 : 5), c.said('with bite')]);
  }
  if (entries.length === 0) return '';
  return ` (${entries.map(([feet, attack]) => `${c.feet(feet)} ${attack}`).join(', ')})`;
}
