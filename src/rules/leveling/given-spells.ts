/*
 * Works out which spells a class gets without learning them by entering the new level on a copy of
 * the character, or on a blank one, and asking for the extra spells of that copy. The copy is
 * prepared once, and the returned function then looks up one spell level at a time.
 */
import type { Classe } from '../../model/classe';
import { Perso } from '../../model/perso';
import { Context } from '../context';
import { findNLSCla, slotOfClass } from '../levels/class-levels';
import { sortsSupDom } from '../spells/extra-spells';
import { freeSlot } from './class-choice';
import type { NewLevel } from './new-level';

/** What a class knows with the new level without learning it: spells of a mystery, a bloodline, a patron ... */
export function givenSpells(level: NewLevel, classe: Classe): (spellLevel: number) => string {
  const { character, record, classLevel, powers } = level;
  const who = character ? Perso.copy(character) : new Perso();
  const slot = character ? (slotOfClass(who, record.classe) ?? freeSlot(who)) : 1;
  Object.assign(who, {
    pouvoirs_du_perso: powers,
    [`classe${slot}`]: record.classe,
    [`classe${slot}_niv`]: classLevel,
    lignage: record.lignage || who.lignage,
    mystere_ora: record.mystere_ora || who.mystere_ora,
    protecteur: record.protecteur || who.protecteur,
  });
  const c = new Context(who, who, undefined);
  // Taken from the character before this level, hence the added 1.
  const casterLevel = findNLSCla(character, classe.id) + 1;
  return (spellLevel) => sortsSupDom(c, spellLevel, classe.id, casterLevel);
}
