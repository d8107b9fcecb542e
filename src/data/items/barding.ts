import { itemKinds } from '../../model/ids/item-kinds';
import { sizes } from '../../model/ids/sizes';
import type { ObjetRow } from '../../model/objet';
import { armours } from '../armours';

const FIRST_ID = 40_210;
/** From padded armour to full plate: the armours of the core rules, by their ids in the armour catalogue. */
const usual = [1, 3, 5, 6, 7, 9, 10, 12, 13, 14, 15, 17];

const fits = [
  { taille: sizes.medium, english: '', french: '' },
  { taille: sizes.large, english: ', L', french: ' G' },
];

/** Armour for mounts and companions. Its price follows from its English name. */
export const barding: readonly ObjetRow[] = fits.flatMap(({ taille, english, french }, fit) =>
  usual.map((kind, place) => ({
    id: FIRST_ID + fit * usual.length + place,
    nom_EN: `${armours[kind - 1].nom_EN} (barding)${english}`,
    nom_FR: `${armours[kind - 1].nom_FR} (barde)${french}`,
    type1: itemKinds.armour,
    armure: kind,
    taille,
  })),
);
