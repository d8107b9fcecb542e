/** The attacks that a player put together: ten places, each with its code, its name and whether the sheet shows it. */

import { attackCodeAt } from '../../model/numbered-fields';
import type { Perso } from '../../model/perso';
import { readAttack, writeAttack } from '../../text/attack-code';
import { weaponAtHand } from '../items/weapons-in-hand';
import { type DefinedAttack, definedAttack, genCodeAtt } from './defined-attack';

export const optionNumbers = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
export type OptionNumber = (typeof optionNumbers)[number];

export function storedAttack(perso: Perso, number: OptionNumber): DefinedAttack | undefined {
  const code = readAttack(perso[`att${number}`]);
  return code && definedAttack(code);
}

export const codeOf = (attack: DefinedAttack): string => writeAttack(genCodeAtt(attack));

/** Whether an attack differs from the one that is stored. */
export function isChanged(perso: Perso, number: OptionNumber, attack: DefinedAttack): boolean {
  const stored = storedAttack(perso, number);
  return !stored || codeOf(stored) !== codeOf(attack);
}

const weaponsStored = (perso: Perso) =>
  optionNumbers.flatMap((number) => storedAttack(perso, number)?.weapons.map(({ item }) => item) ?? []);

/**
 * The place that the weapon in hand fills until the player does: that of the attack in use, or else the first, if no
 * stored attack is made with that weapon.
 */
export function placeInHand(perso: Perso): number | undefined {
  if (attackCodeAt(perso, perso.att_utilisee) === '') return perso.att_utilisee;
  return perso.att1 === '' && !weaponsStored(perso).includes(weaponAtHand(perso)?.id ?? 0) ? 1 : undefined;
}

/** The items that other attacks than this one are made with: those that are stored, and the weapon in hand. */
export function weaponsInUse(perso: Perso, number: OptionNumber): number[] {
  const place = placeInHand(perso);
  const inHand = place && place !== number ? weaponAtHand(perso) : undefined;
  return inHand ? [...weaponsStored(perso), inHand.id] : weaponsStored(perso);
}

/** Where an attack stands after one of them changed places with the one before it. */
export function placeAfterMove(number: number, moved: number): number {
  if (number === moved) return moved - 1;
  return number === moved - 1 ? moved : number;
}

/** The fields that change when an attack goes before the one above it; the one in use stays the one in use. */
export function movedUp(perso: Perso, moved: OptionNumber): Partial<Perso> {
  if (moved === 1) return {};
  const above = (moved - 1) as OptionNumber;
  return {
    [`att${above}`]: perso[`att${moved}`],
    [`att${moved}`]: perso[`att${above}`],
    [`att${above}nom`]: perso[`att${moved}nom`],
    [`att${moved}nom`]: perso[`att${above}nom`],
    [`att${above}dis`]: perso[`att${moved}dis`],
    [`att${moved}dis`]: perso[`att${above}dis`],
    att_utilisee: placeAfterMove(perso.att_utilisee, moved),
  };
}
