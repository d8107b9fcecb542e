/** Proficiency with armour (0 none, 1 light, 2 medium, 3 heavy) and shields (0 none, 1 shields, 2 tower shields too). */

import { armourGrades, shieldGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import { emptySlotItem } from '../../model/tables/equipment-slots';
import { Classes } from '../../store/classes';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { forEveryone } from '../everyone';
import { computedItem } from '../items/computed-items';
import { bestiaryItem } from '../items/equipment-sets';
import { classLevels } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';

/**
 * Maps the id of a feat to the grade it gives. These are tested with hasFeat, the powers below
 * with owns, so the tables must stay apart.
 */
export const armourFeats: Readonly<Record<number, number>> = {
  1466: armourGrades.light, // Armor Proficiency, Light
  1467: armourGrades.medium, // Armor Proficiency, Medium
  1468: armourGrades.heavy, // Armor Proficiency, Heavy
};
const armourPowers = {
  7660: armourGrades.medium, // Medium Armor
  2389: armourGrades.heavy, // Mimicry
  5045: armourGrades.heavy, // Skill at Arms
  7664: armourGrades.heavy, // Heavy Armor
};
const shieldFeats = {
  1458: shieldGrades.shield, // Shield Proficiency
  1464: shieldGrades.towerShield, // Tower Shield Proficiency
};
const shieldPowers = { 2389: shieldGrades.towerShield }; // Mimicry

type Grades = Readonly<Record<number, number>>;

/**
 * The caller decides through counts what having an id means, so one function serves feats and
 * powers.
 */
function best(grades: Grades, counts: (id: number) => boolean): number {
  // Object.entries turns the ids into strings, hence Number. The leading 0 is the result when
  // nothing counts.
  return Math.max(0, ...Object.entries(grades).map(([id, grade]) => (counts(Number(id)) ? grade : 0)));
}

/**
 * Only the first five classes are looked at. With no classes at all the maximum is minus infinity,
 * which is harmless only because callers compare it with the result of best, which is at least 0.
 */
function ofClasses(c: Context, field: 'armures' | 'boucliers'): number {
  const classes = classLevels(c.record).slice(0, 5);
  return Math.max(...classes.map(([id]) => Classes.getById(id)?.[field] ?? 0));
}

/**
 * Creature types whose members count as users of gear. The values are compared with the type
 * fields as they are stored.
 */
const typesWithGear = ['aberration', 'exterieur', 'fee', 'humanoide', 'humanoide monstrueux', 'mort-vivant'];

/** Whether a creature is one that wears and wields things. A template that changes its type takes nothing away. */
function usesGear(c: Context): boolean {
  // Without a creature entry nothing is granted by nature; feats, powers and classes still count.
  if (!c.creature) return false;
  return (
    [c.record.type, c.creature.type_base].some((type) => typesWithGear.includes(type)) ||
    isOfSubtype(c.record, 'elementaire') ||
    isOfSubtype(c.record, 'metamorphe')
  );
}

/**
 * Grades do not add up: light from a feat and medium from a class give medium.
 */
export function getExpArmure(c: Context): number {
  // The harness settles the matter for an animal, so no other source is consulted.
  if (c.creature?.type === 'animal' && c.has(powerIds.warHarness)) return armourGrades.heavy;
  // The bard level raises this from medium to heavy at 16; at 15 it is still medium.
  const arcane = c.owns(powerIds.arcaneArmor)
    ? levelIn('bard', c.record) >= 16
      ? armourGrades.heavy
      : armourGrades.medium
    : 0;
  // For a creature that uses gear, the armour listed for it proves its proficiency: one listed
  // with medium armour is proficient up to medium.
  return Math.max(
    best(armourFeats, (id) => c.hasFeat(id)),
    best(armourPowers, (id) => c.owns(id)),
    arcane,
    ofClasses(c, 'armures'),
    usesGear(c) ? (computedItem(bestiaryItem(c.record, 'armure'))?.typ_armure ?? 0) : 0,
  );
}

export function getExpBouclier(c: Context): number {
  // Proficiency with any armour brings shields along, as does a shield listed for the creature. As
  // a function it is evaluated only once usesGear holds.
  const hasOwn = () => c.record.expertise_armures > 0 || bestiaryItem(c.record, 'bouclier') !== emptySlotItem;
  // Nature gives plain shields at most; tower shields need a feat, a power or a class.
  return Math.max(
    best(shieldFeats, (id) => c.hasFeat(id)),
    best(shieldPowers, (id) => c.owns(id)),
    ofClasses(c, 'boucliers'),
    usesGear(c) && hasOwn() ? shieldGrades.shield : 0,
  );
}

/**
 * The grade is the index into these lists, so their order must follow the numbers 0 to 3 and 0 to
 * 2.
 */
const armourTexts = ['No armor', 'Light armors', 'Medium armors', 'Heavy armors'];
const shieldTexts = ['No shield', 'Shields', 'Tower shield'];

/**
 * Reads the finished grades from the record: 2 and 1 give "Medium armors, Shields" before
 * translation.
 */
export function getExpArmureTxt(c: Context): string {
  const { expertise_armures, expertise_boucliers } = c.record;
  const texts = [armourTexts[expertise_armures], shieldTexts[expertise_boucliers]];
  return texts.map((text) => c.said(text)).join(', ');
}

forEveryone({
  expertise_armures: getExpArmure,
  expertise_boucliers: getExpBouclier,
  expertise_armures_txt: getExpArmureTxt,
});
