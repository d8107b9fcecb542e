/** What oracles learn to draw from their curses, and from which level on. */

import { calcNivMal } from '../levels/option-levels';
import { type BonusRule, bonus } from '../tables/bonuses';
import { amount, isSet } from '../tables/entries';
import type { NumberRule } from './shared-rows';

const from =
  (level: number, bonus: number): NumberRule =>
  (c, given, id) =>
    calcNivMal(c, id) >= level ? bonus : amount(given);

const immuneFrom =
  (level: number): BonusRule<boolean> =>
  (c, given, id) =>
    calcNivMal(c, id) >= level || isSet(given);

// Lame
bonus('imm_fatigue', { 1189: immuneFrom(5) });
bonus('imm_epuisement', { 1189: immuneFrom(15) }); // Lame

// Wasting
bonus('imm_fievreux', { 1190: immuneFrom(5) });
bonus('imm_maladies', { 1190: immuneFrom(10) }); // Wasting
bonus('imm_nausee', { 1190: immuneFrom(15) }); // Wasting

// Deaf
bonus('odorat', { 1193: from(10, 1) });
bonus('per_vib', { 1193: from(15, 30) }); // Deaf

// Clouded Vision
bonus('per_av', { 1194: from(10, 30) });
bonus('vis_av', { 1194: from(15, 15) }); // Clouded Vision
