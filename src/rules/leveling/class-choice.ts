import type { Classe } from '../../model/classe';
import { NouveauPerso } from '../../model/nouveau-perso';
import type { Perso } from '../../model/perso';
import { classSlots } from '../../model/tables/class-slots';
import { inOrder } from '../../platform/store';
import { Classes } from '../../store/classes';
import { languageSuffix } from '../../text/language';
import { findNivCla } from '../levels/class-levels';
import { meets } from '../prerequisites';
import { featuresOfLevel } from './class-features';
import { NewLevel } from './new-level';

/** Kinds of classes as the selects of the wizards have them; the base classes come with the core ones. */
const kinds: Readonly<Record<number, readonly number[]>> = { 0: [0], 1: [0, 1], 2: [2], 3: [3] };

/** The classes of a kind that the character has not got; `checked` keeps those whose requirements are met. */
export function offeredClasses({ character, record, language }: NewLevel, kind: number, checked: boolean): Classe[] {
  const offered = Classes.where(
    ({ id, typ_classe }) => (kinds[kind]?.includes(typ_classe) ?? true) && findNivCla(character, id) === 0,
  );
  // A class that was chosen before the player came back counts for none.
  const who = new NewLevel(Object.assign(NouveauPerso.copy(record), { classe: 0 }), character).applicant();
  const open = checked ? offered.filter((classe) => meets(who, classe.conditions)) : offered;
  return inOrder(open, [`nomCS_${languageSuffix(language)}`]);
}

/** Where a new class will stand; undefined when the character has as many as it can have. */
export function freeSlot(character: Perso): number | undefined {
  return classSlots.slice(1).find((slot) => !character[`classe${slot}`]);
}

/** What keeps the level from being taken in the class chosen, in English. */
export function refusalOf({ character, classe, classLevel }: NewLevel): string | undefined {
  if (!classe) return 'No class selected';
  if (classLevel > classe.niv_max) return 'Maximum level already achieved for this class';
  const isNew = classLevel === 1;
  return character && isNew && !freeSlot(character) ? 'Your character cannot have more than five classes' : undefined;
}

/** Writes the features that the class gives. Those to choose from stand in them until the player has chosen. */
export function takeFeatures(level: NewLevel): void {
  const features = featuresOfLevel(level);
  Object.assign(level.record, { pouvoirs_de_classe: features, pouvoirs_de_classe_fin: features });
}
