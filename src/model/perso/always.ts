/*
 * Supplies pure functions, keyed by field name, that perso.ts registers on the character record.
 * Each takes only the field group it reads, which keeps its dependencies visible in its parameter
 * type.
 */
import type { Values } from '../../platform/record';
import { chgtCharHtml, chgtCharHtmlNorm } from '../../text/entities';
import type { abilityFields } from './abilities';
import type { bodyFields } from './body';
import type { classChoiceFields } from './class-choices';
import type { classFields } from './classes';
import type { descriptionFields } from './description';
import type { identityFields } from './identity';

/**
 * Position matters: month 1 is at index 0.
 */
const months = [
  'Abadius',
  'Calistril',
  'Pharast',
  'Gozran',
  'Desnus',
  'Sarenith',
  'Erastus',
  'Arodus',
  'Rova',
  'Lamashan',
  'Neth',
  'Kuthona',
];

/**
 * Exact values of type_de_corps; any other body gets no hands.
 */
export const bodiesWithHands = ['bipede_mains', 'bipede_griffes', 'serpentin_taurique', 'quadrupede_taurique'];

/** The fields that follow from the rest of the record and from nothing else. */
export const alwaysRules = {
  campagneCS: (c: Values<typeof identityFields>) => chgtCharHtmlNorm(chgtCharHtml(c.campagne)),
  // Unused class slots add 0 by default.
  niveau: (c: Values<typeof classFields>) =>
    c.classe1_niv + c.classe2_niv + c.classe3_niv + c.classe4_niv + c.classe5_niv,
  // A zero day or month counts as 1 and a zero year as 4700; 3, 4, 4710 gives "3 Gozran 4710".
  date: (c: Values<typeof descriptionFields>) =>
    `${c.date_jour || 1} ${months[(c.date_mois || 1) - 1]} ${c.date_annee || 4700}`,
  nbmains: (c: Values<typeof bodyFields>) => (bodiesWithHands.includes(c.type_de_corps) ? 2 : 0),
  // Goes negative when damage exceeds the maximum: 30 - 35 = -5. Temporary points and deg_non_let
  // stay out.
  pv_total: (c: Values<typeof abilityFields>) => c.pv_max - c.deg_let,
  txt_classes2_fs: (c: Values<typeof classChoiceFields>) => c.txt_classes2.length,
};
