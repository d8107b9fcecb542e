/*
 * Tests which spells a character knows, now and with a level it is about to take, and how armour
 * hinders them. The first part reads spell levels from the store, and the next looks at the lists
 * that a finished character holds for its first slot. Levels to come are described by a
 * NouveauPerso, passed next to the character or without one. The hook from ./classes runs once
 * before all of this.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import type { Perso } from '../../../src/model/perso';
import { contextOf } from '../../../src/rules/character-context';
import { calcEchecSort } from '../../../src/rules/spells/spell-failure';
import { filtreSortsNiv, getNivMaxSort, getNivSort } from '../../../src/rules/spells/spell-levels';
import {
  aggregateSpells,
  aggregateSpellsCla,
  calcNivSortCondMax,
  calcNLSCondMax,
  calcNLSPuiClaCond,
} from '../../../src/rules/spells/spells-known';
import { Domaines } from '../../../src/store/domains';
import { Pouvoirs } from '../../../src/store/powers';
import { entriesOf, isPouIn } from '../../../src/text/id-lists';
import { character, type More } from '../character';
import { addCasters } from './classes';

beforeAll(addCasters);

const burningHands = 1136;
const fireball = 2881;
const cureLightWounds = 2356;

it('a spell has a level for each class that has it', () => {
  // Without a kind of class the answer is 3 here; with Div it is -1, which stands for "not on that
  // list", because 0 is a real spell level.
  expect(getNivSort(Pouvoirs.getById(fireball))).toBe(3);
  expect(getNivSort(Pouvoirs.getById(fireball), 'Div')).toBe(-1);
  // Keeps what class 4 has at level 3. Burning Hands has another level and 99999 is unknown, so
  // both drop out without an error.
  expect(filtreSortsNiv(`${burningHands},${fireball},99999,`, 4, 3, '')).toBe(`${fireball},`);
  expect(getNivMaxSort(`${burningHands},${fireball},`, 4)).toBe(3);
  expect(getNivMaxSort(`${fireball},`, 9)).toBe(-1);
});

describe('the spells of a slot', () => {
  const waterDomain = 11;

  it.each<[string, string, More, Partial<Perso>]>([
    [
      'a sorcerer has what it learnt, level by level',
      'human sorcerer 6',
      { with: { grimoire1: `${burningHands},${fireball},` } },
      { grimoire1_1: `${burningHands},`, grimoire1_2: '', grimoire1_3: `${fireball},` },
    ],
    ['a class without spells has none', 'human barbarian 1', { with: { grimoire1: '1136,' } }, { grimoire1_1: '' }],
    [
      'what is not on its list or still too hard is left out',
      'human sorcerer 5',
      { with: { grimoire1: `${cureLightWounds},${fireball},` } },
      { grimoire1_1: '', grimoire1_3: '' },
    ],
  ])('%s', (_, who, more, expected) => {
    // Compares just the fields that a row names. Fireball appears for the sorcerer of level 6 but
    // not for the one of level 5, though both have it in grimoire1.
    expect(character(who, more)).toMatchObject(expected);
  });

  it('a druid knows its whole list, and the spells of its domain', () => {
    const druid = character('human druid 3', { with: { domaine_dru: waterDomain } });
    const [first, second] = entriesOf(Domaines.getById(waterDomain)?.sorts);
    // The domain lists its spells by rising level, so the first is looked for among the spells of
    // level 1 and the second among those of level 2.
    expect([druid.grimoire1_1, druid.grimoire1_2].map((spells, i) => isPouIn(spells, [first, second][i]))).toEqual([
      true,
      true,
    ]);
  });
});

describe('spells to come', () => {
  // The level about to be taken, which the character itself does not contain yet.
  const taking = (classe: number, more: Partial<NouveauPerso> = {}) => new NouveauPerso({ classe, ...more });

  it('a paladin casts from level 4 on', () => {
    const levelAfter = (who: string) => calcNLSPuiClaCond(character(who), taking(8), 8);
    // From paladin 2 the coming level is the third, which brings no spells, and the result stays
    // 2. From paladin 3 it is the fourth, and the new level counts.
    expect([levelAfter('human paladin 2'), levelAfter('human paladin 3')]).toEqual([2, 4]);
  });

  it('a first level knows the first spells of its class', () => {
    // No character exists before the first level, hence undefined.
    const spells = aggregateSpellsCla(undefined, taking(3), 3);
    const levels = new Set(entriesOf(spells).map((id) => Pouvoirs.getById(Number(id))?.Dru));
    // The set must hold 0 and 1 and nothing else, so a spell of level 2 or an id without a druid
    // level would fail.
    expect(levels).toEqual(new Set([0, 1]));
  });

  it('kinds of casters are told apart', () => {
    const who = character('human wizard 5 druid 3', { with: { grimoire1: `${burningHands},` } });
    const arcane = aggregateSpells(who, undefined, 'pro');
    expect(arcane).toBe(`${burningHands},`);
    // Without a kind the druid's spells join the one from the spellbook.
    expect(entriesOf(aggregateSpells(who, undefined)).length).toBeGreaterThan(1);
    // The kind tou takes the best caster level, 5, and not the sum of 8. A kind the character
    // lacks gives 0.
    expect((['pro', 'div', 'tou', 'prs'] as const).map((kind) => calcNLSCondMax(who, undefined, kind))).toEqual([
      5, 3, 5, 0,
    ]);
    // Here a missing kind gives -1 instead, because 0 would mean that cantrips can be cast.
    expect((['pro', 'div', 'tou', 'prs'] as const).map((kind) => calcNivSortCondMax(who, undefined, kind))).toEqual([
      3, 2, 3, -1,
    ]);
  });

  it('the spells chosen with the level are known', () => {
    const who = character('human sorcerer 5');
    // The sorcerer's own list is empty, so the result comes from sorts1 alone.
    expect(aggregateSpells(who, taking(4, { sorts1: '2881,' }))).toBe('2881,');
    // Asked for 4, the list leaves out Fireball, which has level 3.
    expect(aggregateSpells(who, taking(4, { sorts1: '2881,' }), 'tou', 4)).toBe('');
  });
});

describe('armour makes arcane spells fail', () => {
  // The chain shirt and the shield together make 35. The assassin's 15 is the shield's part, as
  // armour does not count for that class, and the bard is spared both.
  it.each([
    ['sorcerers', 'human sorcerer 1', 4, 35],
    ['bards cast in light armour with a shield', 'human bard 1', 2, 0],
    ['assassins of the Red Mantis without one', 'human red mantis assassin 1', 50, 15],
    ['druids have no arcane spells', 'human druid 1', 3, 0],
  ])('%s', (_, who, classId, failure) => {
    const chainShirt = 1621;
    const heavyShield = 1639;
    const perso = character(who, { worn: { armure: chainShirt, bouclier: heavyShield } });
    expect(calcEchecSort(contextOf(perso), classId)).toBe(failure);
  });
});
