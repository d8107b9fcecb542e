/**
 * Every level of every class beside the rulebook's table (class-tables.tsv): base attack, the three base saves, and the
 * spells per day from level 1, a cleric's domain spells included.
 */

import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { Classes } from '../../../src/store/classes';
import { character } from '../character';
import { textOf } from '../sheet/text';

const rows = readFileSync(new URL('class-tables.tsv', import.meta.url), 'utf8')
  .trimEnd()
  .split('\n')
  .slice(1);

/** A score of 19 casts spells of every level, and gives one more of each up to this one. */
const LAST_BONUS_SPELL = 4;

function spellsPerDay(who: Perso): string {
  const slots = [1, 2, 3, 4, 5, 6, 7, 8, 9].map(
    (level) => Number(who[`classe1_nbsorts${level}` as keyof Perso] || '-') - (level <= LAST_BONUS_SPELL ? 1 : 0),
  );
  return slots.filter((count) => count >= 0).join(' ') || '-';
}

/** What the sheet's breakdown of the saves owes to classes. */
function baseSaves(who: Perso): number[] {
  const breakdowns = textOf(who.html_txtJS).matchAll(/(?:Fort|Ref|Will) [+-]\d+ \(([^)]*)\)/g);
  return [...breakdowns].map(([, parts]) => Number(/classes \+(\d+)/.exec(parts)?.[1] ?? 0));
}

it.each(Classes.records.map(({ nom_EN, niv_max }) => [nom_EN, niv_max] as const))('%s', (name, highest) => {
  const table = Array.from({ length: highest }, (_, place) => {
    const who = character(`human ${name} ${place + 1}, Int 19, Wis 19, Cha 19`);
    return [name, place + 1, who.BBA, ...baseSaves(who), spellsPerDay(who)].join('\t');
  });
  expect(table).toEqual(rows.filter((row) => row.startsWith(`${name}\t`)));
});
