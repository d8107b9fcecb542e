import { type Skill, skillIds, skills } from '../../model/tables/skills-list';
import { skillRows } from '../skills';

/** A skill as a power names it that is taken once for each skill. */
export interface SkillChoice {
  readonly skill: Skill;
  readonly id: number;
  readonly nom_EN: string;
  readonly nom_FR: string;
}

const rows = new Map(skillRows.map((row) => [row.id, row]));

/** In the order in which the ids of such powers follow each other. Soothsayers came later and have none. */
export const skillChoices: readonly SkillChoice[] = skills
  .filter((skill) => skill !== 'profession_devin')
  .map((skill) => {
    const { id, nom_EN, nom_FR = nom_EN } = rows.get(skillIds[skill]) ?? { id: skillIds[skill], nom_EN: skill };
    return { skill, id, nom_EN, nom_FR };
  });

export const craftChoices = skillChoices.filter(({ skill }) => skill.startsWith('artisanat_'));
export const professionChoices = skillChoices.filter(({ skill }) => skill.startsWith('profession_'));
