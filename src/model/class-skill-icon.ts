import { isPouIn } from '../text/id-lists';
import type { Classe } from './classe';
import { type Competence, classSkillKey } from './competence';
import type { Perso } from './perso';

/** Who gains a level: a character that is being created has only the class. */
interface LevelTaken {
  perso?: Perso;
  classe?: Classe;
  /** Skills that become class skills by the choices of the level. */
  skillsAdded?: string;
}

/** The mark of class skills in the lists of the level-up step. */
export function classSkillIcon(skill: Competence, level: LevelTaken): string {
  const kind = skill.famille ? 'famille' : isClassSkill(skill, level) ? 'classe' : 'pasClasse';
  return `<img src=resources/icons/Comp_${kind}.png style="float:left;"></img>`;
}

function isClassSkill(skill: Competence, { perso, classe, skillsAdded }: LevelTaken): boolean {
  if (!perso && !classe) return false;
  const key = classSkillKey(skill);
  return perso?.[`${key}_cla`] || classe?.[key] || isPouIn(skillsAdded, skill.id);
}
