/*
 * Makes one row for each firearm in each of four qualities, then adds two kinds of ammunition by
 * hand.
 */
import { itemKinds } from '../../model/ids/item-kinds';
import type { ObjetRow } from '../../model/objet';
import { firearms } from '../firearms';
import { made, type Quality } from './rows';

/**
 * Runs lie 20 apart, so firearm ids must stay within 1 to 20: a 21st plain one would get 7470 + 21
 * = 7491, the masterwork id of the first.
 */
const qualities: readonly Quality[] = [
  { run: 7470 },
  { run: 7490, masterwork: true },
  { run: 7510, masterwork: true, small: true },
  { run: 7530, small: true },
];

/** Firearms, and what they shoot. */
export const firearmItems: readonly ObjetRow[] = [
  ...qualities.flatMap((quality) =>
    firearms.map((weapon) => ({
      ...made(weapon, quality),
      id: quality.run + weapon.id,
      type1: itemKinds.weapon,
      arme: weapon.id,
    })),
  ),
  {
    id: 8380,
    nom_EN: 'Firearm Bullet and Powder',
    nom_FR: 'Balle et poudre',
    type1: itemKinds.ammunition,
    munition: 5,
  },
  {
    id: 40200,
    nom_EN: 'Alchemical Cartridge',
    nom_FR: 'Cartouche alchimique',
    type1: itemKinds.ammunition,
    munition: 6,
  },
];
