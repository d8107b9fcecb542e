/** What a creature can carry, and how what it carries weighs on it. */

import { powerIds } from '../../model/ids/powers';
import { isInt } from '../../text/numbers';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { poidsTrans } from '../items/load';
import { calcCaracTemp } from './abilities';

const ANT_HAUL = 1170;
const DEEP_POCKETS = 4055;
const MASTERWORK_BACKPACK = 4230;
const MULEBACK_CORDS = 7040;

/** Damage to Strength takes nothing from what a creature can carry. */
function carryingStrength(c: Context): number {
  const score = calcCaracTemp(c, 'force', true);
  return isInt(score) ? Number(score) : 10;
}

/** The heavy load of a creature; deep pockets carry more, but leave the limit where it is. */
export function detChargeLourde(c: Context, withoutPockets = false): number {
  const { typ_taille_temp: size, type_de_corps: body } = c.record;
  const strength =
    carryingStrength(c) +
    (c.has(MASTERWORK_BACKPACK) ? 1 : 0) +
    (c.has(DEEP_POCKETS) && !withoutPockets ? 4 : 0) +
    (c.has(MULEBACK_CORDS) ? 8 : 0);
  const grows = c.has(powerIds.wildShape) && c.owns(powerIds.powerfulShape);
  const times = (c.has(ANT_HAUL) ? 3 : 1) * (c.creature?.coef_ch_transportee ?? 1);
  return times * poidsTrans(strength, size + (grows ? 1 : 0), body);
}

/** 1 light, 2 medium, 3 heavy, 4 more than the creature can carry. The player's choice counts for allies too. */
export function calcChargeTransportee(c: Context): number {
  if (c.master.Non_cencumbrance_opt) return 1;
  const carried = c.record.poids_porte;
  const heavy = detChargeLourde(c);
  if (heavy === 0) return 1; // without Strength
  if (carried > Math.min(heavy, detChargeLourde(c, true))) return 4;
  if (carried > Math.floor((2 * heavy) / 3)) return 3;
  return carried > Math.floor(heavy / 3) ? 2 : 1;
}

forEveryone({ charge_transportee: calcChargeTransportee });
