/** What armour, shields and load do to armour class, skills and speed. Load: 1 light, 2 medium, 3 heavy and more. */

import type { Being } from '../../model/being';
import { loads } from '../../model/ids/loads';
import type { Context } from '../context';

const IRRESISTIBLE_DANCE = 2531;
const TRANSMUTE_METAL_TO_WOOD_SHIELD = 3201;
const SHIELD_FOCUS = 1462;
const GREATER_SHIELD_FOCUS = 1463;

const penaltyOfLoad = (load: number) => (load >= loads.heavy ? 6 : load === loads.medium ? 3 : 0);

/** The armour check penalty, a positive number. */
export function getPenArmure(record: Being): number {
  const armour = record.pen_arm * (record.armure_cassee ? 2 : 1);
  return record.pen_bou + Math.max(penaltyOfLoad(record.charge_transportee), armour);
}

/** What is left of a Dexterity modifier under a load and in an armour with a maximum. */
export function modDexArm(dexterity: number, load = 1, maximum = 99): number {
  const loadMaximum = load >= loads.heavy ? 1 : load === loads.medium ? 3 : maximum;
  return Math.min(dexterity, maximum, loadMaximum);
}

const shieldFeats: readonly number[] = [SHIELD_FOCUS, GREATER_SHIELD_FOCUS];

/** What a shield adds to armour class, with the enhancement that it has now. */
export function calCAbou(c: Context, shield: { bonus_bouclier: number }, enhancement = 0): number {
  if (c.has(IRRESISTIBLE_DANCE)) return 0;
  const bonus = Math.floor((shield.bonus_bouclier + enhancement) / (c.record.bouclier_casse ? 2 : 1));
  const total = bonus + shieldFeats.filter((feat) => c.hasFeat(feat)).length;
  return c.has(TRANSMUTE_METAL_TO_WOOD_SHIELD)
    ? Math.max(0, total - Number(c.variable(TRANSMUTE_METAL_TO_WOOD_SHIELD)))
    : total;
}

/** A speed under a heavier load or armour. */
export function speedReduce(speed: number): number {
  if (speed >= 20) return 5 * Math.floor(((speed + 5) * 2) / 15);
  return speed === 15 ? 10 : speed;
}

const armourOfUndead = {
  squelette: { 4: 1, 5: 2, 6: 2, 7: 3, 8: 6, 9: 10 },
  zombi: { 4: 1, 5: 2, 6: 3, 7: 4, 8: 7, 9: 11 },
} as const;

/** The natural armour of a skeleton or zombie by its size. */
export function chgtCA(size: number, template: string): number {
  const bonuses = (armourOfUndead as Record<string, Record<number, number> | undefined>)[template];
  return bonuses?.[size] ?? 0;
}
