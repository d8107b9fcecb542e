import { findStudiedPerso, getLa } from '../../app/studied';
import { headItemsIn, Objet } from '../../model/objet';
import { chgtCharHtmlNorm } from '../../text/entities';
import { chgtArmNatName } from './natural-weapons';
import { shownWeight, weightOf } from './weight';

/** What lists of items show beside the names: the category, the number and its weight. */

/** "(x3) - 7.5 lbs"; a single item shows its weight alone. */
function countAndWeight(item: Objet, count: number): string {
  const language = getLa();
  const weight = `${shownWeight(count * weightOf(item), language)} ${language === 'francais' ? 'kg' : 'lbs'}`;
  return `${count === 1 ? '' : `(x${count})`} - ${weight}`;
}

headItemsIn(getLa);

/** Natural weapons are listed with the dice of their size. */
const listedAs = (item: Objet, name: string) => chgtCharHtmlNorm(chgtArmNatName(item, name));

Objet.alwaysRules({
  nomCS_EN: (item, given) => given || listedAs(item, item.nom_EN),
  nomCS_FR: (item, given) => given || listedAs(item, item.nom_FR),
  nbEnt: (item, count) => (count !== '' && findStudiedPerso() ? countAndWeight(item, Number(count)) : ''),
});
