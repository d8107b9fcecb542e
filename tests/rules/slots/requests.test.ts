/*
 * Covers the path of a recalculation request: `changeRecalcPerso` appends field names to a
 * comma-separated list on the character or in an ally's slot, `genTypRecalc` turns that list into
 * the categories to compute, and `recalculate` empties it. The word `tout` stands for everything
 * and swallows whatever else is in the list.
 */
import { expect, it } from 'vitest';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { genTypRecalc } from '../../../src/rules/slots/categories';
import { changeRecalcPerso } from '../../../src/rules/slots/requests';
import { AlliesPers } from '../../../src/store/persisted';
import { character } from '../character';

// Categories follow the order of the fields and may repeat: `sorts3,pou_mag_int,` gives `sorts,`
// twice. Once `tout` appears, the result is the bare word without a comma. Unknown fields add
// nothing.
it.each([
  ['nothing', '', ''],
  ['everything', 'base,tout,', 'tout'],
  ['what a new character holds', 'tout', 'tout'],
  ['armour class in a text', 'txtCA_FR,', 'base,txt,'],
  ['an ability score: skills and spells', 'force_alt,', 'comp,sorts,sorts_tot,'],
  ['the load: skills too', 'poids,', 'poids,comp,'],
  ['one class and spell-like abilities', 'sorts3,pou_mag_int,', 'sorts,sorts3,sorts,pou_mag,'],
  ['damage reduction of any kind', 'RD_tranchant,', 'res,'],
  ['what has no category', 'perception_rac,exp_armes,', ''],
])('categories: %s', (_, list, categories) => {
  expect(genTypRecalc(list)).toBe(categories);
});

it.each([
  ['the fields that the power names', 1639, 'ajout_langues,txtComb_FR,txtComb_EN,base,', 'base,txt,'],
  ['a bonus to one skill brings up the skills', 77, 'perception_rac,comp,', 'comp,'],
  ['one that grants others brings up everything', 1682, undefined, 'tout'],
  ['so does one that makes its holder invisible', 3345, undefined, 'tout'],
  ['one that only the rules of others name', 5395, undefined, 'tout'],
])('a power that comes or goes: %s', (_, power, list, categories) => {
  const perso = character('human barbarian 1');
  changeRecalcPerso(perso, '', '', power);
  // Where a power brings up everything, just the resulting category is checked, not the wording of
  // the list.
  if (list !== undefined) expect(perso.recalc_perso).toBe(list);
  expect(genTypRecalc(perso.recalc_perso)).toEqual(categories);
});

it('asks for everything until the character was computed since the app started', () => {
  const perso = character('human barbarian 1');
  // With the flag off, the first request is replaced by `tout,` and turns the flag on; neither
  // `sorts,` nor the power is recorded.
  perso.premierCalculFait = false;
  changeRecalcPerso(perso, '', 'sorts,', 3);
  expect(perso).toMatchObject({ recalc_perso: 'tout,', premierCalculFait: true });
  // From then on requests are appended as they come, even behind `tout,`.
  changeRecalcPerso(perso, '', 'obj,');
  expect(perso.recalc_perso).toBe('tout,obj,');
  recalculate(perso);
  expect(perso.recalc_perso).toBe('');
});

it('keeps the requests of an ally in its slot', () => {
  const perso = character('human barbarian 1');
  // The second argument chooses whose list is written. The ally asked for `base,` alone, yet its
  // slot ends up with `tout,`.
  changeRecalcPerso(perso, 'allie3', 'base,');
  expect(perso.recalc_perso).toBe('');
  expect(AlliesPers.records[0].allie3_recalc_perso).toBe('tout,');
});
