/*
 * Checks how belongings are kept as text in the fields of a character, and what is read from that
 * text. A list is a run of entries, each closed by a comma, and an entry reads
 * id_count_charges/_hit points/, with one slash-ended value per unit in the last two parts. The
 * tests go from single entries to adding, removing and finding units in a place, then to weight,
 * worth and display. A fresh character and allies record before each test keep the lists apart,
 * while the two items added at the top stay in the shared store.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { AlliesPer } from '../../../src/model/allies-per';
import { Objet } from '../../../src/model/objet';
import { Perso } from '../../../src/model/perso';
import { listPlaces } from '../../../src/rules/items/place-list';
import {
  calcNbTotObj,
  changeChPrObj,
  convEntNum,
  findCodeObj,
  findEntObj,
  getRecFromEnt,
} from '../../../src/rules/items/places';
import { addObjEnt, jeterObjEnt, transPosBase } from '../../../src/rules/items/units';
import { calcPoidsTotEnt, calcValEnt, genLiObjEnt } from '../../../src/rules/items/worth';
import { Objets } from '../../../src/store/items';
import { AlliesPers } from '../../../src/store/persisted';
import { Entrepots } from '../../../src/store/pick-lists';
import { changeVarObj, getVarObj, readEntry } from '../../../src/text/item-entries';
import { character } from '../character';
import { creatureOf } from '../creatures/stat-block';
import { textOf } from '../sheet/text';

/** Something with 50 charges and 5 hit points, a wand worth 750, and a place for them. */
const charged = 2_000_001;
const wand = 2_000_002;
Objets.add(
  new Objet({ id: charged, nom_EN: 'Charged', nom_FR: 'Charged', charges_max: 50, pr_base: 5 }),
  new Objet({ id: wand, nom_EN: 'Wand', nom_FR: 'Wand', type1: 19, prix_base: 750, charges_max: 50 }),
);

let perso: Perso;
let allies: AlliesPer;
beforeEach(() => {
  perso = new Perso({ saveId: 77 });
  allies = new AlliesPer({ saveId: 77 });
  // The functions under test are handed only the character, so the allies record has to be in the
  // store for them to reach it.
  AlliesPers.replace([allies]);
});

describe('entries', () => {
  // Units count from 1, and -1 asks for the whole part. A stored value comes back as text, even
  // '-1', whereas a unit beyond the last gives the number -1; toBe tells the two apart.
  it.each([
    ['id', -1, '58'],
    ['nb', -1, '2'],
    ['ch', -1, '10/8/'],
    ['ch', 2, '8'],
    ['ch', 3, -1],
    ['pr', 1, '-1'],
  ] as const)('part %s, unit %i', (part, unit, value) => expect(getVarObj('58_2_10/8/_-1/', part, unit)).toBe(value));

  // Writing to unit 3 of an entry with two units leaves the text as it was instead of growing the
  // list, so count and values stay in step. Unit -1 replaces the whole part.
  it.each([
    ['nb', -1, 3, '58_3_10/8/_-1/'],
    ['ch', 2, 7, '58_2_10/7/_-1/'],
    ['ch', 3, 7, '58_2_10/8/_-1/'],
    ['pr', -1, '5/5/', '58_2_10/8/_5/5/'],
  ] as const)('change of part %s, unit %i', (part, unit, value, entry) =>
    expect(changeVarObj('58_2_10/8/_-1/', part, unit, value)).toBe(entry),
  );

  it('may be cut short in a code that came by mail', () => {
    expect(readEntry('58')).toMatchObject({ id: 58, charges: [], hitPoints: [] });
  });
});

describe('adding', () => {
  it('gives each unit the charges and hit points of a new one, or those given', () => {
    addObjEnt(perso, 'dos', charged, 2);
    // The second call joins the existing entry: the count becomes 3, and the given 20 charges go
    // at the end as the third unit.
    addObjEnt(perso, 'dos', charged, 1, 20);
    expect(perso.dos).toBe(`${charged}_3_50/50/20/_5/5/5/,`);
  });

  it('keeps an empty wand empty', () => {
    // Zero is a real number of charges here. Treating it like a missing argument would refill the
    // wand to 50.
    addObjEnt(perso, 'dos', charged, 1, 0);
    expect(perso.dos).toBe(`${charged}_1_0/_5/,`);
  });

  it('puts the list in the order of the names', () => {
    for (const item of [44, 21, 58, 21]) addObjEnt(perso, 'sac_a_dos', item, 1);
    // The pattern picks out id and count in front of the first "_-1". Item 21 was added twice, and
    // its units share one entry with a count of 2.
    expect(perso.sac_a_dos.match(/\b\d+_\d+(?=_-1)/g)).toEqual(['21_2', '58_1', '44_1']);
  });

  it('writes what an ally gets on the allies record', () => {
    addObjEnt(perso, 'allie3_possessions', 1, 4);
    expect(allies.allie3_possessions).toBe('1_4_-1/_-1/,');
    // The prefix chooses whose places are counted: the ally has the four, and the character's own
    // places, with an empty prefix, have none.
    expect([calcNbTotObj(perso, 'allie3_', 1), calcNbTotObj(perso, '', 1)]).toEqual([4, 0]);
  });
});

describe('removing', () => {
  const differing = `${charged}_3_10/8/10/_5/5/5/,`;
  const alike = `${charged}_3_10/10/10/_5/5/5/,`;
  // Columns are the list, how many to remove, which unit, and what is left. When units differ, one
  // can go by its number: taking unit 2 from 10/8/10 drops the 8 and leaves 10/10. Two out of
  // three would leave open which ones go, so nothing changes. Asking for the full count or more
  // empties the list, comma included.
  it.each([
    ['one that differs', differing, 1, 2, `${charged}_2_10/10/_5/5/,`],
    ['not two that differ', differing, 2, 1, differing],
    ['all that differ', differing, 3, 1, ''],
    ['two that are alike', alike, 2, 1, `${charged}_1_10/_5/,`],
    ['more than there are', alike, 5, 1, ''],
    ['none', alike, 0, 1, alike],
  ])('%s', (_, list, count, unit, left) => {
    perso.dos = list;
    jeterObjEnt(perso, 'dos', charged, count, unit);
    expect(perso.dos).toBe(left);
  });

  it('takes item 8 from no entry of item 58', () => {
    perso.dos = '58_1_-1/_-1/,';
    // Ids must match whole: "8_1" also occurs inside "58_1", so a plain text search would hit the
    // wrong entry.
    jeterObjEnt(perso, 'dos', 8, 1);
    expect(perso.dos).toBe('58_1_-1/_-1/,');
  });
});

describe('finding', () => {
  it('knows the place of the n-th unit', () => {
    perso.sac_a_dos = '9_2_-1/_-1/,';
    perso.ceinture = '58_1_-1/_-1/,9_3_-1/_-1/,';
    // Units are counted on from place to place: the backpack holds numbers 1 and 2, the belt 3 to
    // 5, and 6 is past the end and gives an empty text. The last argument asks for the number of
    // the place instead of its name.
    expect([2, 3, 5, 6].map((n) => findEntObj(perso, 9, n, 'english'))).toEqual(['Backpack', 'Belt ', 'Belt ', '']);
    expect([2, 3, 6].map((n) => findEntObj(perso, 9, n, 'english', true))).toEqual([0, 2, '']);
  });

  it('changes the charges of one unit in its place', () => {
    perso.bottes = `9_1_-1/_-1/,${charged}_2_10/8/_5/5/,`;
    changeChPrObj(perso, convEntNum(3), charged, 2, 'ch', 7);
    expect(findCodeObj(perso, 'bottes', charged)).toBe(`${charged}_2_10/7/_5/5/`);
  });

  it('tells who carries what lies in a place', () => {
    const druid = character('human druid 1', { allies: { compagnon_animal: 411 } });
    // toBe asks for the very same object, so a change made to the result reaches the real carrier.
    // A place of a creature the druid does not have gives undefined.
    expect(getRecFromEnt(druid, 'entrepot5')).toBe(druid);
    expect(getRecFromEnt(druid, 'compagnon_animal_possessions')).toBe(creatureOf('compagnon_animal'));
    expect(getRecFromEnt(druid, 'familier_possessions')).toBeUndefined();
  });
});

describe('worth', () => {
  it('weighs a store where it was put, carried or not', () => {
    perso.ceinture = '9_1_-1/_-1/,';
    perso.entrepot1 = '11_2_-1/_-1/,';
    perso.entrepot1_emp = 3;
    // The 60 contains the belt's own item and both units in entrepot1, which entrepot1_emp puts
    // there.
    expect([calcPoidsTotEnt(perso, 'ceinture'), calcPoidsTotEnt(perso, 'dos')]).toEqual([60, 0]);
  });

  // The ratio applies to goods but not to coins: three silver pieces stay 0.3 at half price, while
  // the longsword drops from 15 to 7.5. The wand is worth its share of charges, 750 × 20 / 50 =
  // 300.
  it.each([
    ['coins keep their worth', '3_3_-1/_-1/,', 0.5, 0.3],
    ['57 copper pieces', '2_57_-1/_-1/,', 1, 0.57],
    ['a longsword sells for half', '58_1_-1/_-1/,', 0.5, 7.5],
    ['a wand by its charges', `${wand}_1_20/_-1/,`, 1, 300],
  ])('%s', (_, list, ratio, value) => {
    perso.dos = list;
    expect(calcValEnt(perso, 'dos', ratio)).toBe(value);
  });

  it('lists things first, then coins', () => {
    // Coins and things alternate in the input on purpose, so that the result shows the coins being
    // moved to the end.
    const list = '11_2_-1/_-1/,1_15_-1/_-1/,9_1_-1/_-1/,3_3_-1/_-1/,';
    expect(textOf(genLiObjEnt(list, 'english'))).toBe('Firewood (1 d) (x2), Portable Ram, 15 gp, 3 sp');
  });
});

it('reads what the bestiary gives a creature', () => {
  // The short form puts the count first: "150_1" is 150 of item 1. It is turned round and filled
  // up with the charges and hit points of new units. A full entry, id first, passes unchanged.
  expect(transPosBase(`150_1,3970_1_10/_-1/,2_${charged},`)).toBe(
    `1_150_-1/_-1/,3970_1_10/_-1/,${charged}_2_50/50/_5/5/,`,
  );
});

it.each(['english', 'francais'] as const)('the place of a mount without a name is told from its bags: %s', (langue) => {
  listPlaces(character('human cavalier 5', { with: { langue }, allies: { destrier: 411 } }));
  const names = Entrepots.records.map(({ nom_EN, nom_FR }) => (langue === 'english' ? nom_EN : nom_FR));
  expect(names).toHaveLength(11);
  // A set drops duplicates, so equal sizes mean that no two places share a name.
  expect(new Set(names).size).toBe(11);
});
