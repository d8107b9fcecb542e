/** What makes up the modifier of a skill. */

import type { Competence } from '../../model/competence';
import { powerIds } from '../../model/ids/powers';
import { type Skill, skillIds, skills } from '../../model/tables/skills-list';
import { Competences } from '../../store/skills';
import type { Context } from '../context';
import { armourPenalty, bodyBonuses, powerBonus, specialBonus } from './bonuses';
import { isClassSkillOfCreature } from './creature-class-skills';
import { skillFields } from './field-names';
import { abilityModifier } from './key-ability';
import { ranksIn } from './ranks';
import { isUsable } from './use';

export interface SkillModifier {
  readonly skill: Competence;
  ranks: number;
  /** Of the key ability. */
  ability: number;
  isClassSkill: boolean;
  /** 3 for a class skill with ranks. */
  training: number;
  /** From powers, size and movement. */
  bonus: number;
  /** What armour takes off, a positive number. */
  penalty: number;
  total: number;
  /** Whether the creature can use the skill, so that the sheet lists it. */
  isListed: boolean;
  /** The modifier for jumps or for riding the own mount, where it differs. */
  special?: number;
}

function isClassSkill(c: Context, skill: Skill): boolean {
  if (skill === 'natation' && c.has(powerIds.fluidForm)) return true;
  return c.character ? c.character[skillFields[skill].classSkill] : isClassSkillOfCreature(c, skill);
}

export function breakdown(c: Context, skill: Skill): SkillModifier {
  const competence = Competences.getById(skillIds[skill]) as Competence;
  const ranks = ranksIn(c, skill);
  const ability = abilityModifier(c, skill, competence);
  const trained = isClassSkill(c, skill);
  const training = trained && ranks > 0 ? 3 : 0;
  const ofPowers = powerBonus(c, skill);
  const bonus = c.record.comp_mod + ofPowers + (bodyBonuses[skill]?.(c) ?? 0);
  const penalty = armourPenalty(c, skill, competence);
  const sum = ranks + ability + training + bonus - penalty;
  const special = specialBonus(c, skill, penalty);
  return {
    skill: competence,
    ranks,
    ability,
    isClassSkill: trained,
    training,
    bonus,
    penalty,
    total: sum,
    isListed: isUsable(c, skill, competence, ranks, ofPowers),
    ...(special !== 0 && { special: sum + special }),
  };
}

/** Versatile Performance: skills that take the modifier of a performance. */
const versatilePerformances: readonly (readonly [power: number, performance: Skill, others: readonly Skill[]])[] = [
  [3213, 'representation_scene', ['bluff', 'deguisement']],
  [3214, 'representation_farce', ['bluff', 'intimidation']],
  [3215, 'representation_danse', ['acrobaties', 'vol']],
  [4461, 'representation_danse', ['acrobaties']],
  [3216, 'representation_claviers', ['diplomatie', 'intimidation']],
  [3217, 'representation_declamation', ['diplomatie', 'psychologie']],
  [3218, 'representation_percussions', ['dressage', 'intimidation']],
  [3219, 'representation_cordes', ['bluff', 'diplomatie']],
  [3220, 'representation_vent', ['diplomatie', 'dressage']],
  [3221, 'representation_chant', ['bluff', 'psychologie']],
];

/** The modifiers of all skills. */
export function skillModifiers(c: Context): ReadonlyMap<Skill, SkillModifier> {
  const modifiers = new Map(skills.map((skill) => [skill, breakdown(c, skill)]));
  const of = (skill: Skill) => modifiers.get(skill) as SkillModifier;
  for (const [power, performance, others] of versatilePerformances) {
    const { total } = of(performance);
    for (const other of c.owns(power) ? others.map(of) : []) {
      if (total <= (other.isListed ? other.total : 0)) continue;
      const gain = total - other.total;
      other.bonus += gain;
      other.total = total;
      other.isListed = true;
      if (other.special !== undefined) other.special += gain;
    }
  }
  return modifiers;
}
