/** How much a creature can carry, in pounds. */

import { powerIds } from '../../model/ids/powers';
import { isInt } from '../../text/numbers';
import type { Context } from '../context';
import { forEveryone } from '../everyone';
import { amount } from '../tables/entries';

const heavyLoads: Readonly<Record<number, number>> = {
  11: 115,
  12: 130,
  13: 150,
  14: 175,
  15: 200,
  16: 230,
  17: 260,
  18: 300,
  19: 350,
  20: 400,
  21: 460,
  22: 520,
  23: 600,
  24: 700,
  25: 800,
  26: 920,
  27: 1040,
  28: 1200,
  29: 1400,
};

/** Ten points of Strength more carry four times as much. */
function heavyLoad(strength: number): number {
  if (strength <= 10) return 10 * Math.max(0, strength);
  const tens = Math.max(0, Math.floor(strength / 10) - 2);
  return 4 ** tens * heavyLoads[strength - 10 * tens];
}

/** By size, from Fine to Colossal. */
const factors = {
  biped: [0.125, 0.25, 0.5, 0.75, 1, 2, 4, 8, 16],
  quadruped: [0.25, 0.5, 0.75, 1, 1.5, 3, 6, 12, 24],
};

/** The heavy load for a Strength score, a size and a body. */
export function poidsTrans(strength: number, size: number, body: string): number {
  const kind = body.includes('quadrupede') ? factors.quadruped : factors.biped;
  return Math.floor(heavyLoad(strength) * kind[Math.min(Math.max(size, 1), 9) - 1]);
}

const ANT_HAUL = 1170;
const STRENGTH_DAMAGE = 1298;
const DEEP_POCKETS = 4055;
const MASTERWORK_BACKPACK = 4230;
const MULEBACK_CORDS = 7040;

/** Damage takes nothing from what a creature can carry while any Strength is left. Every two points lower the score. */
function carryingStrength(c: Context): number {
  const { force_temp: score } = c.record;
  if (!isInt(score)) return 10;
  const damage = amount(c.variable(STRENGTH_DAMAGE));
  return Number(score) + (Number(score) > 0 ? damage - (damage % 2) : 0);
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
