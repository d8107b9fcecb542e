/*
 * Crosses the armour catalogue with a table of qualities, one row for each pair, then adds two
 * spiked shields written out by hand. Ids are computed from kind and quality, so the order and
 * numbering of both tables decide them. The rows are built while the module loads, so the tables
 * and constants they use must stand above the exported list.
 */
import { itemKinds } from '../../model/ids/item-kinds';
import type { ObjetRow } from '../../model/objet';
import { armours } from '../armours';
import { enhancements, made, type Quality } from './rows';

const qualities: readonly Quality[] = [
  { run: 1615 },
  { run: 1640, masterwork: true },
  ...enhancements.map((bonus) => ({ run: 1640 + 25 * bonus, bonus })),
  ...enhancements.map((bonus) => ({ run: 1915 - 25 * bonus, bonus, small: true })),
  { run: 1915, masterwork: true, small: true },
  { run: 1940, small: true },
];

/** The runs have room for so many kinds. A kind beyond them has its qualities side by side, from the first id below. */
const KINDS_IN_RUNS = 25;
const FIRST_BEYOND_RUNS = 4600;

/**
 * Kind 25 in the first quality gets 1615 + 25 = 1640, and masterwork begins at 1641, so the two
 * runs don't overlap. Kind 26 begins at 4600. The quality must be an object from the table itself:
 * indexOf compares identity, and a copy would give -1.
 */
function itemId(kind: number, quality: Quality): number {
  if (kind <= KINDS_IN_RUNS) return quality.run + kind;
  return FIRST_BEYOND_RUNS + (kind - KINDS_IN_RUNS - 1) * qualities.length + qualities.indexOf(quality);
}

const spiked = { type1: itemKinds.shield, type2: itemKinds.weapon, pointes: true };
const spikedShields: readonly ObjetRow[] = [
  {
    id: 4598,
    nom_EN: 'Shield, light steel, Spiked',
    nom_FR: 'Rondache en acier à pointes',
    ...spiked,
    bouclier: 20,
    arme: 37,
    prix_base: 19,
    poids_base: 11,
  },
  {
    id: 4599,
    nom_EN: 'Shield, heavy steel, Spiked',
    nom_FR: 'Écu en acier à pointes',
    ...spiked,
    bouclier: 24,
    arme: 41,
    prix_base: 30,
    poids_base: 20,
  },
];

/** Every kind of armour and shield, in every quality. */
export const armourItems: readonly ObjetRow[] = [
  ...qualities.flatMap((quality) => armours.map(({ id }) => item(id, quality))),
  ...spikedShields,
];

function item(id: number, quality: Quality): ObjetRow {
  // The id serves as a position, so catalogue ids must run from 1 without gaps.
  const armour = armours[id - 1];
  return {
    id: itemId(id, quality),
    ...made(armour, quality),
    ...(armour.bouclier ? { type1: itemKinds.shield, bouclier: id } : { type1: itemKinds.armour, armure: id }),
    ...(armour.arme && { type2: itemKinds.weapon, arme: armour.arme }),
    ...(quality.bonus && { armure_bou_alt: quality.bonus }),
  };
}
