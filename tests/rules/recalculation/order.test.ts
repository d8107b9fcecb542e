/*
 * Holds the steps of the recalculation against the fields of the models, in both directions. A
 * full run must set each field that has a rule, for a character and its eidolon, apart from two
 * names listed as defaults. The steps that are not for creatures alone may name only computed
 * fields of a character.
 */
import { expect, it } from 'vitest';
import { powerIds } from '../../../src/model/ids/powers';
import { Monstre } from '../../../src/model/monstre';
import { Perso } from '../../../src/model/perso';
import { foundation, sheet } from '../../../src/rules/recalculation/order';
import { recalculate } from '../../../src/rules/recalculation/recalculate';
import { slotsInUse } from '../../../src/rules/slots/slots';
import { character } from '../character';

/** Their rule only gives a name that was left out a value, when the record is made. */
const defaults = ['nomV_EN', 'nomV_FR'];

/** The places in `$`, where fields with a rule keep their values, that are given one while the work is done. */
function placesSet(records: readonly object[], work: () => void): Set<unknown>[] {
  const places = records.map((record) => {
    const set = new Set<unknown>();
    const values = new Proxy(Reflect.get(record, '$'), {
      // `set.add` gives back the set, which is truthy, so the write still goes through. Writing an
      // unchanged value counts too.
      set: (target, place, value) => set.add(place) && Reflect.set(target, place, value),
    });
    Reflect.set(record, '$', values);
    return set;
  });
  work();
  return places;
}

it('a full recalculation runs the rule of every field that has one', () => {
  const perso = character('human summoner 1', { owns: [powerIds.eidolon], allies: { eidolon: 4 } });
  const [eidolon] = slotsInUse(perso);
  const found = placesSet([perso, eidolon.record], () => recalculate(perso, { everything: true }));
  // `kind` is 0 for `Perso` and 1 for `Monstre`, so the records above must be passed in that
  // order.
  const left = [Perso, Monstre].flatMap(({ fields, hasRule, typeName }, kind) =>
    fields
      .filter(({ name, place }) => hasRule(name) && !found[kind].has(String(place)) && !defaults.includes(name))
      .map(({ name }) => `${typeName}.${name}`),
  );
  expect(left).toEqual([]);
});

it('names no field that a character has not', () => {
  const steps = [...foundation, ...sheet].filter((step) => step.only !== 'creature');
  const computed = Perso.fields.filter((field) => ['computed', 'always'].includes(field.kind)).map((f) => f.name);
  expect(steps.flatMap((step) => step.fields ?? []).filter((name) => !computed.includes(name))).toEqual([]);
});
