import { Classes } from '../../store/classes';
import type { Context } from '../context';
import { wornItem } from '../items/worn-gear';
import { getValFavClass } from '../levels/favoured-class';
import { classIds, levelIn } from '../levels/level-in';
import { total } from '../tables/stacking';

/** How likely armour and shield make the arcane spells of a class fail, in percent. */
const LIGHT = 1;
const MEDIUM = 2;
const HEAVY = 3;

const DWARF_BARD = 5307;
const dwarf = 7;
const ARCANE_ARMOR = 3237;
/** By the kind of armour: a magus learns to cast in medium armour, then in heavy armour. */
const magusArmour: Readonly<Record<number, number>> = { [MEDIUM]: 7660, [HEAVY]: 7664 };

function ofArmour(c: Context, classId: number): number {
  const armour = wornItem(c, 'armure');
  if (!armour) return 0;
  const kind = armour.typ_armure;
  const bardLevel = levelIn('bard', c.record);
  const castsInIt =
    (kind === LIGHT && (classId === classIds.bard || classId === classIds.magus)) ||
    (classId === classIds.magus && c.owns(magusArmour[kind])) ||
    (c.has(ARCANE_ARMOR) && (kind <= MEDIUM || bardLevel >= 16));
  if (castsInIt) return 0;
  const isDwarfBard = kind === MEDIUM && c.has(DWARF_BARD);
  const practice = isDwarfBard ? getValFavClass(c.record, classIds.bard, dwarf) : 0;
  return Math.max(0, armour.echec_sorts - practice);
}

export function calcEchecSort(c: Context, classId: number): number {
  if (Classes.getById(classId)?.typeLS !== 'profane') return 0;
  const shield = classId === classIds.bard ? 0 : (wornItem(c, 'bouclier')?.echec_sorts ?? 0);
  return Math.min(100, ofArmour(c, classId) + shield + total(c.active, 'echec_sorts'));
}
