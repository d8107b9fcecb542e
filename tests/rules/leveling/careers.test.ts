import { expect, it } from 'vitest';
import { classes } from '../../../src/data/classes';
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
import { Classes } from '../../../src/store/classes';
import { Persos } from '../../../src/store/persisted';
import { Pouvoirs } from '../../../src/store/powers';
import { Races } from '../../../src/store/races';
import { entriesOf } from '../../../src/text/id-lists';
import { Player } from './career';

const coreRaces = Races.where(({ type_de_race }) => type_de_race === 1);
const careers = coreRaces.flatMap((race) =>
  classes.map((classe) => [race.nom_EN, classe.nom_EN, race.id, classe.id] as const),
);

const repeated = (ids: readonly string[]) => ids.filter((id, place) => ids.indexOf(id) < place);

it.each(careers)('%s %s: from the first level to the 20th', (_, __, race, classe) => {
  const player = new Player(100 * race + classe);
  const character = player.create(race, classe, 20);
  for (let level = 2; level <= 20; level++) player.raise(character, classe);
  recalculate(character);

  expect([character.niveau, character.classe1_niv, character.recalc_perso]).toEqual([20, 20, '']);
  const powers = entriesOf(character.pouvoirs_du_perso_base);
  const known = powers.map((id) => Pouvoirs.getById(Number(id)));
  expect(known).not.toContain(undefined);
  expect(repeated(powers).filter((id) => !Pouvoirs.getById(Number(id))?.se_cumule)).toEqual([]);
  expect(repeated(entriesOf(character.grimoire1))).toEqual([]);
  expect(Math.max(...skills.map((skill) => character[`${skill}_DM`]))).toBeLessThanOrEqual(20);
  expect(afficheView(character, '')).not.toMatch(/undefined|NaN|null|\[object/);
});

/** All that a character keeps of its choices. */
function valuesOf(character: Perso): string {
  const own = Perso.fields.filter(({ name }) => !['id', 'saveId'].includes(name));
  return JSON.stringify(own.map(({ name }) => character[name as keyof Perso]));
}

/** The character as it would be with this level. */
function after({ character }: NewLevel, record: NouveauPerso): string {
  const raised = character ? Perso.copy(character) : createCharacter(record);
  if (character) addLevel(raised, record);
  else Persos.remove(raised);
  return valuesOf(raised);
}

const PRESTIGE = 2;
const firstClasses = Classes.where(({ typ_classe }) => typ_classe !== PRESTIGE);

it.each(firstClasses.map((classe) => [classe.nom_EN, classe.id] as const))(
  '%s: the character keeps every class option that was chosen',
  (_, classe) => {
    const player = new Player(classe);
    const lost = new Set<string>();
    player.onChoice = (level, question, choices, given) => {
      const results = choices.slice(0, 3).map(({ value }) => {
        const record = NouveauPerso.copy(level.record);
        takeOptions(new NewLevel(record, level.character), new Map(given).set(question, value));
        return after(level, record);
      });
      if (new Set(results).size < results.length && question.look !== 'check') lost.add(question.itemId);
    };
    const character = player.create(1, classe, 1);
    for (let level = 2; level <= 20; level++) player.raise(character, classe);
    expect([...lost]).toEqual([]);
  },
);

it('a new character keeps what was chosen for its traits', () => {
  const create = (fields: Partial<NouveauPerso>, choose: (record: NouveauPerso) => void) => {
    const record = new NouveauPerso({ creation: true, race: 6, classe: 1, ...fields });
    choose(record);
    return after(new NewLevel(record, undefined), record);
  };
  const nobody = new NouveauPerso({ creation: true, race: 6 });
  const lost = [
    ...raceQuestions.map((question) => ({
      question,
      results: answersTo(question, nobody, 'english')
        .slice(0, 3)
        .map(({ value }) =>
          create({ traits_raciaux: `${question.trait},` }, (record) => {
            Object.assign(record, { [question.field]: question.field === 'dons_sup' ? `${value},` : value });
          }),
        ),
    })),
    ...traitQuestions.map((question) => ({
      question,
      results: answersTo(question, nobody, 'english')
        .slice(0, 3)
        .map(({ value }) =>
          create({ traits: `${question.trait},` }, (record) => {
            keepTraitAnswers(record, new Map([[question.itemId, value]]));
          }),
        ),
    })),
  ].filter(({ results }) => results.length < 2 || new Set(results).size < results.length);
  expect(lost.map(({ question }) => question.itemId)).toEqual([]);
});
