/** Prestige classes raise the spells of one or two other classes, which are chosen with the first level. */

import type { Classe } from '../../../model/classe';
import { classSlots } from '../../../model/tables/class-slots';
import { Classes } from '../../../store/classes';
import { choicesOf } from '../../texts/choices';
import type { NewLevel } from '../new-level';
import { others } from './offers';
import { ask, type ClassOption, type Offer } from './option';

/**
 * A text with a 1 anywhere in it passes. A missing class or an unset field counts as empty text
 * and does not.
 */
const advances = (classe: Classe | undefined, progression: 1 | 2) =>
  /1/.test(classe?.[`sorts_PrC${progression}`] ?? '');

/** The character's classes that cast spells of the kind asked for. */
const castingClasses =
  (progression: 1 | 2): Offer =>
  ({ character, classe, language }) => {
    // Without a saved character there are no earlier classes to raise. The second question also
    // ends here when the prestige class raises only one class.
    if (!character || !advances(classe, progression)) return [];
    const own = classSlots.map((slot) => character[`classe${slot}`]);
    // A class that names a kind accepts only an exact match; with no kind set, each class the
    // character has whose `typeLS` is not empty will do.
    const kind = classe?.[`typ_classe_sorts${progression}`];
    return choicesOf(
      Classes.where(({ id, typeLS }) => own.includes(id) && (kind ? typeLS === kind : typeLS !== '')),
      language,
    );
  };

const isFirstLevel = ({ character, classLevel }: NewLevel) => character !== undefined && classLevel === 1;

/**
 * No feature triggers this option: `isOpen` alone does.
 */
export const advancedClasses: ClassOption = {
  isOpen: (level) => isFirstLevel(level) && (advances(level.classe, 1) || advances(level.classe, 2)),
  questions: [
    ask('lev3_PrCSort1', 'Class linked to prestige class for spells', castingClasses(1)),
    ask('lev3_PrCSort2', 'Class #2 linked to prestige class for spells', others(castingClasses(2))),
  ],
  // An unanswered question is stored as 0, so both fields are written each time.
  take({ record }, [first = 0, second = 0]) {
    Object.assign(record, { PrC_sort_1: first, PrC_sort_2: second });
  },
};
