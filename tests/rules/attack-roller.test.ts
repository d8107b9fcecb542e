/*
 * Rolls attacks with prepared dice and compares the resulting text line by line. Each case queues
 * its dice, turns roll entries into a code with writeRolls, and has genLanceDeAtt read that code
 * for a creature. Since the dice come from one queue, their order in a row is the order in which
 * the roller asks for them.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { powerIds } from '../../src/model/ids/powers';
import { genLanceDeAtt } from '../../src/rules/attack-roller';
import { type RollEntry, writeRolls } from '../../src/text/roll-code';
import { creature, type Who } from './creature';
import { textOf } from './sheet/text';

// Dice left over in the queue would otherwise fall in the next test.
afterEach(() => vi.restoreAllMocks());

/**
 * The base of nearly all rows, which spread it and replace what they test. It hits with +5,
 * threatens from 19 on and has a multiplier of 3, so a confirmed hit rolls 3d8+12 in place of
 * 1d8+4.
 */
const sword: RollEntry = {
  name: 'longsword',
  bonuses: [5],
  damage: '1d8+4',
  critical: '',
  threat: 19,
  multiplier: 3,
  isConfirmed: false,
  energies: [
    ['', ''],
    ['', ''],
    ['', ''],
    ['', ''],
    ['', ''],
  ],
  twoWeapons: false,
  against: [false, false, false, false],
  bane: 0,
  vicious: false,
  item: 58,
};

/** Dice fall as told, "15/20" being a 15 on a twenty-sided die, and then on 1. */
function dice(...results: string[]): void {
  // Once the queue is empty, random gives 0, which is the lowest face of any die.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  for (const result of results) {
    const [rolled, sides] = result.split('/').map(Number);
    // Half a step below the face lands in the middle of its share of the range, out of reach of
    // rounding: 15/20 gives 0.725, and 0.725 × 20 = 14.5, which counts as the fifteenth face.
    random.mockReturnValueOnce((rolled - 0.5) / sides);
  }
}

function rolled(entries: readonly (RollEntry | undefined)[], who: Who = {}): string[] {
  // The armour class is 18 unless the row brings its own, as those with 30 do.
  const c = creature({ ...who, record: { etude_CA: 18, ...who.record } });
  // Spans that hold a single character are dropped, the rest is cut at line breaks, paragraphs and
  // divs, and empty pieces vanish, so the expected lines do not depend on the markup.
  return genLanceDeAtt(c, writeRolls(entries))
    .replaceAll(/<span[^>]*>.<\/span> /g, '')
    .split(/<br>|<\/?p>|<div[^>]*>|<\/div>/)
    .map(textOf)
    .filter(Boolean);
}

/**
 * As the bane of a weapon this gives its extra damage a line of its own: dice of 3 and 4 plus 2
 * make +9, and with the greater bane 3 + 4 + 5 + 6 + 2 make +20.
 */
const magicalBeasts = 6;
/**
 * Hatred adds 1 to hit against some enemies: 12 + 5 = 17 misses AC 18, but 18 hits, so the 9
 * points are listed for goblinoids and orcs while the general total stays 0.
 */
const hatesGoblins = 143;

// An attack takes its d20 first and then its damage dice, also when it misses: 12 + 5 = 17 shows 9
// points, but adds 0 to the total. A confirmed threat counts the critical damage instead of the
// normal one, 3 + 12 = 15 and not 20. Vicious dice are added after the multiplication, 3 + 12 + 2
// = 17. In the last row Strength 16 gives one and a half times 3, rounded down to 4, so the rend
// deals 8 and the total is 5 + 5 + 8 = 18.
it.each<[rule: string, results: string[], entries: (RollEntry | undefined)[], who: Who, lines: string[]]>([
  ['no attack in use', [], [], {}, ['AC 18: 0']],
  ['a hit', ['13/20', '5/8'], [sword], {}, ['longsword #1', '[13]+5: 18 [5]+4: 9', 'AC 18: 9']],
  [
    'a hit of the weakest deals a point, and the fire of the weapon all the same',
    ['15/20', '1/4', '15/20', '1/4', '2/6'],
    [
      { ...sword, name: 'dagger', damage: '1d4-3' },
      { ...sword, damage: '1d4-3', energies: [['1d6', ''], ...sword.energies.slice(1)] },
    ],
    {},
    [...['dagger #1', '[15]+5: 20 [1]-3: 1', 'longsword #1', '[15]+5: 20 [1]-3+[2]: 3 (fire 2)'], 'AC 18: 4 (fire 2)'],
  ],
  ['what deals nothing', ['15/20'], [{ ...sword, damage: '0' }], {}, ['longsword #1', '[15]+5: 20 0: 0', 'AC 18: 0']],
  ['a miss', ['12/20', '5/8'], [sword], {}, ['longsword #1', '[12]+5: 17 [5]+4: 9', 'AC 18: 0']],
  [
    'a natural 20 hits whatever the armour class, and threatens',
    ['20/20', '2/20'],
    [{ ...sword, bonuses: [-5] }],
    {},
    ['longsword #1', '[20]-5: 15 [1]+4: 5', 'Critical confirmation', '[2]-5: -3 [3]+12: 15 [1]: 1', 'AC 18: 5'],
  ],
  [
    'a confirmed critical hit: three times the damage',
    ['19/20', '18/20'],
    [sword],
    {},
    ['longsword #1', '[19]+5: 24 [1]+4: 5', 'Critical confirmation', '[18]+5: 23 [3]+12: 15 [1]: 1', 'AC 18: 15'],
  ],
  [
    'without a second roll where every threat is confirmed',
    ['19/20'],
    [{ ...sword, critical: '2d8+8', isConfirmed: true }],
    {},
    ['longsword #1', '[19]+5: 24 [1]+4: 5', 'Critical confirmation', '[2]+8: 10 [1]: 1', 'AC 18: 10'],
  ],
  [
    'two arrows in the first attack alone',
    ['15/20', '1/8', '1/8', '1/6', '1/6', '15/20', '1/8', '1/6'],
    [
      {
        ...sword,
        bonuses: [5, 5],
        energies: [['1d6', ''], ...sword.energies.slice(1)],
        first: { damage: '2d8+8', critical: '4d8+16', arrows: 2 },
      },
    ],
    {},
    [
      ...['longsword #1', '[15]+5: 20 [2]+8+[2]: 12 (fire 2)', 'longsword #2', '[15]+5: 20 [1]+4+[1]: 6 (fire 1)'],
      'AC 18: 18 (fire 3)',
    ],
  ],
  [
    'a threat that misses is none',
    ['19/20', '18/20'],
    [sword],
    { record: { etude_CA: 30 } },
    ['longsword #1', '[19]+5: 24 [1]+4: 5', 'Critical confirmation', '[18]+5: 23 [3]+12: 15 [1]: 1', 'AC 30: 0'],
  ],
  [
    'a natural 1 misses, whatever the bonus',
    ['1/20', '10/20'],
    [{ ...sword, bonuses: [30] }],
    {},
    ['longsword #1', '[1]+30: 31 0: 0', 'Fumble confirmation', '[10]+30: 40 [1]: 1', 'AC 18: 0'],
  ],
  [
    'Hatred helps to hit: the damage counts for that enemy alone',
    ['12/20', '5/8'],
    [sword],
    { owns: [hatesGoblins] },
    ['longsword #1', '[12]+5: 17 [5]+4: 9', 'AC 18: 0', 'Humanoids (Goblinoid): +9', 'Humanoids (Orc): +9'],
  ],
  [
    'a bane: +2 and 2d6 more',
    ['13/20', '5/8', '3/6', '4/6'],
    [{ ...sword, bane: magicalBeasts }],
    {},
    ['longsword #1', '[13]+5: 18 [5]+4: 9', 'Magical Beasts: +9', 'AC 18: 9', 'Magical Beasts: +9'],
  ],
  [
    'a greater bane: 4d6',
    ['13/20', '5/8', '3/6', '4/6', '5/6', '6/6'],
    [{ ...sword, bane: magicalBeasts }],
    { owns: [powerIds.greaterBane] },
    ['longsword #1', '[13]+5: 18 [5]+4: 9', 'Magical Beasts: +20', 'AC 18: 9', 'Magical Beasts: +20'],
  ],
  [
    'a vicious weapon hurts its wielder on a threat that misses',
    ['19/20', '18/20'],
    [{ ...sword, vicious: true }],
    { record: { etude_CA: 30 } },
    [
      'longsword #1',
      '[19]+5: 24 [1]+4+[2]: 7',
      'Vicious: -1',
      'Critical confirmation',
      '[18]+5: 23 [3]+12+[2]: 17 [1]: 1',
      'AC 30: 0',
      'Vicious: -1',
    ],
  ],
  [
    'fire, and more against the evil',
    ['13/20', '5/8', '6/6', '2/6', '3/6'],
    [
      {
        ...sword,
        energies: [['1d6', '2d10'], ...sword.energies.slice(1)],
        against: [true, false, false, false],
      },
    ],
    {},
    ['longsword #1', '[13]+5: 18 [5]+4+[6]: 15 (fire 6)', 'Evil: +5', 'AC 18: 15 (fire 6)', 'Evil: +5'],
  ],
  [
    'the highest bonus first, also behind a weapon that cannot strike',
    ['2/20', '1/8', '2/20', '1/8', '2/20'],
    [{ ...sword, bonuses: [12, 7] }, undefined, { ...sword, name: 'dagger', bonuses: [10] }],
    {},
    [
      ...['longsword #1', '[2]+12: 14 [1]+4: 5', 'dagger #1', '[2]+10: 12 [1]+4: 5'],
      ...['longsword #2', '[2]+7: 9 [1]+4: 5', 'AC 18: 0'],
    ],
  ],
  [
    'Two-Weapon Rend when both hit',
    ['15/20', '1/8', '15/20', '1/8', '4/10'],
    [
      { ...sword, twoWeapons: true },
      { ...sword, name: 'dagger', twoWeapons: true },
    ],
    { owns: [1342], record: { force_temp: 16 } },
    [
      ...['longsword #1', '[15]+5: 20 [1]+4: 5', 'dagger #1', '[15]+5: 20 [1]+4: 5'],
      ...['Two-Weapon Rend : [4]+4: 8', 'AC 18: 18'],
    ],
  ],
])('%s', (_, results, entries, who, lines) => {
  // The queue has to be filled before the roll starts.
  dice(...results);
  expect(rolled(entries, who)).toEqual(lines);
});

it('shows what a foreign character code brought as text', () => {
  const c = creature({});
  // The name travels inside the code, which may come from somebody else's character, and must be
  // escaped when the lines are written as HTML.
  const rolls = writeRolls([{ ...sword, name: '<img src=x onerror=alert(1)>' }]);
  expect(genLanceDeAtt(c, rolls)).not.toContain('<img');
});
