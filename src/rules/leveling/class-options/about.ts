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
import type { NewLevel } from '../new-level';
import type { Question } from './option';

/** What a choice does, for a player who makes it. */
type About = NonNullable<Question['about']>;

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
  const conditions = power[`cond_${end}`] && `<b>Conditions : </b>${power[`cond_${end}`]}`;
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
export const aboutDomain: About = (id, { language }) => {
  const domain = Domaines.getById(Number(id));
  if (!domain) return '';
  const parts = [
    ['Special Abilities', powersByLevel(domain, language)],
    ['Spells', domain.sorts && idToName(domain.sorts, Pouvoirs, language)],
    ['Class Skill', domain.competences && idToName(domain.competences, Competences, language)],
  ];
  return parts
    .filter(([, text]) => text)
    .map(([title, text]) => `<b>${getTextLangue(title, language)} : </b>${text}`)
    .join('<br>');
};
