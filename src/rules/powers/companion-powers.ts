import { ArchetypesAni } from '../../store/archetypes';
import { Evolutions } from '../../store/eidolons';
import { effacerItemListe, entriesOf, listOf } from '../../text/id-lists';

/** The powers of a familiar once its archetype has replaced some up to a level. */
export function transPouSupFam(powers: string, level: number, archetypeId: number): string {
  const archetype = ArchetypesAni.getById(archetypeId) as unknown as Record<string, string> | undefined;
  if (!archetype) return powers;
  let changed = powers;
  for (let reached = 1; reached <= level; reached++) {
    changed = effacerItemListe(archetype[`pou_remp_niv${reached}`], changed) + (archetype[`pou_niv${reached}`] ?? '');
  }
  return changed;
}

const multiattack = '862';
const secondAttack = '3261';
const cheetahAndLeopard = [416, 417];
const sprint = 2470;

/** The same for an animal companion; with fewer than three natural attacks Multiattack is a second attack. */
export function transPouSupCompAni(
  creature: number,
  powers: string,
  level: number,
  archetypeId: number,
  naturalAttacks: number,
): string {
  const owned = entriesOf(transPouSupFam(powers, level, archetypeId));
  const withAttacks = owned.map((power) => (power === multiattack && naturalAttacks < 3 ? secondAttack : power));
  return listOf(cheetahAndLeopard.includes(creature) && level >= 4 ? [...withAttacks, sprint] : withAttacks);
}

/** What an eidolon's evolutions give: "9_2_0,11_1_0," is evolution 9 at rank 2 and evolution 11. */
export function transEvolToPou(evolutions: string): string {
  return entriesOf(evolutions)
    .map((entry) => Evolutions.getById(Number(entry.split('_', 1)[0]))?.pouvoirs ?? '')
    .join('');
}
