/** Damage and healing, of the character (prefix '') or of the creature of a slot. */

import type { Perso } from '../../model/perso';
import { calculating } from '../../platform/calculation';
import { recompute } from '../../platform/record';
import { de } from '../../text/dice';
import type { Context } from '../context';
import { changeRecalcPerso } from '../slots/requests';
import { contextNamed, ownerOf } from '../slots/slots';

export interface Life {
  current: number;
  maximum: number;
  temporary: number;
  nonLethal: number;
  /** The hit points at which it dies. */
  dead: number;
}

export function lifeOf(perso: Perso, prefix: string): Life {
  const c = contextNamed(perso, prefix);
  const owner = ownerOf(perso, prefix);
  if (!c || !owner) return { current: 0, maximum: 0, temporary: 0, nonLethal: 0, dead: 0 };
  countLeft(c);
  const read = (field: string) => Number(owner[prefix + field]);
  return {
    current: read('pv_total'),
    maximum: read('pv_total') + read('deg_let'),
    temporary: read('pv_temp'),
    nonLethal: read('deg_non_let'),
    dead: c.record.valeur_pv_mort,
  };
}

/** Works out the hit points that are left. */
function countLeft(c: Context): void {
  const { prefix } = c.slot;
  const owner = ownerOf(c.master, prefix);
  if (owner) calculating(c, () => recompute(owner, `${prefix}pv_total`, `${prefix}pv_temp`));
}

/** Damage that is added; what heals is below 0, and never heals more than there is. */
interface Change {
  lethal?: number;
  nonLethal?: number;
  /** Taken by temporary hit points. */
  temporary?: number;
}

const DYING = 1286;

function change(c: Context, { lethal = 0, nonLethal = 0, temporary = 0 }: Change): void {
  const { master: perso } = c;
  const { prefix } = c.slot;
  const owner = ownerOf(perso, prefix);
  if (!owner) return;
  const add = (field: string, damage: number) => {
    owner[prefix + field] = Math.max(0, Number(owner[prefix + field]) + damage);
  };
  add('deg_let', lethal);
  add('deg_non_let', nonLethal);
  add('pv_temp_deg', temporary);
  countLeft(c);
  // How hard it is to stabilize stands among the texts.
  if (c.has(DYING)) changeRecalcPerso(perso, prefix, 'txt,');
}

const both = (damage: number): Change => ({ lethal: damage, nonLethal: damage });
const potion = (dice: string) => () => both(-de(dice));

const treatments = {
  soins: (amount) => both(-amount),
  soinsNL: (amount) => ({ nonLethal: -amount }),
  deg: (amount, { temporary }) => {
    const absorbed = Math.min(amount, Math.max(0, temporary));
    return { lethal: amount - absorbed, temporary: absorbed };
  },
  degNL: (amount) => ({ nonLethal: amount }),
  soinsComp: () => both(Number.NEGATIVE_INFINITY),
  nightRest: (_, __, c) => ({ lethal: -c.level, nonLethal: -8 * c.level }),
  soinsLeg: potion('1d8+1'),
  soinsMod: potion('2d8+3'),
  soinsImp: potion('3d8+5'),
  soinsCri: potion('4d8+7'),
} satisfies Record<string, (amount: number, life: Life, c: Context) => Change>;

export type Treatment = keyof typeof treatments;

export function treat(perso: Perso, prefix: string, treatment: Treatment, amount = 0): void {
  const c = contextNamed(perso, prefix);
  const changeFor: (amount: number, life: Life, c: Context) => Change = treatments[treatment];
  if (c) change(c, changeFor(amount, lifeOf(perso, prefix), c));
}

/** Sets the hit points that are left; temporary ones take nothing of the difference. */
export function setHitPoints(perso: Perso, prefix: string, hitPoints: number): void {
  const c = contextNamed(perso, prefix);
  if (c) change(c, { lethal: lifeOf(perso, prefix).current - hitPoints });
}
