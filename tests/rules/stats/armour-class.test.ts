/*
 * Works out armour class and armour check penalty for creatures with given gear, bonuses and
 * conditions. The creature comes from under, and workedOut returns the fields asked for by name.
 * Most cases compare just the three numbers, total, touch and flat-footed, which numbersOf cuts
 * out of the markup. The parts listed below them and the French wording have a test of their own.
 */
import { expect, it } from 'vitest';
import type { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import { form, type Who } from '../creature';
import { under, workedOut } from './worked-out';

const chainShirt = { objets_equipes_armure: 1621 }; // +4, Dexterity up to +4
const breastplate = { objets_equipes_armure: 1627 }; // +6, Dexterity up to +3
const fullPlate = { objets_equipes_armure: 1632 }; // +9, Dexterity up to +1
const heavyShield = { objets_equipes_bouclier: 1639 }; // +2
/**
 * A modifier of +4, high enough for the limits of armour and load to show.
 */
const agile = { dexterite_temp: 18 };
const bear = form('animal', 6);

/** "14, touch 13, flat-footed 12", without its parts. */
function numbersOf(bonuses: readonly Partial<PouvoirBaz>[], who: Who): string {
  // Cuts at the first line break, before the list of parts, and removes the English label. A
  // French text would keep its label.
  return workedOut(under(bonuses, who), 'CA').CA.replace('<b>AC</b> ', '').split('</br>')[0];
}

// With Dexterity +4 the breastplate lets 3 through: 10+6+3 is 19, touch leaves out the 6 and
// flat-footed the 3. A heavy load lowers the limit to 1 even where the chain shirt allows 4.
// Broken full plate gives 4, half of 9 rounded down. Worn 6 and conjured 4 and 8 do not add up;
// the 8 counts.
it.each([
  ['Dexterity alone', [], { record: { dexterite_temp: 14 } }, '12, touch 12, flat-footed 10'],
  ['a Dexterity penalty stays', [], { record: { dexterite_temp: 8 } }, '9, touch 9, flat-footed 9'],
  ['armour limits Dexterity', [], { record: { ...agile, ...breastplate } }, '19, touch 13, flat-footed 16'],
  [
    'a heavy load even more',
    [],
    { record: { ...agile, ...chainShirt, charge_transportee: 3 } },
    '15, touch 11, flat-footed 14',
  ],
  ['a shield', [], { record: heavyShield }, '12, touch 10, flat-footed 12'],
  [
    'broken armour protects half',
    [],
    { record: { ...fullPlate, armure_cassee: true } },
    '14, touch 10, flat-footed 14',
  ],
  [
    'of armour worn and conjured the better counts',
    [{ CA_arm: 4 }, { CA_arm: 8 }],
    { record: breastplate },
    '18, touch 10, flat-footed 18',
  ],
  ['dodge adds up and is lost flat-footed', [{ CA_esq: 1 }, { CA_esq: 2 }], {}, '13, touch 13, flat-footed 10'],
  [
    'the wits of a duelist count as dodge alone',
    [{ CA_esq: 2 }],
    { owns: [4084], record: { intelligence_temp: 14 } },
    '12, touch 12, flat-footed 10',
  ],
  ['deflection does not add up', [{ CA_par: 2 }, { CA_par: 3 }], {}, '13, touch 13, flat-footed 13'],
  ['the stunned cannot dodge', [], { record: agile, has: [1275] }, '10, touch 10, flat-footed 10'],
  ['eyes all around see every blow', [], { record: agile, has: [2118] }, '14, touch 14, flat-footed 14'],
  [
    'force stops the incorporeal',
    [{ CA_arm_force: 4 }],
    {},
    '14, touch 10 (14 against incorporeal creatures), flat-footed 14',
  ],
  [
    'an incorporeal body is protected by force and Charisma',
    [{ CA_nat: 5 }, { CA_bou_force: 4 }],
    { record: { ...breastplate, intangible: true, charisme_temp: 16 } },
    '17, touch 13 (17 against incorporeal creatures), flat-footed 17',
  ],
  [
    'a bear does not wear a breastplate',
    [{ type: 'objet', CA_arm: 5 }, { CA_bou: 4 }],
    { record: breastplate, shape: [2543, bear] },
    '14, touch 10, flat-footed 14',
  ],
  [
    'but does in an antimagic field',
    [],
    { record: breastplate, shape: [2543, bear], has: [2957] },
    '16, touch 10, flat-footed 16',
  ],
  [
    'an orb of the red dragon',
    [],
    { record: agile, has: [2166] },
    '38, touch 5 (14 against incorporeal creatures), flat-footed 38',
  ],
] as [string, Partial<PouvoirBaz>[], Who, string][])('%s', (_, bonuses, who, expected) => {
  // An incorporeal body loses the breastplate and its natural 5, and has 10+4+3 from force and
  // Charisma. The bear loses worn armour and the bonus whose type is objet, but keeps the CA_bou
  // of a power. In the antimagic field the breastplate counts again, 10+6. The duelist's
  // Intelligence +2 and the dodge bonus of 2 give 12, not 14.
  expect(numbersOf(bonuses, who)).toBe(expected);
});

it("the parts stand below, in the character's language", () => {
  // The total is 10+2+1+1. Touch leaves out the natural 1, and flat-footed the Dexterity 2.
  const hero = { record: { langue: 'francais', dexterite_temp: 14, typ_taille_temp: 4 } } as const;
  expect(workedOut(under([{ CA_nat: 1 }], hero), 'CA').CA).toBe(
    '<b>CA</b> 14, contact 13, d&eacute;pourvu 12</br><div style = "margin-left: 15px">(Dex +2, taille +1, naturelle +1)</div>',
  );
  // Without any parts the indented block is still there, but empty.
  expect(workedOut(under([]), 'CA').CA).toMatch(/<div style = "margin-left: 15px"><\/div>$/);
});

it('hitting with the shield leaves only what powers protect', () => {
  // The shield's id stands both in the attack and among the worn items, which makes this a blow
  // with the shield that also protects.
  const bash = { att1: `0100${'0'.repeat(30)}///1639_0_110///`, ...heavyShield };
  // The shield's own 2 is gone. The comma in the pattern ends the total, so that no longer number
  // matches.
  expect(numbersOf([], { record: bash })).toMatch(/^10,/);
  // A bonus from a power does not depend on the shield and stays.
  expect(numbersOf([{ CA_bou: 1 }], { record: bash })).toMatch(/^11,/);
  // Feat 1459 keeps the shield's 2 while it strikes.
  expect(numbersOf([], { record: { ...bash, dons: '1459,' } })).toMatch(/^12,/);
});

// Armour and shield add up, 4+2 being 6, and breaking the armour doubles its part, 4 to 8. A heavy
// load brings 6, which replaces the smaller penalty of the chain shirt instead of adding to it.
// Training cannot turn the penalty into a bonus.
it.each([
  ['breastplate', breastplate, {}, 4],
  ['armour training lowers it', breastplate, { owns: [3383] }, 2],
  ['never below 0', chainShirt, { owns: [3385] }, 0],
  ['an iron body is clumsy', {}, { has: [3040] }, 6],
  ['a shield counts beside the armour', { ...breastplate, ...heavyShield }, {}, 6],
  ['broken armour hinders twice', { ...breastplate, armure_cassee: true }, {}, 8],
  ['so does a heavy load, when it is worse', { ...chainShirt, charge_transportee: 3 }, {}, 6],
] as [string, Who['record'], Who, number][])('armour check penalty: %s', (_, record, who, expected) => {
  // The total rests on the two partial penalties, so they are worked out along with it.
  expect(workedOut(under([], { ...who, record }), 'pen_arm', 'pen_bou', 'pen_armure').pen_armure).toBe(expected);
});
