import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import { getValTiretCode } from '../../text/numbered-codes';
import { contextOf } from '../character-context';

/** The name above the sheet: that of the other self while a mutagen has brought it out. */
export function titleOf(perso: Perso): string {
  const c = contextOf(perso);
  const isChanged = c.owns(powerIds.mutagenicForm) && c.has(powerIds.mutagen);
  return (isChanged && String(getValTiretCode(c.optionText('forme_mutee'), 2, false) || '')) || perso.nom;
}
