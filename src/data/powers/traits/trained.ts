import { type Skill, skillIds } from '../../../model/tables/skills-list';
import { gives } from '../effects';

type TrainedSkill = Exclude<Skill, 'vol'>;

/** A trait bonus to skills, the first of which becomes a class skill. */
export function trained(bonus: number, classSkill: TrainedSkill, ...others: TrainedSkill[]) {
  const bonuses = [classSkill, ...others].map((skill) => [`${skill}_tra`, bonus]);
  return gives({ ...Object.fromEntries(bonuses), comp_de_classe: `${skillIds[classSkill]},` });
}
