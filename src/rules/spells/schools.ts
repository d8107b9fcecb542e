/** A wizard's own school, and those whose spells take two slots. */

import { elementalistSpells } from '../../data/domains/elementalist-spells';
import type { Being } from '../../model/being';
import type { Domaine } from '../../model/domaine';
import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { Domaines } from '../../store/domains';
import { Pouvoirs } from '../../store/powers';
import { type Language, languageSuffix } from '../../text/language';
import { type PreparedSpells, readPrepared } from '../../text/prepared-spells';
import { compteSortsNiv } from '../../text/spell-lists';

/** A school that makes its wizards specialists; undefined for that of the universalists, and those that belong to it. */
export function specialistSchool(id: number): Domaine | undefined {
  const school = Domaines.getById(id);
  const isUniversal = [id, Number(school?.ecole_liee)].includes(domainIds.universalistSchool);
  return isUniversal ? undefined : school;
}

/** The school of a specialist; undefined for all other wizards. */
export function ownSchool({ ecole }: Being): Domaine | undefined {
  return specialistSchool(ecole);
}

/** Schools are known by the first letters of their French names, elements by their whole names and their lists. */
function belongsTo(spell: Pouvoir, { id, nomCS_FR }: Domaine, isElement: boolean): boolean {
  if (!isElement) return spell.ecole === nomCS_FR.slice(0, 3);
  const hasDescriptor = spell[`reg_${nomCS_FR.toLowerCase()}` as keyof Pouvoir] === true;
  return hasDescriptor || elementalistSpells[id]?.includes(spell.id) === true;
}

export function isOfOwnSchool(record: Being, spell: Pouvoir): boolean {
  const school = ownSchool(record);
  if (!school) return false;
  const { ecole: kind, ecole_liee } = school;
  const counted = kind === 'champs' ? Domaines.getById(Number.parseInt(ecole_liee, 10)) : school;
  return counted !== undefined && belongsTo(spell, counted, kind === 'element');
}

/** What two elements share is no hindrance to either. */
function isOpposed(record: Being, spell: Pouvoir): boolean {
  const school = ownSchool(record);
  if (!school || isOfOwnSchool(record, spell)) return false;
  const isElement = school.ecole === 'element';
  const opposed = [record.ecole_opp1, ...(isElement ? [] : [record.ecole_opp2])].map((id) => Domaines.getById(id));
  return opposed.some((other) => other !== undefined && belongsTo(spell, other, isElement));
}

export function opposedSchools(
  { ecole_opp1, ecole_opp2 }: Pick<Perso, 'ecole_opp1' | 'ecole_opp2'>,
  language: Language,
): string {
  const names = [ecole_opp1, ecole_opp2].map((school) => Domaines.getById(school)?.[`nom_${languageSuffix(language)}`]);
  return names.filter(Boolean).join(', ');
}

/** The slots that one preparation of a spell takes. */
export function slotsFor(record: Being, classId: number, spell: Pouvoir | undefined): 1 | 2 {
  return classId === classIds.wizard && spell && isOpposed(record, spell) ? 2 : 1;
}

/** The slots that all preparations of a level take. */
export function compteSortsNivAvecEcole(record: Being, classId: number, list: string, level: number): number {
  if (classId !== classIds.wizard) return compteSortsNiv(list, level);
  const entries: PreparedSpells[number] = readPrepared(list)[level] ?? [];
  return entries.reduce(
    (sum, { spell, prepared }) => sum + prepared * slotsFor(record, classId, Pouvoirs.getById(spell)),
    0,
  );
}
