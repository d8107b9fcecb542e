import { AlliesPer } from '../src/model/allies-per';
import { Perso } from '../src/model/perso';
import '../src/rules';
import { recalculate } from '../src/rules/recalculation/recalculate';
import { sheetSections } from '../src/rules/sheet/sections';
import { AlliesPers, Persos } from '../src/store/persisted';
import { settings } from '../src/store/settings';

interface Given {
  perso: Record<string, unknown>;
  alliesPer?: Record<string, unknown>;
}

/** The character as it is once it was opened. */
function opened({ perso: values, alliesPer = {} }: Given): Perso {
  const perso = Perso.from(values);
  Persos.replace([perso]);
  AlliesPers.replace([AlliesPer.from({ ...alliesPer, saveId: perso.saveId })]);
  settings().persoUtilise = perso.id;
  recalculate(perso, { everything: true });
  return perso;
}

/** The page of the sheet. */
export function pageOf(given: Given): string {
  const perso = opened(given);
  return sheetSections.map(({ field }) => perso[field]).join('');
}

/** The named computed fields, or all of them. */
export function valuesOf(given: Given, names: readonly string[]): Record<string, unknown> {
  const computed = Perso.fields.filter((field) => field.kind !== 'plain').map((field) => field.name);
  const unknown = names.filter((name) => !Perso.fields.some((field) => field.name === name));
  if (unknown.length > 0) throw new Error(`a character has no field ${unknown.join(', ')}`);
  const perso = opened(given) as unknown as Record<string, unknown>;
  return Object.fromEntries((names.length > 0 ? names : computed).map((name) => [name, perso[name]]));
}
