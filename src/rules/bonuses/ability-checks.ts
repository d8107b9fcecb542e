import { domainLevel, levelIn } from '../levels/level-in';
import { bonus } from '../tables/bonuses';
import { amount, ifChosen } from '../tables/entries';
import { evilEye } from './armour-and-saves';

/** Ability checks, and those of Strength alone. */
bonus('test_de_carac', {
  2918: ifChosen(6, -4), // Bestow Curse
  4982: (c) => c.modifier('charisme'), // Moment of Triumph
  6525: (_, given) => 2 - 4 * amount(given), // Foretell
  5207: evilEye(1), // Evil Eye
  7209: (c) => -2 * c.heroPoints, // Malediction
});

bonus('test_de_force', {
  2650: (_, given) => Math.min(6, Math.floor(amount(given) / 3)), // Divine Power
  // Might of the Gods
  3726: (c) => {
    const level = domainLevel(c, 16);
    const isOddStrength = Number(c.record.force_temp) % 2 === 1;
    return isOddStrength ? Math.ceil(level / 2) : Math.floor(level / 2);
  },
  4940: (c) => (c.owns(5986) ? Math.floor(levelIn('masterChymist', c.record) / 2) : 0), // Mutagen
});
