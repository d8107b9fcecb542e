/*
 * Checks the comparison of version numbers and the steps that bring characters of older versions
 * up to date. `updateAppLaunch` gets the older version and works on the records in `Persos`, so
 * the tests put their characters there first and then look at the same objects. A character that
 * is sent by someone goes through `addSentCharacter` instead.
 */
import { expect, it } from 'vitest';
import { addSentCharacter } from '../../src/app/sent-characters';
import { isUpdate, updateAppLaunch } from '../../src/app/upgrade';
import { AlliesPer } from '../../src/model/allies-per';
import { Perso } from '../../src/model/perso';
import { Persos } from '../../src/store/persisted';
import { getValBazChp } from '../../src/text/bazar';

// The parts are compared as numbers, not as text: 8 comes before 10, so 1.1.8 is older than
// 1.1.10. A text that is no version, such as 'new', is not older.
it.each([
  ['1.0.4', '1.0.5', true],
  ['0.9.9', '1.0.0', true],
  ['1.1.8', '1.1.10', true],
  ['1.0.5', '1.0.5', false],
  ['1.0.10', '1.0.5', false],
  ['1.10.0', '1.9.0', false],
  ['new', '1.0.0', false],
])('%s is older than %s: %s', (version, other, older) => {
  expect(isUpdate(version, other)).toBe(older);
});

it.each([
  ['one taken twice', '7,3941,3952,', '7,3941,', '2_0_0_0'],
  ['one taken three times', '3963,7,', '7,', '3_0_0_0'],
  ['two, once and four times', '3942,3974,', '3942,', '4_1_0_0'],
  ['none', '7,8,', '7,8,', ''],
  ['none, and a retired power', '7,402,', '7,', ''],
])('counts favoured terrains: %s', (_, powers, left, times) => {
  // `recalc_perso` starts empty, so that the 'tout,' set by the upgrade can be seen.
  const character = new Perso({ pouvoirs_du_perso_base: powers, recalc_perso: '' });
  Persos.replace([character]);
  // A start that was interrupted runs the same steps again.
  for (let start = 0; start < 2; start++) {
    updateAppLaunch('1.0.4');
    // In the first row 3952 disappears, 3941 stays, and the count becomes 2. The second pass must
    // find the same list and count, not add to them.
    expect(character.pouvoirs_du_perso_base).toBe(left);
    expect(getValBazChp(character.option_baz, 'envPred', 'str').slice(0, times.length)).toBe(times);
    // Only a character whose list of powers changed is marked for a full recalculation.
    expect(character.recalc_perso).toBe(powers === left ? '' : 'tout,');
  }
});

it('a cleric of the Moon keeps that domain, an inquisitor the inquisition that shared its id', () => {
  // The same number means different things in the two fields, so the step must go by field: 277
  // becomes 279 as a domain and stays 277 as an inquisition.
  const character = new Perso({ domaine_pre2: 277, domaine_inq: 277 });
  Persos.replace([character]);
  updateAppLaunch('1.1.8');
  expect([character.domaine_pre2, character.domaine_inq]).toEqual([279, 277]);
});

it('leaves the characters of later versions alone', () => {
  const character = new Perso({ pouvoirs_du_perso_base: '3963,' });
  Persos.replace([character]);
  // From version 1.0.5 on the terrain step no longer applies, so 3963 stays, although the same
  // power is removed when coming from 1.0.4.
  updateAppLaunch('1.0.5');
  expect(character.pouvoirs_du_perso_base).toBe('3963,');
});

it('a cleric of the Moon whom the code of an older version brings has that domain at once', () => {
  const character = new Perso({ domaine_pre1: 277 });
  // No launch step runs here: the domain is corrected while the character is being added, on the
  // very object that was passed in.
  addSentCharacter({ character, allies: new AlliesPer(), items: new Map() });
  expect(character.domaine_pre1).toBe(279);
});
