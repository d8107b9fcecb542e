/** A Headband of Vast Intelligence brings ranks in a skill, through a power for each skill. */

import { skillChoices } from '../../data/powers/skill-choices';
import type { Skill } from '../../model/tables/skills-list';

const FIRST = 1853;
const powers = new Map<Skill, number>(skillChoices.map(({ skill }, place) => [skill, FIRST + place])); // Run: 1853-1940

export function headbandSkill(skill: Skill): number {
  return powers.get(skill) ?? 0;
}
