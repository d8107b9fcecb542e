/** What menus and selects offer. */

import { masterpiecesMenu, menus } from '../data/menus';
import {
  attackTypes,
  carriedNowhere,
  fixedPlaces,
  fortifications,
  grades,
  namedPlaces,
  powerTypes,
  spellResistances,
} from '../data/pick-lists';
import { AttOpt } from '../model/att-opt';
import { Entrepot, Menu, ProprieteOption, TypAtt, TypeDePou, TypeDObjet } from '../model/pick-list-entries';
import { Store } from '../platform/store';
import { range } from '../text/sequences';
import { convTypeText } from '../text/vocabulary';
import { catalogue } from './catalogue';

export const Menus = catalogue(Menu, menus, [masterpiecesMenu]);
export const TypAtts = catalogue(TypAtt, attackTypes);
export const TypesDePou = catalogue(TypeDePou, powerTypes);
export const TypesDObjets = catalogue(TypeDObjet, itemCategories());

/** The places of the character in use. */
export const Entrepots = catalogue(Entrepot, fixedPlaces, namedPlaces);
/** Where a named place can be carried. */
export const Entrepots2 = catalogue(Entrepot, [carriedNowhere], fixedPlaces);

export const ProprieteOptions = catalogue(ProprieteOption, fortifications);
export const ProprieteOptions2 = catalogue(ProprieteOption, grades);
export const ProprieteOptions3 = catalogue(ProprieteOption, spellResistances);

const optionCount = 10;
/**
 * Only the id is passed in, so every other field starts as the AttOpt constructor leaves it.
 */
export const AttOpts = new Store(range(1, optionCount).map((id) => new AttOpt({ id })));

/**
 * Must stay a function declaration: TypesDObjets calls it above this point while the module loads,
 * and a const arrow function here would not be initialised yet.
 */
function itemCategories() {
  // Kept inside for the same reason: that early call could not read a module constant declared
  // down here.
  const categoryCount = 28;
  // Ids start at 1 and are the numbers passed to convTypeText: index 0 gives id 1, index 27 gives
  // id 28.
  return Array.from({ length: categoryCount }, (_, index) => ({
    id: index + 1,
    nom_EN: convTypeText(index + 1, 'english'),
    nom_FR: convTypeText(index + 1, 'francais'),
  }));
}
