/** The skills of creatures: "__perception:1__perception_rac:8__" are ranks and a racial bonus. */

import { Monstre } from '../../model/monstre';
import { type Skill, skillIds, skills } from '../../model/tables/skills-list';
import { Domaines } from '../../store/domains';
import { changeValBazChp, getValBazChp } from '../../text/bazar';
import { getCompRankAni } from '../../text/skill-ranks';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { ranksIn } from '../skills/ranks';
import { joined } from '../tables/stacking';

const valueIn = (comp: string, key: string) => getValBazChp(comp, key, 'comp');

/** What a companion was born with: racial bonuses, and the one for jumps. */
function bornBonuses(comp: string): readonly (readonly [key: string, bonus: number])[] {
  const keys = [...skills.map((skill) => `${skill}_rac`), 'representation_rac', 'acrobaties_sauts'];
  return keys.map((key) => [key, valueIn(comp, key)]);
}

/** The ranks that the player chose for a companion; undefined for creatures that have their own. */
function chosenRanks({ allies, slot }: Context): string | undefined {
  switch (slot.kind) {
    case 'companion':
      return allies?.compagnon_animal_competences;
    case 'mount':
      return allies?.destrier_competences;
    case 'eidolon':
      return allies?.eidolon_competences;
    default:
      return undefined;
  }
}

/** One value of a creature's skill: the ranks chosen for a companion, what a familiar's kind has, else the given one. */
export function getCompMonstre(c: Context, given: number | '', field: `${Skill}_DM`, skillId: number): number {
  const base = baseCreature(c);
  const isChosen = c.slot.kind === 'eidolon' ? Boolean(c.allies?.eidolon) : base !== undefined;
  if (!isChosen) return Number(given);
  const chosen = chosenRanks(c);
  return chosen === undefined ? Number(base?.[field]) : getCompRankAni(chosen, skillId);
}

function ownSkills(c: Context, { comp_base }: Monstre): string {
  const base = baseCreature(c)?.comp_base ?? comp_base;
  const chosen = chosenRanks(c);
  if (chosen === undefined) return base;
  const ranks = skills.map((skill) => [skill, getCompRankAni(chosen, skillIds[skill])] as const);
  return [...ranks, ...bornBonuses(base)].reduce((comp, [key, value]) => changeValBazChp(comp, key, value, 'comp'), '');
}

/** A familiar is as skilled as its master. */
function ranks(c: Context, skill: Skill, { comp }: Monstre): number {
  const own = valueIn(comp, skill);
  return c.slot.kind === 'familiar' ? Math.max(own, ranksIn(contextOf(c.master), skill)) : own;
}

const choices = ['lignage', 'domaine_pre1', 'domaine_pre2', 'domaine_dru', 'domaine_inq'] as const;

function extraClassSkills(c: Context, creature: Monstre): string {
  const ofChoices = choices.map((choice) => Domaines.getById(creature[choice])?.competences ?? '');
  return creature.comp_de_classe_sup_base + ofChoices.join('') + joined(c.active, 'comp_de_classe');
}

for (const skill of skills) {
  Monstre.rules<Context<Monstre>>({
    [`${skill}_DM`]: (c: Context, _: unknown, creature: Monstre) => ranks(c, skill, creature),
  });
}

Monstre.rules<Context<Monstre>>({
  comp: (c, _, creature) => ownSkills(c, creature),
  comp_de_classe_sup: (c, _, creature) => extraClassSkills(c, creature),
});
