/**
 * What a player opens has something behind it. A list or select that is empty for one character says so by itself:
 * tests/ui/ holds the controls to that.
 */

import { expect, it, onTestFinished } from 'vitest';
import { NouveauPerso } from '../../src/model/nouveau-perso';
import { Perso } from '../../src/model/perso';
import { Pouvoir } from '../../src/model/pouvoir';
import { contextOf } from '../../src/rules/character-context';
import { answersTo } from '../../src/rules/creation/questions';
import { raceQuestions } from '../../src/rules/creation/race-questions';
import { traitQuestions } from '../../src/rules/creation/trait-questions';
import { askedBy } from '../../src/rules/play/entries';
import { formsFor } from '../../src/rules/play/forms';
import { ANY_LETTER, powersToSwitchOn } from '../../src/rules/play/offered-powers';
import { MonstresB } from '../../src/store/creatures';
import { TypesDePou } from '../../src/store/pick-lists';
import { Pouvoirs_a_activer } from '../../src/store/power-lists';
import { Pouvoirs } from '../../src/store/powers';
import { range } from '../../src/text/sequences';
import { character } from '../rules/character';
import { named } from './flaws';

/**
 * Every source below returns this shape, so one check serves them all and can name what is empty.
 */
type Choices = (readonly [name: string, offered: readonly unknown[]])[];

/**
 * Members point to the head of their family by id; the head itself holds no list of them.
 */
const families = (): Choices =>
  Pouvoirs.where(({ base_de_deroulement }) => base_de_deroulement).map((family) => [
    named(family),
    Pouvoirs.where(({ deroule_sur_pouId }) => deroule_sur_pouId === family.id),
  ]);

/**
 * A blank character with any letter and no limit to shortcuts keeps the offer as wide as the kind
 * allows.
 */
const kindsOfEffects = (): Choices =>
  TypesDePou.records.map(({ id: kind, nom_EN }) => [
    nom_EN,
    powersToSwitchOn(new Perso(), { kind, letter: ANY_LETTER, onlyShortcuts: false }),
  ]);

const summonLists = (): Choices =>
  (['conv_monstres', 'conv_allies_nat'] as const).flatMap((list) =>
    range(1, 9).map((level) => [`${list} ${level}`, MonstresB.where((creature) => creature[list] === level)] as const),
  );

/**
 * A power counts as a change of shape if it asks for the field `pougest_monMeta`. The forms are
 * those open to a level 20 druid, so the context is built once and shared.
 */
function shapes(): Choices {
  const c = contextOf(character('human druid 20'));
  const changes = Pouvoirs_a_activer.where((power) => askedBy(c, power).fields.includes('pougest_monMeta'));
  return changes.map((power) => [named(power), formsFor(c, power.id)]);
}

function questionsOfTraits(): Choices {
  // The questions need a record to be answered for, and this one has only a race, with no class or
  // traits chosen.
  const nobody = new NouveauPerso({ creation: true, race: 6 });
  return [...raceQuestions, ...traitQuestions].map((question) => [
    question.itemId,
    answersTo(question, nobody, 'english'),
  ]);
}

const emptyOf = (choices: Choices) => choices.filter(([, offered]) => offered.length === 0).map(([name]) => name);

// The table holds functions, not their results, so the stores are read inside each test and an
// error there fails only that test.
it.each([
  ['family of feats or features has members', families],
  ['kind of effect has powers', kindsOfEffects],
  ['summon list has creatures', summonLists],
  ['change of shape has forms', shapes],
  ['question of a trait has answers', questionsOfTraits],
])('every %s', (_, choicesOf) => {
  const choices = choicesOf();
  // A source that yields no choices at all would otherwise pass, as it has no empty ones either.
  expect(choices.length).toBeGreaterThan(0);
  expect(emptyOf(choices)).toEqual([]);
});

// Shows that the check above can fail, by adding a head that no power points to.
it('a family without members is found', () => {
  const head = new Pouvoir({ id: 1_000_000, nom_EN: 'Childless', base_de_deroulement: true });
  Pouvoirs.add(head);
  // Registered before the expectation, so the head leaves the shared store even when that fails.
  onTestFinished(() => Pouvoirs.remove(head));
  expect(emptyOf(families())).toEqual(['1000000 Childless']);
});
