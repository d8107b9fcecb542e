import { levels } from '../../model/levels';
import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Perso } from '../../model/perso';
import { type ClassSlot, classSlots } from '../../model/tables/class-slots';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { enleveNum, entriesOf, isPouIn } from '../../text/id-lists';
import { creatureFields, isCreature } from '../creature-fields';

/**
 * Levels in classes and archetypes. They read the record's class slots and the catalogues, nothing else; a record
 * with a challenge rating is a creature, whose classes stand in texts such as "43_5/0_0/0_0/0_0/0_0".
 */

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
export function classLevels(record: Perso): readonly (readonly [id: number, level: number])[] {
  const creature = creatureFields(record);
  if (!creature) {
    return [
      ...classSlots.map((slot) => [record[`classe${slot}`], record[`classe${slot}_niv`]] as const),
      [0, 0],
      [0, 0],
    ];
  }
  const classes = pairsOf(creature.niveaux_de_classe || creature.niveaux_de_classe_base || '0_0/0_0/0_0/0_0/0_0');
  const equivalences = [creature.niv_eq_sorts_cla1, creature.niv_eq_sorts_cla2].flatMap((text) =>
    pairsOf(text || '0_0'),
  );
  return [...classes.slice(0, 5), ...equivalences];
}

/** The record's level in a class, 0 without it. Spellcasting equivalences do not count. */
export function findNivCla(record: Perso | undefined, classId: number): number {
  if (!record || classId === 0) return 0;
  if (!isCreature(record)) {
    for (const slot of classSlots) if (record[`classe${slot}`] === classId) return record[`classe${slot}_niv`];
    return 0;
  }
  return (
    classLevels(record)
      .slice(0, 5)
      .find(([id]) => id === classId)?.[1] ?? 0
  );
}

/** The caster level of the first spellcasting slot with that class, equivalences included. */
export function findNLSCla(record: Perso | undefined, classId: number): number {
  if (!record || classId === 0) return 0;
  const place = classLevels(record).findIndex(([id]) => id === classId);
  return place < 0 ? 0 : Number((record as unknown as Record<string, number>)[`classe${place + 1}_nls_nb`]) || 0;
}

/** The first class slot that holds the class, 0 when none does. */
export function getNumCla(record: Perso, classId: number): ClassSlot | 0 {
  return classSlots.find((slot) => record[`classe${slot}`] === classId) ?? 0;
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

/** The class of a creature's n-th pair of class and level. */
export function getClaMonstre(record: Perso, n: number): number {
  return classLevels(record)[n - 1]?.[0] ?? 0;
}

/** The last of a character's class slots that holds the class. */
export function slotOfClass(record: Perso, classId: number): ClassSlot | undefined {
  return classSlots.findLast((slot) => classId !== 0 && record[`classe${slot}`] === classId);
}

/** The two archetypes of a class slot, 0 for none. */
export function archetypesOfSlot(record: Perso, slot: ClassSlot): readonly [number, number] {
  const fields = record as unknown as Record<string, number>;
  return [fields[`arch${2 * slot - 1}`], fields[`arch${2 * slot}`]];
}

/** The level of the class slot that carries the archetype; creatures have none. */
export function findNivArch(record: Perso | undefined, archetypeId: number): number {
  if (!record || isCreature(record)) return 0;
  const slot = slotOfClass(record, Archetypes.getById(archetypeId)?.classe ?? 0);
  return slot && archetypesOfSlot(record, slot).includes(archetypeId) ? record[`classe${slot}_niv`] : 0;
}

function featuresOf(archetypeId: number, list: 'pou_niv' | 'pou_remp_niv'): string {
  const archetype = Archetypes.getById(archetypeId) as unknown as Record<string, string> | undefined;
  return archetype ? levels.map((level) => archetype[`${list}${level}`]).join('') : '';
}

/** The class level for one of its features: 0 when an archetype of the class replaces it and none gives it back. */
export function findNivClaAvecArch(record: Perso | undefined, classId: number, powerId: number): number {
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
  const classe = Classes.getById(classId) as unknown as Record<string, string> | undefined;
  let features = classe?.[`pou_niv${level}`] ?? '';
  for (const id of archetypes) {
    const archetype = Archetypes.getById(id) as unknown as Record<string, string> | undefined;
    if (!archetype) continue;
    features += archetype[`pou_niv${level}`] ?? '';
    for (const replaced of entriesOf(archetype[`pou_remp_niv${level}`])) features = enleveNum(replaced, features);
  }
  return features;
}

/** All class features of a character, with the class being taken counted one level higher. */
export function listPouClasses(
  record: Perso | undefined,
  levelUp: Pick<NouveauPerso, 'arch1' | 'arch2'> | undefined,
  newClass: number,
): string {
  let features = '';
  let found = false;
  for (const slot of record ? classSlots : []) {
    const character = record as Perso;
    const classId = character[`classe${slot}`];
    if (classId === 0) continue;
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
export function isOneClassPJ(record: Perso): boolean {
  return classLevels(record)
    .slice(0, 5)
    .some(([id]) => id !== 0 && [0, 1].includes(Classes.getById(id)?.typ_classe ?? -1));
}

const mysticTheurge = 39;

/** The slot of the class that the mystic theurge advances beside the given one; 0 when there is none. */
export function findAutreClaSortsComb(record: Perso, classSlot: ClassSlot): number {
  const theurge = slotOfClass(record, mysticTheurge);
  if (!theurge || theurge === 1) return 0;
  const first = record[`PrC_sort_${theurge}1`];
  const other = first === record[`classe${classSlot}`] ? record[`PrC_sort_${theurge}2`] : first;
  return slotOfClass(record, other) ?? 0;
}
