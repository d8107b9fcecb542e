/*
 * Holds the hand-written names for record ids against the catalogues, so that a name cannot point
 * to a record of another kind. The same three checks run for each pair of id table and catalogue:
 * the name fits the English name, no id has two names, and the names are sorted. The first and
 * second collect all offenders in a list and expect it to be empty, so a failure shows every one
 * of them.
 */
import { describe, expect, it } from 'vitest';
import { archetypeIds } from '../../src/model/ids/archetypes';
import { armourIds } from '../../src/model/ids/armours';
import { classIds } from '../../src/model/ids/classes';
import { creatureIds } from '../../src/model/ids/creatures';
import { domainIds } from '../../src/model/ids/domains';
import { evolutionIds } from '../../src/model/ids/evolutions';
import { itemIds } from '../../src/model/ids/items';
import { languageIds } from '../../src/model/ids/languages';
import { powerIds } from '../../src/model/ids/powers';
import { propertyIds } from '../../src/model/ids/properties';
import { raceIds } from '../../src/model/ids/races';
import { weaponIds } from '../../src/model/ids/weapons';
import { Archetypes } from '../../src/store/archetypes';
import { Armures, Proprietes } from '../../src/store/armours';
import { Classes } from '../../src/store/classes';
import { Monstres_tot } from '../../src/store/creatures';
import { Domaines } from '../../src/store/domains';
import { Evolutions } from '../../src/store/eidolons';
import { Objets } from '../../src/store/items';
import { Langues } from '../../src/store/origins';
import { Pouvoirs } from '../../src/store/powers';
import { Races } from '../../src/store/races';
import { Armes } from '../../src/store/weapons';

/** Names that are shorter than their record's, or say the same in other words. */
const otherwiseNamed: Readonly<Record<string, string>> = {
  duelingSword: 'Sword, Aldori Dueling',
  duelingSwordProficiency: 'Exotic Weapon Proficiency [Aldori Dueling Sword]',
  firstDraconicBloodline: 'Draconic - Black',
  firstWeaponTraining: 'Weapon Training I [Crossbows]',
  halflingWizardBonus: 'Favored Class Bonus [Halfling Wizard]',
  legs: 'Limbs [Legs]',
  slingStaff: 'Sling Staff, Halfling',
};

/** The words of a name, without what stands in brackets and without apostrophes, digits and plurals. */
function wordsOf(name: string): string[] {
  // Brackets go first, with all that follows them. "Weapon Training I [Crossbows]" leaves weapon,
  // training and i, while "slingStaff" is split at its capital into sling and staff.
  const bare = name.replace(/[[(].*|'|&\w+;/g, '').replace(/([a-z])([A-Z])/g, '$1 $2');
  // Just one final s is cut, and from both names alike, so "class" turns into "clas" on either
  // side and still matches. A lone "s" becomes empty and is dropped.
  return (bare.toLowerCase().match(/[a-z]+/g) ?? []).map((word) => word.replace(/s$/, '')).filter(Boolean);
}

describe.each([
  ['archetypes', archetypeIds, Archetypes],
  ['armours', armourIds, Armures],
  ['classes', classIds, Classes],
  ['creatures', creatureIds, Monstres_tot],
  ['domains', domainIds, Domaines],
  ['evolutions', evolutionIds, Evolutions],
  ['items', itemIds, Objets],
  ['languages', languageIds, Langues],
  ['powers', powerIds, Pouvoirs],
  ['properties', propertyIds, Proprietes],
  ['races', raceIds, Races],
  ['weapons', weaponIds, Armes],
])('the names of %s', (_, ids, catalogue) => {
  it('have the words of the English name of their record', () => {
    const misnamed = Object.entries(ids).flatMap(([name, id]) => {
      // Rules may name a record that no catalogue holds yet.
      const english = catalogue.getById(id)?.nom_EN;
      // An exception holds only for the exact English name. Once the record is renamed, its entry
      // no longer applies and the words are compared again.
      if (english === undefined || otherwiseNamed[name] === english) return [];
      // Each word of the record has to be in the name, but the name may have more. "duelingSword"
      // lacks "aldori" and so needs its entry among the exceptions.
      return wordsOf(english).every((word) => wordsOf(name).includes(word)) ? [] : [`${name}: ${id} is ${english}`];
    });
    expect(misnamed).toEqual([]);
  });

  it('are one for each id', () => {
    const numbers = Object.values(ids);
    // Keeps each id that already stood at an earlier place: of 4, 7, 4 the last 4 is reported.
    expect(numbers.filter((id, place) => numbers.indexOf(id) !== place)).toEqual([]);
  });

  it('stand in alphabetical order', () => {
    const names = Object.keys(ids).map((name) => name.toLowerCase());
    // toSorted() returns a copy. Sorting in place would compare the list with itself and pass in
    // any order.
    expect(names).toEqual(names.toSorted());
  });
});
