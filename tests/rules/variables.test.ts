/*
 * Asks calcVarPou for the value that a power has for a given creature. cases turns a named table
 * into a describe block, and creature is called afresh for each row. Results are compared with
 * toBe, which keeps 0 and an empty text apart: a rule may answer with a number or with a finished
 * text.
 */
import { describe, expect, it } from 'vitest';
import { calcVarPou, variables } from '../../src/rules/tables/variables';
import { creature, form, type Who } from './creature';

const barbarian = 1;
const bard = 2;
const druid = 3;
const fighter = 5;
const wizard = 6;
const monk = 7;
const paladin = 8;
const witch = 17;
const french = { langue: 'francais' } as const;
const human = 6;

/**
 * The number is the id of the power. The value must have the right type as well: a bonus such as
 * '+5' is a text, a count such as 16 a number.
 */
type Case = [what: string, power: number, who: Who, value: number | string];

function cases(name: string, rows: Case[]): void {
  describe(name, () => {
    it.each(rows)('%s', (_, power, who, value) => {
      expect(calcVarPou(creature(who), power)).toBe(value);
    });
  });
}

describe('the table', () => {
  it('knows a power by its id as a text, too', () => {
    // The power is owned three times, and the answer counts the copies.
    expect(calcVarPou(creature({ owns: [5913, 5913, 5913] }), '5913')).toBe('&times;3');
  });

  it('gives 0 for a power without a rule', () => {
    expect(calcVarPou(creature({}), 9999)).toBe(0);
  });

  it('refuses a second rule for a power', () => {
    // Power 3 has its rule from the import. The cases for rage further down still read that rule,
    // so the refused call must not replace it.
    expect(() => variables({ 3: 1 })).toThrow('power 3');
  });
});

// Bravery at level 6 is (6 + 2) / 4 = 2; four more levels make 12 / 4 = 3. The stunning monk adds
// 4 levels and a quarter of 9, rounded down, which is 6. The ki is 2 for half the level, 2 for
// Wisdom 14 and 1 for the four choices.
cases('class levels', [
  ['bravery comes at level 2 and again every four levels', 3381, { levels: { [fighter]: 6 } }, 2],
  ['the sash of the war champion counts as four levels', 3381, { levels: { [fighter]: 6 }, has: [7098] }, 3],
  ['an energy resistance of 10 from level 11', 3568, { levels: { [wizard]: 11 } }, 10],
  ['and immunity at level 20', 3568, { levels: { [wizard]: 20 } }, 99],
  ['smite evil once at level 1', 27, { levels: { [paladin]: 1 } }, 1],
  ['the silver smite bracelet counts as four levels', 27, { levels: { [paladin]: 1 }, has: [7159] }, 2],
  ['a champion by grace smites once without levels', 27, { has: [7900] }, 1],
  ['monks stun by level, others by a quarter', 1491, { levels: { [monk]: 4, [fighter]: 9 } }, 6],
  ['brutality grows unevenly', 5999, { levels: { 34: 7 } }, 4],
  [
    'a charm lasts, and works better from level 8',
    5194,
    { levels: { [witch]: 8 }, record: { intelligence_temp: 16 } },
    '3 rd, 2 steps',
  ],
  ['its French lengths are metres', 5196, { levels: { [witch]: 2 }, record: french }, '6 m de rayon'],
  [
    'ki of humans: four choices make a point',
    3617,
    { levels: { [monk]: 4 }, record: { race: human, classe_pred1: monk, bonspe_pred1: '4', sagesse_perm: 14 } },
    5,
  ],
]);

// The first row is the measure: 2 for Wisdom 14 and 2 for eight levels. Each other row adds one
// hindrance, which takes the whole bonus away and not a part.
cases('a monk in armour, under a load or behind a shield', [
  ['has the bonus with nothing of it', 3613, { levels: { [monk]: 8 }, record: { sagesse_temp: 14 } }, 4],
  [
    'loses it with a shield',
    3613,
    { levels: { [monk]: 8 }, record: { sagesse_temp: 14, objets_equipes_bouclier: 59 } },
    0,
  ],
  ['loses it helpless', 3613, { levels: { [monk]: 8 }, has: [1294], record: { sagesse_temp: 14 } }, 0],
  ['loses the speed with a load', 3614, { levels: { [monk]: 8 }, record: { charge_transportee: 2 } }, 0],
]);

// Rounds of rage are 4, plus 2 for Constitution 14, plus 2 for each of the two levels after the
// first, plus 6 for the feat: 16. For the heard skills the higher 9 is passed over, since it does
// not belong to that performance.
cases('performances and rage', [
  ['greatness reaches one target at level 9', 3228, { levels: { [bard]: 9 } }, '1 target'],
  [
    'two at level 12, and another one with a wide audience',
    3228,
    { levels: { [bard]: 12 }, owns: [6132] },
    '3 targets',
  ],
  [
    'the best of the skills that are heard',
    7,
    { record: { representation_farce_DM: 9, representation_chant_DM: 5 } },
    '+5',
  ],
  ['also without ranks', 8, { record: { charisme_temp: 18, representation_chant_DM: 5 } }, '+4'],
  ['rounds of performance', 5, { levels: { [bard]: 3 }, owns: [1484], record: { charisme_perm: 14 } }, 16],
  ['a lute lets others perform', 5, { has: [7194], record: { charisme_perm: 14 } }, 2],
  ['rounds of rage', 3, { levels: { [barbarian]: 3 }, owns: [1476], record: { constitution_perm: 14 } }, 16],
  ['wild shape has no limit at level 20', 2825, { levels: { [druid]: 20 }, owns: [2825] }, '&infin;'],
]);

describe('abundant revelations', () => {
  const chosen = { option_baz: '__revelationsAbondantes:5050,5913,__' };

  it.each([
    ['add a use', 5050, 2],
    ['leave a text alone', 5913, ''],
  ])('%s', (_, power, value) => {
    // 5913 answers with a text, and adding 1 to an empty text in JavaScript would give '1', so the
    // extra use must be kept to numbers.
    expect(calcVarPou(creature({ owns: [7700], record: chosen }), power)).toBe(value);
  });
});

// The spells are listed by the alphabet and not as chosen: 1138 is Magic Missile, as the last row
// shows, yet Burning Hands comes first. Without a choice the answer is the number 0.
cases('choices', [
  [
    'spells by name, others passed over',
    7683,
    { record: { option_baz: '__melangeDesSorts:1138,1,1136,__' } },
    'Burning Hands, Magic Missile',
  ],
  ['no spells', 7683, {}, 0],
  ['the first manoeuvre without a choice', 5048, {}, 'Bull Rush'],
  ['a rogue knows a spell', 4000, { record: { talRoubMagie: '1138/' } }, 'magic missile'],
]);

const beast = { FP: 5, nbDV: 8 };
/**
 * The dash is no number, so the DC must come from Charisma: 10, plus 4 for half of eight hit dice,
 * plus 4 for Charisma 18, is 18.
 */
const undead = { type: 'mort-vivant', constitution_temp: '-', charisme_temp: 18 } as const;
/**
 * Strength 20 gives 5, and one and a half times that, rounded down, is the 7 in the damage of the
 * rows below.
 */
const strong = { force_temp: 20, typ_taille: 6, typ_taille_temp: 6 };
const rending = { ...beast, eventration: true, eventration_code: '3380_3d8/1.5' };
/**
 * The cast to never lets the extra fields pass the type check of form, whatever it asks for.
 */
const giant = form('humanoide', 6, { eventration_code: '3380_4d6/1.5' } as never);

// Most rows build on beast and change what their rule reads. The dragons differ in nom_FR alone,
// and that decides between 5 and 10. The breath is present but has no uses entered, which gives 0.
cases('creatures', [
  ['the dead burn by their charisma', 2200, { bestiary: beast, record: undead }, 18],
  ['in another form the spell sets the DC', 2200, { bestiary: beast, shape: [2827, giant] }, 'spell'],
  [
    'the code names the ability that counts',
    2170,
    { bestiary: { ...beast, aff_temp_code: 'Sur_3918_F1d6_1S' }, record: { sagesse_temp: 16 } },
    17,
  ],
  [
    'the auras of silver dragons widen later',
    4565,
    { bestiary: { ...beast, nom_FR: "Dragon d'argent", dragon_vet_cat_age: 9 } },
    5,
  ],
  ['than those of others', 4565, { bestiary: { ...beast, nom_FR: 'Dragon blanc', dragon_vet_cat_age: 9 } }, 10],
  ['rending takes half of the Strength more', 2206, { bestiary: rending, record: strong }, '3d8+7'],
  ['and is weaker in the form of a giant', 2206, { bestiary: beast, record: strong, shape: [2827, giant] }, '2d6+7'],
  [
    'trampled are creatures of a smaller size',
    2221,
    { bestiary: { ...beast, pietinement: true, pietinement_code: '2d6' }, record: strong },
    '2d6+7, DC 15, size Medium',
  ],
  [
    'a breath without uses',
    2230,
    { bestiary: { ...beast, souffle: true, souffle_code: 'Ref/0_60/line_6d6/fire_1d4' } },
    0,
  ],
]);
