/*
 * Checks which spell list a class casts from, which spells of a list belong to a level, and which
 * class slot takes spells borrowed from elsewhere. The last of these looks at plain `Perso`
 * records without computing a character.
 */
import { expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { Pouvoir } from '../../../src/model/pouvoir';
import { getSortsClaNumLibre } from '../../../src/rules/levels/level-in';
import { getDimLS, grimoireTousSorts } from '../../../src/rules/spells/class-spells';
import { Sorts } from '../../../src/store/power-lists';
import { isPouIn } from '../../../src/text/id-lists';

it('oracles and wizards cast from the list of another class', () => {
  expect(['Oracle', 'Magicien', 'Ensorceleur', 'Druide'].map(getDimLS)).toEqual(['Pre', 'Ens', 'Ens', 'Dru']);
});

it('a spell list holds the spells of one level', () => {
  // Spell 9301 has level 0 and 9303 no level at all. A test for truthiness would confuse them and
  // drop the cantrip.
  const spell = (id: number, level?: number) =>
    new Pouvoir({ id, numId: id, nom_EN: 'Spell', nom_FR: 'Sort', type: 'sort', Ens: level });
  Sorts.add(spell(9301, 0), spell(9302, 1), spell(9303));
  const cantrips = grimoireTousSorts(4, 0);
  expect([9301, 9302, 9303].filter((id) => isPouIn(cantrips, id))).toEqual([9301]);
});

it('borrowed spells go to the last class slot without a list, unless a paladin has its own', () => {
  const slots = { classe1: 4, classe2: 1, classe3: 3, classe4: 4, classe5: 3 };
  // Slot 2 is the only one without a spell list. Once class 4 stands there as well, none is left
  // and the answer is 0, which means no slot.
  expect(getSortsClaNumLibre(new Perso(slots))).toBe(2);
  expect(getSortsClaNumLibre(new Perso({ ...slots, classe2: 4 }))).toBe(0);
  expect(getSortsClaNumLibre(new Perso({ classe1: 8 }))).toBe(0);
});
