/*
 * Works out the figures shown for attacks that come with a body: rending, constricting, raking,
 * trampling, second bites and the like. Importing it registers one function per power id, and each
 * takes the character's context. Many of them read a short code such as "3380_2d6/1.5", split it
 * into item, dice and part of the Strength, fit the dice to the creature's size, and join dice and
 * Strength into one text. Several answer 0 when the code or the natural weapon is lacking.
 */
import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import { minDes, multDes } from '../../text/dice';
import { natural } from '../../text/given-attack';
import { signed } from '../../text/signs';
import { convTai, convTaiName } from '../../text/units';
import { figuresOf } from '../attacks/attack-line';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { breathWeapon } from '../creatures/breath-weapon';
import { abilityCode, ownCode } from '../creatures/coded-abilities';
import { isKind } from '../creatures/companion-kinds';
import {
  attackBonus,
  damage,
  diceOf,
  naturalWeapon,
  ownSizeSteps,
  sizeSteps,
  strengthDamage,
} from '../creatures/natural-damage';
import { chgtTaiArme2 } from '../forms/damage-dice';
import { eidolonLevel, evolutions } from '../forms/eidolon';
import { formInEffect } from '../forms/shape';
import { saveDC } from '../levels/by-level';
import { calcNivPouDeRage } from '../levels/option-levels';
import { getBonDeg, getBonTou } from '../tables/attack-and-damage';
import { type Variable, variables } from '../tables/variables';

const EVOLVED_REND = 5280;
const EVOLVED_RAKE = 5282;
const CONSTRICT = 30;
const SQUID = 381;
const OCTOPUS = 387;
const MORAY_EEL = 400;
const GIANT_MANTIS = 434;

/** Giant forms do not rend harder than this. */
const mostDiceOfForm: Readonly<Record<number, string>> = {
  2827: '2d6', // Giant Form I
  2828: '2d8', // Giant Form II
};

/** "3371_N" rends with the weapon's own dice, "3380_2d6/1.5" with others and a part of the Strength. */
export const rendCode = (c: Context) => (c.owns(EVOLVED_REND) ? '3371_N' : abilityCode(c, 'eventration'));

/**
 * The code "3380_2d6/1.5" gives item 3380, dice 2d6 and factor 1.5. "3371_N" names no factor, so
 * 1.5 applies there too, and the dice come from the weapon.
 */
function rend(c: Context): Variable {
  const [item, way = ''] = rendCode(c).split('_');
  const weapon = naturalWeapon(Number(item));
  if (!weapon) return 0;
  const [given, factor = '1.5'] = way.split('/');
  const steps = ownSizeSteps(c);
  const dice = way === 'N' ? diceOf(weapon, steps) : chgtTaiArme2(given, steps, weapon.item.taille);
  // Falsy unless a form is in effect and its power is in the table, so other creatures keep their
  // dice unchanged.
  const limit = formInEffect(c) && mostDiceOfForm[c.shape?.power ?? 0];
  const cold = c.owns(powerIds.coldTouch) ? `${c.said(' and ')}1d6 ${c.said('cold')}` : '';
  return damage(limit ? minDes(dice, limit) : dice, strengthDamage(c, Number(factor))) + cold;
}

/** What an eidolon constricts with. */
const constrictionOf: Readonly<Record<string, string>> = {
  coup: '1d8/1',
  queue: '1d6/1',
  griffes: '1d4/1',
  morsure: '1d6/1',
  pinces: '1d6/1',
  tentacule: '1d4/1',
};

/**
 * Only the first evolution found is looked at. A bite counted twice or more takes 1.5 times the
 * Strength instead of once; an option outside the table gives an empty code, which ends as 0.
 */
function constrictionCode(c: Context): string {
  if (!c.owns(powerIds.evolvedConstrict)) return abilityCode(c, 'constriction');
  const [evolution] = evolutions(c, CONSTRICT);
  if (evolution?.option === 'morsure' && evolution.count >= 2) return '1d6/1.5';
  return constrictionOf[evolution?.option] ?? '';
}

/** "1d6/1.5" is dice and a part of the Strength, "1d6/+4" half as much again and four points more. */
function constriction(c: Context): Variable {
  // Whatever follows an underscore is dropped. "1d6/+4" becomes factor 1.5 and 4 points more,
  // "1d6/1.5" factor 1.5 and nothing more.
  const [dice, strength = ''] = constrictionCode(c).split('_')[0].split('/');
  if (dice === '') return 0;
  const [factor, more] = strength.startsWith('+') ? [1.5, Number(strength)] : [Number(strength), 0];
  const resized = chgtTaiArme2(dice, ownSizeSteps(c), c.record.typ_taille);
  return damage(resized, strengthDamage(c, factor) + more);
}

/**
 * The code holds three numbers: item, multiplier of the dice, and part of the Strength. The dice
 * are fitted to the size first and multiplied afterwards.
 */
function powerfulCharge(c: Context): Variable {
  const [item, times, factor] = ownCode(c, 'charge_puissante').split('_').map(Number);
  const weapon = naturalWeapon(item);
  return weapon ? damage(multDes(diceOf(weapon, sizeSteps(c)), times), strengthDamage(c, factor)) : 0;
}

/** The item of the natural weapon that a creature rakes with. */
export function rakeItem(c: Context): number {
  // The evolution goes before the totem, and the totem before the creature's own code.
  if (c.owns(EVOLVED_RAKE)) return 3371;
  // The totem's items follow each other by size, so a size of 5 gives 3366 + 5 = 3371.
  return c.has(powerIds.lionTotemTransformation)
    ? 3366 + c.record.typ_taille
    : Number(abilityCode(c, 'pattes_arrieres'));
}

/**
 * Gives the figures of a whole attack, not the damage alone.
 */
function rake(c: Context): Variable {
  const item = rakeItem(c);
  return naturalWeapon(item) ? figuresOf(c, natural({ item })) : 0;
}

/** It deals the damage of a slam, and the smaller elementals have one slam alone. */
function whirlwind(c: Context): Variable {
  const slam = naturalWeapon(Number(abilityCode(c, 'tourbillon').split('_')[1]));
  if (!slam) return 0;
  return damage(diceOf(slam, ownSizeSteps(c)), strengthDamage(c, slam.item.taille <= sizes.medium ? 1.5 : 1));
}

/** Bites are items that follow each other by size. */
const biteOf = (large: number, c: Context) => naturalWeapon(large + c.record.typ_taille - sizes.large);
/**
 * Only the Strength is multiplied and rounded down; the other damage bonus is added whole. A
 * modifier of 5 counts 7 at factor 1.5 and 2 at 0.5.
 */
const partOfStrength = (c: Context, factor: number) => Math.floor(factor * c.modifier('force')) + getBonDeg(c);

function doubleBite(c: Context): Variable {
  // 3408 and 3399 are the items for a large creature; other sizes shift the number up or down.
  const [first, second] = [biteOf(3408, c), biteOf(3399, c)];
  if (!isKind(c, 'Mur&egrave;ne g&eacute;ante', MORAY_EEL) || !first || !second) return 0;
  const steps = sizeSteps(c);
  const secondDice = diceOf(second, steps, first.item.taille);
  return [
    damage(diceOf(first, steps), partOfStrength(c, 1.5)),
    `<i>${c.said('second bite')}</i> ${signed(attackBonus(c, second))}`,
    damage(secondDice, partOfStrength(c, 0.5)),
  ].join(', ');
}

function mantisBite(c: Context): Variable {
  const bite = biteOf(3399, c);
  if (!(isKind(c, 'Mante g&eacute;ante', GIANT_MANTIS) || c.has(powerIds.mantisForm)) || !bite) return 0;
  // The bite comes at 5 less than the usual bonus, or 2 less with Multiattack: from 9 it falls to
  // 4 or 7.
  const bonus = attackBonus(c, bite) - (c.owns(powerIds.multiattack) ? 2 : 5);
  const blow = damage(diceOf(bite, sizeSteps(c)), partOfStrength(c, 0.5));
  return `<i>${c.said('bite')}</i> ${signed(bonus)}, ${blow}`;
}

const EVOLVED_TRAMPLE = 5284;
const FEROCIOUS_TRAMPLE = 6097;
const FOCUS_ON_TRAMPLE = 2222;

function trample(c: Context): Variable {
  const { record, master } = c;
  const isFerocious = c.has(FEROCIOUS_TRAMPLE);
  // The order matters, as later sources replace earlier ones: the creature's code, then the
  // ferocious trample, then the evolution.
  let dice = abilityCode(c, 'pietinement');
  if (isFerocious) dice = chgtTaiArme2('1d8', record.typ_taille - sizes.medium, record.typ_taille);
  if (c.owns(EVOLVED_TRAMPLE)) dice = '1d6';
  if (dice === '') return 0;
  // The greater power is looked up on the master, not on the trampling creature.
  const rider = contextOf(master);
  const level = isFerocious ? calcNivPouDeRage(c) : c.level;
  const dc = saveDC('force')(level, c) + (c.hasFeat(FOCUS_ON_TRAMPLE) ? 2 : 0);
  const isGreater = isFerocious && rider.owns(powerIds.greaterFerociousTrample);
  const isPowerful = c.has(powerIds.wildShape) && c.owns(powerIds.powerfulShape);
  // The size named is one below the current one, and each of the two powers raises it by one.
  const size = record.typ_taille_temp - 1 + (isGreater ? 1 : 0) + (isPowerful ? 1 : 0);
  // While a form is in effect, the word for the spell stands in place of the computed DC.
  return [
    damage(chgtTaiArme2(dice, ownSizeSteps(c), record.typ_taille), strengthDamage(c, 1.5)),
    c.dc(formInEffect(c) ? c.said('spell') : dc),
    `${c.said('size')} ${c.said(convTaiName(size))}`,
  ].join(', ');
}

const jaws: Readonly<Record<string, string>> = { Crocodile: '1d8', 'Crocodile sanguinaire': '3d6' };

function deathRoll(c: Context): Variable {
  const own = jaws[c.creature?.race_FR ?? ''];
  // Listed races have their dice fitted to their size; others get a plain 1d8.
  const dice = own ? chgtTaiArme2(own, sizeSteps(c), c.record.typ_taille) : '1d8';
  return damage(dice, strengthDamage(c, 1.5));
}

/** How far ink spreads in the water. */
function inkCloud(c: Context): number {
  if (c.creature?.race_FR === 'Pieuvre g&eacute;ante') return 30;
  if (isKind(c, 'Calmar g&eacute;ant', OCTOPUS)) return 20;
  return isKind(c, 'Pieuvre', SQUID) ? 10 : 5;
}

/**
 * A missing breath or a count that is no number becomes 0.
 */
const breaths = (c: Context) => Number(breathWeapon(c)?.uses) || 0;

// The table reads breaths while it is being built, so that constant must stand above this call.
// Functions may stand below.
variables({
  2199: powerfulCharge, // Powerful Charge
  2201: constriction, // Constrict
  2206: rend, // Rend
  2220: rake, // Rake
  2221: trample, // Trample
  2230: breaths, // Breath Weapon
  5296: breaths, // Breath Weapon [evolution]
  2242: whirlwind, // Whirlwind
  2296: (c) => c.said(convTai(c.record.typ_taille_temp - 3)), // Snatch
  2435: (c) => c.length(inkCloud(c)), // Ink Cloud
  2436: (c) => signed(c.record.BBA + c.modifier('dexterite') + getBonTou(c)), // Barbed Hairs
  2468: deathRoll, // Death Roll
  2509: doubleBite, // Gnaw
  3269: mantisBite, // Mandibles
  // Defending Eidolon
  7800: (c) => 1 + Math.floor(eidolonHitDice(c) / 5),
});

/**
 * Three dice for every four levels, counted from one level ahead: level 7 gives 24 / 4 = 6, and so
 * 1 + 1 = 2 for Defending Eidolon. Without eidolon levels it is 0, which still leaves 1 there.
 */
function eidolonHitDice(c: Context): number {
  const level = eidolonLevel(c);
  return level > 0 ? Math.floor((3 * (level + 1)) / 4) : 0;
}
