/*
 * Works out what one unit of an item weighs in pounds, and turns pounds into display text. A base
 * weight on the record wins outright; otherwise a catalogue weight chosen by item kind is
 * multiplied by a size factor and a material factor. Amounts stay in pounds until shownWeight
 * halves them for French.
 */
import { itemKinds } from '../../model/ids/item-kinds';
import { sizes } from '../../model/ids/sizes';
import type { Objet } from '../../model/objet';
import { Armures } from '../../store/armours';
import { Munitions } from '../../store/materials';
import { Armes } from '../../store/weapons';
import { bilingual, type Language } from '../../text/language';
import { cutTo } from '../../text/numbers';
import { measureText } from '../../text/units';
import { isOf } from './materials';

/** What armours and shields weigh by size, from Fine to Colossal. */
const armourFactors = [0.1, 0.1, 0.1, 0.5, 1, 2, 5, 8, 12];

/** Pounds as the language shows them, French in kilograms. */
export function shownWeight(pounds: number, language: Language, decimals = 1): string {
  return measureText(cutTo(decimals, bilingual([pounds, pounds / 2], language)), language);
}

/** The weight of one unit in pounds. */
export function weightOf(item: Objet): number {
  if (item.poids_base) return item.poids_base;
  // The halvings multiply, so an item of both materials would weigh a quarter.
  const lighter = (isOf(item, 'ebenite') ? 0.5 : 1) * (isOf(item, 'mithral') ? 0.5 : 1);
  return mediumWeight(item) * sizeFactor(item) * lighter;
}

function mediumWeight(item: Objet): number {
  switch (item.type1) {
    case itemKinds.armour:
      return Armures.getById(item.armure)?.poids ?? 0;
    case itemKinds.shield:
      return Armures.getById(item.bouclier)?.poids ?? 0;
    case itemKinds.weapon:
      return Armes.getById(item.arme)?.poids ?? 0;
    case itemKinds.ammunition:
      return Munitions.getById(item.munition)?.poids ?? 0;
    default:
      return 0;
  }
}

function sizeFactor({ type1, taille }: Objet): number {
  const isWorn = type1 === itemKinds.armour || type1 === itemKinds.shield;
  // Worn sizes count from 1, so size 5 reads index 4, factor 1. Other items double with each size:
  // one above medium gives 2, one below 0.5.
  return isWorn ? armourFactors[taille - 1] : 2 ** (taille - sizes.medium);
}
