/** What is left of spells and spell-like abilities, to cast them and to take that back. */

import { labelText } from '../../app/language';
import { spellsLevelAt } from '../../model/numbered-fields';
import { classSlots } from '../../model/tables/class-slots';
import { Classes } from '../../store/classes';
import { Pouvoirs } from '../../store/powers';
import { changeUtQuotPouMagVal } from '../../text/daily-uses';
import { entriesOf, listOf } from '../../text/id-lists';
import { COMBINED, lancerSort, type PreparedSpell, rappelerSort } from '../../text/prepared-spells';
import { range } from '../../text/sequences';
import { isListeSortNeuve, reapprendreTousLesSorts } from '../../text/spell-lists';
import type { Context } from '../context';
import { changeRecalcPerso } from '../slots/requests';
import { ownerOf } from '../slots/slots';
import { casterSlots } from '../spells/caster-levels';
import { castingClass } from '../spells/class-spells';
import { type CountedAbility, countedAbilities, entryOfSpent, usesLeft } from '../spells/spell-like-uses';
import {
  isSpontaneous,
  preparedList,
  setPreparedList,
  setSpontaneousSpent,
  spellsOfSlot,
  spellsPerDay,
  spontaneousSpent,
} from '../spells/spell-lists';
import { maxNivSorts } from '../spells/spells-per-day';
import { labelOf } from '../texts/names';
import { transParj } from '../texts/periods';
import { byName, type Use } from './uses';

export interface CastingSlot {
  /**
   * The number to hand to usesOfSpells as its class slot.
   */
  slot: number;
  /** The name of the class. */
  name: string;
  /** The spell levels that it casts, from 1. */
  levels: number[];
}

/** The classes that a creature casts spells of. */
export function castingSlots(c: Context): CastingSlot[] {
  // A slot without a known class, or whose class has no spell list, is left out.
  return casterSlots.flatMap((slot) => {
    const classe = Classes.getById(castingClass(c, slot));
    if (!classe?.liste_de_sorts) return [];
    const highest = maxNivSorts(spellsLevelAt(c.record, slot), classe.type_nb_sorts_jour);
    return [{ slot, name: labelOf(classe, c.language), levels: range(1, highest) }];
  });
}

const perDay = (c: Context, most: number) => `${most}/${labelText('day', c.language)}`;

/**
 * When first is COMBINED, second is another spell and the two names are joined with a plus.
 * Otherwise both are feats, shown in brackets after the spell, and a 0 stands for no feat. An id
 * that the store lacks gives an empty name.
 */
function labelOfSpell(c: Context, { spell, first, second }: Pick<PreparedSpell, 'spell' | 'first' | 'second'>): string {
  const name = (id: number) => {
    const power = Pouvoirs.getById(id);
    return power ? labelOf(power, c.language) : '';
  };
  if (first === COMBINED) return `${name(spell)} + ${name(second)}`;
  const feats = [first, second].filter(Boolean).map((feat) => `[${name(feat)}]`);
  return [name(spell), ...feats].join(' ');
}

const asSpells = (uses: readonly Use[]): Use[] => byName(uses).map((use) => ({ ...use, isSpell: true }));

/** Each prepared spell with its preparations, or the known spells, which share those of their level. */
export const usesOfSpells = (c: Context, classSlot: number, level: number): Use[] =>
  asSpells(usesOfLevel(c, classSlot, level));

/**
 * Spontaneous casters draw on one number for the whole level, so all entries share the same left,
 * most and keep. Prepared spells each count for themselves. In both cases keep takes the number
 * that shall be left, not the number to cast.
 */
function usesOfLevel(c: Context, classSlot: number, level: number): Use[] {
  const { master, slot } = c;
  const mark = () => changeRecalcPerso(master, slot.prefix, `sorts${classSlot},`);
  const entries = spellsOfSlot(c, classSlot)[level] ?? [];
  if (isSpontaneous(c, classSlot)) {
    const most = Number(spellsPerDay(c, classSlot, level)) || 0;
    // What is stored is the number spent: with 4 a day and 1 left, 3 is written.
    const keep = (left: number) => {
      setSpontaneousSpent(c, classSlot, level, most - left);
      mark();
    };
    const left = most - spontaneousSpent(c, classSlot, level);
    const shared = { left, most, allowed: perDay(c, most), keep, isShared: true };
    return entries.map((entry) => ({ id: entry.spell, name: labelOfSpell(c, entry), ...shared }));
  }
  return entries.map((entry) => {
    const { spell, first, second, prepared } = entry;
    const keep = (left: number) => {
      // Looks the spell up again because the list may have changed since this use was made. The
      // feats belong to the key: the same spell with another feat is a separate preparation.
      const now = spellsOfSlot(c, classSlot)[level].find(
        (other) => other.spell === spell && other.first === first && other.second === second,
      );
      // The difference from what is left now tells which way to go: from 3 to 1 gives -2 and casts
      // twice, from 1 to 3 gives 2 and takes two castings back. If the spell is no longer
      // prepared, there are no steps and the list is written back as it was.
      const steps = left - (now?.left ?? left);
      const step = steps > 0 ? rappelerSort : lancerSort;
      let list = preparedList(c, classSlot);
      // Each step works on the list that the one before returned; only the final list is stored.
      for (let done = 0; done < Math.abs(steps); done++) list = step(list, spell, first, second, level);
      setPreparedList(c, classSlot, list);
      mark();
    };
    const use = { id: spell, name: labelOfSpell(c, entry), left: entry.left, most: prepared };
    return { ...use, allowed: perDay(c, prepared), keep };
  });
}

/** The spell-like abilities with a limited number of uses. */
export function usesOfSpellLikeAbilities(c: Context): Use[] {
  const abilities = countedAbilities(c).filter(({ spell }) => Pouvoirs.has(spell));
  return asSpells(abilities.map((ability) => useOf(c, ability)));
}

function useOf(c: Context, ability: CountedAbility): Use {
  const { master, slot } = c;
  const { spell, feat, casterLevel, frequency } = ability;
  // The frequency starts with the number of uses and ends with the letter of its period: "3s"
  // would give 3 here and "s" for the label below.
  const most = Number.parseInt(frequency, 10);
  const keep = (left: number) => {
    const owner = ownerOf(master, slot.prefix);
    const field = `${slot.prefix}utilQuotPouMag`;
    if (!owner) return;
    // The old entry has to be found before the field is overwritten. It is taken out of the list
    // so that the ability does not end up with two entries, then the new number spent is written:
    // 3 uses with 1 left make 2.
    const before = entryOfSpent(c, ability);
    const others = listOf(entriesOf(String(owner[field])).filter((entry) => entry !== before));
    owner[field] = changeUtQuotPouMagVal(others, spell, casterLevel, feat, most - left);
    changeRecalcPerso(master, slot.prefix, 'pou_mag,');
  };
  return {
    id: spell,
    name: labelOfSpell(c, { spell, first: feat, second: 0 }),
    left: usesLeft(c, ability, most),
    most,
    allowed: `${most}/${transParj(frequency.slice(-1), c.language)}`,
    keep,
  };
}

const spellLevels = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/** Gives the character back the spells of all its classes. */
export function restSpells(c: Context): void {
  // The recalculation is asked for with the empty prefix, which is the character, so the context
  // has to be the character's own and not that of an ally.
  for (const slot of classSlots) {
    // Gathered before the resets below, since it also tells whether this slot changed at all.
    const spent = isSpontaneous(c, slot) ? spellLevels.filter((level) => spontaneousSpent(c, slot, level) > 0) : [];
    for (const level of spent) setSpontaneousSpent(c, slot, level, 0);
    const list = isSpontaneous(c, slot) ? '' : preparedList(c, slot);
    // A slot whose list counts as new and that had nothing spent is skipped, without a
    // recalculation.
    if (!isListeSortNeuve(list)) setPreparedList(c, slot, reapprendreTousLesSorts(list));
    else if (spent.length === 0) continue;
    changeRecalcPerso(c.master, '', `sorts${slot},`);
  }
}
