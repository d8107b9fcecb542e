/** What an applicant is trained with. */

import type { Arme } from '../../model/arme';
import { classIds } from '../../model/ids/classes';
import { armourGrades, weaponGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { Armes } from '../../store/weapons';
import { entriesOf } from '../../text/id-lists';
import { idSet } from '../id-sets';
import { armourFeats } from '../stats/proficiency';
import type { Applicant } from './applicant';

type Grades = Readonly<Record<number, number>>;

const shieldFeats: Grades = {
  1458: 1, // Shield Proficiency
  1464: 2, // Tower Shield Proficiency
};

/** The best grade of the character, of the feats gained and of a class that is new. */
function grade(who: Applicant, before: number, ofClass: number, feats: Grades): number {
  const gained = entriesOf(who.gained).map((feat) => feats[Number(feat)] ?? 0);
  return Math.max(before, who.newClassLevel === 1 ? ofClass : 0, ...gained);
}

/** 1 light armour, 2 medium, 3 heavy. */
export function armourGrade(who: Applicant): number {
  const learnt = grade(who, who.character?.expertise_armures ?? 0, who.newClass?.armures ?? 0, armourFeats);
  const arcane = idSet(who.gained).has(powerIds.arcaneArmor)
    ? who.levelIn(classIds.bard) >= 16
      ? armourGrades.heavy
      : armourGrades.medium
    : 0;
  return Math.max(learnt, arcane);
}

/** 1 shields, 2 tower shields. */
export function shieldGrade(who: Applicant): number {
  return grade(who, who.character?.expertise_boucliers ?? 0, who.newClass?.boucliers ?? 0, shieldFeats);
}

// Weapons

/** Exotic weapons that are martial ones for who knows them from home: by words of their French names, or by id. */
const familiarWeapons: readonly {
  powers: readonly number[];
  words?: readonly string[];
  weapons?: readonly number[];
}[] = [
  { powers: [87, 4422], words: ['orque'] },
  { powers: [101], words: ['elfe', 'elfique'] },
  { powers: [115], words: ['gnome'] },
  { powers: [127], words: ['halfelin'] },
  { powers: [146], words: ['nain'] },
  { powers: [89], weapons: [82, 84] }, // Spiked Chain, Dire Flail
  { powers: [94], weapons: [79, 98] }, // Whip
];

/** How hard a weapon is to learn for the applicant. */
function difficulty(who: Applicant, weapon: Arme): number {
  const isFamiliar = familiarWeapons.some(
    ({ powers, words = [], weapons = [] }) =>
      (weapons.includes(weapon.id) || words.some((word) => weapon.nom_FR.includes(word))) &&
      powers.some((power) => who.powers.has(power)),
  );
  return isFamiliar ? Math.min(weapon.typ_entr, weaponGrades.martial) : weapon.typ_entr;
}

export function isTrainedWith(who: Applicant, weaponId: number): boolean {
  if (weaponId === weaponIds.unarmedStrike) return true;
  const weapon = Armes.getById(weaponId);
  const { group, weapons } = who.weaponTraining();
  return weapons.has(weaponId) || (weapon !== undefined && difficulty(who, weapon) <= group);
}

/** Whole groups, by their codes; the last one is met by a single martial weapon. */
export const knowsWeapons: Readonly<Record<string, ((who: Applicant) => boolean) | undefined>> = {
  cou: (who) => who.weaponTraining().group >= weaponGrades.simple,
  gue: (who) => who.weaponTraining().group >= weaponGrades.martial,
  gue1: (who) =>
    [...who.weaponTraining().weapons].some((id) => (Armes.getById(id)?.typ_entr ?? 0) >= weaponGrades.martial),
};
