/*
 * Checks which powers items confer, as strings of power numbers that each end in a comma. Equipped
 * items are read from a list of slots in a fixed order, special abilities from the keys of their
 * text, and carried items from possession strings. Two items are added to the store first, since
 * the table of equipped items calls the code while the tests are still being collected. The rest
 * looks up items by their power, adds up charges and tells plain ammunition apart.
 */
import { describe, expect, it } from 'vitest';
import { Objet } from '../../../src/model/objet';
import { type EquipmentSlot, powerGivingSlots } from '../../../src/model/tables/equipment-slots';
import { findObjPou, getNbItCh, isNormalMuni } from '../../../src/rules/items/found-items';
import { genLiObjPos, getPouLieArmes, getPouLieArmuBouc, objToPouLi } from '../../../src/rules/items/item-powers';
import { Objets } from '../../../src/store/items';
import { creature, type Who } from '../creature';

const crown = 2_000_010;
const plainArmour = 1625;
const ghostlyShield = 2_000_011;
Objets.add(
  new Objet({ id: crown, nom_EN: 'Crown', nom_FR: 'Couronne', pou_lie: true, id_pou_lie: 1900 }),
  new Objet({
    id: ghostlyShield,
    nom_EN: 'S',
    nom_FR: 'S',
    bouclier: 23,
    pou_armure_txt: '__pou_armure_spectrale:true__',
  }),
);

/**
 * The rules expect a full list in the order of powerGivingSlots, so a slot that the case does not
 * name is filled with 12, the empty one.
 */
function powersOf(worn: Partial<Record<EquipmentSlot, number>>, who: Who = {}): string {
  return objToPouLi(
    creature(who),
    powerGivingSlots.map((slot) => worn[slot] ?? 12),
  );
}

/** The way a power is switched on, as the character and the rules see it. */
const on = (entered: Record<number, string>): Who => ({
  entered,
  record: { pouvoirs_actives_liId: Object.keys(entered).join(',').concat(',') },
});

describe('powers of equipped items', () => {
  // The crown gives 1900 once per slot. In the third case the shield's ability, 1555, comes before
  // the crown held as a weapon, since weapons are last. The entry 2/41/32#2 yields 1555 and 1522
  // under power 5508 but only 1522 under 7745, which cannot confer the other. Without armour there
  // is nothing to confer them on.
  it.each<[string, string, string]>([
    ['nothing worn', powersOf({}), ''],
    ['one item in two slots', powersOf({ tete: crown, taille: crown }), '1900,1900,'],
    ['own powers before abilities, weapons last', powersOf({ arme1: crown, bouclier: ghostlyShield }), '1555,1900,'],
    ['conferred abilities need an armour', powersOf({}, on({ 5508: '2/41/32#2' })), ''],
    ['conferred abilities', powersOf({ armure: plainArmour }, on({ 5508: '2/41/32#2' })), '1555,1522,'],
    ['only those that the power can confer', powersOf({ armure: plainArmour }, on({ 7745: '2/41/32#2' })), '1522,'],
    ['conferred resistances', powersOf({ armure: plainArmour }, on({ 5508: '1/37#5/35#3' })), '1539,1551,'],
  ])('%s', (_, powers, expected) => expect(powers).toBe(expected));
});

describe('powers of special abilities', () => {
  const wearer = creature({});
  // An ability may be a plain switch or carry a grade, as with the 2 of the cold resistance. An
  // unknown key is passed over without an error.
  it.each([
    ['__pou_armure_defense_lourde:true__', '1523,'],
    ['__pou_armure_defense_legere:true__pou_armure_ombre_superieure:true__', '1521,1532,'],
    ['__pou_armure_resistance_au_froid:2__', '1539,'],
    ['__pou_armure_resistance_a_la_magie:4__', '1553,'],
    ['__pou_armure_unheard_of:true__', ''],
  ])('%s', (abilities, powers) => expect(getPouLieArmuBouc(wearer, abilities, 'armure')).toBe(powers));

  it('makes every armour ghostly, and a shield from the ninth level of paladin', () => {
    // The level is the only thing that varies: armour has the power from level 1, while a shield
    // still lacks it at 8 and has it at 9.
    const paladin = (level: number) => creature({ ...on({ 7751: '' }), levels: { 8: level } });
    expect(getPouLieArmuBouc(paladin(1), '', 'armure')).toBe('1555,');
    expect([8, 9].map((level) => getPouLieArmuBouc(paladin(level), '', 'bouclier'))).toEqual(['', '1555,']);
  });

  it('has none for the weapon abilities of the rulebook', () => {
    expect(getPouLieArmes('__pou_arme_tueuse_tete1:12__pou_arme_feu:1__')).toBe('');
  });
});

describe('carried items', () => {
  it('give their power once for each', () => {
    // Two of item 9 give 1577 twice. The sword gives nothing, and a number that no item has is
    // skipped.
    expect(genLiObjPos('9_2_-1/_-1/,58_1_-1/_-1/,2999999_1_-1/_-1/,')).toBe('1577,1577,');
  });

  it('count with their charges', () => {
    const c = creature({ record: { sac_a_dos: '3970_2_10/8/_5/5/,', ceinture: '3970_1_20/_5/,' } });
    // The result is the count, then the charges, over all places: 2 + 1 items and 10 + 8 + 20 = 38
    // charges.
    expect(getNbItCh(c, 3970)).toBe('3_38');
  });

  it('are found by the power that they give', () => {
    // Item 9 gives its power when carried and the crown when worn, and both are found. Power 0
    // finds no item and gives 0.
    expect([1577, 1900, 0].map(findObjPou)).toEqual([9, crown, 0]);
  });
});

// With 0 for no ammunition named, a bow passes as using plain arrows, but a sling does not.
it.each([
  ['a bow without ammunition named', 67, 0, true],
  ['a bow with plain arrows', 67, 1966, true],
  ['a bow with a magic arrow', 67, 2619, false],
  ['a sling', 24, 0, false],
])('plain ammunition: %s', (_, weapon, ammunition, expected) =>
  expect(isNormalMuni(weapon, ammunition)).toBe(expected),
);
