import type { ObjetRow } from '../../model/objet';
import { manufacturedWeapons } from '../weapons';
import { enhancements, made, type Quality } from './rows';

/** The weapons of the equipment lists, by their ids in the weapon catalogue. Fists come in no better quality. */
const WEAPON = 13;
const unarmedStrike = 1;
const listed = [
  ...[3, 5, 6, 7, 9, 11, 12, 13, 14, 15, 17, 18, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31, 32, 33, 34, 35, 39],
  ...[42, 43, 44, 45, 46, 47, 48, 51, 52, 53, 54, 55, 56, 58, 59, 60, 61, 63, 65, 66, 67, 68, 72, 73, 74, 75, 76, 79],
  ...[80, 82, 83, 84, 85, 87, 89, 90, 91, 93, 94, 95, 96, 98, 100],
];
const compositeBows = [66, 68];

const qualities: readonly Quality[] = [
  { run: 16 },
  { run: 121, masterwork: true },
  { run: 225, masterwork: true, small: true },
  { run: 330, small: true },
  ...enhancements.map((bonus) => ({ run: 330 + 104 * bonus, bonus, small: true })),
  ...enhancements.map((bonus) => ({ run: 850 + 104 * bonus, bonus })),
];

/** Names serve as search keys, so this one keeps the two blanks that it was given. */
const ownNames: Readonly<Record<number, string>> = { 82: 'Shortbow, Composite  [+0]' };

export const weaponItems: readonly ObjetRow[] = qualities.flatMap((quality) => {
  const isPlain = !quality.masterwork && !quality.bonus;
  return (isPlain ? [unarmedStrike, ...listed] : listed).map((weapon) => item(weapon, quality));
});

function item(arme: number, quality: Quality): ObjetRow {
  const { run, bonus, masterwork, small } = quality;
  const weapon = manufacturedWeapons[arme - 1];
  const rating = compositeBows.includes(arme) ? ' [+0]' : '';
  const names = made({ nom_EN: weapon.nom_EN + rating, nom_FR: weapon.nom_FR + rating }, quality);
  const shown = (weapon.nomV_EN || weapon.nom_EN) + rating + (bonus ? ` +${bonus}` : '');
  return {
    ...names,
    id: run + arme,
    nom_EN: ownNames[run + arme] ?? names.nom_EN,
    nomV_EN: `${masterwork ? 'Masterwork ' : ''}${shown}${small ? ' S' : ''}`,
    type1: WEAPON,
    arme,
    ...(bonus && { arme_alt_base: bonus }),
  };
}
