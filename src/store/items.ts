import { itemFiles } from '../data/items';
import { itemKinds } from '../model/ids/item-kinds';
import { weaponIds } from '../model/ids/weapons';
import { Objet, type ObjetRow } from '../model/objet';
import { Store } from '../platform/store';
import { chgtCharHtmlRev } from '../text/entities';
import { Armures } from './armours';
import { catalogueOf, catalogueValues, withNameEntities } from './catalogue';
import { inIdOrder } from './in-id-order';
import { Pouvoirs } from './powers';
import { Armes } from './weapons';

function isNaturalWeapon({ type1, type2, arme }: { type1: number; type2: number; arme: number }): boolean {
  return (
    type1 !== itemKinds.ammunition && [type1, type2].includes(itemKinds.weapon) && Boolean(Armes.getById(arme)?.nat)
  );
}

Objet.alwaysRules({
  nomSL_EN: (item, given) => chgtCharHtmlRev(given || (Pouvoirs.getById(item.sort_lie)?.nomV_EN ?? '')),
  nomSL_FR: (item, given) => chgtCharHtmlRev(given || (Pouvoirs.getById(item.sort_lie)?.nomV_FR ?? '')),
  arme_nat: isNaturalWeapon,
});

/** Until they are computed, the statistics of an item are those that were entered. */
const statistics = (['arme_alt', 'NLS', 'prix', 'poids', 'pr', 'ps', 'maitre', 'pou_arme_txt'] as const).map(
  (field) => [field, `${field}_base`] as const,
);

function itemOf(row: ObjetRow): Objet {
  const values: Record<string, unknown> = catalogueValues(row);
  // Potions, scrolls and wands are called after their spells.
  if (row.sort_lie) withNameEntities(values);
  for (const [field, entered] of statistics) if (values[entered]) values[field] = values[entered];
  return new Objet(values);
}

const rows = inIdOrder(...itemFiles);

/** The shipped items. */
export const Objets_DB = catalogueOf(rows, itemOf);

/** Every item that the app knows: the shipped ones, then those that the player made. */
export const Objets = catalogueOf(rows, ({ id }) => Objets_DB.getById(id) as Objet);

/** The kind of weapon that an item is. */
export const weaponOf = (item: number) => Armes.getById(Objets.getById(item)?.arme ?? 0);

// What pickers offer

/** Weapons and ammunition of the character whose attacks are being set up. */
export const Objets_armesChoix = new Store<Objet>();
export const Objets_mun = new Store<Objet>();

/** No choice: the claws that a demon armour gives, and a double of the bite that comes in every size. */
const notChosen = [2690, 2691, 2692];
export const Objets_armesNatChoix = new Store(() =>
  Objets.where((item) => item.type1 === itemKinds.weapon && item.arme_nat && !notChosen.includes(item.id)),
);

/** Kinds of weapon, armour and shield for new items. A splash and an improvised weapon are none. */
const notMade: readonly number[] = [weaponIds.splashWeapon, weaponIds.improvisedWeapon];
export const Armes_temp1 = new Store(() => Armes.where(({ id, nat, sort }) => !nat && !sort && !notMade.includes(id)));
export const Armures_temp1 = new Store(() => Armures.where((kind) => !kind.bouclier));
export const Boucliers_temp1 = new Store(() => Armures.where((kind) => kind.bouclier));
