/**
 * Bazar strings: the open-ended options of a record, as in "__loveLost:3__arcanes:feu__". Only values that
 * differ from the default of their key are written.
 */

import { isInt, looselyEqual, type Scalar } from './numbers';

type FlagKind = 'sstyp' | 'sstype' | 'vul' | 'imm' | 'mat';
type NumberKind = 'sens' | 'res' | 'red' | 'comp' | 'obj';
export type BazarKind = FlagKind | NumberKind | 'str' | 'arch' | 'pou_arm' | 'pou_armu';
type Default = string | number | false;

/**
 * Not 0 like the other number kinds: an absent obj key reads as 12, and setting one to 12 removes
 * it.
 */
const EMPTY_ITEM = 12;

const DEFAULT_OF_KIND: Record<BazarKind, Default | ((key: string) => Default)> = {
  sstyp: false,
  sstype: false,
  vul: false,
  imm: false,
  mat: false,
  sens: 0,
  res: 0,
  red: 0,
  comp: 0,
  obj: EMPTY_ITEM,
  str: '',
  arch: (key) => {
    if (key.startsWith('arch')) return false;
    if (key.startsWith('bonus')) return '111000';
    return key.startsWith('couleur') ? 'rouge' : 0;
  },
  pou_arm: (key) => (key.startsWith('pou_arme_tueuse') ? '' : 0),
  pou_armu: (key) => (key.startsWith('pou_arme_resistance') ? 0 : false),
};

const DEFAULT_OF_KEY = new Map<string, Default>([
  ['rend_intangible', false],
  ['bonus_carac_permanent', false],
  ['comp_integrees', false],
  ['exp_armes', ''],
  ['langue_sup', ''],
  ['comp_de_classe', ''],
  ['RD_ou_et', 'ou'],
]);

const DEFAULT_OF_PREFIX: readonly [string, Default][] = [
  ['pas_besoin', false],
  ['vul_', false],
  ['imm_', false],
  ['pou_mag', ''],
  ['txt', ''],
];

export function getDefValBaz(key: string, kind?: BazarKind | ''): Default {
  if (kind) {
    const initial = DEFAULT_OF_KIND[kind] ?? 0;
    return typeof initial === 'function' ? initial(key) : initial;
  }
  // The ?? matters: false and '' are real defaults, and || would skip them and end at 0. So vul_x
  // gives false, and loveLost, listed nowhere, gives 0.
  return DEFAULT_OF_KEY.get(key) ?? DEFAULT_OF_PREFIX.find(([prefix]) => key.startsWith(prefix))?.[1] ?? 0;
}

/** The value of a key, a number where its default is one; a flag that is set reads as the text "true". */
export function getValBazChp(text: string, key: string, kind: 'str'): string;
export function getValBazChp(text: string, key: string, kind: FlagKind): string | false;
export function getValBazChp(text: string, key: string, kind: NumberKind): number;
export function getValBazChp(text: string, key: string, kind?: BazarKind | ''): string | number | false;
export function getValBazChp(text: string | undefined, key: string, kind?: BazarKind | ''): string | number | false {
  const initial = getDefValBaz(key, kind);
  if (text === undefined || text === null) {
    console.log(`champs : ${key}`);
    return initial;
  }
  const entry = findEntry(text, key);
  if (!entry) return initial;
  const value = text.slice(entry.value, entry.end);
  return isInt(initial) ? Number.parseInt(value, 10) : value;
}

/** The text with a key set, or without it when the value counts the same as its default. */
export function changeValBazChp(text: string, key: string, value: Scalar, kind?: BazarKind | ''): string {
  // Reading needs the same kind as writing: 12 under obj is left out of the text, and reading an
  // unlisted key without a kind would then give 0.
  const isDefault = looselyEqual(value, getDefValBaz(key, kind));
  const entry = findEntry(text, key);
  // Entries share their separators: a new one starts right after the closing "__", and an empty
  // text is first given an opening one.
  if (!entry) return isDefault ? text : `${text || '__'}${key}:${value}__`;
  if (!isDefault) return text.slice(0, entry.value) + value + text.slice(entry.end);
  // The closing "__" stays as the opening of the next entry: "__a:1__b:2__" without a is
  // "__b:2__". A lone "__" means that nothing is left.
  const rest = text.slice(0, entry.start) + text.slice(entry.end);
  return rest === '__' ? '' : rest;
}

/**
 * A value ends at the next "__", so it must not contain one; without a closing one it runs to the
 * end of the text.
 */
function findEntry(text: string, key: string): { start: number; value: number; end: number } | undefined {
  const start = text.indexOf(`__${key}:`);
  if (start < 0) return undefined;
  // The 3 covers "__" and ":". In "__loveLost:3__" start is 0 and the key has 8 letters, so value
  // is 11 and end is 12.
  const value = start + key.length + 3;
  const end = text.indexOf('__', value);
  return { start, value, end: end < 0 ? text.length : end };
}
