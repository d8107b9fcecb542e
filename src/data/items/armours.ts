import type { ObjetRow } from '../../model/objet';
import { armours } from '../armours';

/** Armours and shields of the equipment lists, by their ids in the armour catalogue. */
const ARMOUR = 11;
const SHIELD = 12;
const WEAPON = 13;
const SMALL = 4;
const listed = [1, 3, 5, 6, 7, 9, 10, 12, 13, 14, 15, 17, 18, 19, 20, 23, 24, 25];

interface Quality {
  /** An item's id is this plus the id of its armour. */
  run: number;
  bonus?: number;
  masterwork?: boolean;
  small?: boolean;
}

const bonuses = [1, 2, 3, 4, 5];

const qualities: readonly Quality[] = [
  { run: 1615 },
  { run: 1640, masterwork: true },
  ...bonuses.map((bonus) => ({ run: 1640 + 25 * bonus, bonus })),
  ...bonuses.map((bonus) => ({ run: 1915 - 25 * bonus, bonus, small: true })),
  { run: 1915, masterwork: true, small: true },
  { run: 1940, small: true },
];

export const armourItems: readonly ObjetRow[] = qualities.flatMap((quality) => listed.map((id) => item(id, quality)));

function item(id: number, { run, bonus, masterwork, small }: Quality): ObjetRow {
  const armour = armours[id - 1];
  const enhancement = bonus ? ` +${bonus}` : '';
  return {
    id: run + id,
    nom_EN: `${armour.nom_EN}${enhancement}${masterwork ? ', Masterwork' : ''}${small ? ', S' : ''}`,
    nom_FR: `${armour.nom_FR}${enhancement}${small ? ' P' : ''}${masterwork ? ' de maître' : ''}`,
    ...(armour.bouclier ? { type1: SHIELD, bouclier: id } : { type1: ARMOUR, armure: id }),
    ...(armour.arme && { type2: WEAPON, arme: armour.arme }),
    ...(bonus && { armure_bou_alt: bonus }),
    ...(masterwork && { maitre_base: true }),
    ...(small && { taille: SMALL }),
  };
}
