/*
 * Checks that the texts of content packs become records in the matching stores, added after those
 * already there, with several packs handled in one call.
 */
import { expect, it } from 'vitest';
import { addContentPacks } from '../../src/store/content-packs';
import { Pouvoirs } from '../../src/store/powers';
import { Races } from '../../src/store/races';

it('adds the records of a content pack behind the shipped ones', () => {
  const shipped = Races.size;
  const races = 'id: 9001***nom_EN: Foo***|||id: 9002***nom_EN: Bar***type_de_race: 4***';
  addContentPacks([{ races, pouvoirs: 'id: 90001***nom_EN: Foo***' }, { races: '|||id: 9003***' }]);
  // An array match also fixes the length. Record 9003 stands behind an empty first record, so it
  // must not be added.
  expect(Races.records.slice(shipped)).toMatchObject([
    { id: 9001, nomCS_EN: 'Foo' },
    { id: 9002, nomCS_EN: 'Bar', type_de_race: 4 },
  ]);
  expect(Pouvoirs.getById(90001)).toMatchObject({ numId: 90001, nomV_FR: 'Foo' });
});
