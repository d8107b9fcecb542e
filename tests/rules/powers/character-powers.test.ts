/*
 * Checks which powers a character has and which of them are in effect. Having them depends on age,
 * archetypes, what is owned and what is worn; being in effect depends also on what is switched on,
 * since some powers bring others and some hold others off. Each row builds a character and
 * compares one of its id lists with ids that must and must not be there.
 */
import { expect, it } from 'vitest';
import { Objet } from '../../../src/model/objet';
import { idSet } from '../../../src/rules/id-sets';
import { Objets } from '../../../src/store/items';
import { character, type More } from '../character';

const UNCANNY_DODGE = 1212;
const IMPROVED_UNCANNY_DODGE = 1214;
const HALF_DRAGON = 2394;
const HALF_FIEND = 2344;
const CLEAVE = 1318;
const GREAT_CLEAVE = 1319;
const RAGE = 3;
const FAST_MOVEMENT = 2;
const ANTIMAGIC_FIELD = 2957;
const CALM_EMOTIONS = 3073;
const SLOW = 2689;
const STAGGERED = 1269;
const FREEDOM_OF_MOVEMENT = 1685;
const CHAINS_OF_LIGHT = 7931;
const PARALYZED = 1289;
const DISPELLED_ITEM = 3210;
const RING_OF_EVASION = 1682;
const EVASION = 3262;

/**
 * The ring is tied to its own power, 1682, which is a different id from the evasion that it
 * grants, 3262.
 */
const ring = new Objet({ id: 9_000_001, nom_EN: 'Ring of Evasion', pou_lie: true, id_pou_lie: RING_OF_EVASION });
Objets.add(ring);

function expectList(list: string, has: number[], lacks: number[]): void {
  const ids = idSet(list);
  // Comparing both lists at once makes a failure name the wrong ids. Ids in neither list are not
  // checked, so a row says nothing about other powers.
  expect({ missing: has.filter((id) => !ids.has(id)), extra: lacks.filter((id) => ids.has(id)) }).toEqual({
    missing: [],
    extra: [],
  });
}

// Each digit chosen for the half-fiend stands for one ability from 2345 on. In "100001" the first
// and sixth are set, which gives 2345 and 2350 and leaves out 2346 and 2347. Uncanny dodge owned
// twice is replaced by the improved one.
it.each([
  ['the third age', { with: { categorie_age: 3 } }, [4379], []],
  ['the first one', { with: { categorie_age: 1 } }, [], [4377]],
  [
    'a blue half-dragon',
    { with: { archetypes: `${HALF_DRAGON},`, couleur_demi_dragon: 'bleu' } },
    [2398, 2402],
    [2395],
  ],
  [
    'the abilities that a half-fiend chose',
    { with: { archetypes: `${HALF_FIEND},`, bonusDemiFielon: '100001' } },
    [2345, 2350],
    [2346, 2347],
  ],
  ['uncanny dodge once', { owns: [UNCANNY_DODGE] }, [UNCANNY_DODGE], [IMPROVED_UNCANNY_DODGE]],
  [
    'uncanny dodge from two classes',
    { owns: [UNCANNY_DODGE, UNCANNY_DODGE] },
    [IMPROVED_UNCANNY_DODGE],
    [UNCANNY_DODGE],
  ],
  ['a feat that a better one replaces', { owns: [CLEAVE, GREAT_CLEAVE] }, [GREAT_CLEAVE], [CLEAVE]],
] as [string, More, number[], number[]][])('a character has the powers of %s', (_, more, has, lacks) => {
  expectList(character('human barbarian 1', more).pouvoirs_du_perso, has, lacks);
});

// What holds a power off also holds off what it brings: without slow there is no staggered. The
// value of the dispelled item names the slot, so 11 hits the ring on doigt1 and 12 does not. The
// antimagic field stops the ring and slow, but neither itself nor fast movement.
it.each([
  ['always in effect', {}, [FAST_MOVEMENT], [RAGE]],
  ['switched on', { on: [RAGE] }, [FAST_MOVEMENT, RAGE], []],
  ['ended by another one', { on: [RAGE, CALM_EMOTIONS] }, [CALM_EMOTIONS], [RAGE]],
  ['that come with another one', { on: [SLOW] }, [SLOW, STAGGERED], []],
  [
    'held off with all that they bring',
    { on: [FREEDOM_OF_MOVEMENT, SLOW, CHAINS_OF_LIGHT] },
    [FREEDOM_OF_MOVEMENT],
    [SLOW, STAGGERED, CHAINS_OF_LIGHT, PARALYZED],
  ],
  ['of an item worn', { worn: { doigt1: ring.id } }, [RING_OF_EVASION], []],
  ['of an item that was dispelled', { worn: { doigt1: ring.id }, on: [[DISPELLED_ITEM, 11]] }, [], [RING_OF_EVASION]],
  ['of another item', { worn: { doigt1: ring.id }, on: [[DISPELLED_ITEM, 12]] }, [RING_OF_EVASION], []],
  [
    'that magic does not carry',
    { worn: { doigt1: ring.id }, on: [ANTIMAGIC_FIELD, SLOW] },
    [FAST_MOVEMENT, ANTIMAGIC_FIELD],
    [RING_OF_EVASION, SLOW],
  ],
] as [string, More, number[], number[]][])('in effect are powers %s', (_, more, has, lacks) => {
  expectList(character('human barbarian 1', more).pouvoirs_actifs, has, lacks);
});

it('gives for good what an item grants while it is worn', () => {
  expectList(character('human barbarian 1', { worn: { doigt1: ring.id } }).pouvoirs_du_perso, [EVASION], []);
  // Without the ring the barbarian has no evasion, so the line above proves that it comes from the
  // item.
  expectList(character('human barbarian 1').pouvoirs_du_perso, [], [EVASION]);
});

it('still lists the feat that a better one has replaced', () => {
  // The list of feats keeps both, while the list of powers drops the weaker one.
  expectList(character('human barbarian 1', { owns: [CLEAVE, GREAT_CLEAVE] }).dons, [CLEAVE, GREAT_CLEAVE], []);
});
