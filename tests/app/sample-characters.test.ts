/*
 * Takes the sample characters from being added to a finished sheet, then switches them to French.
 * The functions work on shared stores and settings instead of passing data along, so each test
 * first empties the stores and sets the language to English. A story note is translated only as
 * long as its text is untouched.
 */
import { beforeEach, expect, it } from 'vitest';
import { addSample, translateSamples } from '../../src/app/sample-characters';
import { sampleCharacters } from '../../src/data/sample-characters';
import type { Perso } from '../../src/model/perso';
import { textOf } from '../rules/sheet/text';
import '../../src/rules';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { afficheView } from '../../src/rules/sheet/page';
import { AlliesPers, Notes, Persos } from '../../src/store/persisted';
import { settings } from '../../src/store/settings';

beforeEach(() => {
  for (const store of [Persos, AlliesPers, Notes]) store.clear();
  settings().langue = 'english';
});

/**
 * The order matters: the character is made the current one, then everything is worked out anew,
 * and only then is the sheet drawn from the results.
 */
function sheetOf(character: Perso): string {
  settings().persoUtilise = character.id;
  recalculate(character, { everything: true });
  return afficheView(character, '');
}

it.each([
  ['Orlane', 'Paladin of Justice 4', 'longsword +1, +10 (1d8+5', 'divine favor', 'Paladin de Justice 4'],
  ['Corvin', 'Sorcerer 4', '30 ft', 'light crossbow, +5 (1d8', 'scorching ray', 'Ensorceleur 4'],
])('%s is ready to play, in both languages', (name, ...told) => {
  expect(addSample(name)).toBe(true);
  const [character] = Persos.records;
  // Takes the French text off the end of `told`, so it must come before the loop, which expects
  // all that is left on the English sheet.
  const french = told.pop() as string;
  const sheet = textOf(sheetOf(character));
  for (const text of told) expect(sheet).toContain(text);
  translateSamples('francais');
  expect(sheetOf(character)).toContain(french);
});

it('a story that the player has written on stays in its language', () => {
  for (const { name } of sampleCharacters) addSample(name);
  // Notes are stored in the order in which the samples were added, so the first belongs to
  // `sampleCharacters[0]`.
  const [first, second] = Notes.records;
  // Even a sentence added at the end counts as the player's own work. The title then stays English
  // too, while the untouched second note changes to French.
  first.texte += ' She met Corvin.';
  translateSamples('francais');
  expect(first.titre).toBe(sampleCharacters[0].story.english.titre);
  expect(second).toMatchObject(sampleCharacters[1].story.francais);
});
