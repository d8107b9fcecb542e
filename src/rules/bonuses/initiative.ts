/** Initiative, and what powers add to a creature's challenge rating. */

import { halfAtLeast1, reached } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { bearsCurse, calcNivMal } from '../levels/option-levels';
import { type BonusRule, bonus } from '../tables/bonuses';
import { amount, givesOwnNumber, ownNumber } from '../tables/entries';
import { handsOnDuelingSword } from './attack-in-use';

const GRIT = 8145;

bonus('initiative_aut', {
  1119: (_, given) => Math.min(5, amount(given)), // Anticipate Peril
  1193: (c, _, id) => (bearsCurse(c, id) ? reached(calcNivMal(c, id), { 0: -4, 5: -2, 10: 0 }) : 0), // Deaf
  7573: (c) => (handsOnDuelingSword(c) > 0 ? 2 : 0), // Aldori Dueling Mastery
  1263: givesOwnNumber, // Sixth Sense
  4086: givesOwnNumber, // Improved Reaction
  3571: (c) => halfAtLeast1(levelIn('wizard', c.record)), // Forewarned
  5019: (c) => Math.max(0, c.modifier('sagesse')), // Cunning Initiative
  8333: (c) => (c.usesSpent(GRIT) < ownNumber(c, GRIT) ? 2 : 0), // Gunslinger Initiative
  7583: (c) => c.modifier('charisme') - c.modifier('dexterite'), // Noble Scion [War]
});

const outsider: BonusRule<number> = (c) => (c.level >= 5 ? 1 : 0);
const halfCelestial: BonusRule<number> = (c) => reached(c.level, { 0: 1, 6: 2, 11: 3 });
const halfFiend: BonusRule<number> = (c) => reached(c.level, { 0: 1, 5: 2, 11: 3 });

bonus('FP', {
  2338: outsider, // Celestial Creature
  2340: outsider, // Fiendish Creature
  2343: halfCelestial, // Half-Celestial
  2344: halfFiend, // Half-Fiend
  4541: (_, given) => Math.floor(amount(given) / 2), // Consume Life
});
