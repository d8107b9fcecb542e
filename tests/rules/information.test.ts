/*
 * Checks the short text that `entreParInfo` puts behind the name of a power, with figures taken
 * from levels, scores, items, choices and other powers. Rows go through `cases`, which builds a
 * creature from a `Who` description and compares the English text and, where given, the French
 * one. Comparison is exact, including the leading space, HTML entities and brackets. `beforeAll`
 * has to fill the catalogues first, because some texts look up the names of other records.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { Archetype } from '../../src/model/archetype';
import { Pouvoir } from '../../src/model/pouvoir';
import '../../src/rules/bonuses';
import { addToStoreActif, peuplerStoreActif } from '../../src/rules/tables/bonus-records';
import { entreParInfo } from '../../src/rules/tables/information-text';
import { Archetypes } from '../../src/store/archetypes';
import { Pouvoirs } from '../../src/store/powers';
import { creature, form, type Who } from './creature';

const bard = 2;
const druid = 3;
const wizard = 6;
const paladin = 8;
const ranger = 10;
const rogue = 11;
const inquisitor = 15;
const oracle = 16;
const antipaladin = 18;

/** Records that the catalogues may lack, with just what the texts read. */
const powers: Partial<Pouvoir>[] = [
  { id: 3640, nom_EN: 'Sickened' },
  { id: 3648, nom_EN: 'Cursed' },
  { id: 3773, nom_EN: 'Favored Enemy I [Construct]' },
  { id: 3802, nom_EN: 'Favored Enemy II [Animal]' },
  { id: 3995, nom_EN: 'Bleeding Attack', type: 'talent de roublard' },
  { id: 6656, nom_EN: 'Peerless Maneuver', type: 'talent de roublard', utilisations_quotidiennes: true },
];
const bearShaman = 38;

beforeAll(() => {
  // Only ids that are absent are added, so a record that the catalogue already has is not replaced
  // by the reduced one.
  const missing = powers.filter(({ id }) => !Pouvoirs.has(id as number));
  Pouvoirs.add(...missing.map((power) => new Pouvoir(power)));
  if (!Archetypes.has(bearShaman)) Archetypes.add(new Archetype({ id: bearShaman, classe: druid }));
});

type Case = [what: string, power: number, who: Who, english: string, french?: string];

function cases(name: string, rows: Case[]): void {
  describe(name, () => {
    it.each(rows)('%s', (_, power, who, english, french) => {
      const c = creature(who);
      expect(entreParInfo(c, power, 'english')).toBe(english);
      // Tested against undefined and not for truth, so that a row may also expect an empty French
      // text.
      if (french !== undefined) expect(entreParInfo(c, power, 'francais')).toBe(french);
    });
  });
}

// French converts units: 20 ft become 6 m, and 7 lbs become 3,5 kg with a decimal comma. Charisma
// 7 has a modifier of -2, yet the bonus shown is +0, as it never falls below zero there. Sniper
// goggles add 2 for each sneak attack die, so 3d6 turns into 3d6+6.
cases('figures', [
  ['nothing for most powers', 1, {}, ''],
  ['uses a day', 3223, { levels: { [bard]: 17 } }, ' (3/d)', ' (3/j)'],
  ['a low score gives no bonus', 5338, { record: { charisme_temp: 7 } }, ' (+0)'],
  ['lengths are metres in French', 7510, {}, ' (20 ft)', ' (6 m)'],
  [
    'half a kilogram a level in French',
    6532,
    { levels: { [wizard]: 7 }, record: { intelligence_perm: 10 } },
    ' (7 lbs, 3/d)',
    ' (3,5 kg, 3/j)',
  ],
  ['sneak attack, as the dice roller reads it', 35, { levels: { [rogue]: 5 } }, ' (3d6)'],
  ['with sniper goggles', 35, { levels: { [rogue]: 5 }, has: [7167] }, ' (3d6+6)'],
  ['several bonuses of a bond', 6619, { levels: { [paladin]: 8 } }, ' (2 bonuses, 1/d)', ' (2 bonus, 1/j)'],
  [
    'followers by level, charisma and fame',
    1474,
    { levels: { [bard]: 7 }, owns: [4282, 7825], record: { charisme_perm: 16, prestige_mod: -1 } },
    ' (11)',
  ],
  [
    'ki makes fists magic, then cold iron and silver',
    3617,
    { levels: { 7: 7 }, record: { sagesse_temp: 10 } },
    ' (3 pts/d, magic, cold iron, silver)',
  ],
]);

// At level 5 with Charisma 14 the DC is 10 + 2 + 2 = 14 and the uses are 3 + 2 = 5. In the second
// row the symbol's entered '0/2/1' lifts DC 12 to 14 and 3d6 to 4d6.
cases('channelled energy', [
  [
    'dice by the level',
    31,
    { levels: { 9: 5 }, record: { charisme_temp: 14, charisme_perm: 14 } },
    ' (DC 14, 3d6, 5/d)',
  ],
  [
    'a holy symbol raises the DC and the dice',
    3654,
    { levels: { [paladin]: 5 }, has: [6623], entered: { 6623: '0/2/1' } },
    ' (DC 14, 4d6)',
  ],
]);

/**
 * `as const` keeps 'LE' a literal type, which spreads into the row as an alignment and not as any
 * string.
 */
const lawfulEvil = { alignement: 'LE' } as const;

// The judgments grow at different rates: at level 6 destruction, up by one every three levels, is
// at +3, while justice, up by one every five, is at +2.
cases('judgments', [
  [
    'by level, against the own alignment',
    51,
    { levels: { [inquisitor]: 6 }, record: lawfulEvil },
    ' (2/d; smiting [magic + evil/law], destruction [+3], healing [3], justice [+2], piercing [+3], protection [+2], purity [+2], resiliency [2, magic], resistance [6])',
  ],
]);

describe('wild shape', () => {
  it('of a bear shaman', () => {
    // The shaman counts as two levels lower for other animals and two higher for bears, hence 4
    // and 8 hours at level 6, and the two different spells.
    const shaman = creature({ levels: { [druid]: 6 }, owns: [2825], record: { arch1: 38 } });
    expect(entreParInfo(shaman, 2825, 'english')).toBe(
      ' (1/d, max 4 hr/8 hr, Beast Shape I/Beast Shape III for bears)',
    );
  });

  // The patterns are tied to the closing bracket and so check just the last entry of the list. At
  // level 11 it must still be an elemental form, which shows that no giant form has been added
  // yet.
  it.each([
    [11, /Elemental Body II\)$/],
    [12, /, Giant Form I\)$/],
    [16, /, Giant Form II\)$/],
  ])('of a mountain druid of level %i', (level, forms) => {
    const mountainDruid = creature({ levels: { [druid]: level }, owns: [2825], record: { arch1: 31 } });
    expect(entreParInfo(mountainDruid, 2825, 'english')).toMatch(forms);
  });
});

// Choices are stored in `option_baz` as '__key:value__'. Spells are sorted by name and not by
// position: 1138,1,1136 gives Burning Hands (1136) before Magic Missile, and the 1 is left out.
// Text typed by the player must come out escaped. With 'fear_pain' the earlier choice gains 2 more
// from the later one, giving +4 and +2.
cases('what was chosen', [
  ['a skill by its speciality', 6770, { record: { option_baz: '__lookWork:58__' } }, ' (oratory)'],
  ['spells by name', 7794, { record: { option_baz: '__speMag:1138,1,1136,__' } }, ' (Burning Hands, Magic Missile)'],
  ['nothing without a spell', 7794, {}, ''],
  ['no dash without a skill', 4342, {}, ''],
  [
    'spells with the classes that cast them',
    5442,
    { record: { option_baz: '__con_magiques_min:4_1136,__' } },
    ' (Burning Hands)',
  ],
  [
    'what the player typed is no markup',
    6649,
    { record: { option_baz: '__comPred:<b>Magnimar_4__' } },
    ' (&lt;b&gt;Magnimar +4)',
  ],
  [
    'each exercise of the will strengthens those before',
    7618,
    { record: { option_baz: '__forceDeVolonte:fear_pain__' } },
    ' (fear +4, pain +2)',
  ],
]);

// Favoured enemies are listed by rank although 3802, the second, is owned first. Mercies contain
// real markup for the raised "th", so only typed text is escaped, not text that the rules produce.
cases('other powers that the creature has', [
  [
    'favoured enemies, as the dice roller reads them',
    33,
    { levels: { [ranger]: 5 }, owns: [3802, 3773] },
    ' (construct +2, animal +4)',
  ],
  ['no mercies', 3637, {}, ' ()'],
  [
    'mercies by name',
    3637,
    { levels: { [paladin]: 6 }, owns: [3648, 3640] },
    ' (Cursed [CL 6<span style="font-size:0.75em"><sup>th</sup></span>], Sickened)',
  ],
  [
    'rogue talents with their figures',
    3992,
    { levels: { [rogue]: 12 }, owns: [6656, 3995] },
    ' (bleeding attack [+6], peerless maneuver [3/d])',
  ],
  ['no rogue talents', 3992, {}, ''],
  ['revelations behind their DC', 56, { levels: { [oracle]: 4 }, record: { charisme_temp: 14 } }, ' (DC 14 )'],
]);

/**
 * In the code the parts are save, modifier and length, shape and dice, element and recharge, then
 * uses a day. With 8 hit dice, '2_30' gives a 30-ft cone with DC 10 + 4 + 2 = 16.
 */
const breath = (code: string) => ({ FP: 5, nbDV: 8, souffle: true, souffle_code: code });
/**
 * The cast lets `form` accept a field that its parameter type does not list. As a borrowed form
 * the same kind of code shows "DC spell" instead of a number.
 */
const shape = form('dragon', 6, { souffle_code: 'Ref/0_60/line_6d6/fire_1d4' } as never);

// In a shape code '//' precedes the daily uses and '||' separates alternatives, so '3j' shows as
// 3/d for the first shape alone. The last row gives the master a favoured class bonus in the
// ally's own class: the ally's six levels must yield 3d6 and 3/d without it.
cases('creatures', [
  [
    'a breath',
    2230,
    { bestiary: breath('Vig/2_30/cone_6d6/cold_1d4/3') },
    ' (30-ft cone, 6d6 cold, Fort DC 16, usable every 1d4 rd, 3/d)',
    ' (c&ocirc;ne de 9 m, 6d6 froid, Vig DD 16, utilisable tous les 1d4 rd, 3/j)',
  ],
  ['a breath that is told elsewhere', 2230, { bestiary: breath('special') }, ''],
  [
    'the breath of a form',
    2230,
    { shape: [2832, shape] },
    ' (60-ft line, 6d6 fire, Ref DC spell, usable every 1d4 rd)',
  ],
  [
    'two shapes',
    2198,
    { bestiary: { FP: 5, changement_de_forme_code: 'animal or humanoid_2543//3j||2577' } },
    ' (animal or humanoid, <i>beast shape ii</i>, 3/d or <i>Alter Self</i>)',
  ],
  [
    'an adaptation stands in brackets',
    6645,
    { levels: { [ranger]: 3 }, record: { option_baz: '__adaptation:3773_1,3,/__' } },
    ' [30 min/d, Construct (darkvision 60 ft., Lightning Reflexes)]',
  ],
  [
    'an adaptation to outsiders of every kind',
    6645,
    { levels: { [ranger]: 3 }, record: { option_baz: '__adaptation:3780_1,/__' } },
    ' [30 min/d, Outsider (darkvision 60 ft.)]',
    ' [30 min/j, Ext&eacute;rieur (vision dans le noir 18 m)]',
  ],
  [
    'an ally without the favoured class of its master',
    5339,
    {
      of: creature({ levels: { [antipaladin]: 4 }, record: { race: 3, classe_pred1: antipaladin, bonspe_pred1: '4' } }),
      slot: 'allie1',
      bestiary: { FP: 5, niveaux_de_classe: '18_6/0_0/0_0/0_0/0_0' },
      record: { charisme_temp: 10 },
    },
    ' (3d6, 3/d)',
  ],
]);

describe('a condition', () => {
  it('shows the number that was entered', () => {
    const c = creature({ entered: { 1298: 3 } });
    // The condition has to be added and its bonuses filled in before the text is read. The entered
    // 3 then appears as a penalty, -3.
    addToStoreActif(c, '1298,');
    peuplerStoreActif(c, '1298,');
    expect(entreParInfo(c, 1298)).toBe(' (-3)');
  });
});
