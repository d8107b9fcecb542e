/**
 * What stands under one heading, separated by " ; ". Bonuses to the same thing become one: "+2 (morale) on saves" and
 * "+1 (luck) on saves" are "+3 (+2 morale, +1 luck) on saves".
 */

import { getTextLangue } from '../../app/language';
import type { Language } from '../../text/language';
import { signed } from '../../text/signs';
import { typeNamed } from '../texts/bonus-types';

interface Clause {
  /** Without a number, the whole clause is what it is about. */
  bonus?: number;
  type: string;
  about: string;
}

const SEPARATOR = ' ; ';
const bonusClause = /^([+-]\d+)(?: \(([^)]*)\))?((?: .*)?)$/;

function clauseIn(text: string, untyped: string): Clause {
  const [, bonus, type = untyped, about = ''] = bonusClause.exec(text) ?? [];
  return bonus === undefined ? { type: '', about: text } : { bonus: Number(bonus), type, about };
}

const UNTYPED = 'other';
const addingUp = [UNTYPED, 'dodge'];

/** Whether a text is about a bonus that counts once, however many powers give it: "Poison - +2 (racial)". */
export function countsOnce(text: string): boolean {
  const [, type] = /^[^+]* - \+\d+ \(([^)]*)\)/.exec(text) ?? [];
  return type !== undefined && !addingUp.includes(typeNamed(type));
}

/** The clauses with one for each type and thing: of equal types the highest bonus counts, but untyped and dodge add up. */
function withoutRepeated(clauses: readonly Clause[]): Clause[] {
  const kept = new Map<string, Clause>();
  for (const clause of clauses) {
    const type = typeNamed(clause.type);
    const key = `${clause.bonus === undefined ? '' : type}/${clause.about}`;
    const same = kept.get(key);
    if (same?.bonus === undefined || clause.bonus === undefined) kept.set(key, same ?? { ...clause });
    else same.bonus = addingUp.includes(type) ? same.bonus + clause.bonus : Math.max(same.bonus, clause.bonus);
  }
  return [...kept.values()];
}

/** Bonuses to one thing, of one type or of several. */
function written(bonuses: readonly Clause[]): string {
  const [{ bonus = 0, type, about }] = bonuses;
  if (bonuses.length === 1) return `${signed(bonus)}${typeNamed(type) === UNTYPED ? '' : ` (${type})`}${about}`;
  const sum = bonuses.reduce((sum, { bonus = 0 }) => sum + bonus, 0);
  const parts = bonuses.map(({ bonus = 0, type }) => `${signed(bonus)} ${type}`);
  return `${signed(sum)} (${parts.join(', ')})${about}`;
}

export function factBonusText(text: string, language: Language): string {
  const untyped = getTextLangue(UNTYPED, language);
  const clauses = withoutRepeated(text.split(SEPARATOR).map((clause) => clauseIn(clause, untyped)));
  const texts = clauses.flatMap((clause, place) => {
    if (clause.bonus === undefined) return clause.about;
    const together = clauses.filter(({ bonus, about }) => bonus !== undefined && about === clause.about);
    return clauses.indexOf(together[0]) === place ? written(together) : [];
  });
  return texts.filter(Boolean).join(SEPARATOR);
}
