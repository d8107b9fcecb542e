/*
 * Turns lists of ids and stores into names and into option lists. An option list is one text of
 * entries with a label and a value; shown parses it into label=value pairs where the exact
 * notation does not matter. The tests add powers of their own to the shared Pouvoirs store, and
 * those stay there for the tests that follow.
 */
import { describe, expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { Pouvoir } from '../../../src/model/pouvoir';
import { parseOptions } from '../../../src/platform/ui/options';
import { idToName, idToNamePlus, orgStrOnAdd } from '../../../src/rules/texts/names';
import { createOptionsA, genOptComp, sortOptions, storeToOptions } from '../../../src/rules/texts/options';
import {
  genOptTxtAda,
  genOptTxtEnnJure,
  genOptTxtEnvPred,
  genOptTxtMaiTer,
} from '../../../src/rules/texts/ranger-options';
import { Pouvoirs } from '../../../src/store/powers';
import { Races } from '../../../src/store/races';
import { Competences } from '../../../src/store/skills';

const shown = (options: string) => parseOptions(options).map(({ text, value }) => `${text}=${value}`);

describe('names of an id list', () => {
  it('leave out what is no id or not known', () => {
    // The names keep the order of the list, 6 before 3; an empty list gives a dash and not an
    // empty text.
    expect(idToName('6,abc,9999,3,', Races, 'english')).toBe('Human, Elf');
    expect(idToName('', Races, 'english')).toBe('-');
  });

  it('stand in the order of the alphabet where asked, twice when listed twice', () => {
    expect(orgStrOnAdd(Races, '6,3,6,', 'francais')).toBe('Elfe, Humain, Humain');
  });

  it('tell the details of powers and how often they add up', () => {
    const power = (id: number, name: string) =>
      new Pouvoir({ id, numId: id, nom_EN: name, nomV_EN: name, se_cumule: true });
    Pouvoirs.add(power(9001, 'Toughness'), power(5491, 'Trick'));
    const hero = new Perso({ pouvoirs_du_perso: '9001,5491,9001,5491,' });
    const details = (id: number) => (id === 5491 ? ' (trip)' : '');
    // The count comes from the hero, who has each power twice, since the list passed here names
    // each once. Trick shows its detail and no count.
    expect(idToNamePlus(hero, '9001,5491,', 'english', details)).toBe('Toughness (x2), Trick (trip)');
  });
});

describe('option lists', () => {
  it('stand in order with "Normal " first, whatever the labels hold', () => {
    const items = [
      ['apple', 1],
      ['Zebra', 2],
      ['Normal ', 0],
      ['a, {b}, c', 3],
    ];
    const text = items.map(([label, value]) => `{text: "${label}", value: ${value}},`).join('');
    // Capitals come before small letters, so Zebra precedes apple, and the comma in "a, {b}, c"
    // sorts before the p of apple. Commas and braces inside a label must not split the entry.
    expect(sortOptions(text)).toBe(
      '[{text: "Normal ", value: 0},{text: "Zebra", value: 2},{text: "a, {b}, c", value: 3},{text: "apple", value: 1}]',
    );
    // The comma after the last entry may be missing, and an empty text still gives a pair of
    // brackets.
    expect([sortOptions(text.slice(0, -1)), sortOptions('')]).toEqual([sortOptions(text), '[]']);
  });

  it('are made from stores', () => {
    const dwarf = { records: [{ id: 7 }], version: 0 };
    // The first store supplies the ids and Races the names; the last argument adds the entry with
    // value 0.
    expect(shown(storeToOptions(dwarf, Races, 'nomCS_FR', undefined, true))).toEqual(['Normal =0', 'Nain=7']);
    expect(storeToOptions({ records: [], version: 0 }, Races, 'nomCS_FR')).toBe('');
  });

  it('are made from skills, families left out', () => {
    // 3-5 is a range and stands for 3, 4 and 5.
    expect(shown(genOptComp('3-5,93,', 'english', Competences))).toEqual(['Bluff=3', 'Climb=4', 'Diplomacy=5']);
    expect(shown(genOptComp('33,', 'english', Competences, true))).toEqual(['Alchemy=33']);
  });

  it('are made from the alphabet', () => {
    expect(shown(createOptionsA(false, 'english'))).toHaveLength(26);
    expect(shown(createOptionsA(true, 'english')).slice(0, 2)).toEqual(['Any=any', 'A=A']);
  });
});

describe('what a ranger chooses from', () => {
  const terrain = (id: number, name: string) => new Pouvoir({ id, numId: id, nom_EN: name, nom_FR: name });
  // The ids follow the order of the lands: 3941 to 3943 are cold, desert and forest, 5841 and 5842
  // the mastery of desert and forest.
  Pouvoirs.add(
    ...['cold', 'desert', 'forest'].map((land, i) => terrain(3941 + i, `Favored Terrain (${land})`)),
    ...['desert', 'forest'].map((land, i) => terrain(5841 + i, `Terrain Mastery (${land})`)),
  );
  const ranger = new Perso({
    option_baz: '__adaptation:3771_2,/3774_1,__envPred:0_1_2__',
    pouvoirs_du_perso_base: '3942,3943,5842,',
  });

  it('favoured enemies with their bonus, a new one at its first step', () => {
    // 3772 is not in the list yet and joins at +2; 3801 gets no entry of its own.
    expect(shown(genOptTxtEnnJure(3772, '3801,3771,', 'english'))).toEqual(['Aberration +4=3771', 'Animal +2=3772']);
    expect(genOptTxtEnnJure(0, '', 'english')).toBe('');
  });

  it('adaptations that are not taken', () => {
    // Option 2 is missing because it was taken for 3771. Option 1 was taken for 3774 and stays on
    // offer here.
    expect(shown(genOptTxtAda(ranger, 3771, 'english'))).toEqual([
      ...['Amphibious=1', 'Iron Will=3', 'Natural armor +2=4'],
    ]);
    expect(shown(genOptTxtAda(ranger, 3771, 'english', '1,6#21,'))).toEqual(['Iron Will=3', 'Natural armor +2=4']);
    expect(genOptTxtAda(ranger, 3781, 'english')).toBe('');
  });

  it('favoured terrains and those to master', () => {
    expect(shown(genOptTxtEnvPred(3942, ranger, 'english'))).toEqual(['desert +4=3942', 'forest +4=3943']);
    // Desert alone is left: cold is not among the favoured terrains, and forest is mastered
    // already through 5842.
    expect(shown(genOptTxtMaiTer(0, ranger, 'english'))).toEqual(['desert=5841']);
    expect(shown(genOptTxtMaiTer(3942, new Perso(), 'english'))).toEqual(['desert=5841']);
    // The options are kept but the powers are gone, and without the powers there is nothing to
    // offer.
    const removed = new Perso({ option_baz: ranger.option_baz });
    expect(genOptTxtEnvPred(0, removed, 'english')).toBe('');
  });
});
