/*
 * Turns the skill tables into field declarations for a character: stored integers for ranks and
 * computed flags for class skills. The table order of `classSkillNames` becomes the field order,
 * and `skillFields` spreads the result among the other skill fields. A skill added to the tables
 * therefore gets its fields here without further edits.
 */
import { computed, type Field, flag, int, named, text } from '../../platform/fields';
import { type ClassSkill, classSkillNames, isSkillFamily, type Skill, skillFamilies } from '../tables/skills-list';

type RanksAndClassSkills = { [K in `${Skill}_DM`]: Field<number> } & { [K in `${ClassSkill}_cla`]: Field<boolean> };

/** A skill's ranks stand before its class-skill flag, the ranks of a family after it. */
const ranksAndClassSkills = Object.fromEntries(
  classSkillNames.flatMap((name) => {
    // `vol` gives `vol_DM`, `vol_cla`; `artisanat` gives `artisanat_cla`, then
    // `artisanat_alchimie_DM` and so on, with no `artisanat_DM`.
    const names = isSkillFamily(name)
      ? [`${name}_cla`, ...Object.keys(skillFamilies[name]).map((skill) => `${skill}_DM`)]
      : [`${name}_DM`, `${name}_cla`];
    return names.map((field) => [field, field.endsWith('_cla') ? computed(flag()) : int()]);
  }),
) as RanksAndClassSkills;

/** Skills, proficiencies and class features. */
export const skillFields = {
  comp_txt: computed(text()),
  comp_mod: computed(int()),
  comp_cla_plus: text(),
  comp_cla_plus_final: computed(text()),
  ...ranksAndClassSkills,
  ...named('expertise_armures expertise_boucliers', computed(int())),
  ...named('expertise_armures_txt expertise pouvoirs_de_classe', computed(text())),
};
