import { getTextLangue } from '../../../app/language';
import type { Domaine } from '../../../model/domaine';
import { Perso } from '../../../model/perso';
import type { Pouvoir } from '../../../model/pouvoir';
import type { PouvoirBaz } from '../../../model/pouvoir-baz';
import { Domaines } from '../../../store/domains';
import { Pouvoirs } from '../../../store/powers';
import { Competences } from '../../../store/skills';
import { bonusRecord } from '../../bonuses/evaluate';
import { Context } from '../../context';
import { ending, idToName, type NameLanguage } from '../../texts/names';
import { powersIn } from '../choices';
import type { NewLevel } from '../new-level';
import type { OptionField } from './form';
import type { Question } from './option';

/** What a choice does, for a player who makes it. */
type About = NonNullable<Question['about']>;

const titled = (title: string, text: string, { language }: NewLevel) =>
  `<b>${getTextLangue(title, language)}</b> ${text}`;

const sheetLines = ['txtComb', 'txtMan', 'txtCA', 'txtJS', 'txtRes', 'txtComp', 'txtSorts'] as const;

/** The lines that a power would add to the sheet of the character. */
function linesOnSheet({ id }: Pouvoir, { character }: NewLevel, end: NameLanguage): string {
  const who = character ?? new Perso();
  const bonuses = bonusRecord(new Context(who, who, undefined), id) as PouvoirBaz;
  return sheetLines
    .map((line) => bonuses[`${line}_${end}`])
    .filter(Boolean)
    .join('<br>')
    .replaceAll(' ## ', '<br>');
}

export const aboutPower: About = (id, level) => {
  const power = Pouvoirs.getById(Number(id));
  if (!power) return '';
  const end = ending(level.language);
  const conditions = power[`cond_${end}`] && titled('Conditions', power[`cond_${end}`], level);
  return [conditions, power[`resume_${end}`] || linesOnSheet(power, level, end)].filter(Boolean).join('<br>');
};

const steps = [1, 2, 3, 4, 5] as const;

/** The powers of a domain or bloodline with the levels that bring them. */
function powersByLevel(domain: Domaine, language: string): string {
  const brought = steps.filter((step) => domain[`pou${step}`] !== '');
  return brought
    .map((step) => `${idToName(domain[`pou${step}`], Pouvoirs, language)} (${domain[`niv_pou${step}`]})`)
    .join(', ');
}

/** Domains, bloodlines, schools and orders. */
export const aboutDomain: About = (id, level) => {
  const { language } = level;
  const domain = Domaines.getById(Number(id));
  if (!domain) return '';
  const parts = [
    ['Special Abilities', powersByLevel(domain, language)],
    ['Spells', domain.sorts && idToName(domain.sorts, Pouvoirs, language)],
    ['Class Skill', domain.competences && idToName(domain.competences, Competences, language)],
  ];
  return parts
    .filter(([, text]) => text)
    .map(([title, text]) => titled(title, text, level))
    .join('<br>');
};

const mostCompared = 15;

/** What the answer does. A few powers are described all at once: a player compares them, and taps the one wanted. */
export function aboutField({ question, choices, answer, isAsked }: OptionField, level: NewLevel): string {
  const { about } = question;
  if (!about || !isAsked || answer === undefined) return '';
  if (about !== aboutPower || choices.length > mostCompared) return about(answer, level);
  return choices
    .map(({ value }) => {
      const name = Pouvoirs.getById(Number(value))?.[`nom_${ending(level.language)}`];
      const description = about(value, level);
      return `<button type="button" data-choice="${value}" aria-pressed="${value === answer}"><b>${name}</b>${description && `<br>${description}`}</button>`;
    })
    .join('');
}

/** The feats that the character has, for a player who chooses a further one. */
export function aboutFeats(level: NewLevel): string {
  const feats = powersIn(level.character?.pouvoirs_du_perso_base ?? '').filter(({ type }) => type === 'don');
  const ids = feats.map(({ id }) => `${id},`).join('');
  return ids && titled('Acquired Feats', idToName(ids, Pouvoirs, level.language), level);
}
