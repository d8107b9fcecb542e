import { getTextLangue2 } from '../../app/language';
import { safeText } from '../../text/entities';
import type { Language } from '../../text/language';
import { convTai } from '../../text/units';
import { majGest } from '../texts/capitals';

/**
 * An item's name as attack lines begin with it. A weapon that fits its wielder does not tell its size; magic stands in
 * italics.
 */
export function genObjNomHtml(
  name: string,
  size: number,
  fittingSize: number,
  sizeChange: number,
  isMagic: boolean,
  enhancement: number,
  language: Language,
): string {
  const sizeWord = getTextLangue2(convTai(size + sizeChange), language);
  const fits = size + sizeChange === fittingSize;
  const shown = fits ? `${name} `.replace(new RegExp(`,? ${sizeWord} `), ' ').trimEnd() : name;
  const written = majGest(safeText(shown).toLowerCase(), language);
  return isMagic || enhancement > 0 ? `<i>${written}</i>, ` : `${written}, `;
}
