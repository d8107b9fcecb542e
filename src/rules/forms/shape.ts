import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import type { Context } from '../context';
import { formRecord, isElemental, isOf, spellOfForm } from './shape-spells';

/** The creature whose form was taken. In an antimagic field everyone has their own form. */
export function formInEffect(c: Context): Monstre | undefined {
  return c.has(powerIds.antimagicField) ? undefined : formRecord(c);
}

export const isBeastly = isOf('animal', 'dragon', 'plante', 'creature magique', 'vermine', 'vase');

/** Whether armour, shield and everything carried become part of the form taken. */
export function meldsGear(c: Context): boolean {
  const form = formInEffect(c);
  return form !== undefined && (isBeastly(form) || isElemental(form));
}

/** Undead Anatomy III and IV. */
const sickForms: readonly number[] = [powerIds.undeadAnatomyIII, powerIds.undeadAnatomyIV];

/** Whether a form taken keeps its disease. */
export function hasSickForm(c: Context): boolean {
  return Boolean(formInEffect(c)?.maladie) && sickForms.includes(c.shape?.power ?? 0);
}

const poisonousShapes: readonly number[] = [
  powerIds.beastShapeIII,
  powerIds.beastShapeIV,
  powerIds.plantShapeI,
  powerIds.plantShapeII,
  powerIds.plantShapeIII,
  powerIds.monstrousPhysiqueIII,
  powerIds.monstrousPhysiqueIV,
  powerIds.undeadAnatomyIII,
  powerIds.undeadAnatomyIV,
  powerIds.verminShapeII,
];

/** Whether a form taken keeps its poison. */
export function hasPoisonousForm(c: Context): boolean {
  const form = formInEffect(c);
  if (!form?.poison || !c.shape) return false;
  return poisonousShapes.includes(spellOfForm(c, c.shape.power, form));
}
