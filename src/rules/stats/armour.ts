import type { Perso } from '../../model/perso';
import type { Context } from '../context';

/** What armour, shields and load do to armour class, skills and speed. Load: 1 light, 2 medium, 3 heavy and more. */
const penaltyOfLoad = (load: number) => (load >= 3 ? 6 : load === 2 ? 3 : 0);

/** The armour check penalty, a positive number. */
export function getPenArmure(record: Perso): number {
  const armour = record.pen_arm * (record.armure_cassee ? 2 : 1);
  return record.pen_bou + Math.max(penaltyOfLoad(record.charge_transportee), armour);
}

/** What is left of a Dexterity modifier under a load and in an armour with a maximum. */
export function modDexArm(dexterity: number, load = 1, maximum = 99): number {
  const loadMaximum = load >= 3 ? 1 : load === 2 ? 3 : maximum;
  return Math.min(dexterity, maximum, loadMaximum);
}

const shieldFeats = [1462, 1463];

/** What a shield adds to armour class. */
export function calCAbou(c: Context, shield: { bonus_bouclier: number }): number {
  if (c.has(2531)) return 0;
  const bonus = c.record.bouclier_casse ? Math.floor(shield.bonus_bouclier / 2) : shield.bonus_bouclier;
  const total = bonus + shieldFeats.filter((feat) => c.hasFeat(feat)).length;
  return c.has(3201) ? Math.max(0, total - Number(c.variable(3201))) : total;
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
