import type { AlliesPer } from '../../model/allies-per';
import type { Perso } from '../../model/perso';
import { getUpComAni } from '../levels/companion-levels';
import { getUpDes, getUpEidolon } from '../levels/option-levels';
import type { GrowingKind } from './progression';

/** Which companion a player should see to. */
export type Due = GrowingKind | 'familiar' | undefined;

const lacksFamiliar = ({ familier_niv }: Perso, { familier }: AlliesPer) => familier_niv > 0 && familier === 0;

/** One that the character has by its levels, and for which no creature was chosen yet. */
export function companionMissing(character: Perso, allies: AlliesPer): Due {
  if (character.compagnon_animal_niv > 0 && allies.compagnon_animal === 0) return 'compAni';
  if (character.destrier_niv > 0 && allies.destrier === 0) return 'destrier';
  return lacksFamiliar(character, allies) ? 'familiar' : undefined;
}

/** One that has grown with a new level in this class, or a familiar that is missing. */
export function companionRaised(character: Perso, allies: AlliesPer, classId: number): Due {
  if (getUpComAni(character, classId)) return 'compAni';
  if (getUpDes(character, classId)) return 'destrier';
  if (getUpEidolon(character, classId)) return 'eidolon';
  return lacksFamiliar(character, allies) ? 'familiar' : undefined;
}
