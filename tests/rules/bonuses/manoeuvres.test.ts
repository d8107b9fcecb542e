/*
 * Tests which combat manoeuvres a power helps, in attack (BMO) or defence (DMD), and by how much.
 * `helped` asks for all ten names and keeps those with a bonus, so an expected object also states
 * that the other manoeuvres get none. A separate test covers BMO_aut, the field for negative
 * levels.
 */
import { describe, expect, it } from 'vitest';
import type { BonusField } from '../../../src/model/pouvoir-baz';
import type { Who } from '../creature';
import { gives } from './gives';
import { shield } from './items';

/**
 * Numbered choices count in this order from 0: the option 9 is croc_en_jambe, and
 * 2_0_0_0_0_0_0_0_0_1 gives bousculade 2 and croc_en_jambe 1.
 */
const names = [
  ...['bousculade', 'sale_coup', 'desarmement', 'entrainement', 'lutte'],
  ...['renversement', 'repositionnement', 'subtilisation', 'destruction', 'croc_en_jambe'],
];

/** The manoeuvres that a power helps, with the bonus. */
function helped(side: 'BMO' | 'DMD', power: number, who: Who): Record<string, unknown> {
  const bonuses = names.map((name) => [name, gives(`${name}_${side}` as BonusField, power, who)]);
  // Both 0 and '' mean no help. A penalty would stay in the result and make the comparison fail.
  return Object.fromEntries(bonuses.filter(([, bonus]) => bonus !== 0 && bonus !== ''));
}

describe('combat manoeuvres', () => {
  const fighter = (more: Partial<Who['record']>): Who => ({ levels: { 5: 4 }, record: { classe_pred1: 5, ...more } });
  // Level 9 against a BBA of 6 leaves 3, the bonus expected below. The case with a chosen
  // manoeuvre has to repeat BBA, since its own `record` replaces this one whole.
  const battleOracle = { levels: { 16: 9 }, record: { BBA: 6 } };

  // A half-elf's `bonspe_pred1` has three parts between slashes. Power 4411 reads the middle one,
  // chosen as a human, and finds bousculade 2; power 5308 reads the last, 0_1, chosen as an elf,
  // and finds destruction 1. A human's has no slashes.
  it.each([
    [
      'a pit fighter trained to resist overruns',
      'DMD',
      1261,
      { record: { guerrierDeLaFosse: '00000000000300000000' } },
      { renversement: 2 },
    ],
    [
      'armour halves that',
      'DMD',
      1261,
      { record: { guerrierDeLaFosse: '00000000000100000000', typ_armure_portee: 1 } },
      { renversement: 1 },
    ],
    ['an oracle masters bull rushes when nothing was chosen', 'BMO', 5048, battleOracle, { bousculade: 3 }],
    [
      'an oracle masters the manoeuvre chosen',
      'BMO',
      5048,
      { ...battleOracle, record: { BBA: 6, option_baz: '__maitrise_des_manoeuvres:9__' } },
      { croc_en_jambe: 3 },
    ],
    [
      'a human fighter resists what was chosen',
      'DMD',
      4411,
      fighter({ race: 6, bonspe_pred1: '2_0_0_0_0_0_0_0_0_1' }),
      { bousculade: 2, croc_en_jambe: 1 },
    ],
    [
      'a half-elf fighter resists what was chosen as a human',
      'DMD',
      4411,
      fighter({ race: 1, bonspe_pred1: '1_0/2_0_0_0_0_0_0_0_0_0/0_1' }),
      { bousculade: 2 },
    ],
    [
      'a half-elf fighter resists what was chosen as an elf',
      'DMD',
      5308,
      fighter({ race: 1, bonspe_pred1: '1_0/2_0_0_0_0_0_0_0_0_0/0_1' }),
      { destruction: 1 },
    ],
    ['a phalanx soldier advances behind a tower shield', 'BMO', 6503, shield(25), { bousculade: 4, renversement: 4 }],
    ['a phalanx soldier needs a shield', 'BMO', 6503, {}, {}],
  ] as [string, 'BMO' | 'DMD', number, Who, Record<string, number>][])('%s', (_, side, power, who, expected) => {
    expect(helped(side, power, who)).toEqual(expected);
  });

  // The levels may stand on the record or be entered, and either is enough: 2 on the record gives
  // -2 with nothing entered, 3 entered gives -3 with an empty record.
  it('negative levels lower every attempt, also those that nobody entered', () => {
    expect(gives('BMO_aut', 1304, { record: { niveaux_negatifs_sup: 2 } }, '')).toBe(-2);
    expect(gives('BMO_aut', 1304, {}, 3)).toBe(-3);
  });
});
