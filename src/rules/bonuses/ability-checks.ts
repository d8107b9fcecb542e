/** Ability checks, and those of Strength alone. */

import { powerIds } from '../../model/ids/powers';
import { half } from '../levels/by-level';
import { domainLevel, levelIn } from '../levels/level-in';
import { bonus } from '../tables/bonuses';
import { ifChosen } from '../tables/entries';
import { beyond, highest } from '../tables/stacking';
import { evilEye } from './armour-and-saves';

const STRENGTH_DOMAIN = 16;

bonus('test_de_carac', {
  2918: ifChosen(6, -4), // Bestow Curse
  4982: (c) => Math.max(0, c.modifier('charisme')), // Moment of Triumph
  5207: evilEye(1), // Evil Eye
  7209: (c) => -2 * c.heroPoints, // Malediction
});

bonus('test_de_force', {
  // Might of the Gods
  3726: (c) => {
    const gained = beyond(domainLevel(c, STRENGTH_DOMAIN), highest(c.active, 'force_alt'));
    const isOddStrength = Number(c.record.force_temp) % 2 === 1;
    return isOddStrength ? Math.ceil(gained / 2) : half(gained);
  },
  4940: (c) => (c.owns(powerIds.burly) ? half(levelIn('masterChymist', c.record)) : 0), // Mutagen
});
