/** What lists of items show beside the names: the number and its weight. */

import { Objet } from '../../model/objet';
import { chgtCharHtmlNorm } from '../../text/entities';
import { bilingual, type Language } from '../../text/language';
import { chgtArmNatName } from './natural-weapons';
import { shownWeight, weightOf } from './weight';

/** "(x3) - 7.5 lbs"; a single item shows its weight alone. */
export function countAndWeight(item: Objet, count: number, language: Language): string {
  const weight = `${shownWeight(count * weightOf(item), language)} ${bilingual(['lbs', 'kg'], language)}`;
  return `${count === 1 ? '' : `(x${count})`} - ${weight}`;
}

/** Natural weapons are listed with the dice of their size. */
const listedAs = (item: Objet, name: string) => chgtCharHtmlNorm(chgtArmNatName(item, name));

Objet.alwaysRules({
  nomCS_EN: (item, given) => given || listedAs(item, item.nom_EN),
  nomCS_FR: (item, given) => given || listedAs(item, item.nom_FR),
});
