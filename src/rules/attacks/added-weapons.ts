/** Natural weapons that powers add to every attack that a creature makes. */

import { powerIds } from '../../model/ids/powers';
import { weaponIds } from '../../model/ids/weapons';
import { weaponOf } from '../../store/items';
import type { AttackCode, AttackWeapon } from '../../text/attack-code';
import { attackWeapon } from '../../text/given-attack';
import type { Context } from '../context';
import { eqAttNat } from '../creatures/natural-attack-kinds';

interface Added {
  /** The powers in effect and owned that give it. */
  active: number;
  owned?: number;
  item: (size: number) => number;
  rank: 1 | 2;
  alsoRanged?: true;
}

const MANTA_RAY_CLOAK = 1977;

const rows: readonly Added[] = [
  { active: powerIds.rage, owned: 1226, item: (size) => 3393 + size, rank: 2 }, // Animal Fury: a bite
  { active: powerIds.rage, owned: 6065, item: (size) => 3692 + size, rank: 2 }, // Fiend Totem: a gore
  { active: powerIds.rage, owned: 6068, item: () => 4240, rank: 1, alsoRanged: true }, // Spirit Totem: spirits
  { active: powerIds.defensiveStance, owned: 5919, item: (size) => 3411 + size, rank: 2 }, // Smash: a slam
  { active: MANTA_RAY_CLOAK, item: () => 3102, rank: 1 }, // a tail slap
];

/** Whether the attack has such a bite, gore, slam or tail slap already. Fists are no slam. */
function hasSuch(attack: AttackCode, added: AttackWeapon): boolean {
  const kind = weaponOf(added.item)?.nat_nom ?? '';
  const own = attack.weapons.map(({ item }) => weaponOf(item)).filter((weapon) => weapon !== undefined);
  return own.some(({ id, nat_nom }) => id !== weaponIds.unarmedStrike && eqAttNat(kind, nat_nom));
}

export function weaponsAdded(c: Context, attack: AttackCode): AttackWeapon[] {
  return rows
    .filter(({ active, owned, alsoRanged }) => {
      const isGiven = c.has(active) && (owned === undefined || c.owns(owned));
      return isGiven && (!attack.ranged || alsoRanged);
    })
    .map(({ item, rank }) => attackWeapon({ item: item(c.record.typ_taille), rank }))
    .filter((added) => !hasSuch(attack, added));
}
