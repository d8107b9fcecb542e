import type { ObjetRow } from '../../model/objet';
import { manufacturedWeapons } from '../weapons';

/** The weapons of the equipment lists, by their ids in the weapon catalogue. Unarmed strikes come in no better quality. */
const unarmedStrike = 1;
const listed = [
  ...[3, 5, 6, 7, 9, 11, 12, 13, 14, 15, 17, 18, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31, 32, 33, 34, 35, 39],
  ...[42, 43, 44, 45, 46, 47, 48, 51, 52, 53, 54, 55, 56, 58, 59, 60, 61, 63, 65, 66, 67, 68, 72, 73, 74, 75, 76, 79],
  ...[80, 82, 83, 84, 85, 87, 89, 90, 91, 93, 94, 95, 96, 98, 100],
];

const SMALL = 4;
const WEAPON = 13;
const composite = [66, 68];

interface Quality {
  /** An item's id is this plus the id of its weapon. */
  run: number;
  bonus?: number;
  masterwork?: boolean;
  small?: boolean;
}

const bonuses = [1, 2, 3, 4, 5];

const qualities: readonly Quality[] = [
  { run: 16 },
  { run: 121, masterwork: true },
  { run: 225, masterwork: true, small: true },
  { run: 330, small: true },
  ...bonuses.map((bonus) => ({ run: 330 + 104 * bonus, bonus, small: true })),
  ...bonuses.map((bonus) => ({ run: 850 + 104 * bonus, bonus })),
];

export const weaponItems: readonly ObjetRow[] = qualities.flatMap((quality) => {
  const isPlain = !quality.masterwork && !quality.bonus;
  return (isPlain ? [unarmedStrike, ...listed] : listed).map((weapon) => item(weapon, quality));
});

function item(id: number, { run, bonus, masterwork, small }: Quality): ObjetRow {
  const weapon = manufacturedWeapons[id - 1];
  const rating = composite.includes(id) ? ' [+0]' : '';
  const enhancement = bonus ? ` +${bonus}` : '';
  const english = weapon.nom_EN + (run + id === 82 ? ' ' : '') + rating + enhancement;
  const shown = (weapon.nomV_EN || weapon.nom_EN) + rating + enhancement;
  return {
    id: run + id,
    nom_EN: `${english}${masterwork ? ', Masterwork' : ''}${small ? ', S' : ''}`,
    nom_FR: `${weapon.nom_FR}${rating}${enhancement}${small ? ' P' : ''}${masterwork ? ' de maître' : ''}`,
    nomV_EN: `${masterwork ? 'Masterwork ' : ''}${shown}${small ? ' S' : ''}`,
    type1: WEAPON,
    arme: id,
    ...(bonus && { arme_alt_base: bonus }),
    ...(masterwork && { maitre_base: true }),
    ...(small && { taille: SMALL }),
  };
}
