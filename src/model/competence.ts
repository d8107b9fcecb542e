import { derived, flag, int, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';
import type { Ability } from './tables/abilities';
import type { ClassSkill } from './tables/skills-list';

interface Ranks {
  nom_EN: string;
  nom_FR: string;
  rk_act: number;
  rk_add: number;
}

/** A skill. It also carries the ranks that the level-up step counts. */
export const Competence = recordType('Competence', {
  ...namedEntry,
  nomLev_FR: derived(text(), (skill: Ranks) => withRanksAdded(skill.nom_FR, skill.rk_add)),
  nomLev_EN: derived(text(), (skill: Ranks) => withRanksAdded(skill.nom_EN, skill.rk_add)),
  carac: text<Ability>('dexterite'),
  /** 1 when the armour check penalty applies. */
  penalite: int(),
  /** 1 when the skill can be used without a rank. */
  innee: int(1),
  animal: flag(),
  /** The heading of a family such as Craft: no skill of its own. */
  famille: flag(),
  intelligenceNec: flag(true),
  rk_act: int(),
  rk_add: int(),
  rk_tot: derived(int(), (skill: Ranks) => skill.rk_act + skill.rk_add),
});
export type Competence = InstanceType<typeof Competence>;
export type CompetenceRow = Row<Competence>;

/** The name that record fields for a skill are built from: `profession_sage_femme` for "Profession (sage-femme)". */
export function skillKey(skill: Pick<Competence, 'nomCS_FR'>): string {
  return skill.nomCS_FR.toLowerCase().replace(/[ -]/g, '_').replace(/['()]/g, '');
}

/** The same for class skills: Craft and Profession count as a whole. */
export function classSkillKey(skill: Pick<Competence, 'nomCS_FR'>): ClassSkill {
  const key = skillKey(skill);
  return (/^(artisanat|profession)/.exec(key)?.[0] ?? key) as ClassSkill;
}

function withRanksAdded(name: string, added: number): string {
  return added > 0 ? `${name} (+${added})` : name;
}
