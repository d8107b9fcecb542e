import type { BonusField } from '../../model/pouvoir-baz';
import { type ClassSkill, isSkillFamily, type Skill, skills } from '../../model/tables/skills-list';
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

const namesFor = (skill: Skill) =>
  ({
    ranks: `${skill}_DM`,
    classSkill: `${classSkillOf(skill)}_cla`,
    competence: `${skill}_apt` as BonusField,
    morale: `${skill}_mor` as BonusField,
    racial: `${skill}_rac` as BonusField,
    trait: `${skill}_tra` as BonusField,
  }) as const;

/** The fields of each skill. A sheet reads them all, so their names are put together once. */
export const skillFields = Object.fromEntries(skills.map((skill) => [skill, namesFor(skill)])) as Readonly<
  Record<Skill, ReturnType<typeof namesFor>>
>;

type Family = 'artisanat' | 'connaissances' | 'profession' | 'representation';

/** Whether a skill is one of the crafts, of the fields of knowledge and so on. */
export function isOf(skill: Skill, ...families: readonly Family[]): boolean {
  return families.some((family) => skill.startsWith(family));
}
