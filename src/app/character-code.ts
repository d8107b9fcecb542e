/**
 * A character as a text that can be sent: the fields of the character, those of its allies, and the items that
 * its player made. Fields travel as "nom||string_$$_Lyra§§§" and items as "1000002_$$_Bone dagger___...§§§".
 */

import { AlliesPer } from '../model/allies-per';
import { Perso } from '../model/perso';
import type { FieldInfo } from '../platform/record';
import { Objets_perso } from '../store/persisted';
import { looselyEqual, type Scalar } from '../text/numbers';
import { genDecrypt, genEncrypt } from './cipher';
import { firstCustomId } from './custom-items';
import { changeItemIds } from './item-ids';
import { findStudiedAlliesPer } from './studied';

const CHARACTER_END = '**||**||**';
const ALLIES_END = '%%%££%%%';
const ENTRY_END = '§§§';
const VALUE_START = '_$$_';
const TYPE_START = '||';

/** What a player types may hold these, too. One of their letters is then written as an entity. */
const separators = [
  [ENTRY_END, '§', '&#167;'],
  [CHARACTER_END, '|', '&#124;'],
  [ALLIES_END, '£', '&#163;'],
] as const;

/** Neither computed values and pages travel, nor pictures, nor what links records on one device. */
const staysHere = /^saveId$|^avatar_base|html|recalc_perso/;
const travels = (field: FieldInfo) => field.kind === 'plain' && !staysHere.test(field.name);
const characterFields = Perso.fields.filter(travels);
const alliesFields = AlliesPer.fields.filter(travels);

export function getCodePerso(character: Perso): string {
  const allies = findStudiedAlliesPer(character) ?? new AlliesPer();
  return genEncrypt(
    [
      writtenFields(character, characterFields),
      CHARACTER_END,
      writtenFields(allies, alliesFields),
      ALLIES_END,
      writtenItems(character, allies),
    ].join(''),
  );
}

function writtenFields(record: object, fields: readonly FieldInfo[]): string {
  const values = record as Record<string, Scalar>;
  return fields
    .filter(({ name, initial }) => values[name] !== '' && !looselyEqual(values[name], initial as Scalar))
    .map(({ name, type }) => `${name}${TYPE_START}${type}${VALUE_START}${withoutSeparators(values[name])}${ENTRY_END}`)
    .join('');
}

function withoutSeparators(value: Scalar): string {
  return separators.reduce(
    (text, [separator, letter, entity]) => (text.includes(separator) ? text.replaceAll(letter, entity) : text),
    String(value),
  );
}

function writtenItems(...owners: readonly (Perso | AlliesPer)[]): string {
  const ids = new Set<number>();
  for (const owner of owners) {
    changeItemIds(owner, (id) => {
      ids.add(id);
      return id;
    });
  }
  return Objets_perso.where((item) => ids.has(item.objId))
    .map((item) => `${item.objId}${VALUE_START}${withoutSeparators(item.txt)}${ENTRY_END}`)
    .join('');
}

export interface SentCharacter {
  readonly character: Perso;
  readonly allies: AlliesPer;
  /** Texts of items that players made, by the ids that the two records name them by. */
  readonly items: ReadonlyMap<number, string>;
}

/** New records from a code; undefined for a text that is none. Only the fields that codes carry are read. */
export function readCharacterCode(code: string): SentCharacter | undefined {
  // A code comes from anywhere: it brings no markup.
  const text = genDecrypt(code).replaceAll('<', '&lt;');
  const [records, items = ''] = splitOnce(text, ALLIES_END);
  const [character, allies] = splitOnce(records, CHARACTER_END);
  if (allies === undefined || !character.includes(ENTRY_END)) return undefined;
  const { langue, ...fields } = readFields(character, characterFields);
  return {
    character: Perso.from({ ...fields, langue: langue === 'francais' ? langue : 'english' }),
    allies: AlliesPer.from(readFields(allies, alliesFields)),
    items: new Map(
      entriesOf(items)
        .map(([id, item]) => [Number(id), item] as const)
        .filter(([id]) => id >= firstCustomId),
    ),
  };
}

function readFields(section: string, fields: readonly FieldInfo[]): Record<string, string> {
  const sent = new Map(entriesOf(section).map(([start, value]) => [splitOnce(start, TYPE_START)[0], value]));
  return Object.fromEntries(
    fields.flatMap(({ name, type }) => {
      const value = sent.get(name);
      return value !== undefined && isOfType(value, type) ? [[name, value]] : [];
    }),
  );
}

/** Scores may be "-". */
const isNumber = (value: string) => value === '-' || (value !== '' && Number.isFinite(Number(value)));
const isOfType = (value: string, type: FieldInfo['type']) =>
  type === 'int' || type === 'float' ? isNumber(value) : true;

/** The start and the value of each entry. What follows the last end is none, and an empty entry ends them. */
function entriesOf(section: string): [start: string, value: string][] {
  const entries = section.split(ENTRY_END).slice(0, -1);
  const gap = entries.indexOf('');
  return entries.slice(0, gap < 0 ? undefined : gap).map((entry) => {
    const [start, value = ''] = splitOnce(entry, VALUE_START);
    return [start, value];
  });
}

function splitOnce(text: string, separator: string): [string, string?] {
  const place = text.indexOf(separator);
  return place < 0 ? [text] : [text.slice(0, place), text.slice(place + separator.length)];
}
