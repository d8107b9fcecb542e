/** Size bonuses to Strength, Dexterity and Constitution: what a form's kind and size give. */

import { powerIds } from '../../model/ids/powers';
import {
  allChangers,
  both,
  byForm,
  bySize,
  type FormRule,
  isElemental,
  isOf,
  isSub,
  type SizeTable,
  shapeSpells,
} from '../forms/shape-spells';
import { calcModTaiMeta } from '../forms/size';
import { bonus, each } from '../tables/bonuses';
import { part } from '../tables/entries';

/**
 * The tests on a form's kind pick rows in three tables keyed by size number. For each ability,
 * inForm adds the table's amount to calcModTaiMeta and registers the sum under the shape spells.
 * Power 5778 bypasses the tables and reads its given value instead.
 */
const isGiant = isSub('geant');
const isPlant = isOf('plante');
const isDragon = isOf('dragon');
const isMagical = isOf('creature magique', 'vase');
const isUndead = isOf('mort-vivant');
const growsEvenly = isOf('animal', 'humanoide', 'vermine', 'humanoide monstrueux', 'mort-vivant');

/**
 * Narrow rows stand ahead of broad ones, giants before humanoids and earth before other
 * elementals; keep that order when adding a row. In the even row, size 4 gives 0 and size 6 gives
 * 2 * (6 - 4) = 4.
 */
const strength: SizeTable = [
  [isGiant, { 6: 6, 7: 8 }],
  [both(isElemental, isSub('terre')), { 4: 2, 5: 4, 6: 6, 7: 8 }],
  [both(isElemental, isSub('air', 'eau')), { 6: 2, 7: 4 }],
  [isElemental, {}],
  [growsEvenly, (size) => 2 * (size - 4)],
  [isMagical, { 3: -2, 5: 4, 6: 6 }],
  [isPlant, { 5: 2, 6: 4, 7: 8 }],
  [isDragon, { 5: 4, 6: 6, 7: 10 }],
];

const dexterity: SizeTable = [
  [isGiant, () => -2],
  [both(isElemental, isSub('air', 'feu')), { 4: 2, 5: 4, 6: 4, 7: 6 }],
  [both(isElemental, isSub('terre')), { 6: -2, 7: -2 }],
  [isElemental, {}],
  [growsEvenly, (size) => 2 * (5 - size)],
  [isMagical, { 3: 8, 4: 4, 6: -2 }],
  [isPlant, { 7: -2 }],
];

const constitution: SizeTable = [
  [both(isElemental, isSub('eau')), { 4: 2, 5: 4, 6: 6, 7: 8 }],
  [both(isElemental, isSub('terre', 'feu')), { 6: 2, 7: 4 }],
  [isElemental, {}],
  [isGiant, { 6: 4, 7: 6 }],
  [isMagical, { 6: 2 }],
  [isPlant, { 4: 2, 5: 2, 6: 2, 7: 4 }],
  [isDragon, { 5: 2, 6: 4, 7: 8 }],
];

/** The rows of one ability; the strongest undead forms add to some sizes. */
function inForm(ability: 'For' | 'Dex' | 'Con', table: SizeTable, strongUndead: Readonly<Record<number, number>>) {
  // With undeadAnatomyIV, an undead form of size 6 gets 4 from the strength table and 2 from
  // strongUndead, so 6 before calcModTaiMeta. Sizes absent from strongUndead add 0.
  const rule: FormRule<number> = (form, spell, c) => {
    const strong = spell === powerIds.undeadAnatomyIV && isUndead(form) ? (strongUndead[form.typ_taille_temp] ?? 0) : 0;
    return calcModTaiMeta(c, ability) + bySize(table, form) + strong;
  };
  return byForm({
    spells: each(Object.values(shapeSpells).flat(), rule),
    countingAs: allChangers,
    nothing: 0,
  });
}

bonus('force_tai', {
  ...inForm('For', strength, { 6: 2 }),
  // The same choice also picks this power's damage reduction and energy resistance, so its
  // numbering must agree across those tables. Choice 2 gives 6 here, then 2 Dexterity and 6
  // Constitution.
  5778: (_, given) => ([1, 3].includes(part(given, 2)) ? 8 : 6), // Divine Vessel
});

bonus('dexterite_tai', {
  ...inForm('Dex', dexterity, { 3: 4 }),
  5778: (_, given) => (part(given, 2) === 2 ? 2 : 0), // Divine Vessel
});

bonus('constitution_tai', {
  ...inForm('Con', constitution, { 6: 2 }),
  5778: (_, given) => (part(given, 2) === 0 ? 8 : 6), // Divine Vessel
});
