/** The situational texts of many powers as paragraphs of the sheet, one for each heading. */

import { getTextLangue } from '../../app/language';
import { chgtCharHtmlNorm } from '../../text/entities';
import type { Language } from '../../text/language';
import type { Context } from '../context';
import { factBonusText } from './clauses';
import { headingsIn } from './headings';
import { rangerTraps } from './ranger-traps';
import { SEPARATOR } from './table';

interface Paragraph {
  heading: string;
  texts: string[];
  /** A heading of the sheet; its texts stand in a list, or their bonuses become one. */
  known?: { place: number; isList: boolean };
}

const TITLE = ' - ';
const BREAK = '</br>';

/** Texts under a heading of the sheet share a paragraph; others have one each, behind them. */
function gathered(text: string, language: Language): Paragraph[] {
  const headings = headingsIn(language);
  const shared = new Map<string, Paragraph>();
  const others: Paragraph[] = [];
  for (const entry of text.split(SEPARATOR)) {
    const end = entry.indexOf(TITLE);
    const heading = entry.slice(0, Math.max(0, end));
    const words = (end < 0 ? entry : entry.slice(end + TITLE.length)).trim();
    const known = headings.get(heading);
    const paragraph = shared.get(heading) ?? { heading, texts: [], known };
    paragraph.texts.push(known ? words.replace(/\.$/, '') : words);
    if (known) shared.set(heading, paragraph);
    else others.push(paragraph);
  }
  const place = ({ known }: Paragraph) => known?.place ?? 0;
  return [...[...shared.values()].sort((a, b) => place(a) - place(b)), ...others];
}

const closed = (text: string) => `${text}${/[.>]$/.test(text) ? '' : '.'}`;

function written(c: Context, { heading, texts, known }: Paragraph, language: Language): string {
  const isTraps = heading === getTextLangue('Ranger Traps', language);
  const title = (heading && heading + TITLE) + (isTraps ? `${rangerTraps(c, language)} ` : '');
  if (known?.isList && texts.length > 1) {
    return `${title}<ul>${texts.map((text) => `<li>${closed(text)}`).join('')}</ul> `;
  }
  const merges = known && !known.isList;
  return `${title}${closed(merges ? factBonusText(texts.join(' ; '), language) : texts[0])} ${BREAK}`;
}

const firstHeadings = ['Ability checks', 'Modifiers'];

/** In the order of the alphabet, but for the two that always come first. */
function ordered(paragraphs: readonly string[], language: Language): string[] {
  const first = firstHeadings.map((heading) => getTextLangue(heading, language));
  const key = (paragraph: string) => {
    if (first.some((heading) => paragraph.startsWith(heading))) return '';
    return language === 'francais' ? chgtCharHtmlNorm(paragraph).slice(0, 20) : paragraph;
  };
  const keyed = paragraphs.map((paragraph) => ({ paragraph, key: key(paragraph) }));
  return keyed.sort((a, b) => (a.key < b.key ? -1 : a.key > b.key ? 1 : 0)).map(({ paragraph }) => paragraph);
}

const lastBreak = new RegExp(` (${BREAK})?$`);

/** `text` holds the situational texts of all powers, with a separator between them. */
export function groupEntete(c: Context, text: string): string {
  if (text === '') return '';
  const paragraphs = gathered(text, c.language).map((paragraph) => written(c, paragraph, c.language));
  return ordered(paragraphs, c.language).join('').replace(lastBreak, '');
}

const startOfParagraph = /(^|<\/?br>|<\/ul> )((?:\[[^\]]*\]|(?!<\/?br>|<\/ul> | - |\. ).)+) - /g;

/** The paragraphs with their headings underlined. */
export function underTit(text: string): string {
  return text.replace(startOfParagraph, '$1<u>$2</u> &ndash; ');
}
