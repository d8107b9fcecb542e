/*
 * Checks which classes learn spells with a new level, how many spells they may learn, and how a
 * SpellTurn lets them be chosen. classesLearning names the classes, spellsToLearn counts for one
 * of them, and a turn, once started, keeps what is left while learn and exchange change it. The
 * classes added at the top go into the shared store and serve the whole file. In the counts, the
 * place in byLevel is the spell level, with cantrips at 0.
 */
import { describe, expect, it } from 'vitest';
import { Classe } from '../../../src/model/classe';
import { classesLearning } from '../../../src/rules/leveling/classes-learning';
import type { NewLevel } from '../../../src/rules/leveling/new-level';
import { SpellTurn } from '../../../src/rules/leveling/spell-turn';
import { spellsToLearn } from '../../../src/rules/leveling/spells-to-learn';
import { Classes } from '../../../src/store/classes';
import { firstLevel, nextLevel } from './new-level';

const sorcerer = 4;
const wizard = 6;
const theurge = 39;
const magicLore = 40;

const bookClass = { grimoire: true, sorts_sup_par_niveau: 2, type_nb_sorts_jour: 'mag', liste_de_sorts: true };
const ofSorcerers = { type_nb_sorts_connus: 'ens', type_nb_sorts_jour: 'ens', liste_de_sorts: true };
/**
 * One digit for each class level, where 1 means that the level advances another class's spells.
 * The class with a leading 0 advances nothing at its first level and does so from its second.
 */
const everyLevel = '1'.repeat(20);
// Has to run while the file loads and before the tables below, because their rows build levels of
// these classes before any test starts.
Classes.add(
  new Classe({ id: wizard, nom_EN: 'Wizard', nom_FR: 'Magicien', nomCS_FR: 'Magicien', ...bookClass } as never),
  new Classe({ id: 41, nom_EN: 'Twin', nom_FR: 'Ensorceleur', echange_sorts: 2, ...ofSorcerers }),
  new Classe({ id: theurge, nom_EN: 'Theurge', sorts_PrC1: everyLevel, sorts_PrC2: everyLevel }),
  new Classe({ id: magicLore, nom_EN: 'Lore', sorts_PrC1: `0${everyLevel.slice(1)}` }),
);

/**
 * Opens the turn of the first class that learns. A level at which no class learns has none to pass
 * on, so it cannot be used here.
 */
const turnOf = (level: NewLevel): SpellTurn => {
  const turn = new SpellTurn(level, classesLearning(level)[0], 1);
  turn.start();
  return turn;
};

describe('how many spells a level brings', () => {
  // Spread into each row before its own counts, so that a value written after it, such as any: 6,
  // takes its place.
  const none = { lower: 0, any: 0, exchanges: 0 };
  // A first book holds three spells plus the Intelligence modifier: 3 + 3 = 6 with a score of 16,
  // while 3 - 4 with a score of 3 stops at 0. For a class without a book the counts belong to
  // spell levels: [1, 0, 1] is one cantrip, nothing of 1st level and one spell of 2nd.
  it.each([
    ['a sorcerer knows four cantrips and two spells', firstLevel({ classe: sorcerer }), { byLevel: [4, 2], ...none }],
    ['at 3rd level one more', nextLevel('human sorcerer 2'), { byLevel: [0, 1], ...none }],
    [
      'from 4th level on a spell can be exchanged every other level',
      nextLevel('human sorcerer 3'),
      { byLevel: [1, 0, 1], ...none, exchanges: 1 },
    ],
    [
      'a first book has the cantrips and three spells, more with Intelligence',
      firstLevel({ classe: wizard, intelligence: 16 }),
      { byLevel: [0, 0], ...none, any: 6, withCantrips: true },
    ],
    [
      'a first book has no fewer spells than none',
      firstLevel({ classe: wizard, intelligence: 3 }),
      { byLevel: [0, 0], ...none, withCantrips: true },
    ],
    ['a book grows by two spells a level', nextLevel('human wizard 3'), { byLevel: [0, 0], ...none, any: 2 }],
    [
      'a sorcerer of the Arcane bloodline has a spell of any level more at 9th level',
      nextLevel('human sorcerer 8', {}, { with: { lignage: 95 } }),
      { byLevel: [0, 0, 1, 1, 1], ...none, any: 1 },
    ],
    [
      'the option of humans adds one below the highest level',
      nextLevel('human sorcerer 2', { bonspe_pred1: '1' }, { with: { classe_pred1: sorcerer } }),
      { byLevel: [0, 1], ...none, lower: 1 },
    ],
  ])('%s', (_, level, { byLevel, ...expected }) => {
    const [classe] = classesLearning(level);
    const found = spellsToLearn(level, classe);
    expect(found).toMatchObject(expected);
    // The rows leave out trailing zeros. Filling up to ten places, for levels 0 to 9, makes an
    // unexpected spell of a high level fail too.
    expect(found.byLevel).toEqual([...byLevel, ...Array(10 - byLevel.length).fill(0)]);
  });
});

describe('the classes that learn', () => {
  // On the record of a new level the choices are numbered 1 and 2. On the character the class slot
  // comes first, so PrC_sort_21 below is the first choice of the class in slot 2.
  const advanced = { PrC_sort_1: sorcerer, PrC_sort_2: 41 };
  it.each([
    ['a barbarian does not', nextLevel('human barbarian 1'), []],
    [
      'a prestige class lets two others learn',
      nextLevel('human sorcerer 4', { classe: theurge, ...advanced }),
      [4, 41],
    ],
    ['not at the levels that advance none', nextLevel('human sorcerer 4', { classe: magicLore, ...advanced }), []],
    [
      'later it advances those that were chosen first',
      nextLevel('human sorcerer 4 lore 1', { classe: magicLore }, { with: { PrC_sort_21: sorcerer } }),
      [4],
    ],
  ])('%s', (_, level, ids) => {
    expect(classesLearning(level).map(({ id }) => id)).toEqual(ids);
  });
});

describe('a sorcerer who reaches 4th level', () => {
  const burningHands = '1136,';
  // The character knows one 1st level spell from before, which gives the exchange something to
  // work on. Each test starts a turn of its own, because learning and exchanging change it.
  const begin = () => turnOf(nextLevel('human sorcerer 3', {}, { with: { grimoire1: burningHands } }));

  // The level brings [1, 0, 1], so a 1st level spell is refused from the start and a second one of
  // 2nd level after the first. The turn is done although the exchange was not used: it is an
  // offer, not a duty.
  it('learns a cantrip and a spell of 2nd level, no more', () => {
    const turn = begin();
    expect(turn.learn(turn.available(1)[0])).toBe(false);
    expect(turn.learn(turn.available(0)[0])).toBe(true);
    expect(turn.isDone).toBe(false);
    expect(turn.learn(turn.available(2)[0])).toBe(true);
    expect(turn.learn(turn.available(2)[0])).toBe(false);
    expect(turn.isDone).toBe(true);
  });

  it('exchanges a lower spell for another one of its level', () => {
    const turn = begin();
    const [known] = turn.known(1);
    expect(turn.exchange(known)).toBeUndefined();
    // Giving the spell up removes it at once, uses the exchange and opens one place at its own
    // level, which is why byLevel[1] goes from 0 to 1.
    expect(turn.known(1)).toEqual([]);
    expect(turn.left).toMatchObject({ exchanges: 0 });
    expect(turn.left.byLevel[1]).toBe(1);
    // Leaves out the spell just given up, since learning that one would undo the exchange.
    const other = turn.available(1).find((spell) => spell !== known);
    expect(other && turn.learn(other)).toBe(true);
    expect(turn.exchange(turn.known(1)[0])).toBe('Your character cannot exchange any spell');
  });

  it('cannot take the old spell back once the new one is learnt', () => {
    const turn = begin();
    const [known] = turn.known(1);
    turn.exchange(known);
    turn.learn(turn.available(1)[1]);
    // The replacement filled the place that the exchange had opened, so nothing of 1st level is
    // left to learn.
    expect(turn.learn(known)).toBe(false);
  });

  // Learning the spell just given up cancels the exchange: the place at 1st level closes, and the
  // exchange can be used again.
  it('takes it back as if nothing had happened', () => {
    const turn = begin();
    const before = turn.left;
    const [known] = turn.known(1);
    turn.exchange(known);
    expect(turn.learn(known)).toBe(true);
    expect(turn.left).toEqual(before);
  });

  it('keeps the spells of the highest level', () => {
    const turn = begin();
    const [spell] = turn.available(2);
    turn.learn(spell);
    // An exchange is still left at this point; the refusal comes from the level of the spell, 2nd
    // being the highest that the character casts.
    expect(turn.exchange(spell)).toBe('Your character cannot exchange any spell of that level');
  });
});

const [cureLightWounds, mageArmour] = [2356, 1146];

it.each([
  ['a spell that comes with a feature', firstLevel({ classe: 16, pouvoirs_de_classe_fin: '6026,' }), cureLightWounds],
  ['the spell of the bloodline', nextLevel('human sorcerer 2', {}, { with: { lignage: 75 } }), mageArmour],
])('%s is not there to be learnt', (_, level, given) => {
  // A first level of the same class without the feature or bloodline. It shows that the spell
  // would be on offer otherwise, so its absence in the second case comes from what the character
  // has.
  const plain = firstLevel({ classe: level.record.classe });
  const offers = [plain, level].map((one) =>
    turnOf(one)
      .available(1)
      .some(({ id }) => id === given),
  );
  expect(offers).toEqual([true, false]);
});

// The cantrips are known from the start and not on offer. With Intelligence 10 there are three
// spells to choose; starting again gives these three back and must put the cantrips in once more.
it('a first book holds the cantrips without choosing, also after a new start', () => {
  const turn = turnOf(firstLevel({ classe: wizard, intelligence: 10 }));
  expect(turn.available(0)).toEqual([]);
  expect(turn.known(0).length).toBeGreaterThan(5);
  for (let n = 0; n < 3; n++) expect(turn.learn(turn.available(1)[0])).toBe(true);
  expect(turn.isDone).toBe(true);
  turn.start();
  expect(turn.left.any).toBe(3);
  expect(turn.known(0).length).toBeGreaterThan(5);
});

it('an assassin of the Red Mantis learns illusions and transmutations, and a few others with the levels', () => {
  const mantis = 50;
  // The barbarian levels fill slot 1, so the assassin's class goes into slot 2 by hand, and the
  // rows vary its level there. Spells of 1st and 3rd level are gathered into one list.
  const names = (more: object) => {
    const level = nextLevel('human barbarian 9', { classe: mantis }, { with: { classe2: mantis, ...more } });
    return [1, 3].flatMap((spellLevel) =>
      turnOf(level)
        .available(spellLevel)
        .map(({ nom_EN }) => nom_EN),
    );
  };
  expect(names({ classe2_niv: 4 })).toContain('Disguise Self');
  expect(names({ classe2_niv: 4 })).not.toContain('Burning Hands');
  expect(names({ classe2_niv: 4 })).not.toContain('Hold Person');
  expect(names({ classe2_niv: 7 })).toContain('Hold Person');
});

it('spells that the catalogue does not have are not asked for', () => {
  const turn = turnOf(nextLevel('human sorcerer 19'));
  // Fills the lowest open level first. If more were asked for than the catalogue has, the turn
  // would never be done; the expectation on learn then fails instead of letting the loop run on.
  while (!turn.isDone) {
    const open = turn.left.byLevel.findIndex((count) => count > 0);
    expect(turn.learn(turn.available(open)[0])).toBe(true);
  }
});
