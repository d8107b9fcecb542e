import { letterEntities } from '../../text/entities';
import { enlevePlM } from '../../text/signs';
import { type BonusRule, bonus } from '../bonuses/table';
import type { Context } from '../context';
import { withFrenchTypes } from './bonus-types';
import { frenchHeading, type Heading } from './headings';

/**
 * What a power does only under a condition, told below a section of the sheet: "Poison - +4". A text that is always the
 * same stands with the power in the catalogue. One that depends on the creature is a row here: a function that works its
 * numbers out once and returns the text in both languages, `[english, french]`.
 *
 *   situational('txtJS', {
 *     // Grave Peril
 *     4998: (_, given) => about('Fear effects', `+${1 + Math.floor(amount(given) / 5)} (morale)`),
 *     // Agility
 *     6442: (c) => {
 *       const bonus = Math.floor((levelIn('fighter', c.record) + 2) / 4);
 *       return [`Agility - +${bonus} against being slowed.`, `Agilité - +${bonus} contre le ralentissement.`];
 *     },
 *   });
 *
 * A row gets the creature, what the player entered for the power (read it with src/rules/bonuses/entries.ts), and the id.
 * - `about(heading, english, french)` puts the text under one of the headings of the sheet (src/data/
 *   situational-headings.ts), where equal bonuses of several powers become one. The French heading follows, and so does
 *   the French text when it is a bonus with nothing but its type: `about('Poison', '+2 (racial)')`.
 * - `together(about(...), about(...))` joins several texts of one power.
 * - `nothing` is for a condition that does not hold. What the catalogue gives the power then stands.
 * French letters are written plainly, and signs may meet: "+-2" becomes "-2".
 */
export type Section = 'txtJS' | 'txtCA' | 'txtComp' | 'txtComb' | 'txtRes' | 'txtMan' | 'txtSorts';
export type Lines = readonly [english: string, french: string];
export type SituationalRule = (c: Context, given: string, id: number) => Lines;

export const nothing: Lines = ['', ''];

export function situational(section: Section, rows: Readonly<Record<number, SituationalRule>>): void {
  for (const [id, rule] of Object.entries(rows)) {
    const textIn =
      (place: 0 | 1): BonusRule<string> =>
      (c, given, power) =>
        letterEntities(enlevePlM(rule(c, given, power)[place]));
    bonus(`${section}_EN`, { [id]: textIn(0) });
    bonus(`${section}_FR`, { [id]: textIn(1) });
  }
}

export function about(heading: Heading, english: string, french = withFrenchTypes(english)): Lines {
  return [`${heading} - ${english}`, `${frenchHeading(heading)} - ${french}`];
}

/** Between the texts of one power, and between those of several. */
export const SEPARATOR = ' ## ';

export function together(...lines: readonly Lines[]): Lines {
  const joined = (place: 0 | 1) =>
    lines
      .map((line) => line[place])
      .filter(Boolean)
      .join(SEPARATOR);
  return [joined(0), joined(1)];
}
