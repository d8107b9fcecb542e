/** An attack as a line of the sheet: "Melee longsword, +6/+1 (1d8+3, 19-20/x2) [Power Attack]". */

import { archetypeIds } from '../../model/ids/archetypes';
import { weaponIds } from '../../model/ids/weapons';
import { isAttackShown } from '../../model/numbered-fields';
import { weaponOf } from '../../store/items';
import { type AttackCode, type AttackWeapon, attackTypes } from '../../text/attack-code';
import { writeRolls } from '../../text/roll-code';
import type { Context } from '../context';
import { movesFreely } from '../items/worn-gear';
import { findNivArch } from '../levels/class-levels';
import { weaponsAdded } from './added-weapons';
import { genTxtCombat, modes } from './combat-modes';
import { effortOf } from './effort';
import { genCodeAttMorMag, isFangEnchanted } from './magic-fang';
import { regroupAtt } from './regroup';
import { Strike } from './strike';
import { type StrikeText, wriAtt } from './strike-text';
import { isFist, isImprovised } from './weapon-used';

// Marks

const glyph = (letter: string) => `<span style="font-family:glyphex;font-size:0.75em">${letter}</span>`;
const IN_USE = `${glyph('l')} `;
const TWO_HANDED = ` ${glyph('9')}`;
export const OF_FORM = ` ${glyph('m')}`;

// Light weapons for the second hand

const WHIP_MASTERY = 4536;
const SAWTOOTH_SABRE_TRAINING = 440;

const trainings: Readonly<Record<number, number>> = {
  [weaponIds.whip]: WHIP_MASTERY,
  [weaponIds.sawtoothSabre]: SAWTOOTH_SABRE_TRAINING,
};

/** A flurry makes no difference between the weapons of a monk. */
function hasLightOffHand(c: Context, attack: AttackCode): boolean {
  if (!attack.twoWeapons || attack.modes.has(modes.flurryOfBlows)) return true;
  const others = attack.weapons.slice(1).map((_, index) => Strike.of(c, attack, index + 2));
  const isLight = (s: Strike) => s.isNatural || s.isSecondHead || effortOf(s) <= 0 || c.owns(trainings[s.weapon.id]);
  return others.every((other) => !other || isLight(other));
}

// Fists

/**
 * Fists are weapons also among natural attacks, which are secondary beside them. One attack alone is the first that the
 * player chose.
 */
function withFistsAsWeapons(c: Context, attack: AttackCode): AttackCode {
  if (!attack.weapons.some(({ item }) => isFist(item)) || Strike.of(c, attack, 1)?.isSingle) return attack;
  const isHeld = ({ item }: AttackWeapon) => isFist(item) || !weaponOf(item)?.nat;
  const held = attack.weapons.filter(isHeld).map((weapon, place) => ({ ...weapon, rank: place === 0 ? 1 : 2 }));
  const others = attack.weapons.filter((weapon) => !isHeld(weapon)).map((weapon) => ({ ...weapon, rank: 2 }));
  return { ...attack, twoWeapons: held.length > 1, weapons: [...held, ...others] };
}

// Flurry of blows

/** Whether a monk can use all these weapons in a flurry; a zen archer uses bows alone. */
function allMoiArmes(c: Context, attack: AttackCode): boolean {
  const group = findNivArch(c.record, archetypeIds.zenArcher) > 0 ? 'gpe_arcs' : 'gpe_armesdemoine';
  const kinds = attack.weapons.map(({ item }) => weaponOf(item));
  return kinds.every((kind) => kind && (kind[group] || isImprovised(c, kind)));
}

/** A flurry strikes with one weapon as if there were two. With other weapons, or hindered, there is no flurry. */
function flurried(c: Context, attack: AttackCode): AttackCode {
  if (!attack.modes.has(modes.flurryOfBlows)) return attack;
  if (!movesFreely(c) || !allMoiArmes(c, attack)) {
    return { ...attack, modes: new Set([...attack.modes].filter((mode) => mode !== modes.flurryOfBlows)) };
  }
  if (attack.twoWeapons) return attack;
  const [weapon] = attack.weapons;
  return {
    ...attack,
    twoWeapons: true,
    type: attack.ranged ? attackTypes.twoRanged : attackTypes.twoWeapons,
    weapons: [weapon, { ...weapon, rank: 2 }],
  };
}

// The line

/** What each weapon does; a natural one that spells enchant in part is told in groups. One attack alone is the best. */
function strikesOf(c: Context, attack: AttackCode): StrikeText[] {
  return attack.weapons.flatMap(({ item }, index) => {
    const groups = isFangEnchanted(c, item) ? genCodeAttMorMag(c, item) : [undefined];
    return groups
      .map((group) => Strike.of(c, attack, index + 1, group))
      .filter((strike, place) => place === 0 || !strike?.isSingle)
      .map((strike) => strike && wriAtt(strike))
      .filter((text) => text !== undefined);
  });
}

/** The best bonus and the damage of an attack that is no line of its own: "+9, 1d8+4". */
export function figuresOf(c: Context, attack: AttackCode): string {
  const strike = strikesOf(c, attack).at(-1);
  return strike?.roll ? `${strike.bonuses.split('/')[0]}, ${strike.roll.damage}` : '';
}

/** The number of an attack that no player defined. */
export const GIVEN = 0;

function isShown({ character }: Context, number: number): boolean {
  return number === GIVEN || !character || isAttackShown(character, number);
}

interface Line {
  text: string;
  strikes: readonly StrikeText[];
}

function lineOf(c: Context, code: AttackCode, withAddedWeapons: boolean): Line {
  const attack = flurried(c, withFistsAsWeapons(c, code));
  const weapons = [...attack.weapons, ...(withAddedWeapons ? weaponsAdded(c, attack) : [])];
  const strikes = strikesOf(c, { ...attack, weapons, lightOffHand: hasLightOffHand(c, attack) });
  const label = c.said(attack.ranged ? 'Distance' : 'Melee');
  const isFlurry = attack.modes.has(modes.flurryOfBlows);
  const isTwoHanded = code.hands >= 2 && code.type !== attackTypes.natural && !attack.modes.has(modes.spellCombat);
  const text = [
    `<b>${label}</b> `,
    regroupAtt(strikes, c.language, isFlurry),
    genTxtCombat(attack.modes, c.language),
    isTwoHanded ? TWO_HANDED : '',
  ];
  return { text: text.join(''), strikes };
}

/** The line that an attack of the player's will have, whether it is stored and shown or not. */
export function lineToBe(c: Context, code: AttackCode): string {
  return lineOf(c, code, true).text;
}

/** What the attack roller needs to know of an attack; of a given one, as powers and forms give it. */
export function rollsOf(c: Context, code: AttackCode, isGiven: boolean): string {
  return writeRolls(lineOf(c, code, !isGiven).strikes.map(({ roll }) => roll));
}

/**
 * The line of an attack, '' for none and for one that the player hides. `number` is that of the player's attacks; the
 * one in use leaves its rolls for the attack roller.
 */
export function attCodeToTxt(c: Context, code: AttackCode | undefined, number = GIVEN): string {
  const { character } = c;
  const isInUse = number !== GIVEN && character?.att_utilisee === number;
  if (isInUse) character.att_utilisee_code = '';
  if (!code || (!isInUse && !isShown(c, number))) return '';
  const { text, strikes } = lineOf(c, code, number !== GIVEN);
  if (isInUse) character.att_utilisee_code = writeRolls(strikes.map(({ roll }) => roll));
  return isShown(c, number) ? (isInUse ? IN_USE : '') + text : '';
}
