/** The skill points of a level, and the ranks that they buy. */

import type { Classe } from '../../model/classe';
import { type Competence, classSkillKey } from '../../model/competence';
import { classIds } from '../../model/ids/classes';
import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Perso } from '../../model/perso';
import { classSlots } from '../../model/tables/class-slots';
import { type Skill, skillIds, skills } from '../../model/tables/skills-list';
import { recompute } from '../../platform/record';
import { Classes } from '../../store/classes';
import { Competences_leveling } from '../../store/skills';
import { isPouIn } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { contextOf } from '../character-context';
import { modCar } from '../context';
import { findNivCla } from '../levels/class-levels';
import { skillFields } from '../skills/field-names';
import { calcIntPermComp } from '../stats/abilities';
import type { NewLevel } from './new-level';

const rankFields = new Map(skills.map((skill) => [skillIds[skill], skillFields[skill].ranks]));
const rankField = ({ id }: Competence) => rankFields.get(id) as `${Skill}_DM`;

const ranksIn = (record: Perso | NouveauPerso | undefined, skill: Competence) => record?.[rankField(skill)] ?? 0;

export const ranksBefore = ({ character }: NewLevel, skill: Competence): number => ranksIn(character, skill);
export const ranksAdded = ({ record }: NewLevel, skill: Competence): number => ranksIn(record, skill);

// Points

const SKILLED = 72;

/** The permanent Intelligence of a character, with what the level being taken gives to it. */
export function intelligenceWith({ classe, pouvoirs_de_classe_fin }: NouveauPerso, character: Perso): number {
  const ofClass = classe === classIds.dragonDisciple && findNivCla(character, classe) === 7 ? 2 : 0;
  return (Number(calcIntPermComp(contextOf(character), pouvoirs_de_classe_fin)) || 0) + ofClass;
}

/** The Intelligence that counts, and the modifier that it had at the level before. */
function intelligence({ character, record }: NewLevel): { modifier: number; before: number } {
  if (!character) return { modifier: modCar(record.intelligence), before: modCar(record.intelligence) };
  const last = character.intelligence_comp_dernier_niv || character.intelligence;
  return { modifier: modCar(intelligenceWith(record, character) + record.intelligence), before: modCar(last) };
}

/** The languages that a higher Intelligence brings. */
function languagesGained(level: NewLevel): number {
  const { modifier, before } = intelligence(level);
  return Math.max(0, modifier - before);
}

/** Nobody is too dull for one point a level. */
const pointsALevel = (classe: Classe | undefined, modifier: number) => Math.max(1, (classe?.PC ?? 0) + modifier);

/** A higher Intelligence counts for the levels before, too. */
function pointsForEarlierLevels(level: NewLevel): number {
  const { character } = level;
  const { modifier, before } = intelligence(level);
  if (!character || modifier <= before) return 0;
  return classSlots.reduce((sum, slot) => {
    const classe = Classes.getById(character[`classe${slot}`]);
    return sum + character[`classe${slot}_niv`] * (pointsALevel(classe, modifier) - pointsALevel(classe, before));
  }, 0);
}

function pointsOf(level: NewLevel): number {
  const { character, classe, record } = level;
  const isSkilled = isPouIn(character?.pouvoirs_du_perso_base ?? record.traits_raciaux, SKILLED);
  const chosen = (isSkilled ? 1 : 0) + record.bonpc_pred1 + record.bonpc_pred2;
  return pointsALevel(classe, intelligence(level).modifier) + chosen + pointsForEarlierLevels(level);
}

/** A secret of the loremaster gives four ranks in one skill: its power has the skill's id behind this one. */
const INSTANT_MASTERY = 4108;
const ranksGiven = ({ record }: NewLevel, skill: Competence) =>
  isPouIn(record.pouvoirs_de_classe_fin, INSTANT_MASTERY + skill.id) ? 4 : 0; // Run: 4109-4207

export function startSkills(level: NewLevel): void {
  level.record.pc = pointsOf(level);
  if (level.character) level.record.nblangue_sup = languagesGained(level);
  recompute(level.record, 'comp_cla_plus_calc');
  clearRanks(level);
}

export function clearRanks(level: NewLevel): void {
  for (const skill of Competences_leveling.records) level.record[rankField(skill)] = ranksGiven(level, skill);
}

export function pointsLeft(level: NewLevel): number {
  const bought = Competences_leveling.records.map((skill) => ranksAdded(level, skill) - ranksGiven(level, skill));
  return level.record.pc - bought.reduce((sum, ranks) => sum + ranks, 0);
}

// Ranks

const NO_POINT = 'No more skill point to invest';
const AT_MAXIMUM = 'The rank in this skill is already at the maximum';

/** No skill has more ranks than the character has levels. What keeps it from one more, in English. */
export function addRank(level: NewLevel, skill: Competence): string | undefined {
  if (pointsLeft(level) <= 0) return NO_POINT;
  if (ranksBefore(level, skill) + ranksAdded(level, skill) >= level.number) return AT_MAXIMUM;
  level.record[rankField(skill)] += 1;
  return undefined;
}

/** What the level gives by itself stays, as do the ranks of earlier levels. */
export const canLoseRank = (level: NewLevel, skill: Competence): boolean =>
  ranksAdded(level, skill) > ranksGiven(level, skill);

export function removeRank(level: NewLevel, skill: Competence): void {
  if (canLoseRank(level, skill)) level.record[rankField(skill)] -= 1;
}

/** The skills with ranks, the highest first, and with the same ranks by their names. */
export function skillsWithRanks(level: NewLevel): Competence[] {
  const { records } = Competences_leveling;
  for (const skill of records) {
    Object.assign(skill, { rk_act: ranksBefore(level, skill), rk_add: ranksAdded(level, skill) });
  }
  const name = `nomCS_${languageSuffix(level.language)}` as const;
  return records
    .filter((skill) => skill.rk_tot > 0)
    .sort((a, b) => b.rk_tot - a.rk_tot || a[name].localeCompare(b[name], 'en'));
}

/** The skills with the most ranks among those that can have one more. */
export function topSkills(level: NewLevel): Competence[] {
  const open = skillsWithRanks(level).filter((skill) => skill.rk_tot < level.number);
  return open.filter((skill) => skill.rk_tot === open[0].rk_tot);
}

/** Whether the character has a skill as a class skill with this level. */
export function isClassSkill({ character, classe, record }: NewLevel, skill: Competence): boolean {
  const name = classSkillKey(skill);
  return (
    classe?.[name] === true ||
    character?.[`${name}_cla`] === true ||
    isPouIn(record.comp_cla_plus + record.comp_cla_plus_calc, skill.id)
  );
}
