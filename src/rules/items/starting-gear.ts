/** What traits give a new character. */

import { getTextLangue } from '../../app/language';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import type { Perso } from '../../model/perso';
import { Entrepots } from '../../store/pick-lists';
import { Races } from '../../store/races';
import { de } from '../../text/dice';
import { isPouIn, isPouInOu } from '../../text/id-lists';
import type { PlaceField } from './places';
import { addObjEnt } from './units';

/**
 * One row puts one kind of item in one place. A trait that brings several things has several rows.
 */
interface Gift {
  /**
   * Any one of these is enough, and a character with two of them still gets the gift once.
   */
  traits: readonly number[];
  /** Several gifts of one trait follow each other. */
  place: PlaceField;
  /**
   * A function where the item depends on the size of the race.
   */
  item: number | ((size: number) => number);
  /**
   * Left out for a single piece.
   */
  count?: (size: number) => number;
}

/**
 * Rows are independent and add up: traits 6785 and 7362 together put 300 + 100 = 400 gold pieces
 * in the same place. Counts are functions so that a die is rolled anew at each call.
 */
const gifts: readonly Gift[] = [
  { traits: [6785], place: 'sac_a_dos', item: itemIds.goldPiece, count: () => 300 },
  { traits: [7362], place: 'sac_a_dos', item: itemIds.goldPiece, count: () => 100 },
  { traits: [6862], place: 'sac_a_dos', item: 4298, count: () => de('1d4') },
  { traits: [6813], place: 'sac_a_dos', item: itemIds.goldPiece, count: () => 300 },
  { traits: [6825], place: 'sac_a_dos', item: itemIds.goldPiece, count: () => 150 },
  { traits: [6808], place: 'sac_a_dos', item: 4297 },
  { traits: [6781, 6791], place: 'ceinture', item: 4296 }, // Untold: 6781
  { traits: [6185], place: 'ceinture', item: (size) => (size === sizes.medium ? 4251 : 4254) },
  { traits: [6844, 7818], place: 'ceinture', item: 2037 },
  { traits: [6844, 7818], place: 'dos', item: 2112 },
  { traits: [6903], place: 'ceinture', item: itemIds.goldPiece, count: (size) => (size >= sizes.medium ? 126 : 230) },
  { traits: [6748], place: 'monture', item: 2142 },
  { traits: [6748], place: 'monture', item: 2141 },
  { traits: [6748], place: 'monture', item: 2129 },
  { traits: [6748], place: 'monture', item: 2133, count: () => 30 },
];

/**
 * This trait also has rows among the gifts above. Its horse is handled apart because the store
 * depends on what the character already holds.
 */
const FRIENDS_AND_ENEMIES = 6748;
const HORSE_OF_FRIENDS = 2136;
const PIONEER = '6193,6205,6206,6207,6208,5662,';
const HORSE_OF_PIONEERS = 2137;

/** Adds the gear that the powers of a new character bring. */
export function addObjCreaPer(perso: Perso, powers: string): void {
  // An unknown race counts as medium.
  const size = Number(Races.getById(perso.race)?.taille ?? sizes.medium);
  for (const { traits, place, item, count } of gifts) {
    if (!traits.some((trait) => isPouIn(powers, trait))) continue;
    // Adds to what is already held, so running this twice for one character would double the gear.
    addObjEnt(perso, place, typeof item === 'number' ? item : item(size), count?.(size) ?? 1);
  }
  if (isPouIn(powers, FRIENDS_AND_ENEMIES)) {
    // The first store holds the gold of a character who starts above level 1.
    const store = perso.entrepot1 === '' ? 'entrepot1' : 'entrepot2';
    // Comes after the gifts, and the choice of store rests on entrepot1 as it stands at this
    // moment.
    putInStore(perso, store, HORSE_OF_FRIENDS, 'Goods');
  }
  if (isPouInOu(powers, PIONEER)) putInStore(perso, 'entrepot2', HORSE_OF_PIONEERS, 'Animals');
}

/**
 * Renames the store as well as filling it, replacing the name it had.
 */
function putInStore(perso: Perso, store: 'entrepot1' | 'entrepot2', item: number, name: string): void {
  // The character keeps the name in its own language, while the pick list row below takes the
  // English one.
  perso[`${store}_nom`] = getTextLangue(name, perso.langue);
  const row = Entrepots.find('codeEnt', store);
  if (row) row.nom_EN = name;
  addObjEnt(perso, store, item, 1);
}

const USKWOOD_TOKEN = 4702;

/** Adds what the feats of a new level bring. */
export function addObjLevPer(perso: Perso, gained: { dons: string }): void {
  // Expects just the feats gained now: passing a feat held before would add another token.
  if (isPouIn(gained.dons, powerIds.shadeOfTheUskwood)) addObjEnt(perso, 'ceinture', USKWOOD_TOKEN, 1);
}
