/*
 * Declares one small record type with plain, computed, always computed and derived fields, then
 * checks how its values come about. Rules run with the context handed to calculating, while
 * outside of it an assigned value stands. The other tests cover copies, differences, recognition
 * and the conversion of stored values, all on the same Hero type, with new heroes for each test.
 */
import { describe, expect, it } from 'vitest';
import { calculating } from '../../src/platform/calculation';
import { alwaysComputed, computed, derived, flag, int, text, withPrefix, withSuffix } from '../../src/platform/fields';
import { recognise, recompute, recordType } from '../../src/platform/record';

/**
 * The second argument of computed is what an emptied field falls back to: a fixed value for
 * force_temp, the current value of another field for size_temp.
 */
const Hero = recordType('Hero', {
  name: text('Jaime'),
  force: int(10),
  force_temp: computed(int<number | '-'>(10), 0),
  size: alwaysComputed(int(5)),
  size_temp: computed(int(5), { field: 'size' }),
  shout: derived(text(), (hero: { name: string }) => `${hero.name}!`),
  sworn: flag(),
});
// This rule needs the bonus of the calculation context, whereas the size rule below works from the
// hero alone and so can run at creation.
Hero.rules<{ bonus: number }>({ force_temp: (c, _given, hero) => hero.force + c.bonus });
Hero.alwaysRules({ size: (hero) => (hero.name === 'Pip' ? 4 : 5) });

describe('records', () => {
  it('computes in calculation mode only, and leaves it whatever happens', () => {
    const hero = new Hero({ force: 14 });
    hero.force_temp = 3;
    expect(hero.force_temp).toBe(3);
    // An empty string stands for a field that was cleared, so the fallback 0 shows and not the
    // initial 10.
    hero.force_temp = '' as never;
    expect(hero.force_temp).toBe(0);
    expect(() =>
      calculating({ bonus: 4 }, () => {
        // The rule gives 14 + 4 = 18. The error is thrown after it, so the value is kept, and the
        // assignment of 1 further down shows that calculation mode has ended all the same.
        recompute(hero, 'force_temp');
        throw new Error('lost');
      }),
    ).toThrow('lost');
    expect(hero.force_temp).toBe(18);
    hero.force_temp = 1;
    expect(hero.force_temp).toBe(1);
  });

  it('fills always fields at creation and falls back to another field', () => {
    const halfling = new Hero({ name: 'Pip' });
    expect(halfling).toMatchObject({ size: 4, shout: 'Pip!', force: 10, force_temp: 10 });
    halfling.size_temp = '' as never;
    // Pip has size 4 by rule, so a fallback to the declared 5 would show here.
    expect(halfling.size_temp).toBe(4);
  });

  it('copies every value under a new id', () => {
    const hero = new Hero({ name: 'Ann', sworn: true });
    hero.force_temp = '-';
    const copy = Hero.copy(hero);
    expect(copy).toMatchObject({ name: 'Ann', sworn: true, force_temp: '-', size: 5 });
    expect(copy.id).not.toBe(hero.id);
  });

  it('tells where a changed copy differs, whichever of the two was given the value', () => {
    const hero = new Hero({ name: 'Ann' });
    // The force of hero was never given and reads 10 by default, so giving the copy the same 10 is
    // no difference.
    const copy = Object.assign(Hero.copy(hero), { force: 10, sworn: true, force_temp: 3 });
    expect(Hero.differences(hero, copy)).toEqual(['sworn', 'force_temp']);
    expect(Hero.differences(copy, hero)).toEqual(['sworn', 'force_temp']);
  });

  it('recognises a record only as long as it holds the same values', () => {
    const hero = new Hero({ name: 'Ann', force: 12 });
    const isSame = recognise(hero);
    expect([isSame(hero), isSame(Hero.copy(hero))]).toEqual([true, false]);
    // One value goes as another comes, so counting the values that were given would not be enough
    // to notice the change.
    Reflect.deleteProperty(hero, 'force');
    expect(isSame(Object.assign(hero, { sworn: true }))).toBe(false);
  });

  it('converts stored values to the types of their fields', () => {
    expect(Hero.from({ id: 'x', force: '12', sworn: 1, force_temp: '-', foreign: 3 })).toMatchObject({
      id: 'x',
      force: 12,
      sworn: true,
      force_temp: '-',
    });
  });

  it('declares families', () => {
    expect(Object.keys(withSuffix(['climb', 'swim'], '_DM', int()))).toEqual(['climb_DM', 'swim_DM']);
    expect(Object.keys(withPrefix('ally1_', { name: text() }))).toEqual(['ally1_name']);
  });
});
