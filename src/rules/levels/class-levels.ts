/**
 * Levels in classes and archetypes. They read the record's class slots and the catalogues, nothing else; the
 * classes of a creature stand in texts such as "43_5/0_0/0_0/0_0/0_0".
 */

import { asCharacter, type Being, isCreature } from '../../model/being';
import { classIds, classKinds } from '../../model/ids/classes';
import { levels } from '../../model/levels';
import type { NouveauPerso } from '../../model/nouveau-perso';
import { featuresGainedAt, featuresReplacedAt, spellsLevelAt, type WithFields } from '../../model/numbered-fields';
import type { Perso } from '../../model/perso';
import { type ClassSlot, classSlots } from '../../model/tables/class-slots';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { enleveNum, entriesOf, isPouIn } from '../../text/id-lists';

/** The names of each slot's fields, put together once: thousands of rules ask for a level. */
const slots = classSlots.map((slot) => ({ slot, classe: `classe${slot}`, level: `classe${slot}_niv` }) as const);

const creatureClasses = new Map<string, readonly (readonly [id: number, level: number])[]>();

function pairsOf(text: string): readonly (readonly [id: number, level: number])[] {
  let pairs = creatureClasses.get(text);
  if (!pairs) {
    pairs = text.split('/').map((pair) => {
      const [id, level] = pair.split('_').map(Number);
      return [id || 0, level || 0] as const;
    });
    creatureClasses.set(text, pairs);
  }
  return pairs;
}

/** Class ids with levels: five class slots, then two spellcasting equivalences (creatures only). */
export function classLevels(record: Being): readonly (readonly [id: number, level: number])[] {
  if (!isCreature(record)) {
    return [...slots.map(({ classe, level }) => [record[classe], record[level]] as const), [0, 0], [0, 0]];
  }
  const classes = pairsOf(record.niveaux_de_classe || record.niveaux_de_classe_base || '0_0/0_0/0_0/0_0/0_0');
  const equivalences = [record.niv_eq_sorts_cla1, record.niv_eq_sorts_cla2].flatMap((text) => pairsOf(text || '0_0'));
  return [...classes.slice(0, 5), ...equivalences];
}

/** The record's level in a class, 0 without it. Spellcasting equivalences do not count. */
export function findNivCla(record: Being | undefined, classId: number): number {
  if (!record || classId === 0) return 0;
  if (!isCreature(record)) {
    for (const { classe, level } of slots) if (record[classe] === classId) return record[level];
    return 0;
  }
  return (
    classLevels(record)
      .slice(0, 5)
      .find(([id]) => id === classId)?.[1] ?? 0
  );
}

/** The caster level of the first spellcasting slot with that class, equivalences included. */
export function findNLSCla(record: Being | undefined, classId: number): number {
  if (!record || classId === 0) return 0;
  const place = classLevels(record).findIndex(([id]) => id === classId);
  return place < 0 ? 0 : spellsLevelAt(record, place + 1);
}

/** The first class slot that holds the class, 0 when none does. */
export function getNumCla(record: Being, classId: number): ClassSlot | 0 {
  const character = asCharacter(record);
  return slots.find(({ classe }) => character?.[classe] === classId)?.slot ?? 0;
}

/** The slot of the n-th class that prepares spells from a list; with fewer such classes the last slot. */
export function getNumClaLS(record: Perso, n: number): ClassSlot | 0 {
  if (n <= 0) return 0;
  const preparing = classSlots.filter((slot) => {
    const classe = Classes.getById(record[`classe${slot}`]);
    return classe?.liste_de_sorts && !classe.LS_spontane;
  });
  return preparing[n - 1] ?? 5;
}

/** The class in the n-th slot of a creature or a character, 0 for none. */
export function getClaMonstre(record: Being, n: number): number {
  return classLevels(record)[n - 1]?.[0] ?? 0;
}

/** The last of a character's class slots that holds the class. */
export function slotOfClass(record: Being, classId: number): ClassSlot | undefined {
  const character = asCharacter(record);
  return slots.findLast(({ classe }) => classId !== 0 && character?.[classe] === classId)?.slot;
}

/** The two archetypes of a class slot, 0 for none; creatures have none. */
export function archetypesOfSlot(record: Being, slot: ClassSlot): readonly [number, number] {
  const fields: WithFields<`arch${number}`, number> = asCharacter(record) ?? {};
  return [fields[`arch${2 * slot - 1}`] ?? 0, fields[`arch${2 * slot}`] ?? 0];
}

/** The level of the class slot that carries the archetype; creatures have none. */
export function findNivArch(record: Being | undefined, archetypeId: number): number {
  if (!record || isCreature(record)) return 0;
  const slot = slotOfClass(record, Archetypes.getById(archetypeId)?.classe ?? 0);
  return slot && archetypesOfSlot(record, slot).includes(archetypeId) ? record[`classe${slot}_niv`] : 0;
}

function featuresOf(archetypeId: number, list: 'pou_niv' | 'pou_remp_niv'): string {
  const archetype = Archetypes.getById(archetypeId);
  return archetype ? levels.map((level) => archetype[`${list}${level}`]).join('') : '';
}

/** The class level for one of its features: 0 when an archetype of the class replaces it and none gives it back. */
export function findNivClaAvecArch(record: Being | undefined, classId: number, powerId: number): number {
  if (!record) return 0;
  if (isCreature(record)) return findNivCla(record, classId);
  const slot = slotOfClass(record, classId);
  if (!slot) return 0;
  const archetypes = archetypesOfSlot(record, slot).filter((id) => id !== 0);
  const replaced = archetypes.some((id) => isPouIn(featuresOf(id, 'pou_remp_niv'), powerId));
  const granted = archetypes.some((id) => isPouIn(featuresOf(id, 'pou_niv'), powerId));
  return replaced && !granted ? 0 : record[`classe${slot}_niv`];
}

/** What a class gives at one level once its archetypes have added and replaced features. */
function featuresAtLevel(classId: number, level: number, archetypes: readonly number[]): string {
  let features = featuresGainedAt(Classes.getById(classId), level);
  for (const id of archetypes) {
    const archetype = Archetypes.getById(id);
    features += featuresGainedAt(archetype, level);
    for (const replaced of entriesOf(featuresReplacedAt(archetype, level))) features = enleveNum(replaced, features);
  }
  return features;
}

/** All class features of a character, with the class being taken counted one level higher. */
export function listPouClasses(
  character: Perso | undefined,
  levelUp: Pick<NouveauPerso, 'arch1' | 'arch2'> | undefined,
  newClass: number,
): string {
  let features = '';
  let found = false;
  for (const slot of classSlots) {
    const classId = character?.[`classe${slot}`];
    if (!classId) continue;
    if (classId === newClass) found = true;
    const reached = character[`classe${slot}_niv`] + (classId === newClass ? 1 : 0);
    for (let level = 1; level <= reached; level++) {
      features += featuresAtLevel(classId, level, archetypesOfSlot(character, slot));
    }
  }
  if (!found && levelUp) features += featuresAtLevel(newClass, 1, [levelUp.arch1, levelUp.arch2]);
  return features;
}

/** Whether the record has a level in a core or base class. */
export function isOneClassPJ(record: Being): boolean {
  return classLevels(record)
    .slice(0, 5)
    .some(([id]) => id !== 0 && (Classes.getById(id)?.typ_classe ?? classKinds.prestige) <= classKinds.base);
}

/** The slot of the class that the mystic theurge advances beside the given one; 0 when there is none. */
export function findAutreClaSortsComb(record: Being, classSlot: ClassSlot): number {
  if (isCreature(record)) return 0;
  const theurge = slotOfClass(record, classIds.mysticTheurge);
  if (!theurge || theurge === 1) return 0;
  const first = record[`PrC_sort_${theurge}1`];
  const other = first === record[`classe${classSlot}`] ? record[`PrC_sort_${theurge}2`] : first;
  return slotOfClass(record, other) ?? 0;
}
