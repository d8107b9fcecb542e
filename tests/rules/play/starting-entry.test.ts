/** What a plain tap on "Activation" gives, with all that the form offers left as it is. */

import { expect, it } from 'vitest';
import { powerIds } from '../../../src/model/ids/powers';
import type { SlotPrefix } from '../../../src/model/tables/creature-slots';
import { contextOf } from '../../../src/rules/character-context';
import { startingEntry } from '../../../src/rules/play/starting-entry';
import { switchOn } from '../../../src/rules/play/switching';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { afficheView } from '../../../src/rules/sheet/page';
import { Pouvoirs } from '../../../src/store/powers';
import { attackCode, items } from '../attacks/attack';
import { character, type More } from '../character';
import { textOf } from '../sheet/text';

const [HEAVY_SHIELD, DIRE_WOLF, BIPED] = [1639, 102, 1];
/**
 * Rows that look for a longsword in the sheet need this attack, since it puts the weapon there.
 */
const sword = { att1: attackCode({ weapons: [items.longsword] }) };

/**
 * Builds the character, switches the power on with the values its form starts with, recalculates
 * and returns the sheet as text. The prefix names the creature that gets the power and whose sheet
 * is read; an empty one means the character.
 */
function sheetAfter(who: string, more: More, power: number, prefix: '' | SlotPrefix): string {
  const perso = character(who, more);
  const chosen = Pouvoirs.getById(power);
  // Stops with the id when a power is unknown, which is easier to trace than a text missing from
  // the sheet.
  if (!chosen) throw new Error(`no power ${power}`);
  // The context is the character's own even when the power goes on a creature; only the prefix
  // tells startingEntry about the target.
  switchOn(perso, prefix, chosen, startingEntry(contextOf(perso), chosen, prefix));
  // The sheet is read from worked-out values, so this has to come after the switch and before the
  // view.
  recalculate(perso, { everything: true });
  return textOf(afficheView(perso, prefix, true));
}

const herald = 'human cavalier 4 bard 1 battle herald 5';
const [STRENGTH, PROTECTION, DEFENSE, WAVES] = [16, 27, 122, 113];

// The numbers include what the character has anyway. A barbarian 5 attacks at +5, so Reckless
// Abandon at 2 points gives +7 and lowers AC 10 to 8. A bard 4 has +3, and Inspire Courage makes
// it +4 with 1 more damage. Magic Fang improves a single claw, so the two claws of a row differ by
// 1.
it.each<[feature: string, who: string, More, power: number, shown: string[], prefix?: '' | SlotPrefix]>([
  ['Inspire Courage', 'human bard 4', { with: sword }, 10, ['longsword, +4 (1d8+1,']],
  ['Inspire Competence', 'human bard 4', {}, 3225, ['Perception +2']],
  ['Strength Surge', 'human cleric 8', { with: { domaine_pre1: STRENGTH } }, 3725, ['CMB +10']],
  ['Resistant Touch', 'human cleric 8', { with: { domaine_pre1: PROTECTION } }, 3754, ['Fort +6']],
  ['Deflection Aura', 'human cleric 8', { with: { domaine_pre1: DEFENSE } }, 4640, [', Deflection Aura (20', 'AC 12']],
  ['Holy Shield', 'human paladin 8', { worn: { bouclier: HEAVY_SHIELD } }, 7920, ['AC 10']],
  ['Shield Ally, Greater', 'human summoner 12', {}, 5236, ['AC 14']],
  ['Ice Armor', 'human oracle 8', { with: { mystere_ora: WAVES } }, 5148, ['AC 16']],
  ['Reckless Abandon', 'human barbarian 5', { with: sword }, 6087, ['AC 8', 'longsword, +7']],
  ['Iron Limb Defense', 'human monk 8', {}, 6577, ['AC 14', 'CMD 20']],
  ['Stand Firm', herald, {}, 8515, ['Fort +9']],
  ['Banner', herald, {}, 4998, ['Fear effects &ndash; +2 (morale)', 'Charge &ndash; +1 (morale)']],
  ['Sound the Charge', herald, { with: sword }, 5965, ['longsword, +11/+6 (1d8+2,', '+10 ft when charging']],
  ['Crippling Critical', 'human fighter 1', {}, 5434, ['Speed 15 ft']],
  ['Strength damage', 'human wizard 11, Str 10', {}, 1298, ['Ability Damage [strength] (-1)']],
  ['Righteous Vigor', 'human paladin 15', { with: sword }, 5832, ['longsword, +16']],
  [
    'Magic Fang',
    'human summoner 9',
    { allies: { eidolon: BIPED } },
    3160,
    ['claw, +12/+7 (1d4+5) and claw, +11 ('],
    'eidolon_',
  ],
  ['Magic Fang', 'human sorcerer 4', { owns: [powerIds.draconicClaws] }, 3160, ['claw, +3 (1d4+1) and claw, +2']],
  ['Greater Magic Fang', 'human monk 8', {}, 3163, ['+8/+8/+3/+3 (1d10+2)']],
  ['Greater Magic Fang', 'human druid 12', { allies: { allie1: DIRE_WOLF } }, 3163, ['bite, +10 (1d8+9'], 'allie1_'],
  ['Banner', 'human paladin 4', {}, 4998, ['Charge &ndash; +1 (morale)']],
  ['Bristle', 'human druid 8', { allies: { allie1: DIRE_WOLF } }, 5805, ['AC 12'], 'allie1_'],
])('%s gives what its feature says', (_, who, more, power, shown, prefix = '') => {
  const sheet = sheetAfter(who, more, power, prefix);
  // This looks for a part of the text, so "longsword, +7" would also match "+7/+2". A row that
  // must pin the whole value has to include the characters after it.
  for (const text of shown) expect(sheet).toContain(text);
});
