/** Attacks that hit one kind of enemy harder. */

import { powerIds } from '../../model/ids/powers';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { levelIn } from '../levels/level-in';
import { modes } from './combat-modes';
import type { Strike } from './strike';

interface Smite {
  mode: number;
  /** The levels of the class that it is like: what especially evil or good creatures take once more. */
  level: (c: Context) => number;
  /** A template whose smite deals damage by hit dice, and has nothing else of the class. */
  template?: number;
  text: (c: Context) => string;
}

/** Allies of a paladin or antipaladin smite with a bonus to attack and one to damage, "3/7". */
function lent(c: Context, aura: number, place: 1 | 2): number {
  return c.has(aura) ? getValSlCode(c.variable(aura), place) || 0 : 0;
}

/** Those of the templates smite by all their hit dice. */
export function smitingHitDice(c: Context, templates: readonly number[]): number {
  return templates.some((template) => c.owns(template)) ? c.level : 0;
}

const smites: readonly Smite[] = [
  {
    mode: modes.smiteEvil,
    level: (c) => {
      const bracelet = c.has(powerIds.silverSmiteBracelet) ? 4 : 0;
      return Math.max(
        smitingHitDice(c, [powerIds.halfCelestial]),
        levelIn('paladin', c.record) + bracelet,
        lent(c, powerIds.auraOfJustice, 2),
      );
    },
    template: powerIds.celestialCreature,
    text: (c) =>
      c.owns(powerIds.smiteEvilAgainstUndead)
        ? 'against undead'
        : 'on the first successful attack against especially evil creatures',
  },
  {
    mode: modes.smiteChaos,
    level: ({ record }) => levelIn('hellknight', record),
    text: () => 'against especially chaotic creatures',
  },
  {
    mode: modes.smiteChaosOfPaladin,
    level: (c) => Math.max(levelIn('paladin', c.record), lent(c, powerIds.auraOfJustice, 2)),
    text: () => 'on the first successful attack against especially chaotic creatures',
  },
  {
    mode: modes.smiteGood,
    level: (c) =>
      Math.max(
        smitingHitDice(c, [powerIds.halfFiend]),
        levelIn('antipaladin', c.record),
        lent(c, powerIds.auraOfVengeance, 2),
      ),
    template: powerIds.fiendishCreature,
    text: () => 'on the first successful attack against especially good creatures',
  },
];

/** Whether a template alone gives the smite. */
export function smitesByTemplate(c: Context): boolean {
  return smites.some(({ level, template }) => template && c.owns(template) && level(c) === 0);
}

const inUse = (s: Strike) => smites.filter(({ mode }) => s.uses(mode));

export function smiteAttack(s: Strike): number {
  if (inUse(s).length === 0) return 0;
  return Math.max(
    0,
    s.c.modifier('charisme'),
    lent(s.c, powerIds.auraOfJustice, 1),
    lent(s.c, powerIds.auraOfVengeance, 1),
  );
}

export function smiteDamage(s: Strike): number {
  const damage = ({ level, template = 0 }: Smite) => Math.max(level(s.c), smitingHitDice(s.c, [template]));
  return inUse(s).reduce((sum, smite) => sum + damage(smite), 0);
}

/** " / +7 on the first successful attack against especially evil creatures" */
export function smiteText(s: Strike): string {
  return inUse(s)
    .filter(({ level }) => level(s.c) > 0)
    .map(({ level, text }) => s.phrase(' / +', level(s.c), ' ', text(s.c)))
    .join('');
}

/** Whether the attack is made against the enemies of a faith. */
export function smitesEvilOrGood(s: Strike): boolean {
  return s.uses(modes.smiteEvil, modes.smiteGood, modes.smiteChaos);
}
