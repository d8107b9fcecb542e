/*
 * Exercises equipment sets, which are strings with one item number per slot, parted by "/" and
 * with 12 for an empty slot. Some tests write and read such strings or apply one to a hero as a
 * preset. Others compare what the hero put on, in the fields that end in _base, with what is in
 * effect after powers have had their say. The possession strings in these records matter too: a
 * preset can only put on what the character holds.
 */
import { expect, it } from 'vitest';
import { AlliesPer } from '../../../src/model/allies-per';
import { itemIds } from '../../../src/model/ids/items';
import { Monstre } from '../../../src/model/monstre';
import { emptyEquipmentSet } from '../../../src/model/tables/equipment-slots';
import { changeAllEquip } from '../../../src/rules/items/equipment-presets';
import { effObjEqStr, genObjEqLis, getObjEqStr, isEqObj, setObjEqStr } from '../../../src/rules/items/equipment-sets';
import { orgPoss } from '../../../src/rules/items/order';
import { Monstres_tot } from '../../../src/store/creatures';
import { AlliesPers } from '../../../src/store/persisted';
import { entriesOf } from '../../../src/text/id-lists';
import type { Who } from '../creature';
import { textOf } from '../sheet/text';
import { under, workedOut } from '../stats/worked-out';

const breastplate = 1627;
const heavyShield = 1639;
const longsword = 31;

it('a set keeps 29 slots, with or without a last "/"', () => {
  const set = setObjEqStr(setObjEqStr(emptyEquipmentSet, 'tete', 5), 'cou_anneau', 7);
  expect(set.split('/')).toHaveLength(29);
  for (const written of [set, `${set}/`]) {
    expect([getObjEqStr(written, 'tete'), getObjEqStr(written, 'armure'), getObjEqStr(written, 'cou_anneau')]).toEqual([
      '5',
      '12',
      '7',
    ]);
  }
  // The armour is the seventh slot: six empty ones, then 1705, then 22 more make up the 29.
  expect(genObjEqLis(new Monstre({ obj_eq_base: '__objets_equipes_armure_base:1705__' }))).toMatch(
    /^(12\/){6}1705\/(12\/){22}$/,
  );
});

it('what is taken off an ally is gone from every slot', () => {
  // The hero and the allies are joined by the same saveId, 71, and the 11 passed below reaches the
  // familiar's set. The same ring sits on both fingers, so clearing just the first match would
  // leave one behind.
  const hero = under([], { record: { saveId: 71 } }).record;
  const set = setObjEqStr(setObjEqStr(emptyEquipmentSet, 'doigt1', 7), 'doigt2', 7);
  const allies = new AlliesPer({ saveId: 71, familier_objets_equipes: set });
  AlliesPers.add(allies);
  expect(isEqObj(hero, 11, 7)).toBe(true);
  effObjEqStr(hero, 11, 7);
  expect(allies.familier_objets_equipes).toBe(emptyEquipmentSet);
  // The store is shared by the whole file, so the allies are taken out again.
  AlliesPers.remove(allies);
});

it('a preset asks only for what it changes', () => {
  const dos = `${breastplate}_1_-1/_30/,`;
  const hero = under([], { record: { recalc_perso: '', premierCalculFait: true, dos } }).record;
  // The hero already wears nothing, so an empty set changes no slot and must leave recalc_perso
  // empty.
  changeAllEquip(hero, emptyEquipmentSet);
  expect(hero.recalc_perso).toBe('');
  changeAllEquip(hero, setObjEqStr(emptyEquipmentSet, 'armure', breastplate));
  expect(hero.objets_equipes_armure_base).toBe(breastplate);
  // Compared as sets because neither the order of the requests nor a repeated one matters.
  expect(new Set(entriesOf(hero.recalc_perso))).toEqual(new Set(['obj', 'comp', 'base', 'echec_sorts']));
});

it('a preset leaves out what the character no longer has', () => {
  const hero = under([], {
    record: { objets_equipes_armure_base: breastplate, dos: `${breastplate}_1_-1/_30/,` },
  }).record;
  // The preset names 1628, while the hero holds only the breastplate. The slot ends up empty: the
  // armour worn before does not stay on in place of the one that is lacking.
  changeAllEquip(hero, setObjEqStr(emptyEquipmentSet, 'armure', 1628));
  expect(hero.objets_equipes_armure_base).toBe(12);
});

it('a preset leaves out the ring at the neck when the Hand of Glory that bore it is gone', () => {
  const ring = 2817;
  // The ring is held but the Hand of Glory is not. The ring has its slot at the neck only through
  // the Hand, so owning it is not enough.
  const hero = under([], { record: { dos: `${ring}_1_-1/_-1/,` } }).record;
  const set = setObjEqStr(setObjEqStr(emptyEquipmentSet, 'cou', itemIds.handOfGlory), 'cou_anneau', ring);
  changeAllEquip(hero, set);
  expect([hero.objets_equipes_cou_base, hero.objets_equipes_cou_anneau_base]).toEqual([12, 12]);
});

const host = 200_000;
// Added while the file loads, so that the body that power 2566 takes over can be looked up by its
// id when the cases run.
Monstres_tot.add(new Monstre({ id: host, obj_eq_base: '__objets_equipes_armure_base:1618__' }));

it.each([
  ['the armour put on', {}, breastplate],
  ['the armour of the body taken over', { has: [2566], entered: { 2566: host } }, 1618],
  ['the armour that appears around a weak caster', { has: [5620], entered: { 5620: '5/0' } }, 1625],
  ['around a gnome', { has: [5620], entered: { 5620: '3/1' }, record: { race: 4 } }, 1954],
] as [string, Who, number][])('in effect is %s', (_, who, expected) => {
  // The record of the case is spread last, inside the new one. Spreading who alone would let its
  // record replace the breastplate, as in the gnome's case.
  const hero = under([], { ...who, record: { objets_equipes_armure_base: breastplate, ...who.record } });
  expect(workedOut(hero, 'objets_equipes_armure').objets_equipes_armure).toBe(expected);
});

it('a holy shield held over a friend protects its bearer no more', () => {
  const shielded = (entered: string) =>
    under([], { has: [7920], entered: { 7920: entered }, record: { objets_equipes_bouclier_base: heavyShield } });
  // The two entries differ in the last number alone: with 0 the bearer keeps the shield, with 1 it
  // guards a friend and the bearer's slot counts as 12.
  expect(workedOut(shielded('4/0'), 'objets_equipes_bouclier').objets_equipes_bouclier).toBe(heavyShield);
  expect(workedOut(shielded('4/1'), 'objets_equipes_bouclier').objets_equipes_bouclier).toBe(12);
});

it('the text lists what is worn, and the ring on the Hand of Glory', () => {
  const record = { objets_equipes_armure: breastplate, armure_cassee: true, objets_equipes_cou_anneau: 12 };
  // The neck slot holds 12 and so adds nothing to the list.
  expect(textOf(workedOut(under([], { record }), 'objets_equipes_txt').objets_equipes_txt)).toBe(
    'Breastplate (broken)',
  );
});

// A whole breastplate has 30 hit points, so 15 is exactly half and not yet broken, while 14 is.
it.each([
  ['half of its hit points', 15, false],
  ['less', 14, true],
])('a breastplate with %s', (_, hitPoints, expected) => {
  // Two breastplates are carried, with 3 hit points and the number of the case. The one with 3
  // cannot be what decides, or the case of 15 would come out broken as well. The sword with 1 hit
  // point has no say either.
  const record = {
    objets_equipes_armure: breastplate,
    dos: `${longsword}_1_-1/_1/,${breastplate}_2_-1/_3/${hitPoints}/,`,
  };
  expect(workedOut(under([], { record }), 'armure_cassee').armure_cassee).toBe(expected);
});

it('storage lists are in the order of names, and keep every entry', () => {
  // Both breastplate entries move ahead of the shield but are not merged, since their hit points
  // differ.
  expect(orgPoss(`${heavyShield}_1_-1/_20/,${breastplate}_1_-1/_30/,${breastplate}_2_-1/_9/9/,`, 'english')).toBe(
    `${breastplate}_1_-1/_30/,${breastplate}_2_-1/_9/9/,${heavyShield}_1_-1/_20/,`,
  );
});
