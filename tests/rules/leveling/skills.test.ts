/*
 * Checks the skill points, ranks and languages that a new level brings. A NewLevel is built by
 * firstLevel or nextLevel and then goes through startSkills, which puts the points on its record;
 * addRank and removeRank spend and return them on that same record, so tests that change ranks
 * build a level of their own. The language functions take a level that has not been through
 * startSkills. Refusals come back as text, success as undefined.
 */
import { describe, expect, it } from 'vitest';
import { classIds } from '../../../src/model/ids/classes';
import { NouveauPerso } from '../../../src/model/nouveau-perso';
import type { Perso } from '../../../src/model/perso';
import { recompute } from '../../../src/platform/record';
import { addLevel } from '../../../src/rules/leveling/further-level';
import { languagesLeft, languagesToLearn, learnLanguage } from '../../../src/rules/leveling/languages';
import { NewLevel } from '../../../src/rules/leveling/new-level';
import {
  addRank,
  clearRanks,
  isClassSkill,
  pointsLeft,
  removeRank,
  startSkills,
  topSkills,
} from '../../../src/rules/leveling/skills';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { Langues } from '../../../src/store/origins';
import { Competences } from '../../../src/store/skills';
import { firstLevel, nextLevel } from './new-level';

const barbarian = 1;
/**
 * This racial trait adds one point: a first level barbarian with Intelligence 12 has 4 + 1 points,
 * and 6 with it.
 */
const skilled = '72,';

/**
 * Throws on a name that the catalogue lacks, so that a misspelt skill fails here and not as
 * undefined inside a rank function.
 */
function skill(name: string) {
  const found = Competences.find('nom_EN', name);
  if (!found) throw new Error(`no skill ${name}`);
  return found;
}

/**
 * Hands back the level it was given, changed, so that a row or a test can build and start a level
 * in one expression.
 */
const started = (level: NewLevel): NewLevel => {
  startSkills(level);
  return level;
};

describe('skill points', () => {
  // Class 4 with Intelligence 3 would fall below one point and is raised to 1. In the last row
  // Intelligence goes from 13 to 14 and the modifier from 1 to 2: the new level gives 4 + 2, and
  // each of the four earlier levels gives one point more, 10 in total.
  it.each([
    [
      'class, Intelligence and race',
      firstLevel({ classe: barbarian, intelligence: 12, traits_raciaux: skilled }),
      { pc: 6, nblangue_sup: 0 },
    ],
    [
      'the reward of a favoured class',
      firstLevel({ classe: barbarian, intelligence: 12, bonpc_pred1: 1 }),
      { pc: 6, nblangue_sup: 0 },
    ],
    ['one at least', firstLevel({ classe: 4, intelligence: 3 }), { pc: 1, nblangue_sup: 0 }],
    ['of a later level', nextLevel('half-elf barbarian 4, Int 12'), { pc: 5, nblangue_sup: 0 }],
    [
      'a higher Intelligence counts for all levels, and brings a language',
      nextLevel('half-elf barbarian 4, Int 13', { intelligence: 1 }),
      { pc: 4 + 2 + 4, nblangue_sup: 1 },
    ],
  ])('%s', (_, level, expected) => {
    expect(started(level).record).toMatchObject(expected);
  });

  // The eighth dragon disciple level raises Intelligence by itself, which adds one point for each
  // of the 5 + 7 earlier levels to its own 4. The ninth must find that rise already settled and
  // give 4 alone, with no second language.
  it('the Intelligence that a level gives by itself is paid for once', () => {
    const classe = classIds.dragonDisciple;
    const eighth = started(nextLevel('human sorcerer 5 dragon disciple 7, Int 10', { classe }));
    const perso = eighth.character as Perso;
    // The ninth level is measured against the character, so the eighth has to be written onto it
    // and the totals recalculated before the next NewLevel is built.
    addLevel(perso, eighth.record);
    recalculate(perso);
    const ninth = started(new NewLevel(new NouveauPerso({ classe }), perso));
    expect([eighth.record, ninth.record]).toMatchObject([
      { pc: 4 + 12, nblangue_sup: 1 },
      { pc: 4, nblangue_sup: 0 },
    ]);
  });
});

describe('ranks', () => {
  // Two skills stand at 5, the most that a fifth level character can have, and one stands below at
  // 3, so that the order in which skills rise can be seen.
  const ranks = { perception_DM: 5, discretion_DM: 5, escalade_DM: 3 };
  // Builds a fresh level on each call, since adding and removing ranks changes the record.
  const sixth = () => started(nextLevel('human barbarian 5, Int 12', {}, { with: ranks }));

  it('no skill has more than the character has levels', () => {
    const level = sixth();
    // Goes from 5 to 6, the character's level once this one is taken; the next rank would be a
    // seventh and is refused.
    expect(addRank(level, skill('Perception'))).toBeUndefined();
    expect(addRank(level, skill('Perception'))).toBe('The rank in this skill is already at the maximum');
  });

  it('cost a point each, which a rank taken back returns', () => {
    const level = sixth();
    const all = pointsLeft(level);
    // Ends only when the points are spent, so each addRank in it has to succeed. Swim takes the
    // points left over once topSkills has nothing more to offer.
    while (pointsLeft(level) > 0) addRank(level, topSkills(level)[0] ?? skill('Swim'));
    expect(addRank(level, skill('Fly'))).toBe('No more skill point to invest');
    removeRank(level, skill('Perception'));
    expect(pointsLeft(level)).toBe(1);
    // The first removal returned the rank bought at this level. The five left were there before
    // it, so a second removal returns no point.
    removeRank(level, skill('Perception'));
    expect(pointsLeft(level)).toBe(1);
    clearRanks(level);
    expect(pointsLeft(level)).toBe(all);
  });

  it('the highest skills rise together, then the next ones', () => {
    const level = sixth();
    // topSkills is read once per call, before any rank is added, so a call raises one whole group.
    // The pair calls addRank for its effect and keeps just the name.
    const rise = () => topSkills(level).map((top) => [top.nom_EN, addRank(level, top)][0]);
    expect(rise()).toEqual(['Perception', 'Stealth']);
    // Perception and Stealth have reached 6, the maximum, so Climb at 3 is now the highest skill
    // that can still rise; a second call takes it from 4 to 5.
    expect(rise()).toEqual(['Climb']);
    expect(rise()).toEqual(['Climb']);
  });

  it('that a secret of lore gives cost nothing and cannot be sold', () => {
    // The powers in this list bring four ranks in Intimidate without drawing on the points. Taking
    // one back must leave both the ranks and the points as they were.
    const level = started(nextLevel('human barbarian 5, Int 12', { pouvoirs_de_classe_fin: '4120,4099,' }));
    const before = pointsLeft(level);
    expect(level.record.intimidation_DM).toBe(4);
    removeRank(level, skill('Intimidate'));
    expect([pointsLeft(level), level.record.intimidation_DM]).toEqual([before, 4]);
  });

  it('a new character has one rank in a skill at most', () => {
    const level = started(firstLevel({ classe: barbarian, intelligence: 12 }));
    // Nothing is there to raise before the first rank. After it Climb is at its maximum of 1, so
    // the list is empty again.
    expect(topSkills(level)).toEqual([]);
    addRank(level, skill('Climb'));
    expect(topSkills(level)).toEqual([]);
    recompute(level.record, 'resumeComp');
    expect(level.record.resumeComp).toBe('<b>Summary :</b> Climb +1 ; ');
  });
});

it('a domain makes a skill a class skill with the level that brings it', () => {
  const plants = started(nextLevel('human barbarian 4', { classe: 3, domaine_dru: 12 }));
  expect([skill('Knowledge (Nature)'), skill('Disguise')].map((one) => isClassSkill(plants, one))).toEqual([
    true,
    false,
  ]);
  // The new level is one of class 4, yet Climb counts through the barbarian levels already taken.
  const climber = started(nextLevel('human barbarian 4', { classe: 4 }));
  expect([skill('Climb'), skill('Craft (alchemy)')].map((one) => isClassSkill(climber, one))).toEqual([true, true]);
});

describe('languages', () => {
  const polyglot = '6680,';
  // A rank in Linguistics gives one language. The polyglot talent gives two more when it and a
  // rank first come together, whichever is second: 0 + 2 if the rank was there before, 1 + 2 if
  // the rank is new, and 0 if the character had both already.
  it.each<[string, string, Partial<NouveauPerso>, object, number]>([
    ['one for a rank in Linguistics', 'human barbarian 4', { linguistique_DM: 1 }, {}, 1],
    ['two with a gift of tongues', 'gnome barbarian 4', { linguistique_DM: 1 }, { owns: [116] }, 2],
    ['a bonus language of a class', 'human barbarian 4', { pouvoirs_de_classe_fin: '4202,8086,' }, {}, 2],
    [
      'the talent of a polyglot gives two to whoever has a rank',
      'human barbarian 4',
      { pouvoirs_de_classe_fin: polyglot },
      { with: { linguistique_DM: 1 } },
      2,
    ],
    ['and only once', 'human barbarian 4', {}, { owns: [6680], with: { linguistique_DM: 1 } }, 0],
    ['or with the first rank', 'human barbarian 4', { linguistique_DM: 1 }, { owns: [6680] }, 3],
  ])('%s', (_, who, collected, more, count) => {
    expect(languagesToLearn(nextLevel(who, collected, more))).toBe(count);
  });

  it('are learnt once, whatever the case, until there is none left', () => {
    const level = nextLevel('human barbarian 4', { nblangue_sup: 3 }, { with: { langues: '10,' } });
    // A name that matches a catalogue entry exactly is passed as that entry, any other as the text
    // typed, so both ways into learnLanguage are tried.
    const learn = (name: string) => learnLanguage(level, Langues.find('nom_EN', name) ?? name);
    const known = 'Your character already knows this language';
    expect(learn('Common')).toBe(known);
    expect(learn('Elven')).toBeUndefined();
    expect(learn('Thieves, Cant')).toBe('The name of a language cannot contain any comma');
    expect(learn('Thieves’ Cant')).toBeUndefined();
    // Case, the kind of apostrophe and the French name make no difference to whether a language is
    // known. Refusals cost nothing: of three languages to learn, Elven and the free-text one are
    // used, and one is left.
    expect(["thieves' cant", 'ELVEN', 'common', 'elfe'].map(learn)).toEqual([known, known, known, known]);
    expect(languagesLeft(level)).toBe(1);
    expect(learn('Dwarven')).toBeUndefined();
    expect(learn('Giant')).toBe('No more language to learn');
  });

  it('a French speaker who types no accents learns no language twice', () => {
    // The character already has language 9, and the name typed without its accent must be
    // recognised as that one.
    const level = nextLevel('human barbarian 4', { nblangue_sup: 1 }, { with: { langue: 'francais', langues: '9,' } });
    expect(learnLanguage(level, 'celeste')).toBe('Your character already knows this language');
  });
});
