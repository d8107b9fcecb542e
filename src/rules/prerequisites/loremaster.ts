/** What a loremaster has to know: lore, feats that serve it, and divinations. */

import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { skillIds, skills } from '../../model/tables/skills-list';
import { transCompIdToCode } from '../skills/field-names';
import { getNivSort } from '../spells/spell-levels';
import type { Applicant } from './applicant';

/**
 * Kept as ids, because the name under which ranks are stored is derived from the id.
 */
const knowledge = skills.filter((skill) => skill.startsWith('connaissances_')).map((skill) => skillIds[skill]);
/** Skill Focus in one of the Knowledge skills. */
const FIRST_KNOWLEDGE_FOCUS = 182;
const LAST_KNOWLEDGE_FOCUS = 191;

const isKnowledgeFocus = ({ id }: Pouvoir) => id >= FIRST_KNOWLEDGE_FOCUS && id <= LAST_KNOWLEDGE_FOCUS;

/**
 * The early returns put off who.spells(), so the spell list is gathered only for applicants whose
 * skills and feats suffice.
 */
export function isLoremaster(who: Applicant): boolean {
  // Ranks of the level being taken count: 6 and 1 more make 7.
  const learned = knowledge.filter((skill) => who.ranks(transCompIdToCode(skill)) >= 7);
  if (learned.length < 2) return false;
  const feats = who.chosenPowers();
  const magical = feats.filter((feat) => feat.don_sup_mag && feat.id !== powerIds.spellMastery);
  if (magical.length < 3 || !feats.some(isKnowledgeFocus)) return false;
  const divinations = who.spells().filter((spell) => spell.ecole === 'Div');
  // The spell of level 3 or higher may itself be one of the seven.
  return divinations.length >= 7 && divinations.some((spell) => getNivSort(spell) >= 3);
}
