/**
 * What a power does only under a condition, told below a section of the sheet: "Poison - +4". A text that is always the
 * same stands with the power in the catalogue. One that depends on the creature is a row here: a function that works its
 * numbers out once and returns the text in both languages, `[english, french]`.
 *
 *   situational('txtJS', {
 *     // Banner
 *     4998: (_, given) => about('Fear effects', `+${1 + Math.floor(amount(given) / 5)} (morale)`),
 *     // Agility
 *     6442: (c) => {
 *       const bonus = Math.floor((levelIn('fighter', c.record) + 2) / 4);
 *       return [`Agility - +${bonus} against being slowed.`, `Agilité - +${bonus} contre le ralentissement.`];
 *     },
 *   });
 *
 * A row gets the creature, what the player entered for the power (read it with src/rules/tables/entries.ts), and the id.
 * - `about(heading, english, french)` puts the text under one of the headings of the sheet (src/data/
 *   situational-headings.ts), where equal bonuses of several powers become one. The French heading follows, and so does
 *   the French text when it is a bonus with nothing but its type: `about('Poison', '+2 (racial)')`.
 * - `together(about(...), about(...))` joins several texts of one power.
 * - `nothing` is for a condition that does not hold. What the catalogue gives the power then stands.
 * French letters are written plainly, and signs may meet: "+-2" becomes "-2".
 */

import type { Pouvoir } from '../../model/pouvoir';
import { letterEntities } from '../../text/entities';
import { type Bilingual, bilingual } from '../../text/language';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { entryFor } from '../tables/bonus-records';
import type { IdTable } from '../tables/id-table';
import { idTable } from '../tables/id-table';
import { withFrenchTypes } from '../texts/bonus-types';
import { frenchHeading, type Heading } from './headings';

export type Section = 'txtJS' | 'txtCA' | 'txtComp' | 'txtComb' | 'txtRes' | 'txtMan' | 'txtSorts';
export type SituationalRule = (c: Context, given: string, id: number) => Bilingual;

export const nothing: Bilingual = ['', ''];

const tableOf = new Map<Section, IdTable<SituationalRule>>();

export function situational(section: Section, rows: Readonly<Record<number, SituationalRule>>): void {
  const table = tableOf.get(section) ?? idTable<SituationalRule>(`situational ${section}`);
  tableOf.set(section, table);
  table.add(rows);
}

/** The text that the rows give a power for a creature, in the language of the sheet; '' without one. */
export function ruledText(c: Context, section: Section, power: Pouvoir): string {
  const rule = tableOf.get(section)?.get(power.id);
  const text = rule?.(c, entryFor(c, power), power.id) ?? nothing;
  return letterEntities(enlevePlM(bilingual(text, c.language)));
}

/** The powers that have a row. */
export function powersWithText(): number[] {
  return [...new Set([...tableOf.values()].flatMap((table) => table.ids()))];
}

export function about(heading: Heading, english: string, french = withFrenchTypes(english)): Bilingual {
  return [`${heading} - ${english}`, `${frenchHeading(heading)} - ${french}`];
}

/** Between the texts of one power, and between those of several. */
export const SEPARATOR = ' ## ';

export function together(...lines: readonly Bilingual[]): Bilingual {
  const joined = (place: 0 | 1) =>
    lines
      .map((line) => line[place])
      .filter(Boolean)
      .join(SEPARATOR);
  return [joined(0), joined(1)];
}
