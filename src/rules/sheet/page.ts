/** The sections joined to the page of a character (prefix '') or of an ally. */

import { findStudiedAlliesPer } from '../../app/studied';
import { slotField } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import type { AllySlot } from '../../model/tables/creature-slots';
import { creatureOfSlot } from '../slots/computed';
import { readySection } from '../slots/ready-sections';
import { slotNamed } from '../slots/slots';
import { chgtAvatar, chgtTailleAvatar } from './portrait';
import { type SheetSection, sheetSections } from './sections';
import { calcSizeAv, type Display, textScale } from './sizes';

type Field = SheetSection['field'];
type Read = (field: Field) => string;

function keptSections(perso: Perso, slot: AllySlot | undefined): Read {
  if (!slot) return (field) => perso[field];
  const allies = findStudiedAlliesPer(perso);
  return (field) => (allies ? slotField(allies, slot.prefix, field) : '');
}

/** An ally that was not computed has no sections of its own: its creature has them ready. */
function readySections(perso: Perso, slot: AllySlot, kept: Read): Read | undefined {
  const creature = creatureOfSlot(perso, slot);
  if (!creature || kept('html1') !== '') return undefined;
  return (field) => {
    const text = readySection(creature, field, perso.langue);
    return field === 'html1' ? chgtAvatar(text, creature.avatar) : text;
  };
}

/** Shown only while the player asks for information. */
const isInformation = (field: Field) => field.startsWith('html_txt') || field === 'html_sortsObj';

export function afficheView(perso: Perso, prefix: string, withInformation = perso.affiche_infos): string {
  const slot = slotNamed(prefix);
  const kept = keptSections(perso, slot);
  const read = (slot && readySections(perso, slot, kept)) ?? kept;
  const shown = sheetSections.filter(({ field }) => withInformation || !isInformation(field));
  return shown.map(({ field }) => read(field)).join('');
}

const textSize = /^<div style="font-size:[\d.]+em">(.*)<\/div>$/s;

/** The page without the text size that it was given. */
export function delDivEM(html: string): string {
  return html.replace(textSize, '$1');
}

/** The page in the sizes that suit the screen, whatever sizes it had. */
export function scaledPage(perso: Perso, prefix: string, html: string, display: Display): string {
  const slot = slotNamed(prefix);
  const allies = slot && findStudiedAlliesPer(perso);
  const length = slot && allies ? slotField(allies, slot.prefix, 'nombreLi_tcla') : perso.nombreLi_tcla;
  const [lines, levelLines] = length.split('_').map(Number);
  const ofAlly = slot !== undefined;
  const page = chgtTailleAvatar(delDivEM(html), calcSizeAv(display, ofAlly, lines, levelLines), ofAlly);
  return `<div style="font-size:${textScale(display, ofAlly)}em">${page}</div>`;
}
