/** The powers switched on, as the head of the sheet groups them. */

import type { Pouvoir } from '../../model/pouvoir';
import { Afflictions } from '../../store/afflictions';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, listOf } from '../../text/id-lists';
import type { Context } from '../context';

const afflictionOf = (power: Pouvoir) => Afflictions.getById(power.affliction)?.type;

const onEnemies = (given: string) => given === '1';

/** Powers that help some and harm others, by what was entered. */
const harmful: Readonly<Record<number, (given: string) => boolean>> = {
  3094: onEnemies, // Prayer
  3754: (given) => given.endsWith('1'), // Resistant Touch
  6525: onEnemies, // Foretell
  6530: onEnemies, // Shape Emotions
  7742: onEnemies, // Cleansing Flame
};

type Harms = (power: Pouvoir) => boolean;

const kinds: readonly ((power: Pouvoir, harms: Harms) => boolean)[] = [
  (power, harms) => !harms(power) && power.type !== 'etat',
  (power, harms) => harms(power) && power.type !== 'etat' && power.type !== 'affliction',
  (power) => power.type === 'affliction' && afflictionOf(power) === 'malediction',
  (power) => power.type === 'affliction' && afflictionOf(power) === 'maladie',
  (power) => power.type === 'affliction' && afflictionOf(power) === 'poison',
];

/** Five lists: beneficial powers, harmful ones, curses, diseases and poisons. Conditions are in none. */
export function typPouActives(c: Context): string[] {
  const harms: Harms = ({ id, effet_nefaste }) => harmful[id]?.(c.variable(id)) ?? effet_nefaste;
  const lists: string[][] = kinds.map(() => []);
  for (const id of entriesOf(String(c.slotValue('pouvoirs_actives_liId')))) {
    const power = Pouvoirs.getById(Number(id));
    const kind = power ? kinds.findIndex((isOfKind) => isOfKind(power, harms)) : -1;
    lists[kind]?.push(id);
  }
  return lists.map(listOf);
}
