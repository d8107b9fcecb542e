/*
 * Follows a player's own item from form values to text, into the item store and out again on
 * deletion. The cases start from one plain longsword and override a few fields, so each shows just
 * what matters to it. The large table compares whole strings, which makes the order of the written
 * fields part of the check. The last group adds and deletes real items, so it empties the
 * persisted stores before each test.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { addObjPerso } from '../../../src/app/custom-items';
import { AlliesPer } from '../../../src/model/allies-per';
import { Perso } from '../../../src/model/perso';
import '../../../src/rules';
import { computedItem } from '../../../src/rules/items/computed-items';
import { deleteCustomItem } from '../../../src/rules/items/custom-item-removal';
import { type CustomItem, customItemText, effectiveBonus, type Head } from '../../../src/rules/items/custom-item-text';
import { abilitiesFor, customKindOf } from '../../../src/rules/items/custom-kinds';
import { Proprietes } from '../../../src/store/armours';
import { Objets } from '../../../src/store/items';
import { AlliesPers, Objets_perso, Persos, PersosSave } from '../../../src/store/persisted';
import type { Language } from '../../../src/text/language';

const [AMMUNITION, ARMOUR, GEM, POTION, SCROLL, SHIELD, WAND, WEAPON] = [23, 11, 9, 14, 17, 12, 19, 13];
const [LONGSWORD, QUARTERSTAFF, COMPOSITE_LONGBOW] = [42, 17, 68];
const COLD_IRON = 4;
const DWARVES = 3;

/** `'Keen'`, or `['Bane', 3]` with the option chosen. */
type Chosen = string | [ability: string, option: number];
/**
 * Builds one head of an item, by default +0 and of material 1. A bare name gets option 0. A name
 * that Proprietes lacks throws, so a misspelt ability stops the case instead of leaving an item
 * without it.
 */
const head = (enhancement = 0, material = 1, ...chosen: Chosen[]): Head => ({
  enhancement,
  material,
  abilities: chosen.map((one) => {
    const [name, option] = typeof one === 'string' ? [one, 0] : one;
    const ability = Proprietes.find('nom_EN', name);
    if (!ability) throw new Error(`no ability ${name}`);
    return { ability, option };
  }),
});

const plain: CustomItem = {
  ...{ category: WEAPON, nameEN: 'Thing', nameFR: 'Chose', base: LONGSWORD, size: 5, isMasterwork: false },
  ...{ heads: [head(), head()], strength: 0, hasSpikes: false, weight: '0', price: '0' },
  ...{ casterLevel: 1, spellLevel: 0, extraCost: '0', spell: 1136, metamagic: [0, 0] },
};
/**
 * The merge is shallow: a case that gives heads replaces both, so it has to list two.
 */
const textOf = (item: Partial<CustomItem>, language: Language = 'english') =>
  customItemText({ ...plain, ...item }, language);
const start = (category: number) => `Thing___Chose||livre:perso||type1:${category}||`;

describe('the text of a new item', () => {
  // Prices can be traced from the inputs. The scroll costs 3 x 2 x 25 + 10 = 160, and the wand 5 x
  // 3 x 750 = 11250 plus 10 for each of 50 charges, 11750. The potion costs 25 because spell level
  // 0 counts as a half. What the base cannot bear is dropped: the longsword ignores the +1 of its
  // second head, the buckler its spikes. A comma is a decimal sign in '12,5' but groups thousands
  // in '1,500 gp'.
  it.each<[string, Partial<CustomItem>, string]>([
    [
      'a large cold iron longsword +1',
      { size: 6, heads: [head(1, COLD_IRON), head()] },
      'taille:6||arme:42||arme_alt_base:1||maitre_base:true||materiau:__mat_ferfroid:true__||',
    ],
    ['a masterwork dagger', { base: 5, isMasterwork: true }, 'arme:5||arme_alt_base:0||maitre_base:true||'],
    ['a plain longsword after a double weapon', { heads: [head(), head(1)] }, 'arme:42||arme_alt_base:0||'],
    ['a bow for the strong', { base: COMPOSITE_LONGBOW, strength: 3 }, 'arme:68||arme_alt_base:0||arc_for:3||'],
    [
      'arrows against a kind of creature',
      { category: AMMUNITION, base: 1, heads: [head(1, 1, ['Bane', DWARVES]), head()] },
      'munition:1||arme_alt_base:1||maitre_base:true||pou_arme_txt_base:__pou_arme_tueuse_tete1:3__||',
    ],
    [
      'a spiked heavy steel shield, which strikes as a weapon',
      { category: SHIELD, base: 24, hasSpikes: true },
      'bouclier:24||armure_bou_alt:0||arme:41||type2:13||pointes:true||',
    ],
    ['a buckler', { category: SHIELD, base: 18, hasSpikes: true }, 'bouclier:18||armure_bou_alt:0||'],
    [
      'an armour with grades of abilities',
      { category: ARMOUR, base: 6, heads: [head(1, 1, ['Fortification', 3], ['Spell resistance', 2]), head()] },
      'armure:6||armure_bou_alt:1||maitre_base:true||pou_armure_txt:__pou_armure_defense_lourde:true__pou_armure_resistance_a_la_magie:2__||',
    ],
    ['a potion', { category: POTION }, 'NLS_base:1||prix_base:25||'],
    [
      'a scroll',
      { category: SCROLL, casterLevel: 3, spellLevel: 2, extraCost: '10', metamagic: [0, 77] },
      'NLS_base:3||prix_base:160||sort_lie:1136||meta_lie2:77||',
    ],
    [
      'a wand',
      { category: WAND, casterLevel: 5, spellLevel: 3, extraCost: '10' },
      'NLS_base:5||prix_base:11750||sort_lie:1136||poids_base:0.05||charges_max:50||',
    ],
    ['a gem', { category: GEM, weight: '', price: '12,5' }, 'poids_base:0||prix_base:12.5||'],
    ['a dear gem', { category: GEM, price: '1,500 gp' }, 'poids_base:0||prix_base:1500||'],
  ])('%s', (_, item, text) => expect(textOf(item)).toBe(start(item.category ?? WEAPON) + text));

  it('says which heads of a double weapon have an ability', () => {
    const heads: [Head, Head] = [head(1, 1, 'Flaming', 'Shock'), head(2, COLD_IRON, 'Flaming', ['Bane', DWARVES])];
    const text = textOf({ base: QUARTERSTAFF, heads });
    expect(text).toContain('arme_alt2:2||maitre_base:true||materiau:__mat_ferfroid2:true__||');
    // The 3 after feu adds up the heads, 1 for the first and 2 for the second, so foudre:1 is on
    // the first alone. The 3 after tueuse_tete2 is the kind of creature instead, and the key names
    // the head.
    expect(text).toContain('__pou_arme_feu:3__pou_arme_foudre:1__pou_arme_tueuse_tete2:3__');
  });

  // A weight typed in French is doubled when it is written, so 1.5 becomes 3.
  it('weighs in kilograms for French players', () =>
    expect(textOf({ category: GEM, weight: '1.5' }, 'francais')).toContain('poids_base:3||'));

  // Bad input yields undefined, not a damaged text. Two bars end a field and three underscores
  // part the two names, so a name that contains the one or ends in an underscore could not be read
  // back.
  it.each<[string, Partial<CustomItem>]>([
    ['without a name', { nameEN: '', nameFR: ' ' }],
    ['with a name that would end early', { nameEN: 'Sword || id:3' }],
    ['with a name that would run into the other', { nameEN: 'Sword_' }],
    ['that weighs abc', { category: GEM, weight: 'abc' }],
    ['that costs less than nothing', { category: GEM, price: '-5' }],
    ['with a cost of 2.5 besides', { category: POTION, extraCost: '2.5' }],
    ['without its spell', { category: SCROLL, spell: 0 }],
  ])('none %s', (_, item) => expect(textOf(item)).toBeUndefined());

  it('one name will do, and no cost lowers a price below nothing', () => {
    expect(textOf({ nameFR: '' })).toMatch(/^Thing___Thing\|\|/);
    expect(textOf({ category: POTION, extraCost: '-500' })).toContain('prix_base:0||');
  });
});

// The pairs are enhancement and effective bonus. An ability needs at least +1, so Keen on a +0
// head gives 1 + 1 = 2, and Speed adds 3 more. Shadow raises the enhancement to 1 but adds nothing
// beyond it, since it is paid for in gold.
it.each<[string, Head, [number, number]]>([
  ['nothing', head(), [0, 0]],
  ['an ability brings +1', head(0, 1, 'Keen'), [1, 2]],
  ['two abilities', head(0, 1, 'Keen', 'Speed'), [1, 5]],
  ['heavy fortification', head(1, 1, ['Fortification', 3]), [1, 6]],
  ['spell resistance 15', head(2, 1, ['Spell resistance', 2]), [2, 5]],
  ['an ability that costs gold', head(0, 1, ['Shadow', 1]), [1, 1]],
])('the effective bonus: %s', (_, chosen, [enhancement, effective]) =>
  expect(effectiveBonus(chosen)).toEqual({ enhancement, effective }),
);

it.each([
  ['a club is never keen', WEAPON, 3, 'Keen', false],
  ['a longsword can be', WEAPON, LONGSWORD, 'Keen', true],
  ['no armour burns', ARMOUR, 6, 'Flaming', false],
])('%s', (_, category, base, ability, isOffered) => {
  const names = abilitiesFor(customKindOf(category), base, 'EN').map(({ nom_EN }) => nom_EN);
  expect(names.includes(ability)).toBe(isOffered);
});

describe('an item of the player', () => {
  beforeEach(() => {
    for (const store of [Persos, PersosSave, AlliesPers, Objets_perso]) store.clear();
  });

  it('has the price of what it is made of', () => {
    // The effective bonus is 2, so the price is 2 x 2 x 2000 = 8000, plus 300 for masterwork and
    // 15 for the sword.
    const id = addObjPerso(textOf({ heads: [head(1, 1, 'Keen'), head()] }) ?? '');
    expect(computedItem(id)).toMatchObject({ prix: 8315, poids: 4, maitre: true, arme_alt: 1 });
  });

  it('is gone from every character when it is deleted, and so are attacks with it', () => {
    const id = addObjPerso(textOf({}) ?? '');
    const entry = `${id}_2_-1/_5/3/,`;
    // The first record holds the item in its backpack, as the main weapon of an attack and in a
    // remembered set. The second wears it and has it as the second weapon of an attack. The third
    // never had it and shows that others are left alone.
    Persos.add(
      new Perso({ saveId: 1, sac_a_dos: `58_1_-1/_-1/,${entry}`, att2: `0101///${id}_0_110`, equip_mem1: `12/${id}` }),
      new Perso({ saveId: 2, objets_equipes_arme1_base: id, att1: `0101///58_${id}_110` }),
      new Perso({ saveId: 3, sac_a_dos: '58_1_-1/_-1/,', recalc_perso: '' }),
    );
    PersosSave.add(new Perso({ saveId: 1, att1: `0101///${id}_0_110` }));
    AlliesPers.add(new AlliesPer({ saveId: 1, familier_possessions: entry, familier_objets_equipes: `12/${id}/12` }));
    deleteCustomItem(id);
    expect([Objets.has(id), Objets_perso.size]).toEqual([false, 0]);
    // An attack whose main weapon is gone is emptied, while one that loses its second weapon stays
    // with 0 in that place. Slots fall back to 12, the value of an empty slot, and only the two
    // owners are asked to recompute.
    expect(Persos.records).toMatchObject([
      { sac_a_dos: '58_1_-1/_-1/,', att2: '', equip_mem1: '12/12', recalc_perso: 'tout,' },
      { objets_equipes_arme1_base: 12, att1: '0101///58_0_110', recalc_perso: 'tout,' },
      { recalc_perso: '' },
    ]);
    expect(PersosSave.records).toMatchObject([{ att1: '' }]);
    expect(AlliesPers.records).toMatchObject([{ familier_possessions: '', familier_objets_equipes: '12/12/12' }]);
  });
});
