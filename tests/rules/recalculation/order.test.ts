import { expect, it } from 'vitest';
import { Perso } from '../../../src/model/perso';
import { foundation, sheet } from '../../../src/rules/recalculation/order';

const steps = [...foundation, ...sheet].filter((step) => step.only !== 'creature');
const fields = steps.flatMap((step) => step.fields ?? []);

/** Worked out with what belongs to the slot of a creature. */
const ofSlot = ['pouvoirs_actives_liId', 'pv_temp'];

it('has a place for every computed field of a character', () => {
  const namesOf = (...kinds: string[]) => Perso.fields.filter((f) => kinds.includes(f.kind)).map((f) => f.name);
  expect(namesOf('computed').filter((name) => !fields.includes(name) && !ofSlot.includes(name))).toEqual([]);
  expect(fields.filter((name) => !namesOf('computed', 'always').includes(name))).toEqual([]);
});
