/** Spells that enchant natural weapons: one of them, or with the greater spell all, or one much better. */

import { Objets } from '../../store/items';
import { Armes } from '../../store/weapons';
import { getValSlCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { eqAttNat, valToNat } from '../creatures/natural-attack-kinds';
import type { NaturalGroup } from './strike';

const MAGIC_FANG = [3160, 3161, 3162];
const GREATER_MAGIC_FANG = [3163, 3164, 3165];
const allWeapons = -1;
const most = 5;

/** How many attacks of a natural weapon have which enhancement: those of the greater spell, of the lesser, of none. */
export function genCodeAttMorMag(c: Context, itemId: number): NaturalGroup[] {
  const weapon = Armes.getById(Objets.getById(itemId)?.arme ?? 0);
  const count = weapon?.nat_nb ?? 0;
  const isOfKind = (choice: number) => {
    const chosen = valToNat(choice);
    return chosen === weapon?.nat_nom || eqAttNat(chosen, weapon?.nat_nom ?? '');
  };
  let lesser = MAGIC_FANG.filter((spell) => c.has(spell) && isOfKind(Number(c.variable(spell)))).length;
  let greater = 0;
  let bonus = 0;
  for (const spell of GREATER_MAGIC_FANG) {
    if (!c.has(spell)) continue;
    const choice = getValSlCode(c.variable(spell), 1);
    if (choice === allWeapons) lesser = count;
    else if (isOfKind(choice)) {
      greater += 1;
      bonus = getValSlCode(c.variable(spell), 2) || 0;
    }
  }
  greater = Math.min(greater, count);
  lesser = Math.min(lesser, count - greater);
  const groups = [
    { count: greater, enhancement: Math.min(most, Math.floor(bonus / 4)) },
    { count: lesser, enhancement: 1 },
    { count: count - greater - lesser, enhancement: 0 },
  ].filter((group) => group.count > 0);
  return groups.map((group, place) => ({ ...group, isFirst: place === 0 }));
}

/** Whether one of the spells is at work on a natural weapon. */
export function isFangEnchanted(c: Context, itemId: number): boolean {
  const isNatural = Armes.getById(Objets.getById(itemId)?.arme ?? 0)?.nat ?? false;
  return isNatural && [...MAGIC_FANG, ...GREATER_MAGIC_FANG].some((spell) => c.has(spell));
}
