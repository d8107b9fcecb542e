import type { Pouvoir } from '../model/pouvoir';
import { ending } from '../rules/texts/names';
import './power-row.css';

/** A power in a list: its kind or school as a picture, its name, its descriptors. */
export function powerRow(language: string): (power: Pouvoir) => string {
  return (power) =>
    `<span class="power"><img src="${power.sort_icon}" alt="">${power[`nom_${ending(language)}`]}${power.sort_icon2}</span>`;
}
