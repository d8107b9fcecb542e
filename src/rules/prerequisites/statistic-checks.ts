/*
 * Tests the numbers of an applicant: attack bonus, saves, ability scores, skill ranks and training
 * with armour and weapons. Each reader adds what the level being taken brings to what the
 * character has, and the forms compare the sum with the least that is asked for.
 */
import type { Ability } from '../../model/tables/abilities';
import { skillFamilies } from '../../model/tables/skills-list';
import { calcBaseJS } from '../levels/progressions';
import { transCompIdToCode } from '../skills/field-names';
import { calcBaseJSPerso, type Save } from '../stats/saving-throws';
import type { Applicant } from './applicant';
import { all, atLeast, atLeastOf, atLeastOfWord, type Checks, word } from './forms';
import { armourGrade, isTrainedWith, knowsWeapons, shieldGrade } from './proficiencies';

function baseAttack(who: Applicant): number {
  const { character, newClass, newClassLevel: level } = who;
  // The new level brings the difference of two rounded totals. At a BBA of 0.75, level 4 gives 3 -
  // 2 = 1 and level 5 gives 3 - 3 = 0; rounding 0.75 by itself would lose the gain.
  const gained = newClass ? Math.floor(level * newClass.BBA) - Math.floor((level - 1) * newClass.BBA) : 0;
  return (character?.BBA_base ?? 0) + gained;
}

function baseSave(who: Applicant, save: string): number {
  const { character, newClass, newClassLevel: level } = who;
  const progression = newClass?.[`JS${save as Save}`] ?? 0;
  const gained = calcBaseJS(progression, level) - calcBaseJS(progression, level - 1);
  // Without a new class the level is 0 and the difference means nothing, so it is left out.
  return (character ? calcBaseJSPerso(character, save as Save) : 0) + (newClass ? gained : 0);
}

const abilities: Readonly<Record<string, Ability>> = {
  for: 'force',
  con: 'constitution',
  dex: 'dexterite',
  int: 'intelligence',
  sag: 'sagesse',
  cha: 'charisme',
};

function score({ character, levelUp }: Applicant, word: string): number {
  // A word that is not in the table is read as strength.
  const ability = abilities[word] ?? 'force';
  return (Number(character?.[`${ability}_perm`]) || 0) + (levelUp?.[ability] ?? 0);
}

/** Any specialty will do. */
const anyOfFamily: Readonly<Record<number, readonly string[]>> = {
  93: Object.keys(skillFamilies.artisanat), // Craft
  96: Object.keys(skillFamilies.profession), // Profession
};

function ranks(who: Applicant, skill: number): number {
  const names = anyOfFamily[skill] ?? [transCompIdToCode(skill)];
  // The best single specialty counts, not the sum: 3 ranks in one and 4 in another give 4.
  return Math.max(...names.map((name) => who.ranks(name)));
}

/**
 * In "arme", a group code that answers false stays false; only text that is no group code is read
 * as a weapon's id.
 */
export const statisticChecks: Checks = {
  BBA: atLeast(baseAttack),
  JS: all(atLeastOfWord(baseSave)),
  carac: atLeastOfWord(score),
  comp: all(atLeastOf(ranks)),
  armu: atLeast(armourGrade),
  bouc: atLeast(shieldGrade),
  arme: all(word((who, weapon) => knowsWeapons[weapon]?.(who) ?? isTrainedWith(who, Number.parseInt(weapon, 10)))),
};
