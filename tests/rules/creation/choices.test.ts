/*
 * Checks the choices that races and traits open during creation, as the player sees them and as
 * the character keeps them. Offers arrive as one text of options, which `parseOptions` splits into
 * values and labels; the tests compare the English labels. `keepTraitChoices` then turns the
 * chosen values into fields of the character.
 */
import { expect, it } from 'vitest';
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import { parseOptions } from '../../../src/platform/ui/options';
import { offerAdoptiveParents, offerTaughtFeats, teachFeat } from '../../../src/rules/creation/adoptive-parents';
import { raceChoices } from '../../../src/rules/creation/race-choices';
import { keepTraitChoices, traitChoices } from '../../../src/rules/creation/trait-choices';
import { Dieux } from '../../../src/store/origins';

/**
 * Shared by the calls that name no character; it has no deity, which the test of the domains
 * depends on.
 */
const nobody = new NouveauPerso();

/**
 * Looks the item up among the race choices and the trait choices together, so a row needs no more
 * than its id.
 */
function offered(itemId: string, character = nobody, language = 'english'): string[] {
  const choice = [...raceChoices, ...traitChoices].find((choice) => choice.itemId === itemId);
  return parseOptions(choice?.offers(language, character) ?? '').map(({ text }) => text);
}

it.each([
  ['crea15_adaptabilite', ['Acrobatics', 'Craft (alchemy)']],
  ['crea15_ancestralWeapon', ['Falchion', 'Kama']],
  ['crea15_obsessive', ['Profession (baker)']],
  ['crea45_magicalKnack', ['Druid', 'Sorcerer']],
  ['crea45_sagInc', ['Acrobatics', 'Climb']],
  ['crea45_loveLost', ['Craft (alchemy)', 'Perform (sing)', 'Profession (baker)']],
  ['crea45_chouchou', ['Arcana', 'Nature']],
  ['crea45_magicalTalent', ['Detect Magic', 'Light']],
  ['crea45_eagPer2', ['Charm Person']],
])('offers for %s among others %j', (itemId, expected) => {
  // The expected labels may stand anywhere among others, so a new skill or spell in the catalogue
  // does not break a row.
  expect(offered(itemId)).toEqual(expect.arrayContaining(expected));
});

it.each([
  ['crea45_magicalTalent', 'Fireball'],
  ['crea45_dilettanteAise1', 'Create Water'],
  ['crea45_sagInc', 'Bluff'],
  ['crea45_eagPer2', 'Fireball'],
])('does not offer for %s "%s"', (itemId, other) => {
  // Here `toContain` searches a list, so the whole label must match, not a part of it.
  expect(offered(itemId)).not.toContain(other);
});

// Compares the two counts and names no domain, so it holds for whichever deity comes first in the
// records, as long as that one lacks some domains.
it('offers the domains of the deity, and all to the godless', () => {
  const [deity] = Dieux.records;
  const ofDeity = offered('crea45_eluDivin', new NouveauPerso({ dieu: deity.id }));
  const all = offered('crea45_eluDivin');
  expect(ofDeity.length).toBeLessThan(all.length);
});

// `teachFeat` gives a truthy result for parents who teach a feat, and the filter keeps just those.
it('lets adoptive parents teach a skill or a weapon, unless they pass on their own weapons', () => {
  const parents = parseOptions(offerAdoptiveParents('english'));
  // The values of options are text, while `teachFeat` takes the number of the race.
  const teachers = parents.filter(({ value }) => teachFeat(Number(value))).map(({ text }) => text);
  expect(teachers).toEqual(expect.arrayContaining(['Human', 'Half-Elf']));
  expect(teachers).not.toContain('Dwarf');
  // 1 asks for the skills and 2 for the weapons. The first check also fixes the order: Acrobatics
  // must lead the list.
  expect(parseOptions(offerTaughtFeats(1, 'english'))[0]?.text).toBe('Acrobatics');
  expect(parseOptions(offerTaughtFeats(2, 'english')).map(({ text }) => text)).toContain('Longsword');
});

it('keeps the choices of the traits, two of one trait together, and none of before', () => {
  // Leftovers of an earlier round, for two traits that are not among the new choices.
  const character = new NouveauPerso({ loveLost: 41, dilettanteAise: '1_2' });
  // Keyed by item id. The two `eagPer` items belong to one trait and end in one field, joined in
  // their order: 54 and 1060 become '54_1060'.
  const chosen = { crea45_eagPer1: 54, crea45_eagPer2: 1060, crea45_magicalKnack: 4 };
  keepTraitChoices(character, new Map(Object.entries(chosen)));
  // The first group is what was chosen now; the second must be emptied, each field in its own way:
  // 0 for the number, an empty text for the joined pair.
  expect(character).toMatchObject({
    ...{ eager_performer: '54_1060', magical_knack_cla: 4 },
    ...{ loveLost: 0, dilettanteAise: '' },
  });
});
