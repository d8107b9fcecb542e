/** A character's classes with their levels, in full for the sheet and in short for the list of characters. */

import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import type { Perso } from '../../model/perso';
import { type ClassSlot, classSlots } from '../../model/tables/class-slots';
import { Archetypes } from '../../store/archetypes';
import { Classes } from '../../store/classes';
import { Domaines } from '../../store/domains';
import { Dieux } from '../../store/origins';
import { safeText, withoutAccents } from '../../text/entities';
import { type Language, languageSuffix } from '../../text/language';
import { tradOf } from '../../text/vocabulary';
import { archetypesOfSlot } from '../levels/class-levels';
import { namesNoDeity } from './known-names';

const unknown = 'unknown';

function filledSlots(record: Perso): ClassSlot[] {
  return classSlots.filter((slot) => record[`classe${slot}`]);
}

/** " (Archer, Brawler)", '' without archetypes. */
export function formatArch(archetype1: number, archetype2: number, field: 'nom_FR' | 'nom_EN'): string {
  const names = [archetype1, archetype2].map((id) => Archetypes.getById(id)?.[field]).filter(Boolean);
  return names.length > 0 ? ` (${names.join(', ')})` : '';
}

const servants: readonly number[] = [classIds.paladin, classIds.cleric, classIds.inquisitor];

/** What a member of a class is called: wizards have names for their schools. */
export function className(id: number, school: number, language: Language): string {
  const name =
    id === classIds.wizard
      ? Domaines.getById(school || domainIds.universalistSchool)?.[`caster_${languageSuffix(language)}`]
      : Classes.getById(id)?.[`nom_${languageSuffix(language)}`];
  return name ?? unknown;
}

/** " of Abadar" for the classes that serve a deity. */
export function servedDeity(classId: number, deity: string, language: Language): string {
  return servants.includes(classId) && deity !== '' && !namesNoDeity(deity)
    ? ` ${tradOf(withoutAccents(deity), language)}${deity}`
    : '';
}

/** "Druid 5 / Paladin of Abadar 3"; a wizard is named after the school. */
export function fullClassLine(record: Perso): string {
  const { ecole, langue } = record;
  const deity = safeText(record.dieu_sup) || (Dieux.getById(record.dieu)?.[`nom_${languageSuffix(langue)}`] ?? '');
  return filledSlots(record)
    .map((slot) => {
      const id = record[`classe${slot}`];
      const archetypes = formatArch(...archetypesOfSlot(record, slot), `nom_${languageSuffix(langue)}`);
      const served = servedDeity(id, deity, langue);
      return `${className(id, ecole, langue)}${archetypes}${served} ${record[`classe${slot}_niv`]}`;
    })
    .join(' / ');
}

/** "Barbarian 3 / Druid 2" */
export function shortClassLine(record: Perso): string {
  return filledSlots(record)
    .map((slot) => {
      const name = Classes.getById(record[`classe${slot}`])?.[`nom_${languageSuffix(record.langue)}`];
      return `${name ?? unknown} ${record[`classe${slot}_niv`]}`;
    })
    .join(' / ');
}
