/** Sets a page for the screen. Its words stay as they are. */

export const NO_BREAK = '\u00a0';

/** Blanks at which no line ends. */
const bindingBlanks = [
  /(\d) (?=\p{L})(?!(?:and|et) )/gu, // 30 ft
  /(\p{L}) (?=[+-]\d)/gu, // Concentration +11
  /(\p{L}) (?=\d+(?: \/|,(?!\d)|\)|$))/gu, // Bard 4
  /\b(DC|DD|CL|NLS) (?=\d)/g,
  /\b(size|taille) (?=[A-Z]+\b)/g,
  /() (?=[;:/])/g,
];

const threatRange = /\d+-20(?:\/x\d)?/g;

function unbroken(text: string): string {
  const bound = bindingBlanks.reduce((changed, blank) => changed.replaceAll(blank, `$1${NO_BREAK}`), text);
  return bound.replaceAll(threatRange, '<span class="whole">$&</span>');
}

const textBetweenTags = /(?<=>)[^<]+/g;
const chapterStart = /(?=<h3>|<div class="qualities">)/;

/** No line ends between a figure and what belongs to it. */
export const keptTogether = (html: string): string => html.replaceAll(textBetweenTags, unbroken);

/** The head, what stands under each heading, and the qualities with all after them are chapters, which a wide screen lays side by side. */
export function typeset(page: string): string {
  const chapters = keptTogether(page).split(chapterStart);
  return chapters.map((chapter) => `<div class="chapter">${chapter}</div>`).join('');
}
