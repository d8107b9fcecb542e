import { featuresGainedAt, featuresReplacedAt } from '../../model/numbered-fields';
import { ArchetypesAni } from '../../store/archetypes';
import { Evolutions } from '../../store/eidolons';
import { effacerItemListe, entriesOf, listOf } from '../../text/id-lists';

/** The powers of a familiar once its archetype has replaced some up to a level. */
export function transPouSupFam(powers: string, level: number, archetypeId: number): string {
  const archetype = ArchetypesAni.getById(archetypeId);
  if (!archetype) return powers;
  let changed = powers;
  for (let reached = 1; reached <= level; reached++) {
    changed = effacerItemListe(featuresReplacedAt(archetype, reached), changed) + featuresGainedAt(archetype, reached);
  }
  return changed;
}

const multiattack = '862';
const secondAttack = '3261';
const cheetahAndLeopard = [416, 417];
const SPRINT = 2470;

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
  return listOf(cheetahAndLeopard.includes(creature) && level >= 4 ? [...withAttacks, SPRINT] : withAttacks);
}

/** What an eidolon's evolutions give: "9_2_0,11_1_0," is evolution 9 at rank 2 and evolution 11. */
export function transEvolToPou(evolutions: string): string {
  return entriesOf(evolutions)
    .map((entry) => Evolutions.getById(Number(entry.split('_', 1)[0]))?.pouvoirs ?? '')
    .join('');
}
