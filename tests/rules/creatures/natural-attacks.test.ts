/*
 * Covers the arithmetic of natural attacks, partly on bare functions and partly on whole
 * companions. An attack is held as the id of an item, which findAttNat looks up by kind, number,
 * dice and size, and a creature keeps these ids in numbered slots. The companions go through
 * character() and creatureOf(), so growth, merging of attacks and the item names are tested
 * together.
 */
import { expect, it } from 'vitest';
import { Monstre } from '../../../src/model/monstre';
import { attNatEnChair, getMembreAttNat } from '../../../src/rules/creatures/natural-attack-kinds';
import '../../../src/rules';
import { calcEcartAlig } from '../../../src/rules/creatures/alignment-distance';
import { addAttNat, redNbAtt } from '../../../src/rules/creatures/natural-attacks';
import { findAttNat } from '../../../src/rules/items/natural-weapons';
import { Objets } from '../../../src/store/items';
import { character } from '../character';
import { creatureOf } from './stat-block';

const medium = 5;
const bite = findAttNat('morsure', 1, '1d6', medium);
const slam = findAttNat('coup', 1, '1d4', medium);
const claws = findAttNat('griffe', 2, '1d4', medium);
const greatClaws = findAttNat('griffe', 2, '1d6', medium);

// An empty string is a free slot. In the last case greatClaws takes the place of claws, being the
// same kind with a bigger die, and slam goes to the slot that is still free.
it.each([
  ['a new attack takes a free slot', [bite, ''], [claws], [bite, claws]],
  ['one of a known kind makes it better', [claws, ''], [greatClaws], [greatClaws, '']],
  ['and never worse', [greatClaws, ''], [claws], [greatClaws, '']],
  ['both at once', [bite, claws, ''], [slam, greatClaws], [bite, greatClaws, slam]],
] as const)('natural attacks: %s', (_, born, added, expected) => expect(addAttNat(born, added)).toEqual(expected));

it.each([
  ['tiger', 415, 5, ['1 bite (1d6)', '2 claws (1d4)'], 6, ['1 bite (1d6)', '2 claws (1d4)']],
  ['giant ant: a sting', 383, 4, ['1 bite (1d6)'], 5, ['1 bite (1d6)', '1 sting (1d4)']],
  ['ankylosaurus: a heavier tail', 399, 5, ['Tail slap (1d6)'], 6, ['Tail slap (1d8)']],
  [
    'giant slug: a stronger acid',
    432,
    5,
    ['1 tongue (1d4)', '1 acid spit (1d6)'],
    6,
    ['1 corrosive tongue (1d4)', '1 acid spit (1d6)'],
  ],
])('companions before and after they have grown: %s', (_, compagnon_animal, ...expected) => {
  // Level 1 stands for before the growth and level 7 for after. Both give a pair of size and
  // names, and flatMap lays the pairs end to end to match the four values left in the row.
  const found = [1, 7].flatMap((level) => {
    character(`human druid ${level}`, { owns: [3241], allies: { compagnon_animal } });
    const { att_nat1, att_nat2, att_nat3 } = creatureOf('compagnon_animal');
    const weapons = [att_nat1, att_nat2, att_nat3].filter((item) => item !== '').map((item) => Objets.getById(item));
    // The size is read from the first weapon, so this also shows that the attacks were swapped for
    // those of the new size, such as 5 and then 6 for the tiger.
    return [weapons[0]?.taille, weapons.map((item) => item?.nom_EN)];
  });
  expect(found).toEqual(expected);
});

// Steps are counted on both axes and added: from LG to CE is 2 from lawful to chaotic plus 2 from
// good to evil, 4 in all.
it.each([
  ['LG', 'CE', 4],
  ['NG', 'N', 1],
  ['CN', 'CN', 0],
])('alignments: from %s to %s', (alignment, other, steps) => expect(calcEcartAlig(alignment, other)).toBe(steps));

it.each([
  ['mandibules', 'bouche', false],
  ['d&eacute;fense', 'corne', false],
  ['frappe', 'main', false],
  ['tentacule', 'tentacule', true],
  ['morsure de serpent', 'morsure de serpent', true],
])('"%s" is made with "%s"; of flesh alone: %s', (kind, limb, isFleshy) => {
  expect([getMembreAttNat(kind), attNatEnChair(kind)]).toEqual([limb, isFleshy]);
});

it.each([
  [
    'the first attack with the limb is made once less',
    'main',
    1,
    [bite, findAttNat('griffe', 1, '1d4', medium), slam, ''],
  ],
  ['nothing may be left of it', 'main', 2, [bite, 0, slam, '']],
  ['a limb that the creature lacks', 'corne', 1, [bite, claws, slam, '']],
])('fewer attacks: %s', (_, limb, fewer, expected) => {
  const beast = new Monstre({ typ_taille: medium, att_nat1_base: bite, att_nat2_base: claws, att_nat3_base: slam });
  // redNbAtt answers for one slot at a time, so the beast is asked four times. A slot whose
  // attacks are used up gives 0, while one that was empty from the start gives an empty string.
  expect(([1, 2, 3, 4] as const).map((slot) => redNbAtt(beast, limb, fewer, slot))).toEqual(expected);
});
