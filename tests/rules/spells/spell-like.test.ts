/*
 * Pins down how the compact text codes of spell-like abilities are merged, counted, listed,
 * altered by a feat and shown. A code opens with a caster level, followed by blocks that pair a
 * frequency with a list of spell ids. An id may carry marks of its own, such as n7 for another
 * caster level. The functions take and give plain strings, so order and trailing commas are part
 * of what is checked. The last test goes through a whole character instead, down to its text.
 */
import { expect, it } from 'vitest';
import { chgtPouMagDons, concatPouMag } from '../../../src/rules/spells/spell-like-merging';
import { Pouvoirs } from '../../../src/store/powers';
import { comptePouNLS, getLisPouMagFreqBrut } from '../../../src/text/spell-like-codes';
import { character } from '../character';

// 1136 Burning Hands, 1138 Magic Missile, 1195 Levitate, 2881 Fireball
it.each([
  ['uses in the same period add up', '5///3j_1195,', '5///1j_1195,', '5///4j_1195,'],
  ['at will counts for more than once a day', '5///v_1195,///1j_1195,', '5///3j_1138,', '5///v_1195,///3j_1138,'],
  ['constant counts for more than at will', '5///c_1195,', '5///v_1195,1138,', '5///c_1195,///v_1138,'],
  ['another caster level is noted', '5///1j_1195,', '7///1j_1138,', '5///1j_1195,1138n7,'],
  ['the caster level of most abilities leads', '5///1j_1195,', '7///1j_1138,1136,', '7///1j_1138,1136,1195n5,'],
  ['one with a caster level of its own is another one', '5///1j_1195,', '5///1j_1195n7,', '5///1j_1195,1195n7,'],
  [
    'more often comes first, and shorter periods',
    '5///1j_1195,///1s_1136,',
    '5///3j_1138,///2h_2881,',
    '5///2h_2881,///3j_1138,///1j_1195,///1s_1136,',
  ],
  ['a count without a period stays', '5///1_1195,', '5///1j_1138,', '5///1j_1138,///1_1195,'],
  ['spells at will stand by name', '', '3///v_1138,1136,', '3///v_1136,1138,'],
  ['an unknown spell drops out', '', '3///v_99999,1136,', '3///v_1136,'],
  ['nothing and nothing', '', '', ''],
])('%s', (_, code, added, expected) => {
  // Uses add up within one period: 3j and 1j give 4j. Across frequencies the better one wins, so
  // 1j disappears where the same spell is at will. When caster levels differ, the one with more
  // spells becomes the head: two at 7 against one at 5 leave 1195 marked n5.
  expect(concatPouMag(code, added, 'sort', 'english')).toBe(expected);
});

it('abilities of an item are marked, once', () => {
  // The o is added to 1195 on its way in.
  expect(concatPouMag('', '3///v_1195,', 'objet', 'english')).toBe('3///v_1195o,');
  // An id that comes with its o keeps a single one, and 1138, already in the code, gets none.
  expect(concatPouMag('3///v_1138,', '3///v_1195o,', 'objet', 'english')).toBe('3///v_1195o,1138,');
});

it('abilities are counted by caster level, and listed without their details', () => {
  const code = '5///1j_2358,3091,2366,2613n7,2365n7,2610n7,2386d17n7,';
  // Three ids have no n and count for the head level 5, four carry n7, and a level that does not
  // occur gives 0.
  expect([5, 7, 9].map((level) => comptePouNLS(code, level))).toEqual([3, 4, 0]);
  // Only the block asked for is read, and the marks o and m1088 fall away. A frequency without a
  // block gives an empty text.
  expect(getLisPouMagFreqBrut('c', '15///c_3093o,2896m1088,///v_2574d17,')).toBe('3093,2896,');
  expect(getLisPouMagFreqBrut('1j', '15///c_3093,')).toBe('');
});

it.each([
  ['once a day', '9///1j_2881,', '9///1j_2881m1084,'],
  ['five times a day', '9///5j_2881,', '9///3j_2881m1084,///2j_2881,'],
  ['at will', '9///v_2881,', '9///v_2881,///3j_2881m1084,'],
  ['not there', '9///v_1136,', '9///v_1136,'],
])('an ability that is empowered by a feat, %s', (_, code, expected) => {
  const id = 99_001;
  // The record inherits its other fields from the first power, so the name is what ties this feat
  // to Fireball.
  Pouvoirs.add(
    Object.assign(Object.create(Pouvoirs.records[0]), { id, nom_EN: 'Empower Spell-Like Ability (Fireball)' }),
  );
  // Up to three uses become empowered and the rest stay plain: 5 a day splits into 3 and 2, 1 a
  // day is empowered entirely, and at will stays beside 3 a day.
  expect(chgtPouMagDons(code, `${id},`, 'english')).toBe(expected);
});

it('abilities show what is left of them today', () => {
  const shown = (utilQuotPouMag: string) => {
    const perso = character('gnome sorcerer 1, Cha 14', { with: { utilQuotPouMag } });
    // Strips the tags except s, because struck-out text is what marks a used ability.
    return perso.pou_mag_txt.replaceAll(/<(?!\/?s>)[^>]*>/g, '');
  };
  expect(shown('')).toContain('1/day &mdash; dancing lights (x1), ghost sound (DC 13) (x1),');
  // The entry uses up ghost sound alone; dancing lights keeps its one use.
  expect(shown('1100_1_0_1,')).toContain('dancing lights (x1), <s>ghost sound (DC 13)</s>,');
});
