import { powerIds } from '../../model/ids/powers';
import type { MonstreB } from '../../model/monstre-b';
import { MonstresB } from '../../store/creatures';
import { Pouvoirs } from '../../store/powers';
import type { Language } from '../../text/language';
import type { Choice } from '../texts/choices';
import { choicesInBrackets } from '../texts/choices';

/** Who may have brought a human up. */
export const adoptiveParents = (): MonstreB[] =>
  MonstresB.where(({ generique, type_base }) => generique && type_base === 'humanoide');

/** Dwarves, elves, halflings, half-orcs, gnomes and orcs pass on their familiarity with weapons. */
const withWeaponFamiliarity = [490, 494, 496, 500, 502, 504];

/** The others teach a feat instead. */
export const teachFeat = (parents: number): boolean => !withWeaponFamiliarity.includes(parents);

const FOR_A_SKILL = 1;

/** The feats that adoptive parents may teach: for a skill, or else for a weapon. */
export function taughtFeats(kind: number, language: Language): Choice[] {
  const feat = kind === FOR_A_SKILL ? powerIds.skillFocus : powerIds.weaponFocus;
  return choicesInBrackets(
    Pouvoirs.where(({ deroule_sur_pouId }) => deroule_sur_pouId === feat),
    language,
  );
}
