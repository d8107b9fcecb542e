/*
 * Tests an applicant's spellcasting: caster levels, spell levels, known spells and spell-like
 * abilities. Some rows use the spell list that the applicant computes once and keeps; those that
 * ask for a kind of caster or leave out a class gather a list of their own through knowsSpell.
 * Spell-like abilities come from the character's record alone, so the level being taken adds none.
 */
import type { Pouvoir } from '../../model/pouvoir';
import { classSlots } from '../../model/tables/class-slots';
import { Classes } from '../../store/classes';
import { Pouvoirs } from '../../store/powers';
import { readEntryOfCode, readSpellLike } from '../../text/spell-like-codes';
import { idSet } from '../id-sets';
import { getNivSort } from '../spells/spell-levels';
import { aggregateSpells, type CasterKind, calcNivSortCondMax, calcNLSCondMax } from '../spells/spells-known';
import type { Applicant } from './applicant';
import { all, atLeastOf, atLeastOfWord, type Checks, id, type Row, word } from './forms';

/**
 * Only classes that the character already has are looked at, not the one being taken.
 */
const hasOtherSpellList = (who: Applicant, except: number) =>
  classSlots
    .map((slot) => who.character?.[`classe${slot}`] ?? 0)
    .some((classId) => classId !== except && Classes.getById(classId)?.liste_de_sorts);

function highestOfSchool(who: Applicant, school: string): number {
  // The -1 stands for no spell of the school, so that even a condition of level 0 asks for at
  // least one spell.
  return Math.max(
    -1,
    ...who
      .spells()
      .filter((spell) => spell.ecole === school)
      .map((spell) => getNivSort(spell)),
  );
}

function knowsSpell(who: Applicant, kind: string, exceptClass: number, fits: (spell: Pouvoir) => boolean): boolean {
  const known = aggregateSpells(who.character, who.levelUp, kind as CasterKind, exceptClass);
  // The set tests a spell once even if several classes know it, and ids without a record are
  // passed over.
  return [...idSet(known)].some((id) => {
    const spell = Pouvoirs.getById(id);
    return spell !== undefined && fits(spell);
  });
}

/** "pro_reg_feu_4": an arcane spell with the field `reg_feu`, known by another class than number 4. */
const knowsSpellWith: Row = (text) => {
  // The kind ends at the first underscore and the class is the number at the end, so the field
  // between them may contain underscores. Text of another form leaves the field undefined, and the
  // test then fails for everyone.
  const [, kind, field, exceptClass] = /^([a-z]+)_(.+)_(\d+)$/.exec(text) ?? [];
  return (who) => knowsSpell(who, kind, Number(exceptClass), (spell) => Boolean(spell[field as keyof Pouvoir]));
};

/** The caster level at which the character has a spell as a spell-like ability; what an item casts is not its own. */
function spellLikeLevel(who: Applicant, wanted: number): number {
  const { level: usual, sections } = readSpellLike(who.character?.pou_mag ?? '');
  const abilities = sections.flatMap(({ entries }) => entries.map(readEntryOfCode));
  const own = abilities.filter(({ spell, fromItem }) => spell === wanted && !fromItem);
  // An entry without a level of its own takes the usual one: with a usual level of 5, entries at 7
  // and at none give 7. Without a match the result is 0.
  return Math.max(0, ...own.map(({ level = usual }) => level));
}

export const spellChecks: Checks = {
  nls: atLeastOfWord((who, kind) => calcNLSCondMax(who.character, who.levelUp, kind as CasterKind), 'tou'),
  nlsan: id(hasOtherSpellList),
  nivSort: atLeastOfWord((who, kind) => calcNivSortCondMax(who.character, who.levelUp, kind as CasterKind), 'tou'),
  ecoSort: atLeastOfWord(highestOfSchool),
  sortReg: knowsSpellWith,
  sort0: word((who, kind) => knowsSpell(who, kind, 0, (spell) => getNivSort(spell) === 0)),
  sort: all(id((who, wanted) => who.spells().some((spell) => spell.id === wanted))),
  pouMag: atLeastOf(spellLikeLevel),
};
