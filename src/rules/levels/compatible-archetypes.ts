import { bardPerformances } from '../../data/bard-performances';
import { classIds } from '../../model/ids/classes';
import { levels } from '../../model/levels';
import { Archetypes } from '../../store/archetypes';
import { comItemListe, isPouIn } from '../../text/id-lists';
import { genRepBard } from './option-levels';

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
  return levels.every((level) => {
    const field = `pou_remp_niv${level}` as const;
    return comItemListe(first[field], second[field]) === '';
  });
}
