/*
 * Checks skills from three sides: the breakdown of a single modifier, the printed line of usable
 * skills, and which skills count as class skills. character turns a phrase such as "human
 * barbarian 2, Str 14" and some extras into a finished Perso. The breakdown is worked out anew
 * from the context of that Perso, while the line, the class skill flags and the general bonus are
 * read from its fields. Bestiary creatures are asked through isClassSkillOfCreature.
 */
import { describe, expect, it } from 'vitest';
import type { Perso } from '../../src/model/perso';
import type { Skill } from '../../src/model/tables/skills-list';
import { contextOf } from '../../src/rules/character-context';
import { type SkillModifier, skillModifiers } from '../../src/rules/skills/breakdown';
import { isClassSkillOfCreature } from '../../src/rules/skills/creature-class-skills';
import { factCompTxt } from '../../src/rules/skills/skills-line';
import { character, type More } from './character';
import { creature, type Who } from './creature';

/**
 * A skill without an entry gives undefined, which fails toMatchObject, so a row cannot pass on a
 * skill that was left out.
 */
const of = (perso: Perso, skill: Skill) => skillModifiers(contextOf(perso)).get(skill);

describe('a skill', () => {
  // The total is ranks, ability, training and bonus less the penalty: 2 + 2 + 3 = 7 for the
  // trained climber. The penalty is held as a positive number, so 4 gives -4. Climbing with
  // ability 6 cannot come from Str 8, whose modifier is -1, so it proves that Dexterity took over.
  // The dancer has no ranks in acrobaties; its 6 is 4 ranks of dance and 2 for Cha 14.
  it.each<[string, string, More, Skill, Partial<SkillModifier>]>([
    [
      'class skills with ranks have 3 more',
      'human barbarian 2, Str 14',
      { with: { escalade_DM: 2 } },
      'escalade',
      { ranks: 2, ability: 2, training: 3, bonus: 0, penalty: 0, total: 7 },
    ],
    [
      'those without have not',
      'human barbarian 2, Str 14',
      {},
      'escalade',
      { isClassSkill: true, training: 0, total: 2 },
    ],
    [
      'other skills have not',
      'human barbarian 2',
      { with: { bluff_DM: 2 } },
      'bluff',
      { isClassSkill: false, total: 2 },
    ],
    ['armour hinders some', 'human barbarian 1', { worn: { armure: 1627 } }, 'escalade', { penalty: 4, total: -4 }],
    ['and others not', 'human barbarian 1', { worn: { armure: 1627 } }, 'bluff', { penalty: 0, total: 0 }],
    ['small creatures hide well', 'halfling barbarian 1, Dex 10', {}, 'discretion', { bonus: 4 }],
    ['the tiny climb by Dexterity', 'halfling rogue 8, Str 8, Dex 20', { on: [1184] }, 'escalade', { ability: 6 }],
    ['a headband knows a skill', 'human barbarian 5', { on: [1853] }, 'acrobaties', { ranks: 5 }],
    ['and its ranks count for feats', 'human barbarian 10', { on: [1853], owns: [156] }, 'acrobaties', { bonus: 6 }],
    [
      'luck counts once',
      'human barbarian 9',
      {
        on: [
          [3094, 0],
          [2650, 9],
        ],
      },
      'escalade',
      { bonus: 3 },
    ],
    ['knowledge needs ranks', 'human barbarian 1', {}, 'connaissances_nature', { isListed: false }],
    ['or a bard', 'human barbarian 1', { owns: [4] }, 'connaissances_nature', { isListed: true }],
    ['or an order that teaches it', 'human cavalier 1', { owns: [4972] }, 'connaissances_nature', { isListed: true }],
    ['no craft stands without ranks', 'human barbarian 1', {}, 'artisanat_armes', { isListed: false }],
    ['dull creatures know nothing by themselves', 'human barbarian 1, Int 3', {}, 'bluff', { isListed: false }],
    [
      'Versatile Performance stands in for other skills',
      'human barbarian 4, Cha 14',
      { owns: [3215], with: { representation_danse_DM: 4 } },
      'acrobaties',
      { total: 6 },
    ],
  ])('%s', (_, who, more, skill, expected) => {
    // Only the parts named in a row are compared, so each rule can be checked without spelling out
    // the rest.
    expect(of(character(who, more), skill)).toMatchObject(expected);
  });

  it('Versatile Performance lists a skill that had not been of use', () => {
    const bard = character('human barbarian 4, Cha 14', { owns: [3218], with: { representation_percussions_DM: 4 } });
    // Nothing is entered for dressage itself: 4 ranks of percussion and 2 for Cha 14 make the 6,
    // and the skill becomes listed without ranks of its own.
    expect(of(bard, 'dressage')).toMatchObject({ total: 6, isListed: true });
  });
});

describe('the line of skills', () => {
  // The form is told twice, in these record fields and as the pair [2825, 1009] in on; both have
  // to name the same power and creature.
  const asWolf = { sort_metamorphose: 2825, creature_metamorphosee: 1009 };
  const line = (who: string, more: More = {}) => character(who, more).comp_txt;

  it('has every skill that can be used, with its modifier', () => {
    // The whole line is compared, so a skill that needs ranks, such as a Knowledge, would fail the
    // test by appearing. Cha 7 gives the -2 and Wis 12 the +1.
    expect(line('human paladin 1, Cha 7, Wis 12')).toBe(
      'Acrobatics +0, Appraise +0, Bluff -2, Climb +0, Diplomacy -2, Disguise -2, Escape Artist +0, Fly +0, Heal +1, ' +
        'Intimidate -2, Perception +1, Ride +0, Sense Motive +1, Stealth +0, Survival +1, Swim +0',
    );
  });

  // The jump in brackets is the full modifier, not an addition: the barbarian's speed is worth 4,
  // so +2 becomes +6, and the halfling loses 4, from +2 to -2.
  it.each<[string, string, More, string]>([
    ['fast creatures jump farther', 'human barbarian 1, Dex 14', {}, 'Acrobatics +2 (+6 to jump),'],
    ['slow ones not so far', 'halfling paladin 1, Dex 10', {}, 'Acrobatics +2 (-2 to jump),'],
    ['a wolf flies no worse than a druid', 'human druid 8', { on: [[2825, 1009]], with: asWolf }, ', Fly +0,'],
    ['armour is told', 'human paladin 1', { worn: { armure: 1627 } }, 'Swim -4 ; <b>Armor Check Penalty</b> -4'],
    ['in French', 'human barbarian 1', { with: { langue: 'francais' } }, 'Acrobaties +0 (+4 pour sauter), Bluff +0'],
  ])('%s', (_, who, more, part) => {
    expect(line(who, more)).toContain(part);
  });

  it('specialties of one modifier stand together', () => {
    const skills = 'Climb +3, Knowledge (Arcana) +7, Knowledge (History) +7, Knowledge (Local) +3, Swim +3';
    // Specialties join only when both the skill and the modifier agree: Arcana and History share
    // +7, while Local keeps its own +3. What follows ' ; ' is no skill and has to pass through
    // untouched.
    expect(factCompTxt(`${skills} ; <b>Armor Check Penalty</b> -4`, 'english')).toBe(
      'Climb +3, Knowledge (Arcana, History) +7, Knowledge (Local) +3, Swim +3 ; <b>Armor Check Penalty</b> -4',
    );
    // Brackets alone do not make a group: neither the remark on jumping nor a single craft may
    // change.
    expect(factCompTxt('Acrobatics +2 (+6 to jump), Craft (bows) -1', 'english')).toBe(
      'Acrobatics +2 (+6 to jump), Craft (bows) -1',
    );
  });
});

describe('class skills', () => {
  it('come from classes, choices and bloodlines', () => {
    const perso = character('human sorcerer 1', { with: { comp_cla_plus: '26,', lignage: 88 } });
    // The entered 26 stays in front and 5 is added behind it. Each id keeps its comma, the last
    // one too.
    expect(perso.comp_cla_plus_final).toBe('26,5,');
    // The false flag for survie matters as much as the others, as it shows that the flags are not
    // simply all set.
    expect(perso).toMatchObject({
      connaissances_nature_cla: true,
      diplomatie_cla: true,
      artisanat_cla: true,
      survie_cla: false,
    });
  });

  // The three humanoid rows belong together: one hit die makes the creature's type count, none
  // leaves the skill out, and none with an entry in niveaux_de_classe brings it back through the
  // class.
  it.each<[string, string, Who, Skill, boolean]>([
    ['dragons know everything', 'dragon', {}, 'connaissances_plans', true],
    ['plants do not', 'plante', {}, 'connaissances_plans', false],
    ['humanoids with hit dice have a trade', 'humanoide', { bestiary: { nbDV: 1 } }, 'artisanat_arcs', true],
    ['others by their class alone', 'humanoide', { bestiary: { nbDV: 0 } }, 'artisanat_arcs', false],
    ['as members of a class', 'humanoide', { bestiary: { nbDV: 0, niveaux_de_classe: '1_2' } }, 'artisanat_arcs', true],
    [
      'an eidolon by choice',
      'exterieur',
      { slot: 'eidolon', allies: { eidolon_competences_de_classe: '12,' } },
      'intimidation',
      true,
    ],
  ])('%s', (_, type, who, skill, expected) => {
    // The new bestiary object replaces the one spread from who, so the row's own bestiary fields
    // are spread into it again; without that, nbDV and niveaux_de_classe would be lost.
    const c = creature({ ...who, bestiary: { type, ...who.bestiary } });
    expect(isClassSkillOfCreature(c, skill)).toBe(expected);
  });
});

// comp_mod is the bonus to all skills at once. Heroism gives +2 morale, so with the luckstone's +1
// and the -2 of being frightened it comes to 1. With Calm Emotions the morale bonus drops out and
// the luckstone's 1 is what remains.
it.each<[string, readonly number[], number]>([
  ['of bonuses of one type to all skills the highest counts', [2603, 1984], 2], // Heroism, Candle of Invocation
  ['other types and penalties add up', [2603, 2042, 1272], 1], // Luckstone, Frightened
  ['Calm Emotions ends those of morale', [2603, 2042, 3073], 1],
])('%s', (_, on, bonus) => {
  expect(character('human barbarian 1', { on }).comp_mod).toBe(bonus);
});
