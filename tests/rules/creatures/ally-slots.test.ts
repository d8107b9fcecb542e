/*
 * Builds a druid with an eagle in slot 1 and a lion in slot 2, then runs the slot operations on
 * that shared allies record and compares its flat `allieN_…` fields. Hit points come from contexts
 * looked up by slot name, so they are compared after a `recalculate`, and the displayed names are
 * read from the `Allies` store after `listAllies`. The template cases work on one string field of
 * slot 2 and need no recalculation.
 */
import { describe, expect, it } from 'vitest';
import type { AlliesPer } from '../../../src/model/allies-per';
import type { Perso } from '../../../src/model/perso';
import { emptyEquipmentSet } from '../../../src/model/tables/equipment-slots';
import { giveThings, listAllies, makeStandard, moveUp, placeAlly } from '../../../src/rules/creatures/ally-slots';
import { giveTemplate, takeTemplate } from '../../../src/rules/creatures/given-templates';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { isAllyNormal } from '../../../src/rules/slots/allies';
import { contextNamed } from '../../../src/rules/slots/slots';
import { Allies } from '../../../src/store/allies';
import { MonstresB } from '../../../src/store/creatures';
import { AlliesPers } from '../../../src/store/persisted';
import { character } from '../character';

/**
 * Gives 0 when no creature has the name, so a misspelt name does not throw here but shows up later
 * as an empty slot.
 */
const called = (name: string) => MonstresB.find('nom_EN', name)?.id ?? 0;
const [eagle, lion] = [called('Eagle'), called('Lion')];

/**
 * Returns the record held by the store, not a copy: `recalculate` and `contextNamed` get only the
 * character, so changes to the allies must reach them through the store.
 */
function withAllies(given: Partial<AlliesPer> = {}): [Perso, AlliesPer] {
  const perso = character('human druid 5');
  const [allies] = AlliesPers.records;
  placeAlly(perso, allies, 1, eagle);
  placeAlly(perso, allies, 2, lion);
  // Comes after both placements because placing a creature resets the fields of its slot and would
  // wipe what was given.
  Object.assign(allies, given);
  return [perso, allies];
}

const hitPointsOf = (perso: Perso, slot: string) => contextNamed(perso, slot)?.record.pv_max;

/**
 * Each value differs from what a newly placed creature has, so a reset is visible. Slot 1 is left
 * alone and serves as the standard of comparison.
 */
const changes: Partial<AlliesPer> = {
  allie2_archetypes: ',geante,',
  allie2_pouvoirs_actives: '1277_-1_-1_-1,',
  allie2_pouvoirs_sup: '862,',
  allie2_sort_metamorphose: 2542,
  allie2_possessions: '1_1_-1/_-1/,',
  allie2_personalisation_possetequip: true,
  allie2_recup: true,
  allie2_deg_let: 3,
};

it('a creature takes the whole place of the one before it', () => {
  const [perso, allies] = withAllies(changes);
  placeAlly(perso, allies, 2, eagle);
  expect(allies).toMatchObject({
    allie2: eagle,
    allie2_aff: true,
    allie2_archetypes: '',
    allie2_pouvoirs_actives: '',
    allie2_sort_metamorphose: 0,
    allie2_recup: false,
    allie2_deg_let: 0,
    allie2_objets_equipes: emptyEquipmentSet,
    allie2_bonusDemiCeleste: '111000',
  });
  expect(isAllyNormal(perso, 'allie2')).toBe(true);
  // Slot 1 holds an untouched eagle, so equal hit points after recalculation show that nothing of
  // the changed lion still counts in slot 2.
  recalculate(perso);
  expect(hitPointsOf(perso, 'allie2')).toBe(hitPointsOf(perso, 'allie1'));
});

it('a standard ally keeps what happened to it', () => {
  // Placing a creature sets `allie2_aff` to true, so false has to be given here to show that
  // `makeStandard` leaves it as it was.
  const [perso, allies] = withAllies({ ...changes, allie2_aff: false });
  makeStandard(perso, allies, 2);
  expect(allies).toMatchObject({
    allie2: lion,
    allie2_deg_let: 3,
    allie2_aff: false,
    allie2_archetypes: '',
    allie2_pouvoirs_sup: '',
    allie2_possessions: '',
    allie2_sort_metamorphose: 0,
  });
});

it('a slot says that its creature is unavailable', () => {
  // No creature has this id. The slot must still be listed, under a name that sets it apart from
  // the empty slot 3.
  const [, allies] = withAllies({ allie2: 987_654 });
  listAllies(allies);
  expect(Allies.records.slice(0, 3).map(({ nom_EN }) => nom_EN)).toEqual(['Eagle', 'Unavailable creature', 'Empty']);
});

it('an ally moves up with all that it has', () => {
  const [perso, allies] = withAllies(changes);
  // The hit points must be worked out with the changes before the move, to have a figure that slot
  // 1 can be compared with afterwards.
  recalculate(perso);
  const giant = hitPointsOf(perso, 'allie2');
  moveUp(perso, allies, 2);
  recalculate(perso);
  listAllies(allies);
  expect(allies).toMatchObject({ allie1: lion, allie1_deg_let: 3, allie1_archetypes: ',geante,', allie2: eagle });
  // The 3 in `allie2_deg_let` travels along and is taken off the total, so `allie1_pv_total` is
  // the maximum less 3.
  expect([hitPointsOf(perso, 'allie1'), allies.allie1_pv_total]).toEqual([giant, Number(giant) - 3]);
  expect(Allies.records.slice(0, 3).map(({ nom_EN }) => nom_EN)).toEqual(['Lion', 'Eagle', 'Empty']);
  // Slot 1 has nothing above it, so the call must change nothing.
  moveUp(perso, allies, 1);
  expect(allies.allie1).toBe(lion);
});

it('an ally with things of its own begins with those of its kind, once', () => {
  const mite = called('Mite');
  const [perso, allies] = withAllies();
  placeAlly(perso, allies, 3, mite);
  giveThings(allies, 3);
  const { allie3_objets_equipes, allie3_possessions } = allies;
  expect(allie3_possessions).not.toBe('');
  expect(allie3_objets_equipes).not.toBe(emptyEquipmentSet);
  // Stands for possessions the player has edited: the second `giveThings` finds the slot already
  // supplied and must not overwrite them.
  allies.allie3_possessions = '1_1_-1/_-1/,';
  giveThings(allies, 3);
  expect(allies).toMatchObject({ allie3_objets_equipes, allie3_possessions: '1_1_-1/_-1/,' });
});

describe('templates', () => {
  // The list has a comma at both ends, and a choice follows its template after a space. A new
  // choice replaces the old one in place, rouge by bleu, but `squelette sanglant` is a template of
  // its own and not `squelette` with a choice.
  it.each([
    ['', 'demi-dragon', 'rouge', ',demi-dragon rouge,'],
    [',jeune,demi-dragon rouge,', 'demi-dragon', 'bleu', ',jeune,demi-dragon bleu,'],
    [',squelette sanglant,', 'squelette', '', ',squelette sanglant,squelette,'],
  ])('"%s" with %s %s', (before, template, choice, after) => {
    const [, allies] = withAllies({ allie2_archetypes: before });
    giveTemplate(allies, 'allie2_', template, choice);
    expect(allies.allie2_archetypes).toBe(after);
  });

  // Names must match whole: `fielon` goes while `demi-fielon` stays. A template goes whatever its
  // choice, and removing the last one leaves an empty string, not a lone comma.
  it.each([
    [',demi-fielon,jeune,fielon,', 'fielon', ',demi-fielon,jeune,'],
    [',demi-dragon rouge,', 'demi-dragon', ''],
    [',squelette sanglant,', 'squelette', ',squelette sanglant,'],
  ])('"%s" without %s', (before, template, after) => {
    const [, allies] = withAllies({ allie2_archetypes: before });
    takeTemplate(allies, 'allie2_', template);
    expect(allies.allie2_archetypes).toBe(after);
  });

  it('keep the abilities that they raise', () => {
    const [, allies] = withAllies();
    giveTemplate(allies, 'allie2_', 'demi-celeste', '101010');
    expect(allies.allie2_bonusDemiCeleste).toBe('101010');
    // Taking the template away puts back 111000, the same value that a newly placed creature has.
    takeTemplate(allies, 'allie2_', 'demi-celeste');
    expect(allies.allie2_bonusDemiCeleste).toBe('111000');
  });
});
