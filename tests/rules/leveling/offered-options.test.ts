/*
 * Checks which powers the class options of a level offer, and that class features which ask
 * something are marked so that the step appears. `offered` builds the next level, takes its
 * features and flattens the resulting form to a list of values, in which the table looks for one
 * power. The last test asks the same of a family of feats through canTake.
 */
import { expect, it } from 'vitest';
import '../../../src/rules/leveling';
import { levels } from '../../../src/model/levels';
import { idSet } from '../../../src/rules/id-sets';
import { takeFeatures } from '../../../src/rules/leveling/class-choice';
import { classOptions } from '../../../src/rules/leveling/class-options';
import { optionForm } from '../../../src/rules/leveling/class-options/form';
import { canTake } from '../../../src/rules/leveling/feats';
import { Archetypes } from '../../../src/store/archetypes';
import { Classes } from '../../../src/store/classes';
import { Pouvoirs } from '../../../src/store/powers';
import type { More } from '../character';
import { nextLevel } from './new-level';

/** The powers that the class options of the next level offer. */
function offered(who: string, more: More): unknown[] {
  const level = nextLevel(who, {}, more);
  // The features of the new level have to be taken before the form is built, so that the options
  // they bring are included.
  takeFeatures(level);
  return optionForm(level).flatMap(({ fields }) => fields.flatMap(({ choices }) => choices.map(({ value }) => value)));
}

it('a feature that asks a question brings up the step of class options', () => {
  const givers = [...Classes.records, ...Archetypes.records];
  // The columns are lists of ids that end in a comma, so they join without a separator, and join
  // turns an undefined column into an empty string.
  const given = idSet(givers.flatMap((giver) => levels.map((level) => giver[`pou_niv${level}`])).join(''));
  const asking = classOptions.filter(({ questions }) => questions.length > 0).flatMap(({ features = [] }) => features);
  // The offending ids are collected and compared with an empty list, so a failure names them.
  // Features that no class or archetype gives are ignored.
  expect(asking.filter((id) => given.has(id) && !Pouvoirs.getById(id)?.pouvoir_de_classe_achoix)).toEqual([]);
});

// Many rows come in pairs that differ in one thing, such as an owned power or the race, so that
// this alone decides. Levels are those before the new one: 'alchemist 3' chooses for 4th level.
it.each<[string, string, number[], number, boolean]>([
  ['stink bombs need smoke bombs', 'human alchemist 3', [], 4932, false],
  ['and follow them', 'human alchemist 3', [4930], 4932, true],
  ['major magic needs minor magic', 'human rogue 3, Int 12', [], 4001, false],
  ['and follows it', 'human rogue 3, Int 12', [4000], 4001, true],
  ['a hasted assault comes late', 'human magus 5', [], 7669, false],
  ['maximized magic needs no other arcana', 'human magus 11', [], 7679, true],
  ['night vision needs low-light vision', 'human barbarian 1', [], 1247, false],
  ['which elves have', 'elf barbarian 1', [], 1247, true],
  ['swift foot can be taken again', 'human barbarian 3', [1232], 1232, true],
  ['an antipaladin can daze', 'human antipaladin 5', [], 5350, true],
  ['a mercy that came with a feat is not offered again', 'human paladin 5', [8362], 3641, false],
  ['a gunslinger trains with a further firearm', 'human gunslinger 8', [8350], 8351, true],
  ['and not with the same one', 'human gunslinger 8', [8350], 8350, false],
])('%s', (_, who, owns, power, isOffered) => {
  expect(offered(who, { owns }).includes(power)).toBe(isOffered);
});

it('Extra Mercy offers the mercies of the level that the paladin lacks', () => {
  const isOpen = canTake(nextLevel('human paladin 4', {}, { owns: [3639] }), true);
  // 1394 is the family of the feat, and its members stand for one mercy each. Requirements are
  // checked, so those of a higher level drop out, as does the mercy owned through 3639.
  const mercies = Pouvoirs.where((feat) => feat.deroule_sur_pouId === 1394 && isOpen(feat));
  expect(mercies.map(({ nom_EN }) => nom_EN)).toEqual(['Extra Mercy [Sickened]', 'Extra Mercy [Shaken]']);
});
