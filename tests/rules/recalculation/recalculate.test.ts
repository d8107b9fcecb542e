/*
 * Recalculation of a character is run here after single changes, checking both the values that
 * come out and how much work was done. The change goes onto the character first, through a play
 * function or by writing fields. recalculate then reads the request in recalc_perso, works out the
 * categories and returns them under a prefix, '' for the character and 'allie1_' for its ally.
 * Several tests compare whole sets of pages, so that a partial run must end where a full one does.
 * The last test makes a rule throw and looks at what remains on the character.
 */
import { expect, it } from 'vitest';
import { powerIds } from '../../../src/model/ids/powers';
import { Perso } from '../../../src/model/perso';
import { Pouvoir } from '../../../src/model/pouvoir';
import { isCalculating } from '../../../src/platform/calculation';
import { contextOf } from '../../../src/rules/character-context';
import { equip } from '../../../src/rules/items/equip';
import { askedBy } from '../../../src/rules/play/entries';
import { lifeOf, treat } from '../../../src/rules/play/hit-points';
import { usesOfSpells } from '../../../src/rules/play/spell-uses';
import { switchOff, switchOn } from '../../../src/rules/play/switching';
import { type Done, recalculate, recalculateVersion } from '../../../src/rules/recalculation/recalculate';
import { bonus } from '../../../src/rules/tables/bonuses';
import { Pouvoirs } from '../../../src/store/powers';
import { character } from '../character';
import { freshPagesOf, pagesOf, restarted } from './pages';

const [RAGE, LEVITATE, FALSE_LIFE, BEAST_SHAPE] = [3, 1195, 2865, 2542];
const [NATURE_BOND, MAGIC_MISSILE] = [3241, 1138];
const [EAGLE, WOLF] = [5, 417];

// Rage shows in both figures: with it Strength 16 counts as 20 and JS_Vol rises from 0 to 2,
// without it they are 16 and 0. The emptied recalc_perso shows that the request was used up.
it.each([
  ['rage is over', '', { force_temp: 16, JS_Vol: 0 }],
  ['rage begins', `${RAGE}_-1_-1_-1,`, { force_temp: 20, JS_Vol: 2 }],
])('computes what was asked for: %s', (_, pouvoirs_actives, expected) => {
  const perso = character('human barbarian 1, Str 16');
  // Writing pouvoirs_actives directly goes past switchOn, so the request 'base,' is written by
  // hand as well.
  Object.assign(perso, { pouvoirs_actives, recalc_perso: 'base,' });
  recalculate(perso);
  expect(perso).toMatchObject({ ...expected, recalc_perso: '' });
});

// The value is read straight from what character returns. A language added too late in the order
// of steps would appear only after a further recalculate, which this test doesn't call.
it('needs no second run: telepathy stands among the languages', () => {
  const DEMONIC_MIGHT = 3291;
  expect(character('human sorcerer 20', { owns: [DEMONIC_MIGHT] }).ajout_langues).toBe('telepathy 60 ft');
});

it('armour disturbs the spells of who puts it on', () => {
  const perso = character('human sorcerer 1, Cha 16');
  equip(perso, 0, 'armure', 1618); // Leather
  recalculate(perso);
  expect(perso.classe1_nbsorts_txt).toContain('Spell failure 10%');
});

/**
 * Takes the power first and the character later, so that a row of the table can hold a change that
 * is still waiting for its character.
 */
const on =
  (power: number, entered = {}) =>
  (perso: Perso) =>
    switchOn(perso, '', Pouvoirs.getById(power) as Pouvoir, entered);

// Each row pairs a change with the work it may cause. 'tout' stands for everything, while a narrow
// list such as 'sorts,sorts1,' proves that unrelated categories were left out. An ally that is
// missing from the result was not worked out at all. The last row raises force without any request
// and still expects everything, so a change that nobody announced must be noticed too.
it.each<[string, (perso: Perso) => unknown, Done]>([
  ['nothing without a change', () => {}, {}],
  ['no spells, skills or allies after damage', (perso) => treat(perso, '', 'deg', 1), { '': 'base,' }],
  ['one class after a spell', (perso) => usesOfSpells(contextOf(perso), 1, 1)[0].keep?.(0), { '': 'sorts,sorts1,' }],
  ['only texts for a power that adds one', on(LEVITATE), { '': 'pouAct,txt,', allie1_: 'tout' }],
  ['everything for a power that other rules ask for', on(RAGE), { '': 'tout', allie1_: 'tout' }],
  ['everything for one that takes the body away', on(1283), { '': 'tout', allie1_: 'tout' }],
  ['everything for another shape', on(BEAST_SHAPE, { pougest_monMeta: EAGLE }), { '': 'tout', allie1_: 'tout' }],
  ['everything for one that drains levels', on(1635), { '': 'tout', allie1_: 'tout' }],
  ['everything after a change that asked for nothing', (perso) => perso.force++, { '': 'tout', allie1_: 'tout' }],
])('works out %s', (_, act, done) => {
  // The ally is there so that its prefix can turn up in the result, and the spell so that there is
  // a use to spend.
  const perso = character('human sorcerer 1, Cha 16', {
    allies: { allie1: EAGLE },
    with: { grimoire1: `${MAGIC_MISSILE},` },
  });
  act(perso);
  // Splits behind each comma, so that the comma stays with its category, and drops repeats in
  // order of first appearance: 'sorts,sorts1,sorts,' becomes 'sorts,sorts1,'. 'tout' has no comma
  // and stays whole.
  const once = (categories: string) => [...new Set(categories.split(/(?<=,)/))].join('');
  const found = Object.entries(recalculate(perso)).map(([prefix, categories]) => [prefix, once(categories)]);
  expect(Object.fromEntries(found)).toEqual(done);
});

it('a power reaches what follows from the statistics that it changes: size, and with it the touch of a spell', () => {
  const [GROWING, SHOCKING_GRASP] = [99_501, 1133];
  // The store is shared by the tests of this file, so each made-up power needs an id of its own.
  Pouvoirs.add(new Pouvoir({ id: GROWING, numId: GROWING, opt_bazar: '__taille:1__' }));
  const perso = character('human sorcerer 1, Cha 16', {
    with: { grimoire1: `${SHOCKING_GRASP},`, spellInfo_opt: true },
  });
  const before = perso.html_sorts;
  on(GROWING)(perso);
  recalculate(perso);
  expect(perso.html_sorts).not.toBe(before);
  // A changed spell text alone would not show that the other pages kept up, hence the comparison
  // of all of them.
  expect(pagesOf(perso)).toEqual(freshPagesOf(perso));
});

it('a start works everything out: temporary hit points still take the damage, and an old page goes', () => {
  const before = character('human fighter 6', { on: [[FALSE_LIFE, 10]], with: { pv_classes: 44 } });
  // The text planted in html1b must be gone after the start, or the pages would differ from those
  // of before.
  const perso = Object.assign(restarted(before), { html1b: 'of an earlier build' });
  recalculate(perso, { onlyPages: true });
  expect(pagesOf(perso)).toEqual(pagesOf(before));
  treat(perso, '', 'deg', 6);
  // The 6 points of damage come out of the 10 temporary ones and leave 4, while the 44 real ones
  // stay untouched.
  expect(lifeOf(perso, '')).toMatchObject({ current: 44, temporary: 4 });
});

it('a saved version leaves the allies of the living character alone', () => {
  const perso = character('human druid 8', { owns: [NATURE_BOND], allies: { compagnon_animal: WOLF } });
  // Taken before the version is worked out, so that any change to the allies during that run shows
  // in the last comparison.
  const pages = pagesOf(perso);
  const version = Object.assign(Perso.copy(perso), { classe1_niv: 1 });
  recalculateVersion(version);
  expect(version.html1).toContain('Druid 1');
  // Makes sure that the companion has a page at all, since the comparison below would say little
  // without one.
  expect(pages).toHaveProperty('compagnon_animal_');
  expect(pagesOf(perso)).toEqual(pages);
});

it('the origin, the date and the key of the campaign follow what is entered', () => {
  const perso = character('human fighter 1');
  Object.assign(perso, { campagne: 'Été', date_jour: 9, origine_sup: 'Ailleurs' });
  recalculate(perso);
  expect(perso).toMatchObject({ campagneCS: 'Ete', origine: 'Ailleurs', date: expect.stringMatching(/^9 /) });
});

it('Life Link that is switched on and off at once costs what it costs after a look at the sheet', () => {
  // The two runs differ only in the recalculation between switching on and switching off. Both
  // must leave the eidolon 13 points short of its maximum, 39 of 52.
  const left = [false, true].map((looks) => {
    const perso = character('human summoner 10', { owns: [powerIds.eidolon], allies: { eidolon: 4 } });
    const link = Pouvoirs.getById(powerIds.lifeLink) as Pouvoir;
    const [distance] = askedBy(contextOf(perso), link).fields;
    switchOn(perso, 'eidolon_', link, { [distance]: 1 });
    if (looks) recalculate(perso);
    switchOff(perso, 'eidolon_', link.id);
    recalculate(perso);
    return lifeOf(perso, 'eidolon_');
  });
  expect(left).toMatchObject([
    { current: 39, maximum: 52 },
    { current: 39, maximum: 52 },
  ]);
});

it('changes nothing when a step fails', () => {
  const FAILING = 99_500;
  Pouvoirs.add(new Pouvoir({ id: FAILING, numId: FAILING }));
  // The rule is keyed by the id of the power, which is active below, so the error arises in the
  // middle of the calculation.
  bonus('guerison_acceleree', {
    [FAILING]: () => {
      throw new Error('a rule that fails');
    },
  });
  const perso = character('human barbarian 1, Str 16');
  Object.assign(perso, { force: 20, pouvoirs_actives: `${FAILING}_1_-1_-1,`, recalc_perso: 'tout,', allie_etudie: 3 });
  expect(() => recalculate(perso)).toThrow('a rule that fails');
  // force is already 20, yet force_temp keeps the 16 of the last successful run. The request
  // 'tout,' also stays, so the next run still knows what is due. allie_etudie is the exception: it
  // was set to 3 and ends at 0.
  expect(perso).toMatchObject({ force_temp: 16, pouvoirs_actifs: '2,', recalc_perso: 'tout,', allie_etudie: 0 });
  // The flag has to be cleared on the way out of a failure too, or the program would go on
  // believing that a calculation is running.
  expect(isCalculating()).toBe(false);
});
