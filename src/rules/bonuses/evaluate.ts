import type { Pouvoir } from '../../model/pouvoir';
import { type BonusField, PouvoirBaz } from '../../model/pouvoir-baz';
import { calculating } from '../../platform/calculation';
import { Pouvoirs } from '../../store/powers';
import { entriesOf } from '../../text/id-lists';
import { integerOrText } from '../../text/numbers';
import type { Context } from '../context';
import { bonusValue, ruledFields } from './table';

/**
 * The bonus records of one creature's powers: made from the power's catalogue record, then worked out for the
 * creature by the rows of the bonus tables.
 */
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
const catalogueBonuses = new WeakMap<Pouvoir, AnyBonus>();

/** The fixed bonuses of a power: the pairs of its `opt_bazar`. */
function fixedBonuses(power: Pouvoir): AnyBonus {
  let bonuses = catalogueBonuses.get(power);
  if (!bonuses) {
    bonuses = {};
    for (const pair of power.opt_bazar.split('__')) {
      const colon = pair.indexOf(':');
      const field = pair.slice(0, colon);
      if (colon > 0 && fieldTypes.has(field)) bonuses[field] = typed(field, pair.slice(colon + 1));
    }
    catalogueBonuses.set(power, bonuses);
  }
  return bonuses;
}

function typed(field: string, value: string): unknown {
  switch (fieldTypes.get(field)) {
    case 'int':
    case 'float':
      return value === '' ? 0 : integerOrText(value);
    case 'bool':
      return value === 'true' || value === '1';
    default:
      return value;
  }
}

/** The fields that are worked out anew at each recalculation: those the catalogue names and those with a rule. */
const refreshed = new Map<number, { granting: BonusField[]; others: BonusField[]; entered: ReadonlySet<string> }>();

function refreshedFields(power: Pouvoir) {
  let fields = refreshed.get(power.numId);
  if (!fields) {
    const ruled = ruledFields(power.numId);
    const entered = entriesOf(power.a_recalculer).filter((field) => fieldTypes.has(field));
    const all = [...new Set([...entered, ...ruled])] as BonusField[];
    const grants = (field: string) => field === 'pouvoirs_ajoutes_actifs' || field === 'pouvoirs_ajoutes_glob';
    fields = {
      granting: all.filter(grants),
      others: all.filter((field) => !grants(field)),
      // A record that names no field of its own lets the entered value reach every field that has a rule.
      entered: new Set(entered.length > 0 ? entered : ruled),
    };
    refreshed.set(power.numId, fields);
  }
  return fields;
}

function bonusRecord(c: Context, id: number): PouvoirBaz | undefined {
  const known = c.bonusRecords.get(id);
  if (known) return known;
  const power = Pouvoirs.getById(id);
  if (!power) return undefined;
  const record = new PouvoirBaz({ id, numId: id });
  for (const field of copiedFields) (record as unknown as AnyBonus)[field] = power[field];
  Object.assign(record, fixedBonuses(power));
  c.bonusRecords.set(id, record);
  const fields = refreshedFields(power);
  evaluate(c, power, record, [...fields.granting, ...fields.others]);
  return record;
}

/** What the player entered for the power; a caster level that was not entered is the creature's own. */
function enteredValue(c: Context, power: Pouvoir): string {
  if (power.variable_a_entrer === 'no') return '';
  const entered = c.variable(power.numId);
  return entered === '' && power.variable_a_entrer === 'nls' ? c.record.pou_mag.split('///')[0] : entered;
}

function evaluate(c: Context, power: Pouvoir, record: PouvoirBaz, fields: readonly BonusField[]): void {
  const { entered } = refreshedFields(power);
  const given = enteredValue(c, power);
  const fixed = fixedBonuses(power);
  const values = record as unknown as AnyBonus;
  for (const field of fields) {
    const takesEntry = entered.has(field) && !(given === '' && field in fixed);
    const value = takesEntry ? given : (fixed[field] ?? (power as unknown as AnyBonus)[field] ?? '');
    const result = bonusValue(field, power.numId, c, value);
    values[field] = typeof result === 'string' ? typed(field, result) : result;
  }
}

/** Makes sure that the listed powers have their bonus records. */
export function addToStoreActif(c: Context, ids: string): void {
  calculating(c, () => {
    for (const id of entriesOf(ids)) bonusRecord(c, Number(id));
  });
}

/** Puts the listed powers in effect on the creature. */
export function peuplerStoreActif(c: Context, ids: string): void {
  const records = new Set<PouvoirBaz>();
  for (const id of entriesOf(ids)) {
    const record = bonusRecord(c, Number(id));
    if (record) records.add(record);
  }
  c.active = [...records];
}

/**
 * Works the bonus records out again: first the powers that grant powers, in a later pass everything else. Owned
 * powers that are not always in effect count in the first, so that what they grant is known.
 */
export function recalcPouvoir(c: Context, activeIds: string, ownedIds: string, granting = false): void {
  const ids = entriesOf(activeIds);
  for (const id of entriesOf(ownedIds)) {
    const power = Pouvoirs.getById(Number(id));
    if (power && !power.toujours_actif && refreshedFields(power).granting.includes('pouvoirs_ajoutes_glob'))
      ids.push(id);
  }
  for (const id of new Set(ids)) {
    const power = Pouvoirs.getById(Number(id));
    const record = power && bonusRecord(c, power.numId);
    if (record) evaluate(c, power, record, refreshedFields(power)[granting ? 'granting' : 'others']);
  }
}
