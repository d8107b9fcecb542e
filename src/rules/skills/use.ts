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

/** What the orders of cavaliers teach: a Knowledge skill without ranks. */
const taughtByOrder: Partial<Record<Skill, number>> = {
  connaissances_nature: 4972, // Order of the Paw
  connaissances_noblesse: 4987, // Order of the Lion
  connaissances_religion: 4967, // Order of the Star
};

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
    c.owns(taughtByOrder[skill] ?? 0) ||
    (!isTrade && c.owns(powerIds.jackOfAllTrades))
  );
}
