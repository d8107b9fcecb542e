/**
 * The classes that learn spells at a level, each in a turn of its own. A prestige class can advance the spells of one or
 * two others.
 */

import type { Classe } from '../../model/classe';
import { Classes } from '../../store/classes';
import { getNumCla } from '../levels/class-levels';
import { advancedClasses } from '../spells/caster-levels';
import type { NewLevel } from './new-level';

const learnsSpells = (classe: Classe) => classe.type_nb_sorts_connus !== '' || classe.sorts_sup_par_niveau > 0;

/** The classes that the prestige class taken advances at this level, as long as they know their spells by number. */
function advancedNow({ character, record, classe, classLevel }: NewLevel): readonly (Classe | undefined)[] {
  if (!classe) return [];
  const slot = character ? getNumCla(character, classe.id) : 0;
  const chosen = character && slot ? advancedClasses(character, slot) : [record.PrC_sort_1, record.PrC_sort_2];
  return [classe.sorts_PrC1, classe.sorts_PrC2].map((levels, place) => {
    const advanced = levels[classLevel - 1] === '1' ? Classes.getById(chosen[place]) : undefined;
    return advanced?.type_nb_sorts_connus ? advanced : undefined;
  });
}

/** The class of the level comes first where it learns spells itself. */
export function classesLearning(level: NewLevel): Classe[] {
  const [first, second] = advancedNow(level);
  const { classe } = level;
  return [classe && learnsSpells(classe) ? classe : first, second].filter((learning) => learning !== undefined);
}
