import { bilingual, type Language } from '../../text/language';
import { convTaiFtToM, convTaiMToFt } from '../../text/units';
import { isFaithKnown } from '../texts/known-names';

/** What the form proposes, in each language. */
const usualHeight = { taille_ft: "5'10", taille_m: '1,75' };

/** A height as it was typed, in feet and inches or in French in metres, and what it is in the other unit. */
export function heightOf(typed: string, language: Language): { taille_ft: string; taille_m: string } {
  if (language !== 'francais') return { taille_ft: typed, taille_m: String(convTaiFtToM(typed)) };
  if (typed === usualHeight.taille_m) return usualHeight;
  return { taille_ft: convTaiMToFt(typed.replace(',', '.')), taille_m: typed };
}

export const usualWeight = 130;
const poundsPerKilogram = 2;

/** A weight in pounds, typed in pounds or in French in kilograms. */
export function weightOf(typed: string, language: Language): number {
  const weight = Number(typed.replace(',', '.'));
  if (Number.isNaN(weight)) return usualWeight;
  if (language !== 'francais') return weight;
  return typed === '' ? usualWeight : weight * poundsPerKilogram;
}

export const shownWeight = (pounds: number, language: Language): number =>
  bilingual([pounds, pounds / poundsPerKilogram], language);

/** A deity or a region by its id, or by its name where the catalogue lacks it. */
export function known(typed: string, kind: 'dieu' | 'origine', nothing: string): { id: number; name: string } {
  const id = isFaithKnown(typed, kind);
  return { id, name: id > 0 ? '' : typed || nothing };
}
