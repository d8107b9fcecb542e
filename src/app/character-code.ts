/**
 * A character as a text that can be sent: the fields of the character, those of its allies, and the items that
 * its player made. Fields travel as "nom||string_$$_Lyra§§§" and items as "1000002_$$_Bone dagger___...§§§". Behind them
 * stands a checksum, "#3f09a1c4"; codes of earlier versions have none.
 */

import { AlliesPer } from '../model/allies-per';
import { Perso } from '../model/perso';
import type { FieldInfo } from '../platform/record';
import { Objets_perso } from '../store/persisted';
import { checksumOf } from '../text/checksum';
import { isInt, looselyEqual, type Scalar } from '../text/numbers';
import { genDecrypt, genEncrypt } from './cipher';
import { firstCustomId } from './custom-items';
import { canHold, controlCharacters } from './field-values';
import { changeItemIds } from './item-ids';
import { isItemText } from './item-text';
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
  const text = [
    writtenFields(character, characterFields),
    CHARACTER_END,
    writtenFields(allies, alliesFields),
    ALLIES_END,
    writtenItems(character, allies),
  ].join('');
  return genEncrypt(`${text}#${checksumOf(text)}`);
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
    String(value).replace(controlCharacters, ' '),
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

/** Mails put blanks, soft breaks and signs of quotation into a code, and words around it. It has whole blocks. */
const codeIn = (mail: string) => /0x([\da-f]{16})+/i.exec(mail.replace(/[\s\p{Cf}>=]+/gu, ''))?.[0] ?? '';

/**
 * New records from a code or the mail that brought it. Undefined for a text without one, and for a code with any entry
 * that cannot be read: it was damaged on its way, and what is left of it is another character.
 */
export function readCharacterCode(mail: string): SentCharacter | undefined {
  const sent = genDecrypt(codeIn(mail));
  const [ending, checksum] = /#([\da-f]{8})$/.exec(sent) ?? [];
  if (ending && checksum !== checksumOf(sent.slice(0, -ending.length))) return undefined;
  // A code comes from anywhere: it brings no markup.
  const text = sent.replaceAll('<', '&lt;');
  const [records, itemSection = ''] = splitOnce(text, ALLIES_END);
  const [characterSection, alliesSection] = splitOnce(records, CHARACTER_END);
  if (alliesSection === undefined || characterSection === '') return undefined;
  const character = readFields(characterSection, Perso.fields);
  const allies = readFields(alliesSection, AlliesPer.fields);
  const items = readItems(itemSection);
  if (!character || !allies || !items) return undefined;
  return { character: Perso.from(character), allies: AlliesPer.from(allies), items };
}

/** The fields that codes do not carry are passed over. */
function readFields(section: string, fields: readonly FieldInfo[]): Record<string, string> | undefined {
  const { entries, rest } = entriesOf(section);
  const values: Record<string, string> = {};
  for (const [start, value] of entries) {
    const [name, type = ''] = splitOnce(start, TYPE_START);
    const field = fields.find((known) => known.name === name);
    if (!field || value === undefined || !/^(string|int|float|bool)$/.test(type)) return undefined;
    if (!travels(field)) continue;
    if (!canHold(field, value)) return undefined;
    values[name] = value;
  }
  return rest === '' ? values : undefined;
}

/** What follows the last item is passed over, unless it is an item without its end. */
function readItems(section: string): Map<number, string> | undefined {
  const { entries, rest } = entriesOf(section);
  const items = entries.map(([id, item = '']) => [Number(id), item] as const);
  const areSound = items.every(([id, item]) => isInt(id) && id >= firstCustomId && isItemText(item));
  return areSound && !rest.includes(VALUE_START) ? new Map(items) : undefined;
}

/** A value may end in the letter that ends an entry, but no entry begins with it. */
const betweenEntries = new RegExp(`${ENTRY_END}(?!§)`);

/** The start and the value of each entry, and what follows the last one. */
function entriesOf(section: string): { entries: [start: string, value?: string][]; rest: string } {
  const entries = section.split(betweenEntries);
  const rest = entries.pop() ?? '';
  return { entries: entries.map((entry) => splitOnce(entry, VALUE_START)), rest };
}

function splitOnce(text: string, separator: string): [string, string?] {
  const place = text.indexOf(separator);
  return place < 0 ? [text] : [text.slice(0, place), text.slice(place + separator.length)];
}
