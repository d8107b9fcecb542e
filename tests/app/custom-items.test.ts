/*
 * Checks items that are defined by a text: storing them, reading their fields, giving them ids and
 * renaming those ids inside characters and allies. Adding an item changes both `Objets_perso`,
 * which keeps the text, and `Objets`, which holds the item made from it. For this reason each test
 * starts with the persisted stores emptied and `Objets` reset to the records of `Objets_DB`.
 */
import { beforeEach, expect, it } from 'vitest';
import { addObjPerso, chgtObjId, newItemId } from '../../src/app/custom-items';
import { AlliesPer } from '../../src/model/allies-per';
import { Perso } from '../../src/model/perso';
import { Objets, Objets_DB } from '../../src/store/items';
import { AlliesPers, Objets_perso, Persos, PersosSave } from '../../src/store/persisted';

/**
 * The two names are parted by `___`, and `key:value` fields follow, each closed by `||`. The value
 * of `materiau` holds a colon itself, so a field may be split at its first colon only.
 */
const dagger = "Bone dagger___Dague d'os||livre:perso||type1:13||materiau:__mat_mithral:true__||arme:5||";

beforeEach(() => {
  for (const store of [Persos, PersosSave, AlliesPers, Objets_perso]) store.clear();
  Objets.replace(Objets_DB.records);
});

it('makes an item from its text, once', () => {
  const id = addObjPerso(dagger);
  expect(addObjPerso(dagger)).toBe(id);
  expect(Objets_perso.records.map(({ objId, txt }) => [objId, txt])).toEqual([[1000000, dagger]]);
  expect(Objets.getById(id)).toMatchObject({
    nom_EN: 'Bone dagger',
    nom_FR: "Dague d'os",
    type1: 13,
    arme: 5,
    materiau: '__mat_mithral:true__',
  });
});

it('keeps two items apart that share only their names', () => {
  // One changed digit in the text is enough for a second id: sameness goes by the text, not by the
  // names.
  const finer = dagger.replace('arme:5', 'arme:6');
  expect([addObjPerso(dagger), addObjPerso(finer)]).toEqual([1000000, 1000001]);
});

it('reads a text up to its first empty field, and never takes an id from it', () => {
  // The four bars after `type1:13` enclose an empty field. Reading ends there, so `arme` stays 1
  // and does not become 5.
  const id = addObjPerso('a___b||id:3||type1:13||||arme:5||');
  expect(Objets.getById(id)).toMatchObject({ id, type1: 13, arme: 1 });
  expect(Objets.getById(3)?.nom_EN).not.toBe('a');
});

it('passes over what a stored text may not say', () => {
  // Only `arme:209` is taken over here. The size of 1e308 leaves `taille` at 5, and `calcFait`
  // stays false.
  const id = addObjPerso('a___b||type1:13||arme:209||taille:1e308||calcFait:1||icone:x" onerror="||');
  expect(Objets.getById(id)).toMatchObject({ arme: 209, taille: 5, calcFait: false });
  expect(Objets.getById(id)?.icone).not.toContain('onerror');
});

it('gives no new item an id that a character, a saved version or an ally still names', () => {
  // The three ids stand in three stores and three notations: first in a backpack entry, alone in
  // an equipment slot, and inside a longer slash-separated text. All must be found for the next id
  // to be 1000003.
  Persos.add(new Perso({ sac_a_dos: '5_1_-1/_-1/,1000000_1_-1/_-1/,' }));
  PersosSave.add(new Perso({ objets_equipes_tete_base: 1000001 }));
  AlliesPers.add(new AlliesPer({ eidolon_attdef2: '///1000002_5_0_' }));
  expect(newItemId()).toBe(1000003);
});

it('changes an id wherever the character and its allies name the item, and nothing else', () => {
  const entry = (id: number) => `${id}_1_-1/_-1/,`;
  // Three values look like the item but must stay: the 1000000 in second place of a backpack
  // entry, the longer id 10000001 that begins with the same digits, and the plain number in `px`.
  const character = new Perso({
    sac_a_dos: `${entry(1000000)}1_1000000_-1/_-1/,${entry(10000001)}`,
    entrepot5: entry(1000000),
    objets_equipes_cou_anneau_base: 1000000,
    equip_mem2: '12/1000000/12',
    att3: '1///1000000_0_1000000_2',
    px: 1000000,
  });
  const allies = new AlliesPer({ familier_objets_equipes: '1000000/12/1000000', allie10_possessions: entry(1000000) });
  chgtObjId(character, allies, (id) => (id === 1000000 ? 1000003 : id));
  expect(character).toMatchObject({
    sac_a_dos: `${entry(1000003)}1_1000000_-1/_-1/,${entry(10000001)}`,
    entrepot5: entry(1000003),
    objets_equipes_cou_anneau_base: 1000003,
    equip_mem2: '12/1000003/12',
    att3: '1///1000003_0_1000003_2',
    px: 1000000,
  });
  expect(allies).toMatchObject({ familier_objets_equipes: '1000003/12/1000003', allie10_possessions: entry(1000003) });
});
