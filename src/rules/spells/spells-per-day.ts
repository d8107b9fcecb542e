/** How many spells a caster has each day, and how many it knows. */

import { ownCantrips, spellsKnown, spellsPerDay } from '../../data/spells-per-day';
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import { spellsLevelAt } from '../../model/numbered-fields';
import { Classes } from '../../store/classes';
import { type Context, modCar } from '../context';
import { getNumCla } from '../levels/class-levels';
import { total } from '../tables/stacking';
import { advancedClasses } from './caster-levels';
import { castingClass, fiendishSorcery, getSortsAnnul, hasShieldOfTheSun } from './class-spells';
import { ownSchool } from './schools';

export const UNLIMITED = '&infin;';
const NONE = '-';

/** What a progression says for a class level, which counts up to 20; undefined where it gives nothing. */
function entryOf(table: typeof spellsPerDay, progression: string, classLevel: number, spellLevel: number) {
  return atLevel(table[progression], classLevel)?.[spellLevel];
}

function atLevel<T>(steps: ArrayLike<T> | undefined, classLevel: number): T | undefined {
  return steps?.[Math.min(classLevel, 20) - 1];
}

const isNumber = (entry: string | undefined): entry is string => entry !== undefined && entry !== NONE;

/** The highest spell level that a progression has spells of at a class level, -1 for none. */
export function maxNivSorts(classLevel: number, progression: string): number {
  const levels = [9, 8, 7, 6, 5, 4, 3, 2, 1, 0];
  return levels.find((level) => isNumber(entryOf(spellsPerDay, progression, classLevel, level))) ?? -1;
}

// Spells known

/** How many spells of a level a spontaneous caster knows. */
export function nbSortsConnus(classLevel: number, spellLevel: number, progression: string, classId: number): number {
  if (spellLevel === 0 && classId === classIds.redMantisAssassin) return 0;
  return Number(entryOf(spellsKnown, progression, classLevel, spellLevel) ?? 0);
}

/** How many of them come with this class level. */
export function nbSortsConnusLeveling(
  classLevel: number,
  spellLevel: number,
  progression: string,
  classId: number,
): number {
  const [now, before] = [classLevel, classLevel - 1].map((level) =>
    nbSortsConnus(level, spellLevel, progression, classId),
  );
  return now - before;
}

// Spells per day

/** Classes of which some have a slot for domain spells, and the power that gives it. */
const domainSlots: Readonly<Record<number, number | undefined>> = {
  [classIds.druid]: powerIds.natureBondWithDomain,
  [classIds.paladin]: 6618, // Domain
};

export function hasDomainSlot(c: Context, classId: number): boolean {
  return classId === classIds.cleric || c.owns(domainSlots[classId] ?? 0);
}

/** The slots for domain spells and for those of a wizard's school. */
function slotsOfChoice(c: Context, classId: number): number {
  return (hasDomainSlot(c, classId) ? 1 : 0) + (classId === classIds.wizard && ownSchool(c.record) ? 1 : 0);
}

const AMULET_OF_SPELL_CUNNING = 7105;

/** What the amulet adds, by the player's choice: spells of level 1, of levels 1 and 2, or of level 3. */
const spellCunning: Readonly<Record<number, Readonly<Record<number, number>>>> = {
  1: { 1: 3 },
  2: { 1: 1, 2: 1 },
  3: { 3: 1 },
};

function fromAmulet(c: Context, classId: number, spellLevel: number): number {
  const works = classId === classIds.wizard && c.owns(powerIds.arcaneBondWithObject) && c.has(AMULET_OF_SPELL_CUNNING);
  return works ? (spellCunning[Number(c.variable(AMULET_OF_SPELL_CUNNING))]?.[spellLevel] ?? 0) : 0;
}

/** The secrets of a loremaster add spells to the class that it advances. */
function fromSecrets(c: Context, classId: number, spellLevel: number): number {
  const slot = getNumCla(c.record, classIds.loremaster);
  if (slot === 0 || advancedClasses(c.record, slot)[0] !== classId) return 0;
  return spellLevel === 1 || spellLevel === 2 ? total(c.active, `sorts_${spellLevel}`) : 0;
}

/** Rings of Wizardry I to IV double the arcane spells of one level. */
const ringsOfWizardry: Readonly<Record<number, number>> = { 1: 1678, 2: 1679, 3: 1680, 4: 1681 };

/** The spells per day of a class slot and spell level: a number, "-" for none or a sign for no limit. */
export function calcNbSortsCla(c: Context, slot: number, spellLevel: number): string {
  const { record } = c;
  const classId = castingClass(c, slot);
  const classe = Classes.getById(classId);
  if (!classe || getSortsAnnul(record, classId)) return NONE;

  const shielded = hasShieldOfTheSun(c, classId);
  const scores: Readonly<Record<string, unknown>> = record;
  const score = (Number(scores[`${classe.car_sorts}_perm`]) || 0) + fiendishSorcery(c, classId);
  if (Math.max(score, shielded ? 20 : 0) < 10 + spellLevel) return NONE;

  const classLevel = spellsLevelAt(record, slot);
  const ofProgression = entryOf(spellsPerDay, classe.type_nb_sorts_jour, classLevel, spellLevel);
  const own = spellLevel === 0 ? (atLevel(ownCantrips[classId], classLevel) ?? ofProgression) : ofProgression;
  if (own === '∞') return UNLIMITED;
  const byShield = shielded && spellLevel >= 1 && spellLevel <= 4 ? Math.max(4, 7 - spellLevel) : 0;
  if (!isNumber(own)) return byShield > 0 ? String(byShield) : NONE;

  let spells = Number(own) + byShield;
  if (spellLevel === 0) return String(spells);
  if (classe.typeLS === 'profane' && c.has(ringsOfWizardry[spellLevel])) spells *= 2;
  spells += slotsOfChoice(c, classId) + fromAmulet(c, classId, spellLevel);
  spells += fromSecrets(c, classId, spellLevel);
  return String(spells + Math.max(0, Math.floor((modCar(score) + 4 - spellLevel) / 4)));
}
