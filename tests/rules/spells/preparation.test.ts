/*
 * Follows spells through a day of play. `preparations` gives one object for each class that
 * prepares spells; it counts free slots and answers each attempt with `undefined` or with the
 * reason for a refusal. Schools, elements, domains and the magus's knowledge pool restrict which
 * slot a spell may take. The later tests write into spell books, then spend and restore uses
 * through `spell-uses`, whose results are read from the record again through a new context.
 */
import { beforeAll, expect, it } from 'vitest';
import { Domaine } from '../../../src/model/domaine';
import type { Perso } from '../../../src/model/perso';
import { contextOf } from '../../../src/rules/character-context';
import { castingSlots, restSpells, usesOfSpellLikeAbilities, usesOfSpells } from '../../../src/rules/play/spell-uses';
import { forgetSpell, learnSpell } from '../../../src/rules/spells/learning';
import { type Preparation, preparations } from '../../../src/rules/spells/preparation';
import { isOfOwnSchool } from '../../../src/rules/spells/schools';
import { Classes } from '../../../src/store/classes';
import { Domaines } from '../../../src/store/domains';
import { Pouvoirs } from '../../../src/store/powers';
import { readPrepared } from '../../../src/text/prepared-spells';
import { character, type More } from '../character';
import { addCasters } from './classes';

const mist = 1074;
const flame = 2336;
const missile = 1138; // Evocation
const mageArmor = 1146; // Conjuration
const charm = 1126; // Enchantment
const evocation = 901;
const enchantment = 902;
const fire = 903;

// Schools and the domain must be registered before a character refers to them by id. The domain
// lists its spells by level, so `missile` is its first-level spell and `charm` its second.
beforeAll(() => {
  addCasters();
  const school = (id: number, nom_FR: string) => new Domaine({ id, nom_FR, nom_EN: nom_FR, ecole: 'base' });
  Domaines.add(school(evocation, 'Evocation'), school(enchantment, 'Enchantement'));
  Domaines.add(new Domaine({ id: fire, nom_FR: 'Feu', nom_EN: 'Fire', sorts: `${missile},${charm},` }));
});

const spell = (id: number) => Pouvoirs.getById(id) as NonNullable<ReturnType<typeof Pouvoirs.getById>>;
const first = (who: string, more: More = {}): Preparation => preparations(contextOf(character(who, more)))[0];
/**
 * The attempts share one preparation, so the order counts: each success uses up slots that later
 * ones lack. The result holds one answer per spell.
 */
const prepareAll = (preparation: Preparation, level: number, spells: readonly number[]) =>
  spells.map((id) => preparation.prepare(spell(id), level));

// The sorcerer casts without preparing, and a paladin gets no spells before level 4.
it.each([
  ['human druid 1, Wis 14', ['Druid']],
  ['human sorcerer 5', []],
  ['human paladin 3, Cha 14', []],
  ['human paladin 4 druid 1, Cha 14', ['Paladin', 'Druid']],
])('%s prepares spells as %j', (who, expected) => {
  expect(preparations(contextOf(character(who))).map(({ classe }) => classe.nom_EN)).toEqual(expected);
});

it('each preparation takes a slot of its level, and gives it back', () => {
  const druid = first('human druid 3, Wis 14');
  // Three slots of level 1 are two from the class and one for Wisdom 14; level 2 has one of each.
  expect([druid.levels, druid.free(1), druid.free(2)]).toEqual([[0, 1, 2], 3, 2]);
  expect(prepareAll(druid, 1, [flame, flame, mist, mist])).toEqual([
    ...Array(3).fill(undefined),
    'No slot of this level is left.',
  ]);
  // A row stands for one preparation, not for one kind of spell, so the same spell shows up twice
  // and can be given back singly.
  expect(druid.prepared(1).map((row) => row.spell.id)).toEqual([flame, flame, mist]);
  druid.unprepare(druid.prepared(1)[0], 1);
  expect([druid.prepared(1).length, druid.free(1)]).toEqual([2, 1]);
});

it('metamagic puts the spells of a lower level into a slot', () => {
  const druid = first('human druid 5, Wis 16');
  const way = { feats: [1084], increase: 2 };
  // With an increase of 2, a slot of level 3 offers exactly the spells of level 1.
  expect(druid.available(3, way)).toEqual(druid.available(1, {}));
  druid.prepare(spell(flame), 3, way);
  // The entry lies under the level of the slot and not under that of the spell; 0 means no second
  // feat.
  expect(druid.prepared(3)).toMatchObject([{ spell: { id: flame }, first: 1084, second: 0 }]);
});

// The last answer alone is compared. Of three slots one is kept for the own school. After
// `mageArmor`, `charm` would need both remaining slots and so fails on the kept one. With
// `missile` prepared first nothing is kept any more, and `charm` fails after `mageArmor` simply
// because one slot is left and it needs two.
it.each<[string, number[], string | undefined]>([
  ['a spell of the own school fills the last slot', [mageArmor, mageArmor, missile], undefined],
  [
    'any other one does not',
    [mageArmor, mageArmor, mageArmor],
    'The last slot of this level is for a spell of your school.',
  ],
  [
    'one of an opposition school would take it, too',
    [mageArmor, charm],
    'The last slot of this level is for a spell of your school.',
  ],
  ['... unless one is prepared', [missile, mageArmor, mageArmor], undefined],
  [
    'a spell of an opposition school needs two',
    [missile, mageArmor, charm],
    'A spell of an opposition school takes two slots.',
  ],
])('a specialist: %s', (_, spells, last) => {
  const fields = { ecole: evocation, ecole_opp1: enchantment };
  const wizard = first('human wizard 1, Int 14', { with: fields });
  // One slot from the class, one for Intelligence 14 and one for the school.
  expect(wizard.free(1)).toBe(3);
  expect(prepareAll(wizard, 1, spells).at(-1)).toBe(last);
});

it('a spell of an opposition school gives its two slots back', () => {
  const wizard = first('human wizard 1, Int 14', { with: { ecole: evocation, ecole_opp1: enchantment } });
  wizard.prepare(spell(charm), 1);
  // 3 - 2 = 1: the double cost shows in the free slots at once, and giving the spell back must
  // return both.
  expect(wizard.free(1)).toBe(1);
  wizard.unprepare(wizard.prepared(1)[0], 1);
  expect(wizard.free(1)).toBe(3);
});

const [air, earth] = [34, 45];
const [fly, protectionFromEnergy, stinkingCloud, vampiricTouch] = [2599, 2642, 2477, 2573];
const keptForSchool = 'The last slot of this level is for a spell of your school.';

// Both answers matter, as the second shows what the first attempt left. A refused spell takes
// nothing, so after `stinkingCloud` the first slot is still open for `vampiricTouch`. A spell on
// the lists of both elements counts as one of the own element.
it.each<[string, number, (string | undefined)[]]>([
  ['a spell of the element leaves the other slot free', fly, [undefined, undefined]],
  ['so does one that the opposed element has, too', protectionFromEnergy, [undefined, undefined]],
  ['one of the opposed element alone would take both', stinkingCloud, [keptForSchool, undefined]],
  ['another spell takes the one, and not the last', vampiricTouch, [undefined, keptForSchool]],
])('an air elementalist with two slots: %s', (_, other, expected) => {
  // Intelligence 13 is enough for spells of level 3 but gives no bonus slot there, so the two are
  // one from the class and one for the element.
  const wizard = first('human wizard 5, Int 13', { with: { ecole: air, ecole_opp1: earth } });
  expect(wizard.free(3)).toBe(2);
  expect(prepareAll(wizard, 3, [other, vampiricTouch])).toEqual(expected);
});

const [water, burning] = [37, 40];

it.each([
  ['cone of cold', 2662, [water]],
  ['geyser', 5036, [water, burning]],
])('the elementalists of %s', (_, id, expected) => {
  // The school belongs to the character, so every candidate needs a character of its own. The
  // results come in the order of the candidates, not by id.
  const isOwn = (ecole: number) => isOfOwnSchool(character('human wizard 9', { with: { ecole } }), spell(id));
  expect([air, water, burning, earth].filter(isOwn)).toEqual(expected);
});

it('the last slot of a cleric is for a domain spell', () => {
  const cleric = first('human cleric 1, Wis 12', { with: { domaine_pre1: fire } });
  // Any spell of this level outside the domain will do, so the test does not depend on a
  // particular entry of the catalogue.
  const bless = cleric.available(1, {}).find((other) => !cleric.levelInDomain(other, 1))?.id ?? 0;
  // The free count includes the domain slot; filling all but one leaves just that one to be fought
  // over.
  const filled = Array(cleric.free(1) - 1).fill(bless);
  prepareAll(cleric, 1, filled);
  expect(cleric.prepare(spell(bless), 1)).toBe('The last slot of this level is for a domain spell.');
  expect(cleric.prepare(spell(missile), 1)).toBeUndefined();
});

it('a domain spell with metamagic takes the domain slot, too', () => {
  const cleric = first('human cleric 7, Wis 16', { with: { domaine_pre1: fire } });
  const way = { feats: [1084], increase: 2 };
  // The missile is a cleric spell through the domain alone. Raised from level 1 to 3, it is still
  // bound to the single domain slot, and the second attempt has nowhere to go.
  expect([1, 2].map(() => cleric.prepare(spell(missile), 3, way))).toEqual([
    undefined,
    'Only one slot of this level takes domain spells.',
  ]);
});

it('a domain spell that the class has at a higher level takes any slot there', () => {
  const [darkness, blindness] = [26, 2861];
  const cleric = first('human cleric 7, Wis 16', { with: { domaine_pre1: darkness } });
  // The class has blindness at level 3 and the domain at level 2. At level 3 it is an ordinary
  // spell and fits twice; at level 2 the domain alone offers it, so a single slot takes it.
  expect(prepareAll(cleric, 3, [blindness, blindness])).toEqual([undefined, undefined]);
  expect(prepareAll(cleric, 2, [blindness, blindness])).toEqual([
    undefined,
    'Only one slot of this level takes domain spells.',
  ]);
});

// Intelligence 12 allows one spell from outside the book.
it('a magus prepares as many spells outside its book as its Intelligence allows', () => {
  const fields = { grimoire1: `${missile},` };
  const magus = first('human magus 4, Int 12', { owns: [7659], with: fields });
  const way = { isFromPool: true };
  const outside = magus.available(1, way);
  expect(outside).not.toContain(spell(missile));
  const [once, other] = outside;
  // The pool counts different spells, not preparations: a second one is refused, but the first may
  // be prepared again.
  expect([once, other, once].map((wanted) => magus.prepare(wanted, 1, way))).toEqual([
    undefined,
    'The knowledge pool is used up.',
    undefined,
  ]);
  const own = first('human magus 9, Int 12', { owns: [7659], with: fields });
  own.prepare(spell(missile), 2, { feats: [5570], increase: 1 });
  // A spell from the book leaves the pool alone, even when metamagic puts it into a higher slot
  // than its own.
  expect(own.pool.used).toBe(0);
});

it('a book holds what is written into it, once', () => {
  // Changes the shared class in the store, so wizards in later tests of this run have a book, too.
  Object.assign(Classes.getById(6) ?? {}, { grimoire: true });
  const wizard = first('human wizard 1, Int 14');
  const { c } = wizard;
  // Read anew at each call, since learning and forgetting replace the strings. The first field is
  // the whole book, the second its part for level 1; both must change together.
  const book = () => [c.record.grimoire1, c.record.grimoire1_1];
  learnSpell(c, 1, 1, missile);
  learnSpell(c, 1, 1, missile);
  expect(book()).toEqual(['1138,', '1138,']);
  forgetSpell(c, 1, 1, missile);
  expect(book()).toEqual(['', '']);
});

// Casting

const leftOf = (perso: Perso, level: number) => usesOfSpells(contextOf(perso), 1, level).map(({ left }) => left);

// The uses are listed by name while the stored list keeps the order of preparation. That is why
// the flame is at index 1 of the uses, but at index 0 of what `readPrepared` returns.
it('casting spends one preparation, and a rest gives all of them back', () => {
  const druid = first('human druid 3, Wis 14');
  prepareAll(druid, 1, [flame, flame, mist]);
  const { master } = druid.c;
  expect(leftOf(master, 1)).toEqual([1, 2]); // By name: Obscuring Mist, Produce Flame
  // `keep` is told how many are to remain, not how many to spend. It may be missing, hence the
  // optional call.
  usesOfSpells(druid.c, 1, 1)[1].keep?.(1);
  expect(leftOf(master, 1)).toEqual([1, 1]);
  // What was prepared stays at 2, which is what lets a rest restore the spell.
  expect(readPrepared(master.sorts_cla1)[1][0]).toMatchObject({ prepared: 2, left: 1 });
  expect(master.recalc_perso).toContain('sorts1,');
  restSpells(druid.c);
  expect(leftOf(master, 1)).toEqual([1, 2]);
});

it('the spells that a sorcerer knows share those of their level', () => {
  const perso = character('human sorcerer 4, Cha 16', { with: { grimoire1: `${missile},${mageArmor},` } });
  expect(castingSlots(contextOf(perso))).toMatchObject([{ slot: 1, levels: [1, 2] }]);
  const [use] = usesOfSpells(contextOf(perso), 1, 1);
  // Leaves two fewer for one spell, and both spells must show it, because they draw on one counter
  // per level.
  use.keep?.(use.left - 2);
  expect(leftOf(perso, 1)).toEqual([use.most - 2, use.most - 2]);
  restSpells(contextOf(perso));
  // For a spontaneous caster the record stores what was spent, so a full rest means 0.
  expect(perso.classe1_nbsorts1_utilises).toBe(0);
});

it('a spell-like ability keeps its uses with its caster level', () => {
  const perso = character('gnome druid 1, Cha 12');
  const [use] = usesOfSpellLikeAbilities(contextOf(perso));
  use.keep?.(0);
  // The uses are written under the id of the ability, and reading them back through a new context
  // must find none left.
  expect(perso.utilQuotPouMag).toBe(`${use.id}_1_0_1,`);
  expect(usesOfSpellLikeAbilities(contextOf(perso))[0].left).toBe(0);
});
