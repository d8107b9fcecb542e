/*
 * Crosses the weapon catalogue with a list of qualities and makes one item row for each pairing it
 * allows. An item's id is the start of its quality's run plus the weapon's id, so renumbering
 * either one changes the ids of items. Names come from made, with the rating of composite bows
 * added first.
 */
import { itemKinds } from '../../model/ids/item-kinds';
import { weaponIds } from '../../model/ids/weapons';
import type { ObjetRow } from '../../model/objet';
import { manufacturedWeapons } from '../weapons';
import { enhancements, made, type Quality } from './rows';

const shieldBashes = [36, 37, 40, 41];

/** Every kind of weapon, by its id in the weapon catalogue. Fists come in no better quality; shields are armour. */
const listed = manufacturedWeapons
  .map(({ id }) => id)
  .filter((id) => ![weaponIds.unarmedStrike, ...shieldBashes].includes(id));
const compositeBows = [66, 68];

/**
 * The run of small +1 weapons starts at 330 + 104 = 434, so weapon 66 becomes item 500; the other
 * +1 run starts at 954 and makes it 1020.
 */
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
  return (isPlain ? [weaponIds.unarmedStrike, ...listed] : listed).map((weapon) => item(weapon, quality));
});

function item(arme: number, quality: Quality): ObjetRow {
  const { run, bonus, masterwork, small } = quality;
  // Holds only while the catalogue runs from id 1 in order and without gaps.
  const weapon = manufacturedWeapons[arme - 1];
  const rating = compositeBows.includes(arme) ? ' [+0]' : '';
  const names = made({ nom_EN: weapon.nom_EN + rating, nom_FR: weapon.nom_FR + rating }, quality);
  const shown = (weapon.nomV_EN || weapon.nom_EN) + rating + (bonus ? ` +${bonus}` : '');
  // nom_EN has to come after the spread to replace the built name, as for item 82 (16 + 66).
  return {
    ...names,
    id: run + arme,
    nom_EN: ownNames[run + arme] ?? names.nom_EN,
    nomV_EN: `${masterwork ? 'Masterwork ' : ''}${shown}${small ? ' S' : ''}`,
    type1: itemKinds.weapon,
    arme,
    ...(bonus && { arme_alt_base: bonus }),
  };
}
