/** What classes cast from, and which class casts in a slot. */

import type { Being } from '../../model/being';
import { classIds } from '../../model/ids/classes';
import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import type { Ability } from '../../model/tables/abilities';
import type { Rows } from '../../platform/store';
import { Classes } from '../../store/classes';
import { Sorts } from '../../store/power-lists';
import { listOf } from '../../text/id-lists';
import type { Context } from '../context';
import { findNivArch, getClaMonstre } from '../levels/class-levels';
import { archetypesWithoutSpells } from '../levels/compatible-archetypes';
import { getSortsClaNumLibre } from '../levels/level-in';

type SpellList = 'Ens' | 'Pre' | 'Bar' | 'Sor' | 'Dru' | 'Pal' | 'Rod' | 'Alc' | 'Mag' | 'Inq' | 'Con' | 'Ade' | 'Ant';

/** `spellLists('Ens Pre')`: spell lists by their keys. */
export function spellLists(keys: string): readonly SpellList[] {
  return keys.split(' ') as SpellList[];
}

/** Classes that cast from the list of another one. */
const sharedLists: Readonly<Record<string, string>> = {
  Magicien: 'Ens',
  'Assassin des Mantes Rouges': 'Ens',
  Oracle: 'Pre',
};

/** The key of a class's spell list, under which spells have their levels, from its French name. */
export function getDimLS(className: string): string {
  return sharedLists[className] ?? className.slice(0, 3);
}

const listOfClass = (classId: number) => getDimLS(Classes.getById(classId)?.nomCS_FR ?? '') as SpellList;

/** Oracles cast from the clerics' list, and a few spells of their own, at these levels. */
const ownOfOracles: Readonly<Record<number, number>> = {
  5685: 2, // Oracle's Burden
  5778: 8, // Divine Vessel
  8050: 4, // Oracle's Vessel
  8543: 3, // Borrow Fortune
};

/** The spell's level for a class; undefined when it is not on the class's list. */
export function levelForClass(spell: Pouvoir, classId: number): number | undefined {
  const own = ownOfOracles[spell.id];
  if (own === undefined) return spell[listOfClass(classId)];
  return classId === classIds.oracle ? own : undefined;
}

/** The spells of each class and level that was asked for. A view follows its store. */
const spellsOfLevel = new Map<string, Rows<Pouvoir>>();

/** Every spell of a level on a class's list. */
export function grimoireTousSorts(classId: number, level: number): string {
  const key = `${classId} ${level}`;
  const spells = spellsOfLevel.get(key) ?? Sorts.view({ where: (spell) => levelForClass(spell, classId) === level });
  spellsOfLevel.set(key, spells);
  return listOf(spells.records.map((spell) => spell.id));
}

/** Whether the creature casts a paladin's spells as the Shield of the Sun allows it. */
export function hasShieldOfTheSun(c: Context, classId: number): boolean {
  return classId === classIds.paladin && c.has(powerIds.shieldOfTheSun);
}

/** The class whose spells a slot holds; five slots for a character, seven for a creature. */
export function castingClass(c: Context, slot: number): number {
  const isBorrowed = c.has(powerIds.shieldOfTheSun) && getSortsClaNumLibre(c.record) === slot;
  return isBorrowed ? classIds.paladin : getClaMonstre(c.record, slot);
}

/** Whether an archetype takes the class's spells away. */
export function getSortsAnnul(record: Being, classId: number): boolean {
  return archetypesWithoutSpells[classId]?.some((archetype) => findNivArch(record, archetype) > 0) ?? false;
}

/** Whether the class gives the record a spell list. */
export function castsSpells(record: Being, classId: number): boolean {
  return Classes.getById(classId)?.liste_de_sorts === true && !getSortsAnnul(record, classId);
}

/** The current modifier of the ability that a class casts with; of Intelligence without a class. */
export function castingModifier(c: Context, classId: number): number {
  return c.modifier((Classes.getById(classId)?.car_sorts ?? 'intelligence') as Ability);
}

const FIENDISH_SORCERY = 6796;
const ABYSSAL_BLOODLINE = 66;
const INFERNAL_BLOODLINE = 88;
/** Abyssal and Infernal. */
const fiendishBloodlines: readonly number[] = [ABYSSAL_BLOODLINE, INFERNAL_BLOODLINE];

/** What the casting ability of a sorcerer of fiendish blood counts more. */
export function fiendishSorcery(c: Context, classId: number): number {
  const isOfBlood = classId === classIds.sorcerer && fiendishBloodlines.includes(c.record.lignage);
  return isOfBlood && c.owns(FIENDISH_SORCERY) ? 2 : 0;
}

/** The modifier that makes a class's spells hard to resist and to disturb. */
export function savingModifier(c: Context, classId: number): number {
  const modifier = castingModifier(c, classId) + fiendishSorcery(c, classId) / 2;
  return hasShieldOfTheSun(c, classId) ? Math.max(5, modifier) : modifier;
}
