import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, isPouIn, listOf } from '../../text/id-lists';
import { levelForClass, spellLists } from './class-spells';

const everyone = spellLists('Ens Pre Bar Sor Dru Pal Rod Alc Mag Inq Con Ade Ant');

/** The levels that a spell has for the classes that know it. */
export function levelsOnLists(spell: Pouvoir): number[] {
  return everyone.map((list) => spell[list]).filter((level) => level !== undefined);
}

const leading = spellLists('Ens Pre Dru Sor Alc Con Bar Mag Inq Pal Ant Rod');
const divine = spellLists('Pre Dru Inq Pal Ant Rod');
const arcane = spellLists('Ens Sor Alc Con Bar Mag');

/**
 * The level of a spell on the first list that has it: of the divine lists with "Div", of the arcane ones with any other
 * word. -1 when none has it.
 */
export function getNivSort(spell: Pouvoir | undefined, kind = ''): number {
  const lists = kind === '' ? leading : kind === 'Div' ? divine : arcane;
  const list = lists.find((list) => spell?.[list] !== undefined);
  return (list && spell?.[list]) ?? -1;
}

/** The spells of a list that are of a level for a class. */
export function filtreSortsNiv(spells: string, classId: number, level: number, powers: string): string {
  const knowsDruidSpells = classId === classIds.oracle && isPouIn(powers, powerIds.friendToTheAnimals);
  return listOf(
    entriesOf(spells).filter((id) => {
      const spell = Pouvoirs.getById(Number(id));
      if (!spell) return false;
      return levelForClass(spell, classId) === level || (knowsDruidSpells && spell.Dru === level);
    }),
  );
}

/** The highest level of the listed spells for a class, -1 when it has none of them. */
export function getNivMaxSort(spells: string, classId: number): number {
  const levels = entriesOf(spells).map((id) => {
    const spell = Pouvoirs.getById(Number(id));
    return (spell && levelForClass(spell, classId)) ?? -1;
  });
  return Math.max(-1, ...levels);
}
