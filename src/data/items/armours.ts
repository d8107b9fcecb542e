import type { ObjetRow } from '../../model/objet';
import { armours } from '../armours';
import { enhancements, made, type Quality } from './rows';

/** Armours and shields of the equipment lists, by their ids in the armour catalogue. */
const ARMOUR = 11;
const SHIELD = 12;
const WEAPON = 13;
const listed = [1, 3, 5, 6, 7, 9, 10, 12, 13, 14, 15, 17, 18, 19, 20, 23, 24, 25];

const qualities: readonly Quality[] = [
  { run: 1615 },
  { run: 1640, masterwork: true },
  ...enhancements.map((bonus) => ({ run: 1640 + 25 * bonus, bonus })),
  ...enhancements.map((bonus) => ({ run: 1915 - 25 * bonus, bonus, small: true })),
  { run: 1915, masterwork: true, small: true },
  { run: 1940, small: true },
];

export const armourItems: readonly ObjetRow[] = qualities.flatMap((quality) => listed.map((id) => item(id, quality)));

function item(id: number, quality: Quality): ObjetRow {
  const armour = armours[id - 1];
  return {
    id: quality.run + id,
    ...made(armour, quality),
    ...(armour.bouclier ? { type1: SHIELD, bouclier: id } : { type1: ARMOUR, armure: id }),
    ...(armour.arme && { type2: WEAPON, arme: armour.arme }),
    ...(quality.bonus && { armure_bou_alt: quality.bonus }),
  };
}
