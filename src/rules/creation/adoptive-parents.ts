import { Pouvoirs } from '../../store/powers';
import type { Language } from '../../text/language';
import type { Choice } from '../leveling/choices';
import type { Named } from '../texts/names';
import { choicesInBrackets } from './questions';

const people = (id: number, nom_EN: string, nom_FR: string): Named => ({
  ...{ id, nom_EN, nom_FR },
  ...{ nomCS_EN: nom_EN, nomCS_FR: nom_FR },
});

/** Who may have brought a human up, by the ids of the bestiary. */
export const adoptiveParents: readonly Named[] = [
  people(490, 'Dwarf', 'Nain'),
  people(492, 'Human', 'Humain'),
  people(494, 'Elf', 'Elfe'),
  people(496, 'Halfling', 'Halfelin'),
  people(498, 'Half-Elf', 'Demi-elfe'),
  people(500, 'Half-Orc', 'Demi-orque'),
  people(502, 'Gnome', 'Gnome'),
  people(504, 'Orc', 'Orque'),
  people(505, 'Boggard', 'Bourbierin'),
];

/** These pass on their familiarity with weapons; others teach a feat instead. */
const withWeaponFamiliarity = [490, 494, 496, 500, 502, 504];

export const teachFeat = (parents: number): boolean => !withWeaponFamiliarity.includes(parents);

const SKILL_FOCUS = 155;
const WEAPON_FOCUS = 250;

/** The feats that adoptive parents may teach: 1 for a skill, 2 for a weapon. */
export function taughtFeats(kind: number, language: Language): Choice[] {
  const feat = kind === 1 ? SKILL_FOCUS : WEAPON_FOCUS;
  return choicesInBrackets(
    Pouvoirs.where(({ deroule_sur_pouId }) => deroule_sur_pouId === feat),
    language,
  );
}
