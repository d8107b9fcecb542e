/*
 * Checks how a character is described: alignment, languages, type, templates, size, reach, class
 * line and portrait. The large table names one field per row, builds the creature with `under` and
 * compares what `workedOut` returns for that field. The class line and the portrait are read from
 * the record itself, without `workedOut`. Shapes, conditions and owned powers can each override
 * what the record says, so many rows pair a rule with its exception.
 */
import { expect, it } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import type { PouvoirBaz } from '../../../src/model/pouvoir-baz';
import { type Character, form, type Who } from '../creature';
import { under, workedOut } from './worked-out';

/**
 * Within this file the name hides TypeScript's built-in `Record<K, V>`, so the utility type cannot
 * be used here.
 */
type Record = Who['record'];
/**
 * Row order is title, field to work out, power bonuses, creature, expected value. The expected
 * value is `unknown` because fields hold texts, numbers and booleans.
 */
type Case = [string, keyof Perso & string, Partial<PouvoirBaz>[], Character, unknown];

const helm = { has: [2133] };
const mindless = form('animal', 4, { alignement: 'N', typ_taille: 4, allonge: 5 });
const giant = form('humanoide', 6, { typ_taille: 6, allonge: 10 });

// Sizes are numbers: without a bonus the size is 5, so of 1 and 2 only the better counts and gives
// 7, -1 gives 4, and 9 more stops at 9. A shape brings its own size, and the growth of 1 does not
// raise its 6. Language 10 is given twice but listed once, and typed text is escaped for html.
it.each([
  ['chaotic good turns lawful evil', 'alignement_temp', [], { ...helm, record: { alignement: 'CG' } }, 'LE'],
  ['neutral good turns neutral evil', 'alignement_temp', [], { ...helm, record: { alignement: 'NG' } }, 'NE'],
  ['true neutral turns chaotic evil', 'alignement_temp', [], { ...helm, record: { alignement: 'N' } }, 'CE'],
  ['who lost the mind thinks as the form does', 'alignement_temp', [], { shape: [2954, mindless] }, 'N'],
  ['but not in an antimagic field', 'alignement_temp', [], { shape: [2954, mindless], has: [2957] }, 'LG'],
  [
    'a mutagenic form has an alignment of its own',
    'alignement_temp',
    [],
    { has: [4940], owns: [5981], record: { option_baz: '__forme_mutee:CE_1__' } },
    'CE',
  ],
  [
    'languages once each, in order',
    'langues_parlees_stxt',
    [{ langue_sup: '18,10,' }],
    { record: { langues: '10,', langues_sup: 'Aklo <b>' } },
    'Aklo &lt;b&gt;, Common, Elven',
  ],
  ['a half-elf', 'type_txt', [], {}, 'humanoid (elf, human)'],
  ['a shapechanger', 'type_txt', [], { record: { race: 6 }, has: [6385] }, 'humanoid (human, shapechanger)'],
  ['an unknown race', 'type_txt', [], { record: { race: 999 } }, ''],
  [
    'templates',
    'archetypes_txt',
    [],
    { record: { archetypes: '2343,2394,', couleur_demi_dragon: 'bleu' } },
    ' [blue half-dragon, half-celestial]',
  ],
  [
    'French templates',
    'archetypes_txt',
    [],
    { record: { archetypes: '2394,', couleur_demi_dragon: 'or', langue: 'francais' } },
    " [demi-dragon d'or]",
  ],
  ['druids prepare spells', 'sort_menu', [], { levels: { 3: 1 } }, true],
  ['barbarians do not', 'sort_menu', [], { levels: { 1: 9 } }, false],
  ['paladins do from caster level 4 on', 'sort_menu', [], { levels: { 8: 7 }, record: { classe1_nls_nb: 3 } }, false],
  ['the best growth counts', 'typ_taille_temp', [{ taille: 1 }, { taille: 2 }], {}, 7],
  ['reduced people are small', 'typ_taille_temp', [{ taille: -1 }, {}], {}, 4],
  ['no one is more than Colossal', 'typ_taille_temp', [{ taille: 9 }], {}, 9],
  ['a form has its own size', 'typ_taille_temp', [{ taille: 1 }], { shape: [2827, giant] }, 6],
  ['and reach', 'allonge', [], { shape: [2827, giant], has: [5037] }, 20],
  ['enlarged people reach further', 'allonge', [], { record: { typ_taille_temp: 6 } }, 10],
] as Case[])('%s', (_, field, bonuses, who, expected) => {
  expect(workedOut(under(bonuses, who), field)[field]).toBe(expected);
});

it.each([
  ['classes with levels', { 1: 3, 3: 2 }, {}, 'Barbarian 3 / Druid 2', 'Barbarian 3 / Druid 2'],
  [
    'a paladin serves a deity',
    { 3: 5, 8: 3 },
    { dieu_sup: 'Abadar' },
    'Druid 5 / Paladin of Abadar 3',
    'Druid 5 / Paladin 3',
  ],
  ['or none', { 8: 3 }, { dieu_sup: 'None' }, 'Paladin 3', 'Paladin 3'],
  ['or none, in small letters', { 8: 3 }, { dieu_sup: 'none' }, 'Paladin 3', 'Paladin 3'],
  ['archetypes stand behind the class', { 1: 2 }, { arch1: 7 }, 'Barbarian (Invulnerable Rager) 2', 'Barbarian 2'],
  ['an unknown class', { 999: 1 }, {}, 'unknown 1', 'unknown 1'],
] as [string, Who['levels'], Record, string, string][])('class line: %s', (_, levels, record, full, short) => {
  // The assignments below set off the work: what is read back is text built from the classes, not
  // the value assigned. The short text leaves out the deity and the archetype.
  const hero = under([], { levels, record }).record;
  hero.txt_classes = '';
  hero.txt_classes2 = '';
  expect([hero.txt_classes, hero.txt_classes2]).toEqual([full, short]);
});

// Asking for at least 1000 characters after the prefix shows that real image data arrived, without
// fixing which picture it is.
it.each([
  ['an own picture', { avatar_base: 'data:image/png;base64,x' }, /^data:image\/png;base64,x$/],
  ['the one of the race', { race: 7, sexe: 'M' }, /^data:image\/png;base64,.{1000}/],
  ['tieflings have none', { race: 13 }, /^$/],
] as [string, Record, RegExp][])('portrait: %s', (_, record, expected) => {
  expect(under([], { record }).record.avatar).toMatch(expected);
});
