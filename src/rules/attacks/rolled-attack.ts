/** What the attack roller needs to know of one weapon: the dice of all that its line tells. */

import { addDes, multDes } from '../../text/dice';
import type { RollEntry } from '../../text/roll-code';
import { abilitiesAgainst, baneForRolls, isVicious } from './ability-texts';
import { attackBonuses } from './attack-bonus';
import type { Critical } from './critical-hits';
import { type Dealt, expression, firstArrows, type WeaponDamage } from './damage';
import { shownDamage } from './damage-texts';
import { type EnergyDamage, energyColumns, otherEnergy } from './energy-damage';
import { handlingOf } from './handling';
import { addedDamage } from './item-texts';
import { hasThorns } from './riders';
import type { Strike } from './strike';
import { openingName } from './weapon-name';

/** What is worked out of a strike once, for its text and its rolls. */
export interface Blow {
  damage: WeaponDamage;
  critical: Critical;
  energy: EnergyDamage;
}

/** The "5d6" of "5d6 electricity" and the "1d8" of "+1d8 against giants"; '0' for none. */
const diceOf = (text: string) => /^\+?(\d+(d\d+)?([+-]\d+(d\d+)?)*)/.exec(text)?.[1] ?? '0';

/** The dice of a hit and of a critical one, but for energy. A critical hit multiplies the damage of the weapon alone. */
function rolledDice(s: Strike, { hit, critical }: Dealt, { critical: { multiplier }, energy }: Blow, arrows: number) {
  const own = expression(hit);
  const { text, isOfHitPoints } = shownDamage(s, own);
  const told = isOfHitPoints ? diceOf(text) : '0';
  const beside = addDes(diceOf(addedDamage(s, arrows)), hasThorns(s) ? '1d6' : '');
  const added = addDes(beside, multDes(otherEnergy(s, energy), arrows));
  return {
    damage: addDes(told, added) || '0',
    critical: addDes(told === own ? expression(critical) : multDes(told, multiplier), added) || '0',
  };
}

export function rollOf(s: Strike, blow: Blow): RollEntry | undefined {
  if (s.isSwarm || !handlingOf(s).isPossible) return undefined;
  const { damage, critical, energy } = blow;
  const arrows = firstArrows(s);
  return {
    name: openingName(s).replace(/, $/, ''),
    bonuses: attackBonuses(s, true),
    ...rolledDice(s, damage.usual, blow, 1),
    first: damage.first && { ...rolledDice(s, damage.first, blow, arrows), arrows },
    threat: critical.threat,
    multiplier: critical.multiplier,
    isConfirmed: critical.isConfirmed,
    energies: energyColumns(energy),
    twoWeapons: s.attack.twoWeapons,
    against: abilitiesAgainst(s),
    bane: baneForRolls(s),
    vicious: isVicious(s),
    item: s.item.id,
  };
}
