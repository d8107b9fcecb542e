import { getValSlCode } from '../../text/numbered-codes';
import { creatureFields } from '../creature-fields';
import { auraOfJustice, auraOfVengeance, modes } from './combat-modes';
import type { Strike } from './strike';

/** Attacks that hit one kind of enemy harder. */
interface Smite {
  mode: number;
  bonus: (s: Strike) => number;
  text: (s: Strike) => string;
}

const SILVER_SMITE_BRACELET = 7159;
const SMITE_UNDEAD = 5510;

/** Allies of a paladin or antipaladin smite with a bonus to attack and one to damage, "3/7". */
function lent({ c }: Strike, aura: number, place: 1 | 2): number {
  return c.has(aura) ? getValSlCode(c.variable(aura), place) || 0 : 0;
}

/** Celestial and fiendish creatures smite by their hit dice. */
function hitDice({ c }: Strike, ...templates: number[]): number {
  return templates.some((template) => c.owns(template)) ? (creatureFields(c.record)?.nbDV ?? 0) : 0;
}

const smites: readonly Smite[] = [
  {
    mode: modes.smiteEvil,
    bonus: (s) => {
      const bracelet = s.c.has(SILVER_SMITE_BRACELET) ? 4 : 0;
      return Math.max(hitDice(s, 2338, 2343) + s.levelIn('paladin') + bracelet, lent(s, auraOfJustice, 2));
    },
    text: ({ c }) =>
      c.owns(SMITE_UNDEAD) ? 'against undeads' : 'on the first successful attack against especially evil creatures',
  },
  {
    mode: modes.smiteChaos,
    bonus: (s) => s.levelIn('hellknight'),
    text: () => 'against especially chaotic creatures',
  },
  {
    mode: modes.smiteChaosOfPaladin,
    bonus: (s) => Math.max(s.levelIn('paladin'), lent(s, auraOfJustice, 2)),
    text: () => 'on the first successful attack against especially chaotic creatures',
  },
  {
    mode: modes.smiteGood,
    bonus: (s) => Math.max(hitDice(s, 2340, 2344) + s.levelIn('antipaladin'), lent(s, auraOfVengeance, 2)),
    text: () => 'on the first successful attack against especially good creatures',
  },
];

const inUse = (s: Strike) => smites.filter(({ mode }) => s.uses(mode));

export function smiteAttack(s: Strike): number {
  if (inUse(s).length === 0) return 0;
  return Math.max(0, s.c.modifier('charisme'), lent(s, auraOfJustice, 1), lent(s, auraOfVengeance, 1));
}

export function smiteDamage(s: Strike): number {
  return inUse(s).reduce((sum, { bonus }) => sum + bonus(s), 0);
}

/** " / +7 on the first successful attack against especially evil creatures" */
export function smiteText(s: Strike): string {
  return inUse(s)
    .map(({ bonus, text }) => s.tell(' / +', bonus(s), ' ', text(s)))
    .join('');
}

/** Whether the attack is made against the enemies of a faith. */
export function smitesEvilOrGood(s: Strike): boolean {
  return s.uses(modes.smiteEvil, modes.smiteGood, modes.smiteChaos);
}
