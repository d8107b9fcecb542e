/** How many spells a class learns at a level. */

import type { Classe } from '../../model/classe';
import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { spellLevels } from '../../text/spell-levels';
import { modCar } from '../context';
import { findNLSCla } from '../levels/class-levels';
import { getDimLS } from '../spells/class-spells';
import { maxNivSorts, nbSortsConnusLeveling } from '../spells/spells-per-day';
import { addsSpell } from './favoured-reward';
import type { NewLevel } from './new-level';

export interface SpellsToLearn {
  /** By spell level, from 0. */
  byLevel: readonly number[];
  /** Further ones of a level below the highest, and of any level. */
  lower: number;
  any: number;
  /** Known spells that can be exchanged for others. */
  exchanges: number;
  /** The highest spell level that the class casts, -1 for none. */
  highest: number;
  /** A first book holds all cantrips of the class's list. */
  withCantrips: boolean;
}

/** Whether a class may exchange a spell when it casts as one of a level. */
function mayExchange({ echange_sorts }: Classe, casterLevel: number): boolean {
  if (echange_sorts === 1) return casterLevel >= 4 && casterLevel % 2 === 0;
  return echange_sorts === 2 && casterLevel >= 5 && casterLevel % 3 === 2;
}

const alchemicalList = 'Alc';

/** The spells that a first book has room for beside the cantrips. */
function ofFirstBook({ character, record }: NewLevel, classe: Classe): number {
  const intelligence = (character?.intelligence ?? 0) + record.intelligence;
  return Math.max(0, (getDimLS(classe.nomCS_FR) === alchemicalList ? 2 : 3) + modCar(intelligence));
}

function ofBloodline({ character, classLevel }: NewLevel, classe: Classe): number {
  const isArcane = classe.id === classIds.sorcerer && character?.lignage === domainIds.arcaneBloodline;
  return isArcane && [9, 13, 17].includes(classLevel) ? 1 : 0;
}

export function spellsToLearn(level: NewLevel, classe: Classe): SpellsToLearn {
  const { character, record } = level;
  const isOwnClass = classe.id === record.classe;
  const casterLevel = findNLSCla(character, classe.id) + 1;
  const progression = classe.type_nb_sorts_connus;
  const withCantrips = progression === '' && classe.grimoire && casterLevel === 1;
  return {
    byLevel: spellLevels.map((spellLevel) =>
      progression === '' ? 0 : nbSortsConnusLeveling(casterLevel, spellLevel, progression, classe.id),
    ),
    lower: isOwnClass && addsSpell(level) ? 1 : 0,
    any: withCantrips
      ? ofFirstBook(level, classe)
      : classe.sorts_sup_par_niveau + (isOwnClass ? ofBloodline(level, classe) : 0),
    exchanges: mayExchange(classe, casterLevel) ? 1 : 0,
    highest: maxNivSorts(casterLevel, classe.type_nb_sorts_jour),
    withCantrips,
  };
}

export interface SpellsLeft {
  byLevel: readonly number[];
  lower: number;
  any: number;
  exchanges: number;
}

const countOf = (levels: readonly number[], level: number) => levels.filter((found) => found === level).length;
const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/**
 * What is left to learn after spells of some levels were learnt and others given away for them; undefined when that is
 * more than the class may learn. What a level has no room for counts as a lower spell first, then as one of any level.
 */
export function spellsLeft(
  { byLevel, lower, any, exchanges, highest }: SpellsToLearn,
  learnt: readonly number[],
  exchanged: readonly number[],
): SpellsLeft | undefined {
  const rooms = byLevel.map((count, level) => count + countOf(exchanged, level) - countOf(learnt, level));
  const beyond = rooms.map((room) => Math.max(0, -room));
  const lowerLeft = lower - sum(beyond.slice(0, Math.max(0, highest)));
  const left = {
    byLevel: rooms.map((room) => Math.max(0, room)),
    lower: Math.max(0, lowerLeft),
    any: any - sum(beyond.slice(Math.max(0, highest))) + Math.min(0, lowerLeft),
    exchanges: exchanges - exchanged.length,
  };
  return left.any < 0 || left.exchanges < 0 ? undefined : left;
}
