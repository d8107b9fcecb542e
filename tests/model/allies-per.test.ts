/*
 * Checks the record that holds a character's companions and allies as one flat list of fields,
 * with a prefix for each slot. The order of the fields matters as much as their names, so names
 * are compared in the order in which the class declares them. Further tests cover the starting
 * values, one field that cannot be set on its own, and access by prefix.
 */
import { describe, expect, it } from 'vitest';
import { AlliesPer, setSlotField, slotField } from '../../src/model/allies-per';
import { allySlots as slots } from '../../src/model/tables/creature-slots';

const names = AlliesPer.fields.map((field) => field.name);

/** The names of a slot's fields without the prefix. */
function family(prefix: string): string[] {
  // The prefix ends in an underscore, which keeps "allie1_" from also taking the fields of
  // "allie10_".
  return names.filter((name) => name.startsWith(prefix)).map((name) => name.slice(prefix.length));
}

describe('allies record', () => {
  it('has every slot with its family, companions first', () => {
    // The filter keeps the order of the record, so this compares the sequence of the slots too,
    // not only whether each exists.
    expect(names.filter((name) => slots.some((slot) => slot.name === name))).toEqual([
      ...['familier', 'compagnon_animal', 'destrier', 'eidolon'],
      ...['allie1', 'allie2', 'allie3', 'allie4', 'allie5', 'allie6', 'allie7', 'allie8', 'allie9', 'allie10'],
    ]);
  });

  // Each row is a run of neighbouring fields. A field that is missing, moved or put in between
  // breaks the joined text and fails the row.
  it.each([
    ['familier_', 'nombreLi_tcla utilQuotPou utilQuotPouMag nom sorts_spon'],
    ['familier_', 'deg_let recup deg_non_let donsbase pouvoirs_sup pouvoirs_actives'],
    ['compagnon_animal_', 'utilQuotPouMag archetype constit_temp recup nom dons competences tours tours_sup'],
    ['destrier_', 'utilQuotPouMag nom archetype dons competences constit_temp recup tours tours_sup bonusCarac'],
    ['eidolon_', 'ptsAspect nombreLi_tcla sorts_spon'],
    ['eidolon_', 'competences_de_classe evolutions_base evolutions bonusCarac recalc_perso'],
    ['allie1_', 'deg_non_let donsbase pouvoirs_sup pouvoirs_actives'],
    ['allie2_', 'recalc_perso constit_temp recup creature_metamorphosee sort_metamorphose html1'],
    ['allie3_', 'sort_metamorphose html1 html1b constit_temp recup htmlJS'],
    ['allie4_', 'creature_metamorphosee constit_temp recup sort_metamorphose html1'],
    ['allie10_', 'creature_metamorphosee sort_metamorphose constit_temp recup html1'],
    ['allie10_', 'deg_non_let pouvoirs_sup donsbase pouvoirs_actives'],
  ])('orders the fields of %s as stored: %s', (prefix, run) => {
    expect(family(prefix).join(' ')).toContain(run);
  });

  it('starts with companions at work and no allies', () => {
    const allies = new AlliesPer();
    for (const { name, prefix, kind } of slots) {
      expect(allies[name]).toBe(0);
      expect(slotField(allies, prefix, 'pv_total')).toBe(0);
      expect(slotField(allies, prefix, 'pouvoirs_actives_liId')).toBe('');
      // These flags are on for the four companions and off for the ten allies, though no slot
      // holds a creature yet: its id is 0.
      for (const field of ['aff', 'recup', 'personalisation_possetequip'] as const) {
        expect(slotField(allies, prefix, field)).toBe(kind !== 'ally');
      }
    }
    // Length and ending together check the long default text without repeating it here.
    expect(allies.allie7_sorts_spon).toHaveLength(375);
    expect(allies.allie7_sorts_spon.endsWith('_9_0,_10_8///')).toBe(true);
  });

  it('copies the evolutions of the eidolon whatever is set', () => {
    const allies = new AlliesPer();
    expect(allies.eidolon_evolutions).toBe('10_1_0,11_1_0,18_1_0,');
    // Only the base field counts. The value set on the next line has no effect, and reading gives
    // the base "10_1_0," instead of "5_1_0,".
    allies.eidolon_evolutions_base = '10_1_0,';
    allies.eidolon_evolutions = '5_1_0,';
    expect(allies.eidolon_evolutions).toBe('10_1_0,');
  });

  it('reaches a field by the prefix of its slot', () => {
    const allies = new AlliesPer();
    setSlotField(allies, 'allie3_', 'pv_total', 25);
    expect(allies.allie3_pv_total).toBe(25);
    // Empty text in a number field becomes 0. The cast is needed because the types allow only a
    // number here.
    setSlotField(allies, 'allie3_', 'pv_total', '' as never);
    expect(allies.allie3_pv_total).toBe(0);
  });
});
