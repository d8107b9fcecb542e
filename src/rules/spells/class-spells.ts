import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { Classes } from '../../store/classes';
import { Sorts } from '../../store/power-lists';
import { listOf } from '../../text/id-lists';
import { type ClassSlot, findNivArch, findNivCla } from '../levels/class-levels';

/** Classes that cast from the list of another one. */
const sharedLists: Readonly<Record<string, string>> = { Magicien: 'Ens', Oracle: 'Pre' };

/** The key of a class's spell list, under which spells have their levels, from its French name. */
export function getDimLS(className: string): string {
  return sharedLists[className] ?? className.slice(0, 3);
}

/** Every spell of a level on a class's list. */
export function grimoireTousSorts(classId: number, level: number): string {
  const list = getDimLS(Classes.getById(classId)?.nomCS_FR ?? '') as keyof Pouvoir;
  return listOf(Sorts.records.filter((spell) => spell[list] === level).map((spell) => spell.id));
}

/** The highest class slot without a spell list: a borrowed list of paladin spells goes there. 0 when there is none. */
export function getSortsClaNumLibre(record: Perso): ClassSlot | 0 {
  if (findNivCla(record, 8) > 0) return 0;
  const free = ([5, 4, 3, 2, 1] as const).find((slot) => !Classes.getById(record[`classe${slot}`])?.liste_de_sorts);
  return free ?? 0;
}

/** Whether an archetype takes the class's spells away: a ranger with archetype 89 has none. */
export function getSortsAnnul(record: Perso, classId: number): boolean {
  return classId === 10 && findNivArch(record, 89) > 0;
}
