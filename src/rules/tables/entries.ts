/**
 * What a player enters when switching a power on, or what the power always gives: a number, a choice by its number,
 * a code such as "12/3" or "2_0", or a code whose last character is a mark. What is missing counts as 0.
 */

import { getValSlCode, getValTiretCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { calcVarPou } from './variables';

type Given = string | number | boolean;

export function amount(given: Given): number {
  return Math.trunc(Number(given)) || 0;
}

/** The entered loss as a penalty. */
export function penalty(given: Given): number {
  return 0 - amount(given);
}

/** A part of a code such as "12/3", counted from 1. */
export function part(given: Given, n: number): number {
  return getValSlCode(String(given), n) || 0;
}

/** A part of a code such as "2_0", counted from 1. */
export function fieldOf(given: Given, n: number): number {
  return getValTiretCode(String(given), n) || 0;
}

export function endsWithMark(given: Given, mark: '0' | '1'): boolean {
  return String(given).endsWith(mark);
}

/** A rule for one of the choices that a power offers: the bonus with that choice, another one without it. */
export function ifChosen(choice: number, bonus: number, otherwise = 0) {
  return (_: Context, given: Given) => (amount(given) === choice ? bonus : otherwise);
}

/** Whether a power that gives something or not gives it by itself. */
export function isSet(given: Given): boolean {
  return given === true || given === 'true' || amount(given) !== 0;
}

/** The number that a power works out for the creature by itself. */
export function ownNumber(c: Context, power: number): number {
  return Number(calcVarPou(c, power)) || 0;
}

/** A rule for powers that give just that number. */
export function givesOwnNumber(c: Context, _: Given, power: number): number {
  return ownNumber(c, power);
}
