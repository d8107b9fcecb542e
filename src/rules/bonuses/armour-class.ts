/** Armour class, but for natural armour. */

import { powerIds } from '../../model/ids/powers';
import { enhancementOf } from '../attacks/enhancement';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { possessedBody } from '../forms/shape-spells';
import { half, reached } from '../levels/by-level';
import { levelIn, ownDomainLevel } from '../levels/level-in';
import { ranksIn } from '../skills/ranks';
import { type BonusRule, bonus } from '../tables/bonuses';
import { amount, endsWithMark, givesOwnNumber, ifChosen, ownNumber, part, penalty } from '../tables/entries';
import { blocks, handsOnDuelingSword, hasWeaponInEachHand, staffInUse, strikesNaturally } from './attack-in-use';
import { hasShield, inLightArmour, lightlyLoaded, movesAsMonk, wearsArmour } from './worn';

const FIGHT_DEFENSIVELY = 1351;
const TOTAL_DEFENSE = 1352;
const COMBAT_EXPERTISE = 1377;
const VERSATILE_DANCE = 4461;
const MOUNTED_CHARGE = 5002;
const GREATER_SAVAGE_CHARGE = 6451;
const DEFENSIVE_PARRY = 7367;
const BURST_OF_SPEED = 7378;

type NumberRule = BonusRule<number>;

/** Fight Defensively or Total Defense. */
const isDefending = (c: Context) => c.has(FIGHT_DEFENSIVELY) || c.has(TOTAL_DEFENSE);

// Armour bonuses

/** The armour of an oracle's mystery. */
const mysteryArmour: NumberRule = (c, _, id) => 4 + 2 * Math.max(0, Math.floor((ownDomainLevel(c, id) - 3) / 4));

bonus('CA_arm', {
  5067: mysteryArmour, // Coat of Many Stars
  5114: mysteryArmour, // Armor of Bones
  5161: mysteryArmour, // Air Barrier
  5148: (c, given, id) => 2 * (1 - amount(given)) + mysteryArmour(c, given, id), // Ice Armor
});

// Shield bonuses

const blocking: NumberRule = (c) => (blocks(c) ? 1 : 0);

bonus('CA_bou', {
  1343: (c) => (hasWeaponInEachHand(c) ? (isDefending(c) ? 2 : 1) : 0), // Two-Weapon Defense
  // Aldori Dueling Mastery
  7573: (c) => {
    const hands = handsOnDuelingSword(c);
    return hands > 0 && !hasShield(c) ? 3 - hands : 0;
  },
  7377: (c) => ownNumber(c, DEFENSIVE_PARRY), // Defensive Parry
  8309: quarterstaffDefense, // Quarterstaff Defense
  7920: (_, given) => (endsWithMark(given, '1') ? 0 : part(given, 1)), // Holy Shield
  7689: (c) => c.modifier('intelligence'), // Spell Shield
  1351: blocking, // Fight Defensively
  1352: blocking, // Total Defense
  5403: (c, _, id) => ownNumber(contextOf(c.master), id), // Mounted Shield
  6577: (_, given) => 2 * (amount(given) + 1), // Iron Limb Defense
});

function quarterstaffDefense(c: Context): number {
  const staff = staffInUse(c);
  return staff ? enhancementOf(staff) + (levelIn('magus', c.record) >= 13 ? 3 : 0) : 0;
}

// Dodge bonuses

function isAcrobatic(c: Context): boolean {
  const dance = c.chose(VERSATILE_DANCE) ? ranksIn(c, 'representation_danse') : 0;
  return Math.max(ranksIn(c, 'acrobaties'), dance) >= 3;
}

bonus('CA_esq', {
  134: (c) => ([powerIds.shaken, powerIds.frightened, powerIds.panicked].some((fear) => c.has(fear)) ? 1 : 0), // Craven
  1248: (c, _, id) => (wearsArmour(c) ? 0 : ownNumber(c, id)), // Naked Courage
  1351: (c) => (isAcrobatic(c) ? 3 : 2) + (c.owns(powerIds.steelNet) ? 2 : 0), // Fight Defensively
  1352: (c) => (isAcrobatic(c) ? 6 : 4), // Total Defense
  1377: givesOwnNumber, // Combat Expertise
  // Active Defense
  6483: (c) => {
    const isWary = (isDefending(c) || c.has(COMBAT_EXPERTISE)) && hasShield(c);
    return isWary ? Math.floor((levelIn('fighter', c.record) + 1) / 4) : 0;
  },
  7806: (c) => (c.isCharacter ? ownNumber(c, powerIds.defendingEidolon) : 0), // Defending Eidolon
  7576: (c, _, id) => (Number(c.variable(id)) === 1 ? 1 : 0), // Andoren Falconry [Effect]
  7959: danceOfCuts, // Dance of a Hundred Cuts
  7960: danceOfCuts, // Dance of a Thousand Cuts
  6081: (c, given) => (c.has(powerIds.rage) ? amount(given) : 0), // Staggering Drunk
  4994: ifChosen(0, 2), // Strategy
  6437: (c) => (inLightArmour(c) && lightlyLoaded(c) ? Math.floor((levelIn('fighter', c.record) + 1) / 4) : 0), // Elusive
  5905: (c) => Math.floor((levelIn('stalwartDefender', c.record) + 2) / 3), // AC Bonus
  // Canny Defense
  4084: (c) => {
    const isFree = inLightArmour(c) && !hasShield(c);
    return isFree ? Math.min(Math.max(0, c.modifier('intelligence')), levelIn('duelist', c.record)) : 0;
  },
  8147: (c) => (inLightArmour(c) ? Math.floor((levelIn('gunslinger', c.record) + 2) / 4) : 0), // Nimble
  4092: (c, _, id) => (isDefending(c) ? ownNumber(c, id) : 0), // Elaborate Defense
});

function danceOfCuts(_: Context, given: number | ''): number {
  return Math.min(5, Math.floor(amount(given) / 3));
}

// Deflection bonuses

bonus('CA_par', {
  2618: (_, given) => Math.min(5, Math.floor(amount(given) / 6) + 2), // Shield of Faith
  3755: (_, given) => Math.floor((amount(given) - 4) / 4), // Aura of Protection
  2566: (c) => possessedBody(c)?.CA_parade ?? 0, // Magic Jar
});

// Other bonuses

function chargePenalty(c: Context): number {
  const fighter = levelIn('fighter', c.record);
  if (c.owns(powerIds.savageCharge) && strikesNaturally(c)) {
    return c.owns(GREATER_SAVAGE_CHARGE) ? Math.floor(fighter / 4) : half(fighter);
  }
  return c.owns(BURST_OF_SPEED) ? Math.max(0, Math.floor((13 - fighter) / 7)) : 2;
}

bonus('CA_aut', {
  // AC Bonus
  3613: (c) => {
    const monk = levelIn('monk', c.record);
    if (monk === 0 || !movesAsMonk(c)) return 0;
    return Math.max(0, c.modifier('sagesse')) + Math.floor((monk + (c.has(powerIds.monksRobe) ? 5 : 0)) / 4);
  },
  2020: (c: Context) => (levelIn('monk', c.record) === 0 && movesAsMonk(c) ? 1 : 0), // Robe, Monk's
  4982: (c) => Math.max(0, c.modifier('charisme')), // Moment of Triumph
  6087: (_, given) => penalty(given), // Reckless Abandon
  5001: (c) => (c.has(MOUNTED_CHARGE) ? 0 : 0 - chargePenalty(c)), // Charge
  5002: (c) => (c.owns(powerIds.cavaliersCharge) ? 0 : -2), // Mounted Charge
  6616: (_, given) => reached(part(given, 1), { 0: 1, 20: 2 }), // Power of Faith
});
