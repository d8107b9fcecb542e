import type { Competence } from '../../model/competence';
import { powerIds } from '../../model/ids/powers';
import type { Skill } from '../../model/tables/skills-list';
import type { Context } from '../context';
import { isOf } from './field-names';

const BARDIC_KNOWLEDGE = 4;
const LORE = 4201;
const BREADTH_OF_EXPERIENCE = 5441;

/** Bardic Knowledge, Lore, Breadth of Experience. */
const allRounders: readonly number[] = [BARDIC_KNOWLEDGE, LORE, BREADTH_OF_EXPERIENCE];
const RING_OF_MANIACAL_DEVICES = 6954;
const ORDER_OF_THE_LION = 4987;

function needsNoTraining(c: Context, skill: Skill, { innee, intelligenceNec, animal }: Competence): boolean {
  const isBright = Number(c.record.intelligence_temp) > 3;
  return (
    (innee === 1 && (isBright || animal || !intelligenceNec)) ||
    (isOf(skill, 'connaissances') && allRounders.some((power) => c.owns(power))) ||
    ((skill === 'sabotage' || skill === 'artisanat_pieges') && c.has(RING_OF_MANIACAL_DEVICES))
  );
}

/** Whether the creature can do anything with the skill; `bonus` is what powers give to it. */
export function isUsable(c: Context, skill: Skill, competence: Competence, ranks: number, bonus: number): boolean {
  const isTrade = isOf(skill, 'artisanat', 'profession');
  return (
    ranks > 0 ||
    (needsNoTraining(c, skill, competence) && (bonus > 0 || !(isTrade || isOf(skill, 'representation')))) ||
    (skill === 'connaissances_noblesse' && c.owns(ORDER_OF_THE_LION)) ||
    (!isTrade && c.owns(powerIds.jackOfAllTrades))
  );
}
