/** Feet, pounds and creature sizes, and what they are in metres and kilograms. */

import { typedNumber } from '../platform/typed-number';
import { bilingual, type Language } from './language';

interface Size {
  name: string;
  short: string;
  space: number;
  modifier: number;
}

const MEDIUM: Size = { name: 'Medium', short: 'M', space: 5, modifier: 0 };

const SIZES: Readonly<Record<number, Size>> = {
  1: { name: 'Fine', short: 'Fine', space: 0.5, modifier: 8 },
  2: { name: 'Dim', short: 'Dim', space: 1, modifier: 4 },
  3: { name: 'Tiny', short: 'Tiny', space: 2.5, modifier: 2 },
  4: { name: 'Small', short: 'S', space: 5, modifier: 1 },
  5: MEDIUM,
  6: { name: 'Large', short: 'L', space: 10, modifier: -1 },
  7: { name: 'Huge', short: 'H', space: 15, modifier: -2 },
  8: { name: 'Gargantuan', short: 'G', space: 20, modifier: -4 },
  9: { name: 'Colossal', short: 'C', space: 30, modifier: -8 },
};

const METRES_OF_SHORT_LENGTH: Readonly<Record<number, number>> = { 2.5: 0.8, 1: 0.3, 0.5: 0.15 };
const METRES_PER_FOOT = 0.3048;
const METRES_PER_INCH = 0.0254;

export function convTaiName(size: number): string {
  return sizeOf(size).name;
}

export function convTai(size: number): string {
  return sizeOf(size).short;
}

/** The space that a creature takes, in feet; a swarm has a fixed one. */
export function getEspaceTai(size: number, fixed: boolean, space: number): number {
  return fixed ? space : sizeOf(size).space;
}

/** What a size adds to armour class and attacks. */
export function modCATai(size: number): number {
  return sizeOf(size).modifier;
}

/** Feet as the language shows them: French in metres, to the nearest half. */
export function convLongueur<L extends number | string>(feet: L, language: Language): L | number {
  if (language !== 'francais') return feet;
  const length = Number(feet);
  return METRES_OF_SHORT_LENGTH[length] ?? Math.round(((length * 2) / 5) * 1.5) / 2;
}

/** Pounds as the language shows them: French in kilograms. */
export function convPoids<W extends number | string>(pounds: W, language: Language): W | number {
  return language === 'francais' ? Math.round(Number(pounds) * 5) / 10 : pounds;
}

/** A measure as the language writes it: "1.5", or in French "1,5". */
export function measureText(value: number, language: Language): string {
  return String(value).replace('.', bilingual(['.', ','], language));
}

const unitsTyped = [/\s*(?:lbs?|pounds?|gp)\.?$/i, /\s*(?:kgs?|kilos?|po)\.?$/i] as const;

/** A weight or a price that a player typed, with or without its unit in the language; undefined for anything else. */
export function typedAmount(typed: string, language: Language): number | undefined {
  return typedNumber(typed.trim().replace(bilingual(unitsTyped, language), ''), bilingual(['.', ','], language));
}

/** A height such as 5'10 or 5'10" in metres, whole centimetres; 1.75 when it cannot be read. */
export function convTaiFtToM(height: string): number {
  const [feet, inches] = height.split("'").map(Number.parseFloat);
  const metres = Math.floor(100 * (feet * METRES_PER_FOOT + inches * METRES_PER_INCH)) / 100;
  return Number.isNaN(metres) ? 1.75 : metres;
}

export function convTaiMToFt(metres: number | string): string {
  const inches = Math.round(Number(metres) / METRES_PER_INCH);
  return Number.isNaN(inches) ? "5'10" : `${Math.floor(inches / 12)}'${inches % 12}`;
}

function sizeOf(size: number): Size {
  return SIZES[size] ?? MEDIUM;
}
