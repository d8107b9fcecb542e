import { spellbookAt } from '../../model/numbered-fields';
import type { Pouvoir } from '../../model/pouvoir';
import type { ClassSlot } from '../../model/tables/class-slots';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, isPouIn, listOf } from '../../text/id-lists';
import { spellLevels } from '../../text/spell-levels';
import type { Context } from '../context';
import { findAutreClaSortsComb } from '../levels/class-levels';
import { powersIn } from '../powers-in';
import { calcVarPou } from '../tables/variables';
import { castingClass, grimoireTousSorts, levelForClass } from './class-spells';
import { sortsSupDom } from './extra-spells';

/** How spells are prepared just now: with metamagic, from another class, or from outside the book. */
export interface Way {
  readonly feats?: readonly number[];
  /** The levels that the feats add. */
  readonly increase?: number;
  readonly isCombined?: boolean;
  readonly isFromPool?: boolean;
}

/** The spells that a class slot knows at a level. */
export function knownSpells(c: Context, slot: number, level: number): string {
  return spellbookAt(c.record, slot, level);
}

/** The highest level, up to another one, at which a class slot knows a spell; undefined for one from outside its book. */
export function levelKnown(c: Context, slot: number, spell: Pouvoir, highest = 9): number | undefined {
  return spellLevels.findLast((level) => level <= highest && isPouIn(knownSpells(c, slot, level), spell.id));
}

const COMBINED_SPELLS = 4226;
const MAGICAL_LINEAGE = 4271;

/** Whether spells of the class that it is combined with fit into the slots of a level. */
export function hasCombinedSpells(c: Context, level: number): boolean {
  return c.owns(COMBINED_SPELLS) && level > 0 && Number(calcVarPou(c, COMBINED_SPELLS)) >= level - 1;
}

function outsideBook(c: Context, slot: number, level: number): string {
  const known = knownSpells(c, slot, level);
  return listOf(entriesOf(grimoireTousSorts(castingClass(c, slot), level)).filter((id) => !isPouIn(known, id)));
}

/** The spells of another class one level lower, without those that only a domain brings to it. */
function ofOtherClass(c: Context, slot: number, level: number): string {
  const classId = castingClass(c, slot);
  const ofDomains = sortsSupDom(c, level, classId);
  const isOnList = (id: string) => {
    const spell = Pouvoirs.getById(Number(id));
    return spell !== undefined && levelForClass(spell, classId) === level;
  };
  return listOf(entriesOf(knownSpells(c, slot, level)).filter((id) => !isPouIn(ofDomains, id) || isOnList(id)));
}

/** One chosen spell costs a level less with metamagic. */
function ofLineage(c: Context, known: string): string {
  const spell = c.character?.magical_lineage_sort;
  return spell !== undefined && c.owns(MAGICAL_LINEAGE) && isPouIn(known, spell) ? `${spell},` : '';
}

/** The spells that can be prepared in slots of a level. */
export function availableSpells(c: Context, slot: ClassSlot, slotLevel: number, way: Way): Pouvoir[] {
  const { increase = 0, isCombined, isFromPool } = way;
  const level = slotLevel - increase;
  const other = isCombined && hasCombinedSpells(c, slotLevel) ? findAutreClaSortsComb(c.record, slot) : 0;
  const spells = other
    ? ofOtherClass(c, other, level - 1)
    : isFromPool
      ? outsideBook(c, slot, level)
      : knownSpells(c, slot, level);
  const cheaper = other ? knownSpells(c, other, level) : knownSpells(c, slot, level + 1);
  const all = spells + (increase > 0 ? ofLineage(c, cheaper) : '');
  return powersIn(all);
}
