/*
 * Looks for contradictions in the data that the rules depend on: ids or names used twice, classes
 * and domains that are referred to but absent, and links between domains that hold in one
 * direction only. These tests collect the offenders and expect an empty list, or compare two
 * sorted lists, so a failure shows which records are at fault. The second half builds a character
 * for each prestige class in a table and runs the conditions of that class against it.
 */
import { expect, it } from 'vitest';
import { powerFiles } from '../../src/data/powers';
import type { Perso } from '../../src/model/perso';
import type { Skill } from '../../src/model/tables/skills-list';
import '../../src/rules';
import { classIds } from '../../src/model/ids/classes';
import { Applicant, meets } from '../../src/rules/prerequisites';
import { Archetypes } from '../../src/store/archetypes';
import { Classes } from '../../src/store/classes';
import { Domaines } from '../../src/store/domains';
import { Dieux } from '../../src/store/origins';
import { Races } from '../../src/store/races';
import { entriesOf } from '../../src/text/id-lists';
import { character } from '../rules/character';

/**
 * Keeps each occurrence after the first: 5, 7, 5 gives 5, and an id used three times is listed
 * twice.
 */
const repeated = (ids: readonly number[]) => ids.filter((id, place) => ids.indexOf(id) < place);

it('no power takes the id of another', () => {
  // The files are joined before the search, so a clash between two of them is found as well as one
  // within a single file.
  expect(repeated(powerFiles.flat().map(({ id }) => id))).toEqual([]);
});

it('every class that the rules know can be chosen', () => {
  const missing = Object.entries(classIds).filter(([, id]) => !Classes.has(id));
  expect(missing).toEqual([]);
});

it('every domain that a deity grants is there', () => {
  // The two lists are joined as text, which relies on the first one ending with its comma: '12,'
  // and '34,' give '12,34,', but without that comma the ids would run together as 1234.
  const granted = Dieux.records.flatMap((deity) => entriesOf(deity.domaines + deity.sous_domaines).map(Number));
  // An id without a record gives undefined and is reported too, as is one that leads to a record
  // of another kind, such as an inquisition.
  expect(granted.filter((id) => Domaines.getById(id)?.domaine !== 'domaine')).toEqual([]);
});

it('a domain lists its subdomains, and they name it', () => {
  const subdomains = Domaines.where(({ domaine_lie }) => domaine_lie !== '');
  // Each link is written as parent and child, once from the subdomain's side and once from the
  // parent's. Equal lists mean that neither side has a link the other lacks; sorting is needed
  // because the two are gathered in different orders.
  const pairs = subdomains.map(({ id, domaine_lie }) => `${Number.parseInt(domaine_lie, 10)} ${id}`);
  const listed = Domaines.records.flatMap(({ id, sous_domaines }) =>
    entriesOf(sous_domaines).map((subdomain) => `${id} ${subdomain}`),
  );
  expect(pairs.toSorted()).toEqual(listed.toSorted());
});

it.each(['nom_EN', 'nom_FR'] as const)('classes, archetypes and races can be told apart by %s', (name) => {
  // Names have to differ within each store only; an archetype may share its name with a class.
  for (const { records } of [Classes, Archetypes, Races]) {
    const names = records.map((record) => record[name]);
    expect(names.filter((own, place) => names.indexOf(own) < place)).toEqual([]);
  }
});

// Prestige classes

const ranks = (...skills: Skill[]) => Object.fromEntries(skills.map((skill) => [`${skill}_DM`, 7]));
/**
 * The same list stands in both fields, so one object serves applicants whose wizard levels come
 * first, as in 'wizard 3 rogue 3', or second, as in 'fighter 6 wizard 1'.
 */
const spells = { grimoire1: '1107,', grimoire2: '1107,' }; // Mage Hand

/** Who just meets the requirements of each prestige class: classes with levels, feats, and what else it takes. */
const applicants: Readonly<Record<string, readonly [who: string, feats: number[], others?: Partial<Perso>]>> = {
  'Arcane Archer': ['fighter 6 wizard 1', [1501, 1503, 321], spells],
  'Horizon Walker': ['ranger 6', [1370], ranks('connaissances_geographie')],
  Assassin: ['rogue 5', [], { alignement: 'NE', ...ranks('deguisement', 'discretion') }],
  'Eldritch Knight': ['fighter 1 wizard 5', [], spells],
  'Pathfinder Chronicler': ['bard 5', [], ranks('linguistique', 'representation_declamation', 'profession_scribe')],
  'Dragon Disciple': ['sorcerer 5', [], { langues: '10,13,', ...ranks('connaissances_mysteres') }],
  Duelist: ['fighter 6', [1316, 1372, 1373], ranks('acrobaties', 'representation_danse')],
  'Stalwart Defender': ['fighter 7', [1370, 1372, 1486]],
  'Nature Warden': [
    'ranger 5 druid 3',
    [3241],
    ranks('dressage', 'connaissances_geographie', 'connaissances_nature', 'survie'),
  ],
  'Battle Herald': [
    'cavalier 1 bard 4',
    [],
    ranks('diplomatie', 'intimidation', 'representation_declamation', 'profession_soldat'),
  ],
  'Master Chymist': ['alchemist 7', [4941]],
  Shadowdancer: ['rogue 5', [1326, 1372, 1373], ranks('discretion', 'representation_danse')],
  'Master Spy': ['rogue 7', [1388, 1513], ranks('bluff', 'deguisement', 'perception', 'psychologie')],
  'Arcane Trickster': [
    'wizard 3 rogue 3',
    [],
    { alignement: 'CN', ...spells, ...ranks('connaissances_mysteres', 'sabotage', 'evasion') },
  ],
  'Rage Prophet': ['barbarian 4 oracle 2', [1228], ranks('connaissances_religion')],
  'Mystic Theurge': ['wizard 3 cleric 3', [], ranks('connaissances_mysteres', 'connaissances_religion')],
  'Holy Vindicator': ['cleric 7', [31, 1337], ranks('connaissances_religion')],
  Harrower: ['wizard 5', [7544], { alignement: 'CG', ...ranks('connaissances_mysteres', 'representation_danse') }],
  Hellknight: ['fighter 5', [], { alignement: 'LN', ...ranks('intimidation', 'connaissances_plans') }],
  'Low Templar': ['fighter 5', [1345, 255], ranks('bluff', 'equitation', 'connaissances_plans')],
  'Red Mantis Assassin': [
    'fighter 5',
    [358, 440, 863, 1509],
    { alignement: 'LE', ...ranks('intimidation', 'perception', 'discretion', 'connaissances_religion') },
  ],
};

it.each(Object.entries(applicants))('%s: open to who meets its requirements', (name, [who, owns, others]) => {
  const conditions = Classes.find('nom_EN', name)?.conditions ?? '';
  // Both characters get the same scores, so these cannot be what separates the applicant from the
  // commoner.
  const scores = 'Int 16, Wis 16, Cha 16';
  const isOpenTo = (applicant: Perso) => meets(new Applicant(applicant, undefined), conditions);
  expect(isOpenTo(character(`human ${who}, ${scores}`, { owns, with: others }))).toBe(true);
  // Guards against conditions that let everybody in, which the line above would not notice.
  expect(isOpenTo(character(`human commoner 1, ${scores}`))).toBe(false);
});
