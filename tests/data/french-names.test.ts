/*
 * Compares the English and French texts of powers, items and attacks by matching strings. Names
 * are mostly decoded from entities and cut before their bracketed choice, and maps then lead from
 * English to French. Apart from the table of items named after spells, the tests collect the
 * offenders and expect an empty list, so one failure shows them together.
 */
import { expect, it } from 'vitest';
import { powerAttacks } from '../../src/data/items/power-attacks';
import { Objets } from '../../src/store/items';
import { Pouvoirs } from '../../src/store/powers';
import { chgtCharHtmlRev } from '../../src/text/entities';

/** "Weapon Focus [Dagger]" is "Weapon Focus". */
const withoutChoice = (name: string) => chgtCharHtmlRev(name).split(/ [[(]/)[0];

/** "Ki Throw, Improved" is asked for as "Improved Ki Throw". */
const asAsked = (name: string) => name.replace(/^(.+), (\w+)$/, '$2 $1');

it('French requirements name the same feats as the English ones', () => {
  const feats = Pouvoirs.where(({ type }) => type === 'don');
  // Variants of a feat share one key once their choice is cut off, and the last one sets the
  // French name. Names with a comma are turned round to match the wording of requirements.
  const french = new Map(feats.map(({ nom_EN, nom_FR }) => [asAsked(withoutChoice(nom_EN)), withoutChoice(nom_FR)]));
  const differing = Pouvoirs.records.flatMap(({ id, cond_EN, cond_FR }) => {
    const asked = chgtCharHtmlRev(cond_EN).split(/, | or | and /);
    // Requirements that are no feats, such as a class level, are not in the map and drop out here.
    const expected = asked.flatMap((name) => french.get(withoutChoice(name)) ?? []);
    return expected.filter((name) => !chgtCharHtmlRev(cond_FR).includes(name)).map((name) => `${id}: ${name}`);
  });
  expect(differing).toEqual([]);
});

it.each(['don', 'sort'])('no two records of the type "%s" share a French name', (kind) => {
  const english = new Map<string, string>();
  const shared = Pouvoirs.where(({ type }) => type === kind).filter(({ nom_EN, nom_FR }) => {
    // The first record with a French name is compared with itself and passes. Later ones are
    // reported if their English name differs from the one before.
    const other = english.get(nom_FR) ?? nom_EN;
    english.set(nom_FR, nom_EN);
    return other !== nom_EN;
  });
  expect(shared.map(({ id, nom_FR }) => `${id}: ${nom_FR}`)).toEqual([]);
});

it.each([
  ['Wand of Doom', "Baguette d'anathème"],
  ['Scroll of Righteous Might', 'Parchemin de force du colosse'],
  ['Potion of Water Walk', "Potion de marche sur l'onde"],
])('%s is named after its spell', (english, french) => {
  expect(chgtCharHtmlRev(Objets.find('nom_EN', english)?.nom_FR ?? '')).toBe(french);
});

it('an attack has the French name of the power that it comes from', () => {
  const french = new Map<string, string[]>();
  for (const { nom_EN, nom_FR } of Pouvoirs.records) {
    const name = withoutChoice(nom_EN);
    french.set(name, [...(french.get(name) ?? []), withoutChoice(nom_FR)]);
  }
  const strangers = powerAttacks.filter(({ nom_EN, nom_FR }) => {
    // Attacks without a power of the same name are skipped. Where several powers share the English
    // name, any of their French names will do.
    const names = french.get(withoutChoice(nom_EN));
    return names && !names.includes(withoutChoice(nom_FR ?? ''));
  });
  expect(strangers.map(({ nom_EN, nom_FR }) => `${nom_EN}: ${nom_FR}`)).toEqual([]);
});

it('a line that begins with the name of its power does so in French, too', () => {
  // The lookahead leaves the closing '__' in place, because the next block starts with the same
  // two characters. Blocks are split at ' ## ', and English and French lines are then paired by
  // position.
  const lines = (text: string, language: string) =>
    [...text.matchAll(new RegExp(`__txt\\w+_${language}:(.*?)(?=__)`, 'g'))].flatMap(([, all]) => all.split(' ## '));
  const differing = Pouvoirs.records.flatMap(({ id, nom_EN, nom_FR, opt_bazar }) => {
    const text = chgtCharHtmlRev(opt_bazar);
    const french = lines(text, 'FR');
    const own = lines(text, 'EN').flatMap((line, place) => (line.startsWith(`${nom_EN} - `) ? [french[place]] : []));
    return own.filter((line) => !line.startsWith(withoutChoice(nom_FR))).map((line) => `${id}: ${line}`);
  });
  expect(differing).toEqual([]);
});

it('records write their measures with a decimal comma', () => {
  const texts = [...Pouvoirs.records, ...Objets.records].flatMap((record) => Object.values(record));
  // Flags '1.5 m' but not '1,5 m'. The word boundary keeps '1.5 miles' out.
  expect(texts.filter((text) => typeof text === 'string' && /\d\.\d+ (m|km|cm|kg)\b/.test(text))).toEqual([]);
});
