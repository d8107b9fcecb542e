import type { Pouvoir } from '../../model/pouvoir';
import type { Race } from '../../model/race';
import { Races } from '../../store/races';
import { entriesOf, listOf } from '../../text/id-lists';
import { powersIn } from '../powers-in';

/** The racial traits that a new character has, and those that it may swap in. */
export interface RacialTraits {
  readonly chosen: readonly Pouvoir[];
  readonly available: readonly Pouvoir[];
}

const traitsOf = (ids: string): Pouvoir[] => powersIn(entriesOf(ids));

export function standardTraits(race: Race): RacialTraits {
  return { chosen: traitsOf(race.traits_de_base), available: traitsOf(race.traits_optionnels) };
}

/** The traits of a race as they were chosen before. */
export function traitsAsChosen(race: Race, traits: string): RacialTraits {
  const chosen = traitsOf(withoutHeritage(traits));
  const all = traitsOf(race.traits_de_base + race.traits_optionnels);
  return { chosen, available: all.filter((trait) => !chosen.includes(trait)) };
}

const replacedBy = (trait: Pouvoir): number[] =>
  [trait.trait_remplace1, trait.trait_remplace2].filter((id) => id !== undefined && id !== 0) as number[];

/**
 * Takes a trait from those available. What it replaces leaves, and so does every trait that replaces the same or the
 * trait itself; what else these had replaced comes back. Nothing changes when the race lacks what it replaces.
 */
export function swapTrait({ chosen, available }: RacialTraits, taken: Pouvoir): RacialTraits {
  const replaced = replacedBy(taken);
  const claimed = [taken.id, ...replaced];
  const leaving = chosen.filter(
    (trait) => replaced.includes(trait.id) || replacedBy(trait).some((id) => claimed.includes(id)),
  );
  const freed = leaving.flatMap((trait) => [trait.id, ...replacedBy(trait)]);
  const fits = leaving.length > 0 && replaced.every((id) => freed.includes(id));
  if (!fits) return { chosen, available };

  const returning = available.filter((trait) => freed.includes(trait.id) && !claimed.includes(trait.id));
  const moved = [taken, ...returning];
  return {
    chosen: [...chosen.filter((trait) => !leaving.includes(trait)), ...moved],
    available: [...available.filter((trait) => !moved.includes(trait)), ...leaving],
  };
}

/** A subtype of a race comes with alternate traits. */
export function traitsOfSubtype(race: Race, subtype: Race | undefined): RacialTraits {
  return traitsOf(subtype?.traits_sup ?? '').reduce(
    (traits, trait) => (traits.available.includes(trait) ? swapTrait(traits, trait) : traits),
    standardTraits(race),
  );
}

/** Two traits have a form of their own for each heritage. */
const heritageForms: Readonly<Record<number, Readonly<Record<number, number>>>> = {
  18: { 4491: 8065, 4492: 8066 }, // Agathion-Blooded (Idyllkin)
  19: { 4491: 8067, 4492: 8068 }, // Angel-Blooded (Angelkin)
  20: { 4491: 8069, 4492: 8070 }, // Archon-Blooded (Lawbringer)
  21: { 4491: 8071, 4492: 8072 }, // Azata-Blooded (Musetouched)
  22: { 4491: 8073, 4492: 8074 }, // Garuda-Blooded (Plumekith)
  23: { 4491: 8075, 4492: 8076 }, // Peri-Blooded (Emberkin)
};

const plainForms = new Map(
  Object.values(heritageForms).flatMap((forms) => Object.entries(forms).map(([plain, form]) => [String(form), plain])),
);

export function transIdTraitRacial(trait: number, heritage: number): number {
  return heritageForms[heritage]?.[trait] ?? trait;
}

export function withoutHeritage(traits: string): string {
  return listOf(entriesOf(traits).map((id) => plainForms.get(id) ?? id));
}

const SUBTYPE = 4;
const HERITAGE = 5;

export const racesOfType = (type: number): Race[] => Races.where((race) => race.type_de_race === type);
export const subtypesOf = (race: Race): Race[] =>
  racesOfType(SUBTYPE).filter(({ race_affiliee }) => race_affiliee === race.id);
export const heritagesOf = (race: Race): Race[] =>
  racesOfType(HERITAGE).filter(({ race_affiliee }) => race_affiliee === race.id);

/** The race whose ability adjustments count: some heritages have their own. */
export function adjustingRace(race: number, heritage: number): Race | undefined {
  const inherited = Races.getById(heritage);
  return inherited?.chgt_carac ? inherited : Races.getById(race);
}
