/**
 * The bonus records of one creature's powers: made from the power's catalogue record, then worked out for the
 * creature by the rows of the bonus tables.
 */

import type { Pouvoir } from '../../model/pouvoir';
import { type BonusField, PouvoirBaz } from '../../model/pouvoir-baz';
import { Pouvoirs } from '../../store/powers';
import { entriesOf } from '../../text/id-lists';
import type { Context } from '../context';
import { idSet } from '../id-sets';
import { bonusValue, ruledFields } from './bonuses';

const copiedFields = [
  'nom_FR',
  'nom_EN',
  'nomV_FR',
  'nomV_EN',
  'lignage',
  'type',
  'domaine',
  'affliction',
  'typ_ExtSurMag',
  'pouvoirs_ajoutes_actifs',
  'pouvoirs_ajoutes_glob',
] as const;

type AnyBonus = Record<string, unknown>;

const fieldTypes = new Map(PouvoirBaz.fields.map((field) => [field.name, field.type]));

function typed(field: string, value: string): unknown {
  switch (fieldTypes.get(field)) {
    case 'int':
      return Number.isInteger(Number(value)) ? Number(value) : 0;
    case 'float':
      return Number(value) || 0;
    case 'bool':
      return value === 'true' || value === '1';
    default:
      return value;
  }
}

/** What is known of a power before any creature has it. */
interface Plan {
  /** What it gives to everyone. */
  fixed: AnyBonus;
  /** The fields that are worked out for each creature: those that give further powers, and the others. */
  granting: readonly BonusField[];
  others: readonly BonusField[];
  /** The fields among them that what the player entered goes to. */
  entered: ReadonlySet<string>;
}

const plans = new WeakMap<Pouvoir, Plan>();

function planOf(power: Pouvoir): Plan {
  let plan = plans.get(power);
  if (!plan) {
    plan = planned(power);
    plans.set(power, plan);
  }
  return plan;
}

function planned(power: Pouvoir): Plan {
  const fixed: AnyBonus = Object.fromEntries(copiedFields.map((field) => [field, power[field]]));
  for (const pair of power.opt_bazar.split('__')) {
    const colon = pair.indexOf(':');
    const field = pair.slice(0, colon);
    if (colon > 0 && fieldTypes.has(field)) fixed[field] = typed(field, pair.slice(colon + 1));
  }
  const ruled = ruledFields(power.numId);
  const named = entriesOf(power.a_recalculer).filter((field) => fieldTypes.has(field));
  const all = [...new Set([...named, ...ruled])] as BonusField[];
  const grants = (field: string) => field === 'pouvoirs_ajoutes_actifs' || field === 'pouvoirs_ajoutes_glob';
  return {
    fixed,
    granting: all.filter(grants),
    others: all.filter((field) => !grants(field)),
    // A power that names no field lets the entry reach every field that has a rule.
    entered: new Set(asksForBonus(power) ? (named.length > 0 ? named : ruled) : []),
  };
}

/** Some powers ask for nothing, others for the creature whose form or body is taken: that is no bonus. */
function asksForBonus(power: Pouvoir): boolean {
  return !['no', 'meta', 'crea'].includes(power.variable_a_entrer);
}

/** The bonus record of one power for the creature; undefined for an id that is no power. */
export function bonusRecord(c: Context, id: number): PouvoirBaz | undefined {
  const known = c.bonusRecords.get(id);
  if (known) return known;
  const power = Pouvoirs.getById(id);
  if (!power) return undefined;
  const { fixed, granting, others } = planOf(power);
  const record = new PouvoirBaz({ id, numId: id, ...fixed });
  c.bonusRecords.set(id, record);
  evaluate(c, power, record, granting);
  evaluate(c, power, record, others);
  return record;
}

/** What the player entered for the power; a caster level that was not entered is the creature's own. */
export function entryFor(c: Context, power: Pouvoir): string {
  if (power.variable_a_entrer === 'no') return '';
  const entry = c.variable(power.numId);
  return entry === '' && power.variable_a_entrer === 'nls' ? c.record.pou_mag.split('///')[0] : entry;
}

function evaluate(c: Context, power: Pouvoir, record: PouvoirBaz, fields: readonly BonusField[]): void {
  if (fields.length === 0) return;
  const { fixed, entered } = planOf(power);
  const entry = entryFor(c, power);
  const values: AnyBonus = record;
  for (const field of fields) {
    const given = entered.has(field) ? entry : (fixed[field] ?? '');
    const result = bonusValue(field, power.numId, c, given);
    // Where neither a rule nor the player says anything, what the power gives to everyone stands.
    const value = result === '' ? (fixed[field] ?? '') : result;
    values[field] = typeof value === 'string' ? typed(field, value) : value;
  }
}

/** Makes sure that the listed powers have their bonus records. */
export function addToStoreActif(c: Context, ids: string): void {
  for (const id of idSet(ids)) bonusRecord(c, id);
}

/** Puts the listed powers in effect on the creature. */
export function peuplerStoreActif(c: Context, ids: string): void {
  addToStoreActif(c, ids);
  c.active = [...idSet(ids)].map((id) => c.bonusRecords.get(id)).filter((record) => record !== undefined);
}

/**
 * Works the bonus records of the powers in effect out again: with `granting` the powers that they bring along, else
 * everything else. A power that is owned but not always in effect brings others along all the same.
 */
export function recalcPouvoir(c: Context, activeIds: string, ownedIds: string, granting = false): void {
  const ids = new Set(idSet(activeIds));
  if (granting) for (const id of idSet(ownedIds)) if (grantsWhileOwned(id)) ids.add(id);
  for (const id of ids) {
    const power = Pouvoirs.getById(id);
    const record = power && bonusRecord(c, id);
    if (record) evaluate(c, power, record, planOf(power)[granting ? 'granting' : 'others']);
  }
}

function grantsWhileOwned(id: number): boolean {
  const power = Pouvoirs.getById(id);
  return power !== undefined && !power.toujours_actif && planOf(power).granting.includes('pouvoirs_ajoutes_glob');
}
