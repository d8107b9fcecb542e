import { type ClassSkill, isSkillFamily, type Skill } from '../../model/tables/skills-list';
import { Competences } from '../../store/skills';

const dropped = /[()']/g;
const joined = /[ -]/g;

/** The name that a skill's record fields begin with: "Artisanat (alchimie)" is `artisanat_alchimie`. */
export function transCompIdToCode(skillId: number): string {
  const name = Competences.getById(skillId)?.nomCS_FR ?? '';
  return name.replace(dropped, '').replace(joined, '_').toLowerCase();
}

/** The same for class skills, where a family counts as a whole: `artisanat`. */
export function classSkillOf(skill: Skill): ClassSkill {
  const family = skill.split('_', 1)[0] as ClassSkill;
  return isSkillFamily(family) ? family : (skill as ClassSkill);
}

type Family = 'artisanat' | 'connaissances' | 'profession' | 'representation';

/** Whether a skill is one of the crafts, of the fields of knowledge and so on. */
export function isOf(skill: Skill, ...families: readonly Family[]): boolean {
  return families.some((family) => skill.startsWith(`${family}_`));
}
