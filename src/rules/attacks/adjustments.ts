import { isOf } from '../items/materials';
import { wornItem } from '../items/worn-gear';
import { getValFavClass } from '../levels/favoured-class';
import { domainLevel } from '../levels/level-in';
import { calcNivMal } from '../levels/option-levels';
import { modes } from './combat-modes';
import { gripOf, hasFreeHand, strengthFactor } from './grip';
import { difficulty } from './handling';
import { laid, OATHBOW } from './laid-powers';
import { smiteAttack, smiteDamage } from './smiting';
import type { Strike } from './strike';
import { weaponIds } from './weapon-used';

/** What single powers and ways to attack add to attack and damage. They all add up. */
type Amount = number | ((s: Strike) => number);

interface Adjustment {
  when: (s: Strike) => boolean;
  attack?: Amount;
  damage?: Amount;
}

const both = (amount: Amount) => ({ attack: amount, damage: amount });
const using =
  (...anyOf: number[]) =>
  (s: Strike) =>
    s.uses(...anyOf);
const bearing = (power: number) => (s: Strike) => s.bears(power);

// Powers that grow with levels

/** One more every so many levels of a fighter. */
const fighter =
  (first: number, every: number) =>
  (s: Strike): number =>
    Math.max(0, 1 + Math.floor((s.levelIn('fighter') - first) / every));

const cavalier = 13;
const dwarf = 7;

function challenge(s: Strike): number {
  return s.levelIn('cavalier') + Math.floor(getValFavClass(s.c.record, cavalier, dwarf) / 2);
}

// Trading accuracy for power

const POWER_ATTACK = modes.powerAttack;
const FURIOUS_FOCUS = 5409;
const GREATER_POWER_ATTACK = 6434;

function isFocused(s: Strike): boolean {
  return s.c.owns(FURIOUS_FOCUS) && s.place === 1 && gripOf(s).hands >= 2;
}

function powerAttackDamage(s: Strike): number {
  const { hands, rank } = gripOf(s);
  const greater = hands >= 2 && s.c.owns(GREATER_POWER_ATTACK) ? 1 : 0;
  return Math.floor(2 * s.worth(POWER_ATTACK) * strengthFactor({ hands: hands + greater, rank }));
}

// Rows

const ENEMY_SWORN = 1558;
const BATTLE_SCAVENGER = 1252;
const TOWER_SHIELD = 25;
const DEFT_SHIELD = 6501;
const SAVAGE_CHARGE = 6449;
const MAUL_OF_THE_TITANS = 3188;

const towerShieldPenalty = (s: Strike) => {
  const eased = s.c.owns(DEFT_SHIELD) ? (s.levelIn('fighter') >= 11 ? 2 : 1) : 0;
  return eased - 2;
};

export const adjustments: readonly Adjustment[] = [
  // Ways to attack
  {
    when: using(POWER_ATTACK),
    attack: (s) => (isFocused(s) ? 0 : -s.worth(POWER_ATTACK)),
    damage: powerAttackDamage,
  },
  {
    when: using(modes.deadlyAim),
    attack: (s) => -s.worth(modes.deadlyAim),
    damage: (s) => 2 * s.worth(modes.deadlyAim),
  },
  { when: using(modes.arcaneStrike), damage: (s) => 1 + Math.floor(s.c.record.nls_profane_max / 5) },
  { when: using(modes.pointBlankShot), ...both(1) },
  { when: using(modes.rapidShot, modes.additionalAttack), attack: -2 },
  {
    when: using(modes.charge),
    attack: (s) => (s.isNatural && s.c.owns(SAVAGE_CHARGE) ? Math.floor(s.levelIn('fighter') / 2) : 2),
  },
  { when: using(modes.mountedCharge), attack: 2 },
  { when: (s) => s.c.owns(4995) || s.uses(modes.mountedCharge), attack: 2 }, // Cavalier's Charge
  { when: () => true, attack: smiteAttack, damage: smiteDamage },
  {
    when: using(modes.knightsChallenge),
    attack: (s) => s.c.modifier('charisme'),
    damage: (s) => challenge(s) + s.c.modifier('charisme'),
  },
  { when: (s) => s.uses(modes.challenge) && !s.uses(modes.knightsChallenge), damage: challenge },
  {
    when: (s) => s.uses(modes.focusedShot) && (s.isBow || s.isCrossbow),
    damage: (s) => Math.max(0, s.c.modifier('intelligence')),
  },
  { when: (s) => s.uses(modes.meteorShot) && s.isCrossbow, attack: -4 },
  { when: using(modes.leapingAttack), ...both(fighter(5, 4)) },
  { when: using(modes.poleFighting), attack: (s) => -Math.max(0, Math.floor((18 - s.levelIn('fighter')) / 4)) },
  { when: (s) => s.uses(modes.devastatingBlow) && gripOf(s).hands >= 2, attack: -5 },
  { when: using(modes.spellCombat), attack: -2 },

  // The weapon, and what is laid on it
  { when: (s) => s.c.has(ENEMY_SWORN) && !s.isItem(OATHBOW), attack: -1 },
  { when: (s) => s.bears(laid.broken) && !s.c.owns(BATTLE_SCAVENGER), ...both(-2) },
  {
    when: (s) => s.bears(laid.broken) && s.c.owns(BATTLE_SCAVENGER),
    damage: (s) => Math.max(0, Math.floor((s.levelIn('barbarian') - 3) / 3)),
  },
  { when: bearing(laid.metalToWood), ...both(-2) },
  { when: bearing(laid.woodenFist), damage: (s) => Math.max(1, Math.floor(domainLevel(s.c, 14) / 2)) },
  { when: (s) => isOf(s.item, s.isSecondHead ? 'argentalchimique2' : 'argentalchimique'), damage: -1 },
  { when: (s) => s.isItem(MAUL_OF_THE_TITANS) && s.c.modifier('force') < 4, attack: -4 },
  { when: ({ c }) => wornItem(c, 'bouclier')?.bouclier === TOWER_SHIELD, attack: towerShieldPenalty },

  // Powers of the wielder
  { when: (s) => s.isThrown && s.c.owns(7508), attack: 1 }, // Thrown Weapon Mastery
  { when: (s) => s.isKind('rocher') && [2209, 5124].some((power) => s.c.owns(power)), attack: 1 }, // Rock Throwing
  { when: (s) => s.c.owns(6185) && s.isWeapon(weaponIds.longsword, weaponIds.duelingSword), attack: 1 }, // Sword Scion
  { when: (s) => s.isShield && s.c.owns(6484), ...both(fighter(5, 4)) }, // Shield Fighter
  { when: (s) => s.c.owns(4310) && s.isWeapon(5, 6, 71), damage: 1 }, // River Rat, with daggers
  { when: (s) => s.c.owns(4367) && s.isWeapon(2, weaponIds.improvisedWeapon), damage: 1 }, // Dockside Brawler
  { when: (s) => !s.isRanged && [2912, 2968].every((fog) => s.c.switchedOn(fog)), ...both(-2) }, // Fogs
  { when: (s) => s.isManufactured && s.c.owns(8107), attack: (s) => (calcNivMal(s.c, 8107) >= 10 ? -2 : -4) }, // Blackened
  { when: (s) => s.isWeapon(weaponIds.splashWeapon) && s.c.owns(1398), attack: 1 }, // Throw Anything
  {
    // Brutality
    when: (s) => s.c.has(4940) && s.c.owns(5999) && (s.isNatural || difficulty(s) === 1),
    damage: (s) => s.worth(5999),
  },
  { when: (s) => s.isWeapon(weaponIds.improvisedWeapon) && s.c.owns(1251), damage: (s) => s.worth(1251) }, // Destructive
  { when: (s) => s.weapon.sort, attack: (s) => s.activeValue(6163) }, // Dweomercraft
  { when: (s) => s.attack.twoWeapons && s.c.owns(6422), ...both(fighter(5, 4)) }, // Twin Blades
  { when: (s) => !s.attack.twoWeapons && hasFreeHand(s) && s.c.owns(6438), ...both(fighter(5, 6)) }, // Singleton
  { when: (s) => s.isNatural && s.c.owns(6448), ...both(fighter(5, 4)) }, // Natural Savagery
];

export function adjustmentsOf(s: Strike, to: 'attack' | 'damage'): number {
  return adjustments
    .filter(({ when }) => when(s))
    .reduce((sum, { [to]: amount = 0 }) => sum + (typeof amount === 'function' ? amount(s) : amount), 0);
}
