/*
 * Checks how class levels, archetypes and class features are looked up on characters and
 * creatures, and how the class slots that cast spells are found. A made-up class with two
 * archetypes is added to the shared stores, with small feature lists that can be followed by hand.
 * A character keeps classes and archetypes in numbered slots, a creature in packed text, and the
 * same functions read both. A lookup that finds nothing answers 0.
 */
import { describe, expect, it } from 'vitest';
import { Archetype } from '../../../src/model/archetype';
import { Classe } from '../../../src/model/classe';
import { Monstre } from '../../../src/model/monstre';
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import { Perso } from '../../../src/model/perso';
import {
  findAutreClaSortsComb,
  findNivArch,
  findNivCla,
  findNivClaAvecArch,
  findNLSCla,
  getClaMonstre,
  getNumCla,
  getNumClaLS,
  isOneClassPJ,
  listPouClasses,
} from '../../../src/rules/levels/class-levels';
import { Archetypes } from '../../../src/store/archetypes';
import { Classes } from '../../../src/store/classes';

const scout = { id: 901, nom_EN: 'Scout', nom_FR: 'Scout' };
Classes.add(new Classe({ ...scout, pou_niv1: '11,12,', pou_niv2: '13,' }));
// The first archetype trades 12 for 21 at level 1 and gives up 13 at level 2. The second gives up
// 11 at level 2 and grants 13 there.
Archetypes.add(
  new Archetype({ ...scout, id: 902, classe: 901, pou_remp_niv1: '12,', pou_niv1: '21,', pou_remp_niv2: '13,' }),
  new Archetype({ ...scout, id: 903, classe: 901, pou_remp_niv2: '11,', pou_niv2: '13,' }),
);

/**
 * The archetype in arch3 belongs to the class in slot 2, while arch1 and arch2 belong to slot 1,
 * so it counts 2 levels here.
 */
const hero = new Perso({ classe1: 4, classe1_niv: 3, classe2: 901, classe2_niv: 2, arch3: 902, classe2_nls_nb: 1 });
/**
 * Five levels of class 43, and spells cast as class 4 at level 7 without any level in that class.
 */
const creature = new Monstre({
  niveaux_de_classe: '43_5/0_0/0_0/0_0/0_0',
  niv_eq_sorts_cla1: '4_7',
  classe6_nls_nb: 7,
});

describe('class levels', () => {
  it('of a character', () => {
    expect([4, 901, 5, 0].map((id) => findNivCla(hero, id))).toEqual([3, 2, 0, 0]);
    expect([getNumCla(hero, 901), getNumCla(hero, 5), findNLSCla(hero, 901)]).toEqual([2, 0, 1]);
  });

  it('of a creature, which casts spells as a member of a class without having levels in it', () => {
    expect([findNivCla(creature, 43), findNivCla(creature, 4), findNLSCla(creature, 4)]).toEqual([5, 0, 7]);
    expect([getClaMonstre(creature, 1), findNivArch(creature, 902)]).toEqual([43, 0]);
    expect(isOneClassPJ(creature)).toBe(false);
    expect(isOneClassPJ(hero)).toBe(true);
  });

  it('count for an archetype in the slot that has it', () => {
    expect([findNivArch(hero, 902), findNivArch(hero, 903), findNivArch(hero, 99999)]).toEqual([2, 0, 0]);
  });

  it('count for a class feature unless an archetype takes it away for good', () => {
    expect([11, 12, 13].map((power) => findNivClaAvecArch(hero, 901, power))).toEqual([2, 0, 0]);
    const both = new Perso({ classe1: 901, classe1_niv: 2, arch1: 902, arch2: 903 });
    // 13 is taken away by one archetype and granted again by the other, so it counts for both
    // levels; 11 and 12 are gone for good.
    expect([11, 12, 13].map((power) => findNivClaAvecArch(both, 901, power))).toEqual([0, 0, 2]);
  });
});

describe('class features', () => {
  const level = new NouveauPerso({ arch1: 902 });

  it('of the levels reached, with the class being taken one higher', () => {
    const scoutOnly = new Perso({ classe1: 901, classe1_niv: 1, arch1: 902 });
    expect(listPouClasses(scoutOnly, undefined, 0)).toBe('11,21,');
    // The level being taken makes it 2, but the one feature of level 2 is 13, which the archetype
    // gives up, so the list stays the same. Without the archetype, the next line shows 12 and 13
    // in it.
    expect(listPouClasses(scoutOnly, undefined, 901)).toBe('11,21,');
    expect(listPouClasses(new Perso({ classe1: 901 }), undefined, 901)).toBe('11,12,13,');
  });

  it('of a new class, with the archetypes chosen', () => {
    // With no character yet, the archetypes are read from the record of the new level. With
    // neither, the list is empty.
    expect(listPouClasses(undefined, level, 901)).toBe('11,21,');
    expect(listPouClasses(undefined, undefined, 901)).toBe('');
  });
});

describe('class slots for spells', () => {
  it('finds the n-th class that prepares spells from a list', () => {
    const druid = new Perso({ classe1: 4, classe2: 3, classe3: 1, classe4: 8 });
    // Slots 2 and 4 hold the classes that count. Asking for a third, which this character does not
    // have, gives 5, the slot after the last one used, and not 0.
    expect([0, 1, 2, 3].map((n) => getNumClaLS(druid, n))).toEqual([0, 2, 4, 5]);
  });

  it('finds the other class that a mystic theurge advances', () => {
    // Slot 3 advances class 9 in slot 1 and class 6 in slot 2, so each of these two slots finds
    // the other. A character without such a class gets 0.
    const theurge = new Perso({ classe1: 9, classe2: 6, classe3: 39, PrC_sort_31: 9, PrC_sort_32: 6 });
    expect([findAutreClaSortsComb(theurge, 1), findAutreClaSortsComb(theurge, 2)]).toEqual([2, 1]);
    expect(findAutreClaSortsComb(hero, 1)).toBe(0);
  });
});
