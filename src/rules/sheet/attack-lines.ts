/** An attack line as the sheet sets it: what is rolled stands out, and its marks say what they mean. */

import type { Wording } from '../wording';
import { NO_BREAK } from './typesetting';

/** By their letters in the icon font. */
const meanings: Readonly<Record<string, string>> = { l: 'Attack in use', 9: 'In both hands', m: 'In another form' };

const mark = /( ?)<span style="font-family:glyphex[^>]*>(.)<\/span>/g;

/** ", +6/+1 (1d8+3": the bonuses after a weapon's name, and the damage where that comes first in the parentheses. */
const rolled = /, ([+-]\d+(?:\/[+-]\d+)*)(?= contact| [([<]|$)(?:((?: contact)? \()(\d[\dd+-]*(?=[ ,/)])))?/g;

export function setAttack(line: string, { said }: Pick<Wording, 'said'>): string {
  const text = line
    .replaceAll(rolled, (_, bonuses: string, between?: string, damage?: string) => {
      return `, <strong class="to-hit">${bonuses}</strong>${damage ? `${between}<strong>${damage}</strong>` : ''}`;
    })
    .replaceAll(mark, (found, blank: string, letter: string) => {
      const meaning = said(meanings[letter]);
      const sign = `<span role="img" aria-label="${meaning}" title="${meaning}">${found.trimStart()}</span>`;
      return (blank && NO_BREAK) + sign;
    });
  return text && `<div class="attack-line">${text}</div>`;
}
