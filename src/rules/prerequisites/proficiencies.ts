import { getTextLangue } from '../../app/language';
import type { Arme } from '../../model/arme';
import { Pouvoirs } from '../../store/powers';
import { Armes } from '../../store/weapons';
import { getValBazChp } from '../../text/bazar';
import { entriesOf } from '../../text/id-lists';
import { idSet } from '../id-sets';
import { classIds } from '../levels/level-in';
import { ending } from '../texts/names';
import type { Applicant } from './applicant';

/** What an applicant is trained with. */
type Grades = Readonly<Record<number, number>>;

const MEDIUM = 2;
const HEAVY = 3;
const armourFeats: Grades = { 1466: 1, 1467: MEDIUM, 1468: HEAVY };
const shieldFeats: Grades = { 1458: 1, 1464: 2 };
const ARCANE_ARMOR = 3237;

/** The best grade of the character, of the feats gained and of a class that is new. */
function grade(who: Applicant, before: number, ofClass: number, feats: Grades): number {
  const gained = entriesOf(who.gained).map((feat) => feats[Number(feat)] ?? 0);
  return Math.max(before, who.newClassLevel === 1 ? ofClass : 0, ...gained);
}

/** 1 light armour, 2 medium, 3 heavy. */
export function armourGrade(who: Applicant): number {
  const learnt = grade(who, who.character?.expertise_armures ?? 0, who.newClass?.armures ?? 0, armourFeats);
  const arcane = idSet(who.gained).has(ARCANE_ARMOR) ? (who.levelIn(classIds.bard) >= 16 ? HEAVY : MEDIUM) : 0;
  return Math.max(learnt, arcane);
}

/** 1 shields, 2 tower shields. */
export function shieldGrade(who: Applicant): number {
  return grade(who, who.character?.expertise_boucliers ?? 0, who.newClass?.boucliers ?? 0, shieldFeats);
}

// Weapons

const SIMPLE = 1;
const MARTIAL = 2;
const EXOTIC = 3;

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

/** The groups of weapons as the text of proficiencies names them. */
const groups = { 'All weapons': EXOTIC, 'Martial weapons': MARTIAL, 'Simple weapons': SIMPLE };

export interface WeaponTraining {
  /** The hardest weapons that the applicant is trained with as a group: 1 simple, 2 martial, 3 exotic; 0 none. */
  group: number;
  /** Single weapons. */
  weapons: ReadonlySet<number>;
}

export function weaponTraining(who: Applicant): WeaponTraining {
  const { character, newClass } = who;
  const language = character?.langue ?? 'english';
  const known = new Set(character?.expertise.split(', '));
  const named = Armes.where((weapon) => known.has(weapon[`nomV_${ending(language)}`]));
  const ofPowers = entriesOf(who.chosenNow + who.gained).flatMap((id) =>
    entriesOf(getValBazChp(Pouvoirs.getById(Number(id))?.opt_bazar ?? '', 'exp_armes', 'str')),
  );
  const isNew = who.newClassLevel === 1;
  const ofClass = isNew ? entriesOf(newClass?.armes_aut) : [];
  const learnt = Object.entries(groups).find(([name]) => known.has(getTextLangue(name, language)))?.[1] ?? 0;
  return {
    group: Math.max(learnt, isNew ? (newClass?.armes_cou_gue ?? 0) : 0),
    weapons: new Set([...named.map((weapon) => weapon.id), ...[...ofPowers, ...ofClass].map(Number)]),
  };
}

/** How hard a weapon is to learn for the applicant. */
function difficulty(who: Applicant, weapon: Arme): number {
  const isFamiliar = familiarWeapons.some(
    ({ powers, words = [], weapons = [] }) =>
      (weapons.includes(weapon.id) || words.some((word) => weapon.nom_FR.includes(word))) &&
      powers.some((power) => who.powers.has(power)),
  );
  return isFamiliar ? Math.min(weapon.typ_entr, MARTIAL) : weapon.typ_entr;
}

export function isTrainedWith(who: Applicant, weaponId: number): boolean {
  const weapon = Armes.getById(weaponId);
  const { group, weapons } = who.weaponTraining();
  return weapons.has(weaponId) || (weapon !== undefined && difficulty(who, weapon) <= group);
}

/** Whole groups, by their codes; the last one is met by a single martial weapon. */
export const knowsWeapons: Readonly<Record<string, ((who: Applicant) => boolean) | undefined>> = {
  cou: (who) => who.weaponTraining().group >= SIMPLE,
  gue: (who) => who.weaponTraining().group >= MARTIAL,
  gue1: (who) => [...who.weaponTraining().weapons].some((id) => (Armes.getById(id)?.typ_entr ?? 0) >= MARTIAL),
};
