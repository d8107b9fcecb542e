import { typedNumber } from '../../platform/typed-number';
import { bilingual, type Language } from '../../text/language';
import { convTaiFtToM, convTaiMToFt, measureText, typedAmount } from '../../text/units';
import { isFaithKnown } from '../texts/known-names';

/** What the form proposes, in each language. */
const usualHeight = { taille_ft: "5'10", taille_m: '1,75' };

/** A height as it was typed, in feet and inches or in French in metres, and what it is in the other unit. */
export function heightOf(typed: string, language: Language): { taille_ft: string; taille_m: string } {
  if (language !== 'francais') return { taille_ft: typed, taille_m: String(convTaiFtToM(typed.replace('’', "'"))) };
  const metres = metresOf(typed);
  if (metres === usualHeight.taille_m) return usualHeight;
  return { taille_ft: convTaiMToFt(metres.replace(',', '.')), taille_m: metres };
}

/** "1m88", "188 cm" and "1,88 m" are "1,88". What is no height stays as it was typed. */
const metresOf = (typed: string): string =>
  typed
    .replace(/^(\d?)\s*m?\s*(\d\d)(?:\s*cm)?$/i, (_, metres, centimetres) => `${metres || 0},${centimetres}`)
    .replace(/(?<=\d)\s*m$/i, '');

export const usualWeight = 130;
const poundsPerKilogram = 2;

/** A weight in pounds, typed in pounds or in French in kilograms. */
export function weightOf(typed: string, language: Language): number {
  if (typed === '') return bilingual([0, usualWeight], language);
  const weight = typedAmount(typed, language);
  return weight === undefined ? usualWeight : weight * bilingual([1, poundsPerKilogram], language);
}

export const shownWeight = (pounds: number, language: Language): string =>
  measureText(bilingual([pounds, pounds / poundsPerKilogram], language), language);

/** An age or a year, also with words behind it; 0 for none. */
export const wholeOf = (typed: string): number =>
  Math.trunc(typedNumber(typed.replace(/\D+$/, '')) ?? Number.parseInt(typed, 10)) || 0;

/** A deity or a region by its id, or by its name where the catalogue lacks it. */
export function known(typed: string, kind: 'dieu' | 'origine', nothing: string): { id: number; name: string } {
  const id = isFaithKnown(typed, kind);
  return { id, name: id > 0 ? '' : typed || nothing };
}
