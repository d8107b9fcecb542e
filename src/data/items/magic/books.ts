import type { ObjetRow } from '../../../model/objet';
import { type MagicItem, slotless } from './magic-rows';

/** Whoever studies one of these gains 1 to 5 in an ability for good. */
const bonuses = [1, 2, 3, 4, 5];

const inherentBonuses = (
  [
    [3189, 'Manual of Bodily Health', 'Manuel de vitalité'],
    [3194, 'Manual of Gainful Exercise', 'Manuel de remise en forme'],
    [3199, 'Manual of Quickness of Action', 'Manuel de coordination physique'],
    [3204, 'Tome of Clear Thought', 'Traité de perspicacité'],
    [3209, 'Tome of Leadership and Influence', "Traité d'autorité et d'influence"],
    [3214, 'Tome of Understanding', 'Traité de compréhension'],
  ] as const
).flatMap(([first, english, french]) =>
  bonuses.map(
    (bonus): MagicItem => [first + bonus - 1, `${english} +${bonus}`, `${french} +${bonus}`, 17, 27500 * bonus, 5],
  ),
);

/** Books that teach. */
export const magicBooks: readonly ObjetRow[] = slotless([
  [3147, 'Golem Manual [Flesh]', 'Manuel des golems [Chair]', 8, 8000, 5, 9015],
  [3148, 'Golem Manual [Clay]', 'Manuel des golems [Argile]', 11, 12000, 5, 9015],
  [3149, 'Golem Manual [Stone]', 'Manuel des golems [Pierre]', 14, 22000, 5, 9015],
  [3150, 'Golem Manual [Iron]', 'Manuel des golems [Fer]', 16, 35000, 5, 9015],
  [3151, 'Golem Manual [Stone Guardian]', 'Manuel des golems [Gardien de pierre]', 16, 44000, 5, 9015],
  ...inherentBonuses,
  [4413, 'Book of the Loremaster', 'Livre du maître du savoir', 7, 15000, 2, 7115],
]);
