/*
 * French output is checked for the details that differ from English: decimal commas, elisions,
 * accents, apostrophes and merged lists. Characters are made with the language already set, so
 * their texts are computed in French from the start, and the expected pieces are then looked for
 * in those texts, on an ally's page or in the options of a list.
 */
import { expect, it } from 'vitest';
import { getOptEidolon } from '../../../src/rules/creatures/evolution-options';
import { afficheView } from '../../../src/rules/sheet/page';
import { AlliesPers } from '../../../src/store/persisted';
import { chgtCharHtmlRev } from '../../../src/text/entities';
import { genOptAllies } from '../../../src/view/parts/targets';
import { character, type More } from '../character';

const veryOldSilverDragon = 1669;

/**
 * The language is merged into the fields of the row instead of replacing them, so a row can type a
 * deity or a height and still be French.
 */
const inFrench = (who: string, more: More) => character(who, { ...more, with: { langue: 'francais', ...more.with } });

it.each<[string, string, More, string | RegExp]>([
  [
    'a measure has a comma, what was typed keeps its point',
    'human fighter 1',
    { with: { yeux: '1.5 m' } },
    /Taille<.b> 1,75 m,.* 1\.5 m,/,
  ],
  ['a typed deity is elided', 'human cleric 1', { with: { dieu_sup: 'Élune' } }, "Prêtre d'Élune 1"],
  [
    'favoured defences are merged',
    'human ranger 5',
    { owns: [5518, 5519] },
    /Protection contre un ennemi juré \[[^\]]+, /,
  ],
  ['shields are merged', 'human fighter 4', { owns: [5585, 5586] }, 'Spécialisation au bouclier (rondache, targe)'],
  ['elements are merged', 'human sorcerer 4', { owns: [1061, 1062] }, /Élément renforcé \[[^\]]+, /],
  ['a herald commands at once', 'human battle herald 10', {}, 'activé avec une action immédiate'],
  ['skills of a headband are merged', 'human wizard 1', { on: [1853, 1854] }, /bandeau d'Intelligence \[acrobaties, /],
  [
    'languages typed without a blank keep their letters',
    'human fighter 1',
    { with: { langues_sup: 'Signes,Argot des voleurs' } },
    'Argot des voleurs',
  ],
])('%s', (_, who, more, expected) => {
  // The field that holds a text doesn't matter here, so all string fields are joined, one per
  // line. A dot in a pattern does not match a line break, which keeps the height pattern within a
  // single line.
  const texts = Object.values(inFrench(who, more)).filter((value) => typeof value === 'string');
  // Entities are turned back into characters first, so that the expectations can be written with
  // plain accents.
  expect(chgtCharHtmlRev(texts.join('\n'))).toMatch(expected);
});

// The same name is built in two places, the page of the ally and the list of targets, and both
// must give the plain apostrophe.
it('an ally has apostrophes in its name, on its page and above it', () => {
  const perso = inFrench('human fighter 1', { allies: { allie1: veryOldSilverDragon } });
  expect(afficheView(perso, 'allie1_')).toContain("<h4>Dragon d'argent, ");
  expect(genOptAllies(perso, AlliesPers.records[0], 'francais')).toContain("Dragon d'argent, ");
});

it("an eidolon's choices keep their accents", () => {
  expect(getOptEidolon('car', '', inFrench('human summoner 1', {}), 'francais')).toContain('Dextérité');
});
