/** Casting a spell while its effect is switched on. The caster is the character, whoever the target is. */

import type { Perso } from '../../model/perso';
import { type ClassSlot, classSlots } from '../../model/tables/class-slots';
import { Sorts } from '../../store/power-lists';
import { Pouvoirs } from '../../store/powers';
import { prePar } from '../../text/parameters';
import { contextOf } from '../character-context';
import { castingClass, levelForClass } from '../spells/class-spells';
import { levelsOnLists } from '../spells/spell-levels';
import { spellsOfSlot } from '../spells/spell-lists';
import { usesOfSpells } from './spell-uses';

interface Casting {
  slot: ClassSlot;
  spend: () => void;
}

/** "Resist Energy [Fire]" is cast as Resist Energy. */
function spellOf(effect: number) {
  const power = Pouvoirs.getById(effect);
  if (power?.type !== 'sort') return undefined;
  return levelsOnLists(power).length > 0 ? power : (Sorts.find('nom_EN', prePar(power.nom_EN)) ?? power);
}

/** Each way to cast the spell that is left today. Orisons and cantrips cost nothing. */
function castingsOf(perso: Perso, effect: number): Casting[] {
  const c = contextOf(perso);
  const spell = spellOf(effect)?.id;
  return classSlots.flatMap((slot) =>
    spellsOfSlot(c, slot).flatMap((entries, level) => {
      if (!entries.some((entry) => entry.spell === spell)) return [];
      if (level === 0) return [{ slot, spend: () => {} }];
      return usesOfSpells(c, slot, level)
        .filter(({ id, left }) => id === spell && left > 0)
        .map(({ left, keep }) => ({ slot, spend: () => keep?.(left - 1) }));
    }),
  );
}

export function isReady(perso: Perso, spell: number): boolean {
  return castingsOf(perso, spell).length > 0;
}

/** Spends a casting: one of the class that is named, if that has one left. */
export function castReady(perso: Perso, spell: number, wanted?: ClassSlot): void {
  const castings = castingsOf(perso, spell);
  (castings.find(({ slot }) => slot === wanted) ?? castings[0])?.spend();
}

/** The classes with a caster level: first those that can cast the spell now, then those that have it on their lists. */
export function castersOf(perso: Perso, effect: number): ClassSlot[] {
  const c = contextOf(perso);
  const spell = spellOf(effect);
  const listed = classSlots.filter((slot) => spell && levelForClass(spell, castingClass(c, slot)) !== undefined);
  const all = new Set([...castingsOf(perso, effect).map(({ slot }) => slot), ...listed, ...classSlots]);
  return [...all].filter((slot) => perso[`classe${slot}_nls_pui`] > 0);
}
