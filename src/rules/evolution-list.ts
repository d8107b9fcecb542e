import { getValBazChp } from '../text/bazar';
import type { Context } from './context';
import { idSet } from './id-sets';

const EVOLVED_FAMILIAR = 7848;

/** The code of the evolutions that a creature has itself: a character by a form, a familiar by its master's feat. */
export function evolutionList({ allies, character, master, slot }: Context): string {
  if (character) return character.evolutions;
  if (slot.kind !== 'familiar') return allies?.eidolon_evolutions ?? '';
  const isEvolved = idSet(master.pouvoirs_du_perso).has(EVOLVED_FAMILIAR);
  return isEvolved ? getValBazChp(master.option_baz, 'familierEvolue', 'str') : '';
}
