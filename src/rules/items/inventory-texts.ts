import { findStudiedPerso, getLa } from '../../app/studied';
import { headItemsIn, Objet } from '../../model/objet';
import { chgtCharHtmlNorm } from '../../text/entities';
import { chgtArmNatName } from './natural-weapons';
import { weightOf } from './weight';

/** What lists of items show beside the names: the category, the number and its weight. */

/** "(x3) - 7.5 lbs"; a single item shows its weight alone. */
function countAndWeight(item: Objet, count: number): string {
  const [perPound, unit] = getLa() === 'francais' ? [0.5, 'kg'] : [1, 'lbs'];
  const tenths = Math.floor(Number((10 * count * weightOf(item) * perPound).toFixed(6)));
  return `${count === 1 ? '' : `(x${count})`} - ${tenths / 10} ${unit}`;
}

headItemsIn(getLa);

/** Natural weapons are listed with the dice of their size. */
const listedAs = (item: Objet, name: string) => chgtCharHtmlNorm(chgtArmNatName(item, name));

Objet.alwaysRules({
  nomCS_EN: (item, given) => given || listedAs(item, item.nom_EN),
  nomCS_FR: (item, given) => given || listedAs(item, item.nom_FR),
  nbEnt: (item, count) => (count !== '' && findStudiedPerso() ? countAndWeight(item, Number(count)) : ''),
});
