/** What a choice does, for a player who makes it. */

import { getTextLangue } from '../../../app/language';
import type { Domaine } from '../../../model/domaine';
import { Perso } from '../../../model/perso';
import type { Pouvoir } from '../../../model/pouvoir';
import { Domaines } from '../../../store/domains';
import { Pouvoirs } from '../../../store/powers';
import { Competences } from '../../../store/skills';
import { type Language, languageSuffix } from '../../../text/language';
import { Context } from '../../context';
import { powersIn } from '../../powers-in';
import { textsOfPowers } from '../../situational/sections';
import { SEPARATOR } from '../../situational/table';
import { spellsOfDomain } from '../../spells/extra-spells';
import { peuplerStoreActif } from '../../tables/bonus-records';
import { idToName } from '../../texts/names';
import type { NewLevel } from '../new-level';
import type { OptionField, Question } from './option';

type About = NonNullable<Question['about']>;

const titled = (title: string, text: string, { language }: NewLevel) =>
  `<b>${getTextLangue(title, language)}</b> ${text}`;

const sections = ['txtComb', 'txtMan', 'txtCA', 'txtJS', 'txtRes', 'txtComp', 'txtSorts'] as const;

/** The lines that a power would add to the sheet of the character. */
function linesOnSheet({ id }: Pouvoir, { character, language }: NewLevel): string {
  const who = character ?? new Perso({ langue: language });
  const context = new Context(who, who, undefined);
  peuplerStoreActif(context, `${id},`);
  return sections
    .flatMap((section) => textsOfPowers(context, section))
    .join('<br>')
    .replaceAll(SEPARATOR, '<br>');
}

export const aboutPower: About = (id, level) => {
  const power = Pouvoirs.getById(Number(id));
  if (!power) return '';
  const suffix = languageSuffix(level.language);
  // The feat for one weapon or skill does what the feat for all of them tells.
  const family = Pouvoirs.getById(power.deroule_sur_pouId);
  const conditions = power[`cond_${suffix}`] || family?.[`cond_${suffix}`];
  const summary = power[`resume_${suffix}`] || family?.[`resume_${suffix}`];
  // Both languages say "Conditions" for what a power asks for; the French lists have the word for states.
  return [conditions && `<b>Conditions</b> ${conditions}`, summary || linesOnSheet(power, level)]
    .filter(Boolean)
    .join('<br>');
};

const steps = [1, 2, 3, 4, 5] as const;

/** The powers of a domain or bloodline with the levels that bring them. */
function powersByLevel(domain: Domaine, language: Language): string {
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
    ['Spells', domain.sorts && idToName(spellsOfDomain(domain.id), Pouvoirs, language)],
    ['Class Skill', domain.competences && idToName(domain.competences, Competences, language)],
  ];
  return parts
    .filter(([, text]) => text)
    .map(([title, text]) => titled(title, text, level))
    .join('<br>');
};

const mostCompared = 60;

/**
 * What the answer does. Where a power is all that there is to choose, every one is described: a player compares them,
 * and taps the one wanted.
 */
export function aboutField({ question, choices, answer }: OptionField, level: NewLevel, isAlone: boolean): string {
  const { about } = question;
  if (!about || answer === undefined) return '';
  if (about !== aboutPower || !isAlone || choices.length > mostCompared) return about(answer, level);
  const described = choices.map(({ value }) => ({ value, text: about(value, level) }));
  if (described.every(({ text }) => text === '')) return '';
  return described
    .map(({ value, text }) => {
      const name = `<b>${Pouvoirs.getById(Number(value))?.[`nom_${languageSuffix(level.language)}`]}</b>`;
      const isChosen = value === answer;
      return `<button type="button" data-choice="${value}" aria-pressed="${isChosen}">${name}<br>${text}</button>`;
    })
    .join('');
}

/** The feats that the character has, for a player who chooses a further one. */
export function aboutFeats(level: NewLevel): string {
  const feats = powersIn(level.character?.pouvoirs_du_perso_base ?? '').filter(({ type }) => type === 'don');
  const ids = feats.map(({ id }) => `${id},`).join('');
  return ids && titled('Acquired Feats', idToName(ids, Pouvoirs, level.language), level);
}
