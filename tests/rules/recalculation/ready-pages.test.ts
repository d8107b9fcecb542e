/*
 * Checks when an ally's page may be taken ready-made instead of being computed, and that both ways
 * show the same. `show` places creatures and tells which allies the recalculation computed, so an
 * empty list means that ready pages served them all. The last two tests cover the generator
 * `genMonsCar`, with a range of creatures and with a code of ids.
 */
import { expect, it } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { placeAlly } from '../../../src/rules/creatures/ally-slots';
import { addThings } from '../../../src/rules/items/handling';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { genMonsCar } from '../../../src/rules/recalculation/stat-blocks';
import { htmlViewJSIt } from '../../../src/rules/sheet/item-saves';
import { Monstres_tot } from '../../../src/store/creatures';
import { AlliesPers } from '../../../src/store/persisted';
import { character } from '../character';
import { freshPagesOf, pagesOf } from './pages';

const [EAGLE, GIANT_OWL, LONGSWORD] = [5, 460, 58];

/** Puts creatures into the slots from the second on, and shows the sheet. Gives the slots that were computed. */
function show(perso: Perso, creatures: readonly number[] = []): string[] {
  // The first creature goes to slot 2, so slot 1 stays free.
  for (const [place, id] of creatures.entries()) placeAlly(perso, AlliesPers.records[0], place + 2, id);
  return Object.keys(recalculate(perso, { onlyPages: true })).filter((prefix) => prefix !== '');
}

const unbound = Monstres_tot.where((creature) => !creature.carac_depend_du_perso);
/**
 * A map keeps the last id set for a key, so each type is represented by its last creature.
 */
const oneOfEachType = [...new Map(unbound.map(({ type_base, id }) => [type_base, id])).values()];

it.each(['english', 'francais'] as const)('ready pages are the computed ones, without computing: %s', (langue) => {
  const perso = character('human wizard 5', { with: { langue } });
  // The second batch goes into the same slots from 2 on and replaces creatures of the first.
  for (const batch of [oneOfEachType.slice(0, 9), oneOfEachType.slice(9)]) {
    expect(show(perso, batch)).toEqual([]);
    expect(pagesOf(perso)).toEqual(freshPagesOf(perso));
  }
});

it.each<[string, Partial<Perso>, object]>([
  ['is hurt', {}, { allie2_deg_let: 3 }],
  ['has other hit points', {}, { allie2_pvAut: 9 }],
  ['has a template', {}, { allie2_archetypes: 'celeste,' }],
  ['belongs to a character who plays without loads', { Non_cencumbrance_opt: true }, {}],
])('an ally is computed when it %s', (_, ofMaster, ofAlly) => {
  const perso = character('human wizard 5');
  expect(show(perso, [GIANT_OWL, GIANT_OWL])).toEqual([]);
  const ready = pagesOf(perso).allie2_;
  Object.assign(perso, ofMaster);
  Object.assign(AlliesPers.records[0], ofAlly);
  expect(show(perso)).toContain('allie2_');
  // The change has to alter the page, otherwise an old ready page would pass unnoticed.
  expect(pagesOf(perso).allie2_).not.toEqual(ready);
  expect(pagesOf(perso)).toEqual(freshPagesOf(perso));
});

it('the hit points and the saves of an ally that was not computed come from its ready page', () => {
  const perso = character('human wizard 5', { with: { langue: 'francais' } });
  show(perso, [GIANT_OWL]);
  addThings(perso, 'allie2_possessions', LONGSWORD, 1);
  // Carrying a sword is no reason to compute the owl.
  expect(show(perso)).toEqual([]);
  expect(AlliesPers.records[0].allie2_pv_total).toBe(26);
  const saves = htmlViewJSIt(perso, false, 'allie2_possessions');
  recalculate(perso, { everything: true });
  expect(saves).toContain('<td><b>+7</b></td>');
  // The saves were taken while the owl had only its ready page, and must equal those after
  // computing it.
  expect(saves).toBe(htmlViewJSIt(perso, false, 'allie2_possessions'));
});

it('the generator writes twenty sections for each creature of a range, ten creatures at a time', () => {
  const ids = Monstres_tot.where((one) => one.id >= EAGLE && !one.compagnon_animal && !one.forme_draconique).map(
    ({ id }) => id,
  );
  const text = genMonsCar(character('human wizard 1'), EAGLE, ids[11]);
  const [allies] = AlliesPers.records;
  expect(text).toMatch(/^Eagle---<h4>/);
  expect(text.match(/;;;/g)).toHaveLength(12 * 20);
  // Twelve creatures make a batch of ten and one of two, so the last two remain in slots 1 and 2
  // and the third is empty.
  expect(allies).toMatchObject({ allie1: ids[10], allie2: ids[11], allie3: 0 });
});

it('the generator takes a code of ids, one for each slot', () => {
  // The 0 empties slot 2, where an eagle stood, and the unknown 99999 leaves slot 4 at 0, so only
  // two creatures are written.
  const text = genMonsCar(character('human wizard 1', { allies: { allie2: EAGLE } }), `${EAGLE}_0_${GIANT_OWL}_99999`);
  expect(text.match(/---/g)).toHaveLength(2);
  expect(AlliesPers.records[0]).toMatchObject({ allie1: EAGLE, allie2: 0, allie3: GIANT_OWL, allie4: 0 });
});
