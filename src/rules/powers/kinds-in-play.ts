/** The powers switched on, as the head of the sheet groups them. */

import type { Pouvoir } from '../../model/pouvoir';
import { Afflictions } from '../../store/afflictions';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, listOf } from '../../text/id-lists';

const afflictionOf = (power: Pouvoir) => Afflictions.getById(power.affliction)?.type;

const kinds: readonly ((power: Pouvoir) => boolean)[] = [
  (power) => !power.effet_nefaste && power.type !== 'etat',
  (power) => power.effet_nefaste && power.type !== 'etat' && power.type !== 'affliction',
  (power) => power.type === 'affliction' && afflictionOf(power) === 'malediction',
  (power) => power.type === 'affliction' && afflictionOf(power) === 'maladie',
  (power) => power.type === 'affliction' && afflictionOf(power) === 'poison',
];

/** Five lists: beneficial powers, harmful ones, curses, diseases and poisons. Conditions are in none. */
export function typPouActives(powers: string): string[] {
  const lists: string[][] = kinds.map(() => []);
  for (const id of entriesOf(powers)) {
    const power = Pouvoirs.getById(Number(id));
    const kind = power ? kinds.findIndex((isOfKind) => isOfKind(power)) : -1;
    lists[kind]?.push(id);
  }
  return lists.map(listOf);
}
