import { bardPerformances } from '../../data/bard-performances';
import { archetypeIds } from '../../model/ids/archetypes';
import { classIds } from '../../model/ids/classes';
import { levels } from '../../model/levels';
import { Archetypes } from '../../store/archetypes';
import { comItemListe, isPouIn } from '../../text/id-lists';
import { genRepBard } from './option-levels';

/** By class, the archetypes that give up its spells. */
export const archetypesWithoutSpells: Readonly<Record<number, readonly number[]>> = {
  [classIds.paladin]: [archetypeIds.warriorOfTheHolyLight],
  [classIds.ranger]: [archetypeIds.skirmisher, archetypeIds.trapper],
};

/** Whether two archetypes of the bard go together: one of them at least keeps each performance. */
export function isBardArchComp(archetype1: number, archetype2: number): boolean {
  const kept = genRepBard(undefined, 20, archetype1) + genRepBard(undefined, 20, archetype2);
  return bardPerformances.every(([, power]) => isPouIn(kept, power));
}

/** Whether two archetypes go together: of one class, and neither takes what the other takes at the same level. */
export function areCompatibleArch(archetype1: number, archetype2: number): boolean {
  if (archetype1 === 0 || archetype2 === 0) return true;
  const [first, second] = [archetype1, archetype2].map((id) => Archetypes.getById(id));
  if (!first || !second || first.classe !== second.classe) return false;
  if (first.classe === classIds.bard && !isBardArchComp(archetype1, archetype2)) return false;
  if ([archetype1, archetype2].every((id) => archetypesWithoutSpells[first.classe]?.includes(id))) return false;
  return levels.every((level) => {
    const field = `pou_remp_niv${level}` as const;
    return comItemListe(first[field], second[field]) === '';
  });
}
