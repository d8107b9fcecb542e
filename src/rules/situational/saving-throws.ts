/*
 * Registers texts for saves against particular things: one bonus is what the player entered, one
 * grows with fighter levels, and a fixed +4 gives way to `nothing` once `calcNivMal` reaches 10.
 */
import { amount } from '../bonuses/entries';
import { levelIn } from '../bonuses/levels';
import { calcNivMal } from '../levels/option-levels';
import { about, nothing, situational, together } from './table';

/** Saving throws against some things only. */
situational('txtJS', {
  // Inspire Courage
  10: (_, given) => {
    const bonus = `+${amount(given)} (morale)`;
    return together(about('Charms', bonus), about('Fear effects', bonus));
  },
  // Wasting
  1190: (c) => (calcNivMal(c, 1190) < 10 ? about('Diseases', '+4') : nothing),
  // Agility
  6442: (c) => {
    // Adding 2 before dividing puts the first point at fighter level 2 and another every four
    // levels: level 5 still gives 1, level 6 gives 2 and level 10 gives 3.
    const bonus = Math.floor((levelIn('fighter', c.record) + 2) / 4);
    return [
      `Agility - +${bonus} against effects that cause him to become paralyzed, slowed, or entangled.`,
      `Agilité - +${bonus} contre les effets visant à vous paralyser, vous ralentir ou vous enchevêtrer.`,
    ];
  },
});
