/*
 * Sets feats as a plain text line and skills as separate spans, each cut into name, modifier and
 * note so that they can be styled apart.
 */
import { factDons } from '../../text/feat-names';
import type { Context } from '../context';
import { factCompTxt } from '../skills/skills-line';
import { entriesOfText } from '../texts/markup';
import { powerNames, textLine } from './power-lines';

/**
 * The first number after a space is the modifier: "Climb +5 (+7 rope)" splits into "Climb", "+5"
 * and " (+7 rope)".
 */
const figure = /^(.*?) ([+-]?\d+)(.*)$/;

function skillLine(skill: string, separator: string): string {
  // An entry without a number keeps its full text as the name, with an empty modifier.
  const [, name = skill, value = '', note = ''] = figure.exec(skill) ?? [];
  return `<span><i>${separator}</i>${name} <b>${value}</b>${note && `<small>${note}</small>`}</span>`;
}

/** Each skill with its modifier, and the armour check penalty. */
function skills({ record, language, said }: Context): string {
  if (record.comp_txt === '') return '';
  const text = factCompTxt(record.comp_txt, language).replaceAll(/<\/?b>/g, '');
  const [list, penalty] = text.split(' ; ');
  // The separator goes inside the span of the skill that follows it, so the first has none.
  const lines = entriesOfText(list).map((skill, place) => skillLine(skill, place > 0 ? ', ' : ''));
  if (penalty) lines.push(`<span class="penalty"><i> ; </i>${penalty}</span>`);
  return `<div class="skills"><b>${said('Skills')}</b> ${lines.join('')}</div>`;
}

export function htmlView3b(c: Context): string {
  const feats = powerNames(c, c.record.dons);
  return textLine(c, 'Feats', feats && factDons(feats)) + skills(c);
}
