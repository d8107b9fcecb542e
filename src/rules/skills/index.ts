/** The skills of a character: importing this file attaches their rules. */

import { powerIds } from '../../model/ids/powers';
import { Perso } from '../../model/perso';
import { classSkillNames } from '../../model/tables/skills-list';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { highest, total } from '../tables/stacking';
import { extraClassSkills, isCompDeCla } from './class-skills';
import { genCompTxt } from './skills-line';

/**
 * Bonuses of the same type do not add up. The untyped ones, 'aut', are missing here because they
 * do and are summed separately.
 */
const typedBonuses = ['cha', 'cir', 'com', 'int', 'mal', 'sac', 'mor'] as const;

/** What the powers in effect give to every skill. */
function bonusToAllSkills(c: Context): number {
  const counting = typedBonuses.filter((type) => type !== 'mor' || !c.has(powerIds.calmEmotions));
  // Only the highest of each type counts: 2 and 1 of one type with 5 of another make 7.
  const typed = counting.map((type) => highest(c.active, `comp_glob_${type}`));
  return typed.reduce((sum, bonus) => sum + bonus, total(c.active, 'comp_glob_aut'));
}

Perso.rules<Context<Perso>>({
  comp_cla_plus_final: extraClassSkills,
});

forEveryone({ comp_mod: bonusToAllSkills, comp_txt: genCompTxt });

// One rule for each name, with families as a whole. They read comp_cla_plus_final, which the rule
// above provides.
for (const skill of classSkillNames)
  Perso.rules<Context<Perso>>({ [`${skill}_cla`]: (c: Context<Perso>) => isCompDeCla(c, skill) });
