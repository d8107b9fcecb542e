import { findStudiedPerso } from '../../app/studied';
import type { Perso } from '../../model/perso';
import { changeRecalcPerso } from '../../rules/slots/requests';

/** The character whose screens are open. */
export function studied(): Perso {
  const character = findStudiedPerso();
  if (!character) throw new Error('No character is open');
  return character;
}

/** Changes fields of the character. What they reach is worked out when the sheet is shown next. */
export function change(values: Partial<Perso>, categories: string): void {
  const character = studied();
  Object.assign(character, values);
  changeRecalcPerso(character, '', categories);
}
