import { ArchetypesAni } from '../../store/archetypes';
import { Evolutions } from '../../store/eidolons';
import { effacerItemListe, enleveNum, entriesOf, isPouIn } from '../../text/id-lists';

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

const multiattack = 862;
const secondAttack = 3261;
const apes = [416, 417];

/** The same for an animal companion; with fewer than three natural attacks Multiattack is a second attack. */
export function transPouSupCompAni(
  creature: number,
  powers: string,
  level: number,
  archetypeId: number,
  naturalAttacks: number,
): string {
  let changed = transPouSupFam(powers, level, archetypeId);
  if (naturalAttacks < 3 && isPouIn(changed, multiattack)) {
    changed = changed.replace(`${multiattack},`, `${secondAttack},`);
  }
  return apes.includes(creature) && level >= 4 ? `${changed}2470,` : changed;
}

/** What an eidolon's evolutions give: "9_2_0,11_1_0," is evolution 9 at rank 2 and evolution 11. */
export function transEvolToPou(evolutions: string): string {
  return entriesOf(evolutions)
    .map((entry) => Evolutions.getById(Number(entry.split('_', 1)[0]))?.pouvoirs ?? '')
    .join('');
}
