/*
 * Covers what a character starts with, what its goods weigh and are worth, which weapons it may
 * choose, and what equipping sets off. One fresh Perso is made before each test with its first
 * calculation marked as done and no requests pending, so whatever stands in recalc_perso
 * afterwards comes from the call under test. Goods are written as entries of item, count, charges
 * and hit points, where -1 means that no value is kept.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { calculating } from '../../../src/platform/calculation';
import { recompute } from '../../../src/platform/record';
import { contextOf } from '../../../src/rules/character-context';
import { genObjNomHtml } from '../../../src/rules/items/attack-names';
import { equip } from '../../../src/rules/items/equip';
import '../../../src/rules/items/possessions';
import { calcNbObj } from '../../../src/rules/items/places';
import { addObjCreaPer, addObjLevPer } from '../../../src/rules/items/starting-gear';
import { peupleArmesStore } from '../../../src/rules/items/weapon-choices';
import { Objets_armesChoix, Objets_mun } from '../../../src/store/items';

let perso: Perso;
beforeEach(() => {
  perso = new Perso({ premierCalculFait: true, recalc_perso: '' });
});

describe('starting gear', () => {
  const small = 4; // gnome
  it.each([
    ['gold at the belt', '6903,', 1, 'ceinture', 1, 126],
    ['more gold for Small people', '6903,', small, 'ceinture', 1, 230],
    ['a dueling sword', '6185,', 1, 'ceinture', 4251, 1],
    ['a smaller one', '6185,', small, 'ceinture', 4254, 1],
    ['thirty days of feed on the mount', '6748,', 1, 'monture', 2133, 30],
    ['a horse among the animals', '5662,', 1, 'entrepot2', 2137, 1],
  ] as const)('%s', (_, powers, race, place, item, count) => {
    // The race has to be set before the gear is given: the same power brings 126 gold or 230, and
    // sword 4251 or 4254, depending on it.
    perso.race = race;
    addObjCreaPer(perso, powers);
    expect(calcNbObj(perso, place, item)).toBe(count);
  });

  it('puts the goods into the store that holds no gold', () => {
    // Gold in the first store makes it count as taken, so the goods go to the second. Both stores
    // are given names on the way.
    perso.entrepot1 = '1_3000_-1/_-1/,';
    addObjCreaPer(perso, '6748,');
    expect(perso).toMatchObject({ entrepot1_nom: 'Store #1', entrepot2_nom: 'Goods', entrepot2: '2136_1_-1/_-1/,' });
  });

  it('brings the token of a feat', () => {
    addObjLevPer(perso, { dons: '7551,' });
    expect(calcNbObj(perso, 'ceinture', 4702)).toBe(1);
  });
});

describe('weight and wealth', () => {
  // Reads the outer perso when it is called, so a test may put another character there first. The
  // recomputation runs inside that character's context.
  const weigh = () => {
    calculating(contextOf(perso), () => recompute(perso, 'poids_porte', 'richesse'));
    return perso.poids_porte;
  };

  // Items 9 and 11 weigh 20 each. The second store adds its 20 only when it is marked as carried
  // or lies in the backpack.
  it.each<[string, Partial<Perso>, number]>([
    ['what is worn and packed', { sac_a_dos: '9_1_-1/_-1/,', bottes: '11_1_-1/_-1/,' }, 40],
    ['not what the mount bears', { monture: '9_1_-1/_-1/,' }, 0],
    ['a store that is carried', { entrepot2: '9_1_-1/_-1/,', entrepot2_porte: true }, 20],
    ['no other store', { entrepot2: '9_1_-1/_-1/,' }, 0],
    ['a store in the backpack', { entrepot2: '9_1_-1/_-1/,', entrepot2_emp: 1 }, 20],
  ])('%s', (_, values, weight) => {
    perso = new Perso(values);
    expect(weigh()).toBe(weight);
  });

  it('adds the coins of all places', () => {
    perso = new Perso({ sac_a_dos: '1_7_-1/_-1/,2_5_-1/_-1/,', entrepot2: '3_3_-1/_-1/,2_20_-1/_-1/,' });
    weigh();
    // 1 is a gold piece, 2 a copper and 3 a silver one: 7 gold, 5 + 20 copper and 3 silver make 7
    // + 0.25 + 0.30. Unlike weight, wealth counts a store that stays at home.
    expect(perso.richesse).toBe(7.55);
  });
});

describe('weapons to choose from', () => {
  // Reads the store that peupleArmesStore fills, so it has to be called after it.
  const choices = () => Objets_armesChoix.records.map((item) => item.id);

  it('has a fist and whatever is at hand', () => {
    peupleArmesStore(perso);
    expect(choices()).toEqual([17, 4241]);
  });

  it('has what is carried once, shields that bash, and ammunition apart', () => {
    perso.sac_a_dos = '58_1_-1/_-1/,1966_20_-1/_-1/,11_1_-1/_-1/,';
    perso.entrepot1 = '58_1_-1/_-1/,1638_1_-1/_-1/,1633_1_-1/_-1/,';
    peupleArmesStore(perso);
    // 58 lies in two places but is listed once. Item 11 is no weapon, and 1633 is a buckler, which
    // is left out unless the character has the power of the next test. The arrows, 1966, go to the
    // list of ammunition.
    expect(choices()).toEqual([17, 4241, 58, 1638]);
    expect(Objets_mun.records.map((item) => item.id)).toEqual([1966]);
  });

  it('has a buckler for those who strike with it', () => {
    perso.pouvoirs_du_perso = '7382,';
    perso.dos = '1633_1_-1/_-1/,';
    peupleArmesStore(perso);
    expect(choices()).toContain(1633);
  });
});

describe('equipping', () => {
  it('asks for what armour changes, and for less with a ring', () => {
    equip(perso, 0, 'armure', 2688);
    // Armour touches more than its own slot, so further requests follow obj, and obj may be asked
    // for twice. The ring below asks for obj alone.
    expect(perso.recalc_perso).toMatch(/^obj,comp,obj,/);
    const other = new Perso({ premierCalculFait: true, recalc_perso: '' });
    equip(other, 0, 'doigt1', 58);
    expect([other.recalc_perso, other.objets_equipes_doigt1_base]).toEqual(['obj,', 58]);
  });

  it('takes the ring off with the hand of glory that carries it', () => {
    // The hand goes on before the ring, and putting 12 at the neck takes it off. The ring's slot
    // must then be emptied too, though nobody named it.
    equip(perso, 0, 'cou', 3112);
    equip(perso, 0, 'cou_anneau', 58);
    equip(perso, 0, 'cou', 12);
    expect(perso.objets_equipes_cou_anneau_base).toBe(12);
  });

  it('forgets the spells that the shield of the sun lent', () => {
    // The fields are set directly, so the character starts out with the shield on and the spells
    // already lent.
    perso.objets_equipes_bouclier_base = 4578;
    perso.grimoire5_1 = '2356,';
    equip(perso, 0, 'bouclier', 12);
    expect(perso.grimoire5_1).toBe('');
  });
});

// The size letter is dropped when the second and third arguments agree, here at 5, and stays when
// they differ, as with 6 or 4. An enhancement puts the name in italics, and the comma at the end
// lets more text follow.
it.each([
  ['Dagger M', 5, 0, 'dagger, '],
  ['Dagger M', 6, 0, 'dagger M, '],
  ['Shield, light steel, M', 5, 0, 'shield, light steel, '],
  ['Dagger S of Venom', 4, 1, '<i>dagger S of venom</i>, '],
])('%s in an attack line', (name, size, enhancement, line) => {
  expect(genObjNomHtml(name, size, 5, 0, false, enhancement, 'english')).toBe(line);
});
