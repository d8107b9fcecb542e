import type { Perso } from '../../model/perso';
import { getValTiretCode } from '../../text/numbered-codes';
import { contextOf } from '../contexts';

const MUTATED_FORM = 5981;
const MUTAGEN = 4940;

/** The name above the sheet: that of the other self while a mutagen has brought it out. */
export function titleOf(perso: Perso): string {
  const c = contextOf(perso);
  const isChanged = c.owns(MUTATED_FORM) && c.has(MUTAGEN);
  return (isChanged && String(getValTiretCode(c.optionText('forme_mutee'), 2, false) || '')) || perso.nom;
}
