/*
 * Tests buying, selling, moving and throwing things away, and what follows for the one who held
 * them. Each call works on the hero's possession strings, then settles the load, the equipped
 * slots and the requests in recalc_perso. Things of one kind share an entry, but each unit may
 * have charges and hit points of its own, so a lot says which unit is meant, counting from 1. The
 * hero is shared by the tests, and heroWith replaces it.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { AlliesPer } from '../../../src/model/allies-per';
import { Objet } from '../../../src/model/objet';
import type { Perso } from '../../../src/model/perso';
import { emptyEquipmentSet } from '../../../src/model/tables/equipment-slots';
import { wealthOf } from '../../../src/rules/items/coins';
import { setObjEqStr } from '../../../src/rules/items/equipment-sets';
import {
  addThings,
  buyThings,
  changeUnit,
  heldIn,
  mostAtOnce,
  moveThings,
  sellAll,
  sellThings,
  shareOf,
  throwAll,
  throwThings,
} from '../../../src/rules/items/handling';
import { Objets } from '../../../src/store/items';
import { AlliesPers } from '../../../src/store/persisted';
import { character } from '../character';

const [LONGSWORD, FIREWOOD, FULL_PLATE] = [58, 11, 1632];
const wand = 2_000_010;
const luckyStone = 2_000_011;
const LUCK = 1559;
// These two join the store when the file loads. The wand has a maximum of 50 charges, which later
// tests rely on, and the stone gives its power by being carried, without being equipped.
Objets.add(
  new Objet({ id: wand, nom_EN: 'Wand', nom_FR: 'Wand', type1: 19, prix_base: 750, charges_max: 50 }),
  new Objet({
    ...{ id: luckyStone, nom_EN: 'Stone', nom_FR: 'Stone', type1: 1 },
    ...{ pou_lie_possession: true, id_pou_lie_possession: LUCK },
  }),
);

/**
 * An entry without values of its own: -1 stands where charges and hit points would be listed.
 */
const some = (item: number, count = 1) => `${item}_${count}_-1/_-1/,`;
const lot = (item: number, count = 1, unit = 1) => ({ place: 'sac_a_dos', item, count, unit }) as const;

let hero: Perso;
/**
 * Sets the shared hero as well as returning it. Strength 10 matters to the load test, where 33
 * pounds is the most that is still light.
 */
function heroWith(things: string, more: Partial<Perso> = {}): Perso {
  hero = character('human barbarian 1, Str 10', { with: { sac_a_dos: things, ...more } });
  return hero;
}
beforeEach(() => {
  heroWith('');
});

describe('money', () => {
  // A platinum piece is worth 10, so paying 7.35 leaves 2.65, given back as 2 gold, 6 silver and 5
  // copper. In the second case 12.35 is at hand and 0.35 remains.
  it.each([
    ['a platinum piece for 7.35 gp', some(4), 7.35, '4_-|1_2|3_6|2_5'],
    ['everything for 12 gp', some(2, 5) + some(3, 3) + some(1, 2) + some(4), 12, '4_-|1_-|3_3|2_5'],
  ])('pays with %s, and takes the change', (_, coins, price, left) => {
    heroWith(coins);
    expect(buyThings(hero, 'dos', FIREWOOD, 1, price)).toBe(true);
    // Lists the coins from platinum down to copper, with "-" for a kind that is no longer held.
    const purse = [4, 1, 3, 2].map((coin) => `${coin}_${heldIn(hero, 'sac_a_dos', coin)?.count ?? '-'}`);
    expect(purse.join('|')).toBe(left);
    expect(heldIn(hero, 'dos', FIREWOOD)?.count).toBe(1);
  });

  it('buys for all there is, and for no more', () => {
    heroWith(some(1, 10));
    // A refused purchase must change nothing: the next line finds the gold still there and the
    // place empty.
    expect(buyThings(hero, 'dos', FIREWOOD, 1, 10.01)).toBe(false);
    expect([wealthOf(hero), hero.dos]).toEqual([10, '']);
    expect(buyThings(hero, 'dos', FIREWOOD, 1, 10)).toBe(true);
  });

  it('shares what a place brings, where coins count in full', () => {
    heroWith(some(1, 10) + some(LONGSWORD, 6) + some(wand));
    // The 10 gold counts in full, while the goods bring half: six swords at 15 make 45, and the
    // wand at 750 makes 375.
    expect(shareOf(hero, 'sac_a_dos', 0.5, 4)).toBe((10 + 45 + 375) / 4);
    // The amount given replaces all that lay there, the old gold included, so just 7 gold, 3
    // silver and 5 copper are left.
    sellAll(hero, 'sac_a_dos', 7.35);
    expect(hero.sac_a_dos).toBe(some(2, 5) + some(1, 7) + some(3, 3));
  });
});

describe('units', () => {
  const wands = `${wand}_2_10/30/_5/5/,`;

  it('takes the one that is meant, with its charges', () => {
    heroWith(wands);
    // The two wands differ in charges, so they cannot be handled together and one is the most at a
    // time. Calling never before its definition further down works because tests run after the
    // file has loaded.
    expect(mostAtOnce(heldIn(hero, 'sac_a_dos', wand) ?? never())).toBe(1);
    moveThings(hero, lot(wand, 1, 2), 'ceinture');
    expect([hero.sac_a_dos, hero.ceinture]).toEqual([`${wand}_1_10/_5/,`, `${wand}_1_30/_5/,`]);
  });

  it('keeps an empty wand empty where it goes', () => {
    heroWith(`${wand}_1_0/_5/,`);
    // 0 charges is a value and not a lack of one. If it were taken for unset, the wand would
    // arrive with its full 50.
    moveThings(hero, lot(wand), 'ceinture');
    expect(hero.ceinture).toBe(`${wand}_1_0/_5/,`);
  });

  it('changes one, also of things that were kept without values', () => {
    heroWith(some(wand, 3));
    changeUnit(hero, lot(wand, 1, 2), { charges: 7 });
    // Setting one unit makes the whole entry keep values, and the others are filled in with the
    // maximum of 50.
    expect(heldIn(hero, 'sac_a_dos', wand)?.charges).toEqual([50, 7, 50]);
  });

  it('moves no more than there are', () => {
    heroWith(some(FIREWOOD, 2));
    moveThings(hero, lot(FIREWOOD, 9), 'dos');
    expect([hero.sac_a_dos, hero.dos]).toEqual(['', some(FIREWOOD, 2)]);
  });
});

const never = (): never => {
  throw new Error('nothing is held');
};

describe('what follows', () => {
  // The string ends in a comma, so the empty last piece has to be filtered out.
  const asked = () => new Set(hero.recalc_perso.split(',').filter(Boolean));

  it('asks to recompute the load only when it changes', () => {
    heroWith(some(FIREWOOD));
    // One load of firewood weighs 20 pounds, and the sword leaves the load light. Ten more bring
    // it past 100, the most that Strength 10 can bear, hence load 4.
    addThings(hero, 'dos', LONGSWORD, 1);
    expect(asked()).toEqual(new Set());
    addThings(hero, 'dos', FIREWOOD, 10);
    expect([hero.charge_transportee, asked()]).toEqual([4, new Set(['poids'])]);
  });

  it('asks for the powers of what is carried', () => {
    addThings(hero, 'dos', luckyStone, 1);
    expect(hero.recalc_perso).not.toBe('');
  });

  it.each([
    ['stays on while there is another', some(FULL_PLATE), false, FULL_PLATE],
    ['comes off with the last one', '', true, 12],
  ])('an armour %s', (_, atHome, isLost, worn) => {
    heroWith(some(FULL_PLATE), { entrepot1: atHome, objets_equipes_armure_base: FULL_PLATE });
    // The result tells whether something worn came off. Another one in a store at home is enough
    // to keep the armour on.
    expect(throwThings(hero, lot(FULL_PLATE))).toBe(isLost);
    expect([hero.objets_equipes_armure_base, hero.objets_equipes_armure]).toEqual([worn, worn]);
  });

  it('a sword comes off when it is sold, or thrown away with the rest', () => {
    // The two ways are wrapped in functions because each needs a new hero, which the loop sets up
    // before it calls them.
    for (const part of [() => sellThings(hero, lot(LONGSWORD), 7.5), () => throwAll(hero, 'sac_a_dos')]) {
      heroWith(some(LONGSWORD), { objets_equipes_arme1_base: LONGSWORD });
      expect(part()).toBe(true);
      expect(hero.objets_equipes_arme1_base).toBe(12);
    }
  });

  it('an ally that gives its sword away has it on no more, and both are recomputed', () => {
    const HORSE = 84;
    const allies = new AlliesPer({
      ...{ saveId: hero.saveId, allie1: HORSE, allie1_personalisation_possetequip: true },
      ...{
        allie1_possessions: some(LONGSWORD),
        allie1_objets_equipes: setObjEqStr(emptyEquipmentSet, 'arme1', LONGSWORD),
      },
    });
    // Replaces the whole content of the store, so these are the only allies that the hero's saveId
    // can find.
    AlliesPers.replace([allies]);
    expect(moveThings(hero, { ...lot(LONGSWORD), place: 'allie1_possessions' }, 'dos')).toBe(true);
    expect(allies).toMatchObject({ allie1_possessions: '', allie1_objets_equipes: emptyEquipmentSet });
    expect([heldIn(hero, 'dos', LONGSWORD)?.count, allies.allie1_recalc_perso !== '']).toEqual([1, true]);
  });
});
