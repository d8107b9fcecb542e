/** Sets a page for the screen. Its words stay as they are. */

const NO_BREAK = '\u00a0';

/** Blanks at which no line ends. */
const bindingBlanks = [
  /(\d) (?=(?:ft|m|lbs|kg|yrs|ans|[gspc]p|p[oac])\b)/g, // 30 ft
  /(\p{L}) (?=[+-]\d)/gu, // Concentration +11
  /\b(DC|DD|CL|NLS) (?=\d)/g,
  /() (?=[;:])/g,
];

const threatRange = /\d+-20(?:\/x\d)?/g;

function unbroken(text: string): string {
  const bound = bindingBlanks.reduce((changed, blank) => changed.replaceAll(blank, `$1${NO_BREAK}`), text);
  return bound.replaceAll(threatRange, '<span class="whole">$&</span>');
}

const textBetweenTags = /(?<=>)[^<]+/g;
const beforeHeading = /(?=<h3>)/;

/** The head and what stands under each heading are chapters, which a wide screen lays side by side. */
export function typeset(page: string): string {
  const chapters = page.replaceAll(textBetweenTags, unbroken).split(beforeHeading);
  return chapters.map((chapter) => `<div class="chapter">${chapter}</div>`).join('');
}
