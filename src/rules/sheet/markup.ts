import { enlevePlM } from '../../text/signs';

/** What the sections of the sheet are made of. `src/view/sheet.css` gives them their look. */

/** A line whose following lines are indented. */
export function line(content: string, look = ''): string {
  return `<div${look && ` class="${look}"`} style = "text-indent: -15px; margin-left: 15px">${content}</div>`;
}

export function labelled(label: string, value: string | number): string {
  return `<b>${label}</b> ${value}`;
}

export function heading(text: string): string {
  return `<h3>${text}</h3>`;
}

/** "+3", "-2", "+0" */
export function signed(value: number | string): string {
  return enlevePlM(`+${value}`);
}

type Statistic = readonly [label: string, value: string | number, note?: string];

/** Figures side by side, each under its label. The commas are for readers without the style sheet, such as e-mail. */
export function statistics(...items: readonly Statistic[]): string {
  const cells = items.map(([label, value, note], place) => {
    const comma = place < items.length - 1 ? '<i>, </i>' : '';
    return `<span>${labelled(label, value)}${note ? `<small>${note}</small>` : ''}${comma}</span>`;
  });
  return `<div class="statistics">${cells.join('')}</div>`;
}

const commaOutsideParentheses = /, (?![^(]*\))/;

/** The entries of a text such as "Climb +3, Knowledge (arcana, local) +5". */
export function entriesOfText(text: string): string[] {
  return text.split(commaOutsideParentheses);
}
