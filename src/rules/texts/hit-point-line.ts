import { getTextLangue } from '../../app/language';
import type { Language } from '../../text/language';

/** The maximum in a sheet's line of hit points: "<b>hp</b> 15/22 (3d8+9)". */
export function findPVMaxMons2(sheet: string, language: Language): number {
  const label = `<b>${getTextLangue('hp', language)}</b>`;
  const line = sheet.slice(sheet.indexOf(label) + label.length);
  return Number.parseInt(line.slice(line.indexOf('/') + 1), 10);
}

/** The same in a sheet of either language. */
export function findPVMaxMons(sheet: string): number {
  return findPVMaxMons2(sheet, sheet.includes('<b>hp</b>') ? 'english' : 'francais');
}
