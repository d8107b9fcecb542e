/*
 * Checks how the ally slots of the first record in `AlliesPers` behave: when an ally still counts
 * as unchanged, what emptying a slot resets, what a change of companion wipes, and where hit
 * points come from. Two creatures registered at load stand in for the bestiary. Each test that
 * works on a slot calls `character` first and then changes that record directly, so the order of
 * these two steps matters.
 */
import { expect, it } from 'vitest';
import { AlliesPer } from '../../../src/model/allies-per';
import { Monstre } from '../../../src/model/monstre';
import { calculating } from '../../../src/platform/calculation';
import { contextOf } from '../../../src/rules/character-context';
import { delAlly, FROM_PAGE, isAllyNormal, placeCompanion } from '../../../src/rules/slots/allies';
import { Monstres_tot } from '../../../src/store/creatures';
import { AlliesPers } from '../../../src/store/persisted';
import { character } from '../character';

// Creature 500 has its maximum as a number, 501 only in its English text. The hit point cases
// below need both sources.
Monstres_tot.add(
  new Monstre({ id: 500, arch_base: '__arch_celeste:true__', pv_max: 30 }),
  new Monstre({ id: 501, txt_pv_EN: '<b>hp</b> 13/13 (2d8+4)<br>' }),
);

// The creature has the template `celeste` itself, so naming it in the slot is no change, while
// `avance` is. In the spell lists, the second section counts what was prepared and the third what
// is left: 2 and 2 is untouched, 2 and 1 is not.
it.each([
  ['as placed', {}, true],
  ['wounded, and hidden from the sheet', { allie2_deg_let: 5, allie2_pv_temp_deg: 3, allie2_aff: false }, true],
  ['summoned', { allie2_convocation: true }, false],
  ['with a power switched on', { allie2_pouvoirs_actives: '3_-1_-1_-1,' }, false],
  ['with a template of its own kind', { allie2_archetypes: ',celeste,' }, true],
  ['with another template', { allie2_archetypes: ',celeste,avance,' }, false],
  ['with all spells prepared', { allie2_sorts_cla1: 'a///_0_2,///_0_2,///////' }, true],
  ['after casting one', { allie2_sorts_cla1: 'a///_0_2,///_0_1,///////' }, false],
] as [string, Partial<AlliesPer>, boolean][])('an ally is as the bestiary has it: %s', (_, slot, normal) => {
  const perso = character('human barbarian 1');
  Object.assign(AlliesPers.records[0], { allie2: 500, ...slot });
  expect([isAllyNormal(perso, 'allie2'), isAllyNormal(perso, 'allie2_')]).toEqual([normal, normal]);
  // An empty prefix means the character itself, which counts as normal whatever its slots hold.
  expect(isAllyNormal(perso, '')).toBe(true);
});

it('empties one slot', () => {
  character('human barbarian 1', {
    allies: { allie1: 7, allie1_html1: 'page', allie1_utilQuotPouMag: '3_5_0_1,', allie10: 8, allie10_deg_let: 4 },
  });
  // `allie10` begins with the same letters as `allie1`, so clearing by bare prefix would wipe it
  // too.
  const allies = AlliesPers.records[0];
  delAlly(allies, 1);
  expect(allies).toMatchObject({ allie1: 0, allie1_html1: '', allie1_utilQuotPouMag: '', allie1_aff: false });
  // An emptied slot gets zeros here, although a new record starts with `111000`: emptying is not
  // the same as restoring defaults.
  expect(allies).toMatchObject({ allie1_bonusDemiCeleste: '000000', allie10: 8, allie10_deg_let: 4 });
  expect(new AlliesPer().allie1_bonusDemiCeleste).toBe('111000');
});

it('a new companion arrives healthy, the old one stays as it is', () => {
  const hurt = { familier_deg_let: 30, familier_pouvoirs_actives: '1286_0_-1_-1,', familier_utilQuotPou: '3_1_1/,' };
  character('human druid 5', { allies: { familier: 500, familier_nom: 'Ash', ...hurt } });
  const [allies] = AlliesPers.records;
  // The same creature again leaves damage, powers and uses alone. A different one resets them but
  // keeps the name.
  placeCompanion(allies, 'familier', 500);
  expect(allies).toMatchObject(hurt);
  placeCompanion(allies, 'familier', 501);
  expect(allies).toMatchObject({ familier: 501, familier_deg_let: 0, familier_pouvoirs_actives: '' });
  expect(allies).toMatchObject({ familier_utilQuotPou: '', familier_nom: 'Ash' });
});

// Damage of 5 comes off the maximum: 30 - 5 = 25, 13 - 5 = 8, and 22 - 5 = 17 from the page, whose
// current value of 4 is ignored.
it.each([
  ['computed', 500, '', 25],
  ['as the bestiary has it', 501, '', 8],
  ['as its page has it', 500, FROM_PAGE, 17],
  ['gone', 0, '', 0],
] as [string, number, number | '', number][])('hit points left of an ally: %s', (_, allie1, asked, left) => {
  const perso = character('human barbarian 1');
  const allies = AlliesPers.records[0];
  const allie1_deg_let = allie1 === 0 ? 0 : 5;
  Object.assign(allies, { allie1, allie1_deg_let, allie1_html_pv: '<b>hp</b> 4/22 (3d8+9)' });
  // Inside `calculating`, an assignment to the total is a request: the value read back afterwards
  // is the computed one, not the one assigned.
  calculating(contextOf(perso), () => {
    allies.allie1_pv_total = asked as number;
  });
  expect(allies.allie1_pv_total).toBe(left);
});
