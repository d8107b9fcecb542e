/** What can be chosen with an evolution, as options of a select. */

import { labelText } from '../../app/language';
import type { Perso } from '../../model/perso';
import type { Language } from '../../text/language';
import { abilityNames, alignmentNames, attackNames, energyNames } from '../texts/evolution-names';
import { sortOptions } from '../texts/options';
import { attackKinds, attacksPerRank, rankOf } from './eidolon-attacks';

type Offered = readonly [name: string, value: string | number];

/**
 * The value is the name's place in the full list, because numbering comes before the filter: ['',
 * 'a', 'b'] offers a as 1 and b as 2.
 */
const byPlace = (names: readonly string[]): Offered[] =>
  names.map((name, value) => [name, value] as const).filter(([name]) => name !== '');

/**
 * Kinds fed by more than one evolution add up their ranks: "18_1_0,19_1_0," gives 2 for griffes.
 * The kind must be a key of attackKinds, or the lookup throws.
 */
const ranksOf = (kind: string, list: string) =>
  attackKinds[kind].evolutions.reduce((sum, evolution) => sum + rankOf(list, evolution), 0);

const WINGS = 'ailes';

/** Wings strike only as a pair. */
function hasAttack(kind: string, list: string): boolean {
  const rank = ranksOf(kind, list);
  return kind === WINGS ? rank === 1 : rank > 0;
}

const kindsOfAttack = (kinds: readonly string[]) => (list: string) =>
  kinds.filter((kind) => hasAttack(kind, list)).map((kind): Offered => [attackNames[kind], kind]);

/** Attacks that a creature has several of, each of them by its number. */
const several = ['queue', 'dard', 'griffes', 'pinces', 'tentacule'];

/**
 * Kinds outside the list above appear once, under their bare name. The others get one option for
 * each attack, numbered from 1.
 */
function singleAttacks(list: string): Offered[] {
  return Object.keys(attackNames)
    .filter((kind) => hasAttack(kind, list))
    .flatMap((kind): Offered[] => {
      if (!several.includes(kind)) return [[attackNames[kind], kind]];
      // Ranks are not attacks yet: griffes at rank 2 with two attacks per rank makes 4 options,
      // with the values griffes1 to griffes4.
      const count = ranksOf(kind, list) * attacksPerRank(kind);
      return Array.from({ length: count }, (_, n) => [`${attackNames[kind]} #${n + 1}`, `${kind}${n + 1}`] as const);
    });
}

const [, lawful, chaotic, good, evil] = alignmentNames;
/**
 * Keyed by the creature's own letter, with the opposite alignment as the offer. The numbers are
 * the places in alignmentNames, whose first entry is skipped above.
 */
const opposed: Readonly<Record<string, Offered>> = { C: [lawful, 1], L: [chaotic, 2], E: [good, 3], G: [evil, 4] };

/** An eidolon's hide gives way to the alignments opposed to its own. */
function opposedAlignments({ alignement }: Perso): Offered[] {
  // The first letter stands for law or chaos, the last for good or evil. "LG" offers chaotic and
  // evil; a letter without an opposite, such as N, finds nothing and is filtered out, so "N"
  // offers no option.
  return [alignement[0], alignement.at(-1) ?? ''].map((letter) => opposed[letter]).filter(Boolean);
}

const choices: Readonly<Record<string, (list: string, master: Perso) => readonly Offered[]>> = {
  elem: () => byPlace(energyNames),
  elem2: () => byPlace(energyNames.filter((name) => name !== 'sonic')),
  typ_att: kindsOfAttack(Object.keys(attackNames)),
  typ_att2: kindsOfAttack(['coup', 'queue', 'griffes', 'morsure', 'pinces', 'tentacule']),
  typ_att3: kindsOfAttack(['morsure', 'dard']),
  att: singleAttacks,
  car: () => byPlace(abilityNames),
  alig: (_, master) => opposedAlignments(master),
};

/** The options of an evolution's list; "[]" for one that offers nothing. */
export function getOptEidolon(kind: string, list: string, master: Perso, language: Language): string {
  const offered = choices[kind]?.(list, master) ?? [];
  const named = offered.map(([name, value]) => {
    // The number is cut off before the label is looked up, so that labelText gets the plain attack
    // name, and is put back afterwards. Names without " #" leave it undefined and get no suffix.
    const [word, number] = name.split(' #');
    return { text: labelText(word, language) + (number ? ` #${number}` : ''), value };
  });
  return sortOptions(named);
}
