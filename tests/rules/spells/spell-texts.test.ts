/*
 * Checks the words and numbers shown beside a spell. varNumSort turns a creature, a spell and the
 * way it is cast into an amount and a caster level, and spellInformation puts these into a
 * sentence that also depends on where the spell comes from. The names that metamagic gives a spell
 * are tested apart from this, in both languages. A last test goes through the whole spell store
 * for gaps in the data.
 */
import { expect, it } from 'vitest';
import { calculating } from '../../../src/platform/calculation';
import type { Context } from '../../../src/rules/context';
import { amountRow, isCure } from '../../../src/rules/spells/amounts';
import { type Line, spellInformation } from '../../../src/rules/spells/information';
import { genSortMetaNom } from '../../../src/rules/spells/spell-names';
import { type Casting, varNumSort } from '../../../src/rules/spells/spell-variables';
import { Sorts } from '../../../src/store/power-lists';
import { creature, type Who } from '../creature';

/**
 * Drops tags but leaves entities, which is why expected texts still contain &times;.
 */
const text = (html: string) => html.replaceAll(/<[^>]*>/g, '');

// Dice grow with the caster level up to a cap: Shocking Grasp at level 7 stops at 5d6, and feat
// 5570 lifts that to 7d6. With both Empower and Maximize the maximum 30 stands beside half of a
// fresh roll, not one and a half times 30.
it.each<[string, number, Casting, string, Who?]>([
  ['Shocking Grasp has 5 dice at most', 1133, { level: 7 }, '5d6_7'],
  ['... and a die for each level below', 1133, { level: 3 }, '3d6_3'],
  ['... or more with Intensified Spell', 1133, { level: 7, metamagic: [5570] }, '7d6_7'],
  ['Empower Spell', 1133, { level: 5, metamagic: [1084] }, '[5d6]&times;1.5_5'],
  ['Maximize Spell', 1133, { level: 5, metamagic: [1091] }, '30_5'],
  ['both', 1133, { level: 5, metamagic: [1084, 1091] }, '30 [5d6]&times;0.5_5'],
  ['a dragon of fire adds a point a die', 1136, { level: 9, classId: 6 }, '5d4+5_9', { owns: [3299] }],
  ['... but not to a scroll', 1136, { level: 9, withoutPowers: true }, '5d4_9', { owns: [3299] }],
  [
    'Intense Spells add to one missile',
    1138,
    { level: 9, classId: 6 },
    '1d4+1 (+4 once)_9',
    { owns: [3577], levels: { 6: 9 } },
  ],
  ['... to evocations alone', 2573, { level: 10, classId: 6 }, '5d6_10', { owns: [3577], levels: { 6: 10 } }],
  ['Burning Hands with Intensified Spell', 1136, { level: 15, metamagic: [5570] }, '10d4_15'],
  ['Cure Light Wounds', 2356, { level: 3 }, '1d8+3_3'],
  ['... of a gentle healer', 2356, { level: 3 }, '1d8+5_3', { owns: [6837] }],
  ['... of a student of faith', 2356, { level: 3 }, '1d8+4_4', { owns: [6755] }],
  ['two rolls', 3027, { level: 9 }, '1d4/9d6_9'],
  ['a spell without a roll', 1146, { level: 6 }, '_6'],
])('%s', (_, spell, casting, expected, who = {}) => {
  // Rows without a fifth value get a creature with nothing special.
  const { amount, level } = varNumSort(creature(who), spell, casting);
  // The level is compared too because a power can raise it: the student of faith casts at 3 and
  // comes out at 4, which also turns 1d8+3 into 1d8+4.
  expect(`${amount}_${level}`).toBe(expected);
});

/**
 * The same spell can read differently by source, so the line says whether a class or a spell-like
 * ability gives it.
 */
const ofClass: Line = { kind: 'class', classId: 4 };
const spellLike: Line = { kind: 'spellLike' };
const ofCleric: Line = { kind: 'class', classId: 9 };
const ofInquisitor: Line = { kind: 'class', classId: 15 };
/**
 * Clerics and inquisitors keep their domain in different fields, and the cases on spell 2668 rely
 * on that.
 */
const cleric = (domain: number): Who => ({ levels: { 9: 9 }, record: { domaine_pre1: domain } });
const inquisitor = (domain: number): Who => ({ levels: { 15: 9 }, record: { domaine_inq: domain } });
/**
 * Domain ids. The first brings the note "good only" for spell 2668, the second has a spell of its
 * own there and brings none.
 */
const [good, friendship] = [2, 207];

it.each<[string, number, number, string, Line?, Who?]>([
  ['damage', 2881, 12, '10d6 dam.'],
  ['damage to several', 1079, 11, '11d6 dam., targets : 1+11'],
  ['damage of two kinds', 5036, 9, '3d6 fire and 4d6 dam., 20-ft emanation'],
  ['several creatures', 2648, 9, '2 spells'],
  ['one creature', 2648, 5, '1 spell'],
  ['two rolls in other words', 3027, 7, '7d6 dam. and 1d4 Dex'],
  ['missiles', 1138, 3, '2 projectiles, 1d4+1/projectile'],
  ['a single missile', 1138, 2, '1 projectile, 1d4+1/projectile'],
  ['fire that a bloodline turns into lightning', 1136, 3, '3d4 electricity dam.', ofClass, { record: { lignage: 71 } }],
  ['a spell that tells its level only', 1074, 7, '7'],
  ['a note where the creature has the power for it', 1176, 9, 'self only', spellLike, { owns: [6505] }],
  ['... but not for the spell itself', 1176, 9, '9 creatures/9 items', ofClass, { owns: [6505] }],
  ['a note that needs a power', 1143, 9, '', spellLike],
  ['a domain gives it for one alignment', 2668, 9, 'good only', ofCleric, cleric(good)],
  ['... unless it has another spell there', 2668, 9, '', ofCleric, cleric(friendship)],
  ['... and that of an inquisitor gives none', 2668, 9, '', ofInquisitor, inquisitor(good)],
  ['an item counts with its own ability', 2996, 13, '+19, 4d6+3, 19-20/x2', { kind: 'spellLike', fromItem: true }],
])('information: %s', (_, spell, level, expected, line = ofClass, who = { levels: { 4: level } }) => {
  // Unless a row names its creature, this is one of class 4 whose class level equals the caster
  // level.
  const c: Context = creature(who);
  // varNumSort is called within the callback, so the amounts and the sentence belong to the same
  // calculation.
  const told = calculating(c, () => spellInformation(c, spell, varNumSort(c, spell, { level }), line));
  expect(text(told)).toBe(expected);
});

// The levels are picked to show caps and rounding. Harm at 20 stays at 150 hp, and Implosion at 17
// lasts 8 rounds, half the level rounded down. Telekinesis at 18 stops at 375 lbs, which is 15
// times 25, while its CMB still uses the full 18.
it.each([
  ['Forbiddance', 3117, 11, '11 60-ft cubes'],
  ['Halt Undead', 2888, 5, '3 undead'],
  ['Harm', 3118, 20, '150 hp'],
  ['Holy Ice', 7991, 17, 'wall: 1d6+17 dam./15 javelins, range attack +0'],
  ['Ill Omen', 5744, 4, '1 roll'],
  ['Ill Omen', 5744, 25, '5 rolls'],
  ['Implosion', 3134, 17, '170 dam./rd, 8 rd'],
  ['Phase Door', 3003, 14, '7 uses, 30 ft'],
  ['Sonic Thrust', 7979, 18, '15 objects/creatures, 375 lbs, +0'],
  ['Status', 3083, 5, '1 creature, 5 hr'],
  ['Telekinesis', 1197, 18, '375 lbs, CMB +18, violent thrust +0'],
  ['Wave Shield', 4749, 1, '1/-'],
])('%s (%i) at caster level %i', (_, spell, level, expected) => {
  const c = creature({ levels: { 4: level } });
  // No tags are stripped here, so these texts must come without markup.
  expect(spellInformation(c, spell, varNumSort(c, spell, { level }), ofClass)).toBe(expected);
});

const [EMPOWER, MAXIMIZE] = [1084, 1091];

it.each([EMPOWER, MAXIMIZE])('metamagic changes what a geyser deals, not how wide it is: %i', (feat) => {
  const c = creature({ levels: { 4: 9 } });
  // Spell 5036 has damage dice and a radius in one sentence. The feat goes into the amounts, and
  // must change the dice alone.
  const amounts = varNumSort(c, 5036, { level: 9, metamagic: [feat] });
  // An empowered radius would read 30 ft. The leading space keeps a longer number ending in 20
  // from matching.
  expect(spellInformation(c, 5036, amounts, ofClass)).toContain(' 20-ft emanation');
});

it('a French text measures in metres and kilograms', () => {
  const c = creature({ record: { langue: 'francais' } });
  // The amount is left empty by hand, since these three texts need no more than the level.
  const told = (spell: number, level: number) => spellInformation(c, spell, { amount: '', level }, ofClass);
  expect(told(1140, 5)).toBe('12,5 kg');
  expect(told(2868, 10)).toBe('15 km');
  // The same spell and level give 60-ft cubes in English above, so 60 ft become 18 m.
  expect(told(3117, 11)).toBe("11 cubes de 18 m d'ar&ecirc;te");
});

const HEIGHTEN = 1083;
const COMBINED = 4934;

// What chosen means depends on the feat: for HEIGHTEN it is the new spell level, for 5568 the
// number of range steps. A feat given twice is named once, and COMBINED leaves the bare name even
// with another feat beside it.
it.each([
  [
    'two feats',
    [{ feat: 1084 }, { feat: 1088 }],
    'quickened empowered x',
    "x &agrave; extension d'effet  en incantation rapide",
  ],
  ['one feat twice', [{ feat: 1084 }, { feat: 1084 }], 'empowered x', "x &agrave; extension d'effet"],
  ['a level', [{ feat: HEIGHTEN, chosen: 5 }], 'heightened to 5th level x', 'x augment&eacute; au niveau 5'],
  [
    'steps of range',
    [{ feat: 5568, chosen: 2 }],
    'reached of 2 range categories x',
    'x &eacute;loign&eacute; de 2 cat&eacute;gories',
  ],
  ['two extracts', [{ feat: COMBINED }, { feat: 1084 }], 'x', 'x'],
])('the name of a spell with %s', (_, metamagic, english, french) => {
  // English stacks the feats in front, the last one outermost, while French appends them in the
  // order given.
  expect(text(genSortMetaNom('x', metamagic, 'english'))).toBe(english);
  // The French name is compared unstripped, so its entities and the double space between two feats
  // count.
  expect(genSortMetaNom('x', metamagic, 'francais')).toBe(french);
});

it('every spell that has an amount tells it', () => {
  // A spell with a row of amounts, or one that cures, needs both sort_info_parant and
  // sort_variable_num, or its amount would not be told.
  const silent = Sorts.records.filter(
    ({ id, sort_info_parant, sort_variable_num }) =>
      (amountRow(id) || isCure(id)) && !(sort_info_parant && sort_variable_num),
  );
  // Comparing names with an empty list makes a failure say which spells are concerned.
  expect(silent.map(({ nom_EN }) => nom_EN)).toEqual([]);
});
