import { itemKinds } from '../../../model/ids/item-kinds';
import type { ObjetRow } from '../../../model/objet';
import type { PouvoirRow } from '../../../model/pouvoir';
import { itemPowers } from '../../powers/items';
import { carried, worn } from '../rows';

/** A line of a table of magic items. Weights are pounds, prices gold pieces; unique items have no price. */
export type MagicItem = readonly [
  id: number,
  english: string,
  french: string,
  casterLevel: number,
  price: number,
  weight?: number,
  power?: number,
  more?: Partial<ObjetRow>,
];

/** Magic items that give their powers to whoever wears or wields them. */
export function wornItems(shared: Partial<ObjetRow>, rows: readonly MagicItem[]): ObjetRow[] {
  return rows.map((row) => item(shared, worn, row));
}

/** Magic items that give their powers to whoever carries them. */
export function carriedItems(shared: Partial<ObjetRow>, rows: readonly MagicItem[]): ObjetRow[] {
  return rows.map((row) => item(shared, carried, row));
}

/** Wondrous items for one place of the body. */
export function wornOn(emplacement: string, rows: readonly MagicItem[]): ObjetRow[] {
  return wornItems({ type1: itemKinds.wondrous, emplacement }, rows);
}

/** Wondrous items that are worn nowhere. */
export function slotless(rows: readonly MagicItem[]): ObjetRow[] {
  return carriedItems({ type1: itemKinds.wondrous }, rows);
}

/** An item of another category that strikes as a weapon of this kind. */
export function alsoWeapon(arme: number, arme_alt_base: number, more: Partial<ObjetRow> = {}): Partial<ObjetRow> {
  return { type2: itemKinds.weapon, arme, arme_alt_base, ...more };
}

function item(shared: Partial<ObjetRow>, gives: typeof worn, row: MagicItem): ObjetRow {
  const [id, nom_EN, nom_FR, NLS_base, prix_base, poids_base = 0, power = 0, more] = row;
  return {
    ...shared,
    id,
    nom_EN,
    nom_FR,
    nomV_EN: inNaturalOrder(nom_EN),
    NLS_base,
    prix_base,
    poids_base,
    ...(power > 0 && gives(power)),
    ...more,
  };
}

/** "Boots, Winged" stand beside the other boots in lists; elsewhere they are "Winged Boots". */
function inNaturalOrder(name: string): string {
  const comma = name.lastIndexOf(', ');
  return comma < 0 || name.endsWith(']') ? name : `${name.slice(comma + 2)} ${name.slice(0, comma)}`;
}

const powers = new Map(itemPowers.map((power) => [power.id, power]));

/** One item in several strengths, each called like the power that it gives; ids and powers follow each other. */
export function series(
  first: number,
  firstPower: number,
  casterLevel: number,
  weight: number,
  prices: readonly number[],
): MagicItem[] {
  return prices.map((price, place) => {
    const power = powers.get(firstPower + place) as PouvoirRow;
    const { nom_EN, nom_FR = nom_EN, nomV_EN, nomV_FR } = power;
    const shown = { ...(nomV_EN && { nomV_EN }), ...(nomV_FR && { nomV_FR }) };
    return [first + place, nom_EN, nom_FR, casterLevel, price, weight, power.id, shown];
  });
}
