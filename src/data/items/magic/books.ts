/*
 * Lists the books as wondrous items that give their power to whoever carries them. The golem
 * manuals and the last book are written out, while the ability books are computed from
 * abilityBooks and spread in between.
 */
import type { ObjetRow } from '../../../model/objet';
import { abilityBooks } from '../../powers/items/books';
import { type MagicItem, slotless } from './magic-rows';

/** Whoever studies one of these gains 1 to 5 in an ability for good. */
const bonuses = [1, 2, 3, 4, 5];

const FIRST_BOOK = 3189;

/**
 * Five rows for each ability book, all with the same power id. The second book at +3 gets id 3189
 * + 1 * 5 + 2 = 3196 and costs 82500. Ids depend on the order of abilityBooks, and a seventh book
 * would start at 3219, which the Dimensional Shackles have.
 */
const inherentBonuses = abilityBooks.flatMap(({ id, nom_EN, nom_FR }, book) =>
  bonuses.map(
    (bonus, place): MagicItem => [
      FIRST_BOOK + book * bonuses.length + place,
      `${nom_EN} +${bonus}`,
      `${nom_FR} +${bonus}`,
      17,
      27500 * bonus,
      5,
      id,
    ],
  ),
);

/** Books that teach. */
export const magicBooks: readonly ObjetRow[] = slotless([
  [3147, 'Golem Manual [Flesh]', 'Traité de création des golems', 8, 8000, 5, 9015],
  [3148, 'Golem Manual [Clay]', 'Traité de création des golems [Argile]', 11, 12000, 5, 9015],
  [3149, 'Golem Manual [Stone]', 'Traité de création des golems [Pierre]', 14, 22000, 5, 9015],
  [3150, 'Golem Manual [Iron]', 'Traité de création des golems [Fer]', 16, 35000, 5, 9015],
  [3151, 'Golem Manual [Stone Guardian]', 'Traité de création des golems [Gardien de pierre]', 16, 44000, 5, 9015],
  ...inherentBonuses,
  [4413, 'Book of the Loremaster', 'Livre du maître du savoir', 7, 15000, 2, 7115],
]);
