/*
 * Checks that copying, deleting and repairing characters keeps three stores in step, whose records
 * are joined by save id. Before each test the stores are refilled with two characters, three saved
 * versions and two allies records. The order of records is thus known, and the tests compare by
 * position.
 */
import { beforeEach, expect, it } from 'vitest';
import { addMissingAllies, copyCharacter, deleteCharacter } from '../../src/app/characters';
import { AlliesPer } from '../../src/model/allies-per';
import { Perso } from '../../src/model/perso';
import { AlliesPers, Persos, PersosSave } from '../../src/store/persisted';

const lyra = new Perso({ nom: 'Lyra', saveId: 3 });
const odran = new Perso({ nom: 'Odran', saveId: 7 });

/** Which records belong to which save id. */
const saveIds = () => [Persos, PersosSave, AlliesPers].map((store) => store.records.map(({ saveId }) => saveId));

beforeEach(() => {
  Persos.replace([lyra, odran]);
  // The index becomes `force`, so the two versions of save id 3 carry 0 and 2, and that of save id
  // 7 carries 1. This lets a test tell which versions a copy came from.
  PersosSave.replace([3, 7, 3].map((saveId, force) => new Perso({ saveId, force })));
  AlliesPers.replace([3, 7].map((saveId) => new AlliesPer({ saveId, familier: saveId })));
});

it('copies a character with its allies and saved versions', () => {
  copyCharacter(lyra);
  // The copy takes save id 8, one above the highest in use, and both of its versions move to that
  // id along with its allies record.
  expect(saveIds()).toEqual([
    [3, 7, 8],
    [3, 7, 3, 8, 8],
    [3, 7, 8],
  ]);
  expect(Persos.records[2]).toMatchObject({ nom: 'Lyra' });
  expect(PersosSave.records.slice(3).map(({ force }) => force)).toEqual([0, 2]);
  expect(AlliesPers.records[2]).toMatchObject({ familier: 3 });
});

it('deletes a character with its allies and saved versions, and nothing else', () => {
  deleteCharacter(lyra);
  expect(saveIds()).toEqual([[7], [7], [7]]);
});

it('gives a character whose allies record got lost an empty one', () => {
  AlliesPers.replace([new AlliesPer({ saveId: 7 })]);
  addMissingAllies();
  expect(saveIds()[2]).toEqual([7, 3]);
});
