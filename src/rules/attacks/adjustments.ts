/** What single powers and ways to attack add to attack and damage. They all add up. */

import { gunTrainingWith } from '../../data/firearms';
import { armourIds } from '../../model/ids/armours';
import { classIds } from '../../model/ids/classes';
import { domainIds } from '../../model/ids/domains';
import { weaponGrades } from '../../model/ids/grades';
import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { weaponIds } from '../../model/ids/weapons';
import type { Context } from '../context';
import { isOf } from '../items/materials';
import { wornItem } from '../items/worn-gear';
import { half, halfAtLeast1 } from '../levels/by-level';
import { optionBonus } from '../levels/favoured-class';
import { domainLevel, levelIn } from '../levels/level-in';
import { calcNivMal } from '../levels/option-levels';
import { isHeldByFog } from '../stats/speeds';
import { modes } from './combat-modes';
import { forcefulGrip, gripOf, isAloneInHand, strengthFactor } from './grip';
import { difficulty } from './handling';
import { laid } from './laid-powers';
import { isSlow } from './slow-weapons';
import { smiteAttack, smiteDamage } from './smiting';
import type { Strike } from './strike';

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

/** What a challenge adds to the damage of melee attacks. */
export function challengeDamage({ record }: Context): number {
  return levelIn('cavalier', record) + half(optionBonus(record, classIds.cavalier, raceIds.dwarf));
}

const challenge = (s: Strike) => (s.isRanged ? 0 : challengeDamage(s.c));

// Trading accuracy for power

const POWER_ATTACK = modes.powerAttack;
const GREATER_POWER_ATTACK = 6434;
const BRASS_KNUCKLES = 2;
const DAGGER = 5;
const DAGGER_PUNCHING = 6;
const DAGGER_SWORDBREAKER = 71;
const THROW_ANYTHING = 1398;
const RIVER_RAT = 4310;
const DOCKSIDE_BRAWLER = 4367;
const BRUTALITY = 5999;
const SWORD_SCION = 6185;
const TWIN_BLADES = 6422;
const SINGLETON = 6438;
const NATURAL_SAVAGERY = 6448;
const SHIELD_FIGHTER = 6484;

function powerAttackDamage(s: Strike): number {
  const { hands, rank } = forcefulGrip(s);
  const greater = hands >= 2 && s.c.owns(GREATER_POWER_ATTACK) ? 1 : 0;
  return Math.floor(2 * s.worth(POWER_ATTACK) * strengthFactor({ hands: hands + greater, rank }));
}

// Rows

const ENEMY_SWORN = 1558;
const MAUL_OF_THE_TITANS = 3188;

const towerShieldPenalty = (s: Strike) => {
  const eased = s.c.owns(powerIds.deftShield) ? (s.levelIn('fighter') >= 11 ? 2 : 1) : 0;
  return eased - 2;
};

const adjustments: readonly Adjustment[] = [
  // Ways to attack
  {
    when: using(POWER_ATTACK),
    attack: (s) => -s.worth(POWER_ATTACK),
    damage: powerAttackDamage,
  },
  {
    when: (s) => s.isRanged && s.uses(modes.deadlyAim),
    attack: (s) => -s.worth(modes.deadlyAim),
    damage: (s) => (s.weapon.contact ? 0 : 2 * s.worth(modes.deadlyAim)),
  },
  { when: using(modes.arcaneStrike), damage: (s) => 1 + Math.floor(s.c.record.nls_profane_max / 5) },
  { when: (s) => s.isRanged && s.uses(modes.pointBlankShot), ...both(1) },
  { when: (s) => s.uses(modes.rapidShot, modes.additionalAttack) && !isSlow(s), attack: -2 },
  {
    when: (s) => !s.isRanged && s.uses(modes.charge, modes.mountedCharge),
    attack: (s) => (s.isNatural && s.c.owns(powerIds.savageCharge) ? half(s.levelIn('fighter')) : 2),
  },
  { when: (s) => !s.isRanged && s.c.owns(powerIds.cavaliersCharge) && s.uses(modes.mountedCharge), attack: 2 },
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
  { when: using(modes.poleFighting), attack: (s) => -Math.max(0, Math.floor((21 - s.levelIn('fighter')) / 4)) },
  { when: (s) => s.uses(modes.devastatingBlow) && gripOf(s).hands >= 2, attack: -5 },
  { when: using(modes.spellCombat), attack: -2 },

  // The weapon, and what is laid on it
  { when: (s) => s.c.has(ENEMY_SWORN) && !s.isItem(itemIds.oathbow), attack: -1 },
  { when: (s) => s.bears(laid.broken) && !s.c.owns(powerIds.battleScavenger), ...both(-2) },
  {
    when: (s) => s.c.owns(powerIds.battleScavenger) && (s.bears(laid.broken) || s.isWeapon(weaponIds.improvisedWeapon)),
    damage: (s) => Math.max(0, s.worth(powerIds.battleScavenger)),
  },
  { when: bearing(laid.metalToWood), ...both(-2) },
  { when: bearing(laid.woodenFist), damage: (s) => halfAtLeast1(domainLevel(s.c, domainIds.plantDomain)) },
  {
    when: (s) =>
      isOf(s.item, s.isSecondHead ? 'argentalchimique2' : 'argentalchimique') ||
      (s.ammunition !== undefined && isOf(s.ammunition, 'argentalchimique')),
    damage: -1,
  },
  { when: (s) => s.isItem(MAUL_OF_THE_TITANS) && s.c.modifier('force') < 4, attack: -4 },
  { when: ({ c }) => wornItem(c, 'bouclier')?.bouclier === armourIds.towerShield, attack: towerShieldPenalty },

  // Powers of the wielder
  { when: (s) => s.isThrown && s.c.owns(powerIds.thrownWeaponMastery), attack: 1 },
  { when: (s) => s.isRockOfThrower, attack: 1 },
  { when: (s) => s.c.owns(SWORD_SCION) && s.isWeapon(weaponIds.longsword, weaponIds.duelingSword), attack: 1 },
  { when: (s) => s.isShield && s.c.owns(SHIELD_FIGHTER), ...both(fighter(5, 4)) },
  { when: (s) => s.c.owns(RIVER_RAT) && s.isWeapon(DAGGER, DAGGER_PUNCHING, DAGGER_SWORDBREAKER), damage: 1 },
  { when: (s) => s.c.owns(DOCKSIDE_BRAWLER) && s.isWeapon(BRASS_KNUCKLES, weaponIds.improvisedWeapon), damage: 1 },
  { when: (s) => !s.isRanged && isHeldByFog(s.c), ...both(-2) },
  {
    when: (s) => s.isManufactured && s.c.owns(powerIds.blackened),
    attack: (s) => (calcNivMal(s.c, powerIds.blackened) >= 10 ? -2 : -4),
  },
  { when: (s) => s.isWeapon(weaponIds.splashWeapon) && s.c.owns(THROW_ANYTHING), attack: 1 },
  {
    // Brutality
    when: (s) =>
      s.c.has(powerIds.mutagen) && s.c.owns(BRUTALITY) && (s.isNatural || difficulty(s) === weaponGrades.simple),
    damage: (s) => s.worth(BRUTALITY),
  },
  { when: (s) => s.weapon.sort, attack: (s) => s.activeValue(powerIds.dweomercraft) },
  {
    when: (s) => s.weapon.gpe_armesafeu && s.c.owns(gunTrainingWith(s.weapon.id)),
    damage: (s) => s.c.modifier('dexterite'),
  },
  {
    when: (s) => s.attack.twoWeapons && !s.isSingle && !s.uses(modes.doublestrike) && s.c.owns(TWIN_BLADES),
    ...both(fighter(5, 4)),
  },
  { when: (s) => s.c.owns(SINGLETON) && !s.isRanged && isAloneInHand(s), ...both(fighter(5, 6)) },
  { when: (s) => s.isNatural && s.c.owns(NATURAL_SAVAGERY), ...both(fighter(5, 4)) },
];

export function adjustmentsOf(s: Strike, to: 'attack' | 'damage'): number {
  return adjustments
    .filter(({ when }) => when(s))
    .reduce((sum, { [to]: amount = 0 }) => sum + (typeof amount === 'function' ? amount(s) : amount), 0);
}
