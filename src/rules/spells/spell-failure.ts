/** How likely armour and shield make the arcane spells of a class fail, in percent. */

import { classIds } from '../../model/ids/classes';
import { armourGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { Classes } from '../../store/classes';
import type { Context } from '../context';
import { wornItem } from '../items/worn-gear';
import { optionBonus } from '../levels/favoured-class';
import { levelIn } from '../levels/level-in';
import { total } from '../tables/stacking';

const DWARF_BARD = 5307;
/** By the kind of armour: a magus learns to cast in medium armour, then in heavy armour. */
const magusArmour: Readonly<Record<number, number>> = { [armourGrades.medium]: 7660, [armourGrades.heavy]: 7664 };

const castingInLightArmour: readonly number[] = [
  classIds.bard,
  classIds.magus,
  classIds.redMantisAssassin,
  classIds.summoner,
];

/**
 * What the armour alone adds, in percent: 0 when none is worn or when the class can cast in this
 * kind, otherwise the armour's own figure less a dwarf bard's practice.
 */
function ofArmour(c: Context, classId: number): number {
  const armour = wornItem(c, 'armure');
  if (!armour) return 0;
  const kind = armour.typ_armure;
  const bardLevel = levelIn('bard', c.record);
  // The kinds are compared as numbers. `magusArmour` has no entry for light armour, but the test
  // before it has settled that case for a magus. Arcane Armor covers kinds up to medium, and from
  // bard level 16 every kind.
  const castsInIt =
    (kind === armourGrades.light && castingInLightArmour.includes(classId)) ||
    (classId === classIds.magus && c.owns(magusArmour[kind])) ||
    (c.has(powerIds.arcaneArmor) && (kind <= armourGrades.medium || bardLevel >= 16));
  if (castsInIt) return 0;
  const isDwarfBard = kind === armourGrades.medium && c.has(DWARF_BARD);
  const practice = isDwarfBard ? optionBonus(c.record, classIds.bard, raceIds.dwarf) : 0;
  // Practice of 5 turns an armour's 20 into 15. The floor at 0 keeps surplus practice from eating
  // into what the shield adds.
  return Math.max(0, armour.echec_sorts - practice);
}

/**
 * Adds up armour, shield and active effects, to 100 at most. A class that is unknown or not arcane
 * gets 0, and for a bard the shield doesn't count.
 */
export function calcEchecSort(c: Context, classId: number): number {
  if (Classes.getById(classId)?.typeLS !== 'profane') return 0;
  const shield = classId === classIds.bard ? 0 : (wornItem(c, 'bouclier')?.echec_sorts ?? 0);
  return Math.min(100, ofArmour(c, classId) + shield + total(c.active, 'echec_sorts'));
}
