/** Curses, mysteries and revelations of oracles. */

import { classIds } from '../../../model/ids/classes';
import { powerIds } from '../../../model/ids/powers';
import type { Pouvoir } from '../../../model/pouvoir';
import { Armes_temp1 } from '../../../store/items';
import { Langues2 } from '../../../store/origins';
import { Pouvoirs } from '../../../store/powers';
import { getValBazChp } from '../../../text/bazar';
import { isPouIn, listOf } from '../../../text/id-lists';
import { idSet } from '../../id-sets';
import { meets } from '../../prerequisites';
import { isTrainedWith } from '../../prerequisites/proficiencies';
import { choicesOf } from '../../texts/choices';
import { manoeuvres } from '../../texts/rules-words';
import type { NewLevel } from '../new-level';
import { aboutDomain, aboutPower } from './about';
import { animals } from './animals';
import { allOf } from './domains';
import { add, inPlaceOf, isKnown, remove } from './features';
import { others, sorted, textsWithValues } from './offers';
import { type Answer, ask, type ClassOption, type Details, type Offer } from './option';

/**
 * Languages that the character already speaks through the curse are left out. Without a character
 * both slots are undefined, so the whole table is offered.
 */
const tongues: Offer = ({ character, language }) => {
  const known = [character?.mal_ora_tongues_la1, character?.mal_ora_tongues_la2];
  return choicesOf(
    Langues2.where(({ id }) => !known.includes(id)),
    language,
  );
};
/**
 * Each call makes a question of its own. Given answers are looked up by the question object and
 * not by its itemId, so the two options that use this field do not share an answer.
 */
const tongue = (offer: Offer) => ask('lev3_mal_multilingue_langue', 'Language', offer);

/**
 * No language is written as 0, which is what any curse other than tongues leaves here.
 */
function speak({ record }: NewLevel, language: Answer): void {
  record.mal_ora_tongues_la = Number(language ?? 0);
}

const CURSE = 54;

export const curse: ClassOption = {
  features: [CURSE],
  questions: [
    ask(
      'lev3_malediction',
      'Curse',
      ({ language }) =>
        choicesOf(
          Pouvoirs.where(({ type }) => type === 'malediction'),
          language,
        ),
      { event: 'changeMalediction', about: aboutPower },
    ),
    tongue((level, answers) => (answers[0] === powerIds.tongues ? tongues(level, answers) : [])),
  ],
  // The language is undefined unless the curse of tongues was chosen, since its field then has
  // nothing to offer. The feature that opened the option goes once the curse itself is listed.
  take(level, [chosen, language]) {
    add(level, chosen);
    remove(level, CURSE);
    speak(level, language);
  },
};

const isOracle = ({ record }: NewLevel) => record.classe === classIds.oracle;

/** The curse of tongues brings a second language at the fifth level. */
export const furtherTongue: ClassOption = {
  // The curse must come from an earlier level: isKnown looks at the character and not at the list
  // that this level is filling.
  isOpen: (level) => isOracle(level) && level.classLevel === 5 && isKnown(level, powerIds.tongues),
  questions: [tongue(tongues)],
  take: (level, [language]) => speak(level, language),
};

const MYSTERY = 55;

export const mystery: ClassOption = {
  features: [MYSTERY],
  questions: [ask('lev3_mys', 'Mystery', allOf('mystere'), { event: 'changeMystere', about: aboutDomain })],
  // A mystery is a domain and not a power, so it goes into a field of its own and the feature is
  // removed instead of replaced.
  take(level, [chosen]) {
    remove(level, MYSTERY);
    level.record.mystere_ora = Number(chosen);
  },
};

// Revelations

const MANEUVER_MASTERY = 5048;
const WEAPON_MASTERY = 5049;

/**
 * The mystery may have been chosen on this same form, so the record is asked before the character.
 * That works because the mystery stands before the revelation in classOptions and is already
 * written by then. A 0 in the record also falls through to the character's mystery.
 */
function revelations(level: NewLevel): Pouvoir[] {
  const { character, record } = level;
  const mystery = record.mystere_ora || character?.mystere_ora;
  const known = idSet(character?.pouvoirs_du_perso ?? '');
  const who = level.applicant();
  return Pouvoirs.where(
    (power) =>
      power.type === 'revelation' &&
      power.domaine === mystery &&
      isPouIn(power.pouvoirs_ajoutes_glob, powerIds.revelation) &&
      !known.has(power.id) &&
      power.niv_min_typ <= level.levelIn(classIds.oracle) &&
      meets(who, power.conditions, power),
  );
}

/**
 * Offers something only when the first answer is the given revelation, so the revelation has to be
 * the first question of the option. Otherwise the empty list leaves the field unasked and its
 * answer undefined.
 */
const askedFor =
  (revelation: number, offer: Offer): Offer =>
  (level, answers) =>
    answers[0] === revelation ? offer(level, answers) : [];

const trainedWeapons: Offer = (level) => {
  const who = level.applicant();
  return choicesOf(
    Armes_temp1.where(({ id }) => isTrainedWith(who, id)),
    level.language,
  );
};

/** The kinds of animals that the character can speak with: one, and one more every third level. */
const numbersOfAnimals = [1, 2, 3, 4, 5, 6, 7] as const;

/**
 * Field n opens when n is at most 1 + level / 3, rounded down: at oracle level 7 that is 3, so
 * fields 4 to 7 stay empty. Each field leaves out the animals chosen in those before it.
 */
const animalNumber = (itemId: string, title: string, n: number, offer: Offer) =>
  ask(
    itemId,
    [title, `#${n}`],
    (level, answers) => (n <= 1 + Math.floor(level.levelIn(classIds.oracle) / 3) ? others(offer)(level, answers) : []),
    {
      // Begins with the nth animal that the character has. A missing entry gives NaN, which
      // becomes undefined, and the field then falls back to its first choice.
      start: ({ character }) => {
        const known = getValBazChp(character?.option_baz ?? '', 'communication_animaux', 'str');
        return Number(known.split(',')[n - 1]) || undefined;
      },
    },
  );

/**
 * Fields that the level does not open answer undefined and must not reach the list.
 */
const listed = (animals: readonly Answer[]) => listOf(animals.filter((animal) => animal !== undefined));

export const detailsOfRevelations: Details = {
  questions: [
    ask(
      'lev3_choixRevelation',
      'Maneuver',
      askedFor(
        MANEUVER_MASTERY,
        sorted(textsWithValues(Object.fromEntries(manoeuvres.map((name, place) => [name, place])))),
      ),
    ),
    ask('lev3_choix2Revelation', 'Weapon', askedFor(WEAPON_MASTERY, trainedWeapons)),
    ...numbersOfAnimals.map((n) =>
      animalNumber('lev3_choix2Revelation', 'Animal', n, askedFor(powerIds.speakWithAnimals, animals)),
    ),
  ],
  // Answers are read by position, so this order must match the questions above, after the
  // revelation itself. Manoeuvres are numbered from 0, which is why the test is for undefined and
  // not for a falsy value.
  keep({ record }, [chosen, manoeuvre, weapon, ...animals]) {
    if (manoeuvre !== undefined) record.maitrise_des_manoeuvres = String(manoeuvre);
    if (weapon !== undefined) record.maitrise_des_armes = Number(weapon);
    if (chosen === powerIds.speakWithAnimals) record.communication_animaux = listed(animals);
  },
};

export const revelation: ClassOption = {
  features: [powerIds.revelation],
  questions: [
    ask('lev3_revelation', 'Revelation', (level) => choicesOf(revelations(level), level.language), {
      event: 'changeRevelation',
      about: aboutPower,
    }),
    ...detailsOfRevelations.questions,
  ],
  // Only the first answer is a power. The others are numbers of manoeuvres, weapons or animals and
  // would be listed as powers if they were passed on.
  take(level, answers) {
    inPlaceOf(powerIds.revelation)(level, [answers[0]]);
    detailsOfRevelations.keep(level, answers);
  },
};

/**
 * Opens at oracle levels 3, 6, 9 and so on, when one more field appears. The earlier fields are
 * shown again, beginning with the animals already known, because the record takes the whole list
 * and not just the new one.
 */
export const furtherAnimals: ClassOption = {
  isOpen: (level) => isOracle(level) && level.classLevel % 3 === 0 && isKnown(level, powerIds.speakWithAnimals),
  questions: numbersOfAnimals.map((n) => animalNumber('lev3_choixCommA', 'Speak with Animals', n, animals)),
  take: ({ record }, animals) => {
    record.communication_animaux = listed(animals);
  },
};
