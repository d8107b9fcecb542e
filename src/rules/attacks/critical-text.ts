/*
 * Writes the critical part of an attack's text from figures that are already worked out. The
 * threat range and multiplier come first, then each effect that applies adds its phrase in a fixed
 * order.
 */
import { powerIds } from '../../model/ids/powers';
import { modes } from './combat-modes';
import { type Critical, isDevastating } from './critical-hits';
import { type EnergyDamage, energyOfCritical } from './energy-damage';
import { itemText } from './item-texts';
import { laid } from './laid-powers';
import type { Strike } from './strike';

const ROD_OF_WITHERING = 2885;

/** ", 19-20/x2 and 1d10 fire" */
export function criticalText(s: Strike, critical: Critical, energy: EnergyDamage): string {
  const { threat, multiplier, isConfirmed } = critical;
  // A devastating blow ends here, so none of the effects below are added to it.
  if (isDevastating(s)) return `, ${threat}-20/x${multiplier}`;
  const isWithering = s.isItem(ROD_OF_WITHERING) && !s.isDispelled;
  // This is false for a ranged attack, hence the empty list put in its place when it is spread
  // below.
  const inMelee = !s.isRanged && [
    itemText(s, 'critical'),
    s.uses(modes.mountedCharge) && s.c.owns(powerIds.supremeCharge) && s.phrase(' and Supreme Charge'),
  ];
  // Effects that do not apply leave a falsy entry, which must be filtered out before joining or
  // "false" would show in the text.
  return [
    `, ${threat}-20/${isWithering ? s.phrase('ability drain') : `x${multiplier}`}`,
    energyOfCritical(s, energy),
    energy.sonic.critical && s.phrase(' - ', 'Fort DC14 not to be deaf'),
    ...(inMelee || []),
    s.bears(laid.weaponOfAwe) && s.phrase(' and shaken for 1 round'),
    isConfirmed && s.phrase(', ', 'automatically confirm all critical threats'),
    !s.isRanged &&
      s.bears(laid.resoundingBlow) &&
      s.phrase(' and stunned for 1 round and deafened for 1d6 rounds on a failed Fortitude save'),
  ]
    .filter(Boolean)
    .join('');
}
