/*
 * Checks the small language in which powers and classes state their prerequisites. A condition is
 * judged against a character, a level being taken, or both together, so that choices made in the
 * new level already count. The tables map each condition text to its expected answer, and
 * `answers` builds the same shape from the code. Later tests run over the whole store, checking
 * that its conditions are well formed and that a shared applicant answers like single questions.
 */
import { describe, expect, it } from 'vitest';
import { NouveauPerso } from '../../src/model/nouveau-perso';
import type { Perso } from '../../src/model/perso';
import { Applicant, isRempCond, meets } from '../../src/rules/prerequisites';
import { Classes } from '../../src/store/classes';
import { Sorts } from '../../src/store/power-lists';
import { Pouvoirs } from '../../src/store/powers';
import { listOf } from '../../src/text/id-lists';
import { character, type More } from './character';

type Conditions = Record<string, boolean>;

/**
 * Returns a record with the same keys as the table, so one toEqual checks them all and a failure
 * names the texts that differ. The power matters to conditions that count how often it is owned.
 */
function answers(conditions: Conditions, who: Perso | undefined, levelUp?: Partial<NouveauPerso>, power = 0) {
  const level = levelUp && new NouveauPerso(levelUp);
  return Object.fromEntries(
    Object.keys(conditions).map((text) => [text, isRempCond(text, who, level, '', Pouvoirs.getById(power))]),
  );
}

// Each item ends in "//", a single bar separates values within an item, and a double bar separates
// whole ways to meet the condition. A barbarian 1 has an attack bonus of 1, so 99 marks what must
// fail. Where 99 still gives true without an alternative, the item was not read, and what is not
// read does not forbid. An unknown kind such as xyz does fail.
it('conditions are items that all have to hold, with alternatives inside and between them', () => {
  const conditions = {
    '': true,
    'BBA:1//': true,
    'BBA:2//': false,
    'BBA:99|1//': true,
    'BBA:99//||BBA:1//': true,
    'BBA:99//||BBA:98//||BBA:1//': true,
    // What is not closed, or stands behind an empty item, is not read.
    'BBA:99': true,
    '//BBA:99//': true,
    'BBA:1////BBA:99//': true,
    'pou:255//': true,
    // An empty alternative ends the item.
    'BBA:|1//': false,
    'xyz:1//': false,
  };
  expect(answers(conditions, character('human barbarian 1'))).toEqual(conditions);
});

describe('a character', () => {
  // Listed ids must all be owned, while feats of a kind count once each: 1357 and twice 1358 make
  // 2. Saves are base values, as Ref1 holds at paladin 4 despite Dex 8. A number may be followed
  // by + for at least, - for at most or = for exactly, and another sign fails. Caster levels of
  // two classes are not added: sorcerer 4 and druid 1 meet nls:4 but not nls:5.
  it.each<[string, string, More, Conditions]>([
    [
      'has the powers that it chose and those that its classes give',
      'human paladin 2',
      { owns: [1490, 182] },
      {
        'pou:24,//': true, // Divine Grace
        'pou:1490,24,//': true,
        'pou:1490,25,9,//': false,
        'sanpou:9,//': true,
        'sanpou:9,1490,//': false,
        'poucla:24,//': true,
        'poucla:1490,//': false,
      },
    ],
    [
      'meets a family of feats with any of its variants',
      'human barbarian 1',
      { owns: [255] },
      { 'pou:250,//': true, 'pou:251,//': false },
    ],
    [
      'counts feats of a kind once each',
      'human barbarian 1',
      { owns: [1357, 1358, 1358, 1084, 20, 1403] },
      { 'nbdCri:2//': true, 'nbdCri:3//': false, 'nbdMeta:1//': true, 'nbdCrea:1//': true, 'nbdCrea:2//': false },
    ],
    [
      'has saves, scores and ranks',
      'human paladin 4, Str 13, Dex 8',
      { with: { acrobaties_DM: 2, artisanat_armes_a_feu_DM: 5 } },
      {
        'JS:Ref1,Vig4,//': true,
        'JS:Ref2,//': false,
        'carac:for13//carac:dex8//': true,
        'carac:dex9//': false,
        'comp:1_2,//': true,
        'comp:1_3,//': false,
        'comp:93_5,//': true,
        'comp:96_1,//': false,
      },
    ],
    [
      'is someone',
      'elf sorcerer 7',
      { with: { alignement: 'CG', dieu: 3, langues: '10,18,', domaine_dru: 12 } },
      {
        'niv:7//': true,
        'niv:8//': false,
        'niv:7-//': true,
        'niv:6-//': false,
        'race:3//': true,
        'race:6//': false,
        'AL:LG|CG//': true,
        'dieu:3//': true,
        'dieu:0//': false,
        'lang:10,18,//': true,
        'lang:11,//': false,
        'dom:0//': true,
        'dom:12//': true,
        'dom:13//': false,
        'tai:5+//': true,
        'tai:5=//': true,
        'tai:4-//': false,
        'tai:5*//': false,
        'nbmains:2//': true,
        'vd:vol//': false,
      },
    ],
    [
      'counts as both parents',
      'half-orc fighter 4',
      {},
      { 'race:2//': true, 'race:6//': true, 'race:8//': true, 'race:3//': false },
    ],
    [
      'casts spells',
      'human sorcerer 4 druid 1, Cha 16, Wis 12',
      { with: { grimoire1: '1136,' } },
      {
        'nls:4//': true,
        'nls:5//': false,
        'nls:pro4//': true,
        'nls:div2//': false,
        'nivSort:pro2//': true,
        'nivSort:dis0//': false,
        'nlsan:4//': true,
        'sort:1136,//': true,
        'sort:2609,//': false,
        'ecoSort:Evo1//': true,
        'sortReg:pro_reg_feu_0//': true,
        'sortReg:pro_reg_feu_4//': false,
        'sortReg:pro_reg_froid_0//': false,
        'sort0:div//': true,
        'sort0:pro//': false,
      },
    ],
    ['channels energy', 'human paladin 4', {}, { 'cana:pos//': true, 'cana:neg//': false, 'cana:tou//': true }],
    ['channels to command undead', 'human oracle 7', { owns: [5104] }, { 'cana:neg//': false, 'cana:tou//': true }],
  ])('%s', (_, who, more, conditions) => {
    expect(answers(conditions, character(who, more))).toEqual(conditions);
  });

  it('can take a power again only so often', () => {
    const toughness = 1486;
    const times = (count: number) => character('human barbarian 9', { owns: Array(count).fill(toughness) });
    const conditions = { 'nb:eid//': true, 'nb:2//': false };
    // Two copies already use up the limit of nb:2, while nb:eid still allows a third; with three
    // owned it fails as well.
    expect(answers(conditions, times(2), { classe: 1 }, toughness)).toEqual(conditions);
    expect(answers({ 'nb:eid//': false }, times(3), { classe: 1 }, toughness)).toEqual({ 'nb:eid//': false });
  });
});

describe('the level being taken counts', () => {
  // Sorcerer 2 adds 1 to the barbarian's attack bonus of 1, so BBA:2 holds and BBA:3 does not. In
  // the second row `force: 1` is an increase, from 12 to 13.
  it.each<[string, string, Partial<NouveauPerso>, Conditions]>([
    [
      'for levels, attack and saves',
      'human barbarian 1 sorcerer 1',
      { classe: 4 },
      { 'niv:3//': true, 'BBA:2//': true, 'BBA:3//': false, 'classe:4_2//': true, 'classe:1_2//': false },
    ],
    [
      'with its feats, score and ranks',
      'human barbarian 3, Str 12',
      { classe: 1, dons: '1372,', force: 1, survie_DM: 1 },
      { 'pou:1372,//': true, 'carac:for13//': true, 'comp:30_1,//': true },
    ],
    [
      'with its spells',
      'human barbarian 1',
      { classe: 4, sorts1: '1136,' },
      { 'sort:1136,//': true, 'nls:pro1//': true, 'nivSort:pro1//': true },
    ],
    [
      'for a companion',
      'human druid 3',
      { classe: 3, pouvoirs_de_classe_fin: '3241,' },
      { 'compAni:4//': true, 'compAni:5//': false, 'fam:1//': false },
    ],
  ])('%s', (_, who, levelUp, conditions) => {
    expect(answers(conditions, character(who), levelUp)).toEqual(conditions);
  });
});

it('before the character exists, the first level says who it is', () => {
  // Here `force` is the full score of 13, not an increase, because there is no character to add it
  // to.
  const elf = { race: 3, force: 13, alignement: 'LG', niveau_crea: 1 };
  const ofPaladin = {
    'BBA:1//': true,
    'carac:for13//AL:LG//race:3//tai:5=//nbmains:2//niv:1//': true,
    'nls:1//': false,
  };
  expect(answers(ofPaladin, undefined, { ...elf, classe: 8 })).toEqual(ofPaladin);
  const ofDruid = {
    'BBA:1//': false,
    'nls:div1//nivSort:1//sort0:div//': true,
    'armu:2//bouc:1//': true,
    'armu:3//': false,
  };
  expect(answers(ofDruid, undefined, { ...elf, classe: 3 })).toEqual(ofDruid);
});

describe('proficiencies', () => {
  const falchion = 51;
  const greataxe = 58;
  const orcDoubleAxe = 85;

  // One martial weapon is enough for gue1, but not for the whole group gue. In the last row the
  // barbarian takes another barbarian level, so the armor and shields come from the two feats and
  // not from the class.
  it.each<[string, string, readonly number[], Partial<NouveauPerso> | undefined, Conditions]>([
    [
      'single weapons beside a group',
      'Falchion, Simple weapons',
      [],
      undefined,
      {
        'arme:cou,//': true,
        'arme:gue,//': false,
        'arme:gue1,//': true,
        [`arme:5,${falchion},//`]: true,
        [`arme:${greataxe},//`]: false,
      },
    ],
    ['everybody has fists', '', [], undefined, { 'arme:1,//': true, [`arme:${falchion},//`]: false }],
    ['every weapon', 'All weapons', [], undefined, { 'arme:gue,//': true, [`arme:${orcDoubleAxe},//`]: true }],
    [
      'orc weapons are martial ones for orcs',
      'Martial weapons, Simple weapons',
      [87],
      undefined,
      { [`arme:${orcDoubleAxe},//`]: true, 'arme:79,//': false },
    ],
    [
      'a new class brings its own, a further level of it nothing',
      '',
      [],
      { classe: 8 },
      { 'arme:gue,//': true, 'armu:3//bouc:1//': true, 'bouc:2//': false },
    ],
    ['feats of the level count', 'Simple weapons', [], { classe: 1, dons: '1468,1464,' }, { 'armu:3//bouc:2//': true }],
  ])('%s', (_, expertise, owns, levelUp, conditions) => {
    const who = character('human barbarian 1', { owns });
    // Overwrites what the barbarian class gave, so that the starting proficiencies are those of
    // the row alone.
    Object.assign(who, { expertise, expertise_armures: 0, expertise_boucliers: 0 });
    expect(answers(conditions, who, levelUp)).toEqual(conditions);
  });
});

it('every condition of a power or class is well formed: each item ends in "//", each id of a list in ","', () => {
  const list = 'pou|sanpou|poucla|arme|comp|sort|JS|lang';
  // Kinds in `list` need a comma before the closing "//", so 'pou:24,//' passes and 'pou:24//'
  // does not. The lookahead keeps them out of the looser second branch; since it includes the
  // colon, compAni is not mistaken for comp. This matters because an item that is not closed
  // properly is skipped and would count as met. The loremaster's keyword stands bare at the end.
  const wayToMeet = new RegExp(
    `^((${list}):([^|/]+,\\|)*[^|/]+,//|(?!(${list}):)\\w+:([^|/]+\\|)*[^|/]+//)*(gardien_du_savoir)?$`,
  );
  // Splitting on the double bar first leaves just the single bars inside items for the pattern to
  // handle.
  const malformed = [...Pouvoirs.records, ...Classes.records].filter(({ conditions }) =>
    conditions.split('||').some((way) => !wayToMeet.test(way)),
  );
  expect(malformed.map(({ id, conditions }) => `${id} ${conditions}`)).toEqual([]);
});

it('a picker of all powers offers what single questions would, from one applicant', () => {
  const who = character('human paladin 5 sorcerer 6');
  const levelUp = new NouveauPerso({ classe: 4 });
  // One applicant serves all powers, so nothing that it keeps from one question may change the
  // answer to the next. Comparing with a fresh question for each power shows this.
  const applicant = new Applicant(who, levelUp);
  const offered = Pouvoirs.where((power) => meets(applicant, power.conditions, power));
  const askedSingly = Pouvoirs.where((power) => isRempCond(power.conditions, who, levelUp, '', power));
  expect(offered.map(({ id }) => id)).toEqual(askedSingly.map(({ id }) => id));
  const names = offered.map((power) => power.nom_EN);
  expect(names).toContain('Vital Strike');
  // The attack bonus is 5 + 3 = 8 with the seventh sorcerer level, enough for the 6 of Vital
  // Strike but not for the 16 of the greater feat.
  expect(names).not.toContain('Greater Vital Strike');
});

it('a loremaster needs lore, feats that serve it and divinations', () => {
  const divinations = Sorts.records.filter((spell) => spell.ecole === 'Div' && Number(spell.Ens) >= 3);
  const lore = { connaissances_histoire_DM: 7, connaissances_plans_DM: 7 };
  const feats = [20, 1084, 1085, 182];
  // The refusals each take one thing from the set that qualifies: the ranks in both lore skills,
  // the first feat, or the seventh divination. This shows that each requirement counts on its own.
  const knows = (ranks: Partial<Perso>, owns: readonly number[], spells: number) =>
    isRempCond(
      'gardien_du_savoir',
      character('human sorcerer 12', {
        owns,
        with: { ...ranks, grimoire1: listOf(divinations.slice(0, spells).map((spell) => spell.id)) },
      }),
      undefined,
    );
  expect(knows(lore, feats, 7)).toBe(true);
  expect([knows({}, feats, 7), knows(lore, feats.slice(1), 7), knows(lore, feats, 6)]).toEqual([false, false, false]);
});
