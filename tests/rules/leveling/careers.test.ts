/*
 * Plays one career per class up to level 20 and checks that no choice gets lost on the way from
 * the form to the character. A player walks through the levels, and at each question it reports,
 * two of the answers are tried out on copies and the resulting characters compared as text. Equal
 * texts mean that the answer left no trace. The second test does the same for racial and other
 * traits of new characters.
 */
import { expect, it } from 'vitest';
import { getCodePerso, readCharacterCode } from '../../../src/app/character-code';
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import { Perso } from '../../../src/model/perso';
import { skills } from '../../../src/model/tables/skills-list';
import { answersTo } from '../../../src/rules/creation/questions';
import { raceQuestions } from '../../../src/rules/creation/race-questions';
import { keepTraitAnswers, traitQuestions } from '../../../src/rules/creation/trait-questions';
import { takeOptions } from '../../../src/rules/leveling/class-options/form';
import { addLevel } from '../../../src/rules/leveling/further-level';
import { createCharacter } from '../../../src/rules/leveling/new-character';
import { NewLevel } from '../../../src/rules/leveling/new-level';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { afficheView } from '../../../src/rules/sheet/page';
import type { Choice } from '../../../src/rules/texts/choices';
import { Classes } from '../../../src/store/classes';
import { Persos } from '../../../src/store/persisted';
import { Pouvoirs } from '../../../src/store/powers';
import { Races } from '../../../src/store/races';
import { entriesOf } from '../../../src/text/id-lists';
import { Player } from './career';

/** All that a character keeps of its choices. */
function valuesOf(character: Perso): string {
  // The two ids are left out because they could differ between two characters that are otherwise
  // equal, which would hide a lost choice.
  const own = Perso.fields.filter(({ name }) => !['id', 'saveId'].includes(name));
  return JSON.stringify(own.map(({ name }) => character[name as keyof Perso]));
}

/** The character as it would be with this level. */
function after({ character }: NewLevel, record: NouveauPerso): string {
  // An existing character is copied before the level is added, so trying out an answer leaves the
  // career itself as it was. A created one is taken out of the store again.
  const raised = character ? Perso.copy(character) : createCharacter(record);
  if (character) addLevel(raised, record);
  else Persos.remove(raised);
  return valuesOf(raised);
}

const allDiffer = (results: readonly string[]) => new Set(results).size === results.length;
/**
 * Gives the repeats without the first occurrence: 5, 7, 5, 5 gives 5, 5.
 */
const repeated = (ids: readonly string[]) => ids.filter((id, place) => ids.indexOf(id) < place);

const PRESTIGE = 2;
const firstClasses = Classes.where(({ typ_classe }) => typ_classe !== PRESTIGE);

/** Every class with one of the races. A prestige class follows on ten levels of another one. */
const careers = Classes.records.map((classe, place) => {
  // The remainder starts again with the first race once the classes outnumber the races.
  const race = Races.records[place % Races.size];
  // For an ordinary class both ids are the same, which the test below uses to recognise a career
  // in a single class.
  const first = classe.typ_classe === PRESTIGE ? firstClasses[place % firstClasses.length] : classe;
  return { name: `${race.nom_EN} ${classe.nom_EN}`, race: race.id, first: first.id, classe: classe.id };
});

it.each(careers)('$name: every choice up to the 20th level stands on the record', ({ race, first, classe }) => {
  const player = new Player(100 * race + classe);
  const lost = new Set<string>();
  // Two answers are enough to show whether a question matters. Both the record and the map of
  // given answers are copied for the trial, so the real level goes on with the player's own
  // answer.
  player.onChoice = (level, question, choices, given) => {
    const results = choices.slice(0, 2).map(({ value }) => {
      const record = NouveauPerso.copy(level.record);
      takeOptions(new NewLevel(record, level.character), new Map(given).set(question, value));
      return after(level, record);
    });
    // A question with a single choice passes, as one result cannot repeat.
    if (question.look !== 'check' && !allDiffer(results)) lost.add(question.itemId);
  };
  const character = player.create(race, first, 20);
  // Levels 2 to 10 stay with the first class and 11 to 20 go to the second, ten levels for either.
  for (let level = 2; level <= 20; level++) player.raise(character, level <= 10 ? first : classe);
  recalculate(character);

  expect([...lost]).toEqual([]);
  expect([character.niveau, character.recalc_perso]).toEqual([20, '']);
  const powers = entriesOf(character.pouvoirs_du_perso_base);
  expect(powers.filter((id) => !Pouvoirs.has(Number(id)))).toEqual([]);
  // Two classes can give the same power, one does it once.
  const gainedTwice = repeated(powers).filter((id) => !Pouvoirs.getById(Number(id))?.se_cumule);
  // Powers that may be stacked were filtered out before, so what is left here is a real duplicate.
  if (first === classe) expect(gainedTwice).toEqual([]);
  expect(repeated(entriesOf(character.grimoire1))).toEqual([]);
  expect(Math.max(...skills.map((skill) => character[`${skill}_DM`]))).toBeLessThanOrEqual(20);
  // Values that are absent or of the wrong type show up on the sheet as these words.
  expect(afficheView(character, '')).not.toMatch(/undefined|NaN|null|\[object/);
  // A code that cannot be read back gives undefined here and fails as well.
  expect(readCharacterCode(getCodePerso(character))?.character.niveau).toBe(20);
});

type Choose = (record: NouveauPerso, answer: number) => void;

/** A new character for each of the first answers. */
function charactersWith(answers: readonly Choice[], fields: Partial<NouveauPerso>, choose: Choose): string[] {
  return answers.slice(0, 3).map(({ value }) => {
    // The given fields come last and so win over the defaults.
    const record = new NouveauPerso({ creation: true, race: 6, classe: 1, ...fields });
    choose(record, value);
    return after(new NewLevel(record, undefined), record);
  });
}

it('what is chosen for a trait stands on the record of the new character', () => {
  const nobody = new NouveauPerso({ creation: true, race: 6 });
  const lost = new Set<string>();
  const check = (itemId: string, results: readonly string[]) => {
    // Fewer than two results count as lost too, since nothing could be compared.
    if (results.length < 2 || !allDiffer(results)) lost.add(itemId);
  };
  for (const question of raceQuestions) {
    const { trait, itemId, field } = question;
    const choose: Choose = (record, answer) => {
      // The extra feats are a list of ids that ends in a comma, so answer 250 is stored as "250,";
      // other fields take the bare answer.
      Object.assign(record, { [field]: field === 'dons_sup' ? `${answer},` : answer });
    };
    check(itemId, charactersWith(answersTo(question, nobody, 'english'), { traits_raciaux: `${trait},` }, choose));
  }
  for (const question of traitQuestions) {
    const { trait, itemId } = question;
    const choose: Choose = (record, answer) => keepTraitAnswers(record, new Map([[itemId, answer]]));
    check(itemId, charactersWith(answersTo(question, nobody, 'english'), { traits: `${trait},` }, choose));
  }
  expect([...lost]).toEqual([]);
});
