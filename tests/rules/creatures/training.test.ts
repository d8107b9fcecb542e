/*
 * Checks what a master's class, level and powers grant to companions: feats, skill points, tricks,
 * which familiars are on offer, and which ally is still to be chosen or has gained a level.
 * Masters are plain `Perso` records built by small helpers, so a row differs from its neighbour in
 * little more than the field under test. `AlliesPer` holds the allies' side; `train` writes into
 * it and `trainingOf` reads back from it.
 */
import { describe, expect, it } from 'vitest';
import { AlliesPer } from '../../../src/model/allies-per';
import { Perso } from '../../../src/model/perso';
import { companionMissing, companionRaised } from '../../../src/rules/creatures/companions-due';
import { familiars } from '../../../src/rules/creatures/familiars';
import { featsAllowed, skillPoints, train, trainingOf, tricksFor } from '../../../src/rules/creatures/training';

/**
 * `more` is spread last and therefore replaces defaults instead of adding to them: a caller that
 * passes `pouvoirs_du_perso` loses '3241,'.
 */
const druid = (level: number, more: Partial<Perso> = {}) =>
  new Perso({ classe1: 3, classe1_niv: level, pouvoirs_du_perso: '3241,', ...more });
const summoner = new Perso({ classe1: 14, classe1_niv: 4, pouvoirs_du_perso: '48,' });

it.each([
  [1, 1, 2],
  [5, 3, 5],
  [20, 8, 16],
])('the companion of a druid of level %i', (level, feats, points) => {
  expect([featsAllowed(druid(level), 'compAni'), skillPoints(druid(level), 'compAni', 2)]).toEqual([feats, points]);
});

// Druid 5 gets 5 points at Intelligence 9 and 10 points at 10, so the pair marks the threshold.
// For the eidolon, Intelligence 7 and 12 are three modifier steps apart (-2 and +1) and the
// results differ by 9, which makes three points a step.
it.each([
  ['compAni', 9, 5],
  ['compAni', 10, 10],
  ['eidolon', 7, 12],
  ['eidolon', 12, 21],
] as const)('the skill points of a %s with Intelligence %i', (kind, intelligence, points) => {
  expect(skillPoints(kind === 'eidolon' ? summoner : druid(5), kind, intelligence)).toBe(points);
});

it('human rangers who favour it teach their companion more', () => {
  const ranger = { race: 6, classe_pred1: 10, bonspe_pred1: '0_2' };
  // The class stays druid, as the extra fields touch only race and favoured class. The same druid
  // without them gets 5 points at level 5 with Intelligence 2, so the favoured class accounts for
  // the other 2.
  expect(skillPoints(druid(5, ranger), 'compAni', 2)).toBe(7);
});

it('only some hunters teach what rangers know', () => {
  const names = (master: Perso) => tricksFor(master).map(({ nom_EN }) => nom_EN);
  expect(names(druid(1))).toHaveLength(12);
  expect(names(druid(1, { pouvoirs_du_perso: '4746,' }))).toContain('Catfall');
});

// Both allies are given the same tricks. The mount shows that `train` does store them, so the
// empty string of the eidolon comes from its kind and not from the input.
it('an eidolon has no tricks to keep', () => {
  const allies = new AlliesPer();
  train(allies, 'eidolon', { nom: 'Ash', tours: '4720,' });
  train(allies, 'destrier', { nom: 'Star', tours: '4720,' });
  expect([trainingOf(allies, 'eidolon').tours, trainingOf(allies, 'destrier').tours]).toEqual(['', '4720,']);
});

describe('familiars', () => {
  const wizard = (alignement: string, level = 9, dons = '1385,') => {
    const who = new Perso({ classe1: 6, classe1_niv: level, pouvoirs_du_perso: '3361,', dons, alignement });
    return familiars(who, true).map(({ nom_EN }) => nom_EN);
  };
  const elemental = 'Elemental, Earth, Small';

  it.each([
    ['of an alignment near its own', wizard('NG'), true],
    ['not of one further away', wizard('LG'), false],
    ['not before its level', wizard('NG', 4), false],
    ['not without the feat', wizard('NG', 9, ''), false],
  ])('an improved familiar asks for a master %s', (_, offered, isOffered) => {
    // The owl is expected in all four rows. It proves that the list was built, so a missing
    // elemental means that one condition failed and not that the wizard has no familiars at all.
    expect([offered.includes('Owl'), offered.includes(elemental)]).toEqual([true, isOffered]);
  });
});

describe('companions to see to', () => {
  // Shared by several rows and holding an animal companion only. The paladin row relies on that: a
  // chosen companion must not pass for a chosen mount.
  const chosen = new AlliesPer({ compagnon_animal: 386 });
  const paladin = new Perso({ classe1: 8, classe1_niv: 5, pouvoirs_du_perso: '3657,' });
  const witch = new Perso({ classe1: 17, classe1_niv: 1, pouvoirs_du_perso: '58,' });

  it.each([
    ['a companion', druid(1), new AlliesPer(), 'compAni'],
    ['none that is there', druid(1), chosen, undefined],
    ['a mount', paladin, chosen, 'destrier'],
    ['a familiar', witch, new AlliesPer(), 'familiar'],
  ])('%s that was never chosen', (_, who, allies, due) => expect(companionMissing(who, allies)).toBe(due));

  // The third argument is the class that gained the level. A druid whose new level is in class 5
  // raises nothing, although the druid levels are still there.
  it.each([
    ['a druid', druid(2), 3, 'compAni'],
    ['a druid who is a fighter now', druid(2), 5, undefined],
    ['a summoner', summoner, 14, 'eidolon'],
  ])('with a new level of %s', (_, who, classId, due) => expect(companionRaised(who, chosen, classId)).toBe(due));
});
