/** Schools of wizards. A specialist has difficulties with one or two others. */

import type { Domaine } from '../../../model/domaine';
import { classIds } from '../../../model/ids/classes';
import { domainIds } from '../../../model/ids/domains';
import { powerIds } from '../../../model/ids/powers';
import { Domaines } from '../../../store/domains';
import { isPouIn } from '../../../text/id-lists';
import { specialistSchool } from '../../spells/schools';
import { choicesOf } from '../../texts/choices';
import { aboutDomain } from './about';
import { allOf } from './domains';
import { add, remove } from './features';
import { others, textsWithValues } from './offers';
import { type Answer, ask, type ClassOption, type Offer } from './option';

/**
 * Lets a wizard choose a school and its opposition schools, and writes them to the record. The
 * first answer steers the rest: an element gets a single opposed school, other specialists are
 * asked for two, and the schools in schoolsOfNecromancy also ask for a feat. Both opposition
 * questions draw on the same list, which isOpposedTo filters for the school chosen.
 */
const schoolsOfNecromancy = [44, 60];

const schoolOf = (chosen: Answer) => specialistSchool(Number(chosen));

/** Air and earth face each other, water and fire. */
const facing: Readonly<Record<number, number>> = { 34: 45, 45: 34, 37: 40, 40: 37 };

/** An element is opposed to the one that it faces, any other school to those of the common kind. */
function isOpposedTo(school: Domaine, other: Domaine): boolean {
  // School 34 leaves just 45 here. An element without an entry in the table faces nothing, so its
  // list is empty.
  if (school.ecole === 'element') return other.id === facing[school.id];
  // The school itself, the universalist one and the schools in ecole_liee are left out. The comma
  // added to ecole_liee closes its last id, as in other id lists.
  return (
    other.ecole === 'base' &&
    ![school.id, domainIds.universalistSchool].includes(other.id) &&
    !isPouIn(`${school.ecole_liee},`, other.id)
  );
}

/**
 * For a class other than wizard, or where specialistSchool finds nothing, school is undefined and
 * no opposed school is offered.
 */
const opposed: Offer = ({ language, record }, [chosen]) => {
  const school = record.classe === classIds.wizard ? schoolOf(chosen) : undefined;
  const schools = Domaines.where(
    (other) => other.domaine === 'ecole' && school !== undefined && isOpposedTo(school, other),
  );
  return choicesOf(schools, language);
};

const ARCANE_SCHOOL = 19;

export const arcaneSchool: ClassOption = {
  features: [ARCANE_SCHOOL],
  questions: [
    ask('lev3_ecole', 'School', allOf('ecole'), {
      event: 'changeEcole',
      start: () => domainIds.universalistSchool,
      about: aboutDomain,
    }),
    ask('lev3_ecoleOpp1', ['Opposition Schools', '#1'], opposed, { event: 'changeEcoleOpp', panel: 'lev3_ecoOppMag' }),
    ask(
      'lev3_ecoleOpp2',
      ['Opposition Schools', '#2'],
      (level, answers) => (schoolOf(answers[0])?.ecole === 'element' ? [] : others(opposed)(level, answers)),
      { event: 'changeEcoleOpp', panel: 'lev3_ecoOppMag' },
    ),
    ask(
      'lev3_necroChoiRad',
      'Feat',
      (level, answers) =>
        schoolsOfNecromancy.includes(Number(answers[0]))
          ? textsWithValues({ 'Command Undead': powerIds.commandUndead, 'Turn Undead': powerIds.turnUndead })(
              level,
              answers,
            )
          : [],
      { look: 'radio', panel: 'lev3_necroChoix' },
    ),
  ],
  // An opposed school that was not asked for is stored as an empty string, as the second one is
  // for an element. The school lives in the record, so the feature that announced the choice is
  // removed.
  take(level, [school, opposed1 = '', opposed2 = '', feat]) {
    add(level, feat);
    remove(level, ARCANE_SCHOOL);
    Object.assign(level.record, { ecole: school, ecole_opp1: opposed1, ecole_opp2: opposed2 });
  },
};
