/** The damage dice of a weapon in its size, with everything that makes it strike as a larger one. */

import { itemIds } from '../../model/ids/items';
import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import { weaponIds } from '../../model/ids/weapons';
import { getValBazChp } from '../../text/bazar';
import { minDes } from '../../text/dice';
import { chgtTaiArme2 } from '../forms/damage-dice';
import { formInEffect } from '../forms/shape';
import { bloodlineLevel } from '../levels/level-in';
import { calcNivMal } from '../levels/option-levels';
import { calcDegMainsNuesMoine } from '../levels/progressions';
import { modes } from './combat-modes';
import { laid } from './laid-powers';
import type { Strike } from './strike';

const LEAD_BLADES = 4750;

/** The best of what makes a weapon count as larger. */
function powerSteps(s: Strike): number {
  const { c } = s;
  const isMastered =
    c.owns(powerIds.improvisedWeaponMastery) && s.weapon.id === weaponIds.splashWeapon && !s.isSecondHead;
  return Math.max(
    (s.isBow || s.isCrossbow) && (s.bears(laid.gravityBow) || c.has(laid.gravityBow)) ? 1 : 0,
    !s.isRanged && c.has(LEAD_BLADES) ? 1 : 0,
    isMastered ? 1 : 0,
    s.bears(laid.shillelagh) ? 2 : 0,
  );
}

/** The dice are those of a Medium weapon. */
function resized(s: Strike, dice: string, steps: number): string {
  return chgtTaiArme2(dice, steps + s.itemSize - sizes.medium, sizes.medium, s.weapon.typeB);
}

// Unarmed strikes

const BRAWLER = 6073;
const STRONG_JAW = 5772;

function unarmedDice(s: Strike, steps: number): string {
  const { c } = s;
  // It strengthens fists as it does natural weapons.
  const all = steps + (c.has(STRONG_JAW) ? 2 : 0);
  const isOfIron = c.switchedOn(powerIds.ironBody);
  if (s.unarmedLevel > 0) return resized(s, calcDegMainsNuesMoine(s.unarmedLevel), all + (isOfIron ? 2 : 0));
  const isBrawling = c.has(powerIds.rage) && c.owns(BRAWLER) && c.chose(powerIds.improvedUnarmedStrike);
  const isHard = isOfIron || isBrawling || s.isOfStone || c.has(powerIds.iceBody);
  return resized(s, isHard ? '1d6' : s.weapon.deg, all);
}

// Natural weapons

const ABYSSAL_CLAWS = { weapon: weaponIds.abyssalClaws, power: powerIds.abyssalClaws };
const DRACONIC_CLAWS = { weapon: weaponIds.draconicClaws, power: powerIds.draconicClaws };
const feralMutagens: readonly number[] = [powerIds.feralMutagen, powerIds.feralMutagenOfMasterChymist];
const FURIOUS_MUTAGEN = 5993;
const SCARRED_BITE = { weapon: 329, power: powerIds.wolfScarredFace };

function hasFuriousMutagen({ c }: Strike): boolean {
  return c.has(powerIds.mutagen) && c.owns(FURIOUS_MUTAGEN) && feralMutagens.some((power) => c.owns(power));
}

function naturalSteps(s: Strike): number {
  const { c, weapon } = s;
  const isOfBloodline = [ABYSSAL_CLAWS, DRACONIC_CLAWS].some(
    ({ weapon: claws, power }) => weapon.id === claws && c.owns(power) && bloodlineLevel(c, power) >= 7,
  );
  const isImproved = c.owns(weapon.pou_imp_nat) || (s.isKind('morsure', 'griffe') && hasFuriousMutagen(s));
  return s.growth + (isOfBloodline ? 1 : 0) + (c.has(STRONG_JAW) ? 2 : isImproved ? 1 : 0);
}

function naturalDice(s: Strike): string {
  const { c, weapon } = s;
  if (s.isSwarm) return weapon.nat_deg;
  const isScarred = weapon.id === SCARRED_BITE.weapon && c.owns(SCARRED_BITE.power);
  const growth = isScarred ? Math.min(3, Math.floor(calcNivMal(c, SCARRED_BITE.power) / 5)) : 0;
  return resized(s, weapon.nat_deg, naturalSteps(s) + growth);
}

// Manufactured weapons

function manufacturedDice(s: Strike): string {
  const { weapon } = s;
  const steps = s.growth + powerSteps(s);
  if (s.isSecondHead) return resized(s, weapon.deg2, steps);
  if (weapon.sort) return weapon.deg;
  if (weapon.id === weaponIds.unarmedStrike) return unarmedDice(s, steps);
  const isOfKi = s.isBow && s.uses(modes.kiArrows);
  return resized(s, isOfKi ? calcDegMainsNuesMoine(s.unarmedLevel) : weapon.deg, steps);
}

// Special cases

/** A bashing shield strikes as if it were two sizes larger. */
function bashing(s: Strike, dice: string): string {
  if (!isBashing(s)) return dice;
  const steps = powerSteps(s);
  return chgtTaiArme2(dice, Math.max(0, 2 - steps), s.c.record.typ_taille_temp + steps, s.weapon.typeB);
}

export function isBashing(s: Strike): boolean {
  return s.isShield && getValBazChp(s.item.pou_armure_txt, 'pou_armure_attaque', 'pou_armu') === 'true';
}

/** Giant forms do not throw harder than this. */
const mostOfForm: Readonly<Record<number, string>> = {
  2827: '2d6', // Giant Form I
  2828: '2d10', // Giant Form II
};

/** Whether something is hurled whose size alone counts. */
export function isHurledObject(s: Strike): boolean {
  return s.weapon.id === weaponIds.improvisedWeapon && !s.isItem(itemIds.improvisedWeapon, itemIds.spiritTotem);
}

function hurled(size: number): string {
  return size <= sizes.tiny ? '1d6' : `${size - 2 + Math.max(0, size - sizes.large)}d6`;
}

/** Feats that roll the dice several times for one attack. */
export function diceMultiplier(s: Strike): number {
  if (s.uses(modes.lastWord)) return 2;
  if (s.uses(modes.greaterVitalStrike)) return 4;
  if (s.uses(modes.improvedVitalStrike)) return 3;
  return s.uses(modes.vitalStrike) ? 2 : 1;
}

/** The dice count several times, each as it is. */
export function timesDice(dice: string, times: number): string {
  return times === 1 ? dice : dice.replace(/^\d+/, (count) => String(Number(count) * times));
}

/** The dice of one blow, before feats let them be rolled more often. */
export function diceOfBlow(s: Strike): string {
  const own = s.isNatural ? naturalDice(s) : manufacturedDice(s);
  if (isHurledObject(s)) return hurled(s.itemSize);
  const limit = s.isKind('rocher') && formInEffect(s.c) ? mostOfForm[s.c.shape?.power ?? 0] : undefined;
  return limit ? minDes(limit, own) : bashing(s, own);
}
