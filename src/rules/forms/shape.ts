import type { Context } from '../context';
import type { CreatureRecord } from '../creature-records';
import { formRecord, GREATER_POLYMORPH, isElemental, isOf } from './shape-spells';

const ANTIMAGIC_FIELD = 2957;

/** The creature whose form was taken. In an antimagic field everyone has their own form. */
export function formInEffect(c: Context): CreatureRecord | undefined {
  return c.has(ANTIMAGIC_FIELD) ? undefined : formRecord(c);
}

export const isBeastly = isOf('animal', 'dragon', 'plante', 'creature magique', 'vermine', 'vase');

/** Whether armour, shield and everything carried become part of the form taken. */
export function meldsGear(c: Context): boolean {
  const form = formInEffect(c);
  return form !== undefined && (isBeastly(form) || isElemental(form));
}

/** Undead Anatomy III and IV. */
const sickForms = [7908, 7909];

/** Whether a form taken keeps its disease. */
export function hasSickForm(c: Context): boolean {
  return Boolean(formInEffect(c)?.maladie) && sickForms.includes(c.shape?.power ?? 0);
}

const poisonousShapes = [2544, 2545, 2829, 2830, 2831, 8032, 8033, 7908, 7909, 2944, 2954];
const isPoisonousKind = isOf('animal', 'creature magique', 'plante');

/** Whether a form taken keeps its poison. */
export function hasPoisonousForm(c: Context): boolean {
  const form = formInEffect(c);
  if (!form?.poison || !c.shape) return false;
  if (c.shape.power !== GREATER_POLYMORPH) return poisonousShapes.includes(c.shape.power);
  return isPoisonousKind(form) && !isElemental(form);
}
