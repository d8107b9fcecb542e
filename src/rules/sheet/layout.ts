/** How the sections of a sheet make its page. It needs no rules, so that a stored sheet is shown before they have come. */

import { findStudiedAlliesPer } from '../../app/studied';
import { type SlotValues, slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import type { SlotPrefix } from '../../model/tables/creature-slots';
import { chgtTailleAvatar } from './portrait';
import { calcSizeAv, type Display, textScale } from './sizes';

/** The sections from the top of the page to its end, which is also the order in which they are built. */
export const sectionFields = [
  'html1',
  'html1b',
  'html_txtCA',
  'html_pv',
  'htmlJS',
  'html_txtJS',
  'htmlRes',
  'html_txtRes',
  'html2a',
  'html_txtComb',
  'html2b',
  'html_sortsObj',
  'html_sorts',
  'html_txtSorts',
  'html3a',
  'html_txtMan',
  'html3b',
  'html_txtComp',
  'html3c',
  'html_obj',
] as const satisfies readonly (keyof SlotValues)[];

export type SectionField = (typeof sectionFields)[number];

/** Shown only while the player asks for information. */
const isInformation = (field: SectionField) => field.startsWith('html_txt') || field === 'html_sortsObj';

export function joinSections(read: (field: SectionField) => string, withInformation: boolean): string {
  const shown = sectionFields.filter((field) => withInformation || !isInformation(field));
  return shown.map(read).join('');
}

/** A section of a character (prefix '') or of an ally as it was last built. */
export function storedSection(perso: Perso, prefix: '' | SlotPrefix, field: SectionField | 'nombreLi_tcla'): string {
  if (prefix === '') return perso[field];
  const allies = findStudiedAlliesPer(perso);
  return allies ? slotField(allies, prefix, field) : '';
}

const textSize = /^<div style="font-size:[\d.]+em">(.*)<\/div>$/s;

/** The page without the text size that it was given. */
export function delDivEM(html: string): string {
  return html.replace(textSize, '$1');
}

/** The page in the sizes that suit the screen, whatever sizes it had. */
export function scaledPage(perso: Perso, prefix: '' | SlotPrefix, html: string, display: Display): string {
  const ofAlly = prefix !== '';
  const [lines, levelLines] = storedSection(perso, prefix, 'nombreLi_tcla').split('_').map(Number);
  const page = chgtTailleAvatar(delDivEM(html), calcSizeAv(display, ofAlly, lines, levelLines), ofAlly);
  return `<div style="font-size:${textScale(display, ofAlly)}em">${page}</div>`;
}
