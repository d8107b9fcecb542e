/** Ability checks, and those of Strength alone. */

import { powerIds } from '../../model/ids/powers';
import { half } from '../levels/by-level';
import { domainLevel, levelIn } from '../levels/level-in';
import { bonus } from '../tables/bonuses';
import { amount, ifChosen } from '../tables/entries';
import { evilEye } from './armour-and-saves';

const STRENGTH_DOMAIN = 16;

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
    const level = domainLevel(c, STRENGTH_DOMAIN);
    const isOddStrength = Number(c.record.force_temp) % 2 === 1;
    return isOddStrength ? Math.ceil(level / 2) : half(level);
  },
  4940: (c) => (c.owns(powerIds.burly) ? half(levelIn('masterChymist', c.record)) : 0), // Mutagen
});
