/** The longer names of traits and racial traits: with their place, their race or their kind. */

import { letterEntities } from '../text/entities';
import { bilingual, type Language, languageSuffix } from '../text/language';
import { numRacToLan, typTraitToLan } from '../text/vocabulary';
import { traitPlaces } from './tables/trait-places';

interface Named {
  id: number;
  numId: number;
  type: string;
  nom_EN: string;
  nom_FR: string;
  type_de_trait: string;
  trait_race: number | string;
  race_du_trait_racial2: number;
}

/**
 * Each id of a row leads to the same pair of names. The keys `english` and `francais` are the
 * `Language` values, so `place` can index the pair directly.
 */
const places = new Map(
  traitPlaces.flatMap(([ids, english, french]) => ids.map((id) => [id, { english, francais: letterEntities(french) }])),
);

function nameIn(power: Named, language: Language): string {
  return power[`nom_${languageSuffix(language)}`];
}

/**
 * An empty result means that there is nothing to put in parentheses; `traitName` then returns the
 * bare name.
 */
function place(power: Named, language: Language): string {
  switch (power.type_de_trait) {
    case 'regional':
      return places.get(power.numId)?.[language] ?? '';
    case 'racial':
      // `trait_race` holds a number or a string, hence the conversion; the AP17 case compares it
      // with a letter instead.
      return numRacToLan(Number(power.trait_race), language);
    case 'AP17':
      if (power.trait_race !== 'R') return '';
      return bilingual(['Reason to Protest', 'Raison de protester'], language);
    default:
      return '';
  }
}

export function traitName(power: Named, language: Language): string {
  const name = nameIn(power, language);
  const from = power.type === 'trait' ? place(power, language) : '';
  return from === '' ? name : `${name} (${from})`;
}

export function traitNameWithKind(power: Named, language: Language): string {
  const name = traitName(power, language);
  return power.type === 'trait' ? `${name} [${typTraitToLan(power.type_de_trait, language)}]` : name;
}

/**
 * Race 0 means that no race is set, so the name stays as it is.
 */
export function racialTraitName(power: Named, language: Language): string {
  const name = nameIn(power, language);
  const race = power.race_du_trait_racial2;
  if (power.type !== 'trait racial' || race === 0) return name;
  const ofRace = ` [${numRacToLan(race, language)}]`;
  // The stored name may already end with the race in another case. With ` [Elf]` as suffix, `Foo
  // [elf]` loses its last 6 characters, leading space included, and becomes `Foo [Elf]` instead of
  // naming the race twice.
  const hasIt = name.toLowerCase().endsWith(ofRace.toLowerCase());
  return (hasIt ? name.slice(0, -ofRace.length) : name) + ofRace;
}
