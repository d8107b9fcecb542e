/*
 * Checks what switching powers on and off does to the stored state of a character or one of its
 * creatures, and how casting uses up spells. Active powers live in a text list whose entries hold
 * the id, the value entered, the initiative count and the rounds left, with -1 where there is
 * none. Most tests compare that text directly, along with fields that must change together with
 * it, such as the current shape. The sheet follows only after a recalculation.
 */
import { describe, expect, it } from 'vitest';
import type { Perso } from '../../../src/model/perso';
import { contextOf } from '../../../src/rules/character-context';
import { castReady, isReady } from '../../../src/rules/play/casting';
import { powersToSwitchOn } from '../../../src/rules/play/offered-powers';
import { changeEntry, dismiss, enteredFor, roundsFor, switchOff, switchOn } from '../../../src/rules/play/switching';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { contextNamed } from '../../../src/rules/slots/slots';
import { bonusRecord } from '../../../src/rules/tables/bonus-records';
import { AlliesPers } from '../../../src/store/persisted';
import { Pouvoirs } from '../../../src/store/powers';
import { ajoutSort, readPrepared } from '../../../src/text/prepared-spells';
import { character } from '../character';

const RAGE = 3;
const BEAST_SHAPE = 2542;
const ALTER_SELF = 2577;
const FALSE_LIFE = 2865;
const STRENGTH_DAMAGE = 1298;
const LIFE_LINK = 5231;
const WOLF_TOTEM = 6242;
const MANTIS_FORM = 7645;
const [DOG, HUMAN] = [83, 490];

/**
 * Fails at once on an unknown id, so the tests never pass undefined to the switching functions.
 */
const power = (id: number) => {
  const found = Pouvoirs.getById(id);
  if (!found) throw new Error(`no power ${id}`);
  return found;
};

it('changes the sheet as soon as it is worked out again', () => {
  const perso = character('human barbarian 1, Str 16');
  switchOn(perso, '', power(RAGE), {});
  // Switching changes only the stored list; the strength of 16 becomes 20, and later 16 again,
  // through the recalculation that follows.
  recalculate(perso);
  expect(perso.force_temp).toBe(20);
  switchOff(perso, '', RAGE);
  recalculate(perso);
  expect(perso.force_temp).toBe(16);
});

it('replaces what was entered, and gives it back to the form', () => {
  const perso = character('human barbarian 1', { on: [[STRENGTH_DAMAGE, 3], RAGE] });
  switchOn(perso, '', power(STRENGTH_DAMAGE), { pougest_variable: 5 });
  // The old entry with 3 is removed and the new one is added at the end, which is why rage now
  // comes first.
  expect(perso.pouvoirs_actives).toBe(`${RAGE}_-1_-1_-1,${STRENGTH_DAMAGE}_5_-1_-1,`);
  expect(enteredFor(perso, '', power(STRENGTH_DAMAGE))).toEqual({ pougest_variable: 5 });
  // A power that is not switched on gives undefined, so the form can tell it from one with entered
  // values.
  expect(enteredFor(perso, '', power(FALSE_LIFE))).toBeUndefined();
});

describe('in combat', () => {
  const inCombat: Partial<Perso> = { mode_combat_on: true, init_comb: 15 };

  // The combat stands at count 15. Powers of count 20 or 15 have had their turn and are active at
  // once, while one of count 10 waits in the latent list.
  it.each([
    [20, 'at once', `${RAGE}_-1_20_6,`, ''],
    [15, 'at once', `${RAGE}_-1_15_6,`, ''],
    [10, 'when its count comes', '', `${RAGE}_-1_10_6,`],
  ])('a power of count %i starts %s, and once', (initiative, _, active, waiting) => {
    const perso = character('human barbarian 1', { with: inCombat });
    // Switching on twice must leave one entry, with the 6 rounds of the second call and not the 3
    // of the first.
    for (const rounds of [3, 6]) switchOn(perso, '', power(RAGE), {}, { initiative, rounds });
    expect([perso.pouvoirs_actives, perso.pouvoirs_actives_latents]).toEqual([active, waiting]);
    dismiss(perso, '', RAGE);
    expect(perso.pouvoirs_actives_latents).toBe('');
  });

  it.each([
    [undefined, -1],
    [1, -1],
    [2, 6],
    [3, 60],
    [4, 9],
  ])('duration %s lasts %i rounds at caster level 6', (duration, rounds) => {
    // At caster level 6, duration 2 gives a round per level and duration 3 ten rounds per level.
    // Duration 4 takes the last argument, 9, as it is, and -1 stands for no counted end.
    expect(roundsFor(duration, 6, 9)).toBe(rounds);
  });
});

it('what is entered anew for a power leaves it its rounds and its count', () => {
  const perso = character('human barbarian 1', { with: { mode_combat_on: true, init_comb: 18 } });
  perso.pouvoirs_actives = `${FALSE_LIFE}_8_15_4,`;
  changeEntry(perso, '', power(FALSE_LIFE), { pougest_variable: 12 });
  // Only the value changes, from 8 to 12. The count stays 15 although the combat is at 18, and the
  // 4 rounds are not started again.
  expect(perso.pouvoirs_actives).toBe(`${FALSE_LIFE}_12_15_4,`);
});

describe('changes of shape', () => {
  it.each([
    ['a totem transformation', WOLF_TOTEM, BEAST_SHAPE, 0],
    ['a whole shape', BEAST_SHAPE, WOLF_TOTEM, DOG],
  ])('%s ends the other kind', (_, later, earlier, creature) => {
    const perso = character('human druid 8');
    // Both values are entered for both powers, so the same call serves either order.
    for (const id of [earlier, later]) switchOn(perso, '', power(id), { pougest_monMeta: DOG, pougest_convTot1: 2 });
    // The anchors prove that the later power is the only one left. Its value may be any number, as
    // it differs between the two kinds.
    expect(perso.pouvoirs_actives).toMatch(new RegExp(`^${later}_\\d+_-1_-1,$`));
    expect(perso.creature_metamorphosee).toBe(creature);
  });

  it('end each other, and what goes with them', () => {
    const perso = character('human barbarian 1');
    switchOn(perso, '', power(BEAST_SHAPE), { pougest_monMeta: DOG });
    expect(perso).toMatchObject({ sort_metamorphose: BEAST_SHAPE, creature_metamorphosee: DOG });
    switchOn(perso, '', power(ALTER_SELF), { pougest_monMeta: HUMAN });
    // The three fields describe one shape and must move together: the active entry, the power that
    // caused it and the creature taken. The creature's id is also the value of the entry.
    expect(perso).toMatchObject({
      pouvoirs_actives: `${ALTER_SELF}_${HUMAN}_-1_-1,`,
      sort_metamorphose: ALTER_SELF,
      creature_metamorphosee: HUMAN,
    });
    switchOff(perso, '', ALTER_SELF);
    expect(perso).toMatchObject({ pouvoirs_actives: '', sort_metamorphose: 0, creature_metamorphosee: 0 });
  });

  it('do no harm when the form is not in the bestiary', () => {
    const perso = character('human barbarian 1');
    switchOn(perso, '', power(MANTIS_FORM), {});
    // Nothing was entered, yet the power sets its own creature, 836. The recalculation below must
    // get through without that creature and still keep the power in effect.
    expect(perso).toMatchObject({ sort_metamorphose: MANTIS_FORM, creature_metamorphosee: 836 });
    recalculate(perso);
    expect(perso.pouvoirs_actifs).toContain(`${MANTIS_FORM},`);
  });

  it('are those of the creature that they were put on', () => {
    const perso = character('human barbarian 1', { allies: { allie3: DOG } });
    switchOn(perso, 'allie3_', power(ALTER_SELF), { pougest_monMeta: HUMAN });
    // The same three fields are written with the slot's prefix to the ally record, and the
    // character's own list stays empty.
    expect(AlliesPers.records[0]).toMatchObject({
      allie3_pouvoirs_actives: `${ALTER_SELF}_${HUMAN}_-1_-1,`,
      allie3_sort_metamorphose: ALTER_SELF,
      allie3_creature_metamorphosee: HUMAN,
    });
    expect(perso.pouvoirs_actives).toBe('');
  });
});

it('takes the damage of temporary hit points away with them', () => {
  const perso = character('human barbarian 1', { on: [[FALSE_LIFE, 8]], with: { pv_temp_deg: 5 } });
  // Makes sure that the 8 temporary points really come from this power before it is ended.
  expect(bonusRecord(contextOf(perso), FALSE_LIFE)?.PV_temp).toBe(8);
  switchOff(perso, '', FALSE_LIFE);
  // The 5 points of damage were taken from the temporary ones, so they must not outlive them.
  expect(perso.pv_temp_deg).toBe(0);
});

it('shrinks and restores the damage of an eidolon that is far away', () => {
  const perso = character('human barbarian 1', { allies: { eidolon: 4 } });
  const [allies] = AlliesPers.records;
  Object.assign(allies, { eidolon_deg_let: 20, eidolon_deg_non_let: 7 });
  switchOn(perso, 'eidolon_', power(LIFE_LINK), { pougest_distanceEidolon: 1 });
  // The damage is halved and rounded down: 20 becomes 10, and 7 becomes 3.
  expect(allies).toMatchObject({ eidolon_deg_let: 10, eidolon_deg_non_let: 3 });
  const eidolon = contextNamed(perso, 'eidolon_')?.record;
  // The maximum is set by hand because no recalculation runs in this test, and switching off needs
  // it: the 25 expected below equals the 10 points of damage plus half of 30.
  Object.assign(eidolon ?? {}, { pv_max: 30 });
  switchOff(perso, 'eidolon_', LIFE_LINK);
  expect(allies).toMatchObject({ eidolon_deg_let: 25, eidolon_pouvoirs_actives: '' });
});

describe('a spell that is cast at the same time', () => {
  const JUMP = 1186;

  it('is one less of those prepared, whatever its level', () => {
    const perso = character('elf druid 5, Wis 16');
    expect(isReady(perso, JUMP)).toBe(false);
    // Prepared twice, the spell still makes one entry, ending in the number prepared and the
    // number left.
    perso.sorts_cla1 = ajoutSort(ajoutSort(perso.sorts_cla1, JUMP, 0, 0, 2), JUMP, 0, 0, 2);
    const prepared = perso.sorts_cla1;
    expect(isReady(perso, JUMP)).toBe(true);
    castReady(perso, JUMP);
    // The list is split by spell level, so index 2 is level 2. Casting lowers only the last
    // number, from 2 to 1, and keeps the 2 prepared.
    expect(perso.sorts_cla1.split('///')[2]).toBe(prepared.split('///')[2].replace('_2_2,', '_2_1,'));
  });

  it('uses up a spell of the day, as long as there is one', () => {
    const perso = character('elf sorcerer 1, Cha 16');
    perso.grimoire1_1 = `${JUMP},`;
    // Nine castings are more than a first-level sorcerer has in a day, so the later ones find
    // nothing left and must not push the count past the limit.
    for (let cast = 0; cast < 9; cast++) castReady(perso, JUMP);
    expect(perso.classe1_nbsorts1_utilises).toBe(Number(perso.classe1_nbsorts1));
    expect(isReady(perso, JUMP)).toBe(false);
  });
});

it('a spell is cast by the class that is chosen, as long as it can, whatever the energy', () => {
  const [RESIST_ENERGY, RESIST_FIRE] = [2847, 2870];
  const perso = character('elf druid 5 cleric 5, Wis 16');
  for (const slot of [1, 2] as const)
    perso[`sorts_cla${slot}`] = ajoutSort(perso[`sorts_cla${slot}`], RESIST_ENERGY, 0, 0, 2);
  // Reads what is left of the first level 2 spell of each class, and is called again after each
  // casting because the lists are replaced.
  const left = () => [perso.sorts_cla1, perso.sorts_cla2].map((list) => readPrepared(list)[2][0].left);
  // Resist Fire is cast from the prepared Resist Energy. Class 2 is asked for and pays first; once
  // it has none left, the second casting falls back on class 1.
  castReady(perso, RESIST_FIRE, 2);
  expect(left()).toEqual([1, 0]);
  castReady(perso, RESIST_FIRE, 2);
  expect(left()).toEqual([0, 0]);
  expect(isReady(perso, RESIST_FIRE)).toBe(false);
});

describe('offers', () => {
  const offer = { kind: 7, letter: 'any', onlyShortcuts: false };
  // Each row overrides only the parts of the default offer that matter to it.
  const names = (more: Partial<typeof offer>, raccourcis = '') =>
    powersToSwitchOn(character('human barbarian 1', { with: { raccourcis } }), { ...offer, ...more });

  it.each([
    ['spells by their first letter', { kind: 1, letter: 'H' }, (list: string[]) => list.includes('Haste')],
    ['feats with those that are switched on', { kind: 2 }, (list: string[]) => list.includes('Stunning Assault')],
    ['the rest', { kind: 10 }, (list: string[]) => list.length > 0 && !list.includes('Haste')],
  ])('%s', (_, more, holds) => {
    expect(holds(names(more).map((one) => one.nom_EN))).toBe(true);
  });

  it('the shortcuts alone', () => {
    // The id 99999 belongs to no power and is dropped without an error.
    expect(names({ onlyShortcuts: true }, '1265,99999,').map((one) => one.id)).toEqual([1265]);
  });
});
