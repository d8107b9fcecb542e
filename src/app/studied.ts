import type { AlliesPer } from '../model/allies-per';
import type { Perso } from '../model/perso';
import { AlliesPers, Persos } from '../store/persisted';
import { settings } from '../store/settings';
import type { Language } from '../text/language';

/** The character in use. */
export function findStudiedPerso(): Perso | undefined {
  return Persos.getById(settings().persoUtilise);
}

const scratchAllies = new WeakMap<Perso, AlliesPer>();

/** Gives allies to a character that is only there to compute with. Neither is stored. */
export function giveScratchAllies(scratch: Perso, allies: AlliesPer): void {
  scratchAllies.set(scratch, allies);
}

/** The record of a character's allies. */
export function findStudiedAlliesPer(perso: Perso | undefined): AlliesPer | undefined {
  return perso && (scratchAllies.get(perso) ?? AlliesPers.find('saveId', perso.saveId));
}

/** The language in use: the character's, else the one of the settings. */
export function getLa(): Language {
  return (findStudiedPerso() ?? settings()).langue;
}
