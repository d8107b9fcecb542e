/** Arcana of a magus. One opens another list of spells, one adds spells of wizards. */

import { labelText } from '../../../app/language';
import { classIds } from '../../../model/ids/classes';
import { classSlots } from '../../../model/tables/class-slots';
import { Classes } from '../../../store/classes';
import { listOf } from '../../../text/id-lists';
import { range } from '../../../text/sequences';
import { findNLSCla } from '../../levels/class-levels';
import { maxNivSorts } from '../../spells/spells-per-day';
import { choicesOf } from '../../texts/choices';
import type { NewLevel } from '../new-level';
import { aboutPower as about } from './about';
import { inPlaceOf } from './features';
import { learn, ofClassLevel, ofType } from './learnable';
import { others } from './offers';
import { ask, type ClassOption, type Details, type Offer } from './option';
import { arcaneSpells } from './spells';

const { magus } = classIds;
const MAGUS_ARCANA = 7656;
const BROAD_STUDY = 7673;
const SPELL_BLENDING = 7683;

/** Spell Blending can be chosen again and again. */
const manyTimes = 20;

const arcana = learn({
  belongs: ofType('arcane'),
  levelOf: ofClassLevel(magus),
  hasConditions: true,
  ofFeats: 'arcanes',
  times: ({ id }) => (id === SPELL_BLENDING ? manyTimes : 1),
});

/**
 * Only Broad Study opens this question. It offers the classes that the character has and that own
 * a spell list, magus left out.
 */
const otherCastingClasses: Offer = ({ character, language }, [chosen]) => {
  if (chosen !== BROAD_STUDY || !character) return [];
  const own = classSlots.map((slot) => character[`classe${slot}`]);
  return choicesOf(
    Classes.where(({ id, liste_de_sorts }) => liste_de_sorts && id !== magus && own.includes(id)),
    language,
  );
};

// One spell of the highest level that the magus casts, or two of lower ones

const highestLevel = ({ character, record }: NewLevel) =>
  maxNivSorts(findNLSCla(character, magus) + (record.classe === magus ? 1 : 0), 'bar');

/**
 * Two spells have to be of a lower level than the highest, so with a highest level of 0 only the
 * single spell is offered. highestLevel already counts the magus level that is being taken.
 */
const howMany: Offer = (level, [chosen]) => {
  if (chosen !== SPELL_BLENDING) return [];
  const word = labelText('spell', level.language);
  const one = { text: `1 ${word}`, value: 1 };
  return highestLevel(level) > 0 ? [one, { text: `2 ${word}s`, value: 2 }] : [one];
};

const levelsOf =
  (place: 1 | 2): Offer =>
  (level, answers) => {
    // Position 2 holds the answer to howMany, and no answer counts as 0, so neither place offers a
    // level. With a highest level of 3, one spell may go up to 3, while two spells lower the limit
    // to 2 for both places.
    const many = Number(answers[2] ?? 0);
    const highest = highestLevel(level) - (many === 2 ? 1 : 0);
    return many < place
      ? []
      : range(0, highest)
          .reverse()
          .map((value) => ({ text: String(value), value }));
  };

/** Spells of the level that was chosen right before. */
const spellsOfLevel: Offer = (level, answers) => {
  // This relies on each spell question standing directly after its level question. A question put
  // between them would have its answer read as the spell level.
  const spellLevel = answers.at(-1);
  return spellLevel === undefined ? [] : others(arcaneSpells(Number(spellLevel)))(level, answers);
};

const event = 'checkMelSort';

/**
 * Answers are read by position, counted from an arcana question that has to stand right before
 * these: 0 is the arcana, 1 the class, 2 the number of spells, 3 and 4 the first level and spell,
 * 5 and 6 the second. Adding or moving a question means adjusting howMany, levelsOf and keep.
 */
export const detailsOfArcana: Details = {
  questions: [
    ask('lev3_arcaneMagSpe', 'Choice', otherCastingClasses),
    ask('Lev3_melSort', 'Spells', howMany, {
      look: 'radio',
      panel: 'lev3_melangeSorts',
      event,
      restarts: ['lev3_addSortMaLev1', 'lev3_addSortMaLev2'],
    }),
    ask('lev3_addSortMaLev1', 'Level', levelsOf(1), { event }),
    ask('lev3_addSortMaNom1', ['Spell', '#1'], spellsOfLevel, { about }),
    ask('lev3_addSortMaLev2', 'Level', levelsOf(2), { event, panel: 'lev3_addSortMag2' }),
    ask('lev3_addSortMaNom2', ['Spell', '#2'], spellsOfLevel, { about, panel: 'lev3_addSortMag2' }),
  ],
  // Spells are appended to what the record has, so a caller that starts afresh empties the field
  // first.
  keep({ record }, [, classId, , , spell1, , spell2]) {
    if (classId !== undefined) record.etudesDiversifiees = Number(classId);
    const spells = [spell1, spell2].filter((spell) => spell !== undefined);
    record.melangeDesSorts += listOf(spells);
  },
};

export const magusArcana: ClassOption = {
  features: [MAGUS_ARCANA],
  questions: [
    ask('lev3_arcaneMagus', 'Magus Arcana', arcana, { event: 'changeArcaneMagus', about }),
    ...detailsOfArcana.questions,
  ],
  take(level, answers) {
    inPlaceOf(MAGUS_ARCANA)(level, [answers[0]]);
    // Without this reset, taking the level a second time would list its spells twice, since keep
    // only adds.
    level.record.melangeDesSorts = '';
    detailsOfArcana.keep(level, answers);
  },
};
