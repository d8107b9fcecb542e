/**
 * Spells per day and spells known of the spell progressions that classes name. One text a class level, in it one
 * character for each spell level from 0: a number, "∞" for no limit, "-" for none.
 */
import { words } from '../text/words';

type Progression = readonly string[];

const spontaneous = {
  perDay: words(`∞3 ∞4 ∞5 ∞63 ∞64 ∞653 ∞664 ∞6653 ∞6664 ∞66653 ∞66664 ∞666653 ∞666664 ∞6666653 ∞6666664 ∞66666653
    ∞66666664 ∞666666653 ∞666666664 ∞666666666`),
  known: words(`42 52 53 631 642 7421 7532 85321 85432 954321 955432 9554321 9554432 95544321 95544432 955444321
    955444332 9554443321 9554443332 9554443333`),
};

const upToSixthLevel = {
  perDay: words(`∞1 ∞2 ∞3 ∞31 ∞42 ∞43 ∞431 ∞442 ∞543 ∞5431 ∞5442 ∞5543 ∞55431 ∞55442 ∞55543 ∞555431 ∞555442 ∞555543
    ∞555554 ∞555555`),
  known: words(`42 53 64 642 643 644 6542 6543 6544 65542 66543 66544 665542 666543 666544 6665542 6666543 6666544
    6666554 6666655`),
};

export const spellsPerDay: Readonly<Record<string, Progression>> = {
  // Druids, clerics, wizards
  mag: words(`31 42 421 432 4321 4332 44321 44332 444321 444332 4444321 4444332 44444321 44444332 444444321 444444332
    4444444321 4444444332 4444444433 4444444444`),
  ens: spontaneous.perDay,
  bar: upToSixthLevel.perDay,
  // Paladins and rangers; a 0 leaves the bonus spells of a high ability score
  rod: words('- - - -0 -1 -1 -10 -11 -21 -210 -211 -221 -3210 -3211 -3221 -3321 -4321 -4322 -4332 -4433'),
  // Adepts
  ade: words(`31 31 32 320 321 321 332 3320 3321 3321 3332 33320 33321 33321 33332 333320 333321 333321 333332
    333332`),
};

export const spellsKnown: Readonly<Record<string, Progression>> = {
  ens: spontaneous.known,
  bar: upToSixthLevel.known,
};

/** Classes whose spells of level 0 do not follow their progression: one character for each class level. */
export const ownCantrips: Readonly<Record<number, string>> = {
  12: '--------------------', // Alchemist
  19: '34444555555555555555', // Magus
  50: '--------------------', // Red Mantis Assassin
};
