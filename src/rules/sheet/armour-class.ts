import type { Context } from '../context';
import { entriesOfText, heading, statistics } from '../texts/markup';

const figure = /^(?:<b>)?(.+?)(?:<\/b>)? (-?\d+)(.*)$/;

/** The heading of the defences, and the three armour classes with what they are made of. */
export function htmlView1b({ record, said }: Context): string {
  const [values, ...parts] = record.CA.split('</br>');
  const figures = entriesOfText(values).map((entry) => {
    const [, label = entry, value = '', note = ''] = figure.exec(entry) ?? [];
    return [label, value, note] as const;
  });
  const facts = `<div class="facts">${parts.join('</br>')}</div>`;
  return heading(said('Defense')) + statistics(...figures) + facts;
}
