import type { Pouvoir } from '../../model/pouvoir';
import { transCompIdToCode } from '../skills/field-names';
import { getNivSort } from '../spells/spell-levels';
import type { Applicant } from './applicant';

/** What a loremaster has to know: lore, feats that serve it, and divinations. */
const knowledge = [13, 21, 22, 23, 24, 25, 26, 27, 28, 29];
const SPELL_MASTERY = 1403;
/** Skill Focus in one of the Knowledge skills. */
const isKnowledgeFocus = ({ id }: Pouvoir) => id >= 182 && id <= 191;

export function isLoremaster(who: Applicant): boolean {
  const learned = knowledge.filter((skill) => who.ranks(transCompIdToCode(skill)) >= 7);
  if (learned.length < 2) return false;
  const feats = who.chosenPowers();
  const magical = feats.filter((feat) => feat.don_sup_mag && feat.id !== SPELL_MASTERY);
  if (magical.length < 3 || !feats.some(isKnowledgeFocus)) return false;
  const divinations = who.spells().filter((spell) => spell.ecole === 'Div');
  return divinations.length >= 7 && divinations.some((spell) => getNivSort(spell) >= 3);
}
