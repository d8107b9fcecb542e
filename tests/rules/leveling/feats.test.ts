/*
 * Checks how many feats a level brings, which feats can be taken, and what a feat asks once it is
 * chosen. featsToPick and featsLeft count, canTake and canPick filter, and the entries of
 * featChoices put their questions one after the other and write the answers into the record of the
 * level. The record is shared state: what was kept there counts as taken for the next question, so
 * the order of calls matters within a test. Feats are looked up by their English name in the
 * store, other powers by id.
 */
import { describe, expect, it } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { Pouvoir } from '../../../src/model/pouvoir';
import { featChoices } from '../../../src/rules/leveling/feat-choices';
import { canPick, canTake, featsLeft, featsToPick } from '../../../src/rules/leveling/feats';
import { addLevel } from '../../../src/rules/leveling/further-level';
import type { NewLevel } from '../../../src/rules/leveling/new-level';
import { isRempCond } from '../../../src/rules/prerequisites';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { Pouvoirs } from '../../../src/store/powers';
import { character, type More } from '../character';
import { firstLevel, nextLevel } from './new-level';

/**
 * A misspelt name stops the test here, instead of passing undefined on to a rule whose refusal
 * could look like the expected result.
 */
const feat = (name: string) => {
  const found = Pouvoirs.find('nom_EN', name);
  if (!found) throw new Error(`no feat ${name}`);
  return found;
};

// nextLevel names the level that the character has, so 'barbarian 2' is about 3rd level and
// 'barbarian 3' about 4th.
it.each([
  ['a new character', firstLevel({ classe: 1 }), 1],
  ['with a bonus feat', firstLevel({ classe: 1, traits_raciaux: '72,73,' }), 2],
  ['an odd level', nextLevel('human barbarian 2'), 1],
  ['an even level', nextLevel('human barbarian 3'), 0],
])('feats to pick: %s', (_, level, count) => {
  expect(featsToPick(level)).toBe(count);
});

describe('what can be taken', () => {
  // The second argument of canTake says whether requirements are checked. Without it, only what
  // the character already has counts.
  const takes = (level: NewLevel, checked: boolean) => (name: string) => canTake(level, checked)(feat(name));

  it('a feat once, and one that adds up again', () => {
    const level = nextLevel('human barbarian 2', {}, { owns: [feat('Alertness').id, feat('Toughness').id] });
    // The expectation for Toughness is read from the catalogue, so the test ties the answer to the
    // flag and not to one feat.
    expect(['Alertness', 'Toughness', 'Dodge'].map(takes(level, false))).toEqual([
      false,
      feat('Toughness').se_cumule,
      true,
    ]);
  });

  it('checked, only a feat whose requirements are met; one taken at this level counts', () => {
    const level = firstLevel({ classe: 1, force: 13, dexterite: 13, race: 6 });
    expect(['Power Attack', 'Cleave'].map(takes(level, true))).toEqual([true, false]);
    // Cleave requires Power Attack. Writing it into the record is enough, although the character
    // does not own it yet. takes calls canTake anew below, after the change.
    level.record.dons = `${feat('Power Attack').id},`;
    expect(takes(level, true)('Cleave')).toBe(true);
  });

  it.each<[name: string, who: string, more?: More]>([
    ['Improved Natural Armor', 'human alchemist 10, Con 14'],
    ['Improved Natural Attack (Bite)', 'tengu fighter 10'],
    ['Improved Natural Attack (Hooves)', 'human druid 10'],
    ['Ability Focus (Poison)', 'human druid 10'],
    ['Quicken Spell-Like Ability (Darkness)', 'drow fighter 10'],
    ['Quicken Spell-Like Ability', 'tiefling fighter 10'],
    ['Improved Natural Attack', 'tengu fighter 10'],
    ['Ability Focus', 'human druid 10'],
    ['Multiattack', 'human druid 10'],
    ['Summoner&apos;s Call', 'human summoner 2'],
    ['Favored Defense', 'human ranger 2', { owns: [3771] }],
    ['Deep Gaze', 'svirfneblin fighter 2'],
  ])('%s only for somebody with what it improves', (name, who, more) => {
    // The same feat is tried on a plain fighter and on somebody who has what it improves. A rule
    // that refuses or accepts everybody would fail one of the two.
    expect(takes(nextLevel('human fighter 10, Con 14'), true)(name)).toBe(false);
    expect(takes(nextLevel(who, {}, more), true)(name)).toBe(true);
  });

  // These are near misses of the rows above. The drow who qualifies after level 10 does not after
  // level 8, and the tengu whose bite can be improved still lacks the further attacks for
  // Multiattack. Abilities under `on` are merely active for a while and must not meet a
  // requirement.
  it.each<[rule: string, name: string, who: string, more?: More]>([
    ['another spell', 'Quicken Spell-Like Ability (Fireball)', 'drow fighter 10'],
    ['too low a caster level', 'Quicken Spell-Like Ability (Darkness)', 'drow fighter 8'],
    ['a spell that is prepared', 'Empower Spell-Like Ability', 'human wizard 10, Int 18'],
    ['a bite alone', 'Multiattack', 'tengu fighter 10'],
    ['a deity', 'Godless Healing', 'human fighter 2', { with: { dieu: 1 } }],
    ['wings for a while', 'Hover', 'human fighter 2', { on: [[2599, 5]] }],
    ["a barbarian's trick for a while", 'Extra Rage Power', 'human fighter 2', { on: [6087] }],
    ['weapons learnt for a while', 'Weapon Focus [Longsword]', 'human wizard 2', { on: [2981] }],
  ])('not with %s: %s', (_, name, who, more) => {
    expect(takes(nextLevel(who, {}, more), true)(name)).toBe(false);
  });

  it('what a ring casts is no spell-like ability of its wearer', () => {
    const wearer = character('human fighter 10', { worn: { doigt1: 2865 } });
    // This proves that the ring does add the spell to pou_mag. Otherwise the refusal below could
    // come from a ring that has no effect.
    expect(wearer.pou_mag).toContain('1197');
    expect(isRempCond('pouMag:1197_1//', wearer, undefined)).toBe(false);
  });

  it('a feat for one thing of many stands in its family, which is listed with the same feats', () => {
    const listedWith = (power?: Pouvoir) => [power?.don_animaux, power?.don_de_combat, power?.don_sup_mag];
    for (const name of ['Improved Natural Attack (Bite)', 'Elemental Spell [Fire]', 'Point-Blank Master [Longbow]']) {
      // deroule_sur_pouId leads from the feat for one thing to its family. The three flags must
      // agree, or the two would turn up in different lists.
      expect(listedWith(Pouvoirs.getById(feat(name).deroule_sur_pouId))).toEqual(listedWith(feat(name)));
    }
  });
});

describe('what a feat is taken for', () => {
  // The number of answers selects the question: none asks the first, one asks the second, and so
  // on. The earlier answers are handed over too, since later choices depend on them.
  const ask = (level: NewLevel, id: number, ...answers: number[]) =>
    featChoices[id].questions[answers.length].choices(level, answers).map(({ value }) => Number(value));
  // The answers are written into the record of the given level, so a second call on the same level
  // builds on the first.
  const keep = (level: NewLevel, id: number, ...answers: number[]) => {
    featChoices[id].keep(level, answers);
    return level.record;
  };

  it('a talent with what it brings: a spell, a weapon to focus on, or one more combat feat', () => {
    const [extraTalent, minorMagic, majorMagic, weaponTraining, combatTrick] = [5592, 4000, 4001, 4012, 3996];
    // A function, so that each question starts with a fresh record and nothing kept by one call
    // affects the next.
    const rogue = () => nextLevel('human rogue 2, Int 14');
    expect(ask(rogue(), extraTalent)).toEqual(expect.arrayContaining([minorMagic, weaponTraining, combatTrick]));
    expect(ask(rogue(), extraTalent)).not.toContain(majorMagic);
    expect(ask(nextLevel('human rogue 2, Int 14', {}, { owns: [minorMagic] }), extraTalent)).toContain(majorMagic);
    const [spell] = ask(rogue(), extraTalent, minorMagic);
    expect(keep(rogue(), extraTalent, minorMagic, spell)).toMatchObject({ talRoubMagMin: `${spell}` });
    // The feat is the third question, so the second needs an answer as well. Weapon training has
    // no spell to choose there and passes 0.
    expect(ask(rogue(), extraTalent, weaponTraining, 0)).toContain(feat('Weapon Focus [Dagger]').id);

    const level = rogue();
    keep(level, extraTalent, combatTrick);
    level.record.dons = `${extraTalent},`;
    // 3rd level brings one feat, which Extra Rogue Talent uses up. Combat Trick gives one in
    // return, so one is left, but it must be a combat feat: Dodge can be picked, Alertness cannot.
    expect(featsLeft(level)).toBe(1);
    expect(['Dodge', 'Alertness'].map((name) => canPick(level, false)(feat(name)))).toEqual([true, false]);
  });

  it('a hex of the tier that the witch has reached, not one that she has or has just taken', () => {
    const hex = (id: number, niv_min_typ: number) =>
      new Pouvoir({ id, numId: id, nom_EN: `Hex ${id}`, type: 'malefice', niv_min_typ, pouvoirs_ajoutes_glob: '57,' });
    Pouvoirs.add(hex(9201, 0), hex(9202, 1), hex(9203, 0));
    // Hexes from the catalogue are cut off by the id, which leaves the three made above.
    const offered = (...owns: number[]) =>
      ask(nextLevel('human barbarian 2', {}, { owns }), 5491).filter((id) => id > 9200);
    expect(offered()).toEqual([9201, 9203]);
    // Owning 5190 opens the next tier, so 9202 appears, while 9203 goes because it is owned.
    expect(offered(5190, 9203)).toEqual([9201, 9202]);

    const level = nextLevel('human barbarian 2');
    const hexes = ask(level, 5491);
    keep(level, 5491, hexes[0]);
    // The kept hex must vanish at once, although it stands only in the record and not yet among
    // the character's powers.
    expect(ask(level, 5491)).toEqual(hexes.slice(1));
  });

  it('the second skill has the ability of the first', () => {
    const level = nextLevel('human barbarian 2');
    const climb = 4;
    const swim = 31;
    // Climb and Swim are the two Strength skills, so after the first just one is left.
    expect(ask(level, 7545, climb)).toEqual([swim]);
    expect(keep(level, 7545, climb, swim).sangHermeen).toBe('4,31,');
  });

  it('a spell of a class that the character casts from', () => {
    const level = nextLevel('human sorcerer 2', {}, { with: { grimoire1: '1136,1098,' } });
    // The first question is about the class, here 4 for the sorcerer, the second about a spell
    // from its book. Both are kept as a pair, '4_1136,'. A barbarian casts nothing and gets an
    // empty list.
    expect(ask(level, 5442)).toEqual([4]);
    expect(ask(level, 5442, 4)).toContain(1136);
    expect(keep(level, 5442, 4, 1136).con_magiques_min).toBe('4_1136,');
    expect(ask(nextLevel('human barbarian 2'), 5442)).toEqual([]);
  });

  it('a bloodline whose skill the character has learnt best, and then its powers', () => {
    const powers = [3295, 3296];
    Pouvoirs.add(...powers.map((id) => new Pouvoir({ id, numId: id, nom_EN: `Power ${id}` })));
    const level = nextLevel('human barbarian 2', {}, { owns: [feat('Skill Focus [Heal]').id] });
    const [celestial, draconic] = [69, 83];
    expect(ask(level, 7841)).toContain(celestial);
    expect(ask(level, 7841)).not.toContain(draconic);
    keep(level, 7841, celestial);
    expect(level.record.etrangeHeritage_1).toBe(celestial);
    // The powers depend on the bloodline that keep has just written, so 7842 can be asked only
    // after 7841 was answered. Sorting leaves the order of the offer open.
    expect(ask(level, 7842).toSorted()).toEqual(powers);
  });

  it('the Arcane bloodline with the bond that it begins with, and with a school in the end', () => {
    const [arcane, familiar, bondedObject, metamagicAdept] = [95, 3361, 1, 3362];
    const focus = feat('Skill Focus [Knowledge (Planes)]').id;
    const level = nextLevel('human barbarian 2', {}, { owns: [focus] });
    expect(ask(level, 7841)).toContain(arcane);
    // toSorted without a comparator compares as text, which puts '1' before '3361'.
    expect(ask(level, 7841, arcane).toSorted()).toEqual([bondedObject, familiar]);
    const perso = level.character as Perso;
    addLevel(perso, keep(level, 7841, arcane, familiar));
    // addLevel stores the choice; the familiar's level is a derived value and is read after the
    // character has been recalculated.
    recalculate(perso);
    expect(perso.familier_niv).toBe(1);

    const later = nextLevel(
      'human barbarian 16',
      {},
      { owns: [bondedObject, focus, metamagicAdept], with: { option_baz: `__etrangeHeritage_1:${arcane}__` } },
    );
    // This character already has the bonded object, so no bond is left to ask for. The eight
    // choices of 7843 are the schools of magic.
    expect(ask(later, 7841, arcane)).toEqual([]);
    expect(ask(later, 7843)).toHaveLength(8);
  });

  it('each time it is taken, another kind of creature', () => {
    const [animals, dragons] = [2, 4];
    // The kind chosen earlier, 2, is stored in option_baz of the character, the new one goes into
    // the record. Both places have to be searched: 2 is missing from the start, and 4 once it has
    // been kept.
    const level = nextLevel('human barbarian 2', {}, { owns: [7859], with: { option_baz: '__jugementPartial:2,__' } });
    expect(canTake(level, false)(feat('Favored Judgment'))).toBe(true);
    expect(ask(level, 7859)).toContain(dragons);
    expect(ask(level, 7859)).not.toContain(animals);
    expect(keep(level, 7859, dragons).jugementPartial).toBe('4,');
    expect(ask(level, 7859)).not.toContain(dragons);
  });

  it('the powers of a heritage are learnt with one feat each', () => {
    // option_baz holds `name:value` pieces between double underscores. The second choice is added
    // as '__etrangeHeritage_1:69__etrangeHeritage_2:3295,__'.
    const heritage = (chosen: string) => ({ owns: [7841], with: { option_baz: `__etrangeHeritage_1:69__${chosen}` } });
    expect(ask(nextLevel('human barbarian 12', {}, heritage('')), 7842)).toEqual([3295, 3296]);
    const later = nextLevel('human barbarian 16', {}, heritage('etrangeHeritage_2:3295,__'));
    // The later feat puts its own power first and then what the earlier one left over: 3295 is
    // already learnt, so 3296 remains.
    expect(ask(later, 7843)).toEqual([3297, 3296]);
  });

  it('an evolution with its energy, or without', () => {
    const level = nextLevel('human barbarian 2');
    const gills = 7;
    const resistance = 26;
    expect(ask(level, 7848, gills)).toEqual([]);
    expect(ask(level, 7848, resistance)).toEqual([0, 1, 2, 3, 4]);
    // The last number is the energy, 0 where none was asked for. The next call on the same level
    // appends '26_1_2,' instead of replacing this entry.
    expect(keep(level, 7848, gills).familierEvolue).toBe('7_1_0,');
    expect(keep(level, 7848, resistance, 2).familierEvolue).toBe('7_1_0,26_1_2,');
  });

  it('every feat names what it offers, to a caster and one after the other', () => {
    const level = nextLevel('human sorcerer 4', {}, { with: { grimoire1: '1136,' } });
    for (const id of Object.keys(featChoices).map(Number)) {
      const [first, ...later] = featChoices[id].questions;
      const chosen = [first.choices(level, []).at(0)];
      // A feat with nothing to offer at its first question is not followed further. Otherwise each
      // question receives the values chosen so far, as in the level-up.
      for (const { choices } of chosen[0] ? later : []) {
        const answers = chosen.map((choice) => choice?.value);
        chosen.push(choices(level, answers).at(0));
      }
      // A missing choice is accepted, because this sorcerer cannot use every feat. A choice that
      // exists needs a text and a real number: Number.isFinite does not convert, so a numeric
      // string fails.
      expect(chosen.every((choice) => !choice || (choice.text !== '' && Number.isFinite(choice.value)))).toBe(true);
    }
  });
});
