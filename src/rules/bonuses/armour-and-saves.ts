/** Powers that protect armour class and saving throws alike, often with another type of bonus for each. */

import { powerIds } from '../../model/ids/powers';
import type { BonusField } from '../../model/pouvoir-baz';
import { besideEidolon } from '../forms/eidolon';
import { reached } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { type BonusRows, type BonusRule, bonus } from '../tables/bonuses';
import { amount, ifChosen, ownNumber, part } from '../tables/entries';
import { inLightArmour } from './worn';

type NumberField = Extract<BonusField, `CA_${string}` | `JS_${string}`>;
type NumberRule = BonusRule<number>;

function toBoth(armourClass: NumberField, saves: NumberField, rows: BonusRows<NumberField>): void {
  bonus(armourClass, rows);
  bonus(saves, rows);
}

toBoth('CA_par', 'JS_res', {
  3081: ifChosen(0, 1), // Shield Other
  5208: (_, given) => 2 + Math.floor(amount(given) / 8), // Ward
  5771: (_, given) => Math.max(2, 1 + Math.floor(amount(given) / 6)), // Ward the Faithful
});

toBoth('CA_par', 'JS_aut', {
  5839: (c) => Math.max(0, c.modifier('charisme')), // Unearthly Grace
});

toBoth('CA_esq', 'JS_Ref_aut', {
  866: (c) => (c.switchedOn(powerIds.rainOfBlowsBattleDance) && inLightArmour(c) ? 0 : 1), // Haste
  4457: (c, _, id) => (inLightArmour(c) ? ownNumber(c, id) : 0), // Rain of Blows (Battle Dance)
  4459: (c) => (inLightArmour(c) ? 6 : 0), // Leaf on the Wind (Battle Dance)
  5630: ifChosen(4, 2), // Blessing of Fervor
});

toBoth('CA_esq', 'JS_mor', {
  4456: (c) => (inLightArmour(c) ? 4 : 0), // Inspire Heroics (Battle Dance)
  6490: (c, given) => (amount(given) <= 1 ? Math.floor((levelIn('fighter', c.master) + 2) / 4) : 0), // Steadfast Mount
});

toBoth('CA_bou', 'JS_aut', {
  5230: besideEidolon(() => 2), // Shield Ally
  5236: besideEidolon((entered) => 2 * (1 + entered)), // Shield Ally, Greater
});

toBoth('CA_aut', 'JS_aut', {
  5725: (_, given) => 0 - Math.min(5, amount(given)), // Coward's Lament
});

toBoth('CA_sac', 'JS_sac', {
  6610: (_, given) => Math.floor((amount(given) + 3) / 6), // Shared Defense
});

// A choice between armour class and saving throws

const knowledgeableDefence =
  (choice: number): NumberRule =>
  (_, given) =>
    part(given, 2) === choice ? part(given, 1) : 0;

/** Also used against ability checks. */
export const evilEye =
  (choice: number): NumberRule =>
  (_, given) =>
    part(given, 2) === choice ? reached(part(given, 1), { 0: -2, 8: -4 }) : 0;

bonus('CA_esq', { 5301: knowledgeableDefence(0) }); // Knowledgeable Defense [Effect]
bonus('JS_aut', { 5301: knowledgeableDefence(1) }); // Knowledgeable Defense [Effect]
bonus('CA_aut', { 5207: evilEye(0) }); // Evil Eye [Effect]
bonus('JS_aut', { 5207: evilEye(3) }); // Evil Eye [Effect]
