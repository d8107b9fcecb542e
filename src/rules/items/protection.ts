/** What an armour or shield does for its wearer. Some magic armours have values of their own. */

import type { Armure } from '../../model/armure';
import { armourGrades } from '../../model/ids/grades';
import { sizes } from '../../model/ids/sizes';
import type { Objet } from '../../model/objet';
import { Armures } from '../../store/armours';
import type { Context } from '../context';
import { isOf } from './materials';

interface OwnValues {
  typ_armure?: number;
  pen_armure?: number;
  bon_dex_max?: number;
  echec_sorts?: number;
}

const ownValues: Readonly<Record<number, OwnValues>> = {
  2688: { typ_armure: 1, pen_armure: 2, bon_dex_max: 8, echec_sorts: 15 }, // Celestial Armor
  2693: { pen_armure: 1 }, // Rhino Hide
  2695: { typ_armure: 1 }, // Elven Chain
  2706: { echec_sorts: 5 }, // Caster's Shield
};

function kindOf(item: Objet): Armure | undefined {
  return Armures.getById(item.armure || item.bouclier);
}

/** Armour protects the smallest creatures half as well. */
export function armourBonus(c: Context, item: Objet): number {
  const bonus = Armures.getById(item.armure)?.bonus ?? 0;
  return c.record.typ_taille_temp <= sizes.tiny ? Math.floor(bonus / 2) : bonus;
}

export function shieldBonus(item: Objet): number {
  return Armures.getById(item.bouclier)?.bonus ?? 0;
}

/** The training that an armour asks for: 1 light, 2 medium, 3 heavy. Mithral needs that of what it is made as. */
export function trainingClass(item: Objet): number {
  return ownValues[item.id]?.typ_armure ?? Armures.getById(item.armure)?.type ?? 0;
}

/** The same as it weighs on its wearer. */
export function weightClass(item: Objet): number {
  const type = trainingClass(item);
  return type > armourGrades.light && isOf(item, 'mithral') ? type - 1 : type;
}

export function checkPenalty(item: Objet): number {
  const lighter =
    (item.maitre ? 1 : 0) + (item.bouclier && isOf(item, 'ebenite') ? 1 : 0) + (isOf(item, 'mithral') ? 2 : 0);
  return ownValues[item.id]?.pen_armure ?? Math.max(0, (kindOf(item)?.pen ?? 0) - lighter);
}

export function dexterityLimit(item: Objet): number {
  const kind = kindOf(item);
  return ownValues[item.id]?.bon_dex_max ?? (kind ? kind.dex + (isOf(item, 'mithral') ? 2 : 0) : 0);
}

export function spellFailure(item: Objet): number {
  const failure = kindOf(item)?.echec_sorts ?? 0;
  return ownValues[item.id]?.echec_sorts ?? Math.max(0, failure - (isOf(item, 'mithral') ? 10 : 0));
}
