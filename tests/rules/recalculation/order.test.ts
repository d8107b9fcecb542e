import { expect, it } from 'vitest';
import { Monstre } from '../../../src/model/monstre';
import { Perso } from '../../../src/model/perso';
import { foundation, sheet } from '../../../src/rules/recalculation/order';

/** Worked out with what belongs to the slot of a creature. */
const ofSlot = ['pouvoirs_actives_liId', 'pv_temp'];

it.each([
  ['character', Perso],
  ['creature', Monstre],
] as const)('has a place for every computed field of a %s', (kind, { fields }) => {
  const steps = [...foundation, ...sheet].filter((step) => (step.only ?? kind) === kind);
  const placed = new Set(steps.flatMap((step) => [...(step.fields ?? []), ...(step.again ?? [])]));
  const computed = fields.filter((field) => field.kind === 'computed').map((field) => field.name);
  expect(computed.filter((name) => !placed.has(name) && !ofSlot.includes(name))).toEqual([]);
});

it('names no field that a character has not', () => {
  const steps = [...foundation, ...sheet].filter((step) => step.only !== 'creature');
  const computed = Perso.fields.filter((field) => ['computed', 'always'].includes(field.kind)).map((f) => f.name);
  expect(steps.flatMap((step) => step.fields ?? []).filter((name) => !computed.includes(name))).toEqual([]);
});
