/** Fields whose names hold a number, read by that number. One that the record lacks reads as empty. */

import { asCharacter, type Being } from './being';

/** Any record whose fields of such a name hold such values. */
export type WithFields<Name extends string, Value> = { readonly [N in Name]?: Value };

// Attacks: 1 to 10

export function attackCodeAt(being: WithFields<`att${number}`, string>, attack: number): string {
  return being[`att${attack}`] ?? '';
}

/** The attack that the player picked to fight with; a creature has none. */
export function attackCodeInUse(being: Being): string {
  const character = asCharacter(being);
  return character ? attackCodeAt(character, character.att_utilisee) : '';
}

export function isAttackShown(character: WithFields<`att${number}dis`, boolean>, attack: number): boolean {
  return character[`att${attack}dis`] ?? false;
}

// Spells: class slots 1 to 5, and 6 and 7 for what a creature casts as if it were of a class

/** The level that spells grow with. */
export function casterLevelAt(being: WithFields<`classe${number}_nls_pui`, number>, slot: number): number {
  return being[`classe${slot}_nls_pui`] ?? 0;
}

/** The level that counts the spells per day. */
export function spellsLevelAt(being: WithFields<`classe${number}_nls_nb`, number>, slot: number): number {
  return being[`classe${slot}_nls_nb`] ?? 0;
}

/** A number, "-" for none or a sign for no limit. */
export function spellsPerDayAt(
  being: WithFields<`classe${number}_nbsorts${number}`, string>,
  slot: number,
  spellLevel: number,
): string {
  return being[`classe${slot}_nbsorts${spellLevel}`] ?? '-';
}

/** The spells known at a level; creatures keep no such list. */
export function spellbookAt(being: Being, slot: number, spellLevel: number): string {
  const character: WithFields<`grimoire${number}_${number}`, string> | undefined = asCharacter(being);
  return character?.[`grimoire${slot}_${spellLevel}`] ?? '';
}

// Features of classes and archetypes: levels 1 to 20

export function featuresGainedAt(source: WithFields<`pou_niv${number}`, string> | undefined, level: number): string {
  return source?.[`pou_niv${level}`] ?? '';
}

export function featuresReplacedAt(
  archetype: WithFields<`pou_remp_niv${number}`, string> | undefined,
  level: number,
): string {
  return archetype?.[`pou_remp_niv${level}`] ?? '';
}
