/** What the sections of the sheet are made of. `src/view/viewer/sheet.css` gives them their look. */

const hanging = 'text-indent: -15px; margin-left: 15px';

/** A line whose following lines are indented. */
export function line(content: string): string {
  return `<div style = "${hanging}">${content}</div>`;
}

/** The same for what affects the creature just now, in the colour of its kind. */
export function effectLine(label: string, text: string, colour: string): string {
  return `<div class="effect" style = "color: ${colour}; ${hanging}"><b>${label}</b> <span>${text}</span></div>`;
}

export function labelled(label: string, value: string | number): string {
  return `<b>${label}</b> ${value}`;
}

export function heading(text: string): string {
  return `<h3>${text}</h3>`;
}

/** Names of things, which may hold commas of their own. */
export function things(names: readonly string[]): string {
  return names.map((name, place) => `<span class="thing">${place > 0 ? '<i>, </i>' : ''}${name}</span>`).join('');
}

type Statistic = readonly [label: string, value: string | number, note?: string, separator?: string];

/** Figures side by side, each under its label. What separates them is for readers without the style sheet. */
export function statistics(...items: readonly Statistic[]): string {
  const cells = items.map(([label, value, note, separator = ', '], place) => {
    const end = place < items.length - 1 ? `<i>${separator}</i>` : '';
    return `<span>${labelled(label, value)}${note ? `<small>${note}</small>` : ''}${end}</span>`;
  });
  return `<div class="statistics">${cells.join('')}</div>`;
}

const commaOutsideParentheses = /, (?![^(]*\))/;

/** The entries of a text such as "Climb +3, Knowledge (arcana, local) +5". */
export function entriesOfText(text: string): string[] {
  return text.split(commaOutsideParentheses);
}
