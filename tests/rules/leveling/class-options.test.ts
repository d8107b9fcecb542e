/*
 * Checks the questions that class features raise at a new level and what the answers write on its
 * record. Helpers build a level from a list of feature ids, read its form, and give answers by
 * field name, after which takeOptions turns them into record fields and a final list of powers.
 * The first group looks at the choices offered, the second at the record, and the last tests run
 * whole careers and the flag for class options. The stores of domains and powers are changed once
 * before the tests and stay so for the file.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { Domaine } from '../../../src/model/domaine';
import { classIds } from '../../../src/model/ids/classes';
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import type { Perso } from '../../../src/model/perso';
import { Pouvoir } from '../../../src/model/pouvoir';
import { nextLevel } from './new-level';
import '../../../src/rules/leveling';
import { takeFeatures } from '../../../src/rules/leveling/class-choice';
import { asksPlayer, optionForm, takeOptions } from '../../../src/rules/leveling/class-options/form';
import type { Answer, OptionField, Question } from '../../../src/rules/leveling/class-options/option';
import { NewLevel } from '../../../src/rules/leveling/new-level';
import { Classes } from '../../../src/store/classes';
import { Domaines } from '../../../src/store/domains';
import { Dieux } from '../../../src/store/origins';
import { Pouvoirs } from '../../../src/store/powers';
import { entriesOf } from '../../../src/text/id-lists';
import { character } from '../character';

type Answers = Readonly<Record<string, Answer>>;
type Given = Partial<NouveauPerso>;

/** A level that brings these features; of a new character where `who` is none. */
function levelOf(who: Perso | undefined, classe: number, features: string, more: Given = {}): NewLevel {
  // The features stand last, so they win over a list that comes in with the other fields. A level
  // without a character counts as a creation.
  const record = new NouveauPerso({ creation: !who, classe, ...more, pouvoirs_de_classe: features });
  return new NewLevel(record, who);
}

/**
 * The form is worked out anew from the level and the answers at each call, and fields that are not
 * asked at the moment are included.
 */
const fieldsOf = (level: NewLevel, given?: ReadonlyMap<Question, Answer>): OptionField[] =>
  optionForm(level, given).flatMap(({ fields }) => fields);

/** Answers by the names of the fields, given one after the other as a player does. */
function answered(level: NewLevel, answers: Answers): Map<Question, Answer> {
  // The form is read again before each answer, because one answer can open or change later fields.
  // The order of the keys therefore matters: a druid's "Domaine" has to come before the domain
  // itself.
  const given = new Map<Question, Answer>();
  for (const [itemId, answer] of Object.entries(answers)) {
    const field = fieldsOf(level, given).find(({ question }) => question.itemId === itemId);
    // Free text takes whatever is given. Elsewhere the value has to match in type as well, so 1
    // and "1" are different answers.
    const isOffered = field?.question.look === 'text' || field?.choices.some(({ value }) => value === answer);
    // Without this, a misspelt field or an answer not on offer would be skipped and the test would
    // check something else.
    if (!field || !isOffered) throw new Error(`${itemId} does not offer ${answer}`);
    given.set(field.question, answer);
  }
  return given;
}

/**
 * Leaves out the fields not asked and keeps the order of the form, on which the tests that compare
 * keys rely.
 */
const shown = (level: NewLevel, answers: Answers = {}) =>
  Object.fromEntries(
    fieldsOf(level, answered(level, answers))
      .filter(({ isAsked }) => isAsked)
      .map(({ question, choices }) => [question.itemId, choices.map(({ text }) => text)]),
  );

/**
 * Returns the level's own record, changed in place, so a test needing an untouched level has to
 * build a new one.
 */
function taken(level: NewLevel, answers: Answers): NouveauPerso {
  takeOptions(level, answered(level, answers));
  return level.record;
}

const [BARBARIAN, BARD, DRUID, SORCERER, WIZARD, PALADIN, RANGER, ORACLE] = [1, 2, 3, 4, 6, 8, 10, 16];

/** Nine schools; no orders, patrons and mysteries. */
beforeAll(() => {
  const schools = [
    { id: 33, nom_EN: 'Abjuration', ecole: 'base' },
    { id: 34, nom_EN: 'Air', ecole: 'element' },
    { id: 40, nom_EN: 'Fire', ecole: 'element' },
    { id: 44, nom_EN: 'Necromancy', ecole: 'base' },
    { id: 45, nom_EN: 'Earth', ecole: 'element' },
    { id: 46, nom_EN: 'Transmutation', ecole: 'base' },
    { id: 47, nom_EN: 'Universalist', ecole: 'base' },
    { id: 60, nom_EN: 'Undead', ecole: 'champs', ecole_liee: '44' },
    { id: 275, nom_EN: 'Arcane Crafter', ecole: 'champs', ecole_liee: '47' },
  ] as const;
  // Has to run before the schools are added, as it would remove them too: their kind is neither of
  // the two that stay.
  Domaines.remove(...Domaines.where(({ domaine }) => !['domaine', 'lignage'].includes(domaine)));
  Domaines.add(...schools.map((school) => new Domaine({ ...school, domaine: 'ecole' })));
  const power = (id: number, fields: Partial<Pouvoir>) => new Pouvoir({ id, numId: id, ...fields });
  const enemies = [3771, 3772, 3782, 3785].map((id) => power(id, { nom_EN: `Favored Enemy [kind ${id}]` }));
  // Powers already in the store are kept, and the simple ones made here fill the gaps.
  Pouvoirs.add(...enemies.filter(({ id }) => !Pouvoirs.has(id)));
});

describe('what a level offers', () => {
  it('rage powers of the level that the character has not got, by class or by feat', () => {
    // One power is owned directly and the other is noted in the option text, as a feat does it.
    // Both have to disappear from the offer.
    const who = character('human barbarian 3', { owns: [1244], with: { option_baz: '__pouvoirs_de_rage:1246,__' } });
    const powers = shown(levelOf(who, BARBARIAN, '1211,')).lev3_pouderage;
    expect(powers).toContain('Renewed Vigor');
    expect(powers).not.toContain('Superstition');
    expect(powers).not.toContain('Low-Light Vision');
    // The same feature at a lower level: going from 1 to 2 does not yet offer what going from 3 to
    // 4 does.
    expect(shown(levelOf(character('human barbarian 1'), BARBARIAN, '1211,')).lev3_pouderage).not.toContain(
      'Renewed Vigor',
    );
  });

  it('traps without the one that came with a feat', () => {
    const trap = Pouvoirs.find('type', 'piege de rodeur');
    const traps = (option_baz: string) =>
      shown(levelOf(character('human barbarian 3', { with: { option_baz } }), RANGER, '7716,')).lev3_piegederodeur;
    // If the store had no such trap, the name would be undefined and this line would fail, so the
    // negative check below cannot pass by accident.
    expect(traps('')).toContain(trap?.nom_EN);
    expect(traps(`__piegeRodeur:${trap?.id}__`)).not.toContain(trap?.nom_EN);
  });

  it('domains of a druid behind the bond, or those of the archetype', () => {
    const bond = { lev3_druideOpt: 'Domaine' };
    expect(shown(levelOf(undefined, DRUID, '11,'))).toEqual({ lev3_druideOpt: ['Animal Companion', 'Domain'] });
    expect(shown(levelOf(undefined, DRUID, '11,'), bond).lev3_spiDruidOpt).toContain('Fire');
    // The two archetypes are put into different slots, arch2 here and arch1 below, so both slots
    // are covered.
    const eagleShaman = levelOf(undefined, DRUID, '11,', { arch2: 35 });
    expect(shown(eagleShaman, bond).lev3_spiDruidOpt).toContain('Animal');
    expect(shown(eagleShaman, bond).lev3_spiDruidOpt).not.toContain('Fire');
    const urbanDruid = levelOf(undefined, DRUID, '11,', { arch1: 33 });
    // This archetype gets the domain question at once, without the answer "Domaine" that the
    // others need.
    expect(Object.keys(shown(urbanDruid))).toEqual(['lev3_druideOpt', 'lev3_spiDruidOpt']);
  });

  it.each([
    ['any other bloodline asks for nothing more', SORCERER, 66, ['lev3_lignage']],
    ['the arcane one for a skill and a bond', SORCERER, 95, ['lev3_lignage', 'lev3_compOptLignage', 'lev3_magOpt']],
    ['but not of another class', BARBARIAN, 95, ['lev3_lignage']],
  ])('bloodlines: %s', (_, classe, lev3_lignage, fields) => {
    // The keys are compared in order and in full, so an additional question would fail the test as
    // well.
    expect(Object.keys(shown(levelOf(undefined, classe, '15,'), { lev3_lignage }))).toEqual(fields);
  });

  it.each([
    ['a universalist has no opposition schools', 47, {}],
    ['nor has a universalist with a focus', 275, {}],
    ['an element has the one that it faces', 34, { lev3_ecoleOpp1: ['Earth'] }],
    [
      'a common school two of its kind, the second unlike the first',
      33,
      { lev3_ecoleOpp1: ['Necromancy', 'Transmutation'], lev3_ecoleOpp2: ['Transmutation'] },
    ],
    [
      'a focused school not its own one; necromancers choose a feat',
      60,
      {
        lev3_ecoleOpp1: ['Abjuration', 'Transmutation'],
        lev3_ecoleOpp2: ['Transmutation'],
        lev3_necroChoiRad: ['Command Undead', 'Turn Undead'],
      },
    ],
  ])('schools: %s', (_, lev3_ecole, expected) => {
    // The list of schools itself is dropped and the rest compared exactly. For school 33 the other
    // base schools apart from the universalist are 44 and 46. The first question has no answer, so
    // its first choice, Necromancy, counts as taken and leaves Transmutation for the second.
    // School 60 is linked to 44, which is why Necromancy is not offered there, and 275 behaves
    // like the universalist 47 it is linked to.
    const { lev3_ecole: _schools, ...others } = shown(levelOf(undefined, WIZARD, '19,'), { lev3_ecole });
    expect(others).toEqual(expected);
  });

  it.each([
    ['neutral without a deity: chosen', { alignement: 'CN' }, ['lev3_cana'], 'positive'],
    ['good', { alignement: 'CG' }, [], 'positive'],
    ['evil', { alignement: 'NE' }, [], 'negative'],
  ])('channelled energy: %s', (_, more, fields, canalisation) => {
    const level = levelOf(undefined, 9, '29,', more);
    expect(Object.keys(shown(level))).toEqual(fields);
    // No answer is given, so in the neutral case the choice falls to positive by default. Feature
    // 29 is replaced by 31 or 32 accordingly.
    expect(taken(level, {})).toMatchObject({
      canalisation,
      pouvoirs_de_classe_fin: canalisation === 'positive' ? '31,' : '32,',
    });
  });

  it('subdomains of one name are told apart', () => {
    const offered = shown(levelOf(undefined, 9, '30,')).lev3_dom1;
    expect(offered).toEqual(expect.arrayContaining(['Azata (Chaos)', 'Azata (Good)']));
    // A set drops repeats, so equality means that no name is offered twice.
    expect(offered).toEqual([...new Set(offered)]);
  });

  it('a second domain that is no part of the first', () => {
    // Taking domain 12 removes Animal and also Fur from the second list. Choice 166 below shows
    // that the exclusion reaches Animal from another entry too.
    const second = shown(levelOf(undefined, 9, '30,'), { lev3_dom1: 12 }).lev3_dom2;
    expect(second).toContain('Fire');
    expect(second).not.toContain('Animal');
    expect(second).not.toContain('Fur');
    expect(shown(levelOf(undefined, 9, '30,'), { lev3_dom1: 166 }).lev3_dom2).not.toContain('Animal');
  });

  it.each([
    ['LG', 'Rovagug', ['Destruction', 'War', 'Weather'], ['Chaos', 'Evil']],
    ['CE', 'Iomedae', ['Glory', 'Sun', 'War'], ['Law', 'Good']],
  ])('a %s inquisitor those domains of %s that are not against the own alignment', (alignement, god, some, none) => {
    const level = levelOf(undefined, 15, '50,', { alignement, dieu: Dieux.find('nom_EN', god)?.id });
    const offered = shown(level, { lev3_inqOptB: 'domaine' }).lev3_inqDom;
    expect(offered).toEqual(expect.arrayContaining(some));
    // Filtering first makes a failure name the forbidden domains that were offered.
    expect(offered.filter((name) => none.includes(name))).toEqual([]);
  });

  it('feats of the bloodline, checked for what they ask if the player wants it', () => {
    const who = character('human sorcerer 6, Str 8', { with: { lignage: 66 } });
    const level = levelOf(who, SORCERER, '3380,');
    expect(shown(level).lev3_donsDeLig).toContain('Power Attack');
    // Strength 8 is too low for Power Attack, but that counts only when the check is switched on.
    expect(shown(level, { lev3_condCheck: 1 }).lev3_donsDeLig).not.toContain('Power Attack');
  });

  it.each([
    ['Djinni', 'Weapon Focus', '[Dagger]'],
    ['Protean', 'Spell Focus', '[Illusion]'],
  ])('to a sorcerer of the %s bloodline %s for one thing of many', (blood, family, member) => {
    const lignage = Domaines.find('nom_EN', blood)?.id;
    const level = levelOf(character('human sorcerer 6', { with: { lignage } }), SORCERER, '3380,');
    const offered = shown(level).lev3_donsDeLig;
    expect(offered).toContain(`${family} ${member}`);
    // The comparison is with whole names, so the entry with brackets does not count as the bare
    // family.
    expect(offered).not.toContain(family);
  });

  it('any metamagic feat to a wizard, of a family its members', () => {
    const offered = shown(levelOf(character('human wizard 4'), classIds.wizard, '3561,')).lev3_donSupMeta;
    expect(offered).toEqual(expect.arrayContaining(['Empower Spell', 'Reach Spell', 'Elemental Spell [Cold]']));
    expect(offered).not.toContain('Elemental Spell');
  });

  it('one more kind of animal every third level, beginning with those that an oracle speaks with', () => {
    const who = character('human barbarian 4', { owns: [5088], with: { option_baz: '__communication_animaux:6,__' } });
    // The class is replaced after the character was built: it now has five oracle levels and the
    // new one is its sixth. The feature list below is empty, so the questions do not come from
    // there.
    Object.assign(who, { classe1: ORACLE, classe1_niv: 5 });
    const level = levelOf(who, ORACLE, '');
    expect(fieldsOf(level).filter(({ isAsked }) => isAsked)).toHaveLength(3);
    // The kind already known, 6, stays in front and two more ids follow it.
    expect(taken(level, {}).communication_animaux).toMatch(/^6,(\d+,){2}$/);
  });

  it('no feat to who has all that the feature offers, which is then done with', () => {
    const teamwork = Pouvoirs.where((feat) => feat.don_equipe).map(({ id }) => id);
    // Builds a new level at each call, since taking the options writes on the record.
    const inquisitor = (owns: number[]) => levelOf(character('human barbarian 4', { owns }), 15, '5030,');
    expect(Object.keys(shown(inquisitor([])))).toEqual(['lev3_condCheck', 'Lev3_donLis1']);
    expect([asksPlayer(inquisitor([])), asksPlayer(inquisitor(teamwork))]).toEqual([true, false]);
    expect(shown(inquisitor(teamwork))).toEqual({});
    // The feature is removed although nothing could be put in its place.
    expect(taken(inquisitor(teamwork), {}).pouvoirs_de_classe_fin).toBe('');
  });

  it('nothing for a feature without anything to choose: it stays as it is', () => {
    const level = levelOf(undefined, 17, '71,55,45,');
    expect(shown(level)).toEqual({});
    expect(taken(level, {}).pouvoirs_de_classe_fin).toBe('71,55,45,');
  });
});

describe('what is written', () => {
  // A function rather than a character: the table below is built while tests are collected, before
  // the hook above has added the enemies to the store.
  const ranger = () => character('human barbarian 4', { owns: [3771, 3772] });

  // The columns are the character, the class, the features, the answers and the expected fields. A
  // choice usually takes the place of its feature in the list: with 1211, 1212, 1211 and the
  // answer 1244 just the first 1211 changes. The first mercy is different, as 3637 stays and 3639
  // is added at the end. With no answers a druid gets the animal companion by default.
  it.each<[string, () => Perso | undefined, number, string, Answers, Given]>([
    [
      'one rage power takes the place of one of two',
      () => character('human barbarian 5'),
      BARBARIAN,
      '1211,1212,1211,',
      { lev3_pouderage: 1244 },
      { pouvoirs_de_classe_fin: '1244,1212,1211,' },
    ],
    [
      'an animal companion',
      () => undefined,
      DRUID,
      '11,12,',
      {},
      { druide_comp: true, domaine_dru: 0, pouvoirs_de_classe_fin: '3241,12,' },
    ],
    [
      'a domain of a druid',
      () => undefined,
      DRUID,
      '11,12,',
      { lev3_druideOpt: 'Domaine', lev3_spiDruidOpt: 13 },
      { druide_comp: false, domaine_dru: 13, pouvoirs_de_classe_fin: '3242,12,' },
    ],
    [
      'a bloodline',
      () => undefined,
      SORCERER,
      '15,16,',
      { lev3_lignage: 83 },
      { lignage: 83, pouvoirs_de_classe_fin: '15,16,' },
    ],
    [
      'the arcane bloodline with a bonded object',
      () => undefined,
      SORCERER,
      '15,16,',
      { lev3_lignage: 95, lev3_compOptLignage: 26, lev3_magOpt: 'Objet' },
      { lignage: 95, comp_cla_plus: '26,', pouvoirs_de_classe_fin: '16,1,' },
    ],
    [
      "a bard's archetype binds an object, without asking",
      () => character('human bard 4'),
      BARD,
      '18,',
      {},
      { magicien_fam: false, pouvoirs_de_classe_fin: '1,' },
    ],
    [
      'the first mercy stands beside the feature',
      () => character('human paladin 2'),
      PALADIN,
      '3636,3637,',
      { lev3_graceDePal: 3639 },
      { pouvoirs_de_classe_fin: '3636,3637,3639,' },
    ],
    [
      'a later one in its place',
      () => character('human paladin 5'),
      PALADIN,
      '3637,',
      { lev3_graceDePal: 3642 },
      { pouvoirs_de_classe_fin: '3642,' },
    ],
    [
      'a paladin with a mount',
      () => character('human paladin 4'),
      PALADIN,
      '3655,',
      { lev3_divineBond: 3657 },
      { pouvoirs_de_classe_fin: '3657,' },
    ],
    [
      'the bonus against an enemy chosen with the same level goes up once',
      ranger,
      RANGER,
      '3922,3935,',
      { lev3_favoredEnemy: 3782, lev3_bonusFavoredEnemy: 3782 },
      { pouvoirs_de_classe_fin: '3782,3812,' },
    ],
    [
      'a bonus feat, with what it is taken for',
      () => character('human barbarian 4'),
      BARBARIAN,
      '4098,17,',
      { Lev3_donLis1: 250, Lev3_donLis2: 254 + 17 },
      { pouvoirs_de_classe_fin: '4098,271,' },
    ],
    [
      'a typed name without what separates choices',
      () => character('human barbarian 4'),
      34,
      '5981,',
      { lev3_aliMuta: 'CE', lev3_nomMuta: 'Mr__Hyde:1, Esq' },
      { forme_mutee: 'CE_Mr  Hyde:1 -  Esq' },
    ],
  ])('%s', (_, who, classe, features, answers, expected) => {
    // Fields of the record that a row does not name are not compared. In the last row each
    // underscore of the typed name becomes a space and the comma becomes a dash between spaces,
    // because the stored text uses an underscore to part the alignment from the name. The colon
    // stays.
    expect(taken(levelOf(who(), classe, features), answers)).toMatchObject(expected);
  });

  it('only once the player goes on: looking through the form changes nothing', () => {
    const level = levelOf(undefined, SORCERER, '15,');
    // Counts fields that are not asked yet as well. Reading them must leave the record at its
    // initial values, even where the form already has a first choice.
    expect(fieldsOf(level)).toHaveLength(3);
    expect(level.record).toMatchObject({ lignage: 0, pouvoirs_de_classe_fin: '' });
  });
});

it.each(['Barbarian', 'Druid', 'Sorcerer', 'Paladin'])(
  'a %s finds something new at each choice up to level 20',
  (name) => {
    const { id } = Classes.find('nom_EN', name) ?? { id: 0 };
    let powers = '';
    let lignage = 0;
    for (let number = 1; number <= 20; number++) {
      // The character is built from its description at each round, so what earlier levels chose
      // has to be carried along in the two variables above.
      const who =
        number > 1 ? character(`human ${name.toLowerCase()} ${number - 1}`, { with: { lignage } }) : undefined;
      // Puts the powers really gained so far in place of those the description brings.
      if (who) who.pouvoirs_du_perso_base = powers;
      const level = new NewLevel(new NouveauPerso({ creation: !who, classe: id }), who);
      // Comes before the form is read, because this record, unlike those of levelOf, starts
      // without a list of features.
      takeFeatures(level);
      for (const { question, choices } of fieldsOf(level)) {
        // Questions with a look of their own are passed over; the rest are compared with the ids
        // of powers already gained.
        if (question.look !== undefined) continue;
        const chosen = new Set(entriesOf(powers).map(Number));
        expect(choices.filter(({ value }) => chosen.has(Number(value)))).toEqual([]);
      }
      // No answers are given, so the defaults are taken at each level. A default that did not move
      // on would offer the same power again.
      takeOptions(level);
      // Keeps the first bloodline that is not 0, as later levels need not choose one.
      lignage ||= level.record.lignage;
      // Joining the texts works because each list is empty or ends in a comma: "3," and "17," give
      // "3,17,".
      powers += level.record.pouvoirs_de_classe_fin;
    }
    // These features stand for a choice and have to be gone from the list, each replaced by what
    // was chosen.
    expect(entriesOf(powers).filter((power) => ['1211', '3380', '3655', '11'].includes(power))).toEqual([]);
  },
);

it.each([
  ['a feature that opens a choice', 'human fighter 1', { pouvoirs_de_classe: '17,' }, {}, true],
  ['one that opens none', 'human barbarian 1', { pouvoirs_de_classe: '3,' }, {}, false],
  ['the first level of a class that advances spells', 'human wizard 7', { classe: classIds.loremaster }, {}, true],
  ['not its second', 'human wizard 7 loremaster 1', { classe: classIds.loremaster }, {}, false],
  ['the order of the sword at level 8', 'human cavalier 7', {}, { ordre_cav: 125 }, true],
  ['not at level 7', 'human cavalier 6', {}, { ordre_cav: 125 }, false],
])('whether a level has class options: %s', (_, who, collected, fields, expected) => {
  const { record } = nextLevel(who, collected, { with: fields });
  // The rows that expect true pass only if the property works out its value instead of keeping the
  // false assigned here.
  record.option_de_classe = false;
  expect(record.option_de_classe).toBe(expected);
});
