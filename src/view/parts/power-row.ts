import type { Pouvoir } from '../../model/pouvoir';
import { type Language, languageSuffix } from '../../text/language';
import './power-row.css';

/** A power in a list: its kind or school as a picture, its name with what is to be noted about it, its descriptors. */
export function powerRow(language: Language): (power: Pouvoir, note?: string) => string {
  return (power, note = '') => {
    const name = power[`nom_${languageSuffix(language)}`] + note;
    return `<span class="power"><img src="${power.sort_icon}" alt="">${name}${power.sort_icon2}</span>`;
  };
}
