import { skillChoices } from '../../data/powers/skill-choices';
import type { Skill } from '../../model/tables/skills-list';

/** A Headband of Vast Intelligence brings ranks in a skill, through a power for each skill. */
const first = 1853;
const powers = new Map<Skill, number>(skillChoices.map(({ skill }, place) => [skill, first + place]));

export function headbandSkill(skill: Skill): number {
  return powers.get(skill) ?? 0;
}
