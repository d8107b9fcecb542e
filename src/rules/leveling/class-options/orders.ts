/** Orders of cavaliers and samurai, and patrons of witches: the record keeps them in a field of the same name. */

import type { Domaine } from '../../../model/domaine';
import type { NouveauPerso } from '../../../model/nouveau-perso';
import { aboutDomain } from './about';
import { allOf } from './domains';
import { remove } from './features';
import { ask, type ClassOption } from './option';

type Field = 'ordre_cav' | 'ordre_sam' | 'protecteur';

const keeps = (
  feature: number,
  field: Field & Domaine['domaine'] & keyof NouveauPerso,
  title: string,
): ClassOption => ({
  features: [feature],
  questions: [ask(`lev3_${field}`, title, allOf(field), { about: aboutDomain })],
  take(level, [chosen]) {
    remove(level, feature);
    level.record[field] = Number(chosen);
  },
});

export const orderOfCavalier = keeps(45, 'ordre_cav', 'Order');
export const patron = keeps(71, 'protecteur', 'Patron');
export const orderOfSamurai = keeps(69, 'ordre_sam', 'Order');
