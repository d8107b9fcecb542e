/*
 * Checks the bonus and the defence for combat manoeuvres, then the texts that list exceptions for
 * single manoeuvres. The first table gives abilities, size, conditions and powers and expects both
 * totals; the second fixes BMO at 5 and DMD at 20, so that each text shows what one bonus adds.
 */
import { describe, expect, it } from 'vitest';
import type { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import type { Who } from '../creature';
import { under, workedOut } from './worked-out';

/**
 * Size 3 costs 2 on both sides: 3 - 2 = 1 for the bonus, 10 + 3 - 2 = 11 for the defence.
 */
const agile = { force_temp: 10, dexterite_temp: 16, typ_taille_temp: 3 };
const strong = { force_temp: 16, dexterite_temp: 14 };

// Blindness removes a Dexterity bonus from the defence (15 becomes 13) but keeps a penalty (9).
// The incorporeal still defend with Strength: 10 + 3 + 2 + 4 = 19. The monk's five levels replace
// a BBA of 3 in the bonus only.
it.each([
  ['the tiny use Dexterity and are easily moved', [], { record: agile }, 1, 11],
  ['the large are not', [], { record: { typ_taille_temp: 6 } }, 1, 11],
  ['both abilities defend', [], { record: strong }, 3, 15],
  ['the blinded cannot dodge', [], { record: strong, has: [1268] }, 3, 13],
  ['but stay clumsy', [], { record: { dexterite_temp: 8 }, has: [1268] }, 0, 9],
  [
    'the incorporeal use Dexterity, and their Charisma deflects',
    [],
    { record: { ...strong, intangible: true, charisme_temp: 18 } },
    2,
    19,
  ],
  ['insight counts once', [{ DMD_int: 1 }, { CA_int: 2 }], {}, 0, 12],
  ['calm emotions end morale bonuses', [{ attaque_mor: 2 }], { has: [3073] }, 0, 10],
  ['a negative level costs 1, not 2', [{ id: 1304, attaque_aut: -1, BMO_aut: -1 }], {}, -1, 10],
  ['in a grapple, one grapples as well as ever', [{ id: 1266, attaque_aut: -2 }], {}, 0, 10],
  ['a monk counts full levels', [], { levels: { 7: 5 }, has: [3615], record: { BBA: 3 } }, 5, 13],
  ['training defends by level', [], { levels: { 4: 6 }, owns: [1404], record: { BBA: 3 } }, 3, 16],
] as [string, Partial<PouvoirBaz>[], Who, number, number][])('%s', (_, bonuses, who, BMO, DMD) => {
  expect(workedOut(under(bonuses, who), 'BMO', 'DMD')).toEqual({ BMO, DMD });
});

describe('single manoeuvres', () => {
  it.each([
    ['bonuses', 'BMO_txt', [{ croc_en_jambe_BMO: 2 }, { lutte_BMO: 4 }], {}, ' (+7 to trip, +9 to grapple)'],
    ['penalties are not shown', 'BMO_txt', [{ lutte_BMO: -2 }], {}, ''],
    ['French', 'BMO_txt', [{ bousculade_BMO: 2 }], { langue: 'francais' }, ' (+7 en bousculade)'],
    [
      'defence',
      'DMD_txt',
      [{ bousculade_DMD: 5, croc_en_jambe_DMD: 99 }],
      {},
      ' (25 against bull rush, cannot be tripped)',
    ],
  ] as const)('%s', (_, field, bonuses, record, expected) => {
    expect(workedOut(under(bonuses, { record: { BMO: 5, DMD: 20, ...record } }), field)[field]).toBe(expected);
  });

  it('who grabs is good at holding on', () => {
    expect(workedOut(under([], { has: [2205], record: { BMO: 5 } }), 'BMO_txt').BMO_txt).toBe(' (+9 to grapple)');
    // A grapple bonus found only in the bestiary entry adds nothing to the text.
    const skeleton = under([], { bestiary: { bonus_BMO_lutte: 4 } });
    expect(workedOut(skeleton, 'BMO_txt').BMO_txt).toBe('');
  });

  it('nobody trips an eidolon without legs', () => {
    // `as const` keeps the slot a literal type; as a plain string it would not fit `Who`.
    const snake = { slot: 'eidolon', of: under([]), allies: { eidolon_profil_modele: '3_0_5' } } as const;
    expect(workedOut(under([], snake), 'DMD_txt').DMD_txt).toBe(' (cannot be tripped)');
  });
});
