/** The skills of a stat block: "Acrobatics +6 (+10 to jump), Climb -2 ; <b>Armor Check Penalty</b> -4". */

import { getTextLangue } from '../../app/language';
import { inOrder } from '../../platform/store';
import { Competences } from '../../store/skills';
import { type Language, languageSuffix } from '../../text/language';
import { enlevePlM } from '../../text/signs';
import type { Context } from '../context';
import { type SkillModifier, skillModifiers } from './breakdown';

const notes: Readonly<Record<number, string>> = { 1: 'to jump', 16: 'while riding your mount' };

function entryOf({ skill, total, special }: SkillModifier, language: Language): string {
  const note = special === undefined ? '' : ` (+${special} ${getTextLangue(notes[skill.id], language)})`;
  // A total of -2 first makes "Climb +-2"; enlevePlM is needed to bring that to "Climb -2".
  return enlevePlM(`${skill[`nom_${languageSuffix(language)}`]} +${total}${note}`);
}

export function genCompTxt(c: Context): string {
  const name = `nomCS_${languageSuffix(c.language)}` as const;
  const listed = [...skillModifiers(c).values()].filter((modifier) => modifier.isListed);
  // Sorts by the `nomCS_` name, while the entry shows the `nom_` one. The key is lifted out of
  // `skill` because inOrder is given a field name.
  const ordered = inOrder(
    listed.map((modifier) => ({ modifier, name: modifier.skill[name] })),
    ['name'],
  );
  const skills = ordered.map(({ modifier }) => entryOf(modifier, c.language)).join(', ');
  // The penalty is recorded without its sign: 4 is written as "-4", and an empty field counts as 0
  // and adds nothing.
  const penalty = Number(c.record.pen_armure) || 0;
  return penalty === 0 ? skills : `${skills} ; <b>${c.said('Armor Check Penalty')}</b> -${penalty}`;
}

/**
 * The lazy match stops at the first signed number, so "Acrobatics +6 (+10 to jump)" yields
 * "Acrobatics" and "+6".
 */
const modifier = /^(.*?) ([+-]\d+)/;
const specialty = /^(.*) \((.*)\)$/;

interface Specialty {
  id: number;
  family: string;
  name: string;
  modifier: string;
}

/**
 * The full name, such as "Knowledge (Arcana)", must be found in the language of the line;
 * otherwise the result is undefined and the entry stays as it was.
 */
function specialtyIn(entry: string, language: Language): Specialty | undefined {
  const [, skill = '', value = ''] = modifier.exec(entry) ?? [];
  const [, family, name] = specialty.exec(skill) ?? [];
  const id = family ? Competences.find(`nom_${languageSuffix(language)}`, skill)?.id : undefined;
  return id === undefined ? undefined : { id, family, name, modifier: value };
}

function joinedSpecialties(specialties: readonly Specialty[]): string[] {
  const names = new Map<string, string[]>();
  // Sorts a copy by id. The map keeps insertion order, so names follow their ids within a group,
  // and groups follow their lowest id. The list must be non-empty and of one family, since the
  // family name comes from its first element.
  for (const { modifier, name } of [...specialties].sort((a, b) => a.id - b.id)) {
    names.set(modifier, [...(names.get(modifier) ?? []), name]);
  }
  return [...names].map(([modifier, alike]) => `${specialties[0].family} (${alike.join(', ')}) ${modifier}`);
}

/** The line with specialties of one modifier together: "Knowledge (Arcana, History) +7, Knowledge (Local) +3". */
export function factCompTxt(line: string, language: Language): string {
  const [skills, ...penalty] = line.split(' ; ');
  const entries = skills.split(', ').map((entry) => ({ entry, specialty: specialtyIn(entry, language) }));
  const specialties = entries.map(({ specialty }) => specialty).filter((specialty) => specialty !== undefined);
  const shortened = entries.flatMap(({ entry, specialty }) => {
    if (!specialty) return entry;
    const ofFamily = specialties.filter(({ family }) => family === specialty.family);
    // The whole family is written where its first entry stood; its later entries return [], which
    // flatMap drops. The comparison is by identity, so both lists must hold the same objects.
    return ofFamily[0] === specialty ? joinedSpecialties(ofFamily) : [];
  });
  return [shortened.join(', '), ...penalty].join(' ; ');
}
