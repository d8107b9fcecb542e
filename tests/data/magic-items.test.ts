/*
 * Checks magic items against the powers they give, the places where they are worn, and their
 * prices and names. The tests of powers read ids from the stored records and follow them into
 * Pouvoirs. Those of prices and spell names go through computedItem, so they see worked-out
 * values. The rules are imported without bindings, for what loading them does.
 */
import { describe, expect, it } from 'vitest';
import { magicItems } from '../../src/data/items/magic';
import type { Objet } from '../../src/model/objet';
import { computedItem } from '../../src/rules/items/computed-items';
import '../../src/rules';
import { Proprietes } from '../../src/store/armours';
import { Objets } from '../../src/store/items';
import { Pouvoirs } from '../../src/store/powers';
import { chgtCharHtmlRev } from '../../src/text/entities';
import { entriesOf } from '../../src/text/id-lists';

/**
 * Looks an item up by its stored English name, such as 'Ring of Protection +3', and returns its
 * computed form. An unknown name gives undefined, so the expectation fails.
 */
const named = (name: string) => {
  const item = Objets.find('nom_EN', name);
  return item && computedItem(item.id);
};

/**
 * A linked id counts only while its flag is set. The result holds none, one or two ids.
 */
const givenBy = ({ pou_lie, id_pou_lie, pou_lie_possession, id_pou_lie_possession }: Objet): number[] => [
  ...(pou_lie ? [id_pou_lie] : []),
  ...(pou_lie_possession ? [id_pou_lie_possession] : []),
];

describe('powers of items', () => {
  /** The powers of an ability's higher grades follow that of the lowest; the fourth is the best spell resistance. */
  const ofAbilities = Proprietes.where(({ pou_lie }) => pou_lie > 0).flatMap(({ pou_lie, deroule_sur }) => {
    // Grades have consecutive ids: with 'rm' and a first power of 100 this yields 100 to 103. A
    // value of deroule_sur that is not in the table stands for a single grade.
    const grades = { rm: 4, norsupsup: 3, legintlou: 3 }[deroule_sur] ?? 1;
    return Array.from({ length: grades }, (_, grade) => pou_lie + grade);
  });
  const ghostTouchOfArmours = 1554; // armours name that of shields, which does the same

  it('come from an item each, or from a special ability of one', () => {
    const given = new Set([...Objets.records.flatMap(givenBy), ...ofAbilities, ghostTouchOfArmours]);
    // The spread copies the set before the loop, so powers added inside it count as given but are
    // not followed further.
    for (const power of [...given].map((id) => Pouvoirs.getById(id))) {
      const others = `${power?.pouvoirs_ajoutes_actifs}${power?.pouvoirs_ajoutes_glob}`;
      for (const id of entriesOf(others)) given.add(Number(id));
    }
    const idle = Pouvoirs.where(({ id, type }) => type === 'objet' && !given.has(id));
    expect(idle.map(({ id, nom_EN }) => `${id} ${nom_EN}`)).toEqual([]);
  });

  it.each(['nom_EN', 'nom_FR'] as const)('are called like their items: %s', (name) => {
    // Letters of any alphabet, digits and the signs ' + / - belong to a word, so accents survive
    // and '+3' stays whole. The default covers a power that has no such name.
    const words = (text = '') =>
      chgtCharHtmlRev(text)
        .toLowerCase()
        .match(/[\p{L}\d'+/-]+/gu) ?? [];
    const covers = (all: readonly string[], some: readonly string[]) => some.every((word) => all.includes(word));
    const strangers = magicItems.flatMap(({ id, nom_EN }) => {
      const item = Objets.getById(id) as Objet;
      const own = words(item[name]);
      const powers = givenBy(item).map((power) => words(Pouvoirs.getById(power)?.[name]));
      // Either name may be the longer one: it is enough that one contains all words of the other,
      // in whatever order. An item without powers passes, since every holds for an empty list.
      return powers.every((power) => covers(own, power) || covers(power, own)) ? [] : [`${nom_EN}: ${item[name]}`];
    });
    // One power serves several hides.
    expect(strangers.filter((text) => !text.startsWith('Giant-Hide Armor'))).toEqual([]);
  });
});

it('has a place on the body for every power of what is worn', () => {
  const places = ['tete', 'front', 'yeux', 'cou', 'epaules', 'torse', 'corps', 'taille', 'poignets', 'mains', 'doigt'];
  const worn = [...places, 'pieds', 'selle', 'sabots'];
  // An item is exempt from needing a place if either of its two categories is 11, 12 or 13; a
  // shield such as item 1638 has both 12 and 13.
  const inHandOrArmour = ({ type1, type2 }: Objet) =>
    [type1, type2].some((category) => [11, 12, 13].includes(category));
  const lost = Objets.where((item) => item.pou_lie && !worn.includes(item.emplacement) && !inHandOrArmour(item));
  expect(lost.map(({ nom_EN }) => nom_EN)).toEqual([]);
});

// Component costs come on top of the spell's own price: for Raise Dead, level 5 × caster level 9 ×
// 25 is 1125, and 5000 for the diamond makes 6125.
it.each([
  // As the tables say
  ['Ring of Protection +3', 18000],
  ['Ring of Energy Resistance, Major [Cold]', 28000],
  ['Rod of Metamagic, Quicken, Greater', 170000],
  ['Headband of Mental Prowess +4 [Int, Cha]', 40000],
  ['Pearl of Power [two 6th-level spells]', 70000],
  ['Tome of Understanding +3', 82500],
  // Worked out from what they are made of
  ['Dagger, Adamantine', 3002],
  ['Mithral Shirt', 1100],
  ['Dragonhide Plate', 3300],
  // From the spell that they hold: cantrips count half, bards cast late, dear components are added for every charge
  ['Potion of Cure Light Wounds', 50],
  ['Potion of Resistance', 25],
  ['Scroll of Glibness', 525],
  ['Scroll of Raise Dead', 6125],
  ['Wand of Stoneskin', 33500],
])('%s costs %i gp', (name, price) => expect(named(name)?.prix).toBe(price));

it('names what holds a spell after it in both languages', () => {
  // The stored name keeps 'Greater' at the end for lookup, while nomV_EN puts it before the spell.
  // nom_FR uses entities, nomSL_FR plain accents.
  expect(named('Scroll of Invisibility, Greater')).toMatchObject({
    nomV_EN: 'Scroll of Greater Invisibility',
    nom_FR: 'Parchemin d&apos;invisibilit&eacute; supr&ecirc;me',
    nomSL_FR: 'Invisibilité suprême',
    NLS: 7,
  });
});
