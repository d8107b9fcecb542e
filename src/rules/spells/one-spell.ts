/** How a creature casts one spell: by its classes, by itself or from an item. */

import { powerIds } from '../../model/ids/powers';
import { Pouvoirs } from '../../store/powers';
import { entriesOf } from '../../text/id-lists';
import { type Context, modCar } from '../context';
import { getClaMonstre } from '../levels/class-levels';
import { calcNLSPuiCla, casterSlots } from './caster-levels';
import { castingModifier, levelForClass, savingModifier } from './class-spells';
import { getNivSort } from './spell-levels';

export interface SpellCasting {
  casterLevel: number;
  /** The modifier of the casting ability. */
  modifier: number;
  spellLevel: number;
}

/** The class slot that casts a spell at the highest level; undefined when none has the spell on its list. */
export function getNLSCaracSort(c: Context, spellId: number): SpellCasting | undefined {
  const spell = Pouvoirs.getById(spellId);
  if (spell?.type !== 'sort') return undefined;
  const castings = casterSlots.map((slot) => {
    const classId = getClaMonstre(c.record, slot);
    const spellLevel = levelForClass(spell, classId) ?? -1;
    const casterLevel = spellLevel < 0 ? 0 : calcNLSPuiCla(c, slot);
    return { casterLevel, modifier: castingModifier(c, classId), spellLevel };
  });
  const best = Math.max(...castings.map((casting) => casting.casterLevel));
  return castings.find((casting) => casting.casterLevel === best && best > 0);
}

/**
 * The caster level of a charged item in the creature's hands. Its code is the item's own level, then what each number of
 * charges casts: "8///1_2634,2358,///2_3091,". Spells marked with "o" are cast as the item does.
 */
export function getNLSfBat(c: Context, code: string): number {
  const [itemLevel, ...sections] = code.split('///');
  const own = Number.parseInt(itemLevel, 10) || 0;
  const spells = sections.flatMap((section) => entriesOf(section.slice(section.indexOf('_') + 1)));
  if (spells.every((spell) => spell.endsWith('o'))) return own;
  return Math.max(own, ...spells.map((spell) => getNLSCaracSort(c, Number.parseInt(spell, 10))?.casterLevel ?? 0));
}

/** The casting modifier of a class, or without one that of a spell from an item. */
export function getModPouCar(c: Context, spellId: number, classId?: number): number {
  const craft = c.has(powerIds.dweomercraft) ? Number(c.variable(powerIds.dweomercraft)) || 0 : 0;
  const own = classId === undefined ? modCar(10 + getNivSort(Pouvoirs.getById(spellId))) : savingModifier(c, classId);
  return own + craft;
}
