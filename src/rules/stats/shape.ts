import { formRecord, isElemental, isOf } from '../bonuses/forms';
import type { Context } from '../context';
import type { CreatureRecord } from '../creature-records';

const ANTIMAGIC_FIELD = 2957;

/** The creature whose form was taken. In an antimagic field everyone has their own form. */
export function formInEffect(c: Context): CreatureRecord | undefined {
  return c.has(ANTIMAGIC_FIELD) ? undefined : formRecord(c);
}

const isBeastly = isOf('animal', 'dragon', 'plante', 'creature magique', 'vermine', 'vase');

/** Whether armour, shield and everything carried become part of the form taken. */
export function meldsGear(c: Context): boolean {
  const form = formInEffect(c);
  return form !== undefined && (isBeastly(form) || isElemental(form));
}
