import { classSkills, type Skill, skillFamilies } from '../../../model/tables/skills-list';
import { gives } from '../effects';

type TrainedSkill = Exclude<Skill, 'vol'>;

const ids: Record<Skill, number> = { ...classSkills, ...skillFamilies.artisanat, ...skillFamilies.profession };

/** A trait bonus to skills, the first of which becomes a class skill. */
export function trained(bonus: number, classSkill: TrainedSkill, ...others: TrainedSkill[]) {
  const bonuses = [classSkill, ...others].map((skill) => [`${skill}_tra`, bonus]);
  return gives({ ...Object.fromEntries(bonuses), comp_de_classe: `${ids[classSkill]},` });
}
