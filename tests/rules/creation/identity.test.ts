/*
 * Checks how the text typed for a new character is understood: languages, height, weight, deity
 * and origin. Known names are turned into ids and unknown ones kept as text. Measures are read by
 * the language of the player, feet and pounds in English, metres and kilograms in French.
 */
import { describe, expect, it } from 'vitest';
import { heightOf, known, shownWeight, weightOf } from '../../../src/rules/creation/identity';
import { languagesOfRace, learnLanguage, spokenLanguages } from '../../../src/rules/leveling/spoken-languages';
import { isFaithKnown } from '../../../src/rules/texts/known-names';
import { Dieux, Langues, Regions } from '../../../src/store/origins';
import type { Language } from '../../../src/text/language';

/**
 * `learnLanguage` returns either the new pair of lists or a message like this one, so a caller has
 * to tell an object from a text.
 */
const alreadyKnown = 'Your character already knows this language';
/**
 * `langues` holds ids from the catalogue, each with a comma after it; `langues_sup` holds typed
 * names, separated by a comma and a space.
 */
const elf = { langues: '10,18,', langues_sup: '' };

describe('learning a language', () => {
  it.each([
    ['picked', elf, '', 13, { langues: '10,18,13,', langues_sup: '' }],
    ['typed', elf, 'Chondathan', 13, { langues: '10,18,', langues_sup: 'Chondathan' }],
    ['typed beside another', { ...elf, langues_sup: 'Old' }, 'New', 13, { ...elf, langues_sup: 'Old, New' }],
    ['picked, but known', elf, '', 18, alreadyKnown],
    ['typed, but known', elf, 'Elven', 13, alreadyKnown],
    ['typed in small letters, but known', elf, 'common', 13, alreadyKnown],
    ['typed, and in the catalogue', elf, 'géant', 13, { langues: '10,18,19,', langues_sup: '' }],
    ['typed before', { ...elf, langues_sup: 'Old, New' }, 'New', 13, alreadyKnown],
    ['two at once', elf, 'Old, New', 13, 'The name of a language cannot contain any comma'],
  ])('%s', (_, spoken, typed, picked, expected) => {
    // A typed name goes before the picked id: with 'Chondathan' typed, 13 is not added. If the
    // catalogue knows the name, its id is stored instead, as 'géant' becomes 19. Two names at once
    // are refused, because the comma separates the names in `langues_sup`.
    expect(learnLanguage(spoken, typed, picked)).toEqual(expected);
  });

  it('knows names with French letters', () => {
    expect(learnLanguage({ langues: '19,', langues_sup: '' }, 'Géant', 13)).toBe(alreadyKnown);
  });
});

it('names the languages in the order of the alphabet', () => {
  // Catalogue and typed names are sorted together by their shown names, whatever the order of the
  // ids.
  expect(spokenLanguages({ langues: '18,10,', langues_sup: 'Chondathan' }, 'english')).toBe(
    'Chondathan, Common, Elven',
  );
  expect(spokenLanguages({ langues: '', langues_sup: 'Old' }, 'english')).toBe('Old');
  // Without a language a dash is shown.
  expect(spokenLanguages({ langues: '', langues_sup: '' }, 'english')).toBe('-');
});

it('starts with the languages of the race, the feral with none', () => {
  expect(languagesOfRace(3, '98,')).toBe('10,18,');
  // Trait 4424 takes away even the languages that the race would give.
  expect(languagesOfRace(3, '98,4424,')).toBe('');
  const dwarvenParents = 490;
  // The third argument names the adoptive parents, whose language comes in beside trait 4427.
  expect(languagesOfRace(6, '4427,', dwarvenParents)).toBe('10,16,');
});

it.each<[string, Language, object]>([
  ["6'2", 'english', { taille_ft: "6'2", taille_m: '1.87' }],
  ['6’2', 'english', { taille_ft: '6’2', taille_m: '1.87' }],
  ['tall', 'english', { taille_ft: 'tall', taille_m: '1.75' }],
  ['1.80', 'francais', { taille_ft: "5'11", taille_m: '1.80' }],
  ['1,92', 'francais', { taille_ft: "6'4", taille_m: '1,92' }],
  ['1,75', 'francais', { taille_ft: "5'10", taille_m: '1,75' }],
  ['1m88', 'francais', { taille_ft: "6'2", taille_m: '1,88' }],
  ['188 cm', 'francais', { taille_ft: "6'2", taille_m: '1,88' }],
  ['1,88 m', 'francais', { taille_ft: "6'2", taille_m: '1,88' }],
])('keeps a height of %s (%s) in feet and metres', (typed, language, expected) => {
  // The measure in the player's own unit stays close to what was typed, and the other is computed
  // from it. '1m88' and '188 cm' are brought to '1,88', but '1.80' keeps its point. A text that is
  // no height is kept too, with 1.75 m beside it.
  expect(heightOf(typed, language)).toEqual(expected);
});

it.each<[string, Language, number]>([
  ['130', 'english', 130],
  ['heavy', 'english', 130],
  ['', 'english', 0],
  ['65', 'francais', 130],
  ['70,5', 'francais', 141],
  ['', 'francais', 130],
  ['180 lbs', 'english', 180],
  ['75 kg', 'francais', 150],
  ['75 kg', 'english', 130],
  ['1,250 kg', 'francais', 2.5],
])('keeps a weight of "%s" (%s) in pounds', (typed, language, pounds) => {
  // Kilograms count as two pounds: 65 gives 130 and 70,5 gives 141. The comma is a decimal one, so
  // '1,250 kg' is 2.5 pounds and not 2500. What cannot be read gives 130, as do kilograms typed in
  // English; an empty field gives 0 in English and 130 in French.
  expect(weightOf(typed, language)).toBe(pounds);
});

it('shows a weight as it was typed', () => {
  // The way back halves the pounds for French: 130.25 / 2 = 65.125, written with a comma.
  expect([shownWeight(130, 'english'), shownWeight(130.25, 'francais')]).toEqual(['130', '65,125']);
});

it.each([
  ['sarenrae', 'dieu', { name: '' }],
  ['Asmodéus', 'dieu', { name: '' }],
  ['érastil', 'dieu', { name: '' }],
  ['Iomedae ', 'dieu', { name: '' }],
  ['étendue Mwangi', 'origine', { name: '' }],
  ['cayden-cailean', 'dieu', { id: 4 }],
  ['zon kuthon', 'dieu', { id: 20 }],
  ['Cyth-V’sug', 'dieu', { id: 64 }],
  ['My own god', 'dieu', { id: 0, name: 'My own god' }],
  ['', 'dieu', { id: 0, name: 'None' }],
] as const)('knows "%s" (%s), or keeps the name', (typed, kind, expected) => {
  // The third argument is the name kept when nothing was typed.
  const found = known(typed, kind, 'None');
  expect(found).toMatchObject(expected);
  // Either an id or a name, not both: a recognised entry leaves the name empty, an unknown one has
  // the id 0.
  expect(found.id > 0).toBe(found.name === '');
});

it.each([
  ['dieu', Dieux.records],
  ['origine', Regions.records],
  ['langue', Langues.records],
] as const)('takes no two names for one, in small letters and with hyphens (%s)', (kind, entries) => {
  // Takes both the English and the French name of each entry, in the loosest spelling that should
  // still be recognised.
  const typed = entries.flatMap((entry) =>
    [entry.nomCS_EN, entry.nomCS_FR].map((name) => [entry.id, name.toLowerCase().replaceAll(' ', '-')] as const),
  );
  // Keeps the names that lead to another id than their own, so a failure lists the entries that
  // clash.
  expect(typed.filter(([id, name]) => isFaithKnown(name, kind) !== id)).toEqual([]);
});
