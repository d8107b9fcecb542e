/*
 * Checks the questions that races and traits ask during creation, and how the answers are stored.
 * `answersTo` gives the answers for one character in one language as entries with a text;
 * `keepTraitAnswers` writes the chosen ones into the fields of the character and clears those of
 * traits no longer answered.
 */
import { expect, it } from 'vitest';
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import { adoptiveParents, taughtFeats, teachFeat } from '../../../src/rules/creation/adoptive-parents';
import { answersTo } from '../../../src/rules/creation/questions';
import { raceQuestions } from '../../../src/rules/creation/race-questions';
import { keepTraitAnswers, traitQuestions } from '../../../src/rules/creation/trait-questions';
import { Dieux } from '../../../src/store/origins';

/**
 * The default for `offered`. Rows share this one object, so a test that needs a deity or stores
 * answers makes its own.
 */
const nobody = new NouveauPerso();

/**
 * Finds the question by its item id among those of race and trait, and reduces its answers to
 * their English texts. An id in neither list gives an empty list, not an error.
 */
function offered(itemId: string, character = nobody): string[] {
  const question = [...raceQuestions, ...traitQuestions].find((question) => question.itemId === itemId);
  return question ? answersTo(question, character, 'english').map(({ text }) => text) : [];
}

it.each([
  ['crea15_adaptabilite', ['Acrobatics', 'Craft (alchemy)']],
  ['crea15_ancestralWeapon', ['Falchion', 'Kama']],
  ['crea15_obsessive', ['Profession (baker)']],
  ['crea45_magicalKnack', ['Druid', 'Sorcerer']],
  ['crea45_sagInc', ['Acrobatics', 'Climb']],
  ['crea45_loveLost', ['Craft (alchemy)', 'Perform (sing)', 'Profession (baker)']],
  ['crea45_chouchou', ['Arcana', 'Nature']],
  ['crea45_magicalTalent', ['Detect Magic', 'Light']],
  ['crea45_eagPer2', ['Charm Person']],
])('offers for %s among others %j', (itemId, expected) => {
  // Asks for a subset in any order, since most lists are far longer than the row shows.
  expect(offered(itemId)).toEqual(expect.arrayContaining(expected));
});

it.each([
  ['crea45_magicalTalent', 'Fireball'],
  ['crea45_dilettanteAise1', 'Create Water'],
  ['crea45_sagInc', 'Bluff'],
  ['crea45_sagInc', 'Craft'],
  ['crea45_eagPer2', 'Fireball'],
])('does not offer for %s "%s"', (itemId, other) => {
  // Whole texts are compared. 'Craft' is therefore refused as an answer of its own, while a text
  // such as 'Craft (alchemy)' would not count as a match.
  expect(offered(itemId)).not.toContain(other);
});

it('offers the domains of the deity, and all to the godless', () => {
  const [deity] = Dieux.records;
  // The deity narrows the answers through the character, not through the question, which is the
  // same in both calls.
  const ofDeity = offered('crea45_eluDivin', new NouveauPerso({ dieu: deity.id }));
  const all = offered('crea45_eluDivin');
  // Strictly fewer: a list that ignored the deity would have the same length and fail.
  expect(ofDeity.length).toBeLessThan(all.length);
});

it('lets adoptive parents teach a skill or a weapon, unless they pass on their own weapons', () => {
  // The parents come as records here, so `teachFeat` can take the id as it is.
  const teachers = adoptiveParents()
    .filter(({ id }) => teachFeat(id))
    .map(({ nom_EN }) => nom_EN);
  expect(teachers).toContain('Half-Elf');
  expect(teachers).not.toContain('Dwarf');
  // The first argument selects what is taught, 1 for skills and 2 for weapons. The skills must
  // begin with Acrobatics; for the weapons the place does not matter.
  expect(taughtFeats(1, 'english')[0]?.text).toBe('Acrobatics');
  expect(taughtFeats(2, 'english').map(({ text }) => text)).toContain('Longsword');
});

it('keeps the answers to the traits, two of one trait together, and none of before', () => {
  // Two traits answered earlier, which get no answer this time.
  const character = new NouveauPerso({ loveLost: 41, dilettanteAise: '1_2' });
  const answers = { crea45_eagPer1: 54, crea45_eagPer2: 1060, crea45_magicalKnack: 4 };
  // The answers are passed as a map from item id to value, one entry per question, even where two
  // questions belong to one trait.
  keepTraitAnswers(character, new Map(Object.entries(answers)));
  // 54 and 1060 are joined in the order of their questions, and the single answer 4 stays a
  // number. The earlier answers must be gone, 41 as 0 and '1_2' as an empty text; merely adding
  // the new ones would leave them in place.
  expect(character).toMatchObject({
    ...{ eager_performer: '54_1060', magical_knack_cla: 4 },
    ...{ loveLost: 0, dilettanteAise: '' },
  });
});
