/*
 * Checks how comma-ended lists of power ids are filtered, ordered and reduced for display, and how
 * entries of switched-on powers are read. The made-up powers are added to the shared store before
 * the tests run, since the functions receive ids and look up kinds and flags there.
 */
import { describe, expect, it } from 'vitest';
import { Pouvoir } from '../../../src/model/pouvoir';
import {
  effaceMetaPowa,
  effTypLi,
  effTypMV,
  isMetaPouLat,
  orgTxt,
  orgTxtBis,
  pouAChoix,
} from '../../../src/rules/powers/power-lists';
import { getNbRoundsRestants } from '../../../src/rules/powers/switched-on';
import { Pouvoirs } from '../../../src/store/powers';
import { creature } from '../creature';

const power = (id: number, name: string, more: Partial<Pouvoir>) =>
  new Pouvoir({ id, numId: id, nom_EN: name, nom_FR: name, nomV_EN: name, nomV_FR: name, ...more });

Pouvoirs.add(
  power(9001, 'Shove', { type: 'don' }),
  power(9002, 'Better Shove', { type: 'don', evolution_de: '9001,' }),
  power(9003, 'Grace', { type: 'grace', pouvoir_de_classe_achoix: true }),
  power(9004, 'Wolf Shape', { type: 'sort', reg_meta: true }),
  power(9005, 'Gaze', { type: 'pouvoir de monstre', attaque_spe: true }),
  power(9006, 'Amphibious', { type: 'pouvoir de monstre', particularite: true, part_am_att: true }),
  power(9007, 'Keen Nose', { type: 'pouvoir de monstre', particularite: true }),
);
for (const id of [1389, 1390, 1391]) Object.assign(Pouvoirs.getById(id) as Pouvoir, { attaque_spe: true });
/**
 * Leaves out 9001, which 9002 replaces as its evolution, so that a test can add it separately.
 */
const all = '9007,9006,9005,9004,9003,9002,';

describe('lists of powers', () => {
  it('lose a kind of power and what is not known', () => {
    expect(effTypLi(`${all}99999,`, 'pouvoir de classe')).toBe('9007,9006,9005,9004,9002,');
    expect(effTypLi(all, 'part')).toBe('9005,9004,9003,9002,');
    expect(effTypMV(all)).toBe('9006,9004,');
  });

  it('show a replaced feat that the player took', () => {
    expect(orgTxt(all, 'don', 'english')).toBe('9002,');
    expect(orgTxt(all, 'don', 'english', '9001,')).toBe('9002,9001,');
    // The order is by name and not by id: Amphibious, Gaze, Keen Nose.
    expect(orgTxt(all, 'pouvoir de monstre', 'english')).toBe('9006,9005,9007,');
  });

  it('show the best of the vital strikes', () => {
    expect(orgTxtBis('1389,1391,1390,', 'attaque_spe', true, 'english')).toBe('1391,');
    // From the extra list 9005 is added, 9003 lacks the attaque_spe flag, and 1390 is not shown
    // twice.
    expect(orgTxtBis('1389,1390,', 'attaque_spe', true, 'english', '9005,9003,1390,')).toBe('1390,9005,');
  });

  it('open choices', () => {
    expect([pouAChoix('9001,9003,'), pouAChoix('9001,')]).toEqual([true, false]);
  });
});

describe('powers switched on', () => {
  it('hold one change of shape at a time', () => {
    const on = '9005_-1_-1_-1,9004_3_-1_5,';
    expect(isMetaPouLat(on)).toBe(true);
    expect(effaceMetaPowa(on)).toBe('9005_-1_-1_-1,');
  });

  it('tell the rounds left', () => {
    const hero = creature({ record: {} });
    hero.record.pouvoirs_actives = '9005_-1_2_3,9004_3_-1_-1,';
    // The last part of an entry holds the rounds, with -1 shown as infinity. A power that is not
    // on gives the unit without a number.
    expect([9005, 9004, 9003].map((id) => getNbRoundsRestants(hero, id))).toEqual(['3 rd', '&infin;', ' rd']);
  });
});
