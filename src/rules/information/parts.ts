/**
 * The parts that texts are made of. `brackets(dc(value), uses())` writes "(DC 15, 3/d)"; with a level that counts,
 * `bracketsBy(levelOf)(bonus(half), uses('rd'))` writes "(+4, 3 rd/d)".
 */

import type { classIds } from '../../model/ids/classes';
import { bilingual } from '../../text/language';
import type { Context } from '../context';
import type { Steps } from '../levels/by-level';
import { reached } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import type { Growth } from '../tables/growth';
import type { InformationRule } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import type { Variable } from '../tables/variables';
import { calcVarPou } from '../tables/variables';

export type Part = (t: PowerTextContext) => string;

const written = (parts: readonly Part[], t: PowerTextContext) => {
  const texts = parts.map((part) => part(t)).filter((text) => text !== '');
  return texts.length > 0 ? `(${texts.join(', ')})` : '';
};

export function brackets(...parts: readonly Part[]): InformationRule {
  return (t) => written(parts, t);
}

export function bracketsBy(levelOf: (c: Context, id: number) => number) {
  return (...parts: readonly Part[]): InformationRule =>
    (t) =>
      written(parts, t.at(levelOf(t.c, t.id)));
}

export const bracketsByHitDice = bracketsBy((c) => c.level);
/** The hit dice that a creature has without its classes. */
export const bracketsByRacialHitDice = bracketsBy((c) => c.creature?.nbDV ?? 0);

export function bracketsByClass(classe: keyof typeof classIds) {
  return bracketsBy((c) => levelIn(classe, c.record));
}

export type Figure = Growth<Variable>;

/** The power's own number or text. */
export const value: Figure = (_, c, id) => calcVarPou(c, id);

const figureOf = (figure: Figure | number, t: PowerTextContext) =>
  typeof figure === 'number' ? figure : figure(t.level, t.c, t.id);

/** A figure between two texts: `figure('1d6+', half)` */
export function figure(before: string, given: Figure | number, after = ''): Part {
  return (t) => `${before}${figureOf(given, t)}${after}`;
}

export const bonus = (given: Figure) => figure('+', given);
export const penalty = (given: Figure) => figure('-', given);

/** A figure with a word: "5 rd", "12 hp" */
export function count(given: Figure | number, word: string): Part {
  return (t) => `${figureOf(given, t)} ${t.said(word)}`;
}

/** The same with an "s" for several: "1 spell", "2 spells" */
export function counted(given: Figure, word: string): Part {
  return (t) => t.counted(Number(figureOf(given, t)), word);
}

/** Two parts with a slash: "+4/+2" */
export function pair(first: Part, second: Part): Part {
  return (t) => `${first(t)}/${second(t)}`;
}

/** A word with a figure: "level 3" */
export function labelled(word: string, given: Figure): Part {
  return (t) => `${t.said(word)} ${figureOf(given, t)}`;
}

export const word =
  (text: string): Part =>
  (t) =>
    t.said(text);

export function dc(given: Figure): Part {
  return (t) => t.dc(figureOf(given, t));
}

/** "level 3rd" */
export function ofLevel(given: Figure): Part {
  return (t) => {
    const level = Number(figureOf(given, t));
    return bilingual([`level ${t.ordinal(level)}`, `niveau ${level}`], t.c.language);
  };
}

export function casterLevel(given: Figure): Part {
  return (t) => t.casterLevel(Number(figureOf(given, t)));
}

export function feet(given: Figure | number, sign = ''): Part {
  return (t) => `${sign}${t.feet(Number(figureOf(given, t)))}`;
}

/** How much of the power there is in a day: "3/d", "5 rd/d" */
export function uses(unit?: string): Part {
  return (t) => `${t.value}${unit ? ` ${t.said(unit)}` : ''}${t.perDay}`;
}

/** An action that gets faster from some levels on: `{ 0: 'standard action', 7: 'move action' }` */
export type Actions = Steps<string>;

/** "activated with a move action" */
export function activated(actions: Actions): Part {
  return (t) => t.said('activated with a ') + t.said(reached(t.level, actions));
}
