/** Attacks that hit one kind of enemy harder. */

import { powerIds } from '../../model/ids/powers';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { modes } from './combat-modes';
import type { Strike } from './strike';

interface Smite {
  mode: number;
  bonus: (s: Strike) => number;
  text: (s: Strike) => string;
}

/** Allies of a paladin or antipaladin smite with a bonus to attack and one to damage, "3/7". */
function lent({ c }: Strike, aura: number, place: 1 | 2): number {
  return c.has(aura) ? getValSlCode(c.variable(aura), place) || 0 : 0;
}

/** Celestial and fiendish creatures smite by all their hit dice, like a paladin of so many levels. */
export function smitingHitDice(c: Context, templates: readonly number[]): number {
  return templates.some((template) => c.owns(template)) ? c.level : 0;
}

const smites: readonly Smite[] = [
  {
    mode: modes.smiteEvil,
    bonus: (s) => {
      const bracelet = s.c.has(powerIds.silverSmiteBracelet) ? 4 : 0;
      return Math.max(
        smitingHitDice(s.c, [powerIds.celestialCreature, powerIds.halfCelestial]),
        s.levelIn('paladin') + bracelet,
        lent(s, powerIds.auraOfJustice, 2),
      );
    },
    text: ({ c }) =>
      c.owns(powerIds.smiteEvilAgainstUndead)
        ? 'against undead'
        : 'on the first successful attack against especially evil creatures',
  },
  {
    mode: modes.smiteChaos,
    bonus: (s) => s.levelIn('hellknight'),
    text: () => 'against especially chaotic creatures',
  },
  {
    mode: modes.smiteChaosOfPaladin,
    bonus: (s) => Math.max(s.levelIn('paladin'), lent(s, powerIds.auraOfJustice, 2)),
    text: () => 'on the first successful attack against especially chaotic creatures',
  },
  {
    mode: modes.smiteGood,
    bonus: (s) =>
      Math.max(
        smitingHitDice(s.c, [powerIds.fiendishCreature, powerIds.halfFiend]),
        s.levelIn('antipaladin'),
        lent(s, powerIds.auraOfVengeance, 2),
      ),
    text: () => 'on the first successful attack against especially good creatures',
  },
];

const inUse = (s: Strike) => smites.filter(({ mode }) => s.uses(mode));

export function smiteAttack(s: Strike): number {
  if (inUse(s).length === 0) return 0;
  return Math.max(
    0,
    s.c.modifier('charisme'),
    lent(s, powerIds.auraOfJustice, 1),
    lent(s, powerIds.auraOfVengeance, 1),
  );
}

export function smiteDamage(s: Strike): number {
  return inUse(s).reduce((sum, { bonus }) => sum + bonus(s), 0);
}

/** " / +7 on the first successful attack against especially evil creatures" */
export function smiteText(s: Strike): string {
  return inUse(s)
    .map(({ bonus, text }) => s.phrase(' / +', bonus(s), ' ', text(s)))
    .join('');
}

/** Whether the attack is made against the enemies of a faith. */
export function smitesEvilOrGood(s: Strike): boolean {
  return s.uses(modes.smiteEvil, modes.smiteGood, modes.smiteChaos);
}
