/*
 * Checks that magic items change a character's sheet while worn or carried, and that the change
 * goes away with them. Items are found by English name, put in a slot or a bag, and the sheet is
 * recalculated before anything is read. sheet() boils the result down to one line of text, so a
 * case can compare ability, armour class, saves, manoeuvres and speed at once.
 */
import { beforeEach, expect, it } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { type EquipmentSlot, emptySlotItem } from '../../../src/model/tables/equipment-slots';
import { equip } from '../../../src/rules/items/equip';
import { addThings, throwThings } from '../../../src/rules/items/handling';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { Objets } from '../../../src/store/items';
import { character } from '../character';

/** Magic items change the sheet of whoever puts them on, as the rulebook says. */
let hero: Perso;
beforeEach(() => {
  hero = character('human fighter 5, Str 14, Dex 12, Con 12, Wis 10');
});

function itemCalled(name: string): number {
  const item = Objets.find('nom_EN', name);
  // A misspelt name stops the test here, instead of passing an undefined id on to equip.
  if (!item) throw new Error(`no item is called ${name}`);
  return item.id;
}

type Outfit = Partial<Record<EquipmentSlot, string>>;

function putOn(outfit: Outfit): void {
  // The whole outfit is put on before one recalculation, so items that do not add up are weighed
  // against each other.
  for (const [slot, name] of Object.entries(outfit)) equip(hero, 0, slot as EquipmentSlot, itemCalled(name));
  recalculate(hero);
}

function takeOff(outfit: Outfit): void {
  // Only the slots of the outfit matter here; the names are ignored.
  for (const slot of Object.keys(outfit)) equip(hero, 0, slot as EquipmentSlot, emptySlotItem);
  recalculate(hero);
}

function sheet(): string {
  // Takes for example "15, touch 12" from the start of the AC line. If the line looks different,
  // the text says "AC undefined" and the comparison fails visibly.
  const [, armourClass] = /^<b>AC<\/b> (\d+, touch \d+)/.exec(hero.CA) ?? [];
  const saves = [hero.JS_Vig, hero.JS_Ref, hero.JS_Vol].join('/');
  return `Str ${hero.force_temp}, AC ${armourClass}, saves ${saves}, CMB ${hero.BMO}, CMD ${hero.DMD}, ${hero.VD} ft.`;
}

const naked = 'Str 14, AC 11, touch 11, saves 5/2/1, CMB 7, CMD 18, 30 ft.';

// In the first case Strength 14 becomes 18, two more on its modifier, so CMB goes from 7 to 9. CMD
// gains those two and one from the ring, 18 + 3 = 21. AC is 11 + 3 + 1 = 15, of which the bracers
// do not count for touch. Rings of +3 and +1 give 14, not 15.
it.each<[string, Outfit, string]>([
  [
    'a belt, a cloak, a ring and bracers',
    {
      taille: 'Belt of Giant Strength +4',
      epaules: 'Cloak of Resistance +2',
      doigt1: 'Ring of Protection +1',
      poignets: 'Bracers of Armor +3',
    },
    'Str 18, AC 15, touch 12, saves 7/4/3, CMB 9, CMD 21, 30 ft.',
  ],
  [
    'two rings of protection: the better one counts',
    { doigt1: 'Ring of Protection +3', doigt2: 'Ring of Protection +1' },
    'Str 14, AC 14, touch 14, saves 5/2/1, CMB 7, CMD 21, 30 ft.',
  ],
  [
    'bracers under a mithral shirt: the better one counts',
    { poignets: 'Bracers of Armor +2', armure: 'Mithral Shirt' },
    'Str 14, AC 15, touch 11, saves 5/2/1, CMB 7, CMD 18, 30 ft.',
  ],
  [
    'an amulet and boots',
    { cou: 'Amulet of Natural Armor +2', pieds: 'Boots of Striding and Springing' },
    'Str 14, AC 13, touch 11, saves 5/2/1, CMB 7, CMD 18, 40 ft.',
  ],
])('%s', (_, outfit, worn) => {
  expect(sheet()).toBe(naked);
  putOn(outfit);
  expect(sheet()).toBe(worn);
  takeOff(outfit);
  // Coming back to the starting line shows that no bonus was written into the base values for
  // good.
  expect(sheet()).toBe(naked);
});

it.each([
  ['elven chain counts as light armour', 'Elven Chain', 5],
  ['and so does celestial armour', 'Celestial Armor', 5],
  ['other mithral asks for the training of what it is made as', 'Mithral Full Plate of Speed', 2],
])('the initiative of a rogue: %s', (_, armure, init) => {
  hero = character('human rogue 9, Dex 20');
  putOn({ armure });
  // Dexterity 20 gives an initiative of 5, so 5 means that the armour costs nothing and 2 that it
  // costs three.
  expect(hero.init).toBe(init);
});

it('a lucky stone in the backpack', () => {
  const item = itemCalled('Stone of Good Luck (Luckstone)');
  // The stone works from the backpack, without a slot: each save rises by one, from 5/2/1 to
  // 6/3/2.
  addThings(hero, 'sac_a_dos', item, 1);
  recalculate(hero);
  expect(sheet()).toContain('saves 6/3/2');
  throwThings(hero, { place: 'sac_a_dos', item, count: 1, unit: 1 });
  recalculate(hero);
  expect(sheet()).toBe(naked);
});

it('a compass, which only adds a text', () => {
  const item = itemCalled('Compass');
  addThings(hero, 'dos', item, 1);
  recalculate(hero);
  // The compass leaves a text among the skills, so the test looks for the words and not for a
  // number.
  expect(hero.txtComp).toContain('to avoid getting lost');
  throwThings(hero, { place: 'dos', item, count: 1, unit: 1 });
  recalculate(hero);
  expect(hero.txtComp).not.toContain('to avoid getting lost');
});
