/*
 * Checks that names differing only in their parameter are merged into one entry with all
 * parameters.
 */
import { expect, it } from 'vitest';
import { factDons, factPou } from '../../src/text/feat-names';

// The merged entry stands where the first one stood, so Dodge moves behind both weapons.
// Parameters in square brackets turn to lower case, even for a single feat, and inner ones merge
// as well: sing and oratory share one perform.
it.each([
  [
    'Dodge, Skill Focus [Perform (Sing)], Skill Focus [Perform (Oratory)], Skill Focus [Stealth], Weapon Focus [Longsword], Weapon Focus [Dagger]',
    'Dodge, Skill Focus [perform (sing, oratory), stealth], Weapon Focus [longsword, dagger]',
  ],
  [
    'Ability Focus (poison), Ability Focus (breath weapon), Power Attack',
    'Ability Focus (poison, breath weapon), Power Attack',
  ],
  [
    'Talent [Repr&eacute;sentation (chant)], Talent [Repr&eacute;sentation (danse)]',
    'Talent [repr&eacute;sentation (chant, danse)]',
  ],
  ['Weapon Focus [Dagger], Dodge, Weapon Focus [Whip]', 'Weapon Focus [dagger, whip], Dodge'],
  ['Weapon Focus [Dagger]', 'Weapon Focus [dagger]'],
  ['Dodge', 'Dodge'],
  ['', ''],
])('%s', (feats, merged) => expect(factDons(feats)).toBe(merged));

it('merges the skills of a headband', () => {
  const skill = 'Skill of the Headband of Vast Intelligence';
  // Haste, which has no parameter, passes unchanged.
  expect(factPou(`Haste, ${skill} [Acrobatics], ${skill} [Bluff]`)).toBe(`Haste, ${skill} [acrobatics, bluff]`);
});
