/** A whole character or one of its allies, worked out, as the checks look at it. */

import { AlliesPer } from '../../src/model/allies-per';
import { Perso } from '../../src/model/perso';
import { contextOf } from '../../src/rules/character-context';
import type { Context } from '../../src/rules/context';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { afficheView } from '../../src/rules/sheet/page';
import { slotsInUse } from '../../src/rules/slots/slots';
import { AlliesPers, Persos } from '../../src/store/persisted';
import { settings } from '../../src/store/settings';
import { chgtCharHtmlRev } from '../../src/text/entities';
import { character } from '../rules/character';

export interface Sheet {
  c: Context;
  /** Who it is, for a report. */
  name: string;
  /** What a reader sees with the information switched on, line by line. */
  text: string;
}

export function linesOf(html: string): string {
  const text = html.replaceAll(/<\/?(br|div|tr|td)\b[^>]*>/g, '\n').replaceAll(/<[^>]*>/g, '');
  const letters = chgtCharHtmlRev(text.replaceAll('&mdash;', '—').replaceAll('&nbsp;', ' '));
  return letters.replaceAll(/&#?\w+;/g, '·');
}

export function sheetOf(c: Context): Sheet {
  const name = c.creature?.nom_EN ?? linesOf(c.master.txt_classes);
  return { c, name, text: linesOf(afficheView(c.master, c.slot.prefix, true)) };
}

/** The character's sheet, then those of its allies. */
export function sheetsOf(perso: Perso): Sheet[] {
  recalculate(perso, { everything: true });
  return [contextOf(perso), ...slotsInUse(perso)].map(sheetOf);
}

/** A copy of a character to go on with, in use and alone in the app. */
export function twinOf(perso: Perso, changes: Partial<Perso> = {}, allies: Partial<AlliesPer> = {}): Perso {
  const twin = Object.assign(Perso.copy(perso), changes);
  Persos.replace([twin]);
  AlliesPers.replace([new AlliesPer({ ...allies, saveId: twin.saveId })]);
  settings().persoUtilise = twin.id;
  return twin;
}

const [FROST_TOUCHED, HYPNOTIC_PATTERN] = [7294, 2856];

/** For what any character can carry or suffer: a short sheet, with a spell and a spell-like ability. */
export const passerBy = (): Perso =>
  character('human sorcerer 6, Str 16, Dex 16, Con 16, Int 16, Wis 16, Cha 16', {
    owns: [FROST_TOUCHED],
    with: { grimoire1: `${HYPNOTIC_PATTERN},` },
  });
