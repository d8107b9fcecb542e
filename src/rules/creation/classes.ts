import type { Archetype } from '../../model/archetype';
import type { Classe } from '../../model/classe';
import { classKinds } from '../../model/ids/classes';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { de, deM } from '../../text/dice';
import { isPouIn, isPouInOu } from '../../text/id-lists';
import { areCompatibleArch } from '../levels/compatible-archetypes';

/** A prestige class is never a favoured one. */
export const favourableClasses = (): Classe[] => Classes.where(({ typ_classe }) => typ_classe !== classKinds.prestige);

export const archetypesOf = (classId: number): Archetype[] => Archetypes.where(({ classe }) => classe === classId);

/** The archetypes that go together with one of the same class. */
export const archetypesBeside = ({ id, classe }: Archetype): Archetype[] =>
  archetypesOf(classe).filter((other) => other.id !== id && areCompatibleArch(id, other.id));

const RICH_PARENTS = 4284;
const BRIGAND = 6184;

/** Gold that a trait fixes for every class; undefined where the class decides. */
export const fixedGold = (traits: string): number | undefined => (isPouIn(traits, RICH_PARENTS) ? 900 : undefined);

/** What a character of 1st level starts with, in gold: ten times the dice of its class, rolled or on average. */
export function startingGold(classe: Classe, traits: string, onAverage: boolean): number {
  const dice = onAverage ? deM(classe.or, true) : de(classe.or);
  return fixedGold(traits) ?? 10 * dice + (isPouIn(traits, BRIGAND) ? 100 : 0);
}

/** Some traits cost half of it. */
export const goldLeft = (gold: number, traits: string): number =>
  isPouInOu(traits, '7300,7303,7304,') ? Math.floor(gold / 2) : gold;
