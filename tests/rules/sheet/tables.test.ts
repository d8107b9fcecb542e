/*
 * Tables that are built on demand, the saves of items and the skills, are read back cell by cell,
 * and the paths of creature icons are checked beside them. The characters are fully computed,
 * since the tables combine their saves, ranks and abilities. The item under test is picked from
 * the store by its save and not by a fixed id.
 */
import { expect, it } from 'vitest';
import { getBase64Monster } from '../../../src/rules/creatures/creature-pictures';
import { htmlViewJSIt } from '../../../src/rules/sheet/item-saves';
import { htmlViewSkills } from '../../../src/rules/sheet/skills-table';
import { Objets } from '../../../src/store/items';
import { character } from '../character';

const GIANT_OWL = 460;
/**
 * A save above 2 beats the Fortitude of a first level barbarian, so the item's own value has to
 * show there.
 */
const potion = Objets.records.find((item) => item.JS > 2)?.id ?? 0;
const itsSave = Objets.getById(potion)?.JS ?? 0;
const entry = `${potion}_2_-1/_-1/,`;

/**
 * Returns the texts of each row in order. Empty cells vanish, because a text needs at least one
 * character, so positions count only the filled ones.
 */
const cellsOf = (html: string) =>
  Array.from(html.matchAll(/<tr>(.*?)<\/tr>/g), ([, row]) =>
    Array.from(row.matchAll(/>([^<]+)</g), ([, cell]) => cell),
  );

// Each save is the better of the item's and the owner's. Dexterity 30 gives the barbarian +10 on
// Reflex, which wins, while the item keeps its own Fortitude and Will. The owl wins with two of
// its saves.
it('an item saves as well as its owner, or better', () => {
  const perso = character('human barbarian 1, Dex 30', {
    with: { dos: entry },
    allies: { allie1: GIANT_OWL, allie1_possessions: entry },
  });
  const [titles, row] = cellsOf(htmlViewJSIt(perso, false, 'dos'));
  const own = `+${itsSave}`;
  expect(titles).toEqual(['Item', 'Raw', 'Ref', 'Fort', 'Will']);
  expect(row.slice(1)).toEqual([own, '+10', own, own]);
  expect(cellsOf(htmlViewJSIt(perso, false, 'allie1_possessions'))[1].slice(1)).toEqual([own, '+7', '+5', own]);
});

// With true the worn longsword is listed although the place asked for is 'dos'; with false only
// that place counts, and it's empty.
it('equipped items only, or none', () => {
  const perso = character('human barbarian 1', { worn: { arme1: 58 } });
  expect(cellsOf(htmlViewJSIt(perso, true, 'dos')).map(([name]) => name)).toEqual(['Item', 'Longsword']);
  expect(htmlViewJSIt(perso, false, 'dos')).toBe('No Item');
});

it('skills with the parts of their modifiers', () => {
  const perso = character('human barbarian 1, Str 18', { with: { escalade_DM: 1, artisanat_armes_DM: 0 } });
  const rows = cellsOf(htmlViewSkills(perso));
  expect(rows[0]).toEqual(['Skill', 'mod.', 'Rk.', 'abi.', 'mag.', 'cla.', 'pen.']);
  // The parts add up to the modifier: 1 rank + 4 for Strength 18 + 3 for a class skill = 8. A
  // craft with 0 ranks gets no row.
  expect(rows).toContainEqual(['Climb', '+8', '1', '4', '0', '3', '0']);
  expect(rows.map(([name]) => name)).not.toContain('Craft (Weapons)');
});

// The subtype is appended to the type where there is one, and the hyphen of 'mort-vivant' becomes
// an underscore in the path.
it.each([
  ['exterieur', '__diable:true__', 'resources/icons/type_exterieur_diable.png'],
  ['mort-vivant', '', 'resources/icons/type_mort_vivant.png'],
  ['humanoide', '__geant:true__', 'resources/icons/type_humanoide_geant.png'],
])('icon of %s %s', (type, sous_types, path) => expect(getBase64Monster(type, '', { sous_types }, true)).toBe(path));
