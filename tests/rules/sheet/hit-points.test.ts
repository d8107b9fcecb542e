/*
 * Three views of the same life figures are covered: the word for the state, the coloured bar and
 * the complete line of hit points. The first two are fed with bare figures. The line is built from
 * one shared creature whose record the tests overwrite, so each of them sets the fields that it
 * depends on. Its main check is that editing an existing line gives the same markup as building it
 * again.
 */
import { expect, it } from 'vitest';
import { changeHtmlPv, htmlViewPv, txtEtatPV } from '../../../src/rules/sheet/hit-points';
import { genLifeBar } from '../../../src/rules/sheet/life-bar';
import { findPVMaxMons2 } from '../../../src/rules/texts/hit-point-line';
import { creature } from '../creature';
import { textOf } from './text';

/** Current, temporary, maximum, dead at, non-lethal. */
type Figures = readonly [number, number, number, number, number];

const life = ([current, temporary, maximum, dead, nonLethal]: Figures) => ({
  current,
  temporary,
  maximum,
  dead,
  nonLethal,
});

// The rows stand on the borders between the words. Temporary points count, so 25 + 5 of 30 is
// unscathed. Exactly half is already 'seriously wounded', 9 of 30 lies below a third and 3 of 30
// below a ninth. Non-lethal damage equal to what is left disables, and one point more makes
// unconscious. Death comes at the fourth figure, which is 0 for the undead.
it.each<[name: string, life: Figures, word: string]>([
  ['in full health', [30, 0, 30, -10, 0], 'unscathed'],
  ['one point lost', [29, 0, 30, -10, 0], 'lightly wounded'],
  ['made up for by temporary hit points', [25, 5, 30, -10, 0], 'unscathed'],
  ['just above half', [17, 0, 30, -10, 0], 'wounded'],
  ['at half', [15, 0, 30, -10, 0], 'seriously wounded'],
  ['below a third', [9, 0, 30, -10, 0], 'gravely wounded'],
  ['below a ninth', [3, 0, 30, -10, 0], 'nearly dying'],
  ['at 0', [0, 0, 30, -10, 0], 'disabled'],
  ['non-lethal damage reaches what is left', [20, 0, 30, -10, 20], 'disabled'],
  ['non-lethal damage exceeds what is left', [20, 0, 30, -10, 21], 'unconscious'],
  ['above the hit points of death', [-9, 0, 30, -10, 0], 'dying'],
  ['at the hit points of death', [-10, 0, 30, -10, 0], 'dead'],
  ['the undead have no time to die', [0, 0, 30, 0, 0], 'dead'],
])('%s', (_, figures, word) => expect(textOf(txtEtatPV(life(figures), 'english'))).toBe(word));

it.each<[name: string, life: Figures, width: number, stops: string]>([
  [
    'a full bar passes through all colours',
    [30, 0, 30, -10, 0],
    100,
    '16,7,94,1 0, 224,33,221,1 24.5, 190,30,120,1 25, 168,28,25,1 25.5, 244,74,8,1 33.2, 244,147,8,1 49.7, ' +
      '244,213,8,1 67, 107,162,12,1 92.5, 11,49,244,1 100',
  ],
  [
    'at half it ends where its wounds are',
    [15, 0, 30, -10, 0],
    62.5,
    '16,7,94,1 0, 224,33,221,1 39.5, 190,30,120,1 40, 168,28,25,1 40.5, 244,74,8,1 53.2, 244,99,8,1 100',
  ],
  ['below 0', [-5, 0, 30, -10, 0], 12.5, '16,7,94,1 0, 120,20,157,1 100'],
  [
    'temporary hit points lengthen it',
    [30, 5, 30, -10, 0],
    100,
    '16,7,94,1 0, 224,33,221,1 21.7, 190,30,120,1 22.2, 168,28,25,1 22.7, 244,74,8,1 29.5, 244,147,8,1 44.2, ' +
      '244,213,8,1 59.5, 107,162,12,1 82.2, 11,49,244,1 88.8',
  ],
  [
    'what non-lethal damage took is pale',
    [20, 0, 30, -10, 6],
    75,
    '16,7,94,1 0, 224,33,221,1 32.8, 190,30,120,1 33.3, 168,28,25,1 33.8, 244,74,8,1 44.3, 244,147,8,1 66.3, ' +
      '244,156,8,1 80, 244,156,8,0.4 80.2, 244,171,8,0.4 100',
  ],
  ['the dead have none left', [-11, 0, 30, -10, 0], 0, '16,7,94,1 0'],
  ['a creature that was never computed', [0, 0, 0, 0, 0], 0, '16,7,94,1 0'],
])('%s', (_, figures, width, stops) => {
  const bar = genLifeBar(life(figures));
  expect(bar).toContain(`width:${width}%`);
  // Reads each stop back as its colour and its place, so the comparison doesn't depend on the
  // markup around the gradient.
  expect(Array.from(bar.matchAll(/rgba\((.*?)\) (.*?)%/g), ([, colour, place]) => `${colour} ${place}`)).toEqual(
    stops.split(', '),
  );
});

const wounded = creature({
  record: {
    pv_max: 30,
    DV: '4d8+12',
    constitution_temp: 14,
    valeur_pv_mort: -14,
    regeneration: '5 (fire, acid)',
    guerison_acceleree: 2,
    pv_temp: 4,
    deg_let: 21,
  },
});

it.each(['english', 'francais'] as const)(
  'damage and healing change the line as a recalculation would: %s',
  (langue) => {
    const { master } = wounded;
    Object.assign(master, { langue, pv_total: 0, deg_non_let: 0 });
    // Damage is counted on top of the 21 points already taken, so lineAfter(0, ...) stands for 9
    // of 30 hit points.
    const lineAfter = (damage: number, temporary: number, nonLethal: number) => {
      Object.assign(master, { deg_let: 21 + damage, pv_temp: temporary, deg_non_let: nonLethal, pv_total: 0 });
      return htmlViewPv(wounded);
    };
    let line = lineAfter(0, 4, 0);
    // Steps accumulate, since each edits the line left by the one before: 3 and then 2 non-lethal
    // points make the 5 of the third line. The last step goes from 4 to -16, past the -14 at which
    // this creature dies. The expected lines are all built before the loop starts, which does no
    // harm because changeHtmlPv gets the line and the changes but not the record.
    for (const [current, temporary, nonLethal, expected] of [
      [-5, 0, 0, lineAfter(5, 4, 0)],
      [0, 0, 3, lineAfter(5, 4, 3)],
      [0, -4, 2, lineAfter(5, 0, 5)],
      [0, 0, -5, lineAfter(5, 0, 0)],
      [-20, 0, 0, lineAfter(25, 0, 0)],
    ] as const) {
      line = changeHtmlPv(line, current, temporary, nonLethal, -14, langue);
      expect(line).toBe(expected);
    }
  },
);

it('the line names everything that matters', () => {
  // The test before left other damage and French in the shared record, so everything is set again.
  // The 4 temporary points lift 9 of 30 above 'gravely wounded', the word that the same 9 get
  // without them.
  Object.assign(wounded.master, { langue: 'english', deg_let: 21, pv_temp: 4, deg_non_let: 3, pv_total: 0 });
  expect(findPVMaxMons2(htmlViewPv(wounded), 'english')).toBe(30);
  expect(textOf(htmlViewPv(wounded))).toBe(
    'hp 9/30 (4d8+12), non-lethal 3, temporary 4 ; regeneration 5 (fire, acid) ; fast healing 2 ; seriously wounded',
  );
});
