/*
 * Turns the effect fields of an affliction record into one translated phrase. The tables hold
 * field stems, and the suffix '' or '2' picks the first or the secondary effect. Ability damage
 * comes first, then drain, states, hit points and timed conditions, so the order of the tables is
 * the order of the text.
 */
import type { Affliction } from '../../model/affliction';

const abilities = [
  ['force', 'Str'],
  ['dexterite', 'Dex'],
  ['constitution', 'Con'],
  ['intelligence', 'Int'],
  ['sagesse', 'Wis'],
  ['charisme', 'Cha'],
] as const;

/** Further effects: the field, the word, and what stands between an amount and its word or after it. */
const states = [
  ['mort', 'death'],
  ['nauseeux', 'nauseated'],
  ['chancelant', 'staggered'],
] as const;

const lasting = [
  ['confus_rd', 'confused', 'rd'],
  ['hebete_rd', 'dazed', 'rd'],
  ['fievreux_rd', 'sickened', 'rd'],
  ['paralysie_min', 'paralyzed', 'min'],
  ['inconscience_min', 'unconscious', 'min'],
  ['inconscience_hr', 'unconscious', 'h'],
] as const;

/** Stands for a paralysis without end. */
const endless = '99';

/** The first effect of an affliction ('') or its secondary one ('2'). */
export function effectsOf(affliction: Affliction, which: '' | '2', said: (text: string) => string): string {
  const damage = abilities.map(([ability, word]) => [affliction[`aff_temp_${ability}${which}`], said(word)]);
  const drain = abilities.map(([ability, word]) => [
    affliction[`dim_perm_${ability}${which}`],
    `${said(word)} ${said('drain')}`,
  ]);
  // An empty amount stays falsy here and is dropped by the filter below, so an affliction without
  // effects gives ''. With '1d2' of temporary constitution damage and `chancelant` set, the
  // English words make "1d2 Con and staggered".
  const amounts = [...damage, ...drain].map(([amount, word]) => amount && `${amount} ${word}`);
  const suffered = states.map(([field, word]) => (affliction[`${field}${which}`] ? said(word) : ''));
  const points = affliction[`pv${which}`];
  const timed = lasting.map(([field, word, unit]) => {
    const amount = affliction[`${field}${which}`];
    if (!amount) return '';
    const isEndless = field === 'paralysie_min' && which === '' && amount === endless;
    return `${said(word)} ${amount}${isEndless ? '' : ` ${unit}`}`;
  });
  return [...amounts, ...suffered, points && `${points} ${said('hp')}`, ...timed]
    .filter(Boolean)
    .join(` ${said('and')} `);
}
