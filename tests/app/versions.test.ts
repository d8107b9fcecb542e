/*
 * Swaps a character on the main list with a saved version of it, then swaps them back, checking
 * the lists and the notes.
 */
import { expect, it } from 'vitest';
import { swapVersion } from '../../src/app/versions';
import { Note } from '../../src/model/note';
import { Perso } from '../../src/model/perso';
import { Notes, Persos, PersosSave } from '../../src/store/persisted';

it('a version and its character change places and keep their ids, and the notes stay with the place', () => {
  const [hero, younger, friend] = [3, 2, 5].map((px) => new Perso({ px }));
  const [own, other] = [hero, friend].map(({ id }) => new Note({ persoId: id }));
  Persos.replace([hero, friend]);
  PersosSave.replace([younger]);
  Notes.replace([own, other]);
  swapVersion(hero, younger);
  // The incoming version joins at the end, so [hero, friend] becomes [friend, younger], and
  // friend's note is left alone.
  expect([Persos.records, PersosSave.records]).toEqual([[friend, younger], [hero]]);
  expect([own.persoId, other.persoId]).toEqual([younger.id, friend.id]);
  swapVersion(younger, hero);
  expect([Persos.has(hero.id), own.persoId]).toEqual([true, hero.id]);
});
