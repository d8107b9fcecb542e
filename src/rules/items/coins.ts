/** Money. Coins are items; amounts are in gold pieces and are counted in whole copper pieces. */

import type { Perso } from '../../model/perso';
import { storagePlaces } from '../../model/tables/storage-places';
import { calcNbObj, convEntNum } from './places';
import { addObjEnt, jeterObjEnt } from './units';

const coins = {
  po: { item: 1, worth: 100 },
  pc: { item: 2, worth: 1 },
  pa: { item: 3, worth: 10 },
  pp: { item: 4, worth: 1000 },
} as const;

type CoinCode = keyof typeof coins;

const smallestFirst = ['pc', 'pa', 'po', 'pp'] as const;

export function isCoin(item: number): boolean {
  return Object.values(coins).some((coin) => coin.item === item);
}

function inCopper(gold: number): number {
  return Math.round(100 * gold);
}

/** The coins of one kind in a place, by its number. */
export function calcCoinEnt(perso: Perso, place: number, coin: string): number {
  return coin in coins ? calcNbObj(perso, convEntNum(place), coins[coin as CoinCode].item) : 0;
}

function coinsOf(perso: Perso, coin: CoinCode): number {
  return storagePlaces.reduce((sum, { number }) => sum + calcCoinEnt(perso, number, coin), 0);
}

/** What the character's coins are worth, in gold pieces. */
export function wealthOf(perso: Perso): number {
  return smallestFirst.reduce((sum, coin) => sum + coins[coin].worth * coinsOf(perso, coin), 0) / 100;
}

/** Puts money into the backpack. */
export function addOr(perso: Perso, gold: number, withPlatinum: boolean): void {
  let rest = inCopper(gold);
  const largestFirst = smallestFirst.toReversed().filter((coin) => coin !== 'pp' || withPlatinum);
  for (const coin of largestFirst) {
    const { item, worth } = coins[coin];
    addObjEnt(perso, 'sac_a_dos', item, Math.floor(rest / worth));
    rest %= worth;
  }
}

/** Pays a price, small coins first, and puts the change into the backpack. False when the character cannot pay. */
export function depenserOr(perso: Perso, gold: number): boolean {
  const price = inCopper(gold);
  if (price > inCopper(wealthOf(perso))) return false;
  let owed = price;
  for (const coin of smallestFirst) {
    const { worth } = coins[coin];
    const count = Math.min(coinsOf(perso, coin), Math.ceil(owed / worth));
    takeCoins(perso, coin, count);
    owed -= count * worth;
    if (owed <= 0) break;
  }
  addOr(perso, -owed / 100, true);
  return true;
}

function takeCoins(perso: Perso, coin: CoinCode, count: number): void {
  let left = count;
  for (const { number, field } of storagePlaces) {
    const taken = Math.min(left, calcCoinEnt(perso, number, coin));
    jeterObjEnt(perso, field, coins[coin].item, taken, 1);
    left -= taken;
  }
}
