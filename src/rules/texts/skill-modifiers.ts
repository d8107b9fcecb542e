/**
 * Modifiers in a line of skills, "Acrobatics +5 (+9 to jump), Climb +3". While a line is written, each skill is
 * followed by ", ".
 */

import { inOrder } from '../../platform/store';
import { Competences } from '../../store/skills';
import { type Language, languageSuffix } from '../../text/language';
import { signed } from '../../text/signs';
import type { Named } from './names';

const MODIFIER = /^[^ ,]*/;
const NOTE = /^ \(([+-]\d+) /;

/** Where the modifier of a skill stands; -1 when the line lacks the skill. */
function placeOfModifier(line: string, name: string): number {
  const place = `, ${line}`.indexOf(`, ${name} `);
  return place < 0 ? -1 : place + name.length + 1;
}

/** The modifier with its sign; 0 for a skill that the line lacks. */
export function getModComp(line: string, skillId: number, language: Language): string | 0 {
  const place = placeOfModifier(line, nameOf(skillId, language));
  return place < 0 ? 0 : (MODIFIER.exec(line.slice(place))?.[0] ?? 0);
}

/** The line with the modifier of a skill set. A note after it, such as that for jumps, changes by as much. */
export function rempModComp(line: string, skillId: number, modifier: number, language: Language): string {
  const name = nameOf(skillId, language);
  const place = placeOfModifier(line, name);
  if (place < 0) return inserted(line, skillId, `${name} ${signed(modifier)}, `, language);
  const [old] = MODIFIER.exec(line.slice(place)) ?? [''];
  const change = modifier - Number(old);
  const rest = line.slice(place + old.length).replace(NOTE, (_, value) => ` (${signed(Number(value) + change)} `);
  return line.slice(0, place) + signed(modifier) + rest;
}

function inserted(line: string, skillId: number, entry: string, language: Language): string {
  const skills = inOrder<Named>(Competences.records, [`nomCS_${languageSuffix(language)}` as const]);
  const later = skills.slice(skills.findIndex((skill) => skill.id === skillId) + 1);
  for (const skill of later) {
    const name = nameOf(skill.id, language);
    const place = placeOfModifier(line, name) - name.length - 1;
    if (place >= 0) return line.slice(0, place) + entry + line.slice(place);
  }
  return line + entry;
}

function nameOf(skillId: number, language: Language): string {
  return Competences.getById(skillId)?.[`nom_${languageSuffix(language)}`] ?? '';
}
