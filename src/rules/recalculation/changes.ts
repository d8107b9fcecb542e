/**
 * What has changed since the last recalculation, found by comparing: a request that nobody made leaves no old number.
 * The answers are lists of names, as requests are. Only what is known to reach no further than some categories asks
 * for these; any other change asks for everything.
 */

import { AlliesPer } from '../../model/allies-per';
import { Perso } from '../../model/perso';
import { PouvoirBaz } from '../../model/pouvoir-baz';
import { allySlots } from '../../model/tables/creature-slots';
import { storagePlaces } from '../../model/tables/storage-places';
import { readerOf } from '../../platform/record';
import { entriesOf, listOf } from '../../text/id-lists';
import type { Context } from '../context';
import { categoriesOfOthers } from '../slots/categories';
import { requestFor } from '../slots/requests';

type Fields = Record<string, unknown>;

const everything = 'tout,';

interface Reach {
  /** The fields, by their names without the prefix of a slot. */
  readonly fields: RegExp;
  /** What they ask of their own creature; "$1" is the number in the field's name. */
  readonly asks: string;
  /** No other creature reads them. */
  readonly isPrivate?: true;
}

const places = storagePlaces.map(({ field }) => field).join('|');

const reaches: readonly Reach[] = [
  { fields: /^(recalc_perso|premierCalculFait|affiche_(PV|allies|infos|sorts)|aff|recup)$/, asks: '', isPrivate: true },
  { fields: /^(init_comb|rd_comb|pouvoirs_actives_latents)$/, asks: '', isPrivate: true },
  { fields: /^(deg_let|deg_non_let|pv_temp_deg|html_pv)$/, asks: 'base,', isPrivate: true },
  { fields: /^sorts_cla(\d)$/, asks: 'sorts$1,', isPrivate: true },
  { fields: /^classe(\d)_nbsorts\d_utilises$/, asks: 'sorts$1,', isPrivate: true },
  { fields: /^(sorts_spon|utilQuotPouMag)$/, asks: 'sorts,', isPrivate: true },
  { fields: /^utilQuotPou$/, asks: 'base,sorts,' },
  { fields: /^(pouvoirs_actives|pouvoirs_actifs)$/, asks: 'pouAct,' },
  { fields: new RegExp(`^(${places}|possessions|\\w+_pds|poids_porte|richesse)$`), asks: 'poids,pou_bag,pou_bat,' },
];

function reachOf(field: string): Omit<Reach, 'fields'> {
  const reach = reaches.find(({ fields }) => fields.test(field));
  return reach ? { ...reach, asks: field.replace(reach.fields, reach.asks) } : { asks: everything };
}

// What was entered, for the character and for all its allies

/** The fields that no rule works out, and the way to their values. */
function enteredFields(type: typeof Perso | typeof AlliesPer) {
  const fields = type.fields.filter(({ name }) => !type.hasRule(name));
  return { names: fields.map(({ name }) => name), valuesIn: readerOf(fields) };
}

let entered: Record<'ofCharacter' | 'ofAllies', ReturnType<typeof enteredFields>> | undefined;

interface Entered {
  readonly names: readonly string[];
  readonly values: readonly unknown[];
}

function enteredIn({ master, allies }: Context): Entered {
  entered ??= { ofCharacter: enteredFields(Perso), ofAllies: enteredFields(AlliesPer) };
  const { ofCharacter, ofAllies } = entered;
  return {
    names: ofCharacter.names.concat(allies ? ofAllies.names : []),
    values: ofCharacter.valuesIn(master).concat(allies ? ofAllies.valuesIn(allies) : []),
  };
}

const lastEntered = new WeakMap<Context, Entered>();

/** Notes that the pages of the character and its allies show all that is entered now. */
export function noteEntered(character: Context): void {
  lastEntered.set(character, enteredIn(character));
}

/** Tells for the character and for each ally what the entries since then ask of it. */
export function enteredSince(character: Context): (c: Context) => string {
  const before = lastEntered.get(character);
  if (!before) return () => everything;
  const { names, values } = enteredIn(character);
  const changes = names
    .filter((_, place) => values[place] !== before.values[place])
    .map((field) => {
      const prefix =
        allySlots.find((slot) => !(field in character.master) && field.startsWith(slot.prefix))?.prefix ?? '';
      return { prefix, ...reachOf(field.slice(prefix.length)) };
    });
  return (c) =>
    changes
      .map(({ prefix, asks, isPrivate }) => (prefix === c.slot.prefix ? asks : isPrivate ? '' : everything))
      .join('');
}

// What follows from it, for one creature

interface Settled {
  readonly values: ReadonlyMap<string, unknown>;
  readonly active: readonly PouvoirBaz[];
  /** The ids of the powers in effect, and the entries of those switched on. */
  readonly powers: ReadonlySet<string>;
}

const lastSettled = new WeakMap<Context, Settled>();

const valuesOf = (record: Fields, fields: readonly string[]) => new Map(fields.map((name) => [name, record[name]]));

const powersOf = (c: Context) => new Set(entriesOf(c.record.pouvoirs_actifs + c.slotValue('pouvoirs_actives')));

/** Notes the values that the creature's page is made from. */
export function noteSettled(c: Context, fields: readonly string[]): void {
  lastSettled.set(c, { values: valuesOf(c.record, fields), active: c.active, powers: powersOf(c) });
}

/** Whether the creature has a page that the changes can be told from. */
export const isWorkedOut = (c: Context): boolean => lastSettled.has(c);

/** The creature will be worked out in full. */
export function forget(c: Context): void {
  lastSettled.delete(c);
}

/** The bonuses that are not what they were, of the powers that stayed in effect. */
function changedBonuses(before: readonly PouvoirBaz[], after: readonly PouvoirBaz[]): string[] {
  const earlier = new Map(before.map((power) => [power.numId, power]));
  return after.flatMap((power) => PouvoirBaz.differences(power, earlier.get(power.numId) ?? power));
}

/** What the powers, bonuses and statistics of the creature ask for, as they are settled now. */
export function settledSince(c: Context): string {
  const before = lastSettled.get(c);
  if (!before) return everything;
  const record: Fields = c.record;
  const statistics = [...before.values].filter(([field, value]) => record[field] !== value);
  const now = powersOf(c);
  const powers = [...now, ...before.powers]
    .filter((entry) => now.has(entry) !== before.powers.has(entry))
    .map((entry) => Number.parseInt(entry, 10));
  const bonuses = changedBonuses(before.active, c.active);
  return [
    ...statistics.map(([field]) => reachOf(field).asks),
    ...powers.map((power) => (c.askedAbout.has(power) ? everything : requestFor(power))),
    listOf([...bonuses, ...categoriesOfOthers(bonuses)]),
  ].join('');
}
