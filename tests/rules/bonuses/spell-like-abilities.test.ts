/*
 * Tests the strings that describe the spells a power lets its owner cast. Such a string starts
 * with a level, then come groups opened by ///, each with a mark for how often, an underscore and
 * the spell ids. A power that offers nothing gives ''. Spacing and order count, as the whole
 * string is compared.
 */
import { expect, it } from 'vitest';
import { form, type Who } from '../creature';
import { gives } from './gives';

/**
 * Current and permanent Charisma differ on purpose. The summoner's 5j fits 3 plus the modifier 2
 * of the permanent 14; the current 11 would add nothing.
 */
const bright = { intelligence_temp: 8, charisme_temp: 11, charisme_perm: 14 };
const copperDragon = form('dragon', 6, { race_FR_base: 'Dragon de cuivre' });
const plant = form('plante', 6);

// In the feats case the choices are pairs of class and spell. The string opens with 7, the level
// in class 6, and 1120 from class 2 carries its lower level as n4. The gnome's 1112 is listed
// twice, so duplicates are kept. The vindicator who advances a sorcerer opens with 9, taken from
// `classe1_nls_pui` and not from the levels 6 and 3.
it.each([
  ['a summoner of level 2', 47, { levels: { 14: 2 }, record: bright }, '2///5j_1149,'],
  ['a summoner of level 3', 47, { levels: { 14: 3 }, record: bright }, '3///5j_2375,'],
  ['a summoner of level 20', 47, { levels: { 14: 20 }, record: bright }, '20///5j_3054,'],
  ['a half-celestial', 2343, { levels: { 1: 5 }, record: bright }, '5///3j_1117,///1j_2351,1200,2358,2364,'],
  ['a half-fiend at first', 2344, { levels: { 1: 1 }, record: bright }, '1///3j_2384,'],
  [
    'a gnome with all the tricks',
    111,
    { levels: { 1: 3 }, owns: [5513, 5514], record: bright },
    '3///v_5515,///1j_2335,1096,1112,1100,1107,1112,',
  ],
  ['a dull gnome has what the catalogue gives', 111, { record: { charisme_temp: 10 } }, ''],
  ['a copper dragon climbs walls', 3062, { levels: { 6: 17 }, shape: [3062, copperDragon] }, '17///c_2844,'],
  ['a plant does not', 3062, { shape: [3062, plant] }, ''],
  ['a spell not chosen yet', 5591, {}, ''],
  [
    'a cantrip of choice',
    5591,
    { levels: { 1: 4 }, record: { option_baz: '__talent_magique:1095__' } },
    '4///3j_1095,',
  ],
  [
    'feats for spells of several classes',
    5442,
    { levels: { 2: 4, 6: 7 }, record: { option_baz: '__con_magiques_min:2_1120,6_1176,6_1143,__' } },
    '7///2j_1120n4,1176,1143,',
  ],
  ['a vindicator who advances no class', 6031, { levels: { 40: 3 } }, '3///v_2432ds,'],
  [
    'a vindicator who advances a sorcerer',
    6031,
    { levels: { 4: 6, 40: 3 }, record: { PrC_sort_21: 4, classe1_nls_pui: 9 } },
    '9///v_2432,',
  ],
] as [string, number, Who, string][])('%s', (_, power, who, expected) => {
  expect(gives('pou_mag', power, who)).toBe(expected);
});

// At level 5 the new spell joins the group v_ that is already there, and the 1j_ group stays as it
// was.
it.each([
  [3, '3///v_1176,///1j_1195,'],
  [5, '5///v_1176,2599,///1j_1195,'],
])('a witch of level %i flies', (level, expected) => {
  expect(gives('pou_mag_int', 5205, { levels: { 17: level } })).toBe(expected);
});

it("a half-elf rogue's choices for elves count too", () => {
  // The last part of `bonspe_pred1`, 2_0, holds what was chosen as an elf; the first two are empty
  // choices.
  const rogue = { race: 1, classe_pred1: 11, bonspe_pred1: '0/0/2_0', talRoubMagie: '1095/', intelligence_temp: 12 };
  expect(gives('pou_mag_int', 4000, { levels: { 11: 2 }, record: rogue })).toBe('2///5j_1095,');
});
