/** The sections joined to the page of a character (prefix '') or of an ally. */

import { findStudiedAlliesPer } from '../../app/studied';
import { slotField } from '../../model/allies-per';
import type { WithFields } from '../../model/numbered-fields';
import type { Perso } from '../../model/perso';
import type { AllySlot } from '../../model/tables/creature-slots';
import { languageSuffix } from '../../text/language';
import { isAllyNormal } from '../slots/allies';
import { creatureOfSlot, hasReadyPage } from '../slots/computed';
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

/** The names under which the bestiary has the sections, where they are not those of the fields. */
const namesInBestiary: Partial<Record<Field, string>> = { html_obj: 'objets' };

/** The page that comes with the bestiary, for an ally that is as it stands there. */
function readySections(perso: Perso, slot: AllySlot, kept: Read): Read | undefined {
  const creature = creatureOfSlot(perso, slot);
  if (!creature || creature.carac_depend_du_perso || !isAllyNormal(perso, slot.prefix)) return undefined;
  if (!hasReadyPage(creature, perso.langue)) return undefined;
  const texts: WithFields<`txt_${string}`, string> = creature;
  return (field) => {
    const name = namesInBestiary[field] ?? field.replace('html_', '');
    const text = texts[`txt_${name}_${languageSuffix(perso.langue)}`] ?? '';
    if (field === 'html1') return chgtAvatar(text, creature.avatar);
    return (field === 'html_pv' && kept(field)) || text;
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
