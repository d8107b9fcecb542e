/*
 * Checks the figures that the rules work out for an item: price, weight, hit points, hardness,
 * armour values, range, caster level and picture. Most cases describe an item by a few fields, let
 * made() run the statistics on it for a holder, and compare one or more resulting fields. A few go
 * through computedItem or itemFor with an id instead, to test stock items and those whose values
 * depend on who holds them. The small builders for armours, shields, weapons and materials spread
 * into one object, so a later key overrides an earlier one.
 */
import { describe, expect, it } from 'vitest';
import { Objet } from '../../../src/model/objet';
import { calculating } from '../../../src/platform/calculation';
import { recompute } from '../../../src/platform/record';
import { computedItem, itemFor } from '../../../src/rules/items/computed-items';
import { statistics } from '../../../src/rules/items/statistics';
import { creature, type Who } from '../creature';

const armour = (armure: number) => ({ type1: 11, armure });
const shield = (bouclier: number) => ({ type1: 12, bouclier });
const weapon = (arme: number) => ({ type1: 13, arme });
const arrows = { type1: 23, munition: 1 };
/**
 * Joins the materials into one property string: of('ebenite', 'mithral') gives
 * "__mat_ebenite:true__mat_mithral:true__", where neighbours share the double underscore between
 * them.
 */
const of = (...materials: string[]) => ({ materiau: `__${materials.map((name) => `mat_${name}:true__`).join('')}` });

/** An item with its statistics, as someone holds it. */
function made(values: Partial<Objet>, who: Who = {}): Objet {
  // The values come after the id, so a case could set its own. Nothing is added to the item store.
  const item = new Objet({ id: 1_000_000, ...values });
  // The statistics run inside calculating() because some depend on the holder. Spreading who
  // replaces the whole record, so a case that passes its own record must name typ_taille_temp
  // itself if size matters.
  calculating(creature({ record: { typ_taille_temp: 5 }, ...who }), () => recompute(item, ...statistics));
  return item;
}

describe('price', () => {
  // The weapon prices build on one another. A longsword costs 15, masterwork adds 300, and +1 adds
  // 2000 more, which makes 2315. Flaming counts as another plus, and the magic part grows with the
  // square: 2 × 2 × 2000 = 8000, so 15 + 300 + 8000 = 8315. Armour follows the same pattern with
  // 150 and 1000: a chain shirt +1 is 100 + 150 + 1000 = 1250. A single piece of ammunition bears
  // a fiftieth of the magic: 2300 / 50 = 46.
  it.each<[string, Partial<Objet>, number]>([
    ['a longsword', weapon(42), 15],
    ['a masterwork one', { ...weapon(42), maitre_base: true }, 315],
    ['+1', { ...weapon(42), arme_alt_base: 1 }, 2315],
    ['flaming +1', { ...weapon(42), arme_alt_base: 1, pou_arme_txt_base: '__pou_arme_feu:1__' }, 8315],
    [
      'bane counts for its head',
      { ...weapon(42), arme_alt_base: 1, pou_arme_txt_base: '__pou_arme_tueuse_tete1:29__' },
      8315,
    ],
    ['cold iron costs double', { ...weapon(42), ...of('ferfroid') }, 30],
    ['magic in cold iron costs 2000 more', { ...weapon(42), arme_alt_base: 1, ...of('ferfroid') }, 4330],
    ['a silvered greatsword', { ...weapon(54), ...of('argentalchimique') }, 230],
    ['a Large longsword', { ...weapon(42), taille: 6 }, 30],
    ['a Tiny longsword', { ...weapon(42), taille: 3 }, 7.5],
    ['a composite longbow for Strength +2', { ...weapon(68), arc_for: 2 }, 300],
    ['a quarterstaff, both heads +1', { ...weapon(17), arme_alt_base: 1, arme_alt2: 1 }, 4600],
    ['a natural weapon', weapon(117), 0],
    ['an arrow', arrows, 0.05],
    ['an arrow +1', { ...arrows, arme_alt_base: 1 }, 46],
    ['a shuriken +1', { ...weapon(100), arme_alt_base: 1 }, 46],
    ['an adamantine full plate', { ...armour(17), ...of('adamantium') }, 16500],
    ['a mithral chain shirt', { ...armour(6), ...of('mithral') }, 1100],
    ['a chain shirt +1', { ...armour(6), armure_bou_alt: 1 }, 1250],
    [
      '... with light fortification',
      { ...armour(6), armure_bou_alt: 1, pou_armure_txt: '__pou_armure_defense_legere:true__' },
      4250,
    ],
    [
      '... with spell resistance 13, worth +2',
      { ...armour(6), armure_bou_alt: 1, pou_armure_txt: '__pou_armure_resistance_a_la_magie:1__' },
      9250,
    ],
    [
      '... with improved cold resistance',
      { ...armour(6), armure_bou_alt: 1, pou_armure_txt: '__pou_armure_resistance_au_froid:2__' },
      43250,
    ],
    ['a masterwork chain barding', { ...armour(10), nom_EN: 'Chainmail (barding)', maitre_base: true }, 450],
    ['a Huge full plate', { ...armour(17), taille: 7 }, 6000],
    ['an entered price above 10 in whole gold pieces', { type1: 15, prix_base: 2000.5 }, 2000],
  ])('%s', (_, values, price) => expect(made(values).prix).toBe(price));
});

describe('weight', () => {
  // Size and material are separate factors. The darkwood and mithral shield ends at a quarter of
  // its plain weight, 10 × 0.5 × 0.5 = 2.5, so the second material must not replace the first.
  it.each<[string, Partial<Objet>, number]>([
    ['a Small longsword weighs half', { ...weapon(42), taille: 4 }, 2],
    ['a Tiny one a quarter', { ...weapon(42), taille: 3 }, 1],
    ['a Large full plate double', { ...armour(17), taille: 6 }, 100],
    ['a Huge one five times', { ...armour(17), taille: 7 }, 250],
    ['darkwood and mithral each halve it', { ...shield(23), ...of('ebenite', 'mithral') }, 2.5],
  ])('%s', (_, values, weight) => expect(made(values).poids).toBe(weight));
});

describe('hit points and hardness', () => {
  // Pairs are hit points, then hardness, and -1 stands for having none. The adamantine +2
  // longsword goes from 5 hit points to 6, a third more rounded down, and gains 10 for each plus,
  // so 26; its hardness is 20 + 2 × 2 = 24.
  it.each<[string, Partial<Objet>, [number, number]]>([
    ['a longsword', weapon(42), [5, 10]],
    ['... of silver', { ...weapon(42), ...of('argentalchimique') }, [2, 8]],
    ['... of adamantine +2', { ...weapon(42), arme_alt_base: 2, ...of('adamantium') }, [26, 24]],
    ['a chain shirt +1', { ...armour(6), armure_bou_alt: 1 }, [30, 6]],
    ['a Large tower shield', { ...shield(25), taille: 6 }, [40, 5]],
    ['a scroll has no hardness', { type1: 17 }, [1, -1]],
    ['a fist has neither', weapon(1), [-1, -1]],
    ['a ring', { type1: 15 }, [2, 10]],
  ])('%s', (_, values, [hitPoints, hardness]) => expect(made(values)).toMatchObject({ pr: hitPoints, ps: hardness }));
});

describe('armours and shields', () => {
  // toMatchObject compares just the fields named, so the mithral case can leave out the armour
  // bonus. In the darkwood case a bon_dex_max of 99 is what a shield without a limit shows.
  it.each<[string, Partial<Objet>, Partial<Objet>]>([
    ['a breastplate', armour(12), { bonus_armure: 6, typ_armure: 2, bon_dex_max: 3, pen_armure: 4, echec_sorts: 25 }],
    [
      '... of mithral',
      { ...armour(12), ...of('mithral') },
      { typ_armure: 1, bon_dex_max: 5, pen_armure: 1, echec_sorts: 15 },
    ],
    ['a darkwood shield', { ...shield(23), ...of('ebenite') }, { bonus_bouclier: 2, pen_armure: 0, bon_dex_max: 99 }],
  ])('%s', (_, values, expected) => expect(made(values)).toMatchObject(expected));

  it('protects a Tiny wearer half as well, whatever size the armour has', () => {
    // Here the record passed in takes the place of the default size 5. The armour itself gets no
    // size, so the drop from 6 to 3 comes from the wearer.
    expect(made(armour(12), { record: { typ_taille_temp: 3 } }).bonus_armure).toBe(3);
  });

  it('knows the values of celestial armour', () => {
    // A stock item is looked up by its id, since these values belong to that one item and could
    // not be had by describing an armour to made().
    expect(computedItem(2688)).toMatchObject({ typ_armure: 1, pen_armure: 2, bon_dex_max: 8, echec_sorts: 15 });
  });
});

describe('range and caster level', () => {
  // The caster level is the higher of three per plus and what the abilities ask for. A +4 sword
  // has 3 × 4 = 12; a flaming +1 has 10, because 10 beats 3. The save JS follows as 2 plus half
  // the level: 2 + 6 = 8 and 2 + 5 = 7.
  it.each<[string, Partial<Objet>, Partial<Objet>]>([
    [
      'a throwing longsword flies 10 ft',
      { ...weapon(42), pou_arme_txt_base: '__pou_arme_lancer:1__' },
      { portee: 10, tir: true },
    ],
    [
      'distance doubles the range',
      { ...weapon(67), pou_arme_txt_base: '__pou_arme_longue_portee:1__' },
      { portee: 200 },
    ],
    ['three levels for each +1', { ...weapon(42), arme_alt_base: 4 }, { NLS: 12, JS: 8 }],
    [
      'at least the level of each ability',
      { ...weapon(42), arme_alt_base: 1, pou_arme_txt_base: '__pou_arme_feu:1__' },
      { NLS: 10, JS: 7 },
    ],
    [
      'greater shadow armour',
      { ...armour(6), armure_bou_alt: 1, pou_armure_txt: '__pou_armure_ombre_supreme:true__' },
      { NLS: 15 },
    ],
  ])('%s', (_, values, expected) => expect(made(values)).toMatchObject(expected));
});

describe('weapons that wait for the right hands', () => {
  const dwarf = { record: { race: 7 } };
  const giantBelt = { has: [1835] };
  // The same id is asked for by different creatures, and the expected values differ. Pairs of
  // cases therefore show both sides: with the right class, race or belt the stronger values
  // appear, and without it the plain ones, including a range of 0 for the throwing weapons.
  it.each<[string, number, Who, Partial<Objet>]>([
    [
      'the holy avenger of a paladin',
      2612,
      { levels: { 8: 3 } },
      { arme_alt: 5, pou_arme_txt: '__pou_arme_sainte:1__' },
    ],
    ['... of anyone else', 2612, { levels: { 5: 3 } }, { arme_alt: 2, pou_arme_txt: '' }],
    ['a dwarf throws the dwarven thrower', 2681, dwarf, { arme_alt: 3, portee: 30, tir: true }],
    ['nobody else does', 2681, {}, { arme_alt: 2, portee: 0, tir: false }],
    ['the hammer of thunderbolts with a giant belt', 4574, giantBelt, { arme_alt: 5, portee: 30 }],
    ['... without one', 4574, {}, { arme_alt: 3, portee: 0 }],
  ])('%s', (_, id, who, expected) => expect(itemFor(creature(who), id)).toMatchObject(expected));
});

describe('pictures', () => {
  // A scroll gets its spell level from its price, divided by 25 times the caster level: 150 / (25
  // × 3) = 2. For 12.5 / (25 × 1) = 0.5 the half is raised to 1. The case without NLS_base falls
  // back to picture 9.
  it.each<[string, Partial<Objet>, string]>([
    ['a wondrous item by its slot', { type1: 20 }, 'objets_aucun'],
    ['a longsword +2 by its group', { ...weapon(42), arme_alt_base: 2 }, 'armes/LameLourde_2'],
    ['a masterwork short sword by its own', { ...weapon(28), maitre_base: true }, 'armes/Arme28_0'],
    ['a quickdraw shield as the plain one', shield(21), 'boucliers/bouclier19'],
    ['an armour without a picture', armour(6), 'armures/armure0'],
    ['a scroll by the level of its spell', { type1: 17, prix_base: 150, NLS_base: 3 }, 'parchemins/parchemin_2'],
    ['half a level counts up', { type1: 17, prix_base: 12.5, NLS_base: 1 }, 'parchemins/parchemin_1'],
    ['a scroll without a level', { type1: 17, prix_base: 25 }, 'parchemins/parchemin_9'],
    ['a custom item has no picture of its own', { type1: 15, icone_base: 'po' }, 'objets_15'],
  ])('%s', (_, values, path) => expect(made(values).icone).toBe(`resources/icons/objets/${path}.png`));

  it('shows coins as they are', () => {
    // The counterpart of the custom item above, whose icone_base gave way to the general picture
    // of its type: a stock item keeps its own.
    expect(computedItem(1)?.icone).toBe('resources/icons/objets/particuliers/po.png');
  });
});
