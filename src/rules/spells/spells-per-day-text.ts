/** What stands after the name of a class that casts spells: " (4/3+1 ; CL 5th ; Concentration +8 ; SR test +5)". */

import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { casterLevelAt, spellsPerDayAt } from '../../model/numbered-fields';
import { Classes } from '../../store/classes';
import { enlevePlM } from '../../text/signs';
import { spellLevels } from '../../text/spell-levels';
import type { Context } from '../context';
import { optionBonus } from '../levels/favoured-class';
import { total } from '../tables/stacking';
import { castingClass, castsSpells, hasShieldOfTheSun, savingModifier } from './class-spells';
import { calcEchecSort } from './spell-failure';
import { hasDomainSlot, UNLIMITED } from './spells-per-day';

const DWARF_PALADIN = 4416;

/**
 * Inquisitors get their bonus without a check for a power; paladins must own the one above, and
 * other classes get 0.
 */
function favouredConcentration(c: Context, classId: number): number {
  if (classId === classIds.inquisitor) return optionBonus(c.record, classId, raceIds.gnome);
  return classId === classIds.paladin && c.owns(DWARF_PALADIN) ? optionBonus(c.record, classId, raceIds.dwarf) : 0;
}

/**
 * The caster level comes in with the minimum from the Shield of the Sun already applied. Any class
 * whose type is not 'profane' takes the divine bonuses.
 */
function concentration(c: Context, classId: number, casterLevel: number): number {
  const isArcane = Classes.getById(classId)?.typeLS === 'profane';
  return (
    casterLevel +
    savingModifier(c, classId) +
    total(c.active, 'concentration') +
    total(c.active, isArcane ? 'concentration_profane' : 'concentration_divine') +
    favouredConcentration(c, classId)
  );
}

export function genNbSortsTxt(c: Context, slot: number): string {
  const classId = castingClass(c, slot);
  if (!castsSpells(c.record, classId) || c.owns(powerIds.skeleton) || c.owns(powerIds.zombie)) return '';

  // The place in this list serves as the spell level below, so it has to start at level 0 and skip
  // none.
  const perDay = spellLevels.map((level) => spellsPerDayAt(c.record, slot, level));
  const casterLevel = Math.max(casterLevelAt(c.record, slot), hasShieldOfTheSun(c, classId) ? 17 : 0);
  // "-" turns into NaN, which is never above 0. The sign for no limit would fail in the same way,
  // so it is compared first.
  const hasSpells = perDay.some((spells) => spells === UNLIMITED || Number(spells) > 0);
  if (casterLevel <= 0 || !hasSpells) return '';

  const ofDomain = slot <= 5 ? '+1' : '';
  // Level 0 stays even as "-", while higher levels with "-" drop out: "-", "4", "3", "-" gives
  // "-/4/3". With a domain slot, one spell is split off the count, so "4" reads "3+1" in slots 1
  // to 5.
  const slots = perDay.flatMap((spells, level) => {
    if (level === 0) return spells;
    if (spells === '-') return [];
    return hasDomainSlot(c, classId) ? `${Math.max(0, Number(spells) - 1)}${ofDomain}` : spells;
  });
  const parts = [slots.join('/'), c.casterLevel(casterLevel)];
  const brewsExtracts = classId === classIds.alchemist;
  if (!brewsExtracts) parts.push(`Concentration +${concentration(c, classId, casterLevel)}`);
  parts.push(`${c.said('SR test')} +${casterLevel + total(c.active, 'NLS_RM')}`);
  const failure = brewsExtracts ? 0 : calcEchecSort(c, classId);
  if (failure !== 0) parts.push(`${c.said('Spell failure')} ${failure}%`);
  // The plus signs above are fixed, so a negative total reaches this call as "+-1".
  return enlevePlM(` (${parts.join(' ; ')})`);
}
