/*
 * Makes sure that each favoured-class option which is not a pick in the level-up changes something
 * a player can see or spend. For each pair of race and class, a 12th-level character is worked out
 * once with the option taken at each level and once without it, and the two outcomes must differ.
 * The pairs come from the Races and Classes stores, so a new entry there is tested without a
 * change here, though its class may need an entry in `members`. The later tables pin exact results
 * for cases where options are shared between races or depend on a feature.
 */
import { expect, it } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { calcVarCompAni } from '../../../src/rules/creatures/progression';
import { skillPoints } from '../../../src/rules/creatures/training';
import { predOptText } from '../../../src/rules/leveling/favoured-class-texts';
import { isOffered } from '../../../src/rules/leveling/favoured-reward';
import { favouredThings } from '../../../src/rules/leveling/favoured-things';
import { createOptCode, isAddSortCode, predOptCode, racesOfParts } from '../../../src/rules/levels/favoured-class';
import { afficheView } from '../../../src/rules/sheet/page';
import { Classes } from '../../../src/store/classes';
import { Races } from '../../../src/store/races';
import { attackCode, items } from '../attacks/attack';
import { character, type More } from '../character';
import { textOf } from '../sheet/text';
import { nextLevel } from './new-level';

/** What a member of each class has and does, so that its options have something to work on. */
const members: Readonly<Record<string, More>> = {
  Alchemist: { on: [[4940, 1]] }, // Mutagen
  Barbarian: { owns: [1236, 1244] }, // Surprise Accuracy, Superstition
  Cavalier: { with: { att1: attackCode({ weapons: [items.longsword], modes: [42] }) } }, // Challenge
  Cleric: { owns: [32], with: { domaine_pre1: 13 } }, // Channel Negative Energy, Fire
  Oracle: { owns: [5082, 1189], with: { mystere_ora: 108, att1: attackCode({ weapons: [items.lance] }) } }, // Fire Breath, Lame
  Ranger: { owns: [3244] }, // Hunter's Bond
  Rogue: { owns: [4000], with: { talRoubMagie: '1112/0' } }, // Minor Magic
  Sorcerer: { with: { lignage: 87 } }, // Fey
  Wizard: { owns: [3361, 20], with: { ecole: 39 } }, // A familiar, Scribe Scroll, Evocation
  Druid: {
    owns: [3241],
    on: [[2825, 102]],
    with: { domaine_dru: 13, sort_metamorphose: 2825, creature_metamorphosee: 102 },
  }, // A companion and the Fire domain, in the shape of a dire wolf
};

/**
 * These go to each character in the comparison, so an option that improves a companion, mount or
 * familiar has a creature whose page can change.
 */
const allies = { compagnon_animal: 386, destrier: 411, familier: 437 };

/** All that an option may change: the pages, and the points to spend on companions. */
const outcome = (perso: Perso) =>
  [
    ...['', 'compagnon_animal_', 'destrier_', 'familier_', 'eidolon_'].map((prefix) =>
      afficheView(perso, prefix, true),
    ),
    skillPoints(perso, 'compAni', 2),
    skillPoints(perso, 'eidolon', 7),
    calcVarCompAni(perso, 'eidolon', 'evolutions'),
  ].join();

/** Further spells, talents and hexes are picked in the level-up, whose tests have them. */
const isPicked = (classId: number, raceId: number) =>
  isAddSortCode(classId, raceId) || predOptText(classId, raceId, 'english', true).includes('1/6 of a new');

/**
 * A race listed in racesOfParts can take the options of several races, and each becomes a test of
 * its own, with `part` counted from 1. Other races have just their own option and part 0. Pairs
 * without a text, or with an option that is picked in the level-up, are dropped.
 */
const options = Races.records.flatMap((race) =>
  Classes.records.flatMap((classe) =>
    (racesOfParts[race.id] ?? [race.id])
      .map((from, place) => ({ race, classe, from, part: racesOfParts[race.id] ? place + 1 : 0 }))
      .filter(({ from }) => predOptText(classe.id, from, 'english', true) !== '' && !isPicked(classe.id, from)),
  ),
);

it.each(options)(
  '$race.nom_EN $classe.nom_EN: the option of race $from does something',
  ({ race, classe, from, part }) => {
    const who = `${race.nom_EN} ${classe.nom_EN} 12, Int 14, Wis 14, Cha 14`;
    const more = { ...members[classe.nom_EN], allies };
    // The last thing is taken where an option offers several. An option that asks nothing has an
    // empty list, so `thing` is undefined and no value is passed on.
    const thing = favouredThings(nextLevel(who, {}, more), from).at(-1);
    // The inner `with` is merged by hand, since spreading `more` alone would let the new `with`
    // replace that of the member, for example the Fey bloodline of the sorcerer.
    const after = (code: string) =>
      outcome(character(who, { ...more, with: { ...more.with, classe_pred1: classe.id, bonspe_pred1: code } }));
    const none = createOptCode(classe.id, race.id);
    let code = none;
    // predOptCode adds one taking and returns the new code, so each result is fed into the next
    // call. Twelve takings matter for options that count in fractions: one taking of a sixth may
    // change nothing, twelve make two.
    for (let level = 1; level <= 12; level++)
      code = predOptCode(code, classe.id, race.id, part, thing?.value, thing?.value);
    expect(after(code)).not.toBe(after(none));
  },
);

// The code of a race with one option is a plain count, such as '10'. Half-elves and half-orcs have
// three parts, and in '0/8/0' the second was taken eight times. The prefix selects the page: empty
// for the character, otherwise that of the creature.
it.each<[string, string, string, More, string, string]>([
  ['an elf monk runs faster on top of fast movement', 'elf monk 10', '10', {}, '', 'Speed 70 ft'],
  ['a half-orc magus has the larger pool of humans', 'half-orc magus 8, Int 16', '0/8/0', {}, '', 'Arcane Pool (9/d'],
  ['a half-elf cleric harms more', 'half-elf cleric 6', '6/0/0', { owns: [32] }, '', '3d6+2'],
  ['the wolf of a halfling druid is lucky', 'halfling druid 8', '8', { owns: [3241] }, 'compagnon_animal_', 'luck +2'],
  ['the horse of a half-elf is as tough as that of an elf', 'half-elf cavalier 8', '0/0/8', {}, 'destrier_', 'hp 60'],
])('%s', (_, who, bonspe_pred1, more, prefix, text) => {
  // A first character is built just to learn the class id from its description, because the
  // favoured class has to be set when the real one is made.
  const classe_pred1 = character(who).classe1;
  const perso = character(who, { ...more, with: { classe_pred1, bonspe_pred1 }, allies });
  expect(textOf(afficheView(perso, prefix, true))).toContain(text);
});

it('a half-elf druid without a domain gives her companion skill ranks', () => {
  // Owning 3241 without setting domaine_dru is what makes her a druid with a companion and no
  // domain.
  const druid = character('half-elf druid 8', { owns: [3241], with: { classe_pred1: 3, bonspe_pred1: '8/0/0' } });
  expect(skillPoints(druid, 'compAni', 2)).toBe(15);
});

it.each([
  ['an elf rogue without Minor Magic has nothing to cast more often', 'elf rogue 3', {}, false],
  ['with it she has', 'elf rogue 3', { owns: [4000] }, true],
  ['a half-elf druid without a domain trains her companion', 'half-elf druid 3', { owns: [3241] }, true],
])('%s', (_, who, more, expected) => {
  // No option has been taken yet: isOffered must look at whether the character has something that
  // the option would improve.
  expect(isOffered(nextLevel(who, {}, more), 'option')).toBe(expected);
});
