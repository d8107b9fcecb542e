/*
 * Checks the reward for a level in a favoured class: a hit point, a skill point or the option of a
 * race, and the spells or talents that an option can bring. takeReward and takeExtraAbility write
 * the choice into the record of the level, while isOffered, favouredThings, extraAbilities and
 * chosenWith tell what there is to choose. Options are counted in a code such as '1_2' or '0/1/0',
 * kept in the slot of the class that they belong to. Classes and talents that the tests need are
 * added to the shared stores while the file loads.
 */
import { describe, expect, it } from 'vitest';
import { Classe } from '../../../src/model/classe';
import { Pouvoir } from '../../../src/model/pouvoir';
import { chosenWith, extraAbilities, takeExtraAbility } from '../../../src/rules/leveling/extra-abilities';
import { addsSpell, isOffered, type Taken, takeReward } from '../../../src/rules/leveling/favoured-reward';
import { favouredThings } from '../../../src/rules/leveling/favoured-things';
import { Classes } from '../../../src/store/classes';
import { Pouvoirs } from '../../../src/store/powers';
import { firstLevel, nextLevel } from './new-level';

const barbarian = 1;
const sorcerer = 4;
const fighter = 5;
const wizard = 6;
const monk = 7;
const rogue = 11;

// Classes that the store already has are filtered out, so that none is added twice. The computed
// keys pick the name by id.
Classes.add(
  ...[fighter, monk, rogue]
    .filter((id) => !Classes.has(id))
    .map((id) => new Classe({ id, nom_EN: { [fighter]: 'Fighter', [monk]: 'Monk', [rogue]: 'Rogue' }[id] })),
);

describe('what a level in a favoured class brings', () => {
  // Each row starts from all three fields untouched, so a reward that also lands in a wrong field
  // fails the test.
  const half = { bonpv_pred1: 0, bonpc_pred1: 0, bonspe_pred1: '' };
  // In the codes, things are counted from 1 and separated by underscores: thing 2 of two gives
  // '0_1', and thing 3 taken twice gives a 2 in the third of ten places. The half-elf's code has
  // three parts between slashes, and 'option2' counts in the second.
  it.each<[string, string, number, Partial<Taken>, object]>([
    ['a hit point', 'human barbarian 1', barbarian, { reward: 'pv' }, { ...half, bonpv_pred1: 1 }],
    ['a skill point', 'human barbarian 1', barbarian, { reward: 'pc' }, { ...half, bonpc_pred1: 1 }],
    [
      'with Finding Haleen a further point',
      'human barbarian 1',
      barbarian,
      { reward: 'pc', furtherPoint: 'pv' },
      { ...half, bonpv_pred1: 1, bonpc_pred1: 1 },
    ],
    [
      'the option of the race, for one of two things',
      'human barbarian 1',
      barbarian,
      { reward: 'option', things: [2] },
      { ...half, bonspe_pred1: '0_1' },
    ],
    [
      'a human fighter takes one manoeuvre twice',
      'human fighter 1',
      fighter,
      { reward: 'option', things: [3, 3] },
      { ...half, bonspe_pred1: '0_0_2_0_0_0_0_0_0_0' },
    ],
    [
      'a half-elf can take the option of humans',
      'half-elf sorcerer 1',
      sorcerer,
      { reward: 'option2' },
      { ...half, bonspe_pred1: '0/1/0' },
    ],
    [
      'a gnome monk has no option before 5th level: it is a hit point',
      'gnome monk 4',
      monk,
      { reward: 'option' },
      { ...half, bonpv_pred1: 1 },
    ],
  ])('%s', (_, who, classe, taken, expected) => {
    const level = nextLevel(who, { classe }, { with: { classe_pred1: classe } });
    // The type demands a reward, but the rows are partial, so 'pv' stands in until `taken`
    // overrides it.
    takeReward(level, { reward: 'pv', ...taken });
    expect(level.record).toMatchObject(expected);
  });

  it('goes on from the code that the character has, in the slot of the class', () => {
    const level = nextLevel('human barbarian 3', {}, { with: { classe_pred2: barbarian, bonspe_pred2: '1_2' } });
    takeReward(level, { reward: 'option', things: [1] });
    // The barbarian is the favoured class of slot two. Its first counter goes from 1 to 2 and the
    // second stays 2, while slot one must not receive a code.
    expect(level.record).toMatchObject({ bonspe_pred1: '', bonspe_pred2: '2_2' });
  });
});

it.each([
  ['an option of humans', 'human sorcerer 1', 'option', true],
  ['also for a half-elf', 'half-elf sorcerer 1', 'option2', true],
  ['not the one of half-elves', 'half-elf sorcerer 1', 'option', false],
  ['nor a hit point', 'human sorcerer 1', 'pv', false],
] as const)('a further spell known: %s', (_, who, reward, adds) => {
  const level = nextLevel(who, {}, { with: { classe_pred1: sorcerer } });
  // The reward has to be taken first, because addsSpell is given nothing but the level and judges
  // by what was chosen there.
  takeReward(level, { reward });
  expect(addsSpell(level)).toBe(adds);
});

it('a race without an option for the class offers none', () => {
  expect(isOffered(firstLevel({ race: 8, classe: sorcerer }), 'option')).toBe(false);
  expect(isOffered(firstLevel({ race: 8, classe: barbarian }), 'option')).toBe(true);
});

it('no further spell as long as the book has all that are below the highest level', () => {
  // At 1st level the only spells below the highest level are the cantrips, which a wizard's book
  // already has. The level after wizard 2 opens 2nd-level spells, so 1st-level ones become
  // available. The sorcerer, who knows only a selection, can gain one from the start.
  expect(isOffered(firstLevel({ classe: wizard }), 'option')).toBe(false);
  expect(isOffered(nextLevel('human wizard 2'), 'option')).toBe(true);
  expect(isOffered(firstLevel({ classe: sorcerer }), 'option')).toBe(true);
});

it('a sorcerer of a race of magic chooses among the first powers of the bloodline', () => {
  const celestial = 69;
  const heavenlyFire = 3294;
  const level = firstLevel({ race: 4, classe: sorcerer, lignage: celestial });
  // With an array, toMatchObject also compares the length, so exactly one power may be offered.
  expect(favouredThings(level, 4)).toMatchObject([{ value: heavenlyFire }]);
});

describe('every sixth time a human rogue takes the option', () => {
  // The body of a describe block runs before the tests do, so these two are in the store for each
  // test of this file.
  const talent = new Pouvoir({ id: 9100, numId: 9100, nom_EN: 'Fast Hands', type: 'talent de roublard' });
  const magic = new Pouvoir({ id: 4000, numId: 4000, nom_EN: 'Minor Magic', type: 'talent de roublard' });
  Pouvoirs.add(talent, magic);

  // The count includes the level being taken: 5 + 1 and 11 + 1 are multiples of six and bring
  // talents, 4 + 1 and 6 + 1 are not.
  it.each([
    ['4', 0],
    ['5', 2],
    ['6', 0],
    ['11', 2],
  ])('taken %s times before: %i talents to choose from', (bonspe_pred1, count) => {
    const level = nextLevel('human rogue 3', {}, { with: { classe_pred1: rogue, bonspe_pred1 } });
    // Other talents in the store are left out, so the count depends on these two alone.
    const offered = extraAbilities(level, 'option').filter(({ id }) => id === talent.id || id === magic.id);
    expect(offered).toHaveLength(count);
  });

  it('only talents whose conditions are met', () => {
    const majorMagic = 4001;
    const isOffered = (owns: number[]) => {
      // With '5' this is the sixth time, so a talent is due in both calls and only owning Minor
      // Magic makes the difference.
      const level = nextLevel('human rogue 5, Int 14', {}, { owns, with: { classe_pred1: rogue, bonspe_pred1: '5' } });
      return extraAbilities(level, 'option').some(({ id }) => id === majorMagic);
    };
    expect([isOffered([]), isOffered([magic.id])]).toEqual([false, true]);
  });

  it('a combat feat that the character has does not come with a talent', () => {
    const [combatTrick, dodge] = ['Combat Trick', 'Dodge'].map((name) => Pouvoirs.find('nom_EN', name) as Pouvoir);
    const offered = (owns: number[]) => chosenWith(combatTrick, nextLevel('human rogue 5', {}, { owns }));
    expect([[], [dodge.id]].map((owns) => offered(owns).includes(dodge))).toEqual([true, false]);
  });

  it('a talent that stands for a spell is taken with the spell, or not at all', () => {
    const level = nextLevel('human rogue 3');
    // Without its spell the talent is refused and the list stays empty, which lets the same level
    // be used again for the complete choice below.
    takeExtraAbility(level, [magic]);
    expect(level.record.pouvoirs_de_classe_fin).toBe('');
    const [spell] = chosenWith(magic, level);
    takeExtraAbility(level, [magic, spell]);
    expect(level.record).toMatchObject({ pouvoirs_de_classe_fin: '4000,', talRoubMagMin: String(spell.id) });
  });
});
