/** Pages of the sheet as e-mail: it carries its looks and pictures with it, and does without the bars. */

import { attackSigns } from '../../data/built-in-pictures';
import { safeText } from '../../text/entities';

const band = 'clear: both; margin: 0.5em 0; padding: 0 0.2em; font-family: Times New Roman, serif; font-weight: bold';
const capitals = `${band}; text-transform: uppercase`;

/**
 * Put into the tags as style attributes, because the mail comes without the style sheet.
 * genHtmlContent finds three of these colours by their text, so a colour changed here must change
 * in inBlue too.
 */
const looks = {
  name: `${band}; font-size: 1.4em; text-align: center; color: #ffffff; background-color: #990000`,
  ally: `${capitals}; font-size: 1.4em; color: #ffffff; background-color: #003300`,
  section: `${capitals}; font-size: 1.3em; color: #ffffff; background-color: #003300`,
  sectionOfAlly: `${capitals}; font-size: 1.3em; color: #000000; border: solid #000000; border-width: 1px 0`,
  situations:
    'margin: 0.3em; padding: 0.4em; font-size: 0.7em; font-style: italic; background-color: #ebf9e4; border-radius: 3px',
  sign: 'display: inline; width: 10px',
};

/**
 * Stops at the first two closing tags in a row, which is how genLifeBar ends its bar. If that
 * markup or its leading background style changes, the bar stays in the mail.
 */
const lifeBar = /<div style="background:#F7CDCD;.*?<\/div><\/div>/s;
const progressBar = /<div class="experience".*?<\/progress><\/div>/s;
const unknownFacts = /<span class="blank">.*?<\/span><\/span>/g;
const sign = /<span style="font-family:glyphex;font-size:0.75em">(.)<\/span>/g;
/**
 * Matches the quote and bracket that end the portrait's opening tag, so that more declarations can
 * be added inside its style. It relies on portrait() writing a closing img tag.
 */
const portraitEnd = /">(?=<\/img>)/;

/**
 * A letter that has no picture in attackSigns keeps its span.
 */
function signAsPicture(span: string, letter: string): string {
  const picture = (attackSigns as Readonly<Record<string, string>>)[letter];
  return picture ? `<img alt="" style="${looks.sign}" src="${picture}" />` : span;
}

function shaped(page: string, section: string): string {
  return page
    .replace(portraitEnd, 'margin: 0 0 1% 1%; float: right;">')
    .replace(progressBar, '')
    .replace(lifeBar, '')
    .replaceAll(unknownFacts, '')
    .replaceAll('<h3>', `<h3 style="${section}">`)
    .replaceAll('<h4>', `<h4 style="${looks.ally}">`)
    .replaceAll('<div id="para">', `<div style="${looks.situations}">`)
    .replaceAll(sign, signAsPicture);
}

/** Allies stand two in a row. */
function rowsOf(allyPages: readonly string[]): string {
  const cell = (page = '') => `<td style="width: 49%; vertical-align: top; font-size: 0.75em">${page}</td>`;
  const between = '<td style="width: 1%; border-right: 2px solid #000000"></td><td style="width: 1%"></td>';
  const pages = allyPages.map((page) => shaped(page, looks.sectionOfAlly));
  // An even place opens a row and takes the next page with it. Three allies give the rows 0 with 1
  // and 2 with nothing, where cell falls back to an empty text and the last page keeps its half.
  const rows = pages.flatMap((page, place) => (place % 2 === 0 ? [cell(page) + between + cell(pages[place + 1])] : []));
  return rows.map((row) => `<table style="width: 100%; margin-top: 1em"><tr>${row}</tr></table>`).join('');
}

/** The e-mail with a character's page and those of its allies. */
export function mailToShape(page: string, allyPages: readonly string[], name: string): string {
  return `<div style="${looks.name}">${safeText(name)}</div>${shaped(page, looks.section)}${rowsOf(allyPages)}`;
}

const portrait = /<img src.*?<\/img>/s;
const inBlue = { '#990000': '#3a356a', '#003300': '#99afe9', '#ebf9e4': '#eef6f7' };

/** The e-mail as a part of another page: without the character's portrait, and in blue with the scheme "bleu". */
export function genHtmlContent(page: string, allyPages: readonly string[], name: string, scheme = ''): string {
  // The portrait goes before the allies are joined on, so theirs stay.
  const html = `<div class="BD">${mailToShape(page.replace(portrait, ''), allyPages, name)}</div>`;
  if (scheme !== 'bleu') return html;
  // Works on the finished text, so the same colour codes inside the pages change too. No blue is
  // itself a key, so the order of the entries does not matter.
  return Object.entries(inBlue).reduce((changed, [colour, blue]) => changed.replaceAll(colour, blue), html);
}
